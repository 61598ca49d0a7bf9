/*
 * Stages the home run banner, the panel at the end of a match and a free figure effect.
 * SetHomerunCallInfo hides the scoreboard and fades the banner in, and it stays until
 * disableHomerunCallInfo fades it out. SetGameWinLoseEvent clears the screen and picks win, loss
 * or draw from the scores. The constants are indices into HomerunObject and win_lose, so the order
 * of those arrays must match them. Later steps are booked with After, and a booked one can be
 * taken back with CancelCalls.
 */
using System.Numerics;

namespace LateInnings;

// The great moments: home run, strike-out and the end of the match.
public partial class Ui_InGameControl
{
    private const int BatterCard = 0, DayBanner = 1, NightBanner = 2;
    private const int Win = 0, Loss = 1, Draw = 2;
    private const int DomeStadium = 4;

    public Node HomerunCallInfo = null!, EventUIInfo = null!, victoryArenaFx = null!, victoryMatchingFx = null!;
    public Node[] HomerunObject = [], win_lose = [];
    public Label HR_Text = null!, homerunName = null!;
    public Image homerunPlayer = null!;
    /// <summary>The word, and the line below it.</summary>
    public Label[] winText = [], loseText = [], drawText = [];
    public Figure winAnim = null!, spineEffect = null!;

    public void SetHomerunCallInfo(int num)
    {
        BallPlayManager.Hud.Field.RunnerMinimap(false);
        SetScoreboardActive(false, false);
        util_alpha.FadeIn(HomerunCallInfo, 0, 1);
        // Under the dome the night sign is used by day as well. This branch returns early, so the
        // batter's card comes only with the day banner.
        if (Mode.bNightGame || Mode.CurrentStadium == DomeStadium)
        {
            var sign = HomerunObject[NightBanner].Find<Figure>()!;
            HomerunObject[NightBanner].IsOn = true;
            sign.Perform("light_up");
            sign.State.Queue(0, "blink", loops: true);
            return;
        }

        HomerunObject[DayBanner].IsOn = true;
        var sky = HomerunObject[DayBanner].FindAll<Figure>();
        sky[0].Perform("01_Homrun_CludText2");
        sky[1].Perform("01_Airpan");
        // Without a batter the banner stays up, but no card is booked.
        if (manager.batter.pBatter is not { } batter)
            return;
        PlayerPortraits.Show(homerunPlayer, batter);
        homerunName.Text = batter.m_strName;
        After(2.8f, ShowHomerunBatter);
    }

    public void enableHomerunText() => HR_Text.Node.IsOn = true;

    public void disableHomerunCallInfo()
    {
        // The card is due 2.8 seconds after the banner; if the banner ends sooner, the card would
        // otherwise still fade in.
        CancelCalls(ShowHomerunBatter);
        Run(HideHomerun());
    }

    public void SetGameWinLoseEvent(int myScore, int oppScore)
    {
        var hud = BallPlayManager.Hud;
        hud.Field.RunnerMinimap(false);
        hud.showScoreOff();
        // Takes the options and an open question to give up away, so that they don't cover the
        // result.
        hud.NetwokrPopup.CloseOptions();
        EventUIInfo.IsOn = true;
        victoryArenaFx.IsOn = Mode.bSurvival;
        victoryMatchingFx.IsOn = !Mode.bSurvival;
        if (myScore > oppScore)
            ShowWin();
        else if (myScore < oppScore)
            ShowEnding(Loss, loseText, "Ingame.YouLose", "Ingame.TryAgain");
        else
            ShowEnding(Draw, drawText, manager.bInvalid ? "Result.NoGame" : "Ingame.Draw", null);
    }

    public void OffGameWinLoseEvent() => EventUIInfo.IsOn = false;

    public void SetSpineEffect(string animName, float delay, bool bLoop, Vector3 pos, Vector3 scale)
    {
        spineEffect.Node.LocalPosition = pos;
        spineEffect.Node.LocalScale = scale with { Z = 1 };
        // Performed after placing, so the figure starts where it belongs.
        spineEffect.Perform(animName, bLoop);
        // Ends a looping effect too, which would not end by itself.
        After(delay, HideSpineEffect);
    }

    private void ShowHomerunBatter() => util_alpha.FadeIn(HomerunObject[BatterCard], BoardFadeTime, 0);

    private IEnumerator<Wait> HideHomerun()
    {
        util_alpha.FadeOut(HomerunCallInfo, BoardFadeTime);
        // A little longer than the fade of 0.2 seconds, so nothing is switched off while it can
        // still be seen.
        yield return Wait.Seconds(0.21f);
        HR_Text.Node.IsOn = HomerunCallInfo.IsOn = false;
        // No element has the index -1, so all parts go off and the next banner starts clean.
        HomerunObject.ShowOnly(-1);
    }

    private void ShowWin()
    {
        ShowEnding(Win, winText, "Ingame.YouWin", "Ingame.Congratulations");
        winAnim.Perform("Win_Game_01");
        // The second animation is queued behind the first and loops until the panel is closed.
        winAnim.State.Queue(0, "Win_Game_02", loops: true, delay: 2);
        After(0.6f, ShowWinWords);
    }

    /// <summary>
    /// The ending picks the panel by index. The array needs two labels; without a line the second
    /// is emptied, so no older text stays.
    /// </summary>
    private void ShowEnding(int ending, Label[] texts, string word, string? line)
    {
        win_lose.ShowOnly(ending);
        texts[0].Text = MainManager.Localization.GetUILocalizedValue(word, texts[0]);
        texts[1].Text = line is null ? "" : Util.GetStringKey_Ingame(line, texts[1], false);
    }

    private void ShowWinWords() => win_lose[Win].Child("Youwin")!.IsOn = true;

    private void HideSpineEffect() => spineEffect.Node.IsOn = false;
}
