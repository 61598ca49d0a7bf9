/*
 * Chooses the outcome for each batter that helps the player, and holds the settings that the other
 * kinds of steering share. initJJSetting gives the defaults, which jujack_reversejujack_setting
 * then overrides from a record. For each new batter checkVariousJujack clears the old values and
 * runs setJJState before setRJState. The choice waits in jjspecificState, bOffense_JJ_Going,
 * NotHomeRun and NotDoublePlay until checkJJState uses it at contact. checkRarityGab must have
 * compared batter and pitcher beforehand, since the rarity steps read its result.
 */
using static baseballplay.BallPlayManager.JJ_SpecificState;

namespace baseballplay;

// Bots that help the player: for each new batter, what his ball has to become.
public partial class BallPlayManager
{
    private const int LastInOrder = 8, BeginnersBattles = 14;

    /// <summary>The player's runs less the bot's.</summary>
    private int MyLead => nGameScore[0] - nGameScore[1];

    private static bool IsBeginner => Mode.totalBattlecount <= BeginnersBattles && Mode.CurrentStadium == 1;

    /// <summary>What holds unless the server says otherwise.</summary>
    public void initJJSetting(int stadium)
    {
        JJ_Stadium1SpecialRule = false;
        // So high a number keeps the limit out of reach until a record lowers it.
        JJ_consectiveHitLimit = 500;
        JJ_SO_AvoidPer = 50;
        JJ_Perfect_Pitch_Nerf = 90;
        JJ_Pitcher_Nerf = 100;
        // At zero neither rarity step passes its roll.
        JJ_Rarity_Nerf = JJ_Rarity_Buff = 0;
        (shortFlyAddValue, longFlyAddValue) = stadium switch
        {
            2 => (0.5f, 1.5f),
            3 => (-1, -2.2f),
            _ => (0, 0),
        };
    }

    /// <summary>Takes the server's record for the kind of steering that is on, and drops the other.</summary>
    public void jujack_reversejujack_setting()
    {
        JJ_Stadium1SpecialRule = false;
        JJ_consectiveHitLimit = 500;
        if (Mode.bJUJAK)
        {
            gameJJTableSetting(jjData);
            rjData = null;
        }
        else if (Mode.bReverseJUJAK)
        {
            // gameRJTableSetting would switch the mode off for null, so without a record it isn't
            // called and the usual tables stay in force.
            if (rjData != null)
                gameRJTableSetting(rjData);
            jjData = null;
        }
    }

    public void gameJJTableSetting(AIGameData? data)
    {
        if (data == null)
        {
            // Without a record the help goes on in stadium 1 and ends elsewhere.
            Mode.bJUJAK &= Mode.CurrentStadium == 1;
            return;
        }

        TakeTuning(data);
        Mode.bJUJAK &= !IsDenied(data.bJujack);
        (JJ_noMorejujackPer, JJ_noMoreJujackValue) = (data.noMoreJujackPer, data.noMoreJujackValue);
        (JJ_MinRun, JJ_MaxRun) = (data.jujackMinRun, data.jujackMaxRun);
        JJ_consectiveHitLimit = data.consectiveHitLimit;
        // A limit below 10 also switches on the rule that makes ChooseHelp call
        // consectiveHitLimit.
        JJ_Stadium1SpecialRule = data.consectiveHitLimit < 10;
    }

    public void setNoMoreJujack()
    {
        if (Mode.bJUJAK)
            noMoreJujack = MyMath.Percent() < JJ_noMorejujackPer;
    }

    /// <summary>Plans the bot's runs when it first comes to bat.</summary>
    public void makeJJAiScore()
    {
        // When the player is at home the bot bats first and plans without a score to go by;
        // otherwise its plan is tied to the player's runs.
        if (!Mode.bPvpModeOrvane && Mode.bJUJAK && !bMyTurn)
            JJ_AI_Score = bOppNoScoreFlag ? 0 : bMyHome ? PlanRunsAhead(MyMath.Percent()) : PlanRunsBehind(MyMath.Percent());
    }

    public void checkRarityGab(CPlayer batter, CPlayer pitcher)
    {
        (batterLevel, pitcherLevel) = (batter.curCard?.level ?? 0, pitcher.curCard?.level ?? 0);
        // Positive when the batter is the rarer one, negative when the pitcher is.
        JJ_rarityGab = batter.rarity - pitcher.rarity;
    }

    /// <summary>Decides what is to become of a new batter: a scene, a steered ball, or whatever he makes of it.</summary>
    public void checkVariousJujack()
    {
        // Comes before the early return, so that no outcome of the last batter survives even when
        // nothing is decided for this one.
        jujackValueInit();
        if (Mode.bPvpModeOrvane || checkGameFlowManager())
            return;
        checkNoStrikeOutFlag();
        setJJState();
        setRJState();
    }

    /// <summary>Nothing of the batter before holds for this one.</summary>
    public void jujackValueInit()
    {
        bOffense_JJ_Going = bDefense_JJ_Going = bJJ_MakeBatterHit = RJ_reverseJujackOn = false;
        inhibitorJujackOn = ScenarioJujackOn = easybotJujackOn = NotHomeRun = NotDoublePlay = false;
        (jjspecificState, fieldJujack, JJ_powerBuf) = (None, JJ_FieldingJujack.None, 0);
    }

    public void checkNoStrikeOutFlag()
    {
        if (Mode.bPvpModeOrvane)
            return;
        // The first case that fits wins: a survival game has 90 even when the help is on.
        var chance = Mode.bSurvival ? 90 : Mode.bJUJAK ? 85 : Mode.CurrentStadium switch { 1 => 70, 2 => 75, 3 => 85, _ => 90 };
        bNoStrikeOutFlag = MyMath.Percent() < chance;
    }

    public void setJJState()
    {
        if (Mode.bPvpModeOrvane)
            return;
        if (Mode.bJUJAK)
            ChooseHelp();
        else
            bOffense_JJ_Going = bDefense_JJ_Going = NotHomeRun = false;
        ChooseFieldingHelp();
    }

    /// <summary>Whether the batter is left alone because he is the last of the order, where pitchers bat.</summary>
    public bool pitcherCase()
    {
        // With the default of 100 a roll below 100 leaves the last batter alone.
        if (Teams.GetLineupCount() != LastInOrder || MyMath.Percent() >= JJ_Pitcher_Nerf)
            return false;
        bOffense_JJ_Going = bDefense_JJ_Going = NotHomeRun = false;
        return true;
    }

    /// <summary>The player bats last.</summary>
    public void setHomeState()
    {
        bOffense_JJ_Going = bDefense_JJ_Going = NotHomeRun = NotDoublePlay = false;
        var roll = MyMath.Percent();
        if (bMyTurn)
        {
            // Help ends once the player leads, or when noMoreJujack was drawn and his runs have
            // reached JJ_noMoreJujackValue. A roll of 40 with one out just prevents the double
            // play; a roll of 75 gives a single.
            if (MyLead <= 0 && !(noMoreJujack && nGameScore[0] >= JJ_noMoreJujackValue))
                SteerToHit(roll <= 49, roll <= 69 ? makeFreeTypeHit : makeSingle_RunnerOnebase);
        }
        else if (!IsBeginner && nGameScore[1] < JJ_AI_Score)
        {
            // The bot is given hits until it has its planned runs, never in a beginner's game.
            SteerToHit(roll <= 29, MyMath.Percent() >= 60 ? makeSingle_RunnerOnebase : makeFreeTypeHit);
        }
        else if (IsBeginner || roll <= 39)
        {
            // Once the bot has its runs, 40 rolls of the hundred make an out; a beginner's
            // opponent is put out whatever the roll.
            SteerTo(makeNoRunnerMove);
        }
    }

    /// <summary>The player bats first.</summary>
    public void setAwayState()
    {
        bOffense_JJ_Going = bDefense_JJ_Going = NotHomeRun = NotDoublePlay = false;
        var roll = MyMath.Percent();
        if (bMyTurn)
            HelpVisitor(roll);
        else if (IsBeginner || nGameScore[1] >= JJ_AI_Score)
            SteerTo(makeNoRunnerMove);
        else
            ApproachPlannedRuns(roll);
    }

    /// <summary>A rarer pitcher of the player's weakens the hits that the bot was given.</summary>
    public void checkRarityNerf()
    {
        // A nerf needs the player's pitcher to be rarer and at least as high in level as the
        // batter.
        if (bMyTurn || JJ_rarityGab >= 0 || pitcherLevel < batterLevel || MyMath.Percent() >= JJ_Rarity_Nerf)
            return;
        // A gap of -1 costs one tier half the time, -2 costs one or two, and -3 or less costs two.
        if (JJ_rarityGab > -3 && MyMath.Half())
            setNerfOneTier();
        else if (JJ_rarityGab < -1)
            setNerfTwoTier();
    }

    /// <summary>A rarer batter of the player's hits harder, or escapes the out that was meant for him.</summary>
    public void checkRarityBerf()
    {
        if (!bMyTurn || JJ_rarityGab <= 0 || batterLevel < pitcherLevel || MyMath.Percent() >= JJ_Rarity_Buff)
            return;
        // A gap of 1 passes with rolls below 20, a gap of 2 with rolls below 60, and a wider one
        // with rolls below 100.
        if (MyMath.Percent() >= JJ_rarityGab switch { 1 => 20, 2 => 60, _ => 100 })
            return;
        // The helped player gains power for makeJJBabicPower to add; the hindered one has his
        // planned out cancelled.
        if (Mode.bJUJAK)
            JJ_powerBuf = MyMath.GetRand(1f, 3f);
        else if (Mode.bReverseJUJAK)
            setBerfOneTier();
    }

    /// <summary>
    /// A ground double becomes a ground single and that a ground out; flies go down in the same way
    /// to a short fly out. Outs stay as they are.
    /// </summary>
    public void setNerfOneTier() => jjspecificState = jjspecificState switch
    {
        JJ_Must_Grounder_Signle => JJ_Must_Grounder_Out,
        JJ_Must_Grounder_Double => JJ_Must_Grounder_Signle,
        JJ_Must_Fly_Single => JJ_Must_Short_Fly_Out,
        JJ_Must_Fly_Double => JJ_Must_Fly_Single,
        var other => other,
    };

    /// <summary>
    /// Two tiers bring a double down to an out.
    /// </summary>
    public void setNerfTwoTier()
    {
        setNerfOneTier();
        setNerfOneTier();
    }

    public void setBerfOneTier()
    {
        // The range relies on the order of the enum between these two outs. Clearing both values
        // gives the ball back to the swing.
        if (jjspecificState is (>= JJ_Must_Grounder_Out and <= JJ_Must_Short_Fly_Out) or JJ_Must_Big_Fly_Out)
            (bOffense_JJ_Going, jjspecificState) = (false, None);
    }

    public void makeFreeTypeHit() => jjspecificState = MyMath.Percent() switch
    {
        < 40 => JJ_Must_Grounder_Signle,
        < 50 => JJ_Must_Grounder_Double,
        < 80 => JJ_Must_Fly_Single,
        _ => JJ_Must_Fly_Double,
    };

    public void makeSingle_RunnerOnebase()
    {
        jjspecificState = MyMath.Percent() < 50 ? JJ_Must_Grounder_Signle : JJ_Must_Fly_Single;
        // The bot's runners are held to the base they need; ChooseHelp releases them for the next
        // batter.
        if (!bMyTurn)
            jujackRunner(true);
    }

    public void makeNoRunnerMove() => jjspecificState = MyMath.Percent() switch
    {
        < 25 => JJ_Must_Grounder_Out,
        < 50 => JJ_Must_Short_Fly_Out,
        < 75 => JJ_Must_Fly_Out,
        _ => JJ_Must_DoublePlay_Out,
    };

    /// <summary>Whether the runners do without an extra base in the next play.</summary>
    public void jujackRunner(bool bActive)
    {
        foreach (var runner in field.run.Active)
            runner.jujackNomreBase = bActive;
    }

    /// <summary>Before two outs the player's ball keeps its own flight; it only can't become a double play.</summary>
    public void checkEasyMode()
    {
        if (bMyTurn && nOutCount < 2)
            (NotDoublePlay, jjspecificState) = (true, None);
    }

    /// <summary>Ends a bot's long row of hits.</summary>
    public void consectiveHitLimit()
    {
        if (bMyTurn || JJ_consectiveHitCount < JJ_consectiveHitLimit)
            return;
        makeNoRunnerMove();
        // Starts the row again, so the next forced out has to wait for a full row.
        JJ_consectiveHitCount = 0;
    }

    public void makeHardPitchingStype() => jjPitch = JJ_Pitch.JJ_Perfect;

    /// <summary>A player who is far ahead gets the bot's best pitches.</summary>
    public void checkJJPitchControl()
    {
        // HelpVisitor sets both the flag and the pitch style, at a lead of five or more.
        if (Mode.bPvpModeOrvane || !bDefense_JJ_Going || !bMyTurn || jjPitch != JJ_Pitch.JJ_Perfect)
            return;
        (pitcher.userControlValue, pitcher.controlValue) = (UserControlValue.Perfect, ControlValue.PinPoint);
        pitcher.curBotLevel = BotLevel.Hard;
    }

    public void noJujack() => Mode.bJUJAK = bOffense_JJ_Going = bDefense_JJ_Going = false;

    /// <summary>
    /// Text that is missing or unreadable isn't a denial, so the mode stays as it was.
    /// </summary>
    private static bool IsDenied(string text) => bool.TryParse(text, out var isOn) && !isOn;

    /// <summary>"Random", and any name that means nothing here, leave what the bot was drawn to be.</summary>
    private static void TakeName<T>(string name, ref T trait)
        where T : struct, Enum
    {
        // The name must match in case. Looking it up first also turns away numbers, which
        // Enum.Parse would accept.
        if (name != "Random" && Enum.GetNames<T>().Contains(name))
            trait = Enum.Parse<T>(name);
    }

    /// <summary>
    /// An empty or reversed range gives its lower end: from 3 to 3 yields 3.
    /// </summary>
    private static int DrawBelow(int from, int to) => to > from ? MyMath.GetRand(from, to) : from;

    private void TakeTuning(AITuningData data)
    {
        TakeName(data.botLevel, ref botLevel);
        TakeName(data.botPitch, ref botPitchType);
        TakeName(data.botPitchSpeed, ref botPitchSpeedType);
        TakeName(data.botBallThrow, ref botBallThrowType);
        TakeName(data.botBattingType, ref botBattingType);
        TakeName(data.botBattingApproch, ref botBattingApproch);
        TakeName(data.botRunner, ref botRunnerType);
        TakeName(data.botEmoji, ref botEmojiType);
        (JJ_SO_AvoidPer, JJ_Perfect_Pitch_Nerf) = (data.soAvoidPercent, data.perfectPitchNerf);
        (JJ_Pitcher_Nerf, JJ_Rarity_Nerf, JJ_Rarity_Buff) =
            (data.pitcherNerfPercent, data.rarityNerfPercent, data.rarityBuffPercent);
    }

    /// <summary>
    /// With JJ_MinRun 2 and JJ_MaxRun 6 after the eleventh battle, a roll of 50 draws between 2 and
    /// 6, and 85 between 4 and 7.
    /// </summary>
    private int PlanRunsAhead(int roll) => Mode.totalBattlecount switch
    {
        <= 5 => 0,
        <= 11 => roll > 64 ? 1 : 0,
        _ when roll <= 19 => 0,
        _ when roll <= 79 => DrawBelow(JJ_MinRun, JJ_MaxRun),
        _ => DrawBelow(JJ_MinRun + 2, JJ_MaxRun + 1),
    };

    /// <summary>Fewer than the player has made.</summary>
    private int PlanRunsBehind(int roll)
    {
        // Without a run by the player the range is empty and the plan is 0.
        var runs = DrawBelow(0, Math.Min(JJ_MaxRun, nGameScore[0]));
        return Mode.totalBattlecount switch { <= 5 => 0, <= 11 when roll <= 59 => Math.Min(runs, 1), _ => runs };
    }

    private void ChooseHelp()
    {
        jujackHitterCount = MyMath.GetRand(0, 3);
        (jjspecificState, jjPitch) = (None, JJ_Pitch.None);
        // Undoes the hold that makeSingle_RunnerOnebase may have put on the runners for the last
        // batter.
        jujackRunner(false);
        if (!pitcherCase())
        {
            if (bMyHome)
                setHomeState();
            else
                setAwayState();
            // The rarity steps work on the state just chosen. checkEasyMode follows them, because
            // before two outs it discards that state for the player.
            checkRarityNerf();
            checkRarityBerf();
            checkEasyMode();
        }

        if (JJ_Stadium1SpecialRule)
            consectiveHitLimit();
    }

    private void ChooseFieldingHelp()
    {
        // The subtraction works as long as both enums list these feats in the same order, counted
        // from JJ_Must_Strike_Out.
        if (jjspecificState is >= JJ_Must_Grounder_Infield_Diving and <= JJ_Must_Fly_OutField_Diving)
            fieldJujack = (JJ_FieldingJujack)(jjspecificState - JJ_Must_Strike_Out);
    }

    private void SteerTo(Action makeOutcome)
    {
        bOffense_JJ_Going = true;
        makeOutcome();
    }

    /// <summary>With one out it may be enough that no double play ends the inning.</summary>
    private void SteerToHit(bool mayOnlyProtect, Action makeHit)
    {
        if (mayOnlyProtect && nOutCount == 1)
            bOffense_JJ_Going = NotDoublePlay = true;
        else
            SteerTo(makeHit);
    }

    private void HelpVisitor(int roll)
    {
        // At a lead of 3 or 4, or when behind, no case fits and the player bats unaided.
        switch (MyLead)
        {
            case 0:
                SteerToHit(roll <= 49, makeFreeTypeHit);
                break;
            case 1 when roll <= 65:
            case 2 when roll <= 29:
                SteerTo(makeFreeTypeHit);
                break;
            case >= 5:
                makeHardPitchingStype();
                bDefense_JJ_Going = true;
                break;
        }
    }

    private void ApproachPlannedRuns(int roll)
    {
        var runners = field.run.getHowManyRunners2();
        // What the plan would still lack after a home run. With 4 planned, 1 scored and one runner
        // it is 1, so the ball may leave the park.
        var leftAfterHomeRun = JJ_AI_Score - nGameScore[1] - runners - 1;
        if (leftAfterHomeRun < 0)
        {
            // Below zero a home run would overshoot the plan, so a single or an out is chosen. At
            // -3, as with one run wanted and three runners on, a single needs a roll of 50 and a
            // lead that covers the runners.
            var mayHit = leftAfterHomeRun > -3 || (roll >= 50 && runners <= MyLead);
            SteerTo(mayHit ? makeSingle_RunnerOnebase : makeNoRunnerMove);
            return;
        }

        // At exactly zero the home run is ruled out, and this limit holds even when the roll below
        // gives no hit.
        bOffense_JJ_Going = NotHomeRun = leftAfterHomeRun == 0;
        if (roll <= 69)
            SteerTo(makeFreeTypeHit);
    }
}
