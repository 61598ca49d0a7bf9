/*
 * Brings a fielder back to a known state and works out his numbers for the play. initSetting stops
 * what is running, clears the motion fields, optionally puts him back at his origin, clears the
 * flags of the last play and then calls setAbility. That reads the card's ratings afresh, lets
 * skills and steering change them, and derives delays, speeds and error rate from the result. The
 * order matters throughout, because later steps read what earlier ones wrote.
 */
using static baseballplay.CPlayer;

namespace LateInnings;

// The reset before each pitch, and what his ratings make of him.
public partial class Fielder
{
    private const int NoLimit = 1000, AnyDirection = -100;

    public void initSetting(int index, bool positionInit)
    {
        StopRoutines();
        CancelCalls();
        ForgetMotion();
        setCollider(GrounderCatch.GROUNDERCATCH_NORMAL);
        // sizeRate comes from Dress, so he has to be dressed before this reset.
        Node.LocalScale = new(sizeRate);
        setRatio();
        errorMark.Node.IsOn = comicsAnim.Node.IsOn = false;
        comicsAnim.Node.LocalScale = new(1.5f, 1.5f, 1);
        // Without positionInit he keeps his place, facing, state and pose; only the motion fields
        // and play flags are cleared.
        if (positionInit)
            TakePlace(index);
        ForgetPlay();
        setAbility();
        bNoDirChange = bNoDirChange2 = false;
    }

    /// <summary>
    /// Reads the place from the park by posIndex, whereas TakePlace returns him to originX and
    /// originY.
    /// </summary>
    public void setInitPosition()
    {
        (posX, posY) = (Park.getFielderPosX(posIndex), Park.getFielderOriginY(posIndex));
        nFielderDir = FieldingMechanism._InitFielderDir[posIndex];
        nLastDir = -1;
    }

    public void setAbility()
    {
        // Ratings must be read from the card first: the skills add to these fields, and without a
        // fresh start the bonuses would pile up with each reset.
        fieldingAbil = pFielder.fieldValue;
        throwingAblil = pFielder.getThrowing();
        runningAbil = pFielder.getSpeed_fielding();
        setAbilityUpBySkill();
        // Comes after the skills because it assigns ratings outright, replacing any fielding
        // bonus, and before the rates below, which are computed from them.
        if (!Mode.bPvpModeOrvane)
            Steer();
        RateFielding();
        THROW_SPEED = ThrowSpeedAt(throwingAblil);
        // Uses the ratings as raised. An infielder throwing 450 gets 0.2 with fielding 520 but 0.4
        // with fielding 480; throwing 500 to 599 costs 0.1, and from 600 nothing.
        setInfieldOutOffset();
        THROW_WRIST = 1;
        THROW_DELAY = FieldingMechanism.getThrowDelay();
        pitcherReactSkill = SkillIndex.None;
        // The pitcher's branch excludes the other, so CompleteFinish never changes a pitcher's
        // throw.
        if (posIndex == _PITCHER)
            RatePitcher();
        else if (pFielder.skillAvailable(SkillIndex.CompleteFinish))
            THROW_ADD_SPEED =
                ThrowSpeedAt(throwingAblil + pFielder.addSkillFieldingValue(SkillIndex.CompleteFinish, 5)) / THROW_SPEED;
    }

    /// <summary>Infielders with a weak arm lose time on every out.</summary>
    public void setInfieldOutOffset() => fielder_infield_out_delay = !IsInfielder ? 0 : throwingAblil switch
    {
        < 500 => fieldingAbil >= 500 ? 0.2f : 0.4f,
        < 600 => 0.1f,
        _ => 0,
    };

    private void ForgetMotion()
    {
        bBlending = bThrowBlending = bThrowAnimFlag = noDelayAnim = bSpecialAnim = false;
        track = lastTrack = 1;
        offsetX = curOffsetX = 0;
        timeScaleRate = 1;
        nextDelayAniTime = LongestPose;
        lastStrID = "null";
        bObjectInit = true;
    }

    private void TakePlace(int index)
    {
        (actState, aStep, nextMove) = (FielderAction._STANDBY, ActionStep._NONE, NextAction._NONE);
        nFielderDir = FieldingMechanism._InitFielderDir[index];
        dashRatio = FieldingMechanism._InitDashRatio[index];
        (posX, posY) = (originX, originY);
        Pose(getHoldIndexStr(), loops: true);
        PlayFacing();
    }

    /// <summary>
    /// Runs after TakePlace, because the last assignment takes his present place as the goal to try
    /// for.
    /// </summary>
    private void ForgetPlay()
    {
        bFlyCatchAvail = bFlyCatchTry = bJumpingCatchAvail = bFlySlowMove = bFlyFastMove = bGrounderAvail = bGrounderTry = false;
        bVeryShortGrounder = bDeepFlyChase = bOverHead = bFenceReady = bRoundingReady = bDashCatched = bSideChase = false;
        bAfterBoundChaseFlag = bOutfieldConerCase = bChaseColliderCheck = bFlyballCatch = bNoCatchFlag = bDustOn = false;
        bSpecialEnable = bBaseCovering = bPositionCovering = bBaseLeave = bRelayPositioning = bRelayStart = false;
        bRunnerArrivedOnBase = bSecondMove = bSecondDelayCover = bTossTaking = bTossTaked = bThrow = bThrowAvailable = false;
        bForcedThrow = bThrowAddDelay = bThrowableChecked = bThrowErrorCoverd = bThrowErrorException = false;
        bErrorFieldingFirstCheck = bFlyCoverChase2 = false;
        // −1 means no base, since 0 passes as a valid index in standbyFrame.
        nCoveringIndex = tagState = -1;
        curTime = moveStep = stateStpe = 0;
        throwAgainState = FieldParm.ThrowAgain.Available;
        (flyballCatchType, grounderCatchType) = (FlyCatch.FLYCATCH_NORMAL, GrounderCatch.GROUNDERCATCH_NORMAL);
        throwType = throwTypeFirstBase = ThrowType._NORMAL;
        throwSpeedRate = catchDelayRate = 1;
        catchDir = AnyDirection;
        dstOffsetX = dstOffsetY = positionOffsetX = positionOffsetY = 0;
        specialThrowCatchDelayRate = NoLimit;
        throwReadyDelay = FieldingMechanism.DELAY_THROW_NORMAL;
        (tryDstX, tryDstY) = (posX, posY);
    }

    /// <summary>In a match whose outcome is steered some fielders are better than their cards.</summary>
    private void Steer()
    {
        var isSteered = Manager.inhibitorJujackOn || Manager.easybotJujackOn;
        // Infielders from first base to shortstop get 900 for both ratings, outfielders 650 for
        // running and 750 for fielding. Throwing keeps its value.
        if (posIndex is >= _FIRSTBASEMAN and <= _SHORTSTOP && (isSteered || Manager.fieldJujack is
            BallPlayManager.JJ_FieldingJujack.InfiledDiving or BallPlayManager.JJ_FieldingJujack.InfieldJumping))
            fieldingAbil = runningAbil = 900;
        else if (IsOutfielder && (isSteered || Manager.fieldJujack == BallPlayManager.JJ_FieldingJujack.OutfieldDiving))
            (runningAbil, fieldingAbil) = (650, 750);
    }

    private void RateFielding()
    {
        // A table row is chosen by the fielding rating alone, so running counts only in the
        // formulas, which also step in when no row is found. The table holds scaled numbers: a
        // FieldingDelay of 25 becomes 0.25, a CatchingDelayRate of 12 becomes 1.2.
        if (Mode.IngameValueTable && field.GetFielderValue(fieldingAbil) is { } row)
        {
            FIELD_DELAY = row.FieldingDelay / 100f;
            FIELDER_SPEED = row.FielderSpeed;
            BASIC_CATCH_DELAY_RATE = row.CatchingDelayRate / 10f;
            Error_Rate = row.DefensiveErrorRate;
        }
        else
        {
            FIELD_DELAY = FieldingMechanism.getFieldDelay(fieldingAbil);
            FIELDER_SPEED = FieldingMechanism.getFieldSpeed(runningAbil, fieldingAbil);
            BASIC_CATCH_DELAY_RATE = FieldingMechanism.getNormalThrowDelayRate(fieldingAbil);
            Error_Rate = 0;
        }

        // Copied before RatePitcher overwrites FIELD_DELAY, so a pitcher's relay delay still
        // follows his fielding rating.
        RELAY_DELAY = FIELD_DELAY;
    }

    private float ThrowSpeedAt(int rating) => Mode.IngameValueTable && field.GetThrowingValue(rating) is { } row
        ? row.ThrowingVelocity
        : FieldingMechanism.getThrowSpeed(rating, IsOutfielder);

    /// <summary>A pitcher with quick reactions is there at once, and never errs.</summary>
    private void RatePitcher()
    {
        // Replaces the delay from his rating; a reaction skill lowers it further to 0.
        FIELD_DELAY = 0.5f;
        // PitcherReaction wins if he has both. The choice is kept for pitcherReactionCatch, which
        // shows it.
        pitcherReactSkill = pFielder.skillAvailable(SkillIndex.PitcherReaction) ? SkillIndex.PitcherReaction :
            pFielder.skillAvailable(SkillIndex.HardSinker) ? SkillIndex.HardSinker : SkillIndex.None;
        if (pitcherReactSkill == SkillIndex.None)
            return;
        bCatchErrorFlag = bThrowErrorFlag = false;
        FIELD_DELAY = 0;
    }
}
