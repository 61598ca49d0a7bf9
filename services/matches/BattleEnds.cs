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
        var progress = visit.Account.Progress;
        var isBetweenPeople = room.Name > 0 && room.Stadium != Arena.Stadium;
        return new EndBattleResult
        {
            user = Wallet.Describe(visit.Account),
            UserStatus = progress.StatusOn(visit.Now),
            UserTrophyCount = progress.Trophies,
            UserSeasonPass = visit.Desk.Seasons.Describe(visit.Account, visit.Now),
            ChestSlot = MatchChests.Describe(visit),
            ChestItem = FindChest(visit, result),
            IsPlayerStadiumUnlocked = result.OpenedStadium,
            IsTodayFirstVictory = result.IsFirstVictoryOfDay,
            IsUserFirstVictory = result.IsFirstVictory,
            BattleRoomPlayerEntry = Describe(visit, room, result),
            PlayerChanges = Describe(result),
            OpponentChanges = new BattleResultChangesDto { trophy = result.OpponentTrophies, coin = result.OpponentCoins },
            PlayerTrophyCount = progress.Trophies,
            PlayerCanRequestRematch = isBetweenPeople,
            OpponentCanRequestRematch = isBetweenPeople,
            OpponentUserId = room.Bot > 0 ? room.Bot : room.OpponentOf(visit.Account.Id)?.Account ?? 0,
            BattleStartTime = WireTime.Text(room.StartedAt),
            UltimateArenaBaseData = room.Stadium == Arena.Stadium ? visit.Rows.LoadUltimateArenaBaseData() : null,
        };
    }

    private static EndBattleRecoveryResponse Recover(Visit visit, BattleEndRequest report)
    {
        var (room, result) = Settle(visit, report);
        var opponent = visit.Desk.People.Find(room.Bot)?.Profile
            ?? visit.Records.Accounts.Find(room.OpponentOf(visit.Account.Id)?.Account ?? 0)?.Profile;
        return new EndBattleRecoveryResponse
        {
            result = new EndBattleRecoveryResult
            {
                user = Wallet.Describe(visit.Account),
                UserStatus = visit.Account.Progress.StatusOn(visit.Now),
                UserTrophyCount = visit.Account.Progress.Trophies,
                UserSeasonPass = visit.Desk.Seasons.Describe(visit.Account, visit.Now),
                ChestSlot = MatchChests.Describe(visit),
                ChestItem = FindChest(visit, result),
                IsPlayerStadiumUnlocked = result.OpenedStadium,
                IsTodayFirstVictory = result.IsFirstVictoryOfDay,
                BattleRoomPlayerEntry = Describe(visit, room, result),
                PlayerChanges = Describe(result),
                PlayerTrophyCount = visit.Account.Progress.Trophies,
                BattleStartTime = WireTime.Text(room.StartedAt),
                OpponentNickname = opponent?.Nickname ?? "",
            },
        };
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
        var isDrawn = report.Invalid || (report.BattleResultType == Draw && !report.IsRetired);
        if (room.Stadium == Arena.Stadium)
        {
            Arena.Count(visit, result.IsWon, isDrawn);
        }
        else
        {
            Count(visit, room, report, result, isDrawn);
        }

        if (result.IsWon && visit.Account.Membership.Clan > 0)
        {
            result.Tokens = visit.Rows.LoadStadiumBaseData(room.Stadium)?.WinGainClanToken ?? 0;
            ClanOffice.AddTokens(visit, result.Tokens);
        }

        visit.Account.Team.RestStarter();
        return result;
    }

    private static void Count(Visit visit, Room room, BattleEndRequest report, Settlement result, bool isDrawn)
    {
        var (progress, row) = (visit.Account.Progress, Visit.Expect(visit.Rows.LoadStadiumBaseData(room.Stadium), "NO_STADIUM"));
        progress.Battles++;
        progress.PlayedAt = visit.Now;
        progress.Add(report.BattleProfile ?? new BattleProfileDto());
        if (isDrawn)
        {
            return;
        }

        (result.IsFirstVictory, result.IsFirstVictoryOfDay) = progress.Count(result.IsWon, visit.Now);
        if (result.IsWon)
        {
            // A stadium's trophies end where the next one opens. A clan adds what its league is worth.
            var clan = visit.Desk.Clans.FindOf(visit.Account);
            var league = clan is null ? null : visit.Rows.LoadClanLeagueBaseData(clan.League);
            result.Trophies = progress.Trophies < row.UnlockTrophy ? row.WinGainTrophy + (league?.TrophyBonus ?? 0) : 0;
            result.Coins = row.WinGainCoin * (100 + (league?.CoinBonus ?? 0)) / 100;
            result.OpponentTrophies = -row.LoseLostTrophy;
            new Grant(visit).Give(GameDefine.GachaRewardEntryItemType.Coin, 0, (int)result.Coins);
            result.Chest = MatchChests.Drop(visit, room.Stadium)?.Id ?? 0;
        }
        else
        {
            var floor = TrophyRoad.Threshold(visit.Rows, progress.Stadium);
            result.Trophies = -Math.Clamp(progress.Trophies - floor, 0, row.LoseLostTrophy);
            (result.OpponentTrophies, result.OpponentCoins) = (row.WinGainTrophy, row.WinGainCoin);
        }

        result.OpenedStadium = progress.AddTrophies(result.Trophies, visit.Rows);
    }
}
