/*
 * Checks three sets of plain rules that need neither screen nor player, so there is no stand to
 * set up or dispose. A pass tier decides from its numbers which action it offers, a road turns
 * trophies into a position between its dots, and a chest row is reduced to the contents it
 * guarantees. Each test builds its own object and compares the results.
 */
namespace LateInnings.Tests.Rewards;

/// <summary>The rules of the pass's tiers, of the road's track and of a chest's summary.</summary>
public sealed class TrackTests
{
    /// <summary>
    /// Ten points make a tier, so 25 points are inside tier 3 and can finish it. A tier has its
    /// turn when neither side lags behind: in the last row the pass side has taken 3, but the free
    /// side has taken 2, so tier 4 offers nothing.
    /// </summary>
    [Theory]
    [InlineData(3, false, false, 30, 2, 0, 3, "free")]
    [InlineData(4, false, false, 40, 2, 0, 4, "")]
    [InlineData(3, false, false, 25, 2, 0, 2, "finish")]
    [InlineData(3, true, false, 25, 2, 0, 2, "waits")]
    [InlineData(3, true, false, 30, 2, 0, 3, "waits")]
    [InlineData(3, true, true, 30, 2, 2, 3, "free pass")]
    [InlineData(4, false, true, 40, 3, 2, 4, "")]
    [InlineData(3, false, true, 40, 3, 2, 4, "pass")]
    [InlineData(4, false, true, 40, 2, 3, 4, "")]
    public void A_tier_offers_what_is_its_turn(
        int number, bool isClosed, bool hasPass, int points, int freeTaken, int passTaken, int claimable, string expected)
    {
        var tier = new PassTier(number, isClosed, hasPass, points, freeTaken, passTaken, claimable);
        (bool Holds, string Word)[] all =
            [(tier.CanClaimFree, "free"), (tier.CanClaimPass, "pass"), (tier.CanFinish, "finish"),
                (tier.WaitsForItsDay, "waits")];
        // Joining the words of all flags that hold makes a row fail on an extra flag as well as on
        // a missing one.
        Assert.Equal(expected, string.Join(' ', all.Where(static one => one.Holds).Select(static one => one.Word)));
        Assert.Equal((tier.CanClaimFree, tier.CanClaimPass), (tier.OffersFree, tier.OffersPass));
    }

    [Fact]
    public void Trophies_lie_between_their_dots_and_never_beyond_the_road()
    {
        var track = new RoadTrack();
        // A road without dots answers 0 instead of failing.
        Assert.Equal(0, track.PositionOf(50));
        // 15 lies halfway, at 150. Two dots share 20, and the later one wins with 300. 30 is a
        // quarter of the way from 20 to 60, so 300 + 400 / 4 = 400. Values outside stop at the
        // first or last dot.
        foreach (var (trophies, position) in ((int, int)[])[(10, 100), (20, 200), (20, 300), (60, 700)])
            track.AddDot(trophies, position);
        Assert.Equal([100f, 150, 300, 400, 700], ((int[])[0, 15, 20, 30, 999]).Select(track.PositionOf));
    }

    [Fact]
    public void A_summary_promises_only_what_is_certain()
    {
        // Rare things add up to 2 + 1 = 3. A quantity with a drop rate counts when the rate is the
        // full 10000, so the character at 9999 and the bats at 5000 are left out. Without gear, 2
        // rare characters remain.
        var row = JsonHelper.DeserializeObject<GachaBagRewardData>("""
            {"CardQuantity":9, "RareCharacterQuantity":2, "RareGearQuantity":1, "LegendaryCharacterQuantity":1,
             "LegendCharacterDropRate":9999, "LegendaryGearQuantity":2, "LegendGearDropRate":10000,
             "BatMin":3, "BatDropRate":5000}
            """);
        Assert.Equal(new ChestContents(9, 3, 0, 2, 0, 0), ChestContents.Of(row));
        Assert.Equal(new ChestContents(9, 2, 0, 0, 0, 0), ChestContents.Of(row, withGear: false));
    }
}
