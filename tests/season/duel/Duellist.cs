/*
 * Plays one side of a match against another process over the relay and notes where the two
 * disagree. Play sets up the match, lets Meet bring both seats into one room, and then steps in
 * time with the other side until the game is over or takes too long. The fielding side sends its
 * State before each pitch, and the batting side compares it with its own. Differences, log
 * warnings and a bad end all become faults in the DuelResult.
 */
namespace LateInnings.Season;

/// <summary>What one side saw of a match. Plays and corrections are those in which it fielded.</summary>
internal sealed record DuelResult(int Number, bool IsBadLine, List<string> Faults)
{
    public int Mine { get; set; }

    public int Other { get; set; }

    public int Pitches { get; set; }

    public int Plays { get; set; }

    public int Corrections { get; set; }

    public int Returns { get; set; }

    /// <summary>Waits for the other side that ran out. The match goes on after each.</summary>
    public int Waits { get; set; }
}

/// <summary>One side of a match between two processes.</summary>
internal sealed class Duellist(DuelOrder order, int number)
{
    /// <summary>A code that the game doesn't know: the side in the field tells how the match stands before each pitch.</summary>
    private const byte StateCode = 201;

    /// <summary>
    /// Both are in steps: at 60 a second, 216,000 steps are an hour and 720 are 12 seconds.
    /// </summary>
    private const int LongestMatch = 60 * 60 * 60, WayOut = 12 * 60;

    /// <summary>
    /// Every third match has a bad line: numbers 2, 5, 8 and so on.
    /// </summary>
    private readonly DuelResult result = new(number, number % 3 == 2, []);
    private BallPlayManager match = null!;
    private Pace pace = null!;
    private Trace trace = null!;
    /// <summary>
    /// What held on the step before, so that Watch counts a change once and not on each step that
    /// it lasts.
    /// </summary>
    private bool wasInField, wasClockRunning, wasInFlow;

    private static Relay Relay => MainManager.Photon.Relay;

    /// <summary>
    /// Both processes must build the same text from their own view. The score therefore goes by
    /// offence and defence, since each side keeps its own runs at index 0.
    /// </summary>
    private string State => $"inning {match.nInningCount} {(match.bTopInning ? "top" : "bottom")}, " +
        $"count {match.nBallCount}-{match.nStrikeCount}-{match.nOutCount}, " +
        $"score {match.nGameScore[match.offenseIndex]}:{match.nGameScore[match.defenseIndex]}, " +
        "runners " +
        string.Join(' ', match.field.DescribeRunners().Orders.Select((who, at) => match.field.run.bOnBase[at] ? $"{who}" : "-")) +
        $", batter {match.batter.curLineupCount} {match.batter.pBatter.curCard?.cardDataIndex}";

    public DuelResult Play()
    {
        // Listening starts before the match is built, so trouble during the setup is a fault too;
        // Hear copes with trace and match still being null.
        Log.Writer = Hear;
        var plan = order.Plan with { Number = number, IsByTouch = number % 2 == 1 };
        var live = new LiveMatch(plan, Meet);
        match = live.Manager;
        // The seats take turns with the bad line: match 2 gives it to seat 1, match 5 to seat 2,
        // match 8 to seat 1 again.
        var line = new BadLine(order, plan.Seed, result.IsBadLine && order.Seat == 1 + (number / 3 % 2));
        trace = new Trace(match, $"{number}.{order.Seat}");
        Relay.Received.Add(trace.Hear);
        // Compare reads the match through State, so it is added only after match is set.
        Relay.Received.Add(Compare);
        var end = Clock.StepNumber + LongestMatch;
        while (!match.bGameOver && Clock.StepNumber < end)
        {
            line.Step();
            pace.AwaitOther();
            live.Step();
            Watch();
        }

        // The score and faults are taken before the way out, which only gives the other side time
        // to finish.
        Close();
        trace.Close();
        for (var step = 0; step < WayOut && pace.AwaitOther(); step++)
        {
            match.bResultReceive = true; // no server answers here
            World.Current.Step();
        }

        line.Mend();
        MainManager.Photon.PhotonDisconnect();
        return result;
    }

    /// <summary>Both have drawn the same two teams; the second seat takes the other one.</summary>
    private void Meet()
    {
        var (messenger, rooms, name) = (pvpmanager.Instance, MainManager.Photon, $"{number + 1}");
        if (order.Seat == 2)
        {
            (messenger.myUserInfo, messenger.oppUserInfo, Mode.bHomeTeam) =
                (messenger.oppUserInfo, messenger.myUserInfo, !Mode.bHomeTeam);
            // From here on the two sides need different luck, so the second seat seeds its source
            // anew: match 3 gives 4294967292.
            MyMath.Source.Seed((uint)~number);
        }

        rooms.SetFriendGameRoomName(name);
        Relay.Connect(order.Relay, 0, "duel");
        Pace.Await(() => Relay.IsReady);
        if (order.Seat == 1)
            rooms.TryCreateGameRoom(Mode.CurrentStadium, 0);
        else
            Pace.Await(() => Relay.Room != null, () => rooms.JoinGameRoom(name));
        // Neither side goes on until exactly one other is in the room.
        Pace.Await(() => Relay.Room is { Others: [_] });
        Mode.bPvpModeOrvane = true;
        pace = new Pace(Relay, result.IsBadLine);
    }

    private void Watch()
    {
        var isInField = match.playState == PlayState.PLAY_FIELDING_VIEW;
        var isClockRunning = match.eventProcess == EventProcessType.PitchTimer;
        result.Plays += isInField && !wasInField && !match.bMyTurn ? 1 : 0;
        result.Returns += wasInFlow && !match.bReconnectFlow && !match.bMyWait ? 1 : 0;
        // Sent once, on the step when the pitch clock starts, and only by the side in the field.
        if (isClockRunning && !wasClockRunning && !match.bMyTurn)
            Relay.Send(StateCode, State);
        (wasInField, wasClockRunning, wasInFlow) = (isInField, isClockRunning, match.bReconnectFlow);
        trace.Step();
    }

    private void Compare(RelayEvent message)
    {
        // While a side is coming back its state may lag behind, so such messages are neither
        // compared nor counted as pitches.
        if (message.Code != StateCode || match.bReconnectFlow || Mode.bPvpFieldDisconnect)
            return;
        result.Pitches++;
        if (!State.Equals(message.Value))
            result.Faults.Add($"at bat: {State}; in the field: {message.Value}");
    }

    private void Close()
    {
        (result.Mine, result.Other, result.Corrections) = (match.nGameScore[0], match.nGameScore[1], match.Corrections);
        // A match that ran out of steps is stuck. One that ended with the mode switched off was
        // finished without the other side.
        if (!match.bGameOver)
            result.Faults.Add($"seat {order.Seat} is stuck: {match.playState}, {match.eventProcess}, {match.pitcher.pState}");
        else if (!Mode.bPvpModeOrvane)
            result.Faults.Add($"seat {order.Seat} didn't play it out against the other: {Mode.MatchResultType}");
    }

    private void Hear(string line)
    {
        trace?.Note(line);
        var isTrouble = line.StartsWith("warning", StringComparison.Ordinal)
            || line.StartsWith("error", StringComparison.Ordinal);
        // Waiting in vain is counted and isn't a fault, even in a warning. Lost messages to the
        // hub and trouble after the end are passed over.
        if (line.Contains("waited in vain"))
            result.Waits++;
        else if (isTrouble && !line.Contains("did not reach the hub") && match is not { bGameOver: true })
            result.Faults.Add($"seat {order.Seat}, step {Clock.StepNumber}: {line}");
    }
}
