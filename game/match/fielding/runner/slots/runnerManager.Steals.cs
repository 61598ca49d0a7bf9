namespace LateInnings;

// Steals and throws to a base: who is told to go, and when.
public partial class runnerManager
{
    private const int NoPlan = 100;

    public void myControlSteal(int target)
    {
        set_Steal_Pickoff(target, false);
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendStealInfo(target);
    }

    /// <summary>Between two players the throw waits a second, so that both see it at once.</summary>
    public void myControlPickOff(int target)
    {
        __target = target;
        if (!Mode.bPvpModeOrvane)
        {
            my_pickoff();
            return;
        }

        pvpmanager.Instance.SendPickoffInfo(target);
        After(1, my_pickoff);
    }

    public void my_pickoff() => setPickOffToTarget(__target);

    public void setPickOffToTarget(int target)
    {
        set_Steal_Pickoff(target, true);
        field.setPickOff(target);
    }

    /// <summary>Sends the runner on a base with the next pitch, and those in his way; or lets the pitcher throw there.</summary>
    public void set_Steal_Pickoff(int baseindex, bool bPickOff)
    {
        if (baseindex is < First or >= Home || !bOnBase[baseindex])
            return;
        if (bPickOff)
        {
            Order(baseindex, true);
            bPickOffSignOn = true;
            field.nTargetIndex = baseindex;
            return;
        }

        bStealSignOn = true;
        for (var from = baseindex; from < Home && bOnBase[from]; from++)
            Order(from, false);
    }

    public void stealCancel()
    {
        bStealSignOn = false;
        for (var from = First; from < Home; from++)
            At(getRunnerIndex(from))?.set_Steal_Pickoff(false, false);
    }

    public void setRunnerHitAndRun()
    {
        foreach (var runner in Active)
            runner.bStealFlag = false;
    }

    /// <summary>How a runner's legs compare with the catcher's arm.</summary>
    public float getRunningRate(int baseIndex)
    {
        if (baseIndex == Third)
            return 0.5f;
        if (getRunner(baseIndex) is not { } runner)
            return 1;
        return (runner.getRunnerSpeed() / field.fielder[CPlayer._CATCHER].throwingAblil) - (baseIndex == Second ? 0.2f : 0);
    }

    public void setBuntRunner() { } // they start at the contact, as for any hit

    /// <summary>Everybody knows that a bunt comes: the runners run alike, and the pitcher starts as most would.</summary>
    public void setBuntSpeed()
    {
        field.fielder[CPlayer._PITCHER].FIELD_DELAY = FieldingMechanism.getFieldDelay(500);
        foreach (var runner in Active)
            runner.setBuntSpeed();
    }

    public void setStealInvalid()
    {
        field.bFieldStealFlag = bStealBase = bHomeSteal = false;
        setRunnerHitAndRun();
    }

    /// <summary>The pitch is on its way: whoever is to steal breaks.</summary>
    public IEnumerator<Wait> runnerCheckSteal(float delay)
    {
        yield return Wait.Seconds(delay + (Mode.bPvpModeOrvane && manager.bMyTurn ? 0.5f : 0));
        if (manager.playState == PlayState.PLAY_FIELDING_VIEW)
            yield break;
        bStealBase = false;
        foreach (var runner in Active)
        {
            if (!runner.checkSteal())
                continue;
            bStealBase = true;
            bHomeSteal |= runner.currentPos == Third;
        }
    }

    /// <summary>A bot plans to steal, at the first or the second pitch.</summary>
    public void setStealCount()
    {
        (stealCount, stealBase) = (NoPlan, -1);
        if (Mode.bPvpModeOrvane || manager.bMyTurn)
            return;
        if (bOnBase[First] && !bOnBase[Second])
            stealBase = getRunner(First) is { } runner && PlansSteal(runner.pRunner) ? 1 : -1;
        else if (bOnBase[Second] && !bOnBase[Third])
            stealBase = getRunner(Second)?.pRunner.skillAvailable(SkillIndex.RunnerTheSteal) == true ? 2 : -1;
        if (stealBase > 0)
            stealCount = MyMath.GetRand(0, 2);
    }

    public void setAiStealControl()
    {
        if (manager.bMyTurn || !Mode.CheckNormalMode() || stealBase < 0 ||
            manager.nStrikeCount + manager.nBallCount != stealCount)
            return;
        if (!bOnBase[stealBase])
            set_Steal_Pickoff(stealBase - 1, false);
    }

    /// <summary>The catcher goes for the lead runner.</summary>
    public int getStealDest() => bOnRunning[Home] ? Home : bOnRunning[Third] ? Third : Second;

    /// <summary>Nobody throws to second or third when the runner left with the pitch.</summary>
    public bool checkHit_and_RunRunner(int dest) => dest != First && getDestRunner(dest) is { bStealFlag: true };

    public void checkUpdateOnBaseAfterSteal()
    {
        for (var index = First; index < Home; index++)
            bOnBase[index] = getRunnerIndex(index) >= 0;
    }

    public void stealCheckerBuffer()
    {
        for (var index = First; index < Home; index++)
            bPickoffChecker[index] = At(getRunnerIndex(index)) is { bStealFlag: true };
    }

    /// <summary>One runner dives back, everybody else stands still.</summary>
    public void runnerCheckPickOff()
    {
        Array.Clear(bBallOnBase);
        foreach (var runner in Active)
        {
            if (runner.bPickOffFlag)
            {
                runner.setPickOff();
                continue;
            }

            if (runner.runnerIndex != nHitterRunnerIndex)
                runner.setInitPos(runner.currentPos, false, false);
            runner.state = RunState.STANDBY;
        }
    }

    public bool setAiPickoffControl() => false; // a pitch that has begun is thrown

    public void setStealInit() { } // a steal needs nothing prepared

    public void setPVPStealControl() { } // the other player's steals come as messages

    private void Order(int onBase, bool bPickOff) => At(getRunnerIndex(onBase))?.set_Steal_Pickoff(true, bPickOff);

    /// <summary>Speed against the catcher's arm, and what kind of runner the bot likes to be.</summary>
    private bool PlansSteal(CPlayer player)
    {
        if (player.skillAvailable(SkillIndex.RunnerTheSteal))
            return true;
        var edge = player.getSpeed() / (float)field.fielder[CPlayer._CATCHER].pFielder.getThrowing();
        if (manager.nOutCount >= 2 || player.body == PlayerBody.Fat || edge < 1)
            return false;
        var bonus = edge switch { > 1.3f => 30, > 1.2f => 20, > 1.15f => 10, _ => 0 };
        var chance = manager.botRunnerType switch
        {
            BotRunner.Never => 0,
            BotRunner.UserPattern => manager.userbot_steal_per,
            BotRunner.LoveSteal => 30 + bonus,
            BotRunner.Soso => 15 + bonus,
            _ => bonus,
        };
        return MyMath.Percent() < chance;
    }
}
