/*
 * Lays out a player card: head, form, field marks, abilities, skill and record. Show stores the
 * card, its level row and whether gains are wanted, then fills each part through a helper.
 * ShowTopLevel works from that stored state, so it can be called again later to switch the
 * abilities between the highest level and the present one. The click handlers find their data by
 * position, so the rows must stand in the order of CardAbility's lists and of the loaded records.
 */
using static LateInnings.GameDefine;
using static LateInnings.Ui_TalkBox;

namespace LateInnings;

/// <summary>Everything about a player card. The popup around it adds what can be done with the card.</summary>
public class CardSheet : Component
{
    private const int HitterRecords = 1, PitcherRecords = 2, SheetRecords = 1;

    /// <summary>What each of the marks on the little field stands for.</summary>
    private static readonly DefenseTypeDefault[] marks =
    [
        DefenseTypeDefault.OF, DefenseTypeDefault.OF, DefenseTypeDefault.OF,
        DefenseTypeDefault.IF, DefenseTypeDefault.IF, DefenseTypeDefault.IF, DefenseTypeDefault.IF,
        DefenseTypeDefault.P, DefenseTypeDefault.C,
    ];

    /// <summary>
    /// Joined by position with the value labels, while the names come from the database, so this
    /// order must match the rows that ShowRecord loads. The same holds for the pitchers' list.
    /// </summary>
    private static readonly Func<int, bool, string>[] hitterRecords =
        [RecordUtil.GetH, RecordUtil.GetAvg, RecordUtil.GetOps, RecordUtil.GetHR, RecordUtil.GetRBI, RecordUtil.GetSteal];

    private static readonly Func<int, bool, string>[] pitcherRecords =
        [RecordUtil.GetWin, RecordUtil.GetLose, RecordUtil.GetEra, RecordUtil.GetG, RecordUtil.GetIP, RecordUtil.GetPSO];

    public SheetHead Head = null!;
    public UI_DeckItem PlayerDeckItem = null!;
    public Label PlayerFormText = null!;
    public Label playerHandText = null!;
    public Node[] OnPoints = [];
    public ScrollSnapRect AbilityScrollSnap = null!;
    public Node PitcherPage = null!;
    public Node LastPageMark = null!;
    public AbilityRow[] HitterAbility = [];
    public AbilityRow[] PitcherAbility = [];
    public Label[] statsNameText = [];
    public Label[] StatsValueText = [];
    public SkillView Skill = null!;
    public ButtonSound SkillInfoButtonSound = null!;
    public Node CounterSkillBtn = null!;
    public Node CounterSkillPopup = null!;
    /// <summary>The heads above what the skill counters and above what it is weak against.</summary>
    public Node[] CounterHead = [];
    /// <summary>Two below each head.</summary>
    public SkillView[] CounterSkill = [];
    public Ui_TalkBox Talkbox = null!;

    /// <summary>
    /// Replaced by ShowRecord for each card; the index is the slot number that OnClickStatsSlotItem
    /// receives.
    /// </summary>
    private List<CardStatsBaseData> statsSlotDataList = [];
    private bool showsGains;

    public CardInfo? Card { get; private set; }

    /// <summary>The card's row for its level.</summary>
    public CardLevelBalanceData? CurrentBalanceData { get; private set; }

    public Label CardNameText => Head.Title;

    public void Show(CardInfo card, bool withGains = true)
    {
        // A card without a data row leaves the sheet as it was.
        if (card.playerData is not { } row)
            return;
        (Card, CurrentBalanceData, showsGains) = (card, CardAbility.RowOf(card), withGains);
        CloseTalkbox();
        Head.Show(row.NameId, row.DescId, row.GetPlayerRarity());
        PlayerDeckItem.SetPlayerCard(card);
        PlayerDeckItem.DisableCardButton();
        PlayerDeckItem.HidePlayerPosition();
        DeckTexts.Show(PlayerFormText, $"CardBody.{row.BodyType}");
        DeckTexts.Show(playerHandText, $"CardHand.{row.Hand}");
        // There may be no more points than marks. Marks of the same group get the same answer, so
        // the four of the infield light up together.
        for (var i = 0; i < OnPoints.Length; i++)
            OnPoints[i].IsOn = FieldGroups.CanPlay(card.GetDefenseTypeDefault(), marks[i]);
        ShowPages(CardAbility.IsPitcher(card));
        ShowTopLevel(false);
        // Without a level row the skill is looked up by id 0.
        ShowSkill(MainManager.Database.LoadSkillBaseData(CurrentBalanceData?.Skill1Id ?? 0));
        ShowRecord(row.Idx, CardAbility.IsPitcher(card));
    }

    /// <summary>The abilities at the highest level, or those of the present one with their gains.</summary>
    public void ShowTopLevel(bool view)
    {
        if (Card is not { } card)
            return;
        var shown = view ? CardAbility.RowOf(card, CardLevelBar.TopLevel) : CurrentBalanceData;
        // The next level is capped, so a card at the top is compared with its own row and gains 0.
        // It stays null for the top view and for a sheet without gains.
        var next = view || !showsGains ? null : CardAbility.RowOf(card, Math.Min(card.Level + 1, CardLevelBar.TopLevel));
        foreach (var (row, ability) in HitterAbility.Zip(CardAbility.OfHitters))
            row.Show(ability, ability.In(shown), ability.In(next));
        foreach (var (row, ability) in PitcherAbility.Zip(CardAbility.OfPitchers))
        {
            row.Show(ability, ability.In(shown), ability.In(next));
            // Show has just switched the row on, so this must come after it. The present level
            // decides even in the top view: a pitch that the card doesn't have yet stays hidden.
            row.Node.IsOn = ability.In(CurrentBalanceData) > 0;
        }
    }

    public void OnClickHitterAbilityItem(int row) => Explain(HitterAbility[row], CardAbility.OfHitters[row]);

    public void OnClickPitcherAbilityItem(int row) => Explain(PitcherAbility[row], CardAbility.OfPitchers[row]);

    /// <summary>The slots stand in pairs, one pair in each column.</summary>
    public void OnClickStatsSlotItem(int slot)
    {
        // Slots 0 and 1 give pivot 0, slots 2 and 3 give pivot 1. A slot beyond the list, or a
        // record without a description, opens nothing.
        if (statsSlotDataList.ElementAtOrDefault(slot) is { DescId.Length: > 0 } record)
            Talkbox.OpenTalkbox(statsNameText[slot].Node, record.DescId, (TalkBoxPivot)(slot / 2));
    }

    public void OnClickStatsMoreButton() => MainManager.Popup.OpenPopup<Ui_PlayerStatsPopup>()?.SetPlayerStatsPopup(Card);

    /// <summary>
    /// The button is on only when the skill has some counterpart, so without one the popup stays
    /// closed.
    /// </summary>
    public void OnClickSkillInfo() => CounterSkillPopup.IsOn = CounterSkillBtn.IsOn;

    public void CloseCounterSkillPopup() => CounterSkillPopup.IsOn = false;

    public void CloseTalkbox() => Talkbox.OnClickCloseTouch();

    /// <summary>
    /// Rows to the left of their parent's origin use the left pivot, the others the centre one.
    /// </summary>
    private void Explain(AbilityRow row, CardAbility ability) => Talkbox.OpenTalkbox(
        row.NameText.Node, ability.HintKey, row.Node.LocalPosition.X < 0 ? TalkBoxPivot.Left : TalkBoxPivot.Center);

    private void ShowPages(bool isPitcher)
    {
        PitcherPage.IsOn = LastPageMark.IsOn = isPitcher;
        AbilityScrollSnap.ResetScrollPage(isPitcher ? 3 : 2, isPitcher ? 1 : 0);
    }

    private void ShowSkill(SkillBaseData? skill)
    {
        Skill.Show(skill, CurrentBalanceData?.Skill1Lv ?? 1);
        CloseCounterSkillPopup();
        // Two skills that this one counters, then two that it is weak against. CounterSkill and
        // the heads rely on this order; without a skill the four zeros turn off the button and the
        // heads.
        int[] others = skill is null
            ? [0, 0, 0, 0]
            : [skill.CounterskillId, skill.Counterskill2Id, skill.CounterskillWeakId, skill.CounterskillWeak2Id];
        CounterSkillBtn.IsOn = SkillInfoButtonSound.Enabled = others.Sum() >= 1;
        foreach (var (view, id) in CounterSkill.Zip(others))
            view.Show(id);
        // Head 0 looks at entries 0 and 1, head 1 at entries 2 and 3, and each shows if either is
        // set.
        for (var head = 0; head < CounterHead.Length; head++)
            CounterHead[head].IsOn = others[2 * head] > 0 || others[(2 * head) + 1] > 0;
    }

    private void ShowRecord(int cardIndex, bool isPitcher)
    {
        var rows = MainManager.Database.LoadCardStatsDatas(isPitcher ? PitcherRecords : HitterRecords, SheetRecords) ?? [];
        // OfType drops records that have no base row, so the list holds no nulls.
        statsSlotDataList =
            [.. rows.Select(static row => MainManager.Database.LoadCardStatsBaseData(row.StatsIdx)).OfType<CardStatsBaseData>()];
        foreach (var (label, record) in statsNameText.Zip(statsSlotDataList))
            DeckTexts.Show(label, record.NameId);
        foreach (var (label, read) in StatsValueText.Zip(isPitcher ? pitcherRecords : hitterRecords))
            label.Text = read(cardIndex, false);
    }
}
