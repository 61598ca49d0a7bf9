namespace LateInnings.Tests.Match;

/// <summary>The first batter of a match, and pitches that go exactly where the test wants them.</summary>
public sealed class Mound
{
    private readonly MatchTable table = new();

    public Mound(bool myTurn, uint seed = 1)
    {
        MyMath.Source.Seed(seed);
        RandomSource.Looks.Seed(seed);
        Mode.bHomeTeam = !myTurn;
        table.Open();
        AwaitClock();
        // No server confirms the start here, and a match without that is called off at its fifth pitch.
        MainManager.Network.BattleStarted = true;
    }

    public BallPlayManager Manager => table.Manager;

    public Pitcher Pitcher => Manager.pitcher;

    public Batter Batter => Manager.batter;

    public void AwaitClock() => MatchTable.RunUntil(() => Manager.eventProcess == EventProcessType.PitchTimer);

    /// <summary>Pitches, and lets the ball leave the hand.</summary>
    public void Throw(float x, float y, PitchingArsenal ball = PitchingArsenal.FASTBALL)
    {
        Pitcher.bPitchNoOffset = true;
        Pitcher.pitchSelectFinish(ball);
        Pitcher.pitchControlFinish(UserControlValue.Good, x, y);
        Manager.startMyPitch();
        MatchTable.RunUntil(() => Pitcher.bRelease, 10);
    }

    /// <summary>Lets the pitch go by until it is called.</summary>
    public void AwaitCall() => MatchTable.RunUntil(() => Pitcher.checkCountDone, 5);
}
