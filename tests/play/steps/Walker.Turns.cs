/*
 * Plays a running match on with TouchHands, a step at a time, until the moment that a road asks
 * for. Turn waits for a new pitch timer of the wanted half, PlayUntil for a comparison of two
 * values to hold. Both rig the match before the hands play, fail when it ends or takes
 * LongestMatch steps, and let go of the controls at the end.
 */
using LateInnings.Season;

namespace LateInnings.Play;

/// <summary>Steps for roads that work the controls of a match themselves.</summary>
internal sealed partial class Walker
{
    [Step("turn bat|pitch [runner|skill]",
        "plays on to the next pitch of that kind, with a runner on first or a skill's icon if asked; that half never ends")]
    private void Turn(RoadStep step)
    {
        Await(static () => Match is { bGameOver: false }, static () => "no match begins", 90);
        var (match, hands, bats) = (Match!, new TouchHands((uint)step.Line), step[0] == "bat");
        // Starts as true so that a pitch timer already running doesn't count. The road gets the
        // next one from its beginning.
        var wasReady = true;
        for (var steps = 0; ; steps++)
        {
            if (steps == LongestMatch || match.bGameOver)
            {
                throw new RoadFailure($"that turn doesn't come: {match.playState}, {match.eventProcess}");
            }

            // The side that bats in the half trails, so that the half is played and no run ends it.
            Rig(match, winner: bats ? 1 : 0);
            var isReady = match.eventProcess == EventProcessType.PitchTimer && match.bMyTurn == bats;
            if (isReady)
            {
                // Outs go back to 0 at each of these pitches, so they don't add up to the end of
                // the half.
                match.nOutCount = 0;
            }

            // Leaves before the hands play this step, so the new pitch is still untouched.
            if (isReady && !wasReady && IsThere(step.Words.ElementAtOrDefault(1)))
            {
                break;
            }

            wasReady = isReady;
            hands.Play(match);
            Step();
        }

        hands.LetGo();
        Pass(0.25);

        // A runner counts only below 3 balls and 2 strikes. No word, or any other, accepts the
        // first new pitch.
        bool IsThere(string? wanted) => wanted switch
        {
            "runner" => match is { field.run.bOnBase: [true, ..], nBallCount: < 3, nStrikeCount: < 2 },
            "skill" => Screen.Find(nameof(UI_IngameSkillIconItem)).Count > 0,
            _ => true,
        };
    }

    [Step("hands VALUE = VALUE", "plays on by touches until it holds; reads as \"check\" does")]
    private void PlayUntil(RoadStep step)
    {
        var (match, hands) = (Match!, new TouchHands((uint)step.Line));
        // Compares at every tenth step, step 0 included, so nothing is played if it holds already.
        for (var steps = 0; steps % 10 != 0 || !Values.Holds(Read(step[0]), step[1], Read(step[2])); steps++)
        {
            if (steps == LongestMatch || match.bGameOver)
            {
                throw new RoadFailure($"it is {Read(step[0])}, against {Read(step[2])}");
            }

            if (match.eventProcess == EventProcessType.PitchTimer)
            {
                match.nOutCount = 0;
            }

            Rig(match, winner: match.bMyTurn ? 1 : 0);
            hands.Play(match);
            Step();
        }

        hands.LetGo();
    }
}
