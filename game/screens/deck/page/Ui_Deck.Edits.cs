using static LateInnings.GameDefine;

namespace LateInnings;

// Changing the team: one way into an edit, and one way out of it.
public partial class Ui_Deck
{
    /// <summary>From the choice of a card until the page is laid out again, the flight of the cards included.</summary>
    public bool IsEditing => changePanel is { Node.IsOn: true } || eDeckMode is not (DeckMode.Normal or DeckMode.Defense);

    /// <summary>Made for the first edit.</summary>
    public ChangePanel ChangeUI => changePanel ??= MakeChangePanel();

    private DeckMode RestingMode => ShowsHitters ? DeckMode.Defense : DeckMode.Normal;

    /// <summary>Begins the edit that fits the selected card.</summary>
    public void OnClickChangeButton()
    {
        if (!ShowsCards || IsEditing || SelectedCard is not { } card || Player.GetUserCardByCardIndex(IndexOf(card)) == null)
            return;
        eDeckMode = (eDeckMode, IsInDeck(card)) switch
        {
            (DeckMode.Defense, true) => DeckMode.DefenseChange,
            (DeckMode.Defense, false) => DeckMode.DefenseUse,
            (_, true) => ShowsHitters ? DeckMode.BattingOrderChange : DeckMode.PitcherOrderChange,
            _ => DeckMode.Use,
        };
        SecondDeckItem = null;
        SelectDeckUI.Hide();
        ChangeUI.InitChangeUI(card, IsInDeck(card));
        SetGameOffObjectOnoff(card.GameOffCount);
        if (eDeckMode is DeckMode.Use or DeckMode.DefenseUse)
        {
            SetChangeAblePosition(card.GetDefenseTypeDefault());
        }
        else if (eDeckMode == DeckMode.DefenseChange)
        {
            SetSwapAblePosition(card.GetPlayerPosition(SelectDeckPreset));
            FlyToPanel(GetDefenseChagneDeckItem());
        }

        DefenseViewButton.IsOn = DeckScroll.Enabled = false;
        ChangeUseModeDirection(false);
        PlayForwardBackgroundMaskAnimation();
        ScrollTo(0);
        MainManager.UI.ShowLobbyBars(false);
    }

    public void OnClickPlayerChagneButton()
    {
        if (flight is { IsOver: false } || SelectedCard is not { } card || SecondDeckItem is not { } partner)
            return;
        var (source, target) = (card.GetDeckItemID(SelectDeckPreset), partner.DeckItemID(SelectDeckPreset));
        var network = MainManager.Network;
        switch (eDeckMode)
        {
            case DeckMode.Use or DeckMode.DefenseUse:
                network.REQ_EquipDeck(card.CardItemID, target, SelectDeckPreset, false);
                break;
            case DeckMode.BattingOrderChange:
                network.REQ_SwapBattingOrder(source, target);
                break;
            case DeckMode.DefenseChange:
                network.REQ_SwapDefensePosition(source, target);
                break;
            case DeckMode.PitcherOrderChange:
                network.REQ_SwapPitcherRotation(source, target);
                break;
        }
    }

    public void OnClickUseCancel() => UpdateDeckUI(SelectedTapType);

    /// <summary>Every way out of an edit leads through here.</summary>
    private void EndEdit()
    {
        if (!IsEditing)
            return;
        ClosingPicture.Leave(Node);
        flight?.Stop();
        (eDeckMode, SecondDeckItem) = (RestingMode, null);
        changePanel?.Node.IsOn = false;
        DefenseViewButton.IsOn = DeckScroll.Enabled = true;
        InitPlayerCardBlock();
        ChangeUseModeDirection(true);
        PlayReverseBackgroundMaskAnimation();
        MainManager.UI.ShowLobbyBars(true);
    }

    private ChangePanel MakeChangePanel()
    {
        var panel = MainManager.UI.NewUIItem<ChangePanel>(ChangeSeat)!;
        panel.Node.Name = nameof(ChangeUI);
        panel.Confirmed.Add(OnClickPlayerChagneButton);
        panel.Cancelled.Add(OnClickUseCancel);
        return panel;
    }

    private void ChoosePartner(UI_DeckItem item, CardInfo partner)
    {
        SecondDeckItem = item;
        foreach (var slot in Slots)
            slot.Pick(slot.Item == item);
        ChangeUI.ShowPartner(partner);
        CalcChagneTeamPower();
    }

    /// <summary>Marks so many turns of the rotation, beginning with the present one.</summary>
    private void SetGameOffObjectOnoff(int gameoff_count)
    {
        foreach (var (turn, slot) in PitcherObj.Index())
            slot.RestMark.IsOn = (turn + 1 - Player.GetPitcherRotation() + PitcherObj.Length) % PitcherObj.Length < gameoff_count;
    }

    /// <summary>Covers the places that the card can't take. A resting pitcher can't take a turn within his rest.</summary>
    private void SetChangeAblePosition(DefenseTypeDefault defenseTypeDefault)
    {
        foreach (var slot in Slots)
            slot.Cover.IsOn = ShowsHitters ? !FieldGroups.CanPlay(defenseTypeDefault, PositionIn(slot)) : slot.RestMark.IsOn;
    }

    private void SetSwapAblePosition(ePlayerPosition playerPosition)
    {
        foreach (var slot in BatterObj)
            slot.Cover.IsOn = !FieldGroups.CanTrade(playerPosition, PositionIn(slot));
    }

    /// <summary>The selected card's place on the field; after browsing, that isn't the item that was tapped.</summary>
    private DeckSlot? GetDefenseChagneDeckItem() => Array.Find(BatterObj, slot => IndexOf(slot.Card) == IndexOf(SelectedCard));
}
