namespace LateInnings;

/// <summary>The figures of the chests.</summary>
public static class ChestSkins
{
    private static readonly Dictionary<string, string> s_ofTag = new()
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

    /// <summary>Holds the prizes of the strike-out game.</summary>
    public static FigureData? Prize => Load("bag4_Giant_Casino");

    public static FigureData? OfTag(string? tag) => tag != null && s_ofTag.TryGetValue(tag, out var name) ? Load(name) : null;

    private static FigureData? Load(string name) =>
        MainManager.AssetBundle.LoadSkeletonDataAsset("bagdirection", name + "_SkeletonData");
}
