/*
 * Checks how windows, popups and the back key share one stack of open screens. Tests open screens
 * through MainManager.UI and MainManager.Popup, press back through ScreenStand, and then compare
 * which nodes are on with StackUI, which lists the front screen first. The empty window and popup
 * classes stand for ordinary screens, and PlainWindow also records the events it hears. The
 * managers are static, so each test needs the new stand that its instance creates.
 */
namespace LateInnings.Tests.Ui;

public sealed class ScreenStackTests : IDisposable
{
    private readonly ScreenStand stand = new();

    public void Dispose() => stand.Dispose();

    [Fact]
    public void A_window_takes_the_place_of_the_last_one_and_back_returns_to_the_frame()
    {
        var frame = MainManager.UI.OpenWindow<Ui_TopMyWealthInfo>()!;
        var first = MainManager.UI.OpenWindow<FirstWindow>()!;
        var second = MainManager.UI.OpenWindow<SecondWindow>()!;

        Assert.Equal((true, false, true), (frame.Node.IsOn, first.Node.IsOn, second.Node.IsOn));
        // The first window has left the stack altogether, so back leads to the frame and not to
        // the window before.
        Assert.Equal([second, frame], MainManager.UI.StackUI);

        ScreenStand.PressBack();
        Assert.Equal((true, false), (frame.Node.IsOn, second.Node.IsOn));
        Assert.Equal([frame], MainManager.UI.StackUI);
        // Closing only switches a window off. Opening its class again hands out the same object,
        // with whatever state it still has.
        Assert.Same(first, MainManager.UI.OpenWindow<FirstWindow>());
    }

    [Fact]
    public void A_popup_keeps_the_window_below_it_open_and_covers_one_that_comes_later()
    {
        var first = MainManager.UI.OpenWindow<FirstWindow>()!;
        var popup = MainManager.Popup.OpenPopup<PlainPopup>()!;
        // Without the popup this call would close the first window. With it, the new window goes
        // in below the popup and the first one stays on, so a single back uncovers the second.
        var second = MainManager.UI.OpenWindow<SecondWindow>()!;
        Assert.True(first.Node.IsOn);

        ScreenStand.PressBack();
        Assert.Equal((false, true), (popup.Node.IsOn, second.Node.IsOn));
        Assert.Equal([second, first], MainManager.UI.StackUI);
    }

    [Fact]
    public void Back_closes_the_popup_in_front_also_when_that_one_was_opened_first()
    {
        var again = MainManager.Popup.OpenPopup<PlainPopup>()!;
        // The same class can be open twice, once as a system popup and once as an ordinary one;
        // they are separate objects.
        var system = MainManager.Popup.OpenPopup<Ui_MessagePopup>(system: true)!;
        var later = MainManager.Popup.OpenPopup<Ui_MessagePopup>()!;
        // Opening a popup that is already open moves it in front of the other ordinary ones
        // without a second entry. The system popup still stays ahead, so the order of closing is
        // system, again, later, and three presses empty the stack.
        MainManager.Popup.OpenPopup<PlainPopup>();
        ScreenStand.PressBack();
        Assert.Equal((false, true, true), (system.Node.IsOn, again.Node.IsOn, later.Node.IsOn));
        ScreenStand.PressBack();
        Assert.Equal((false, true), (again.Node.IsOn, later.Node.IsOn));
        ScreenStand.PressBack();
        Assert.False(later.Node.IsOn);
        Assert.Empty(MainManager.UI.StackUI);
    }

    [Fact]
    public void A_window_that_was_closed_below_a_popup_doesnt_come_back()
    {
        var below = MainManager.UI.OpenWindow<FirstWindow>()!;
        var window = MainManager.UI.OpenWIndowNotLastClose<SecondWindow>()!;
        MainManager.Popup.OpenPopup<PlainPopup>();
        // The window is closed while the popup covers it. Back must then remove just the popup,
        // without switching the closed window on again.
        MainManager.UI.CloseWindow<SecondWindow>();
        ScreenStand.PressBack();
        Assert.Equal((true, false), (below.Node.IsOn, window.Node.IsOn));
        Assert.Equal([below], MainManager.UI.StackUI);
    }

    [Fact]
    public void Screens_that_were_destroyed_while_open_dont_stand_in_the_way()
    {
        var first = MainManager.UI.OpenWindow<FirstWindow>()!;
        var popup = MainManager.Popup.OpenPopup<PlainPopup>()!;
        var second = MainManager.UI.OpenWindow<SecondWindow>()!;
        // Destroying the nodes goes past the managers, which still hold both screens. Events, the
        // question for the active screen and the back key all have to pass over them to the first
        // window.
        popup.Node.Destroy();
        second.Node.Destroy();

        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.ShopUpdate);
        Assert.Single(first.Heard);
        Assert.Same(first, MainManager.UI.GetCurrentActiveUI());
        ScreenStand.PressBack();
        Assert.False(first.Node.IsOn);
        // A destroyed popup can't be reused as a closed one is, so a new one is made.
        Assert.NotSame(popup, MainManager.Popup.OpenPopup<PlainPopup>());
        // ScreenStand adds no layout for this class, and a missing layout gives null rather than
        // an exception.
        Assert.Null(MainManager.UI.OpenWindow<WindowWithoutLayout>());
    }

    [Fact]
    public void A_message_that_came_before_the_lobby_lies_over_it()
    {
        MainManager.UI.OpenWindow<FirstWindow>();
        var message = MainManager.Popup.OpenPopup<Ui_MessagePopup>()!;
        // This has to come before the lobby frame opens, so that the message outlives the change
        // of screens. SinkLobbyFrame then puts the frame beneath it, while the first window is
        // gone.
        MainManager.UI.KeepMessages();
        var frame = MainManager.UI.OpenWindow<Ui_TopMyWealthInfo>()!;
        MainManager.UI.SinkLobbyFrame();
        // The toast is open but takes no place in the stack, so back would not stop at it.
        MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>();
        Assert.Equal([message, frame], MainManager.UI.StackUI);
        Assert.True(UIPopup.IsInGuidesWay);
    }

    [Fact]
    public void An_event_reaches_all_screens_that_were_open_when_it_was_sent()
    {
        var first = MainManager.UI.OpenWindow<FirstWindow>()!;
        var second = MainManager.UI.OpenWIndowNotLastClose<SecondWindow>()!;
        MainManager.Popup.OpenPopup<Ui_NetworkLoadingPopup>();
        // The handler empties the stack and opens another window in the middle of the delivery.
        // Both windows must still hear the event once, so the delivery may not depend on the stack
        // staying as it was.
        second.OnEvent = () =>
        {
            MainManager.UI.ClearStackUI();
            MainManager.UI.OpenWindow<Ui_TopMyWealthInfo>();
        };

        MainManager.SendEvent(GameDefine.eEvent.GameOptionConfigUpdate);

        Assert.Equal([GameDefine.eUIEvnet.GameOptionConfigUpdate], first.Heard);
        Assert.Equal([GameDefine.eUIEvnet.GameOptionConfigUpdate], second.Heard);
    }

    [Fact]
    public void Back_does_nothing_while_a_request_is_under_way_and_asks_before_it_quits()
    {
        var menu = MainManager.UI.OpenWindow<Ui_BottomMainMenu>()!;
        MainManager.Popup.OpenPopup<Ui_NetworkLoadingPopup>();
        ScreenStand.PressBack();
        // Null means that no message popup has been made yet, so the key didn't even begin to ask.
        Assert.Null(MainManager.Popup.GetPopup<Ui_MessagePopup>());

        MainManager.Popup.GetPopup<Ui_NetworkLoadingPopup>()!.ClosePopup();
        ScreenStand.PressBack();
        var question = MainManager.Popup.GetPopup<Ui_MessagePopup>()!;
        Assert.Equal([question, menu], MainManager.UI.StackUI);
        ScreenStand.Answer(0);
        Assert.False(question.Node.IsOn);
    }

    [Fact]
    public void The_guide_of_the_first_steps_gives_way_to_popups_but_not_to_toasts()
    {
        MainManager.MyInfo.MyUserInfo = new UserInfo(1, "", 1, 0, 0, 0, 0, true, 0, 0)
        {
            UserSwitchInfo = [.. new[] { 1, 2, 3 }.Select(static id => new SwitchEntryDto { SwitchId = id })],
        };
        var window = MainManager.UI.OpenWindow<FirstWindow>()!;
        // Opened this way, the guide leaves the window below it on, and that window can hear the
        // event checked further down.
        var guide = MainManager.UI.OpenWIndowNotLastClose<Ui_StartGuide>()!;
        MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>();
        MainManager.Popup.OpenPopup<Ui_PlayerInfoPopup>();
        Assert.True(guide.Node.IsOn);
        // Closing the player's card is itself a step of the guide, so it sends an event; opening
        // the card or the toast sent none.
        MainManager.Popup.ClosePopup<Ui_PlayerInfoPopup>();
        Assert.Equal([GameDefine.eUIEvnet.TutorialPlayerInfoPopupClose], window.Heard);
        MainManager.Popup.OpenPopup<PlainPopup>();
        Assert.False(guide.Node.IsOn);
    }

    [Fact]
    public void A_block_keeps_touches_from_everything_but_later_popups()
    {
        var popup = MainManager.Popup.OpenPopup<PlainPopup>()!;
        MainManager.Popup.Block(true);
        // Blocks aren't counted: two calls to block are lifted by the single call with false
        // below.
        MainManager.Popup.Block(true);
        Assert.Equal("Block", Pointers.Current.ElementsUnder(new(375, 800))[0].Name);

        // Reopening moves the popup to the end of its parent's children, which is the front, and
        // so above the block.
        MainManager.Popup.OpenPopup<PlainPopup>();
        Assert.Same(popup.Node, popup.Node.Parent!.Children[^1]);
        MainManager.Popup.Block(false);
        Assert.Empty(Pointers.Current.ElementsUnder(new(375, 800)));
    }

    [Theory]
    [InlineData(750, 1625, 0, 1625, 0, 1)]
    [InlineData(1080, 2340, 90, 2200, 45f / 2340, 2290f / 2340)]
    [InlineData(1536, 2048, 90, 1900, 0, 1)]
    public void The_safe_area_halves_what_is_covered_below(int width, int height, int from, int length, float bottom, float top)
    {
        var area = MainManager.UI.SafeArea!.Box;
        World.Current.Step();
        // No step follows before the check, so the anchors must change within this call.
        Phone.Set(width, height, safeArea: (new(0, from), new(width, length)));
        Assert.Equal((bottom, top), (area.AnchorMin.Y, area.AnchorMax.Y));
        Phone.Set();
    }
}
