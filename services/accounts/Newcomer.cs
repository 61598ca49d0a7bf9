/*
 * Makes a complete account at a first login: number, purse, look, name, starting team and welcome
 * mail, plus the head start from the trials if there is one. Enter runs the steps in an order that
 * matters, since Help builds on the team that Equip made and Accounts.Add files the account under
 * the uid and name it has by then. The caller adds country, language and linked identities
 * afterwards.
 */
using System.Globalization;

namespace LateInnings.Services;

/// <summary>Makes the account of somebody who is here for the first time.</summary>
internal static class Newcomer
{
    private const long FirstId = 1001;
    /// <summary>
    /// Counted from 1, as the color lookups in Look take it. Profile.Uniform counts from 0, so the
    /// same uniform is stored there as 1.
    /// </summary>
    private const int SecondUniform = 2;

    public static Account Enter(Desk desk, AuthLogInRequest login)
    {
        var state = ServerState.Read(desk.Store, desk.Clock.Now);
        // With LastAccount at 0 the first account gets 1001, the next 1002. The number is saved at
        // once, so that the next newcomer reads the raised one.
        state.LastAccount = Math.Max(FirstId, state.LastAccount + 1);
        state.Save(desk.Store);
        var starter = desk.Tables.Own<StarterData>()[0];
        var account = new Account
        {
            Id = state.LastAccount,
            Uid = login.authUserRecord!.uid,
            Purse = new Purse { FreeGems = starter.Gems, Coins = starter.Coins, Tickets = starter.Tickets },
        };
        account.Profile = Look(account.Id, login.Country, desk.Tables.Game);
        // The name must be settled before Add, which files it; until then FindByName doesn't know
        // this account.
        account.Profile.Nickname = FindName(account.Id, desk.Records.Accounts);
        Equip(account, starter, desk.Tables.Game);
        Inbox.Welcome(account, desk.Clock.Now);
        if (desk.Trials.Now.Newcomers is { } start)
        {
            Help(account, start, desk.Tables.Game);
        }

        desk.Records.Accounts.Add(account);
        return account;
    }

    /// <summary>
    /// Coins and gems come on top of the starter's, while battles, the tutorial and the switches
    /// replace what was there. Bats stay the starter's if none are given. Of 30 copies, a card the
    /// team has gains 30 exp; a new one uses up the first copy and keeps 29.
    /// </summary>
    private static void Help(Account account, HeadStart start, DatabaseManager rows)
    {
        account.Progress.AddTrophies(start.Trophies, rows);
        account.Progress.Battles = start.Battles;
        account.Purse.Coins += start.Coins;
        account.Purse.FreeGems += start.Gems;
        (account.IsTutorialDone, account.Switches) = (start.IsTutorialDone, start.Switches);
        account.Team.Bats = start.Bats is null ? account.Team.Bats : new(start.Bats);
        foreach (var (row, copies) in start.Cards)
        {
            account.AddCopies(row, copies, rows);
        }
    }

    /// <summary>The first name tells his number, unless somebody calls himself so already.</summary>
    private static string FindName(long id, Accounts accounts)
    {
        var name = NameOf(id);
        while (accounts.FindByName(name) > 0)
        {
            // The upper bound is exclusive: account 1001 draws from 1001 to 10009, until a name is
            // free.
            name = NameOf(Random.Shared.NextInt64(id, 10 * id));
        }

        return name;

        static string NameOf(long number) => string.Create(CultureInfo.InvariantCulture, $"Rookie{number}");
    }

    /// <summary>
    /// The tag is the number padded to eight digits, LI00001001 for account 1001. The portrait is
    /// drawn from 1 to Count, and a country without a flag row leaves the flag empty.
    /// </summary>
    private static Profile Look(long id, string country, DatabaseManager rows) => new()
    {
        Tag = string.Create(CultureInfo.InvariantCulture, $"LI{id:D8}"),
        Portrait = Random.Shared.Next(1, ProfilePortraitData.Count + 1),
        Uniform = SecondUniform - 1,
        ColorA = rows.LoadTeamColor1DefalutIndex(SecondUniform),
        ColorB = rows.LoadTeamColor2DefalutIndex(SecondUniform),
        Logo = 1,
        Flag = rows.LoadFlagBaseData(country.ToLowerInvariant())?.Code2 ?? "",
        FreeEdits = 1,
    };

    /// <summary>The hitters stand in all presets, the pitchers in the first.</summary>
    private static void Equip(Account account, StarterData starter, DatabaseManager rows)
    {
        var team = account.Team;
        (team.Bats, team.Balls) = (starter.Bats, starter.Balls);
        // The cards must be in Items before the deck is filled, because Place looks up their
        // numbers there.
        team.Items =
        [
            .. starter.Hitters.Concat(starter.Pitchers).Select(card => new CardItemDto
            {
                cardItemId = account.NextNumber(),
                CardDataIndex = card,
                level = rows.LoadPlayerData(card)?.StartLevel ?? 1,
            }),
        ];
        for (var preset = 1; preset <= Team.Presets; preset++)
        {
            for (var i = 0; i < starter.Hitters.Length; i++)
            {
                var place = rows.LoadPlayerData(starter.Hitters[i])?.DefenseType ?? 0;
                // Hitters are numbered from 1 in the starter's order and stand at their own
                // DefenseType. Pitchers below have 0 there and are counted in the last place
                // instead.
                Place(account, starter.Hitters[i], new PositionCode(preset, PositionCode.Hitter, i + 1, place));
            }
        }

        for (var i = 0; i < starter.Pitchers.Length; i++)
        {
            Place(account, starter.Pitchers[i], new PositionCode(1, PositionCode.Pitcher, 0, i + 1));
        }
    }

    /// <summary>
    /// A card in several presets has one cardItemId but a new deckItemId for each place. FindRow
    /// must find the card, so only cards already in Items may be placed.
    /// </summary>
    private static void Place(Account account, int card, PositionCode place) => account.Team.Deck.Add(new DeckItemDto
    {
        deckItemId = account.NextNumber(),
        cardItemId = account.Team.FindRow(card)!.cardItemId,
        positionCode = place.Write(),
    });
}
