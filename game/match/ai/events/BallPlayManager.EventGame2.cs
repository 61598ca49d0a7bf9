/*
 * Runs the game in which the player pitches at a target. ReadyEventPitch calls OfferTargetPitch,
 * which sets the target going and starts the clock; stopEvent2Target freezes it,
 * startEventGame2Pitch throws, and checkCount_EventGame2 scores the ball or the time-out. The
 * throw leaves its arrival point in e2_arriveX and e2_arriveY for the scoring, and event_combo_num
 * carries the run of hits from one pitch to the next.
 */
namespace baseballplay;

// Pitching at a target.
public partial class BallPlayManager
{
    /// <summary>
    /// Answers of checkEvent2; any other value is a hit that earns the first, lower-numbered pair
    /// of points.
    /// </summary>
    private const int MissedTarget = 0, InsideTarget = 2;

    /// <summary>Four choices for each pitch: 1 fastball, 2 curve, 3 slider, 4 change-up, 5 sinker.</summary>
    private static readonly int[][] dictatedPitches =
    [
        [1, 1, 1, 1], [2, 1, 1, 3], [1, 1, 1, 4], [2, 1, 4, 1], [1, 1, 1, 5],
        [2, 3, 4, 5], [1, 2, 1, 1], [4, 2, 5, 1], [1, 3, 1, 1], [5, 4, 2, 1],
    ];

    /// <summary>
    /// Counts pitches from 1 and clamps at both ends: pitch 6 draws from 2, 3, 4 and 5, and pitch
    /// 11 draws from the tenth row again.
    /// </summary>
    public int getNextBall(int pitchNum) =>
        dictatedPitches[Math.Clamp(pitchNum - 1, 0, dictatedPitches.Length - 1)][MyMath.GetRand(0, 4)];

    /// <summary>
    /// Not an iterator itself, so the batter and the ball are prepared at the moment of the call;
    /// the returned steps still have to be run.
    /// </summary>
    public IEnumerator<Wait> initInningBatter_EventGame2()
    {
        batter.initBatter_EventGame1();
        field.ball.setBorderValue();
        return LoadBatterIfDue();
    }

    public void initEvent2_SettingRule()
    {
        // The built-in rule serves when the server sent no rules at all. A rule list that has run
        // out gives null instead.
        var rule = event2_rule == null ? OwnTargetRule(eventGame1_pitchNum) : FindEventRule(event2_rule, eventGame1_pitchNum);
        // A null rule matches none of the property patterns and so ends in ScaleUpDown_Move. The
        // first flag stands for scaling and the second for moving.
        event2_curMoveType = rule switch
        {
            { AreaEffectIsOnOff1: false, AreaEffectIsOnOff2: false } => Event2_MoveType.Stop,
            { AreaEffectIsOnOff2: false } => Event2_MoveType.ScaleUpDown,
            { AreaEffectIsOnOff1: false } => Event2_MoveType.Move,
            _ => Event2_MoveType.ScaleUpDown_Move,
        };
        // Without a rule the points of the previous pitch stay in force.
        if (rule == null)
            return;
        (event2_InsideAreaScore1, event2_InsideAreaScore2) = (rule.InsideAreaScore1, rule.InsideAreaScore2);
        (event2_InsideAreaComboScore1, event2_InsideAreaComboScore2) = (rule.InsideAreaComboScore1, rule.InsideAreaComboScore2);
        // The rule holds the penalty as a positive number, so 20 becomes -20 and can simply be
        // added to the score.
        event2_OutSideAreaScore = -rule.OutSideAreaScore;
    }

    public void initEvent2Target()
    {
        var zone = battingview.zoneUI;
        // A still target is placed within 20 of the centre on both axes, the other kinds within
        // 50.
        var reach = event2_curMoveType == Event2_MoveType.Stop ? 20 : 50;
        zone.setEvent2TargetPos(MyMath.GetRand(-reach, reach), MyMath.GetRand(-reach, reach), 0);
        if (event2_curMoveType is Event2_MoveType.ScaleUpDown or Event2_MoveType.ScaleUpDown_Move)
            zone.setEvent2TargetScale(MyMath.GetRand(0.3f, 0.7f));
        // A target that also scales gets a smaller value, 0.8 to 1.3, than one that moves alone,
        // 1.5 to 2.
        if (event2_curMoveType == Event2_MoveType.Move)
            zone.setEvent2TargetPosition(MyMath.GetRand(1.5f, 2f));
        else if (event2_curMoveType == Event2_MoveType.ScaleUpDown_Move)
            zone.setEvent2TargetPosition(MyMath.GetRand(0.8f, 1.3f));
    }

    /// <summary>The player has let go: the target stands still for the ball, and the clock no longer counts.</summary>
    public void stopEvent2Target()
    {
        battingview.zoneUI.setEvent2TargetStop();
        startPitchEvent = true;
        Hud.Control.StopTimer();
    }

    /// <summary>
    /// The arrival point is summed from the pitcher's course and preHenka values, so these must be
    /// set before the call.
    /// </summary>
    public void startEventGame2Pitch()
    {
        eventProcess = EventProcessType.Pitched;
        cameraZoomCheck();
        pitcher.startPitchingAnim();
        field.initPitcher_EventGame();
        bUpdate = true;
        playState = PlayState.PLAY_BATTING_VIEW;
        (e2_arriveX, e2_arriveY) = (pitcher.courseX2 + pitcher.preHenkaX, pitcher.courseY2 + pitcher.preHenkaY);
        battingview.zoneUI.setEventArrivePos(true, e2_arriveX, e2_arriveY);
    }

    public void checkCount_EventGame2(bool bTimeOut)
    {
        var zone = battingview.zoneUI;
        zone.setEventArrivePos(false, 0, 0);
        // On a time-out the player has not let go, so the target and the clock are stopped here.
        if (bTimeOut)
            stopEvent2Target();
        // A time-out counts as a miss without asking the zone, since no ball has arrived.
        var hit = bTimeOut ? MissedTarget : zone.checkEvent2(e2_arriveX, e2_arriveY);
        // The first hit makes 1 and is no combo; the second makes 2 and is. A miss starts over at
        // 0.
        event_combo_num = hit == MissedTarget ? 0 : event_combo_num + 1;
        var isCombo = event_combo_num > 1;
        // With the built-in rule, two inside hits and then a miss give 20, 30 and -20.
        var points = hit switch
        {
            MissedTarget => event2_OutSideAreaScore,
            InsideTarget => isCombo ? event2_InsideAreaComboScore2 : event2_InsideAreaScore2,
            _ => isCombo ? event2_InsideAreaComboScore1 : event2_InsideAreaScore1,
        };
        // After a time-out there is no ball to mark. Otherwise points below 1 are drawn as a ball
        // and the rest as a strike.
        if (!bTimeOut)
            Hud.Control.zone.zoneSetTrace(e2_arriveX, e2_arriveY, points < 1 ? COUNT_TYPE.Ball : COUNT_TYPE.Strike);
        if (hit != MissedTarget)
            MainManager.Sound.PlayOneShotSound("target_hit");
        // The total stops at 0, so it can fall by less than the points shown beside it.
        AddEventScore(points);
        Hud.Field.MakeEventGameScore(points, isCombo);
        voiceManager.Instance.PlayEventResult(points);
        Hud.Control.EventGameScoreUpdate();
        Run(checkCount_EventGame2_Process(hit == InsideTarget));
    }

    /// <summary>
    /// Leaves two seconds between the result and the call for the next pitch, with the pitcher's
    /// reaction to an inside hit halfway.
    /// </summary>
    public IEnumerator<Wait> checkCount_EventGame2_Process(bool bReaction)
    {
        yield return Wait.Seconds(1);
        if (bReaction)
            pitcher.pitcherReaction_EventGame2();
        yield return Wait.Seconds(1);
        batter.bReadyAnim = field.run.bStealSignOn = field.run.bPickOffSignOn = false;
        Event_PitchReady(false);
    }

    /// <summary>
    /// By pitches thrown: 1 gives a still target, 2 to 4 a scaling one, 5 to 7 a moving one, and 0
    /// or more than 7 both.
    /// </summary>
    private static Event_Game2_Rules OwnTargetRule(int pitchesThrown) => new()
    {
        InsideAreaScore1 = 10,
        InsideAreaScore2 = 20,
        InsideAreaComboScore1 = 15,
        InsideAreaComboScore2 = 30,
        OutSideAreaScore = 20,
        AreaEffectIsOnOff1 = pitchesThrown is not (1 or 5 or 6 or 7),
        AreaEffectIsOnOff2 = pitchesThrown is < 1 or > 4,
    };

    private void OfferTargetPitch()
    {
        event2_lastType = event2_curMoveType;
        batter.aiSwingFlag = Batter.AISwingFlag.NoSwing;
        // PrepareEventPitch has already counted this pitch, so the first one passes 1.
        Hud.Control.initZone_EventGame2(eventGame1_pitchNum);
        initEvent2Target();
        Hud.Control.InitTimerEventGame2();
        eventProcess = EventProcessType.PitchTimer;
    }
}
