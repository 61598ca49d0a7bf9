namespace LateInnings;

/// <summary>Tells on the loading screen how the match will begin. Friends and event games have no such rules.</summary>
public class Ui_StadiumLoading : Component
{
    public Node rules = null!;
    public Label stadiumName = null!;
    public StartSituation situation = null!;

    protected override void Created()
    {
        var stadium = Mode.gameMode == Mode.GameMode.NormalGame && !Mode.bFriendMatch
            ? MainManager.Database.LoadStadiumBaseData(MainManager.Network.BattleStadiumIndex)
            : null;

        // Two who chose different innings meet halfway, and don't know yet where that is.
        var isChosen = stadium is { IsActiveSelectInning: not 0 };
        rules.IsOn = stadium != null && !(isChosen && Mode.bPvpModeOrvane);
        if (stadium == null)
            return;
        DeckTexts.Show(stadiumName, stadium.NameId);
        if (isChosen)
            situation.ShowChoice(stadium);
        else
            situation.Show(stadium);
    }
}
