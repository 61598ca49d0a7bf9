/*
 * Runs the game as routines that hand over to one another. PlayGame deals and ends; the player's
 * pick goes to the server, whose answer starts SelectCard, and that goes on to NextRound or
 * Strike. NextRound leads back to PlayGame or to EndGame, while after Strike a continue starts
 * TryAgain. PrizeOut runs when the server has answered the request to end. The routines share
 * roundIndex, strikeCount and the two remembered cards, and blockingObject shuts out picks while
 * things move.
 */
namespace LateInnings;

// The course of a round: deal, reveal, and a prize or a strike.
public partial class Ui_AdStrikeOutPopup
{
    /// <summary>In move delays: how long the open cards can be looked at.</summary>
    private const int LookingTime = 10;

    private bool IsJackpot => StrikeOutRounds.RoundsToJackpot(roundIndex) == 0;

    private IEnumerator<Wait> PlayGame(bool mayCollect)
    {
        Block();
        // Must come before Deal, so that CardsOnTable holds all cards again. NextRound has already
        // read IsRetry for mayCollect, since arguments are evaluated before this body runs.
        strikeCard = null;
        Gather();
        yield return Wait.For(rounds.SlideTo(roundIndex));
        yield return Run(Deal(cardPositions));
        collectButton.Interactable = mayCollect;
    }

    /// <summary>
    /// Deal lifts the block again but leaves collecting off, so a retry's deal doesn't bring it
    /// back.
    /// </summary>
    private void Block()
    {
        blockingObject.IsOn = true;
        collectButton.Interactable = pickHint.IsOn = leaveButton.IsOn = false;
    }

    private void Gather()
    {
        foreach (var card in playCards)
        {
            card.Park(beginPosition);
            card.back.Sprite = IsJackpot ? jackpotBack : normalBack;
            card.ShowSide(faceUp: false);
        }
    }

    private IEnumerator<Wait> Deal(List<Node> places)
    {
        // Delays rise with the index, so the last tween also ends last, and waiting for it covers
        // them all: with a MoveDelay of 0.15 the third card starts at 0.3 s and lands at 0.65 s.
        var travels = CardsOnTable.Select((card, i) => card.Travel(places[i], i * MoveDelay)).ToList();
        yield return Wait.For(travels[^1]);
        (blockingObject.IsOn, pickHint.IsOn) = (false, true);
    }

    /// <summary>
    /// The index and the list count the cards on the table, so in a retry they skip the struck
    /// card.
    /// </summary>
    private IEnumerator<Wait> SelectCard(int cardIndex, bool strike, GachaRewardEntry[] cardList)
    {
        Block();
        var cards = CardsOnTable;
        for (var i = 0; i < cards.Count; i++)
            cards[i].SetData(i >= cardList.Length || (strike && i == cardIndex) ? null : Reward.Of(cardList[i]));
        var picked = selectedCard = cards[cardIndex];
        // CardsOnTable builds a new list each time, so this leaves playCards whole.
        cards.Remove(picked);
        // Where the strike would have lain is only for show.
        if (!strike && !IsRetry && !IsJackpot)
            RandomSource.Looks.Pick(cards).SetData(null);

        picked.Node.MoveToFront();
        picked.Travel(selectedPosition, MoveDelay);
        var places = IsRetry ? continueUnselectedPositions : unselectedPositions;
        yield return Wait.For(cards.Select((card, i) => card.Travel(places[i], 2 * MoveDelay)).ToList()[^1]);
        picked.Shake(blackEffect);
        // Half of the shake: the cards turn while the picked one swings back.
        yield return Wait.Seconds(StrikeOutPiece.MoveDuration);
        sounds.Play(strike ? sounds.mit : sounds.hit);
        cards.ForEach(static card => card.Turn(faceUp: true));
        yield return Wait.For(picked.Turn(faceUp: true));
        yield return Run(picked.Data is { } prize ? NextRound(picked, prize) : Strike());
    }

    private IEnumerator<Wait> NextRound(Ui_AdStrikeOutCard picked, Reward prize)
    {
        // Comes before the flight, because the card needs the item's node as its target; without
        // an item it flies to the end mark.
        var item = prizes.MakeRoom(prize);
        winLight.IsOn = true;
        yield return Wait.Seconds(LookingTime * MoveDelay);
        ClosingPicture.Hide(winLight, table.Node);
        sounds.Play(sounds.next);
        playCards.ForEach(card => card.Travel(endPosition, 0));
        yield return Wait.For(picked.Travel(item?.Node ?? endPosition, MoveDelay));
        sounds.Play(sounds.prize);
        item?.Add(prize);
        picked.Park(endPosition);
        // From here the index is that of the coming round, which IsJackpot below goes by. Winning
        // index 29 makes it 30 and ends the game.
        if (++roundIndex == StrikeOutRounds.FinalRound)
        {
            yield return Run(EndGame());
            yield break;
        }

        sounds.Play(IsJackpot ? sounds.jackpot : sounds.ball);
        // Who went on after a strike has to stand one more round.
        yield return Run(PlayGame(mayCollect: !IsRetry));
    }

    private IEnumerator<Wait> Strike()
    {
        strikeCount++;
        ShowStrikes();
        table.Play("strike");
        // Each lamp is a strike survived: with 2 lamps the third strike ends the game.
        var isOut = strikeCount > strikeOuts.Count;
        sounds.Play(isOut ? sounds.strikeout : sounds.strike);
        yield return Wait.Seconds(LookingTime * MoveDelay);
        var hasViews = AdRewards.ViewsLeft(GameDefine.eAdsTag.FG_StrikeOut_Continue) > 0;
        continuePassButton.IsOn = hasViews && MainManager.MyInfo.GetPassPurchased();
        continueAdsButton.IsOn = hasViews && !continuePassButton.IsOn;
        (gameoverObject.IsOn, continueObject.IsOn, blockingObject.IsOn) = (isOut, !isOut, false);
        if (isOut)
            MainManager.Platform.FirebaseLogEvent("StrikeOut_GameOver");
    }

    private IEnumerator<Wait> TryAgain()
    {
        Block();
        ClosingPicture.Hide(continueObject);
        // Set before CardsOnTable is read, so the struck card stays face up while the others turn.
        strikeCard = selectedCard;
        yield return Wait.For(CardsOnTable.Select(static card => card.Turn(faceUp: false)).ToList()[^1]);
        sounds.Play(sounds.next);
        yield return Wait.For(playCards.Select(card => card.Travel(endPosition, 2 * MoveDelay)).ToList()[^1]);
        Gather();
        yield return Run(Deal(continuePositions));
    }

    private IEnumerator<Wait> EndGame()
    {
        sounds.Play(sounds.homerun);
        winLight.IsOn = true;
        yield return Wait.Seconds(1);
        sounds.Play(sounds.finish);
        yield return Wait.Seconds(1);
        SendEnd();
    }

    private IEnumerator<Wait> PrizeOut()
    {
        Block();
        playCards.ForEach(card => card.Travel(endPosition, 0));
        yield return Run(prizes.PayOut());
        if (MainManager.UI.OpenWIndowNotLastClose<Ui_BagOpenDirection>() is { } chest)
            chest.SetChestReward(prizes.Entries, CloseBelowChest, is10BonusRedeem: false);
        else
            ImmediateCloseUI();
    }

    /// <summary>The chest fades away over the stalls; the table that it covered isn't seen once more.</summary>
    private void CloseBelowChest()
    {
        Node.IsOn = false;
        ImmediateCloseUI();
    }
}
