using System.Numerics;
using static LateInnings.Ui_TalkBox.TalkBoxPivot;

namespace LateInnings.Tests.Ui;

public sealed class TalkBoxTests : IDisposable
{
    private const string LongText = "A line that goes on from the first base to the last, and takes all the room that there is.";

    private readonly ScreenStand stand = new();

    public void Dispose() => stand.Dispose();

    /// <summary>Where a box stands for a target of 60 × 60 on a screen whose middle is 0.</summary>
    [Theory]
    [InlineData(-300, Left, "Hm.", -360, 40)]
    [InlineData(0, Center, "Hm.", -200, 200)]
    [InlineData(300, Right, "Hm.", -40, 360)]
    [InlineData(300, Right, LongText, -317.5f, 317.5f)]
    public void A_box_stays_on_the_screen_and_above_what_it_points_at(
        float x, Ui_TalkBox.TalkBoxPivot pivot, string text, float left, float right)
    {
        PlayerStand.OpenBundle(
            "localization.dvrn", ("LocalizationItem", $$"""{"LocalizationItem":[{"key":"it","Eng":"{{text}}"}]}"""));
        var screen = MainManager.UI.SafeArea!;
        var target = new Node("target", screen);
        target.Box.Size = new Vector2(60);
        target.LocalPosition = new Vector3(x, 0, 0);
        var talk = MainManager.UI.CreateUIItem<Ui_TalkBox>(screen)!;

        talk.OpenTalkbox(target, "it", pivot);

        Assert.Equal((left, right), Sides(talk.TalkBoxRectTrs));
        Assert.True(talk.TalkBoxRectTrs.minY() > target.maxY());
        Assert.False(talk.TalkboxReverseObj.IsOn);

        talk.OpenReverseTalkbox(target, "it", pivot);
        Assert.True(talk.TalkBoxReverseRectTrs.maxY() < target.minY());
        Assert.False(talk.TalkboxOriginalObj.IsOn);
        var (from, to) = Sides(talk.TalkBoxReverseRectTrs);
        Assert.True(from >= -360 && to <= 360, $"{from} to {to}");
    }

    private static (float Left, float Right) Sides(Node box)
    {
        var left = box.LocalPosition.X + box.Box.LocalMin.X;
        return (left, left + box.Box.Width);
    }
}
