/*
 * Checks what players earn from chests, missions, the season pass, letters, ads, the card game and
 * event games, and above all that each thing is paid once and at the right time. The tests of the
 * class share one stand but enter players of their own. The constructor gives each test fresh
 * settings and Dispose takes them back, so a clock shifted with ClockShift ends with its test.
 * Requests under /dev hand out the gems, tickets and chests that a test needs. CheckTotals
 * compares what an answer claims with what the player then owns.
 */
namespace LateInnings.Tests;

/// <summary>Whatever gives players something.</summary>
public sealed class RewardTests : IClassFixture<ServicesStand>, IDisposable
{
    private readonly ServicesStand _stand;

    /// <summary>
    /// xUnit builds a new object for each test, so this runs before every one of them.
    /// </summary>
    public RewardTests(ServicesStand stand)
    {
        _stand = stand;
        stand.Try("{}");
    }

    /// <summary>
    /// Runs after a failed test too, so that its shifted clock doesn't reach the next one.
    /// </summary>
    public void Dispose() => _stand.Try(null);

    /// <summary>
    /// One chest is opened by waiting for it, the other at once for gems.
    /// </summary>
    [Fact]
    public async Task Chests_open_by_waiting_or_for_gems()
    {
        var player = await Player.Enter(_stand, "collector");
        await player.Post<object>("/dev/addPvpChest");
        // The second answer lists both chests, so that of the first request isn't needed.
        var slots = (await player.Post<UserPvpChestResult>("/dev/addPvpChest")).chestSlot!;
        var (first, second) = (slots.slot1ChestItemId, slots.slot2ChestItemId);
        Assert.Equal("CHEST_NOT_READY", await player.Refused("/pvpChest/claimReward", new { chestItemId = first }));
        await player.Post<PvpChestUnlockResult>("/pvpChest/unlock", new { chestItemId = first });
        // Only one chest can be unlocking at a time.
        Assert.Equal("ANOTHER_CHEST_UNLOCKS", await player.Refused("/pvpChest/unlock", new { chestItemId = second }));

        // Seven hours are enough for the first chest to be ready.
        _stand.Try("{\"ClockShift\":\"07:00:00\"}");
        var waited = await player.Post<PvpChestClaimRewardResponse>("/pvpChest/claimReward", new { chestItemId = first });
        await CheckTotals(player, waited.Reward!, waited.cardItems, waited.user!);
        // An id of 0 marks an empty slot.
        Assert.Equal(0, waited.chestSlot!.slot1ChestItemId);

        await player.Post<object>("/dev/redeemFreeCash");
        var gems = (await player.Get<UserMyInfoResponse>("/user/myinfo")).freeCash;
        var bought = await player.Post<PvpChestClaimRewardResponse>(
            "/pvpChest/claimReward", new { chestItemId = second, openNow = true });
        // The chest may hold gems itself, and they land in the same balance. With 1000 gems, a
        // price of 50 and 10 gems won, 960 must be left.
        var won = bought.Reward!.Where(static entry => entry.ItemType == 2).Sum(static entry => entry.QuantityOrAmount);
        Assert.Equal(gems - slots.chestItems![1].SkipCostGem + won, bought.user!.freeCash);
    }

    /// <summary>
    /// A mission is reported, paid and replaced, and reports that are repeated, from a foreign room
    /// or about unknown missions bring nothing extra.
    /// </summary>
    [Fact]
    public async Task Missions_count_pay_and_make_room()
    {
        var player = await Player.Enter(_stand, "worker");
        var board = await player.Get<UserMissionResult>("/user/mission");
        var mission = new { missionItemId = board.missionItems![0].MissionItemId };
        Assert.Equal("MISSION_NOT_DONE", await player.Refused("/mission/complete", mission));
        // Progress counts only with the room of a match the player has started. The mission 4711
        // isn't his, and the same field bonus is listed twice.
        var report = new
        {
            roomName = (await player.StartMatch(1)).Room,
            missionUpdateitems = new[]
            {
                new { mission.missionItemId, addCount = 1000 }, new { missionItemId = 4711L, addCount = 1 },
            },
            FieldBonusUpdateItems = new[] { new { fieldBonusBaseDataId = 28 }, new { fieldBonusBaseDataId = 28 } },
        };
        // Five thousand bonuses from a room he never played in, which must not count.
        var hits = Enumerable.Repeat(new { fieldBonusBaseDataId = 1 }, 5000);
        await player.Post<MissionUpdateResult>("/mission/update", new { roomName = "4711", FieldBonusUpdateItems = hits });
        // Only his own mission comes back as updated; the unknown one is passed over.
        Assert.Single((await player.Post<MissionUpdateResult>("/mission/update", report)).updatedMissionItems!);
        await player.Post<MissionUpdateResult>("/mission/update", report);
        // Bonus 28 was told four times, twice in each of two equal reports, and still counts once.
        Assert.Equal(1, (await player.Get<SeasonPassGetResponse>("/seasonpass/get")).Result!.UserSeasonPassDto!.fieldBonusCount);

        var done = await player.Post<CompleteMissionResult>("/mission/complete", mission);
        // The mission that takes the place of the finished one has to wait first, and the finished
        // one pays at least one token.
        Assert.True(done.missionItem!.AvailableTtlSeconds > 0 && done.missionStatus!.token > 0);
        var next = new { missionItemId = done.missionItem.MissionItemId };
        Assert.Equal("MISSION_NOT_READY", await player.Refused("/mission/refresh", next));
        // Unlocking ends the wait that has just kept the mission from being refreshed.
        await player.Post<UnlockNowMissionResult>("/mission/unlockNow", next);
    }

    /// <summary>
    /// Enters forty newcomers, because a single board could lack the mission by chance.
    /// </summary>
    [Fact]
    public async Task Newcomers_are_asked_for_no_cards_that_they_lack()
    {
        const int epicCards = 10;
        for (var i = 0; i < 40; i++)
        {
            var board = await (await Player.Enter(_stand, $"newcomer{i}")).Get<UserMissionResult>("/user/mission");
            Assert.DoesNotContain(board.missionItems!, static mission => mission.MissionDataIndex == epicCards);
        }
    }

    /// <summary>
    /// Fills the mission chest, finishes one more mission before opening it, and collects that
    /// mission only afterwards.
    /// </summary>
    [Fact]
    public async Task A_mission_that_is_done_outlasts_the_chest_it_waited_behind()
    {
        var player = await Player.Enter(_stand, "patient");
        // The gems pay for unlocking each next mission without the wait.
        await player.Post<object>("/dev/redeemFreeCash");
        var room = (await player.StartMatch(1)).Room;
        var board = await player.Get<UserMissionResult>("/user/mission");
        // Finish reads this variable when it is called, so giving it a new value in the loop turns
        // the next report to the next mission.
        var (missionItemId, tokens) = (board.missionItems![0].MissionItemId, 0);
        // Six tokens fill the chest.
        while (tokens < 6)
        {
            await Finish();
            var done = await player.Post<CompleteMissionResult>("/mission/complete", new { missionItemId });
            var next = await player.Post<UnlockNowMissionResult>("/mission/unlockNow", new { done.missionItem!.MissionItemId });
            (missionItemId, tokens) = (next.missionItem!.MissionItemId, done.missionStatus!.token);
        }

        // Done but not collected: its progress has to survive the opening of the chest.
        await Finish();
        await player.Post<ClaimMissionChestRewardResponse>("/mission/claimRewardChest");
        // The chest took the old tokens with it, so the count starts again and this mission makes
        // it 1.
        Assert.Equal(1,
            (await player.Post<CompleteMissionResult>("/mission/complete", new { missionItemId })).missionStatus!.token);

        Task Finish() => player.Post<MissionUpdateResult>(
            "/mission/update", new { roomName = room, missionUpdateitems = new[] { new { missionItemId, addCount = 1000 } } });
    }

    /// <summary>
    /// Finishing a tier, owning the ticket and taking a reward are separate steps, and rewards are
    /// taken in order on each of the two tracks.
    /// </summary>
    [Fact]
    public async Task The_pass_pays_tier_by_tier()
    {
        var player = await Player.Enter(_stand, "subscriber");
        await player.Post<object>("/dev/redeemFreeCash");
        Assert.Equal(10_095, (await Finish(1)).user!.freeCash);
        // Nothing but the ticket changes between this refusal and the success below, so it's the
        // ticket that opens the second tier.
        Assert.Equal("TIER_NOT_OPEN", await player.Refused("/seasonpass/finishTier", new { Tier = 2 }));
        await player.Post<object>("/dev/redeemPassTicket");
        // The second tier costs 30 gems: 10,095 - 30 = 10,065.
        Assert.Equal(10_065, (await Finish(2)).user!.freeCash);
        // Without the ticket the first tier still pays its free reward, while the second is closed
        // again although it was finished.
        await player.Post<object>("/dev/revokePassTicket");
        Assert.Equal(1200, (await Take(1, false)).User!.gameMoney);
        Assert.Equal("TIER_NOT_OPEN", await player.Refused("/seasonpass/takeReward", new { Tier = 2 }));
        Assert.Equal("OTHER_TIER_FIRST", await player.Refused("/seasonpass/takeReward", new { Tier = 1, IsPass = true }));
        await player.Post<object>("/dev/redeemPassTicket");
        // The two tracks are counted apart: the paid one stands at 1 when the free one goes on to
        // 2.
        Assert.Equal(1, (await Take(1, true)).UserSeasonPass!.passRewardedTier);
        Assert.Equal(2, (await Take(2, false)).UserSeasonPass!.notPassRewardedTier);

        async Task<SeasonPassFinishTierResult> Finish(int tier) =>
            (await player.Post<SeasonPassFinishTierResponse>("/seasonpass/finishTier", new { Tier = tier })).Result!;

        async Task<TakeSeasonPassRewardResult> Take(int tier, bool isPass)
        {
            var request = new { Tier = tier, IsPass = isPass };
            return (await player.Post<SeasonPassTakeRewardResponse>("/seasonpass/takeReward", request)).Result!;
        }
    }

    /// <summary>
    /// Finishes nine tiers, takes a single reward and lets the season run out, so that all the
    /// other rewards have to come by letter.
    /// </summary>
    [Fact]
    public async Task What_was_left_on_the_pass_comes_by_letter_one_for_each_kind_of_thing()
    {
        var player = await Player.Enter(_stand, "latecomer");
        await player.Post<object>("/dev/redeemFreeCash");
        await player.Post<object>("/dev/redeemPassTicket");
        for (var tier = 1; tier <= 9; tier++)
        {
            await player.Post<SeasonPassFinishTierResponse>("/seasonpass/finishTier", new { Tier = tier });
        }

        // Already taken, so no letter may bring this one a second time.
        await player.Post<SeasonPassTakeRewardResponse>("/seasonpass/takeReward", new { Tier = 1, IsPass = true });
        // Twenty-nine days carry the clock past the end of the season.
        _stand.Try("{\"ClockShift\":\"29.00:00:00\"}");
        await player.Get<UserMyInfoResponse>("/user/myinfo");
        // Grouped by kind of thing, so that two letters for the same kind would show as two
        // entries and fail Assert.Single.
        var letters = (await player.Get<SocialInboxResponse>("/social/inbox")).Result!.inBoxEntries!
            .Select(static mail => (mail.InboxEntryId, Gift: JsonHelper.DeserializeObject<GachaRewardEntry>(mail.RewardJson)!))
            .ToLookup(static mail => (mail.Gift.ItemType, mail.Gift.BaseDataId), static mail => mail);
        // Four rewards of one kind are added up in one letter of 1500.
        Assert.Equal(200 + 300 + 200 + 800, Assert.Single(letters[(1, 0)]).Gift.QuantityOrAmount);
        var chests = Assert.Single(letters[(6, 3)]);
        Assert.Equal(3, chests.Gift.QuantityOrAmount);
        // One claim opens all three chests, and the answer has to merge what they held, which
        // CheckTotals looks at.
        var opened = (await player.Post<SocialClaimMailRewardResponse>("/social/claimMailReward", new { chests.InboxEntryId })).Result!;
        await CheckTotals(player, opened.BagReward!.GachaRewardEntries!, opened.CardItems, opened.User!);
    }

    /// <summary>
    /// Starts a chest and a mission while the clock is sixty days ahead, then sets it back. Times
    /// stored in that future must not make the player wait for it.
    /// </summary>
    [Fact]
    public async Task Nothing_waits_for_a_clock_that_ran_ahead()
    {
        var player = await Player.Enter(_stand, "traveller");
        // Redeemed before the clock moves, so the ticket belongs to the present season.
        await player.Post<object>("/dev/redeemPassTicket");
        _stand.Try("{\"ClockShift\":\"60.00:00:00\"}");
        var chest = (await player.Post<UserPvpChestResult>("/dev/addPvpChest")).chestSlot!.chestItems![0];
        await player.Post<PvpChestUnlockResult>("/pvpChest/unlock", new { chest.chestItemId });
        await player.Post<object>("/dev/finishMissions");
        var mission = (await player.Get<UserMissionResult>("/user/mission")).missionItems![0];
        await player.Post<CompleteMissionResult>("/mission/complete", new { missionItemId = mission.MissionItemId });
        var (season, _) = await GetPass();

        // Once it stands before the services' first start, which is then in the future.
        foreach (var (shift, seasons) in ((string, int)[])[("00:00:00", 2), ("-40.00:00:00", 2)])
        {
            _stand.Try($"{{\"ClockShift\":\"{shift}\"}}");
            // Sixty days were two seasons, so the number falls by two. The ticket bought then must
            // still hold, even with the clock before the first start.
            Assert.Equal((season - seasons, true), await GetPass());
            chest = (await player.Get<UserPvpChestResult>("/user/pvpChest")).chestSlot!.chestItems![0];
            // Measured from the stored time the wait would last weeks; it may be no longer than
            // the chest's own.
            Assert.InRange(chest.rewardableTimeLeftSeconds, 1, chest.rewardTtlSecs);
            Assert.All((await player.Get<UserMissionResult>("/user/mission")).missionItems!,
                static mission => Assert.InRange(mission.AvailableTtlSeconds, 0, 1800));
        }

        async Task<(int Season, bool IsBought)> GetPass()
        {
            var pass = (await player.Get<UserMyInfoResponse>("/user/myinfo")).SeasonPass!;
            // The season on offer and the one the player's pass belongs to must be the same.
            Assert.Equal(pass.NowPassBaseDataDto!.Season, pass.UserSeasonPassDto!.seasonId);
            return (pass.UserSeasonPassDto.seasonId, pass.UserSeasonPassDto.buyPass);
        }
    }

    /// <summary>
    /// A gift is claimed directly, while a sponsored letter pays only after its ad was watched.
    /// </summary>
    [Fact]
    public async Task Mails_and_ads_pay_once()
    {
        var player = await Player.Enter(_stand, "reader");
        var mails = (await player.Get<SocialInboxResponse>("/social/inbox")).Result!.inBoxEntries!;

        // One that can only be read would keep its mark in the lobby for as long as it lies there.
        Assert.All(mails, static mail => Assert.True(mail.IsRewardable, mail.Subject));
        var (gift, sponsored) = (mails.First(static mail => mail.MailType == 1), mails.First(static mail => mail.MailType == 2));
        var claimed = await player.Post<SocialClaimMailRewardResponse>("/social/claimMailReward", new { gift.InboxEntryId });
        Assert.Equal(130, claimed.Result!.User!.freeCash);
        // A letter is gone once it has been claimed.
        Assert.Equal("NO_MAIL", await player.Refused("/social/claimMailReward", new { gift.InboxEntryId }));
        Assert.Equal("NO_REWARD", await player.Refused("/social/claimMailReward", new { sponsored.InboxEntryId }));

        // The payload is JSON inside a JSON string, and its Val1 names the letter that the ad is
        // watched for.
        var payload = JsonHelper.SerializeObject(new AdsRewardPayLoad { Val1 = sponsored.InboxEntryId.ToString() });
        var start = new { AdsBaseDataId = 4, Payload = payload };
        var ad = (await player.Post<AdsStartWatchResponse>("/ads/startWatch", start)).Result!;
        await player.Post<AdsFinishWatchResponse>("/ads/finishWatch", new { ad.UserAdsRewardId });
        // The same view can't be finished twice.
        Assert.Equal("ALREADY_PAID", await player.Refused("/ads/finishWatch", new { ad.UserAdsRewardId }));
        // The same claim that was refused above goes through now that the ad has been watched.
        await player.Post<SocialClaimMailRewardResponse>("/social/claimMailReward", new { sponsored.InboxEntryId });
    }

    /// <summary>
    /// Prizes can be taken once, and after a strike only when the player pays to go on.
    /// </summary>
    [Fact]
    public async Task Strike_out_gives_its_prizes_only_to_those_who_stop_in_time()
    {
        var player = await Player.Enter(_stand, "gambler");
        await player.Post<object>("/dev/redeemFreeCash");
        // The cards are dealt by chance, so twenty runs make it likely that both a strike and a
        // clean run occur.
        for (var run = 0; run < 20; run++)
        {
            // Read after the start, so the price of the start is already taken off.
            var gems = (await player.Post<StrikeOutStartResponse>("/strikeout/start")).User!.freeCash;
            var pick = new StrikeOutPickResponse();
            // Up to three picks, ending early at a strike. Before the first pick there is no
            // UserStrikeout, and null != true lets the loop begin.
            for (var round = 0; round < 3 && pick.UserStrikeout?.IsStrike != true; round++)
            {
                pick = await player.Post<StrikeOutPickResponse>("/strikeout/pickcard", new { SelectCardNum = 1 });
            }

            if (pick.UserStrikeout!.IsStrike)
            {
                Assert.Equal("NO_PRIZES", await player.Refused("/strikeout/end"));
                // Going on costs 50 gems and brings the lost prizes within reach again.
                Assert.Equal(gems - 50, (await player.Post<StrikeOutContinueResponse>("/strikeout/continue")).User!.freeCash);
                await player.Post<StrikeOutPickResponse>("/strikeout/pickcardAfterContinue", new { SelectCardNum = 1 });
            }

            await player.Post<StrikeOutEndResponse>("/strikeout/end");
            Assert.Equal("NO_PRIZES", await player.Refused("/strikeout/end"));
        }
    }

    /// <summary>
    /// A start is used up only by its first pick, whether an ad or gems paid for it.
    /// </summary>
    [Fact]
    public async Task A_game_of_cards_that_was_paid_for_is_owed_until_its_first_pick()
    {
        const int StrikeOut = 14;
        var player = await Player.Enter(_stand, "patient");
        await player.Post<object>("/dev/redeemFreeCash");

        // The ad was watched, and the game never began: it needs no second ad.
        Assert.False((await Watch()).IsTest);
        await player.LogIn();
        Assert.Equal(1, await ViewsLeft());
        Assert.True((await Watch()).IsTest);

        // It began, and broke off before a card was picked.
        await player.Post<StrikeoutStartAfterAdsResponse>("/strikeout/startafterAds");
        await player.LogIn();
        Assert.Equal(1, await ViewsLeft());
        await player.Post<StrikeoutStartAfterAdsResponse>("/strikeout/startafterAds");
        await player.Post<StrikeOutPickResponse>("/strikeout/pickcard", new { SelectCardNum = 1 });
        // The pick has used the view: none is left and there is nothing to start with.
        Assert.Equal((0, "NO_PASS"), (await ViewsLeft(), await player.Refused("/strikeout/startafterAds")));
        Assert.Equal("NO_VIEWS_LEFT", await player.Refused("/ads/startWatch", new { AdsBaseDataId = StrikeOut }));

        // So it is with one for gems.
        var gems = (await player.Post<StrikeOutStartResponse>("/strikeout/start")).User!.freeCash;
        // The game paid with gems has had no pick, so it is still owed and this view needs no ad.
        Assert.True((await Watch()).IsTest);
        await player.Post<StrikeoutStartAfterAdsResponse>("/strikeout/startafterAds");
        await player.Post<StrikeOutPickResponse>("/strikeout/pickcard", new { SelectCardNum = 1 });
        // The pick has settled what was owed, so a new start costs its full 100 gems.
        Assert.Equal(gems - 100, (await player.Post<StrikeOutStartResponse>("/strikeout/start")).User!.freeCash);

        async Task<StartWatchAdsResult> Watch()
        {
            var ad = (await player.Post<AdsStartWatchResponse>("/ads/startWatch", new { AdsBaseDataId = StrikeOut })).Result!;
            await player.Post<AdsFinishWatchResponse>("/ads/finishWatch", new { ad.UserAdsRewardId });
            return ad;
        }

        async Task<int> ViewsLeft() =>
            (await player.Get<UserAdsResponse>("/user/ads")).Ads!.First(static ad => ad.AdsBaseDataId == StrikeOut).RemainCount;
    }

    /// <summary>
    /// Watches ads and wins prizes without collecting anything, then logs in again as after a
    /// crash.
    /// </summary>
    [Fact]
    public async Task What_was_earned_when_the_game_broke_off_comes_later()
    {
        const int Chest = 12, StrikeOut = 14, CardReset = 16;
        var player = await Player.Enter(_stand, "unlucky");
        foreach (var row in (int[])[Chest, StrikeOut, CardReset])
        {
            var ad = (await player.Post<AdsStartWatchResponse>("/ads/startWatch", new { AdsBaseDataId = row })).Result!;
            await player.Post<AdsFinishWatchResponse>("/ads/finishWatch", new { ad.UserAdsRewardId });
        }

        await player.Post<object>("/dev/redeemFreeCash");
        var gems = (await player.Post<StrikeOutStartResponse>("/strikeout/start")).User!.freeCash;
        // The first start had no pick, so the second takes no gems.
        Assert.Equal(gems, (await player.Post<StrikeOutStartResponse>("/strikeout/start")).User!.freeCash);
        // A run with a strike holds no prizes, so the game starts anew until a first card is clean
        // and there is something to leave behind.
        while ((await player.Post<StrikeOutPickResponse>("/strikeout/pickcard", new { SelectCardNum = 1 })).UserStrikeout!.IsStrike)
        {
            await player.Post<StrikeOutStartResponse>("/strikeout/start");
        }

        Assert.Equal((2, 0), (await Gifts("Mail.Chest.Text"), await Gifts("Mail.Prize.Text")));
        await player.LogIn();
        // A second login must not send the same prize again, so the counts below stay at 2 and 1.
        await player.LogIn();
        Assert.Equal((2, 1), (await Gifts("Mail.Chest.Text"), await Gifts("Mail.Prize.Text")));
        // The prize has gone into the letter and can't be taken from the game as well.
        Assert.Equal("NO_PRIZES", await player.Refused("/strikeout/end"));
        var ads = (await player.Get<UserAdsResponse>("/user/ads")).Ads!.ToDictionary(static ad => ad.AdsBaseDataId);
        // The unused card reset is given back as a view, while the other two ads stay spent.
        Assert.Equal((0, 0, 1), (ads[Chest].RemainCount, ads[StrikeOut].RemainCount, ads[CardReset].RemainCount));

        // A link whose reward nobody asked for; who asks after all gets it once.
        DvrnAuthProviderUserInfo[] providerData = [new() { uid = "me", providerId = "phone.games" }];
        await player.Post<AuthLogInResult>("/auth/login", new { authUserRecord = new { uid = "unlucky", providerData } });
        Assert.Equal(1, await Gifts("Mail.Link.Text"));
        // Claiming the reward directly removes the letter that stood in for it, so it can't be had
        // twice.
        var link = (await player.Post<AuthLinkResponse>("/auth/link", new { providerData })).Result!;
        Assert.Equal((true, 0), (link.LinkRewardClaimed, await Gifts("Mail.Link.Text")));

        // Counts the letters by their English text, leaving out those that have expired.
        async Task<int> Gifts(string key)
        {
            var text = _stand.Desk.Tables.Text(key, GameDefine.eLanguage.English);
            var mails = (await player.Get<SocialInboxResponse>("/social/inbox")).Result!.inBoxEntries!;
            return mails.Count(mail => mail.Message == text && mail.ExpiredTtlSeconds > 0);
        }
    }

    /// <summary>
    /// A week allows two free plays of a game, and a goal that has been paid isn't paid again
    /// before the next week.
    /// </summary>
    [Fact]
    public async Task Event_games_pay_each_goal_once_a_week()
    {
        var player = await Player.Enter(_stand, "thrower");
        var game = (await player.Get<UpdateHomeResponse>("/home/update")).EventGames![0];
        var start = await player.Post<StartEventGameResponse>("/eventgame/start", new { game.UserEventGameId });
        Assert.True(start.Result!.Batter!.abilContact > 0 && start.Result.Pitcher!.abilFastball > 0);
        Assert.Equal(3, await End(50));

        // A game of which nothing was heard costs nothing.
        await player.Post<StartEventGameResponse>("/eventgame/start", new { game.UserEventGameId });
        await player.LogIn();
        await player.Post<StartEventGameResponse>("/eventgame/start", new { game.UserEventGameId });
        // A reported score makes the play count, so this time the login doesn't give it back.
        await player.Post<EventGameLogResponse>("/eventgame/log", new { EvnetGameIdx = game.EventGameBaseDataId, Score = 5 });
        await player.LogIn();
        // The 50 from before already had goal 3, so even a better score of 55 gets only goal 2
        // this week.
        Assert.Equal(2, await End(55));
        Assert.Equal("NO_FREE_PLAY", await player.Refused("/eventgame/start", new { game.UserEventGameId }));
        Assert.Equal("NO_TICKET", await player.Refused("/eventgame/start", new { game.UserEventGameId, useTicketType = 4 }));
        // Nothing is heard of either game, so the second start has to pass just as the first did.
        for (var attempt = 0; attempt < 2; attempt++)
        {
            await player.Post<StartEventGameResponse>("/eventgame/start", new { game.UserEventGameId, useTicketType = 2 });
            await player.LogIn();
        }

        // Each free play of the three games has an ad.
        var ads = (await player.Get<UserAdsResponse>("/user/ads")).Ads!;
        // Three games with two free plays each make 6.
        Assert.Equal(6, ads.First(static ad => ad.AdsBaseDataId == 13).RemainCount);

        // A game that runs over the end of the week is paid all the same.
        _stand.Try("{\"ClockShift\":\"7.00:00:00\"}");
        game = (await player.Get<UpdateHomeResponse>("/home/update")).EventGames![0];
        await player.Post<StartEventGameResponse>("/eventgame/start", new { game.UserEventGameId });
        // A week after the start the game is ended, and goal 3 pays again because the payment of
        // the first week no longer counts.
        _stand.Try("{\"ClockShift\":\"14.00:00:00\"}");
        Assert.Equal(3, await End(50));

        async Task<int> End(int score)
        {
            var end = await player.Post<EndEventGameResponse>("/eventgame/end", new { game.UserEventGameId, Score = score });
            return end.Result!.GoalPrizeNo;
        }
    }

    /// <summary>What an answer tells must be what there is afterwards.</summary>
    private static async Task CheckTotals(Player player, GachaRewardEntry[] gains, CardItemDto[]? cards, UserDto user)
    {
        var info = await player.Get<UserMyInfoResponse>("/user/myinfo");
        Assert.Equal((info.freeCash, info.gameMoney), (user.freeCash, user.gameMoney));
        // Gains of one kind must be merged into one entry, even when several chests were opened.
        Assert.Equal(gains.Length, gains.DistinctBy(static entry => (entry.ItemType, entry.BaseDataId)).Count());
        var owned = (await player.Get<UserCardResult>("/user/cards")).cards!;
        // The experience told for a card is its total after the gain, not the gain itself.
        Assert.All(cards!, card => Assert.Equal(card.exp, owned.Single(item => item.cardItemId == card.cardItemId).exp));
        // Entries of type 3 are cards, with the card's index as BaseDataId. Both lists are sorted,
        // so only the cards count and not their order.
        var gained = gains.Where(static entry => entry.ItemType == 3).Select(static entry => entry.BaseDataId);
        Assert.Equal(gained.Order(), cards!.Select(static card => card.CardDataIndex).Order());
    }
}
