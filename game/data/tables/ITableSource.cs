namespace LateInnings;

/// <summary>Where the texts of the tables come from.</summary>
public interface ITableSource
{
    /// <summary>The text of a table in a bundle, or null when there is none.</summary>
    string? ReadTable(string bundleName, string tableName);
}

/// <summary>Bundles as plain folders, the way the project keeps them.</summary>
public sealed class TableFolder(string bundles) : ITableSource
{
    public string? ReadTable(string bundleName, string tableName)
    {
        var path = Path.Combine(bundles, bundleName, tableName + ".json");
        return File.Exists(path) ? File.ReadAllText(path) : null;
    }
}

/// <summary>The bundles that the game has open.</summary>
public sealed class OpenBundles : ITableSource
{
    public string? ReadTable(string bundleName, string tableName) =>
        MainManager.AssetBundle.LoadAssetBundleObject(bundleName + GameConfig.AssetBundleExtension)
            ?.Load<TextAsset>(tableName + ".json")?.Text;
}
