namespace baseballplay;

/// <summary>
/// Where a rating stands in a table with a row for every hundred points: some tenths of the way from one row to the next.
/// Ratings beyond the table have its last row.
/// </summary>
public readonly struct RatingPlace<T>
{
    private readonly T from, to;
    private readonly int tenths;

    public RatingPlace(T[] table, int rating)
        : this(table, RatingPlace.Index(rating), RatingPlace.Tenths(rating))
    {
    }

    /// <param name="table">Must not be empty.</param>
    /// <param name="index">Number of the row, from 1.</param>
    /// <param name="tenths">How far the next row counts.</param>
    public RatingPlace(T[] table, int index, int tenths)
    {
        var row = Math.Clamp(index, 1, table.Length) - 1;
        (from, to) = (table[row], table[Math.Min(row + 1, table.Length - 1)]);
        this.tenths = tenths;
    }

    public int this[Func<T, int> column] => MyMath.GetAddRemainderValue(column(from), column(to), tenths);
}

public static class RatingPlace
{
    private const int Rows = 15;

    public static int Index(int rating) => Math.Clamp(rating / 100, 1, Rows);

    public static int Tenths(int rating) => rating / 10 % 10;
}
