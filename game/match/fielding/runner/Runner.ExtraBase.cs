namespace LateInnings;

// One base more: when it is safe, when the player or a bot dares, and how the race ends.
public partial class Runner
{
    /// <summary>Seconds by which the ball may be faster for a close play, and for a try at all.</summary>
    private const float CloseMargin = -0.65f, HopelessMargin = -1.25f;

    /// <summary>After an error he goes when he beats the fielder who fetches the ball.</summary>
    public bool checkOneMoreBaseAfterError(int fielder, float ballX, float ballY)
    {
        var worker = field.fielder[fielder];
        var throwing = worker.getRemainTime(ballX, ballY) + worker.THROW_DELAY + 0.8f +
            (MyMath.getDistance(posX, ballX, posY, ballY) / worker.THROW_SPEED) - (0.0008f * (worker.fieldingAbil - 500));
        return getNextDstTime(true, currentPos) + RUNNER_DELAY < throwing;
    }

    /// <summary>Gives him the pace with which he arrives just before the ball, or just after it.</summary>
    public void setShobuRunnerSpeed(bool bOut, float timeLeft, float limit, float minRate, bool bMustOutCase)
    {
        if (field.errorType != FieldParm.ErrorType.None)
            return;
        var way = MyMath.getDistance(posX, dstX, posY, dstY);
        baseAngle = RunningMechnism.getAngle(dstX - posX, dstY - posY);
        var pace = !bOut ? MathF.Max(way / MathF.Max(timeLeft - 0.05f, 0.1f), curSpeed)
            : bMustOutCase ? MathF.Max(way / MathF.Max(timeLeft + 0.1f, 0.1f), curSpeed * minRate)
            : curSpeed;
        curSpeed = MathF.Min(pace, curSpeed * limit);
        SetVelocity(curSpeed * MathF.Cos(baseAngle), curSpeed * MathF.Sin(baseAngle));
        if (!bBaseTurning)
            return;
        bBaseTurning = false;
        nDir = destPos switch { First => FieldParm._NORTHEAST, Second => FieldParm._NORTHWEST, _ => FieldParm._SOUTHEAST };
    }

    public bool oneMoreBasePreCheckRange(float x, float baseX) => !Ball.bHomeRunGuess && !field.bGrounderAvailble &&
        !field.bGrounderSpecial && MathF.Abs(x - baseX) <= RunningMechnism.ONEMORE_PRECHECK_RANGE;

    /// <summary>Whether he goes on from the base that he has just reached.</summary>
    public bool checkOneMoreBase(bool afterSliding)
    {
        if (currentPos == Home || (!bMoveForward && !bForcedOneMoreBase))
            return false;
        var next = currentPos + 1;
        var rule = oneMoreBaseException(next);
        if (rule != 0)
            return rule > 0;
        if (!IsBatter && run.getBackRunnerRunningStateIndex(currentPos, runnerIndex) >= 0)
            return true;
        if (!Mode.bPvpModeOrvane && Mode.bJUJAK && jujackNomreBase)
            return jujackNomreBase = false;
        var margin = field.getThrowingTotalTime(next) - getNextDstTime(false, currentPos) + 0.3f;
        if (margin > 0)
        {
            field.setRecheckThrow(next);
            bDelayedRushButton = false;
            return TakeBase(RunningState.Safe);
        }

        if (!IsBots)
            return oneMoreBaseByUser && DareForPlayer(margin);
        return Manager.bThrowingSkill_BotOverrun && currentPos != First ? IsLured() : DareForBot(margin);
    }

    public bool checkClosePlay() => MathF.Abs(posX - dstX) < RunningMechnism.CLOSE_PLAY_RANGE;

    /// <summary>By how many seconds he would beat the ball to the base after the next.</summary>
    public float preCheckOneMoreBaseValue()
    {
        var next = (destPos + 1) % 4;
        var way = MyMath.getDistance(posX, dstX, posY, dstY);
        return field.getThrowingTotalTime(next) - (way / curSpeed) - getNextDstTime(true, destPos) + 0.3f;
    }

    /// <summary>1 while he could still turn back, 2 when he is nearly there.</summary>
    public int checkShobuPossible(bool infield)
    {
        var share = basePositionRate_ForwadOnly();
        return !bMoveForward ? 0 : share < (infield ? 0.4f : 0.5f) ? 1 : share > 0.85f ? 2 : 0;
    }

    public int checkShobuLose(int value) => 0; // no race is lost beforehand

    public bool checkMeFirstRunner() => run.getFirstRunnerDest(-1, 4, true) <= destPos;

    /// <summary>1 when the way to the base after the next may open, −1 when the ball is there first in any case.</summary>
    public float preCheckOneMoreBaseValue2()
    {
        var next = (destPos + 1) % 4;
        if (next == Second || run.bBallOnBase[destPos] ||
            (next == Third && (run.bOnBase[Third] || run.bOnRunning[Third])) ||
            (Ball.step != BallStep.BALL_HIT && field.nCarrierIndex is >= 0 and <= CPlayer._SHORTSTOP))
            return -1;
        var isOpen = Ball.step switch
        {
            BallStep.BALL_THROW => field.nTargetIndex != destPos && field.nTargetIndex != next,
            BallStep.BALL_THROW_CATCH or BallStep.BALL_CARRY => field.nCatchIndex < 0 ||
                (field.fielder[field.nCatchIndex].nCoveringIndex is var covered && covered != destPos && covered != next),
            _ => Ball.step <= BallStep.BALL_THROW_CATCH,
        };
        return isOpen ? 1 : -1;
    }

    /// <summary>What is settled without a look at the ball: 1 he goes, −1 he stays, 0 the time decides.</summary>
    public int oneMoreBaseException(int nextBase)
    {
        if (Ball.bHomeRunCall || Ball.bHomeRunGuess)
            return 1;
        if (run.bRunnerWalk || run.bWildPitchRunning || run.bPickOff || AwaitsCatch())
            return -1;
        var isClean = field.errorType is FieldParm.ErrorType.None or FieldParm.ErrorType.Juggle;
        if (isClean && (run.bStealBase || run.bHomeSteal || field.bBuntFielding || run.bOnlyOneBaseFlag))
            return -1;
        if (isClean && Manager.infieldsprint1b && IsBatter && nextBase == Second)
            return -1;
        if (bForcedOneMoreBase)
        {
            bForcedOneMoreBase = false;
            return 1;
        }

        return bErrorRunFlag || (nextBase != Home && run.bOnRunning[nextBase]) ? -1 : 0;
    }

    /// <summary>Seconds to the base after this one, from the base itself or from where he is.</summary>
    public float getNextDstTime(bool fromBase, int curBase)
    {
        var (next, x, y) = ((curBase + 1) % 4, posX, posY);
        if (fromBase)
            (x, y) = (Park.getBasePosX(curBase), Park.getBaseOriginY(curBase));
        return MyMath.getDistance(x, Park.getBasePosX(next), y, Park.getBaseOriginY(next)) / curSpeed;
    }

    public void oneMoreBaseByUserUI_Cancle()
    {
        oneMoreBasePossibleUI = oneMoreBaseByUser = false;
        if (destPos != Home)
            run.bOneMoreBaseFlag[destPos + 1] = false;
        runnerButtonDeactive();
    }

    /// <summary>On the way to a base, once: whether the player or the bot may want more.</summary>
    private void PreCheckOneMoreBase()
    {
        if (omeMoreBase_PreCheck || !bMoveForward || destPos == Home || (!Ball.bBound && field.of_groundCatchFielder < 0) ||
            !oneMoreBasePreCheckRange(posX, dstX))
            return;
        omeMoreBase_PreCheck = true;
        oneMoreBasePossibleUI = preCheckOneMoreBaseValue2() > 0;
        if (!oneMoreBasePossibleUI)
            return;
        oneMoreBaseIndex = destPos;
        runnerOverrunDest = destPos + 1;
        if (Manager.bMyTurn)
        {
            Hide(ref runnerButtonObj_Back);
            runnerButtonObj = Offer(destPos, reserveOneMoreBase, false);
            bDelayedRushButton = true;
        }
        else
        {
            oneMoreBaseByBot = IsBots;
        }
    }

    /// <summary>The batter is at first before the catch. Whoever is ahead of him has to stay where he is.</summary>
    private bool AwaitsCatch() => IsBatter && Ball is { step: BallStep.BALL_HIT, bBound: false } &&
        field.flyCatchFielder >= 0 && run.getForeRunnerStandbyStateIndex(currentPos, runnerIndex) >= 0;

    private bool TakeBase(RunningState state)
    {
        runningState = state;
        bot_overrun_jujackNum++;
        return true;
    }

    private bool Overrun(RunningState state)
    {
        field.checkOverrunResponse();
        return TakeBase(state);
    }

    private bool CanRushHome(int from) => from == Third && pRunner.skillAvailable(SkillIndex.RunnerRush);

    private bool DareForPlayer(float margin)
    {
        oneMoreBasePossibleUI = omeMoreBase_PreCheck = oneMoreBaseByUser = bDelayedRushButton = false;
        field.checkOverrunResponse();
        runningState = CanRushHome(currentPos) ? RunningState.RushSafe
            : margin > CloseMargin ? RunningState.ClosePlay
            : RunningState.Out;
        return true;
    }

    /// <summary>The bot sends him into an out that the match wants to show, once a play.</summary>
    private bool IsLured()
    {
        if (bot_overrun_jujackNum != 0)
            return false;
        oneMoreBaseByBot = false;
        return Overrun(RunningState.Out);
    }

    private bool DareForBot(float margin)
    {
        if (!oneMoreBaseByBot)
            return false;
        oneMoreBaseByBot = false;
        if (CanRushHome(currentPos))
            return margin > HopelessMargin && Overrun(RunningState.RushSafe);
        var (courage, isEager) = BotCourage();
        if (!RunningMechnism.CheckBotOneMoreBase(courage, currentPos))
            return false;
        if (margin > CloseMargin)
            return Overrun(RunningState.ClosePlay);
        return margin > HopelessMargin && MyMath.GetRand(0, 100) < RunningMechnism.DANGEROUS_RUNNING_PER &&
            Overrun(isEager ? RunningState.ClosePlay : RunningState.Out);
    }

    /// <summary>How much a bot dares: fast runners more, against an arm that is known for its throws less.</summary>
    private (BotOneMoreBase Courage, bool IsEager) BotCourage()
    {
        var courage = Manager.botOneMoreBaseType;
        var isFast = currentPos != First &&
            (pRunner.skillAvailable(SkillIndex.RunnerSprinter) || pRunner.skillAvailable(SkillIndex.RunnerFullSprint));
        if (isFast)
            courage = BotOneMoreBase.OneMoreBase_80;
        var thrower = field.of_groundCatchFielder >= CPlayer._OUTFIELDER ? field.of_groundCatchFielder : field.throwFielder2;
        if (thrower < CPlayer._OUTFIELDER || !field.fielder[thrower].pFielder.skillAvailable(SkillIndex.Assist))
            return (courage, isFast);
        return isFast
            ? (BotOneMoreBase.OneMoreBase_20, true)
            : ((BotOneMoreBase)Math.Max((int)courage, 3), courage < BotOneMoreBase.OneMoreBase_60);
    }
}
