namespace LateInnings;

/// <summary>Tells from the top how far a mission is.</summary>
public class Ui_TopAlarmPopup : UIPopup
{
    public Label? AramTitleText;
    public ProgressBar? ValueSlider;

    public void SetAlarm(string titleKey, int current, int max) { }

    public void StartTopAlarm() { }

    public void SetAlarmPrefab(string titleKey, int current, int max) { }
}
