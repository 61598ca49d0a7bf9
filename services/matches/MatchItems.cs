/*
 * Uses up bats and balls from the player's team during a match and logs the records that the game
 * sends. Both item routes share one step that lowers a count and tells whether there was anything
 * to lower. A failed use is answered with Success false, not with an error.
 */
namespace LateInnings.Services;

/// <summary>What the game tells in the middle of a match. Nothing of it is refused: the match would wait.</summary>
internal static class MatchItems
{
    public static void Map(Routes routes)
    {
        routes.Post<BattleConsumeItemRequest>("/battle/consumeItem", UseBat);
        routes.Post<BattleConsumeItemRequest>("/battle/ballItem", UseBall);
        routes.Post<BattleRecordRequest>("/battle/record", static (visit, record) =>
        {
            Log.Detail(Routes.OneLine($"match {record.RoomId} of {visit.Account.Id} at {record.StadiumId}: {record.Message}"));
            return new object();
        });
    }

    private static BattleConsumeItemResponse UseBat(Visit visit, BattleConsumeItemRequest request)
    {
        var (isUsed, left) = Use(visit.Account.Team.Bats, request.BaseDataId);
        return new BattleConsumeItemResponse
        {
            Result = new BattleConsumeItemResult { Success = isUsed, ConsumedItem = Items.Bat(request.BaseDataId, left) },
        };
    }

    private static BattleBallItemResponse UseBall(Visit visit, BattleConsumeItemRequest request)
    {
        var (isUsed, left) = Use(visit.Account.Team.Balls, request.BaseDataId);
        return new BattleBallItemResponse
        {
            Result = new BattleBallItemResult { Success = isUsed, BallItem = Items.Ball(request.BaseDataId, left) },
        };
    }

    /// <summary>
    /// Takes one piece: a count of 3 is stored as 2 and gives (true, 2). The entry stays at 0 when
    /// used up; then, or without an entry, nothing changes.
    /// </summary>
    private static (bool IsUsed, int Left) Use(SortedDictionary<int, int> items, int row) =>
        items.TryGetValue(row, out var count) && count > 0 ? (true, items[row] = count - 1) : (false, 0);
}
