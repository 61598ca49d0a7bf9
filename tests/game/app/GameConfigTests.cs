/*
 * Checks how settings, options, daily marks and texts come out of GameConfig when their input is
 * good, missing or unreadable. Each test gets its own instance and so a fresh PlayerStand, whose
 * Dispose also takes back the calendar that SetDay has put in place. Settings go in through
 * ApplySetting and are read from static members, while options and language go through
 * Preferences.
 */
namespace LateInnings.Tests;

public sealed class GameConfigTests : IDisposable
{
    private readonly PlayerStand stand = new();

    public void Dispose() => stand.Dispose();

    [Fact]
    public void A_setting_keeps_to_its_servers_name_and_falls_back_when_it_cant_be_read()
    {
        // The server's key and the member may differ: "IapEnabled" lands in IapEnable and
        // "Shop_Category_Banner" in Shop_Category_Package. An unknown key has to pass without an
        // exception.
        GameConfig.ApplySetting("IapEnabled", "True");
        GameConfig.ApplySetting("Shop_Category_Banner", "9");
        GameConfig.ApplySetting("Open_Max_Stadium", "7");
        GameConfig.ApplySetting("Equip_Return_Time", "2026-05-01T12:00:00");
        GameConfig.ApplySetting("Nobody knows this", "1");
        Assert.True(GameConfig.IapEnable);
        Assert.Equal((9, 7), (GameConfig.Shop_Category_Package, GameConfig.Open_Max_Stadium));
        Assert.Equal(new DateTime(2026, 5, 1, 12, 0, 0), GameConfig.Equip_Return_Time);
        Assert.Equal(DateTimeKind.Utc, GameConfig.ChangeCountryCalendar("2026-05-01T12:00:00+09:00").Kind);

        // An unreadable value brings back the default and doesn't keep the last good one: 9 turns
        // into 2 and 7 into 1.
        foreach (var key in (string[])["IapEnabled", "Shop_Category_Banner", "Open_Max_Stadium", "Equip_Return_Time"])
            GameConfig.ApplySetting(key, "?");
        Assert.False(GameConfig.IapEnable);
        Assert.Equal((2, 1), (GameConfig.Shop_Category_Package, GameConfig.Open_Max_Stadium));
        Assert.Equal(default, GameConfig.Equip_Return_Time);
    }

    [Fact]
    public void Options_and_language_get_a_default_once_and_then_belong_to_the_player()
    {
        // Music is switched off before InitOption, so the 0 has to survive while the two options
        // without a value get 1.
        Preferences.Set("MusicOnOff", 0);
        GameConfig.InitOption();
        Assert.Equal((0, 1, 1f), (
            Preferences.GetInt("MusicOnOff"), Preferences.GetInt("SoundFXOnOff"), Preferences.GetFloat("MasterVolumeValue")));

        Preferences.Set("RegistLanguae", "Korea");
        GameConfig.ChangeLanguage();
        Assert.Equal(GameDefine.eLanguage.Korea, GameConfig.GetRegistLanguage());
        Assert.Equal("ko", GameConfig.GetLanguageCode(GameConfig.GetRegistLanguage()));

        // A stored name that is no member of the enum reads as English.
        Preferences.Set("RegistLanguae", "Klingon");
        Assert.Equal(GameDefine.eLanguage.English, GameConfig.GetRegistLanguage());
    }

    [Fact]
    public void What_was_shown_today_counts_until_midnight_and_not_again_on_the_same_day_of_another_month()
    {
        SetDay(2026, 5, 5);
        GameConfig.SaveConditionPopupDailyCount(3, 2);
        GameConfig.SaveDontShowTodayToggle("offer", Clock.Local);
        Assert.Equal(2, GameConfig.LoadConditionPopupDailyCount(3));
        Assert.Equal(Clock.Local.Date, GameConfig.LoadDontShowTodayToggle("offer").Date);
        // A key that was never saved reads as yesterday, so it can't pass for shown today.
        Assert.Equal(Clock.Local.Date.AddDays(-1), GameConfig.LoadDontShowTodayToggle("another"));

        // The day number is 5 again, so a comparison by day of the month alone would still give 2.
        SetDay(2026, 6, 5);
        Assert.Equal(0, GameConfig.LoadConditionPopupDailyCount(3));
    }

    /// <summary>
    /// 86465 seconds are one day, no hours, one minute and five seconds. The short form looks only
    /// at the unit next to the largest, and as the hours are zero it stops at "1Days" and doesn't
    /// skip on to the minutes.
    /// </summary>
    [Theory]
    [InlineData(3725, false, "1H 2M", "1H 2M 5S")]
    [InlineData(306, false, "5M 6S", "5M 6S")]
    [InlineData(59, true, "", "59S")]
    [InlineData(90061, false, "1Days 1H", "1Days 1H 1M 1S")]
    [InlineData(86465, false, "1Days", "1Days 1M 5S")]
    [InlineData(-10, false, "", "")]
    public void A_time_is_told_in_two_neighbouring_units_or_in_all(long seconds, bool withoutSeconds, string two, string all)
    {
        Assert.Equal(Units(two), GameConfig.GetChangeTimeToString(seconds, withoutSeconds));
        Assert.Equal(Units(all), GameConfig.GetChangeAllTimeToString(seconds));
    }

    [Fact]
    public void Numbers_and_colours_never_follow_the_machine()
    {
        Assert.Equal("1,234,567", GameConfig.ChangeNumbertoKNumber(1234567));
        Preferences.Set("RegistLanguae", "Spain");
        Assert.Equal("0,250", GameConfig.StringFormat("{0:0.000}", 0.25));
        Preferences.Set("RegistLanguae", "Korea");
        Assert.Equal("0.250", GameConfig.StringFormat("{0:0.000}", 0.25));
        // 10 feet are 3.048 m, 90 mph are 144.8 km/h and 12 feet are 3.66 m, so the first two
        // round to whole numbers and the fence to one decimal.
        Assert.Equal((3, 145), (GameConfig.ChangeftToMeter(10), GameConfig.ChangeMPHToKmh(90)));
        Assert.Equal(3.7f, GameConfig.ChagneftToMeterFence(12));
        Assert.Equal("MCMXCIV", GameConfig.ToRoman(1994));
        Assert.Equal(new Color(1, 0, 0), GameConfig.GetColor("FF0000"));
        Assert.Equal(Color.White, GameConfig.GetColor("red"));
        // Tags match by exact case, and anything else gives MAX.
        Assert.Equal((GameDefine.eAdsTag.Shop_FreeCoins, GameDefine.eAdsTag.MAX), (
            GameConfig.ChangeAdsTag("Shop_FreeCoins"), GameConfig.ChangeAdsTag("shop_freecoins")));
    }

    /// <summary>The text as the player's language has it, whatever the units are called there.</summary>
    private static string Units(string text) => ((string[])["Days", "H", "M", "S"]).Aggregate(
        text, static (known, unit) => known.Replace(unit, MainManager.Localization.GetUILocalizedValue($"TimeTxt.{unit}")));

    private static void SetDay(int year, int month, int day) =>
        Clock.SetCalendar(() => new DateTime(year, month, day, 12, 0, 0, DateTimeKind.Utc));
}
