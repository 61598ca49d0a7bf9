/*
 * Checks the game's data tables against what they point to, so that a changed row can't leave a
 * hole on the screen. Rows come from GameTables, and each test follows one kind of reference: text
 * keys and picture names, banners and popups that lead to goods, and the made-up players with
 * their nicknames and stadiums.
 */
using LateInnings.Services;

namespace LateInnings.Tests;

public sealed class TableTests
{
    private readonly GameTables _tables = new();

    [Fact]
    public void Every_text_and_picture_that_the_services_name_exists()
    {
        var seasons = _tables.Own<PassBaseDataDto>();
        var goods = _tables.Own<ShopPurchasableItemBaseData>();
        string[] keys =
        [
            .. seasons.Select(static season => season.SeasonTitle), .. seasons.Select(static season => season.BonusRewardDesc),
            .. goods.Select(static row => row.NameId),
        ];
        Assert.NotEmpty(keys);
        // Getting the key itself back counts as a missing text.
        Assert.All(keys, key => Assert.NotEqual(key, _tables.Text(key, GameDefine.eLanguage.English)));
        var pictures = seasons.SelectMany(static season =>
            new[] { season.TopImageTag, season.ButtonImageTag, season.ClaimBtnImageTag });
        Assert.All(pictures, static name =>
            Assert.True(File.Exists(Path.Combine(Bundle.Folder, "host", "PNRTexture", name + ".png")), name));
    }

    [Fact]
    public void Popups_and_offers_lead_to_goods()
    {
        var goods = _tables.Own<ShopPurchasableItemBaseData>();
        var banners = _tables.Own<ShopPackageBannerDto>();
        var popups = _tables.Own<PopUpManagerBaseDataDto>();
        // Only popups of type 1 are taken to refer to goods; the others are left out.
        var leads = banners.Select(static banner => banner.PackageBaseRefid)
            .Concat(popups.Where(static popup => popup.PopupType == 1).Select(static popup => popup.PopupTypeRefid));
        // The first set is the larger one: goods that nothing leads to are fine, a lead without
        // goods fails.
        Assert.Subset(goods.Select(static row => row.Idx).ToHashSet(), leads.ToHashSet());
    }

    [Fact]
    public void Invented_players_have_names_of_their_own_that_anybody_could_choose()
    {
        var people = new People(_tables);
        var names = Enumerable.Range(0, People.Count).Select(place => people.At(place).Profile.Nickname).ToList();
        Assert.Equal(names.Count, names.Distinct(StringComparer.OrdinalIgnoreCase).Count());
        var banned = _tables.Game.LoadProhibitedBaseData()!;
        Assert.All(names, name =>
        {
            Assert.InRange(name.Length, 3, 10);
            // A banned word also counts inside a longer name and in other letter case.
            Assert.DoesNotContain(banned, word => name.Contains(word, StringComparison.OrdinalIgnoreCase));
        });
        Assert.Equal((8, 1), (people.At(0).Stadium, people.At(People.Count - 1).Stadium));
    }
}
