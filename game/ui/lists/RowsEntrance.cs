using System.Numerics;

namespace LateInnings;

/// <summary>Lets the rows in a scroll view's window come in one after the other, as soon as it is shown and has some.</summary>
public class RowsEntrance : Component
{
    private const float Pause = 0.03f, Length = 0.2f, FirstScale = 0.9f;

    private readonly List<Group> entering = [];
    private bool isDue;
    private float time;

    protected override void SwitchedOn() => isDue = true;

    protected override void SwitchedOff() => Show(float.PositiveInfinity);

    protected override void LateStep()
    {
        // The list may glide meanwhile, and what it brings in queues behind the others.
        if (isDue || entering.Count > 0)
            Gather(Get<ScrollView>()!.Content!);
        Show(time += Clock.Step);
    }

    private void Gather(Node content)
    {
        if (isDue)
        {
            if (!content.Children.Any(static row => row.IsOn))
                return;
            (isDue, time) = (false, 0);
            content.ArrangeNow();
        }

        foreach (var row in content.Children)
        {
            if (row.IsOn && row.maxY() > Node.minY() && row.minY() < Node.maxY()
                && row.GetOrAdd<Group>() is var group && !entering.Contains(group))
                entering.Add(group);
        }
    }

    private void Show(float seconds)
    {
        for (var i = 0; i < entering.Count; i++)
        {
            if (entering[i] == null)
                continue;
            var share = Ease.Out(Math.Clamp((seconds - (i * Pause)) / Length, 0, 1));
            (entering[i].Alpha, entering[i].Node.LocalScale) = (share, new Vector3(float.Lerp(FirstScale, 1, share)));
        }

        if (seconds >= (entering.Count * Pause) + Length)
            entering.Clear();
    }
}
