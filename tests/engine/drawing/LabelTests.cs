/*
 * Checks how a Label measures, breaks, shrinks, cuts and colours its text. Make puts a label into
 * the middle of a Stage, the test changes its properties, and sizes, lines and character places
 * are read back at once, with no drawing in between. Tests that look at pixels call Draw first.
 * Places count from the middle, with y going up.
 */
namespace LateInnings.Tests.Drawing;

public sealed class LabelTests : IDisposable
{
    private readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_text_given_no_font_stays_readable()
    {
        var label = Make("Home run", 300);
        label.Font = null;
        _stage.Draw();
        // The area holds 300 * 60 = 18000 pixels. The lower bound demands visible letters, the
        // upper one rules out a filled block.
        Assert.InRange(_stage.CountLit(0, 0, 300, 60), 500, 5000);
    }

    [Theory]
    [InlineData("<color=#FF0000>OUT</color>", true, "OUT")]
    [InlineData("[FF0000]OUT[-]", true, "OUT")]
    [InlineData("<color=#FF0000>OUT</color>", false, "<color=#FF0000>OUT</color>")]
    [InlineData("[OUT] <3", true, "[OUT] <3")]
    public void Colour_marks_are_read_only_where_they_are_wanted(string text, bool reads, string shown)
    {
        var label = Make(text, 700);
        label.ReadsTags = reads;
        // Compared before weight and size change, while both labels are still set alike. Marks
        // that are read take no room, so only the shown text counts for the width.
        Assert.Equal(Make(shown, 700, readsTags: false).PreferredSize.X, label.PreferredSize.X, 3);

        // Thick strokes leave pixels that are wholly covered and so exactly FF0000, not mixed with
        // the black behind them.
        label.Weight = 900;
        label.Size = 40;
        _stage.Draw();
        var colored = Enumerable.Range(-340, 680).Any(x => _stage.At(x, 0) == "FF0000");
        Assert.Equal(shown == "OUT", colored);
    }

    [Fact]
    public void A_line_that_is_too_long_at_its_smallest_size_ends_in_dots_inside_its_box()
    {
        var label = Make("Wolfgang Maximilian the Unstoppable", 160);
        label.SmallestSize = 20;
        // Even at size 20 the name is wider than 160, so its end gives way to dots. The box runs
        // from -80 to 80, and the first character must start just inside its left edge.
        Assert.Matches("^Wolfgang.*…$", label.ShownText);
        Assert.InRange(label.GetCharacterPlace(0).X, -80, -60);

        label.Node.Box.Width = 600;
        Assert.Equal((label.Text, false), (label.ShownText, label.Overflows));
    }

    [Fact]
    public void Lines_break_between_words_and_where_the_text_says_so()
    {
        var label = Make("Power carries a clean hit farther.\nContact helps", 260);
        Assert.Equal(2, label.LineCount);
        label.Wraps = true;
        Assert.Equal(3, label.LineCount);
        Assert.Equal(label.PreferredHeight, label.HeightAt(260));

        label.Align = TextAlign.Left;
        // Wrapping starts the second line with "clean": at the left edge, -260 / 2 = -130, and one
        // line height below the first character.
        var second = label.GetCharacterPlace(label.Text.IndexOf("clean", StringComparison.Ordinal));
        Assert.Equal(-130, second.X, 1);
        Assert.Equal(label.LineHeight, label.GetCharacterPlace(0).Y - second.Y, 2);
        Assert.True(label.GetCharacterPlace(3).X > label.GetCharacterPlace(2).X);

        label.Text = "野球の試合は九回裏まで続く。";
        label.Node.Box.Width = label.PreferredSize.X / 3;
        Assert.True(label.LineCount >= 3);
    }

    [Fact]
    public void Even_lines_leave_no_word_alone_and_are_no_more()
    {
        var label = Make("Your age decides what you spend in a month", 0);
        (label.Node.Box.Width, label.Wraps) = (label.PreferredSize.X - 10, true);
        // Ten units short of a single line, plain wrapping pushes only "month" down, so "a" and
        // "month" differ in height. Evening must join them without adding a third line.
        Assert.NotEqual(HeightOf("a month"), HeightOf("month"));

        label.EvensLines = true;

        Assert.Equal((2, HeightOf("month")), (label.LineCount, HeightOf("a month")));

        float HeightOf(string words) => label.GetCharacterPlace(label.Text.IndexOf(words, StringComparison.Ordinal)).Y;
    }

    [Fact]
    public void Lines_without_blanks_end_with_a_phrase_whatever_other_paragraphs_have_room_for()
    {
        var label = Make("腕が疲れた？投手に任せてみよう。", 0);
        (label.Node.Box.Width, label.Wraps) = (label.PreferredSize.X - 10, true);
        // Added after the width was taken from the first paragraph alone. That one must still
        // break behind its question mark, between characters 5 and 6, though more would fit on the
        // line.
        label.Text += "\nさあさあさあ、どんどんどんどんどんどんどんどんどんどんどん";
        Assert.Equal(4, label.LineCount);
        var height = label.GetCharacterPlace(0).Y;
        Assert.Equal((height, height - label.LineHeight), (label.GetCharacterPlace(5).Y, label.GetCharacterPlace(6).Y));
    }

    [Theory]
    [InlineData("球が届く直前に離そう。", "離")]
    [InlineData("超過時限的分數一律不會低於 0。", "低")]
    [InlineData("全數到手", "到")]
    [InlineData("クラブハウス\u200Bパック", "パ")]
    public void No_character_stands_alone_on_the_last_line(string text, string begin)
    {
        var label = Make(text, 0);
        (label.Node.Box.Width, label.Wraps) = (label.PreferredSize.X - 10, true);
        // The line must break right before this character. In the last case the one before it is
        // the zero-width space, which still belongs to the first line.
        var (first, at) = (label.GetCharacterPlace(0).Y, text.IndexOf(begin, StringComparison.Ordinal));
        Assert.Equal((2, first, first - label.LineHeight),
            (label.LineCount, label.GetCharacterPlace(at - 1).Y, label.GetCharacterPlace(at).Y));
    }

    [Theory]
    [InlineData("セドリック・モンプレジール", 0.5f)]
    [InlineData("Conqueror's pack", 0.6f)]
    public void A_long_word_gets_smaller_rather_than_cut_in_two(string text, float share)
    {
        // The longer word needs more than the given share of the line: about 7 of 13 characters
        // against 0.5 in the first case. So the size must drop below 28 until that word fits
        // whole.
        var label = Make(text, 0);
        (label.Node.Box.Width, label.Wraps, label.SmallestSize) = (label.PreferredSize.X * share, true, 12);
        Assert.Equal(2, label.LineCount);
        Assert.InRange(label.ShownSize, 20, 27);
    }

    /// <summary>Written from right to left, ending in a new line, with half a character.</summary>
    [Theory]
    [InlineData("مرحبا بالعالم", 0)]
    [InlineData("out\n", 1)]
    [InlineData("\uD83D out", 0)]
    public void Whatever_players_write_is_shown(string text, int lastLine)
    {
        var label = Make(text, 200);
        label.Wraps = true;
        _stage.Draw();
        Assert.True(label.IsVisible);
        // The index text.Length is the place behind the last character. A closing line break puts
        // it one line lower.
        Assert.Equal(label.GetCharacterPlace(0).Y - (lastLine * label.LineHeight), label.GetCharacterPlace(text.Length).Y, 2);
    }

    [Fact]
    public void A_text_that_must_fit_shrinks_no_further_than_needed()
    {
        var label = Make("An offer for you alone", 150);
        var wanted = label.PreferredSize.X;
        label.SmallestSize = 8;
        // Width grows with size, so the best fit is 28 * 150 / wanted. The lower bound allows two
        // units of the box to stay empty.
        Assert.InRange(label.ShownSize, 28 * 148 / wanted, 28 * 150 / wanted);

        label.SmallestSize = 25;
        Assert.Equal(25, label.ShownSize);
        label.Node.Box.Width = 600;
        Assert.Equal(28, label.ShownSize);
    }

    private Label Make(string text, float width, bool readsTags = true)
    {
        var label = _stage.Put<Label>(0, 0, width, 200);
        (label.Text, label.ReadsTags) = (text, readsTags);
        // Hides a label that shows a raw "<" because its tags aren't read. It serves only to be
        // measured, and would otherwise be drawn over the label under test.
        label.IsVisible = readsTags || !text.Contains('<');
        return label;
    }
}
