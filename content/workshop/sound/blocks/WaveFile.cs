/*
 * Writes a stereo mix as a 16-bit WAV file and reads such a file back as floats. Both ways rest on
 * one layout: a 44-byte header, then the samples frame by frame.
 */
using System.Buffers.Binary;
using System.Text;

namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>16-bit WAV files.</summary>
public static class WaveFile
{
    private const int HeaderSize = 44;

    public static void Write(string path, Mix mix)
    {
        var (left, right) = (mix.Left.Samples, mix.Right.Samples);
        var size = left.Length * 4;
        var file = new byte[HeaderSize + size];
        // The four spaces hold bytes 4 to 7 until the loop below puts the size there.
        Encoding.ASCII.GetBytes("RIFF    WAVEfmt ", file);
        Encoding.ASCII.GetBytes("data", file.AsSpan(36));
        // Little-endian order lets one 32-bit value fill two 16-bit fields: 2 << 16 | 1 puts
        // format 1 (PCM) at 20 and two channels at 22.
        foreach (var (place, value) in new[] { (4, size + 36), (16, 16), (20, 2 << 16 | 1), (24, Signal.Rate),
            (28, Signal.Rate * 4), (32, 16 << 16 | 4), (40, size) })
        {
            BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(place), value);
        }

        // The left side sets the length, so the right one needs at least as many samples.
        for (var i = 0; i < left.Length; i++)
        {
            BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(HeaderSize + i * 4), Whole(left[i]));
            BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(HeaderSize + i * 4 + 2), Whole(right[i]));
        }

        File.WriteAllBytes(path, file);
    }

    /// <summary>Reads the first channel of a 16-bit file and its rate.</summary>
    public static (float[] Samples, int Rate) Read(string path)
    {
        var file = File.ReadAllBytes(path);
        if (file.Length < HeaderSize || Encoding.ASCII.GetString(file, 0, 4) != "RIFF"
            || BinaryPrimitives.ReadInt16LittleEndian(file.AsSpan(34)) != 16)
        {
            throw new InvalidDataException($"{path} is no 16-bit WAV file");
        }

        var frame = BinaryPrimitives.ReadInt16LittleEndian(file.AsSpan(32));
        var samples = new float[(file.Length - HeaderSize) / frame];
        for (var i = 0; i < samples.Length; i++)
        {
            samples[i] = BinaryPrimitives.ReadInt16LittleEndian(file.AsSpan(HeaderSize + i * frame)) / 32768f;
        }

        return (samples, BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(24)));
    }

    /// <summary>
    /// Clamping comes first, or a sample above 1 would overflow the short; 1 becomes 32767 and -1
    /// becomes -32767.
    /// </summary>
    private static short Whole(float sample) => (short)Math.Round(Math.Clamp(sample, -1, 1) * 32767);
}
