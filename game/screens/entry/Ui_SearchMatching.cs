namespace LateInnings;

/// <summary>Looks for an opponent for a stadium.</summary>
public class Ui_SearchMatching : UIWindow
{
    public static bool IsEscapable() => true;

    public void CreateRoom(string roomName) { }

    public void BotMatchingComplete() { }

    /// <summary>The room is registered; who joined it tells the other who he is.</summary>
    public void WaitingOpponent(bool creator) { }

    public void SetFixedStadiuimInfo(int stadium) { }

    public void SetFixedMyBattleProfile(BattleUserDto profile) { }

    public void SetFixedOpponentProfile(BattleUserDto profile) { }

    public void MatchingComplete() { }

    /// <summary>The search failed: begins anew or ends, by what the text says.</summary>
    public void RetryPhotonConnect(string text) { }

    public void StartBattle() { }

    public void LeftRoom() { }

    public void LeftLobby() { }

    public void ConnectCloseErrorPopup() { }
}
