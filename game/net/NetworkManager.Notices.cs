using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace LateInnings;

/// <summary>Whether there is news that the player hasn't seen.</summary>
public partial class NetworkManager
{
    private const string NoticeLatestStamp = "NoticeLatestStamp";

    /// <summary>The number of the newest notice. A start anew may get no answer, and keeps it.</summary>
    private static int latestStamp;

    public void CheckNoticeEvent() => Run(CheckNoticeEventEx());

    /// <summary>The player has looked at the news. Until then each start tells of them again.</summary>
    public static void NoteNewsRead()
    {
        if (!MainManager.UI.isNewNotice)
            return;
        MainManager.UI.isNewNotice = false;
        Preferences.Set(NoticeLatestStamp, latestStamp);
        Preferences.Save();
    }

    private IEnumerator<Wait> CheckNoticeEventEx()
    {
        var language = GameConfig.GetLanguageCode(LanguageEntry.OfMachine.System);
        var call = WebCall.Get(string.Format(GameConfig.NoticeCheckURL, GameConfig.GetCountryCode(), language)).Send(this);
        yield return Wait.For(call);
        if (call.Outcome != WebOutcome.Success || ReadStamp(call.Text) is not { } stamp)
            yield break;
        latestStamp = stamp;
        MainManager.UI.isNewNotice = Preferences.GetInt(NoticeLatestStamp) < stamp;
    }

    /// <summary>The number of the newest notice stands in a text within the answer.</summary>
    private static int? ReadStamp(string text)
    {
        try
        {
            return JObject.Parse(text)["data"]?.Value<string>() is { } data
                ? JObject.Parse(data)["latest_stamp"]?.Value<int>()
                : null;
        }
        catch (Exception error) when (error is JsonException or FormatException or InvalidCastException or OverflowException)
        {
            Log.Warn($"the notices can't be read: {error.Message}");
            return null;
        }
    }
}
