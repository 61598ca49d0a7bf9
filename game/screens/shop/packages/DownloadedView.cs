namespace LateInnings;

/// <summary>The body of a popup that comes from the content host. Until it is there, there is a way out.</summary>
public class DownloadedView : Component
{
    public Node productObject = null!;
    public Node standIn = null!;
    public Node waiting = null!;
    public Node failure = null!;

    /// <param name="arrived">Isn't called for a view that was in place already.</param>
    public void Load(string name, Action<Node> arrived)
    {
        standIn.IsOn = productObject.ChildCount == 0;
        ShowFailure(!ShopMainProduct.IsViewName(name));
        ShopMainProduct.Download(productObject, name, view =>
        {
            standIn.IsOn = view == null;
            ShowFailure(view == null);
            if (view != null)
                arrived(view);
        });
    }

    /// <summary>For a view with a way out, and a button that leads on.</summary>
    public void Load(string name, string linkButton, Action follow) => Load(name, view =>
    {
        GameConfig.FindComponent<Button>(view, "ExitButton")?.Clicked.Add(Leave);
        GameConfig.FindComponent<Button>(view, linkButton)?.Clicked.Add(follow);
    });

    private void ShowFailure(bool hasFailed) => (waiting.IsOn, failure.IsOn) = (!hasFailed, hasFailed);

    private void Leave() => Node.FindAbove<UIPopup>()?.CloseUI();
}
