/*
 * Looks up, mixes, fades and blends runs of four-byte pixels with hardware vectors. Sample and
 * Stretch fetch colours from a picture, Mix and Fade change them, and Lay puts the outcome, or a
 * picture's own pixels, on a canvas row. The helpers split a vector with Even and Odd, calculate
 * in 16-bit lanes and put it together again with Join. Shares come on two scales: Lerp takes 0 to
 * 256, Product 0 to 255. No state outlives a call, so threads can work on separate rows at once.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// What is done to a run of pixels, as many at once as the processor can. Colours are taken apart into their even and odd
/// bytes, so that each has room for a product. Scratch runs may be read and written up to the next whole vector.
/// </summary>
internal static unsafe class Rows
{
    /// <summary>The most pixels in a scratch run.</summary>
    public const int Length = 128;

    private const MethodImplOptions Hot = MethodImplOptions.AggressiveOptimization;
    private const MethodImplOptions Inline = MethodImplOptions.AggressiveInlining;

    /// <summary>
    /// Each blend is a struct passed as a type argument, so the runtime compiles a separate loop
    /// for each and can inline Mix instead of calling it for every vector.
    /// </summary>
    private interface IBlend
    {
        static abstract Vector<uint> Mix(Vector<uint> over, Vector<uint> under);
    }

    /// <summary>
    /// Four with 128-bit vectors, eight with 256-bit ones. Length is a multiple of both, so a full
    /// scratch run ends on a whole vector.
    /// </summary>
    public static int Lanes => Vector<uint>.Count;

    /// <summary>Looks up colours, each between the pixel at its offset and the neighbours to the right and below.</summary>
    [SkipLocalsInit, MethodImpl(Hot)]
    public static void Sample(uint* picture, int stride, int* offsets, int* across, int* down, uint* colors, int count)
    {
        // Holds two pixels per entry, hence ulong. The count must not exceed Length, or these runs
        // overflow.
        var upper = stackalloc ulong[Length];
        var lower = stackalloc ulong[Length];
        for (var i = 0; i < count; i++)
        {
            // One read takes a pixel and its right neighbour, so the offset must leave room for
            // one more pixel to the right and one more row below. Only real entries are followed;
            // lanes past count mix leftovers that nobody uses.
            var pixel = picture + offsets[i];
            upper[i] = Unsafe.ReadUnaligned<ulong>(pixel);
            lower[i] = Unsafe.ReadUnaligned<ulong>(pixel + stride);
        }

        for (var i = 0; i < count; i += Lanes)
        {
            var (right, below) = (Twice(Vector.Load((uint*)across + i)), Twice(Vector.Load((uint*)down + i)));
            var (upperEven, upperOdd) = Between(upper + i, right);
            var (lowerEven, lowerOdd) = Between(lower + i, right);
            Join(Lerp(upperEven, lowerEven, below), Lerp(upperOdd, lowerOdd, below)).Store(colors + i);
        }
    }

    /// <summary>Looks up colours in one row of a picture, each between the pixel of its column and the next.</summary>
    [SkipLocalsInit, MethodImpl(Hot)]
    public static void Stretch(uint* row, int length, int* columns, int* across, uint* colors, int count)
    {
        var pairs = stackalloc ulong[Lanes];
        for (var i = 0; i < count; i += Lanes)
        {
            var (shares, first) = (Twice(Vector.Load((uint*)across + i)), columns[i]);
            // Unsigned on purpose: a column left of the first wraps to a huge number and fails the
            // test for 16 below, which sends mirrored runs to the slower path.
            var places = Vector.Load((uint*)columns + i) - new Vector<uint>((uint)first);
            // Pick loads 16 pixels from first and again from first + 1, so the pixel at first + 16
            // must still be in the row: with first = 100, length must be at least 117.
            if (Lanes == 8 && first + 16 < length && Vector.LessThanAll(places, new Vector<uint>(16)))
            {
                // They lie close together, as they do unless the picture is shrunk or mirrored.
                var (left, right) = (Pick(row + first, places), Pick(row + first + 1, places));
                Join(Lerp(Even(left), Even(right), shares), Lerp(Odd(left), Odd(right), shares)).Store(colors + i);
                continue;
            }

            // Reads every lane, even past count, so the padding of columns must hold valid columns
            // too.
            for (var lane = 0; lane < Lanes; lane++)
            {
                pairs[lane] = Unsafe.ReadUnaligned<ulong>(row + columns[i + lane]);
            }

            var (even, odd) = Between(pairs, shares);
            Join(even, odd).Store(colors + i);
        }
    }

    /// <summary>Mixes two runs; the second one's share is of 256.</summary>
    [MethodImpl(Hot)]
    public static void Mix(uint* first, uint* second, int share, uint* colors, int count)
    {
        // Share 0 gives the first run exactly and 256 the second. The target may be one of the
        // inputs, since each vector is loaded before it is stored.
        var shares = new Vector<ushort>((ushort)share);
        for (var i = 0; i < count; i += Lanes)
        {
            var (from, to) = (Vector.Load(first + i), Vector.Load(second + i));
            Join(Lerp(Even(from), Even(to), shares), Lerp(Odd(from), Odd(to), shares)).Store(colors + i);
        }
    }

    /// <summary>Multiplies each colour by its share, of 255.</summary>
    [MethodImpl(Hot)]
    public static void Fade(uint* colors, int* shares, int count)
    {
        for (var i = 0; i < count; i += Lanes)
        {
            Times(Vector.Load(colors + i), Vector.Load((uint*)shares + i)).Store(colors + i);
        }
    }

    /// <summary>Lays colours over a row of the canvas, after exchanging red and blue if asked, and tinting them.</summary>
    public static void Lay(uint* colors, uint* row, int count, SKBlendMode blend, uint tint, bool swaps)
    {
        // Whatever has no case is laid as SrcOver, so callers ask CanLay first. A new blend needs
        // an entry in both places.
        switch (blend)
        {
            case SKBlendMode.Src:
                Lay<Replace>(colors, row, count, tint, swaps);
                break;
            case SKBlendMode.Plus:
                Lay<Add>(colors, row, count, tint, swaps);
                break;
            case SKBlendMode.SrcATop:
                Lay<Atop>(colors, row, count, tint, swaps);
                break;
            case SKBlendMode.DstIn:
                Lay<KeepInside>(colors, row, count, tint, swaps);
                break;
            case SKBlendMode.DstOut:
                Lay<KeepOutside>(colors, row, count, tint, swaps);
                break;
            case SKBlendMode.Modulate:
                Lay<Multiply>(colors, row, count, tint, swaps);
                break;
            default:
                Lay<Over>(colors, row, count, tint, swaps);
                break;
        }
    }

    public static bool CanLay(SKBlendMode blend) => blend is SKBlendMode.SrcOver or SKBlendMode.Src or SKBlendMode.Plus
        or SKBlendMode.SrcATop or SKBlendMode.DstIn or SKBlendMode.DstOut or SKBlendMode.Modulate;

    [SkipLocalsInit, MethodImpl(Hot)]
    private static void Lay<T>(uint* colors, uint* row, int count, uint tint, bool swaps)
        where T : IBlend
    {
        if (count < Lanes)
        {
            // Neither run may be touched beyond its end.
            var room = stackalloc uint[2 * Lanes];
            Copy(colors, room, count);
            Copy(row, room + Lanes, count);
            // Lanes past count hold leftovers from the stack; they are blended too, but only count
            // pixels are copied back.
            T.Mix(Prepare(Vector.Load(room), tint, swaps), Vector.Load(room + Lanes)).Store(room);
            Copy(room, row, count);
            return;
        }

        // The last vector overlaps the one before it, so it is worked out while the row is still as it was.
        var (end, isPlain) = (count - Lanes, tint == uint.MaxValue && !swaps);
        // With count = 20 and 8 lanes, end is 12: the loop writes pixels 0 to 15 and this vector
        // 12 to 19. Worked out after the loop, it would blend 12 to 15 twice.
        var last = T.Mix(Prepare(Vector.Load(colors + end), tint, swaps), Vector.Load(row + end));
        for (var i = 0; i < end; i += Lanes)
        {
            var over = Vector.Load(colors + i);
            // Two shortcuts for Over alone: opaque colours are copied unmixed, and wholly empty
            // ones leave the row untouched. Other blends can't skip zeros, as DstIn clears the row
            // there.
            if (typeof(T) == typeof(Over) && isPlain && Vector.GreaterThanOrEqualAll(over, new Vector<uint>(0xFF000000)))
            {
                over.Store(row + i);
            }
            else if (typeof(T) != typeof(Over) || over != Vector<uint>.Zero)
            {
                T.Mix(Prepare(over, tint, swaps), Vector.Load(row + i)).Store(row + i);
            }
        }

        last.Store(row + end);
    }

    [MethodImpl(Inline)]
    private static void Copy(uint* from, uint* to, int count)
    {
        for (var i = 0; i < count; i++)
        {
            to[i] = from[i];
        }
    }

    [MethodImpl(Inline)]
    private static Vector<uint> Prepare(Vector<uint> colors, uint tint, bool swaps)
    {
        if (swaps)
        {
            // Bytes 0 and 2 are red and blue. The XOR clears them and the shifts put them back
            // exchanged: 0xFF112233 becomes 0xFF332211.
            var even = Even(colors).As<ushort, uint>();
            colors = (colors ^ even) | (even << 16) | (even >> 16);
        }

        // The tint comes after the exchange, so it must be packed in the canvas's byte order.
        return tint == uint.MaxValue ? colors : Multiply.Mix(colors, new Vector<uint>(tint));
    }

    /// <summary>Eight of the next sixteen pixels.</summary>
    [MethodImpl(Inline)]
    private static Vector<uint> Pick(uint* pixels, Vector<uint> places)
    {
        // Places must be below 16. Place 11 becomes index 3 in both halves, and being above 7 it
        // takes the later one. The mask keeps the indices in the range where ShuffleNative is well
        // defined.
        var (all, seven) = (places.AsVector256(), Vector256.Create(7u));
        var early = Vector256.ShuffleNative(Vector256.Load(pixels), all & seven);
        var late = Vector256.ShuffleNative(Vector256.Load(pixels + 8), all & seven);
        return Vector256.ConditionalSelect(Vector256.GreaterThan(all, seven), late, early).AsVector();
    }

    /// <summary>Mixes pairs of neighbours.</summary>
    [MethodImpl(Inline)]
    private static (Vector<ushort> Even, Vector<ushort> Odd) Between(ulong* pairs, Vector<ushort> shares)
    {
        var (early, late) = (Vector.Load(pairs), Vector.Load(pairs + Vector<ulong>.Count));
        // The lower half of each pair is the left pixel, the upper half the right one.
        var (left, right) = (Vector.Narrow(early, late), Vector.Narrow(early >> 32, late >> 32));
        return (Lerp(Even(left), Even(right), shares), Lerp(Odd(left), Odd(right), shares));
    }

    /// <summary>
    /// A negative difference wraps around, but the sum comes out right, as it lies between 0 and
    /// 65,408 and fits 16 bits. From 200 to 100 with share 64: 51,200 − 6,400 + 128 = 44,928, and ÷
    /// 256 gives 175.
    /// </summary>
    [MethodImpl(Inline)]
    private static Vector<ushort> Lerp(Vector<ushort> from, Vector<ushort> to, Vector<ushort> shares) =>
        ((from << 8) + ((to - from) * shares) + new Vector<ushort>(128)) >> 8;

    [MethodImpl(Inline)]
    private static Vector<uint> Times(Vector<uint> colors, Vector<uint> shares) =>
        Join(Product(Even(colors), Twice(shares)), Product(Odd(colors), Twice(shares)));

    /// <summary>a × b ÷ 255, rounded.</summary>
    [MethodImpl(Inline)]
    private static Vector<ushort> Product(Vector<ushort> a, Vector<ushort> b)
    {
        // Stays within 16 bits for factors up to 255: 65,025 + 128 + 254 = 65,407. A factor of 255
        // leaves the other unchanged: 200 × 255 gives 51,128, then 51,327, then 200.
        var product = (a * b) + new Vector<ushort>(128);
        return (product + (product >> 8)) >> 8;
    }

    /// <summary>
    /// Adds byte by byte and stops at 255, so 200 + 100 doesn't carry into the next channel.
    /// </summary>
    [MethodImpl(Inline)]
    private static Vector<uint> Sum(Vector<uint> a, Vector<uint> b) =>
        Vector.AddSaturate(a.As<uint, byte>(), b.As<uint, byte>()).As<byte, uint>();

    /// <summary>
    /// Copies a pixel's share into both of its 16-bit lanes; it must fit in 16 bits.
    /// </summary>
    [MethodImpl(Inline)]
    private static Vector<ushort> Twice(Vector<uint> shares) => (shares | (shares << 16)).As<uint, ushort>();

    [MethodImpl(Inline)]
    private static Vector<ushort> Even(Vector<uint> colors) => colors.As<uint, ushort>() & new Vector<ushort>(0xFF);

    [MethodImpl(Inline)]
    private static Vector<ushort> Odd(Vector<uint> colors) => colors.As<uint, ushort>() >> 8;

    /// <summary>
    /// Both halves must be at most 255, or even lanes would spill into the odd bytes.
    /// </summary>
    [MethodImpl(Inline)]
    private static Vector<uint> Join(Vector<ushort> even, Vector<ushort> odd) => (even | (odd << 8)).As<ushort, uint>();

    /// <summary>
    /// The colours are already multiplied by their alpha, so only the canvas is scaled, by 255 −
    /// alpha, which is what ~over &gt;&gt; 24 yields.
    /// </summary>
    private readonly struct Over : IBlend
    {
        [MethodImpl(Inline)]
        public static Vector<uint> Mix(Vector<uint> over, Vector<uint> under) => Sum(over, Times(under, ~over >> 24));
    }

    private readonly struct Replace : IBlend
    {
        public static Vector<uint> Mix(Vector<uint> over, Vector<uint> under) => over;
    }

    private readonly struct Add : IBlend
    {
        [MethodImpl(Inline)]
        public static Vector<uint> Mix(Vector<uint> over, Vector<uint> under) => Sum(over, under);
    }

    /// <summary>
    /// Serves the Modulate blend and also every tint, through Prepare.
    /// </summary>
    private readonly struct Multiply : IBlend
    {
        [MethodImpl(Inline)]
        public static Vector<uint> Mix(Vector<uint> over, Vector<uint> under) =>
            Join(Product(Even(over), Even(under)), Product(Odd(over), Odd(under)));
    }

    /// <summary>
    /// The two shares of the canvas's alpha add up to it again, so the canvas keeps its alpha.
    /// </summary>
    private readonly struct Atop : IBlend
    {
        [MethodImpl(Inline)]
        public static Vector<uint> Mix(Vector<uint> over, Vector<uint> under) =>
            Sum(Times(over, under >> 24), Times(under, ~over >> 24));
    }

    /// <summary>
    /// Only the alpha of the prepared colours counts, the tint's included; their red, green and
    /// blue have no effect.
    /// </summary>
    private readonly struct KeepInside : IBlend
    {
        [MethodImpl(Inline)]
        public static Vector<uint> Mix(Vector<uint> over, Vector<uint> under) => Times(under, over >> 24);
    }

    private readonly struct KeepOutside : IBlend
    {
        [MethodImpl(Inline)]
        public static Vector<uint> Mix(Vector<uint> over, Vector<uint> under) => Times(under, ~over >> 24);
    }
}
