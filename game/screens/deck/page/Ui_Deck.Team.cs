/*
 * Puts the open tab's team into its slots, shows the team's values and requests an automatic
 * line-up. SetDeckSetting sets SelectDeckPreset first, since IsInDeck, PositionIn and the placing
 * of hitters read it, then fills DeckList, the slots and the lists below. The automatic line-up
 * goes in steps: OnClickAutoPosition sends it, ReceiveAutodeckSetting asks for the resulting deck,
 * and CompleteAutoDeckSetting turns the cards over. The flag bAutoPositionAvailble blocks a second
 * request until InitDeckUI sets it again.
 */
using static LateInnings.GameDefine;

namespace LateInnings;

// The team on the field and in the rotation, its six values, and the line-up that finds itself.
public partial class Ui_Deck
{
    /// <summary>Lays out the open tab's team and the lists below it.</summary>
    public void SetDeckSetting(int selectDeckIndex)
    {
        if (!ShowsCards)
            return;
        // Presets count from 1. With three toggles, 0 becomes 1 and 4 becomes 3, which keeps the
        // index preset - 1 in PlaceHitters within the array.
        SelectDeckPreset = ShowsHitters ? Math.Clamp(selectDeckIndex, 1, DeckPresetTap.Length) : PitcherPreset;
        DeckList.Clear();
        DeckList.AddRange(OwnCardsOfTab().Where(IsInDeck));
        // Switched off before the placing, so that a slot whose card has left the team doesn't
        // stay in view. SetPitcherGameOff reads this state too.
        foreach (var slot in Slots)
            slot.Node.IsOn = false;
        if (ShowsHitters)
            PlaceHitters();
        else
            PlacePitchers();
        InitPlayerCardBlock();
        // Has to follow the placing, because the glow and the pitchers' browsing order are taken
        // from the slots.
        SetCollectionList();
        InitTeamPower();
    }

    public void InitTeamPower() => TeamPowerObject.Show(TeamValues.Of(TeamValues.OwnTeam()).Floored());

    /// <summary>The values that the chosen change would give. A trade within the team changes none.</summary>
    public void CalcChagneTeamPower()
    {
        if (eDeckMode is not (DeckMode.Use or DeckMode.DefenseUse) || SelectedCard is not { } coming)
            return;
        // If card 12 leaves and card 40 comes, the sum counts 40 in place of 12 and the rest as
        // they are. Without a partner this is 0, the number that IndexOf gives for no card.
        var leaving = IndexOf(SecondDeckItem?.GetPlayerCardInfo());
        TeamPowerObject.Show(TeamValues.Of(TeamValues.OwnTeam().Select(card => IndexOf(card) == leaving ? coming : card)));
    }

    public void SetAutoPositionImage(bool onoff) => AutoPositionButton.Interactable = onoff;

    public void OnClickAutoPosition()
    {
        if (!bAutoPositionAvailble)
            return;
        // Must run before the request: it passes through InitDeckUI, which sets the flag to true,
        // and autoLineupProcess then clears it. The other way round, the button would work again
        // at once.
        UpdateDeckUI(SelectedTapType);
        autoLineupProcess();
    }

    public void ReceiveAutodeckSetting() => MainManager.Network.REQ_GetMyDeckAfterAutoPosition();

    public void CompleteAutoDeckSetting() => TurnToNewTeam();

    public void OnClickViewChange()
    {
        SelectDeckUI.Hide();
        MainManager.Popup.OpenPopup<Ui_HitterLineupPopup>()?.SetLineupPopup(DeckList);
    }

    /// <summary>By its sibling's anchors, so that it holds before the page has its size.</summary>
    private static void PutOn(Node node, Node sibling) =>
        (node.Box.AnchorMin, node.Box.AnchorMax, node.Box.Place) =
            (sibling.Box.AnchorMin, sibling.Box.AnchorMax, sibling.Box.Place);

    private IEnumerable<CardInfo> OwnCardsOfTab() =>
        Player.GetUserCardList().Where(card => card.playerData?.GetPlayerType() == SelectedTapType);

    /// <summary>
    /// No card at all compares as null &gt; 0, which is false, so it counts as outside the team.
    /// </summary>
    private bool IsInDeck(CardInfo? card) => card?.GetDeckItemID(SelectDeckPreset) > 0;

    /// <summary>
    /// An empty slot gives MAX, which matches no fielder that is searched for.
    /// </summary>
    private ePlayerPosition PositionIn(DeckSlot slot) => slot.Card?.GetPlayerPosition(SelectDeckPreset) ?? ePlayerPosition.MAX;

    private void PlaceHitters()
    {
        DeckPresetTap[SelectDeckPreset - 1].SetSilently(true);
        DeckTexts.Show(AutoButtonText, eDeckMode == DeckMode.Normal ? "Button.AutoLineup" : "ButtonTxt.AutoPosition");
        foreach (var card in DeckList)
        {
            // Two numbers place a hitter: the batting order picks the slot, the position picks the
            // spot. A centre fielder who bats fourth gets BatterObj[3], laid on the marker for Cf.
            // If either is missing, the card is left out.
            var marker = GetPlayerDefensePositionPrefab(card.GetPlayerPosition(SelectDeckPreset));
            if (BatterObj.ElementAtOrDefault(card.GetBattingOrder(SelectDeckPreset) - 1) is not { } slot || marker is null)
                continue;
            slot.Show(card, CallbackClickDeckItem);
            PutOn(slot.Node, marker);
            slot.Item.Node.Name = $"UI_DeckItem_{IndexOf(card)}";
        }
    }

    private Node? GetPlayerDefensePositionPrefab(ePlayerPosition position) =>
        DefenseViewHitterPosition.ElementAtOrDefault(position - ePlayerPosition.C);

    private void PlacePitchers()
    {
        // SP1 maps to slot 0. An order outside the slots gives null, and that card isn't shown.
        foreach (var card in DeckList)
            PitcherObj.ElementAtOrDefault(card.GetPitcherOrder(PitcherPreset) - eStartingPitcherOrder.SP1)
                ?.Show(card, CallbackClickDeckItem);
        SetPitcherGameOff();
    }

    /// <summary>Frames the one who starts the next match.</summary>
    private void SetPitcherGameOff()
    {
        // The rotation counts from 1, so 1 means slot 0. A number without a slot, or a slot that
        // is off, leaves the frame unlit.
        var starter = PitcherObj.ElementAtOrDefault(Player.GetPitcherRotation() - 1);
        StartingBorder.IsOn = starter is { Node.IsOn: true };
        if (starter != null)
            PutOn(StartingBorder, starter.Node);
    }

    private void InitPlayerCardBlock()
    {
        foreach (var slot in BatterObj.Concat(PitcherObj))
            slot.Rest();
    }

    /// <summary>A newcomer first levels a card up, and puts his first good hitter into the team by hand.</summary>
    private void OfferAutoPosition() =>
        SetAutoPositionImage(HasLevelledUp && (Switches.Has(Switches.CardUsed) || !HasHitterToBringIn));

    private void autoLineupProcess()
    {
        // Without a line-up nothing is sent, and the flag stays set so that the player can try
        // again.
        if (AutoPosition.GetAutoLineUp(SelectDeckPreset) is not { Length: > 0 } lineUp)
            return;
        bAutoPositionAvailble = false;
        MainManager.Network.REQ_AutoDeckSetting((sbyte)SelectDeckPreset, lineUp);
    }
}
