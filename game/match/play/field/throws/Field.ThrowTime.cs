/*
 * Estimates in seconds how soon a throw can reach a base, and sets that against the runner heading
 * there. ThrowingTime picks a case from the state of the play (relay, throw in flight, ball held
 * or loose), and getThrowingTotalTime adds delays and errors to it. The recheck methods compare
 * bare flight time with a shortened runner time. Distances to bases go through DistanceToBase,
 * which takes y in field units. ThrowingTime also stores its choice in throwFielder, so asking for
 * a time can change the field's state.
 */
namespace LateInnings;

// How long the ball needs to a base, and whether it beats a runner.
public partial class Field
{
    private const float LookAhead = 0.02f;

    public float getThrowingTotalTime(int nextBase)
    {
        var time = ThrowingTime(nextBase);
        if (ball.bFenceCol)
            time += FieldParm.FENCE_DELAY;
        if (bCrushDelay)
            time += 0.5f;
        // The factor is drawn anew on each call, so during an error two calls for the same base
        // can differ. The condition on bOutofInfield covers both Drop and Tunnel.
        return errorType switch
        {
            FieldParm.ErrorType.Drop or FieldParm.ErrorType.Tunnel when bOutofInfield => time * MyMath.GetRand(1.2f, 1.5f),
            FieldParm.ErrorType.Fumble when !bOutofInfield => time * MyMath.GetRand(0.5f, 0.8f),
            _ => time,
        };
    }

    /// <summary>The same as it will be after a while: the fielder and the ball go on towards each other.</summary>
    public float getThrowingTotalTime_afterTime(int nextBase, float afterTime)
    {
        var worker = fielder[of_groundCatchFielder >= 0 ? of_groundCatchFielder : getCloseFielderIndexAfterTime(afterTime)];
        var (x, y, ballX, ballY) = (worker.posX, worker.posY, ball.nBallX, ball.nBallY);
        var time = 0f;
        var isCaught = false;
        // Steps until the two are within 200 units or the time is used up; fielder and ball must
        // move in the same step for the meeting point to be right.
        while (!isCaught && time <= afterTime)
        {
            x += worker.dX * LookAhead;
            y += worker.dY * LookAhead;
            ballX += ball.nBallDX * 0.7f * LookAhead;
            ballY += ball.nBallDY * 0.7f * LookAhead;
            time += LookAhead;
            isCaught = MyMath.getDistance(x, ballX, y, ballY) < 200;
        }

        var delay = worker.THROW_DELAY + worker.getCatchingDelay(false);
        // After a catch, the time since then is already spent: with afterTime 1, a catch at 0.4, a
        // delay of 0.8 and a weighted throw of 1.8, the result is 0.8 + 1.8 - 0.6 = 2.0. Without a
        // catch, the run still needed is added instead.
        return isCaught
            ? delay + (DistanceToBase(x, y, nextBase) / worker.THROW_SPEED * 1.2f) - (afterTime - time)
            : delay + (DistanceToBase(ballX, ballY, nextBase) / worker.THROW_SPEED * 1.2f) +
                (MyMath.getDistance(x, ballX, y, ballY) / worker.FIELDER_SPEED);
    }

    /// <summary>
    /// Gives 0 when no runner is heading for the base, so 0 does not mean that one has arrived.
    /// </summary>
    public float checkRunnerRemainTime(int baseIndex) =>
        run.getDestMovingRunner(baseIndex) is { } runner ? RunnerTime(runner, baseIndex) * 0.8f : 0;

    /// <summary>Seconds of a throw that slows down on its way; one that never gets there counts as its delay alone.</summary>
    public float getTimeLeftforThrow(int target, float posX, float posY, float delay, float speed)
    {
        // Solves distance = speed * t - 75 * t * t for the earlier t. Speed 600 over 900 units
        // leaves 90000 here, root 300, so (600 - 300) / 150 = 2 seconds. Below zero the root would
        // be NaN.
        var inside = (speed * speed) - (300 * DistanceToBase(posX, posY, target));
        return inside < 0 ? delay : ((speed - MathF.Sqrt(inside)) / 150) + delay;
    }

    public int getCloseFielderIndex()
    {
        // Until the ball has bounced, fielders are measured against the place of its first bounce,
        // not against the ball in the air.
        var (x, y) = ball.bBound ? (ball.nBallX, ball.nBallY) : (ball.nFirstBoundX, ball.nFirstBoundY);
        return FindNearest(player => MyMath.getDistance(player.posX, x, player.posY, y));
    }

    public int getCloseFielderIndexAfterTime(float afterTime)
    {
        var x = ball.nBallX + (ball.nBallDX * afterTime * 0.7f);
        var y = ball.nBallY + (ball.nBallDY * afterTime * 0.7f);
        return FindNearest(player =>
        {
            var (ownX, ownY) = (player.posX + (player.dX * afterTime), player.posY + (player.dY * afterTime));
            // An infielder whom the ball has passed counts as 500 units farther off, so that a
            // player behind him is preferred.
            return MyMath.getDistance(ownX, x, ownY, y) + (player.posIndex <= LastInfielder && y > ownY ? 500 : 0);
        });
    }

    public bool checkRecheckOutPossible(int posIndex, int baseIndex)
    {
        var index = run.getRunnerDestIndex(baseIndex);
        // A runner at speed 0 away from the base has an infinite time, so the throw counts as
        // early enough.
        return index >= 0 && ThrowTime(posIndex, baseIndex) < RunnerTime(run.runner[index], baseIndex) * 0.8f;
    }

    public float checkRecheckOutPossibleTimeGab(int posIndex, int baseIndex) =>
        run.getDestMovingRunner(baseIndex) is { } runner
            ? (RunnerTime(runner, baseIndex) * 0.8f) - ThrowTime(posIndex, baseIndex)
            : 0;

    /// <summary>A runner goes on: whoever holds the ball thinks again.</summary>
    public void setRecheckThrow(int nextBase)
    {
        if (bOverRunHappen || nTargetIndex < 0)
            return;
        // Noted even if nobody is told below: the holder rethinks only when nextBase lies beyond
        // the present target.
        nRecheckTarget = nTargetIndex;
        if (nTargetIndex >= nextBase || ball.step is not (BallStep.BALL_CATCH or BallStep.BALL_CARRY))
            return;
        var holder = nCatchIndex >= 0 ? nCatchIndex : nCarrierIndex;
        if (holder >= 0)
            fielder[holder].setRecheckThrow(nextBase);
    }

    /// <summary>
    /// getDistance takes both x values first, then both y values. The base's y must be the Origin
    /// one, as screen y is shortened.
    /// </summary>
    private static float DistanceToBase(float x, float y, int baseIndex) =>
        MyMath.getDistance(x, Park.getBasePosX(baseIndex), y, Park.getBaseOriginY(baseIndex));

    private static float DistanceToBase(Fielder player, int baseIndex) => DistanceToBase(player.posX, player.posY, baseIndex);

    private static float RunnerTime(Runner runner, int baseIndex) =>
        DistanceToBase(runner.posX, runner.posY, baseIndex) / runner.curSpeed;

    private float ThrowTime(int posIndex, int baseIndex) =>
        DistanceToBase(fielder[posIndex], baseIndex) / fielder[posIndex].THROW_SPEED;

    /// <summary>The first of those for whom the distance is shortest.</summary>
    private int FindNearest(Func<Fielder, float> distance)
    {
        // Index 0 is the answer if no distance compares as smaller, and on a tie the lower index
        // stays.
        var (nearest, best) = (0, float.MaxValue);
        for (var index = 0; index < fielder.Length; index++)
        {
            var far = distance(fielder[index]);
            if (far < best)
                (nearest, best) = (index, far);
        }

        return nearest;
    }

    private float ThrowingTime(int nextBase)
    {
        // Tested before bThrowing, because a relay needs both legs, ball to relay man and relay
        // man to base, at his speed.
        if (bRelaying && nRelayFielderIndex >= 0)
        {
            var relay = fielder[nRelayFielderIndex];
            var way = MyMath.getDistance(ball.nBallX, relay.posX, ball.nBallY, relay.posY) + DistanceToBase(relay, nextBase);
            return (way / relay.THROW_SPEED) + FieldParm.RELAY_DELAY;
        }

        if (bThrowing)
            return DistanceToBase(ball.nBallX, ball.nBallY, nextBase) / fielder[Math.Max(nThrowIndex, 0)].THROW_SPEED;

        var isLoose = ball.step == BallStep.BALL_HIT;
        // A loose ball goes to the closest fielder even if nThrowIndex is set.
        throwFielder = isLoose || nThrowIndex < 0 ? getCloseFielderIndex() : nThrowIndex;
        var worker = fielder[throwFielder];
        var catching = worker.getCatchingDelay(false);
        if (!isLoose)
            return worker.THROW_DELAY + (0.7f * catching) + ThrowTime(throwFielder, nextBase);
        // Measured from the ball, where the throw will start. With 1.5 for the throw and 0.5 for
        // the run, a fielder in _CATCHING needs 2.0 besides his delays, any other 1.8 + 1.0 = 2.8.
        var throwPart = DistanceToBase(ball.nBallX, ball.nBallY, nextBase) / worker.THROW_SPEED;
        var runPart = MyMath.getDistance(worker.posX, ball.nBallX, worker.posY, ball.nBallY) / worker.FIELDER_SPEED;
        return worker.THROW_DELAY + catching +
            (worker.actState == FielderAction._CATCHING ? throwPart + runPart : (1.2f * throwPart) + (2 * runPart));
    }
}
