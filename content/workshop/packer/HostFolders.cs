using System.IO.Enumeration;

namespace LateInnings.Packer;

/// <summary>
/// The folders in which the content host offers bundles. The game fetches most at its start; "folders.txt" names the others,
/// which come when they are needed: a folder, then the bundles in it.
/// </summary>
internal sealed class HostFolders
{
    /// <summary>What lies below it is for the content host alone.</summary>
    public const string Root = "host";

    /// <summary>The game asks for all of this folder at every start.</summary>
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

    public IEnumerable<string> All => _lines.Select(static line => line.Folder).Prepend(OfProgram).Distinct();

    public string Of(string bundle) =>
        _lines.Find(line => FileSystemName.MatchesSimpleExpression(line.Pattern, bundle)).Folder ?? OfProgram;
}
