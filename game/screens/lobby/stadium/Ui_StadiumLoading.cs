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
        rules.IsOn = stadium != null;
        if (stadium == null)
            return;
        DeckTexts.Show(stadiumName, stadium.NameId);
        if (stadium.IsActiveSelectInning != 0)
            situation.ShowChoice(stadium);
        else
            situation.Show(stadium);
    }
}
