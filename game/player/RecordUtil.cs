using Newtonsoft.Json;

namespace LateInnings;

/// <summary>
/// The player's statistics, card by card, over the week and over his career. They live on the server as one text; a new
/// season of the arena begins a new week.
/// </summary>
public static partial class RecordUtil
{
    public static UserRecord userRecord = new();

    /// <summary>The season that runs, whether the player entered it or not; unknown before the arena was asked.</summary>
    private static int? Season => MainManager.MyInfo.Arena?.currentUltimateArenaSeason?.seasonId;

    /// <summary>Adds to one of the counts that the match numbers.</summary>
    public static void AddRecord(int index, int type, int addValue)
    {
        if (!userRecord.recordData.TryGetValue(index, out var record))
            userRecord.recordData.Add(index, record = new RecordData());
        record.WeeklyRecord[type] += addValue;
        record.CareerRecord[type] += addValue;
    }

    public static void SaveRecord()
    {
        userRecord.SeasonNum = Season ?? userRecord.SeasonNum;
        MainManager.Network.REQ_UserRecordSave(JsonHelper.SerializeObject(userRecord));
    }

    public static void LoadRecord() => MainManager.Network.REQ_UserRecordGet();

    /// <summary>Takes over what was stored, if anything readable was.</summary>
    public static void Setting(string text)
    {
        if (Read(text) is not { } stored)
            return;
        foreach (var record in stored.recordData.Values)
            record.FillUp();
        userRecord = stored;
        if (Season is { } season && season != stored.SeasonNum)
            BeginWeek();
    }

    public static void ResetWeeklyRecord()
    {
        if (MainManager.MyInfo.Arena != null)
            BeginWeek();
    }

    private static void BeginWeek()
    {
        foreach (var record in userRecord.recordData.Values)
            Array.Clear(record.WeeklyRecord);
        SaveRecord();
    }

    private static UserRecord? Read(string text)
    {
        try
        {
            return JsonHelper.DeserializeObject<UserRecord>(text);
        }
        catch (JsonException error)
        {
            Log.Warn($"the stored statistics can't be read: {error.Message}");
            return null;
        }
    }
}

public class UserRecord
{
    /// <summary>The arena's season in which the weekly counts began.</summary>
    public int SeasonNum;
    public Dictionary<int, RecordData> recordData = [];
}

/// <summary>Counts of one card, by the slots that the match numbers.</summary>
public class RecordData
{
    private const int Slots = 44;

    public int[] WeeklyRecord = new int[Slots];
    public int[] CareerRecord = new int[Slots];

    /// <summary>Gives counts that were stored with fewer slots the rest of them.</summary>
    public void FillUp()
    {
        Array.Resize(ref WeeklyRecord, Math.Max(Slots, WeeklyRecord.Length));
        Array.Resize(ref CareerRecord, Math.Max(Slots, CareerRecord.Length));
    }
}
