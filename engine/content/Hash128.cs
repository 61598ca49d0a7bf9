using System.Globalization;
using System.Security.Cryptography;

namespace LateInnings.Engine;

/// <summary>Tells one content of a file from another. Written as 32 hexadecimal digits.</summary>
/// <param name="Value">The hash as a number; 0 stands for none.</param>
public readonly record struct Hash128(UInt128 Value)
{
    public static Hash128 Of(ReadOnlySpan<byte> content)
    {
        Span<byte> hash = stackalloc byte[SHA256.HashSizeInBytes];
        SHA256.HashData(content, hash);
        return new Hash128(System.Buffers.Binary.BinaryPrimitives.ReadUInt128BigEndian(hash));
    }

    /// <summary>Reads what <see cref="ToString"/> wrote. Anything else, like an empty text, is the hash 0.</summary>
    public static Hash128 Parse(string? text) =>
        text?.Length == 32 && UInt128.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value)
            ? new Hash128(value)
            : default;

    public override string ToString() => Value.ToString("x32", CultureInfo.InvariantCulture);
}
