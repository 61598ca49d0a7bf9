namespace LateInnings.SoundWorkshop.Voice;

/// <summary>
/// What a mouth does for a two-hundredth of a second: its shape as a row of tubes, how hard it is blown, how loud it is,
/// and whether the cords sound (1) or only breath comes (0).
/// </summary>
public readonly record struct Moment(double[] Mouth, double Strength, double Level, double Voice)
{
    public const int Tubes = 24;
    public const int Size = Tubes + 3;

    private const double Quietest = -100;

    /// <summary>One byte for each value. Near their ends tubes need finer steps, which the arcsine gives them.</summary>
    public byte[] ToBytes() =>
    [
        .. Mouth.Select(tube => (byte)(sbyte)Math.Round(Math.Asin(tube) / (Math.PI / 2) * sbyte.MaxValue)),
        Loudness(Strength), Loudness(Level), (byte)Math.Round(Voice * byte.MaxValue),
    ];

    public static Moment Read(byte[] bytes) => new(
        [.. bytes.Take(Tubes).Select(tube => Math.Sin((sbyte)tube * (Math.PI / 2) / sbyte.MaxValue))],
        Factor(bytes[Tubes]), Factor(bytes[Tubes + 1]), (double)bytes[Tubes + 2] / byte.MaxValue);

    private static byte Loudness(double factor) =>
        (byte)Math.Round(Math.Clamp(1 - Blocks.Decibels.Of(factor) / Quietest, 0, 1) * byte.MaxValue);

    private static double Factor(byte loudness) => Blocks.Decibels.ToFactor(Quietest * (1 - (double)loudness / byte.MaxValue));
}
