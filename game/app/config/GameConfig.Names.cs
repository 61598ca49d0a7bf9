/*
 * Turns numbers, codes and enum values of the game into localized texts and picture names. Methods
 * for texts choose a key and hand it to Localize, along with the label that is to get the
 * language's font. Where a value may have no key, they go through LocalizeKnown, which answers
 * with an empty text instead of looking one up. Card pictures are fetched from the "Card" atlas by
 * a name put together here, while the other picture methods return just the name.
 */
namespace LateInnings;

/// <summary>What stadiums, cards and leagues are called, and their pictures.</summary>
public static partial class GameConfig
{
    /// <summary>
    /// The arms are tried from the top, so 393 is small, 394 to 406 neutral, and 407 or more big.
    /// No size is left without a text.
    /// </summary>
    public static string GetParkFactorFieldSizeText(short size, Label? label) => Localize(size switch
    {
        < 394 => "StadiumParkFactor.Small",
        < 407 => "StadiumParkFactor.Neutral",
        _ => "StadiumParkFactor.Big",
    }, label);

    /// <summary>
    /// Uses the same limits as the text above; change both together, or picture and text will
    /// disagree.
    /// </summary>
    public static string GetParkFactorFieldSizeIcon(short size) => size switch
    {
        < 394 => "Icon_ParkFactor_StadiumSize_01",
        < 407 => "Icon_ParkFactor_StadiumSize_02",
        _ => "Icon_ParkFactor_StadiumSize_03",
    };

    /// <summary>
    /// Below 0 or above 15 the result is empty and the label isn't touched.
    /// </summary>
    public static string GetParkFactorWindConditionText(short windMin, Label? label) => LocalizeKnown(windMin switch
    {
        >= 0 and <= 2 => "StadiumParkFactor.Windless",
        >= 3 and <= 8 => "StadiumParkFactor.Breeze",
        >= 9 and <= 15 => "StadiumParkFactor.StrongWind",
        _ => "",
    }, label);

    /// <summary>
    /// Only these four exact values have a text: 25 is low, but 30 gives an empty one.
    /// </summary>
    public static string GetParkFactorAirDensityText(short value, Label? label) => LocalizeKnown(value switch
    {
        0 => "StadiumParkFactor.VeryRare",
        25 => "StadiumParkFactor.Low",
        50 => "StadiumParkFactor.Neutral",
        100 => "StadiumParkFactor.High",
        _ => "",
    }, label);

    public static string GetParkFactorAirDensityIcon(short value) => value switch
    {
        0 => "Icon_ParkFactor_Air_01",
        25 => "Icon_ParkFactor_Air_02",
        50 => "Icon_ParkFactor_Air_03",
        100 => "Icon_ParkFactor_Air_04",
        _ => "",
    };

    /// <summary>
    /// Each limit belongs to the higher step: 30 is neutral, 60 big and 80 very big.
    /// </summary>
    public static string GetParkFactorFoulTerritoryText(short value, Label? label) => Localize(value switch
    {
        < 30 => "StadiumParkFactor.Small",
        < 60 => "StadiumParkFactor.Neutral",
        < 80 => "StadiumParkFactor.Big",
        _ => "StadiumParkFactor.VeryBig",
    }, label);

    public static string GetParkFactorFoulTerritoryIcon(short value) => value switch
    {
        < 30 => "Icon_ParkFactor_FoulArea_01",
        < 60 => "Icon_ParkFactor_FoulArea_02",
        < 80 => "Icon_ParkFactor_FoulArea_03",
        _ => "Icon_ParkFactor_FoulArea_04",
    };

    /// <summary>
    /// The match is exact and in small letters, so "East" gives an empty text.
    /// </summary>
    public static string GetWindDirection(string direction) => LocalizeKnown(direction switch
    {
        "east" => "StadiumParkFactor.East",
        "northeast" => "StadiumParkFactor.NorthEast",
        "south" => "StadiumParkFactor.South",
        "southeast" => "StadiumParkFactor.SouthEast",
        "southwest" => "StadiumParkFactor.SouthWest",
        "north" => "StadiumParkFactor.North",
        "west" => "StadiumParkFactor.West",
        "northwest" => "StadiumParkFactor.NorthWest",
        _ => "",
    });

    /// <summary>How a stadium's matches begin: inning and outs, then the runners.</summary>
    public static (string InningAndOuts, string Runners) GetStadiumRulesMakeSentence(
        int startInning, int outCount, int firstBase, int secondBase, int thirdBase)
    {
        // The order here is the order in the sentence. A base counts as taken when its number is
        // above 0.
        var bases = ((int Runner, string Key)[])
        [
            (firstBase, "StadiumRule.1st"), (secondBase, "StadiumRule.2nd"), (thirdBase, "StadiumRule.3rd"),
        ];
        // With runners 1, 0, 1 this joins the names of first and third base with " & "; with no
        // runner it is empty.
        var taken = string.Join(" & ", bases.Where(static place => place.Runner > 0).Select(static place => Localize(place.Key)));
        // The localized text is itself the format: {0} is the inning and {1} the outs. A
        // translation that uses a higher number would make string.Format throw.
        return (string.Format(Localize("StadiumRule.InningOut"), startInning, outCount),
            Localize("StadiumRule.Runneron") + taken + Localize("StadiumRule.Base"));
    }

    /// <summary>
    /// The enum member's own name ends the key, as in "CardRate.Epic", so renaming a member loses
    /// its text.
    /// </summary>
    public static string GetCardRarityString(GameDefine.eCardRarity rarity, Label? label) =>
        rarity < GameDefine.eCardRarity.MAX ? Localize($"CardRate.{rarity}", label) : "";

    public static string GetCardTypeString(GameDefine.eCardType type, Label? label) => LocalizeKnown(type switch
    {
        GameDefine.eCardType.HItter => "CardType.Hitter",
        GameDefine.eCardType.Pitcher => "CardType.Pitcher",
        GameDefine.eCardType.Gear => "CardType.Gear",
        _ => "",
    }, label);

    public static string GetGearPositionString(GameDefine.eGearPosition position, Label? label) =>
        position < GameDefine.eGearPosition.Max ? Localize($"GearCardType.{position}", label) : "";

    /// <summary>
    /// Code 12, for example, becomes "RookieAA" and then the key "WeeklyLeagueTier.RookieAA".
    /// </summary>
    public static string ChangeLeageNameByLeagueCode(int code, Label? label)
    {
        var league = code switch
        {
            1 => "Beginner",
            11 => "RookieA",
            12 => "RookieAA",
            13 => "RookieAAA",
            21 => "MinorA",
            22 => "MinorAA",
            23 => "MinorAAA",
            31 => "MajorA",
            32 => "MajorAA",
            33 => "MajorAAA",
            41 => "Super",
            51 => "Premier",
            61 => "Champion",
            _ => "",
        };
        // An unknown code gives this literal word, untranslated, and leaves the label's font
        // alone.
        return league == "" ? "error" : Localize($"WeeklyLeagueTier.{league}", label);
    }

    /// <summary>
    /// The A, AA and AAA steps of a league share one emblem. A name that isn't listed gives an
    /// empty one.
    /// </summary>
    public static string GetLeagueMarkSpriteName(string league) => league switch
    {
        "Beginner" => "Ui_Emblem_League_Beginer",
        "RookieA" or "RookieAA" or "RookieAAA" => "Ui_Emblem_League_RooikeAAA",
        "MinorA" or "MinorAA" or "MinorAAA" => "Ui_Emblem_League_MinorAAA",
        "MajorA" or "MajorAA" or "MajorAAA" => "Ui_Emblem_League_MAJORAAA",
        "SuperLeague" or "PremierLeague" or "ChampionLeague" => "Ui_Emblem_League_A",
        _ => "",
    };

    public static string GetSkillTypeString(GameDefine.eSkillType type) =>
        type < GameDefine.eSkillType.LEGENDARY ? type.ToString() : "";

    /// <summary>
    /// Checks the range before the cast, because C# casts any int to an enum without complaint; 0
    /// or 5 becomes MAX.
    /// </summary>
    public static GameDefine.eSkillType GetSkillTypeEnum(int type) =>
        type is >= 1 and <= 4 ? (GameDefine.eSkillType)type : GameDefine.eSkillType.MAX;

    /// <summary>The ad that a row's tag names, letter by letter.</summary>
    public static GameDefine.eAdsTag ChangeAdsTag(string? tag) =>
        Enum.TryParse<GameDefine.eAdsTag>(tag, out var known) && known.ToString() == tag ? known : GameDefine.eAdsTag.MAX;

    public static Sprite? GetSpriteCardRarityBG(GameDefine.eCardRarity rarity) => GetCardSprite(rarity, "_Bg");

    public static Sprite? GetSpriteCardRarityBorder(GameDefine.eCardRarity rarity) => GetCardSprite(rarity, "");

    public static Sprite? GetSpriteCardRarityBorderEmpty(GameDefine.eCardRarity rarity) => GetCardSprite(rarity, "_Empty");

    private static Sprite? GetCardSprite(GameDefine.eCardRarity rarity, string part)
    {
        // Pictures have their own words for two rarities, Hero for Epic and Legend for Legendary,
        // so the enum's name can't be used here.
        var name = rarity switch
        {
            GameDefine.eCardRarity.Common => "Common",
            GameDefine.eCardRarity.Rare => "Rare",
            GameDefine.eCardRarity.Epic => "Hero",
            GameDefine.eCardRarity.Legendary => "Legend",
            _ => "",
        };
        // Rare with "_Bg" asks for "Ui_Deck_Card_Rare_Bg". Any other rarity gives null without
        // touching the atlas, so callers must be ready for null.
        return name == "" ? null : MainManager.UI.GetAtlas("Card", $"Ui_Deck_Card_{name}{part}");
    }

    /// <summary>
    /// Stops the empty key that the switches above use for "no such value" from reaching the
    /// localization.
    /// </summary>
    private static string LocalizeKnown(string key, Label? label = null) => key == "" ? "" : Localize(key, label);
}
