/*
 * Sets up rare moments: a home match at a chosen time of day, a home run, a stretch of silence.
 * Host and Homer build on other steps, such as tap, turn and Swing, and then check the match for
 * the result.
 */
using System.Numerics;

namespace LateInnings.Play;

/// <summary>Steps that bring about the great moments of a match.</summary>
internal sealed partial class Walker
{
    private const int MostSwings = 300;

    [Step("host day|sunset|night", "taps Play, for a home match at that time of day, if the stadium has it")]
    private void Host(RoadStep step)
    {
        Mode.ConsectivePlayNum = step[0] switch { "night" => 3, "sunset" => 2, _ => 0 };
        Do("tap PlayButton");
        // The single equals sign is meant: each poll sets the home team again until the match
        // exists, so it holds when the match is made.
        Await(static () => (Mode.bHomeTeam = true) && Match != null, static () => "no match begins", 90);
    }

    [Step("homer [walk-off]", "swings with full power until a ball is on its way out; \"walk-off\" levels the score meanwhile")]
    private void Homer(RoadStep step)
    {
        // The condition does the work: each call of HitOut is a whole swing.
        for (var swings = 0; !HitOut(); swings++)
        {
            if (swings == MostSwings)
            {
                throw new RoadFailure("no ball leaves the park");
            }
        }

        // Done while the ball is still on its way: 2 to 5 becomes 2 to 2 in the final inning, and
        // the run to come decides.
        if (step.Words is ["walk-off"])
        {
            (Match!.nGameScore[1], Match.nInningCount) = (Match.nGameScore[0], Mode.finalInning);
        }

        // Drags the held bat by 130 and lets go before Swing, which presses again for the pitch
        // itself.
        bool HitOut()
        {
            Turn(step with { Text = "turn bat" });
            Press(new Vector2(375, 430));
            Move(_finger + new Vector2(0, 130), 0.2);
            Release();
            Pass(0.25);
            Swing(step with { Text = "swing" });
            Pass(0.3);
            return Match!.batter.bHitHomeRun;
        }
    }

    [Step("silence SECONDS", "lets so much time pass, in which nothing may be heard")]
    private void Silence(RoadStep step)
    {
        // Looks before each step, so a sound is caught in the step in which it plays. With 0
        // seconds nothing is checked.
        for (var until = Clock.Real + Road.Number(step[0]); Clock.Real < until; Step())
        {
            if (World.Current.FindAll<SoundSource>().Find(static source => source.IsPlaying) is { } source)
            {
                throw new RoadFailure($"there plays: {source.Playing[0].Clip.Name}");
            }
        }
    }
}
