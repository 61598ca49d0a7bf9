/*
 * Takes the score, the outcome and the steps of a rematch, for matches against an opponent and
 * against a friend. The bodies are empty, so a call changes nothing in the window and no order
 * among the calls matters here.
 */
namespace LateInnings;

/// <summary>Who won, what it brought, and whether the two play again.</summary>
public class Ui_MatchingResult : UIWindow
{
    public void SetScore(Mode.MatchResultTypes matchResultType, int myScore, int opponentScore) { }

    /// <summary>
    /// Stadium and opponent may both be null.
    /// </summary>
    public void SetMatchingResult(StadiumBaseData? stadium, BattleUserDto? opponent, int stadiumIndex) { }

    public void SetMatchingResultWinner() { }

    public void SetMatchingResultDraw() { }

    public void WaitingOpponent(bool creator) { }

    public void MatchingComplete() { }

    public void RetryPhotonConnect(string text) { }

    public void RematchStart() { }

    public void OnClickExitButton() { }

    public void ShowVictoryExitButton() { }

    public void SetMatchingResultFriend(bool win) { }

    public void SetMatchingResultFriendDraw() { }

    public void SetRematchAble(bool able) { }

    /// <summary>
    /// The rematch state may be null here, as in the three callbacks that follow.
    /// </summary>
    public void CallBackRegistRematch(RematchStateDto? state) { }

    public void CallBackReplyRematch(RematchStateDto? state) { }

    public void CallBackGetStateRematch(RematchStateDto? state) { }

    public void CallBackGetOpponentStateRematch(RematchStateDto? state) { }
}
