/*
 * Turns the state of the match into records, or into plain values for small notices, and hands
 * them to the relay. Send sends a record once. SendThrice fixes the text and sends the same one
 * again twice, while Repeat calls a method that reads a reserved field afresh. SendBatterReady
 * empties some of those fields, which silences repeats still to come.
 */
using System.Globalization;

namespace LateInnings;

// What both players send, and the ways in which anything is sent.
public partial class pvpmanager
{
    /// <summary>
    /// Looked up at each use, so a relay that has been exchanged is picked up by the next message.
    /// </summary>
    private static Relay Wire => MainManager.Photon.Relay;

    /// <summary>Tells the other who this player is. The numbers are drawn anew each time.</summary>
    public void SendInitInfo()
    {
        var random = RandomSource.Looks;
        (stadiumIndex[0], pitcherIndex[0], batterOrder[0]) = (random.Range(1, 7), random.Range(0, 5), random.Range(0, 6));
        // Slot 0 is filled before sending, so this machine keeps the numbers it tells; TakeContact
        // puts the other's into slot 1.
        Send(CONTACT_INFO, new PvpUserInfo
        {
            UserName = UserID[0],
            stadiumIndex = stadiumIndex[0],
            pitcherIndex = pitcherIndex[0],
            batterOrder = batterOrder[0],
        });
    }

    public void SendGameReadyInfo(int lineupCount) =>
        Send(GAME_READY, new PvpGameReadySync { lineUp = lineupCount, selectedInning = SelectedInning });

    public void SendBatterReady(BallPlayManager m)
    {
        // Steals, pickoff and batting of the play before are forgotten, or a late repeat would
        // send them into the new one.
        Array.Clear(reservedStealInfo);
        (reservedPickoffInfo, reservedBattingInfo) = (null, null);
        var (onBase, orders) = m.field.DescribeRunners();
        // Index 0 of nGameScore is this player. At 3 to 5 for the other, a home player sends
        // homeScore 3 and awayScore 5, a guest homeScore 5 and awayScore 3.
        var (park, teams, home) = (BallPlayManager.Park, BallPlayManager.Teams, m.bMyHome ? 0 : 1);
        // The orders are named as the receiver sees them: the own lineup count, 0, goes out as
        // otherOrder.
        Send(BATTER_READY, new PvpBattingReadyInfo
        {
            bOnBase = onBase,
            onBaseRunnerOrder = orders,
            bGameOver = m.bGameOver,
            homeScore = m.nGameScore[home],
            awayScore = m.nGameScore[1 - home],
            ballCount = m.nBallCount,
            strikeCount = m.nStrikeCount,
            outCount = m.nOutCount,
            bTopInning = m.bTopInning,
            otherOrder = teams.GetLineupCount(0),
            myOrder = teams.GetLineupCount(1),
            windSpeed = park.GetWindSpeed(),
            windDir = park.wind_direction,
            density = park.density_coef,
        });
    }

    /// <summary>The match as it stands, for a player who is back. Orders are -1 for empty bases.</summary>
    public void SendReconnectionAllowInfo(BallPlayManager m, int batterOrder, int first, int second, int third) =>
        Send(RECONNECTION_ALLOW_INFO, new PvpBatterSync_Diconnect
        {
            bMyTurn = !m.bMyTurn,
            nInning = m.nInningCount,
            bTopInning = m.bTopInning,
            nBall = m.nBallCount,
            nStrike = m.nStrikeCount,
            nOut = m.IsHalfOver ? 3 : m.nOutCount,
            nMyScore = m.nGameScore[1] + (m.bMyTurn ? 0 : Math.Max(m.field.getAddScore, 0)),
            nOppScore = m.nGameScore[0],
            batterOrder = batterOrder,
            firstRunnerOrder = first,
            secondRunnerOrder = second,
            thirdRunnerOrder = third,
        });

    /// <summary>
    /// Sent as an int, since GetEmojiInfo passes over any other content.
    /// </summary>
    public void SendEmojiInfo(int index) => Wire.Send(EMOJI_INFO, index);
    public void SendIBBInfo() => Wire.Send(IBB_INFO, "ibb");
    public void SendDisconnectionHappen() => Wire.Send(DISCONNECT_INFO, "disconnect");
    public void SendAskAgainInfo(int againInfoType) => Wire.Send(ASK_AGAIN_INFO, againInfoType);
    public void SendRecieveInfo(int recieveType) => Wire.Send(RECIEVE_INFO, recieveType);
    public void SendDisconnectionState() => Wire.Send(DISCONNECT_STATE_INFO, "disconnectState");
    public void SendChangeInningInfo() => Wire.Send(CHANGE_INNING_INFO, "chageinning");
    public void SendFinishGameInfo() => Wire.Send(FINISHGAME_INFO, "finishgame");
    public void SendOppAbandonInfo() => Wire.Send(OPP_ABANDON_INFO, "abandon");
    public void SendOppFieldbonusInfo() => Wire.Send(OPP_FIELDBONUS_INFO, "fieldbonus");
    public void SendReconnectionInfo() => Wire.Send(RECONNECTION_INFO, "reconnection");
    public void SendPvpInvalidInfo() => Wire.Send(PVP_INVALID, "invalide");

    public void SendBattingviewSync()
    {
        // Its code is only reserved.
    }

    /// <summary>
    /// Waits before each copy, so with a delay of 0.25 they leave after 0.25 and 0.5. The caller
    /// has to send the first itself.
    /// </summary>
    public IEnumerator<Wait> sendAgainProcess(byte code, string text, float delay)
    {
        for (var copy = 0; copy < 2; copy++)
        {
            yield return Wait.Seconds(delay);
            Wire.Send(code, text);
        }
    }

    /// <summary>Sends a record, if there is one.</summary>
    private static void Send(byte code, IPvpRecord? record)
    {
        // Repeats rely on this test: once their reserved field is null, they send nothing.
        if (record != null)
            Wire.Send(code, JsonUtils.Serialize(record));
    }

    /// <summary>
    /// The invariant culture keeps the digits and the minus sign free of the device's language.
    /// </summary>
    private static void SendAsText(byte code, int number) => Wire.Send(code, number.ToString(CultureInfo.InvariantCulture));

    /// <summary>Sends a record three times, and gives up the copies of the one before.</summary>
    private void SendThrice(byte code, IPvpRecord record, float delay, ref Routine? copies)
    {
        var text = JsonUtils.Serialize(record);
        Wire.Send(code, text);
        // Without this, a copy of the older record could arrive after the newer one and undo it.
        // Each kind of record has its own routine, so it stops only its own copies.
        copies?.Stop();
        copies = Run(sendAgainProcess(code, text, delay));
    }

    /// <summary>Each repeat sends what is pending by then.</summary>
    private void Repeat(Action again, int times, float delay)
    {
        // All are set going at once: 3 times with a delay of 1 means after 1, 2 and 3. Nothing
        // here calls them off, so those of an earlier call still fire.
        for (var time = 1; time <= times; time++)
            After(time * delay, again);
    }
}
