namespace LateInnings.Services;

/// <summary>Names as they are given in some countries.</summary>
public sealed class PersonName
{
    private const int Longest = 10;

    /// <summary>Codes of the countries, with spaces between them, as all lists here.</summary>
    public string Flags { get; set; } = "";

    public string First { get; set; } = "";

    public string Family { get; set; } = "";

    /// <summary>A different name for each number, up to the square of the names here.</summary>
    public string Combine(int number)
    {
        var (first, family) = (First.Split(' '), Family.Split(' '));
        var one = first[number % first.Length];
        var other = family[((number / first.Length) + number) % family.Length];
        return one.Length + other.Length < Longest ? $"{one} {other}" : one + other;
    }
}
