using System.Globalization;

namespace LateInnings.Engine;

/// <summary>A line of text with a caret and a selection, and what keys do to them. Nothing ever splits a character.</summary>
internal sealed class TextEditor
{
    public string Text { get; private set; } = "";

    /// <summary>Characters at most; 0 is no limit.</summary>
    public int Limit { get; set; }

    public Func<string, string>? Filter { get; set; }

    public int Caret { get; private set; }

    /// <summary>Where the selection began; the caret is its other end.</summary>
    public int Anchor { get; private set; }

    public int Start => Math.Min(Caret, Anchor);

    public int End => Math.Max(Caret, Anchor);

    public void Set(string text)
    {
        Text = Cut(Clean(text), Limit > 0 ? Limit : int.MaxValue);
        Caret = Anchor = Text.Length;
    }

    public void Select(int anchor, int caret)
    {
        Anchor = Math.Clamp(anchor, 0, Text.Length);
        Caret = Math.Clamp(caret, 0, Text.Length);
    }

    /// <summary>Puts text in the place of the selection, as much as the limit allows.</summary>
    public void Insert(string text)
    {
        // Some programs copy accents and the letters of a Korean syllable one by one.
        text = text.Normalize();
        var rest = Text.Remove(Start, End - Start);
        text = Cut(Clean(Filter?.Invoke(text) ?? text), Limit > 0 ? Math.Max(0, Limit - rest.Length) : int.MaxValue);
        var start = Start;
        Text = rest.Insert(start, text);
        Caret = Anchor = start + text.Length;
    }

    public void Press(KeyPress press, bool readOnly)
    {
        switch (press.Key)
        {
            case Key.Left or Key.Right or Key.Home or Key.End:
                var hadSelection = Start != End && !press.Selecting;
                Caret = hadSelection && press.Key == Key.Left ? Start
                    : hadSelection && press.Key == Key.Right ? End
                    : Target(press);
                Anchor = press.Selecting ? Anchor : Caret;
                break;
            case Key.SelectAll:
                Select(0, Text.Length);
                break;
            case Key.Copy or Key.Cut when Start != End:
                Clipboard.Text = Text[Start..End];
                if (press.Key == Key.Cut && !readOnly)
                {
                    Insert("");
                }

                break;
            case Key.Paste when !readOnly:
                Insert(Clipboard.Text);
                break;
            case Key.Backspace or Key.Delete when !readOnly:
                Caret = Start == End ? Target(press) : Caret;
                Insert("");
                break;
        }
    }

    /// <summary>The place after the character that begins here.</summary>
    public int After(int index) => index >= Text.Length ? Text.Length : index + StringInfo.GetNextTextElementLength(Text, index);

    /// <summary>A single line without anything that can't be seen.</summary>
    private static string Clean(string text)
    {
        var clean = text.ReplaceLineEndings(" ");
        return clean.Any(char.IsControl) ? string.Concat(clean.Where(static character => !char.IsControl(character))) : clean;
    }

    private static string Cut(string text, int limit)
    {
        var end = 0;
        while (end < text.Length && end + StringInfo.GetNextTextElementLength(text, end) is var next && next <= limit)
        {
            end = next;
        }

        return text[..end];
    }

    private int Target(KeyPress press) => press.Key switch
    {
        Key.Home => 0,
        Key.End => Text.Length,
        Key.Left or Key.Backspace => press.WholeWords ? WordBefore(Caret) : Before(Caret),
        _ => press.WholeWords ? WordAfter(Caret) : After(Caret),
    };

    private int Before(int index)
    {
        var before = 0;
        for (var next = 0; next < index; next = After(next))
        {
            before = next;
        }

        return before;
    }

    private int WordBefore(int index)
    {
        while (index > 0 && Text[index - 1] == ' ')
        {
            index--;
        }

        return index == 0 ? 0 : Text.LastIndexOf(' ', index - 1) + 1;
    }

    private int WordAfter(int index)
    {
        var blank = Text.IndexOf(' ', index);
        while (blank >= 0 && blank < Text.Length && Text[blank] == ' ')
        {
            blank++;
        }

        return blank < 0 ? Text.Length : blank;
    }
}
