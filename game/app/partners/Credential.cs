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

    /// <summary>
    /// Whether both are of one account of this player. Its name tells: earlier versions made its number anew when his folder had
    /// moved.
    /// </summary>
    public bool IsSameAccount(Credential other) => (ProviderId, Name) == (other.ProviderId, other.Name);
}
