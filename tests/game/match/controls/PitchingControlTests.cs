/*
 * Checks how a pitch is chosen, aimed and judged, by the bar, by the circle or without a gauge,
 * and what the clock, the catcher and throws to a base do to it. Begin sets the two modes that
 * make up a Way and then opens a match in which the player pitches. Aim picks the curve and leaves
 * the finger down on the zone; the release that follows ends the aim. After that the tests wait
 * for the gauge or for IsThrown and compare the verdict and the match's counters.
 */
namespace LateInnings.Tests.Match;

public sealed class PitchingControlTests : ControlStand
{
    public enum Way { Bar, Circle, Auto }

    private static Ui_Pitch Panel => Control.pitchingControl;

    /// <summary>
    /// ControlStand.Begin gives the pitcher fastball, 0, curve, 0, sinker, so the curve has index
    /// 2.
    /// </summary>
    private static Node Curve => Panel.BallSelect[2].Node;

    private bool IsThrown => Manager.eventProcess == EventProcessType.Pitched;

    [Theory]
    [InlineData(Way.Bar)]
    [InlineData(Way.Circle)]
    [InlineData(Way.Auto)]
    public void No_fumble_throws_and_then_the_chosen_pitch_goes_where_the_mouse_let_go(Way way)
    {
        Begin(way);
        var place = PlaceOf(Curve);
        Click(place);
        Press(place);
        Wait(0.3f);
        Release(1, 0);
        ClickElsewhere();
        Press(Free);
        Move(50, 50);
        Minimise();
        Assert.False(Manager.startPitchEvent || Panel.pitchGague2.IsRunning);

        Press(Free);
        // The aim takes over the 60 to the left as they are, but of the 500 downwards it keeps
        // only 142.
        Release(-60, -500);
        MatchTable.RunUntil(() => IsThrown, 4);
        Assert.Equal((PitchingArsenal.CURVE, -60, -142),
            (Manager.pitcher.selectedBallIndex, Zone.pitcherCursorX, Zone.pitcherCursorY));
        Assert.Equal(0, Manager.fTotalPitchTimeOver);
    }

    [Theory]
    [InlineData(UserControlValue.Normal)]
    [InlineData(UserControlValue.Good)]
    [InlineData(UserControlValue.Perfect)]
    [InlineData(UserControlValue.Miss)]
    public void The_bar_judges_by_the_band_that_the_marker_is_drawn_on(UserControlValue band)
    {
        Begin(Way.Bar);
        Aim();
        var bar = Panel.pitchGague2;
        // The release comes when the marker reaches a drawn point. The start of the figure normal
        // already makes a Good, the start of perfect a Perfect, and its bone band a Miss. For
        // Normal the marker is compared with itself, which is true from the start, so the bar is
        // let go at once.
        var (figure, bone) = band switch
        {
            UserControlValue.Good => (bar.normal, "begin"),
            UserControlValue.Perfect => (bar.perfect, "begin"),
            UserControlValue.Miss => (bar.perfect, "band"),
            _ => (bar.timing, "marker"),
        };
        MatchTable.RunUntil(() => bar.timing.PlaceOf("marker")!.Value.X >= figure.PlaceOf(bone)!.Value.X, 3);
        Release();
        Assert.Equal((true, band), (Manager.startPitchEvent, Panel.controlValue));
    }

    [Theory]
    [InlineData("normalRing", UserControlValue.Normal)]
    [InlineData("goodRing", UserControlValue.Good)]
    [InlineData("perfectRing", UserControlValue.Perfect)]
    [InlineData(null, UserControlValue.Miss)]
    public void The_circle_judges_by_the_ring_that_it_has_passed_and_no_button_stops_it(string? ring, UserControlValue verdict)
    {
        Begin(Way.Circle);
        Aim();
        Release();
        var circle = Panel.pitchGague;
        MatchTable.RunUntil(() => circle.bStart, 1);
        ClickElsewhere();
        if (ring is not null)
        {
            // The circle shrinks, so it has passed a ring once its scale is no larger than that
            // ring's. Without a ring nobody taps; it runs out and counts as one miss.
            MatchTable.RunUntil(() => circle.circle2.LocalScale.X <= circle.Node.Find(ring)!.LocalScale.X, 3);
            Click(Free);
        }

        MatchTable.RunUntil(() => IsThrown, 4);
        Assert.Equal((verdict, ring is null ? 1 : 0), (Panel.controlValue, Manager.fTotalPitchMiss));
    }

    [Fact]
    public void A_ring_that_runs_when_the_match_is_called_throws_no_pitch()
    {
        Begin(Way.Circle);
        Aim();
        Release();
        MatchTable.RunUntil(() => Panel.pitchGague.bStart, 1);
        BallPlayManager.Hud.Run(Manager.botgame_coverFocus(16));
        MatchTable.RunUntil(() => Manager.bGameOver || IsThrown, 6);
        Assert.False(IsThrown);
    }

    [Fact]
    public void Auto_pitching_draws_its_verdict_and_the_strike_out_pitch_overrules_it()
    {
        Begin(Way.Auto);
        int[] rolls = [3999, 4000, 7999, 8000, 9899, 9900];
        // The rolls stand on both sides of each limit: below 4000 gives 0, from 4000 on 1, from
        // 8000 on 2 and from 9900 on 4.
        Assert.Equal([0, 1, 1, 2, 2, 4], rolls.Select(static roll => (int)PitchJudge.Draw(roll, 0, 0)));
        (Manager.gujongAddSkill, Manager.nStrikeCount) = ((SkillIndex)5004, 2);
        // Without the skill and the two strikes, this roll would lie in the last range and give 4.
        Assert.Equal(UserControlValue.Perfect, PitchJudge.Draw(9999, 0, 0));
    }

    [Fact]
    public void Catcher_mode_off_ends_auto_pitching_too()
    {
        Begin(Way.Auto);
        Preferences.Set("CatcherModeOnOff", 1);
        MainManager.Popup.OpenPopup<Ui_InGameOptionPopup>()!.OnClickCatcherModeOnOffButton();
        Assert.Equal((false, "button_auto_pitch_off"), (Mode.NoPitchGauge, Zone.catcher_mode_button_image.Sprite?.Name));
    }

    [Fact]
    public void A_ball_that_slows_the_ring_never_speeds_it_up()
    {
        Begin(Way.Circle);
        PitchingMechanism.GUAGE_LEVEL = 1;
        var plain = SizeAfter(ball: 0);
        Assert.Equal(plain, SizeAfter(ball: 3));
        PitchingMechanism.GUAGE_LEVEL = 0;
        Assert.True(SizeAfter(ball: 0) < SizeAfter(ball: 1));

        // Starts the ring anew with the given ball and returns its size after one second. The ring
        // shrinks, so a larger result means a slower ring.
        float SizeAfter(int ball)
        {
            Manager.pitcher_ball_gauge = ball;
            Panel.pitchGague.Node.IsOn = true;
            Panel.pitchGague.init(PitchingArsenal.CURVE, static () => { }, bTuto: false);
            Wait(1);
            return Panel.pitchGague.curScale;
        }
    }

    [Fact]
    public void The_catcher_calls_the_pitch_and_the_switch_sends_him_off_only_after_it()
    {
        Mode.bCatcherMode = true;
        Begin(Way.Bar);
        Assert.DoesNotContain(Panel.BallSelect, static button => button.IsRunning);
        Click(Zone.catcher_mode_button);
        MatchTable.RunUntil(() => Panel.pitchGague2.IsRunning, 3);
        Click(Free);
        MatchTable.RunUntil(() => IsThrown, 1);
        // The switch ends the mode for the match only after the called pitch has been thrown,
        // while the stored preference still reads 1.
        Assert.Equal((0, false, 1), (Manager.fTotalPitchTimeOver, Mode.bCatcherMode, Preferences.GetInt("CatcherModeOnOff")));
        Assert.Equal((Manager.pitcher.selectedBallIndex, 0), (Manager.batter.lastSelectBall, Manager.batter.conSameBall));
    }

    [Fact]
    public void The_catcher_s_pitch_asks_for_the_tap_until_one_was_in_the_gold()
    {
        Mode.bCatcherMode = true;
        Begin(Way.Bar);
        var bar = Panel.pitchGague2;
        WaitForBar();
        Assert.True(Zone.dragGuide.Node.IsActive);
        // A cancelled pitch hides the guide but teaches nothing, so it has to come back with the
        // next bar. Only the tap at perfectPos below keeps it away.
        Panel.pitchControlCancel();
        Assert.False(Zone.dragGuide.Node.IsOn);

        Panel.initPitchControl();
        WaitForBar();
        MatchTable.RunUntil(() => bar.timerposition >= bar.perfectPos, 3);
        Assert.True(Zone.dragGuide.Node.IsActive);
        Click(Free);
        Assert.False(Zone.dragGuide.Node.IsOn);

        Panel.initPitchControl();
        WaitForBar();
        Assert.False(Zone.dragGuide.Node.IsOn);

        void WaitForBar() => MatchTable.RunUntil(() => bar is { IsRunning: true, bUpdate: true }, 3);
    }

    [Fact]
    public void A_pick_off_stops_the_catcher_and_is_counted()
    {
        Mode.bCatcherMode = true;
        Begin(Way.Circle, 0);
        Assert.True(Zone.catcher_pointer.IsOn);
        Click(Control.Steal_On[0]);
        // Begin allows one pick-off, so the count falls from 1 to 0. After two more seconds there
        // must still be no pitch chosen, or the catcher's call went on behind the throw.
        Assert.Equal((0, false), (Manager.currentPickoffNum, Zone.catcher_pointer.IsOn));
        Wait(2);
        Assert.Equal((false, PitchingArsenal.NONE), (Manager.pitchTypeSelected, Manager.batter.lastSelectBall));
    }

    [Fact]
    public void Against_a_person_a_throw_to_a_base_is_offered_with_the_pitches()
    {
        Begin(myTurn: false, 0);
        Control.deactiveStealObj();
        // Only the batter is ready so far. The throw to a base has to stay hidden until the
        // pitcher's own flag is set, and then come together with the pitches.
        Mode.bPvpModeOrvane = Manager.bPvpBatterReadyCheck = true;
        Manager.Event_PitchReady(false);
        Wait(1);
        Assert.False(Control.StealpickInfo.IsActive);
        Manager.bPvpPitchReadyCheck = true;
        Wait(0.1f);
        Assert.True(Control.StealpickInfo.IsActive && Panel.BallSelect[0].Node.IsActive);
    }

    [Fact]
    public void A_special_ball_waits_for_its_pitch_while_the_pitcher_throws_to_a_base()
    {
        Begin(Way.Bar, 0);
        Manager.pitcherBallSetting(new BallInfo(1));
        Click(Control.Steal_On[0]);
        MatchTable.RunUntil(() => Manager.eventProcess == EventProcessType.BattingReady);
        Assert.NotNull(Manager.curBallInfo);
    }

    [Fact]
    public void A_press_that_began_before_the_aim_throws_once_it_is_too_long_for_a_click()
    {
        Begin(Way.Bar);
        Mode.textGuide = true;
        Click(Curve);
        Wait(0.1f);
        Press(Free);
        Wait(0.2f);
        Release();
        // This press began 0.1 seconds after the choice and was short enough to be a click, so it
        // throws nothing and brings up the guide. Held until the marker is in the perfect band,
        // the same press throws.
        Assert.False(Manager.startPitchEvent);
        Assert.Equal(Util.GetStringKey_Ingame("Ingame.ControlGuide1", null, false), Zone.dragGuide.Text);

        Manager.pitcher.setPitch();
        Panel.initPitchControl();
        Click(Curve);
        Wait(0.1f);
        Press(Free);
        var bar = Panel.pitchGague2;
        MatchTable.RunUntil(() => bar.IsRunning && bar.timerposition >= bar.perfectPos, 3);
        Release();
        Assert.Equal((true, UserControlValue.Perfect), (Manager.startPitchEvent, Panel.controlValue));
    }

    [Fact]
    public void A_pitch_chosen_as_the_clock_runs_out_is_thrown()
    {
        Begin(Way.Bar);
        MatchTable.RunUntil(() => Control.pitchTimer.curTime == 1, 9);
        // Leaves about a tenth of the last second. The clock still counts a time-over, but it has
        // to keep the curve instead of choosing for the player.
        Wait(0.9f);
        Click(Curve);
        MatchTable.RunUntil(() => Manager.pitcher.bRelease, 4);
        Assert.Equal((PitchingArsenal.CURVE, 1), (Manager.pitcher.selectedBallIndex, Manager.fTotalPitchTimeOver));
    }

    [Fact]
    public void The_clock_takes_the_aim_from_a_player_who_holds_too_long()
    {
        Begin(Way.Bar);
        Aim();
        MatchTable.RunUntil(() => Manager.startPitchEvent, 9);
        // The clock has already started the pitch. This late release must neither count a second
        // try nor bring up a verdict of the bar.
        Release();
        Assert.Equal((1, 1, false),
            (Manager.fTotalPitchTry, Manager.fTotalPitchTimeOver, Panel.pitchGague2.gaugeTextAnim.Node.IsOn));
    }

    [Fact]
    public void A_pitch_out_in_the_last_second_is_the_only_pitch()
    {
        Begin(Way.Bar);
        MatchTable.RunUntil(() => Control.pitchTimer.curTime == 1, 9);
        Wait(0.5f);
        Panel.pitchout();
        MatchTable.RunUntil(() => IsThrown, 2);
        Assert.Equal(0, Manager.fTotalPitchTimeOver);
    }

    [Fact]
    public void The_lesson_wants_a_drag_to_the_corner_and_holds_a_ring_that_ran_out_until_it_is_tapped()
    {
        MainManager.MyInfo.MyUserInfo = new UserInfo { UserSwitchInfo = [new() { SwitchId = 74 }, new() { SwitchId = 75 }] };
        Begin(Way.Circle);
        Mode.instantTutoMode = Mode.InstanceTutorial.Pitching;
        Aim();
        // Aim left the finger at (10, 10), so the drag ends at (40, 30). That is too short for the
        // lesson, which throws nothing and takes the aim back; the next drag of (40, 40) passes.
        Release(30, 20);
        Assert.Equal((false, 0), (Manager.startPitchEvent, Zone.pitcherCursorX));

        Press(Free);
        Release(40, 40);
        Wait(15);
        Assert.False(IsThrown);
        Click(Free);
        MatchTable.RunUntil(() => IsThrown, 1);
        Assert.Equal((UserControlValue.Perfect, Mode.InstanceTutorial.None), (Panel.controlValue, Mode.instantTutoMode));
    }

    /// <summary>
    /// Sets both modes on each call, because they are static and a test before may have left
    /// others. They have to be in place before the match opens.
    /// </summary>
    private void Begin(Way way, params int[] runnersOn)
    {
        Mode.NoPitchGauge = way == Way.Auto;
        Mode.pitchGaugeType = way == Way.Circle ? Mode.PitchGauge.Circle : Mode.PitchGauge.Normal;
        Begin(myTurn: false, runnersOn);
    }

    /// <summary>
    /// The wait lets the aim begin before the finger comes down; a press that is too early is
    /// treated differently. The finger stays down at (10, 10) from its start, so the caller decides
    /// when to let go.
    /// </summary>
    private void Aim()
    {
        Click(Curve);
        Wait(0.3f);
        Press(Free);
        Move(10, 10);
    }
}
