/*
 * Settles finished matches and tells each player what the match brought him. Both routes take the
 * same steps: find the room and the player's seat, check the report, book its results on the
 * account, store the settlement on the seat and build the answer from it. The stored settlement
 * makes a report count once: a repeated one, by either route, gets the same results and books
 * nothing again. A player's report settles only his own side; what the answer says of the opponent
 * is looked up or reckoned, not booked.
 */
using System.Security.Cryptography;

namespace LateInnings.Services;

/// <summary>The end of a match, told at once or, when the game had died, at its next start.</summary>
internal static class BattleEnds
{
    private const int Win = 1, Draw = 2;

    public static void Map(Routes routes)
    {
        routes.Post<BattleEndRequest>("/battle/end", End);
        routes.Post<BattleEndRequest>("/battle/recover", Recover);
    }

    private static EndBattleResult End(Visit visit, BattleEndRequest report)
    {
        var (room, result) = Settle(visit, report);
        var isBetweenPeople = room.Name > 0 && room.Stadium != Arena.Stadium;
        return Tell(visit, room, result, new EndBattleResult
        {
            IsUserFirstVictory = result.IsFirstVictory,
            OpponentChanges = new BattleResultChangesDto
            {
                trophy = result.OpponentTrophies,
                coin = result.OpponentCoins,
                seasonClanToken = result.OpponentTokens,
            },
            PlayerCanRequestRematch = isBetweenPeople,
            OpponentCanRequestRematch = isBetweenPeople,
            OpponentUserId = OpponentOf(visit, room),
            UltimateArenaBaseData = room.Stadium == Arena.Stadium ? visit.Rows.LoadUltimateArenaBaseData() : null,
        });
    }

    private static EndBattleRecoveryResponse Recover(Visit visit, BattleEndRequest report)
    {
        var (room, result) = Settle(visit, report);
        var answer = new EndBattleRecoveryResult
        {
            OpponentNickname = visit.Desk.Find(OpponentOf(visit, room))?.Profile.Nickname ?? "",
        };
        return new EndBattleRecoveryResponse { result = Tell(visit, room, result, answer) };
    }

    private static long OpponentOf(Visit visit, Room room) =>
        room.Bot > 0 ? room.Bot : room.OpponentOf(visit.Account.Id)?.Account ?? 0;

    /// <summary>
    /// Fills what both answers share. The changes come from the stored settlement, but wallet,
    /// trophies and chests are read from the account as it is now, so a repeated report can show
    /// later balances beside the old changes.
    /// </summary>
    private static T Tell<T>(Visit visit, Room room, Settlement result, T outcome)
        where T : BattleOutcome
    {
        var progress = visit.Account.Progress;
        outcome.user = Wallet.Describe(visit.Account);
        outcome.UserStatus = progress.StatusOn(visit.Now);
        outcome.UserTrophyCount = outcome.PlayerTrophyCount = progress.Trophies;
        outcome.UserSeasonPass = visit.Desk.Seasons.Describe(visit.Account, visit.Now);
        outcome.ChestSlot = MatchChests.Describe(visit);
        outcome.ChestItem = FindChest(visit, result);
        outcome.IsPlayerStadiumUnlocked = result.OpenedStadium;
        outcome.IsTodayFirstVictory = result.IsFirstVictoryOfDay;
        outcome.BattleRoomPlayerEntry = Describe(visit, room, result);
        outcome.PlayerChanges = Describe(result);
        outcome.BattleStartTime = WireTime.Text(room.StartedAt);
        return outcome;
    }

    private static BattleResultChangesDto Describe(Settlement result) =>
        new() { trophy = result.Trophies, coin = result.Coins, seasonClanToken = result.Tokens };

    private static ChestItemDto? FindChest(Visit visit, Settlement result) =>
        visit.Account.Chests.All.FirstOrDefault(chest => chest.Id == result.Chest)?.Describe(visit.Rows, visit.Now);

    private static BattleRoomDto Describe(Visit visit, Room room, Settlement result) => new()
    {
        Stadium = room.Stadium,
        IsWinner = result.IsWon,
        IsInvalid = result.IsInvalid,
        IsRetired = result.IsRetired,
        IsHomeTeam = room.IsHome(visit.Account.Id),
        StartingBattingOrder = 1,
        PitcherRotation = visit.Account.Team.Rotation,
        BattleStatium = room.Ground > 0 ? room.Ground : room.Stadium,
    };

    /// <summary>
    /// A match that nobody started is refused like an unknown one. The report is checked before any
    /// booking, so a damaged one books nothing and leaves the seat open for another.
    /// </summary>
    private static (Room Room, Settlement Result) Settle(Visit visit, BattleEndRequest report)
    {
        var room = Visit.Expect(Rooms.Find(visit, report.RoomName), "NO_BATTLE");
        var seat = Visit.Expect(room.StartedAt is null ? null : room.SeatOf(visit.Account.Id), "NO_BATTLE");
        if (seat.Settlement is null)
        {
            Visit.Expect(IsWhole(report, visit.Account.Id), "DAMAGED_REPORT");
            seat.Settlement = Settle(visit, room, report);
            Rooms.Keep(visit, room);
        }

        return (room, seat.Settlement);
    }

    /// <summary>The report carries itself once more, under the player's number. That shows damage, not honesty.</summary>
    private static bool IsWhole(BattleEndRequest report, long account)
    {
        try
        {
            var copy = JsonHelper.DeserializeObject<BattleEndRequest>(
                CipherHelper.AESDecrypt128(report.Data, Rooms.Text(account)));
            // The copy can't contain itself, so the field that carried it is emptied before both
            // are compared as JSON. The report stays changed, and a second check of the same
            // object would have no copy left to read.
            report.Data = "";
            return JsonHelper.SerializeObject(copy) == JsonHelper.SerializeObject(report);
        }
        catch (Exception error) when (error is FormatException or CryptographicException or Newtonsoft.Json.JsonException)
        {
            return false;
        }
    }

    private static Settlement Settle(Visit visit, Room room, BattleEndRequest report)
    {
        var result = new Settlement
        {
            At = visit.Now,
            IsInvalid = report.Invalid,
            IsRetired = report.IsRetired,
            IsWon = report is { BattleResultType: Win, Invalid: false, IsRetired: false },
        };
        // An invalid match counts as drawn whatever else it says. Otherwise whoever retired loses:
        // a draw with IsRetired set makes IsWon and isDrawn both false, which is a defeat.
        var isDrawn = report.Invalid || (report.BattleResultType == Draw && !report.IsRetired);
        visit.Account.Progress.Add(report.BattleProfile ?? new BattleProfileDto());
        if (room.Stadium == Arena.Stadium)
        {
            Arena.Count(visit, result.IsWon, isDrawn);
            // Arena matches don't pass through Count below. For a draw the condition stops at
            // isDrawn, so CountToday isn't called and the day's counts stay as they are.
            result.IsFirstVictoryOfDay = !isDrawn && visit.Account.Progress.CountToday(result.IsWon, visit.Now);
        }
        else
        {
            Count(visit, room, result, isDrawn);
        }

        if (result.IsWon && visit.Account.Membership.Clan > 0)
        {
            result.Tokens = visit.Rows.LoadStadiumBaseData(room.Stadium)?.WinGainClanToken ?? 0;
            ClanOffice.AddTokens(visit, result.Tokens);
        }

        visit.Account.Team.RestStarter();
        return result;
    }

    /// <summary>
    /// Draws and invalid matches raise the number of battles and the time of play, then leave
    /// without trophies, coins or chest. Reckon must see the trophies from before the match, so
    /// AddTrophies comes last.
    /// </summary>
    private static void Count(Visit visit, Room room, Settlement result, bool isDrawn)
    {
        var (progress, row) = (visit.Account.Progress, Visit.Expect(visit.Rows.LoadStadiumBaseData(room.Stadium), "NO_STADIUM"));
        progress.Battles++;
        progress.PlayedAt = visit.Now;
        if (isDrawn)
        {
            return;
        }

        (result.IsFirstVictory, result.IsFirstVictoryOfDay) = progress.Count(result.IsWon, visit.Now);
        (result.Trophies, result.Coins) = Reckon(visit, visit.Account, row, result.IsWon);
        if (result.IsWon)
        {
            new Grant(visit).Give(GameDefine.GachaRewardEntryItemType.Coin, 0, (int)result.Coins);
            result.Chest = MatchChests.Drop(visit, room.Stadium)?.Id ?? 0;
        }

        (result.OpponentTrophies, result.OpponentCoins, result.OpponentTokens) = ReckonOpponent(visit, room, row, !result.IsWon);
        result.OpenedStadium = progress.AddTrophies(result.Trophies, visit.Rows);
    }

    /// <summary>A stadium's trophies end where the next one opens. A clan adds what its league is worth.</summary>
    private static (int Trophies, long Coins) Reckon(Visit visit, Account account, StadiumBaseData row, bool isWon)
    {
        var progress = account.Progress;
        if (!isWon)
        {
            // The floor belongs to the highest stadium he has opened, not to the one he played in.
            // With a floor of 300, 310 trophies and a loss of 20, the clamp gives 10 and he falls
            // to 300; at 300 he loses nothing.
            var floor = TrophyRoad.Threshold(visit.Rows, progress.Stadium);
            return (-Math.Clamp(progress.Trophies - floor, 0, row.LoseLostTrophy), 0);
        }

        var league = visit.Desk.Clans.FindOf(account) is { } clan ? visit.Rows.LoadClanLeagueBaseData(clan.League) : null;
        // Trophies are compared before the gain, so a victory may lead past UnlockTrophy: with 600
        // there, 590 and a gain of 30 make 620, and from 600 on the gain is 0. Coins are
        // multiplied before the whole-number division: 150 with a bonus of 10 gives 150 * 110 /
        // 100 = 165.
        return (
            progress.Trophies < row.UnlockTrophy ? row.WinGainTrophy + (league?.TrophyBonus ?? 0) : 0,
            row.WinGainCoin * (100 + (league?.CoinBonus ?? 0)) / 100);
    }

    /// <summary>What a person has got, or will get when he reports. A bot gets what the stadium promises.</summary>
    private static (int Trophies, long Coins, int Tokens) ReckonOpponent(Visit visit, Room room, StadiumBaseData row, bool isWon)
    {
        var seat = room.OpponentOf(visit.Account.Id);
        if (seat?.Settlement is { } settled)
        {
            return (settled.Trophies, settled.Coins, settled.Tokens);
        }

        // For a bot, or an account that can't be found, the stadium's plain numbers stand, without
        // floor, ceiling or league bonus.
        if (seat is null || visit.Records.Accounts.Find(seat.Account) is not { } person)
        {
            return isWon ? (row.WinGainTrophy, row.WinGainCoin, 0) : (-row.LoseLostTrophy, 0, 0);
        }

        // Only a forecast: nothing is booked on the opponent, and his trophies or clan may change
        // before he reports.
        var (trophies, coins) = Reckon(visit, person, row, isWon);
        return (trophies, coins, isWon && person.Membership.Clan > 0 ? row.WinGainClanToken : 0);
    }
}
