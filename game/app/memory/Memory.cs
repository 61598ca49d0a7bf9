using static LateInnings.App.Memories;

namespace LateInnings.App;

/// <summary>Small values that belong to one club, so that two accounts on one machine don't share them.</summary>
public static class Memory
{
    private const string LastUserKey = "LastUserId";

    /// <summary>Behind a player's number it names the token of the first club that had it.</summary>
    private const string FirstClub = "FirstClub";

    /// <summary>Values with a name. Others are kept under a text.</summary>
    public enum Keys
    {
        SecessionDate, ArenaStadium, RankingStadium, ArenaRanking, ArenaTier, LatestPurchasePacket, LatestPurchaseProduct
    }

    /// <summary>The club that logged in last.</summary>
    public static string LastClub => GetString(LastUserKey, "", prefixed: false);

    /// <summary>The club that is logged in, as its values are kept: its number and <see cref="Mark"/>.</summary>
    public static string Club => MainManager.MyInfo.GetUserID() + Mark;

    /// <summary>
    /// Tells clubs with the same number apart: every computer's servers count from the same one. The first club that came has
    /// none, so that it finds what earlier versions kept under the bare number.
    /// </summary>
    public static string Mark
    {
        get
        {
            var token = GameConfig.Md5Sum(MainManager.MyInfo.MyToken);
            return GetString(MainManager.MyInfo.GetUserID() + FirstClub, token, prefixed: false) == token ? "" : $"-{token}-";
        }
    }

    /// <summary>Turns to the values of the club that is logged in. True when the last one was another.</summary>
    public static bool Initialize()
    {
        var (club, last) = (Club, LastClub);
        if (Mark == "")
            SetString(club + FirstClub, GameConfig.Md5Sum(MainManager.MyInfo.MyToken), prefixed: false);
        SetPrefix(club);
        SetString(LastUserKey, club, prefixed: false);
        return last != "" && last != club;
    }

    /// <summary>Turns to the values of the last club: they are asked for before anybody has logged in.</summary>
    public static void InitializeByLastUser() => SetPrefix(LastClub);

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
