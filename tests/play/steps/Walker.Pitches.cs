using LateInnings.Season;

namespace LateInnings.Play;

/// <summary>Steps for matches between two people, whose scores nobody may rig.</summary>
internal sealed partial class Walker
{
    [Step("pitches N", "plays so many pitches by touches, and on until the clock of the next one runs")]
    private void PlayPitches(RoadStep step)
    {
        Await(static () => Match is { bGameOver: false, bLoadingComplete: true }, static () => "no match begins", 90);
        var (match, hands) = (Match!, new TouchHands((uint)step.Line));
        var end = match.nCurPitcherPitchNum.Sum() + Road.Number(step[0]);
        for (var steps = 0; !match.bGameOver; steps++)
        {
            if (match.nCurPitcherPitchNum.Sum() >= end && match.eventProcess == EventProcessType.PitchTimer)
                break;
            if (steps == LongestMatch / 10)
                throw new RoadFailure($"those pitches don't come: {match.playState}, {match.eventProcess}");
            hands.Play(match);
            Step();
        }

        hands.LetGo();
    }

    [Step("nonsense", "sends the other player every code with wrong kinds, wild numbers and broken records")]
    private void SendNonsense(RoadStep step)
    {
        var (relay, fields) = (MainManager.Photon.Relay, typeof(IPvpRecord).Assembly.GetTypes()
            .Where(static type => type.IsAssignableTo(typeof(IPvpRecord))).SelectMany(static type => type.GetFields()).ToList());
        string[] values = ["-7", "2", "2147483647", "1e39", "null", "[]", "[[1],[2,3]]", "\"NaN\""];
        string[] texts =
        [
            "", "{", "{}", "[]", "null", "-99",
            .. values.Select(value => $"{{{string.Join(',', fields.Select(field => $"\"{field.Name}\":{value}").Distinct())}}}"),
        ];
        for (byte code = 0; code < 128; code++)
        {
            relay.Send(code, int.MinValue);
            relay.Send(code, float.NaN);
            relay.Send(code, true);

            // Any text with these two codes ends the match, as it should.
            foreach (var text in code is pvpmanager.OPP_ABANDON_INFO or pvpmanager.PVP_INVALID ? [] : texts)
                relay.Send(code, text);
            Step();
        }
    }
}
