using System.Numerics;

namespace LateInnings;

/// <summary>A widget of the match's display, with short ways to its neighbours.</summary>
public abstract class HudPart : Component
{
    protected static BallPlayManager manager => BallPlayManager.GetInstance!;

    protected static ui_manager Hud => BallPlayManager.Hud;

    protected static Ui_InGameControl Control => Hud.Control;

    /// <summary>Makes one of the display's small layouts at a place in its parent.</summary>
    protected static Node Make(string layout, Node parent, float x = 0, float y = 0) =>
        Util.Load2(layout, parent, new Vector3(x, y, 0));

    protected static void Play(soundmanager.SoundID sound) => soundmanager.Instance.PlaySound(sound);

    /// <summary>Shows a figure and plays a motion of it from the set-up pose.</summary>
    protected static void Restart(Figure figure, string motion, bool loops = false)
    {
        figure.Node.IsOn = true;
        figure.State.Clear();
        figure.State.Reset();
        figure.State.Play(0, motion, loops);
    }

    /// <summary>Starts a routine that only shows something: while the widget is hidden there is nothing to show.</summary>
    protected Routine? RunIfShown(IEnumerator<Wait> steps) => Node.IsActive ? Run(steps) : null;
}
