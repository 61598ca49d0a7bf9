namespace LateInnings;

/// <summary>A word on a burst: the judgement of a pitch, or the noise of a hit.</summary>
public class Ui_Shout : HudPart
{
    public Figure burst = null!;
    public Label word = null!;

    public void Play(string motion, string key)
    {
        // Switched on anew, the word pops again.
        Node.IsOn = false;
        Node.IsOn = true;
        word.Text = Util.GetStringKey_Ingame(key, word, true);
        Restart(burst, motion);
    }
}
