/*
 * Turns a stereo mix into the bytes of a QOA file and back. Encoding brings the mix to the file's
 * rate, rounds it to 16 bits and cuts it into frames, for whose slices a search finds the step
 * size with the least squared error. Each side's guesser and last step size pass from slice to
 * slice and frame to frame, so frames must be made in order. Decoding reads the samples through
 * the engine's own decoder and returns them at the workshop's rate.
 */
using System.Buffers.Binary;
using LateInnings.Engine;
using LateInnings.SoundWorkshop.Blocks;

namespace LateInnings.SoundWorkshop;

/// <summary>Writes sounds in the form that the game reads.</summary>
public static class SoundFile
{
    /// <summary>
    /// The renderer names its files by this and also finds outdated ones by it, so files with a
    /// former ending would stay in the folder after a change.
    /// </summary>
    public const string Extension = ".qoa";

    /// <summary>The whole file. Sounds that are alike on both sides take half the room.</summary>
    public static byte[] Encode(Mix mix, int rate = Signal.Rate, bool loops = false)
    {
        mix = Sampled(mix, Signal.Rate, rate, loops);
        // Compared before rounding, so sides that differ by less than one 16-bit step still count
        // as stereo.
        var isMono = mix.Left.Samples.AsSpan().SequenceEqual(mix.Right.Samples);
        short[][] sides = isMono ? [Whole(mix.Left)] : [Whole(mix.Left), Whole(mix.Right)];
        var (length, frames) = (sides[0].Length, new List<byte[]>());
        var guessers = Array.ConvertAll(sides, _ => new Qoa.Guesser(0, 0x0000_0000_E000_4000));
        var sizes = new int[sides.Length];
        for (var start = 0; start < length; start += Qoa.FrameLength)
        {
            var end = Math.Min(start + Qoa.FrameLength, length);
            frames.Add(EncodeFrame(rate, Array.ConvertAll(sides, side => side.AsMemory(start..end)), guessers, sizes));
        }

        var header = new byte[Qoa.HeaderSize];
        BinaryPrimitives.WriteUInt32BigEndian(header, Qoa.Mark);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), length);
        return [.. header, .. frames.SelectMany(frame => frame)];
    }

    /// <summary>What the game will hear of a file.</summary>
    public static Mix Decode(byte[] file, bool loops)
    {
        var (length, sides) = (BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(4)), file[Qoa.HeaderSize]);
        var samples = new short[length * sides];
        for (var (start, place) = (0, Qoa.HeaderSize); start < length; start += Qoa.FrameLength)
        {
            Qoa.Decode(file.AsSpan(place), Math.Min(Qoa.FrameLength, length - start), sides, samples.AsSpan(start * sides));
            // The full size is right even though the last frame may be shorter, as nothing is read
            // after that one.
            place += Qoa.SizeOfFrame(Qoa.FrameLength, sides);
        }

        // The top byte of these four holds the number of sides, so it is masked away.
        var rate = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(Qoa.HeaderSize)) & 0xFFFFFF;
        return Sampled(new(Side(0), Side(sides - 1)), rate, Signal.Rate, loops);

        Signal Side(int side) => new([.. Enumerable.Range(0, length).Select(i => samples[(i * sides) + side] / 32767f)]);
    }

    /// <summary>
    /// The length becomes a double before it is multiplied: 100,000 samples times 44,100 would
    /// overflow an int.
    /// </summary>
    private static Mix Sampled(Mix mix, int from, int to, bool loops) => from == to
        ? mix
        : mix.Each(side => side.Sampled((int)Math.Round((double)side.Samples.Length * to / from), loops));

    private static byte[] EncodeFrame(int rate, Memory<short>[] sides, Qoa.Guesser[] guessers, int[] sizes)
    {
        var length = sides[0].Length;
        var frame = new byte[Qoa.SizeOfFrame(length, sides.Length)];
        var place = 0;
        // From the top: 8 bits for the sides, 24 for the rate, 16 each for samples per side and
        // bytes in the frame. A value too large for its field would spill into the next.
        Write((long)sides.Length << 56 | (long)rate << 32 | (long)length << 16 | (uint)frame.Length);
        for (var side = 0; side < sides.Length; side++)
        {
            // A guesser that lost its way starts afresh with the frame.
            if (guessers[side].IsWild)
            {
                guessers[side] = new(guessers[side].Past, 0);
            }

            // Written after any fresh start, so that the reader sets out from the same state as
            // the slices below.
            Write(guessers[side].Past);
            Write(guessers[side].Weights);
        }

        for (var start = 0; start < length; start += Qoa.SliceLength)
        {
            for (var side = 0; side < sides.Length; side++)
            {
                var samples = sides[side].Span[start..Math.Min(start + Qoa.SliceLength, length)];
                Write(EncodeSlice(samples, ref guessers[side], ref sizes[side]));
            }
        }

        return frame;

        void Write(long value)
        {
            BinaryPrimitives.WriteInt64BigEndian(frame.AsSpan(place), value);
            place += 8;
        }
    }

    /// <summary>Tries all sizes of steps, beginning with the last one, and keeps the one that comes closest.</summary>
    private static long EncodeSlice(ReadOnlySpan<short> samples, ref Qoa.Guesser guesser, ref int size)
    {
        var (least, best, bestSize, after) = (long.MaxValue, 0L, 0, guesser);
        for (var i = 0; i < Qoa.Corrections.Length; i++)
        {
            var tried = (size + i) % Qoa.Corrections.Length;
            var (corrections, trial, slice, error) = (Qoa.Corrections[tried], guesser, (long)tried, 0L);
            foreach (var sample in samples)
            {
                var code = Nearest(corrections, sample - trial.Guess());
                // A long, because a miss of 65,535 squared no longer fits an int.
                long miss = sample - trial.Next(corrections[code]);
                slice = slice << 3 | (uint)code;
                error += miss * miss;
                if (error >= least)
                {
                    break;
                }
            }

            // A size given up early has an error no smaller than the least, so it fails here; on a
            // tie the earlier one stays. A slice 5 samples short moves up 15 bits, which puts its
            // size and codes where a full slice has them.
            if (error < least)
            {
                (least, best, bestSize, after) = (error, slice << 3 * (Qoa.SliceLength - samples.Length), tried, trial);
            }
        }

        (guesser, size) = (after, bestSize);
        return best;
    }

    private static int Nearest(int[] corrections, int wanted)
    {
        // Even codes add, odd ones subtract. Doubling allows comparison with the sum of two
        // neighbours instead of their midpoint: with 1, -1, 3, -3, 5, -5, 7, -7, a wanted -5 gives
        // 10, passes 4 and 8, stops at 12 and becomes code 5.
        var (size, code) = (Math.Abs(wanted) * 2, 0);
        while (code < 6 && size > corrections[code] + corrections[code + 2])
        {
            code += 2;
        }

        return wanted < 0 ? code + 1 : code;
    }

    /// <summary>
    /// Full scale is 32767 both ways, matching the division in Decode, and clamping first keeps
    /// louder samples from wrapping round.
    /// </summary>
    private static short[] Whole(Signal side) =>
        Array.ConvertAll(side.Samples, sample => (short)Math.Round(Math.Clamp(sample, -1, 1) * 32767));
}
