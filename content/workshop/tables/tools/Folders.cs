/*
 * Walks from the program's own folder up through its parents and returns the first content folder
 * that holds a workshop folder, or throws when the root is passed.
 */
namespace LateInnings.Workshop;

public static class Folders
{
    /// <summary>The project's content folder, looked for upwards from the program.</summary>
    public static string FindContent()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var content = Path.Combine(folder.FullName, "content");
            if (Directory.Exists(Path.Combine(content, "workshop")))
                return content;
        }
        throw new DirectoryNotFoundException("no folder content/workshop above " + AppContext.BaseDirectory);
    }
}
