/*
 * Plays a match from its first pitch to its end by feeding TouchHands one step at a time. Before
 * each step PlayMatch may call Rig, which other steps use too, to push the score towards a wanted
 * result.
 */
using LateInnings.Season;

namespace LateInnings.Play;

/// <summary>Steps that play a match.</summary>
internal sealed partial class Walker
{
    /// <summary>
    /// 216,000 steps, after which a match counts as stuck.
    /// </summary>
    private const int LongestMatch = 60 * 60 * 60, TopEventScore = 300;

    private static BallPlayManager? Match => BallPlayManager.GetInstance;

    [Step("play [won|lost]",
        "plays the match to its end by touches; \"won\" and \"lost\" rig the score so that it ends soon, and so")]
    private void PlayMatch(RoadStep step)
    {
        Await(static () => Match is { bGameOver: false }, static () => "no match begins", 90);
        var (match, hands) = (Match!, new TouchHands((uint)step.Line));
        for (var steps = 0; match != null && !match.bGameOver; steps++)
        {
            if (steps == LongestMatch)
            {
                throw new RoadFailure($"the match doesn't end: {match.playState}, {match.eventProcess}");
            }

            // Where the event keeps a score, winning means at least 300 there, and the sides' runs
            // are left alone.
            if (step.Words is ["won"] && EventGameKind.Current is { HasScore: true })
            {
                match.evengGame1_Score = Math.Max(match.evengGame1_Score, TopEventScore);
            }
            else if (step.Words is [var outcome])
            {
                Rig(match, winner: outcome == "won" ? 0 : 1);
            }

            hands.Play(match);
            Step();
        }

        hands.LetGo();
    }

    /// <summary>
    /// Acts only while the pitch timer runs, and only ever raises the winner's score: 3 to 5
    /// becomes 20 to 5, but 25 to 5 stays.
    /// </summary>
    public static void Rig(BallPlayManager match, int winner)
    {
        const int Lead = 15;
        if (match.eventProcess == EventProcessType.PitchTimer)
        {
            match.nGameScore[winner] = Math.Max(match.nGameScore[winner], match.nGameScore[1 - winner] + Lead);
        }
    }
}
