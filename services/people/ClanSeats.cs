namespace LateInnings.Services;

/// <summary>Which invented player belongs to which invented clan. The best ones play in the highest leagues.</summary>
public static class ClanSeats
{
    public const int Leagues = 9, ClansALeague = 20, Clans = Leagues * ClansALeague;

    private const int PeopleALeague = 1 + (People.Count / Leagues), FewestMembers = 8;

    // Has no common factor with the people of a league, so everybody gets a seat of his own.
    private const int Stride = 101;

    /// <summary>0 for the few who belong to none.</summary>
    public static int Of(int place)
    {
        var seat = place % PeopleALeague * Stride % PeopleALeague;
        for (var clan = 0; clan < ClansALeague; clan++)
        {
            seat -= SizeOf(clan);
            if (seat < 0)
            {
                return ((Leagues - 1 - (place / PeopleALeague)) * ClansALeague) + clan + 1;
            }
        }

        return 0;
    }

    public static int LeagueOf(int clan) => 1 + ((clan - 1) / ClansALeague);

    private static int SizeOf(int clan) => FewestMembers + (clan * 7 % 13);
}
