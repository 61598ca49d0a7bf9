/*
 * Steers how a pitch turns out in a scenario stage, from the player's lead and the control value
 * of the pitch. scenariobotActiveCheck picks the stage's method; the methods for a batting bot
 * call BeginSteering before they choose, then set jjspecificState directly or through SteerInto,
 * which turns a Turnout into a state or into swing flags. They also leave bNoStrikeOutFlag, which
 * scenarioBotDecide reads once the bot has two strikes. A negative lead means that the bot is
 * ahead, and a lower control value is treated as a better pitch.
 */
using static baseballplay.BallPlayManager.JJ_SpecificState;
using Stage = baseballplay.Mode.Scenario_StageName;

namespace baseballplay;

// What becomes of a pitch in a stage, by the player's lead (the gap) and by how well it was thrown.
public partial class BallPlayManager
{
    private const int PinPointPitch = (int)ControlValue.PinPoint, PlainPitch = (int)ControlValue.Normal;

    /// <summary>
    /// AsHit and Taken switch steering off again, the others leave it on. GrounderOrFly is settled
    /// by a coin toss inside SteerInto, so callers need not roll for it.
    /// </summary>
    private enum Turnout { AsHit, Single, SafeDouble, Grounder, OneOutGrounder, Fly, GrounderOrFly, Taken }

    public void scenariobotActiveCheck()
    {
        if (!IsScenarioMatch || !ScenarioBotBattingSystem)
            return;
        var (gap, control) = (MyLead, (int)pitcher.controlValue);
        switch (Mode.scenario_StageName)
        {
            case Stage.ScenarioFirstLoseHurdle when bMyTurn:
                firstLoseActiveState_userBattig(gap, control);
                break;
            // Swallows the player's turn in every stage but the one above. It has to stay between
            // that case and the ones below, which take for granted that the bot bats.
            case var _ when bMyTurn:
                break;
            case Stage.ScenarioHittingLearn1 or Stage.ScenarioHittingLearn2 or Stage.ScenarioHittingLearnLose:
                hittingLearnActiveState_botBatting(gap, control);
                break;
            case Stage.ScenarioSmallHurdle or Stage.ScenarioHurdleLoseNoUpgrade or Stage.ScenarioHurdleWinUpgrade:
                smallHuddleAcitveState_botBatting(gap, control, false);
                break;
            case Stage.ScenarioSmallHurdleLose:
                smallHuddleAcitveState_botBatting(gap, control, true);
                break;
            case Stage.ScenarioFirstLoseHurdle:
                firstLoseActiveState_botBattig(gap, control);
                break;
            case Stage.ScenarioHurdleLoseCalmDown or Stage.ScenarioHurdleLoseUpgrade:
                smallHuddleAcitveState_botBatting2(gap, control, true);
                break;
            case Stage.ScenarioHurdleWinNoUpgrade:
                bigHuddleAcitveState_botBatting(gap, control);
                break;
        }
    }

    public void hittingLearnActiveState_botBatting(int gap, int control)
    {
        // Returns before BeginSteering, so after a plain or better pitch the flags keep what they
        // held.
        if (control <= PlainPitch)
            return;
        BeginSteering();
        if (gap >= 1)
            jjspecificState = gap == 1 ? JJ_Must_Fly_Out : JJ_Must_Big_Fly_Out;
    }

    public void smallHuddleAcitveState_botBatting(int gap, int control, bool easy)
    {
        BeginSteering();
        if (bTopInning)
        {
            SteerHurdlesTop(gap, control, easy, isGentle: false);
            return;
        }

        var isGood = control <= PlainPitch;
        // The limit for a giveaway hit is a lead of 4 in bVelmoMode and 6 otherwise, so a lead of
        // 5 is a hit in the first and goes to SteerWideHurdle in the second.
        if (gap >= (Mode.bVelmoMode ? 4 : 6))
            jjspecificState = isGood || easy ? JJ_Must_Fly_Single : JJ_Must_Fly_Double;
        else if (gap >= 2)
            SteerWideHurdle(control, easy);
        else if (gap == 1 && !isGood)
            SteerInto(easy ? Turnout.Fly : Turnout.Single);
        else if (gap == 1)
            SteerInto(control == PlainPitch && MyMath.Half() ? Turnout.Grounder : Turnout.Taken);
        else if (isGood)
            scenarioGrounder();
        else
            FoulUntilLastStrike();
        // Only a lead of exactly one and a pitch better than plain let the bot strike out. This
        // must follow BeginSteering, which sets the flag to true.
        bNoStrikeOutFlag = !(gap == 1 && control < PlainPitch);
    }

    public void smallHuddleAcitveState_botBatting2(int gap, int control, bool easy)
    {
        BeginSteering();
        if (bTopInning)
        {
            SteerHurdlesTop(gap, control, easy, isGentle: true);
            return;
        }

        // These three cases are taken out first because the switch has no Turnout for them. It
        // then sees plain pitches only at a lead of 4 or more (Single), or of 1 or less
        // (Grounder).
        if (gap >= 4 && control < PlainPitch)
            jjspecificState = JJ_Must_Big_Fly_Out;
        else if (gap is 2 or 3 && control == PlainPitch)
            jjspecificState = JJ_Must_Fly_Out;
        else if (gap <= 1 && control > PlainPitch)
            FoulUntilLastStrike();
        else
            SteerInto((gap, control) switch
            {
                (>= 4, > PlainPitch) => Turnout.SafeDouble,
                (>= 2, >= PlainPitch) => Turnout.Single,
                (1, < PlainPitch) => Turnout.Taken,
                _ => Turnout.Grounder,
            });
        // Strikeouts are allowed at a lead of 2 or 3 after a better than plain pitch, and at a
        // lead of 1 after a plain one too.
        bNoStrikeOutFlag = (gap, control) is not ((2 or 3, < PlainPitch) or (1, <= PlainPitch));
    }

    public void firstLoseActiveState_botBattig(int gap, int control)
    {
        BeginSteering();
        // Or-ed in, so a ban that is already set survives.
        NotHomeRun |= gap is >= 1 and <= 3;
        // The bot is level or ahead in the ninth, so the next two branches want an out. With one
        // out and a runner on third the fly is a short one whatever the control, since he could
        // score on a deeper one; that test must therefore come before the control test.
        var isNinth = gap <= 0 && nInningCount == 9;
        if (gap >= 4 && control > PlainPitch)
            jjspecificState = JJ_Must_Fly_Double;
        else if (isNinth && nOutCount == 1 && field.run.bOnBase[2])
            jjspecificState = JJ_Must_Short_Fly_Out;
        else if (isNinth && control >= PlainPitch)
            jjspecificState = JJ_Must_Fly_Out;
        else
            SteerInto((gap, control) switch
            {
                (>= 4, > PinPointPitch) or (>= 2, > PlainPitch) or (<= 0, >= PlainPitch) => Turnout.SafeDouble,
                (>= 2, _) or (1, > PinPointPitch) => Turnout.Single,
                _ => Turnout.Grounder,
            });
    }

    public void bigHuddleAcitveState_botBatting(int gap, int control)
    {
        BeginSteering();
        var isBad = control > PlainPitch;
        if (bTopInning)
        {
            // The pinpoint pitch becomes a grounder below, and scenarioGrounder may pick the
            // double play; this flag is set beforehand for that case. With the bot three or more
            // ahead it is not added.
            NotDoublePlay |= gap >= -2 && control == PinPointPitch;
            SteerInto(gap < -2 ? Turnout.GrounderOrFly
                : isBad ? Turnout.SafeDouble
                : control == PinPointPitch ? Turnout.Grounder : Turnout.Single);
        }
        else if (gap >= 4 && isBad)
        {
            jjspecificState = JJ_Must_Fly_Double;
        }
        else if (gap <= 0 && isBad && nStrikeCount == 2)
        {
            // With two strikes the bot lets a bad pitch go by; with fewer strikes the same lead
            // and control fall through to a Single.
            batter.aiSwingFlag = Batter.AISwingFlag.NoSwing;
        }
        else
        {
            // The arms are read from the top, so later ones mean only what is left. At a lead of 3
            // a bad pitch gives SafeDouble, a plain one Single and a better one OneOutGrounder.
            SteerInto((gap, control) switch
            {
                (>= 4, PlainPitch) or (>= 2, > PlainPitch) => Turnout.SafeDouble,
                (>= 4, _) or (>= 2, PlainPitch) or (_, > PlainPitch) => Turnout.Single,
                (>= 2, _) => Turnout.OneOutGrounder,
                (_, PlainPitch) => Turnout.AsHit,
                (1, _) => Turnout.Grounder,
                _ => Turnout.GrounderOrFly,
            });
        }
    }

    /// <summary>The player may come close, but not run away.</summary>
    public void firstLoseActiveState_userBattig(int gap, int control)
    {
        // In the ninth a player who leads by less than three bats without steering, so he can
        // still win.
        if (nInningCount == 9 && gap < 3)
            return;
        bOffense_JJ_Going = true;
        if (gap < 2)
            (NotHomeRun, jjspecificState) = (true, None);
        else
            SteerInto(Turnout.GrounderOrFly);
    }

    public void scenarioGrounder() => jjspecificState = MyMath.Half() ? JJ_Must_Grounder_Out : JJ_Must_DoublePlay_Out;

    public void scenarioFly() => jjspecificState = MyMath.Half() ? JJ_Must_Fly_Out : JJ_Must_Short_Fly_Out;

    /// <summary>
    /// Turns steering off so that the swing flag decides: no swing at the first strike, HutSwing
    /// after that.
    /// </summary>
    public void scenarioStrikeOut() => (bOffense_JJ_Going, batter.aiSwingFlag) =
        (false, nStrikeCount == 0 ? Batter.AISwingFlag.NoSwing : Batter.AISwingFlag.HutSwing);

    /// <summary>
    /// A roll of 65 gives 3 when lose is false but 2 when it is true; 0 can come only with lose, 3
    /// only without.
    /// </summary>
    public int getSmallHuddleControl(bool lose) => (lose, MyMath.Percent()) switch
    {
        (true, < 10) => 0,
        (true, < 40) or (false, < 15) => 1,
        (false, > 64) => 3,
        _ => 2,
    };

    /// <summary>A bot that must not strike out takes balls, and meets strikes well enough.</summary>
    public int scenarioBotDecide(bool bStrikeCheck)
    {
        // The normal decision holds until a third strike is possible and forbidden.
        if (nStrikeCount < 2 || !bNoStrikeOutFlag)
            return baseBotDecide(bStrikeCheck);
        if (!bStrikeCheck)
            return Take;
        // Lowers a contact value above NORMAL and keeps one below it; the timing is likewise held
        // within 1 to 5.
        batter.aiContactPoint = (BattingContact)Math.Min((int)batter.aiContactPoint, (int)BattingContact.NORMAL);
        batter.aiTimingPoint = (BattingTiming)Math.Clamp((int)batter.aiTimingPoint, 1, 5);
        return Swing;
    }

    private void BeginSteering() => bOffense_JJ_Going = bNoStrikeOutFlag = true;

    private void SteerInto(Turnout turnout)
    {
        switch (turnout)
        {
            case Turnout.AsHit:
                bOffense_JJ_Going = false;
                break;
            case Turnout.Single:
                scenarioSingle();
                break;
            case Turnout.SafeDouble:
                scenarioDouble(true);
                break;
            case Turnout.OneOutGrounder:
                (jjspecificState, NotDoublePlay) = (JJ_Must_Grounder_Out, true);
                break;
            case Turnout.Grounder:
            // Half of these go on to the fly case below, which takes GrounderOrFly without a
            // condition and so must come later.
            case Turnout.GrounderOrFly when MyMath.Half():
                scenarioGrounder();
                break;
            case Turnout.Fly or Turnout.GrounderOrFly:
                scenarioFly();
                break;
            case Turnout.Taken:
                scenarioStrikeOut();
                break;
        }
    }

    /// <summary>A bot that bats first gets a run or so, and no more.</summary>
    private void SteerHurdlesTop(int gap, int control, bool easy, bool isGentle)
    {
        // Once the bot leads by two, or by one when easy, it only makes outs. Otherwise a plain or
        // worse pitch gives a hit while nGameScore[1] is still 0, and a fly out after that.
        if (gap <= (easy ? -1 : -2))
            SteerInto(Turnout.GrounderOrFly);
        else if (control < PlainPitch && MyMath.Percent() > 32)
            scenarioGrounder();
        else if (control >= PlainPitch && nGameScore[1] == 0)
            SteerInto(easy || isGentle || MyMath.Half() ? Turnout.Single : Turnout.SafeDouble);
        else
            jjspecificState = control < PlainPitch || isGentle ? JJ_Must_Fly_Out : JJ_Must_Big_Fly_Out;
    }

    private void SteerWideHurdle(int control, bool easy)
    {
        NotHomeRun |= control > PlainPitch;
        if (control < PlainPitch)
            SteerInto(Turnout.OneOutGrounder);
        else if (control > PlainPitch && easy)
            scenarioSingle();
        else
            jjspecificState = control == PlainPitch ? JJ_Must_Big_Fly_Out : JJ_Must_Fly_Double;
    }

    /// <summary>
    /// A foul adds a strike only up to two, so the at-bat climbs to two strikes and then ends with
    /// a single.
    /// </summary>
    private void FoulUntilLastStrike()
    {
        if (nStrikeCount == 2)
            scenarioSingle();
        else
            jjspecificState = JJ_Must_Foul;
    }
}
