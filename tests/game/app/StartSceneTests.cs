/*
 * Checks the way from logo to lobby and the tip on the loading screen, with the real built-in
 * content connected and opened before each test. The scene test drives the world and sends the
 * event that ends the title; the tip test brings its own tables and creates the panel directly.
 */
namespace LateInnings.Tests;

public sealed class StartSceneTests : IDisposable
{
    private readonly PlayerStand stand = new();

    public StartSceneTests()
    {
        GameContent.Connect(World.Current);
        GameContent.OpenAll();
    }

    public void Dispose() => stand.Dispose();

    [Fact]
    public void The_logo_leads_to_the_title_which_stays_until_the_next_scene_is_ready()
    {
        World.Current.Scenes.Load(SceneNames.Logo);
        World.Current.Run(60);
        Assert.Equal(SceneNames.Logo, World.Current.Scene.Name);
        World.Current.Run(240);
        Assert.Equal(SceneNames.Title, World.Current.Scene.Name);

        var title = MainManager.UI.GetUIWindow<UITitle>()!;
        title.ChangeSceneToLobby();
        World.Current.Run(10);
        // The lobby is already current, yet the title still covers it in full until
        // SceneChangeComplete arrives.
        Assert.Equal((SceneNames.Lobby, 1f), (World.Current.Scene.Name, title.UIGroup.Alpha));

        MainManager.SendEvent(GameDefine.eEvent.SceneChangeComplete);
        World.Current.Run(60);
        // A destroyed object compares equal to null, though the variable still refers to it.
        Assert.True(title == null);
    }

    [Fact]
    public void A_clip_that_doesnt_move_counts_as_over()
    {
        var (player, isOver) = (new Node("logo").Add<GameVideoPlayer>(), false);
        // A still layout stands in for the clip, so a single step has to be enough for the
        // callback.
        player.videoClips = [Bundle.BuiltIn.Load<Layout>(nameof(PNRLogoPrefab))!];
        player.SetAfterCallback(() => isOver = true);
        World.Current.Step();
        Assert.True(isOver);
    }

    /// <summary>
    /// The next scene and the last result choose the condition: entering a match gives "Entry", the
    /// lobby gives "Win" after result 1 and "End" after 2. The tutorial has no tip, so the panel's
    /// tip object has to be off.
    /// </summary>
    [Theory]
    [InlineData(SceneNames.MatchLoading, 0, "Entry")]
    [InlineData(SceneNames.Lobby, 1, "Win")]
    [InlineData(SceneNames.Lobby, 2, "End")]
    [InlineData(SceneNames.Tutorial, 0, "")]
    public void A_loading_screen_brings_a_tip_for_what_comes_next(string next, int result, string expected)
    {
        // ConditionValue 5 equals the TooltipConditionValue set below, and each condition has a
        // single row, so the dice have no choice between tips.
        PlayerStand.SetTables(
            ("TooltipBaseData", """
                {"TooltipBaseData":[
                {"Idx":1,"TitleTextKey":"Entry"},{"Idx":2,"TitleTextKey":"Win"},{"Idx":3,"TitleTextKey":"End"}]}
                """),
            ("TooltipData", """
                {"ToolTipData":[
                {"TooltipCondition":"WhenStadiumEntry","ConditionValue":5,"BaseRefid":1,"AppearancePer":10000},
                {"TooltipCondition":"WhenStadiumWin","ConditionValue":5,"BaseRefid":2,"AppearancePer":10000},
                {"TooltipCondition":"WhenStadiumEnd","ConditionValue":5,"BaseRefid":3,"AppearancePer":10000}]}
                """));
        // Texts equal their keys, so the title shown names the row that was picked.
        PlayerStand.OpenBundle("localization.dvrn", ("LocalizationItem", """
            {"LocalizationItem":[{"key":"Entry","Eng":"Entry"},{"key":"Win","Eng":"Win"},{"key":"End","Eng":"End"}]}
            """));
        (Mode.gameMode, Mode.bFriendMatch, GameConfig.TooltipConditionValue) = (Mode.GameMode.NormalGame, false, 5);
        (LoadingSceneManager.nextScene, GameConfig.MyTeamWin) = (next, result);

        var canvas = new Node("canvas").Add<Canvas>().Node;
        // The panel picks its tip while it is created, so scene and result have to be set before.
        var panel = Bundle.BuiltIn.Load<Layout>(nameof(PNRLogoPrefab))!.Create<PNRLogoPrefab>(canvas)!;
        Assert.Equal((expected != "", expected), (panel.ToolTipObject.IsOn, panel.PNRToolTipTitleText.Text));
    }
}
