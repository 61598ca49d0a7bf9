namespace LateInnings;

/// <summary>The result of a match in the survival arena.</summary>
public class Ui_SurvivalResult : UIWindow
{
    public void SetScore(Mode.MatchResultTypes matchResultType, int myScore, int opponentScore) { }

    public void SetMatchingResult(StadiumBaseData? stadium, BattleUserDto? opponent, int stadiumIndex) { }

    public void SetMatchingResultWinner() { }

    public void SetMatchingResultDraw() { }

    public void WaitingOpponent(bool creator) { }

    public void MatchingComplete() { }

    public void RetryPhotonConnect(string text) { }

    public void RematchStart() { }

    public void OnClickExitButton() { }

    public void ShowVictoryExitButton() { }
}
