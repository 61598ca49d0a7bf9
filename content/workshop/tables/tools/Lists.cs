namespace LateInnings.Workshop;

/// <summary>Lists written by hand: one entry a line, its parts between bars, # before a remark.</summary>
internal static class Lists
{
    public static IEnumerable<string[]> Read(string workshop, string name) => File.ReadLines(Path.Combine(workshop, name))
        .Where(line => line.Length > 0 && line[0] != '#')
        .Select(line => line.Split('|', StringSplitOptions.TrimEntries));
}
