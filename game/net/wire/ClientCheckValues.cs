namespace LateInnings;

/// <summary>Counters and marks that this device keeps for itself. Some are forgotten when another player logs in.</summary>
public class ClientCheckValues
{
    private const string Key = "ClientCheckValues";

    private static ClientCheckValues? _instance;

    // Visits of the day that stands beside them
    public int HomeEntranceValue;
    public int DeckEntranceValue;
    public int ShopEntranceValue;
    public int SocialInBoxEntranceValue;
    public int SocialNewsEntranceValue;
    public int ClanEntranceValue;
    public int MatchEndsValue;
    public string HomeEntranceDate = "";
    public string DeckEntranceDate = "";
    public string ShopEntranceDate = "";
    public string SocialInboxEntranceDate = "";
    public string SocialNewsEntranceDate = "";
    public string ClanEntransceDate = "";
    public string MatchEndsDate = "";
    public string GearExpiredPopupDate = "";

    public int WinningStreak;
    public int LosingStreak;
    public int Uniform1TeamColorA;
    public int Uniform1TeamColorB;
    public int Uniform2TeamColorA;
    public int Uniform2TeamColorB;
    public int Uniform3TeamColorA;
    public int Uniform3TeamColorB;
    public bool CheerUpGameMoney;

    public bool isNewCard;
    public int NewCardCount;
    public bool isHitterNewCard;
    public bool isPitcherNewCard;
    public bool isGearNewCard;

    // Monthly limit of purchases in Japan
    public bool JapanAlreadyEnterShop;
    public int JapanPurchaseType;
    public int JapanPurchaseLimitValue;
    public int JapanLastPurchaseMonth;
    public int JapanLastPurchaseYear;
    public decimal JapanTotalPayPurchaseValue;

    public bool isEventMode;
    /// <summary>Home opens at it; 0 before the first match, and then the highest open one takes its place.</summary>
    public int LastPlayStadium;
    public Dictionary<int, int>? StadiumSelectedInning;
    public bool isStadiumOpen;
    public List<PushNotificationManager.AndroidLocalPushStruct>? AndroidLocalPush;
    public bool isFirstAutoPitchingMode = true;

    // Screens that the lobby still has to open by itself
    public bool ViewForcedSeasonPass;
    public bool ViewForcedMission;
    public bool ViewForcedTrophyRoad;
    public bool ViewForcedInbox;

    /// <summary>How the arena's last season ended, until the player has been shown it.</summary>
    public UltimateArenaSeasonRewardResult? SeasonToTell;

    public static ClientCheckValues Instance
    {
        get
        {
            if (_instance is null)
                Read();
            return _instance!;
        }
    }

    /// <summary>The age was last told in another month than this one.</summary>
    public bool HasMonthTurned() => (JapanLastPurchaseYear, JapanLastPurchaseMonth) != (Clock.Local.Year, Clock.Local.Month);

    /// <summary>The player has to tell his age again.</summary>
    public void ForgetPurchaseLimit()
    {
        JapanAlreadyEnterShop = false;
        JapanPurchaseType = JapanPurchaseLimitValue = 0;
        JapanTotalPayPurchaseValue = 0;
    }

    /// <summary>The next player on this machine inherits nothing of the one before.</summary>
    public void ForgetPlayer()
    {
        (WinningStreak, LosingStreak, LastPlayStadium, NewCardCount) = (0, 0, 0, 0);
        isNewCard = isHitterNewCard = isPitcherNewCard = isGearNewCard = isStadiumOpen = CheerUpGameMoney = false;
        ViewForcedInbox = ViewForcedMission = ViewForcedSeasonPass = ViewForcedTrophyRoad = false;
        SeasonToTell = null;
        if (GameConfig.isJapanese)
            ForgetPurchaseLimit();
        Write();
    }

    public static void KeepSeason(UltimateArenaSeasonRewardResult? season)
    {
        Instance.SeasonToTell = season;
        Write();
    }

    /// <summary>Takes what is stored; what is missing or can't be read begins anew.</summary>
    public static void Read()
    {
        _instance = JsonHelper.ReadObject<ClientCheckValues>(Preferences.GetText(Key), "what this device has stored");
        if (_instance is null)
        {
            _instance = new ClientCheckValues();
            Write();
        }
    }

    public static void Write() => Preferences.Set(Key, JsonHelper.SerializeObject(Instance));
}
