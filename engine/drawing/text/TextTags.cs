using System.Text;

namespace LateInnings.Engine;

/// <summary>
/// Takes the colour marks out of a text: "&lt;color=#RRGGBB&gt;…&lt;/color&gt;" and the short form "[RRGGBB]…[-]".
/// Whatever is no mark stays.
/// </summary>
internal static class TextTags
{
    private const string Opening = "<color=";
    private const string Closing = "</color>";

    /// <summary>The text to show and, from which character on, which colour: null is the label's own.</summary>
    public static (string Text, List<(int From, Color? Color)> Colors) Read(string text)
    {
        var colors = new List<(int From, Color? Color)>();
        if (!text.Contains('<') && !text.Contains('['))
        {
            return (text, colors);
        }

        var plain = new StringBuilder(text.Length);
        var open = new Stack<Color>();
        for (var i = 0; i < text.Length;)
        {
            var rest = text.AsSpan(i);
            var length = ReadMark(rest, out var color);
            if (length == 0)
            {
                plain.Append(text[i++]);
                continue;
            }

            i += length;
            if (color is { } begun)
            {
                open.Push(begun);
            }
            else
            {
                open.TryPop(out _);
            }

            colors.Add((plain.Length, open.TryPeek(out var now) ? now : null));
        }

        return (plain.ToString(), colors);
    }

    /// <summary>Length of the mark at the beginning, 0 without one; the colour that it opens, null if it closes.</summary>
    private static int ReadMark(ReadOnlySpan<char> text, out Color? color)
    {
        color = null;
        if (text.StartsWith(Closing, StringComparison.OrdinalIgnoreCase))
        {
            return Closing.Length;
        }

        if (text.StartsWith("[-]"))
        {
            return 3;
        }

        if (text.StartsWith(Opening, StringComparison.OrdinalIgnoreCase) && text.IndexOf('>') is > 0 and var end)
        {
            color = Color.Parse(text[Opening.Length..end].Trim('"').ToString());
            return end + 1;
        }

        if (text.Length >= 8 && text[0] == '[' && text[7] == ']' && Color.TryParse(text[1..7].ToString(), out var found))
        {
            color = found;
            return 8;
        }

        return 0;
    }
}
