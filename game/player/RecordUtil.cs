namespace LateInnings;

/// <summary>The player's statistics, card by card, over the week and over his career.</summary>
public static class RecordUtil
{
    public static UserRecord userRecord = new();

    public static void AddRecord(int index, int type, int addValue) { }

    public static void SaveRecord() { }

    public static void LoadRecord() { }

    public static void Setting(string text) { }

    public static void ResetWeeklyRecord() { }

    public static string GetG(int cardIndex, bool bWeekly) => "0";

    public static string GetH(int cardIndex, bool bWeekly) => "0";

    public static string GetHR(int cardIndex, bool bWeekly) => "0";

    public static string GetRBI(int cardIndex, bool bWeekly) => "0";

    public static string GetSteal(int cardIndex, bool bWeekly) => "0";

    public static string GetWin(int cardIndex, bool bWeekly) => "0";

    public static string GetLose(int cardIndex, bool bWeekly) => "0";

    public static string GetPSO(int cardIndex, bool bWeekly) => "0";

    public static string GetAvg(int cardIndex, bool bWeekly) => "0.000";

    public static string GetObp(int cardIndex, bool bWeekly) => "0.000";

    public static string GetSlg(int cardIndex, bool bWeekly) => "0.000";

    public static string GetOps(int cardIndex, bool bWeekly) => "0.000";

    public static string GetPAvg(int cardIndex, bool bWeekly) => "0.000";

    public static string GetSbPercent(int cardIndex, bool bWeekly) => "0%";

    public static string GetWinPer(int cardIndex, bool bWeekly) => "0%";

    public static string GetEra(int cardIndex, bool bWeekly) => "0.00";

    public static string GetIP(int cardIndex, bool bWeekly) => "0.0";

    public static string GetTotalBase(int cardIndex, bool bWeekly) => "0";

    public static List<string> GetTotalBatterRecord(int cardIndex, bool bWeekly) => [];

    public static List<string> GetTotalPitcherRecord(int cardIndex, bool bWeekly) => [];
}

public class UserRecord
{
    public int SeasonNum;
    public Dictionary<int, RecordData> recordData = [];
}

/// <summary>Counts of one card, by the slots that the match numbers.</summary>
public class RecordData
{
    public int[] WeeklyRecord = new int[44];
    public int[] CareerRecord = new int[44];
}
