namespace LateInnings;

public static partial class GameDefine
{
    /// <summary>Answers of the service information.</summary>
    public enum eQSVCode { Error = -2, Normal = 0, Checking, VersionUpdate }

    /// <summary>Languages of the texts.</summary>
    public enum eLanguage
    {
        English, China_Simplified, France, Germany, China_Traditional, Indonesia, Italy, Japan, Korea, Portugal,
        Russia, Spain, Thailand, Turkey, Vietnam, MAX
    }

    /// <summary>Tiers of the survival arena, best first.</summary>
    public enum Tier
    {
        None, Tier_A1, Tier_A2, Tier_A3, Tier_B1, Tier_B2, Tier_B3, Tier_C1, Tier_C2, Tier_C3, Tier_D1, Tier_D2,
        Tier_D3, Tier_D4
    }

    /// <summary>The way a match was found.</summary>
    public enum MatchSystemType { LegacyMatchmaking = 1, SetPvPPriority, PvESystem, WinRateSystem, SurvivalStadium }

    /// <summary>Steps of the tournament.</summary>
    public enum eTournamentTier { Rookie, Minor, Major, Champion, Max }

    /// <summary>How far a tournament has come.</summary>
    public enum eTournamentState
    {
        OpenYET, Qualifying1Round, Qualifying2Round, Qualifying3Round, Playoff1Round, Playoff2Round, Playoff3Round,
        Championship, MAX
    }
}
