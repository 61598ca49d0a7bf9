/*
 * Shows how a stadium or friend match ended and what it brought, then opens the way onward.
 * ShowOutcome sorts the server's reply into a draw or a decided match; the friend methods skip the
 * gift and the rematch and show the exit at once. The stadium paths end in ShowVictoryExitButton,
 * which leads to OfferRematch. SetRematchAble must run before that, because OfferRematch reads the
 * flag it sets.
 */
namespace LateInnings;

/// <summary>The result of a match in a stadium or against a friend.</summary>
public partial class Ui_MatchingResult : ResultWindow
{
    public override void ShowOutcome(EndBattleResult reply, BattleResultIngameInfo match)
    {
        var (mine, opponents) = (reply.PlayerChanges ?? new(), reply.OpponentChanges ?? new());
        var isTied = match.myScore == match.oppScore;
        SetRematchAble(reply.PlayerCanRequestRematch || reply.OpponentCanRequestRematch);
        if (match.bInvalid || isTied)
        {
            SetMatchingResultDraw();
        }
        else
        {
            // Full means that the reply carries slots and all four are taken: 3, 5, 0, 9 gives
            // false, and so does a missing ChestSlot.
            var isFull = reply.ChestSlot is
            { slot1ChestItemId: not 0, slot2ChestItemId: not 0, slot3ChestItemId: not 0, slot4ChestItemId: not 0 };
            var chest = reply.ChestItem == null ? null : new BagInfo(reply.ChestItem);
            SetMatchingResultWinner(match.bWin, chest, mine, opponents, reply.IsTodayFirstVictory, isFull);
        }

        if (StadiumIndex != 1 && !isTied)
        {
            MainManager.Platform.FirebaseLogEventParameter(
                $"Stadium{StadiumIndex}_{(match.bWin ? "Win" : "Lose")}_01", ["PVEIndex"], [$"{Mode.pveNumber}"]);
        }
    }

    public void SetMatchingResultWinner(
        bool isMyWin, BagInfo? rewardChest, BattleResultChangesDto PlayerChagne, BattleResultChangesDto OpponentChange,
        bool toDayFirstVictory, bool full)
    {
        MainManager.MyInfo.IsVictoryGiftDue |= toDayFirstVictory;
        SetInformationColor(isMyWin, draw: false);
        ShowTrophies(PlayerChagne.trophy, OpponentChange.trophy);
        // Needs SetInformationColor to have run, since NoteResult reads the isMyWin field and not
        // the parameter of the same name.
        NoteResult();
        if (isMyWin)
        {
            ShowChest(rewardChest, full);
            // The exit is passed along as the last step, after the tokens and the celebration; the
            // loser gets it after a fixed 2.5 seconds.
            PlayRewardDirection(PlayerChagne.seasonClanToken, () => EndCelebration(ShowVictoryExitButton));
        }
        else
        {
            ShowOpponentTokens(OpponentChange.seasonClanToken);
            After(MourningTime, ShowVictoryExitButton);
        }
    }

    public void SetMatchingResultDraw()
    {
        SetInformationColor(win: false, draw: true);
        HideTrophies();
        ShowVictoryExitButton();
    }

    public void SetMatchingResultFriend(bool isMyWin)
    {
        ShowFriendly(isMyWin, draw: false);
        NoteResult();
    }

    public void SetMatchingResultFriendDraw() => ShowFriendly(win: false, draw: true);

    /// <summary>No gift covers a rematch that is agreed already: it waits for the next result.</summary>
    public void ShowVictoryExitButton()
    {
        // A reply still under way counts like an agreement, because its answer may open the search
        // at any moment.
        if (isAgreed || Server.IsAsking(Server.RES_ReplyRematch))
            OfferRematch();
        else
            OfferGift(OfferRematch);
    }

    public override void OnClickExitButton()
    {
        // The refusal goes out before the base class cancels calls and loads the lobby.
        Decline();
        base.OnClickExitButton();
    }

    protected override void Leaving()
    {
        MainManager.Network.PushFirstUnsetSwitch(Switches.ResultsAt(StadiumIndex), isMyWin);
    }

    private void ShowFriendly(bool win, bool draw)
    {
        SetInformationColor(win, draw);
        HideTrophies();
        ExitButtonObject.IsOn = true;
    }

    private void NoteResult()
    {
        // Takes the first pair with neither mark set: if the first pair has Won, the second is
        // used. When no pair is left, next equals default and nothing is sent.
        var next = Array.Find(Switches.FirstResults, static marks => !Switches.Has(marks.Won) && !Switches.Has(marks.Lost));
        if (StadiumIndex == 1 && next != default)
            MainManager.Network.REQ_PushSwitch(isMyWin ? next.Won : next.Lost, false);
    }
}
