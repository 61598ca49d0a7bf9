using System.Numerics;

namespace LateInnings;

/// <summary>Up to three lines like "Power +12", which come up one after the other, rise and fade.</summary>
public abstract class RisingLines : Component
{
    private const float CopyTime = 5;

    public Label[] lines = [];

    private readonly List<Label> shown = [];
    private float time;

    protected abstract string[] Keys { get; }

    /// <summary>From the beginning of one line to that of the next.</summary>
    protected virtual float Interval => 0.7f;

    protected virtual float Duration => 0.7f;

    /// <summary>Shows the values on a copy that clears itself away, so that those of the template can go on.</summary>
    public static void Create(RisingLines template, Node parent, int value1, int value2, int value3)
    {
        var copy = template.Node.Copy(parent);
        copy.SetParent(parent, KeepPlace.Reset);
        copy.Get<RisingLines>()!.Show(value1, value2, value3);
        copy.Destroy(CopyTime);
    }

    /// <summary>A value that adds nothing gets no line and takes no time.</summary>
    public void Show(int value1, int value2, int value3)
    {
        int[] values = [value1, value2, value3];
        shown.Clear();
        time = 0;
        for (var i = 0; i < lines.Length; i++)
        {
            lines[i].Text = $"{Util.GetStringKey_Ingame(Keys[i], lines[i], false)} +{values[i]}";
            lines[i].Alpha = 0;
            lines[i].Node.IsOn = values[i] > 0;
            if (values[i] > 0)
                shown.Add(lines[i]);
        }

        Node.IsOn = true;
    }

    public void Hide() => Node.IsOn = false;

    protected virtual void Move(Label line, float share)
    {
        line.Alpha = MathF.Cos(MathF.PI / 2 * share);
        line.Node.Box.Place = new Vector2(line.Node.Box.Place.X, line.Node.Box.Height * (1 - line.Alpha));
    }

    protected override void Step()
    {
        time += Clock.Step;
        for (var i = 0; i < shown.Count; i++)
        {
            if ((time - (i * Interval)) / Duration is >= 0 and <= 1 and var share)
                Move(shown[i], share);
            else
                shown[i].Alpha = 0;
        }

        if (time > ((shown.Count - 1) * Interval) + Duration)
            Hide();
    }
}

/// <summary>What a bat or a batter's skills add.</summary>
public class Ui_BatStatuses : RisingLines
{
    protected override string[] Keys { get; } = ["StatName.Power", "StatName.Vision", "StatName.Contact"];
}

/// <summary>What a ball adds.</summary>
public class Ui_BallStatuses : RisingLines
{
    protected override string[] Keys { get; } = ["StatName.Fastball", "StatName.Break", "StatName.Break"];
}

/// <summary>A bat's values as a block at one side of the batter, whose lines swell and fade where they stand.</summary>
public class Ui_BatStatus : Ui_BatStatuses
{
    public Node left = null!, right = null!, block = null!;

    protected override float Interval => 0.5f;

    protected override float Duration => 1.5f;

    public void SetLeft(int power, int vision, int contact) => ShowAt(left, power, vision, contact);

    public void SetRight(int power, int vision, int contact) => ShowAt(right, power, vision, contact);

    protected override void Move(Label line, float share) => line.Alpha = Math.Max(0, MathF.Sin(MathF.PI * share));

    private void ShowAt(Node side, int power, int vision, int contact)
    {
        block.LocalPosition = side.LocalPosition;
        Show(power, vision, contact);
    }
}
