using LateInnings.Workshop;

// Writes the tables and texts of the game from the rules and lists beside this file:
//     dotnet run --project content/workshop/tables
var content = Folders.FindContent();
foreach (var (path, text) in Bundles.Build(content))
{
    var target = Path.Combine(content, path);
    Directory.CreateDirectory(Path.GetDirectoryName(target)!);
    File.WriteAllText(target, text);
    Console.WriteLine(path);
}
