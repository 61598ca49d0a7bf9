namespace LateInnings;

/// <summary>Keeps the text of its label in the player's language.</summary>
public class LocalizedText : Component
{
    public string key = "";
    public Label? text;

    public void SetKey(string key) { }

    public void SetText(Label text) { }
}
