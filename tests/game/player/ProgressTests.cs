/*
 * Feeds server records into MyInfoManager and checks what it then reports about missions,
 * trophies, season pass, events, clan and stadiums. The constructor loads mission tables and an
 * empty UserInfo for each test. Time moves in two ways: World.Current.Run lets countdowns and
 * requests proceed, and Clock.SetCalendar pins the date. Some results are kept in static
 * GameConfig fields, which the trophy tests set to a known value before they start.
 */
namespace LateInnings.Tests;

/// <summary>What the player has reached, what waits for him, and what the clock does to it.</summary>
public sealed class ProgressTests : IDisposable
{
    private readonly PlayerStand stand = new();

    public ProgressTests()
    {
        // The one mission has goal 3 at level 1 and 5 at level 2. Only level 2 has a reward row,
        // so the player's mission level must be 2 for chests 20 and 21 to be found.
        PlayerStand.SetTables(
            ("MissionBaseData", """{"MissionBaseData":[{"Idx":1,"GoalLv1":3,"GoalLv2":5}]}"""),
            ("MissionLevelData", """{"MissionLevelData":[{"Level":1},{"Level":2}]}"""),
            ("MissionRewardLevelData", """
                {"MissionRewardLevelData":[{"Level":2,"ChestDataIdx":20,"AbandonChestDataIdx":21}]}
                """));
        Player.MyUserInfo = new UserInfo();
    }

    public void Dispose() => stand.Dispose();

    [Fact]
    public void Missions_wait_count_and_give_way_to_others()
    {
        Player.SetMyMission(new UserMissionResult
        {
            dailyFreeGift = new DailyGiftDto { rewardSlot = 1, rewardableAtTtlSeconds = 2 },
            missionStatus = new StatusMissionDto { token = 6, level = 2 },
            missionItems = [Mission(10, count: 3), Mission(11, count: 2), Mission(12, row: 99)],
            UtcNow = new DateTime(2026, 1, 1, 23, 59, 59, 500),
        });
        Assert.Equal((20, 21), (Player.MyMissionInfo!.MissionChestDataId, Player.GetMissionAbandonChestDataIndex()));
        Assert.Equal((2, 1L), (Player.GetMissionNoticeAlarmCount(), Player.GetDailyGiftRemainTime()));

        // Outlasts the gift's two seconds, after which the gift joins the alarm and the count goes
        // from 2 to 3.
        World.Current.Run(130);
        Assert.Equal(3, Player.GetMissionNoticeAlarmCount());

        Player.ChangeMyMission(10, Mission(13));
        // No mission 99 is held, so nothing is replaced and 14 is not added.
        Player.ChangeMyMission(99, Mission(14));
        // The new mission goes to the end of the list and does not take the place of the old one.
        Assert.Equal([11L, 13L], Player.GetMyMissionItemInfo().Select(static mission => mission.MissionItemID));
    }

    [Fact]
    public void The_trophy_road_counts_by_the_best_and_names_the_next_step()
    {
        // Starts from an index that no road can give, so that the first question below counts as a
        // change.
        GameConfig.TrophyRoadRewardMaxIndex = -1;
        Player.SetUserStatus(new UserStatusDto { MaxTrophy = 300 });
        // Far below the best of 300. By these 150 trophies the next step would be 200, and 400
        // shows that the best decides.
        Player.SetUserTrophyStatus(150);
        Player.SetTrophyRoadRewardData(
            [Step(1, 0, stadium: true), Step(2, 100, taken: true), Step(3, 200), Step(4, 300), Step(5, 400)]);

        Assert.Equal((400, 4, true), (
            Player.GetNextTrophyRoadRewardTrophy(), GameConfig.TrophyRoadRewardMaxIndex, GameConfig.TrophyRoadRewardNextCheck));
        // Steps 3 and 4, at 200 and 300, are within the best and not taken. Step 1 is a stadium
        // and step 2 is taken, so neither counts.
        Assert.Equal(2, Player.GetTrophyRoadRewardReceiveAbleCount());
        Assert.False(Player.GetAbleTrophyRoadReward());
        // The index is still 4 on this second call, so the mark that something changed is lowered
        // again.
        Player.GetNextTrophyRoadRewardTrophy();
        Assert.False(GameConfig.TrophyRoadRewardNextCheck);
    }

    [Fact]
    public void A_new_best_is_seen_when_its_trophies_have_arrived()
    {
        Player.MyUserInfo = new UserInfo { UserTrophyCount = 250 };
        Player.SetUserStatus(new UserStatusDto { MaxTrophy = 300 });
        GameConfig.TrophyDirectionPlusValue = 0;
        // Each win adds 60, taking the player from 250 to 310 and then to 370, while the trophies
        // shown may still lag behind.
        Win(310);
        Win(370);
        // The best shown is the larger of the old best and the trophies that have arrived: 300
        // while 250 are shown, then 340, then 370.
        Assert.Equal([300, 340, 370], new[] { 250, 340, 370 }.Select(Player.BestOnceSeen));
        // The value is static and outlives the test, so it is put back to zero.
        GameConfig.TrophyDirectionPlusValue = 0;

        static void Win(int trophies) => MatchWinnings.Take(new EndBattleResult
        {
            UserTrophyCount = trophies,
            UserStatus = new UserStatusDto { MaxTrophy = trophies },
            PlayerChanges = new BattleResultChangesDto { trophy = 60 },
        });
    }

    /// <summary>
    /// 30 points are the edge at which a reward of season 7 is due. While it waits, the pass is not
    /// reported as bought, although buyPass is true; with 29 nothing is due and buyPass shows
    /// through.
    /// </summary>
    [Theory]
    [InlineData(29, true)]
    [InlineData(30, false)]
    public void Rewards_of_the_last_season_come_before_the_new_pass(int points, bool hasPass)
    {
        Player.SetSeasonPassInfo(new GetUserSeasonPassResult
        {
            UserSeasonPassDto = new UserSeasonPassDto { fieldBonusCount = points, buyPass = true },
            NowPassBaseDataDto = new PassBaseDataDto { Season = 8 },
            UserSeasonPassBaseDataDto = new PassBaseDataDto { Season = 7 },
            UserNotPassRewardDataDtos = [new() { Season = 7, Tier = 1 }, new() { Season = 7, Tier = 2 }],
            UserPassRewardDataDtos = [],
        });
        Assert.Equal(hasPass, Player.GetPassPurchased());
    }

    [Fact]
    public void The_end_of_a_season_is_asked_for_once()
    {
        Player.MyUserInfo!.NowPassBaseData = new PassBaseDataDto { PassEndDate = "2020-01-01T00:00:00" };
        World.Current.Run(600);
        // The end date is long past through the whole run, so repeated requests would pile up
        // here. An empty queue with one request under way means it was sent once.
        Assert.Empty(MainManager.Network.packetQueue);
        Assert.True(MainManager.Network.IsAsking(MainManager.Network.RES_GetMySeasonPass));
    }

    [Fact]
    public void An_event_runs_through_its_last_second()
    {
        // 09:00 at +09:00 is midnight UTC, the same instant as the start, which is read as UTC.
        // The event therefore lasts just its final second: 0.9 seconds in it still runs, and at 1
        // it is over.
        Player.SetGameEventMode(
            [new EventBaseData { EventStartTime = "2026-05-01T00:00:00", EventFinishTime = "2026-05-01T09:00:00+09:00" }]);
        foreach (var (second, runs) in ((double, bool)[])[(-1, false), (0.9, true), (1, false)])
        {
            Clock.SetCalendar(() => new DateTime(2026, 5, 1).AddSeconds(second));
            Assert.Equal(runs, Player.GetCurrentActiveEventModeData() != null);
        }
    }

    [Fact]
    public void A_clan_has_its_own_flag_and_knows_its_members()
    {
        PlayerStand.SetTables(("FlagBaseData", """{"FlagBaseData":[{"Idx":1,"Code2":"us"},{"Idx":2,"Code2":"kr"}]}"""));
        Player.MyUserInfo!.UserID = 7;
        // The clan's location is looked up by Code2, so "kr" has to lead to the second flag and
        // not the first.
        Player.SetClanInfo(new ClanBadgeDto { Location = "kr" });
        Assert.Equal("kr", Player.ClanInfo!.Location!.Code2);

        Player.SetClanInfo(3, new ClanProfileDto
        {
            Members = [new() { MemberUserId = 7, RoleType = 1 }, new() { MemberUserId = 8, RoleType = 10 }],
        });
        var clan = Player.ClanInfo;
        Assert.Equal((3, 2, ClanInfo.Statuses.President), (clan.ClanID, clan.MemberCount, clan.Status));
        clan.ChangeStatus(8, ClanInfo.Statuses.President);
        // Changing the player's own entry changes Status too, whereas the change for member 8 did
        // not.
        clan.ChangeStatus(7, ClanInfo.Statuses.Member);
        Assert.Equal((ClanInfo.Statuses.President, ClanInfo.Statuses.Member), (clan.GetMemberStatus(8), clan.Status));
        Assert.Equal((true, false), (clan.RemoveMember(8), clan.RemoveMember(8)));
        // Member 7 is still listed at this point, so the count of 0 shows that leaving empties the
        // list.
        clan.Leave();
        Assert.Equal((false, 0), (clan.IsClanMember(), clan.MemberCount));
    }

    [Fact]
    public void Before_a_login_every_question_about_the_player_has_an_answer()
    {
        Player.MyUserInfo = null;
        // Picks the public methods declared by MyInfoManager itself that return something and take
        // value types alone, so that default arguments can be made for them. Property getters are
        // included, and a method added later is covered without a change here.
        var questions = typeof(MyInfoManager).GetMethods().Where(static method =>
            method.DeclaringType == typeof(MyInfoManager) && method.ReturnType != typeof(void)
            && method.GetParameters().All(static parameter => parameter.ParameterType.IsValueType));
        // There is no assertion because an exception thrown by a question comes out of Invoke and
        // fails the test.
        foreach (var question in questions)
            question.Invoke(Player, [.. question.GetParameters().Select(static x => Activator.CreateInstance(x.ParameterType))]);
    }

    [Fact]
    public void Numbers_that_nobody_knows_change_nothing()
    {
        Player.SetDownloadStadium([1, 0]);
        // Stadiums are numbered from 1, so in an array of two only number 2 is valid here, and it
        // sets the second entry.
        foreach (var stadium in (int[])[-1, 0, 2, 3])
            Player.SetDownloadStadium(stadium, true);
        Assert.Equal([1, 1], Player.arrDownloadStadium!);

        Player.SetUseHitterDeckPresetNo(9);
        // This card has no row in the tables and is in no deck, so it must add nothing to the
        // total.
        Player.SetUserHaveCard([new CardInfo(1, 1, 1, 0)]);
        Player.SetUserTeamPower();
        Assert.Equal(0, Player.GetTotalTeamPower());

        // Starts without a switch list, so storing an entry has to create one first.
        Player.MyUserInfo!.UserSwitchInfo = null;
        Player.SetUserSwitchInfo(new SwitchEntryDto { SwitchId = 4 });
        Assert.NotNull(Player.GetUserSwitchInfo(4));
    }

    private static MyInfoManager Player => MainManager.MyInfo;

    /// <summary>
    /// Row 1 is the one mission in the table and is entered at level 1, so its goal is 3.
    /// </summary>
    private static MissionItemDto Mission(long id, int count = 0, int row = 1) =>
        new() { MissionItemId = id, MissionDataIndex = row, Level = 1, Count = count };

    /// <summary>
    /// RewardType 0 marks a stadium step, which is left out when rewards to collect are counted.
    /// </summary>
    private static TrophyRoadRewardDataDto Step(int index, int trophies, bool stadium = false, bool taken = false) =>
        new() { Idx = index, TrophyValue = trophies, RewardType = stadium ? 0 : 1, isReward = taken };
}
