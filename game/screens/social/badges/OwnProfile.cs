/*
 * Copies the player's current data from MainManager.MyInfo into the same objects that describe
 * other players, so that ClubPass can draw him with the code in Ui_UserInformation that draws
 * everybody. Each call builds a new object, which does not follow later changes.
 */
namespace LateInnings;

/// <summary>The player in the form in which the server describes all others.</summary>
public static class OwnProfile
{
    /// <summary>
    /// TierEndAt is one day after the moment of the call, not a date from the player's data, so
    /// don't show it as the end of his tier.
    /// </summary>
    public static UserProfileBaseDto Describe()
    {
        var player = MainManager.MyInfo;
        return new UserProfileBaseDto
        {
            UserId = player.GetUserID(),
            Nickname = player.GetUserNickName(),
            PhotoUrl = player.GetUserPortraitURL(),
            PortraitType = player.GetUserPortraitType(),
            UniformType = player.GetUserUniformIndex(),
            TeamColorAType = player.GetUserUniformColor1Index(),
            TeamColorBType = player.GetUserUniformColor2Index(),
            TeamLogoType = player.GetUserUniformLogoIndex(),
            NationalFlag = player.GetUserNationalFlag(),
            tier = (int)player.Tier,
            TierEndAt = Clock.Utc.AddDays(1),
        };
    }

    /// <summary>None while he is in no clan.</summary>
    public static ClanBadgeDto? DescribeClan() => MainManager.MyInfo.ClanInfo is not { ClanID: not 0 } clan ? null : new()
    {
        clanName = clan.ClanName,
        Location = clan.Location?.Code2 ?? "",
        emblemIconType = clan.EmblemIcon?.Idx ?? 0,
        emblemColorType = clan.EmblemColor?.Idx ?? 0,
    };
}
