using LateInnings.Services;

namespace LateInnings.Tests;

public sealed class ArenaTests(ServicesStand stand) : IClassFixture<ServicesStand>, IDisposable
{
    public void Dispose() => stand.Try(null);

    [Fact]
    public async Task A_season_is_played_for_points_and_settled_once()
    {
        var rookie = await Player.Enter(stand, "rookie");
        Assert.Equal("STADIUM_CLOSED", await rookie.Refused("/matchmaking/request", new { StadiumDataId = 101 }));
        stand.Try("{\"Newcomers\":{\"Trophies\":1700}}");
        var player = await Player.Enter(stand, "survivor");

        // A Wednesday, so that the season doesn't end in the middle of it.
        var wednesday = Week.At(stand.Desk.Clock.Now, DayOfWeek.Wednesday).End;
        stand.Try(JsonHelper.SerializeObject(new Trials { ClockShift = wednesday - DateTime.UtcNow }));
        var spare = await player.Post<BattleGenerateRoomNameResult>("/battle/generateRoomName", new { isAlternative = true });
        await player.Post<BattleRegisterRoomResponse>("/battle/registerRoom", new { RoomName = spare.roomName, Stadium = 101 });
        for (var match = 1; match <= 5; match++)
        {
            var (room, battle) = await player.StartMatch(101);
            Assert.InRange(battle.StadiumIdForSurvival, 1, 5);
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
        Assert.Equal(8, (await GetInfo()).userUltimateArenaDto!.freePlayCount);
        var info = await GetInfo();
        var own = info.userUltimateArenaDto!;
        Assert.Equal((50, 5, 3), (own.point, own.battleCount, own.winCount));
        var page = ((info.ultimateArenaRankInfo!.rank - 1) / 10) + 1;
        var ranking = (await player.Post<UltimateArenaRankingResponse>("/ranking/ultimateArena", new { page })).result!;
        Assert.Equal(info.ultimateArenaRankInfo.rank, ranking.rankingEntryList!.Single(entry => entry.userId == own.userId).rank);

        stand.Try(JsonHelper.SerializeObject(new Trials { ClockShift = wednesday.AddDays(21) - DateTime.UtcNow }));
        Assert.Equal("SEASON_ENDS", await player.Refused("/matchmaking/request", new { StadiumDataId = 101 }));
        var settled = await GetInfo();
        Assert.Equal((0, 0), (settled.userUltimateArenaDto!.point, settled.ultimateArenaRankInfo!.rank));
        Assert.True(settled.seasonReward!.lastUltimateArenaRankInfo!.rank > 0);
        Assert.Equal(settled.seasonReward.lastUltimateArenaRankInfo.rank, settled.userUltimateArenaDto.maxRank);
        var profile = (await player.Get<UserMyInfoResponse>("/user/myinfo")).userProfileBaseDto!;
        Assert.Equal(settled.seasonReward.lastUltimateArenaRankInfo.rewardIdx, profile.tier);
        Assert.Null((await GetInfo()).seasonReward);

        // What five matches bring comes by letter when nobody took it before the season ended.
        for (var match = 1; match <= 5; match++)
        {
            await player.EndMatch<EndBattleResult>("/battle/end", (await player.StartMatch(101)).Room, won: true);
        }

        stand.Try(JsonHelper.SerializeObject(new Trials { ClockShift = wednesday.AddDays(28) - DateTime.UtcNow }));
        await GetInfo();
        var letter = (await player.Get<SocialInboxResponse>("/social/inbox")).Result!.inBoxEntries![0];
        Assert.Equal(500, JsonHelper.DeserializeObject<GachaRewardEntry>(letter.RewardJson)!.QuantityOrAmount);

        async Task<UltimateArenaInformationResult> GetInfo() =>
            (await player.Post<UltimateArenaInformationResponse>("/user/ultimateArenaInfo")).result!;
    }

    [Fact]
    public async Task The_week_s_first_match_is_against_somebody_with_records_and_nobody_leads_by_losing_it()
    {
        var monday = Week.At(stand.Desk.Clock.Now, DayOfWeek.Monday).End;
        var shift = monday.AddMinutes(5) - DateTime.UtcNow;
        stand.Try(JsonHelper.SerializeObject(new Trials { ClockShift = shift, Newcomers = new() { Trophies = 1700, Battles = 8 } }));
        var player = await Player.Enter(stand, "early bird");
        var found = await player.Post<MatchmakingRequestResponse>("/matchmaking/request", new { StadiumDataId = 101 });
        Assert.Equal((int)baseballplay.BotPitch.UserPattern, found.matchmakingInfoDto!.pvEBotHabbit!.BotPitch);

        await player.EndMatch<EndBattleResult>("/battle/end", (await player.StartMatch(101)).Room, won: false);
        var info = await player.Post<UltimateArenaInformationResponse>("/user/ultimateArenaInfo");
        Assert.InRange(info.result!.ultimateArenaRankInfo!.rank, 100, 2208);
    }
}
