/*
 * Shows a running match on the first display and plays the batting side by touch. Connect opens
 * the window and registers watches in two groups: ConnectBoard for score, inning, counts and
 * timers, ConnectPitches for what changes with a pitch. When a pitch is asked for, OfferChoices
 * fills the ball and pickoff panels; the call on it goes to TellPitch, which copies the texts of
 * the live control.
 */
using baseballplay;

namespace LateInnings.Earlier;

/// <summary>The first display. It has no zone and no clock of its own that pitches, so the live ones serve it.</summary>
internal sealed class WindowDriver() : Driver("EarlierWindow")
{
    public Ui_InGameControllWindow Window { get; private set; } = null!;

    /// <summary>
    /// Looked up under the current root at each use, so it follows the root from one match to the
    /// next.
    /// </summary>
    public Ui_Batting Batting => Find<Ui_Batting>();

    protected override void Connect()
    {
        Window = Find<Ui_InGameControllWindow>();
        BallPlayManager.Hud.CameraOn();
        // The base class has hidden the live hud through its group, with alpha 0 and no touches.
        // Ignoring the groups above it keeps the zone out of that.
        Control.zone.Node.GetOrAdd<Group>().IgnoresParents = true;
        Window.OpenWindow();
        Batting.initUI(Match);
        ConnectBoard();
        ConnectPitches();
        OnNewBatter(Introduce);
        When(() => Match.eventProcess == EventProcessType.StartInning, ShowLineUp);
        // A draw is told as not won, since only the higher score gives true.
        When(() => Match.bGameOver, () => Window.SetWinLoseText(Match.nGameScore[0] > Match.nGameScore[1]));
    }

    protected override void OpenControls()
    {
        // Assigns and tests at once: the bat controls are shown when the player bats and hidden on
        // the mound.
        if (Batting.Node.IsOn = Match.bMyTurn)
            Batting.InitControl(Match.reservedNewBatter, Match.batter.bLastBuntTry);
    }

    /// <summary>On the mound the player can only wait for the clock.</summary>
    protected override void PlayPitch()
    {
        if (!Match.bMyTurn)
        {
            // One step is needed even with nothing to do: it clears isPitchNew, without which
            // PlayUntil would call this method again for ever.
            Step();
            return;
        }

        Press(Free);
        // One pixel of finger travel is one unit of the zone here.
        Bat(1);
    }

    private void ConnectBoard()
    {
        // The watched text begins as null, so even 0:0 is shown in the first step.
        On(() => $"{Match.nGameScore[0]}:{Match.nGameScore[1]}", _ =>
        {
            Window.SetMyScoreInfo("My team", Match.nGameScore[0]);
            Window.SetOpponentScoreInfo("Rivals", Match.nGameScore[1]);
        });
        On(() => (Match.nInningCount, Match.bTopInning), half => Window.SetInningInfo(half.nInningCount, half.bTopInning));
        // Capped at 2, 3 and 2, so a third strike still shows two. The inning is part of the value
        // so that a new one sets the counts again, even if they are the same.
        On(() => (Match.nStrikeCount, Match.nBallCount, Match.nOutCount, Match.nInningCount), _ =>
            Window.SetBallCount(Math.Min(Match.nStrikeCount, 2), Math.Min(Match.nBallCount, 3), Math.Min(Match.nOutCount, 2)));
        On(() => IsPitchAsked ? Control.pitchTimer.curTime : 0, Window.SetTimerText);
        On(() => Match.fieldBonusAcquiredNum, _ => Window.PlusFieldBonus());
        // Cut to a whole number, so the text is set only when that changes: 4.9 and 4.1 both give
        // 4.
        On(() => (int)Match.batTimeRemain, Window.SetBatChangeTimerText);
        On(() => IsInField, isInField => Window.FieldingModeInfo.IsOn = isInField);
    }

    private void ConnectPitches()
    {
        On(() => IsPitchAsked, isAsked =>
        {
            Window.TimerInfo.IsOn = isAsked;
            Window.BallSelectInfo.IsOn = isAsked && !Match.bMyTurn;
            Window.StealpickInfo.IsOn = isAsked && Match.field.run.bOnBase.Contains(true);
            if (isAsked)
                OfferChoices();
        });
        When(static () => Call < 0, () => Window.RefereeCallInfo.IsOn = Window.TypeOfPitchInfo.IsOn = false);
        OnCall(TellPitch);
        When(() => IsInField, () =>
        {
            Batting.hideControl();
            Batting.Node.IsOn = false;
            Window.SetPlayerIveInfo(null, null);
        });
    }

    private void OfferChoices()
    {
        var (player, run) = (Match.pitcher.pPitcher, Match.field.run);
        // NONE is dropped before the numbering, so the slots have no gaps: a pitch, NONE and
        // another pitch fill slots 0 and 1.
        foreach (var (slot, pitch) in player.ballType.Where(static pitch => pitch != PitchingArsenal.NONE).Index())
            Window.SetSelectBallItem(slot, pitch.ToString(), player.getBallDisplayValue(pitch));
        Action<int>[] bases = [Window.SetPickoff1BaseText, Window.SetPickoff2BaseText, Window.SetPickoff3BaseText];
        foreach (var (onBase, show) in bases.Index())
        {
            Window.PickOffObject[onBase].IsOn = true;
            // A runner is asked for only on an occupied base; an empty one shows 0. The cast comes
            // before the division, so a speed of 87.6 becomes 87 and then 8.
            show(run.bOnBase[onBase] ? (int)run.getRunner(onBase)!.getRunnerSpeed() / 10 : 0);
        }

        Window.SetPickOffCount(Match.currentPickoffNum);
        Window.ResetStealPeakOff();
        Window.SetPlayerIveInfo(player.curCard, Match.batter.pBatter.curCard);
        Find<Ui_BatTimingBar>().Init(Match.batter, immediate: true, addVision: 0);
        Find<Ui_IngameCheat>().infoUpdate();
    }

    private void TellPitch(int call)
    {
        if (call >= SafeCall)
            return;
        Window.SetRefereeCall();
        Batting.hideControl();
        Window.SetTypeOfPitch(Control.pitchType.Text, Control.pitchSpeed.Text, Control.swingType.Text);
        (Window.TypeOfPitchInfo.IsOn, Window.TypeOfPitchText.Alpha) = (true, 1);
        // Only a swing of the player's own is shown. The bar gets the distance from perfect
        // timing: 0 is exact, and a negative value is a rate below it.
        if (Match.batter is { bSwing: true } batter && Match.bMyTurn)
            Find<Ui_BatTimingBar>().Show(batter.bLeft, batter.userHitRate - batter._PERFECT_TIMING, 1.4f);
    }

    private void Introduce()
    {
        Window.SetPlayerIveInfo(null, null);
        if (Match.bInningFirstFlag)
            Find<Ui_PlayerInfo>().SetOnlyBatterInfo(BallPlayManager.Teams.GetBatter());
        else
            Find<Ui_PlayerInfo>().SetPitcherAndBatterInfo(BallPlayManager.Teams.GetPitcher(), BallPlayManager.Teams.GetBatter());
    }

    private void ShowLineUp()
    {
        if (Match.bMyTurn)
            Find<Ui_LineupInfo>().SetBatterOrderView(BallPlayManager.Teams.GetLineupCount());
        else
            Find<Ui_LineupInfo>().SetDefenseView();
    }
}
