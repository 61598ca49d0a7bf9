namespace LateInnings;

/// <summary>The rules of an event game.</summary>
public class UI_EventGameInfoPopup : UIPopup
{
    /// <summary>For each game a picture of what scores.</summary>
    public List<Node> sketch = [];
    public Label EventGameRuleDescText = null!;
    public ScrollView DescScroll = null!;

    public override void Open()
    {
        base.Open();
        DescScroll.Place = new(0, 1);
    }

    public void SetRuleInfoPopup(int eventGame)
    {
        for (var i = 0; i < sketch.Count; i++)
            sketch[i].IsOn = i + 1 == eventGame;
        EventGameRuleDescText.Text = MainManager.Localization.GetUILocalizedValue($"EventGame.Rule.Info.{eventGame}");
    }
}
