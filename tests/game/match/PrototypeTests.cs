/*
 * Checks the two notices that wait for a touch after a match has broken off. Each test adds one to
 * a node, lets some time pass to show that nothing happens by itself, and then calls Touch.
 * ScreenStand is set up for each test and disposed after it.
 */
namespace LateInnings.Tests.Match;

public sealed class PrototypeTests : IDisposable
{
    private readonly Ui.ScreenStand stand = new();

    public void Dispose() => stand.Dispose();

    [Fact]
    public void A_touch_after_a_broken_match_clears_its_remains_and_starts_the_game_anew()
    {
        var remains = new Node("simulator");
        new Node("notice").Add<disconnectManager>();
        MainManager.MyInfo.SetMyToken("t");
        World.Current.Run(90);
        Assert.False(remains == null);

        Touch();
        // The variable still refers to the node, so this can be true only because a destroyed node
        // compares equal to null. Assert.Null would look at the reference and fail.
        Assert.True(remains == null);
        // The token outlives the touch at first and is cleared within the next second, when the
        // game starts anew.
        Assert.Equal("t", MainManager.MyInfo.MyToken);
        World.Current.Run(60);
        Assert.Equal("", MainManager.MyInfo.MyToken);
    }

    [Fact]
    public void A_touch_leads_back_to_the_start_page()
    {
        new Node("notice").Add<disconnect_temp>();
        World.Current.Run(10);
        Assert.NotEqual(SceneNames.StartPage, World.Current.Scene.Name);
        Touch();
        Assert.Equal(SceneNames.StartPage, World.Current.Scene.Name);
    }

    /// <summary>
    /// The step between press and release gives the game a frame in which the finger is down; the
    /// three after it let the release take effect.
    /// </summary>
    private static void Touch()
    {
        TouchInput.Current.Press(0, default);
        World.Current.Step();
        TouchInput.Current.Release(0, default);
        World.Current.Run(3);
    }
}
