namespace LateInnings;

/// <summary>Proof of an account that the player has elsewhere.</summary>
/// <param name="ProviderId">Who keeps that account.</param>
/// <param name="UserId">What it is called there.</param>
/// <param name="Name">What its owner calls himself.</param>
/// <param name="Photo">Address of his picture, empty when there is none.</param>
public sealed record Credential(string ProviderId, string UserId, string Name, string Photo = "")
{
    /// <summary>The network in which the player has his friends.</summary>
    public const string SocialNetwork = "friends.network";
    /// <summary>The games service of the phone.</summary>
    public const string GameServices = "phone.games";
    /// <summary>The account of another phone's maker.</summary>
    public const string Apple = "other.phone";

    public bool IsSameAccount(Credential other) => (ProviderId, UserId) == (other.ProviderId, other.UserId);
}
