namespace LateInnings;

/// <summary>The rules of an event game.</summary>
public class UI_EventGameInfoPopup : UIPopup
{
    public Label EventGameRuleDescText = null!;
    public ScrollView DescScroll = null!;

    public override void Open()
    {
        base.Open();
        DescScroll.Place = new(0, 1);
    }

    public void SetRuleInfoPopup(int eventGame) =>
        EventGameRuleDescText.Text = MainManager.Localization.GetUILocalizedValue($"EventGame.Rule.Info.{eventGame}");
}
