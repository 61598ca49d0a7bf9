/*
 * Keeps one tile for each store product and turns a page every five seconds. SetProduct is run
 * step by step and AddProduct at once; both go through Place, which finds or makes the tile, and
 * CountPages, which matches dots and scroll area to the tiles and chooses a page. Step does the
 * turning and pushes the next turn ahead while something holds the carousel. Tiles, dots and pages
 * share one order, so a page number is also an index into bannerList.
 */
namespace LateInnings;

/// <summary>The carousel of banners. It turns by itself, unless a finger or another screen holds it.</summary>
public class Ui_ShopSpecialProductObjectItem : Component
{
    private const float NextTime = 5;

    /// <summary>The kinds of banners; the first that accepts a package's tag shows it.</summary>
    private static readonly BannerKind[] kinds =
    [
        BannerKind.Of<Ui_ShopSpecialProductAllStar>(Ui_SpecialPackage_AllStar_Popup.IsThisType),
        BannerKind.Of<Ui_ShopSpecialProductBallSingle>(Ui_SpecialPackage_BallSingle_Popup.IsThisType),
        BannerKind.Of<Ui_ShopSpecialProductBallBundle>(Ui_SpecialPackage_BallBundle_Popup.IsThisType),
        BannerKind.Of<Ui_ShopSpecialProductBats>(Ui_SpecialPackage_Bats_Popup.IsThisType),
        BannerKind.Of<Ui_ShopSpecialProductPlayer>(Ui_SpecialPackage_Player_Popup.IsThisType),
        BannerKind.Of<Ui_ShopSpecialProductGoods>(Ui_SpecialPackage_Goods_Popup.IsThisType),
        BannerKind.Of<Ui_ShopSpecialProductConqueror>(Ui_SpecialPackage_Conqueror_Popup.IsThisType),
        BannerKind.Of<Ui_ShopSpecialProductSecretDeal>(Ui_SpecialPackage_SecretDeal_Popup.IsThisType),
        BannerKind.Of<Ui_ShopSpecialProductFree>(Ui_SpecialPackage_Free_Popup.IsThisType),
        BannerKind.Of<Ui_ShopSpecialProductRookie>(Ui_SpecialPackage_Rookie_Popup.IsThisType),
        BannerKind.Of<Ui_ShopSpecialProductRisingStar>(Ui_SpecialPackage_RisingStar_Popup.IsThisType),
        BannerKind.Of<Ui_ShopSpecialProductPickup>(Ui_SpecialPackage_Pickup_Popup.IsThisType),
    ];

    public ScrollSnapRect ScrollSnap = null!;
    public Node ScrollContents = null!;

    /// <summary>The first of the dots; the others are its copies.</summary>
    public Node ScrollPage = null!;

    private readonly List<Ui_ShopSpecialPackageBanner> bannerList = [];

    /// <summary>When it turns next.</summary>
    private double duration;

    /// <summary>The banner at which it was held; the next choice of a page takes that one.</summary>
    private string? heldProduct;
    /// <summary>
    /// A flag and not a count: one ScrollResume ends however many stops came before it.
    /// </summary>
    private bool scrollStop;
    /// <summary>
    /// Keeps Step from turning while the tiles are incomplete. It falls only at the end of
    /// SetProduct, so that enumerator has to be run to its end.
    /// </summary>
    private bool isBuilding;

    public int BannerCount => bannerList.Count;

    /// <summary>
    /// Null while there are no tiles or the current page lies beyond them.
    /// </summary>
    public string? ShownProduct => bannerList.ElementAtOrDefault(ScrollSnap.CurrentPage)?.StoreProductID;

    /// <summary>Brings the banners in line with the packages, one in each step. Those that stay keep their places.</summary>
    public IEnumerator<Wait> SetProduct(PurchasableBannerInfo[] packages)
    {
        // This and the note of the shown product come before the first wait, while the old tiles
        // are still in place.
        isBuilding = true;
        // The player may be looking: what he sees stays, unless it is gone.
        heldProduct = ShownProduct ?? heldProduct;
        foreach (var package in packages)
        {
            yield return Wait.Step;
            Place(package);
        }
        var products = Array.ConvertAll(packages, static package => package.GetStoreProductID());
        // FindAll gives a list of its own, so tiles can leave bannerList inside the loop. Packages
        // were placed first, which means that a product in both catalogues keeps its tile.
        foreach (var gone in bannerList.FindAll(tile => !products.Contains(tile.StoreProductID)))
        {
            bannerList.Remove(gone);
            gone.Node.Destroy();
        }
        isBuilding = false;
        CountPages();
    }

    public void AddProduct(PurchasableBannerInfo package)
    {
        Place(package);
        CountPages();
    }

    public void SelectRandomProduct()
    {
        // A held product that has left the list gives -1, as does none at all; then the page is
        // drawn at random. The note is cleared after this one use.
        var held = bannerList.FindIndex(tile => tile.StoreProductID == heldProduct);
        heldProduct = null;
        if (held < 0)
            ScrollContents.Get<DeafAtFirst>()!.BeginAnew();
        if (BannerCount > 0)
            Center(held >= 0 ? held : RandomSource.Looks.Range(0, BannerCount));
    }

    public void SetBannerProduct(string storeProductId)
    {
        if (bannerList.FindIndex(tile => tile.StoreProductID == storeProductId) is >= 0 and var page)
            Center(page);
    }

    public void ScrollStop()
    {
        // A second stop must not overwrite the product noted by the first.
        if (!scrollStop)
            (scrollStop, heldProduct) = (true, ShownProduct);
    }

    public void ScrollResume()
    {
        // The wait starts afresh: resumed at 12.0, it turns at 17.0 at the earliest.
        if (scrollStop)
            (scrollStop, duration) = (false, Clock.Now + NextTime);
    }

    protected override void Created() => ScrollSnap.MoveEndCallbackFunc = PageChanged;

    protected override void Step()
    {
        // While held, the next turn is moved ahead in each step, so a full wait follows the
        // release and no missed turns are made up for.
        if (scrollStop || isBuilding || ScrollSnap.IsDragging || BannerCount == 0)
        {
            duration = Clock.Now + NextTime;
        }
        else if (Clock.Now >= duration)
        {
            // The remainder leads from the last page to the first: with 3 banners, page 2 is
            // followed by (2 + 1) % 3 = 0.
            ScrollSnap.MoveScreen((ScrollSnap.CurrentPage + 1) % BannerCount);
            ScrollContents.Get<DeafAtFirst>()!.BeginAnew();
            Focus();
        }
    }

    private void Place(PurchasableBannerInfo package)
    {
        // Two packages with the same store product share a tile, and the later one fills it.
        var tile = bannerList.Find(shown => shown.StoreProductID == package.GetStoreProductID());
        if (tile == null)
        {
            // A tag that no kind accepts gets no tile, so there may be fewer banners than
            // packages.
            tile = Array.Find(kinds, kind => kind.Accepts(package.GetProductTag()))?.Make(ScrollContents);
            if (tile == null)
                return;
            bannerList.Add(tile);
        }
        tile.SetPurchasableBannerInfo(package);
    }

    private void CountPages()
    {
        var dots = ScrollPage.Parent!;
        while (dots.ChildCount < BannerCount)
            ScrollPage.Copy();
        // ScrollPage is itself a child here and the pattern for later copies, so one dot stays
        // even without banners. With 5 dots and 3 banners, the last two go.
        while (dots.ChildCount > Math.Max(1, BannerCount))
            dots.Children[^1].Destroy();
        // This can only switch the carousel off, for instance when no package got a tile.
        // Switching on is done in Ui_Shop.TakeProducts.
        Node.IsOn &= BannerCount > 0;
        // The scroll area must know the new number of pages before one of them is centred.
        ScrollSnap.ResetScrollRect(BannerCount);
        SelectRandomProduct();
    }

    private void Center(int page)
    {
        ScrollSnap.StartCenterItem(page);
        Focus();
    }

    private void Focus()
    {
        // Each arrival at a page restarts the wait, whether by timer, finger or jump. Without
        // this, Step would turn again at once.
        duration = Clock.Now + NextTime;
        bannerList.ElementAtOrDefault(ScrollSnap.CurrentPage)?.SetFocus();
    }

    private void PageChanged()
    {
        Focus();
        MainManager.Sound.PlayOneShotSound("Page Transition Sound");
    }

    private sealed record BannerKind(Predicate<string> Accepts, Func<Node, Ui_ShopSpecialPackageBanner?> Make)
    {
        public static BannerKind Of<T>(Predicate<string> accepts)
            where T : Ui_ShopSpecialPackageBanner => new(accepts, static parent => MainManager.UI.NewUIItem<T>(parent));
    }
}
