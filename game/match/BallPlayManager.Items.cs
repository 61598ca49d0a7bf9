/*
 * Turns special balls and bats into numbers for pitching and hitting. A ball is cleared and then
 * adds up to three abilities; a bat is mounted on CurrentBat(), after which applayBatFunction
 * copies its levels into fields that the bonus methods read. There is one set of level fields for
 * both sides, so it has to be copied again after a bat changes. For the bot, batBotInit draws
 * whether and at which count it takes a bat, batBotSetting waits for that count, and
 * batBotSettingComplete mounts the bat.
 */
namespace baseballplay;

// Bats and balls with abilities. A ball lasts one pitch, a bat one plate appearance.
public partial class BallPlayManager
{
    /// <summary>
    /// Index into userBat: 0 is the player, 1 the opponent. It follows bMyTurn, so the same call
    /// means another bat after the change of sides.
    /// </summary>
    private int OffenseSide => bMyTurn ? 0 : 1;

    public void pitcherBallInit()
    {
        pitcher_ball_gauge = pitcher_ball_heavy = pitcher_ball_perfect = 0;
        pitcher_ball_nomiss = pitcher_ball_fastball = pitcher_ball_breaking = 0;
        curBallInfo = null;
        Hud.BallUI.SetBall(null);
    }

    /// <summary>Throws the next pitch with this ball.</summary>
    public void pitcherBallSetting(BallInfo ballInfo)
    {
        // Must come first: most abilities add to the fields, so the last ball's values would stay
        // in them, and it also sets curBallInfo to null.
        pitcherBallInit();
        curBallInfo = ballInfo;
        SetBallItemAbility(ballInfo.GetATypeAbilityData(), ballInfo.GetATypeAbilityEffectData());
        SetBallItemAbility(ballInfo.GetBTypeAbilityData(), ballInfo.GetBTypeAbilityEffectData());
        SetBallItemAbility(ballInfo.GetCTypeAbilityData(), ballInfo.GetCTypeAbilityEffectData());
    }

    public void SetBallItemAbility(BallAbilityBaseData? ability, BallAbilityLevelData? level)
    {
        // A ball needn't have all three abilities; a missing one, or one without level data, adds
        // nothing.
        if (ability == null || level == null)
            return;
        var value = level.Effect1Value;
        switch ((BallEffect)level.Effect1Id)
        {
            // The smallest value wins, and 0 stands for none yet: 30 followed by 20 gives 20, and
            // 20 followed by 30 stays 20. When the guard fails, no other case fits and the field
            // is left alone.
            case BallEffect.SlowGauge when pitcher_ball_gauge == 0 || value < pitcher_ball_gauge:
                pitcher_ball_gauge = value;
                break;
            case BallEffect.Heavy:
                // Abilities of the same kind add up: 5 and 3 make 8.
                pitcher_ball_heavy += value;
                break;
            case BallEffect.WidePerfect:
                pitcher_ball_perfect += value;
                break;
            case BallEffect.NoMiss:
                // Replaces instead of adding, so with two of this kind the later ability counts.
                pitcher_ball_nomiss = value;
                break;
            case BallEffect.Fastball:
                pitcher_ball_fastball += value;
                break;
            case BallEffect.Breaking:
                pitcher_ball_breaking += value;
                break;
        }
    }

    /// <summary>
    /// Fastballs and rising balls use the fastball sum, all other pitches the breaking sum: a sum
    /// of 3 gives 30.
    /// </summary>
    public int ItemPitchValue(PitchingArsenal type) =>
        10 * (type is PitchingArsenal.FASTBALL or PitchingArsenal.RISING ? pitcher_ball_fastball : pitcher_ball_breaking);

    /// <summary>Back to plain bats, and a new choice for the player.</summary>
    public void batInit()
    {
        foreach (var bat in userBat)
            bat.Setting(null);
        // Reads the levels again from the bats just reset; without it the fields would keep those
        // of the old bat.
        applayBatFunction();
        Hud.BatUI.CheckBatUse(MyBatInfoList);
        Hud.BatUI.SetBat(null);
        Hud.BallUI.CheckBallUse(MyBallInfoList);
        batTimeRemain = 10;
        // Has to follow applayBatFunction, which would overwrite this level.
        if (Mode.bMothersDayEvent)
            exitVelocityLevel = 1;
    }

    /// <summary>Gives the side at bat a special bat.</summary>
    public void batSetting(BatInfo batInfo)
    {
        CurrentBat().Setting(batInfo);
        applayBatFunction();
        // The opponent's bat needs no more than its levels; what follows concerns the player's own
        // choice.
        if (!bMyTurn)
            return;
        // Against a person the choice is sent to the other client. Against a bot a draw decides
        // whether a forced out is dropped, and better bats make it likelier. The upper bound is
        // exclusive, as the list draw in batBotSettingComplete requires: total level 0 draws from
        // -3 to 0, one chance in four, and level 3 from -3 to 6, seven in ten.
        if (Mode.bPvpModeOrvane)
            pvpmanager.Instance.SendBatUISelect(batInfo.GetBatIndex());
        else if (MyMath.GetRand(-3, (2 * GetMyBatTotalLevel()) + 1) >= 0)
            ForgetForcedOut();
    }

    public CBat CurrentBat() => userBat[OffenseSide];

    public void updateBatState()
    {
        // Only the player's bat is put away here; on the opponent's turn it stays mounted.
        if (bMyTurn)
            batRelease();
    }

    public void batRelease()
    {
        CurrentBat().Setting(null);
        applayBatFunction();
    }

    /// <summary>
    /// Overwrites all nine levels from the bat in hand. Levels set by hand, as in eventGame1_BatSet
    /// and setTutoBatEffect, therefore last only until the next call and must be set after it.
    /// </summary>
    public void applayBatFunction()
    {
        exitVelocityLevel = checkBatFunction(BatFunction.ExitVelocity);
        pullHitLevel = checkBatFunction(BatFunction.PullHit);
        oppositHitLevel = checkBatFunction(BatFunction.OppositeHit);
        batTimingLevel = checkBatFunction(BatFunction.Timing);
        launchAngleLevel = checkBatFunction(BatFunction.LaunchAngle);
        batSweetSpotLevel = checkBatFunction(BatFunction.SweetSpot);
        addContactLevel = checkBatFunction(BatFunction.ContactUp);
        addPowerLevel = checkBatFunction(BatFunction.PowerUp);
        addVisionLevel = checkBatFunction(BatFunction.VisionUp);
    }

    /// <summary>Level of an ability of the bat in hand, from 1 to 5; 0 without it.</summary>
    public int checkBatFunction(BatFunction f) =>
        CurrentBat().batFunction.TryGetValue(f, out var level) ? Math.Clamp(level, 1, 5) : 0;

    /// <summary>The bat of the batting games.</summary>
    public void eventGame1_BatSet() => launchAngleLevel = 3;

    public void setTutoBatEffect()
    {
        if (bMyTurn)
            batTimingLevel = 2;
    }

    /// <summary>
    /// The fields belong to the side at bat, so the sum is the player's only while bMyTurn holds,
    /// as it does where batSetting calls this.
    /// </summary>
    public int GetMyBatTotalLevel() => exitVelocityLevel + pullHitLevel + oppositHitLevel + batTimingLevel + launchAngleLevel +
        batSweetSpotLevel + addContactLevel + addPowerLevel + addVisionLevel;

    /// <summary>Degrees that the bat lifts a ball hit at this angle.</summary>
    public float addLaunchAngle(float angleZ) => angleZ switch
    {
        < 25 => BattingMechanism.BatLaunchAngleWeight * launchAngleLevel * 1.7f,
        < 30 => BattingMechanism.BatLaunchAngleWeight * launchAngleLevel * 0.8f,
        _ => 0,
    };

    public float addExitVelocity() => BatPower(exitVelocityLevel, BattingMechanism.BatExitVelocityWeight);

    /// <summary>
    /// The sign mirrors the field for the batter's side: with sign 1 an angle of 30 earns this
    /// bonus, with sign -1 it counts as -30 and earns that of addOppositeHit. From -24 to 24
    /// neither applies.
    /// </summary>
    public float addPullHit(float angle) =>
        batter.sign * angle > 24 ? BatPower(pullHitLevel, BattingMechanism.BatPullHitWeight) : 0;

    public float addOppositeHit(float angle) =>
        batter.sign * angle < -24 ? BatPower(oppositHitLevel, BattingMechanism.BatOppositeHitWeight) : 0;

    /// <summary>How much larger the good part of the bat is.</summary>
    public float sweetSpotValue() => 1 + (BattingMechanism.BatSweetSpotWeight * batSweetSpotLevel * 0.2f);

    public float botBatContactValue() => batSweetSpotLevel * 0.01f;

    /// <summary>
    /// Ten times the points of the level: contact level 2 gives 20 points and so 200 here. Power
    /// and vision follow the same scale.
    /// </summary>
    public int addContactUpValue_byBat() => GetAddContact_byBat() * 10;

    public int addPowerUpValue_byBat() => GetAddPower_byBat() * 10;

    public int addVisionUpValue_byBat() => GetAddVision_byBat() * 10;

    public int GetAddContact_byBat() => BatPoints(addContactLevel, 10, 20, 30);

    public int GetAddPower_byBat() => BatPoints(addPowerLevel, 6, 12, 20);

    public int GetAddVision_byBat() => BatPoints(addVisionLevel, 10, 20, 30);

    /// <summary>Whether the bot will take a special bat against this batter's pitcher, and after which pitch.</summary>
    public void batBotInit()
    {
        // Cleared before the early returns, so a bat planned for an earlier batter can't carry
        // over.
        bot_bat_use = false;
        if (!Mode.CheckNormalMode() || Mode.bPvpModeOrvane || bMyTurn || botBatUseType == BotBatUse.Never)
            return;
        var draw = MyMath.GetRand(0, 100);
        // A lead of more than 5 runs for either side rules a bat out; at 5 it is still possible.
        // The draw is from 0 to 99, so a chance of 35 succeeds for 0 to 34, and a chance of 0 or
        // less can't succeed.
        if (Math.Abs(nGameScore[0] - nGameScore[1]) > 5 || draw >= BotBatChance())
            return;
        bot_bat_use = true;
        // Draws of 80 to 99, a fifth of them, put the bat off until the count is 1; otherwise it
        // comes at 0.
        bot_bat_use_count = MyMath.GetRand(0, 100) > 79 ? 1 : 0;
    }

    /// <summary>What the steered plate appearance is bound for: 1 a hit, −1 an out, 0 neither.</summary>
    public int checkJJNegativeCase()
    {
        if (!Mode.bJUJAK && !Mode.bReverseJUJAK)
            return 0;
        // Relies on the order of the enum. The arms are tried from the top, so the second one
        // covers only the states after JJ_Must_Fly_Double up to JJ_Must_Short_Fly_Out, with the
        // big fly out named separately.
        return jjspecificState switch
        {
            <= JJ_SpecificState.JJ_Must_Fly_Double => 1,
            <= JJ_SpecificState.JJ_Must_Short_Fly_Out or JJ_SpecificState.JJ_Must_Big_Fly_Out => -1,
            _ => 0,
        };
    }

    /// <summary>Before a pitch: so many balls and strikes are counted.</summary>
    public void batBotSetting(int count)
    {
        // The count must match exactly. An empty list is ruled out here because
        // batBotSettingComplete draws an index from it.
        if (!Mode.bPvpModeOrvane && !bMyTurn && bot_bat_use && count == bot_bat_use_count && botBatList.Count > 0)
            After(RandomSource.Looks.Range(0.1f, 1.2f), batBotSettingComplete);
    }

    public void batBotSettingComplete()
    {
        soundmanager.Instance.PlaySound(soundmanager.SoundID.BatMount);
        Hud.Event.SetChangeTheBat();
        var bat = botBatList[MyMath.GetRand(0, botBatList.Count)];
        // Only this type of bot gets the bat's abilities. For the others batSetting is skipped, so
        // their levels stay as they were and just LoadBat receives the bat.
        if (Mode.pnr_botType == Mode.PNR_BotType.PNR_USER_BOT)
        {
            batSetting(new BatInfo(bat));
            batter.setBatRealSize(); // for this pitch his ratings are settled already
        }

        batter.LoadBat(bat);
        // The plan is used up; no further bat comes until batBotInit draws again.
        bot_bat_use = false;
    }

    /// <summary>
    /// Level 1 gives the plain weight and each further level half of it more: level 2 gives 1.5
    /// times, level 5 three times the weight. Without the check level 0 would still give half.
    /// </summary>
    private static float BatPower(int level, float weight) => level < 1 ? 0 : weight * (0.5f + (0.5f * level));

    /// <summary>
    /// Level 1 takes the first value, so level 2 of 6, 12 and 20 gives 12, and a level outside 1 to
    /// 3 gives 0. Callers must pass three values, or the index runs past the end.
    /// </summary>
    private static int BatPoints(int level, params ReadOnlySpan<int> points) => level is >= 1 and <= 3 ? points[level - 1] : 0;

    private int BotBatChance()
    {
        // The user pattern counts only from userBotLevel 7 on; below that it falls to the last arm
        // and gives 0.
        var chance = botBatUseType switch
        {
            BotBatUse.Often => 35,
            BotBatUse.Always => 70,
            BotBatUse.UserPattern when Mode.userBotLevel >= 7 => userbot_batuse_per,
            _ => 0,
        };
        // Adjusts the chance to the decided result. For an out, bJUJAK gives -10, which no draw
        // can stay below, and otherwise 35 becomes 25. For a hit, bReverseJUJAK turns 35 into 50.
        // With both flags on, bJUJAK decides the outs and bReverseJUJAK the hits.
        return checkJJNegativeCase() switch
        {
            < 0 => Mode.bJUJAK ? -10 : chance - 10,
            > 0 when Mode.bReverseJUJAK => chance + 15,
            _ => chance,
        };
    }

    /// <summary>A good bat frees the player's batter of an out that was decided beforehand.</summary>
    private void ForgetForcedOut()
    {
        // Cleared whatever the state is, while bOffense_JJ_Going goes off only for the outs from
        // the grounder to the short fly.
        RJ_reverseJujackOn = false;
        if (jjspecificState is >= JJ_SpecificState.JJ_Must_Grounder_Out and <= JJ_SpecificState.JJ_Must_Short_Fly_Out)
            bOffense_JJ_Going = false;
    }
}
