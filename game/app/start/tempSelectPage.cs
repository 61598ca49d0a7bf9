namespace LateInnings;

/// <summary>The start page: doors to what the lobby doesn't lead to.</summary>
public partial class tempSelectPage : Component
{
    /// <summary>The choices stand in the order of their kinds.</summary>
    public List<Toggle> practicePitchType = [];

    /// <summary>The login leads here in place of lobby or tutorial.</summary>
    public static bool IsWanted { get; set; }

    public void Practice_Start()
    {
        Mode.practicePitchType = (BallPlayManager.PracticePitchType)practicePitchType.FindIndex(static choice => choice.IsOn);
        Mode.gameMode = Mode.GameMode.Practice;
        LoadingSceneManager.LoadScene(SceneNames.MatchLoading);
    }

    protected override void Created()
    {
        Mode.gameMode = Mode.GameMode.NormalGame;
        practicePitchType[(int)Mode.practicePitchType].IsOn = true;
    }
}
