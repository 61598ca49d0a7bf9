namespace LateInnings;

/// <summary>Tells on the loading screen how the match will begin. Friends and event games have no such rules.</summary>
public class Ui_StadiumLoading : Component
{
    public StartSituation situation = null!;

    protected override void Created()
    {
        var stadium = Mode.gameMode == Mode.GameMode.NormalGame && !Mode.bFriendMatch
            ? MainManager.Database.LoadStadiumBaseData(MainManager.Network.BattleStadiumIndex)
            : null;
        situation.Node.IsOn = stadium != null;
        if (stadium is { IsActiveSelectInning: not 0 })
            situation.ShowChoice(stadium);
        else if (stadium != null)
            situation.Show(stadium);
    }
}
