/*
 * Keeps counts of how each player plays and makes patterns for bots out of them. Save adds the
 * counts a game sends to those stored for the account. Draw invents a pattern from one of three
 * tempers and adds the stored counts of another player, if there is one. Both go through the same
 * Add, which walks the two patterns as JSON and treats the list of pitches separately.
 */
using Newtonsoft.Json.Linq;

namespace LateInnings.Services;

/// <summary>
/// How players pitch, bat and behave, for bots that play like them. Records alone are too thin to play by, so each is laid
/// upon one of three invented players.
/// </summary>
internal static class Patterns
{
    /// <summary>
    /// Invented pitches lie within ZoneWidth and ZoneHeight to either side of zero. Weakest and
    /// Strongest are the first and last index of the arrays by level, which therefore need seven
    /// places.
    /// </summary>
    private const int Pitches = 30, Families = 5, ZoneWidth = 93, ZoneHeight = 117, Weakest = 0, Strongest = 6;

    // A patient, a strong and a fast one.
    private static readonly Temper[] s_tempers =
        [new(20, 10, 20, 20, 20, 30, 180), new(40, 10, 5, 50, 90, 60, 110), new(25, 50, 10, 35, 40, 40, 140)];

    public static void Map(Routes routes) => routes.Post<UserHabbitSaveRequest>("/userHabit/save", Save);

    /// <summary>Anybody's: an invented player with the records of a real one, where there is another.</summary>
    public static UserPatternDto Draw(Visit visit)
    {
        // The invented pattern goes first into Add because the first one decides the shape:
        // whatever it lacks is dropped from the other.
        var pattern = Invent(Random.Shared.Next(s_tempers.Length));
        return visit.Records.Habits.DrawBeside(visit.Account.Id) is { } other ? Add(pattern, other) : pattern;
    }

    private static object Save(Visit visit, UserHabbitSaveRequest request)
    {
        if (request.userPatternDto is { } counts)
        {
            // Even a player's first counts are added to an empty pattern instead of being stored
            // as sent, so the limits in Add hold for them too.
            visit.Records.Habits.Put(visit.Account.Id, Add(visit.Records.Habits.Find(visit.Account.Id) ?? Begin(), counts));
        }

        return new CancelLeaveAccountResponse();
    }

    /// <summary>
    /// All three parts have to exist: Add keeps a null of the first pattern, and the counts for
    /// that part would be lost.
    /// </summary>
    private static UserPatternDto Begin()
    {
        var (batting, pitching) = (new UserBattingPatternDto(), new UserPitchingPatternDto());
        batting.collectInit();
        pitching.collectInit();
        return new UserPatternDto { Habit = new UserHabitPatternDto(), Batting = batting, Pitching = pitching };
    }

    /// <summary>
    /// All counts of both together, and the latest pitches. The other's come from a game and end up in the games of others:
    /// what doesn't fit into the first is left out.
    /// </summary>
    private static UserPatternDto Add(UserPatternDto one, UserPatternDto other)
    {
        // The first pattern's pitches come first and the last thirty stay, so newer ones push out
        // older ones: 30 stored and 5 sent drop the oldest 5. In Draw, thirty recorded pitches
        // replace all the invented ones.
        var pitches = (one.Pitching?.pitchList ?? []).Concat(other.Pitching?.pitchList ?? []).Where(IsPossible)
            .TakeLast(Pitches).ToList();
        var sum = Add(JObject.FromObject(one), JObject.FromObject(other)).ToObject<UserPatternDto>()!;
        if (sum.Pitching is { } pitching)
        {
            // Replaces what the JSON walk made of the list: for two lists of equal length it would
            // have added up positions pitch by pitch.
            pitching.pitchList = pitches;
        }

        return sum;
    }

    /// <summary>
    /// Accepts families 0 to 4 and positions up to twice the invented range, 186 across and 234 up
    /// or down. A null entry fails the pattern. The cast to long comes first because Math.Abs
    /// throws on the smallest int.
    /// </summary>
    private static bool IsPossible(UserBotPitchType? pitch) =>
        pitch is { selected: >= 0 and < Families }
        && Math.Abs((long)pitch.xPos) <= 2 * ZoneWidth && Math.Abs((long)pitch.yPos) <= 2 * ZoneHeight;

    /// <summary>
    /// Objects are matched by property name, arrays by position and only at equal length. Whole
    /// numbers are added as long, with a negative second one taken as 0 and the sum capped at
    /// int.MaxValue: 100 and 40 give 140, 100 and -5 stay 100. Anything else, including a property
    /// missing in the second, keeps the first value.
    /// </summary>
    private static JToken Add(JToken one, JToken other) => (one, other) switch
    {
        (JObject a, JObject b) => new JObject(a.Properties().Select(property =>
            new JProperty(property.Name, Add(property.Value, b[property.Name] ?? JValue.CreateNull())))),
        (JArray a, JArray b) when a.Count == b.Count => new JArray(a.Zip(b, Add)),
        ({ Type: JTokenType.Integer }, { Type: JTokenType.Integer }) =>
            (int)Math.Min((long)one + Math.Max(0, (long)other), int.MaxValue),
        _ => one,
    };

    public static UserPatternDto Invent(int kind)
    {
        // The kind is also the seed, so the same kind gets the same pitches on each call. It must
        // be an index into s_tempers, 0 to 2.
        var (temper, fate) = (s_tempers[kind], new Random(kind));
        var (batting, pitching) = (new UserBattingPatternDto(), new UserPitchingPatternDto { total_pitching = 900 });
        for (var level = Weakest; level <= Strongest; level++)
        {
            batting.powerbatting[level] = new UserBotHabbitData { count = 100, use = temper.Power };
            foreach (var vision in Visions(batting))
            {
                // All ten tables get the same figures, which depend on the level alone: at level
                // 3, swing_miss is 120 - 80 * 3 / 6 = 80 and ball_look is 95.
                vision[level] = new UserBotBatterVision
                {
                    count = 400,
                    ball = 160,
                    swing_miss = Between(level, 120, 40),
                    ball_look = Between(level, 60, 130),
                };
            }

            foreach (var hits in Hits(batting))
            {
                // At both ends the five parts of timing and of contact add up to the count of 200.
                // In between, rounding may shift that slightly: timing at level 1 comes to 201.
                hits[level] = new UserBotBattingValue
                {
                    count = 200,
                    timing = Between(level, [30, 45, 45, 40, 40], [80, 45, 35, 20, 20]),
                    contact = Between(level, [20, 50, 60, 40, 30], [60, 60, 50, 20, 10]),
                };
            }

            // Each of the three zones adds up to 300, so a level comes to 900, the number in
            // total_pitching.
            pitching.pitchValue_pinpoint[level] = Control(60, 90, 90, 60);
            pitching.pitchValue_boarderline[level] = Control(80, 110, 80, 30);
            pitching.pitchValue_normal[level] = Control(110, 110, 60, 20);
        }

        for (var pitch = 0; pitch < Pitches; pitch++)
        {
            pitching.pitchList.Add(new UserBotPitchType
            {
                xPos = fate.Next(-ZoneWidth, ZoneWidth + 1),
                yPos = fate.Next(-ZoneHeight, ZoneHeight + 1),
                selected = fate.Next(Families),
            });
        }

        return new UserPatternDto { Habit = Behave(temper), Batting = batting, Pitching = pitching };
    }

    /// <summary>
    /// Rarer moods are fractions of the one Emoji figure, rounded down: 35 gives 17 for bad and 8
    /// for neutral. Wait is no share of a hundred: 180 becomes a use of 360 to a count of 200.
    /// </summary>
    private static UserHabitPatternDto Behave(Temper temper) => new()
    {
        good_emoji = Habit(temper.Emoji),
        bad_emoji = Habit(temper.Emoji / 2),
        neutral_emoji = Habit(temper.Emoji / 4),
        cunning_emoji = Habit(temper.Emoji / 4),
        respond_emoji = Habit(temper.Emoji),
        repeat_emoji = Habit(10),
        batflip = Habit(temper.BatFlip),
        overrun = Habit(temper.Steal),
        steal = Habit(temper.Steal),
        pickoff = Habit(temper.PickOff),
        batuse = Habit(temper.BatUse),
        balluse = Habit(temper.BatUse),
        batting_start_count = Habit(temper.Wait),
    };

    /// <summary>
    /// The count is the weight against real records: 20 percent is 40 of 200, and a player's 100 of
    /// 200 on top makes 140 of 400, or 35 percent.
    /// </summary>
    private static UserBotHabbitData Habit(int percent) => new() { count = 200, use = percent * 2 };

    private static UserBotPitchValue Control(int perfect, int good, int normal, int miss) =>
        new() { count = perfect + good + normal + miss, perfect = perfect, good = good, normal = normal, miss = miss };

    /// <summary>
    /// Multiplies before dividing, since level / Strongest alone would be 0 for all levels but the
    /// last.
    /// </summary>
    private static int Between(int level, int weakest, int strongest) => weakest + ((strongest - weakest) * level / Strongest);

    private static int[] Between(int level, int[] weakest, int[] strongest) =>
        [.. weakest.Zip(strongest, (least, most) => Between(level, least, most))];

    /// <summary>
    /// Hands out the pattern's own arrays, so writing to their elements in Invent fills the pattern
    /// itself. A table not listed here isn't filled.
    /// </summary>
    private static UserBotBatterVision[][] Visions(UserBattingPatternDto batting) =>
    [
        batting.pinpoint_vision, batting.boarderline_vision, batting.normal_vision, batting.miss_vision,
        batting.pinpoint_good_vision, batting.pinpoint_normal_vision, batting.boarderline_perfect_vision,
        batting.boarderline_normal_vision, batting.normal_perfect_vision, batting.normal_good_vision,
    ];

    private static UserBotBattingValue[][] Hits(UserBattingPatternDto batting) =>
    [
        batting.pinpoint_batting, batting.boarderline_batting, batting.normal_batting, batting.pinpoint_good_batting,
        batting.pinpoint_normal_batting, batting.boarderline_perfect_batting, batting.boarderline_normal_batting,
        batting.normal_perfect_batting, batting.normal_good_batting,
    ];

    /// <summary>How often somebody does what, of a hundred times, and how long he waits before he swings.</summary>
    private sealed record Temper(int Power, int Steal, int PickOff, int Emoji, int BatFlip, int BatUse, int Wait);
}
