using static LateInnings.App.Memories;

namespace LateInnings.App;

/// <summary>Small values that belong to one player, so that two accounts on one machine don't share them.</summary>
public static class Memory
{
    private const string LastUserKey = "LastUserId";

    /// <summary>Values with a name. Others are kept under a text.</summary>
    public enum Keys
    {
        SecessionDate, ArenaStadium, RankingStadium, ArenaRanking, ArenaTier, LatestPurchasePacket, LatestPurchaseProduct
    }

    /// <summary>Turns to the values of the player who is logged in. True when the last one was somebody else.</summary>
    public static bool Initialize()
    {
        var (user, last) = (MainManager.MyInfo.GetUserID().ToString(), GetString(LastUserKey, "", prefixed: false));
        SetPrefix(user);
        SetString(LastUserKey, user, prefixed: false);
        return last != "" && last != user;
    }

    /// <summary>Turns to the values of the last player: they are asked for before anybody has logged in.</summary>
    public static void InitializeByLastUser() => SetPrefix(GetString(LastUserKey, "", prefixed: false));

    public static int ReadInt(Keys key, int defaultValue) => ReadInt(key.ToString(), defaultValue);

    public static int ReadInt(string key, int defaultValue) => DecodeInt(key, defaultValue);

    public static void WriteInt(Keys key, int value) => WriteInt(key.ToString(), value);

    public static void WriteInt(string key, int value) => EncodeInt(key, value);

    public static string ReadString(Keys key, string defaultValue) => ReadString(key.ToString(), defaultValue);

    public static string ReadString(string key, string defaultValue) => DecodeString(key, defaultValue);

    public static void WriteString(Keys key, string value) => WriteString(key.ToString(), value);

    public static void WriteString(string key, string value) => EncodeString(key, value);

    /// <summary>Makes sure that what was written survives a sudden end.</summary>
    public static void Flush() => Save();
}
