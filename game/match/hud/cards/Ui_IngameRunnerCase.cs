/*
 * Puts the state of the bases into words and shows a card for each taken one. SetRunnerCase takes
 * the text from GetRunnerCase, then switches the cards by the same flags and fills them from the
 * runners of the field.
 */
namespace LateInnings;

/// <summary>Who stands on the bases when a half inning begins.</summary>
public class Ui_IngameRunnerCase : Component
{
    /// <summary>By the occupied bases as bits, first base the lowest.</summary>
    private static readonly string[] cases =
    [
        "Ingame.BaseEmpty", "Ingame.Base1", "Ingame.Base2", "Ingame.Base1_2", "Ingame.Base3", "Ingame.Base1_3", "Ingame.Base2_3",
        "Ingame.BaseLoaded",
    ];

    /// <summary>First to third base.</summary>
    public Ui_IngamePlayerCard[] RunnerPlayerCards = [];
    public Label TextCase = null!;
    public Color runningColor;

    /// <summary>
    /// Runners on first and third give 1 + 4 = 5, the entry Ingame.Base1_3. The array must hold
    /// three flags, first base at index 0.
    /// </summary>
    public static string GetRunnerCase(bool[] bOnBase) =>
        MainManager.Localization.GetUILocalizedValue(cases[(bOnBase[0] ? 1 : 0) | (bOnBase[1] ? 2 : 0) | (bOnBase[2] ? 4 : 0)]);

    public void SetRunnerCase(bool[] bOnBase, int outCount)
    {
        TextCase.Text = GetRunnerCase(bOnBase);
        for (var i = 0; i < RunnerPlayerCards.Length; i++)
        {
            RunnerPlayerCards[i].Node.IsOn = bOnBase[i];
            if (bOnBase[i] && BallPlayManager.GetInstance!.field.run.getRunner(i) is { } runner)
            {
                // The cast comes before the division, so a speed of 857.9 becomes 857 and then 85.
                RunnerPlayerCards[i].SetIngamePlayerCard(
                    Ui_IngamePlayerCard.InfoOf(runner.pRunner.curCard), "PlayerCardStat.Running",
                    (int)runner.getRunnerSpeed() / 10, runningColor);
            }
        }
    }
}
