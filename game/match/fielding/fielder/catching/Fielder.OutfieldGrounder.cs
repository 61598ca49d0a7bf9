using static baseballplay.CPlayer;

namespace LateInnings;

// Where an outfielder cuts off a ball that got through: somewhere on its way from home plate.
public partial class Fielder
{
    private const int MostPlaces = 10;
    private const float SamePlace = 0.002f; // seconds by which the ball's time to one place may differ between two machines

    public bool getGrounderDstPosOutFielder(float px, float py, float hx, float hy)
    {
        var isCorner = Ball.nFirstBoundY != hy && IsBetweenHimAndLine(WayX(posY));
        var drift = field.windGabX * posY / Ball.nFirstBoundY;
        if (outfielderGroundWindException(drift))
            posX += drift;
        if (((isCorner ? SearchCorner(px, py) : null) ?? MeetAtDepth(px, py)) is not { } meeting)
        {
            getGrounderReverseSlope();
            return false;
        }

        bOutfieldConerCase |= posIndex != _CENTERFIELDER;
        throwDelayRate = 0.1f;
        grounderCatchType = GrounderCatch.GROUNDERCATCH_NORMAL;
        RunToMeet(meeting.X, meeting.Y, meeting.OwnTime);
        if (isCorner && posIndex != _CENTERFIELDER && MathF.Abs(posX - dstX) > 300)
            Run(setCornerGrounder(meeting.BallTime, dstX));
        return true;
    }

    /// <summary>A fly that drops in front of him is carried aside by the wind, and he goes with it.</summary>
    public bool outfielderGroundWindException(float gab) => MathF.Abs(gab) < 200 && Ball.firstAngleZ > 10 &&
        Ball.nFirstBoundY > Park.secondY && Ball.nFirstBoundY < posY;

    /// <summary>Too late at his own depth he runs back to a deeper place.</summary>
    public void getGrounderReverseSlope()
    {
        if (bDeepFlyChase || posIndex == (Ball.firstAngle > 0 ? _RIGHTFIELDER : _LEFTFIELDER))
            return;
        var x = CrossingX(posY, Ball.nBallDX, Ball.nBallDY);
        var steepest = posIndex == _CENTERFIELDER ? 0.4f : IsBetweenHimAndLine(x) ? 0 : 1.2f;
        if (steepest == 0)
            field.fielder[_CENTERFIELDER].bGrounderAvail = false;
        var patience = Ball.firstAngleZ > 45 ? 0.8f : Ball.firstAngleZ > 25 ? 0.85f : 0.9f;
        if (TimeTo(x, posY) <= patience * BallTimeTo(x, posY))
            return;

        var depth = posY;
        var place = 0;
        do
        {
            depth += 2 * Ball.nBallDY * field.getDeltaTime();
            x = CrossingX(depth, Ball.nBallDX, Ball.nBallDY);
        }
        while (BallTimeTo(x, depth) < TimeTo(x, depth) && place++ < MostPlaces &&
            MathF.Abs(depth - posY) < steepest * MathF.Abs(x - posX));

        RunToMeet(x, depth, TimeTo(x, depth));
    }

    /// <summary>A ball in the corner may get past him: then he goes after it.</summary>
    public IEnumerator<Wait> setCornerGrounder(float delay, float dstX)
    {
        yield return Wait.Seconds(delay);
        if (Ball.step != BallStep.BALL_HIT || DistanceTo(dstX, dstY) <= 150)
            yield break;
        setBallChase(false);
        nextDashTime = 1.5f;
    }

    private void RunToMeet(float x, float y, float time)
    {
        bGrounderAvail = true;
        (dstX, dstY) = (x, y);
        remainTime = time - FIELD_DELAY;
        distanceToBall = DistanceTo(x, y);
    }

    private float BallTimeTo(float x, float y) =>
        FieldingMechanism.getTime(field.homeX, field.homeY, x, y, Ball.speed, 0);

    /// <summary>Where the line from home plate through the first bounce has this depth.</summary>
    private float WayX(float depth) => CrossingX(depth, Ball.nFirstBoundX - field.homeX, Ball.nFirstBoundY - field.homeY);

    private bool IsBetweenHimAndLine(float x) => posIndex switch
    {
        _LEFTFIELDER => x < posX,
        _RIGHTFIELDER => x > posX,
        _ => true,
    };

    /// <summary>
    /// Looks for a place from the one nearest to him on, further and further back. Left and right fielder take the first.
    /// </summary>
    private Meeting? SearchCorner(float px, float py)
    {
        if (Ball.nFirstBoundY > posY)
            return null;
        var (wayX, wayY) = (Ball.nFirstBoundX - field.homeX, Ball.nFirstBoundY - field.homeY);
        var way = MathF.Sqrt((wayX * wayX) + (wayY * wayY));
        var nearest = MathF.Abs(((posX - field.homeX) * wayX) + ((posY - field.homeY) * wayY)) / way;
        if (way > nearest && field.ballPower > 29)
            return null;

        var depth = field.homeY + (nearest * wayY / way);
        var step = MathF.Abs(posY - depth) / MostPlaces;
        var (ballTime, ownTime) = (0f, 0f);
        for (var place = 0; place < MostPlaces; place++, depth += step)
        {
            var x = WayX(depth);
            var roll = RollTo(x, depth);
            if (roll < 0)
                break;
            (ballTime, ownTime) = MeasureRoll(px, py, x, depth, roll);
            if (ownTime < ballTime || posIndex != _CENTERFIELDER)
                return new Meeting(x, depth, ballTime, ownTime);
        }

        return new Meeting(WayX(py), py, ballTime, ownTime);
    }

    private Meeting? MeetAtDepth(float px, float py)
    {
        var x = WayX(py);
        var roll = RollTo(x, py);
        if (roll < 0)
            return null;
        var (ballTime, ownTime) = MeasureRoll(px, py, x, py, roll);
        return ownTime < ballTime ? new Meeting(x, py, ballTime, ownTime) : null;
    }

    /// <summary>How far the ball has to roll to a place; below 0 when it comes down beyond.</summary>
    private float RollTo(float x, float y) =>
        MyMath.getDistance(field.homeX, x, field.homeY, y) - Ball.firstBoundDistance;

    /// <summary>Only the last place that he weighed over there was told. For those before it this side measures itself.</summary>
    private (float Ball, float Own) MeasureRoll(float px, float py, float x, float y, float roll)
    {
        var ballTime = (roll / (0.7f * Ball.speed)) + Ball.firstBoundTime;
        var ownTime = FieldingMechanism.getTime(px, py, x, y, FIELDER_SPEED, FIELD_DELAY);
        var shared = ShareTimes(ballTime, ownTime);
        return MathF.Abs(shared.Ball - ballTime) < SamePlace ? shared : (ballTime, ownTime);
    }

    /// <summary>Where he meets the ball, and when both can be there.</summary>
    private readonly record struct Meeting(float X, float Y, float BallTime, float OwnTime);
}
