/*
 * Checks when closing an area leaves a ClosingPicture behind, where that picture hangs and when it
 * goes. Each test builds a small tree of areas below the UI root with MakeArea, closes one through
 * Hide or Leave, and counts the pictures in the current world.
 */
namespace LateInnings.Tests.Ui;

public sealed class ClosingPictureTests : IDisposable
{
    private readonly ScreenStand stand = new();

    private static int Pictures => World.Current.FindAll<ClosingPicture>().Count;

    public void Dispose() => stand.Dispose();

    [Fact]
    public void What_fades_in_a_screen_that_closes_is_gone_when_that_comes_back()
    {
        var window = MakeArea(MainManager.UI.GetUIRoot()!);
        var panel = MakeArea(window);
        ClosingPicture.Hide(panel, front: panel);
        Assert.Equal((false, 1), (panel.IsOn, Pictures));

        window.IsOn = false;
        World.Current.Step();
        window.IsOn = true;
        Assert.Equal(0, Pictures);
    }

    [Fact]
    public void What_nobody_sees_leaves_nothing()
    {
        var page = MakeArea(MainManager.UI.GetUIRoot()!);
        // An area as wide as the screen is out of sight at 750, while at -740 a strip of 10 still
        // shows. Pictures are not cleared between the rounds, so the case that leaves one comes
        // last.
        foreach (var (x, isOn, left) in (ReadOnlySpan<(float, bool, int)>)[(750, true, 0), (0, false, 0), (-740, true, 1)])
        {
            (page.IsOn, page.LocalPosition) = (isOn, new(x, 0, 0));
            ClosingPicture.Leave(page);
            Assert.Equal(left, Pictures);
        }
    }

    [Fact]
    public void What_fades_on_a_page_slides_away_with_it()
    {
        var lobby = MakeArea(MainManager.UI.GetUIRoot()!);
        lobby.Add<Page>();
        var strip = MakeArea(lobby);
        strip.Box.Width = 3750;
        var page = MakeArea(strip);
        page.Add<Page>();
        page.Box.Width = 750;
        strip.LocalPosition = new(-200, 0, 0);
        ClosingPicture.Leave(MakeArea(page));

        // It covers the screen, and lies on what slides.
        var picture = World.Current.FindAll<ClosingPicture>()[0].Node;
        Assert.Equal((strip, 750), (picture.Parent, picture.Box.Width));
        // The strip stands at -200, so a picture that hangs on it needs 200 to start at the
        // screen's left edge.
        Assert.Equal(200, picture.LocalPosition.X, 0.01);
    }

    private static Node MakeArea(Node parent)
    {
        var area = new Node("area", parent);
        area.Box.Fill();
        return area;
    }

    private sealed class Page : UIWindow;
}
