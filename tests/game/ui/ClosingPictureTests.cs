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
        foreach (var (x, isOn, left) in (ReadOnlySpan<(float, bool, int)>)[(750, true, 0), (0, false, 0), (-740, true, 1)])
        {
            (page.IsOn, page.LocalPosition) = (isOn, new(x, 0, 0));
            ClosingPicture.Leave(page);
            Assert.Equal(left, Pictures);
        }
    }

    private static Node MakeArea(Node parent)
    {
        var area = new Node("area", parent);
        area.Box.Fill();
        return area;
    }
}
