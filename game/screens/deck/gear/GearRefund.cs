using System.Globalization;
using static LateInnings.GameDefine;

namespace LateInnings;

/// <summary>Gear is being traded in for gems: until when, and where the player reads about it.</summary>
public static class GearRefund
{
    /// <summary>Never less than none.</summary>
    public static TimeSpan TimeLeft => IsTimeLeft ? GameConfig.Equip_Return_Time - Clock.Utc : TimeSpan.Zero;

    public static bool IsTimeLeft => Clock.Utc < GameConfig.Equip_Return_Time;

    /// <summary>Each language has one notice for the time before the deadline and one for afterwards.</summary>
    private static string NoticeAddress
    {
        get
        {
            var (before, after) = GameConfig.GetRegistLanguage() switch
            {
                eLanguage.Korea => (296, 195),
                eLanguage.English => (297, 196),
                eLanguage.China_Simplified => (298, 197),
                eLanguage.China_Traditional => (299, 198),
                eLanguage.Japan => (300, 199),
                eLanguage.Spain => (301, 200),
                _ => (0, 0),
            };
            return string.Format(CultureInfo.InvariantCulture, GameConfig.GearRefundInfoURL, IsTimeLeft ? before : after);
        }
    }

    public static void OpenNotice() =>
        Ui_WebViewPopup.OpenOutside(NoticeAddress, IsTimeLeft ? "GearSystemEnd_Title_2" : "GearSystemEnd_Title_3");
}
