/*
 * Shows the trophy road, gives the rewards of its steps and hands out cards for opened stadiums.
 * The steps come from one table, in which some rows mark a stadium and the others a reward;
 * StadiumAt and Threshold read the first kind, Take pays the second. What was collected is kept in
 * the player's progress, by trophy value for steps and by number for stadiums.
 */
namespace LateInnings.Services;

/// <summary>The road of rewards along which trophies lead from stadium to stadium.</summary>
internal static class TrophyRoad
{
    /// <summary>
    /// In rows of this type Amount is the number of a stadium, not a quantity, so Take must refuse
    /// them.
    /// </summary>
    private const int StadiumStep = 0;

    public static void Map(Routes routes)
    {
        routes.Post<TakeUserTrophyRoadRewardRequest>("/user/takeUserTrophyRoadReward", Take);
        routes.Post("/user/takeStadiumUnlockReward", TakeUnlocked);
    }

    public static TrophyRoadRewardDataDto[] Describe(Visit visit) =>
    [
        .. (visit.Rows.LoadTrophyRoadRewardData() ?? []).Select(step => new TrophyRoadRewardDataDto
        {
            Idx = step.Idx,
            TrophyValue = step.TrophyValue,
            RewardType = step.RewardType,
            RewardValue1 = step.RewardValue1,
            Amount = step.Amount,
            isReward = visit.Account.Progress.RoadTaken.Contains(step.TrophyValue),
        }),
    ];

    /// <summary>The highest stadium whose step was reached with so many trophies.</summary>
    public static int StadiumAt(DatabaseManager rows, int trophies) =>
        Stadiums(rows).Where(step => step.TrophyValue <= trophies).Select(static step => step.Amount).DefaultIfEmpty(1).Max();

    /// <summary>Trophies that opened a stadium.</summary>
    public static int Threshold(DatabaseManager rows, int stadium) =>
        Stadiums(rows).FirstOrDefault(step => step.Amount == stadium)?.TrophyValue ?? 0;

    /// <summary>
    /// With steps at 100 for stadium 2 and 300 for stadium 3, StadiumAt gives 3 for 350 trophies
    /// and falls back to 1 for 50. Threshold gives 0 for a stadium without a step.
    /// </summary>
    private static IEnumerable<TrophyRoadRewardData> Stadiums(DatabaseManager rows) =>
        (rows.LoadTrophyRoadRewardData() ?? []).Where(static step => step.RewardType == StadiumStep);

    private static TakeUserTrophyRoadRewardResponse Take(Visit visit, TakeUserTrophyRoadRewardRequest request)
    {
        var road = visit.Rows.LoadTrophyRoadRewardData() ?? [];
        // The trophy value serves as the step's key, here and in RoadTaken, so it must be unique
        // on the road.
        var step = Visit.Expect(Array.Find(road, step => step.TrophyValue == request.Trophy), "NO_REWARD");
        Visit.Expect(step.RewardType != StadiumStep, "NO_REWARD");
        Visit.Expect(visit.Account.Progress.Status.MaxTrophy >= step.TrophyValue, "NOT_REACHED");
        // Add both tests and marks: it returns false when the value is already there. It stands
        // after the other checks so that a refused request leaves no mark.
        Visit.Expect(visit.Account.Progress.RoadTaken.Add(step.TrophyValue), "ALREADY_TAKEN");
        var grant = new Grant(visit);
        // The road numbers its rewards as the chests' entries do, hence the plain cast.
        grant.Give((GameDefine.GachaRewardEntryItemType)step.RewardType, step.RewardValue1, step.Amount);
        return new TakeUserTrophyRoadRewardResponse
        {
            TrophyRoadRewardData = Describe(visit),
            ClaimRewardResult = new ClaimRewardDto
            {
                User = grant.User,
                Cards = grant.Cards,
                ConsumableItems = grant.Bats,
                BallItems = grant.Balls,
                UpdatedTikcets = grant.Tickets,
                GachaRewardResults = grant.Chests,
            },
        };
    }

    /// <summary>The cards that a newly opened stadium shows on the road.</summary>
    private static TakeUserStadiumUnlockRewardResponse TakeUnlocked(Visit visit)
    {
        var taken = visit.Account.Progress.UnlocksTaken;
        // Gives one stadium a call, the lowest first: at stadium 4 with 2 taken, it is 3. At
        // stadium 1 the range is empty and the result 0, which is refused below. Stadium must be
        // at least 1, as Range throws on a negative count.
        var open = Enumerable.Range(2, visit.Account.Progress.Stadium - 1).FirstOrDefault(stadium => !taken.Contains(stadium));
        Visit.Expect(open > 0, "ALREADY_TAKEN");
        taken.Add(open);
        var grant = new Grant(visit);
        // A stadium without rows brings no cards but still counts as taken, so the next call moves
        // on to the one after it.
        var cards = visit.Rows.LoadTrophyRoadStadiumData(open) ?? [];
        cards.ForEach(card => grant.Give(GameDefine.GachaRewardEntryItemType.Card, card.CardIdx, 1));
        return new TakeUserStadiumUnlockRewardResponse
        {
            Result = new TakeUserStadiumUnlockRewardResult
            {
                UpdateCardItems = grant.Cards,
                UserStadiumUnlockRewards =
                    [.. taken.Select(stadium => new UserStadiumUnlockRewardDto { userId = visit.Account.Id, stadium = stadium })],
                CardRewards = [.. cards.Select(static card => new CardRewardDto { cardBaseDataId = card.CardIdx, quantity = 1 })],
            },
        };
    }
}
