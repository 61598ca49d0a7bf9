using System.Security.Cryptography;
using System.Text;

namespace LateInnings;

/// <summary>
/// Texts under a pass phrase, in the form that the game server shares: Base64 of salt, start vector and data. The phrases
/// are no secrets to their owner, so nothing that comes out of here proves anything.
/// </summary>
public static class CipherHelper
{
    public const int DerivationIterations = 1000;
    private const int BlockLength = 16;

    public static string AESEncrypt128(string plainText, string passPhrase)
    {
        var salt = Generate128BitsOfRandomEntropy();
        var start = Generate128BitsOfRandomEntropy();
        using var aes = MakeCipher(passPhrase, salt);
        return Convert.ToBase64String(Combine(salt, start, aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), start)));
    }

    /// <summary>
    /// Reads such a text. One that is damaged or was written under another phrase is a <see cref="FormatException"/> or
    /// <see cref="CryptographicException"/>.
    /// </summary>
    public static string AESDecrypt128(string cipherText, string passPhrase)
    {
        var bytes = Convert.FromBase64String(cipherText);
        if (bytes.Length < 2 * BlockLength)
            throw new FormatException($"{bytes.Length} bytes are too few for salt and start vector");
        using var aes = MakeCipher(passPhrase, bytes[..BlockLength]);
        return Encoding.UTF8.GetString(aes.DecryptCbc(bytes.AsSpan(2 * BlockLength), bytes.AsSpan(BlockLength, BlockLength)));
    }

    private static Aes MakeCipher(string passPhrase, byte[] salt)
    {
        var aes = Aes.Create();
        aes.Key = Rfc2898DeriveBytes.Pbkdf2(passPhrase, salt, DerivationIterations, HashAlgorithmName.SHA1, BlockLength);
        return aes;
    }

    private static byte[] Generate128BitsOfRandomEntropy() => RandomNumberGenerator.GetBytes(BlockLength);

    private static byte[] Combine(byte[] first, byte[] second, byte[] third) => [.. first, .. second, .. third];
}
