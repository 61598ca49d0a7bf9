namespace LateInnings;

// Orders of the player: buttons beside a base, each for a moment only.
public partial class Runner
{
    /// <summary>A throw goes elsewhere: the player may send him, a bot may want to.</summary>
    public void infieldRunshCheckOn()
    {
        if (Manager.bMyTurn)
        {
            infieldrushNormal = true;
            infieldrushButton(2);
        }
        else if (IsBots && RunningMechnism.CheckBotOneMoreBase(Manager.botOneMoreBaseType, currentPos) &&
            field.nCatchIndex >= 0 && RunningMechnism.CheckBotInfieldRush(
                field.fielder[field.nCatchIndex], this, currentPos, run.bOnBase[Third]))
        {
            setMove();
        }
    }

    public void infieldrushButton(float delay)
    {
        var next = (currentPos + 1) % 4;
        if (run.bOnRunning[next] || (currentPos != Third && run.bOnBase[next]) ||
            run.getDestMovingRunner(next) is { bMoveForward: false })
            return;
        infieldRushCheck = true;
        __pos = currentPos;
        runnerButtonObj = Offer(__pos, reserveInfieldRush, false);
        CancelCalls(infieldRunshCheckOff);
        After(delay, infieldRunshCheckOff);
    }

    public void infieldRunshCheckOff()
    {
        if (infieldRushCheck)
            Hide(ref runnerButtonObj);
        infieldRushCheck = false;
    }

    /// <summary>Dashes for the next base. The fielder with the ball sees it.</summary>
    public void reserveInfieldRush()
    {
        if (Mode.bPvpModeOrvane && Manager.bMyTurn)
        {
            var gap = (float)Clock.Real - (infieldrushNormal ? field.infieldGoingTime + 0.05f : baseArriveTime);
            pvpmanager.Instance.SendRunnerReserveMoveInfo(currentPos, gap, false, infieldrushNormal, field.PlaySteps);
        }

        runnerGo_FielderCheck();
        if (infieldrushNormal && currentPos == Third && run.getRunner(Second) is { state: RunState.STANDBY } follower)
            follower.infieldRunshCheckOn(); // third base is free now
        infieldRunshCheckOff();
        After(0.2f, reserveInfieldRushBackUI);
        MainManager.Platform.FirebaseLogEvent("Running_Control_Forward");
    }

    public void reserveInfieldRushBackUI() => runnerBackButtonOn();

    /// <summary>Meanwhile he may have been turned back with another, or have arrived: then there is nothing to call off.</summary>
    public void runnerBackButtonOn()
    {
        if (destPos != currentPos)
            runnerButtonObj_Back = Offer(currentPos, reserveRunnerBack, true);
    }

    /// <summary>Turns back, and with him whoever runs for the base that he needs again.</summary>
    public void reserveRunnerBack()
    {
        if (Mode.bPvpModeOrvane && Manager.bMyTurn)
            pvpmanager.Instance.SendRunnerReserveMoveInfo(destPos, basePositionRate(), true, false, field.PlaySteps);
        TurnBack();
        if (destPos == Third)
            closeCamera();
        runnerBackChainReaction(destPos);
        field.bRunnerBackCase = true;
        field.bTagDelayOn = false;
        field.doublePlayType = FieldParm.NOT_CHECKED;
        field.checkOverrunResponse();
        field.bRunnerBackHappen = true;
        MainManager.Platform.FirebaseLogEvent("Running_Control_Back");
    }

    public void runnerBackChainReaction(int baseIndex)
    {
        for (var index = baseIndex; index is Third or Second; index--)
        {
            if (run.getDestForwardRunner(index) is not { state: RunState.MOVE or RunState.WAIT or RunState.CHECK } follower)
                return;
            follower.runnerBack_ByChainReaction();
        }
    }

    public void runnerBack_ByChainReaction()
    {
        TurnBack();
        runnerButtonDeactive();
    }

    /// <summary>The player wants one base more than he is running for.</summary>
    public void reserveOneMoreBase()
    {
        oneMoreBasePossibleUI = false;
        oneMoreBaseByUser = true;
        if (destPos != Home)
            run.bOneMoreBaseFlag[destPos + 1] = true;
        MainManager.Platform.FirebaseLogEvent("Running_Control_Forward");
    }

    /// <summary>Starts after the catch, or now if the ball is caught already.</summary>
    public void reserveBaseTag()
    {
        if (bAfterBaseTagFielderCatch)
        {
            if (Mode.bPvpModeOrvane && Manager.bMyTurn)
                pvpmanager.Instance.SendRunnerBasetagMoveInfo(currentPos, (float)Clock.Real - baseTagGoingTime, field.PlaySteps);
            runnerGo_FielderCheck();
        }
        else
        {
            setBaseTagPrepare();
            run.bOneMoreBaseFlag[destPos] = true;
            baseTagPossibleUI = RunnerUI.Finish;
        }

        MainManager.Platform.FirebaseLogEvent("Running_Control_Forward");
    }

    public void setBaseTagPrepare()
    {
        baseTagPrepare = true;
        run.batter.bSacFly |= currentPos == Third;
        if (!run.bThirdBaseTag)
        {
            setCamera(true);
            run.bThirdBaseTag = currentPos == Third;
        }

        if (Mode.bPvpModeOrvane && Manager.bMyTurn)
            pvpmanager.Instance.SendBaseTagStateInfo(currentPos, basetagDecision);
    }

    /// <summary>The ball is caught. For a second more the player may still send him.</summary>
    public void runnerBaseTagUIDeactive()
    {
        baseTagGoingTime = (float)Clock.Real;
        baseTagPossibleUI = RunnerUI.Finish;
        bAfterBaseTagFielderCatch = true;
        After(1, baseTagDeactive);
    }

    public void baseTagDeactive() => Hide(ref runnerButtonObj2);

    public void runnerButtonDeactive()
    {
        Hide(ref runnerButtonObj);
        Hide(ref runnerButtonObj_Back);
    }

    public void runnerGo_FielderCheck()
    {
        field.checkOverrunResponse();
        strID = "";
        setMove();
    }

    /// <summary>He needs his base again: nobody is sent there any more.</summary>
    private void TurnBack()
    {
        Go(forward: false);
        run.getRunner(destPos - 1)?.infieldRunshCheckOff();
    }

    private static void Hide(ref Node? button)
    {
        if (button is { IsDestroyed: false })
            button.IsOn = false;
        button = null;
    }

    /// <summary>Shows a button beside a base. Pressed after the play it does nothing.</summary>
    private Node? Offer(int onBase, Action order, bool isBack) => HearsPlayer
        ? Hud.Field.Minimap_ButtonActive(onBase, () => Obey(order), isBack)
        : null;

    private void Obey(Action order)
    {
        if (HearsPlayer)
            order();
    }
}
