/*
 * Types into an InputField and checks its text, its label, its caret and what its handlers are
 * told. The constructor builds the field with a left-aligned label, and the helpers Type and Press
 * hand input to the world and run one step, since the field reads its input during a step. A field
 * has to be focused before it takes keys, by Focus or by a click. The clipboard is static and
 * shared by all fields, so it is cleared before and after each test.
 */
namespace LateInnings.Tests.Interface;

public sealed class InputFieldTests : IDisposable
{
    private readonly Stage _stage = new();
    private readonly InputField _field;
    private readonly List<string> _diary = [];

    public InputFieldTests()
    {
        _field = _stage.Area("field", 0, 0, 300, 80).Add<InputField>();
        _field.Label = _stage.Area("text", 10, 10, 280, 60, _field.Node).Add<Label>();
        _field.Label.Align = TextAlign.Left;
        Clipboard.Text = "";
    }

    public void Dispose() => Clipboard.Text = "";

    /// <summary>
    /// Keys after "one two" was typed (left, right, home, end, backspace, delete, all, copy, cut, paste, capitals with
    /// Shift, ^ with Control, anything in quotes typed), and the text with its caret that they leave.
    /// </summary>
    [Theory]
    [InlineData("b b 'n'", "one tn")]
    [InlineData("h d 'O'", "One two")]
    [InlineData("l l r ' '", "one tw o")]
    [InlineData("^l 'and '", "one and two")]
    [InlineData("^b ^b", "")]
    [InlineData("h ^r 'x'", "one xtwo")]
    [InlineData("H c e v", "one twoone two")]
    [InlineData("a x v v", "one twoone two")]
    [InlineData("L L x h v", "woone t")]
    [InlineData("L L l b", "one wo")]
    [InlineData("a 'e\u0301\U0001F3C0' b b 'x'", "x")]
    [InlineData("'a\nb\u0007'", "one twoa b")]
    [InlineData("a '\u1100\u1175\u11b7'", "\uae40")]
    public void Keys_edit_the_text(string keys, string expected)
    {
        _field.Focus();
        Type("one two");
        // A match is either quoted text in group 1, or a key letter in group 3 with an optional ^
        // in group 2. For "b b 'n'" two backspaces leave "one t", and the typed n makes "one tn".
        foreach (var key in System.Text.RegularExpressions.Regex.Matches(keys, @"'([^']*)'|(\^?)(\w)").ToList())
        {
            if (key.Groups[3].Success)
            {
                Press(key.Groups[3].Value[0], key.Groups[2].Length > 0);
            }
            else
            {
                Type(key.Groups[1].Value);
            }
        }

        // In "L L l b" the plain left only drops the selection and puts the caret at its start, so
        // backspace removes the t. Backspace takes a letter with its accent, or an emoji, as one
        // character.
        Assert.Equal((expected, expected), (_field.Text, _field.Label!.Text));
    }

    [Fact]
    public void The_limit_holds_for_all_and_every_change_is_told_but_a_silent_one()
    {
        _field.Limit = 6;
        _field.Changed.Add(text =>
        {
            _diary.Add(text);
            // The handler changes the text it is being told about. "a b" leads to a nested call
            // with "ab", where the replacement changes nothing, and that ends the chain.
            _field.Text = text.Replace(" ", "");
        });
        _field.Text = "a b";
        _field.Text = "ab";
        _field.Focus();
        Type("cdefgh");
        // The emoji takes two chars, which would make seven. It is left out whole, because half of
        // it would be a broken character.
        _field.SetSilently("12345\U0001F3C0");
        Assert.Equal(["a b", "ab", "abcdef"], _diary);
        Assert.Equal("12345", _field.Text);

        _field.ReadOnly = true;
        Type("x");
        Press('a');
        // Cutting from a read-only field still copies, but the text stays.
        Press('x');
        Assert.Equal(("12345", "12345"), (_field.Text, Clipboard.Text));
    }

    [Fact]
    public void It_reads_keys_before_anybody_else_until_the_player_is_done()
    {
        var input = _stage.World.Input;
        var other = _stage.Area("other", 300, 0, 100, 100).Add<Button>();
        _field.Submitted.Add(text => _diary.Add($"sent {text}"));
        _field.Ended.Add(text => _diary.Add($"end {text}"));
        _stage.Click(20, 20);
        Assert.NotNull(input.TextArea);
        input.Compose("ni", 2);
        _stage.World.Step();
        // Text under composition shows in the label but is not yet part of Text.
        Assert.Equal(("", "ni"), (_field.Text, _field.Label!.Text));
        input.Compose("", 0);
        Type("\u4f60");

        input.Press(Key.Return);
        _stage.World.Step();
        // The field has used the Return key up, so TakeReturn finds nothing, and the area for text
        // input is withdrawn with the focus.
        Assert.Equal((false, false, null), (_field.IsFocused, input.TakeReturn(), input.TextArea));
        _field.Focus();
        input.Press(Key.Back);
        _stage.World.Step();
        Assert.Equal((false, false), (_field.IsFocused, input.TakeBack()));
        _field.Focus();
        input.Compose("hao", 3);
        _stage.World.Step();
        // Pressing another control ends the editing, and the unfinished composition is kept as
        // text: "hao" appears in the last line. What is typed afterwards reaches no field.
        _stage.Press(350, 50);
        Assert.Equal((false, ""), (_field.IsFocused, input.Composition));
        Type("lost");
        Assert.Equal(["sent \u4f60", "end \u4f60", "end \u4f60", "end \u4f60hao"], _diary);
        Assert.Same(other.Node, _stage.World.Pointers.Selected);
    }

    [Fact]
    public void A_long_text_keeps_its_caret_in_view()
    {
        var label = _field.Label!;
        _field.Focus();
        Type(new string('m', 40));
        // The 40 letters are wider than the label, so the text has shifted to the left until the
        // caret stands at the right edge.
        Assert.InRange(CaretPlace(40), label.Node.Box.Width - 4, label.Node.Box.Width);
        Press('h');
        Assert.Equal(0, CaretPlace(0), 0.1f);
        _stage.Click(11, 40);
        Type("1");
        Assert.StartsWith("1m", _field.Text);
        // Two quick clicks select the whole word, so the typed 2 replaces all of it.
        _stage.Click(11, 40);
        _stage.Click(11, 40);
        Type("2");
        Assert.Equal("2", _field.Text);
        Type(new string('m', 40));
        _field.Unfocus();
        Assert.Equal(0, CaretPlace(0), 0.1f);

        // Measures from the left edge of the visible area: the place within the label, plus the
        // label's shift, plus half its width because places count from the middle.
        float CaretPlace(int index) =>
            label.GetCharacterPlace(index).X + label.Node.LocalPosition.X + (label.Node.Box.Width / 2);
    }

    private void Type(string text)
    {
        _stage.World.Input.Type(text);
        _stage.World.Step();
    }

    private void Press(char key, bool wholeWords = false)
    {
        // An upper-case letter means the same key with Shift. Any letter not listed, such as v,
        // pastes.
        var known = char.ToLowerInvariant(key) switch
        {
            'l' => Key.Left,
            'r' => Key.Right,
            'h' => Key.Home,
            'e' => Key.End,
            'b' => Key.Backspace,
            'd' => Key.Delete,
            'a' => Key.SelectAll,
            'c' => Key.Copy,
            'x' => Key.Cut,
            _ => Key.Paste,
        };
        _stage.World.Input.Press(known, char.IsUpper(key), wholeWords);
        _stage.World.Step();
    }
}
