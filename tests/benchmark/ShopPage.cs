using System.Numerics;
using LateInnings.Pictures;

namespace LateInnings.Benchmark;

/// <summary>The shop with all its banners, scrolled from end to end.</summary>
internal static class ShopPage
{
    public static void Scroll()
    {
        GameContent.Connect(World.Current);
        GameContent.OpenAll();
        SampleShop.ShowPage(Ui_Shop.ShopProductPosition.MAX);
        var list = Ui_Shop.Page!.ShopScroll;
        list.Change("reading", 2, share => list.Place = new Vector2(0, 1 - share)).Repeat(pingPong: true);
    }

    /// <summary>The same while one catalogue after another arrives.</summary>
    public static void ScrollAndFill()
    {
        Scroll();
        Ui_Shop.Page!.Run(FillForEver(Ui_Shop.Page, SampleShop.Stock()));
    }

    private static IEnumerator<Wait> FillForEver(Ui_Shop shop, UpdateShopResult catalogue)
    {
        while (true)
        {
            yield return shop.Run(shop.SetShopProduct(catalogue));
        }
    }
}
