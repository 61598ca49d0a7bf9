using System.Buffers.Binary;

namespace LateInnings.Engine;

/// <summary>A sound as it lies in a bundle. It stays small in memory: samples are made while it plays.</summary>
public sealed class SoundClip : IAsset<SoundClip>
{
    /// <summary>The most samples that a frame can hold, both sides together.</summary>
    public const int LongestFrame = Qoa.FrameLength * 2;

    private readonly byte[] _file;

    private SoundClip(string name, byte[] file)
    {
        var header = file.AsSpan();
        if (file.Length < Qoa.HeaderSize + 8 || BinaryPrimitives.ReadUInt32BigEndian(header) != Qoa.Mark)
        {
            throw new InvalidDataException($"\"{name}\" is no sound file");
        }

        (Name, _file) = (name, file);
        SampleCount = BinaryPrimitives.ReadInt32BigEndian(header[4..]);
        Sides = header[Qoa.HeaderSize];
        Rate = BinaryPrimitives.ReadInt32BigEndian(header[Qoa.HeaderSize..]) & 0xFFFFFF;
        if (SampleCount <= 0 || Sides is < 1 or > 2 || Rate == 0
            || file.Length < PlaceOf(FrameCount - 1) + Qoa.SizeOfFrame(LengthOf(FrameCount - 1), Sides))
        {
            throw new InvalidDataException($"the sound \"{name}\" is damaged");
        }
    }

    public static IReadOnlyList<string> Extensions { get; } = [".qoa"];

    public string Name { get; }

    /// <summary>In seconds, at its own speed.</summary>
    public float Length => (float)SampleCount / Rate;

    /// <summary>Samples on each side.</summary>
    public int SampleCount { get; }

    /// <summary>1, or 2 for left and right.</summary>
    public int Sides { get; }

    /// <summary>Samples a second.</summary>
    public int Rate { get; }

    /// <summary>Pieces in which its samples are made.</summary>
    public int FrameCount => (SampleCount + Qoa.FrameLength - 1) / Qoa.FrameLength;

    public static SoundClip Read(AssetFile file) => new(Path.GetFileName(file.Name), file.Bytes);

    public static SoundClip Read(Stream stream, string name)
    {
        using var content = new MemoryStream();
        stream.CopyTo(content);
        return new(name, content.ToArray());
    }

    public override string ToString() => Name;

    /// <summary>Makes the samples of one frame, sides in turn.</summary>
    /// <returns>How many were written to the target, which must hold <see cref="LongestFrame"/>.</returns>
    public int Decode(int frame, Span<short> target) => Qoa.Decode(_file.AsSpan(PlaceOf(frame)), LengthOf(frame), Sides, target);

    private int LengthOf(int frame) => Math.Min(Qoa.FrameLength, SampleCount - (frame * Qoa.FrameLength));

    private int PlaceOf(int frame) => Qoa.HeaderSize + (frame * Qoa.SizeOfFrame(Qoa.FrameLength, Sides));
}
