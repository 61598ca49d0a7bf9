namespace LateInnings;

/// <summary>What of a player's name stands where the whole has no room.</summary>
public static class PlayerNames
{
    /// <summary>The gap behind a family name that comes first, as Korean readers know Japanese players.</summary>
    private const char GapAfterFamily = '\u00A0';

    /// <summary>A name without any gap stays whole: nobody calls 皆川太郎 by half of it.</summary>
    public static string FamilyOf(string name)
    {
        var gap = name.IndexOf(GapAfterFamily);
        return gap > 0 ? name[..gap] : name[(name.LastIndexOfAny([' ', '・', '·']) + 1)..];
    }
}
