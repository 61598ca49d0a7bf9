using System.Buffers.Binary;

namespace LateInnings.Engine;

/// <summary>
/// What writer and reader of sound files share. The format is QOA, "Quite OK Audio": open, simple, a fifth of the size of
/// plain samples. Both sides guess each sample from the four before it; the file tells how far the guess was off, in steps
/// whose size changes every twenty samples.
/// </summary>
internal static class Qoa
{
    public const uint Mark = 0x716F6166; // "qoaf"
    public const int HeaderSize = 8;
    public const int SliceLength = 20;
    public const int FrameLength = 256 * SliceLength;

    /// <summary>What each of the eight codes stands for, for each of the sixteen sizes.</summary>
    public static readonly int[][] Corrections = [.. Enumerable.Range(1, 16).Select(static size =>
    {
        var step = (int)Math.Round(Math.Pow(size, 2.75));
        int[] sizes = [.. new[] { 3, 10, 18, 28 }.Select(quarters => ((step * quarters) + 2) / 4)];
        return sizes.SelectMany(static value => new[] { value, -value }).ToArray();
    })];

    /// <summary>Bytes of a frame with so many samples a side.</summary>
    public static int SizeOfFrame(int length, int sides) => 8 + (sides * (16 + ((length + SliceLength - 1) / SliceLength * 8)));

    /// <summary>Makes the samples of a frame of this length, sides in turn, and tells how many they are.</summary>
    public static int Decode(ReadOnlySpan<byte> frame, int length, int sides, Span<short> target)
    {
        frame = frame[8..];
        Span<Guesser> guessers = stackalloc Guesser[sides];
        for (var side = 0; side < sides; side++)
        {
            guessers[side] = new(Take(ref frame), Take(ref frame));
        }

        for (var start = 0; start < length; start += SliceLength)
        {
            var end = Math.Min(start + SliceLength, length);
            for (var side = 0; side < sides; side++)
            {
                var slice = (ulong)Take(ref frame);
                var corrections = Corrections[slice >> 60];
                for (var i = start; i < end; i++, slice <<= 3)
                {
                    target[(i * sides) + side] = (short)guessers[side].Next(corrections[(slice >> 57) & 7]);
                }
            }
        }

        return length * sides;
    }

    private static long Take(ref ReadOnlySpan<byte> bytes)
    {
        var value = BinaryPrimitives.ReadInt64BigEndian(bytes);
        bytes = bytes[8..];
        return value;
    }

    /// <summary>Guesses the next sample and learns from each miss.</summary>
    public struct Guesser
    {
        private int _past1, _past2, _past3, _past4, _weight1, _weight2, _weight3, _weight4;

        /// <summary>Takes four past samples and four weights, oldest first, as a frame begins with them.</summary>
        public Guesser(long past, long weights)
        {
            (_past1, _past2, _past3, _past4) = Split(past);
            (_weight1, _weight2, _weight3, _weight4) = Split(weights);
        }

        public readonly long Past => Join(_past1, _past2, _past3, _past4);

        public readonly long Weights => Join(_weight1, _weight2, _weight3, _weight4);

        /// <summary>Weights as large as this would soon not fit their places in the file.</summary>
        public readonly bool IsWild =>
            Math.Max(Math.Abs(_weight1), Math.Abs(_weight2)) > 28000 || Math.Max(Math.Abs(_weight3), Math.Abs(_weight4)) > 28000;

        /// <summary>The next sample, by its guess and the correction to it.</summary>
        public int Next(int correction)
        {
            var sample = Math.Clamp(Guess() + correction, short.MinValue, short.MaxValue);
            var nudge = correction >> 4;
            _weight1 += _past1 < 0 ? -nudge : nudge;
            _weight2 += _past2 < 0 ? -nudge : nudge;
            _weight3 += _past3 < 0 ? -nudge : nudge;
            _weight4 += _past4 < 0 ? -nudge : nudge;
            (_past1, _past2, _past3, _past4) = (_past2, _past3, _past4, sample);
            return sample;
        }

        public readonly int Guess() =>
            ((_weight1 * _past1) + (_weight2 * _past2) + (_weight3 * _past3) + (_weight4 * _past4)) >> 13;

        private static (int, int, int, int) Split(long four) =>
            ((short)(four >> 48), (short)(four >> 32), (short)(four >> 16), (short)four);

        private static long Join(int a, int b, int c, int d) =>
            ((long)(ushort)a << 48) | ((long)(ushort)b << 32) | ((long)(ushort)c << 16) | (ushort)d;
    }
}
