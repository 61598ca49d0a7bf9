namespace LateInnings.Services;

/// <summary>
/// The invented players, best first. Opponents, rankings and clans take them from here, so that somebody is the same
/// wherever he is met.
/// </summary>
public sealed class People(GameTables tables)
{
    public const int Count = 2500;

    private const int Best = 7400;

    private readonly Person?[] _known = new Person?[Count];

    /// <summary>Trophies fall from place to place, so places need not be searched for.</summary>
    public static int TrophiesAt(int place) => Best - (place * 295 / 100);

    /// <summary>The first place with no more than so many trophies.</summary>
    public static int PlaceOf(int trophies) => Math.Clamp((((Best - trophies) * 100) + 294) / 295, 0, Count - 1);

    public Person? Find(long id) => id is >= Person.FirstId and < Person.FirstId + Count ? At((int)(id - Person.FirstId)) : null;

    public Person At(int place) => _known[place] ??= Make(place);

    private Person Make(int place)
    {
        var trophies = TrophiesAt(place);
        var fate = new Random(place);
        var all = tables.Own<PersonName>();
        var names = all[place % all.Length];
        var flags = names.Flags.Split(' ');
        var profile = new Profile
        {
            Nickname = names.Combine(place / all.Length),
            Portrait = fate.Next(1, ProfilePortraitData.Count + 1),
            Uniform = fate.Next(TeamColorData.Uniforms),
            ColorA = fate.Next(1, TeamColorData.Colors + 1),
            ColorB = fate.Next(1, TeamColorData.Colors + 1),
            Logo = fate.Next(1, UserProfileBaseDto.TeamLogos + 1),
            Flag = flags[fate.Next(flags.Length)],
        };
        return new Person(place, profile, trophies, TrophyRoad.StadiumAt(tables.Game, trophies), ClanSeats.Of(place));
    }
}
