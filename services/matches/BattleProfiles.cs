/*
 * Builds the description of a team that a game needs for a match. One entry takes a real account,
 * the other an invented person whose bats and rotation are drawn. Both lead to the same Describe,
 * which fetches name, look and clan by the player's number and turns the line-up into battle
 * cards, team power and deck scores. The entries then set trophies, rotation and highest stadium
 * themselves, since Describe isn't given them.
 */
namespace LateInnings.Services;

/// <summary>Players as their opponents' games need them: look, team and bats.</summary>
internal static class BattleProfiles
{
    public static BattleUserDto Of(Account account, Desk desk)
    {
        var profile = Describe(desk, account.Id, LineUps.Of(account), account.Team.Bats);
        profile.trophy = account.Progress.Trophies;
        profile.PitcherRotation = (byte)account.Team.Rotation;
        profile.finalOpenStadium = account.Progress.Stadium;
        return profile;
    }

    /// <param name="stadium">Up to which stadium he has collected cards.</param>
    public static BattleUserDto Of(Person person, Desk desk, int stadium)
    {
        var (rows, fate) = (desk.Tables.Game, person.Fate(4));
        // Two bats for each stadium are candidates, so stadium 3 takes the first 6 that AllBats
        // yields. Each is kept when a draw among four numbers gives 0, and then he has one of it.
        var bats = Items.AllBats(rows).Take(stadium * 2).Where(_ => fate.Next(4) == 0)
            .ToDictionary(static bat => bat, static _ => 1);
        var profile = Describe(desk, person.Id, LineUps.Of(person, rows, stadium), bats);
        profile.trophy = person.Trophies;
        profile.PitcherRotation = (byte)Random.Shared.Next(1, Team.Pitchers + 1);
        profile.finalOpenStadium = person.Stadium;
        return profile;
    }

    private static BattleUserDto Describe(Desk desk, long id, DeckProfileDto[] lineUp, IDictionary<int, int> bats)
    {
        var (rows, player) = (desk.Tables.Game, Visit.Expect(desk.Find(id), "NO_PLAYER"));
        var (look, cards) = (player.Profile, lineUp.Select(card => BattleCards.Describe(rows, card)).ToArray());
        return new BattleUserDto
        {
            clanBadge = player.Clan is not { } clan ? null : new BattleClanDto
            {
                clanName = clan.Name,
                emblemIconType = clan.Icon,
                emblemColorType = clan.Colour,
            },
            userId = id,
            nickname = look.Nickname,
            PortraitType = look.Portrait,
            UniformType = look.Uniform,
            TeamColorAType = look.ColorA,
            TeamColorBType = look.ColorB,
            TeamLogoType = look.Logo,
            NationalFlag = look.Flag,
            battleDeck = new BattleDeckDto { cards = cards, DeckPower = PowerOf(lineUp, rows) },
            BattleDeckScore = Rate(cards),
            batItems = [.. bats.Select(bat => Describe(rows, bat.Key, bat.Value)).OfType<BattleBatItemDto>()],
            startingBattingOrder = 1,
            tier = look.Tier,
            tierEndAt = DateTime.SpecifyKind(look.TierEndsAt, DateTimeKind.Unspecified),
        };
    }

    private static int PowerOf(DeckProfileDto[] lineUp, DatabaseManager rows)
    {
        // Each card of the line-up needs a row in both tables. The five parts are added first and
        // cut to a whole number once.
        var cards = lineUp.Select(card => (
            rows.LoadPlayerData(card.cardDataIndex)!, rows.LoadCardLevelBalance(card.cardDataIndex, card.cardLevel)!)).ToList();
        return (int)(TeamPower.Accuracy(cards) + TeamPower.Hitting(cards) + TeamPower.Defence(cards) + TeamPower.Running(cards)
            + TeamPower.Pitching(cards));
    }

    /// <summary>The six values that the player knows from his deck page.</summary>
    private static BattleDeckScore Rate(BattleCardItemDto[] cards)
    {
        // A lookup gives an empty group for a missing kind, so both lists exist even without such
        // cards. The means are already whole numbers when they are divided: 200.7 becomes 200, and
        // 200 / 3 gives 66.
        var kinds = cards.ToLookup(static card => card.cardType);
        var (hitters, pitchers) = (kinds[PositionCode.Hitter].ToList(), kinds[PositionCode.Pitcher].ToList());
        return new BattleDeckScore
        {
            BattingScore = Mean(hitters, static card => card.abilContact + card.abilPower + card.abilVision) / 3,
            DefenceScore = Mean(hitters, static card => card.abilFielding + card.abilThrowing) / 2,
            RunningScore = Mean(hitters, static card => card.abilSpeed),
            FastBallScore = Mean(pitchers, static card => card.abilFastball),
            BreakingBallScore = Mean(pitchers, static card =>
                new[] { card.abilCurve, card.abilSlider, card.abilSinker, card.abilChangeup }.OrderDescending()
                    .Take(2).Average()),
            ControlBallScore = Mean(pitchers, static card => card.abilControl),
        };
    }

    /// <summary>
    /// Average throws on an empty list of numbers, so no cards make 0.
    /// </summary>
    private static int Mean(List<BattleCardItemDto> cards, Func<BattleCardItemDto, double> ability) =>
        cards.Count == 0 ? 0 : (int)cards.Average(ability);

    /// <summary>
    /// Null for a bat without a row or one that is used up, whose entry stays in the team at 0; the
    /// caller drops the nulls with OfType.
    /// </summary>
    private static BattleBatItemDto? Describe(DatabaseManager rows, int bat, int quantity) =>
        quantity == 0 || rows.LoadBatBaseData(bat) is not { } row ? null : new BattleBatItemDto
        {
            conumableItemId = bat,
            batBaseDataId = bat,
            quantity = quantity,
            abilityTypeA = row.AbilityTypeA,
            abilityTypeALevel = row.AbilityTypeALevel,
            abilityTypeB = row.AbilityTypeB,
            abilityTypeBLevel = row.AbilityTypeBLevel,
            abilityTypeC = row.AbilityTypeC,
            abilityTypeCLevel = row.AbilityTypeCLevel,
        };
}
