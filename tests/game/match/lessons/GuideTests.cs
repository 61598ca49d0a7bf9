/*
 * Plays the tutorial lessons on a running match and checks what they leave in the static Mode
 * flags, the manager and the overlay. Most tests call Begin, set the guide to be tried, start a
 * lesson through Manager.Run, then let time pass and tap or drag. The flags have to be in place
 * before the call that reads them, because the lesson picks its course from them.
 */
using Guide = baseballplay.Mode.InstanceTutorial;
using Tutorial = baseballplay.Mode.Tutorial;

namespace LateInnings.Tests.Match;

public sealed class GuideTests : ControlStand
{
    private static Ui_Tutorial_new Overlay => BallPlayManager.Hud.Tutorial;

    [Theory]
    [InlineData(true, true, 6, Tutorial.ControlGuide, Guide.None, "TUTOR", true)]
    [InlineData(false, true, 0, Tutorial.GuideMatch, Guide.Pitching, "GUIDE BOT", false)]
    [InlineData(false, false, 6, Tutorial.None, Guide.PowerBatting, "POWER BOT", true)]
    public void The_kind_of_lesson_decides_the_opponent_and_who_bats(
        bool isTutorial, bool isFirstMatch, int battles, Tutorial mode, Guide guide, string opponent, bool batsFirst)
    {
        (Mode.firstStart, Mode.tutoMatch, Mode.totalBattlecount) = (isTutorial, isFirstMatch, battles);
        (Mode.bHomeTeam, Mode.bSurvival, Mode.bPvpModeOrvane) = (batsFirst, isTutorial, isTutorial);
        // Reads the flags set above. Row one sets both firstStart and tutoMatch and still gets
        // ControlGuide, so firstStart outranks the guide match.
        Manager.initGameSetting();
        Assert.Equal((mode, guide, opponent, batsFirst),
            (Mode.tutoMode, Mode.instantTutoMode, Manager.strCPUTeam, Manager.bMyTurn));
        // Row one goes in with all three flags true and must come out with none; row two has to
        // keep tutoMatch, since its mode is GuideMatch.
        Assert.Equal((mode == Tutorial.GuideMatch, false, false), (Mode.tutoMatch, Mode.bSurvival, Mode.bPvpModeOrvane));
    }

    [Fact]
    public void Who_declines_the_power_lesson_gets_neither_power_nor_hints()
    {
        Begin(myTurn: true);
        Mode.instantTutoMode = Guide.PowerBatting;
        BallPlayManager.Hud.TutorialActive(true);
        var lesson = Manager.Run(Manager.controlTuto2());
        Wait(0.5f);
        Click(PlaceOf(Overlay.powerbattingPopup.Child("board")!.Child("skip")!));
        // Skipping has to end the lesson within the click itself, as no time is run between the
        // two.
        Assert.True(lesson.IsOver);
        Assert.Equal((Guide.None, false, false), (Mode.instantTutoMode, Mode.powerGuide, Manager.bPowerBattingSetting));
    }

    [Fact]
    public void A_guide_waits_for_its_side_and_ignores_a_hasty_tap()
    {
        Begin(myTurn: true);
        Control.StopTimer();
        BallPlayManager.Hud.TutorialActive(true);
        (Mode.instantTutoMode, Manager.tutoStep) = (Guide.Pitching2, BallPlayManager.TutorialStep.PitchingGuide);
        // Begin made it the player's turn to bat, so a pitching guide must end at once instead of
        // waiting.
        Assert.True(Manager.Run(Manager.controlTuto1()).IsOver);

        (Mode.instantTutoMode, Mode.tutoMatch) = (Guide.BaseRunning, true);
        Manager.Run(Manager.controlTuto1());
        // This tap comes before any time has passed, so the popup must survive it. The tap a
        // second later is the one that leads on to BaseRunning2.
        Click(Free);
        Wait(1);
        Assert.True(Overlay.hitballPopup.IsOn);
        Click(Free);
        MatchTable.RunUntil(static () => Mode.instantTutoMode == Guide.BaseRunning2, 7);
        // A value of 1 leaves the guide open and 2 completes it, so the order of the two calls
        // matters.
        Manager.tutoBaseRunningCheck(1);
        Assert.Equal(Guide.BaseRunning2, Mode.instantTutoMode);
        Manager.tutoBaseRunningCheck(2);
        Assert.Equal(Guide.None, Mode.instantTutoMode);
    }

    [Fact]
    public void The_demonstration_and_the_zones_marker_leave_nothing_behind()
    {
        Begin(myTurn: true);
        Control.StopTimer();
        var shown = Manager.Run(Manager.powerBattingGuide());
        Wait(0.6f);
        Click(Free);
        // Started while the demonstration still runs, so both use the overlay at once; the marker
        // must be gone by the time the demonstration is over.
        Manager.Run(Manager.pitchingGuide2());
        Assert.True(Overlay.tuto_zone.IsActive);
        MatchTable.RunUntil(() => shown.IsOver, 12);
        Assert.False(Overlay.Node.IsOn || Overlay.tuto_zone.IsOn || Overlay.spineAnim.Node.IsOn);
    }

    [Theory]
    [InlineData(160)]
    [InlineData(-160)]
    public void A_ball_that_waits_is_hit_wherever_the_finger_is(float drag)
    {
        Begin(myTurn: true);
        BallPlayManager.Hud.TutorialActive(true);
        Manager.stopAllBattinviewEvent();
        (Mode.tutoMode, Manager.tutoStep, Manager.bHitPopupShow) =
            (Tutorial.ControlGuide, BallPlayManager.TutorialStep.HittingGuide, true);
        // The mode, step and popup flag are set before this call, so that the pitch is prepared as
        // part of the hitting guide.
        Manager.Event_PitchReady(false);
        Wait(3);
        Press(new(540, 300));
        Move(0, drag);
        // The finger stays down, dragged 160 up or down, until the prompt to swing shows. Letting
        // go after that must count as a hit in both rows.
        MatchTable.RunUntil(static () => Overlay.swingNowObject.IsOn);
        Wait(1);
        Release();
        Assert.True(Manager.batter.bPreHitCheck);
    }
}
