namespace LateInnings.Services;

/// <summary>Bats and balls as answers carry them. Of each there is only one entry, so its row serves as its number.</summary>
internal static class Items
{
    public static IEnumerable<int> AllBats(DatabaseManager rows) =>
        (rows.LoadAllBatBaseData() ?? []).Select(static bat => bat.Idx);

    public static IEnumerable<int> AllBalls(DatabaseManager rows) =>
        (rows.LoadAllBallBaseData() ?? []).Select(static ball => ball.Idx);

    public static ConsumableItemDto Bat(int row, int quantity) =>
        new() { consumableItemId = row, baseDataId = row, quantity = quantity };

    public static BallItemDto Ball(int row, int quantity) => new() { ballItemId = row, baseDataId = row, quantity = quantity };
}
