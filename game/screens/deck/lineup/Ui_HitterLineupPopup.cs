/*
 * Lets the player trade two turns of the batting order. The first tap stores the card item in
 * FirstSelectItem and marks the rows; the second sends the swap request. The rows change only when
 * SetLineupPopup is called with the cards, which also clears the selection and redraws the graph.
 * The stat toggles act on the rows' labels and the graph's line together.
 */
namespace LateInnings;

/// <summary>The batting order: two taps trade two turns, and a graph shows what the order is made of.</summary>
public class Ui_HitterLineupPopup : UIPopup
{
    public Label ChangeInfoTextObject = null!;
    /// <summary>By turn.</summary>
    public UI_HitterLineupItem[] LineUpItems = [];
    public Ui_HitterAbilityGraph GraphUI = null!;
    /// <summary>In the order of the graph's lines.</summary>
    public Toggle[] StatToggles = [];
    public float FadeTime = 1;

    public List<CardInfo> deckList = [];

    private UI_DeckItem? FirstSelectItem;
    private int PresetN0;

    public override void Open()
    {
        base.Open();
        // Each opening starts with every rating shown, whatever was switched off before.
        for (var line = 0; line < StatToggles.Length; line++)
        {
            StatToggles[line].SetSilently(true);
            ShowStat(line, true);
        }
    }

    public List<CardInfo> GetDeckList() => deckList;

    /// <summary>Sorts the list by turn.</summary>
    public void SetLineupPopup(List<CardInfo> cards)
    {
        // Has to be read before the rows are refilled. Without a pending selection it stays empty,
        // so no row finds a former place and nothing slides.
        var former = FirstSelectItem is null ? [] : Array.ConvertAll(LineUpItems, HitterIn);
        (deckList, FirstSelectItem, PresetN0) = (cards, null, MainManager.MyInfo.GetUserHitterPresetNo());
        ChangeInfoTextObject.StopTweens();
        ChangeInfoTextObject.Alpha = 1;
        // This reorders the caller's own list, which deckList also refers to. The graph draws the
        // cards in this order.
        cards.Sort((one, other) => one.GetBattingOrder(PresetN0).CompareTo(other.GetBattingOrder(PresetN0)));
        // Turns count from 1 and rows from 0. A turn without a row is passed over.
        foreach (var card in cards.Where(card => !CardAbility.IsPitcher(card) && card.GetDeckItemID(PresetN0) != 0))
            LineUpItems.ElementAtOrDefault(card.GetBattingOrder(PresetN0) - 1)?.SetLineUpItem(card, OnClickLineUpItem);
        GraphUI.SetAbility(cards);
        // If the hitter of turn 2 now bats fifth, his index in former is 1, so the fifth row
        // slides in from the second. Rows that kept their hitter stay still.
        foreach (var row in LineUpItems)
        {
            if (LineUpItems.ElementAtOrDefault(Array.IndexOf(former, HitterIn(row))) is { } other && other != row)
                row.ComeFrom(other);
        }
    }

    public void OnClickLineUpItem(UI_HitterLineupItem row)
    {
        // The selection stays set after the request, since SetLineupPopup needs it to know that a
        // trade was under way.
        if (FirstSelectItem is { } first)
        {
            MainManager.Network.REQ_SwapBattingOrder(first.DeckItemID(PresetN0), row.GetDeckItem().DeckItemID(PresetN0));
            return;
        }
        FirstSelectItem = row.GetDeckItem();
        ChangeInfoTextObject.FadeTo(0, FadeTime).Repeat();
        foreach (var item in LineUpItems)
            item.SetBorderColor(item == row);
    }

    public void OnClickPowerToggle(bool isOn) => ShowStat(0, isOn);

    public void OnClickContactToggle(bool isOn) => ShowStat(1, isOn);

    public void OnClickVisionToggle(bool isOn) => ShowStat(2, isOn);

    public void OnClickRunningToggle(bool isOn) => ShowStat(3, isOn);

    /// <summary>
    /// An item without a card or table row counts as 0.
    /// </summary>
    private static int HitterIn(UI_HitterLineupItem row) => row.GetDeckItem().GetPlayerCardInfo()?.playerData?.Idx ?? 0;

    private void ShowStat(int line, bool isOn)
    {
        foreach (var item in LineUpItems)
            item.SetStatTextColor(line, isOn);
        GraphUI.ViewGraph(line, isOn);
    }
}
