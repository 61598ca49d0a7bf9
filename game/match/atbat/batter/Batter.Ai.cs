/*
 * Bats for a side that no player controls on this machine. aiBatting settles a pitch once it is
 * released: it either repeats the other player's reported swing or lets Decide choose, and a swing
 * then waits in aiCheckStep until the ball has come as far as aiTIming. Bunts take a longer way:
 * botBuntInit plans one for the plate appearance, botBuntSetting confirms it before the first
 * pitch, and Decide carries it out. Bot power is set apart from this and shown after a random
 * delay.
 */
namespace baseballplay;

// Batting without a player: a bot decides, another person's swing is repeated.
public partial class Batter
{
    /// <summary>
    /// Steps of aiCheckStep for one pitch: Swings still waits for the ball, Done leaves aiBatting
    /// nothing more to do.
    /// </summary>
    private const int Undecided = 0, Swings = 1, Done = 2;

    public void aiBatting()
    {
        if (!bReleaseCheck || bAiCheck)
            return;
        if (aiCheckStep == Undecided)
        {
            if (Mode.bPvpModeOrvane)
                RepeatPlayer();
            else if (!Mode.bPvpNullBotActivate)
                Decide();
        }
        else if (aiCheckStep == Swings && !bSwing && pitcher.getHitRate() >= aiTIming)
        {
            // Set before the animation starts, so the next call returns at the top and can't start
            // a second swing.
            bAiCheck = true;
            Run(startSwingAnim());
        }
    }

    /// <summary>Whether a bot swings at this pitch.</summary>
    public bool aiDecideSwing()
    {
        if (Mode.bPvpModeOrvane)
            return false;
        // A flag set beforehand outranks the bot's own judgement. NoSwing, as botBuntSetting
        // leaves it, gives false here, which is how Decide reaches the bunt; a steal sign without
        // a flag means taking the pitch.
        if (aiSwingFlag != AISwingFlag.None || run.bStealSignOn)
            return aiSwingFlag == AISwingFlag.HutSwing;
        if (pitcher.missControlType == MissControlType.MissBall)
            return bStrikeCheck;
        switch (manager.botDecideSwing(bStrikeCheck))
        {
            case 1:
                return false;
            case 2:
                aiContactPoint = BattingContact.HUT_SWING;
                // Remembered, so asking again gives the same swing and miss without another draw.
                aiSwingFlag = AISwingFlag.HutSwing;
                return true;
            case 3:
                return true;
            default:
                return BattingMechanism.checkSwingDecide(
                    (int)pitcher.controlValue, pitcher.pGuwee, bEye, bStrikeCheck, manager.nBallCount, manager.nStrikeCount,
                    false);
        }
    }

    /// <summary>How far the ball has to come for the swing that was drawn.</summary>
    public float getAiTiming()
    {
        timing = aiTimingPoint;
        // A smaller rate starts the swing sooner. If _PERFECT_FAST were 0.9, EARLY would start at
        // 0.89 and VERY_EARLY at 0.829.
        return aiTimingPoint switch
        {
            BattingTiming.VERY_EARLY => _PERFECT_FAST - 0.071f,
            BattingTiming.EARLY or BattingTiming.JUST_EARLY => _PERFECT_FAST - 0.01f,
            BattingTiming.PERFECT => _PERFECT_TIMING,
            BattingTiming.JUST_LATE or BattingTiming.LATE => _PERFECT_LATE + 0.01f,
            _ => _PERFECT_LATE + 0.06f,
        };
    }

    /// <summary>Whether a bot will bunt in this plate appearance, and where to.</summary>
    public void botBuntInit()
    {
        // Cleared ahead of the guards, so that no plan of the previous batter survives an early
        // return.
        botBuntSet = botBunt = false;
        if (!Mode.CheckNormalMode() || Mode.bPvpModeOrvane || manager.bMyTurn || manager.nOutCount >= 2)
            return;
        var isMaster = pBatter.skillAvailable(SkillIndex.BuntMaster);
        if (!(isMaster ? run.bOnBase[2] || !run.bOnBase[0] : WantsToBunt()))
            return;
        manager.bot_bat_use = false;
        botBuntSet = true;
        var side = MyMath.Percent() <= (isMaster ? 9 : 24) ? -35 : 35;
        // Ends between −40 and −30 or between 30 and 40, since the draw shifts the side by at most
        // 5.
        buntAdjustAngle = side + MyMath.GetRand(-5, 5);
    }

    /// <summary>Bunts are tried with the first pitch, and runners go with it. A throw to a base only puts that off.</summary>
    public void botBuntSetting()
    {
        // Either flag counts as a plan. A second call at 0-0 finds botBunt set by the first and
        // renews it, while a ball or strike in the count drops the plan for good, as both flags
        // are already cleared.
        var isPlanned = botBuntSet || botBunt;
        botBuntSet = botBunt = false;
        if (Mode.bPvpModeOrvane || manager.bMyTurn || !isPlanned || manager.nBallCount + manager.nStrikeCount > 0)
            return;
        if (run.bOnBase[2])
        {
            run.set_Steal_Pickoff(2, false);
            if (run.bOnBase[0])
                run.set_Steal_Pickoff(0, false);
        }

        botBunt = true;
        aiSwingFlag = AISwingFlag.NoSwing;
        buntResult = getBuntDynamicResult();
    }

    /// <summary>How much contact a bot gives up for power.</summary>
    public void botBatterSkill_BatSetting()
    {
        if (Mode.bPvpModeOrvane || manager.bMyTurn)
            return;
        botPowerProgress = manager.GetBotPowerLevel();
        bPowerBatting = botPowerProgress >= 0.75f;
        // Power is paid for with bat size: a power of 0.75 leaves a rate of 0.25 and is the least
        // that counts as power batting.
        battingSizeRate = 1 - botPowerProgress;
        setBatRealSize();
    }

    public void botBatterPowerProgress()
    {
        if (!Mode.bPvpModeOrvane && !manager.bMyTurn && botPowerProgress != 0)
            Run(botBatterpower(RandomSource.Looks.Range(0f, 1.5f)));
    }

    public IEnumerator<Wait> botBatterpower(float delay)
    {
        yield return Wait.Seconds(delay);
        oppPowerChangeMode(botPowerProgress);
    }

    /// <summary>Swings or bunts as the other player's machine reports it. Without a report he goes on watching.</summary>
    private void RepeatPlayer()
    {
        if (manager.Pvp_bSwing)
        {
            if (manager.Pvp_bContact)
            {
                SwingToHit();
            }
            else
            {
                // Has to be set before SwingToMiss, which reads it through getAiTiming.
                aiTimingPoint = manager.Pvp_TimingPoint;
                SwingToMiss();
            }
        }
        else if (manager.Pvp_bBunt)
        {
            buntAnim();
            aiCheckStep = Done;
        }
    }

    private void Decide()
    {
        if (manager.bJJ_MakeBatterHit)
        {
            // SwingToHit puts this back to Swings. When bStrikeCheck is false the pitch is taken,
            // and the order to hit stays for a later one.
            aiCheckStep = Done;
            if (bStrikeCheck)
            {
                SwingToHit();
                manager.bJJ_MakeBatterHit = false;
            }
        }
        else if (MustMiss())
        {
            SwingToMiss();
        }
        else if (aiDecideSwing())
        {
            Swing(getAiTiming());
        }
        else
        {
            if (botBunt)
                buntAnim();
            // Cleared whether or not he bunted, so the bunt isn't tried again with the next pitch.
            botBunt = false;
            aiCheckStep = Done;
        }
    }

    /// <summary>
    /// Uses up bKeywordHutSwing when that is the reason, so a second call for the same pitch may
    /// answer differently.
    /// </summary>
    private bool MustMiss()
    {
        // Below Normal are PinPoint and BoarderLine, the two best placed kinds of pitch.
        if (manager.bHutSwingBot && pitcher.controlValue < ControlValue.Normal)
            return true;
        if (!manager.bGameFlowCurrentOn || manager.activeKeywordPitcherSkill == SkillIndex.None || !manager.bKeywordHutSwing)
            return false;
        manager.bKeywordHutSwing = false;
        return true;
    }

    private void SwingToHit()
    {
        aiContactPoint = BattingContact.SOLID;
        // Set here because this way skips getAiTiming, which otherwise records the timing.
        timing = BattingTiming.PERFECT;
        Swing(_PERFECT_TIMING);
    }

    private void SwingToMiss()
    {
        aiContactPoint = BattingContact.HUT_SWING;
        Swing(getAiTiming());
    }

    private void Swing(float hitRate)
    {
        aiCheckStep = Swings;
        bDecideSwing = true;
        aiTIming = hitRate;
    }

    private bool WantsToBunt()
    {
        if (manager.botBuntType != BotBunt.BuntTry)
            return false;
        var roll = MyMath.Percent();
        var isPitcher = position == CPlayer._PITCHER;
        if (!run.bOnBase[2])
            return (run.bOnBase[0] || run.bOnBase[1]) && manager.getScoreGab(1) >= 0 && roll <= 19 && isPitcher;
        // Lineup counts 2 to 4 are kept from bunting, as are cards above Rare, unless the batter
        // is a pitcher.
        var isWeak = isPitcher || (pBatter.rarity <= Rarity.Rare && curLineupCount is <= 1 or >= 5);
        return manager.getScoreGab(0) == 0 && !manager.bTopInning && manager.nInningCount >= 9 && roll <= 29 && isWeak;
    }
}
