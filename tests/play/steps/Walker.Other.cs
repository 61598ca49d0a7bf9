/*
 * Brings in a second player, made at the first step handed to him and kept in _other. HandOver
 * returns at once, so both games run side by side until Meet waits for him and passes on his
 * failure.
 */
using Newtonsoft.Json.Linq;

namespace LateInnings.Play;

/// <summary>Steps for a road with two players.</summary>
internal sealed partial class Walker
{
    private OtherPlayer? _other;

    [Step("other STEP", "hands a step to a second player, and goes on at once; from then on both keep pace 1")]
    private void HandOver(RoadStep step)
    {
        // He joins the same services, with the calendar shift as it is at this moment.
        if (_other is null)
        {
            (_other, _game.Pace) = (new OtherPlayer(_options, Services.Address, _game.Shift), 1);
        }

        _other.Hand(step with { Text = step.Rest });
    }

    /// <summary>
    /// HandOver drops the first word, so "other" has to stand in front. "AB12" arrives as "copy a b
    /// 1 2".
    /// </summary>
    [Step("tell", "puts what is on this player's clipboard on that of the second, in small letters and with blanks")]
    private void Tell(RoadStep step) =>
        HandOver(step with { Text = $"other copy {string.Join(' ', Clipboard.Text.ToLowerInvariant().AsEnumerable())}" });

    [Step("copy TEXT", "puts it on the clipboard")]
    private void Copy(RoadStep step) => Clipboard.Text = step.Rest;

    [Step("both STEP", "hands a step to the second player and takes it too")]
    private void Both(RoadStep step)
    {
        // Handed over first, because Take returns only when this player's own step is done.
        HandOver(step);
        Take(step with { Text = step.Rest });
    }

    [Step("line [other] JSON", "a trial for this player's line to the relay, or for the other's: line {\"Silence\": 10}")]
    private void TryLine(RoadStep step)
    {
        var room = MainManager.Photon.Relay.Room ?? throw new RoadFailure("the player is in no room");
        // The JSON starts at the first brace, so "other" may stand before it or be missing.
        var trial = JObject.Parse(step.Rest[step.Rest.IndexOf('{')..]);
        trial["Seat"] = (step[0] == "other" ? room.Others[0] : room.Me).Number;
        Services.Try(new JObject { ["Relay"] = trial });
    }

    [Step("meet", "waits until the second player has taken all his steps")]
    private void Meet(RoadStep step)
    {
        // This game must go on stepping meanwhile, as the two may be in one match. A pace of 0,
        // which has no limit, is raised to 1.
        while (_other is { IsBusy: true })
        {
            Step(Math.Max(1, _game.Pace));
        }

        if (_other is { HasFailed: true })
        {
            throw new RoadFailure("the second player failed");
        }
    }

    /// <summary>Lets the game run while there is nothing to do for its player.</summary>
    public void Idle() => _game.Step(Math.Max(1, _game.Pace));
}
