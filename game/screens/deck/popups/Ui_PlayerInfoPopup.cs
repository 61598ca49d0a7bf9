/*
 * Shows one card on a sheet and decides which buttons go with it. Each way of opening fills Sheet
 * first, because SetButtons and the item's extra marks build on what it then holds.
 * SetPlayerInfoPopup looks up whether the player owns the card and where it stands in the current
 * deck; the other ways treat it as not his own. Levelling up goes out as a network request, use
 * and order as an event, and leafing through callbacks that the opener registers.
 */
namespace LateInnings;

/// <summary>A card's sheet. Opened from the deck it levels the card up, puts it into the team, and leafs to the next.</summary>
public class Ui_PlayerInfoPopup : UIPopup
{
    public CardSheet Sheet = null!;
    public Button MaxButton = null!;
    public Button UpgradeButton = null!;
    public Button UseButton = null!;
    public Button OrderButton = null!;
    public LevelUpPrice Price = null!;
    public Node LeftButton = null!;
    public Node RightButton = null!;

    private Action<CardInfo>? OnClickRIghtButton;
    private Action<CardInfo>? OnClickLeftButton;

    public CardInfo? PlayerCardInfo => Sheet.Card;

    protected override bool OpensBesideGuide => true;

    public void SetPlayerInfoPopup(CardInfo? card)
    {
        if (card?.playerData is not { } row)
            return;
        Sheet.Show(card);
        var isOwned = MainManager.MyInfo.GetUserCardByCardIndex(row.Idx) != null;
        SetButtons(card, isOwned);
        var deck = Ui_Deck.Current;
        // An arrow is hidden when its end of the deck's order is this very card, and both are when
        // there is no deck.
        ViewLeftButton(deck?.GetFirstOrderItem() is { } first && first.playerData?.Idx != row.Idx);
        ViewRightButton(deck?.GetLastOrderItem() is { } last && last.playerData?.Idx != row.Idx);
        if (isOwned)
            return;
        Sheet.PlayerDeckItem.SetNotFoundPlayerCard(card);
        // A missing card shows its level only once its stadium is open: one from stadium 3 does
        // when 4 is the player's furthest, but not when 2 is.
        if (MainManager.MyInfo.GetMyFinalOpenStadium() >= card.GetCardOpenStadium())
            Sheet.PlayerDeckItem.ShowLevelObject();
    }

    /// <summary>
    /// With isOwn false the upgrade, use and order buttons are hidden, while MaxButton still
    /// depends on the level data.
    /// </summary>
    public void OpenByProfilePopup(CardInfo? card)
    {
        if (card is null)
            return;
        Sheet.Show(card);
        SetButtons(card, isOwn: false);
        ViewLeftButton(false);
        ViewRightButton(false);
    }

    public void OpenByTrophyRoadReawardInfo(CardInfo? card) => OpenByProfilePopup(card);

    public void OpenByTrophyRoadStadiumInfo(CardInfo? card)
    {
        if (card is null)
            return;
        OpenByProfilePopup(card);
        Sheet.PlayerDeckItem.ShowRarityBorderEmpty(true);
        Sheet.PlayerDeckItem.HideLevelObject();
    }

    /// <summary>
    /// Takes the right one first. Either may be null, and its arrow then does nothing when pressed.
    /// </summary>
    public void RegistLeftRightButtonCallback(Action<CardInfo>? right, Action<CardInfo>? left) =>
        (OnClickRIghtButton, OnClickLeftButton) = (right, left);

    public void ViewRightButton(bool view) => RightButton.IsOn = view;

    public void ViewLeftButton(bool view) => LeftButton.IsOn = view;

    public void OnPressDownMAXButton() => Sheet.ShowTopLevel(true);

    public void OnPressUpMAXButton() => Sheet.ShowTopLevel(false);

    public void OnClickUpgradeButton()
    {
        // The request is sent only if there is a card, a level row and enough coins; nothing on
        // the sheet changes here.
        if (PlayerCardInfo?.playerData is { } row && Sheet.CurrentBalanceData is { } level
            && Shortage.CanPayCoins(level.LvupGamemoney, Leave))
            MainManager.Network.REQ_CardLevelup(row.Idx, row.GetPlayerType());
    }

    public void OnClickUseButton()
    {
        // Sent while the sheet is still open, and without naming the card.
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.DeckChangeUseMode);
        Leave();
    }

    public void OnClickOrderButton() => OnClickUseButton();

    public void OnClickPlayerInfoPopupLeftButton() => Leaf(OnClickLeftButton);

    public void OnClickPlayerInfoPopupRightButton() => Leaf(OnClickRIghtButton);

    protected override void GoOnWithGuide() => MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.TutorialPlayerInfoPopupClose);

    private static void Leave() => MainManager.Popup.ClosePopup<Ui_PlayerInfoPopup>();

    private void Leaf(Action<CardInfo>? callback)
    {
        if (PlayerCardInfo is { } card)
            callback?.Invoke(card);
    }

    /// <summary>A hitter in the line-up offers to trade his position, one outside it to be used.</summary>
    private void SetButtons(CardInfo card, bool isOwn)
    {
        // The preset decides which team the card's place is read from, both for isPlaced and for
        // the position below.
        var (isPitcher, preset) = (CardAbility.IsPitcher(card), TeamValues.PresetOf(card));
        var isPlaced = card.GetDeckItemID(preset) != 0;
        MaxButton.Interactable = Sheet.CurrentBalanceData is { LvupLevel: > 0 };
        UpgradeButton.Node.IsOn = isOwn;
        UpgradeButton.Interactable = Sheet.PlayerDeckItem.isUpgradeAble();
        Price.Show(Sheet.CurrentBalanceData?.LvupLevel ?? 0, Sheet.CurrentBalanceData?.LvupGamemoney ?? 0);
        // Of an own card exactly one of the two buttons is seen. A placed hitter gets OrderButton;
        // a placed pitcher keeps UseButton, which the next line makes unpressable.
        UseButton.Node.IsOn = isOwn && (isPitcher || !isPlaced);
        UseButton.Interactable = !isPlaced;
        OrderButton.Node.IsOn = isOwn && !UseButton.Node.IsOn;
        // A hitter who stands at C in this preset can't be offered for a trade.
        OrderButton.Interactable = Ui_Deck.HasLevelledUp && card.GetPlayerPosition(preset) != GameDefine.ePlayerPosition.C;
    }
}
