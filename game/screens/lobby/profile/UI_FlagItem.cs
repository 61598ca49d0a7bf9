namespace LateInnings;

/// <summary>A flag to choose.</summary>
public class UI_FlagItem : UIItem
{
    public Image FlagImage = null!;
    public Node SelectedImage = null!;
    public string ItemCountryCode = "";

    private Action<string>? callbackFunc;

    public void SetFlagItem(string countryCode, Action<string>? callback)
    {
        (ItemCountryCode, callbackFunc) = (countryCode, callback);
        MainManager.UI.SetNationalFlagTexture(FlagImage, countryCode);
        ViewSelectedImage(false);
    }

    public void ViewSelectedImage(bool view) => SelectedImage.IsOn = view;

    public void OnClickFlagItem() => callbackFunc?.Invoke(ItemCountryCode);
}
