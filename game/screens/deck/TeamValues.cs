namespace LateInnings;

/// <summary>A team's strength in six numbers: means over eight hitters and four starters, however many there are.</summary>
public readonly record struct TeamValues(
    float Hitting, float Defense, float Running, float Control, float FastBall, float BreakingBall)
{
    private const float Hitters = 8;
    private const float Starters = 4;

    /// <summary>By their number, in the order of the constructor.</summary>
    public float this[int index] => index switch
    {
        0 => Hitting,
        1 => Defense,
        2 => Running,
        3 => Control,
        4 => FastBall,
        _ => BreakingBall,
    };

    /// <summary>A card without a row for its level counts nothing.</summary>
    public static TeamValues Of(IEnumerable<CardInfo> team)
    {
        var rows = team.Select(static card => (Type: card.playerData?.GetPlayerType(), Row: CardAbility.RowOf(card)))
            .Where(static entry => entry.Row != null).ToLookup(static entry => entry.Type, static entry => entry.Row!);
        var (hitters, pitchers) = (rows[GameDefine.eCardType.HItter], rows[GameDefine.eCardType.Pitcher]);
        return new TeamValues(
            hitters.Sum(static row => row.AbilPower + row.AbilContact + row.AbilVision) / 3f / Hitters,
            hitters.Sum(static row => row.AbilThrowing + row.AbilFielding) / 2f / Hitters,
            hitters.Sum(static row => row.AbilSpeed) / Hitters,
            pitchers.Sum(static row => row.AbilControl) / Starters,
            pitchers.Sum(static row => row.AbilFastball) / Starters,
            pitchers.Sum(BestTwoBreakingBalls) / 2f / Starters);
    }

    /// <summary>The player's own team: the hitters of his active preset and his rotation.</summary>
    public static IEnumerable<CardInfo> OwnTeam() =>
        MainManager.MyInfo.GetUserCardList().Where(static card => card.GetDeckItemID(PresetOf(card)) != 0);

    /// <summary>The preset in which a card plays at present: there is one rotation for all three.</summary>
    public static int PresetOf(CardInfo card) =>
        card.playerData?.GetPlayerType() == GameDefine.eCardType.Pitcher ? 1 : MainManager.MyInfo.GetUserHitterPresetNo();

    public TeamValues Floored() => new(
        MathF.Floor(Hitting), MathF.Floor(Defense), MathF.Floor(Running),
        MathF.Floor(Control), MathF.Floor(FastBall), MathF.Floor(BreakingBall));

    private static int BestTwoBreakingBalls(CardLevelBalanceData row) =>
        new int[] { row.AbilCurve, row.AbilSlider, row.AbilSinker, row.AbilChangeup }.OrderDescending().Take(2).Sum();
}
