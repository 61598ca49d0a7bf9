/*
 * Drives the pitch clock of a match in simulated time and checks when a pitch follows from it and
 * when none may. Each test opens its own MatchTable, starts a turn with Bat, steps World.Current
 * at 60 steps to the second, and then reads how far the match has come from eventProcess.
 */
namespace LateInnings.Tests.Match;

public class TimerTests
{
    private readonly MatchTable table = new();

    private BallPlayManager Manager => table.Manager;

    [Fact]
    public void A_player_who_waits_too_long_throws_all_the_same()
    {
        table.Open();
        table.Bat(myTurn: false);
        World.Current.Run(8 * 60);
        Assert.Equal(EventProcessType.PitchTimer, Manager.eventProcess);
        MatchTable.RunUntil(() => Manager.eventProcess == EventProcessType.Pitched, 1);
        Assert.Equal((1, 1), (Manager.fTotalPitchTry, Manager.fTotalPitchTimeOver));
    }

    /// <summary>
    /// Both times count from Bat. The bot must still be waiting after the earliest second, and
    /// RunUntil then gets only the difference, so Slow_Gesei may throw between 6 and 8.
    /// </summary>
    [Theory]
    [InlineData(BotPitchSpeed.Fast, 2, 4)]
    [InlineData(BotPitchSpeed.Slow_Gesei, 6, 8)]
    public void A_bot_pitches_when_it_suits_it(BotPitchSpeed speed, int earliest, int latest)
    {
        table.Open();
        Manager.botPitchSpeedType = speed;
        table.Bat(myTurn: true);
        World.Current.Run(earliest * 60);
        Assert.Equal(EventProcessType.PitchTimer, Manager.eventProcess);
        MatchTable.RunUntil(() => Manager.eventProcess == EventProcessType.Pitched, latest - earliest);
    }

    [Fact]
    public void A_clock_that_stops_and_starts_again_goes_on()
    {
        table.Open();
        table.Bat(myTurn: false);
        BallPlayManager.Hud.Control.StopTimer();
        BallPlayManager.Hud.Control.InitTimer();
        var clock = BallPlayManager.Hud.Control.pitchTimer;
        // Waiting for bTimerUpdate first makes the 120 steps below two seconds of running clock,
        // without any delay before it starts.
        MatchTable.RunUntil(() => clock.bTimerUpdate, 1);
        World.Current.Run(120);
        Assert.Equal(6, clock.curTime);
        MatchTable.RunUntil(() => Manager.eventProcess == EventProcessType.Pitched, 10);
    }

    [Fact]
    public void Nobody_pitches_for_a_player_who_has_given_up()
    {
        table.Open();
        table.Bat(myTurn: false);
        // He gives up only once startPitchEvent is set, so a pitch that is already due must not
        // replace GameResult.
        MatchTable.RunUntil(() => Manager.startPitchEvent, 10);
        Manager.AbandonGame();
        World.Current.Run(60);
        Assert.Equal((EventProcessType.GameResult, false), (Manager.eventProcess, Manager.bUpdate));
    }
}
