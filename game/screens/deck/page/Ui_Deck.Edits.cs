using static LateInnings.GameDefine;

namespace LateInnings;

// Changing the team: one way into an edit, and one way out of it.
public partial class Ui_Deck
{
    /// <summary>From the choice of a card until the page is laid out again, the flight of the cards included.</summary>
    public bool IsEditing => ChangeUI.Node.IsOn || eDeckMode is not (DeckMode.Normal or DeckMode.Defense);

    private DeckMode RestingMode => ShowsHitters ? DeckMode.Defense : DeckMode.Normal;

    /// <summary>Sends the lobby's two bars away, or calls them back.</summary>
    public static void ShowBars(bool view)
    {
        MainManager.SendEvent(eEvent.BottomMenuUpdownMove, new EventParam { boolValue = [view] });
        MainManager.SendEvent(eEvent.TopMenuUpdownMove, new EventParam { boolValue = [view] });
    }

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
        CoverSlots(card);
        if (eDeckMode == DeckMode.DefenseChange)
            FlyToPanel(card);

        DefenseViewButton.IsOn = DeckScroll.Enabled = false;
        ChangeUseModeDirection(false);
        PlayForwardBackgroundMaskAnimation();
        ScrollTo(0);
        ShowBars(false);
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
        flight?.Stop();
        (eDeckMode, SecondDeckItem) = (RestingMode, null);
        ChangeUI.Node.IsOn = false;
        DefenseViewButton.IsOn = DeckScroll.Enabled = true;
        InitPlayerCardBlock();
        ChangeUseModeDirection(true);
        PlayReverseBackgroundMaskAnimation();
        ShowBars(true);
    }

    private void ChoosePartner(UI_DeckItem item, CardInfo partner)
    {
        SecondDeckItem = item;
        foreach (var slot in Slots)
            slot.Pick(slot.Item == item);
        ChangeUI.ShowPartner(partner);
        CalcChagneTeamPower();
    }

    /// <summary>Covers the places that the card can't take. A resting pitcher can't take a turn within his rest.</summary>
    private void CoverSlots(CardInfo card)
    {
        for (var turn = 0; turn < PitcherObj.Length; turn++)
        {
            var wait = (turn + 1 - Player.GetPitcherRotation() + PitcherObj.Length) % PitcherObj.Length;
            PitcherObj[turn].RestMark.IsOn = wait < card.GameOffCount;
            PitcherObj[turn].Cover.IsOn = wait < card.GameOffCount && eDeckMode == DeckMode.Use;
        }
        foreach (var slot in BatterObj)
        {
            slot.Cover.IsOn = eDeckMode switch
            {
                DeckMode.Use or DeckMode.DefenseUse => !FieldGroups.CanPlay(card.GetDefenseTypeDefault(), PositionIn(slot)),
                DeckMode.DefenseChange => !FieldGroups.CanTrade(card.GetPlayerPosition(SelectDeckPreset), PositionIn(slot)),
                _ => false,
            };
        }
    }
}
