/*
 * Settles matters that concern several fielders at once: who relays, who chases the ball, who
 * stops once it is caught, and what is reset or recounted for the whole team. The methods are
 * separate entry points that scan the fielder array and pass orders to single fielders. Choices of
 * the nearest man go through a distance function in which float.MaxValue rules a fielder out.
 */
namespace LateInnings;

// What the nine have to agree on.
public partial class Field
{
    public bool checkRelayNeeded() => getRelayPositionIndex() == -1;

    /// <summary>
    /// The search starts at FirstBaseman and spans four entries, so the pitcher, the catcher and
    /// the outfielders are not considered; −1 means that nobody is relaying yet.
    /// </summary>
    public int getRelayPositionIndex() =>
        Array.FindIndex(fielder, FirstBaseman, 4, player => player.bRelayPositioning || player.bRelayStart);

    /// <summary>
    /// 5 is taken when he is free and either 3 is covering a base or the ball went to the positive
    /// side. If both are covering, the answer is still 3.
    /// </summary>
    public int getRelayIndex() =>
        !fielder[5].bBaseCovering && (fielder[3].bBaseCovering || ball.firstAngle > 0) ? 5 : 3;

    public void setRelayOffsetMove(float x, float y)
    {
        for (var index = FirstBaseman; index <= LastInfielder; index++)
        {
            if (fielder[index].bRelayStart)
                fielder[index].setBackupPosition(fielder[index].posX + x, fielder[index].posY + y, false);
        }
    }

    public void setCatched(int myIndex)
    {
        for (var index = 0; index < fielder.Length; index++)
        {
            // Fielders in any other state keep what they are doing, such as covering a base.
            if (index == myIndex || fielder[index].actState != FielderAction._FIELDING)
                continue;
            // The third baseman is the exception: he goes to his base if it is open instead of
            // stopping where he is.
            if (index == 4 && !bBaseCoverd[FieldParm.THIRDBASE_INDEX])
                fielder[index].setBaseCover(FieldParm.THIRDBASE_INDEX);
            else
                fielder[index].setStop(false);
        }
    }

    /// <summary>A ball that dies in front of the plate is the catcher's if he is nearest.</summary>
    public void checkCatcherFielding(float ballSpeed)
    {
        // These tests come before the flag is set, so calls made while the ball is still at 100 or
        // faster do not use up the single check.
        if (bCatcherFieldChecked || !earlygrounder || fielder[Catcher].bGrounderAvail || ballSpeed >= 100 || ball.bBallCatched)
            return;
        bCatcherFieldChecked = true;
        var way = DistanceToBall(Catcher);
        // A tie goes against the catcher: he must be strictly nearer than the pitcher, the first
        // baseman and 4.
        if (way >= DistanceToBall(0) || way >= DistanceToBall(FirstBaseman) || way >= DistanceToBall(4))
            return;
        fielder[Catcher].setBallChase(false);
        // The catcher leaves the plate, so the pitcher takes it.
        fielder[0].setBaseCover(FieldParm.HOMEBASE_INDEX);
        if (!fielder[FirstBaseman].bBaseCovering)
            fielder[FirstBaseman].setBaseCover(FieldParm.FIRSTBASE_INDEX);
    }

    public void checkNearFielderActive()
    {
        if (!ball.bHomeRunCall)
        {
            fielder[FindNearest(player => player.actState is FielderAction._COLLISION or FielderAction._ERROR_PANIC
                ? float.MaxValue
                : DistanceToBall(player.posIndex))].setBallChase(false);
        }
    }

    /// <summary>
    /// The current fielder, anyone in a collision and, on request, the outfielders get the largest
    /// distance and so lose to any other man.
    /// </summary>
    public int getCloseFielderIndexError(int curFielder, bool bOnlyInfield, float px, float py) => FindNearest(player =>
        player.posIndex == curFielder || player.actState == FielderAction._COLLISION ||
        (bOnlyInfield && player.posIndex > LastInfielder)
            ? float.MaxValue
            : MyMath.getDistance(player.posX, px, player.posY, py));

    public void checkFlyCatchCount()
    {
        flyCatchAvaiableCount = normalflyCatchCount = 0;
        bInfieldFlyCameraAngle = bHomerunStealTry = false;
        foreach (var player in fielder)
        {
            if (player.checkFlyCatchAvailable())
                flyCatchAvaiableCount++;
        }
    }

    /// <summary>
    /// Stores the answer in bDeepFly as well as returning it, so a call also changes state.
    /// </summary>
    public bool checkDeepFly() => bDeepFly = fielder[6].bOverHead || fielder[7].bOverHead || fielder[8].bOverHead;

    public void noMoreJumpingCatch()
    {
        linerOutPossible = false;
        foreach (var player in fielder)
        {
            if (!player.bJumpingCatchAvail)
                continue;
            // The flag goes down before setSecondMove, so the fielder starts his next move with
            // the jump already ruled out.
            player.bJumpingCatchAvail = false;
            player.setSecondMove();
        }
    }

    public void setAfterBoundChase()
    {
        for (var index = LeftFielder; index <= RightFielder; index++)
            fielder[index].setAfterBoundChase();
    }

    public void setRunnerStop(bool bInitPos)
    {
        foreach (var runner in run.Active)
            runner.setDoNothing(bInitPos);
    }

    public void setThrowAvailabe()
    {
        foreach (var player in fielder)
            player.throwAgainState = FieldParm.ThrowAgain.Available;
    }

    public void setFielderSkill()
    {
        // Each fielder gets his own fresh random number for pickoffs along with the skill reset.
        for (var index = 0; index < fielder.Length; index++)
        {
            fielder[index].initSkillActivate();
            pitckOffVsRange[index] = MyMath.GetRand(0, 100);
        }
    }

    /// <summary>
    /// getDistance takes both x values first and then both y values.
    /// </summary>
    private float DistanceToBall(int index) =>
        MyMath.getDistance(fielder[index].posX, ball.nBallX, fielder[index].posY, ball.nBallY);
}
