/*
 * Starts a match for one player and sends him its description, encrypted. Start finds or makes the
 * room, checks the seats, then opens the room, takes the fee, stores the room and describes both
 * teams. Opening happens once for a room and paying once for a seat, so the second player joins
 * the same match and a repeated request for the same room charges nobody twice. The room's number
 * is noted on the account, where startInGame looks for it.
 */
namespace LateInnings.Services;

/// <summary>The beginning of a match: who plays whom, with which cards, on which side.</summary>
internal static class BattleStarts
{
    public static void Map(Routes routes)
    {
        routes.Post<BattleStartRequest>("/battle/start", Start);
        routes.Post("/battle/startInGame", static visit =>
        {
            Visit.Expect(visit.Records.Rooms.Find(visit.Account.Search.Room), "NO_BATTLE");
            return new BattleStartInGameResponse();
        });
    }

    private static EncryptedResponse Start(Visit visit, BattleStartRequest request)
    {
        // Without a name it is the match against the bot of the last search.
        var room = request.roomName == 0
            ? Rooms.Make(visit, isForBot: true)
            : Visit.Expect(visit.Records.Rooms.Find(request.roomName), "ROOM_NOT_FOUND");
        if (room.Name < 0 && room.Seats.Count == 0)
        {
            Rooms.Sit(visit, room, request.stadiumDataId, null);
        }

        var seat = Visit.Expect(room.SeatOf(visit.Account.Id), "ALL_PLAYER_JOIN_REQUIRED");
        // A bot's room needs only the player's own seat; between players both must be there before
        // anything is opened or paid.
        Visit.Expect(room.Name < 0 || room.OpponentOf(seat.Account) is not null, "ALL_PLAYER_JOIN_REQUIRED");
        Open(visit, room);
        Pay(visit, room, seat);
        Rooms.Keep(visit, room);
        visit.Account.Search.Room = room.Name;
        // The key is the account's token backwards, so the game needs the same token to read the
        // answer. The characters are a copy, and reversing them leaves the token itself as it is.
        var phrase = visit.Account.Token.ToCharArray();
        Array.Reverse(phrase);
        var battle = new SmallNames(Describe(visit, room)).Write();
        return new EncryptedResponse { P = CipherHelper.AESEncrypt128(battle, new string(phrase)) };
    }

    private static void Open(Visit visit, Room room)
    {
        if (room.StartedAt is not null)
        {
            return;
        }

        room.StartedAt = visit.Now;
        if (room.Name < 0)
        {
            Visit.Expect(visit.Account.Search.Opponent > 0, "NO_SEARCH");
            // The bot is the one that the last search stored. Meet puts him on the list that later
            // searches leave out.
            room.Bot = visit.Account.Search.Opponent;
            visit.Account.Search.Meet(room.Bot);
        }

        if (room.Stadium == Arena.Stadium)
        {
            // The choice is among the open stadiums of the player who opens the room. A seat with
            // null excludes none; otherwise its entry must exist and be 1: with 4 open and [1, 0,
            // 1], only 1 and 3 remain. If none remains, it is 1.
            var grounds = Enumerable.Range(1, visit.Account.Progress.Stadium).Where(ground => room.Seats.TrueForAll(seat =>
                seat.Grounds is not { } known || (ground <= known.Length && known[ground - 1] == 1))).ToArray();
            room.Ground = grounds.Length > 0 ? grounds[Random.Shared.Next(grounds.Length)] : 1;
        }
    }

    /// <summary>Nobody is turned away for money: who has less than the fee gives what he has.</summary>
    private static void Pay(Visit visit, Room room, Seat seat)
    {
        if (seat.HasPaid)
        {
            return;
        }

        seat.HasPaid = true;
        if (room.Stadium == Arena.Stadium)
        {
            Arena.UsePlay(visit);
            return;
        }

        var fee = visit.Rows.LoadStadiumBaseData(room.Stadium)?.EntryFee ?? 0;
        new Grant(visit).Pay(Currency.Coins, Math.Min(fee, visit.Account.Purse.AllCoins));
    }

    private static StartBattleResult Describe(Visit visit, Room room)
    {
        var account = visit.Account;
        var opponent = DescribeOpponent(visit, room);
        return new StartBattleResult
        {
            user = Wallet.Describe(account),
            missionItems = [],
            StadiumIdForSurvival = room.Ground > 0 ? room.Ground : room.Stadium,
            IsHomeTeam = room.IsHome(account.Id),
            battlePlayer = BattleProfiles.Of(account, visit.Desk),
            battleOpponent = opponent,
            UserTrophyCount = account.Progress.Trophies,
            IsSettingBotDeck = true,
            MatchingDeckPower = opponent.battleDeck!.DeckPower,
            MatchingBotLevel = room.Bot > 0 ? Bots.LevelAt(room.Stadium) : 0,
            pvEMatchingRule = room.Bot > 0 ? new PvEMatchingRule { Idx = room.Stadium, StadiumIdx = room.Stadium } : null,
            statusValueData = visit.Tables.Curves,
            TotalBattlecount = account.Progress.Battles,
        };
    }

    private static BattleUserDto DescribeOpponent(Visit visit, Room room)
    {
        if (visit.Desk.People.Find(room.Bot) is { } person)
        {
            // An arena bot's cards reach as far as the player's own progress, elsewhere as far as
            // the room's stadium.
            var stadium = room.Stadium == Arena.Stadium ? visit.Account.Progress.Stadium : room.Stadium;
            return BattleProfiles.Of(person, visit.Desk, stadium);
        }

        var opponent = visit.Records.Accounts.Find(room.OpponentOf(visit.Account.Id)?.Account ?? 0);
        return BattleProfiles.Of(Visit.Expect(opponent, "ALL_PLAYER_JOIN_REQUIRED"), visit.Desk);
    }
}
