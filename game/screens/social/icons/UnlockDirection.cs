using System.Globalization;

namespace LateInnings;

/// <summary>An icon's unlocking: timed steps, of which the last waits for a tap on the icon.</summary>
/// <typeparam name="TState">Its steps.</typeparam>
public abstract class UnlockDirection<TState> : Component
    where TState : struct, Enum
{
    public Action[] actions = [];
    public Curve scaling = Curve.Linear;
    public Node finishPosition = null!;
    public Node unlockFx = null!;
    public Node finger = null!;
    public Button button = null!;

    private double start;
    private int index;

    /// <summary>The player has taken the icon.</summary>
    public Signal Tapped { get; } = new();

    public TState GetDirectionState() => actions[index].state;

    public virtual void Play()
    {
        (index, start) = (0, Clock.Now);
        finger.IsOn = unlockFx.IsOn = button.Interactable = false;
    }

    public void Next()
    {
        Finish(GetDirectionState());
        (index, start) = (index + 1, Clock.Now);
        if (index == actions.Length - 1)
            finger.IsOn = button.Interactable = true;
    }

    /// <summary>A moment of a step, of which this share is done.</summary>
    protected abstract void Continue(TState state, float share);

    protected abstract void Finish(TState state);

    protected void Light()
    {
        unlockFx.IsOn = true;
        MainManager.Sound.PlayOneShotSound("unlock");
    }

    protected override void FirstStep() => Play();

    protected override void Step()
    {
        // Nobody sees it from another page: it begins anew when he comes home.
        if (!Ui_BottomMainMenu.IsAtHome)
            Play();
        if (index == actions.Length - 1)
            return;
        var share = (float)(Clock.Now - start) / actions[index].time;
        if (share < 1)
            Continue(GetDirectionState(), share);
        else
            Next();
    }

    private void OnTap() => Tapped.Send();

    /// <summary>A step and its seconds, written "Begin 0.5".</summary>
    public record struct Action(TState state, float time)
    {
        public static Action Parse(string text) => text.Split(' ') is [var name, var seconds]
            ? new Action(Enum.Parse<TState>(name), float.Parse(seconds, CultureInfo.InvariantCulture))
            : throw new FormatException($"\"{text}\" is no step with its seconds");
    }
}
