/*
 * Checks the message popup, the toast and the alarm at the top of the screen: what they show, how
 * they close and what they tell their caller. Tell makes callbacks that write a word into the list
 * told, so a test can compare which answers came and in what order. Time passes only as a test
 * steps the world, and ScreenStand presses the buttons.
 */
namespace LateInnings.Tests.Ui;

public sealed class MessageTests : IDisposable
{
    private readonly ScreenStand stand = new();
    private readonly List<string> told = [];

    public void Dispose() => stand.Dispose();

    [Fact]
    public void The_next_message_takes_the_place_of_the_one_that_is_shown()
    {
        Ui_MessagePopup.QuestionByString("first", "?", Tell("yes"), Tell("no"));
        var popup = MainManager.Popup.GetPopup<Ui_MessagePopup>()!;
        popup.SetCloseEvent(Tell("closed first"));
        World.Current.Run(2);
        Ui_MessagePopup.Notify("second", "!", Tell("ok"));

        // A double click on the first one's button doesn't answer the second, which nobody has read yet.
        Assert.Equal(nameof(ClosingPicture), Pointers.Current.ElementAt(new(375, 800))?.Name);

        // The same popup object now carries the second text and a single button, so both buttons
        // of the question have been removed.
        Assert.Equal(("second", "!", 1), (popup.PopupTitle.Text, popup.PopupDesc.Text, popup.ButtonLayout.ChildCount));
        ScreenStand.Answer(0);
        // Neither the question's answers nor its close event may be heard here, since the second
        // message has replaced them.
        Assert.Equal(["ok"], told);
        Assert.False(popup.Node.IsOn);

        // A second click meets what is left of the popup.
        Assert.NotEmpty(Pointers.Current.ElementsUnder(new(375, 200)));
        World.Current.Run(15);
        Assert.Empty(Pointers.Current.ElementsUnder(new(375, 200)));
    }

    [Fact]
    public void A_button_tells_its_answer_then_the_message_closes_unless_the_answer_brought_another()
    {
        Ui_MessagePopup.QuestionByString("sure?", "", Tell("yes"), Tell("no"));
        var popup = MainManager.Popup.GetPopup<Ui_MessagePopup>()!;
        popup.SetCloseEvent(Tell("closed"));
        ScreenStand.Answer(0);
        // Button 0 is the one for no, although its callback is passed last. The answer comes
        // before the close event.
        Assert.Equal(["no", "closed"], told);

        // The answer shows the second message in the popup whose button was just pressed, so
        // closing it afterwards would hide the new text.
        Ui_MessagePopup.Notify("first", "", () => Ui_MessagePopup.Notify("second", ""));
        ScreenStand.Answer(0);
        Assert.Equal((true, "second"), (popup.Node.IsOn, popup.PopupTitle.Text));
    }

    [Fact]
    public void Some_messages_cant_be_left()
    {
        var yes = Tell("yes");
        // Each row gives a kind of message, whether the back key closes it, and whether a touch
        // beside it does. Cauction is the mixed case: back closes it, a touch beside it doesn't.
        foreach (var (show, canGoBack, canTouchBeside) in ((Func<bool>, bool, bool)[])
        [
            (() => Ui_MessagePopup.Notify("", "", yes), true, true),
            (() => Ui_MessagePopup.Cauction("", "", yes), true, false),
            (() => Ui_MessagePopup.NotifyNoCloseByString("", "", yes), false, false),
            (() => Ui_MessagePopup.NotifyIncludeByString("", "", yes), false, false),
            (() => Ui_MessagePopup.Block("", "", "ButtonTxt.Ok", yes), false, false),
        ])
        {
            Assert.True(show());
            var popup = MainManager.Popup.GetPopup<Ui_MessagePopup>()!;
            popup.CloseMeesagePopup();
            Assert.Equal((!canTouchBeside, canTouchBeside), (popup.Node.IsOn, popup.ExitButton.IsOn));

            // The message is shown anew before each way out, because the one before may have
            // closed it.
            show();
            ScreenStand.PressBack();
            Assert.Equal(!canGoBack, popup.Node.IsOn);
            // Leaving by a touch beside the message or by the back key must not count as an
            // answer.
            Assert.Empty(told);

            show();
            ScreenStand.Answer(0);
            Assert.Equal(["yes"], told);
            // A message that can't be left stays open and on the stack even after its button has
            // told the answer.
            Assert.Equal((!canGoBack, !canGoBack), (popup.Node.IsOn, MainManager.UI.CheckContainStack(popup)));
            told.Clear();
        }
    }

    [Fact]
    public void The_system_has_a_message_of_its_own()
    {
        Ui_MessagePopup.Notify("player's", "");
        // The system's popup is a separate object from the player's, so the two can be open
        // together and closing one leaves the other.
        var system = MainManager.Popup.OpenPopup<Ui_MessagePopup>(system: true)!;
        system.SetMessagePopupNonBundle("system's", "", null);

        Assert.Equal("player's", MainManager.Popup.GetPopup<Ui_MessagePopup>()!.PopupTitle.Text);
        MainManager.Popup.ClosePopup<Ui_MessagePopup>(system: true);
        Assert.False(system.Node.IsOn);
        Assert.True(MainManager.Popup.GetPopup<Ui_MessagePopup>()!.Node.IsOn);
    }

    [Fact]
    public void A_toast_fades_in_stays_and_goes()
    {
        var toast = MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>()!;
        toast.SetTextMessageNoTable("one");
        World.Current.Run(20);
        Assert.Equal(1, toast.canvasGroup!.Alpha);

        World.Current.Run(60);
        // The second text gets its own time: the toast still stands 30 steps after it and is gone
        // after 70.
        toast.SetTextMessageNoTable("two");
        World.Current.Run(30);
        Assert.Equal(("two", true), (toast.MessageText.Text, toast.Node.IsOn));
        World.Current.Run(40);
        Assert.False(toast.Node.IsOn);
    }

    [Fact]
    public void The_alarm_shows_one_entry_at_each_opening()
    {
        var alarm = MainManager.Popup.OpenPopup<Ui_TopAlarmPopup>()!;
        alarm.SetAlarm("a", 1, 3);
        alarm.SetAlarm("b", 150, 200);
        // The second entry for a replaces the first but keeps its place ahead of b, so 2 of 3 is
        // shown first and 1 of 3 not at all.
        alarm.SetAlarm("a", 2, 3);
        alarm.StartTopAlarm();
        World.Current.Run(60);
        Assert.Equal((2f, 3f), (alarm.ValueSlider.Value, alarm.ValueSlider.Max));
        World.Current.Run(70);
        Assert.False(alarm.Node.IsOn);

        // No StartTopAlarm follows, so opening the popup must by itself bring up the entry that
        // was left waiting.
        MainManager.Popup.OpenPopup<Ui_TopAlarmPopup>();
        World.Current.Run(5);
        Assert.Equal((150f, 200f), (alarm.ValueSlider.Value, alarm.ValueSlider.Max));
    }

    [Fact]
    public void The_alarm_tells_every_step_of_a_mission_and_goes_on_when_another_moves()
    {
        for (var step = 1; step <= 3; step++)
        {
            var alarm = MainManager.Popup.OpenPopup<Ui_TopAlarmPopup>()!;
            alarm.SetAlarm("a", step, 5);
            alarm.StartTopAlarm();
            World.Current.Run(60);
            // A second start while the alarm is shown must leave it in place at -150 with its
            // value, and not let it slide in again.
            alarm.StartTopAlarm();
            World.Current.Step();
            Assert.Equal((step, -150f), (alarm.ValueSlider.Value, alarm.rectTrs.Box.Place.Y));
            World.Current.Run(100);
            Assert.False(alarm.Node.IsOn);
        }
    }

    /// <summary>
    /// Nothing is written until the returned action is called, so the list holds what really
    /// happened.
    /// </summary>
    private Action Tell(string what) => () => told.Add(what);
}
