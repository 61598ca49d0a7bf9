/*
 * Runs a weekly set of score games for each player: a start takes a free play or a ticket, score
 * reports show that the game is under way, and an end pays at most one chest. The state lies in
 * the account's EventBook. Start and the lobby's description reach it through Open, which first
 * brings it up to the present week and day, while score reports and ends read the entries as they
 * stand. A game must be started before it can be ended.
 */
namespace LateInnings.Services;

/// <summary>The event games: short games for a score, whose goals bring chests once a week.</summary>
internal static class EventGames
{
    public static void Map(Routes routes)
    {
        routes.Post<StartEventGameRequest>("/eventgame/start", Start);
        routes.Post<EventGameLogRequest>("/eventgame/log", HearScore);
        routes.Post<EndEventGameRequest>("/eventgame/end", End);
    }

    public static UserEventGameDto[] Describe(Visit visit) => [.. Open(visit).Select(entry => Describe(entry, visit.Now))];

    /// <summary>Free plays of all games together.</summary>
    public static int FreePlaysADay(DatabaseManager rows) => Games(rows).Length * EventEntry.FreePlaysADay;

    private static EventGameBaseData[] Games(DatabaseManager rows) =>
        rows.GameDataLoad<EventGameBaseDataRecord>("EventGameBaseData")?.EventGameBaseData ?? [];

    /// <summary>
    /// Renews the book at the first request of a new week, not at the moment the week turns. The
    /// fresh entries have new ids and no goals, so last week's ids stop matching and chests can be
    /// won again. A game row added in the middle of a week gets its entry with the next one.
    /// </summary>
    private static List<EventEntry> Open(Visit visit)
    {
        var (book, week) = (visit.Account.Events, WeekAt(visit.Now).Number);
        if (book.Week != week)
        {
            book.Week = week;
            book.Entries = [.. Games(visit.Rows).Select(game => new EventEntry { Id = visit.Account.NextNumber(), Game = game.Idx })];
        }

        // Entries made just above need this too: their Day is still the default date, so this
        // gives them their first free plays.
        book.Entries.ForEach(entry => entry.BeginDay(visit.Now));
        return book.Entries;
    }

    /// <summary>
    /// The number that renews the book and the times told to the player both come from here, so
    /// they turn together.
    /// </summary>
    private static Week WeekAt(DateTime now) => Week.At(now, DayOfWeek.Tuesday);

    private static UserEventGameDto Describe(EventEntry entry, DateTime now) => new()
    {
        UserEventGameId = entry.Id,
        ConfigEventGameId = entry.Game,
        EventGameBaseDataId = entry.Game,
        RemainFreeplayCount = entry.FreePlays,
        RemainPlayCount = entry.FreePlays,
        OpendAt = WireTime.Text(WeekAt(now).Start),
        ClosedAt = WireTime.Text(WeekAt(now).End),
        CloseEventTtlSeconds = WireTime.SecondsUntil(WeekAt(now).End, now),
        RewardBits = entry.Goals,
    };

    /// <summary>
    /// Goes through Open, so an id from a past week is refused even if the player still sees it in
    /// his lobby.
    /// </summary>
    private static EventEntry Find(Visit visit, long id) =>
        Visit.Expect(Open(visit).Find(entry => entry.Id == id), "EVENT_CLOSED");

    private static SmallNames Start(Visit visit, StartEventGameRequest request)
    {
        var entry = Find(visit, request.UserEventGameId);
        var ticket = (EventTicketTypes)request.useTicketType;
        // Payment comes before Begin, so a refusal leaves the entry's earlier ticket and marks as
        // they were.
        if (ticket == EventTicketTypes.None)
        {
            Visit.Expect(entry.FreePlays > 0, "NO_FREE_PLAY");
            entry.FreePlays--;
        }
        else
        {
            new Grant(visit).UseTicket(ticket);
        }

        entry.Begin(ticket);
        var players = LineUps.Of(visit.Account).ToLookup(static player => PositionCode.Read(player.positionCode).Kind);
        return new SmallNames(new StartEventGameResponse
        {
            Result = new EventGameStartGameResult
            {
                UserEventGame = Describe(entry, visit.Now),
                Batter = Draw(visit.Rows, players[PositionCode.Hitter]),
                Pitcher = Draw(visit.Rows, players[PositionCode.Pitcher]),
                pitchDatas = [],
                gameRuleJson = JsonHelper.SerializeObject(new { EventGame2Rules = visit.Tables.Own<Event_Game2_Rules>() }),
                ballChance = ticket is EventTicketTypes.EventGamePremiumTicket or EventTicketTypes.EventGamePaidPremiumTicket,
            },
        });
    }

    /// <summary>Tells that the game is being played: what it cost is spent, also the ad for its extra ball.</summary>
    private static void Confirm(Visit visit, EventEntry entry)
    {
        // Begin sets this mark and the first report or the end clears it, so the ad is redeemed
        // once per start, however many scores come in. From then on GiveBack returns nothing.
        if (entry.IsUnplayed)
        {
            entry.IsUnplayed = false;
            Ads.Redeem(visit, GameDefine.eAdsTag.EventGameFreeEntrance);
        }
    }

    private static EventGameLogResponse HearScore(Visit visit, EventGameLogRequest request)
    {
        // Searches by game number, not by entry id, and without Open, which could replace the
        // entries while a game is being played. An unknown game changes nothing and gets the same
        // empty answer.
        if (visit.Account.Events.Entries.Find(entry => entry.Game == request.EvnetGameIdx) is { } entry)
        {
            Confirm(visit, entry);
        }

        return new EventGameLogResponse();
    }

    /// <summary>
    /// The players must not be empty: Next(0) gives 0, and reading all[0] then throws.
    /// </summary>
    private static BattleCardItemDto Draw(DatabaseManager rows, IEnumerable<DeckProfileDto> players)
    {
        var all = players.ToArray();
        return BattleCards.Describe(rows, all[Random.Shared.Next(all.Length)]);
    }

    /// <summary>Pays the highest goal that this score reached and no earlier one did.</summary>
    private static EndEventGameResponse End(Visit visit, EndEventGameRequest request)
    {
        // Who began before the week ended may finish after it, so this looks at the entries as they were.
        var entry = Visit.Expect(visit.Account.Events.Entries.Find(entry => entry.Id == request.UserEventGameId), "EVENT_CLOSED");
        Visit.Expect(entry.IsRunning, "NOT_STARTED");
        // Needed for a game whose end is the first thing heard of it.
        Confirm(visit, entry);
        entry.IsRunning = false;
        // The game may have begun before midnight; the answer then shows the new day's free plays.
        entry.BeginDay(visit.Now);
        var game = Visit.Expect(visit.Rows.LoadEventGameBaseData(entry.Game), "NO_GAME");
        (int Score, int Chest)[] goals =
        [
            (game.Goal1Score, game.Goal1PrizeBagIdx), (game.Goal2Score, game.Goal2PrizeBagIdx),
            (game.Goal3Score, game.Goal3PrizeBagIdx), (game.Goal4Score, game.Goal4PrizeBagIdx),
            (game.Goal5Score, game.Goal5PrizeBagIdx),
        ];
        var reached = game.GoalPrizeCount - 1;
        // Goes down from the highest goal past those not reached or already paid. With goals at
        // 100, 200 and 300, a score of 250 and Goals 0b010, it skips index 2 for the score and
        // index 1 for its bit, and stops at 0: chest 1 is paid and Goals becomes 0b011. Lower
        // goals that were passed over stay open for a later game. At -1 there is nothing to pay,
        // and GoalPrizeNo is 0.
        while (reached >= 0 && (request.Score < goals[reached].Score || (entry.Goals & (1 << reached)) != 0))
        {
            reached--;
        }

        var grant = new Grant(visit);
        var chest = reached >= 0 ? grant.Open(goals[reached].Chest) : null;
        entry.Goals |= reached >= 0 ? 1 << reached : 0;
        return new EndEventGameResponse
        {
            Result = new EventGameEndGameResult
            {
                EventGame = Describe(entry, visit.Now),
                GoalPrizeNo = reached + 1,
                Reward = chest,
                User = grant.User,
                CardItems = grant.Cards,
                ConsumableItems = grant.Bats,
                BallItems = grant.Balls,
            },
        };
    }
}
