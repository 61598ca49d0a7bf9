/*
 * Shows one stadium in a popup with three tabs. SetStadiumPopup is the way in: it stores the
 * stadium's row in StadiumData and only then draws header, park factors and rewards, since those
 * methods read the field and take no parameter. The starting situation gets the row handed over
 * instead. Later clicks work on the same field: the arrows turn the inning through Situation, and
 * pressing a park factor opens the talk box with a text from Explain. ShowTab leaves one panel on
 * and closes open tooltips.
 */
using System.Globalization;
using System.Numerics;

namespace LateInnings;

/// <summary>A stadium: its trophies, how its park plays, what a win brings, and how a match begins there.</summary>
public partial class Ui_StadiumInfoPopup : UIPopup
{
    private const int ParkTab = 0, RewardTab = 1, RuleTab = 2;

    /// <summary>
    /// Indexed by the row's FriendlyType, so the order matters: type 1 gives the text key
    /// StadiumTendency.HitterFriendlyStadium.
    /// </summary>
    private static readonly string[] tendencies =
        ["Neutral", "HitterFriendlyStadium", "ExtremeHitterFriendly", "PitcherFriendlyStadium", "ExtremePitcherFriendly"];

    public Figure StadiumPicture = null!;
    public Label StadiumNoText = null!, StadiumNameText = null!;
    public Label WinTrophyValueText = null!, LossTrophyValueText = null!, TrophyAvailableText = null!;
    public TabBar Tabs = null!;
    public Node ParkFactorInfo = null!, RewardsInfo = null!, RulesInfo = null!;
    public Ui_TalkBox Talkbox = null!;

    public Label ParkFactorDesc = null!;
    /// <summary>Field size, wind, air and foul ground.</summary>
    public List<Node> ParkFactorObjects = [];
    public List<Label> ParkFactorText = [];
    public List<Image> ParkFactorImage = [];

    public StartSituation Situation = null!;
    public Node SelectRule = null!, SelectInningInfoButtonTrs = null!;
    public List<AnimationPlayer> InningMoveButton = [];

    /// <summary>
    /// Starts as an empty row rather than null, so the handlers have something to read before a
    /// stadium is set.
    /// </summary>
    private StadiumBaseData StadiumData = new();

    public void SetStadiumPopup(int stadium)
    {
        // An unknown stadium changes nothing: the popup keeps the row and texts it had.
        if (MainManager.Database.LoadStadiumBaseData(stadium) is not { } row)
            return;
        StadiumData = row;
        ShowHeader();
        ShowParkFactors();
        ShowRewards();
        SelectRule.IsOn = row.IsActiveSelectInning != 0;
        // Where the player may choose the inning, the situation is shown as a choice, otherwise as
        // a fixed one.
        if (SelectRule.IsOn)
            Situation.ShowChoice(row);
        else
            Situation.Show(row);
        // The popup can be filled again for another stadium, so the arrows get their pulse back
        // each time.
        SetInningMoveDirection(true);
        // Opens on the rules when there is an inning to choose, otherwise on the rewards.
        Tabs.Choose(SelectRule.IsOn ? RuleTab : RewardTab);
    }

    public void OnClickParkFactorTap() => Tabs.Choose(ParkTab);

    public void OnClickRewardTap() => Tabs.Choose(RewardTab);

    public void OnClickRuleTap() => Tabs.Choose(RuleTab);

    /// <summary>
    /// The factor is a place in ParkFactorObjects and also selects the text in Explain, so both
    /// must keep the same order.
    /// </summary>
    public void OnPressParkFactorDesc(int factor) =>
        Talkbox.OpenTalkboxNoneId(ParkFactorObjects[factor], Explain(factor), Ui_TalkBox.TalkBoxPivot.Center);

    public void OnClickLeftButton() => TurnInning(-1);

    public void OnClickRightButton() => TurnInning(1);

    public void OnClickSelectInningInfo() =>
        Talkbox.OpenTalkbox(SelectInningInfoButtonTrs, "Info.StartingInning", Ui_TalkBox.TalkBoxPivot.Right);

    /// <summary>The arrows pulse until one of them has been used.</summary>
    public void SetInningMoveDirection(bool view)
    {
        // The scale is reset along with the animation, so an arrow stopped in the middle of a
        // pulse doesn't stay at an odd size.
        foreach (var arrow in InningMoveButton)
            (arrow.Enabled, arrow.Node.LocalScale) = (view, Vector3.One);
    }

    /// <summary>
    /// The localized text goes through string.Format even without values, so braces in it must be
    /// valid placeholders or doubled, and a placeholder without its value throws. The invariant
    /// culture writes 1.5 with a point in any language.
    /// </summary>
    private static string TextOf(string key, params object[] values) =>
        string.Format(CultureInfo.InvariantCulture, MainManager.Localization.GetUILocalizedValue(key), values);

    private void ShowTab(int tab)
    {
        (ParkFactorInfo.IsOn, RewardsInfo.IsOn, RulesInfo.IsOn) = (tab == ParkTab, tab == RewardTab, tab == RuleTab);
        // Tooltips are closed on each change of tab, so none stays open over a panel it doesn't
        // belong to.
        Talkbox.Node.IsOn = TokenTooltip.IsOn = false;
        OnClickCloseBagTooltip();
    }

    private void TurnInning(int way)
    {
        // The first use of either arrow ends the pulse of them all.
        SetInningMoveDirection(false);
        Situation.Turn(StadiumData.Idx, way);
    }

    private void ShowHeader()
    {
        // Trophies still missing to UnlockTrophy. With 500 needed and 430 owned, 70 are left and a
        // win shows its full gain. From 500 on, left is below 1, a win shows +0 and the text
        // StadiumInfo.Max takes the number's place.
        var left = StadiumData.UnlockTrophy - MainManager.MyInfo.GetUserTrophy();
        var picture = $"Ui_Matching_Stadium_{StadiumData.Idx:D3}";
        StadiumPicture.Data = MainManager.AssetBundle.LoadSkeletonDataAsset("stadiumicon", picture + "_SkeletonData");
        // The motion has the name of the picture, Ui_Matching_Stadium_007 for stadium 7, and is
        // played only if its skeleton could be loaded.
        if (StadiumPicture.Data != null)
            StadiumPicture.State.Play(0, picture, loops: true);
        StadiumNoText.Text = TextOf("Info.StadiumNum", StadiumData.Idx);
        StadiumNameText.Text = TextOf(StadiumData.NameId);
        WinTrophyValueText.Text = $"+{(left < 1 ? 0 : StadiumData.WinGainTrophy)}";
        LossTrophyValueText.Text = $"-{StadiumData.LoseLostTrophy}";
        TrophyAvailableText.Text = left < 1 ? TextOf("StadiumInfo.Max") : GameConfig.ChangeNumbertoKNumber(left);
        // Only the sentence may wrap. The number stays on one line.
        TrophyAvailableText.Wraps = left < 1;
    }

    private void ShowParkFactors()
    {
        // The places in this array are those of ParkFactorText and ParkFactorImage: 0 field size,
        // 1 wind, 2 air, 3 foul ground. A new factor needs an entry in the lists and a case in
        // Explain too.
        var park = StadiumData;
        (string Text, string Icon)[] factors =
        [
            (GameConfig.GetParkFactorFieldSizeText(park.FieldCentersize, null),
                GameConfig.GetParkFactorFieldSizeIcon(park.FieldCentersize)),
            (GameConfig.GetParkFactorWindConditionText(park.WindConditionmin, null), "Icon_ParkFactor_Wind_01"),
            (GameConfig.GetParkFactorAirDensityText(park.AirDensity, null),
                GameConfig.GetParkFactorAirDensityIcon(park.AirDensity)),
            (GameConfig.GetParkFactorFoulTerritoryText(park.FoulTerritory, null),
                GameConfig.GetParkFactorFoulTerritoryIcon(park.FoulTerritory)),
        ];
        foreach (var (i, (text, icon)) in factors.Index())
            (ParkFactorText[i].Text, ParkFactorImage[i].Sprite) = (text, MainManager.UI.GetAtlas("Matching", icon));
        // Wind has a single icon for all strengths, and its direction is shown by turning it. The
        // sign is reversed, so a direction of 90 becomes an angle of -90.
        ParkFactorImage[1].Node.LocalAngles = new Vector3(0, 0, -park.WindIcondirection);
        // A type outside 0 to 4 gives null here, and the description keeps its text.
        if (tendencies.ElementAtOrDefault(park.FriendlyType) is { } tendency)
            ParkFactorDesc.Text = TextOf("StadiumTendency." + tendency);
    }

    /// <summary>In feet and miles where people count so, otherwise in metres.</summary>
    private string Explain(int factor)
    {
        const string Key = "StadiumParkFactorDes.";
        var (park, inFeet) = (StadiumData, GameConfig.GetCountryCode().Equals("us", StringComparison.OrdinalIgnoreCase));
        // The values are passed in the order in which the localized texts number their
        // placeholders, so the two must be changed together. Fence height has its own conversion,
        // apart from the other lengths.
        return factor switch
        {
            0 => TextOf(
                Key + (inFeet ? "SizeFT" : "Size"), Length(park.FieldLeftsize), Length(park.FieldCentersize),
                Length(park.FieldRightsize),
                inFeet ? park.FieldFenceheight : GameConfig.ChagneftToMeterFence(park.FieldFenceheight)),
            1 => TextOf(
                Key + (inFeet ? "Wind" : "WindKm/h"), Speed(park.WindConditionmin), Speed(park.WindConditionmax),
                GameConfig.GetWindDirection(park.WindMaindirection), GameConfig.GetWindDirection(park.WindSidedirection)),
            2 => TextOf(Key + "AirDensity", park.AirDensity),
            _ => TextOf(Key + "Foul", park.FoulTerritory),
        };

        // The row holds feet, which are converted only for players outside the US.
        float Length(short feet) => inFeet ? feet : GameConfig.ChangeftToMeter(feet);

        // The row holds miles per hour, converted in the same way.
        float Speed(short miles) => inFeet ? miles : GameConfig.ChangeMPHToKmh(miles);
    }
}
