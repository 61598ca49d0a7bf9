using static LateInnings.PitchingMechanism;

namespace LateInnings.Season;

/// <summary>
/// Plays for the player through the same doors as a finger: chooses and aims pitches, moves the bat, swings and sends runners.
/// It sees and reacts as people do, not as well as a program could.
/// </summary>
internal sealed class Hands(uint seed)
{
    private const float ThinkingTime = 1, PitchError = 20, Steals = 0.08f, PickOffs = 0.03f;

    // At the bat. The better a pitch is, the more often it fools him: his errors are larger then.
    private const float AimError = 13.5f, BelowBall = 2, TimingError = 0.08f, Fooling = 0.0003f, ErrorWhenFooled = 3;

    // Seconds by which a runner may seem to be late when he sends him.
    private const float Daring = 0.45f;

    private readonly RandomSource fate = new(seed);
    private long pitchAsked;
    private float swingAt = float.NaN;
    private bool hasDecided;

    public static bool IsChoosingPitch(BallPlayManager match) =>
        match.eventProcess == EventProcessType.PitchTimer && !match.startPitchEvent && !match.bMyTurn;

    public void Play(BallPlayManager match)
    {
        if (IsChoosingPitch(match))
            Pitch(match);
        else if (match.bMyTurn && match.playState == PlayState.PLAY_BATTING_VIEW)
            Bat(match);
        else if (match.bMyTurn && match.playState == PlayState.PLAY_FIELDING_VIEW)
            SendRunners(match.field.run);
    }

    /// <summary>What the button beside a base does while pitches are chosen. False when nobody stands there.</summary>
    public static bool PickOff(BallPlayManager match, int onBase)
    {
        if (!match.field.run.bOnBase[onBase] || match.currentPickoffNum <= 0)
            return false;
        match.currentPickoffNum--;
        match.field.run.myControlPickOff(onBase);
        BallPlayManager.Hud.Control.StopTimer();
        return true;
    }

    /// <summary>What the pitching controls do when a player has aimed and lets go.</summary>
    private void Pitch(BallPlayManager match)
    {
        if (pitchAsked == 0)
            pitchAsked = Clock.StepNumber;
        if (Clock.StepNumber < pitchAsked + (ThinkingTime * 60))
            return;
        pitchAsked = 0;
        if (fate.Value() < PickOffs && PickOff(match, 0))
            return;

        match.startPitchEvent = true;
        var pitcher = match.pitcher;
        pitcher.pitchSelectFinish(getSelecteBallByRandom(pitcher.pPitcher));
        var aim = pitcher.aiMyCourseSelect(match.nBallCount, match.nStrikeCount);
        var (x, y) = (aim.X + pitcher.preHenkaX + Bell(PitchError), aim.Y + pitcher.preHenkaY + Bell(PitchError));
        pitcher.pitchControlFinish(DrawControl(match, x, y), x, y);
        match.startMyPitch();
    }

    private static UserControlValue DrawControl(BallPlayManager match, float x, float y)
    {
        var roll = MyMath.Percent10000();
        var control = match.pitcher.pPitcher.controlValue + match.addControl;
        var row = GetAutoPitchingValue(
            match.pitcher.statusValueAutoPitching, RatingPlace.Index(control), RatingPlace.Tenths(control));
        var perfect = row.PerfectRate - (getTargetValue(x, y) switch
        {
            ControlValue.PinPoint => row.PinpointRate,
            ControlValue.BoarderLine => row.BorderlineRate,
            _ => 0,
        });
        return roll < perfect ? UserControlValue.Perfect
            : roll < perfect + row.GoodRate ? UserControlValue.Good
            : UserControlValue.Normal;
    }

    private void Bat(BallPlayManager match)
    {
        var pitcher = match.pitcher;
        if (!pitcher.bRelease)
        {
            if (hasDecided && match.field.run.bOnBase[0] && !match.field.run.bOnBase[1] && fate.Value() < Steals)
                match.field.run.myControlSteal(0);
            hasDecided = false;
            return;
        }

        if (!hasDecided)
        {
            hasDecided = true;
            var error = fate.Value() < Fooling * pitcher.pGuwee ? ErrorWhenFooled : 1;
            swingAt = Offers(match) ? match.batter._PERFECT_TIMING + Bell(TimingError * error) : float.NaN;
            var zone = BallPlayManager.Hud.Control.zone;
            zone.batterCursorX = pitcher.preArriveX + Bell(AimError * error);
            zone.batterCursorY = pitcher.preArriveY - BelowBall + Bell(AimError * error / 2);
        }

        if (pitcher.getHitRate() >= swingAt && match.batter.SwingAction2())
            swingAt = float.NaN;
    }

    /// <summary>Orders the bases that runners dare only when they are told to.</summary>
    private void SendRunners(runnerManager run)
    {
        foreach (var runner in run.Active)
        {
            if (!runner.HearsPlayer)
                continue;
            if (runner is { oneMoreBasePossibleUI: true, oneMoreBaseByUser: false } && runner.checkClosePlay() &&
                runner.preCheckOneMoreBaseValue() > -Daring)
                runner.reserveOneMoreBase();
            else if (runner is { state: RunState.STANDBY, baseTagPossibleUI: RunnerUI.Ready } &&
                runner.basetagDecision == BaseTagDecision.ClosePlay)
                runner.reserveBaseTag();
        }
    }

    /// <summary>Strikes tempt him more than balls, and everything more with two strikes.</summary>
    private bool Offers(BallPlayManager match)
    {
        var pitcher = match.pitcher;
        var outside = Math.Max(
            Math.Abs(pitcher.preArriveX) / Zone.STRIKE_ZONE_WIDTH, Math.Abs(pitcher.preArriveY) / Zone.STRIKE_ZONE_HEIGHT) - 1;
        var wish = outside <= 0 ? 0.7f : 0.57f - (outside * 1.2f);
        return fate.Value() < wish + (match.nStrikeCount == 2 ? 0.12f : 0);
    }

    private float Bell(float width)
    {
        var sum = 0f;
        for (var draw = 0; draw < 12; draw++)
            sum += fate.Value();
        return (sum - 6) * width;
    }
}
