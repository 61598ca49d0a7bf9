namespace LateInnings;

/// <summary>Shows what was in a package, one thing a second. Its chests are opened last.</summary>
public class Ui_PackageOpenDirection : UIWindow
{
    public Figure PackageAnimation = null!;
    public RewardView ProductContentImage = null!;
    public RewardCard ProductContentCard = null!;
    public Image ProductContentIcon = null!;
    public float delayTime = 1;

    private bool shopUpdate;
    private Action? CloseCallbackFunc;
    private GachaRewardResult[] chests = [];

    private static Ui_Shop? Shop => MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetShopUI();

    public override void OpenWindow()
    {
        base.OpenWindow();
        Node.MoveToFront();
        MainManager.UI.CloseWindow<Ui_StartGuide>();
    }

    public override void CloseWindow()
    {
        if (shopUpdate)
            MainManager.Network.ShopUpdate();
        shopUpdate = false;
        base.CloseWindow();
        Shop?.BannerScrollResume();
    }

    /// <summary>Who is in a hurry goes on to the chests: he would never see what was in them.</summary>
    public override void CloseUI() => End();

    /// <param name="shopUpdate">The shop is fetched anew when the window closes.</param>
    public void SetPackageContents(List<DirectionInfo> directionInfos, bool shopUpdate)
    {
        (this.shopUpdate, CloseCallbackFunc) = (this.shopUpdate || shopUpdate, null);
        chests =
        [
            .. directionInfos.Where(static item => item.Reward.IsChest)
                .SelectMany(static item => item.BagRewardData ?? []).Distinct(),
        ];
        StopRoutines();
        Run(PlayDirection([.. directionInfos]));
    }

    /// <summary>Runs once, after the last thing or chest of the present package.</summary>
    public void SetCloseCallBackFunc(Action? call_back_func) => CloseCallbackFunc = call_back_func ?? CloseCallbackFunc;

    private IEnumerator<Wait> PlayDirection(DirectionInfo[] items)
    {
        ProductContentImage.Node.Parent!.IsOn = false;
        foreach (var item in items.Where(static item => !item.Reward.IsChest && item.ItemType < GameDefine.PurchasedItemType.MAX))
        {
            Show(item);
            yield return Wait.Seconds(delayTime);
        }

        // Who brought nothing but chests names his close action first.
        yield return Wait.Step;
        End();
    }

    private void Show(DirectionInfo item)
    {
        ProductContentImage.Node.Parent!.IsOn = true;
        ProductContentImage.Show(item.Reward, item.ProductImage);
        // A card stands here as in the deck, with its level and copies.
        ProductContentImage.Node.IsOn = !item.Reward.IsCard;
        ProductContentCard.Node.IsOn = item.Reward.IsCard;
        if (item.Reward.IsCard)
            ProductContentCard.Show(item.Reward);
        ProductContentIcon.Node.IsOn = item.Reward.IsMoney;
        ProductContentIcon.Sprite = item.Reward.MoneyIcon;
        PackageAnimation.State.Play(0, "Product_In");
        MainManager.Sound.PlayOneShotSound(item.Reward.IsCard ? "card_reveal_rare" : "card_reveal_common");
    }

    private void End()
    {
        var (closed, waiting) = (CloseCallbackFunc, chests);
        (CloseCallbackFunc, chests) = (null, []);
        MainManager.UI.DeleteStackElement(this);
        StopRoutines();
        if (waiting.Length == 0)
            CloseWindow();
        else
            Run(CloseOnceCovered());
        Ui_BagOpenDirection.OpenInTurn(waiting, () =>
        {
            closed?.Invoke();
            MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.CheckCardChangeTutorial);
        });
    }

    /// <summary>The first chest fades in over the last thing, not over the offer that the player has just bought.</summary>
    private IEnumerator<Wait> CloseOnceCovered()
    {
        yield return Wait.Seconds(0.2f);
        CloseWindow();
    }

    /// <summary>One thing to show, or chests to open in their turn.</summary>
    public class DirectionInfo
    {
        public GameDefine.PurchasedItemType ItemType;
        public int ProductIndex;
        public int ProductCount;
        public string ProductImage = "";
        public GachaRewardResult[]? BagRewardData;

        internal Reward Reward => new(ItemType, ProductIndex, ProductCount);
    }
}
