namespace LateInnings;

/// <summary>A flag to choose.</summary>
public class UI_FlagItem : UIItem
{
    public string ItemCountryCode = "";

    public void SetFlagItem(string countryCode, Action<string>? callback) { }

    public void ViewSelectedImage(bool view) { }
}
