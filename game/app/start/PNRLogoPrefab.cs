/*
 * Dresses a loading screen once, when it is created: event or normal pictures, a tip if one fits,
 * and a line on data use. Game mode, current scene and next scene are turned into the name of a
 * moment, the database gives the tips for it, and one is drawn by weight. The drawn index is
 * static, so the match's loading screen can take it up instead of drawing anew.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Picture, logo and a tip, behind everything that takes its time.</summary>
public class PNRLogoPrefab : Component
{
    private const int WholeWeight = 10000;

    /// <summary>The tip that was drawn last: the next loading screen shows it again.</summary>
    public static int ToolTipSelectedIndex;

    public Node PNRNormalBackground = null!;
    public Node PNRNormalLogo = null!;
    public Node PNREventBackground = null!;
    public Node PNREventLogo = null!;
    public Node ToolTipObject = null!;
    public Node PNRToolTipBackground = null!;
    public Image PNRToolTipImage = null!;
    public Label PNRToolTipTitleText = null!;
    public Label PNRToolTipDescText = null!;
    public Label WifiCheckText = null!;
    /// <summary>The logo makes room for the tip, and for the rules of the match.</summary>
    public float logoScaleWithTip = 1;
    /// <summary>The players before either picture. They look over the tip.</summary>
    public Node[] team = [];
    public float teamRiseWithTip;

    private static string SceneName => World.Current.Scene.Name;

    protected override void Created()
    {
        var isEvent = ClientCheckValues.Instance.isEventMode;
        PNRNormalBackground.IsOn = PNRNormalLogo.IsOn = !isEvent;
        PNREventBackground.IsOn = PNREventLogo.IsOn = isEvent;
        Resolution.CoverScreen(isEvent ? PNREventBackground : PNRNormalBackground);

        var tips = FindTips();
        ToolTipObject.IsOn = tips.Count > 0;
        if (tips.Count > 0)
            ShowTip(tips[ChooseTip(tips)]);

        MainManager.Localization.SetFont(WifiCheckText);
        WifiCheckText.Text = Network.IsReachable ? TellDataUse() : "";
    }

    private static string TellDataUse()
    {
        var isQuiet = SceneName == SceneNames.Title || LoadingSceneManager.nextScene == SceneNames.Lobby;
        return MainManager.Localization.GetLocalizationIncludeBuild(isQuiet ? "Data.Use.Info01" : "Data.Use.Info02");
    }

    private static List<TooltipData> FindTips()
    {
        // A scenario's stage name takes the place of the moment and is looked up with the value 0.
        // The title gets no tip either way.
        var isScenario = Mode.scenario_StageName != Mode.Scenario_StageName.None;
        var moment = SceneName == SceneNames.Title ? "" : isScenario ? Mode.scenario_StageName.ToString() : FindMoment();
        if (moment == "")
            return [];
        var value = isScenario ? 0 : GameConfig.TooltipConditionValue;
        var tips = MainManager.Database.LoadTooltipData(value, moment);
        if (tips.Count > 0 || Mode.gameMode != Mode.GameMode.NormalGame)
            return tips;
        // Second try with a broader moment: a player without trophies gets the tips for the entry,
        // a win or a defeat those for the end.
        moment = moment == "WhenStadiumTrophyZero" ? "WhenStadiumEntry" : "WhenStadiumEnd";
        return MainManager.Database.LoadTooltipData(value, moment);
    }

    /// <summary>What the player is about to do, or has just done; empty when there is nothing to say about it.</summary>
    private static string FindMoment()
    {
        // Any mode but NormalGame counts as Event, even when bFriendMatch is set.
        var kind = Mode.gameMode != Mode.GameMode.NormalGame ? "Event" : Mode.bFriendMatch ? "Friend" : "Stadium";
        // The first arm that fits wins, so the special Stadium cases must stand above the general
        // ones. On the way to the lobby, MyTeamWin 1 gives WhenStadiumWin, while 0 falls through
        // to WhenStadiumEnd.
        return (kind, LoadingSceneManager.nextScene) switch
        {
            ("Stadium", SceneNames.MatchLoading) when MainManager.MyInfo.GetUserTrophy() < 1 => "WhenStadiumTrophyZero",
            ("Stadium", SceneNames.Lobby) when GameConfig.MyTeamWin == 1 => "WhenStadiumWin",
            ("Stadium", SceneNames.Lobby) when GameConfig.MyTeamWin == 2 => "WhenStadiumLose",
            (_, SceneNames.MatchLoading) => $"When{kind}Entry",
            ("Friend", SceneNames.Loading) or ("Event" or "Stadium", SceneNames.Lobby) => $"When{kind}End",
            _ => "",
        };
    }

    /// <summary>Draws a tip by its weight.</summary>
    private static int ChooseTip(List<TooltipData> tips)
    {
        // Clamped because this list can be shorter than the one the index was drawn from. The list
        // must not be empty, as Clamp throws when the upper bound is -1; Created checks that.
        if (SceneName == SceneNames.MatchLoading)
            return Math.Clamp(ToolTipSelectedIndex, 0, tips.Count - 1);
        var drawn = RandomSource.Looks.Range(0, WholeWeight + 1);
        var sum = 0;
        // The sum grows while the search runs, and holds the whole weight if nothing is found.
        // With weights 3000 and 7000, a draw of 2999 gives the first tip and 3000 the second;
        // 10000 finds none and is left to the check below.
        var chosen = tips.FindIndex(tip => drawn < (sum += tip.AppearancePer));

        // Weights that fill the whole leave out its very end.
        if (chosen < 0 && drawn == sum)
            chosen = tips.Count - 1;
        // A draw beyond the whole weight falls to the first tip: weights that add up to 5000 and a
        // draw of 8000 give index 0.
        return ToolTipSelectedIndex = Math.Max(0, chosen);
    }

    private static string TextOf(string key, Label label) =>
        key == "" ? "" : MainManager.Localization.GetUILocalizedValue(key, label);

    private void ShowTip(TooltipData tip)
    {
        Resolution.CoverScreen(PNRToolTipBackground);
        PNRNormalLogo.LocalScale = PNREventLogo.LocalScale = new Vector3(logoScaleWithTip);
        // The rise is added to the present place, so a second call would lift the players again.
        foreach (var players in team)
            players.Box.Place += new Vector2(0, teamRiseWithTip);
        PNRToolTipTitleText.Text = TextOf(tip.TitleTextKey, PNRToolTipTitleText);
        PNRToolTipDescText.Text = TextOf(tip.ContentsTextKey, PNRToolTipDescText);
        var picture = tip.Imagetag == "" ? null : MainManager.Download.GetDownloadSprite(tip.Imagetag);
        PNRToolTipImage.Sprite = picture;
        // Without a picture its background goes too, and title and text stand alone.
        PNRToolTipImage.Node.IsOn = PNRToolTipBackground.IsOn = picture is not null;
    }
}
