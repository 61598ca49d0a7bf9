using static baseballplay.CPlayer;

namespace LateInnings;

// He has decided: now somebody has to be there to catch it.
public partial class Fielder
{
    /// <summary>Seconds that he waits for somebody to cover before he sees to it himself.</summary>
    private const float CoverPatience = 0.3f;

    public void throwReadyFrame()
    {
        if (field.bThrowBallCatched)
        {
            GoOnWithThrow();
        }
        else if (!bThrowAvailable)
        {
            Ball.setParticleDraw(false, 0.1f);
            field.bReturnBattingView = true;
            if (IsOutfielder || Manager.nOutCount <= 2)
                setThrowExceptionCase();
        }
        else if (!doublePlaySpecialThrow() && !checkDoublePlayStop())
        {
            ThrowOrCover();
        }
    }

    /// <summary>What he does without a throw to make.</summary>
    public void setThrowExceptionCase()
    {
        if (!bForcedThrow)
        {
            if (posIndex == field.nRelayFielderIndex)
            {
                GiveUpThrow();
                return;
            }

            Halt();
            actState = FielderAction._NONE;
            Run(idleAction2(false));
            return;
        }

        bForcedThrow = false;
        var lowest = field.bOnceWildThrow ? FieldParm.SECONDBASE_INDEX : FieldParm.FIRSTBASE_INDEX;
        var lead = Array.LastIndexOf(Runners.bOnRunning, true);
        if (lead < lowest && (field.bOnceWildThrow || IsInfielder))
        {
            GiveUpThrow();
            return;
        }

        field.nTargetIndex = IsOutfielder && !field.bOnceWildThrow ? FieldParm.RELAY_INDEX : lead;
        var cover = field.getBaseCoverIndex(field.nTargetIndex);
        if (cover >= 0 || IsOutfielder)
        {
            setThrow(cover, false);
            field.throwTic = 100;
        }
        else if (field.errorType != FieldParm.ErrorType.None)
        {
            setCarry(field.nTargetIndex);
        }
        else
        {
            nFielderDir = FieldParm._SOUTH;
            setStop(false);
        }
    }

    /// <summary>Throws on to a base while its runner can still be beaten.</summary>
    public void setRecheckThrow(int nextPos)
    {
        if (field.bOverRunHappen || Ball.step == BallStep.BALL_THROW || IsOutfielder || field.doublePlayType >= 0 ||
            (bBaseCovering && nCoveringIndex == nextPos) || Manager.nOutCount > 2 || Manager.bThreeOutChange ||
            (actState == FielderAction._THROWING_CATCH && aStep == ActionStep._TAGGING))
            return;
        if (Runners.bOnBase[nextPos] ||
            Runners.getDestRunner(nextPos) is not { state: RunState.MOVE, bMoveForward: true } runner ||
            runner.basePositionRate() >= 0.9f || !field.checkRecheckOutPossible(posIndex, nextPos))
            return;
        field.nTargetIndex = nextPos;
        setThrow(field.getBaseCoverIndex(nextPos), false);
    }

    /// <summary>How soon the camera follows his throw.</summary>
    public int getThrowTic()
    {
        if (field.bFieldPickOffFlag || posIndex == field.nRelayFielderIndex || field.nTargetIndex < 0 ||
            field.getBaseCoverIndex(field.nTargetIndex) is not (var cover and >= 0))
            return NoLimit;
        var view = 0.8f * field._ZOOM_SIZE;
        var isFar = MathF.Abs(field.fielder[cover].posX - posX) > view * BallPlayManager.m_lcdWC ||
            MathF.Abs(field.fielder[cover].posY - posY) > view * BallPlayManager.m_lcdHC;
        return isFar ? 0 : NoLimit;
    }

    /// <summary>Of a place level with him he catches to that side.</summary>
    public int setCatchDir(float dX, float dY)
    {
        if (MathF.Abs(dY - posY) < 0.2f * MathF.Abs(dX - posX))
            catchDir = dX > posX ? FieldParm._EAST : FieldParm._WEST;
        return catchDir;
    }

    /// <summary>He has just caught a throw: as the pivot of a double play, or as the relay.</summary>
    private void GoOnWithThrow()
    {
        if (field.doublePlayType != FieldParm.NO_DOUBLEPLAY)
        {
            field.bThrowBallCatched = false;
            aStep = ActionStep._DOUBLEPLAY;
            curTime = 0;
            return;
        }

        if (curTime <= RELAY_DELAY)
            return;
        field.bThrowBallCatched = false;
        curTime = NoLimit;
        if (!bRelayPositioning || !bThrowAvailable)
            return;
        var told = IsToldByPeer ? Manager.Pvp_RelayTarget : FieldParm.NoLink;
        field.nTargetIndex = told is >= FieldParm.RELAY_INDEX and <= FieldParm.HOMEBASE_INDEX ? told : RelayTarget();
        if (Mode.bPvpModeOrvane && Manager.bMyTurn)
            pvpmanager.Instance.SendRelayThrowingSyncInfo(field.nTargetIndex);
        ThrowOrCover();
    }

    /// <summary>The lead runner, if he is past second base; else wherever the ball was to go.</summary>
    private int RelayTarget() => Runners.bOnRunning[FieldParm.HOMEBASE_INDEX] ? FieldParm.HOMEBASE_INDEX :
        Runners.bOnRunning[FieldParm.THIRDBASE_INDEX] ? FieldParm.THIRDBASE_INDEX : field.nTargetIndex;

    /// <summary>Throws when somebody covers the base. If nobody does he sends the nearest man, or goes himself.</summary>
    private void ThrowOrCover()
    {
        var target = field.nTargetIndex;
        var cover = target < 0 ? -1 : field.getBaseCoverIndex(target);
        if (target < 0 || cover >= 0 || IsOutfielder)
        {
            setThrow(cover, false);
        }
        else if (field.bBaseCoverAfterLiner)
        {
            field.bBaseCoverAfterLiner = false;
            setCarry(target);
        }
        else if (curTime > CoverPatience)
        {
            var man = FindCover(target);
            if (man == posIndex)
                setCarry(target);
            else
                field.fielder[man].setBaseCover(target);
        }
    }

    /// <summary>The infielder who is at a base first. He himself counts too, with the ball in his hand.</summary>
    private int FindCover(int baseIndex)
    {
        var (best, nearest) = (posIndex, DistanceToBase(baseIndex));
        for (var index = _PITCHER; index <= _SHORTSTOP; index++)
        {
            var player = field.fielder[index];
            if (player == this || player.actState is FielderAction._COLLISION or FielderAction._ERROR_PANIC ||
                (player.bBaseCovering && player.nCoveringIndex != baseIndex))
                continue;
            var distance = player.DistanceToBase(baseIndex);
            if (distance < nearest)
                (best, nearest) = (index, distance);
        }

        return best;
    }

    private void GiveUpThrow()
    {
        field.forcedSetBattingView(0.5f);
        setStop(false);
    }
}
