/*
 * Answers the requests about the season's pass: showing it, taking a tier's reward, finishing a
 * tier for gems and taking the bonus beyond the last tier. The handlers that change something ask
 * Seasons.Of for season and progress, which first moves the player into the running season and may
 * then return the last one while its bonus waits. They change that progress and describe the pass
 * only afterwards, so the answer shows the new state. Take also serves the missions' request.
 */
namespace LateInnings.Services;

/// <summary>The rewards of the season's pass.</summary>
internal static class SeasonPasses
{
    public static void Map(Routes routes)
    {
        routes.Get("/seasonpass/get", static visit => new SeasonPassGetResponse
        {
            Result = visit.Desk.Seasons.DescribeAll(visit.Account, visit.Now),
        });
        routes.Post<SeasonPassTakeRewardRequest>("/seasonpass/takeReward", static (visit, request) =>
            new SeasonPassTakeRewardResponse { Result = Describe(visit, Take(visit, request.Tier, request.IsPass)) });
        routes.Post<SeasonPassFinishTierRequest>("/seasonpass/finishTier", FinishTier);
        routes.Post("/seasonpass/takeComplateReward", TakeOverflow);
    }

    /// <summary>Gives what a tier brings, with or without the pass.</summary>
    public static Grant Take(Visit visit, int tier, bool isPass)
    {
        var (season, pass) = visit.Desk.Seasons.Of(visit.Account, visit.Now);
        // Checked first because tier - 1 is the index into the rows below.
        Visit.Expect(tier >= 1 && tier <= season.FreeTiers.Length && tier <= season.FullGauges(pass), "TIER_NOT_FULL");
        var grant = new Grant(visit);
        if (isPass)
        {
            // Once the pass is bought, neither track may run more than one tier ahead. With 2
            // taken on both, either reward of tier 3 can come next, but tier 4 only after both.
            // Who buys late, with 5 free and 0 pass tiers taken, must first collect pass tiers 1
            // to 5.
            Visit.Expect(pass.IsBought && tier == pass.PassTaken + 1 && tier <= pass.FreeTaken + 1, "OTHER_TIER_FIRST");
            pass.PassTaken = tier;
            var reward = season.PassTiers[tier - 1];
            Goods.Give(grant, reward.PassRewardType, reward.PassRewardValue1, reward.PassRewardValue2);
        }
        else
        {
            Visit.Expect(tier == pass.FreeTaken + 1 && (!pass.IsBought || pass.PassTaken >= pass.FreeTaken), "OTHER_TIER_FIRST");
            Visit.Expect(season.IsOpen(pass, tier, visit.Now), "TIER_NOT_OPEN");
            pass.FreeTaken = tier;
            var reward = season.FreeTiers[tier - 1];
            Goods.Give(grant, reward.FreeRewardType, reward.FreeRewardValue1, reward.FreeRewardValue2);
        }

        return grant;
    }

    private static SeasonPassFinishTierResponse FinishTier(Visit visit, SeasonPassFinishTierRequest request)
    {
        var (season, pass) = visit.Desk.Seasons.Of(visit.Account, visit.Now);
        // Only the gauge being filled can be bought. The check against the number of tiers must
        // precede IsOpen and PriceOf, which index by tier.
        var next = season.FullGauges(pass) + 1;
        Visit.Expect(request.Tier == next && next <= season.FreeTiers.Length, "OTHER_TIER_FIRST");
        Visit.Expect(season.IsOpen(pass, next, visit.Now), "TIER_NOT_OPEN");
        var grant = new Grant(visit);
        grant.Pay(Currency.Gems, season.PriceOf(pass, next));
        // Sets the points to the end of the tier instead of adding a gauge: with 10 to a gauge, 34
        // points become 40, not 44.
        pass.Points = next * season.Theme.FieldbonusMaxCount;
        return new SeasonPassFinishTierResponse
        {
            Result = new SeasonPassFinishTierResult
            {
                userSeasonPass = visit.Desk.Seasons.Describe(visit.Account, visit.Now),
                user = grant.User,
            },
        };
    }

    /// <summary>Pays for the gauges beyond the last tier; only then is the player shown the new season.</summary>
    private static SeasonPassTakeComplateRewardResponse TakeOverflow(Visit visit)
    {
        var (season, pass) = visit.Desk.Seasons.Of(visit.Account, visit.Now);
        // Of returns an earlier season only while it has a bonus to collect, so an older number is
        // proof of one. The running season's surplus is refused until that season is over.
        Visit.Expect(season.Number < visit.Desk.Seasons.At(visit.Now).Number, "NO_BONUS");
        var grant = new Grant(visit);
        // TakeBonus cuts the points back to the last tier. Describe, called after it, therefore
        // finds nothing waiting and shows the running season.
        grant.Give(season.TakeBonus(pass));
        return new SeasonPassTakeComplateRewardResponse { Result = Describe(visit, grant) };
    }

    /// <summary>
    /// When the grant holds a chest, the first is sent as the bag and the single gains stay null.
    /// </summary>
    private static TakeSeasonPassRewardResult Describe(Visit visit, Grant grant) => new()
    {
        User = grant.User,
        Cards = grant.Cards,
        ConsumableItems = grant.Bats,
        BallItems = grant.Balls,
        UpdatedUserTickets = grant.Tickets,
        BagReward = grant.Chests?[0],
        BatRewards = grant.Chests is null ? grant.BatGains : null,
        BallRewards = grant.Chests is null ? grant.BallGains : null,
        CardRewards = grant.Chests is null ? grant.CardGains : null,
        UserSeasonPass = visit.Desk.Seasons.Describe(visit.Account, visit.Now),
    };
}
