/*
 * Bats by watching the game step by step instead of following fixed times. Swing presses the bat
 * with HoldBatForStrike, lets go of balls until a strike comes, then aims and releases at a chosen
 * moment. Dash plays on with TouchHands until a runner may advance, then taps his two buttons.
 * Both give up with a RoadFailure after a set number of tries.
 */
using System.Numerics;
using LateInnings.Season;

namespace LateInnings.Play;

/// <summary>Steps of the side at bat that need a quicker eye than a road has.</summary>
internal sealed partial class Walker
{
    private const int MostTries = 30;

    [Step("swing [early]", "takes the bat, lets balls go, and swings at the next strike, on time or far too early")]
    private void Swing(RoadStep step)
    {
        var (match, pitcher) = (Match!, Match!.pitcher);
        // HoldBatForStrike leaves the finger down whatever it returns. After a ball the pitch must
        // therefore be over and the finger lifted before the next try presses again.
        for (var pitch = 0; !HoldBatForStrike(match); pitch++)
        {
            if (pitch == MostTries)
            {
                throw new RoadFailure("no strike comes");
            }

            Await(() => pitcher.checkCountDone || !pitcher.bRelease, static () => "the pitch isn't called");
            Release();
            Turn(step with { Text = "turn bat" });
        }

        // A mark on the scale of getHitRate: with a perfect timing of 0.9 the bat would be
        // released from 0.88 on, or from 0.3 on when early.
        var at = match.batter._PERFECT_TIMING - (step.Words is ["early"] ? 0.6f : 0.02f);
        Move(_finger + new Vector2(pitcher.preArriveX, pitcher.preArriveY), 0.05);
        // Ends as well when the ball is no longer in flight, so a mark that isn't reached can't
        // hang the step.
        while (pitcher.bRelease && pitcher.getHitRate() < at)
        {
            Step();
        }

        Release();
    }

    [Step("dash", "bats until the minimap offers a runner the next base, sends him, and calls him back")]
    private void Dash(RoadStep step)
    {
        var (match, hands) = (Match!, new TouchHands((uint)step.Line));
        Runner? runner;
        for (var steps = 0; (runner = Array.Find(match.field.run.runner, IsOfferedDash)) is null; steps++)
        {
            if (steps == LongestMatch || match.bGameOver)
            {
                throw new RoadFailure("nobody is offered a base");
            }

            // Outs are wiped before each pitch, so they can't add up to the end of the half while
            // no runner has his chance.
            if (match.eventProcess == EventProcessType.PitchTimer)
            {
                match.nOutCount = 0;
            }

            Rig(match, winner: 1);
            hands.Play(match);
            Step();
        }

        hands.LetGo();
        Step();
        // Kept before the tap, as both waits measure against it: from base 1 his goal must become
        // 2, and after the call back 1 again.
        var from = runner.currentPos;
        Tap(Screen.MiddleOf(runner.runnerButtonObj!));
        Await(() => runner is { bMoveForward: true, runnerButtonObj_Back.IsActive: true } && runner.destPos == from + 1,
            static () => "he doesn't go", 1);
        Pass(0.2);
        Picture(step with { Text = "picture dash" });
        Tap(Screen.MiddleOf(runner.runnerButtonObj_Back!));
        // A runner who no longer exists counts as turned.
        Await(() => runner == null || (!runner.bMoveForward && runner.destPos == from), static () => "he doesn't turn", 1);

        static bool IsOfferedDash(Runner one) => one is { infieldRushCheck: true, runnerButtonObj.IsActive: true };
    }

    /// <summary>
    /// Presses the bat, waits for the pitch and judges it by where it will arrive: both distances
    /// from the middle must be under 0.8 of the zone's constants, which leaves out doubtful pitches
    /// near the edge.
    /// </summary>
    private bool HoldBatForStrike(BallPlayManager match)
    {
        var (bat, rest) = (BallPlayManager.Hud.Control.battingControl, new Vector2(375, 430));
        if (bat.Type == Ui_Batting_New.type.Adjust)
        {
            Tap(rest);
        }

        Press(rest);
        Await(() => match.pitcher.bRelease, static () => "no pitch comes");
        return MathF.Abs(match.pitcher.preArriveX) < Zone.STRIKE_ZONE_WIDTH * 0.8f &&
            MathF.Abs(match.pitcher.preArriveY) < Zone.STRIKE_ZONE_HEIGHT * 0.8f;
    }
}
