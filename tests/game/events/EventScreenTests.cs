/*
 * Goes through the screens of the event mode: choosing the mode, the entrance with its tickets,
 * the requests that start and end a game, and the result popup. The constructor ties the calendar
 * to the world's clock, so running steps also moves the event towards its close, and gives the
 * player one current game, which Open shows. Tests tap or set values, let the world run, and read
 * the window, the message popup or the static state that decides the next scene.
 */
using static LateInnings.Tests.Ui.ScreenStand;

namespace LateInnings.Tests.Events;

public sealed class EventScreenTests : IDisposable
{
    private readonly PlayerStand stand = new();
    private readonly ScriptedServer server = new();
    /// <summary>
    /// The calendar counts from the same epoch, so this game closes when the clock reaches 30
    /// seconds. Its base data id, 2, is the number that the window, the popup and the way back to
    /// the event use.
    /// </summary>
    private readonly UserEventGameDto game =
        new() { UserEventGameId = 5, EventGameBaseDataId = 2, RemainFreeplayCount = 2, ClosedAt = "1970-01-01T00:00:30" };

    public EventScreenTests()
    {
        GameContent.Connect(World.Current);
        GameContent.OpenAll();
        Clock.SetCalendar(static () => DateTime.UnixEpoch.AddSeconds(Clock.Now));
        Player.SetMyToken("t");
        Player.MyUserInfo = new UserInfo { Stadium = 1 };
        Player.SetCurrentEventGames([game]);
        GameConfig.Enable_Ads_EventGame_Free_Entrance = true;
    }

    private static MyInfoManager Player => MainManager.MyInfo;

    private static Ui_MessagePopup? Message => MainManager.Popup.GetOpenPopup<Ui_MessagePopup>();

    public void Dispose()
    {
        server.Dispose();
        stand.Dispose();
    }

    [Fact]
    public void A_mode_that_is_not_open_takes_no_slot()
    {
        var slots = MainManager.Popup.OpenPopup<Ui_ModeSelectPopup>()!.SelectModeScrollSlot;
        // The player has one current game, so one slot is on and the other three are off.
        Assert.Equal([true, false, false, false], slots.Select(static slot => slot.IsOn));
        slots[0].Find<Ui_ModeSelectItem>()!.ItemButton.Clicked.Send();
        Assert.True(Assert.IsType<Ui_EventGame>(MainManager.UI.GetCurrentActiveUI()).PerfectPitching.IsOn);
    }

    /// <summary>
    /// While free plays remain, the ad button joins the free one if an ad is left. Without free
    /// plays both ticket kinds appear, with a play button where a ticket is owned and a buy button
    /// where not; an ad that is left doesn't matter then.
    /// </summary>
    [Theory]
    [InlineData(1, 2, 0, 3, "freePlayButton adsPlayButton")]
    [InlineData(0, 2, 0, 3, "freePlayButton")]
    [InlineData(1, 0, 1, 0, "normalPlayButton premiumBuyButton")]
    [InlineData(1, 0, 0, 1, "normalBuyButton premiumPlayButton")]
    public void Tickets_are_offered_when_the_free_plays_are_gone(int ads, int free, int normal, int premium, string shown)
    {
        Player.SetAdsInfo([new UserAdsRewardDto { AdsBaseDataId = 13, RemainCount = ads }]);
        var window = Open();
        window.SetButtons(free, normal, premium);
        var buttons = window.freePlayButton.Parent!.Children.Where(static button => button.IsOn);
        // The names are joined in child order, so the expected string fixes the order of the
        // buttons too.
        Assert.Equal(shown, string.Join(' ', buttons.Select(static button => button.Name)));
    }

    [Fact]
    public void The_window_tells_when_the_time_has_run_out()
    {
        var window = Open();
        // 29 seconds lie just before the close at 30, and two more lead just past it.
        Pass(29);
        Assert.False(window.timeExpiredMessage.IsOn);
        Pass(2);
        Assert.True(window.timeExpiredMessage.IsOn);
    }

    [Fact]
    public void Two_taps_spend_one_bought_ticket_and_an_unknown_game_does_not_start()
    {
        // Both kinds are in stock, so the request's type 3 shows which one the normal button
        // spends.
        Player.SetCurrentEventTicket([new() { TicketType = 1, TicketAmount = 2 }, new() { TicketType = 3, TicketAmount = 1 }]);
        server.Answers["/eventgame/start"] =
            (200, """{"success":true,"result":{"userEventGame":{"EventGameBaseDataId":7},"batter":{},"pitcher":{}}}""");
        var window = Open();
        // The world doesn't run between the taps, so the second comes before any answer.
        // Assert.Single below shows that it sends nothing.
        window.OnClickNormalPlayButton();
        window.OnClickNormalPlayButton();
        ScriptedServer.RunUntil(static () => Message != null);
        Assert.Contains("\"useTicketType\":3", Assert.Single(server.Asked).Body);
        Assert.Empty(MainManager.Network.packetQueue);
        // The answer names base data 7 instead of the player's 2. It must end in a message, with
        // neither the game mode nor the event to return to changed.
        Assert.Equal((Mode.GameMode.NormalGame, 0), (Mode.gameMode, MainManager.UI.GoToEvnetGameID));
    }

    /// <summary>
    /// Covers an error status, a text that isn't JSON and a readable refusal. Each has to raise the
    /// message, as the player would otherwise be left in a finished game.
    /// </summary>
    [Theory]
    [InlineData(400, "{}")]
    [InlineData(200, "no answer")]
    [InlineData(200, """{"Success":false}""")]
    public void An_end_without_a_result_is_told_and_leads_back_to_the_event(int status, string answer)
    {
        server.Answers["/eventgame/end"] = (status, answer);
        MainManager.Network.REQ_EventGameEnd(5, 100, 2);
        ScriptedServer.RunUntil(static () => Message != null);
        // Back closes the message, and a step later the lobby is the next scene. The 2 from the
        // request is kept so that the lobby can lead on to the event.
        PressBack();
        World.Current.Run(1);
        Assert.Equal((2, SceneNames.Lobby), (MainManager.UI.GoToEvnetGameID, LoadingSceneManager.nextScene));
    }

    /// <summary>
    /// The open button needs a newly reached goal and a chest it can open; with chest 987654 the
    /// exit button stands in. The note on a prize already won appears when the score reaches the
    /// first goal but no new goal is reported, and not one point below.
    /// </summary>
    [Theory]
    [InlineData(-1, 0, 0, false, false)]
    [InlineData(0, 0, 0, false, true)]
    [InlineData(0, 1, 2, true, false)]
    [InlineData(0, 1, 987654, false, false)]
    public void The_result_always_ends_with_one_button(int aboveFirstGoal, int goal, int chest, bool opens, bool isAlreadyWon)
    {
        var popup = MainManager.Popup.OpenPopup<UI_EventGameResultPopup>()!;
        popup.InitEventGame(2);
        var score = popup.goals.Scores[0] + aboveFirstGoal;
        popup.SetScore(score, goal, chest == 0 ? null : new GachaRewardResult { BaseDataId = chest }, 1);
        // Without a new goal the first mark is there at once. With goal 1 it is still off here and
        // must be on after the motion, five seconds later.
        Assert.Equal(goal == 0, popup.goals.BagCheckMark[0].Node.IsOn);
        Pass(5);
        PressBack();
        Assert.Equal(($"{score}", true), (popup.ScoreValueText.Text, popup.goals.BagCheckMark[0].Node.IsOn));
        Assert.Equal(
            (opens, !opens, isAlreadyWon),
            (popup.OpenButton.IsActive, popup.ExitButton.IsActive, popup.AlreadyWonthisPrize.IsActive));
    }

    /// <summary>
    /// The world makes sixty steps a second.
    /// </summary>
    private static void Pass(int seconds) => World.Current.Run(seconds * 60);

    private static Ui_EventGame Open()
    {
        var window = MainManager.UI.OpenWindow<Ui_EventGame>()!;
        window.SetEventGame(2);
        return window;
    }
}
