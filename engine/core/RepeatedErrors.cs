namespace LateInnings.Engine;

/// <summary>Keeps an error that comes in every step from filling the log: it is told once, and from then on counted.</summary>
public sealed class RepeatedErrors
{
    private const int MostKinds = 1000;

    private readonly Dictionary<string, int> _counts = [];

    /// <summary>What to write for a line of the log; null for nothing.</summary>
    public string? Filter(string line)
    {
        if (!line.StartsWith("error", StringComparison.Ordinal))
        {
            return line;
        }

        if (_counts.Count > MostKinds)
        {
            _counts.Clear();
        }

        var count = _counts[line] = _counts.GetValueOrDefault(line) + 1;
        return count == 1 ? line : Math.Log10(count) % 1 == 0 ? $"{count} times by now: {line.Split('\n')[0]}" : null;
    }
}
