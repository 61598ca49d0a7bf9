/*
 * Builds the rows of several small game tables, from flags and portraits to clan leagues and
 * colours. The methods do not call one another: flags and forbidden words come from lists that
 * Lists reads, the others from ranges and arrays written here. A row's number mostly follows from
 * its place in its source, so inserting or reordering entries renumbers those behind them. Team
 * and stats colours compute theirs from several parts instead.
 */
namespace LateInnings.Workshop;

/// <summary>Flags, profiles, forbidden words, clans and colours.</summary>
internal static class Social
{
    /// <summary>
    /// Leagues also sets how many trophy bonuses ClanLeagues must list, and which league is the top
    /// one.
    /// </summary>
    private const int Emblems = 24, Leagues = 9;

    /// <summary>
    /// The place in this array, counted from 1, becomes the Idx of the colour, so new colours
    /// belong at the end if the old ones are to keep their numbers.
    /// </summary>
    private static readonly string[] emblemColors =
    [
        "D8334A", "F07A1C", "F5B52E", "F5E04B", "8BC53F", "2E9E4F", "13806E", "1E8FD0",
        "2B6CC8", "1D3F94", "6A35B8", "A64BF0", "D94FA0", "8A5029", "6C768C", "22262E",
    ];

    // The second set has to be read on the first.
    private static readonly string[][] teamColors =
    [
        ["16335B", "B3262E", "1E6B45", "D9A21B", "5B3A8C", "22262E"],
        ["F4F4F0", "E8B93B", "6FB7E0", "E5712E", "B9C0C9", "F0DFB4"],
    ];

    /// <summary>The game's own flag, then the countries of the list.</summary>
    public static IEnumerable<FlagBaseData> Flags(string workshop) =>
        Lists.Read(workshop, "flags.txt").Select((line, i) => new FlagBaseData
        {
            Idx = i + 1,
            Code2 = line[0],
            IconTag = "Flag_" + line[0].ToUpperInvariant(),
        });

    public static IEnumerable<ProfilePortraitData> ProfilePortraits() =>
        Enumerable.Range(1, ProfilePortraitData.Count)
            .Select(idx => new ProfilePortraitData { Idx = idx, NameId = Rows.Picture("Profile_Portrait", idx) });

    /// <summary>Every line that a profile can show but the second, which stays hidden.</summary>
    public static IEnumerable<ProfileStatsData> ProfileStats() =>
        new[] { 1 }.Concat(Enumerable.Range(3, 20)).Select(idx => new ProfileStatsData
        {
            Idx = idx,
            NameId = Rows.Name("ProfileStatsData", idx),
        });

    /// <summary>
    /// The same list serves any table whose row type derives from ProhibitedWord; the caller picks
    /// the type and whether spellings are added.
    /// </summary>
    public static IEnumerable<T> Words<T>(string workshop, bool asTyped = false) where T : ProhibitedWord, new()
    {
        // Only the first column counts. It must not be empty when asTyped is set, since word[0]
        // would throw.
        var words = Lists.Read(workshop, "forbidden.txt").Select(line => line[0]);
        // Nicknames are compared as they are typed, so each word stands there in its usual spellings.
        if (asTyped)
            words = words.SelectMany(word => new[] { word, char.ToUpperInvariant(word[0]) + word[1..], word.ToUpperInvariant() });
        // Numbers are given after the spellings are added. With asTyped the first word takes 1 to
        // 3 and the second 4 to 6; a one-letter word gives its capital twice.
        return words.Select((word, i) => new T { Idx = i + 1, ProhibitedText = word });
    }

    public static IEnumerable<ClanConfigData> ClanConfig() => [new() { Idx = 1, CreateCostType = 2, CreateCostAmount = 5000 }];

    public static IEnumerable<ClanEmblemBaseData> ClanEmblems() =>
        Enumerable.Range(1, Emblems).Select(idx => new ClanEmblemBaseData { Idx = idx, IconTag = Rows.Picture("Emblem", idx) });

    public static IEnumerable<ClanEmblemColorData> ClanEmblemColors() =>
        emblemColors.Select((color, i) => new ClanEmblemColorData { Idx = i + 1, ColorCode = color });

    /// <summary>From the lowest league to the highest, twenty clans in a group.</summary>
    public static IEnumerable<ClanLeagueBaseData> ClanLeagues()
    {
        // One entry for each league, read at idx - 1; with fewer entries than Leagues the last
        // rows would throw.
        int[] trophies = [0, 0, 0, 1, 1, 1, 2, 2, 3];
        return Enumerable.Range(1, Leagues).Select(idx => new ClanLeagueBaseData
        {
            Idx = idx,
            NameId = Rows.Name("ClanLeagueBaseData", idx),
            PromoteCutoff = idx < Leagues ? 4 : 0,
            DemoteCutoff = idx > 1 ? 16 : 0,
            CoinBonus = 2 * (idx - 1),
            TrophyBonus = trophies[idx - 1],
            LeagueEmblemTag = Rows.Picture("ClanLeague", idx),
            PopupTag = Rows.Picture("ClanLeagueBox", idx),
            PopupLineTag = Rows.Picture("ClanLeagueLine", idx),
        });
    }

    /// <summary>Each uniform has all colours of both sets and wears one of each when nobody chooses.</summary>
    public static IEnumerable<TeamColorData> TeamColors() =>
        from uniform in Enumerable.Range(1, TeamColorData.Uniforms)
        from set in Enumerable.Range(0, teamColors.Length)
        from color in Enumerable.Range(0, teamColors[set].Length)
        select new TeamColorData
        {
            // The digits are uniform, set from 0 and colour from 1: uniform 2, second set, third
            // colour gives 200 + 10 + 3 = 213. Default follows the uniform, so uniform 2 wears the
            // second colour of both sets. A uniform numbered above the size of a set would have no
            // default.
            Idx = 100 * uniform + 10 * set + color + 1,
            Default = color == uniform - 1 ? 1 : 0,
            UniformCode = uniform,
            ColorSet = set + 1,
            TeamcolorCode = teamColors[set][color],
        };

    /// <summary>Five bands for each kind of value, from 0 upwards without a gap.</summary>
    public static IEnumerable<StatsColorData> StatsColors()
    {
        // Upper ends of the bands, both ends included. The last is set so high that it takes
        // whatever lies above the fourth.
        int[] usual = [40, 60, 80, 100, 9999];
        string[] dark = ["6C87CC", "1E8FD0", "2E9E4F", "D97A08", "A8222C"];
        string[] bright = ["C4D2F5", "6FD0FF", "A8F58A", "FFD84A", "FF7A5C"];
        // Five bands but four looks, so the two highest share one.
        string[] pitchButtons = ["Common", "Rare", "Epic", "Legend", "Legend"];
        (LateInnings.StatsColors.Types Type, int[] Ends, Func<int, (string, string)> Look)[] kinds =
        [
            (LateInnings.StatsColors.Types.Running, usual, band => (dark[band], bright[band])),
            (LateInnings.StatsColors.Types.Batter, [60, 90, 120, 160, 9999], band => (dark[band], bright[band])),
            (LateInnings.StatsColors.Types.Pitcher, [69, 89, 109, 150, 9999],
                band => ("PitchingSelectBG_" + pitchButtons[band], "")),
            (LateInnings.StatsColors.Types.Throwing, usual, band => (dark[band], bright[band])),
            (LateInnings.StatsColors.Types.OutGameSlider, usual, band => ($"StatBar_{band + 1:D3}", "")),
        ];
        return from kind in kinds
               from band in Enumerable.Range(0, kind.Ends.Length)
               let look = kind.Look(band)
               select new StatsColorData
               {
                   // Five numbers are set aside for each type: type value 2 gets 6 to 10. A kind
                   // with more than five ends would run into the numbers of the next type.
                   // StatsMin is the end before plus one, so Batter has 0-60, 61-90, 91-120,
                   // 121-160 and 161-9999.
                   Idx = 5 * ((int)kind.Type - 1) + band + 1,
                   UiType = (int)kind.Type,
                   StatsMin = band == 0 ? 0 : kind.Ends[band - 1] + 1,
                   StatsMax = kind.Ends[band],
                   ColorCode01 = look.Item1,
                   ColorCode02 = look.Item2,
               };
    }
}
