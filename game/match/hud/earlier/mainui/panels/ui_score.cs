/*
 * Copies the match score into large labels, sends the profile board away and fades itself in and
 * out again.
 */
namespace mainui;

/// <summary>The new score, in large, in place of the board.</summary>
public class ui_score : MainPart
{
    public Label[] scoreLable = [];

    public void initField() => SetAlpha(Node, 0);

    public void showScore()
    {
        for (var side = 0; side < scoreLable.Length; side++)
            scoreLable[side].ShowNumber(manager.nGameScore[side]);
        Run(Present());
    }

    private IEnumerator<Wait> Present()
    {
        Root.profileui.ProfileUIActive(false, false);
        Fade(Node, 1, 0.3f);
        // Counted from the start of the fade-in, so the score is fully visible for about 2.2
        // seconds.
        yield return Wait.Seconds(2.5f);
        Fade(Node, 0, 0.3f);
    }
}
