namespace LateInnings.Play;

/// <summary>Steps for a road with two players.</summary>
internal sealed partial class Walker
{
    private OtherPlayer? _other;

    [Step("other STEP", "hands a step to a second player, and goes on at once; from then on both keep pace 1")]
    private void HandOver(RoadStep step)
    {
        if (_other is null)
            (_other, _game.Pace) = (new OtherPlayer(_options, Services.Address), 1);
        _other.Hand(step with { Text = step.Rest });
    }

    [Step("meet", "waits until the second player has taken all his steps")]
    private void Meet(RoadStep step)
    {
        while (_other is { IsBusy: true })
            Step(Math.Max(1, _game.Pace));
        if (_other is { HasFailed: true })
            throw new RoadFailure("the second player failed");
    }

    /// <summary>Lets the game run while there is nothing to do for its player.</summary>
    public void Idle() => _game.Step(Math.Max(1, _game.Pace));
}
