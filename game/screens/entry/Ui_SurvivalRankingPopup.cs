namespace LateInnings;

/// <summary>How the player moved in the ranking since he last looked.</summary>
public class Ui_SurvivalRankingPopup : UIPopup
{
    public static bool IsEscapable() => true;

    public void NextPage(UltimateArenaRankingEntry[]? entries) { }
}
