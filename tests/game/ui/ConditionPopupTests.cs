/*
 * Checks which popups greet a player who enters the home page, in what order, and how often in a
 * day. A test hands its definitions to the manager with SetDefinitions, sends the entrance event
 * with Enter, reads the active UI through Shown, and uses CloseShown to make way for the next
 * popup. Time comes from the field now, which the calendar reads through a lambda, so a test moves
 * the day by assigning it.
 */
using static LateInnings.ConditionPopupManager;

namespace LateInnings.Tests.Ui;

public sealed class ConditionPopupTests : IDisposable
{
    private readonly ScreenStand stand = new();
    private DateTime now = new(2026, 3, 5, 12, 0, 0, DateTimeKind.Utc);

    public ConditionPopupTests()
    {
        Clock.SetCalendar(() => now);
        MainManager.MyInfo.MyUserInfo = new UserInfo(1, "", 1, 0, 0, 0, 0, true, 0, 0)
        {
            UserSwitchInfo = [new SwitchEntryDto { SwitchId = 2 }],
        };
    }

    private static UIBase? Shown => MainManager.UI.GetCurrentActiveUI();

    public void Dispose() => stand.Dispose();

    [Fact]
    public void Popups_come_one_after_another_past_those_that_have_nothing_to_show()
    {
        // Only 2 and 5 can show. The others drop out by an unknown tag (1), by their popup type (3
        // and 4) or by a check time that is not the home entrance (6).
        SetDefinitions(
            Define(1, "PopUp_OfAnotherVersion"),
            Define(2, "PopUp_DiscordOpen"),
            Define(3, "", popupType: 2),
            Define(4, "Package_Rookie", popupType: 1),
            Define(5, "PopUp_MothersDay"),
            Define(6, "PopUp_SeasonOpen", checkTime: 301));

        Enter();
        Assert.IsType<Ui_SocialDiscordPopup>(Shown);
        CloseShown();
        Assert.IsType<Ui_MothersDayPopup>(Shown);
        CloseShown();
        Assert.Null(Shown);
    }

    [Fact]
    public void Popups_wait_for_the_end_of_a_chest_and_come_once()
    {
        SetDefinitions(Define(1, "PopUp_DiscordOpen"), Define(2, "PopUp_MothersDay"));
        var chest = MainManager.UI.OpenWindow<Ui_BagOpenDirection>()!;
        // Two entrances during the chest must not queue the popups twice, which is why the test
        // ends with nothing shown after one round of both.
        Enter();
        Enter();
        Assert.Same(chest, Shown);

        chest.CloseWindow();
        MainManager.UI.DeleteStackElement(chest);
        World.Current.Run(8);
        Assert.IsType<Ui_SocialDiscordPopup>(Shown);
        CloseShown();
        Assert.IsType<Ui_MothersDayPopup>(Shown);
        CloseShown();
        Assert.Null(Shown);
    }

    [Fact]
    public void A_player_without_the_mark_or_enough_matches_sees_none()
    {
        var popup = Define(1, "PopUp_DiscordOpen");
        popup.MinPlayNum = 3;
        SetDefinitions(popup);
        var player = MainManager.MyInfo.MyUserInfo!;
        // One win and one loss make 2 matches, one short of the 3 that the popup asks for.
        player.UserStatusDto = new UserStatusDto { TotalWin = 1, TotalLose = 1 };
        Enter();
        Assert.Null(Shown);

        // Now 2 + 1 = 3 matches are enough, so it is the missing mark that keeps the popup away.
        // The right side of the next assignment is evaluated first, so marks receives the old list
        // and not the empty one.
        player.UserStatusDto.TotalWin = 2;
        (player.UserSwitchInfo, var marks) = ([], player.UserSwitchInfo);
        Enter();
        Assert.Null(Shown);

        player.UserSwitchInfo = marks;
        Enter();
        Assert.NotNull(Shown);
    }

    /// <summary>
    /// Each digit of the expected text is one visit, 1 if a popup was shown, with a blank between
    /// the two days. A value of 3 means the first three visits for EntranceCountForDay and those
    /// after the third for EntranceCountForDayMore. A pause of 5400 seconds is 90 minutes, so with
    /// hourly visits the popup misses one visit and returns at the next, 120 minutes after it was
    /// last shown.
    /// </summary>
    [Theory]
    [InlineData(ConditionPopupCheckType.EntranceCountForDay, 3, 0, 0, "1110 1110")]
    [InlineData(ConditionPopupCheckType.EntranceCountForDayMore, 3, 0, 0, "0001 0001")]
    [InlineData(ConditionPopupCheckType.EntranceCountForDayMore, 0, 2, 0, "1100 1100")]
    [InlineData(ConditionPopupCheckType.EntranceCountForDayMore, 0, 0, 5400, "1010 1010")]
    [InlineData(ConditionPopupCheckType.WhenVicoty, 0, 0, 0, "1000 0000")]
    public void Visits_limits_and_pauses_count_by_the_day(
        ConditionPopupCheckType type, int value, int limit, int pause, string expected)
    {
        SetDefinitions(Define(1, "PopUp_DiscordOpen", checkType: type, value: value, limit: limit, pause: pause));
        // Set once before the loop, so a single win is good for one popup, and the new day does
        // not bring it back.
        GameConfig.MyTeamWin = 1;
        var seen = "";
        for (var visit = 0; visit < 8; visit++)
        {
            if (visit == 4)
            {
                // The same day of the next month is another day.
                now = new DateTime(2026, 4, 5, 12, 0, 0, DateTimeKind.Utc);
                seen += " ";
            }
            Enter();
            seen += Shown == null ? "0" : "1";
            CloseShown();
            now = now.AddHours(1);
        }
        Assert.Equal(expected, seen);
    }

    private static void SetDefinitions(params PopUpManagerBaseDataDto[] definitions) =>
        MainManager.ConditionPopup.SetConditionPopupBaseData(definitions);

    /// <summary>
    /// The defaults describe a popup that comes at each home entrance: check time 101, more than 0
    /// visits, no daily limit, no pause. A test names just what it wants to differ.
    /// </summary>
    private static PopUpManagerBaseDataDto Define(
        int index, string tag, int popupType = 0, int checkTime = 101,
        ConditionPopupCheckType checkType = ConditionPopupCheckType.EntranceCountForDayMore,
        int value = 0, int limit = 0, int pause = 0) => new()
        {
            Idx = index,
            PrefabTag = tag,
            PopupType = popupType,
            CheckTime = checkTime,
            CheckType = (int)checkType,
            CheckTypeValue = value,
            PopupRate10000 = 10000,
            DailyLimitNum = limit,
            CoolTime = pause,
        };

    private static void Enter()
    {
        World.Current.Step();
        MainManager.SendEvent(
            GameDefine.eEvent.CheckConditionPopup,
            new GameDefine.EventParam { strValue = [nameof(ConditionPopupCheckTime.Home_Entrance)] });
        World.Current.Run(8);
    }

    /// <summary>
    /// The event goes out even when nothing is shown, so the visits test can call this after each
    /// visit.
    /// </summary>
    private static void CloseShown()
    {
        Shown?.CloseUI();
        MainManager.SendEvent(GameDefine.eEvent.OpenNextConditionPopup);
        World.Current.Run(8);
    }
}
