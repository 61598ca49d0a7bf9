/*
 * Watches one play step by step, then adds it to a side's tally and checks that runners, runs and
 * outs still balance. A Situation taken before the play goes into the constructor of Play, which
 * fixes the kind of play and what was meant. Follow has to run on the steps of the play, since it
 * keeps flags that may be gone by the end. AddTo and FindFault read what it gathered, so they
 * belong after the last Follow.
 */
namespace LateInnings.Season;

/// <summary>How many were out, who stood on base, and the runs so far.</summary>
internal readonly record struct Situation(int Outs, int Men, int Runs, bool IsFirstTaken)
{
    /// <summary>One in ten who come to the plate then hit into a double play.</summary>
    public bool AllowsDoublePlay => IsFirstTaken && Outs < 2;

    public static Situation Of(BallPlayManager match)
    {
        var (run, men) = (match.field.run, 0);
        // The batter's own runner is left out: a man on first and the batter running make 1, not
        // 2. FindFault adds the batter back with its + 1.
        foreach (var runner in run.Active)
            men += runner.runnerIndex == run.nHitterRunnerIndex ? 0 : 1;
        // Runs are those of both teams together, so the difference after a play is right whoever
        // bats.
        return new(match.nOutCount, men, match.nGameScore.Sum(), run.checkBaseOnRunner(0));
    }
}

internal enum PlayKind { Hit, Walk, Steal, PickOff, WildPitch }

/// <summary>One play of the field view, from the bat or the pitcher's throw to the way back to the plate.</summary>
internal sealed class Play
{
    private readonly Situation before;
    private readonly Intention meant;
    private readonly int errorsBefore;
    /// <summary>
    /// Runners whose out was judged already, so that a call which stays set is judged once per
    /// play.
    /// </summary>
    private readonly HashSet<Runner> putOut = [];
    private int lastOuts;
    private bool isFair, isGrounder, isFly, isHomeRun, isAtFence, isError;
    private float launch, metres;
    private string? strayOut;

    public Play(BallPlayManager match, Situation before)
    {
        var run = match.field.run;
        // If several flags are set, the first in this order wins; a play with none of them counts
        // as a hit.
        Kind = run.bRunnerWalk ? PlayKind.Walk : run.bPickOff ? PlayKind.PickOff : run.bStealBase ? PlayKind.Steal
            : run.bWildPitchRunning ? PlayKind.WildPitch : PlayKind.Hit;
        this.before = before;
        lastOuts = before.Outs;
        (meant, errorsBefore) = (Intentions.Of(match), match.nErrorCount.Sum());
    }

    /// <summary>Units of the field in a metre: from home to first base it is 27.43 m.</summary>
    public static float Metre
    {
        get
        {
            var park = BallPlayManager.Park;
            // Index 3 is home and 0 is first base. If they lie 548.6 units apart, a metre is 20
            // units.
            return MyMath.getDistance(park.getBasePosX(0), park.getBasePosX(3), park.getBaseOriginY(0),
                park.getBaseOriginY(3)) / 27.43f;
        }
    }

    private PlayKind Kind { get; }

    /// <summary>
    /// Outs of this play alone: 1 before it and 3 at its end give 2.
    /// </summary>
    private int Outs => lastOuts - before.Outs;

    public void Follow(BallPlayManager match)
    {
        var (field, ball) = (match.field, match.field.ball);
        // Once true, these stay true, so a flag seen on a single step still counts in AddTo.
        isFair |= ball.bFairBall || ball.bHomeRunCall;
        isGrounder |= field.bGrounderAvailble;
        isFly |= field.flyCatchAvaiableCount > 0;
        (isHomeRun, isAtFence) = (isHomeRun || ball.bHomeRunCall, isAtFence || (ball.bFenceCol && !ball.bBound));
        isError |= match.nErrorCount.Sum() > errorsBefore;
        // Both are read again on each step until the distance is no longer 0, and kept from then
        // on.
        if (metres == 0)
            (launch, metres) = (ball.firstAngleZ, ball.firstBoundDistance / Metre);
        // The ball is looked for on the very step that the count rises, as it may be elsewhere a
        // step later. The first finding is kept.
        if (match.nOutCount > lastOuts)
            strayOut ??= FindStrayOut(field);
        // The highest count is kept, so a reset to 0 for the next half doesn't undo the outs of
        // this play.
        lastOuts = Math.Max(lastOuts, match.nOutCount);
    }

    public void AddTo(Tally side)
    {
        // Two outs in one play still count as one here. A walk has no case below and leaves the
        // tally as it is.
        var (safe, isOut) = (Outs > 0 ? 0 : 1, Outs > 0 ? 1 : 0);
        switch (Kind)
        {
            // A ball that was never fair and put nobody out adds nothing, while a foul caught for
            // an out does count.
            case PlayKind.Hit when isFair || Outs > 0:
                AddHit(side, isOut);
                break;
            case PlayKind.Steal:
                side[Count.Steals] += safe;
                side[Count.StealsOut] += isOut;
                break;
            case PlayKind.PickOff:
                side[Count.PickOffs] += safe;
                side[Count.PickOffsOut] += isOut;
                break;
            case PlayKind.WildPitch:
                side[Count.WildPitches]++;
                break;
        }
    }

    /// <summary>What can't be so between two plays; null when everybody is where he should be.</summary>
    public string? FindFault(BallPlayManager match)
    {
        var run = match.field.run;
        // This comes before the return below, so that a stray out is told even if it ended the
        // inning or the match.
        if (strayOut is not null)
            return strayOut;
        if (match.bGameOver || Mode.MatchResultType != Mode.MatchResultTypes.Normal || match.bGoodByeHitCall ||
            match.nOutCount >= 3 || match.eventProcess is EventProcessType.ChangeInning or EventProcessType.GameResult)
            return null;
        // Places 0 to 2 are the bases and 3 is home; a runner at home isn't counted among those
        // left on base.
        var men = new int[4];
        foreach (var runner in run.Active)
        {
            if (runner.currentPos is < 0 or > 3)
                return "a runner is nowhere";
            men[runner.currentPos]++;
        }

        for (var index = 0; index < 3; index++)
        {
            if (men[index] > 1)
                return $"two runners stand on base {index + 1}";
            if (run.bOnBase[index] != (men[index] == 1))
                return $"base {index + 1} is {(run.bOnBase[index] ? "taken by nobody" : "free with a runner on it")}";
        }

        // The men before and the batter must each be on base, home or out. With one man on, a
        // single that scores him gives 1 runner + 1 run + 0 outs = 2, which is 1 + 1.
        var (after, runs) = (men[0] + men[1] + men[2], match.nGameScore.Sum() - before.Runs);
        return Kind == PlayKind.Hit && isFair && after + runs + Outs != before.Men + 1
            ? $"{before.Men} runners and a batter became {after} runners, {runs} runs and {Outs} outs"
            : null;
    }

    /// <summary>An out at a base while somebody holds the ball far from it. Only a collision at home needs no ball.</summary>
    private string? FindStrayOut(Field field)
    {
        const float Far = 10;
        var park = BallPlayManager.Park;
        // Add stands last because it changes the set: it notes a runner only once he is called
        // out, and answers false if he was noted before.
        foreach (var runner in field.run.runner.Where(runner => runner != null && runner.bGroundOutCall && putOut.Add(runner)))
        {
            if (field.ball.step != BallStep.BALL_THROW_CATCH || (runner.destPos == 3 && field.run.homeShobu == HomeShobu._RUSH))
                continue;
            var holder = field.fielder[field.nCarrierIndex];
            var (x, y) = (park.getBasePosX(runner.destPos), park.getBaseOriginY(runner.destPos));
            if (MyMath.getDistance(holder.posX, x, holder.posY, y) > Far * Metre)
                return "a runner is out at a base where the ball isn't";
        }

        return null;
    }

    private void AddHit(Tally side, int isOut)
    {
        side[Count.InPlay]++;
        side[Count.Appearances]++;
        // A ball that was both a grounder and a fly on different steps counts as a grounder.
        var (kind, outs) = isGrounder ? (Count.Grounders, Count.GrounderOuts) : isFly ? (Count.Flies, Count.FlyOuts)
            : (Count.OutOfReach, Count.OutOfReachOuts);
        side[kind]++;
        side[outs] += isOut;
        side[Count.DoublePlayChances] += before.AllowsDoublePlay ? 1 : 0;
        side[Count.DoublePlays] += Outs > 1 ? 1 : 0;
        // Meant and CameTrue each start a row of counters with one place per intention, so the
        // intention's value is the offset.
        side[Count.Meant + (int)meant]++;
        side[Count.CameTrue + (int)meant] += meant.CameTrue(Outs > 0, isHomeRun, isError) ? 1 : 0;
        AddFlight(side, 1 - isOut);
    }

    private void AddFlight(Tally side, int isSafe)
    {
        const int LongHomeRun = 160;
        side[Count.PopUps] += launch > 50 ? 1 : 0;
        // A home run ends here, so it is neither a fence ball nor a middle fly, though it may be a
        // pop-up. Its metres are cut to whole ones: 130.7 adds 130.
        if (isHomeRun)
        {
            side[Count.HomeRunMetres] += (int)metres;
            side[Count.LongHomeRuns] += metres > LongHomeRun ? 1 : 0;
            return;
        }

        side[Count.FenceBalls] += isAtFence ? 1 : 0;
        if (launch is >= 25 and <= 50)
        {
            side[Count.MiddleFlies]++;
            side[Count.MiddleFlyHits] += isSafe;
        }
    }
}
