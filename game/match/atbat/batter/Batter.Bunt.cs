namespace baseballplay;

// Bunts. What one comes to is drawn before the pitch; the pitch only decides whether it is met.
public partial class Batter
{
    public void buntSetting()
    {
        field.bBuntFlyOut = field.bSqueezeFlagOn = false;
        buntType = SimulBuntType.NONE;
        buntHitType = BuntHitType.None;
        buntResult = Mode.bPvpModeOrvane || manager.bMyTurn ? getBuntDynamicResult() : SpecificBuntType.NONE;
        squeezeFoulSetting();
    }

    public SpecificBuntType getBuntDynamicResult()
    {
        if (checkSqueezeBuntCase(manager.nOutCount, run.bOnBase))
        {
            buntPreType = SimulBuntType.SQUEEZE;
            return SpecificBuntType.SQUEEZ_SUCCESS;
        }

        if (checkSacBuntCase(manager.nOutCount, run.bOnBase))
        {
            buntPreType = SimulBuntType.SACRIFY;
            return MyMath.Percent() < BattingMechanism.SAC_BUNT_SUCCESS
                ? SpecificBuntType.SAC_SUCCESS
                : SpecificBuntType.SAC_FAIL;
        }

        buntPreType = SimulBuntType.DRAG;
        return MyMath.Percent() < BattingMechanism.DRAG_BUNT_SUCCESS
            ? SpecificBuntType.DRAG_SUCCESS
            : SpecificBuntType.DRAG_FAIL;
    }

    public bool checkSqueezeBuntCase(int outCount, bool[] bOnBase) => outCount <= 1 && bOnBase[2];

    public bool checkSacBuntCase(int outCount, bool[] bOnBase) => outCount <= 1 && !bOnBase[2] && (bOnBase[0] || bOnBase[1]);

    /// <summary>Squeezing again and again ends in foul ground.</summary>
    public void squeezeFoulSetting()
    {
        var contactRating = pBatter.curCard?.abilContact ?? 0;
        bSqueezeFoul = Mode.CheckNormalMode() && MyMath.Percent() + (squeezeTryNum * 50) >= contactRating / 2;
    }

    /// <summary>A squeeze needs its runner, and a drag bunt that everybody sees coming fails.</summary>
    public void buntMotionCheck()
    {
        if (buntPreType == SimulBuntType.SQUEEZE && !field.bSqueezeFlagOn)
            buntResult = SpecificBuntType.SQUEEZ_FAIL;
        else if (buntPreType == SimulBuntType.DRAG && bBunt)
            buntResult = SpecificBuntType.DRAG_FAIL;
    }

    /// <summary>Squares to bunt.</summary>
    public void buntAnim()
    {
        SquareUp();
        bBunt = true;
        bState = BatterState._BUNT;
    }

    /// <summary>Pulls the bat back; true when the ball is in the air already. Once it has met the ball it is too late.</summary>
    public bool buntCancel()
    {
        if (bBuntHit)
            return true;
        if (bAlphState)
            setAlpha(1);
        bAlphState = bBunt = false;
        ClearPose();
        if (pitcher.bRelease)
        {
            bState = BatterState._LOOKING;
            lookingAnim(true, false);
            return true;
        }

        powerProgress = currentPowerLevel = 0;
        bState = BatterState._WAITING;
        readyAnim();
        return false;
    }

    /// <summary>
    /// Lets another player's batter square, or pull back. That is only how he looks: what he does with the pitch is told later.
    /// </summary>
    public void ShowBuntPose(bool isSquared)
    {
        manager.Pvp_bBuntPose = isSquared;
        if (bSwing || bState is not (BatterState._WAITING or BatterState._LOOKING))
            return;
        if (isSquared)
        {
            SquareUp();
            return;
        }

        ClearPose();
        if (bState == BatterState._WAITING)
            readyAnim();
        else
            lookingAnim(true, false);
    }

    public float adjust_Bunt_Angle(float rX) => buntAdjustAngle = Math.Clamp(rX * 0.49f, -46, 46);

    /// <summary>Whether a bot shows its bunt when the pitcher winds up.</summary>
    public bool checkCurrentBuntTryOn()
    {
        if (manager.bMyTurn || buntType == SimulBuntType.NONE ||
            (buntType == SimulBuntType.SQUEEZE && run.stealCount != manager.nStrikeCount + manager.nBallCount))
        {
            return false;
        }

        buntAnim();
        return true;
    }

    /// <summary>
    /// Decides once, when the ball is at the bat, whether it is met. What lies in the mitt is out of the player's reach; what
    /// another player did may be told later.
    /// </summary>
    public void checkBuntHit()
    {
        if (pitcher is not { bRelease: true, pState: PitcherState._RELEASE or PitcherState._FINISH } || bHitChecked || !bBunt ||
            (manager.bMyTurn && bForcedSwingPrevent))
        {
            return;
        }

        if (manager.bMyTurn && !bAlphState)
        {
            setAlpha(0.5f);
            bAlphState = true;
        }

        var rate = pitcher.getHitRate();
        if (rate < _PERFECT_FAST)
        {
            if (rate >= _PERFECT_FAST - 0.3f && IsBotBatting && !bStrikeCheck && buntPreType != SimulBuntType.SQUEEZE)
                PullBack();
            return;
        }

        if (Mode.bPvpModeOrvane && !manager.bMyTurn)
        {
            // The other player's machine knows; until it tells, nothing is decided.
            if (!manager.bPVPBattingInfoCheck && !manager.bPVPHitInfoCheck)
                return;
            buntHitType = manager.Pvp_bBuntContact ? manager.Pvp_BuntHitType : BuntHitType.None;
        }
        else
        {
            buntHitType = MeetBunt(pitcher.preArriveX, pitcher.preArriveY);
        }

        bHitChecked = true;
        if (buntHitType == BuntHitType.None)
        {
            if (Mode.bPvpModeOrvane && manager.bMyTurn)
                pvpmanager.Instance.SendNoHitInfo(manager, NoHitStatus.BuntSwing);
            (bSwing, timing) = (true, BattingTiming.PERFECT);
            return;
        }

        setBunt();
        Run(buntCheckDelay());
        run.bStealBase = false;
    }

    public void setBunt()
    {
        buntType = buntPreType;
        squeezeTryNum++;
        pitcher.setPitchSystemDraw(false);
        run.RunnerCameraOff();
        HitEffect.SetHitEffect("SMALL_HIT", effectX, 0, 150, 1);
        field.ball.step = BallStep.BALL_HIT;
        bBuntHit = bHitted = true;
        field.setHitVector(true);
        manager.pitch.battingSystem.ShowBunt();
        if (Mode.gameMode == Mode.GameMode.Practice)
        {
            field.ball.step = BallStep.BALL_HIT_EVENT_GAME;
            After(0.5f, buntFieldState_practice);
        }
        else
        {
            After(0.5f, buntFieldState);
        }
    }

    public IEnumerator<Wait> buntCheckDelay()
    {
        yield return Wait.Seconds(0.1f);
        CameraManager.CameraShake(0.1f, 5);
        yield return Wait.Seconds(0.33f);
        soundmanager.Instance.PlaySound(SoundType.SmalHit, Listener);
        battingview.zoneUI.setZoneActive(false);
        field.fieldState = FieldState.NORMAL_FIELD;
        if (bBuntHit)
            run.bStealBase = false;
    }

    /// <summary>The play opens as after any other hit.</summary>
    public void buntFieldState() => Run(manager.pitch.battingSystem.OpenPlay());

    public void buntFieldState_practice() => buntFieldState();

    /// <summary>Where the ball met the squared bat, if it did.</summary>
    private static BuntHitType MeetBunt(float x, float y)
    {
        var (width, height) = (Zone.UI_ZONE_WIDTH, Zone.UI_ZONE_HEIGHT);
        if (MathF.Abs(x) < width + 15 && MathF.Abs(y) < height + 15)
            return BuntHitType.Normal;
        if (MathF.Abs(y) < height && MathF.Abs(x) < width + 30)
            return x > 0 ? BuntHitType.Right : BuntHitType.Left;
        if (MathF.Abs(x) < width && MathF.Abs(y) < height + 30)
            return y > 0 ? BuntHitType.Up : BuntHitType.Down;
        return BuntHitType.None;
    }

    private void SquareUp()
    {
        initPosition();
        batterAnim(2, _buntAnim, false, 1.5f);
    }

    private void PullBack()
    {
        readyAnim();
        bBunt = false;
        bState = BatterState._BUNT_BACK;
    }
}
