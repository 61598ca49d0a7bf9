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
        var record = userRecord.Of(index);
        record.WeeklyRecord[type] += addValue;
        record.CareerRecord[type] += addValue;
    }

    /// <summary>Counts that began before the server told the earlier ones must not take their place: those come first.</summary>
    public static void SaveRecord()
    {
        if (!userRecord.IsWhole)
        {
            LoadRecord();
            return;
        }
        userRecord.SeasonNum = Season ?? userRecord.SeasonNum;
        MainManager.Network.REQ_UserRecordSave(JsonHelper.SerializeObject(userRecord));
    }

    public static void LoadRecord() => MainManager.Network.REQ_UserRecordGet();

    /// <summary>Takes over what was stored, if anything readable was, with what was counted before it was known.</summary>
    public static void Setting(string text)
    {
        var early = userRecord.IsWhole ? [] : userRecord.recordData;
        var stored = JsonHelper.ReadObject<UserRecord>(text, "the stored statistics");
        userRecord = stored ?? userRecord;
        userRecord.IsWhole = true;
        if (stored != null)
        {
            foreach (var record in stored.recordData.Values)
                record.FillUp();
            if (Season is { } season && season != stored.SeasonNum)
                BeginWeek();
            foreach (var (card, counts) in early)
                stored.Of(card).Add(counts);
        }
        if (early.Count > 0)
            SaveRecord();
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
}

public class UserRecord
{
    /// <summary>The arena's season in which the weekly counts began.</summary>
    public int SeasonNum;
    public Dictionary<int, RecordData> recordData = [];
    /// <summary>It holds what the server kept, not only what was counted in this run.</summary>
    [JsonIgnore]
    public bool IsWhole;

    /// <summary>The counts of this card, which begin now if there were none.</summary>
    public RecordData Of(int card)
    {
        if (!recordData.TryGetValue(card, out var record))
            recordData.Add(card, record = new RecordData());
        return record;
    }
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

    public void Add(RecordData other)
    {
        for (var slot = 0; slot < Slots; slot++)
        {
            WeeklyRecord[slot] += other.WeeklyRecord[slot];
            CareerRecord[slot] += other.CareerRecord[slot];
        }
    }
}
