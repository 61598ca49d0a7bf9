using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace LateInnings;

/// <summary>
/// Numbers, times and names as all screens show them. A label that an operation takes gets the font of the language; its
/// text stays as it is.
/// </summary>
public static partial class GameConfig
{
    private static bool handlesExceptions;

    /// <summary>The time left, in its largest unit and the one below that, such as days and hours.</summary>
    public static string GetChangeTimeToString(long seconds, bool ignoreSecond) =>
        WriteTime(seconds, ignoreSecond, isShort: true);

    /// <summary>The time in all its units.</summary>
    public static string GetChangeAllTimeToString(long seconds) => WriteTime(seconds, ignoreSecond: false, isShort: false);

    public static string ChangeNumbertoKNumber(long value) => value.ToString("n0", CultureInfo.InvariantCulture);

    public static string WriteRange(long least, long most) =>
        least == most ? ChangeNumbertoKNumber(least) : $"{ChangeNumbertoKNumber(least)} - {ChangeNumbertoKNumber(most)}";

    public static string ChangeWealthToKWealth(long value) => ChangeNumbertoKNumber(value);

    /// <summary>Formats statistics the way Spanish readers write numbers, if the player reads Spanish.</summary>
    public static string StringFormat(string format, params object[] values) => string.Format(
        GetRegistLanguage() == GameDefine.eLanguage.Spain ? CultureInfo.GetCultureInfo("es") : CultureInfo.InvariantCulture,
        format,
        values);

    public static string Md5Sum(string text) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>The colour of six hexadecimal digits; white when they can't be read.</summary>
    public static Color GetColor(string hex) => hex.Length < 6 ? Color.White : Color.Parse(hex[..6]);

    /// <exception cref="ArgumentOutOfRangeException">There are no such numerals.</exception>
    public static string ToRoman(int number)
    {
        if (number is < 0 or > 3999)
            throw new ArgumentOutOfRangeException(nameof(number), "insert value betwheen 1 and 3999");
        var text = new StringBuilder();
        foreach (var (value, numeral) in ((int, string)[])
        [
            (1000, "M"), (900, "CM"), (500, "D"), (400, "CD"), (100, "C"), (90, "XC"), (50, "L"), (40, "XL"), (10, "X"),
            (9, "IX"), (5, "V"), (4, "IV"), (1, "I"),
        ])
        {
            for (; number >= value; number -= value)
                text.Append(numeral);
        }
        return text.ToString();
    }

    /// <summary>Reads a date as servers and files write it; the earliest date when it can't be read.</summary>
    public static DateTime ChangeCountryCalendar(string text) => TryChangeCountryCalendar(text, out var date) ? date : default;

    /// <summary>A date that names its time zone becomes world time; any other is taken as it stands.</summary>
    public static bool TryChangeCountryCalendar(string text, out DateTime date) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal, out date);

    /// <summary>The next midnight of world time.</summary>
    public static DateTime GetMidnightTime() => Clock.Utc.Date.AddDays(1);

    public static float ChangeftToMeter(short feet) => MathF.Round(feet / 3.281f);

    public static float ChagneftToMeterFence(short feet) => MathF.Round(feet / 3.281f * 10) / 10;

    public static float ChangeMPHToKmh(short mph) => MathF.Round(mph * 1.609f);

    /// <summary>
    /// Keeps the calendars of languages that count their years apart: without them such a machine can't read dates.
    /// </summary>
    public static void InitCalendarCrashFix() => _ = Device.Culture.TwoLetterISOLanguageName switch
    {
        "ar" => new UmAlQuraCalendar(),
        "th" => new ThaiBuddhistCalendar(),
        _ => (Calendar?)null,
    };

    /// <summary>Lets errors that nobody caught reach the log, also those of work on other threads.</summary>
    public static void SetUpExceptionHandling()
    {
        if (handlesExceptions)
            return;
        handlesExceptions = true;
        AppDomain.CurrentDomain.UnhandledException += static (_, error) => HandleException((Exception)error.ExceptionObject);
        TaskScheduler.UnobservedTaskException += static (_, error) => HandleException(error.Exception);
    }

    private static void HandleException(Exception error) => Log.Error("nobody caught this", error);

    private static string WriteTime(long seconds, bool ignoreSecond, bool isShort)
    {
        (long Number, string Key)[] units =
        [
            (seconds / 86400, "TimeTxt.Days"), (seconds / 3600 % 24, "TimeTxt.H"), (seconds / 60 % 60, "TimeTxt.M"),
            (ignoreSecond ? 0 : seconds % 60, "TimeTxt.S"),
        ];
        var shown = units.SkipWhile(static unit => unit.Number <= 0).Take(isShort ? 2 : units.Length);
        return string.Join(' ', shown.Where(static unit => unit.Number > 0).Select(static unit => unit.Number + Localize(unit.Key)));
    }

    private static string Localize(string key, Label? label = null) => MainManager.Localization.GetUILocalizedValue(key, label);
}
