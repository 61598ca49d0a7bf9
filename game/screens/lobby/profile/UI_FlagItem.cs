/*
 * One flag in a list of choices: SetFlagItem stores its code and callback and clears its mark, and
 * a click only reports the code, so the owner must move the mark through ViewSelectedImage.
 */
namespace LateInnings;

/// <summary>A flag to choose.</summary>
public class UI_FlagItem : UIItem
{
    public Image FlagImage = null!;
    public Node SelectImage = null!;
    public string ItemCountryCode = "";

    private Action<string>? callbackFunc;

    public void SetFlagItem(string countryCode, Action<string>? callback)
    {
        (ItemCountryCode, callbackFunc) = (countryCode, callback);
        MainManager.UI.SetNationalFlagTexture(FlagImage, countryCode);
        ViewSelectedImage(false);
    }

    public string GetCountryCode() => ItemCountryCode;

    public void ViewSelectedImage(bool view) => SelectImage.IsOn = view;

    public void OnClickItem() => callbackFunc?.Invoke(ItemCountryCode);
}
