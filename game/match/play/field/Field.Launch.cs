/*
 * Turns a contact into a ball in flight. setHitVector decides the hit here or, in a PvP game while
 * manager.bMyTurn is off, takes over the received one, and Launch then makes a start position and
 * speeds of it. The shared state is ballPower, ball.angleZ and ball.angle: for a full swing the
 * Hit methods set them, then setAdjustHitType, setPowerLimit and setBatEffect change them in that
 * order. Launch reads them, so it has to come last.
 */
namespace LateInnings;

// A contact becomes a ball in flight.
public partial class Field
{
    public void setHitVector(bool bBunt)
    {
        var isDecidedHere = !Mode.bPvpModeOrvane || manager.bMyTurn;
        if (!isDecidedHere)
            TakeReceivedHit();
        else if (bBunt)
            HitBunt();
        else
            HitBall();
        if (isDecidedHere)
        {
            // A received hit skips both steps, as the hit is sent after they have run; a second
            // bonus would give the two players different balls.
            setPowerLimit();
            setBatEffect();
        }

        Launch();
        if (Mode.bPvpModeOrvane && isDecidedHere)
            pvpmanager.Instance.SendBattingInfo(this);
    }

    /// <summary>Sends the ball off from the plate, with the power and angles that it has now.</summary>
    public void Launch()
    {
        // Both players have the final angle, so gravity has to go by it.
        ball.setNormalGraivty(ball.angleZ);
        // Kept apart from the angles in flight: OpenHit places the umpires and the background by
        // firstAngle.
        ball.firstAngleZ = ball.angleZ;
        ball.firstAngle = ball.angle;
        // The factor turns degrees into radians, and the cosine leaves the part of the speed along
        // the ground: at 60 degrees that is half of it, at 0 all.
        firstBallSpeed = ball.speed = ballPower * FBall._BALLSPEED_COEF * MathF.Cos(ball.angleZ * 0.017453292f);
        (ball.nBallX, ball.nBallY, ball.nBallZ) = (homeX, homeY, FieldParm.BALL_INIT_HEIGHT);
        ball.state = BallState.BALL_FLYING;
        ball.setVelocity();
        ball.setVelocityZ(ballPower);
        ball.getFirstBound2();
    }

    public float getBallPower() => Util.DecimalRound(batter.getBatterBasicPower(), 2);

    public float getBallAngle() => Util.DecimalRound(batter.getAngleZ(), 2);

    /// <summary>After three fouls a batter finds the field.</summary>
    public float getBallDirection()
    {
        var direction = batter.getBatterBasicDirection();
        // From the third foul on, a direction wider than 40 is drawn again on its own side: -55
        // becomes something from -40 to 0. An exact zero becomes 0.01.
        if (curBatterFoulNum > 2 && MathF.Abs(direction) > 40)
            direction = direction > 0 ? MyMath.GetRand(0f, 40f) : MyMath.GetRand(-40f, 0f);
        return Util.DecimalRound(direction == 0 ? 0.01f : direction, 2);
    }

    /// <summary>Balls of the tutorials, which have to land where the lesson needs them.</summary>
    public void guideBattingVector()
    {
        if (Mode.tutoMode == Mode.Tutorial.GuideMatch)
            HitGuidedBall();
        else if (Mode.tutoMode == Mode.Tutorial.ControlGuide && manager.bMyTurn)
            HitLessonBall();
        else
            HitOwnBall();
        setAdjustHitType();
    }

    /// <summary>No ball is hit so weakly that nothing comes of it.</summary>
    public void setAdjustHitType()
    {
        // The lift comes before the power floor, because the floor depends on the angle. A ball at
        // 5 degrees with power 13 would pass, but lifted to 33 it needs 15 and gets 15 to 18.
        if (!Mode.bPvpModeOrvane && pitcher.userControlValue == UserControlValue.Miss &&
            Mode.pnr_botType == Mode.PNR_BotType.PNR_USER_BOT && !manager.bMyTurn && ball.angleZ < 10)
            ball.angleZ = MyMath.GetRand(10f, 40f);
        if (ball.angleZ < 30 && ballPower < 12)
            ballPower = MyMath.GetRand(12f, 14f);
        else if (ball.angleZ >= 30 && ballPower < 15)
            ballPower = MyMath.GetRand(15f, 18f);
    }

    public void setPowerLimit()
    {
        if (ball.angleZ < -40)
            ballPower = MathF.Min(ballPower, 30);
        else if (ball.angleZ >= 55 && ballPower < 20)
            fielder[0].FIELD_DELAY = fielder[1].FIELD_DELAY = fielder[2].FIELD_DELAY = fielder[4].FIELD_DELAY = 0.05f;
    }

    public void setBatEffect()
    {
        // Added after setPowerLimit, so a bonus isn't held to the cap of 30 there. The pull and
        // opposite bonuses go by ball.angle, which must be set by now.
        ballPower += manager.addExitVelocity();
        ballPower += manager.addPullHit(ball.angle);
        ballPower += manager.addOppositeHit(ball.angle);
        ball.angleZ += manager.addLaunchAngle(ball.angleZ);
    }

    private void HitBall()
    {
        bBuntFielding = false;
        if (Mode.guideBatting)
        {
            guideBattingVector();
            return;
        }

        HitOwnBall();
        if (!Mode.bPvpModeOrvane)
            Steer();
        // Comes after Steer, so that the power floor holds for whatever the checks there leave.
        setAdjustHitType();
        manager.setAfterHitBatterSkill();
    }

    private void HitOwnBall()
    {
        ballPower = getBallPower();
        ball.angleZ = getBallAngle();
        ball.angle = getBallDirection();
    }

    private void Steer()
    {
        manager.checkGameFlow_Pre_JJState();
        if (manager.bGameFlowCurrentOn)
        {
            manager.checkGameFlowJJState();
            return;
        }

        manager.checkJJState();
        manager.checkRJState();
    }

    private void HitGuidedBall()
    {
        // Just the side of the batter's own direction is kept; a direction of exactly 0 has become
        // 0.01 and counts as positive.
        var side = getBallDirection() > 0 ? 1 : -1;
        if (manager.bMyTurn)
        {
            ballPower = 34;
            ball.angleZ = MyMath.GetRand(15, 20);
            ball.angle = side * MyMath.GetRand(8f, 15f);
            return;
        }

        var isLastOut = manager is { nInningCount: 9, nOutCount: 1 };
        ballPower = isLastOut ? 22.5f : MyMath.GetRand(28, 30);
        ball.angleZ = isLastOut ? MyMath.GetRand(50, 55) : MyMath.GetRand(-5, 3);
        ball.angle = 15 * side;
    }

    /// <summary>
    /// From the third lesson ball on, the batter's adjustment picks the side: beyond 1.4 either way
    /// gives a fixed 17, a smaller one at most 5. An adjustment of 0 goes to the negative side.
    /// </summary>
    private void HitLessonBall()
    {
        (ballPower, ball.angleZ, ball.angle) = manager.tutoBatterNumber switch
        {
            0 => (33, 20, MyMath.GetRand(-8f, 8f)),
            1 => (40, MyMath.GetRand(35, 45), MyMath.GetRand(-12f, 12f)),
            _ => (50, MyMath.GetRand(28, 32), batter.battingDirectionAdjust switch
            {
                > 1.4f => 17,
                < -1.4f => -17,
                > 0 => MyMath.GetRand(0.2f, 5f),
                _ => -MyMath.GetRand(0.2f, 5f),
            }),
        };
    }

    private void TakeReceivedHit()
    {
        // Has to come first, since the bunt flag and the bunt result are read from manager below.
        manager.setPvpBattingInfo();
        bBuntFielding = manager.Pvp_bBunt;
        if (!bBuntFielding)
        {
            manager.setAfterHitBatterSkill_PVP();
            return;
        }

        batter.buntResult = manager.Pvp_BuntResult;
        JudgeBunt();
        setBuntShift();
    }
}
