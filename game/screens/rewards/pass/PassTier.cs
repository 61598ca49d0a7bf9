namespace LateInnings;

/// <summary>
/// What a player may do with one tier of the pass. With the pass both rewards of a tier come before either of the next;
/// without it each tier also waits for its day.
/// </summary>
/// <param name="IsClosed">Its day hasn't come yet.</param>
public readonly record struct PassTier(
    int Number, bool IsClosed, bool HasPass, int Points, int FreeTaken, int PassTaken, int Claimable)
{
    public bool IsNext => Number == FreeTaken + 1;

    public bool IsFull => Points >= UserInfo.PointsOfTier * Number;

    public bool IsFreeTaken => Number <= FreeTaken;

    public bool IsPassTaken => HasPass && Number <= PassTaken;

    public bool WaitsForItsDay => IsNext && !HasPass && IsClosed;

    public bool HasFocus => IsFreeTaken || (IsNext && !(IsFull && OwesPassReward));

    public bool CanFinish => IsNext && !IsFull && (HasPass ? Claimable < Number : !IsClosed);

    public bool OffersFree => IsFull && IsFreeTurn;

    public bool OffersPass => IsFull && IsPassTurn && FreeTaken >= PassTaken;

    public bool CanClaimFree => Claimable >= Number && IsFreeTurn;

    public bool CanClaimPass => Claimable >= Number && IsPassTurn;

    private bool OwesPassReward => HasPass && PassTaken < FreeTaken;

    private bool IsFreeTurn => IsNext && !OwesPassReward && !WaitsForItsDay;

    private bool IsPassTurn => HasPass && Number == PassTaken + 1 && Number <= FreeTaken + 1;

    public static DateTime OpeningOf(NotPassRewardDataDto row) =>
        MainManager.MyInfo.GetCurrentSeasonStartDate().AddDays(row.OpenDate);

    public static PassTier Of(NotPassRewardDataDto row)
    {
        var player = MainManager.MyInfo;
        return new PassTier(
            row.Tier, Clock.Utc < OpeningOf(row), player.GetPassPurchased(), player.GetFieldBonusCount(),
            player.GetFieldBonusRewarededTier(), player.GetFieldBonusPassRewarededTier(), player.GetFieldBonusRewardAbleTier());
    }
}
