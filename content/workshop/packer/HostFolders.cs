using System.IO.Enumeration;

namespace LateInnings.Packer;

/// <summary>
/// The folders in which bundles are offered. Most come with the program; "folders.txt" names the others, which the game
/// fetches from the content host: a folder, then the bundles in it.
/// </summary>
internal sealed class HostFolders
{
    public const string OfProgram = "BaseAssetBundle";

    private readonly List<(string Folder, string Pattern)> _lines;

    public HostFolders(string file) => _lines = File.Exists(file)
        ?
        [
            .. File.ReadLines(file)
                .Select(static line => line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
                .SelectMany(static words => words.Skip(1).Select(pattern => (words[0], pattern))),
        ]
        : [];

    public string Of(string bundle) =>
        _lines.Find(line => FileSystemName.MatchesSimpleExpression(line.Pattern, bundle)).Folder ?? OfProgram;
}
