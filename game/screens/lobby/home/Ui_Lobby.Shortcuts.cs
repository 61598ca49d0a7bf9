/*
 * Turns the player's counts into marks, gauges and numbers on the lobby's buttons, and opens the
 * screens behind them. SetFieldBonus is the heart of it: from a number of points it works out the
 * tier, whether something can be claimed and whether the gauge past the last tier is full. When
 * points fly in, TakeFlownPoint calls it with a count that starts short and grows by one each
 * time, kept in FieldBonusCountValue. The openers that return bool report whether their screen
 * really opened.
 */
namespace LateInnings;

// Missions, free rewards, the season pass and the trophy road: where they lead, and what waits there.
public partial class Ui_Lobby
{
    private const int PointsShown = 10, HighestCount = 99;

    private static readonly GameDefine.eAdsTag[] freeRewards =
    [
        GameDefine.eAdsTag.FG_FreeReward_PopUp1, GameDefine.eAdsTag.FG_FreeReward_PopUp2, GameDefine.eAdsTag.FG_FreeReward_PopUp3,
        GameDefine.eAdsTag.FG_StrikeOut,
    ];

    public void OnClickSocialMenu() =>
        MainManager.Popup.OpenPopup<Ui_GameOptionPopup>()?.Show(Ui_GameOptionPopup.MenuTypes.Setting);

    public void OnClickFreeChest() => OpenMissions();

    public void OnClickFieldBonus() => OpenSeasonPass();

    public void OnClickAdShop() => MainManager.Popup.OpenPopup<Ui_AdRewardPopup>()?.Show();

    public void OnclickTrophyRoad() => MainManager.UI.OpenWindow<Ui_TrophyRoad>();

    public void OnclickTrophyRoadForce() => OpenForcedTrophyRoad();

    public void OnClickToolTIpPopup()
    {
        MainManager.Platform.FirebaseLogEvent("ToolTIpPopupOpen");
        MainManager.Popup.OpenPopup<Ui_TooltipPopup>();
    }

    public void UpdateLobbyMissionData() => SetMissionChest(Player.GetMissionNoticeAlarmCount(), Player.GetCurrentMissionToken());

    public void SetMissionChest(int notices, int tokens)
    {
        // A full set of tokens lights the mark even without notices, and the text is then "!" in
        // place of a number.
        MissionComplete.IsOn = MissionLight.IsOn = notices > 0 || tokens == GameConfig.MAXMISSIONTOKEN;
        MissionAlarmCountText.Text = notices > 0 ? GameConfig.ChangeNumbertoKNumber(notices) : "!";
    }

    public void SetTrophyRoadNoti()
    {
        var rewards = Player.CountRoadRewards(Player.BestOnceSeen(TrophiesShown));
        TrophyroadGlowEffect.IsOn = TrophyRoadNoti.IsOn = rewards > 0;
        // The number stops at 99: 120 waiting rewards still read "99".
        TrophyRoadNotiCount.Text = $"{Math.Min(rewards, HighestCount)}";
    }

    /// <summary>Shows so many points of the season pass: as a gauge, or as a call to claim what they have earned.</summary>
    public void SetFieldBonus(int count)
    {
        // At least 1, because the count is divided by it.
        var pointsOfTier = Math.Max(1, Player.GetFieldbonusMaxCount());
        // With 10 points to a tier, a count of 37 gives tier 3, a gauge at 7 and the text "7/10".
        var (tiers, claimed) = (count / pointsOfTier, Player.GetUserSeasonPassNormalRewardedTier());
        var isBought = Player.GetPassPurchased();
        var lastTier = Player.GetNotPassRewardDataList(Player.GetCurrentPassSeason()).Count;
        // The player must be past the last tier with the free track claimed to its end, and a
        // buyer must have claimed the paid track too. With 30 tiers, reaching 32 with 30 claimed
        // is enough without the pass; a buyer at 28 on the paid track isn't done.
        var isAllClaimed = tiers > lastTier && claimed >= lastTier
            && !(isBought && Player.GetUserSeasonPassRewardedTier() < lastTier);
        // Only gauges beyond the last tier count towards the bonus: tier 32 of 30 brings 2.
        var isComplete = isAllClaimed && tiers > claimed && IsBonusFull(tiers - lastTier, isBought);
        // Without the pass, the next unclaimed tier must also have reached its opening day: with 4
        // claimed and tier 6 reached, tier 5 is asked about. A buyer isn't held back by that day.
        var canClaim = Player.NoRecievePassBonusReward()
            || (tiers > claimed && !isAllClaimed && (isBought || !IsAhead(claimed + 1)));
        TierText.Text = $"{tiers}";
        FieldBonusGauge.Max = pointsOfTier;
        FieldBonusGauge.Value = isComplete ? PointsShown : count % PointsShown;
        FieldBonusCountText.Text = isComplete ? "" : $"{count % PointsShown}/{pointsOfTier}";
        FieldbonusCompleteObject.IsOn = isComplete;
        // With unclaimed tiers the coin waits until the last tier is passed; with none, reaching
        // it is enough. Of 30 tiers, tier 30 shows the coin with 30 claimed but not with 29.
        TierCoinObject.IsOn = lastTier > 0 && (tiers > claimed ? tiers > lastTier : tiers >= lastTier);
        (FieldBonusClaimObject.IsOn, FieldBonusGagueObject.IsOn) = (canClaim, !canClaim);
    }

    private static bool OpenMissions() => MainManager.Popup.OpenPopup<Ui_MissionRewardPopup>() != null;

    private static bool OpenSeasonPass()
    {
        var window = MainManager.UI.OpenWindow<Ui_FieldBonus>();
        window?.SetFieldBonus(Player.GetCurrentPassSeason());
        return window != null;
    }

    private static bool OpenForcedTrophyRoad()
    {
        var window = MainManager.UI.OpenWindow<Ui_TrophyRoad>();
        window?.SetForce();
        return window != null;
    }

    /// <summary>The day on which a tier of the free track opens is still to come.</summary>
    private static bool IsAhead(int tier) =>
        Player.GetNotPassRewardData(Player.GetCurrentPassSeason(), tier) is { } reward
        && Clock.Utc < Player.GetCurrentSeasonStartDate().AddDays(reward.OpenDate);

    /// <param name="gauges">Full ones beyond the last tier.</param>
    private static bool IsBonusFull(int gauges, bool isBought) => Player.GetCurrentSeasonPassBaseDataDto() is { } pass
        && (isBought ? pass.PBonusValue2 * gauges >= pass.PMaxCount : pass.NpBonusValue2 * gauges >= pass.NpMaxCount);

    /// <summary>The gauge begins short by the points that are still to fly in.</summary>
    private static int CountPointsBeforeFlyIn()
    {
        // A count of 23 with 5 flying starts at 18. A count of 2 is less than the 5 flying, so it
        // starts from a full gauge of 10 instead, at 5.
        var (count, flying) = (Player.GetFieldBonusCount(), Math.Max(0, GameConfig.FieldBonusPlusValue));
        return Math.Max(0, (count >= flying ? count : PointsShown) - flying);
    }

    private void TakeFlownPoint()
    {
        // Called once for each point that lands: 18 becomes 19, then 20, up to 23, where the
        // counter goes back to 0 for the next flight. With nothing flying, the plain count is
        // shown.
        SetFieldBonus(CountPointsBeforeFlyIn() + (GameConfig.FieldBonusPlusValue > 0 ? ++FieldBonusCountValue : 0));
        if (FieldBonusCountValue >= GameConfig.FieldBonusPlusValue)
            FieldBonusCountValue = 0;
    }

    /// <summary>
    /// A tag without any ad information counts as having nothing left.
    /// </summary>
    private void SetPresent() =>
        PresentMark.IsOn = PresentLight.IsOn = Array.Exists(freeRewards, static tag => Player.GetAdsInfo(tag)?.RemainCount > 0);

    private void SetSeasonPassButtonImage()
    {
        if (Player.GetCurrentSeasonPassBaseDataDto() is not { } pass)
            return;
        // A picture that isn't available leaves the present one in place.
        FieldBonusImage.Sprite = MainManager.Download.GetDownloadSprite(pass.ButtonImageTag) ?? FieldBonusImage.Sprite;
        FieldBonusClaimImage.Sprite =
            MainManager.Download.GetDownloadSprite(pass.ClaimBtnImageTag) ?? FieldBonusClaimImage.Sprite;
    }

    private IEnumerator<Wait> UpdateSeasonPassImage()
    {
        if (Player.GetCurrentSeasonPassBaseDataDto() is not { } pass)
            yield break;
        // The downloads run on MainManager.UI, not on this lobby, which may be destroyed before
        // they end. That is why it is checked before the sprites are set.
        yield return MainManager.UI.Run(MainManager.Download.LoadPNRTexture(pass.ButtonImageTag));
        yield return MainManager.UI.Run(MainManager.Download.LoadPNRTexture(pass.ClaimBtnImageTag));
        if (!IsDestroyed)
            SetSeasonPassButtonImage();
    }
}
