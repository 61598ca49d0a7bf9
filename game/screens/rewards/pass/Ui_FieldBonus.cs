/*
 * Shows the season's tiers in a scrolling list, with a gauge for the points and a block for the
 * bonus after the last tier. SetFieldBonus(int season) is the full refresh: it fills the rows,
 * which sets tierCount, then the bonus block, the scroll position and at last the gauge, and the
 * later steps rely on the earlier ones. Events call it again after a claim or a new season, and
 * the list then glides from its old place to the new one. Points still flying are held back in
 * pointsUnderWay and let into the gauge one event at a time.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The season pass: points fill a gauge, and each full gauge is a tier with two rewards.</summary>
public class Ui_FieldBonus : WindowOverLobby
{
    private const int Frames = 4;
    private const float GlideTime = 0.3f;

    public Label SeasonTitleText = null!;
    public ProgressBar FieldBonusSlider = null!;
    public Label FieldBonusSliderText = null!;
    public Image FieldBonusTierObject = null!;
    public Label FieldBonusTierText = null!;
    public Node FieldBonusTierCoin = null!;
    public Node SeasonPassBuyObject = null!;
    public Node PassHeading = null!;
    public Node SeasonEndTimeObject = null!;
    public Countdown SeasonEndTimeText = null!;
    public Image SeasonThemeImage = null!;
    public Image FieldbonusBG = null!;
    public ScrollView FieldBonusItemScroll = null!;
    public PassBonusBlock BonusRewardTrs = null!;
    public PassRewardBubble SpeechObject = null!;

    /// <summary>
    /// Set when the rows are filled; the bonus block, the frames and the coin on the gauge depend
    /// on it.
    /// </summary>
    private int tierCount;
    /// <summary>Points that are still flying to the gauge.</summary>
    private int pointsUnderWay;

    private static MyInfoManager Player => MainManager.MyInfo;

    private static PassBaseDataDto? Season => Player.GetCurrentSeasonPassBaseDataDto();

    private RowList<Ui_FieldBonusTierItem> Rows => field ??= new(FieldBonusItemScroll.Content!);

    public static string TitleOf(PassBaseDataDto? season) => season == null
        ? ""
        : GameConfig.StringFormat(MainManager.Localization.GetUILocalizedValue(season.SeasonTitle), season.ViewSeasonNum);

    /// <summary>The frames grow grander with each quarter of the season.</summary>
    /// <param name="index">Counted from 0.</param>
    public static Sprite? FrameOf(int index, int tiers)
    {
        // With 30 tiers index 7 gives 28 / 30 = 0 and index 8 gives 32 / 30 = 1, so the second
        // frame starts at the ninth tier. The clamp catches -1, which the gauge passes at tier 0,
        // and indexes past the end; Math.Max keeps an empty season from dividing by zero.
        var quarter = Math.Clamp(index * Frames / Math.Max(1, tiers), 0, Frames - 1);
        return MainManager.UI.GetAtlas("SeasonPass", $"Ui_SeasonPass_QuFrame0{quarter + 1}");
    }

    public Vector3 GetFieldBonusSliderWorldPosition() => FieldBonusSlider.Node.Position;

    public override void OpenWindow()
    {
        base.OpenWindow();
        SpeechObject.Hide();
        Run(UpdateSeasonPassImage());
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        if (uiEvent is GameDefine.eUIEvnet.FieldBonusUpdate or GameDefine.eUIEvnet.NewSeasonStart)
        {
            // Read before the refresh, which moves the list to its new place at once.
            var before = FieldBonusItemScroll.Content!.Box.Place;
            SetFieldBonus(Player.GetCurrentPassSeason());
            if (Node.IsActive)
                GlideFrom(before);
        }

        if (uiEvent == GameDefine.eUIEvnet.NewSeasonStart)
            Run(UpdateSeasonPassImage());
        if (uiEvent != GameDefine.eUIEvnet.LobobyFieldBonusFlash || pointsUnderWay == 0)
            return;
        // One event stands for one point that has landed, so the gauge is drawn anew for each.
        pointsUnderWay--;
        ShowGauge();
    }

    public void SetFieldBonus(int season)
    {
        var isOver = Player.NoRecievePassBonusReward();
        SeasonTitleText.Text = TitleOf(Season);
        SeasonPassBuyObject.IsOn = !isOver && !Player.GetPassPurchased();
        PassHeading.IsOn = !SeasonPassBuyObject.IsOn;
        SeasonEndTimeObject.IsOn = !isOver;
        SeasonEndTimeText.Start(Player.GetFieldBonusRemainTimeSeconds());
        // Once the season is over the rows come from the player's old season, and all of them are
        // locked.
        SetSeasonPassRewardItem(isOver ? Player.GetUserOldPassSeason() : season, isOver);
        // Full gauges less the tiers: 33 full gauges with 30 tiers leave 3 that pay a bonus, while
        // 12 give -18, which the block counts as none. It needs the tierCount set just above.
        BonusRewardTrs.Show(Season, (Player.GetFieldBonusCount() / Player.GetFieldbonusMaxCount()) - tierCount);
        SetCurrentTierItemPosition(isOver);
        // Has to come before ShowGauge, so that the gauge starts without the points that are about
        // to fly.
        if (ClientCheckValues.Instance.ViewForcedSeasonPass)
            FlyPoints();
        ShowGauge();
    }

    /// <summary>Sets tier and gauge by hand, whatever the player has.</summary>
    public void SetFieldBonus(int tier, int HaveFieldBonus) => ShowGauge(tier, HaveFieldBonus, UserInfo.PointsOfTier);

    public void SetSeasonTitleText(string key) => DeckTexts.Show(SeasonTitleText, key);

    public void OnClickPassInfo() => MainManager.Popup.OpenPopup<Ui_SeasonPassInfoPopup>();

    public void OnClickLastSeasonBonusRewardCollectButton() => MainManager.Network.REQ_TakeLastSeasonCompleteReward();

    private void FlyPoints()
    {
        pointsUnderWay = GameConfig.FieldBonusPlusValue;
        GameConfig.AddRewardDirectionOrder(GameDefine.eRewardDirection.SeasonPassFieldBonus);
        // Cleared and written at once, so the same points don't fly again at the next refresh.
        ClientCheckValues.Instance.ViewForcedSeasonPass = false;
        ClientCheckValues.Write();
        Ui_RewardAcquisitionDirection.Play();
    }

    private void ShowGauge()
    {
        // No more can be held back than the gain that is still recorded; when that falls to 0 the
        // gauge shows the full count.
        pointsUnderWay = Math.Min(pointsUnderWay, GameConfig.FieldBonusPlusValue);
        var (points, most) = (Player.GetFieldBonusCount() - pointsUnderWay, Player.GetFieldbonusMaxCount());
        ShowGauge(points / most, points % UserInfo.PointsOfTier, most);
        // When more gauges would pay no more, the gauge stands full and without numbers.
        if (BonusRewardTrs.IsComplete)
            (FieldBonusSlider.Value, FieldBonusSliderText.Text) = (most, "");
    }

    private void ShowGauge(int tier, int points, int most)
    {
        (FieldBonusSlider.Max, FieldBonusSlider.Value) = (most, points);
        FieldBonusSliderText.Text = $"{points}/{most}";
        FieldBonusTierText.Text = $"{tier}";
        // The tier counts full gauges from 1, the frames count from 0.
        FieldBonusTierObject.Sprite = FrameOf(tier - 1, tierCount);
        (FieldBonusTierObject.Node.IsOn, FieldBonusTierCoin.IsOn) = (tier < tierCount, tier >= tierCount);
    }

    private void SetSeasonPassRewardItem(int season, bool isLocked)
    {
        // The two tracks are paired by their order in the lists, and Zip stops at the shorter one,
        // so a tier needs a row in both.
        var tiers = Player.GetNotPassRewardDataList(season).Zip(Player.GetPassRewardDataList(season)).ToList();
        tierCount = tiers.Count;
        Rows.Fill(tiers, (row, tier, i) =>
        {
            row.Node.Name = $"Tier {i + 1}";
            row.SetFieldBonusTierItem(tier.Second, tier.First, FrameOf(i, tierCount), SpeechObject.ViewPassRewardInfo);
            // Only after the row is filled, because filling it lifts the lock.
            if (isLocked)
                row.SetLock();
        });
        BonusRewardTrs.Node.MoveToFront();
    }

    /// <summary>Brings the tier that is to be claimed next to the top, with the one before it peeping in.</summary>
    private void SetCurrentTierItemPosition(bool isOver)
    {
        const float Lead = 100;
        var (free, paid) = (Player.GetFieldBonusRewarededTier(), Player.GetFieldBonusPassRewarededTier());
        // With the pass a tier is done when both rewards are taken: 5 free and 3 paid give 3, so
        // tier 4 is the target. If no row has that number, the list goes to the bonus block.
        var taken = Player.GetPassPurchased() ? Math.Min(free, paid) : free;
        var target = (isOver ? null : Rows.FirstOrDefault(row => row.GetTier() == taken + 1)?.Node) ?? BonusRewardTrs.Node;
        var content = FieldBonusItemScroll.Content!;
        // The rows may just have changed their heights, and the sums below need the new layout.
        content.ArrangeNow();
        var above = content.Children.TakeWhile(child => child != target).Sum(static child => child.IsOn ? child.Box.Height : 0);
        var room = Math.Max(0, content.Box.Height - FieldBonusItemScroll.Node.Box.Height);
        // A swipe that is still running would carry the list away from the target.
        FieldBonusItemScroll.Velocity = Vector2.Zero;
        // Stays between the top and the last full view: 500 above the target gives 400, but only
        // 300 if there is no more room.
        content.Box.Place = new Vector2(0, Math.Clamp(above - Lead, 0, room));
    }

    /// <summary>The player sees where the list goes after a claim.</summary>
    private void GlideFrom(Vector2 before)
    {
        var box = FieldBonusItemScroll.Content!.Box;
        var place = box.Place;
        // Put back to the old place within the same call, so the glide starts from where the
        // player last saw the list.
        box.Place = before;
        this.Change("glide", GlideTime, share => box.Place = Vector2.Lerp(before, place, share)).With(Ease.InOut);
    }

    private IEnumerator<Wait> UpdateSeasonPassImage()
    {
        if (Season is not { } season)
            yield break;
        // A colour code that can't be read leaves the background as it is.
        if (Color.TryParse("#" + season.BgColorCode, out var color))
            FieldbonusBG.Color = color;
        // Loads the picture only if it isn't at hand, and then asks for it again; if there is
        // still none, the image is hidden.
        if (MainManager.Download.GetDownloadSprite(season.TopImageTag) == null)
            yield return Run(MainManager.Download.LoadPNRTexture(season.TopImageTag));
        SeasonThemeImage.Sprite = MainManager.Download.GetDownloadSprite(season.TopImageTag);
        SeasonThemeImage.Node.IsOn = SeasonThemeImage.Sprite != null;
    }
}
