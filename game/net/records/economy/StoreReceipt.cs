using System.Security.Cryptography;
using System.Text;

namespace LateInnings;

/// <summary>What the store writes down about a payment. It signs the text, and the game server checks that.</summary>
public class StoreReceipt
{
    /// <summary>Known to the store and the game server, a setting of both.</summary>
    public static string SigningKey = "late-innings-store";

    public string orderId = "";
    public string productId = "";
    public DateTime purchasedAt;

    public static string Sign(string receipt) => Convert.ToHexStringLower(
        HMACSHA256.HashData(Encoding.UTF8.GetBytes(SigningKey), Encoding.UTF8.GetBytes(receipt)));

    public static bool IsSigned(string receipt, string signature) => CryptographicOperations.FixedTimeEquals(
        Encoding.UTF8.GetBytes(Sign(receipt)), Encoding.UTF8.GetBytes(signature));
}
