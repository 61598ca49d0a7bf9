using System.Numerics;

namespace LateInnings;

/// <summary>
/// What the whole client knows about itself: fixed values, the addresses that start-up learns, the settings that the game
/// server sends with every home update, and the small facts that screens hand to each other. A soft restart resets nothing.
/// </summary>
public static partial class GameConfig
{
    public const int MAXDECKCOUNT = 3;
    public const int MAXMISSIONTOKEN = 6;
    public const int PLAYERMAXLEVEL = 13;
    public const int SKILLMAXLEVEL = 5;
    public const int PlayerAbilityMaxValue = 150;
    public const int GearAbilityMaxValue = 20;
    public const int SkillAbilityPercentTypeMaxValue = 10000;
    public const int SkillAbilityValueTypeMaxValue = 30;
    public const int MATCH_MAX_PLAYER = 2;
    public const int GEAROPENSTADIUM = 4;
    public const int SurvivalStadiumIndex = 101;
    public const float REMATCH_SEARCHING_TIMEOUT = 30;
    public const string AssetBundleExtension = ".dvrn";
    public const string API_URL = "";

    /// <summary>The screen that all layouts are made for.</summary>
    public static readonly Vector2 ScreenSize = new(750, 1625);

    // Results that the lobby still has to show
    /// <summary>1 won, 2 lost, 0 neither.</summary>
    public static int MyTeamWin;
    public static int TrophyDirectionPlusValue;
    public static long CoinDirectionPlusValue;
    public static int GemDirectionPlusValue;
    public static int FieldBonusPlusValue;
    public static bool MatchEnded;
    public static bool UpdateArenaRanking;
    public static int PvE_MatchingNumber = -1;
    public static int PvE_MatchingResult = -1;
    public static int TrophyRoadRewardMaxIndex = -1;
    public static int TrophyRoadRewardNextMatchingResult = -1;
    public static bool TrophyRoadRewardNextCheck;
    public static readonly List<int> TrophyRoadRewardGetList = [];
    public static readonly List<GameDefine.eRewardDirection> RewardDirectionList = [];

    // Where the player is, and how far the program
    public static string UserCountryCode = "";
    /// <summary>The store counts in won: Korean rules for consent, quiet hours and withdrawal hold.</summary>
    public static bool isKorean;
    /// <summary>The store counts in yen: Japanese rules for purchases hold.</summary>
    public static bool isJapanese;
    public static bool InitMarketData;
    public static bool QSVReviewMode;
    public static bool Stadium1Loading;
    public static bool TitleBGMStart;
    public static bool isLoading;
    public static bool LoginFadeOutCompleted;
    public static bool LoadingFadeOutCompleted;
    /// <summary>Seconds that a search for an opponent may take.</summary>
    public static float MATCH_SEARCHING_TIMEOUT = 7;
    /// <summary>The stadium or event game in hand, for the tips that belong to it.</summary>
    public static int TooltipConditionValue;
}
