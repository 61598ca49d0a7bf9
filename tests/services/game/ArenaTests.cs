/*
 * Plays the arena, stadium 101, across days and weeks by moving the services' clock instead of
 * waiting. A test takes the time that it wants, subtracts the real time and hands the difference
 * to stand.Try as ClockShift; then it plays matches and asks GetInfo for points, rank and the
 * reward of a season that has ended. Try replaces all trials at once, so whatever newcomers need
 * has to be given again with each shift, as SetClock does. Score writes points straight into the
 * store where playing for them would take too long.
 */
using LateInnings.Services;

namespace LateInnings.Tests;

public sealed class ArenaTests(ServicesStand stand) : IClassFixture<ServicesStand>, IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so this runs after each, even a failed one, and
    /// the next begins without a shifted clock.
    /// </summary>
    public void Dispose() => stand.Try(null);

    [Fact]
    public async Task A_season_is_played_for_points_and_settled_once()
    {
        var rookie = await Player.Enter(stand, "rookie");
        // Without trophies the arena is closed. The trial below works on accounts that are created
        // after it, so a second player is needed.
        Assert.Equal("STADIUM_CLOSED", await rookie.Refused("/matchmaking/request", new { StadiumDataId = 101 }));
        stand.Try("{\"Newcomers\":{\"Trophies\":1700}}");
        var player = await Player.Enter(stand, "survivor");

        // A Wednesday, so that the season doesn't end in the middle of it.
        var wednesday = Week.At(stand.Desk.Clock.Now, DayOfWeek.Wednesday).End;
        // This drops the newcomers' trophies again, which doesn't matter to the survivor, who
        // already exists.
        stand.Try(JsonHelper.SerializeObject(new Trials { ClockShift = wednesday - DateTime.UtcNow }));
        // This room is registered while plays are left, so that the start itself can be refused
        // further down.
        var spare = await player.Post<BattleGenerateRoomNameResult>("/battle/generateRoomName", new { isAlternative = true });
        await player.Post<BattleRegisterRoomResponse>("/battle/registerRoom", new { RoomName = spare.roomName, Stadium = 101 });
        for (var match = 1; match <= 5; match++)
        {
            var (room, battle) = await player.StartMatch(101);
            Assert.InRange(battle.StadiumIdForSurvival, 1, 5);
            // Matches 1 and 3 are lost and 2, 4 and 5 won, so the day's first victory is match 2
            // and the season counts three wins.
            var end = await player.EndMatch<EndBattleResult>("/battle/end", room, won: match is not (1 or 3));
            Assert.Equal((0, 20), (end.PlayerChanges!.trophy, end.UltimateArenaBaseData!.WinPoints));
            Assert.Equal(match == 2, end.IsTodayFirstVictory);
            Assert.True((await GetInfo()).ultimateArenaRankInfo!.rank > 0);
        }

        Assert.Equal("NO_PLAYS_LEFT", await player.Refused("/battle/start", new { roomName = long.Parse(spare.roomName) }));
        Assert.Equal("NO_PLAYS_LEFT", await player.Refused("/matchmaking/request", new { StadiumDataId = 101 }));
        await player.Post<UltimateArenaPlayRewardResponse>("/user/takeUltimateArenaPlayReward", new { count = 5 });
        var bought = await player.Post<UltimateArenaPlayCountResponse>("/user/chargeUltimateArenaPlayCount");
        Assert.Equal(3, bought.result!.userUltimateArenaDto!.freePlayCount);

        // What was paid for outlasts the day.
        stand.Try(JsonHelper.SerializeObject(new Trials { ClockShift = wednesday.AddDays(1) - DateTime.UtcNow }));
        // The three bought plays are added to the five of the new day.
        Assert.Equal(8, (await GetInfo()).userUltimateArenaDto!.freePlayCount);
        var info = await GetInfo();
        var own = info.userUltimateArenaDto!;
        // Three wins at 20 points make 60, so the two defeats cost 10 together.
        Assert.Equal((50, 5, 3), (own.point, own.battleCount, own.winCount));
        // A page holds ten ranks: rank 10 is on page (9 / 10) + 1 = 1, and rank 11 on page 2.
        var page = ((info.ultimateArenaRankInfo!.rank - 1) / 10) + 1;
        var ranking = (await player.Post<UltimateArenaRankingResponse>("/ranking/ultimateArena", new { page })).result!;
        Assert.Equal(info.ultimateArenaRankInfo.rank, ranking.rankingEntryList!.Single(entry => entry.userId == own.userId).rank);

        stand.Try(JsonHelper.SerializeObject(new Trials { ClockShift = wednesday.AddDays(21) - DateTime.UtcNow }));
        Assert.Equal("SEASON_ENDS", await player.Refused("/matchmaking/request", new { StadiumDataId = 101 }));
        // Asking for the information settles the old season: points and rank start again at 0, and
        // the old rank moves into seasonReward. Matches are possible again after that.
        var settled = await GetInfo();
        Assert.Equal((0, 0), (settled.userUltimateArenaDto!.point, settled.ultimateArenaRankInfo!.rank));
        Assert.True(settled.seasonReward!.lastUltimateArenaRankInfo!.rank > 0);
        Assert.Equal(settled.seasonReward.lastUltimateArenaRankInfo.rank, settled.userUltimateArenaDto.maxRank);
        var profile = (await player.Get<UserMyInfoResponse>("/user/myinfo")).userProfileBaseDto!;
        Assert.Equal(settled.seasonReward.lastUltimateArenaRankInfo.rewardIdx, profile.tier);
        // The reward is told once, so the second question finds none.
        Assert.Null((await GetInfo()).seasonReward);

        // What five matches bring comes by letter when nobody took it before the season ended.
        for (var match = 1; match <= 5; match++)
        {
            await player.EndMatch<EndBattleResult>("/battle/end", (await player.StartMatch(101)).Room, won: true);
        }

        stand.Try(JsonHelper.SerializeObject(new Trials { ClockShift = wednesday.AddDays(28) - DateTime.UtcNow }));
        // Asked before the inbox, so that the season is settled by the time the letters are read.
        await GetInfo();
        var letter = (await player.Get<SocialInboxResponse>("/social/inbox")).Result!.inBoxEntries![0];
        Assert.Equal(500, JsonHelper.DeserializeObject<GachaRewardEntry>(letter.RewardJson)!.QuantityOrAmount);

        Task<UltimateArenaInformationResult> GetInfo() => ArenaTests.GetInfo(player);
    }

    [Fact]
    public async Task The_week_s_first_match_is_against_somebody_with_records_and_nobody_leads_by_losing_it()
    {
        var monday = Week.At(stand.Desk.Clock.Now, DayOfWeek.Monday).End;
        // Arena seasons turn on Monday, so five minutes later hardly anybody can have played in
        // the new one.
        var shift = monday.AddMinutes(5) - DateTime.UtcNow;
        stand.Try(JsonHelper.SerializeObject(new Trials { ClockShift = shift, Newcomers = new() { Trophies = 1700, Battles = 8 } }));
        var player = await Player.Enter(stand, "early bird");
        var found = await player.Post<MatchmakingRequestResponse>("/matchmaking/request", new { StadiumDataId = 101 });
        Assert.Equal((int)baseballplay.BotPitch.UserPattern, found.matchmakingInfoDto!.pvEBotHabbit!.BotPitch);

        await player.EndMatch<EndBattleResult>("/battle/end", (await player.StartMatch(101)).Room, won: false);
        var info = await player.Post<UltimateArenaInformationResponse>("/user/ultimateArenaInfo");
        // One defeat does give a rank, but it has to lie well behind the leaders.
        Assert.InRange(info.result!.ultimateArenaRankInfo!.rank, 100, 2208);
    }

    [Fact]
    public async Task Defeats_elsewhere_bring_no_help_in_the_arena()
    {
        var shift = Week.At(stand.Desk.Clock.Now, DayOfWeek.Wednesday).End - DateTime.UtcNow;
        stand.Try(JsonHelper.SerializeObject(new Trials { ClockShift = shift, Newcomers = new() { Trophies = 1700, Battles = 50 } }));
        var player = await Player.Enter(stand, "loser");
        for (var match = 1; match <= 3; match++)
        {
            await player.EndMatch<EndBattleResult>("/battle/end", (await player.StartMatch(5)).Room, won: false);
        }

        // The three defeats change the bot at stadium 5, while the arena still offers type 0.
        Assert.Equal((2, 0), (await BotTypeAt(5), await BotTypeAt(101)));

        async Task<int> BotTypeAt(int stadium) => (await player.Post<MatchmakingRequestResponse>(
            "/matchmaking/request", new { StadiumDataId = stadium })).matchmakingInfoDto!.botType;
    }

    [Fact]
    public async Task Who_comes_back_after_a_holiday_finds_the_rank_that_he_had()
    {
        var wednesday = Week.At(stand.Desk.Clock.Now, DayOfWeek.Wednesday).End;
        SetClock(wednesday);
        // Both enter after the clock is set, because SetClock also gives newcomers the trophies
        // that the arena demands.
        var (champion, second) = (await Player.Enter(stand, "champion"), await Player.Enter(stand, "second"));
        await Score(champion, "champion", 1400);
        await Score(second, "second", 1300);
        SetClock(wednesday.AddDays(7));
        Assert.Equal(1, (await GetInfo(champion)).seasonReward!.lastUltimateArenaRankInfo!.rank);
        await Score(champion, "champion", 100);
        SetClock(wednesday.AddDays(14));
        await GetInfo(champion);
        // The second player was away while the champion began another season with 100 points. His
        // 1300 must still be ranked against the champion's 1400, which makes him second; against
        // the 100 he would come first.
        Assert.Equal(2, (await GetInfo(second)).seasonReward!.lastUltimateArenaRankInfo!.rank);

        // As earlier versions kept it.
        var old = JsonHelper.DeserializeObject<ArenaEntry>("""{"Season":8,"Battles":1,"Points":20,"LastSeason":7,"LastPoints":60}""")!;
        // The old form has one pair of fields for the last season and one for the current, and
        // CollectPoints must return both, the older first.
        Assert.Equal([(7, 60), (8, 20)], old.CollectPoints().Select(static season => (season.Key, season.Value)));
    }

    [Fact]
    public async Task A_clock_that_ran_ahead_and_is_set_right_ends_no_season_twice()
    {
        var monday = Week.At(stand.Desk.Clock.Now, DayOfWeek.Monday).End;
        SetClock(monday.AddDays(-1));
        var player = await Player.Enter(stand, "traveller");
        await Score(player, "traveller", 60);
        var ends = new List<int?>();
        // The minutes count from the end of the season, not from each other: the clock passes it,
        // goes back before it and passes it again. Only the first passage may bring a reward.
        foreach (var minutes in (int[])[20, -35, 30])
        {
            SetClock(monday.AddMinutes(minutes));
            ends.Add((await GetInfo(player)).seasonReward?.lastUltimateArenaRankInfo!.score);
            await player.EndMatch<EndBattleResult>("/battle/end", (await player.StartMatch(101)).Room, won: true);
        }

        Assert.Equal([60, null, null], ends);
        // These aren't the 60 points that were settled, but three wins at 20 each, one from each
        // round of the loop.
        Assert.Equal(60, (await GetInfo(player)).userUltimateArenaDto!.point);
    }

    private static async Task<UltimateArenaInformationResult> GetInfo(Player player) =>
        (await player.Post<UltimateArenaInformationResponse>("/user/ultimateArenaInfo")).result!;

    /// <summary>
    /// Turns a point in time into a shift against the real clock.
    /// </summary>
    private void SetClock(DateTime time) => stand.Try(JsonHelper.SerializeObject(new Trials
        { ClockShift = time - DateTime.UtcNow, Newcomers = new() { Trophies = 1700 } }));

    /// <summary>Plays one match and has so many points after it.</summary>
    private async Task Score(Player player, string name, int points)
    {
        // The match comes first so that the account takes part in the running season; its points
        // are then overwritten, not added to.
        await player.EndMatch<EndBattleResult>("/battle/end", (await player.StartMatch(101)).Room, won: true);
        stand.Desk.Store.InTurn(() =>
        {
            var account = stand.Desk.Records.Accounts.FindByIdentity(name)!;
            account.Arena.Points = points;
            stand.Desk.Records.Accounts.Save(account);
            return true;
        });
    }
}
