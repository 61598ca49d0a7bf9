/*
 * Improves the team between matches by working the deck page. Improve first swaps in better cards
 * until no swap clears the margin, then levels up the team's cheapest affordable card until none
 * is left. Both loops choose from the game's present state on each pass, so a step must have taken
 * effect before the next is picked; the waits in Finger see to that. Promise forecasts a card's
 * worth, FindChange compares the forecasts, and Change and LevelUp carry the choice out by taps.
 * FinishGuidedChange enters halfway, when the deck is already in its editing state.
 */
using static LateInnings.Play.Sight;
using Page = LateInnings.Ui_BottomMainMenu.eBottomMenu;

namespace LateInnings.Play;

/// <summary>The player as he builds his team: the better card plays, and who plays is levelled up.</summary>
internal sealed class Coach(Finger finger, Diary diary)
{
    /// <summary>Entry fees that he keeps back.</summary>
    private const int FeesKept = 2;

    /// <summary>By so much a card has to be better before he takes the trouble.</summary>
    private const float Margin = 1;

    private static Ui_Deck Deck => Pages.deckUI;

    /// <summary>
    /// Goes below zero when he owns less than the fees kept, and then no price passes. With 1,000
    /// coins and a fee of 100, 800 are spare.
    /// </summary>
    public static long SpareCoins => Coins - (FeesKept * Fee);

    public static bool Plays(CardInfo card) => card.GetDeckItemID(TeamValues.PresetOf(card)) != 0;

    /// <summary>What a card adds to its team's power.</summary>
    public static float WorthOf(CardInfo card) =>
        CardAbility.IsPitcher(card) ? card.GetPitcherOverall() : card.GetHitterOverall();

    public void Improve()
    {
        // Swaps wait for this flag too, not just level-ups.
        if (!Ui_Deck.HasLevelledUp)
        {
            return;
        }

        // A swap alters the team, the levels and the coins, so the best pair is worked out anew. A
        // null result doesn't match the pattern and ends the loop.
        while (FindChange() is var (coming, leaving))
        {
            Change(coming, leaving);
        }

        // MinBy gives null when no card can rise, which ends the loop.
        while (TeamValues.OwnTeam().Where(CanRise).MinBy(static card => Next(card).LvupGamemoney) is { } card)
        {
            LevelUp(card);
        }
    }

    /// <summary>When the guide has chosen a card, it leaves its place to him.</summary>
    public void FinishGuidedChange()
    {
        if (Deck.IsEditing)
        {
            // The coming card is chosen already, so only the second half of a swap is left. At
            // least one slot must be uncovered.
            SwapWith(Deck.BatterObj.Where(static slot => !slot.Cover.IsOn).MinBy(static slot => Promise(slot.Card!))!.Item);
        }
    }

    private static CardLevelBalanceData Next(CardInfo card) => Tables.LoadCardLevelBalance(card.playerData!.Idx, card.Level)!;

    /// <summary>
    /// A missing row, or one with no next level, means that the card can't rise.
    /// </summary>
    private static bool CanRise(CardInfo card) =>
        Next(card) is { LvupLevel: > 0 } row && card.Exp >= row.LvupExp && row.LvupGamemoney <= SpareCoins;

    /// <summary>What a card is worth when its copies have been used, as far as his coins go.</summary>
    private static float Promise(CardInfo card)
    {
        // The trial levels go to a copy, so the card he owns stays as it is.
        var grown = new CardInfo(0, card.playerData!.Idx, card.Level, card.Exp);
        // CanRise holds each price against all spare coins; the running sum keeps the total within
        // them. With 500 spare and steps of 200 and 400, the first leaves 300, the second would
        // leave -100, so he counts one level. The level goes up after the body, so Exp is reduced
        // by the row of the old level.
        for (var coins = SpareCoins; CanRise(grown) && (coins -= Next(grown).LvupGamemoney) >= 0; grown.Level++)
        {
            grown.Exp -= Next(grown).LvupExp;
        }

        return WorthOf(grown);
    }

    private static bool CanReplace(CardInfo coming, CardInfo leaving) => CardAbility.IsPitcher(coming)
        ? CardAbility.IsPitcher(leaving) && coming.GameOffCount == 0
        : !CardAbility.IsPitcher(leaving)
            && FieldGroups.CanPlay(coming.GetDefenseTypeDefault(), leaving.GetPlayerPosition(TeamValues.PresetOf(leaving)));

    private static (CardInfo Coming, CardInfo Leaving)? FindChange()
    {
        // The pairs below look up both cards here, so the team's cards must be among the owned
        // ones as keys.
        var worth = Own.GetUserCardList().ToDictionary(static card => card, Promise);
        // The greatest gain comes first. A card promising 70 doesn't replace one promising 69, but
        // 70.5 does. The cast to a nullable pair lets FirstOrDefault answer null when there is no
        // change.
        var changes =
            from coming in worth.Keys.Where(static card => !Plays(card))
            from leaving in TeamValues.OwnTeam()
            where CanReplace(coming, leaving) && worth[coming] > worth[leaving] + Margin
            orderby worth[coming] - worth[leaving] descending
            select ((CardInfo, CardInfo)?)(coming, leaving);
        return changes.FirstOrDefault();
    }

    private static UI_DeckItem ItemOf(CardInfo card) =>
        Deck.BatterObj.Concat(Deck.PitcherObj)
            .FirstOrDefault(slot => slot.Node.IsActive && slot.Card?.playerData == card.playerData)?.Item
        ?? Deck.DeckListObject.ItemOf(card) ?? throw new RoadFailure($"the deck doesn't show card {card.playerData?.Idx}");

    private void Select(CardInfo card)
    {
        finger.GoTo(Page.Deck);
        var kind = card.playerData!.GetPlayerType();
        // ItemOf accepts only active slots of the line-up, so the tab of the card's own kind must
        // be open before it looks.
        if (Deck.SelectedTapType != kind)
        {
            finger.Tap(Deck.PlayerTypeTap[(int)kind]);
        }

        finger.Tap(ItemOf(card).CardButton);
    }

    private void LevelUp(CardInfo card)
    {
        Select(card);
        var sheet = finger.Open(Deck.SelectDeckUI.InfoButton.Node, Popup<Ui_PlayerInfoPopup>);
        // The level is read from the owned cards at each look, so the diary counts only a level-up
        // that took effect.
        finger.Change(sheet.UpgradeButton.Node, () => Own.GetUserCardByCardIndex(card.playerData!.Idx)!.Level);
        finger.ReturnTo(null);
        diary.Note(Deed.LevelUp);
    }

    private void Change(CardInfo coming, CardInfo leaving)
    {
        Select(coming);
        finger.Tap(Deck.SelectDeckUI.UseButton);
        SwapWith(ItemOf(leaving));

        // The coins that he has reckoned with must not go to others.
        while (Own.GetUserCardByCardIndex(coming.playerData!.Idx) is { } card && CanRise(card))
        {
            LevelUp(card);
        }
    }

    private void SwapWith(UI_DeckItem leaving)
    {
        finger.Tap(leaving.CardButton);
        finger.Tap(Deck.ChangeUI.ChangeUISwapButton);
        // Until editing ends, the next search for a change could still see the old line-up.
        finger.Wait(static () => !Deck.IsEditing, "the change of cards");
        diary.Note(Deed.TeamChange);
    }
}
