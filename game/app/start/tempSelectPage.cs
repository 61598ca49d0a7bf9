namespace LateInnings;

/// <summary>The start page: doors to what the lobby doesn't lead to.</summary>
public partial class tempSelectPage : Component
{
    /// <summary>The choices stand in the order of their kinds.</summary>
    public DropDown practicePitchType = null!;

    /// <summary>The login leads here in place of lobby or tutorial.</summary>
    public static bool IsWanted { get; set; }

    public void Practice_Start()
    {
        Mode.practicePitchType = (BallPlayManager.PracticePitchType)practicePitchType.Choice;
        Mode.gameMode = Mode.GameMode.Practice;
        LoadingSceneManager.LoadScene(SceneNames.MatchLoading);
    }

    protected override void Created()
    {
        Mode.gameMode = Mode.GameMode.NormalGame;
        practicePitchType.Choice = (int)Mode.practicePitchType;
    }
}
