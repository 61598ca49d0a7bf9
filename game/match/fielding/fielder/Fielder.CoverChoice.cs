/*
 * Gives the pitcher, the catcher and the infielders their first task once the flags for who can
 * field the ball are set. getBackupPos picks the method for his position, and that ends in a base
 * cover, a try for the ball, a relay run or no new order. The choices read flags of the other
 * fielders and of the field, and setBaseCover changes the field's flags, so the order in which
 * fielders are asked can change who goes where.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// Who covers what, chosen as soon as it is known who fields the ball.
public partial class Fielder
{
    /// <summary>
    /// CoverCorner uses this when no grounder can be fielded and IsBusyWithGrounder when one can.
    /// This one also counts a deep chase and a try for a fly, but not bGrounderAvail.
    /// </summary>
    private bool IsEngagedOnFly => bFlyCatchAvail || bDeepFlyChase || bGrounderTry || bFlyCatchTry || bJumpingCatchAvail;

    private bool IsBusyWithGrounder => bGrounderAvail || bGrounderTry || bFlyCatchAvail || bJumpingCatchAvail;

    /// <summary>
    /// An infield fly and a likely home run count as low too, which keeps CoverMiddle from sending
    /// anyone to the relay for them.
    /// </summary>
    private bool IsLowBall => Ball.firstAngleZ <= 20 || this.field.infieldFlyOut || Ball.bHomeRunGuess;

    /// <summary>
    /// Outfielders match no case and get no order here.
    /// </summary>
    public void getBackupPos()
    {
        var runners = Runners.getRunnerOnGround();
        switch (posIndex)
        {
            case _PITCHER:
                pitcherCover(Manager.nOutCount, runners);
                break;
            case _CATCHER:
                catcherCover(Manager.nOutCount, runners);
                break;
            case _FIRSTBASEMAN:
                firstCover(Manager.nOutCount, runners);
                break;
            case _SECONDBASEMAN:
                secondCover(Manager.nOutCount, runners);
                break;
            case _THIRDBASEMAN:
                thirdCover(Manager.nOutCount, runners);
                break;
            case _SHORTSTOP:
                shortCover(Manager.nOutCount, runners);
                break;
        }
    }

    /// <summary>Covers first base when the first baseman goes for the ball.</summary>
    public void pitcherCover(int outCount, int runner)
    {
        // Positive angles lie towards third base. From the limit on, the ball is too far from
        // first base for him to be needed there.
        if (field.bFoulFlyOut || Ball.bHomeRunGuess || field.flyCatchFielder == _CATCHER ||
            field.groundCatchFielder == _CATCHER || Ball.firstAngle >= FieldingMechanism.FIRSTBASE_COVER_LIMIT_ANGLE)
            return;
        var first = field.fielder[_FIRSTBASEMAN];
        // If the pitcher has the grounder himself, the second baseman takes first base in his
        // place.
        if (first.bGrounderAvail || first.bGrounderTry || first.bJumpingCatchAvail)
            (bGrounderAvail ? field.fielder[_SECONDBASEMAN] : this).setBaseCover(FieldParm.FIRSTBASE_INDEX);
    }

    /// <summary>Goes for a weak bunt or a pop-up; otherwise the plate is his.</summary>
    public void catcherCover(int outCount, int runner)
    {
        // Here he leaves without any order, not even for the plate.
        if (Ball.firstAngleZ > 60 || field.firstBallSpeed < FieldingMechanism.CATCHER_FIELDING_BALLSPEED)
            return;
        // With a runner on third base he doesn't leave the plate for a bunt.
        if (field.batter.bBunt && field.ballPower < 6.5f && !Runners.bOnBase[FieldParm.THIRDBASE_INDEX])
        {
            setFieldingReady();
            bGrounderTry = true;
            curTime = 0;
        }
        else if ((runner != 0 && Manager.nOutCount != 2) || field.bGrounderAvailble || !bFlyCatchAvail)
        {
            // He gets no cover order only if he can catch the fly, no grounder can be fielded, and
            // the bases are empty or two are out.
            setBaseCover(FieldParm.HOMEBASE_INDEX);
        }
    }

    /// <summary>
    /// The spot of his try lies further right than he stands, so the ball passes between him and
    /// the line. For third base the comparison is turned round.
    /// </summary>
    public void firstCover(int outCount, int runner) =>
        CoverCorner(FieldParm.FIRSTBASE_INDEX, isBeside: posX < tryDstX);

    public void secondCover(int outCount, int runner)
    {
        // On a bunt the first baseman may have left his base, so the second baseman takes it if
        // that man fields the ball or nobody holds it or runs there.
        if (field.bBuntFielding && !bGrounderAvail && (field.batter.buntFielder == _FIRSTBASEMAN ||
            (!field.bBaseCoverd[FieldParm.FIRSTBASE_INDEX] && !field.bBaseCovering[FieldParm.FIRSTBASE_INDEX])))
            setBaseCover(FieldParm.FIRSTBASE_INDEX);
        else if (!field.bGrounderAvailble)
            CoverMiddle(isOwnSide: Ball.angle >= 180);
        else if (IsFreeForSecond(NextAction._NEXT_FIRSTBASE_BACKUP))
            CoverSecondAsSecondBaseman();
    }

    public void thirdCover(int outCount, int runner)
    {
        // With a grounder in reach and nobody on base he gets no order from here.
        if (!field.bGrounderAvailble || runner != 0)
            CoverCorner(FieldParm.THIRDBASE_INDEX, isBeside: posX > tryDstX);
    }

    public void shortCover(int outCount, int runner)
    {
        if (field.bBuntFielding && field.batter.buntFielder == _THIRDBASEMAN)
        {
            setBaseCover(FieldParm.THIRDBASE_INDEX);
        }
        else if (!field.bGrounderAvailble)
        {
            // Takes the angles below 180 and secondCover those from 180 on, so for one ball
            // exactly one of the two has it on his own side.
            CoverMiddle(isOwnSide: Ball.angle < 180);
        }
        else if (IsFreeForSecond(NextAction._NEXT_SECONDBASE_COVER))
        {
            // If one of the fielders numbered up to the second baseman has the grounder, the
            // shortstop takes second base even when somebody is on the way there. Otherwise he
            // goes only if nobody is.
            var isForOthers = Array.Exists(field.fielder, player => player.posIndex <= _SECONDBASEMAN && player.bGrounderAvail);
            if (isForOthers || !field.bBaseCovering[FieldParm.SECONDBASE_INDEX])
                setBaseCover(FieldParm.SECONDBASE_INDEX);
        }
    }

    /// <summary>Holds his base, or runs for a low ball between him and the line.</summary>
    private void CoverCorner(int baseIndex, bool isBeside)
    {
        if (field.bGrounderAvailble ? IsBusyWithGrounder : IsEngagedOnFly)
            return;
        // Only a ball under 10 degrees that no one can field draws him off his base, and he passes
        // half of the remaining time to the try.
        if (!field.bGrounderAvailble && Ball.firstAngleZ < 10 && isBeside)
            Run(setGrounderTry(grounderRemainTime * 0.5f));
        else
            setBaseCover(baseIndex);
    }

    /// <summary>Of a ball through the infield one middle infielder takes the relay, the other one second base.</summary>
    private void CoverMiddle(bool isOwnSide)
    {
        if (IsEngagedOnFly)
            return;
        if (!isOwnSide)
            setBaseCover(FieldParm.SECONDBASE_INDEX);
        else if (IsLowBall)
            Run(setGrounderTry(grounderRemainTime * 0.3f));
        else
            GoToRelay();
    }

    /// <summary>
    /// Not a mere question: while he still tries for the ball, it also stores what he does
    /// afterwards. A grounder try takes precedence over a fly try.
    /// </summary>
    private bool IsFreeForSecond(NextAction afterTry)
    {
        if (bGrounderTry)
            nextMove = afterTry;
        else if (bFlyCatchTry)
            nextMove = NextAction._RELAY_POSITION;
        return !bGrounderAvail && !bGrounderTry && !bFlyCatchTry;
    }

    private void CoverSecondAsSecondBaseman()
    {
        var (third, shortstop) = (field.fielder[_THIRDBASEMAN], field.fielder[_SHORTSTOP]);
        // With first base empty there is no force at second, so he only notes a late cover, which
        // CoverSecondOrRelay looks at later.
        if (!third.bGrounderAvail && shortstop.bGrounderAvail && !Runners.bOnBase[FieldParm.FIRSTBASE_INDEX])
            bSecondDelayCover = true;
        else if (third.bGrounderAvail || shortstop.bGrounderAvail || !field.bBaseCovering[FieldParm.SECONDBASE_INDEX])
            setBaseCover(FieldParm.SECONDBASE_INDEX);
    }
}
