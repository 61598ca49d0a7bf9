/*
 * Describes a tournament by its state, name and logo, with one array each for clear prizes,
 * ranking prizes and entry conditions. The three Set methods on TournamentInfo take only the
 * number of entries from their argument and fill the array with fresh ones. The lookups by tier
 * use the tier's number as the position in the array, so entries must stand in the order of
 * eTournamentTier. The other classes are holders of values for one tier, whose own tier field
 * plays no part in these lookups.
 */
namespace LateInnings;

/// <summary>A tournament with its tiers. There is none at present.</summary>
public class TournamentInfo(GameDefine.eTournamentState state, string name, string logoImage)
{
    public GameDefine.eTournamentState TournamentState = state;
    public string TournamentName = name;
    public string TournamentLogoImage = logoImage;
    /// <summary>
    /// Empty rather than null at the start, so a lookup before the matching Set method gives null
    /// and doesn't throw.
    /// </summary>
    public TournamentClearReward[] ClearReward = [];
    public TournamentRankingReward[] RankingReward = [];
    public TournamentTierParticipationCondition[] TierParitcipationCondition = [];

    /// <summary>
    /// Only the length counts: three entries in, three new ones out, with default values. The
    /// caller's objects are neither kept nor read, so later changes to them don't show here. A null
    /// array throws.
    /// </summary>
    public void SetClearReward(TournamentClearReward[] rewards) =>
        ClearReward = [.. rewards.Select(static _ => new TournamentClearReward())];

    /// <summary>
    /// The lambda runs once per entry, so each gets its own array of 20 empty places and a prize
    /// put into one tier doesn't appear in another. As that array exists, a later
    /// SetPvpChestRewardData leaves its size alone.
    /// </summary>
    public void SetRankingReward(TournamentRankingReward[] rewards) =>
        RankingReward = [.. rewards.Select(static _ => new TournamentRankingReward
        {
            TournamentTier = GameDefine.eTournamentTier.Major,
            RankingReward = new GachaBagRewardData?[20],
        })];

    /// <summary>
    /// Again takes just the number of entries; each new one starts with no fees, an empty rule and
    /// stadium -1.
    /// </summary>
    public void SetTierParitcipationCondition(TournamentTierParticipationCondition[] conditions) =>
        TierParitcipationCondition = [.. conditions.Select(static _ => new TournamentTierParticipationCondition())];

    public string GetTournamentName() => TournamentName;

    public string GetTournamentLogoImage() => TournamentLogoImage;

    public GameDefine.eTournamentState GetTournamentState() => TournamentState;

    /// <summary>
    /// The first match wins, and the &lt; arms depend on the numeric order of the enum. OpenYET
    /// must come first, or the arm below it could take it; the second &lt; arm sees just what the
    /// first left, from Playoff1Round up to below Championship. States above Championship give an
    /// empty text. A state added to the enum falls into an arm by its number.
    /// </summary>
    public string GetCurrentTournamentStateToString() => TournamentState switch
    {
        GameDefine.eTournamentState.OpenYET => "OpenYet",
        < GameDefine.eTournamentState.Playoff1Round => "QUALIFYING LEAGUE",
        < GameDefine.eTournamentState.Championship => "PLAYOFF LEAGUE",
        GameDefine.eTournamentState.Championship => "CHAMPIONSHIP LEAGUE",
        _ => "",
    };

    public TournamentClearReward? GetClearReward(GameDefine.eTournamentTier tier) => Of(ClearReward, tier);

    public TournamentRankingReward? GetRankingReward(GameDefine.eTournamentTier tier) => Of(RankingReward, tier);

    public TournamentTierParticipationCondition? GetTierParticipationCondition(GameDefine.eTournamentTier tier) =>
        Of(TierParitcipationCondition, tier);

    /// <summary>
    /// Max and anything above it gives null even if the array is longer. Below that,
    /// ElementAtOrDefault covers negative numbers and short arrays: with two entries, tier number 1
    /// finds the second and number 2 gives null.
    /// </summary>
    private static T? Of<T>(T[] entries, GameDefine.eTournamentTier tier)
        where T : class => tier < GameDefine.eTournamentTier.Max ? entries.ElementAtOrDefault((int)tier) : null;
}

/// <summary>What a tier wins by getting so far. Prizes aren't set yet: no tournament was ever held.</summary>
public class TournamentClearReward
{
    public GameDefine.eTournamentTier TournamentTier;
    public GachaBagRewardData? ChampionReward;
    public GachaBagRewardData? Playoff3RoundReward;
    public GachaBagRewardData? Playoff2RoundReward;
    public GachaBagRewardData? Playoff1RoundReward;
    public GachaBagRewardData? QualifyingReward;

    public void SetTournamentTier(GameDefine.eTournamentTier tier) => TournamentTier = tier;

    /// <summary>Tournaments give no chests, so this and the four below store nothing.</summary>
    public void SetChampionReward(int chestIndex) { }

    public void SetPlayoff3RoundReward(int chestIndex) { }

    public void SetPlayoff2RoundReward(int chestIndex) { }

    public void SetPlayoff1RoundReward(int chestIndex) { }

    public void SetQualifyingReward(int chestIndex) { }

    public GameDefine.eTournamentTier GetTourmentTier() => TournamentTier;

    /// <summary>
    /// Returns the public field, which SetChampionReward leaves untouched, so it is null until
    /// something assigns the field directly.
    /// </summary>
    public GachaBagRewardData? GetChampionReward() => ChampionReward;

    public GachaBagRewardData? GetPlayoff3RoundReward() => Playoff3RoundReward;

    public GachaBagRewardData? GetPlayoff2RoundReward() => Playoff2RoundReward;

    public GachaBagRewardData? GetPlayoff1RoundReward() => Playoff1RoundReward;

    public GachaBagRewardData? GetQualifyingReward() => QualifyingReward;
}

/// <summary>What a tier wins by its places.</summary>
public class TournamentRankingReward
{
    public GameDefine.eTournamentTier TournamentTier;
    /// <summary>
    /// Null until room is made, either by SetPvpChestRewardData or by
    /// TournamentInfo.SetRankingReward. Even then the places hold null until a prize is put in, so
    /// both levels need a check.
    /// </summary>
    public GachaBagRewardData?[]? RankingReward;

    /// <summary>Makes room for as many places as there are chests, once.</summary>
    public void SetPvpChestRewardData(int[] chestIndexes) => RankingReward ??= new GachaBagRewardData?[chestIndexes.Length];

    /// <summary>
    /// Hands out the array itself, so what a caller writes into it changes the prizes of this tier.
    /// </summary>
    public GachaBagRewardData?[]? GetRankingReward() => RankingReward;

    /// <summary>The prize of a place, from 1.</summary>
    public GachaBagRewardData? GetRankingReward(int place) => place >= 1 ? RankingReward?.ElementAtOrDefault(place) : null;
}

/// <summary>What it takes to play in a tier.</summary>
public class TournamentTierParticipationCondition
{
    public GameDefine.eTournamentTier TournamentTier;
    public int TournamentEntryFee;
    public int GameEntryFee;
    public string GameRule = "";
    /// <summary>
    /// Starts at -1, so an entry whose stadium was never set can be told from one set to 0; the
    /// fees start at 0 and allow no such distinction.
    /// </summary>
    public int StadiumIndex = -1;

    public void SetTournamentTier(GameDefine.eTournamentTier tier) => TournamentTier = tier;

    public void SetTournamentEntryFee(int fee) => TournamentEntryFee = fee;

    public void SetGameEntryFee(int fee) => GameEntryFee = fee;

    public void SetGameRule(string rule) => GameRule = rule;

    public void SetStadiumIndex(int stadium) => StadiumIndex = stadium;

    public GameDefine.eTournamentTier GetTournamentTier() => TournamentTier;

    public int GetTournamentEntryFee() => TournamentEntryFee;

    public int GetGameEntryFee() => GameEntryFee;

    public string GetGameRule() => GameRule;

    public int GetStadiumIndex() => StadiumIndex;
}
