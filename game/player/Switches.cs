namespace LateInnings;

/// <summary>
/// What a player has done once, by the numbers under which the game server keeps it and analytics counts it. A new step needs a
/// number that stands neither here nor in PlatformManager.Analytics.cs. Taken as well are 100 to 141 (the first opponents' scenes).
/// </summary>
public static class Switches
{
    /// <summary>What the lobby's guide leads to: a victory, its chest, a card's level-up and a card brought into the team.</summary>
    public const int Won = 1, ChestOpened = 2, LevelledUp = 3, CardUsed = 4;

    public const int FirstMatch = 5, FirstResult = 16, CardRaised = 26, FriendsAsked = 27, FriendsFailed = 28;

    /// <summary>The lessons of the first match, and where the lobby's guide has led.</summary>
    public const int PortraitDrawn = 71, PlayShown = 72, PitchingRead = 73, PitchChosen = 74, PitchAimed = 75;
    public const int LevelUpCardShown = 79, LevelUpSheetShown = 80, LevelUpShown = 81;
    public const int ChangeCardShown = 82, ChangeShown = 83, ChangeDone = 84;

    private const int TutorialChest = 56, FirstShopChest = 9000, LastShopChest = 9999;

    /// <summary>First, second and third times.</summary>
    public static readonly int[] SearchesLeft = [9, 21], OpponentsFound = [10, 57, 63], MatchesLoaded = [11, 58, 64];
    public static readonly int[] SurvivalMatches = [301001, 301002, 301003], SurvivalResults = [300001, 300002, 300003];
    public static readonly int[] SurvivalRewards = [87, 88, 89];

    /// <summary>The first of four for the halves of the ninth and tenth inning.</summary>
    public static readonly int[] Halves = [12, 59, 65];

    /// <summary>The first three matches in the first stadium.</summary>
    public static readonly (int Won, int Lost)[] FirstResults = [(17, 18), (22, 23), (69, 70)];

    /// <summary>He has levelled a card up and brought one into his team.</summary>
    public static bool KnowsDeck => Has(LevelledUp) && Has(CardUsed);

    /// <summary>He has won and opened his chest, and the guide still shows him his cards.</summary>
    public static bool IsLearningDeck => Has(Won) && Has(ChestOpened) && !KnowsDeck;

    public static bool Has(int id) => MainManager.MyInfo.GetUserSwitchInfo(id) != null;

    public static bool IsShopChest(int chest) => chest is >= FirstShopChest and <= LastShopChest;

    public static int[] MatchesAt(int stadium) => stadium switch
    {
        1 => [FirstMatch, 20, 31],
        2 => [34, 37, 40],
        3 => [43, 46, 49],
        _ => ThreeFrom((stadium * 10000) + 1001),
    };

    public static int[] ResultsAt(int stadium) => stadium switch
    {
        1 => [FirstResult, 24, 32],
        2 => [35, 38, 41],
        3 => [44, 47, 50],
        _ => ThreeFrom((stadium * 10000) + 1),
    };

    public static int[] ChestsAt(int stadium, bool isTutorial) => stadium switch
    {
        _ when isTutorial => [TutorialChest],
        1 => [19, 25, 33],
        2 => [36, 39, 42],
        3 => [45, 48, 51],
        _ => ThreeFrom((3 * stadium) + 398),
    };

    private static int[] ThreeFrom(int first) => [first, first + 1, first + 2];
}
