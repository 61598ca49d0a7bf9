/*
 * Runs a game of up to 30 rounds in which a player picks cards, piles up prizes and may collect
 * them between rounds. Its state is the account's StrikeOutRun, which the handlers check and
 * change. Begin opens a run, Pick draws a board and ends in Strike or Win, a continue handler
 * lifts a strike, and End hands the prizes over through a Grant. After a strike, neither Pick nor
 * End is accepted until the run is continued.
 */
namespace LateInnings.Services;

/// <summary>The strike-out game. Its board is drawn when a card is picked, so that nobody can know it before.</summary>
internal static class StrikeOuts
{
    /// <summary>
    /// Rates are parts of 10000, so 2500 is a quarter. Prizes double in rounds 5, 10, 15 and so on
    /// up to 30.
    /// </summary>
    private const int Certain = 10000, DoubleEvery = 5;
    public const int StartGems = 100, ContinueGems = 50;

    public static void Map(Routes routes)
    {
        routes.Post("/strikeout/start", StartForGems);
        routes.Post("/strikeout/startafterAds", StartAfterAd);
        routes.Post<StrikeOutPickRequest>("/strikeout/pickcard", static (visit, request) => Pick(visit, request, retry: false));
        routes.Post<StrikeOutPickRequest>(
            "/strikeout/pickcardAfterContinue", static (visit, request) => Pick(visit, request, retry: true));
        routes.Post("/strikeout/continue", ContinueForGems);
        routes.Post("/strikeout/continueBySeasonPass", ContinueWithPass);
        routes.Post("/strikeout/get", static visit =>
            new StrikeOutPickResponse { UserStrikeout = Describe(visit.Account.StrikeOut) });
        routes.Post("/strikeout/end", End);
    }

    private static StrikeOutStartResponse StartForGems(Visit visit)
    {
        // Made outside the callback because the answer needs it too: User shows the gems after
        // payment, or unchanged when the game was owed and nothing was paid.
        var grant = new Grant(visit);
        Begin(visit, () => grant.Pay(Currency.Gems, StartGems));
        return new StrikeOutStartResponse
        {
            UserStrikeout = Describe(visit.Account.StrikeOut),
            User = grant.User,
            UserSeasonPass = visit.Desk.Seasons.Describe(visit.Account, visit.Now),
        };
    }

    private static StrikeoutStartAfterAdsResponse StartAfterAd(Visit visit)
    {
        Begin(visit, () => UsePass(visit, GameDefine.eAdsTag.FG_StrikeOut));
        return new StrikeoutStartAfterAdsResponse
        {
            result = new StartStrikeoutAfterAdsResult
            {
                UserSeasonPass = visit.Desk.Seasons.Describe(visit.Account, visit.Now),
                Ads = [Ads.Describe(visit, GameDefine.eAdsTag.FG_StrikeOut)],
            },
        };
    }

    /// <summary>A game is owed until its first card is picked: one that broke off before is begun again for nothing.</summary>
    private static void Begin(Visit visit, Action pay)
    {
        if (!Ads.IsOwed(visit, GameDefine.eAdsTag.FG_StrikeOut))
        {
            pay();
            Ads.Owe(visit, GameDefine.eAdsTag.FG_StrikeOut);
        }

        // Must come before Begin, which replaces the prize list. Prizes of a run that was left go
        // out by letter; those of a struck run are not sent and are lost here.
        Leftovers.ReturnPrizes(visit.Account, visit.Now);
        visit.Account.StrikeOut.Begin();
    }

    /// <summary>Who has the season's pass gets the day's views without ads.</summary>
    private static void UsePass(Visit visit, GameDefine.eAdsTag tag)
    {
        Visit.Expect(visit.Desk.Seasons.ProgressOf(visit.Account, visit.Now).IsBought, "NO_PASS");
        Ads.UseView(visit, tag);
    }

    private static StrikeOutContinueResponse ContinueForGems(Visit visit)
    {
        var grant = new Grant(visit);
        visit.Account.StrikeOut.Continue();
        grant.Pay(Currency.Gems, ContinueGems);
        return new StrikeOutContinueResponse { UserStrikeout = Describe(visit.Account.StrikeOut), User = grant.User };
    }

    private static StrikeoutContinueBySeasonPassResponse ContinueWithPass(Visit visit)
    {
        UsePass(visit, GameDefine.eAdsTag.FG_StrikeOut_Continue);
        visit.Account.StrikeOut.Continue();
        return new StrikeoutContinueBySeasonPassResponse
        {
            result = new StrikeoutContinueBySeasonPassResult
            {
                userSeasonPass = visit.Desk.Seasons.Describe(visit.Account, visit.Now),
                ads = [Ads.Describe(visit, GameDefine.eAdsTag.FG_StrikeOut_Continue)],
            },
        };
    }

    /// <summary>
    /// Without a board, as outside a pick, the card list is written as an empty array and the
    /// picked number is 0. After a won pick the round is already the next one.
    /// </summary>
    private static StrikeOutPickResult Describe(StrikeOutRun run, List<GachaRewardEntry>? board = null, int picked = 0) => new()
    {
        StrikeoutRound = run.Round,
        StrikeCount = run.Strikes,
        IsStrike = run.IsStruck,
        SelectCardNum = picked,
        RewardCardListJson = JsonHelper.SerializeObject(board ?? []),
        CollectRewardListJson = JsonHelper.SerializeObject(run.Prizes),
    };

    private static StrikeOutPickResponse Pick(Visit visit, StrikeOutPickRequest request, bool retry)
    {
        var run = visit.Account.StrikeOut;
        // After a continue the struck card is gone, so five cards are left and numbers run from 1
        // to 5.
        var cards = StrikeOutRun.Cards - (retry ? 1 : 0);
        // The route must fit the state of the run: the retry route is open only after a continue,
        // the plain one only without. Winning round 30 moves the run to 31, which is refused here,
        // so that only collecting is left.
        Visit.Expect(run.Round is >= 1 and <= StrikeOutRun.Rounds && !run.IsStruck && run.IsRetry == retry, "NOT_YOUR_PICK");
        Visit.Expect(request.SelectCardNum >= 1 && request.SelectCardNum <= cards, "NO_CARD");
        var odds = Visit.Expect(
            visit.Rows.LoadAdsStrikeOutGachaData()?.FirstOrDefault(row => row.RoundGroup == run.Round), "NO_ROUND");
        // Settles what Begin noted as owed. It stands after the checks, so a refused pick leaves
        // the game owed.
        Ads.Redeem(visit, GameDefine.eAdsTag.FG_StrikeOut);
        var board = Enumerable.Range(0, cards).Select(_ => Draw(visit, odds)).ToList();
        // Two draws must both hit: that the board has a strike, and that it lies under the picked
        // card. A rate of 6000 with six cards gives 60% of one sixth, or 10%. The card's number
        // has no influence.
        var isStrike = Random.Shared.Next(Certain) < odds.StrikeCardRate && Random.Shared.Next(cards) == 0;
        // A retry cannot strike, not even when the trial settings force strikes.
        if (!retry && (isStrike || visit.Desk.Trials.Now.Strikes))
        {
            run.Strike();
        }
        else
        {
            var prize = board[request.SelectCardNum - 1];
            // A copy, because Win may keep the object it gets and add later prizes of the same
            // kind to it.
            run.Win(new GachaRewardEntry
            {
                ItemType = prize.ItemType,
                BaseDataId = prize.BaseDataId,
                QuantityOrAmount = prize.QuantityOrAmount,
            });
        }

        return new StrikeOutPickResponse { UserStrikeout = Describe(run, board, request.SelectCardNum) };
    }

    /// <summary>What lies under one card.</summary>
    private static GachaRewardEntry Draw(Visit visit, AdsStrikeOutGachaData odds)
    {
        // One hit is lowered by each rate in turn, and the first to bring it below zero decides.
        // With 5000 for coins and 1000 for gems, 5500 falls to 500 and then to -500: gems. What
        // the four rates leave over goes to balls.
        var hit = Random.Shared.Next(Certain);
        var factor = odds.RoundGroup % DoubleEvery == 0 ? 2 : 1;
        if ((hit -= odds.CoinRate) < 0)
        {
            // Only coins grow with the round as well: 100 from the pool become 100 * 5 * 2 = 1000
            // in round 5.
            return Prize(GameDefine.GachaRewardEntryItemType.Coin, 0, Amount(visit, odds.CoinGroupId) * odds.RoundGroup * factor);
        }

        if ((hit -= odds.GemRate) < 0)
        {
            return Prize(GameDefine.GachaRewardEntryItemType.Gem, 0, Amount(visit, odds.GemGroupId) * factor);
        }

        if ((hit -= odds.CardRate) < 0)
        {
            var known = Cards.KnownAt(visit.Rows, visit.Account.Progress.Stadium).Where(static card => card.Rarity == 1);
            // The limits hold before doubling, so a maximum of 10 can still give 20 in a fifth
            // round. An empty pool counts as 0 and is raised to the minimum.
            var amount = Math.Clamp(Amount(visit, odds.CardGroupId), odds.CardMin, odds.CardMax);
            return Prize(GameDefine.GachaRewardEntryItemType.Card, AnyOf(known.Select(static card => card.Idx)), amount * factor);
        }

        if (hit - odds.BatRate < 0)
        {
            var amount = Math.Clamp(Amount(visit, odds.BatGroupId), odds.BatMin, odds.BatMax);
            return Prize(GameDefine.GachaRewardEntryItemType.Bat, AnyOf(Items.AllBats(visit.Rows)), amount * factor);
        }

        var balls = Math.Clamp(Amount(visit, odds.ExceptionGroupId), odds.Min1, odds.Max1);
        return Prize(GameDefine.GachaRewardEntryItemType.Ball, AnyOf(Items.AllBalls(visit.Rows)), balls * factor);
    }

    private static GachaRewardEntry Prize(GameDefine.GachaRewardEntryItemType type, int row, int amount) =>
        new() { ItemType = (int)type, BaseDataId = row, QuantityOrAmount = amount };

    /// <summary>
    /// Each row of the pool is equally likely, so a value that stands in two rows comes twice as
    /// often.
    /// </summary>
    private static int Amount(Visit visit, int pool) =>
        AnyOf(from row in visit.Rows.LoadAdsStrikeOutPoolData() ?? [] where row.GroupId == pool select row.RewardValue1);

    private static int AnyOf(IEnumerable<int> values) =>
        values.ToArray() is { Length: > 0 } all ? all[Random.Shared.Next(all.Length)] : 0;

    private static StrikeOutEndResponse End(Visit visit)
    {
        var run = visit.Account.StrikeOut;
        // A run that was continued but not yet picked again is no longer struck, so it can be
        // collected too.
        Visit.Expect(run is { Prizes.Count: > 0, IsStruck: false }, "NO_PRIZES");
        var grant = new Grant(visit);
        // One Grant takes all prizes, so the answer carries the totals after the last of them. End
        // then empties the list, and a second request finds nothing to collect.
        run.Prizes.ForEach(grant.Give);
        run.End();
        return new StrikeOutEndResponse
        {
            User = grant.User,
            Cards = grant.Cards,
            ConsumableItems = grant.Bats,
            BallItems = grant.Balls,
        };
    }
}
