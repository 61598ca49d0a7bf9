/*
 * Handles the requests that change a clan or its membership: founding, editing, joining, leaving,
 * dissolving, expelling and changing roles. Membership stands in two places, the clan's list of
 * members and the account's Membership, and Enrol, Depart and Expel change both together. Most
 * requests of members go through Enter, which settles an ended season and checks the role before
 * anything is touched. Changes are made on the clan object and then stored with Clans.Keep, while
 * the chat is told of them through Announce. AddTokens and Depart also serve callers outside these
 * routes.
 */
namespace LateInnings.Services;

/// <summary>Founding, joining and leading clans.</summary>
internal static class ClanOffice
{
    /// <summary>
    /// Both limits of a name are allowed and apply after trimming. A description may be empty.
    /// </summary>
    private const int ShortestName = 3, LongestName = 13, LongestDescription = 30;

    public static void Map(Routes routes)
    {
        routes.Post<ClanCreateRequest>("/clan/create", Create);
        routes.Post<ClanUpdateRequest>("/clan/updateProfile", Update);
        routes.Post("/clan/{id}/join", Join);
        routes.Post("/clan/leave", Leave);
        routes.Post("/clan/destroy", Dissolve);
        routes.Post<ClanExpulsionRequest>("/clan/expulsion", Expel);
        routes.Post<ClanChangeRoleRequest>("/clan/changerole", ChangeRole);
    }

    /// <summary>Brings the tokens of a match to the player's clan.</summary>
    public static void AddTokens(Visit visit, int tokens)
    {
        if (visit.Desk.Clans.FindOf(visit.Account) is { } clan)
        {
            // Entering first matters: settling sets all members' tokens to 0, so tokens added
            // before would count for the ended week. The member has to be in the list of the clan
            // that FindOf gives.
            visit.Desk.Leagues.Enter(clan, visit.Now).Find(visit.Account.Id)!.Tokens += tokens;
            visit.Desk.Clans.Keep(clan);
            // Raised along with the member's tokens, and kept apart so that the lobby can show
            // what is new since the last visit.
            visit.Account.Membership.NewTokens += tokens;
        }
    }

    /// <summary>
    /// Takes a player out of his clan. A president leaves his office to the best of the others, the last member leaves no clan.
    /// </summary>
    public static void Depart(Desk desk, Account account)
    {
        // Without a clan, or without a place in its list, nothing happens.
        if (desk.Clans.FindOf(account) is not { } clan || clan.Find(account.Id) is not { } own)
        {
            return;
        }

        // Announced while he is still in the list, since the chat sends to current members.
        desk.Chat.Announce(clan, ClanInfo.MessageTypes.Left, account.Id);
        // A fresh Membership sets the clan to 0 and also drops the new tokens and the last seen
        // season.
        account.Membership = new Membership();
        clan.Members.Remove(own);
        // An empty clan goes together with its talk. Returning here also keeps FillOffice from an
        // empty list, on which First would throw.
        if (clan.Members.Count == 0)
        {
            desk.Clans.Dissolve(clan);
            desk.Records.Talks.Remove(clan.Id);
            return;
        }

        FillOffice(desk, clan);
        desk.Clans.Keep(clan);
    }

    /// <summary>
    /// Makes the best member president where there is none. In a clan that players founded that is a real one, who also takes
    /// over from an invented one; an invented one leads only as long as nobody else is there.
    /// </summary>
    private static void FillOffice(Desk desk, Clan clan)
    {
        var president = clan.Members.Find(static member => member.Role == ClanInfo.Statuses.President);
        // Real players sort before invented ones, as false comes before true, then the most tokens
        // win. A real member with 5 tokens is thus preferred to an invented one with 300. At least
        // one member is required.
        var heir = clan.Members.OrderBy(desk.Clans.IsInvented)
            .ThenByDescending(member => desk.Leagues.TokensOf(member, desk.Clock.Now)).First();
        // A president stays unless three things meet: players founded the clan, he is invented,
        // and the heir is real. Where there is no president, the heir takes the office in any
        // case.
        if (president is not null
            && (!Clans.IsFounded(clan) || !desk.Clans.IsInvented(president) || desk.Clans.IsInvented(heir)))
        {
            return;
        }

        // The old president gets the heir's role before that is overwritten; the other way round
        // there would be two presidents.
        president?.Role = heir.Role;
        heir.Role = ClanInfo.Statuses.President;
        desk.Chat.Announce(clan, ClanInfo.MessageTypes.Delegated, heir.Player);
        // Join has stored the clan before it calls this, so a change of office needs its own Keep.
        desk.Clans.Keep(clan);
    }

    /// <summary>A full clan sends an invented member away for somebody real.</summary>
    private static void MakeRoom(Desk desk, Clan clan)
    {
        // With 20 members one leaves and 19 remain, so the newcomer makes 20 again. Storing is
        // left to the caller.
        if (clan.Members.Count >= Clan.Places && desk.Clans.FindYielding(clan) is { } yielding)
        {
            desk.Chat.Announce(clan, ClanInfo.MessageTypes.Left, yielding.Player);
            clan.Members.Remove(yielding);
        }
    }

    private static void Enrol(Visit visit, Clan clan, ClanInfo.Statuses role)
    {
        // The season is settled before the newcomer is added, so he has no part in the ended one.
        // This also sets clan.Season, which the next line reads.
        visit.Desk.Leagues.Enter(clan, visit.Now).Members.Add(new ClanMember { Player = visit.Account.Id, Role = role });
        // In season 8 the player counts as having seen 7, so the lobby doesn't tell him of an end
        // he had no part in.
        visit.Account.Membership = new Membership { Clan = clan.Id, SeenSeason = clan.Season - 1 };
    }

    /// <summary>
    /// Everything that can be refused is checked before the first assignment, so a refused request
    /// leaves the clan as it was. The name isn't touched; it is set at the founding.
    /// </summary>
    private static void Apply(Visit visit, Clan clan, ClanUpdateRequest request)
    {
        Visit.Expect(
            request.Description.Length <= LongestDescription && Clan.IsOneLine(request.Description)
            && !ProhibitedWord.IsIn(request.Description, visit.Rows.LoadProhibitedClanDescData()),
            "WRONG_DESCRIPTION", "PopupBody.WrongDescription");
        // Icon, colour and country have to exist in the game's tables. If there is no list of
        // flags, each location is refused.
        Visit.Expect(
            visit.Rows.LoadClanEmblemBaseData(request.EmblemIconType) is not null
            && visit.Rows.LoadClanEmblemColorData(request.EmblemColorType) is not null
            && (visit.Rows.LoadFlagBaseDatas() ?? []).Any(flag => flag.Code2 == request.Location)
            && Enum.IsDefined((ClanInfo.States)request.JoinOpenType),
            "WRONG_LOOK");
        (clan.Icon, clan.Colour, clan.Location) = (request.EmblemIconType, request.EmblemColorType, request.Location);
        (clan.Description, clan.State) = (request.Description, (ClanInfo.States)request.JoinOpenType);
        clan.EntryDivision = request.JoinMinUserDivision;
    }

    private static ClanCreateResponse Create(Visit visit, ClanCreateRequest request)
    {
        Visit.Expect(visit.Account.Membership.Clan == 0, "IN_A_CLAN");
        var name = request.ClanName.Trim();
        // The length counts without outer blanks, but control characters are looked for in the
        // text as sent, so a line break at the end is refused although Trim would remove it.
        Visit.Expect(
            name.Length is >= ShortestName and <= LongestName && Clan.IsOneLine(request.ClanName)
            && !ProhibitedWord.IsIn(name, visit.Rows.LoadProhibitedClanData()),
            "WRONG_NAME", "PopupBody.WrongName");
        Visit.Expect(!visit.Desk.Clans.IsTaken(name), "ALREADY_EXISTS_CLAN_NAME");
        var clan = new Clan { Name = name };
        // Checks the rest of the request before the payment, so a wrong description or look costs
        // nothing.
        Apply(visit, clan, request);
        var (grant, price) = (new Grant(visit), Visit.Expect(visit.Rows.LoadClanConfigData(), "NO_PRICE"));
        grant.Pay((Currency)price.CreateCostType, price.CreateCostAmount);
        ClanRecruits.Invite(clan, visit.Now);
        // Found comes before Enrol, which copies the clan's id into the account, where 0 would
        // mean no clan. The Keep afterwards stores the founder as a member.
        visit.Desk.Clans.Found(clan);
        Enrol(visit, clan, ClanInfo.Statuses.President);
        visit.Desk.Clans.Keep(clan);
        return new ClanCreateResponse
        {
            Result = new ClanCreateResult
            {
                ClanId = clan.Id,
                CreatedClanProfile = ClanLobby.Describe(visit, clan),
                user = grant.User,
            },
        };
    }

    /// <summary>The player's clan, in which he must lead for most things.</summary>
    private static (Clan Clan, ClanMember Own) Enter(Visit visit, bool asPresident)
    {
        // The account may name a clan that doesn't list it; both cases end in the same refusal.
        var clan = visit.Desk.Leagues.Enter(Visit.Expect(visit.Desk.Clans.FindOf(visit.Account), "NO_CLAN"), visit.Now);
        var own = Visit.Expect(clan.Find(visit.Account.Id), "NO_CLAN");
        Visit.Expect(!asPresident || own.Role == ClanInfo.Statuses.President, "NOT_PRESIDENT");
        return (clan, own);
    }

    private static ClanUpdateResponse Update(Visit visit, ClanUpdateRequest request)
    {
        var (clan, _) = Enter(visit, asPresident: true);
        // CatchUp runs before Apply, so it still sees the clan's former settings.
        Apply(visit, visit.Desk.Recruits.CatchUp(clan, visit.Now), request);
        visit.Desk.Clans.Keep(clan);
        return new ClanUpdateResponse { Result = new ClanUpdateResult { UpdatedProfile = ClanLobby.Describe(visit, clan) } };
    }

    private static ClanJoinResponse Join(Visit visit)
    {
        var clan = Visit.Expect(visit.Desk.Clans.Find((int)visit.NumberFromPath("id")), "CLAN_NOT_FOUND");
        Visit.Expect(visit.Account.Membership.Clan == 0, "IN_A_CLAN");
        Visit.Expect(ClanLobby.IsOpenTo(visit, clan), "CLAN_CLOSED", "PopupBody.ClanClosed");
        // Room is made before the newcomer is added, which keeps the clan within its places.
        MakeRoom(visit.Desk, clan);
        Enrol(visit, clan, ClanInfo.Statuses.Member);
        visit.Desk.Clans.Keep(clan);
        // Comes after Enrol, so that the newcomer hears it himself, and before LetAnswer, which
        // needs a message in the talk to refer to.
        visit.Desk.Chat.Announce(clan, ClanInfo.MessageTypes.Joined, visit.Account.Id);
        // The first real player in a founded clan that an invented one leads becomes president
        // here.
        FillOffice(visit.Desk, clan);
        visit.Desk.Chat.LetAnswer(clan, ClanChat.Greeting, visit.Account.Reads());
        return new ClanJoinResponse
        {
            Result = new ClanJoinResult { ClanId = clan.Id, JoinedClanProfile = ClanLobby.Describe(visit, clan) },
        };
    }

    private static ClanLeaveResponse Leave(Visit visit)
    {
        var (clan, _) = Enter(visit, asPresident: false);
        // The last member can't leave this way; for him there is Dissolve.
        Visit.Expect(clan.Members.Count > 1, "LAST_MEMBER");
        Depart(visit.Desk, visit.Account);
        return new ClanLeaveResponse { Result = new ClanLeaveResult() };
    }

    private static ClanDestroyResponse Dissolve(Visit visit)
    {
        var (clan, _) = Enter(visit, asPresident: true);
        // A president has to be alone. Depart then takes out the last member, and that is what
        // removes the clan and its talk.
        Visit.Expect(clan.Members.Count == 1, "NOT_ALONE");
        Depart(visit.Desk, visit.Account);
        return new ClanDestroyResponse { Result = new ClanDestroyResult() };
    }

    private static ClanExpulsionRespone Expel(Visit visit, ClanExpulsionRequest request)
    {
        var (clan, own) = Enter(visit, asPresident: true);
        var member = Visit.Expect(clan.Find(request.MemberUserId), "NO_MEMBER");
        Visit.Expect(member != own, "NOT_ONESELF");
        // Told before the removal, so that the expelled player still gets the message if he
        // listens.
        visit.Desk.Chat.Announce(clan, ClanInfo.MessageTypes.Expelled, member.Player);
        clan.Members.Remove(member);
        visit.Desk.Clans.Keep(clan);
        // Where the member has an account, it is stored here, since it isn't the visitor's own.
        // The flag waits there until DescribeOwn tells him.
        if (visit.Records.Accounts.Find(member.Player) is { } account)
        {
            account.Membership = new Membership { WasExpelled = true };
            visit.Records.Accounts.Save(account);
        }

        return new ClanExpulsionRespone { Result = new ClanExpulsionResult { MemberUserId = member.Player } };
    }

    /// <summary>Whoever makes somebody president takes that one's place.</summary>
    private static ClanChangeRoleRespone ChangeRole(Visit visit, ClanChangeRoleRequest request)
    {
        var (clan, own) = Enter(visit, asPresident: true);
        var (member, role) = (Visit.Expect(clan.Find(request.MemberUserId), "NO_MEMBER"), (ClanInfo.Statuses)request.RoleType);
        // Excluding oneself keeps the office filled: a president gives it up by naming another.
        Visit.Expect(member != own && Enum.IsDefined(role), "NO_ROLE");
        if (role == ClanInfo.Statuses.President)
        {
            // The two swap roles: the old president takes what the member had, so this has to
            // happen before member.Role is set.
            own.Role = member.Role;
            visit.Desk.Chat.Announce(clan, ClanInfo.MessageTypes.Delegated, member.Player);
        }
        else if (role > member.Role)
        {
            visit.Desk.Chat.Announce(clan, ClanInfo.MessageTypes.Demoted, member.Player);
        }

        member.Role = role;
        visit.Desk.Clans.Keep(clan);
        return new ClanChangeRoleRespone
        {
            Result = new ClanChangeRoleResult
            {
                UserId = own.Player,
                UserRoleType = (short)own.Role,
                MemberId = member.Player,
                MemberRoleType = (short)member.Role,
            },
        };
    }
}
