namespace LateInnings;

/// <summary>Looks for an opponent in the survival arena.</summary>
public class Ui_SurvivalMatching : UIPopup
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
}
