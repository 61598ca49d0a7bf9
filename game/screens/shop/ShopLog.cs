namespace LateInnings;

/// <summary>What the shop tells the statistics.</summary>
public static class ShopLog
{
    public static void Tell(string what) => MainManager.Platform.FirebaseLogEvent(what);

    /// <summary>Adds the English name of a product, and the number of its bundle where it has one.</summary>
    public static void Tell(string what, string? nameKey, int? bundle = null)
    {
        var name = string.Concat(MainManager.Localization.GetEngLocalizedValue(nameKey ?? "").Split());
        Tell(bundle is null ? $"{what}_{name}" : $"{what}_{name}_{bundle}");
    }
}
