/*
 * Copies the local player's own data into a profile and hands it to a badge widget through
 * Initialize, the same call that shows other players, so the badge needs no special case for him.
 */
namespace LateInnings;

/// <summary>The player himself, as others see him.</summary>
public static class OwnBadge
{
    public static void Show(Ui_UserInformation badge)
    {
        var player = MainManager.MyInfo;
        var profile = new UserProfileBaseDto
        {
            Nickname = player.GetUserNickName(),
            PhotoUrl = player.GetUserPortraitURL(),
            PortraitType = player.GetUserPortraitType(),
            NationalFlag = player.GetUserNationalFlag(),
            tier = (int)player.Tier,
            TierEndAt = Clock.Utc.AddDays(1),
        };
        // The clan badge is null when there is no clan info or IsClanMember says no. A missing
        // emblem icon or colour counts as index 0.
        badge.Initialize(profile, player.ClanInfo is not { } clan || !clan.IsClanMember() ? null : new ClanBadgeDto
        {
            clanName = clan.ClanName,
            emblemIconType = clan.EmblemIcon?.Idx ?? 0,
            emblemColorType = clan.EmblemColor?.Idx ?? 0,
        });
    }
}
