/*
 * Chooses the bot's pitch in batting practice and leads the player out of it. End_Practice halts
 * whatever is running and then runs Practice_EndProcess, which marks the game as over and loads
 * the start page.
 */
namespace baseballplay;

// Batting practice.
public partial class BallPlayManager
{
    public void ai_PracticePitch()
    {
        CloseControls();
        pitcher.aiPracticeBallSelect(practicePitchType);
        pitcher.practiceCourseSelect();
    }

    /// <summary>The player may leave at any moment, also while a ball flies.</summary>
    public void End_Practice()
    {
        // A second request ends here, since Practice_EndProcess has set bGameOver.
        if (bGameOver)
            return;
        stopAllBattinviewEvent();
        CancelCalls();
        StopActors();
        Run(Practice_EndProcess());
    }

    public IEnumerator<Wait> Practice_EndProcess()
    {
        eventProcess = EventProcessType.GameResult;
        (bGameOver, bUpdate) = (true, false);
        yield return Wait.Step;
        StopEventGame();
        GroundSoundManager.GetInstance?.OutliveScene();
        LoadingSceneManager.LoadScene(SceneNames.StartPage);
    }
}
