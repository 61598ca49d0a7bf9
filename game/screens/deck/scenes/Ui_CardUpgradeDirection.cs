/*
 * Plays the level-up of a card or a piece of gear that already has its new level. SetUpgradeCard
 * or SetUpgradeGearCard stores it with its old values, and Begin shows a copy at the old level and
 * triggers the flight. OnEventCardMoveAnimationFinish starts the light and drains the bar,
 * OnEffectEvent swaps in the new level, and OnEffectComplete counts up a card's abilities or
 * triggers the gear's own animation. OnClickExit hurries or closes, judging by UpgradeAnimator,
 * countUp and complete.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>A card or a piece of gear goes up a level: it flies in, the light strikes, and its values count up.</summary>
public class Ui_CardUpgradeDirection : UIWindow
{
    /// <summary>
    /// Seconds that one row takes to count up, and also the pause after the last row.
    /// </summary>
    private const float RowTime = 0.3f;
    private const float DrainSpeed = 1.7f;
    private const float HurrySpeed = 30;

    public AnimationPlayer UpgradeAnimator = null!;
    public AnimationPlayer UpgradeEffect = null!;
    public UI_DeckItem UpgradePlayerCard = null!;
    public Ui_GearDeckItem UpgradeGearCard = null!;
    public Label CardNameText = null!;
    public AbilityRow[] AbilityRows = [];
    public Node StartGuidePosition = null!;
    public Label TapToContinueText = null!;
    public Color countedColor;

    /// <summary>Both are at their new level already.</summary>
    private CardInfo? UpgradePlayerInfo;
    /// <summary>
    /// After either setup method just one of this and UpgradePlayerInfo is set; null here means
    /// that a card is shown.
    /// </summary>
    private GearInfo? UpgradeGearInfo;
    /// <summary>
    /// A card's abilities in the order of AbilityRows; empty for gear, whose rows get their final
    /// numbers at once.
    /// </summary>
    private (int Old, int New)[] values = [];
    /// <summary>
    /// The copies that the old level needed, from which the bar drains to 0.
    /// </summary>
    private int OldNeedExp;
    /// <summary>
    /// Not null only while the rows are counting; OnClickExit reads it to choose between hurrying
    /// and closing.
    /// </summary>
    private Routine? countUp;

    /// <summary>The light has struck, or never will: the window was hidden meanwhile.</summary>
    private bool complete => UpgradeEffect is not { IsRunning: true, IsUnderWay: true };

    private CardItem Shown => UpgradeGearInfo is null ? UpgradePlayerCard : UpgradeGearCard;

    public override void Initialize()
    {
        base.Initialize();
        UpgradeEffect.Ended.Add(OnEffectComplete);
        foreach (var item in (CardItem[])[UpgradePlayerCard, UpgradeGearCard])
        {
            item.DisableAnimatorInit();
            item.DisableAnimator();
            item.DisableCardButton();
        }
    }

    public override void OpenWindow()
    {
        base.OpenWindow();
        var hasSheet = MainManager.Popup.GetOpenPopup<Ui_PlayerInfoPopup>() != null;
        if (hasSheet)
        {
            // The sheet shows the new level as soon as this is open, so all that was seen fades in front.
            ClosingPicture.Leave(World.Current.Persistent, Node);
            Get<WindowEntrance>()?.Skip();
        }
        StartGuidePosition.IsOn = false;
        MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.CloseLobbyUI(isCovered: hasSheet);
    }

    public override void CloseWindow()
    {
        base.CloseWindow();
        MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.OpenLobbyUI();
    }

    /// <summary>
    /// A request to close is treated as a tap, so during the animation it hurries instead of
    /// closing.
    /// </summary>
    public override void CloseUI() => OnClickExit();

    public void SetUpgradeCard(CardInfo? card)
    {
        if (card?.playerData is not { } row)
            return;
        // The card has been raised already, so its old row is the one a level below.
        var (before, now) = (CardAbility.RowOf(card, card.Level - 1), CardAbility.RowOf(card));
        (UpgradePlayerInfo, UpgradeGearInfo, OldNeedExp) = (card, null, before?.LvupExp ?? 0);
        // Begin reads the fields set above and hides all rows, so it must run after the first and
        // before the rows are filled.
        Begin(row.NameId, CardAbility.IsPitcher(card) ? "PitcherCardMove" : "HitterCardMove");
        var abilities = CardAbility.Of(card);
        values = [.. abilities.Select(ability => (ability.In(before), ability.In(now)))];
        for (var i = 0; i < AbilityRows.Length; i++)
        {
            // There must be at least as many abilities as rows here, and as many rows as values in
            // CountUp. Show also switches the row on, so the line that hides abilities with a new
            // value of 0 has to follow it.
            AbilityRows[i].Show(abilities[i], values[i].Old, values[i].New);
            AbilityRows[i].Node.IsOn = values[i].New > 0;
        }
    }

    public void SetUpgradeGearCard(GearInfo? gear)
    {
        if (gear?.GearData is not { } row)
            return;
        var before = MainManager.Database.LoadGearLevelBalanceData(row.Idx, gear.GearLevel - 1);
        var now = MainManager.Database.LoadGearLevelBalanceData(row.Idx, gear.GearLevel);
        (UpgradePlayerInfo, UpgradeGearInfo, OldNeedExp, values) = (null, gear, before?.LvupExp ?? 0, []);
        Begin(row.NameId, "GearCardMove");
        for (var i = 0; i < GearSheet.Effects; i++)
        {
            // An effect without a stat is skipped, and its row stays hidden as Begin left it.
            if (GearSheet.EffectOf(now, i) is not ({ } stat, var value))
                continue;
            var old = GearSheet.EffectOf(before, i).Value;
            AbilityRows[i].Show(stat);
            // From 5 to 8 the front bar stands at 5 and the one behind at 8, while the text reads
            // 8 and the gain +3.
            AbilityRows[i].ShowBars(old, value, GearSheet.EffectMax);
            AbilityRows[i].ValueText.Text = DeckTexts.Number(value);
            AbilityRows[i].GainText?.Text = "+" + DeckTexts.Number(value - old);
        }
    }

    /// <summary>A tap hurries what is still moving, and closes what is over.</summary>
    public void OnClickExit()
    {
        // While only the light is running neither branch applies, and the tap is ignored.
        if (GameConfig.AnimatorIsPlaying(UpgradeAnimator) || countUp != null)
            Hurry();
        else if (complete)
            MainManager.UI.CloseWindow<Ui_CardUpgradeDirection>();
    }

    private void Begin(string nameKey, string trigger)
    {
        // A count left from an earlier upgrade would go on writing into the rows that are reset
        // here.
        StopCounting();
        TapToContinueText.Node.IsOn = UpgradeEffect.Node.IsOn = false;
        // Hurry may have left both at its high speed.
        UpgradeAnimator.Speed = UpgradeEffect.Speed = 1;
        DeckTexts.Show(CardNameText, nameKey);
        UpgradePlayerCard.Node.IsOn = UpgradeGearInfo is null;
        UpgradeGearCard.Node.IsOn = UpgradeGearInfo is not null;
        // The real copies are already those left after the upgrade, so the old need is shown
        // instead.
        ShowAtLevel(-1, OldNeedExp);
        foreach (var row in AbilityRows)
            (row.Node.IsOn, row.ValueText.Color, row.Background!.IsVisible) = (false, Color.White, false);
        UpgradeAnimator.Trigger(trigger);
    }

    /// <summary>Shows a copy, so many levels from the new one.</summary>
    private void ShowAtLevel(int offset, int exp)
    {
        if (UpgradeGearInfo is { } gear)
            UpgradeGearCard.SetGear(new GearInfo(gear.GearItemID, gear.GearData!.Idx, gear.GearLevel + offset, exp));
        if (UpgradePlayerInfo is not { } card)
            return;
        UpgradePlayerCard.SetPlayerCard(new CardInfo(card.CardItemID, card.playerData!.Idx, card.Level + offset, exp));
        UpgradePlayerCard.HideGameOff();
        UpgradePlayerCard.HidePlayerPosition();
    }

    private void OnCardMoveSoundTurnOn() => MainManager.Sound.PlayOneShotSound("Card Move Sound");

    private void OnCardUpgradeAbilityAnimationSoundPlay() => MainManager.Sound.PlayOneShotSound("Stats Appear Sound");

    private void OnEventCardMoveAnimationFinish()
    {
        UpgradeEffect.Node.IsOn = true;
        UpgradeEffect.Play("upgrade_card_effect_anim");
        Shown.SetExpDirection(OldNeedExp, 0);
        Shown.expDirectionSpeed = DrainSpeed;
        Shown.StartEXPDirection();
        MainManager.Sound.PlayOneShotSound("Card Stop Sound");
    }

    private void OnEffectEvent(string name)
    {
        if (name == "Sound/Flash Sound")
        {
            MainManager.Sound.PlayOneShotSound("Flash Sound");
            MainManager.Sound.PlayOneShotSound("Musical effect");
        }
        else if (name == "level_change")
        {
            // The new level starts with an empty bar; FillLeftOver adds the remaining copies when
            // the light is over.
            ShowAtLevel(0, 0);
            var badge = Shown.LevelObject.LevelBadge.Node;
            // The badge jumps to 1.4 times its size and shrinks back to 1.
            badge.LocalScale = new Vector3(1.4f);
            badge.ScaleTo(1, 0.35f).With(Ease.In);
        }
    }

    private void OnEffectComplete(string animation)
    {
        FillLeftOver();
        if (UpgradeGearInfo is null)
            countUp = Run(CountUp());
        else
            UpgradeAnimator.Trigger("GearSetting");
    }

    /// <summary>The copies that this level didn't need count towards the next one.</summary>
    private void FillLeftOver()
    {
        // Goes on only with more than 0 copies; with 3 left, the bar runs from 0 to 3.
        if ((UpgradeGearInfo?.GearEXP ?? UpgradePlayerInfo?.Exp) is not (> 0 and var copies))
            return;
        Shown.SetExpDirection(0, copies);
        // The effect's speed is 1, or 30 after Hurry, so a hurried scene fills this bar faster
        // too.
        Shown.expDirectionSpeed = DrainSpeed * UpgradeEffect.Speed;
        Shown.StartEXPDirection();
    }

    private IEnumerator<Wait> CountUp()
    {
        for (var row = 0; row < values.Length; row++)
        {
            // A step of 0.03 seconds adds a tenth. The loop ends without showing a share of
            // exactly 1, so the call after it sets the final value.
            for (var share = 0f; share < 1; share += Clock.Step / RowTime)
            {
                Count(row, share);
                yield return Wait.Step;
            }
            Count(row, 1);
        }
        yield return Wait.Seconds(RowTime);
        // Cleared before the end is announced, so that the next tap closes the window instead of
        // hurrying.
        countUp = null;
        OnDirectionEnd();
    }

    private void Count(int index, float share)
    {
        var (row, (old, now)) = (AbilityRows[index], values[index]);
        // The cast cuts off fractions: halfway from 10 to 13 shows 11. ShowValue works out the
        // gain from the number shown, so it shrinks to nothing as the value climbs.
        row.ShowValue((int)float.Lerp(old, now, share), now);
        row.Background!.IsVisible = share < 1;
        row.ValueText.Color = now > old ? countedColor : Color.White;
    }

    private void Hurry()
    {
        UpgradeAnimator.Speed = UpgradeEffect.Speed = Shown.expDirectionSpeed = HurrySpeed;
        if (countUp == null)
            return;
        // A stopped routine never reaches OnDirectionEnd, so the final values and the message to
        // the guide are given here.
        StopCounting();
        for (var row = 0; row < values.Length; row++)
            Count(row, 1);
        TellGuide();
    }

    private void StopCounting()
    {
        countUp?.Stop();
        countUp = null;
    }

    private void OnDirectionEnd()
    {
        TapToContinueText.Node.IsOn = true;
        TellGuide();
    }

    private void TellGuide()
    {
        // The event goes out only while the start guide is open.
        StartGuidePosition.IsOn = MainManager.UI.GetOpenWindow<Ui_StartGuide>() != null;
        if (StartGuidePosition.IsOn)
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.StartGuideUpgradeStart);
    }
}
