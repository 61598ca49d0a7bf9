/*
 * Shows a player's profile to others and lets him change his name, look, portrait and flag. Map
 * ties the paths to the handlers; those that change something test the request with Visit.Expect
 * first and then answer with the profile as it has become. Update alone has a price, a free edit
 * or gems. Names are changed through Accounts.Rename, which keeps the name index and the profile
 * in step.
 */
using System.Text.RegularExpressions;

namespace LateInnings.Services;

/// <summary>How players look to each other, and what they change about it.</summary>
internal static partial class Profiles
{
    /// <summary>
    /// The price of an update once no free edits are left; portrait and flag cost nothing.
    /// </summary>
    private const int EditGems = 10;

    public static void Map(Routes routes)
    {
        routes.Get("/user/{id}/profile", GetProfile);
        routes.Post<ProfileExistNicknameRequest>("/profile/existNickname", static (visit, request) =>
            new ProfileExistNicknameResponse { Exist = IsTaken(visit, request.Nickname) });
        routes.Post<ProfileUpdateRequest>("/profile/update", Update);
        routes.Post<ProfileUpdatePortraitRequest>("/profile/updatePortrait", UpdatePortrait);
        routes.Post<ProfileUpdateNationalFlagRequest>("/profile/updateNationalFlag", UpdateFlag);
    }

    private static UserProfileResult GetProfile(Visit visit)
    {
        var id = visit.NumberFromPath("id");
        // Gives the name, look and clan for both kinds of player that are told apart below.
        // Without a clan the badge is null and the role 0.
        var player = Visit.Expect(visit.Desk.Find(id), "NO_PLAYER");
        var answer = new UserProfileResult
        {
            userProfileBaseDto = player.Profile.Describe(id),
            clanBadge = player.Clan?.DescribeBadge(),
            roleType = (int)(player.Clan?.Find(id)?.Role ?? 0),
        };
        // People are looked up before accounts. If neither knows the number, deck, status, stadium
        // and trophies keep their defaults.
        if (visit.Desk.People.Find(id) is { } person)
        {
            (answer.deck, answer.Status) = (LineUps.Of(person, visit.Rows, person.Stadium), person.DescribeStatus());
            (answer.stadium, answer.trophy) = (person.Stadium, person.Trophies);
        }
        else if (visit.Records.Accounts.Find(id) is { } account)
        {
            (answer.deck, answer.Status) = (LineUps.Of(account), account.Progress.StatusOn(visit.Now));
            (answer.stadium, answer.trophy) = (account.Progress.Stadium, account.Progress.Trophies);
        }

        return answer;
    }

    /// <summary>
    /// A player's own name isn't taken for him: if 1001 asks for the name he bears, FindByName
    /// gives 1001 and the answer is false. So he can change his colors and keep his name, or change
    /// only its letter case.
    /// </summary>
    private static bool IsTaken(Visit visit, string name) =>
        visit.Records.Accounts.FindByName(name) is var owner && owner > 0 && owner != visit.Account.Id;

    // Latin letters, digits, spaces, Korean, Japanese and Chinese.
    [GeneratedRegex("^[ a-zA-Z0-9가-힣ㄱ-ㅎㅏ-ㅣぁ-ゔァ-ヴー々〆〤一-龥]{3,10}$")]
    private static partial Regex NameForm();

    private static void Check(Visit visit, ProfileUpdateRequest request)
    {
        // The pattern allows spaces anywhere, even three of them alone, and its $ lets a line
        // break at the end pass. The comparison with the trimmed name rules these out, while "Ann
        // Lee" stays allowed.
        Visit.Expect(
            NameForm().IsMatch(request.NickName) && request.NickName.Trim() == request.NickName
            && !ProhibitedWord.IsIn(request.NickName, visit.Rows.LoadProhibitedBaseData()),
            "WRONG_NAME", "PopupBody.WrongName");
        Visit.Expect(!IsTaken(visit, request.NickName), "NAME_TAKEN", "PopupBody.Name.Duplicate");
        // Uniforms count from 0, so their number itself is excluded; colors and logos count from
        // 1, so theirs is included.
        Visit.Expect(
            request.Uniform is >= 0 and < TeamColorData.Uniforms
            && request.TeamColor1 is >= 1 and <= TeamColorData.Colors
            && request.TeamColor2 is >= 1 and <= TeamColorData.Colors
            && request.TeamLogo is >= 1 and <= UserProfileBaseDto.TeamLogos,
            "WRONG_LOOK");
    }

    private static ProfileUpdateResponse Update(Visit visit, ProfileUpdateRequest request)
    {
        // Comes before any payment, so that a refused name or look uses up no free edit and no
        // gems.
        Check(visit, request);
        var (profile, grant) = (visit.Account.Profile, new Grant(visit));
        // Free edits go first, whatever UseCash says. A newcomer has one: his first update lowers
        // it to 0, the second costs 10 gems. An update that changes nothing counts as well.
        if (profile.FreeEdits > 0)
        {
            profile.FreeEdits--;
        }
        else
        {
            // Without free edits, gems are taken only if the request agrees to it.
            Visit.Expect(request.UseCash, "NO_FREE_EDIT");
            grant.Pay(Currency.Gems, EditGems);
        }

        // Rename must still see the old nickname in the profile to free it in the index; setting
        // Nickname before this call would leave the old name occupied.
        visit.Records.Accounts.Rename(visit.Account, request.NickName);
        (profile.Uniform, profile.ColorA, profile.ColorB, profile.Logo) =
            (request.Uniform, request.TeamColor1, request.TeamColor2, request.TeamLogo);
        return new ProfileUpdateResponse
        {
            Result = new UpdateProfileResult
            {
                UserProfileBase = profile.Describe(visit.Account.Id),
                RemainUpdateCount = profile.FreeEdits,
                User = grant.User,
            },
        };
    }

    private static ProfileUpdatePortraitResponse UpdatePortrait(Visit visit, ProfileUpdatePortraitRequest request)
    {
        // 0 is accepted here, although Newcomer draws only from 1 upward.
        Visit.Expect(request.PortraitType is >= 0 and <= ProfilePortraitData.Count, "NO_PORTRAIT");
        visit.Account.Profile.Portrait = request.PortraitType;
        return new ProfileUpdatePortraitResponse
        {
            Result = new UpdateProfilePortraitResult { UserProfileBase = visit.Account.Profile.Describe(visit.Account.Id) },
        };
    }

    private static ProfileUpdateNationalFlagResponse UpdateFlag(Visit visit, ProfileUpdateNationalFlagRequest request)
    {
        // The code must equal a row's Code2 exactly, letter case included. If the table is
        // missing, no flag is accepted.
        Visit.Expect((visit.Rows.LoadFlagBaseDatas() ?? []).Any(flag => flag.Code2 == request.nationalFlag), "NO_FLAG");
        visit.Account.Profile.Flag = request.nationalFlag;
        return new ProfileUpdateNationalFlagResponse { userProfileBaseDto = visit.Account.Profile.Describe(visit.Account.Id) };
    }
}
