using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>The proportions of a body. Bones keep their lengths, so every motion fits every build.</summary>
internal sealed record Build(float Height, float Limbs, float Chest, float Belly, float Head);

/// <summary>What a person wears and holds, whatever its colours.</summary>
[Flags]
internal enum Gear
{
    None = 0,

    /// <summary>A fielder's glove on the left hand.</summary>
    Glove = 1,

    /// <summary>A bat, and batting gloves.</summary>
    Bat = 2,

    /// <summary>A helmet in place of the cap.</summary>
    Helmet = 4,

    /// <summary>Number, emblem and piping.</summary>
    Trim = 8,

    /// <summary>A catcher's mask, chest protector and shin guards.</summary>
    Armour = 16,
}

/// <summary>Everything that tells one person from another, ready to be drawn.</summary>
internal sealed record Look
{
    public required Build Build { get; init; }

    /// <summary>How many times larger he counts when it is chosen which details are drawn.</summary>
    public float Detail { get; init; } = 1;

    public required Face Face { get; init; }

    public Gear Gear { get; init; }

    /// <summary>Of the face and the bare hands.</summary>
    public Tone Skin { get; init; }

    public SKColor Lips { get; init; }

    public Tone Cap { get; init; }

    public Tone Jersey { get; init; }

    public Tone Sleeves { get; init; }

    /// <summary>Below the sleeves of the jersey.</summary>
    public Tone Undershirt { get; init; }

    public Tone Trousers { get; init; }

    public Tone Socks { get; init; }

    public Tone Shoes { get; init; }

    public Tone Glove { get; init; }

    /// <summary>Of a batter, in another tone than his sleeves.</summary>
    public Tone BattingGloves { get; init; }

    /// <summary>Light along the edges that face it; none by day.</summary>
    public SKColor? Rim { get; init; }

    public BatLook Bat { get; init; } = null!;

    public SKColor Piping { get; init; }

    /// <summary>The digits on the back; none for no number.</summary>
    public IReadOnlyList<Sign> Number { get; init; } = [];

    /// <summary>The letters above the number; null for a gap between words.</summary>
    public IReadOnlyList<Sign?> Name { get; init; } = [];

    public SKColor NumberColor { get; init; }

    public SKColor NumberBorder { get; init; }

    /// <summary>On cap or helmet, none for none.</summary>
    public Sign? Emblem { get; init; }

    public SKColor EmblemColor { get; init; }

    /// <summary>The undershirt reaches to the wrists; otherwise the forearms are bare.</summary>
    public bool LongSleeves { get; init; }

    /// <summary>Trousers to the shoes; otherwise to the knees, with socks.</summary>
    public bool LongTrousers { get; init; }

    /// <summary>The same person in a catcher's armour.</summary>
    public Look InArmour => field ??= this with { Gear = Gear | Gear.Armour };

    public bool HasGlove => Gear.HasFlag(Gear.Glove);

    public bool HasBat => Gear.HasFlag(Gear.Bat);

    public bool HasHelmet => (Gear & (Gear.Helmet | Gear.Armour)) != 0;

    public bool HasTrim => Gear.HasFlag(Gear.Trim);

    public bool HasArmour => Gear.HasFlag(Gear.Armour);
}
