namespace LateInnings.Services;

/// <summary>What others see of a player.</summary>
public sealed class Profile
{
    public string Nickname { get; set; } = "";

    public string Tag { get; set; } = "";

    public int Portrait { get; set; }

    public int Uniform { get; set; }

    public int ColorA { get; set; }

    public int ColorB { get; set; }

    public int Logo { get; set; }

    public string Flag { get; set; } = "";

    /// <summary>Changes that cost nothing.</summary>
    public int FreeEdits { get; set; }

    /// <summary>The arena's tier that the last season brought, and how long it counts.</summary>
    public int Tier { get; set; }

    public DateTime TierEndsAt { get; set; }

    public UserProfileBaseDto Describe(long id) => new()
    {
        UserId = id,
        Nickname = Nickname,
        PortraitType = Portrait,
        UniformType = Uniform,
        TeamColorAType = ColorA,
        TeamColorBType = ColorB,
        TeamLogoType = Logo,
        NationalFlag = Flag,
        tier = Tier,
        TierEndAt = TierEndsAt,
    };
}
