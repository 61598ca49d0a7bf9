/*
 * Lets a host issue a code that a guest types in, and starts a match once the host has accepted
 * him. The invitation holds the state shared by all requests: CREATED until a guest joins, JOINED
 * while he waits, READY after the host accepts, and CREATED again if he declines. While the guest
 * waits, each of his requests with the code renews his sign of life, and a silent guest can be
 * replaced by another. The room is made with the code, gets both players as guests on acceptance,
 * and decides who plays at home.
 */
using System.Security.Cryptography;

namespace LateInnings.Services;

/// <summary>Matches between friends, who find each other by a code. They count for nothing.</summary>
internal static class FriendMatches
{
    /// <summary>A code is read out and typed: without O and I nobody takes one for a zero or a one.</summary>
    private const string Letters = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    /// <summary>
    /// Six signs out of 32 letters and digits give 32^6, about 1.07 billion codes.
    /// </summary>
    private const int Length = 6, Stadium = 1;

    public static void Map(Routes routes)
    {
        routes.Post<FriendMatchingCreateRoomRequest>("/pwf/inviteCode/issue", Issue);
        routes.Get("/pwf/inviteCode/{code}", static visit => new FriendMatchingWaitingRoomResponse
        {
            result = Describe(visit, Find(visit), new FriendMatchingWaitingRoomResult()),
        });
        routes.Post("/pwf/inviteCode/{code}/join", Join);
        routes.Post("/pwf/inviteCode/{code}/accept", static visit =>
        {
            var invitation = Decide(visit, Invitation.Ready);
            return new FriendMatchingAcceptRoomResponse
            {
                result = new FriendMatchingAcceptRoomResult { inviteCodeInfo = Describe(visit, invitation) },
            };
        });
        routes.Post("/pwf/inviteCode/{code}/decline", static visit =>
        {
            Decide(visit, Invitation.Created);
            return new FriendMatchingDeclineRoomResponse { result = new FriendMatchingDeclineRoomResult() };
        });
        routes.Post("/pwf/inviteCode/{code}/revoke", static visit =>
        {
            visit.Records.Invitations.Remove(FindOwn(visit).Code);
            return new FriendMatchingRevokeRoomResponse { result = new FriendMatchingRevokeRoomResult() };
        });
        routes.Post("/pwf/inviteCode/{code}/play", Play);
    }

    /// <summary>
    /// EndsAt goes along as the entry's end, so whoever moves it has to do so before calling this.
    /// </summary>
    private static void Keep(Visit visit, Invitation invitation) =>
        visit.Records.Invitations.Put(invitation.Code, invitation, invitation.EndsAt);

    /// <summary>The invitation of the request's code. Who knows the code may look at it.</summary>
    private static Invitation Find(Visit visit)
    {
        // Codes are made of capitals only, so one typed in small letters is found as well.
        var invitation = visit.Records.Invitations.Find(visit.FromPath("code").ToUpperInvariant());
        // A missing invitation compares as false, so an unknown code and an expired one get the
        // same refusal. At EndsAt itself the code is already over.
        Visit.Expect(invitation?.EndsAt > visit.Now, "NO_INVITATION", "PopupBody.Refused.NoInvitation");
        // Looking is also the waiting guest's sign of life, on which IsGuestGone relies. Without
        // this write he would count as gone ten seconds after joining, though he keeps asking.
        if (invitation!.State == Invitation.Joined && invitation.Guest == visit.Account.Id)
        {
            invitation.GuestSeenAt = visit.Now;
            Keep(visit, invitation);
        }

        return invitation;
    }

    private static Invitation FindOwn(Visit visit)
    {
        var invitation = Find(visit);
        Visit.Expect(invitation.Host == visit.Account.Id, "NOT_HOST");
        return invitation;
    }

    private static FriendMatchingCreateRoomResponse Issue(Visit visit, FriendMatchingCreateRoomRequest request)
    {
        Visit.Expect(visit.Rows.LoadStadiumBaseData(request.StadiumDataId), "NO_STADIUM");
        // A host has one code at a time: a new one ends his earlier ones, even with a guest
        // waiting. ToList finishes the search before anything is removed from what is being
        // searched.
        foreach (var old in visit.Records.Invitations.All().Where(old => old.Host == visit.Account.Id).ToList())
        {
            visit.Records.Invitations.Remove(old.Code);
        }

        var invitation = new Invitation
        {
            Code = RandomNumberGenerator.GetString(Letters, Length),
            Host = visit.Account.Id,
            Stadium = request.StadiumDataId,
            Room = Rooms.Make(visit, isForBot: false, visit.Account.Id).Name,
            EndsAt = visit.Now + Invitation.Kept,
        };
        Keep(visit, invitation);
        return new FriendMatchingCreateRoomResponse
        {
            result = Describe(visit, invitation, new FriendMatchingCreateRoomResult()),
        };
    }

    private static T Describe<T>(Visit visit, Invitation invitation, T answer)
        where T : FriendMatchingInvitation
    {
        answer.inviteCode = invitation.Code;
        answer.expireTtlSeconds = WireTime.SecondsUntil(invitation.EndsAt, visit.Now);
        answer.inviteCodeInfo = Describe(visit, invitation);
        return answer;
    }

    /// <summary>
    /// Strangers who know the code are told CREATED whatever the state is, and so is a guest whom
    /// the host has declined, since he is no longer the Guest. A guest who fell silent is shown as
    /// no player.
    /// </summary>
    private static FriendMatchingInviteCodeInfo Describe(Visit visit, Invitation invitation) => new()
    {
        state = invitation.IsFor(visit.Account.Id) ? invitation.State : Invitation.Created,
        stadium = Rooms.Text(invitation.Stadium),
        gameRoomId = Rooms.Text(invitation.Room),
        roomCreatedUserDataJson = DescribePlayer(visit, invitation.Host),
        roomJoinedUserDataJson = DescribePlayer(visit, invitation.IsGuestGone(visit.Now) ? 0 : invitation.Guest),
        startingBattingOrder = "1",
        pitcherRotation = "1",
    };

    /// <summary>
    /// An id without a player, or a player without a nickname, gives an empty JSON object rather
    /// than null.
    /// </summary>
    private static string DescribePlayer(Visit visit, long id) => visit.Desk.Find(id)?.Profile.Nickname is not { } name
        ? "{}"
        : JsonHelper.SerializeObject(new FriendMatchingUserInformation { UserId = Rooms.Text(id), Nickname = name });

    private static FriendMatchingTryJoinResponse Join(Visit visit)
    {
        var invitation = Find(visit);
        Visit.Expect(invitation.Host != visit.Account.Id, "OWN_CODE", "PopupBody.Refused.OwnCode");
        // A guest who joins again changes nothing here and gets the same answer, so a repeated
        // request does no harm.
        if (invitation.Guest != visit.Account.Id)
        {
            // A waiting guest's place is free only after more than ten seconds of silence: if he
            // was last seen at 12:00:00, another is refused at 12:00:10 and let in at 12:00:11.
            // Once READY, IsGuestGone is false and the place stays taken.
            var isFree = invitation.State == Invitation.Created || invitation.IsGuestGone(visit.Now);
            Visit.Expect(isFree, "TAKEN", "PopupBody.Refused.CodeTaken");
            (invitation.Guest, invitation.GuestSeenAt, invitation.State) = (visit.Account.Id, visit.Now, Invitation.Joined);
            Keep(visit, invitation);
        }

        return new FriendMatchingTryJoinResponse { result = new FriendMatchingTryJoinResult() };
    }

    /// <summary>The host lets his guest in, or waits for another one.</summary>
    private static Invitation Decide(Visit visit, string state)
    {
        var invitation = FindOwn(visit);
        // Allowing the wanted state too lets the host repeat a decision. A decline after READY is
        // refused, and so is an acceptance while nobody has joined.
        Visit.Expect(invitation.State == Invitation.Joined || invitation.State == state, "NO_GUEST");
        // Has to come before the state changes, as IsGuestGone holds only while it is JOINED.
        Visit.Expect(state != Invitation.Ready || !invitation.IsGuestGone(visit.Now), "NO_GUEST");
        invitation.State = state;
        if (state == Invitation.Ready)
        {
            // Both still have to ask for the match, however late the host decided.
            invitation.EndsAt = visit.Now + Invitation.Kept;
            var room = Visit.Expect(visit.Records.Rooms.Find(invitation.Room), "ROOM_NOT_FOUND");
            room.Guests = [invitation.Host, invitation.Guest];
            Rooms.Keep(visit, room);
        }
        else
        {
            // Frees the code for anyone, the declined guest included. EndsAt stays, so declining
            // doesn't lengthen the code's life.
            invitation.Guest = 0;
        }

        Keep(visit, invitation);
        return invitation;
    }

    /// <summary>
    /// Host and guest each call this for themselves, and the invitation stays, so either can ask
    /// again until it ends.
    /// </summary>
    private static SmallNames Play(Visit visit)
    {
        var invitation = Find(visit);
        var isHost = invitation.Host == visit.Account.Id;
        Visit.Expect(invitation.State == Invitation.Ready && invitation.IsFor(visit.Account.Id), "NOT_READY");
        var opponent = visit.Records.Accounts.Find(isHost ? invitation.Guest : invitation.Host);
        return new SmallNames(new StartFriendMatchingBattleResult
        {
            inviteCodeInfo = Describe(visit, invitation),
            IsHomeTeam = isHost == (invitation.Room % 2 == 0),
            battlePlayer = BattleProfiles.Of(visit.Account, visit.Desk),
            battleOpponent = BattleProfiles.Of(Visit.Expect(opponent, "NO_OPPONENT"), visit.Desk),
            statusValueData = visit.Tables.Curves,
            inGameBalance = visit.Tables.BalanceAt(Stadium),
        });
    }
}
