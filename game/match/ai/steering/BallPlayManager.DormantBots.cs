/*
 * Decides, for three bot types, whether a batter is put out, given a hit or left alone, going by
 * the inning, the outs, the score and a roll. checkEasyBot and checkInhibitor leave their answer
 * in a pair of flags. At contact checkAdvanceJJState picks the branch for Mode.pnr_botType, and
 * ForceOutcome or FollowScript turns that answer and the swing into a jjspecificState.
 * bOffense_JJ_Going has to be raised along with the state, because checkJJState steers no ball
 * without it.
 */
using static baseballplay.BallPlayManager.JJ_SpecificState;

namespace baseballplay;

// Bots that no match chooses any more: the easy one, the inhibitor, and the contact step of the scripted ones.
public partial class BallPlayManager
{
    /// <summary>
    /// Innings count from 1 and the columns of nInningScore from 0, so nInningCount must be at
    /// least 1 here.
    /// </summary>
    private int RunsOfThisHalf => nInningScore[offenseIndex, nInningCount - 1];

    public void setJJPitchState() { } // no pitch needs preparing for a steered ball

    public void makeJJPitch() { } // the steering leaves pitches to checkJJPitchControl

    public void makeJJSWing() { } // and swings to the batter

    public int nearFeidlerAngle() => 1; // straight at the centre fielder, whatever the ball

    public void easybotSetting()
    {
        (botBallThrowType, botLevel) = (BallThrow.Ball_0, BotLevel.Easy);
        PlayPlainly();
    }

    public void inhibitorSetting()
    {
        (botLevel, botPitchType, botBallThrowType) = (BotLevel.VeryHard, BotPitch.OnlyBreak, BallThrow.Ball_50);
        botBattingType = BotBattingType.OnlyPower;
        PlayPlainly();
    }

    public void noSpecialActionSetting() => ForgoTricks();

    public void makeBot_SpecialCaseSetting()
    {
        (botBattingApproch, botBattingType) = (BotBattingAproch.FirstBallHitter, BotBattingType.ContactType);
        (botPitchType, botPitchSpeedType, botBallThrowType) = (BotPitch.Normal, BotPitchSpeed.Random, BallThrow.Ball_10);
        botRunnerType = BotRunner.Never;
    }

    /// <summary>Whether the easy bot takes this batter in hand.</summary>
    public bool checkEasyBot()
    {
        if (Mode.pnr_botType != Mode.PNR_BotType.PNR_EASY_BOT)
            return false;
        NotHomeRun = NotDoublePlay = bNoStrikeOutFlag = false;
        var roll = MyMath.Percent();
        // Before the ninth a batter is put out once his half has two runs; until then he is left
        // alone.
        if (nInningCount < 9)
            return RunsOfThisHalf >= 2 && easyBotOn(true);
        // From the ninth on the player is given a hit at two outs, and before that just freedom
        // from double plays.
        if (bMyTurn)
            return nOutCount == 2 ? easyBotOn(false) : OnlyLimit(ref NotDoublePlay);
        // The bot's batter is put out more surely the further the player is behind: with a lead of
        // -2 a roll of 89 still does it and 90 doesn't.
        return roll < MyLead switch { >= 0 => 70, -1 => 80, >= -3 => 90, _ => 100 } && easyBotOn(true);
    }

    public bool easyBotOn(bool bReverse)
    {
        // True means that the batter is to be put out, false that he is to hit; ForceOutcome
        // receives it as isOut.
        easybotReverse = bReverse;
        return easybotJujackOn = true;
    }

    /// <summary>Whether the inhibitor takes this batter in hand.</summary>
    public bool checkInhibitor()
    {
        if (Mode.pnr_botType != Mode.PNR_BotType.PNR_INHIBITOR)
            return false;
        NotHomeRun = NotDoublePlay = bNoStrikeOutFlag = false;
        var roll = MyMath.Percent();
        // Unlike the easy bot, this one keeps the ball in the park while the half has fewer than
        // two runs.
        if (nInningCount < 9)
            return RunsOfThisHalf >= 2 ? inhibitorOn(true) : OnlyLimit(ref NotHomeRun);
        if (!bMyTurn)
        {
            // At two outs the bot's batter hits whatever the roll; before that a player's lead of
            // 1 gives 80, and a lead of 4 gives 100.
            var hits = nOutCount == 2 || roll < MyLead switch { > 3 => 100, >= 2 => 90, 1 => 80, _ => 70 };
            return hits ? inhibitorOn(false) : OnlyLimit(ref NotDoublePlay);
        }

        // Two runs behind with one out gives 30, so a roll of 29 puts the player's batter out and
        // 30 lets him be. The same score at two outs gives 45. Three runs in the half put him out
        // without regard to the chance.
        var chance = nOutCount < 2
            ? MyLead switch { >= 0 => 80, -1 => 70, >= -3 => 30, _ => 0 }
            : MyLead switch { >= -1 => 70, >= -3 => 45, _ => 20 };
        return (RunsOfThisHalf >= 3 || roll < chance) && inhibitorOn(true);
    }

    public bool inhibitorOn(bool bReverse)
    {
        inhibitorReverse = bReverse;
        return inhibitorJujackOn = bNoStrikeOutFlag = true;
    }

    /// <summary>At contact these bots choose a state; <see cref="checkJJState"/> makes the ball for it.</summary>
    public void checkAdvanceJJState()
    {
        switch (Mode.pnr_botType)
        {
            case Mode.PNR_BotType.PNR_EASY_BOT:
                checkEasyBotState();
                break;
            case Mode.PNR_BotType.PNR_INHIBITOR:
                checkInhibitorState();
                break;
            case Mode.PNR_BotType.PNR_SCENARIOBOT:
                checkScenarioState();
                break;
        }
    }

    public void checkEasyBotState()
    {
        // The easy bot spares the player's fouls, the inhibitor those of its own side, hence the
        // opposite arguments.
        if (easybotJujackOn)
            ForceOutcome(easybotReverse, savesFouls: bMyTurn);
    }

    public void checkInhibitorState()
    {
        if (inhibitorJujackOn)
            ForceOutcome(inhibitorReverse, savesFouls: !bMyTurn);
    }

    public void inhibitorForceOut(float power, float angle, float angleZ)
    {
        bOffense_JJ_Going = true;
        var roll = MyMath.Percent();
        // A ball hit like a home run needs an out deep in the field, so the launch angle and the
        // rolls below aren't consulted.
        if (myHomerunCheck(power, angleZ))
        {
            jjspecificState = roll < 60 ? JJ_Must_Big_Fly_Out : JJ_Must_Fly_OutField_Diving;
            return;
        }

        // The first roll decides on a spectacular catch, the second on its kind. For an ordinary
        // out with power 29, launch angle 20 and a second roll of 40, the third last arm gives
        // JJ_Must_Big_Fly_Out; a launch angle of exactly 12 counts as a grounder.
        jjspecificState = (isFeat: MyMath.Percent() < 20, kind: MyMath.Percent(), isFly: angleZ > 12) switch
        {
            (true, < 4, _) => JJ_Must_Grounder_Infield_Jumping,
            (true, _, true) => JJ_Must_Fly_OutField_Diving,
            (true, _, false) => JJ_Must_Grounder_Infield_Diving,
            (_, >= 50, true) => JJ_Must_Fly_Out,
            (_, _, true) => power > 28 ? JJ_Must_Big_Fly_Out : JJ_Must_Short_Fly_Out,
            _ => power > 30 ? JJ_Must_DoublePlay_Out : JJ_Must_Grounder_Out,
        };
    }

    /// <summary>The better the pitch, the smaller the hit.</summary>
    public void inhibitorForceHit(float power, float angle, float angleZ)
    {
        // Returning before bOffense_JJ_Going is raised leaves a home run with its own flight.
        if (myHomerunCheck(power, angleZ))
            return;
        bOffense_JJ_Going = true;
        if (pitcher.controlValue > ControlValue.BoarderLine)
            scenarioDouble(false);
        else if (pitcher.controlValue == ControlValue.BoarderLine && MyMath.Percent() > 59)
            scenarioDouble(true);
        else
            scenarioSingle();
    }

    public void scenarioSingle() => jjspecificState = MyMath.Half() ? JJ_Must_Grounder_Signle : JJ_Must_Fly_Single;

    public void scenarioDouble(bool notHomerun) =>
        (NotHomeRun, jjspecificState) = (notHomerun, MyMath.Percent() < 30 ? JJ_Must_Grounder_Double : JJ_Must_Fly_Double);

    public void checkScenarioState()
    {
        if (ScenarioJujackOn)
        {
            // A script that isn't active, or a clear foul, ends the matter: the missed-pitch
            // branch isn't tried while ScenarioJujackOn holds.
            if (curScenaroiValue is { active: true } script && !foulballCheck(field.ball.angle))
                FollowScript(script);
        }
        else if (Mode.pnr_botType == Mode.PNR_BotType.PNR_SCENARIOBOT && bScenarioMissballControlType != 0 && !bMyTurn &&
            IsMissedPitch)
        {
            (bOffense_JJ_Going, jjspecificState) = (true, JJ_Must_Big_Fly_Out);
            // From here on IsMissedPitch no longer holds for this pitch.
            pitcher.userControlValue = UserControlValue.Bad;
        }
    }

    private void PlayPlainly()
    {
        (botRunnerType, botOneMoreBaseType) = (BotRunner.Never, BotOneMoreBase.Never);
        (botPickOff, botBuntType, botBatUseType) = (BotPickoff.Never, BotBunt.Never, BotBatUse.Often);
    }

    /// <summary>The ball keeps its flight but for one limit; the batter isn't taken in hand.</summary>
    private bool OnlyLimit(ref bool limit)
    {
        // checkJJState looks at the limits just when bOffense_JJ_Going is true, so it is raised
        // even though no state is chosen. None has no entry in steeredRanges, which is why the
        // ball keeps its flight.
        bOffense_JJ_Going = limit = true;
        jjspecificState = None;
        return false;
    }

    /// <param name="isOut">The batter is to be out; otherwise he is to hit.</param>
    /// <param name="savesFouls">His fouls stay on the ground, where nobody catches them.</param>
    private void ForceOutcome(bool isOut, bool savesFouls)
    {
        var (power, angleZ, angle) = BattedBall;
        if (foulballCheck(angle))
        {
            if (savesFouls && angleZ > 0)
                field.ball.angleZ = MyMath.GetRand(-30, 0);
        }
        else if (isOut)
        {
            inhibitorForceOut(power, 0, angleZ);
            // The out may be a diving or jumping catch, and fieldJujack must then name the same
            // feat.
            ChooseFieldingHelp();
        }
        else
        {
            inhibitorForceHit(power, 0, angleZ);
        }
    }

    private void FollowScript(s_value script)
    {
        // None and Out keep the former state and leave the steering off, so checkJJState doesn't
        // rewrite what is set below.
        bOffense_JJ_Going = script.jujack is not (s_jujack_batting.None or s_jujack_batting.Out);
        jjspecificState = script.jujack switch
        {
            s_jujack_batting.Grounder => JJ_Must_Grounder_Out,
            s_jujack_batting.Grounder_Hard => JJ_Must_DoublePlay_Out,
            s_jujack_batting.Fly_Short => JJ_Must_Short_Fly_Out,
            s_jujack_batting.Fly_Long => JJ_Must_Fly_Out,
            s_jujack_batting.Hit_Long => JJ_Must_Fly_Double,
            s_jujack_batting.Hit_Short => JJ_Must_Grounder_Signle,
            _ => jjspecificState,
        };
        // The pattern matches whatever the ball is and serves to name it. A scripted power of 30
        // becomes 28 to 32, while zero or less keeps the swing's own number.
        if (script.jujack == s_jujack_batting.None && BattedBall is var own)
            BattedBall = new(About(script.power, own.Power), About(script.angleZ, own.AngleZ), About(script.angle, own.Angle));

        static float About(int scripted, float own) => scripted > 0 ? scripted + MyMath.GetRand(-2f, 2f) : own;
    }
}
