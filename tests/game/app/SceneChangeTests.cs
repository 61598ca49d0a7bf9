/*
 * Follows a scene change from LoadScene through the loading scene to its target, and the lobby's
 * start when answers fail to come. The constructor supplies the scenes: Loading and Lobby get
 * their controllers, any other name stays an empty scene. Tests then run the world by hand and
 * look at which scene is current.
 */
namespace LateInnings.Tests;

public sealed class SceneChangeTests : IDisposable
{
    private readonly PlayerStand stand = new();

    public SceneChangeTests() => World.Current.Scenes.Source = static name => root =>
    {
        if (name == SceneNames.Loading)
            new Node(name, root).Add<LoadingSceneManager>();
        else if (name == SceneNames.Lobby)
            new Node(name, root).Add<LobbySceneControll>();
    };

    public void Dispose()
    {
        // The bar is static and would otherwise hold up the changes of a later test.
        LoadingSceneManager.progressBar = null;
        stand.Dispose();
    }

    [Fact]
    public void A_clean_change_goes_by_way_of_the_loading_screen()
    {
        LoadingSceneManager.LoadScene(SceneNames.MatchLoading);
        World.Current.Step();
        Assert.Equal(SceneNames.Loading, World.Current.Scene.Name);
        Assert.False(TouchInput.Current.MultiTouch);

        World.Current.Run(10);
        Assert.Equal(SceneNames.MatchLoading, World.Current.Scene.Name);
    }

    [Fact]
    public void A_scene_waits_until_its_bar_is_full()
    {
        // It hangs under the persistent root, since it has to outlive the change of scenes.
        LoadingSceneManager.progressBar = new Node("bar", World.Current.Persistent).Add<Slider>();
        LoadingSceneManager.LoadScene(SceneNames.Title);
        World.Current.Run(40);
        Assert.Equal(SceneNames.Loading, World.Current.Scene.Name);

        World.Current.Run(60);
        Assert.Equal((SceneNames.Title, 1f), (World.Current.Scene.Name, LoadingSceneManager.progressBar.Value));
    }

    [Fact]
    public void The_lobby_goes_on_without_the_answers_it_waits_for()
    {
        GameContent.OpenAll();
        World.Current.Scenes.Load(SceneNames.Lobby);
        World.Current.Run(7 + 3);
        MainManager.Network.GetMissionComp = true;
        GameConfig.TitleBGMStart = false;
        // DragThreshold serves as the sign: it stays 1 while the lobby waits for its answers and
        // becomes 62 once the lobby gives up waiting and goes on.
        Pointers.Current.DragThreshold = 1;

        World.Current.Run(100);
        Assert.Equal(1, Pointers.Current.DragThreshold);
        World.Current.Run(110);
        Assert.Equal(62, Pointers.Current.DragThreshold);
    }
}
