/*
 * Turns events of the match into text for two listeners. SendGameLog has LogLine build an English
 * sentence and posts it to the server together with the room, the stadium and both players. The
 * analytics methods instead join raw values with slashes, so there the place of a value is its
 * only label. Texts read the match state as it stands at the moment of the call, so an event has
 * to be logged before that state moves on.
 */
using System.Globalization;

namespace baseballplay;

// What the game server and the analytics hear of the match.
public partial class BallPlayManager
{
    private const string Relay = "relay";

    /// <summary>Posts one line about the match. Nobody waits for it.</summary>
    public void SendGameLog(BaseballPlayLog code, string detail)
    {
        // Friend matches, and modes that checkNormalMode turns down, leave no record on the
        // server.
        if (Mode.bFriendMatch || !checkNormalMode())
            return;
        var room = MainManager.Photon;
        MainManager.Network.REQ_BattleRecord(
            room.CurrentRoomName, Mode.CurrentStadium, Mode.bPvpModeOrvane ? 1 : 0, MainManager.MyInfo.GetUserID(),
            room.OppoentID, LogLine(code, detail));
    }

    /// <summary>
    /// The kind of opponent goes into the event name and the circumstances into its single
    /// parameter.
    /// </summary>
    public void SendNetLoseState() => MainManager.Platform.FirebaseLogEventParameter(
        Mode.bPvpModeOrvane ? "NetworkLose_PVP" : "NetworkLose_BOT", ["Info"], [getNetLoseInfo()]);

    public string getNetLoseInfo() => Slashed(strMyTeam, Mode.CurrentStadium, getScoreGab(0));

    public void SendPitchState()
    {
        // Reports stop after 20 battles. A count of 5 falls under U5, 6 and 12 under U12, 13 and
        // 20 under U20.
        if (stadiumBattleCount > 20)
            return;
        var stage = stadiumBattleCount switch { < 6 => "U5", < 13 => "U12", _ => "U20" };
        MainManager.Platform.FirebaseLogEventParameter(
            "PitchState_" + stage, ["PitchState"], [Slashed(fTotalPitchTry, fTotalPitchMiss, fTotalPitchTimeOver)]);
    }

    public void SendHittingState() { } // swings are reported with the state of the game only

    /// <summary>
    /// Whoever reads this splits it by position, so the order must stay. The two flags are 0 for
    /// the top half and 0 while the player bats. With 3 misses in 12 swings the seventh value is
    /// 25.
    /// </summary>
    public string getGameState() => Slashed(
        getScoreGab(0), Mode.CurrentStadium, nInningCount, nOutCount, bTopInning ? 0 : 1, bMyTurn ? 0 : 1,
        PerCent(fTotalSwingMiss, fTotalSwingTry), PerCent(fTotalPitchMiss, fTotalPitchTry));

    /// <summary>
    /// The suffix is added after formatting, because a "t" inside the pattern would be read as a
    /// format letter.
    /// </summary>
    private static string UtcNow => Clock.Utc.ToString("yyyy-MM-dd-HH-mm-ss", CultureInfo.InvariantCulture) + "(utc)";

    /// <summary>
    /// The invariant culture keeps a decimal point from becoming a comma on some devices. A null
    /// part turns into an empty field, so the values after it keep their places.
    /// </summary>
    private static string Slashed(params object[] parts) =>
        string.Join('/', parts.Select(part => Convert.ToString(part, CultureInfo.InvariantCulture)));

    /// <summary>
    /// Multiplying first matters, since 1 / 3 in integers is 0 while 1 * 100 / 3 gives 33. Before
    /// the first try the result is 0 instead of a division by zero.
    /// </summary>
    private static int PerCent(int part, int whole) => whole == 0 ? 0 : part * 100 / whole;

    private string LogLine(BaseballPlayLog code, string detail)
    {
        var my = strMyTeam + "(PLAYER)";
        var opponent = strCPUTeam + "(OPPONENT)";
        // The names are read for every code, so batter and pitcher must exist even for a line that
        // names neither. Their cards may still be null, which leaves the name empty.
        var batterName = batter.pBatter?.m_strName_En.ToUpperInvariant();
        var pitcherName = pitcher.pPitcher?.m_strName_En.ToUpperInvariant();
        // Index 0 of the score is the player, 1 the opponent. InningChange names the side that
        // bMyTurn says is batting, so log it before the turn switches. Only the hit and out lines
        // use the detail, and an unlisted code yields an empty text.
        return code switch
        {
            BaseballPlayLog.BasicInfo => "start game",
            BaseballPlayLog.MyScore => $"{my} gets {Number(nGameScore[0])}(th) score",
            BaseballPlayLog.OppScore => $"{opponent} gets {Number(nGameScore[1])}(th) score",
            BaseballPlayLog.MyHit => $"{my}'s hitter({batterName}) goes on base by HIT or BB ({detail})",
            BaseballPlayLog.OppHit => $"{opponent}'s hitter({batterName}) goes on base by HIT or BB ({detail})",
            BaseballPlayLog.MyOut => $"{my}'s hitter({batterName}) is OUT ({detail})",
            BaseballPlayLog.OppOut => $"{opponent}'s hitter({batterName}) is OUT ({detail})",
            BaseballPlayLog.MyPitcher => $"{my}'s pitcher({pitcherName}) is on the MOUND",
            BaseballPlayLog.OppPitcher => $"{opponent}'s pitcher({pitcherName}) is on the MOUND",
            BaseballPlayLog.GoToHome => $"{my} goes to the HOME SCREEN {UtcNow}",
            BaseballPlayLog.BackToGame => $"{my} is back to the GAME {UtcNow}",
            BaseballPlayLog.InningChange => (bMyTurn ? strMyTeam : strCPUTeam) + " ends inning and changes offense/defense",
            BaseballPlayLog.BattleEnd => $"{my} finishes game score by {Number(nGameScore[0])} to {Number(nGameScore[1])}",
            BaseballPlayLog.AbandonGame => $"{my} abandons the game score by {Number(nGameScore[0])} to {Number(nGameScore[1])}",
            BaseballPlayLog.PvpToBot => $"{my} encounters a network issue and turns to the bot game",
            BaseballPlayLog.BotTimeOut => $"{my} encounters time out issue and lose the game",
            BaseballPlayLog.PvpNetworkWin => $"{my} encounters opponent's network issue and win the game",
            BaseballPlayLog.PvpNetworkLose => $"{my} encounters a network issue and lose the game",
            BaseballPlayLog.PvpNetworkWin_OppNotInGame =>
                $"{opponent} does not reach to the game (abusing issue) and (PLAYER) win the game",
            BaseballPlayLog.UnexpectedEnd => $"{my} encounters an unexpected game end",
            BaseballPlayLog.PvpPhotonMyDisconnect => $"{my} is disconnected from {Relay} server on pvp play",
            BaseballPlayLog.PvpPhotonOppDisconnect => $"{opponent} is disconnected from {Relay} server on pvp play",
            BaseballPlayLog.PvpPhotonMyReconnect => $"{my} reconnects to {Relay} server on pvp play",
            BaseballPlayLog.PvpPhotonOppReconnect => $"{opponent} reconnects to {Relay} server on pvp play",
            _ => "",
        };
    }

    private static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);
}
