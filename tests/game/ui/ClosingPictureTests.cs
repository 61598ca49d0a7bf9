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
        ClosingPicture.Leave(panel, panel);
        Assert.Equal(1, Pictures);

        window.IsOn = false;
        World.Current.Step();
        window.IsOn = true;
        Assert.Equal(0, Pictures);
    }

    private static Node MakeArea(Node parent)
    {
        var area = new Node("area", parent);
        area.Box.Fill();
        return area;
    }
}
