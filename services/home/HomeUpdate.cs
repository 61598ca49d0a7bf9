namespace LateInnings.Services;

/// <summary>What the game asks for whenever it comes to its lobby: settings, events and news of the player.</summary>
internal static class HomeUpdate
{
    private const int Arena = 101, MothersDay = 1;

    /// <summary>Popups that are news rather than offers, and the days of the year on which they are right.</summary>
    private static readonly Dictionary<string, Func<DateTime, PassSeason, bool>> s_news = new()
    {
        ["PopUp_MothersDay"] = static (now, _) => IsMothersDay(now),
        ["PopUp_SeasonOpen"] = static (now, season) => new DateSpan(season.Start, season.Start.AddDays(3)).Contains(now),
    };

    public static void Map(Routes routes) => routes.Get("/home/update", Describe);

    /// <summary>Each player has thirty days to trade his gear in, from the day on which he is first told of it.</summary>
    private static string GearEndOf(Visit visit) =>
        (visit.Account.Team.GearEndsAt ??= visit.Now.Date.AddDays(31)).ToString("s");

    private static UpdateHomeResponse Describe(Visit visit) => new()
    {
        UserClan = ClanLobby.DescribeOwn(visit),
        ServerSettings = [.. visit.Tables.Own<ServerSetting>().Select(setting => new ServerSettingsEntry
        {
            key = setting.Key,
            value = setting.ValueNow(visit).Replace("{0}", visit.Root).Replace("{1}", GearEndOf(visit)),
        })],
        BannerDatas = [],
        EventBaseDatas = [.. Events(visit.Now)],
        PopUpManagerBaseDataDtos = [.. Popups(visit)],
        EventGames = EventGames.Describe(visit),
        Tickets = Wallet.DescribeTickets(visit.Account),
        UserStatus = (AccountStatusCode)visit.Desk.Trials.Now.AccountStatus,
        UserTrophyCount = visit.Account.Progress.Trophies,
        WeeklyLeagueDivision = Division.Of(visit.Account, visit.Rows),
        StrikeOutBaseData = new StrikeOutBaseDto
        {
            idx = 1,
            gemCost = StrikeOuts.StartGems,
            continueMaxCount = StrikeOutRun.StrikesToContinue,
            continueGem = StrikeOuts.ContinueGems,
        },
        SurvivlStadiumBaseData = DescribeStadium(visit.Rows.LoadStadiumBaseData(Arena)),
        AdvancedMatchingRules = [.. (visit.Rows.LoadStadiumBaseData() ?? []).Select(static row => new AdvancedMatchingRulesDto
        {
            // Without conditions, so that any two players at a stadium can meet.
            Idx = row.Idx,
            StadiumGroupIdx = row.Idx,
            SubStadiumIdx = 1,
        })],
        TrophyRoadRewardData = TrophyRoad.Describe(visit),
        TrophyRoadStadiumDatas = [],
    };

    public static bool IsMothersDay(DateTime now) => MothersDays(now).Contains(now);

    private static DateSpan MothersDays(DateTime now) => new(new DateTime(now.Year, 5, 1), new DateTime(now.Year, 5, 15));

    private static IEnumerable<EventBaseData> Events(DateTime now)
    {
        var days = MothersDays(now);
        if (days.Contains(now))
        {
            yield return new EventBaseData
            {
                Idx = MothersDay,
                EventStartTime = WireTime.Text(days.Start),
                EventFinishTime = WireTime.Text(days.End),
            };
        }
    }

    private static IEnumerable<PopUpManagerBaseDataDto> Popups(Visit visit)
    {
        if (visit.Desk.Trials.Now.Offer is not null)
        {
            return Sales.TriedPopup(visit) is { } tried ? [tried] : [];
        }

        var season = visit.Desk.Seasons.At(visit.Now);
        return visit.Tables.Own<PopUpManagerBaseDataDto>()
            .Where(popup => !s_news.TryGetValue(popup.PrefabTag, out var isRight) || isRight(visit.Now, season));
    }

    /// <summary>The row and its form for travelling differ in the writing of names, and in two of them.</summary>
    private static StadiumBaseDataDto? DescribeStadium(StadiumBaseData? row)
    {
        if (row is null || JsonHelper.DeserializeObject<StadiumBaseDataDto>(JsonHelper.SerializeObject(row)) is not { } stadium)
        {
            return null;
        }

        (stadium.stadiumBaseDataId, stadium.unlockedStadiumId) = (row.Idx, row.UnlockedStadiumIdx);
        return stadium;
    }

    private readonly record struct DateSpan(DateTime Start, DateTime End)
    {
        public bool Contains(DateTime time) => time >= Start && time < End;
    }
}
