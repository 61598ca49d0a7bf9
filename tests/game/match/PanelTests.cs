/*
 * Checks three pieces of the match's interface: the waiting notice, the name plates and the quit
 * panel. The pause and quit panels are added to bare nodes, so a test supplies what they need
 * before it calls them, while the plates come from the Hud that the match has set up.
 */
namespace LateInnings.Tests.Match;

public class PanelTests
{
    private readonly MatchTable table = new();

    [Fact]
    public void Waiting_again_counts_down_from_the_start()
    {
        var pause = new Node("pause").Add<UIPause>();
        (pause.waitActive, pause.waitTimeLabel) = (new Node("waiting"), new Node("time").Add<Label>());
        pause.SetChangeWait(true);
        // The countdown starts at ten. After 2.5 seconds two whole seconds are gone, which leaves
        // 8.
        World.Current.Run(150);
        Assert.Equal("Waiting 8 s", pause.waitTimeLabel.Text);

        pause.SetChangeWait(true);
        // After another 1.5 seconds a fresh countdown shows 9. Had the first one gone on, four
        // seconds would have passed and it would show 6.
        World.Current.Run(90);
        Assert.Equal("Waiting 9 s", pause.waitTimeLabel.Text);
        pause.SetChangeWait(false);
        Assert.False(pause.waitActive.IsOn);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_pitcher_at_bat_is_told_by_how_he_bats(bool isMine)
    {
        var pitcher = table.Duel().Pitcher;
        (pitcher.offenseRating, pitcher.pitherRating) = (26, 83);
        var control = BallPlayManager.Hud.Control;
        control.SetTopUIBattingView(isMine, true, pitcher);
        var plate = isMine ? control.myPlate : control.opponentPlate;
        // The player's own plate shows the batting rating, 26, with a bat beside it. The
        // opponent's shows the pitching rating, 83, without one.
        Assert.Equal((isMine ? "26" : "83", isMine), (plate.abilityPoint.Text, plate.batIcon.IsOn));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_a_match_that_is_played_goes_on_when_nobody_quits(bool isSimulated)
    {
        table.Duel();
        var panel = new Node("quit").Add<UIQuit>();
        panel.init(table.Manager);
        (Mode.bPauseGame, Mode.bSimulationQuickPlay) = (true, isSimulated);
        panel.resume();
        // The panel closes in both cases, but a simulated match stays paused.
        Assert.Equal((isSimulated, true), (Mode.bPauseGame, panel.IsDestroyed));
        Mode.bPauseGame = Mode.bSimulationQuickPlay = false;
    }
}
