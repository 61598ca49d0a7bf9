namespace LateInnings;

/// <summary>
/// Shows the text of a key, in the player's language, on a label: that of its own object unless another is given.
/// </summary>
public class LocalizedText : Component
{
    public string key = "";
    public Label? text;

    public void SetKey(string key)
    {
        this.key = key;
        Show();
    }

    public void SetText(Label text) => this.text = text;

    protected override void FirstStep()
    {
        text ??= Get<Label>();
        var font = text?.Font;
        Show();
        if (text != null && GameConfig.GetRegistLanguage() == GameDefine.eLanguage.English)
            text.Font = font;
    }

    private void Show()
    {
        if (text != null && key != "")
            text.Text = MainManager.Localization.GetUILocalizedValue(key, text);
    }
}
