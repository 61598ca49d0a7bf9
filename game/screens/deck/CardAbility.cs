namespace LateInnings;

/// <summary>One of the twelve abilities of a card: where its value, name, hint and icon are found.</summary>
/// <param name="Word">What its texts and its icon are called by.</param>
/// <param name="StatIndex">Its row in the table of stats.</param>
/// <param name="Column">Reads it from a card's row for a level.</param>
public sealed record CardAbility(string Word, int StatIndex, Func<CardLevelBalanceData, int> Column)
{
    public static IReadOnlyList<CardAbility> OfHitters { get; } =
    [
        new("Power", 11, static row => row.AbilPower),
        new("Fielding", 1, static row => row.AbilFielding),
        new("Contact", 9, static row => row.AbilContact),
        new("Running", 5, static row => row.AbilSpeed),
        new("Vision", 7, static row => row.AbilVision),
        new("Throwing", 3, static row => row.AbilThrowing),
    ];

    public static IReadOnlyList<CardAbility> OfPitchers { get; } =
    [
        new("Control", 13, static row => row.AbilControl),
        new("Fastball", 17, static row => row.AbilFastball),
        new("Curve", 21, static row => row.AbilCurve),
        new("Slider", 19, static row => row.AbilSlider),
        new("Sinker", 25, static row => row.AbilSinker),
        new("Changeup", 23, static row => row.AbilChangeup),
    ];

    public string NameKey => MainManager.Database.LoadStatBaseData(StatIndex)?.NameId ?? "StatName." + Word;

    public string HintKey => "PlayerCardStatDesc." + Word;

    public Sprite? Icon => MainManager.UI.GetAtlas("Skill", "Ui_Stat_" + Word);

    /// <summary>The six that matter most for a card.</summary>
    public static IReadOnlyList<CardAbility> Of(CardInfo card) => IsPitcher(card) ? OfPitchers : OfHitters;

    public static bool IsPitcher(CardInfo card) => card.playerData?.GetPlayerType() == GameDefine.eCardType.Pitcher;

    public static CardLevelBalanceData? RowOf(CardInfo card) => RowOf(card, card.Level);

    public static CardLevelBalanceData? RowOf(CardInfo card, int level) =>
        card.playerData is { } data ? MainManager.Database.LoadCardLevelBalance(data.Idx, level) : null;

    public int In(CardLevelBalanceData? row) => row is null ? 0 : Column(row);
}
