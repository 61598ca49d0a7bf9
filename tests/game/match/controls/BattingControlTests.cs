/*
 * Plays a match with one finger and checks what the batting control, the zone and the buttons
 * around them make of it. Each test first calls Begin, which opens a match and sets who bats.
 * Press, Move and Release then each send one touch and run one step of the world; Move and Release
 * count from where the finger last was. Wait and WaitForPitch let the match run on with the finger
 * as it is, before the asserts read the state of the match and its controls.
 */
using System.Numerics;

namespace LateInnings.Tests.Match;

public sealed class BattingControlTests : ControlStand
{
    private static Ui_Batting_New Bat => Control.battingControl;

    private static Vector2 Cursor => new(Zone.batterCursorX, Zone.batterCursorY);

    [Fact]
    public void A_drag_down_makes_a_power_swing_and_the_way_back_counts_from_the_edge()
    {
        Begin(myTurn: true);
        Press(Vector2.Zero);
        Move(0, -300);
        Assert.True(Manager.batter.bPowerBatting);
        // The finger is still 200 below the press, yet power has to end: the 100 back count from
        // the edge that the drag had reached, not from where it began.
        Move(0, 100);
        Assert.False(Manager.batter.bPowerBatting);
    }

    [Fact]
    public void The_open_list_of_bats_makes_way_for_the_power_and_chooses_none()
    {
        Begin(myTurn: true);
        var bats = BallPlayManager.Hud.BatUI;
        bats.CheckBatUse([new BatInfo(20) { BatHaveCount = 3 }]);
        bats.InitBatUI();
        bats.PushBatChageButton();
        Assert.False(bats.bToggleOff);
        // The finger only goes down here. That alone has to close the list, while the panel stays
        // active and no bat is chosen.
        Press(Free);
        Assert.Equal((true, true, null), (bats.bToggleOff, bats.bActive, bats.GetBat()));
    }

    [Fact]
    public void A_press_right_after_the_adjust_holds_the_bat_and_its_release_swings_even_outside_the_window()
    {
        Begin(myTurn: true);
        Press(Free);
        Release(0, -108);
        Press(Free);
        Wait(0.3f);
        Assert.True(Bat.bPressed && Manager.batter.bPowerBatting);

        WaitForPitch();
        // The finger was pressed at (375, 430), so this ends at x = -525, outside the window. The
        // swing counts all the same; the cursor follows the 20 in y but stops at -93 in x.
        Release(-900, 20);
        Assert.Equal(1, Manager.fTotalSwingTry);
        Assert.Equal(new Vector2(-93, 20), Cursor);
    }

    [Fact]
    public void A_finger_that_rests_goes_on_with_the_bat_from_the_middle()
    {
        Begin(myTurn: true);
        Press(Free);
        Move(40, -20);
        Wait(0.9f);
        // After the rest the drag counts anew from the middle, so the cursor has to come to (30,
        // 10) and not to the sum of both moves, (70, -10).
        Move(30, 10);
        Wait(0.3f);
        Assert.True(Vector2.Distance(new Vector2(30, 10), Cursor) < 0.1f);
    }

    [Theory]
    [InlineData("a click on a button")]
    [InlineData("minimised while holding")]
    [InlineData("let go behind the options")]
    public void Nothing_but_letting_go_swings_and_the_next_touch_works(string fumble)
    {
        Begin(myTurn: true);
        if (fumble == "let go behind the options")
        {
            Click(Free);
            Wait(0.3f);
            Press(Free);
            // The options open while the finger is down, so its release falls behind them. The
            // touch after it begins behind them and ends once they are closed; neither may swing.
            BallPlayManager.Hud.NetwokrPopup.GameAbandonPopupActive();
            WaitForPitch();
            Release();
            Press(Free);
            BallPlayManager.Hud.NetwokrPopup.CloseOptions();
            Release();
            Wait(0.3f);
        }
        else
        {
            WaitForPitch();
            if (fumble == "minimised while holding")
            {
                Press(Free);
                Minimise();
            }
            else
            {
                ClickElsewhere();
            }
        }

        Assert.Equal(0, Manager.fTotalSwingTry);
        Click(Free);
        Assert.Equal(1, Manager.fTotalSwingTry);
    }

    [Fact]
    public void The_touch_guide_comes_when_no_finger_is_down()
    {
        (GameConfig.Enable_Joystic_Guide, GameConfig.Joystic_Guide_Max_Stadium) = (true, 8);
        Begin(myTurn: true);
        Control.JoyStickActive(false);
        Press(Free);
        // The guide is asked for while the finger is down, so it has to stay invisible until the
        // release.
        Control.JoyStickActive(true);
        Wait(0.5f);
        Assert.Equal(0, Control.JoyStick.canvas.Alpha);
        Release();
        Wait(0.5f);
        Assert.Equal(1, Control.JoyStick.canvas.Alpha);
    }

    [Fact]
    public void Nothing_but_buttons_takes_touches()
    {
        Begin(myTurn: true, 0);
        Manager.fieldBonusAcquiredNum = 1;
        Control.GetFieldBonus(FieldBonus.Walk_off);
        Control.SetPitchCallInfo(COUNT_TYPE.Strike);
        Zone.zoneSetTrace(0, 0, COUNT_TYPE.Strike);
        BallPlayManager.Hud.Field.RunnerMinimap(true);
        Wait(0.5f);
        // Probes every 30 pixels, x from 0 to 720 and y from 0 to 1590, for elements that belong
        // to nothing pressable or clickable. Large ones turn up at many points, hence the Distinct
        // below.
        var blockers =
            from x in Enumerable.Range(0, 25)
            from y in Enumerable.Range(0, 54)
            from element in Pointers.Current.ElementsUnder(new Vector2(x, y) * 30)
            where element.FindAbove<IPressable>() is null && element.FindAbove<IClickable>() is null
            select element.Path;
        Assert.Empty(blockers.Distinct());
    }

    [Fact]
    public void A_drag_up_squares_the_batter_and_the_button_lets_him_stand_again()
    {
        Begin(myTurn: true);
        Press(Free);
        Move(0, 120);
        Move(60, 0);
        Assert.True(Manager.batter.bBunt);
        Assert.Equal(-29.4f, Manager.batter.buntAdjustAngle, 0.01f);

        Release();
        // The press alone has to end the bunt. The last assert then checks that letting go does
        // not start it again.
        Press(PlaceOf(Bat.toggle));
        Assert.False(Manager.batter.bBunt);
        Release();
        Wait(0.3f);
        Assert.Equal((false, Ui_Batting_New.type.Adjust, false), (Manager.batter.bBunt, Bat.Type, Bat.toggle.IsOn));
    }

    [Fact]
    public void A_weak_drag_does_not_pass_the_lesson_in_power()
    {
        Begin(myTurn: true);
        Mode.instantTutoMode = Mode.InstanceTutorial.PowerBatting;
        Control.initBattingControlTuto(true, default);
        Press(Free);
        // 80 is too short for the lesson and 108 is enough, so its limit lies between the two.
        Move(0, -80);
        Wait(1.2f);
        Assert.Equal(Ui_Batting_New.type.Adjust, Bat.Type);

        Release();
        Press(Free);
        Move(0, -108);
        Wait(1.2f);
        Assert.True(Bat.bPressed);
    }

    [Fact]
    public void Power_that_arrives_while_the_number_counts_is_added_to_where_it_goes()
    {
        Begin(myTurn: true);
        var before = Zone.batterPower;
        Zone.BatPowerEffect(false, 20);
        Wait(0.6f);
        // The number is still on its way to before + 20. The 6 has to be added to that goal; added
        // to the number on show, it would end short of before + 26.
        Zone.BatPowerEffect(false, 6);
        Wait(1.4f);
        Assert.Equal($"{before + 26}", Zone.batPower.Text);
    }

    [Fact]
    public void A_stealing_runner_pushes_only_those_right_ahead_and_an_older_hide_leaves_the_bases_alone()
    {
        Begin(myTurn: true, 0, 2);
        Control.steal_pickoff_active(false);
        Control.steal_pickoff_active(true);
        Wait(0.3f);
        Click(Control.Steal_On[0]);
        // The runners stand on first and third. With second base empty, the one from first pushes
        // nobody, so only his own button is pressed.
        Assert.Equal([true, false, false], Control.Steal_Press.Select(static look => look.IsActive));
        Assert.True(Manager.field.run.getRunner(0)!.bStealFlag);
        Assert.Equal(Ui_Batting_New.type.Adjust, Bat.Type);
    }

    [Fact]
    public void The_minimap_obeys_on_the_press_and_keeps_an_offer_that_the_order_makes()
    {
        Begin(myTurn: true);
        var (field, orders) = (BallPlayManager.Hud.Field, "");
        field.RunnerMinimap(true);
        // The order makes a new offer from inside its own call. If the button were cleared after
        // that call, the new offer would go with it and the second click would add nothing.
        var button = field.Minimap_ButtonActive(1, () =>
        {
            orders += "go ";
            field.Minimap_ButtonActive(1, () => orders += "back", true);
        }, false)!;
        Wait(0.3f);
        Press(PlaceOf(button) + new Vector2(47));
        Assert.Equal("go ", orders);
        Release();
        Click(button);
        Assert.Equal(("go back", false), (orders, field.minimap.ControlButtonOn()));
    }

    [Theory]
    [InlineData("a flick for power")]
    [InlineData("a flick back from power")]
    [InlineData("a bunt given up")]
    [InlineData("a bunt given up by its button")]
    public void The_bat_that_is_drawn_is_the_one_that_hits(string way)
    {
        BattingMechanism.Bat_Init_Rate = 1.17f; // as a match with a good batter leaves it
        Begin(myTurn: true);
        Manager.batter.batRealSizeX = 45; // the last swing was one for power
        Press(Free);
        if (way == "a flick for power")
        {
            Release(0, -108);
        }
        else if (way == "a flick back from power")
        {
            Move(0, -108);
            Release(0, 108);
        }
        else
        {
            Move(0, 120);
            WaitForPitch();
            if (way == "a bunt given up")
                Release();
            else
                Bat.pushBuntToggle();
        }

        Wait(0.1f);
        // 45 is the width for power and 75 the one for adjust. The next line ties it to the
        // picture: the drawn scale has to be 0.6 for power and 1 for adjust.
        Assert.Equal(way == "a flick for power" ? 45 : 75, Manager.batter.batRealSizeX, 0.1f);
        Assert.Equal(Zone.curSpr.Node.LocalScale.X * 75, Manager.batter.batRealSizeX, 0.1f);
    }

    [Fact]
    public void Skills_act_on_every_pitch_and_a_special_bat_even_after_the_adjust()
    {
        Begin(myTurn: true);
        // Row r holds a bat 60 + 3r wide, so a size tells its row: 84 is row 8, 90 is row 10 and
        // 93 is row 11. The skill is thus worth two rows and the special bat one more.
        Manager.SetIngameValue(new StatusValueData
        {
            statusValueContact =
            [
                .. Enumerable.Range(1, 15).Select(static row =>
                    new StatusValueContact { SizeRatio = 80 + (4 * row), BatSizeX = 60 + (3 * row), BatSizeY = 30 }),
            ],
        });
        var batter = Manager.batter;
        batter.pBatter.skillAdd(
            SkillIndex.RightPitcher, MatchTable.Skill(SkillIndex.RightPitcher, (SkillStatType.CONTACT_VAL, 20)));
        List<float> sizes = [];
        for (var pitch = 0; pitch < 3; pitch++)
        {
            Manager.Event_PitchReady(false);
            MatchTable.RunUntil(() => Manager.eventProcess == EventProcessType.PitchTimer);
            Click(Free);
            if (pitch == 2)
            {
                (Manager.addContactLevel, Manager.addPowerLevel) = (1, 3);
                Control.ChangeBatEffect();
            }

            Wait(0.6f);
            sizes.Add(batter.batRealSizeX);
            Assert.Equal(Zone.curSpr.Node.LocalScale.X * 75, batter.batRealSizeX, 0.1f);
        }

        Assert.Equal([90, 90, 93], sizes); // 84 without the skill
        Assert.Equal(batter.pBatter.getPower() + 200, batter.bPower);
    }

    [Fact]
    public void A_bat_taken_before_a_skill_shows_leaves_the_power_right()
    {
        Begin(myTurn: true);
        Control.NewBatter();
        Manager.addPower = 50;
        Zone.InitBatPower(false);
        Control.ChangeBatEffect();
        Control.ApplySkillEffect(false);
        Wait(2);
        // The number on show is a tenth of the power, so the 50 has to add 5 to it. Counted by
        // both effects, it would add 10.
        Assert.Equal((Manager.batter.pBatter.getPower() + 50) / 10, Zone.batterPower);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_first_pitch_is_still_to_come_after_a_throw_to_a_base_or_a_lost_line(bool isThrow)
    {
        Begin(myTurn: false, 0);
        var batter = Manager.batter.pBatter;
        if (isThrow)
            Click(Control.Steal_On[0]);
        else
            Manager.disconectionCheck();
        // The timer may still be running here. Without first waiting for it to end, the next wait
        // could be over at once and the assert would see the state from before.
        MatchTable.RunUntil(() => Manager.eventProcess != EventProcessType.PitchTimer);
        MatchTable.RunUntil(() => Manager.eventProcess == EventProcessType.PitchTimer, 90);
        Assert.Equal((batter, 1), (Manager.batter.pBatter, Manager.pitchCount));
    }

    [Fact]
    public void A_missed_bunt_is_told_as_a_miss_and_the_next_batter_is_solid()
    {
        Begin(myTurn: true);
        Manager.nStrikeCount = 2;
        Manager.batter.timing = BattingTiming.VERY_EARLY; // of his last swing
        Press(Free);
        Move(0, 120);
        WaitForPitch();
        Manager.pitcher.preArriveX = 200; // out of his reach: the third strike
        MatchTable.RunUntil(() => Manager.eventProcess == EventProcessType.BattingReady);
        Assert.Equal(Util.GetStringKey_Ingame("Ingame.SwingAndAMiss", null, false), Control.swingType.Text);
        Assert.Equal(1, Manager.batter.anim.Alpha);
    }

    [Fact]
    public void Who_lets_go_after_the_bunt_gets_no_bat_to_aim()
    {
        Begin(myTurn: true);
        Press(Free);
        Move(0, 120);
        WaitForPitch();
        (Manager.pitcher.preArriveX, Manager.pitcher.preArriveY) = (0, 0);
        MatchTable.RunUntil(() => Manager.batter.bBuntHit, 3);
        // The finger is held through the hit and goes up only now. Before the hit, the same
        // release would give him back the bat for aiming.
        Release();
        Wait(0.1f);
        Assert.False(Zone.batCursor.IsActive || Bat.Node.IsActive);
    }

    [Fact]
    public void Nobody_bunts_a_ball_that_is_in_the_mitt()
    {
        Begin(myTurn: true);
        Press(Free);
        Move(0, 120);
        Release();
        MatchTable.RunUntil(() => Manager.pitcher.pState == PitcherState._FINISH);
        Wait(0.1f);
        Press(Free);
        Wait(0.1f);
        Assert.False(Manager.batter.bBuntHit);
    }

    /// <summary>
    /// Runs the match until the pitcher lets the ball go. The finger is not touched, so a press
    /// made before is still held afterwards.
    /// </summary>
    private void WaitForPitch() => MatchTable.RunUntil(() => Manager.pitcher.pState == PitcherState._RELEASE);
}
