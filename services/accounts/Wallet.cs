namespace LateInnings.Services;

/// <summary>The account as most answers carry it. The game takes it over whole, so nothing is ever left out.</summary>
internal static class Wallet
{
    public static UserDto Describe(Account account) => new()
    {
        profileBase = account.Profile.Describe(account.Id),
        stadium = account.Progress.Stadium,
        paidCash = account.Purse.PaidGems,
        freeCash = account.Purse.FreeGems,
        gameMoney = account.Purse.Coins,
        paidGameMoney = account.Purse.PaidCoins,
        batterDeckPreset = account.Team.HitterPreset,
        staffDeckPreset = account.Team.GearPreset,
        pitcherRoatioin = account.Team.Rotation,
        tutorialCompleted = account.IsTutorialDone,
        totalGameMoney = account.Purse.AllCoins,
    };

    public static UserTicketDto[] DescribeTickets(Account account) =>
    [
        .. account.Purse.Tickets.Select(static ticket =>
            new UserTicketDto { TicketType = ticket.Key, TicketAmount = ticket.Value }),
    ];
}
