namespace LateInnings;

/// <summary>The figures of the chests.</summary>
public static class ChestSkins
{
    private static readonly Dictionary<string, string> ofTag = new()
    {
        ["FreeBag"] = "Bag1_Free",
        ["TutorialBag"] = "Bag1_Free",
        ["MiniBag"] = "Bag2_Mini",
        ["BigBag"] = "Bag3_Big",
        ["GiantBag"] = "Bag4_Giant",
        ["UltimateBag"] = "bag5_Ultimate",
        ["ShopBag1"] = "Bag3_Big_Gold",
        ["ShopBag2"] = "bag4_Giant_Gold",
        ["ShopBag3"] = "bag5_Ultimate_Gold",
        ["Bag_Chance"] = "Bag_Chance",
        ["MothersDayBag"] = "bag5_Mday",
    };

    private static readonly HashSet<string> dressed = ["Bag_5001", "Bag_5002", "Bag_5003", "Bag_9001", "Bag_9002", "Bag_9003"];

    /// <summary>Holds the prizes of the strike-out game.</summary>
    public static FigureData? Prize => Load("bag4_Giant_Casino");

    /// <summary>The figure that looks like the chest's picture. Chests for special occasions have one of their own.</summary>
    public static FigureData? Of(GachaBagBaseData? kind) =>
        kind != null && dressed.Contains(kind.PortraitTag) ? Load(kind.PortraitTag) : OfTag(kind?.Tag);

    public static FigureData? OfTag(string? tag) => tag != null && ofTag.TryGetValue(tag, out var name) ? Load(name) : null;

    private static FigureData? Load(string name) =>
        MainManager.AssetBundle.LoadSkeletonDataAsset("bagdirection", name + "_SkeletonData");
}
