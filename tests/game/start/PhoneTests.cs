/*
 * Checks ads, local reminders, the event log and vibration with the clock and the steps in the
 * test's hands. SetHour freezes the time of day, Remind plans a reminder, and Reminders reads back
 * the list in ClientCheckValues. World.Current.Run counts sixty steps to a second, which turns
 * lengths in seconds or milliseconds into exact numbers of steps. The event tests read their
 * results from the log file, one JSON object to a line.
 */
using LateInnings.Tests.Ui;
using Newtonsoft.Json.Linq;

namespace LateInnings.Tests.Start;

/// <summary>Ads, reminders and the events that are counted.</summary>
public sealed class PhoneTests : IDisposable
{
    private readonly ScreenStand stand = new();
    private readonly WebStand web = new();

    /// <summary>
    /// Fields are set before a constructor's body runs, so the values are read with both stands in
    /// place.
    /// </summary>
    public PhoneTests() => ClientCheckValues.Read();

    public void Dispose()
    {
        GameConfig.isKorean = false;
        web.Dispose();
        stand.Dispose();
    }

    /// <summary>
    /// Ten seconds are enough to earn the reward, two are not, and in the last row there is no ad
    /// to show.
    /// </summary>
    [Theory]
    [InlineData(true, 10)]
    [InlineData(true, 2)]
    [InlineData(false, 0)]
    public void After_an_ad_the_game_is_the_players_again(bool isThere, int seconds)
    {
        if (!isThere)
            web.Remove($"partners/{Partner.Ads}");
        MainManager.AD.InitAds();
        World.Current.Step();
        // Without the partner no ad will be ready, so the second half ends the wait at once.
        ScriptedServer.RunUntil(() => MainManager.AD.AdsViewReady() || !isThere);

        // The test blocks the input itself, so that the check below shows the ad's end lifting the
        // block, even when no ad came.
        MainManager.Popup.Block(true);
        MainManager.AD.ShowAds(false, "Shop_FreeCoins");
        World.Current.Run(seconds * 60);
        MainManager.Popup.GetPopup<AdScreen>()?.CloseUI();
        Assert.Equal(seconds == 10 ? "Shop_FreeCoins" : "", MainManager.AD.EndPlacement);
        // A little over a second. The placement can be read right after the ad closes and must be
        // empty again by now.
        World.Current.Run(70);
        Assert.False(MainManager.Popup.IsBlocked);
        Assert.Equal("", MainManager.AD.EndPlacement);
    }

    /// <summary>
    /// Without the Korean rule a time at night moves to 08:00, while 20:59 is still day and stays.
    /// Under it, who agreed keeps 23:30, and who didn't gets no reminder at all.
    /// </summary>
    [Theory]
    [InlineData(20, "23:30", false, false, "08:00")]
    [InlineData(1, "03:00", false, false, "08:00")]
    [InlineData(12, "20:59", false, false, "20:59")]
    [InlineData(12, "3.22:00", false, false, "08:00")]
    [InlineData(20, "23:30", true, true, "23:30")]
    [InlineData(1, "03:00", true, false, null)]
    public void Nobody_is_woken_at_night_who_didnt_agree(int hour, string time, bool isKorean, bool agreed, string? expected)
    {
        SetHour(hour);
        GameConfig.isKorean = isKorean;
        Ui_AgreementPopup.SetDayPush(true);
        Ui_AgreementPopup.SetNightPush(agreed);
        // The text is a span from today's midnight: "03:00" is today at three, "3.22:00" is three
        // days later at 22:00.
        Remind(PushNotificationManager.LocalPushNotification.BagOpen, Clock.Local.Date + TimeSpan.Parse(time));
        // Null stands for no reminder, and more than one would throw. The day isn't compared.
        Assert.Equal(expected, Reminders().Select(static entry => entry.endTime.ToString("HH:mm")).SingleOrDefault());
    }

    [Fact]
    public void Who_no_longer_wants_reminders_at_night_keeps_those_of_the_day()
    {
        SetHour(10);
        GameConfig.isKorean = true;
        Ui_AgreementPopup.SetDayPush(true);
        Ui_AgreementPopup.SetNightPush(true);
        Remind(PushNotificationManager.LocalPushNotification.BagOpen, Clock.Local.Date.AddHours(23));
        // Thirty-five hours after midnight is 11:00 tomorrow, a time of day that must survive,
        // unlike 23:00 above.
        Remind(PushNotificationManager.LocalPushNotification.UltimateArenaResetLeague, Clock.Local.Date.AddHours(35));
        Ui_AgreementPopup.SetNightPush(false);
        MainManager.SendEvent(GameDefine.eEvent.NightPushOnOff);
        Assert.Equal(11, Assert.Single(Reminders()).endTime.Hour);
    }

    [Fact]
    public void Reminders_come_one_after_another_and_none_is_lost()
    {
        SetHour(10);
        var phone = MainManager.PushNotification.Get<NotificationCenter>()!;
        Remind(PushNotificationManager.LocalPushNotification.BagOpen, Clock.Local.AddHours(2));
        Remind(PushNotificationManager.LocalPushNotification.EventGamePlayNotYet, Clock.Local.AddHours(1));
        Remind(PushNotificationManager.LocalPushNotification.BagOpen, Clock.Local.AddHours(3));
        // Three calls leave two entries, because the second BagOpen takes the place of the first.
        // The one at 11:00 has index 1 and comes before BagOpen with index 0.
        Assert.Equal([1, 0], Reminders().Select(static entry => entry.index));

        SetHour(12);
        // Asked before any step: the clock alone makes the reminder of 11:00 delivered.
        Assert.True(phone.IsDelivered(123));
        World.Current.Run(70);
        Assert.Equal(0, Assert.Single(Reminders()).index);
        // The passed reminder has left the list, and the next one is scheduled under the same
        // number.
        Assert.True(phone.IsScheduled(123));

        SetHour(14);
        World.Current.Run(70);
        Assert.False(phone.IsScheduled(123) || phone.IsDelivered(123));
    }

    [Fact]
    public void Only_who_stays_away_is_reminded_of_his_free_games()
    {
        SetHour(10);
        MainManager.PushNotification.InitPushNotification();
        World.Current.Step();
        MainManager.MyInfo.SetCurrentEventGames([new UserEventGameDto { RemainFreeplayCount = 1 }]);
        World.Current.SetFocus(false);
        // The clock stands still at 10:00, so the hour can be compared exactly.
        Assert.Equal(Clock.Local.AddHours(1), Assert.Single(Reminders()).endTime);

        World.Current.SetFocus(true);
        Assert.Empty(Reminders());
    }

    /// <summary>
    /// The number in a name isn't the id: 33 gives Reward_03 and 21105 gives PlayStart_08.
    /// </summary>
    [Theory]
    [InlineData(19, "Reward_01", "OpenNow", "FALSE")]
    [InlineData(33, "Reward_03", "OpenNow", "FALSE")]
    [InlineData(50, "PlayEnd_09", "Match_Result", "LOSE")]
    [InlineData(75, "Tutorial_a_17", null, null)]
    [InlineData(89, "Reward_303", null, null)]
    [InlineData(350, "Rank_55", null, null)]
    [InlineData(10105, "PlayEnd_05", "Match_Result", "LOSE")]
    [InlineData(21105, "PlayStart_08", null, null)]
    [InlineData(301105, "PlayStart_305", null, null)]
    public void A_step_is_counted_under_its_name(int id, string name, string? parameter, string? value)
    {
        MainManager.Platform.FirebaseLogEventBySwitch(id, false);
        // Events are added at the end, so the last line is the one just written.
        var line = JObject.Parse(File.ReadLines(EventLog.File).Last());
        Assert.Equal(name, (string?)line["Event"]);
        Assert.Equal(parameter is null ? null : value, (string?)line["Values"]![parameter ?? ""]);
    }

    [Fact]
    public void A_full_event_log_begins_anew()
    {
        // One character over a million. Had the new lines been added behind the dashes, parsing
        // the first line would throw.
        File.WriteAllText(EventLog.File, new string('-', 1_000_001));
        MainManager.Platform.FirebaseLogEvent("first");
        MainManager.Platform.FirebaseLogEvent("second");
        var names = File.ReadLines(EventLog.File).Select(static line => (string?)JObject.Parse(line)["Event"]);
        Assert.Equal(["first", "second"], names);
    }

    [Fact]
    public void A_vibration_of_several_parts_repeats_until_it_is_cancelled()
    {
        var shakes = new List<float>();
        Haptics.Motor = pulse => shakes.Add(pulse.Heavy);
        Vibrator.Vibrate(new VibrationEffect([50, 50, 50], [255, 0, 51], repeat: 1));
        World.Current.Run(18);
        // Strengths are divided by 255, so 51 becomes 0.2. The list opens with a zero before the
        // first part, and after the third part it goes back to index 1, giving 0 and 0.2 again.
        // Eighteen steps are 300 milliseconds, six parts of 50.
        Assert.Equal([0, 1, 0, 0.2f, 0, 0.2f], shakes.Take(6));

        Vibrator.Cancel();
        // Emptied after the cancel, so that a last pulse from it doesn't count. The thirty steps
        // that follow would hold ten more parts.
        shakes.Clear();
        World.Current.Run(30);
        Assert.Empty(shakes);
        Haptics.Motor = null;
    }

    private static List<PushNotificationManager.AndroidLocalPushStruct> Reminders() =>
        ClientCheckValues.Instance.AndroidLocalPush ?? [];

    private static void Remind(PushNotificationManager.LocalPushNotification kind, DateTime time) =>
        MainManager.PushNotification.SetPushNotification(kind, kind.ToString(), "", time);

    /// <summary>
    /// The hour is meant in local time and handed over as UTC, so Clock.Local shows it in whatever
    /// zone the test runs.
    /// </summary>
    private static void SetHour(int hour) =>
        Clock.SetCalendar(() => new DateTime(2026, 5, 4, hour, 0, 0, DateTimeKind.Local).ToUniversalTime());
}
