using System.Globalization;

namespace LateInnings;

/// <summary>Small help that the panels of a match share.</summary>
public static class Shows
{
    /// <summary>Shows the object as if for the first time: what it plays when switched on begins anew.</summary>
    public static void ShowAnew(this Node node)
    {
        node.IsOn = false;
        node.IsOn = true;
    }

    /// <summary>Shows the figure and plays a motion from its pose at rest.</summary>
    public static void Perform(this Figure figure, string motion, bool loops = false)
    {
        figure.State.Clear();
        figure.State.Reset();
        figure.State.Play(0, motion, loops);
        figure.Node.ShowAnew();
    }

    /// <summary>Shows one of several and hides the others; an index that none has hides them all.</summary>
    public static void ShowOnly(this Node[] nodes, int shown)
    {
        for (var i = 0; i < nodes.Length; i++)
            nodes[i].IsOn = i == shown;
    }

    /// <summary>Puts it as far to one side of its parent's middle as it is to the other.</summary>
    public static void PutAside(this Node node, bool isRight)
    {
        var away = MathF.Abs(node.LocalPosition.X);
        node.LocalPosition = node.LocalPosition with { X = isRight ? away : -away };
    }

    public static void ShowText(this Label label, string key) => label.Text = Util.GetStringKey_Ingame(key, label, false);

    public static void ShowNumber(this Label label, int number, string? format = null) =>
        label.Text = number.ToString(format, CultureInfo.InvariantCulture);

    /// <summary>The text with values in place of {0}, {1} and so on. Any other brace stays as it is written.</summary>
    public static string Filled(this string text, params ReadOnlySpan<int> values)
    {
        for (var i = 0; i < values.Length; i++)
            text = text.Replace($"{{{i}}}", values[i].ToString(CultureInfo.InvariantCulture));
        return text;
    }
}
