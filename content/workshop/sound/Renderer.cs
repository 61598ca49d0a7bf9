namespace LateInnings.SoundWorkshop;

/// <summary>Fills a folder with sound files, to be packed with the rest of the content.</summary>
public static class Renderer
{
    public static void Write(IReadOnlyList<Recipe> recipes, string folder)
    {
        // Whole paths can be compared with those that the system gives.
        var wanted = recipes
            .Select(recipe => (recipe, Path: Path.GetFullPath(Path.Join(folder, recipe.Place + SoundFile.Extension)))).ToList();
        foreach (var path in wanted.Select(file => Path.GetDirectoryName(file.Path)!).Distinct())
        {
            Directory.CreateDirectory(path);
        }

        // One at a time from the list, as the long ones at its top would otherwise wait for one another.
        Parallel.ForEach(System.Collections.Concurrent.Partitioner.Create(wanted, loadBalance: true), file =>
            WriteIfNew(file.Path, file.recipe.Pack()));
        foreach (var old in Directory.GetFiles(folder, "*" + SoundFile.Extension, SearchOption.AllDirectories)
            .Select(Path.GetFullPath).Except(wanted.Select(file => file.Path)))
        {
            File.Delete(old);
        }
    }

    /// <summary>A file that stays the same keeps its time, so nothing is packed or copied for its sake.</summary>
    private static void WriteIfNew(string path, byte[] content)
    {
        if (!File.Exists(path) || !File.ReadAllBytes(path).AsSpan().SequenceEqual(content))
        {
            File.WriteAllBytes(path, content);
        }
    }
}
