/*
 * Plays matches in which two games must agree, so it sets outs, strikes and balls but not runs.
 * The play steps share one pattern: prepare the count while the pitch timer runs, let TouchHands
 * act, step, and let go at the end. AsBatter and AsPitcher let one line of a road serve both
 * players. Stall and SendNonsense test how the match bears a silent or babbling partner.
 */
using LateInnings.Season;

namespace LateInnings.Play;

/// <summary>Steps for matches between two people, whose scores nobody may rig.</summary>
internal sealed partial class Walker
{
    [Step("pitches N", "plays so many pitches by touches, and on until the clock of the next one runs; that half never ends")]
    private void PlayPitches(RoadStep step)
    {
        Await(static () => Match is { bGameOver: false, bLoadingComplete: true }, static () => "no match begins", 90);
        var (match, hands) = (Match!, new TouchHands((uint)step.Line));
        // Counts on from the pitches already thrown: after 12, "pitches 3" ends at 15.
        var end = match.nCurPitcherPitchNum.Sum() + Road.Number(step[0]);
        for (var steps = 0; !match.bGameOver; steps++)
        {
            // The count alone isn't enough, as the last pitch may still be in play. The timer
            // shows that the next one is being awaited.
            if (match.nCurPitcherPitchNum.Sum() >= end && match.eventProcess == EventProcessType.PitchTimer)
            {
                break;
            }

            // 21,600 steps, a tenth of what a whole match may take.
            if (steps == LongestMatch / 10)
            {
                throw new RoadFailure($"those pitches don't come: {match.playState}, {match.eventProcess}");
            }

            // With no outs before each pitch the half can't end, and the two players keep their
            // sides.
            if (match.eventProcess == EventProcessType.PitchTimer)
            {
                match.nOutCount = 0;
            }

            hands.Play(match);
            Step();
        }

        hands.LetGo();
    }

    [Step("batter STEP", "takes the step only if this player is at bat; \"both batter …\" finds him")]
    private void AsBatter(RoadStep step)
    {
        if (Match!.bMyTurn)
        {
            Take(step with { Text = step.Rest });
        }
    }

    [Step("pitcher STEP", "takes the step only if this player pitches")]
    private void AsPitcher(RoadStep step)
    {
        if (!Match!.bMyTurn)
        {
            Take(step with { Text = step.Rest });
        }
    }

    [Step("play-to THING", "plays on by touches until it is shown")]
    private void PlayTo(RoadStep step)
    {
        var (match, hands) = (Match!, new TouchHands((uint)step.Line));
        // Looks for the thing at steps 0, 6, 12 and so on, which spares a search of the screen at
        // the others. It may thus be found up to five steps late.
        for (var steps = 0; steps % 6 != 0 || Screen.Find(step[0]).Count == 0; steps++)
        {
            if (match.bGameOver || steps == LongestMatch / 10)
            {
                throw new RoadFailure("it doesn't come");
            }

            hands.Play(match);
            Step();
        }

        hands.LetGo();
    }

    [Step("play-draw", "for both: every pitch is thrown at two outs and two strikes and nobody swings, until the innings run out")]
    private void PlayDraw(RoadStep step)
    {
        var (match, hands) = (Match!, new TouchHands((uint)step.Line));

        // A runner on third would come home on either.
        match.bNoPlayerWildPitch = match.bNoBotWildPitch = match.bNoPlayerError = match.bNoBotError = true;
        for (var steps = 0; !match.bGameOver; steps++)
        {
            if (steps == LongestMatch)
            {
                throw new RoadFailure($"the match doesn't end: {match.playState}, {match.eventProcess}");
            }

            // From here one more strike is the third out, so each half ends without a run.
            if (match.eventProcess == EventProcessType.PitchTimer)
            {
                (match.nOutCount, match.nStrikeCount, match.nBallCount) = (2, 2, 0);
            }
            // On a busy machine a pitch can come before its clock has run. No batter may walk then.
            match.nBallCount %= 3;
            // Only the pitcher's game touches anything. The batter's merely steps, and so nobody
            // swings.
            if (!match.bMyTurn)
            {
                hands.Play(match);
            }

            Step();
        }

        hands.LetGo();
    }

    [Step("stall SECONDS", "stands still for so long while the world goes on, as a hidden window or a slow machine does")]
    private void Stall(RoadStep step)
    {
        World.Current.SetFocus(false);
        // The thread itself sleeps, so this game takes no step while the other player and the
        // services run on. Clock.Sleep then gets the same number of seconds, before the focus
        // returns.
        Thread.Sleep(TimeSpan.FromSeconds(Road.Number(step[0])));
        Clock.Sleep(Road.Number(step[0]));
        World.Current.SetFocus(true);
    }

    [Step("nonsense", "sends the other player every code with wrong kinds, wild numbers and broken records")]
    private void SendNonsense(RoadStep step)
    {
        // Collects the public fields of all record types by reflection, so a new field is covered
        // without a change here.
        var (relay, fields) = (MainManager.Photon.Relay, typeof(IPvpRecord).Assembly.GetTypes()
            .Where(static type => type.IsAssignableTo(typeof(IPvpRecord))).SelectMany(static type => type.GetFields()).ToList());
        string[] values = ["-7", "2", "2147483647", "1e39", "null", "[]", "[[1],[2,3]]", "\"NaN\""];
        // Six short texts, then one object for each value with every field set to it: fields a and
        // b with -7 give {"a":-7,"b":-7}. Distinct drops names that several records share.
        string[] texts =
        [
            "", "{", "{}", "[]", "null", "-99",
            .. values.Select(value => $"{{{string.Join(',', fields.Select(field => $"\"{field.Name}\":{value}").Distinct())}}}"),
        ];
        // Codes 0 to 127 each get a whole number, a NaN and a truth value, then the 14 texts.
        for (byte code = 0; code < 128; code++)
        {
            relay.Send(code, int.MinValue);
            relay.Send(code, float.NaN);
            relay.Send(code, true);

            // Any text with these two codes ends the match, as it should.
            foreach (var text in code is pvpmanager.OPP_ABANDON_INFO or pvpmanager.PVP_INVALID ? [] : texts)
            {
                relay.Send(code, text);
            }

            // One step after each code, so that the game runs between them.
            Step();
        }
    }
}
