using System.Numerics;
using static LateInnings.PitchingMechanism;

namespace LateInnings.Season;

/// <summary>
/// Plays for the player by the doors behind the controls: chooses and aims pitches, moves the bat, swings and sends runners.
/// It sees and reacts as people do, not as well as a program could.
/// </summary>
internal class Hands(uint seed)
{
    protected const float ThinkingTime = 1, PitchError = 20, Steals = 0.08f, PickOffs = 0.03f;

    // At the bat. The better a pitch is, the more often it fools him: his errors are larger then.
    private const float AimError = 13.5f, BelowBall = 2, TimingError = 0.08f, Fooling = 0.0003f, ErrorWhenFooled = 3;

    // Seconds by which a runner may seem to be late when he sends him.
    private const float Daring = 0.45f;

    protected readonly RandomSource fate = new(seed);
    private long pitchAsked;
    private float swingAt = float.NaN;
    private bool hasDecided;

    /// <summary>There a pitch that he lets go is lost, so he swings at all.</summary>
    protected static bool IsEventGame => Mode.gameMode != Mode.GameMode.NormalGame;

    public static bool IsChoosingPitch(BallPlayManager match) =>
        match.eventProcess == EventProcessType.PitchTimer && !match.startPitchEvent && !match.bMyTurn;

    public virtual void Play(BallPlayManager match)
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
        BallPlayManager.Hud.Control.push(onBase);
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
        BallPlayManager.Hud.Control.pitchControlCancel();
        var pitcher = match.pitcher;
        pitcher.pitchSelectFinish(getSelecteBallByRandom(pitcher.pPitcher));
        var aim = ChooseAim(match);
        pitcher.pitchControlFinish(PitchJudge.Draw(MyMath.Percent10000(), aim.X, aim.Y), aim.X, aim.Y);
        match.startMyPitch();
    }

    /// <summary>Where the chosen pitch shall arrive.</summary>
    protected Vector2 ChooseAim(BallPlayManager match)
    {
        var pitcher = match.pitcher;
        var course = pitcher.aiMyCourseSelect(match.nBallCount, match.nStrikeCount);
        return course + new Vector2(pitcher.preHenkaX + Bell(PitchError), pitcher.preHenkaY + Bell(PitchError));
    }

    /// <summary>
    /// Where he takes the pitch in the air to arrive, and at which share of its way he swings; never, if he lets it go.
    /// </summary>
    protected (Vector2 Place, float At) ReadPitch(BallPlayManager match)
    {
        var pitcher = match.pitcher;
        var error = fate.Value() < Fooling * pitcher.pGuwee ? ErrorWhenFooled : 1;
        var at = IsEventGame || Offers(match) ? match.batter._PERFECT_TIMING + Bell(TimingError * error) : float.NaN;
        var x = pitcher.preArriveX + Bell(AimError * error);
        return (new Vector2(x, pitcher.preArriveY - BelowBall + Bell(AimError * error / 2)), at);
    }

    protected bool WantsToSteal(BallPlayManager match) => match.field.run.bOnBase is [true, false, ..] && fate.Value() < Steals;

    protected static bool DaresOneMore(Runner runner) =>
        runner is { oneMoreBasePossibleUI: true, oneMoreBaseByUser: false } && runner.checkClosePlay() &&
        runner.preCheckOneMoreBaseValue() > -Daring;

    protected static bool DaresTagUp(Runner runner) =>
        runner is { state: RunState.STANDBY, baseTagPossibleUI: RunnerUI.Ready, basetagDecision: BaseTagDecision.ClosePlay };

    private void Bat(BallPlayManager match)
    {
        var pitcher = match.pitcher;
        if (!pitcher.bRelease)
        {
            if (hasDecided && WantsToSteal(match))
                match.field.run.myControlSteal(0);
            hasDecided = false;
            return;
        }

        if (!hasDecided)
        {
            hasDecided = true;
            (var place, swingAt) = ReadPitch(match);
            BallPlayManager.Hud.Control.zone.updateBatterCursor(place.X, place.Y);
        }

        if (pitcher.getHitRate() >= swingAt && match.batter.SwingAction2())
            swingAt = float.NaN;
    }

    /// <summary>Orders the bases that runners dare only when they are told to.</summary>
    private static void SendRunners(runnerManager run)
    {
        foreach (var runner in run.Active)
        {
            if (!runner.HearsPlayer)
                continue;
            if (DaresOneMore(runner))
                runner.reserveOneMoreBase();
            else if (DaresTagUp(runner))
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

    protected float Bell(float width)
    {
        var sum = 0f;
        for (var draw = 0; draw < 12; draw++)
            sum += fate.Value();
        return (sum - 6) * width;
    }
}
