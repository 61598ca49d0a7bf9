namespace LateInnings.Services;

/// <summary>
/// What one request gives to an account and takes from it. Holdings change here and nowhere else, and answers take the new
/// totals from here. A list that nothing was added to stays null: the game would play a scene for an empty one.
/// </summary>
public sealed class Grant(Visit visit)
{
    private readonly SortedDictionary<int, int> _cards = [];
    private readonly SortedDictionary<int, int> _bats = [];
    private readonly SortedDictionary<int, int> _balls = [];
    private readonly List<GachaRewardResult> _chests = [];
    private readonly List<GachaRewardEntry> _entries = [];
    private bool _hasTickets;

    private Account Account => visit.Account;

    /// <summary>The account as it now is.</summary>
    public UserDto User => Wallet.Describe(Account);

    /// <summary>Cards and gear as they now are.</summary>
    public CardItemDto[]? Cards => NullIfEmpty(_cards.Select(card => Account.Team.FindRow(card.Key)!));

    /// <summary>The same, with the copies that came instead of those there are.</summary>
    public CardItemDto[]? CardGains => NullIfEmpty(_cards.Select(card => new CardItemDto
    {
        cardItemId = Account.Team.FindRow(card.Key)!.cardItemId,
        CardDataIndex = card.Key,
        exp = card.Value,
    }));

    /// <summary>Bats with their new totals.</summary>
    public ConsumableItemDto[]? Bats => NullIfEmpty(_bats.Keys.Select(bat => Items.Bat(bat, Account.Team.Bats[bat])));

    public ConsumableItemDto[]? BatGains => NullIfEmpty(_bats.Select(static bat => Items.Bat(bat.Key, bat.Value)));

    public BallItemDto[]? Balls => NullIfEmpty(_balls.Keys.Select(ball => Items.Ball(ball, Account.Team.Balls[ball])));

    public BallItemDto[]? BallGains => NullIfEmpty(_balls.Select(static ball => Items.Ball(ball.Key, ball.Value)));

    /// <summary>All kinds of tickets, once one came or went.</summary>
    public UserTicketDto[]? Tickets => _hasTickets ? Wallet.DescribeTickets(Account) : null;

    /// <summary>What was in the chests that were opened.</summary>
    public GachaRewardResult[]? Chests => NullIfEmpty(_chests);

    /// <summary>The contents of all of them, and everything given beside them.</summary>
    public GachaRewardEntry[] Entries => [.. _entries];

    /// <summary>Takes the price, or refuses when the player can't pay it.</summary>
    public void Pay(Currency currency, long price)
    {
        var purse = Account.Purse;
        Visit.Expect(price >= 0 && currency is Currency.Gems or Currency.Coins, "NO_PRICE");
        if (currency == Currency.Gems)
        {
            Visit.Expect(price <= purse.AllGems, "NOT_ENOUGH_GEMS", "PopupBody.NotEnoughGems");
            purse.TakeGems((int)price);
        }
        else
        {
            Visit.Expect(price <= purse.AllCoins, "NOT_ENOUGH_COINS", "PopupBody.NotEnoughCoins");
            purse.TakeCoins(price);
        }
    }

    /// <summary>Takes a ticket, or refuses when the player has none of its kind.</summary>
    public void UseTicket(EventTicketTypes kind)
    {
        var tickets = Account.Purse.Tickets;
        Visit.Expect(tickets.GetValueOrDefault((int)kind) > 0, "NO_TICKET", "PopupBody.Refused.NoTicket");
        tickets[(int)kind]--;
        _hasTickets = true;
    }

    public void Give(GachaRewardEntry reward) =>
        Give((GameDefine.GachaRewardEntryItemType)reward.ItemType, reward.BaseDataId, reward.QuantityOrAmount);

    /// <summary>Gives a reward as most tables name it: a kind, a row where the kind has rows, and how much.</summary>
    public void Give(GameDefine.GachaRewardEntryItemType kind, int row, int amount)
    {
        switch (kind)
        {
            case GameDefine.GachaRewardEntryItemType.BagByBase:
                for (var i = 0; i < Math.Max(1, amount); i++)
                {
                    Open(row);
                }

                return;
            case GameDefine.GachaRewardEntryItemType.BagByReward:
                var contents = Visit.Expect(visit.Rows.LoadGachaBagRewardDataByIndex(row), "NO_CHEST");
                Open(contents.ChestDataIdx, contents.Stadium);
                return;
            default:
                Add(new GachaRewardEntry { ItemType = (int)kind, BaseDataId = row, QuantityOrAmount = amount });
                return;
        }
    }

    /// <summary>Gives money that was paid for, which is spent last.</summary>
    public void GiveBought(Currency currency, int amount)
    {
        if (currency == Currency.Gems)
        {
            Account.Purse.PaidGems += amount;
        }
        else
        {
            Account.Purse.PaidCoins += amount;
        }
    }

    /// <summary>Opens a chest at once.</summary>
    /// <param name="stadium">Where it comes from; the player's highest unless said.</param>
    /// <param name="featured">The card that is its Legendary.</param>
    /// <param name="moreCards">Cards on top.</param>
    public GachaRewardResult Open(int chest, int stadium = 0, int featured = 0, int moreCards = 0)
    {
        var bonus = visit.Rows.LoadWeeklyLeagueBaseData(Division.Of(Account, visit.Rows))?.LeagueBonus ?? 0;
        var clan = visit.Desk.Clans.FindOf(Account);
        var clanBonus = clan is null ? 0 : visit.Rows.LoadClanLeagueBaseData(clan.League)?.CoinBonus ?? 0;
        var draw = new ChestDraw(visit.Tables, chest, stadium > 0 ? stadium : Account.Progress.Stadium);
        var result = new GachaRewardResult
        {
            BaseDataId = chest,
            LeagueBonusPercent = bonus,
            GachaRewardEntries = [.. draw.Run(bonus + clanBonus, featured, moreCards)],
        };
        foreach (var entry in result.GachaRewardEntries)
        {
            Add(entry);
        }

        _chests.Add(result);
        return result;
    }

    private static T[]? NullIfEmpty<T>(IEnumerable<T> items) => items.ToArray() is { Length: > 0 } all ? all : null;

    private static void Count(IDictionary<int, int> counts, int key, int more) =>
        counts[key] = (counts.TryGetValue(key, out var before) ? before : 0) + more;

    private void Add(GachaRewardEntry entry)
    {
        var (row, amount) = (entry.BaseDataId, entry.QuantityOrAmount);
        switch ((GameDefine.GachaRewardEntryItemType)entry.ItemType)
        {
            case GameDefine.GachaRewardEntryItemType.Coin:
                Account.Purse.Coins += amount;
                Account.Progress.Status.TotalEarnedCoins += amount;
                break;
            case GameDefine.GachaRewardEntryItemType.Gem:
                Account.Purse.FreeGems += amount;
                break;
            case GameDefine.GachaRewardEntryItemType.Card or GameDefine.GachaRewardEntryItemType.Gear:
                Count(_cards, row, amount);
                Account.AddCopies(row, amount, visit.Rows);
                break;
            case GameDefine.GachaRewardEntryItemType.Bat:
                Count(_bats, row, amount);
                Count(Account.Team.Bats, row, amount);
                break;
            case GameDefine.GachaRewardEntryItemType.Ball:
                Count(_balls, row, amount);
                Count(Account.Team.Balls, row, amount);
                break;
            case GameDefine.GachaRewardEntryItemType.UserTicket:
                _hasTickets = true;
                Count(Account.Purse.Tickets, row, amount);
                break;
            default:
                throw new InvalidOperationException($"nobody can be given {entry.ItemType} {row}");
        }

        _entries.Add(entry);
    }
}
