using static LateInnings.GameDefine;

namespace LateInnings;

/// <summary>What the screens of products share. As a component it carries one download, and ends with it.</summary>
public class ShopMainProduct : Component
{
    public const int Gems = 1, Coins = 2;
    private const string Folder = "ShopData";

    /// <summary>Whether the player can pay. If not, he is offered the way to what he lacks.</summary>
    /// <param name="callback">Runs when he has taken it.</param>
    public static bool IsPurchasable(int priceType, int price, Action? callback) => priceType switch
    {
        Gems => Shortage.CanPayGems(price, callback),
        Coins => Shortage.CanPayCoins(price, callback),
        _ => true,
    };

    public static void MoveToShop(Ui_Shop.ShopProductPosition position, Action? callback, string titleKey, string textKey) =>
        Shortage.Tell(position, callback, titleKey, textKey);

    public static List<ShopCashPurchasablePackageData> ContentsOf(ProductRows package) =>
        MainManager.Database.LoadShopCashPurchasablePackageData(package.GetChargeCashAmount(), viewOrder: true);

    public static bool ContainsBag(ProductRows package) => ContentsOf(package).Exists(IsChest);

    public static int ContainsBagItemIndex(ProductRows package) => ContentsOf(package).Find(IsChest)?.ItemParam1 ?? 0;

    /// <summary>What a kind of chest holds for this player.</summary>
    public static GachaBagRewardData? RewardsOf(int chest) =>
        MainManager.Database.LoadGachaBagDataByChestIndex(chest, MainManager.MyInfo.GetMyFinalOpenStadium());

    /// <summary>Lets a chest's figure repeat a motion. Nobody listens to its cues, so it is silent.</summary>
    public static void ShowChest(Figure figure, GachaBagBaseData? kind, string motion = "bag_unlock_complete_anim")
    {
        (figure.StartMotion, figure.StartLoops) = (motion, true);
        if (ChestSkins.Of(kind) is var skin && skin != figure.Data)
            figure.Data = skin;
        figure.Node.IsOn = figure.Data != null;
    }

    /// <summary>How the shop's pictures are named after a rarity.</summary>
    public static string NameOf(eCardRarity rarity) => rarity switch
    {
        eCardRarity.Rare => "Rare",
        eCardRarity.Epic => "Epic",
        eCardRarity.Legendary => "Legend",
        _ => "Common",
    };

    /// <summary>Three cards of a rarity, face down.</summary>
    public static Sprite? StackOf(eCardRarity rarity) =>
        MainManager.AssetBundle.ResourcesLoad<Sprite>("Shop", "Card_" + NameOf(rarity));

    /// <summary>Names come from the server and go into addresses. One with "none" in it stands for no view.</summary>
    public static bool IsViewName(string name) =>
        name != "" && !name.Contains("none")
            && name.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-');

    /// <summary>Fetches a view and puts it below the parent, in place of what was there.</summary>
    /// <param name="callback">Gets the view, or none when there is none. It isn't called when the one in place is right.</param>
    public static void Download(Node parent, string name, Action<Node?>? callback = null)
    {
        if (IsViewName(name))
            new Node(nameof(ShopMainProduct)).Add<ShopMainProduct>().DownloadNow(parent, Folder, name, callback);
    }

    public void DownloadNow(Node parent, string folder, string name, Action<Node?>? callback) =>
        Run(MainManager.Download.CheckExtraShopProduct(GameConfig.AssetBundleUrl, folder, name, isNew =>
        {
            Node.Destroy();
            if (parent == null || (!isNew && parent.Child(0)?.Name == name))
                return;
            parent.DestroyChildren();
            var view = MainManager.AssetBundle.LoadGameObject(name)?.Create(parent);
            view?.Name = name;
            callback?.Invoke(view);
        }));

    private static bool IsChest(ShopCashPurchasablePackageData row) =>
        (PurchasedItemType)row.ItemType is PurchasedItemType.GachaBagByBase or PurchasedItemType.GachaBagByReward;
}
