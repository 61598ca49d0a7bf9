/*
 * Turns the ball in play into one that fits the scene in activeKeyword. gameFlowPreSetting runs
 * first and sets the swing flags, the error marks or the speeds of fielders and runners. At
 * contact, checkGameFlow_Pre_JJState and checkGameFlowJJState pick a shaping method and pass it to
 * Reshape, which loads realPower, realAngleZ and realAngleX from BattedBall before the method
 * runs. The shaping methods read those three fields and write their result to BattedBall or
 * field.ball, or leave it to a GameFlow_Make helper. Most of the aimed outs rest on two searches,
 * FindFlyCatcher and FindGrounderCatcher.
 */
using static baseballplay.BallPlayManager.GameFlowKeyword;

namespace baseballplay;

// A chosen scene is prepared before each pitch, and gets its ball at contact.
public partial class BallPlayManager
{
    public void gameFlowPreSetting()
    {
        // Both flags are cleared before the early return, so a pitch without a scene can't inherit
        // them from the pitch before.
        bJJ_MakeBatterHit = bKeywordHutSwing = false;
        if (!bGameFlowAvailable || activeKeyword is < Homerun_Player or > Pitchingskill_Player)
            return;
        // While the opponent bats, a pitching scene asks for a missed swing at two strikes, or at
        // any count for GetaHeadStart. Other scenes need contact, so they ask for a hit instead;
        // the two flags are never both set.
        if (activeKeyword == Pitchingskill_Player)
            bKeywordHutSwing = !bMyTurn && (nStrikeCount == 2 || activeKeywordPitcherSkill == SkillIndex.GetaHeadStart);
        else
            bJJ_MakeBatterHit = !bMyTurn;
        if (activeKeyword is >= Error_Player and <= Clutch_Error_Bot)
            gameFlowErrorPreSetting();
        else if (activeKeyword is Defenceskill_Active_Player or Defenceskill_Active_Bot)
            gameFlowFieldSkillSetting();
    }

    /// <summary>Marks who will err: the card that the scene names, or else the weakest.</summary>
    public void gameFlowErrorPreSetting()
    {
        field.bNoRecoverError = true;
        // The marks of the last scene must go first, because gameFlowErrorExceptionSetting relies
        // on bErrorPossible and errorFielder naming the same positions.
        Array.Clear(bErrorPossible);
        errorFielder.Clear();
        var (fielders, limit) = (field.fielder[CPlayer._FIRSTBASEMAN..], field.GetErrorLimitValue());
        // A card index of 0 or less names nobody. A named fielder skips both the ability limit and
        // the PerfectFielding test; those apply only when the weak fielders are gathered, and if
        // none passes, errorFielder stays empty and the ball is later left alone.
        var named = Array.Find(fielders,
            one => errorSettingFielder > 0 && one.pFielder.curCard?.cardDataIndex == errorSettingFielder);
        foreach (var one in named != null
            ? [named]
            : fielders.Where(one => one.fieldingAbil <= limit && !one.pFielder.skillAvailable(SkillIndex.PerfectFielding)))
        {
            one.bCatchErrorFlag = one.bThrowErrorFlag = bErrorPossible[one.posIndex] = true;
            errorFielder.Add(one.posIndex);
        }
    }

    /// <summary>Makes the others just so fast that the fielder's skill decides the play.</summary>
    public void gameFlowFieldSkillSetting()
    {
        // Positions before first base have no prepared play here, and the check also keeps a
        // negative index away from the array.
        if (defensiveSkillPosindex < CPlayer._FIRSTBASEMAN)
            return;
        var star = field.fielder[defensiveSkillPosindex];
        star.errorForceInit();
        if (activeKeywordDefenseSkill is SkillIndex.QuickThrow or SkillIndex.DashThrow)
            PrepareRace(star.throwingAblil);
        else if (activeKeywordDefenseSkill is SkillIndex.PowerThrow or SkillIndex.Assist)
            PrepareRace(Math.Clamp(star.throwingAblil - 200, 400, 900));
        else if (activeKeywordDefenseSkill is SkillIndex.DivingCatch or SkillIndex.JumpCatch or SkillIndex.FieldCommander)
            star.jujackSetting(500);
    }

    /// <summary>Wind and thin air would spoil a ball that was made for a scene.</summary>
    public bool checkNoParkFactor_by_GameFlow() => bGameFlowCurrentOn;

    /// <summary>Keeps a side from the home runs or hits that the match denies it.</summary>
    public void checkGameFlow_Pre_JJState()
    {
        if (!bPre_JJ_Condition)
            return;
        // The home run check comes first, and each Reshape reads BattedBall again, so the hit
        // check starts from whatever ball the first one left there. Both can apply to the same
        // swing.
        if (bMyTurn ? bNoPlayerHomerun : bNoBotHomerun)
            Reshape(gameFlowNoHomerunSetting);
        if (bMyTurn ? bNoPlayerHit : bNoBotHit)
            Reshape(gameFlowNoHitSetting);
    }

    /// <summary>
    /// The switch only selects a method; it is run inside Reshape, once the three fields hold the
    /// current ball. A keyword without a shape gives null, and then only the fields are loaded.
    /// </summary>
    public void checkGameFlowJJState() => Reshape(activeKeyword switch
    {
        >= Homerun_Player and <= Clutch_Homerun_Bot => gameFlowHomerunSetting,
        >= Error_Player and <= Clutch_Error_Bot => gameFlowErrorExceptionSetting,
        Defenceskill_Active_Player or Defenceskill_Active_Bot => gameFlowDefensiveSkillSetting,
        Runningskill_Active_Player or Runningskill_Active_Bot => gameFlowRunningSkillSetting,
        Battingskill_Player or Battingskill_Bot => gameFlowBatterSkillSetting,
        Pitchingskill_Player => gameFlowPitcherSkillSetting,
        _ => null,
    });

    /// <summary>A foul stays one, and so low that nobody catches it: the scene waits for the next ball.</summary>
    public bool GameFlow_FoulException()
    {
        // Exactly 45 degrees still counts as fair. For a foul at 50 degrees with a height of 40,
        // the ball's height is drawn anew between 0 and 15 and the answer is true, which tells the
        // caller to stop shaping.
        if (Math.Abs(realAngleX) <= 45)
            return false;
        if (realAngleZ > 15)
            field.ball.angleZ = MyMath.GetRand(0f, 15f);
        return true;
    }

    public void gameFlowNoHomerunSetting()
    {
        // A ball that stays inside the park needs no change, so it keeps its power and may still
        // be a hit.
        if (GameFlow_FoulException() || !ClearsFence(SceneBall))
            return;
        // Power is only ever lowered here: 45 becomes 30 at an angle of 40 and 32 at an angle of
        // 10, while 28 stays 28.
        realPower = Math.Min(realPower, Math.Abs(realAngleX) > 30 ? 30 : 32);
        gameFlowFenceHitSetting();
    }

    public void gameFlowNoHitSetting()
    {
        if (GameFlow_FoulException())
            return;
        // There are three outcomes: a ball at the fence becomes a fly out to the outfielder on
        // that side, a ball that nobody catches goes to LeadToNearestFielder, and one that is
        // already caught stays as it is. Positive angles point to left field, so 30 goes to the
        // left fielder and -30 to the right fielder.
        var catcher = FindFlyCatcher(SceneBall);
        if (catcher == AtFence)
            GameFlow_MakeFlyOut(realAngleX switch
                { > 25 => CPlayer._LEFTFIELDER, < -25 => CPlayer._RIGHTFIELDER, _ => CPlayer._CENTERFIELDER });
        else if (catcher < 0)
            LeadToNearestFielder();
    }

    /// <summary>Sends the ball to somebody who is marked to err, unless it goes to one anyway.</summary>
    public void gameFlowErrorExceptionSetting()
    {
        if (GameFlow_FoulException() || errorFielder.Count == 0)
            return;
        // A fly counts only if a real fielder is under it; with nobody there, or with the ball at
        // the fence, whoever would pick it up on the ground is taken instead.
        var catcher = FindFlyCatcher(SceneBall) is >= 0 and not AtFence and var underFly ? underFly : FindGrounderCatcher();
        // Nothing changes when no one would reach the ball, or when the one who does is already
        // marked.
        if (catcher < 0 || bErrorPossible[catcher])
            return;
        var unlucky = getErrorJujackFielder();
        // An outfielder gets a simulated fly, an infielder a ball on the ground within 1.5 degrees
        // of his default angle. A negative answer from the draw fits neither branch and leaves the
        // ball alone.
        if (IsOutfield(unlucky))
        {
            BattedBall = field.ball.getFlyCatchCountSimulator_FlyballCatch(unlucky, -SceneSide, false);
        }
        else if (unlucky >= CPlayer._FIRSTBASEMAN)
        {
            BattedBall = new(
                AtMost(AtLeast(realPower, 20, 20, 25), 35, 33, 35), AtMost(AtLeast(realAngleZ, -25, -25, -20), 0, -5, 0),
                defenseDefaultAngle(unlucky) + MyMath.GetRand(-1.5f, 1.5f));
        }
    }

    /// <summary>
    /// Gives -1 for an empty list, so callers must test the result before they use it as a
    /// position.
    /// </summary>
    public int getErrorJujackFielder() => errorFielder.Count == 0 ? -1 : errorFielder[MyMath.GetRand(0, errorFielder.Count)];

    public void gameFlowDefensiveSkillSetting()
    {
        var star = defensiveSkillPosindex;
        // A position up to the catcher is turned into None, which matches no case, so the ball
        // stays untouched.
        switch (star > CPlayer._CATCHER ? activeKeywordDefenseSkill : SkillIndex.None)
        {
            case SkillIndex.DivingCatch or SkillIndex.FieldCommander:
                GameFlow_MakeDivingCatch(star);
                break;
            case SkillIndex.JumpCatch:
                GameFlow_MakeJumpCatch(star);
                break;
            case SkillIndex.DashThrow:
                GameFlow_MakeThrowingSkill(star, 2);
                break;
            case SkillIndex.HomerunSteal:
                GameFlow_MakeHomerunCatch(star);
                break;
            // The two Compatibility skills belong to one position each. With the shortstop as star
            // the play is always made for the second baseman; with the second baseman as star it
            // is his in about 60 of 100 cases, and otherwise the shortstop's.
            case SkillIndex.Compatibility when star == CPlayer._SHORTSTOP:
                GameFlow_MakeCompatibility(CPlayer._SECONDBASEMAN);
                break;
            case SkillIndex.Compatibility2 when star == CPlayer._SECONDBASEMAN:
                GameFlow_MakeCompatibility(MyMath.Percent() < 60 ? CPlayer._SECONDBASEMAN : CPlayer._SHORTSTOP);
                break;
            // The outfield condition binds only Assist; QuickThrow and PowerThrow come here from
            // any position.
            case SkillIndex.Assist when IsOutfield(star):
            case SkillIndex.QuickThrow or SkillIndex.PowerThrow:
                MakeBallToThrow(star);
                break;
        }
    }

    /// <summary>Whether a runner would tag up on a fly to this fielder.</summary>
    public bool flyPossible(int pos) => IsOutfield(pos) && nOutCount < 2 && (IsTaken(0), IsTaken(1), IsTaken(2)) switch
    {
        (_, false, false) => false,
        (false, false, true) => true,
        (true, false, true) when pos == CPlayer._LEFTFIELDER => true,
        _ => MyMath.Half(),
    };

    /// <summary>Runners draw anew after each foul: when the skill doesn't show any more, the ball stays as it is.</summary>
    public void gameFlowRunningSkillSetting()
    {
        // The plays are searched again at contact, because the runners may differ from those the
        // scene was chosen for.
        if (!FindRunningPlays().Any(play => play.skill == activeKeywordRunningSkill))
            return;
        if (activeKeywordRunningSkill == SkillIndex.RunnerRush)
        {
            realPower = AtLeast(realPower, 31, 29, 31);
            // Despite their names, nearOutfieldAngle and nearInfieldAngle yield a fielder's
            // position, which is what GameFlow_MakeThrowingSkill takes. The names with BabibOn do
            // yield an angle.
            GameFlow_MakeThrowingSkill(nearOutfieldAngle(realAngleX), 0);
        }
        else if (activeKeywordRunningSkill is SkillIndex.RunnerSprintTo1B or SkillIndex.RunnerDoublePlayBreaker)
        {
            // The sprint needs the long throw, from the left side.
            var isSprint = activeKeywordRunningSkill == SkillIndex.RunnerSprintTo1B;
            // Left is the positive side, so dropping the sign moves a ball at -20 to 20 and the
            // fielder is then looked up on that side.
            realAngleX = isSprint ? Math.Abs(realAngleX) : realAngleX;
            GameFlow_MakeThrowingSkill(nearInfieldAngle(realAngleX), isSprint ? 2 : 1);
            // Set after the call, so that it holds whatever the call does with the flag.
            bThrowingSkill_BotOverrun = false;
        }
    }

    public void gameFlowBatterSkillSetting()
    {
        switch (activeKeywordBattingSkill)
        {
            // The condition does work of its own: it may lower the foul ball. It is evaluated only
            // for these two skills, and a fair ball falls through to their own cases below.
            case SkillIndex.LeftPitcher or SkillIndex.Pressure when GameFlow_FoulException():
                break;
            case SkillIndex.LeftPitcher:
                BattedBall = new(MyMath.GetRand(35f, 40f), MyMath.GetRand(-5f, 5f), grounderBabibOn(realAngleX));
                break;
            case SkillIndex.Pressure:
                BattedBall = new(MyMath.GetRand(33f, 38f), MyMath.GetRand(-10f, 0f), flyBabibOn(realAngleX));
                break;
            case SkillIndex.RightPitcher or SkillIndex.GuessBreakingBall or SkillIndex.LineDrive or SkillIndex.Bombing:
                gameFlowStroingLinerHit();
                break;
            // Any batting skill not named above is shown with a home run.
            default:
                gameFlowHomerunSetting();
                break;
        }
    }

    public void gameFlowPitcherSkillSetting()
    {
        // These two show on a strike-out with their own kind of pitch: until then he only fouls it off.
        var foulsOff = fastballType(pitcher.selectedBallIndex) ? SkillIndex.HeadToHead : SkillIndex.Anomalous;
        // With HeadToHead and a fastball at one strike, the ball is sent 50 to 70 degrees to its
        // side, clearly past the 45 of the foul line. With the wrong kind of pitch the skill gets
        // an ordinary out instead.
        if (activeKeywordPitcherSkill == foulsOff && nStrikeCount < 2)
        {
            field.ball.angle = realAngleX > 0 ? MyMath.GetRand(50, 70) : MyMath.GetRand(-70, -50);
            return;
        }

        // These heights lie below the 20 that the next method tests, so the ball surely takes its
        // branch for low balls.
        if (activeKeywordPitcherSkill is SkillIndex.GrounderPitcher or SkillIndex.TwoSeam or SkillIndex.KnucleBall)
            realAngleZ = MyMath.GetRand(-20f, -5f);
        pitcherSkillJujack_grounder_fly();
    }

    /// <summary>An out of the kind that the swing was nearest to.</summary>
    public void pitcherSkillJujack_grounder_fly()
    {
        if (GameFlow_FoulException())
            return;
        if (realAngleZ < 20)
        {
            BattedBall = new(AtMost(realPower, 31, 29, 31), realAngleZ, flyBabibOn(realAngleX));
            return;
        }

        // The catcher is chosen by the power of the swing itself, so this must come before the
        // power is reduced: a fly of 34 goes to an outfielder, one of 25 to an infielder.
        var catcher = realPower > 28 ? nearOutfieldAngle(realAngleX) : nearInfieldAngle(realAngleX);
        realPower = AtMost(realPower, 28, 26, 28);
        GameFlow_MakeFlyOut(catcher);
    }

    /// <summary>
    /// Every other pitch counts as the opposite kind, the one that Anomalous needs.
    /// </summary>
    public bool fastballType(PitchingArsenal type) => type is PitchingArsenal.FASTBALL or PitchingArsenal.RISING;

    /// <summary>
    /// Shaping methods must be run through here, or they would judge the values of an earlier ball.
    /// </summary>
    private void Reshape(Action? shape)
    {
        (realPower, realAngleZ, realAngleX) = BattedBall;
        shape?.Invoke();
    }

    /// <summary>
    /// Gives the runners found for bases 1 to 3 one common speed, skipping bases without a runner.
    /// For a star in the outfield the infielders are set to 600 as well; the range ends before the
    /// left fielder.
    /// </summary>
    private void PrepareRace(int runnersSpeed)
    {
        for (var baseIndex = 1; baseIndex <= 3; baseIndex++)
        {
            if (field.run.getDestRunner(baseIndex) is { } runner)
                runner.jujackSetting(runnersSpeed);
        }

        foreach (var infielder in IsOutfield(defensiveSkillPosindex)
            ? field.fielder[CPlayer._FIRSTBASEMAN..CPlayer._LEFTFIELDER] : [])
            infielder.jujackSetting(600);
    }

    private void LeadToNearestFielder()
    {
        // The closest fielder is read before the ground search runs, so that search can't change
        // the value used below.
        var (nearest, onGround) = (field.ball.flyCatchClosestFielder, FindGrounderCatcher());
        // An infielder who can reach the ball gets it on the ground. Failing that, an outfielder
        // on either search means a fly out to the closest fielder; if only an infielder is closest
        // to the fly, just the direction changes. With nobody found, the ball stays.
        if (onGround >= 0 && !IsOutfield(onGround))
            BattedBall = new(realPower, AtMost(realAngleZ, 0, -5, 0), flyBabibOn(realAngleX));
        else if (onGround >= 0 || IsOutfield(nearest))
            GameFlow_MakeFlyOut(nearest);
        else if (nearest >= 0)
            field.ball.angle = flyBabibOn(realAngleX);
    }

    private void MakeBallToThrow(int star)
    {
        // flyPossible may toss a coin, so it is asked once and both the kind of ball and the flag
        // follow from that one answer.
        if (flyPossible(star))
        {
            GameFlow_MakeShorFly(star);
            bThrowingSkill_BotOverrun = true;
        }
        else
        {
            GameFlow_MakeThrowingSkill(star, 0);
        }
    }
}
