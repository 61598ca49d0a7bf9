/*
 * Checks how UILoading brings up a match: it reads the options, leads to a BallPlayManager and
 * goes away once play begins. These tests do without a MatchTable, because the loading screen
 * itself has to create the match. The constructor puts the static Mode into a plain state, opens
 * the layouts and connects the scene to the world; after that a test adds UILoading to the screen
 * node and runs the world until the manager reaches a given point.
 */
namespace LateInnings.Tests.Match;

public sealed class LoadingTests : IDisposable
{
    private readonly PlayerStand stand = new();
    private readonly Node screen = new("loading");

    public LoadingTests()
    {
        Mode.gameMode = Mode.GameMode.NormalGame;
        Mode.tutoMode = Mode.Tutorial.None;
        Mode.bFriendMatch = Mode.bPvpModeOrvane = Mode.bSurvival = false;
        MatchTable.OpenPictures();
        MatchScene.Connect(World.Current);
    }

    public void Dispose()
    {
        // The test of the fourth event leaves another gameMode behind, and Mode is static, so it
        // would reach the next test.
        Mode.gameMode = Mode.GameMode.NormalGame;
        stand.Dispose();
    }

    [Fact]
    public void The_screen_reads_the_options_and_stays_until_the_first_half_begins()
    {
        Preferences.Set("RegistLanguae", "Korea");
        Preferences.Set("SoundFXOnOff", 1);
        Preferences.Set("PitchingOperation", 1);
        (Mode.maxInning, Mode.bSimulationQuickPlay) = (10, true);
        // The ten innings and the quick play set just above act as leftovers of an earlier match;
        // loading has to replace them with 12 and false.
        screen.Add<UILoading>();
        MatchTable.RunUntil(() => BallPlayManager.GetInstance is { bGameStarted: true });
        Assert.Equal((true, false, Mode.PitchGauge.Normal), (Mode.bSoundOn, Mode.bEmojiOn, Mode.pitchGaugeType));
        Assert.Equal((false, false, 12), (Mode.bAlphbetType, Mode.bSimulationQuickPlay, Mode.maxInning));
        // bGameStarted alone does not close the screen. It goes when the first batter is loading.
        Assert.False(screen.IsDestroyed);

        MatchTable.RunUntil(() => BallPlayManager.GetInstance!.playState == PlayState.PLAY_BATTER_LOADING);
        Assert.True(screen.IsDestroyed);
    }

    [Fact]
    public void The_fourth_event_is_played_like_the_third()
    {
        Mode.gameMode = Mode.GameMode.EventGame4;
        screen.Add<UILoading>();
        MatchTable.RunUntil(() => BallPlayManager.GetInstance is not null);
        Assert.Equal(Mode.GameMode.EventGame3, Mode.gameMode);
    }

    /// <summary>
    /// The steps place the opponent's leaving at three moments after loadObj is set: at once, after
    /// one second and after two.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(60)]
    [InlineData(120)]
    public void An_opponent_who_leaves_meanwhile_has_lost_and_the_result_is_seen(int steps)
    {
        screen.Add<UILoading>();
        MatchTable.RunUntil(() => BallPlayManager.GetInstance is { loadObj: not null });
        World.Current.Run(steps);
        pvpmanager.bOppAbandonState = true;
        MatchTable.RunUntil(() => BallPlayManager.GetInstance!.bGameOver, 10);

        Assert.True(screen.IsDestroyed);
        // The five runs go to the player who stayed, so a match without a play ends 5 to 0.
        Assert.Equal((5, 0), (BallPlayManager.GetInstance!.nGameScore[0], BallPlayManager.GetInstance.nGameScore[1]));
    }
}
