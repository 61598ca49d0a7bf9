namespace LateInnings;

// The result lies over everything else of the match.
public partial class ui_manager
{
    public Ui_MatchingResult? matchingResult { get; private set; }

    public Ui_SurvivalResult? survivalResult { get; private set; }

    /// <summary>Makes the window and tells it the score, once. It shows when the server's answer fills it.</summary>
    public void LoadResultUI(Mode.MatchResultTypes matchResultType, int myScore, int opponentScore, bool survival)
    {
        if (survival)
            survivalResult ??= MakeResult<Ui_SurvivalResult>(matchResultType, myScore, opponentScore);
        else
            matchingResult ??= MakeResult<Ui_MatchingResult>(matchResultType, myScore, opponentScore);
    }

    public void UnloadResult()
    {
        matchingResult?.Node.Destroy();
        survivalResult?.Node.Destroy();
        (matchingResult, survivalResult) = (null, null);
    }

    private T? MakeResult<T>(Mode.MatchResultTypes type, int myScore, int opponentScore)
        where T : ResultWindow
    {
        var window = MainManager.AssetBundle.LoadUIWindow<T>()?.Create<T>(Node);
        window?.SetScore(type, myScore, opponentScore);
        return window;
    }
}
