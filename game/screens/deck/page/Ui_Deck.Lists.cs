/*
 * Works out what the open tab lists below the team: the player's cards outside the deck, the cards
 * still to be found, and the gear, bats and balls. SetCollectionList relies on SelectDeckPreset,
 * DeckList and the slots, so SetDeckSetting fills those before it calls it. It leaves
 * CollectionCardList and CardViewOrderList behind, which the guide and the arrows of a card's
 * sheet read. A new order is only stored in a sort field; UpdateDeckUI then ends any edit and lays
 * the whole tab out again.
 */
using static LateInnings.GameDefine;

namespace LateInnings;

// The collection and its order, the cards still to be found, gear, bats and balls.
public partial class Ui_Deck
{
    /// <summary>
    /// A card ranks by its index here, so the left fielder (0) comes first and the catcher (7)
    /// last. Array.IndexOf gives -1 for a position that isn't listed, which would sort ahead of
    /// them all.
    /// </summary>
    private static readonly ePlayerPosition[] HitterCardViewOrder =
    [
        ePlayerPosition.Lf, ePlayerPosition.Cf, ePlayerPosition.Rf, ePlayerPosition.B3,
        ePlayerPosition.Ss, ePlayerPosition.B2, ePlayerPosition.B1, ePlayerPosition.C,
    ];

    /// <summary>The pitchers' orders are the first of the hitters', and none beyond them.</summary>
    private HitterCollectionSort SortKind => ShowsHitters ? eHitterSortType
        : ePitcherSortType < PitcherCollectionSort.MAX ? (HitterCollectionSort)ePitcherSortType
        : HitterCollectionSort.MAX;

    public CardInfo? GetFirstOrderItem() => CardViewOrderList.FirstOrDefault();

    public CardInfo? GetLastOrderItem() => CardViewOrderList.LastOrDefault();

    public void OnSelectSortDropDownBox(int index)
    {
        // MAX has to be translated for pitchers: it is 10 among the hitters' orders but 3 among
        // theirs, so a plain cast would give a value that their enum doesn't name.
        var kind = CollectionOrder.KindOf(index, ShowsHitters);
        if (ShowsHitters)
            eHitterSortType = kind;
        else
            ePitcherSortType = kind == HitterCollectionSort.MAX ? PitcherCollectionSort.MAX : (PitcherCollectionSort)kind;
        UpdateDeckUI(SelectedTapType);
    }

    /// <summary>On to the next order, and from the last one to the first.</summary>
    public void OnClickCollectionSort()
    {
        // COMPACT (9) plus 1 is MAX, so the step wraps to LEVEL. On the gear and bat tabs neither
        // field changes.
        if (ShowsHitters)
            eHitterSortType = eHitterSortType + 1 < HitterCollectionSort.MAX ? eHitterSortType + 1 : default;
        else if (ShowsCards)
            ePitcherSortType = ePitcherSortType + 1 < PitcherCollectionSort.MAX ? ePitcherSortType + 1 : default;
        UpdateDeckUI(SelectedTapType);
    }

    public void SetGearDeckSetting(int selectDeckIndex)
    {
        if (SelectedTapType != eCardType.Gear)
            return;
        // The field is shared with the hitters' presets. That does no harm to them, because
        // SetDeckSetting sets it anew whenever a card tab is laid out.
        SelectDeckPreset = selectDeckIndex;
        GearDeckListObject.SetGearCollectionList(Player.GetUserGearList(), CallbackClickGearDeckItem);
    }

    /// <summary>The lamp is lit over those that the player has.</summary>
    public void SetBatDeckSetting() => BatPages.Show<Ui_BatDeckItem, BatInfo>(
        Player.GetMyBatInfoList().Where(static bat => bat.isDisplay || bat.BatHaveCount >= 1),
        (item, bat) =>
        {
            item.SetBatDeckItemByDeck(bat, CallbackClickBatDeckItem);
            item.ShowBatName(true);
            item.ShowRariyBG(bat.BatHaveCount >= 1);
        });

    public void SetBallDeckSetting() => BallPages.Show<Ui_BallDeckItem, BallInfo>(
        Player.GetMyBallInfoList().Where(static ball => ball.isDisplay || ball.BallHaveCount >= 1),
        (item, ball) =>
        {
            item.SetBallDeckItemByDeck(ball, CallbackClickBallDeckItem);
            item.ShowBallName(true);
            item.ShowRariyBG(ball.BallHaveCount >= 1);
        });

    public void OnClickGearRefundButton() =>
        MainManager.Popup.OpenPopup<Ui_GearRefundPopup>()?.SetGearReFundPopup(Ui_GearRefundPopup.PopupView.List);

    public void OnClickRefundInfoButton() => GearRefund.OpenNotice();

    /// <summary>True when an order had been chosen.</summary>
    private bool ResetSort()
    {
        // Read before the fields are overwritten. OnRecieveEvent lays the page out again only when
        // this is true.
        var wasSorted = eHitterSortType != HitterCollectionSort.LEVEL || ePitcherSortType != PitcherCollectionSort.LEVEL;
        (eHitterSortType, ePitcherSortType) = (HitterCollectionSort.LEVEL, PitcherCollectionSort.LEVEL);
        return wasSorted;
    }

    private void SetSortButtonText() => DeckListObject.ShowHead(ShowsHitters, SortKind);

    /// <summary>Both lists, and the order for browsing, always as a whole.</summary>
    private void SetCollectionList()
    {
        // Comes first, because SetViewOrderList copies this list into the order for browsing.
        CollectionCardList = CollectionOrder.SetSortCollection(OwnCardsOfTab().Where(card => !IsInDeck(card)), SortKind);
        var notFound = CollectionOrder.NotFound(SelectedTapType);
        SetViewOrderList(notFound);
        DeckListObject.UpdateCollectionCardList(CollectionCardList, CallbackClickDeckItem);
        DeckListObject.SetNotFoundPlayerCardList(notFound, CallbackClickDeckItem);
        SetHitterGlowEffect();
        deckContent.ArrangeNow();
    }

    private void SetViewOrderList(List<CardInfo> notFound)
    {
        // Hitters are sorted by fielding position. Pitchers keep the order of their slots, so
        // these must hold their cards by now; empty ones drop out.
        var team = ShowsHitters
            ? DeckList.OrderBy(card => Array.IndexOf(HitterCardViewOrder, card.GetPlayerPosition(SelectDeckPreset)))
            : PitcherObj.Select(static slot => slot.Card).OfType<CardInfo>();
        CardViewOrderList = [.. team, .. CollectionCardList, .. notFound];
    }

    /// <summary>Lights the fielders whom the filter would let through.</summary>
    private void SetHitterGlowEffect()
    {
        // Matches can also answer null, and the comparison with true keeps the glow off then.
        foreach (var slot in BatterObj)
            slot.Glow.IsOn = ShowsHitters && slot.Card is { } card && CollectionOrder.Matches(card, eHitterSortType) == true;
    }

    private void DisableNewCard(CardInfo card)
    {
        // Without this return, a second tap on the same card would count it down again. The mark
        // on the card, the one on its item and the stored count change together, and the count
        // stops at 0.
        if (!card.isNew)
            return;
        card.isNew = false;
        DeckListObject.ItemOf(card)?.SetNewMark(false);
        ClientCheckValues.Instance.NewCardCount = Math.Max(0, ClientCheckValues.Instance.NewCardCount - 1);
        ClientCheckValues.Write();
    }
}
