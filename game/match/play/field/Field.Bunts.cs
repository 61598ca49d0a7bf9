/*
 * Gives a bunted ball its power and angles and moves the fielders in for it. HitBunt runs
 * setBuntVector before setBuntShift, because the shift depends on the buntFielder that the vector
 * chose. A BuntMaster gets a sure success with values from FieldParm; other bunts get random
 * values that depend on their planned result and on how the ball was hit.
 */
namespace LateInnings;

// Bunted balls, and the fielders who come in for them.
public partial class Field
{
    /// <summary>How much harder a bunt for a hit is, so that it rolls past the pitcher: nobody outruns his throw.</summary>
    private const float PastPitcher = 2.5f;

    /// <summary>A master bunts for a hit.</summary>
    private bool IsMasterHit =>
        manager.afterHitBattterSkill == SkillIndex.BuntMaster && batter.buntType == SimulBuntType.DRAG;

    public void setBuntVector()
    {
        if (manager.afterHitBattterSkill == SkillIndex.BuntMaster)
            HitMasterBunt();
        else
            HitPlainBunt();
        // Keeps the ball out of the bands between 13 and 22 degrees on both sides by moving it to
        // the nearer edge: 15 becomes 13, 18 becomes 22, -15 becomes -13.
        ball.angle = ball.angle switch
        {
            >= 13 and < 17 => 13,
            >= 17 and < 22 => 22,
            > -17 and <= -13 => -13,
            > -22 and <= -17 => -22,
            _ => ball.angle,
        };
        // This has to come before the choice of the fielder, since a foul angle of 50 or more on
        // either side gives the ball to index 1.
        if (batter.buntType == SimulBuntType.SQUEEZE && batter.bSqueezeFoul)
            SendFoul();
        // 30 degrees goes to fielder 4 on the third base side, -30 to 2, and what lies between -29
        // and 27 to 0. From 45 outwards it is the catcher's, index 1.
        batter.buntFielder = ball.angle is >= 45 or < -45 ? 1 : ball.angle >= 27 ? 4 : ball.angle <= -29 ? 2 : 0;
        ball.angle = Util.DecimalRound(ball.angle, 2);
    }

    public void setBuntShift()
    {
        // Against a drag bunt the defence isn't warned: 3 moves in, the corners only with the
        // DashThrow skill, and the others stay.
        if (batter.buntType == SimulBuntType.DRAG)
        {
            ComeIn(3, 200, -200);
            foreach (var corner in (ReadOnlySpan<int>)[4, 2])
            {
                if (fielder[corner].skillResult(SkillIndex.DashThrow) > 0)
                    ComeIn(corner, 0, 0);
            }

            return;
        }

        for (var index = 0; index <= 5; index++)
            ComeIn(index, 0, 0);
        // ComeIn sets a position and doesn't add to the last one, so this second call replaces
        // what the loop gave that fielder.
        if (batter.buntFielder == 4)
            ComeIn(5, -250, -250);
        else if (batter.buntFielder is >= 0 and <= 2)
            ComeIn(3, 200, -200);
    }

    private void HitBunt()
    {
        bBuntFielding = true;
        setBuntVector();
        setBuntShift();
    }

    private void JudgeBunt()
    {
        // A fielder's choice counts as success too. On a failure buntSuccess keeps its earlier
        // value.
        bBuntSuccess = batter.buntResult is SpecificBuntType.SAC_SUCCESS or SpecificBuntType.SAC_FIELDER_CHOICE or
            SpecificBuntType.SQUEEZ_SUCCESS or SpecificBuntType.SQUEEZ_FIELDER_CHOICE or SpecificBuntType.DRAG_SUCCESS;
        if (bBuntSuccess)
            batter.buntSuccess = batter.buntType;
    }

    /// <summary>His bunts always succeed, which the other player's machine has to hear, too.</summary>
    private void HitMasterBunt()
    {
        batter.buntResult = batter.buntType switch
        {
            SimulBuntType.DRAG => SpecificBuntType.DRAG_SUCCESS,
            SimulBuntType.SQUEEZE => SpecificBuntType.SQUEEZ_SUCCESS,
            _ => SpecificBuntType.SAC_SUCCESS,
        };
        JudgeBunt();
        // Without this, setBuntVector could still turn a master's squeeze into a foul.
        batter.bSqueezeFoul = false;
        // A bunt for a hit aims at 4 whatever the plan. The others use the limits of
        // setBuntVector, but on the planned angle, as ball.angle isn't set yet.
        var target = IsMasterHit || batter.buntAdjustAngle >= 27 ? 4 : batter.buntAdjustAngle <= -29 ? 2 : 0;
        ballPower = FieldParm.GetBuntPower(batter.buntType, true, target, false);
        ball.angleZ = FieldParm.GetBuntAngleZ(batter.buntType, true, target, false);
        ball.angle = FieldParm.GetBuntAngleX(batter.buntType, true, target, false, false);
        if (IsMasterHit)
            ballPower += PastPitcher;
    }

    private void HitPlainBunt()
    {
        JudgeBunt();
        ballPower = MyMath.GetRand(10, 13);
        ball.angleZ = MyMath.GetRand(-30, -10);
        ball.angle = batter.buntAdjustAngle + MyMath.GetRand(-4f, 4f);
        switch (batter.buntHitType)
        {
            case BuntHitType.Up or BuntHitType.Down:
                ball.angle = MyMath.GetRand(150, 170) * (MyMath.Half() ? -1 : 1);
                break;
            case BuntHitType.Right:
                ball.angle = MyMath.GetRand(-90, -45);
                break;
            case BuntHitType.Left:
                ball.angle = MyMath.GetRand(45, 90);
                break;
            default:
                // A bunt meant to fail leaves 3 harder and within a narrower range of vertical
                // angles. This needs JudgeBunt to have run first.
                if (bBuntSuccess)
                    break;
                ballPower += 3;
                ball.angleZ = MyMath.GetRand(-15, -10);
                break;
        }
    }

    private void SendFoul()
    {
        var side = ball.angle > 0 ? 1 : -1;
        // A ball already wide of 25 degrees goes foul at 50 to 75 on its side; a straighter one
        // goes backwards at 120 to 160.
        ball.angle = side * (MathF.Abs(ball.angle) > 25 ? MyMath.GetRand(50f, 75f) : MyMath.GetRand(120f, 160f));
    }

    private void ComeIn(int index, float x, float y)
    {
        fielder[index].posX = Park.getBuntPosX(index, false) + x;
        fielder[index].posY = FieldParm.OriginY(Park.getBuntPosY(index, false)) + y;
    }
}
