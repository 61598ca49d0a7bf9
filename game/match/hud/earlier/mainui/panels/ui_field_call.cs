/*
 * Shows a call, with an optional second line for a special play, by restarting one routine that
 * fades the lines in, holds them for a second and fades them out.
 */
namespace mainui;

/// <summary>The call of a play, and below it what was special about it.</summary>
public class ui_field_call : MainPart
{
    private const float FadeTime = 0.1f;

    public Label[] callLabel = [];

    public void initField() => Array.ForEach(callLabel, static line => SetAlpha(line.Node, 0));

    public void showFieldCall(string call, int doublePlayCount)
    {
        if (Mode.bPvpModeOrvane && manager.Pvp_callIgnore)
            return;
        // Otherwise the routine of an earlier call would go on and fade out the new one too soon.
        StopRoutines();
        SetAlpha(callLabel[0].Node, 0);
        callLabel[0].Text = call;
        // The number is both a count and a code: 2 is a double play, 3 to 99 a triple play, 100
        // and above a fine play. With 0 or 1 there is no second line.
        if (doublePlayCount > 1)
            callLabel[1].Text = doublePlayCount switch { > 99 => "FINE PLAY!", 2 => "DOUBLE PLAY!", _ => "TRIPLE PLAY!" };
        Run(Present(withFeat: doublePlayCount > 1));
    }

    private IEnumerator<Wait> Present(bool withFeat)
    {
        Fade(callLabel[0].Node, 1, FadeTime);
        if (withFeat)
        {
            // Lets the first line finish its fade before the second begins.
            yield return Wait.Seconds(FadeTime);
            Fade(callLabel[1].Node, 1, FadeTime);
        }

        yield return Wait.Seconds(1);
        Array.ForEach(callLabel, static line => Fade(line.Node, 0, FadeTime));
    }
}
