/*
 * Exercises matches as a client lives through them: against bots, between two players in a room,
 * as a rematch and between friends with a code. Player logs in under a name and posts to the
 * game's endpoints, where Post and Get give back the answer and Refused the error code. The usual
 * path is to get a room, start the battle and report its end, and each step needs the one before.
 * The stand is shared by the tests of the class, so a test that changes settings or the clock with
 * stand.Try ends with stand.Try(null).
 */
namespace LateInnings.Tests;

public sealed class MatchTests(ServicesStand stand) : IClassFixture<ServicesStand>
{
    /// <summary>
    /// Four wins at the first stadium bring 30 trophies each, and the fourth, at 4 * 30 = 120, is
    /// the one that opens the second stadium.
    /// </summary>
    [Fact]
    public async Task Matches_against_bots_bring_trophies_coins_chests_and_at_last_a_stadium()
    {
        var player = await Player.Enter(stand, "striker");
        for (var match = 1; match <= 4; match++)
        {
            var (room, battle) = await player.StartMatch(stadium: 1);
            // A room against a bot has a negative number.
            Assert.True(long.Parse(room) < 0);
            Assert.Equal(12, battle.battlePlayer!.battleDeck!.cards!.Length);
            Assert.Equal(12, battle.battleOpponent!.battleDeck!.cards!.Length);
            Assert.NotEmpty(battle.statusValueData!.statusValueContact);
            await player.Post<BattleStartInGameResponse>("/battle/startInGame");

            var end = await player.EndMatch<EndBattleResult>("/battle/end", room, won: true);
            Assert.Equal((30, 150, match * 30), (end.PlayerChanges!.trophy, end.PlayerChanges.coin, end.UserTrophyCount));
            Assert.Equal(match == 1, end.IsTodayFirstVictory);
            Assert.Equal(match == 4, end.IsPlayerStadiumUnlocked);
            // No chest is opened here, so each win adds one until four lie in the slots.
            Assert.Equal(match, end.ChestSlot!.chestItems!.Length);
            // The turn to pitch moves on with each match and wraps after the fourth: 2, 3, 4, 1.
            Assert.Equal((match % 4) + 1, end.user!.pitcherRoatioin);

            // Recovering a match that has ended must repeat its result and not pay again, so money
            // and trophies stay as the first answer told them.
            var again = (await player.EndMatch<EndBattleRecoveryResponse>("/battle/recover", room, won: true)).result!;
            Assert.Equal((end.user.gameMoney, end.UserTrophyCount), (again.user!.gameMoney, again.UserTrophyCount));
        }

        // The 120 trophies are well past the mark of 20, so the first request is paid and only the
        // repetition is refused.
        await player.Post<TakeUserTrophyRoadRewardResponse>("/user/takeUserTrophyRoadReward", new { Trophy = 20 });
        Assert.Equal("ALREADY_TAKEN", await player.Refused("/user/takeUserTrophyRoadReward", new { Trophy = 20 }));
        // The second stadium is open at 120 trophies, the lowest count that opens it, so the loss
        // takes nothing away.
        var (lost, _) = await player.StartMatch(stadium: 2);
        Assert.Equal(0, (await player.EndMatch<EndBattleResult>("/battle/end", lost, won: false)).PlayerChanges!.trophy);
        Assert.Equal("STADIUM_CLOSED", await player.Refused("/matchmaking/request", new { StadiumDataId = 3 }));
        // A room this player never started can't be ended.
        Assert.Equal("NO_BATTLE", await player.Refused("/battle/end", new { RoomName = "77" }));
    }

    /// <summary>
    /// Catches the log lines in a list while a client sends an escape sequence, a line break and
    /// 5000 more characters.
    /// </summary>
    [Fact]
    public async Task What_a_player_sends_does_nothing_to_the_terminal_that_shows_it()
    {
        var player = await Player.Enter(stand, "talker");
        var (writer, lines) = (Log.Writer, new List<string>());
        Log.Writer = lines.Add;
        var text = "\u001b[2J\nerror: the disk is full" + new string('!', 5000);
        await player.Post<object>("/battle/record", new { Message = text });
        await player.Refused("/battle/ballItem", new { BaseDataId = text });
        // Put back before the assertions, so that one that fails doesn't leave the log writing
        // into this list.
        Log.Writer = writer;
        Assert.Equal(2, lines.Count);
        // Escape and line break are both control characters, so neither may reach a line, and the
        // length has to be cut below 400. The last argument shows the offending line when the
        // check fails.
        Assert.All(lines, static line => Assert.True(line.Length < 400 && !line.Any(char.IsControl), line));
    }

    /// <summary>
    /// The rested starter may return to the turn he just had, which comes round last, but not to
    /// one of the turns before it.
    /// </summary>
    [Fact]
    public async Task A_starter_who_was_replaced_comes_back_only_for_a_turn_after_his_rest()
    {
        // Set before the player enters, because the spare pitcher is part of what a newcomer gets,
        // and taken back at once after it.
        stand.Try("""{"Newcomers": {"Cards": {"32": 1}}}""");
        var player = await Player.Enter(stand, "manager");
        stand.Try(null);
        // One match uses up the first turn, so that its starter has to rest.
        await player.EndMatch<EndBattleResult>("/battle/end", (await player.StartMatch(stadium: 1)).Room, won: true);
        var deck = await player.Get<UserDeckResult>("/user/deck");
        // Integer division keeps the position codes 1200 to 1299, the pitching turns; sorted, the
        // first is the one that has just been played.
        var turns = deck.deckItems!.Where(static slot => slot.positionCode / 100 == 12).OrderBy(static slot => slot.positionCode)
            .ToArray();
        var (starter, spare) = (turns[0].cardItemId, deck.cardItems!.Single(static card => card.CardDataIndex == 32).cardItemId);

        // The starter must be out of the deck first, since the refusals below are about his rest
        // and not about a card in two places.
        await player.Post<DeckEquipCardResult>("/deck/equipCard", Equip(spare, turns[0]));
        foreach (var turn in turns[1..])
        {
            Assert.Equal("RESTING", await player.Refused("/deck/equipCard", Equip(starter, turn)));
        }

        var back = await player.Post<DeckEquipCardResult>("/deck/equipCard", Equip(starter, turns[0]));
        // The starter takes his old slot again, so the card pushed out has to be the spare.
        Assert.Equal(spare, back.ejectedCardItemId);

        static DeckEquipCardRequest Equip(long card, DeckItemDto turn) =>
            new() { cardItemIdToEquip = card, targetDeckItemId = turn.deckItemId };
    }

    /// <summary>
    /// Both stand at exactly 120 trophies, where a loss costs nothing, so the winner must be told 0
    /// for his opponent and not the usual loss.
    /// </summary>
    [Fact]
    public async Task Each_of_two_players_is_told_what_the_other_really_gets()
    {
        Player[] players = [await Player.Enter(stand, "winner"), await Player.Enter(stand, "loser")];
        var room = (await players[0].Post<BattleGenerateRoomNameResult>("/battle/generateRoomName")).roomName;
        foreach (var player in players)
        {
            // Just enough for the second stadium, so that a loss there costs nothing.
            for (var wins = 0; wins < 4; wins++)
            {
                await player.EndMatch<EndBattleResult>("/battle/end", (await player.StartMatch(stadium: 1)).Item1, won: true);
            }

            // Both have to be in the room before either starts the battle.
            await player.Post<BattleRegisterRoomResponse>("/battle/registerRoom", new { RoomName = room, Stadium = 2 });
        }

        await players[0].StartBattle(room, 2);
        await players[1].StartBattle(room, 2);
        // The winner reports first, so his answer has to reckon the loser's change before the
        // loser has reported anything.
        var won = await players[0].EndMatch<EndBattleResult>("/battle/end", room, won: true);
        var lost = await players[1].EndMatch<EndBattleResult>("/battle/end", room, won: false);
        Assert.Equal((0, 0), (won.OpponentChanges!.trophy, lost.PlayerChanges!.trophy));
        // The loser must be told the very changes the winner got, compared value by value.
        Assert.Equivalent(won.PlayerChanges, lost.OpponentChanges);
    }

    /// <summary>
    /// Follows one room from its first player to the rematch, with a third player who tries to get
    /// in at both ends.
    /// </summary>
    [Fact]
    public async Task Two_players_see_the_same_match_from_both_sides()
    {
        var (home, guest) = (await Player.Enter(stand, "home"), await Player.Enter(stand, "guest"));
        var room = (await home.Post<BattleGenerateRoomNameResult>("/battle/generateRoomName")).roomName;
        var request = new { RoomName = room, Stadium = 1 };
        await home.Post<BattleRegisterRoomResponse>("/battle/registerRoom", request);
        var start = new { stadiumDataId = 1, roomName = long.Parse(room) };
        // With only the home player registered the battle can't start yet.
        Assert.Equal("ALL_PLAYER_JOIN_REQUIRED", await home.Refused("/battle/start", start));
        await guest.Post<BattleRegisterRoomResponse>("/battle/registerRoom", request);
        // Two players fill a room, so the third is turned away.
        Assert.Equal("ALREADY_JOINED_ROOM", await (await Player.Enter(stand, "third")).Refused("/battle/registerRoom", request));

        var (one, other) = (await home.StartBattle(room, 1), await guest.StartBattle(room, 1));
        // The answers mirror each other: one side is home, and each one's player is the other's
        // opponent.
        Assert.NotEqual(one.IsHomeTeam, other.IsHomeTeam);
        Assert.Equal(one.battlePlayer!.userId, other.battleOpponent!.userId);
        Assert.Equal(one.battleOpponent!.userId, other.battlePlayer!.userId);
        Assert.True((await home.EndMatch<EndBattleResult>("/battle/end", room, won: true)).PlayerCanRequestRematch);
        // The guest is new and has no trophies to lose, so his count stays at 0.
        Assert.Equal(0, (await guest.EndMatch<EndBattleResult>("/battle/end", room, won: false)).UserTrophyCount);

        // Each id is read from its owner's own view of the battle.
        var (winner, loser) = (one.battlePlayer.userId, other.battlePlayer.userId);
        // Whoever registers the rematch becomes its owner. The other looks it up and replies by
        // the owner's user id, and an opinion of 1 means yes.
        await guest.Post<RematchRegisterResponse>("/rematch/register", new { Accept = true });
        Assert.Equal(1, (await home.Get<RematchOpponentStateResponse>($"/rematch/{loser}/getOpponentState")).State!.OwnerOpinion);
        await home.Post<RematchReplyResponse>("/rematch/reply", new { OwnerUserId = loser, Accept = true });
        var agreed = (await guest.Get<RematchStateResponse>("/rematch/getState")).State!;
        Assert.Equal((1, 1), (agreed.OwnerOpinion, agreed.OpponentOpinion));
        // The agreed rematch has a room of its own, which lets in only the two who agreed.
        await guest.Post<BattleRegisterRoomResponse>("/battle/registerRoom", new { RoomName = agreed.RoomId, Stadium = 1 });
        var third = await Player.Enter(stand, "gatecrasher");
        Assert.Equal("NOT_INVITED", await third.Refused("/battle/registerRoom", new { RoomName = agreed.RoomId, Stadium = 1 }));
        Assert.NotEqual(winner, loser);

        // When the other hasn't been seen for long he can't be asked any more, but one can leave.
        stand.Try("{\"ClockShift\":\"00:02:00\"}");
        Assert.Equal("TOO_LATE", await guest.Refused("/rematch/register", new { Accept = true }));
        await guest.Post<RematchRegisterResponse>("/rematch/register", new { Accept = false });
        // This question shows that the home player is there again, by the shifted clock, and so
        // the guest's next request is taken.
        await home.Get<RematchOpponentStateResponse>($"/rematch/{loser}/getOpponentState");
        await guest.Post<RematchRegisterResponse>("/rematch/register", new { Accept = true });
        stand.Try(null);
    }

    /// <summary>
    /// Takes an invitation through joining, declining, silence, acceptance and the start of the
    /// battle.
    /// </summary>
    [Fact]
    public async Task Friends_meet_by_a_code()
    {
        var (host, guest) = (await Player.Enter(stand, "host"), await Player.Enter(stand, "friend"));
        var code = "/pwf/inviteCode/" + (await host.Post<FriendMatchingCreateRoomResponse>(
            "/pwf/inviteCode/issue", new { StadiumDataId = 1 })).result!.inviteCode;
        Assert.Equal("NO_INVITATION", await guest.Refused("/pwf/inviteCode/AAAAAA/join"));
        // Only the last six characters, the code itself, are put in lower case: typing it that way
        // must work too.
        await guest.Post<FriendMatchingTryJoinResponse>(code.Replace(code[^6..], code[^6..].ToLowerInvariant()) + "/join");
        await host.Post<FriendMatchingDeclineRoomResponse>(code + "/decline");
        // Declining frees the code for the next guest instead of ending it.
        Assert.Equal("CREATED", (await guest.Get<FriendMatchingWaitingJoinResponse>(code)).result!.inviteCodeInfo!.state);

        // A guest who doesn't ask any more has gone. He may come back, or makes room for another.
        var next = await Player.Enter(stand, "another friend");
        await guest.Post<FriendMatchingTryJoinResponse>(code + "/join");
        stand.Try("{\"ClockShift\":\"00:00:11\"}");
        Assert.Equal("NO_GUEST", await host.Refused(code + "/accept"));
        // Asking for the state counts as a sign of life, so the guest is back and the other friend
        // finds the place taken.
        Assert.Equal("JOINED", (await guest.Get<FriendMatchingWaitingJoinResponse>(code)).result!.inviteCodeInfo!.state);
        Assert.Equal("TAKEN", await next.Refused(code + "/join"));
        // Eleven seconds after the guest's last question, at 00:00:11, he counts as gone again and
        // his place is free.
        stand.Try("{\"ClockShift\":\"00:00:22\"}");
        await next.Post<FriendMatchingTryJoinResponse>(code + "/join");
        await host.Post<FriendMatchingDeclineRoomResponse>(code + "/decline");
        stand.Try(null);
        await guest.Post<FriendMatchingTryJoinResponse>(code + "/join");
        // Joining isn't enough to play; the host has to accept first.
        Assert.Equal("NOT_READY", await guest.Refused(code + "/play"));
        await host.Post<FriendMatchingAcceptRoomResponse>(code + "/accept");

        // The guest may come again; anybody else learns nothing.
        var third = await Player.Enter(stand, "latecomer");
        await guest.Post<FriendMatchingTryJoinResponse>(code + "/join");
        Assert.Equal("TAKEN", await third.Refused(code + "/join"));
        Assert.Equal("CREATED", (await third.Get<FriendMatchingWaitingJoinResponse>(code)).result!.inviteCodeInfo!.state);
        var (one, other) = (await Play(host), await Play(guest));
        // The guest never names a stadium, so his balance has to come from the 1 with which the
        // host issued the code.
        Assert.Equal(stand.Desk.Tables.BalanceAt(1).exitVelocityAdjust, other.inGameBalance!.exitVelocityAdjust);
        Assert.NotEqual(one.IsHomeTeam, other.IsHomeTeam);
        Assert.Equal(one.battlePlayer!.userId, other.battleOpponent!.userId);

        Task<StartFriendMatchingBattleResult> Play(Player player) => player.Post<StartFriendMatchingBattleResult>(code + "/play");
    }

    /// <summary>
    /// Each row is a report with an unknown or negative id, an empty entry or missing fields, and
    /// each must still be answered with status 200.
    /// </summary>
    [Theory]
    [InlineData("/mission/update", """{"missionUpdateitems":[{"missionItemId":4711,"addCount":-1}]}""")]
    [InlineData("/mission/update", """{"roomName":null,"FieldBonusUpdateItems":[{"fieldBonusBaseDataId":-1}]}""")]
    [InlineData("/mission/update", """{"missionUpdateitems":[null]}""")]
    [InlineData("/battle/consumeItem", "{}")]
    [InlineData("/battle/ballItem", """{"BaseDataId":-1}""")]
    [InlineData("/battle/record", """{"RoomId":-1}""")]
    [InlineData("/switch/push", """{"SwitchId":-1}""")]
    [InlineData("/user/GetKeyValue", "{}")]
    [InlineData("/user/saveKeyValue", """{"Value":null}""")]
    public async Task Nothing_that_a_match_tells_is_refused(string path, string body) =>
        Assert.Equal(200, await (await Player.Enter(stand, "talker")).StatusOf(path, JsonHelper.DeserializeObject<object>(body)));

    /// <summary>
    /// Input that is only odd is answered, broken JSON inside a field gives 400, and what is too
    /// long is refused by name.
    /// </summary>
    [Fact]
    public async Task Odd_and_overlong_requests_never_fail_the_server()
    {
        var player = await Player.Enter(stand, "prankster");
        Assert.Equal(200, await player.StatusOf("/auth/link", new { providerData = new object?[] { null } }));
        Assert.Equal(400, await player.StatusOf("/ads/startWatch", new { AdsBaseDataId = 1, Payload = "[1" }));
        Assert.Equal("TOO_LONG", await player.Refused("/auth/updatePushToken", new { PushToken = new string('x', 5000) }));

        // A chunked body announces no length, so the server can find out only while reading that
        // these 2.1 million characters are too many.
        using var flood = new HttpRequestMessage(HttpMethod.Post, stand.Services.Addresses.Game + "/auth/login")
        {
            Content = new StringContent($"{{\"Other\":\"{new string('x', 2_100_000)}\"}}"),
            Headers = { TransferEncodingChunked = true },
        };
        var answer = await ServicesStand.Client.SendAsync(flood);
        Assert.Contains("TOO_LONG", await answer.Content.ReadAsStringAsync());
    }

    /// <summary>
    /// A negative count adds 0 and a huge one at most 200, so the sums are 0 + 2 = 2 hits and 200 +
    /// 4 = 204 at bats.
    /// </summary>
    [Fact]
    public void A_career_takes_only_what_a_match_can_bring()
    {
        var career = new Services.Progress();
        career.Add(new BattleProfileDto { Hit = -500, Bat = int.MaxValue });
        career.Add(new BattleProfileDto { Hit = 2, Bat = 4 });
        Assert.Equal((2, 204), (career.Status.TotalHit, career.Status.TotalBat));
    }

    [Fact]
    public async Task Bots_that_play_by_records_have_a_pace_of_their_own()
    {
        // The 1500 trophies open the third stadium, which is closed to somebody with 120.
        stand.Try("""{"Bot": 3, "Newcomers": {"Battles": 7, "Trophies": 1500}}""");
        var player = await Player.Enter(stand, "impatient");
        // Asked ten times, because a speed drawn at random could be the fast one once by luck.
        for (var search = 0; search < 10; search++)
        {
            Assert.Equal((int)baseballplay.BotPitchSpeed.Fast, (await Meet(stadium: 1)).BotPitchSpeed);
        }

        Assert.Equal((int)baseballplay.BotPitch.UserPattern, (await Meet(stadium: 3)).BotPitch);
        stand.Try(null);

        async Task<PvEBotHabbit> Meet(int stadium) =>
            (await player.Post<MatchmakingRequestResponse>("/matchmaking/request", new { StadiumDataId = stadium }))
            .matchmakingInfoDto!.pvEBotHabbit!;
    }

    /// <summary>
    /// First a bat is used, then one player's saved habits come back as the bot that another player
    /// meets.
    /// </summary>
    [Fact]
    public async Task Bats_are_used_up_and_habits_become_bots()
    {
        var player = await Player.Enter(stand, "hitter");
        var bat = (await player.Get<UserDeckResult>("/user/deck")).batItems![0];
        Assert.Equal(bat.quantity - 1, (await Use(bat.batBaseDataId)).ConsumedItem!.quantity);
        // An unknown bat is answered without success and not refused.
        Assert.False((await Use(4711)).Success);

        var batting = new UserBattingPatternDto();
        // Has to run before the next line, which needs an entry at index 6.
        batting.collectInit();
        batting.powerbatting[6].count = 1000;
        await player.Post<object>("/userHabit/save", new { userPatternDto = new UserPatternDto { Batting = batting } });
        // Negative counts, an empty list and a choice out of range, saved on top of the good
        // habits.
        var nonsense = new
        {
            Batting = new { powerbatting = Enumerable.Repeat(new { count = -5000 }, 7), miss_vision = Array.Empty<int>() },
            Pitching = new { pitchList = new[] { new { selected = 9 } } },
        };
        await player.Post<object>("/userHabit/save", new { userPatternDto = nonsense });
        stand.Try("{\"Bot\":3}");
        var watcher = await Player.Enter(stand, "watcher");
        var search = await watcher.Post<MatchmakingRequestResponse>("/matchmaking/request", new { StadiumDataId = 1 });
        var pattern = search.matchmakingInfoDto!.userPatternDto!;
        // The -5000 must not count, or the 1000 saved before would have sunk far below zero, and
        // the empty list must not shorten the seven entries.
        Assert.Equal((1100, 7), (pattern.Batting!.powerbatting[6].count, pattern.Batting.miss_vision.Length));
        // The 9 that was sent may not reach another player's game, which gets only choices from 0
        // to 4.
        Assert.All(pattern.Pitching!.pitchList, static pitch => Assert.InRange(pitch.selected, 0, 4));
        stand.Try(null);

        async Task<BattleConsumeItemResult> Use(int row) =>
            (await player.Post<BattleConsumeItemResponse>("/battle/consumeItem", new { BaseDataId = row })).Result!;
    }
}
