/*
 * Counts down the seconds allowed for a pitch and sets the pitch off when they run out. initTimer
 * or initTimer_EventGame2 resets the state and, after ThrowDelay, raises one of two update flags;
 * Step then advances the flagged clock and acts once per counted second. While the player bats
 * against a bot, botTime and botTime2 decide at which second the bot moves. stopTimer closes the
 * clock once a pitch has begun, while timerFinish handles one that ran out.
 */
using System.Globalization;

namespace LateInnings;

/// <summary>The pitch clock. While the player bats it shows no number, but a bot pitches by it.</summary>
public class Ui_Timer : HudPart
{
    public const int max_time = 8, max_time_EventGame2 = 5;

    private const int GuideTime = 20, HurryTime = 3;
    private const float ThrowDelay = 0.2f;

    public Label? timerLabel;
    public Figure? anim, timerSpine;
    public SoundSource? timerSound;
    public int curTime = max_time, botTime = 4, botTime2 = 6;
    public float timeCheck;
    public bool bMyTurn, bTimerUpdate, bTimerEventGame2Update, bTimerStop, bBotPickoff;
    public string strTimerText = "TIMER", strWaitingText = "WAITING";

    /// <summary>
    /// Gives 20 seconds to a player who pitches in the guide match, and 8 in the other cases.
    /// </summary>
    private int FullTime => Mode.tutoMode == Mode.Tutorial.GuideMatch && !bMyTurn ? GuideTime : max_time;

    public void initTimer()
    {
        Begin();
        bBotPickoff = false;
        if (!bMyTurn)
        {
            ShowTime(FullTime);
        }
        else
        {
            SetText(strWaitingText);
            if (!Mode.bPvpModeOrvane)
                DrawBotTimes();
        }

        // The count starts 0.2 seconds later, and timerstart then sets curTime afresh.
        After(ThrowDelay, timerstart);
    }

    public void initTimer_EventGame2()
    {
        Begin();
        ShowTime(max_time_EventGame2);
        After(ThrowDelay, timerstart_EventGame2);
    }

    public void timerstart()
    {
        curTime = FullTime;
        timeCheck = 0;
        bTimerUpdate = true;
    }

    public void timerstart_EventGame2()
    {
        curTime = max_time_EventGame2;
        timeCheck = 0;
        bTimerEventGame2Update = true;
    }

    /// <summary>A pitch has begun.</summary>
    public void stopTimer()
    {
        // Repeated calls end here until Begin clears the flag for the next pitch, so the closing
        // animation plays once.
        if (bTimerStop)
            return;
        if (!bMyTurn)
            timerSound?.Stop();
        Close();
        timerstop();
        bTimerStop = true;
        // The node stays on for half a second so that the closing animation can be seen.
        After(0.5f, deactive);
    }

    /// <summary>The match ends or stands still: nobody pitches by this clock any more.</summary>
    public void disableTimer()
    {
        StopRoutines();
        CancelCalls();
        bTimerUpdate = false;
        curTime = max_time;
    }

    public void timerstop()
    {
        curTime = 0;
        timeCheck = 0;
        bTimerUpdate = bTimerEventGame2Update = false;
    }

    public void deactive() => Node.IsOn = false;

    public IEnumerator<Wait> timerFinish()
    {
        if (!bMyTurn)
        {
            Control.pitchingControl.pitchControlCancel();
            Control.zone.BallMemoryHide();
        }

        // Cleared before the first wait, so that Step doesn't count on and start this routine a
        // second time.
        bTimerUpdate = false;
        Close();
        Control.hidePitchGauge();
        // Nothing is started if a pitch is already under way, or if the player bats against a
        // person, whose pitch doesn't come from this clock.
        if (!manager.startPitchEvent && !(bMyTurn && Mode.bPvpModeOrvane))
        {
            // Set before the wait, so that whoever checks it during those 0.2 seconds finds the
            // pitch already begun.
            manager.startPitchEvent = true;
            if (!bMyTurn)
            {
                // The player let his time run out: the try counts as a pitch and as a time-over,
                // and a random pitch is chosen before startMyPitch throws it.
                manager.fTotalPitchTry++;
                manager.fTotalPitchTimeOver++;
                manager.ai_RandomPitch();
            }

            yield return Wait.Seconds(ThrowDelay);
            if (bMyTurn)
                manager.startOtherPitch();
            else
                manager.startMyPitch();
        }

        HideGuides();
        deactive();
    }

    /// <summary>
    /// Unlike timerFinish, this throws nothing. If no pitch has begun, the time-out goes to
    /// checkCount_EventGame2 instead.
    /// </summary>
    public void timerFinish_EventGame2()
    {
        bTimerEventGame2Update = false;
        Close();
        Control.hidePitchGauge();
        Control.pitchControlCancel();
        manager.pitch.pitchOrigin.releaseIndicator();
        if (!manager.startPitchEvent)
            manager.checkCount_EventGame2(true);
        Control.pitchingControl.PitchControlActive(false);
        deactive();
    }

    protected override void Created()
    {
        timerSpine?.Node.IsOn = false;
        strTimerText = Util.GetStringKey_Ingame("Ingame.Timer", timerLabel, false);
        strWaitingText = Util.GetStringKey_Ingame("Ingame.Wating", timerLabel, false);
    }

    protected override void Step()
    {
        var isLesson = Mode.instantTutoMode == Mode.InstanceTutorial.Pitching && !bMyTurn;
        // Tick counts as a side effect of the condition. The second branch asks for !bTimerUpdate
        // so that a Tick that returned false isn't followed by another in the same step, and a
        // clock held by the pitching lesson stands still.
        if (bTimerUpdate && !isLesson && Tick())
            CountPitch();
        else if (bTimerEventGame2Update && !bTimerUpdate && Tick())
            CountEventGame2();
    }

    private void Begin()
    {
        CancelCalls();
        manager.startPitchEvent = bTimerStop = false;
        // A copy for this pitch: the texts and the finish go by it even if the manager's turn
        // changes meanwhile.
        bMyTurn = manager.bMyTurn;
        anim?.State.Play(0, "01_Timer_On");
        Pop("appear");
    }

    /// <summary>A bot thinks as long as suits its temper, and takes its stance a moment before it pitches.</summary>
    private void DrawBotTimes()
    {
        bBotPickoff = manager.CheckUserbotPickoff();
        var chance = RandomSource.Looks;
        (botTime, var stance) = manager.botPitchSpeedType switch
        {
            BotPitchSpeed.Fast => (chance.Range(5, 7), 1),
            BotPitchSpeed.Slow_Gesei => (chance.Range(1, 3), 2),
            _ => (chance.Range(1, 6), chance.Range(1, 3)),
        };
        // The clock runs down from 8, so a larger number comes earlier. A fast bot with botTime 5
        // gets botTime2 6: it takes its stance when 6 is reached and pitches at 5.
        botTime2 = botTime + stance;
    }

    /// <summary>Once in sixty steps, whose sum is a little less than a second.</summary>
    private bool Tick()
    {
        timeCheck += Clock.Step;
        // With a step of 1/60 the limit is about 0.9917. After 59 steps the sum is 0.9833 and
        // falls short; the sixtieth passes even if rounding leaves it just under 1.
        if (timeCheck < 1 - (Clock.Step / 2))
            return false;
        timeCheck = 0;
        curTime--;
        return true;
    }

    private void CountPitch()
    {
        if (bMyTurn)
        {
            SetText(strWaitingText);
        }
        else
        {
            Hurry();
            // One second before the end the pitcher is forced into his set position, ready for the
            // pitch at zero.
            if (curTime == 1)
                manager.pitcher.forcedSetPosition();
            ShowTime(curTime);
        }

        if (manager.bMyTurn)
            FollowPitcher();
        if (bTimerUpdate && curTime < 1)
            Run(timerFinish());
    }

    private void FollowPitcher()
    {
        // Comes before the check for a person as opponent, so the batter is readied at the last
        // second in both kinds of match.
        if (curTime == 1)
            Control.battingControl.setAdjustFinishReady();
        if (Mode.bPvpModeOrvane)
            return;
        if (bBotPickoff)
        {
            // The pickoff takes the place of stance and pitch, at the second when the stance would
            // be due.
            if (curTime == botTime2)
                botPickoffStart();
        }
        else if (curTime == botTime2)
        {
            manager.pitcher.setPitchPosition();
        }
        else if (curTime == botTime)
        {
            Run(timerFinish());
        }
    }

    private void botPickoffStart()
    {
        // Stops the count for good, since no pitch follows; initTimer has to start the next one.
        bTimerUpdate = bBotPickoff = false;
        Close();
        Control.hidePitchGauge();
        Control.pitchingControl.PitchControlActive(false);
        if (Mode.tutoMode == Mode.Tutorial.GuideMatch)
            Control.zone.tutoDragGuide(false, "");
        manager.field.run.myControlPickOff(FieldParm.FIRSTBASE_INDEX);
        deactive();
    }

    private void CountEventGame2()
    {
        Hurry();
        ShowTime(curTime);
        if (curTime < 1)
            timerFinish_EventGame2();
    }

    private void Hurry()
    {
        if (curTime <= HurryTime)
            Pop("pulse");
        // The label pulses at each second from 3 down, but the sound and the countdown figure
        // start just once, at exactly 3.
        if (curTime != HurryTime)
            return;
        if (Mode.bSoundOn)
            timerSound?.Play();
        if (timerSpine == null)
            return;
        timerSpine.Node.IsOn = true;
        timerSpine.State.Clear();
        timerSpine.State.Play(0, "01_Count_Down");
    }

    /// <summary>
    /// Plays the closing animations but leaves the clock's own node on; deactive switches that off.
    /// </summary>
    private void Close()
    {
        timerSpine?.Node.IsOn = false;
        anim?.State.Play(0, "01_Timer_Off");
        Pop("leave");
    }

    private void HideGuides()
    {
        Control.pitchingControl.PitchControlActive(false);
        Control.zone.tutoDragGuide(false, "");
        Control.zone.tutoFingerGuide(false);
        Control.zone.gaugeTextDeactive();
    }

    private void ShowTime(int seconds) =>
        SetText(string.Create(CultureInfo.InvariantCulture, $"{strTimerText} : <color=#FFFF00>{seconds}</color>"));

    private void Pop(string animation) => timerLabel?.Get<AnimationPlayer>()?.Play(animation);

    private void SetText(string text) => timerLabel?.Text = text;
}
