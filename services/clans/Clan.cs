namespace LateInnings.Services;

/// <summary>A clan. Invented ones are kept too once a player had to do with them.</summary>
public sealed class Clan
{
    public const int Places = 20;

    public int Id { get; set; }

    public string Name { get; set; } = "";

    public string Location { get; set; } = "";

    public string Description { get; set; } = "";

    public int Icon { get; set; }

    public int Colour { get; set; }

    public ClanInfo.States State { get; set; }

    /// <summary>The weekly league's division from which on players are let in.</summary>
    public int EntryDivision { get; set; }

    /// <summary>From 1, the lowest.</summary>
    public int League { get; set; } = 1;

    public List<ClanMember> Members { get; set; } = [];

    /// <summary>The season to which the members' tokens belong.</summary>
    public int Season { get; set; }

    /// <summary>How the season before ended; none for a new clan.</summary>
    public ClanSeasonEnd? Last { get; set; }

    /// <summary>Tokens of all seasons before this one.</summary>
    public long OldTokens { get; set; }

    /// <summary>When the next invented player wants to join, and how many have. Only founded clans get any.</summary>
    public DateTime? NextRecruitAt { get; set; }

    public int Recruits { get; set; }

    /// <summary>
    /// Whether a name, a description or a line of the chat is free of line breaks and other control characters.
    /// </summary>
    public static bool IsOneLine(string text) =>
        !text.Any(static letter => char.IsControl(letter) || letter is '\u2028' or '\u2029');

    public ClanMember? Find(long player) => Members.Find(member => member.Player == player);

    public ClanBadgeDto DescribeBadge() => new()
    {
        clanName = Name,
        Location = Location,
        emblemIconType = Icon,
        emblemColorType = Colour,
    };

    public ClanEntryDto DescribeEntry(long score) => new()
    {
        ClanId = Id,
        Score = score,
        ClanName = Name,
        Location = Location,
        EmblemColor = Colour,
        EmblemIcon = Icon,
    };
}

public sealed class ClanMember
{
    /// <summary>A real or an invented one.</summary>
    public long Player { get; set; }

    public ClanInfo.Statuses Role { get; set; } = ClanInfo.Statuses.Member;

    /// <summary>What he brought this season. Those of invented players are counted by the clock.</summary>
    public long Tokens { get; set; }
}

/// <summary>Where a clan stood at the end of a season.</summary>
public sealed class ClanSeasonEnd
{
    public int Season { get; set; }

    public int League { get; set; }

    public long Score { get; set; }

    public ClanEntryDto[] Table { get; set; } = [];

    public bool IsPromoted { get; set; }

    public bool IsDemoted { get; set; }
}

/// <summary>What an account remembers of clans.</summary>
public sealed class Membership
{
    /// <summary>0 in none.</summary>
    public int Clan { get; set; }

    /// <summary>Somebody else ended it, and the player doesn't know yet.</summary>
    public bool WasExpelled { get; set; }

    /// <summary>Tokens that he has brought since he last saw the clan.</summary>
    public long NewTokens { get; set; }

    /// <summary>The last season whose end he was told of.</summary>
    public int SeenSeason { get; set; }
}
