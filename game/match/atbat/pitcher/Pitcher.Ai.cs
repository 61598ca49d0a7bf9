/*
 * Picks and aims pitches for bots, tutorials, scripts and event games. The ball has to be chosen
 * before the course, because choosing it works out the break that the aim subtracts and the guwee
 * that bots use as control. aiCourseSelect then hands over to one way of aiming, which leaves its
 * result in the course fields, the control grades and the miss state. AimFlight passes the course
 * on to the flight, and a method that merely sets the course leaves that to its caller.
 */
using System.Numerics;

namespace baseballplay;

// Choosing and aiming without a player.
public partial class Pitcher
{
    /// <summary>
    /// bMyTurn means that the player bats, so the bot is the one pitching.
    /// </summary>
    private bool IsUserPattern => manager.botPitchType == BotPitch.UserPattern && manager.bMyTurn;

    public void aiBallSelect()
    {
        // This lesson uses ChooseBall, which leaves the memory of the last pitch as it was.
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
        {
            ChooseBall(PitchingArsenal.FASTBALL);
            return;
        }

        // A fastball share of 0 asks for a breaking ball and 100 for the fastball. Other bots
        // throw their best pitch in about 35% of cases and any pitch otherwise.
        ChooseAiBall(IsUserPattern ? manager.userBotBallSelect() : manager.botPitchType switch
        {
            BotPitch.OnlyBreak => PitchingMechanism.getSelecteBallByBreakingBall(pPitcher, 0),
            BotPitch.OnlyStrong => PitchingMechanism.getSelecteBallMostPowerful(pPitcher, 0),
            BotPitch.OnlyStrong_Break => PitchingMechanism.getSelecteBallMostPowerful(pPitcher, 1),
            BotPitch.TutorPitcher => PitchingMechanism.getSelecteBallByBreakingBall(pPitcher, 100),
            BotPitch.TutorPitcher2 => PitchingMechanism.getSelecteBallByBreakingBall(pPitcher, 80),
            _ => MyMath.Percent() < 35
                ? PitchingMechanism.getSelecteBallMostPowerful(pPitcher, 0)
                : PitchingMechanism.getSelecteBallByRandom(pPitcher),
        });
    }

    public void aiCourseSelect()
    {
        if (Mode.tutoMode != Mode.Tutorial.None)
        {
            tutorialCourseSelect();
            return;
        }

        // A script goes before the copied player, and both go before the bot's own aim.
        if (manager.checkScenarioPitch())
            scenarioCourseSelect();
        else if (IsUserPattern)
            userPatternCourseSelect();
        else
            botPitcherCourseSelect();
        // Comes after the aim because it replaces the course with a throw at the batter.
        if (Mode.pnr_botType == Mode.PNR_BotType.PNR_SCENARIOBOT && manager.bScenarioChoboModeOn)
            tutoChoboMode();
        (courseX2, courseY2) = (courseX, courseY);
        // The copied player and the plain bot have only set the course so far, so this step sends
        // it to the flight.
        AimFlight();
    }

    /// <summary>How good the aim of each kind of bot is.</summary>
    public void setBotCourseBalance(InGameBalanceBaseData data)
    {
        // Each bound is a running sum for a single roll in Course. Shares of 2000, 3000 and 4000
        // become 2000, 5000 and 9000, and the last 1000 of 10000 are Bad.
        veryHardPerfect = data.VeryHardPerfectPer;
        veryHardGood = veryHardPerfect + data.VeryHardGoodPer;
        veryHardNormal = veryHardGood + data.VeryHardNormalPer;
        hardPerfect = data.HardPerfectPer;
        hardGood = hardPerfect + data.HardGoodPer;
        hardNormal = hardGood + data.HardNormalPer;
        easyPerfect = data.EasyPerfectPer;
        easyGood = easyPerfect + data.EasyGoodPer;
        easyNormal = easyGood + data.EasyNormalPer;
    }

    /// <summary>The pitch that the stage's script names.</summary>
    public void scenarioCourseSelect()
    {
        // Without a script the course stays as it was.
        if (manager.getScenarioPitchValue() is not { } script)
            return;
        var at = manager.curPitch;
        // A negative entry keeps the ball that was chosen before.
        if (script.selected[at] >= 0)
            ChooseAiBall((PitchingArsenal)script.selected[at]);
        // Three special values of xPos name an area and leave yPos unread. Any other value is a
        // coordinate.
        SetPlainCourse(script.bMiss[at] ? UserControlValue.Miss : UserControlValue.Normal, script.xPos[at] switch
        {
            BallPlayManager.AimedAtMiddle => new Vector2(Within(15), Within(15)),
            BallPlayManager.AimedAtZone => new Vector2(Within(80), Within(80)),
            BallPlayManager.AimedAtEdges => MyMath.Percent() switch
            {
                < 40 => new Vector2(Outside(), Within(80)),
                < 80 => new Vector2(Within(80), Outside()),
                _ => new Vector2(Outside(), Outside()),
            },
            var x => new Vector2(x, script.yPos[at]),
        });
        // SetPlainCourse has just cleared the miss, so the script's own flag must be set after it.
        setMiss(script.bMiss[at]);

        static int Within(int range) => MyMath.GetRand(-range, range);
        static int Outside() => MyMath.GetRand(90, 105) * (MyMath.Half() ? 1 : -1);
    }

    /// <summary>
    /// A bot that aims like the player whom it was copied from. When his pitches are used up, it makes sure of the zone before it
    /// walks somebody: it aims at the edges then, and his control would carry half of that past them.
    /// </summary>
    public void userPatternCourseSelect()
    {
        var isSure = manager.nBallCount == 3 && !manager.HasRecordedPitch;
        var target = manager.userBotCourseSelect();
        // The recorded target is where the pitch should end, so the break comes off.
        SetCourse(target - new Vector2(preHenkaX, preHenkaY));
        // The grade is looked up by the end point, before the break is taken off. Otherwise a
        // corner pitch would be graded by where it was started.
        userControlValue = isSure
            ? UserControlValue.Perfect
            : manager.userBotControlValue((int)PitchingMechanism.getTargetValue(target.X, target.Y));
        controlValue = (ControlValue)userControlValue;
        setMiss(userControlValue == UserControlValue.Miss);
        // setMissControl replaces the course set above and may change controlValue again.
        if (userControlValue == UserControlValue.Miss)
            setMissControl();
    }

    public void botPitcherCourseSelect()
    {
        curBotLevel = manager.botLevel;
        // Index 0 is the player's score. A lead of 7-1 brings a Hard bot, while 8-3 is a gap of 5
        // and doesn't.
        if (curBotLevel != BotLevel.VeryHard && manager.nGameScore[0] - manager.nGameScore[1] > 5)
            curBotLevel = BotLevel.Hard;
        pControl = pGuwee;
        // In survival the extra 500 makes misses rarer: for guwee 500 the threshold falls from
        // 0.04 to 0.03. The two tutor bots don't miss.
        var misses = PitchingMechanism.getMiss(Mode.bSurvival ? pGuwee + 500 : pGuwee, FatigueStep.STAMINA_NORMAL) &&
            manager.botPitchType is not (BotPitch.TutorPitcher or BotPitch.TutorPitcher2);
        setMiss(misses);
        if (misses)
        {
            userControlValue = UserControlValue.Miss;
            controlValue = ControlValue.Miss;
            setMissControl();
            // A miss already has its target, and going on would aim over it.
            return;
        }

        var isStrike = WantsStrike();
        controlValue = ControlValue.Normal;
        // This grade comes from pControl. The target of a strike below comes from a roll of its
        // own, so the two may differ.
        userControlValue = PitchingMechanism.getControlValue(pControl);
        manager.checkJJPitchControl();
        SetCourse(isStrike ? StrikeCourse() : getBallControl());
    }

    /// <summary>
    /// Low pitches go to the bottom edge. The rest of the Perfect ones, and of the Good ones aimed
    /// at an end, go to the top.
    /// </summary>
    public Vector2 hardCourse()
    {
        var isLow = MyMath.Percent() < 25;
        return Course(hardPerfect, hardGood, hardNormal, isLow);
    }

    public Vector2 veryHardCourse()
    {
        var isLow = MyMath.Percent() < 30;
        return Course(veryHardPerfect, veryHardGood, veryHardNormal, isLow);
    }

    public Vector2 easyCourse() => Course(easyPerfect, easyGood, easyNormal, false);

    /// <summary>A pitch just off a corner.</summary>
    public Vector2 getBallControl() => PitchingMechanism.getCourse(
        UserControlValue.Perfect, preHenkaX, preHenkaY, false, MyMath.Percent() < 40, false);

    /// <summary>
    /// Bad puts a strike at 30 to 70% of the way from the middle to the border. Level1 and Level2
    /// draw about 10% Bad, 40% Normal, 35% Good and 15% Perfect.
    /// </summary>
    public UserControlValue getNormalValue()
    {
        if (curBotLevel is not (BotLevel.Level1 or BotLevel.Level2))
            return UserControlValue.Bad;
        return MyMath.Percent() switch
        {
            < 10 => UserControlValue.Bad,
            < 50 => UserControlValue.Normal,
            < 85 => UserControlValue.Good,
            _ => UserControlValue.Perfect,
        };
    }

    public void tutorialCourseSelect()
    {
        SetPlainCourse(UserControlValue.Bad, new Vector2(MyMath.GetRand(-30, 30), MyMath.GetRand(-30, 30)));
        if (!Mode.tutoMatch)
            return;
        // A first pitch far from the batter comes when a steal is reserved.
        if (manager.nBallCount == 0 && manager.nStrikeCount == 0 && batter.bStealReservation)
            ThrowAstray(MissControlType.Far);
        tutoChoboMode();
        // ThrowAstray changes the course without telling the flight, so it is aimed again.
        AimFlight();
    }

    /// <summary>A beginner about to lose is put on base.</summary>
    public void tutoChoboMode()
    {
        // Needs the ninth inning or later, two outs, two strikes and a score that is level or
        // behind. Callers must run AimFlight afterwards.
        if (manager.bMyTurn && manager.nOutCount == 2 && manager.nStrikeCount == 2 && manager.nInningCount >= 9 &&
            manager.nGameScore[0] <= manager.nGameScore[1])
        {
            ThrowAstray(MissControlType.Near);
        }
    }

    public void aiPracticeBallSelect(BallPlayManager.PracticePitchType type)
    {
        PitchingArsenal[] pitches =
        [
            PitchingArsenal.FASTBALL, PitchingArsenal.SLIDER, PitchingArsenal.CURVE, PitchingArsenal.CHANGEUP,
            PitchingArsenal.SINKER,
        ];
        // A type without an arm of its own takes one of the five at random.
        ChooseAiBall(type switch
        {
            BallPlayManager.PracticePitchType.Fastball => PitchingArsenal.FASTBALL,
            BallPlayManager.PracticePitchType.Curve => PitchingArsenal.CURVE,
            BallPlayManager.PracticePitchType.Slider => PitchingArsenal.SLIDER,
            BallPlayManager.PracticePitchType.ChangeUp => PitchingArsenal.CHANGEUP,
            BallPlayManager.PracticePitchType.Sinker => PitchingArsenal.SINKER,
            _ => pitches[MyMath.GetRand(0, pitches.Length)],
        });
    }

    public void practiceCourseSelect() =>
        SetPlainCourse(UserControlValue.Normal, new Vector2(MyMath.GetRand(-90, 90), MyMath.GetRand(-110, 110)));

    /// <summary>The batting games begin with fastballs, then one slider, then anything.</summary>
    public void aiBallSelect_EventGame1(int pitchNum)
    {
        // With event_pitch_phase1 at 4, pitches below 4 are fastballs, 4 is the slider, and from 5
        // on the bot chooses.
        if (pitchNum > manager.event_pitch_phase1)
            aiBallSelect();
        else
            ChooseBall(pitchNum == manager.event_pitch_phase1 ? PitchingArsenal.SLIDER : PitchingArsenal.FASTBALL);
    }

    public void aiBallSelect_AddPitch() => ChooseBall(PitchingArsenal.CHANGEUP);

    public void aiCourseSelect_EventGame1(int pitchNum, bool bAddPitch)
    {
        // Choosing a ball sets pGuwee too, so this must run after it or the fixed value would be
        // lost.
        pControl = pGuwee = bAddPitch ? 800 : 500;
        var x = MyMath.GetRand(-30, 30);
        var y = bAddPitch ? MyMath.GetRand(-60, -30) : MyMath.GetRand(-30, 30);
        // The opening fastballs keep the grade they had and are aimed without taking off the
        // break. The later pitches get a grade and end on the point drawn.
        if (!bAddPitch && pitchNum < manager.event_pitch_phase1)
        {
            SetCourse(new Vector2(x, y));
            AimFlight();
            return;
        }

        SetPlainCourse(
            bAddPitch ? UserControlValue.Good : UserControlValue.Bad, new Vector2(x - preHenkaX, y - preHenkaY));
    }

    /// <summary>Whether a bot aims into the zone.</summary>
    private bool WantsStrike()
    {
        var roll = MyMath.Percent();
        return manager.botBallThrowType switch
        {
            BallThrow.Ball_50 => roll < 50 || manager.nBallCount == 3,
            BallThrow.Ball_30 => roll < 70 || manager.nBallCount == 3,
            BallThrow.Ball_0 => true,
            _ => roll < 90,
        };
    }

    private Vector2 StrikeCourse()
    {
        // The order matters: OnlyStrong is tested before Easy, so an Easy bot with that pattern
        // aims like a Hard one.
        if (curBotLevel == BotLevel.VeryHard)
            return veryHardCourse();
        if (curBotLevel == BotLevel.Hard || manager.botPitchType == BotPitch.OnlyStrong)
            return hardCourse();
        if (curBotLevel != BotLevel.Easy)
            return PitchingMechanism.getCourse(getNormalValue(), preHenkaX, preHenkaY, true, false, false);
        // The tutor throws within 20 of the middle, where the ball is easiest to reach.
        return manager.botPitchType == BotPitch.TutorPitcher
            ? new Vector2(MyMath.GetRand(-20f, 20f), MyMath.GetRand(-20f, 20f))
            : easyCourse();
    }

    /// <summary>
    /// The bounds must be the running sums of setBotCourseBalance. With 2000, 5000 and 9000, a roll
    /// of 6000 is Normal and one of 9500 is Bad.
    /// </summary>
    private Vector2 Course(int perfect, int good, int normal, bool isLow)
    {
        var roll = MyMath.Percent10000();
        var control = roll < perfect ? UserControlValue.Perfect
            : roll < good ? UserControlValue.Good
            : roll < normal ? UserControlValue.Normal
            : UserControlValue.Bad;
        return PitchingMechanism.getCourse(control, preHenkaX, preHenkaY, true, isLow, false);
    }

    private void ThrowAstray(MissControlType type)
    {
        setMiss(true);
        userControlValue = UserControlValue.Miss;
        controlValue = ControlValue.Miss;
        // Keeps the pitch from getting past the catcher.
        wildPitchType = WildPitchType.None;
        missControlType = type;
        var side = Zone.UI_ZONE_WIDTH + MyMath.GetRand(0, 30) + 170;
        if (type == MissControlType.Near)
            AimAtBatter();
        // The batter stands on the side of -sign, so Near goes there and Far goes to the other
        // side, 170 to 200 past the border.
        SetCourse(new Vector2(type == MissControlType.Near ? -side * batter.sign : side * batter.sign, MyMath.GetRand(-50, 50)));
    }
}
