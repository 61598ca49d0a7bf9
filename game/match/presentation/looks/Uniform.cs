using System.Numerics;

namespace LateInnings;

/// <summary>What a team wears: one of three styles in two colours, and the emblem on its caps.</summary>
public readonly record struct Uniform(int Style, Color First, Color Second, int Logo)
{
    public const int Classic = 0, Standard = 1, TwoTone = 2;

    private const float LeastDifference = 0.35f; // of two shirts that are told apart at a glance

    private static readonly Color third = Util.convertColor(0x3F3F3F);

    /// <summary>Which colour each part takes in the three styles; 0 leaves it white.</summary>
    private static readonly (string Slot, int[] Roles)[] parts =
    [
        ("cap", [1, 1, 3]),
        ("undershirt", [1, 1, 3]),
        ("socks", [1, 1, 3]),
        ("number", [1, 1, 1]),
        ("piping", [2, 1, 1]),
        ("sleeves", [0, 2, 1]),
        ("jersey", [0, 2, 2]),
        ("trousers", [0, 0, 2]),
    ];

    public int Style { get; } = Style is Classic or TwoTone ? Style : Standard;

    /// <summary>Shirts for opponents who would look like the player's team: their first colour, or white.</summary>
    public Color? Spare { get; init; }

    /// <summary>What batters and pitchers call the skin of this style.</summary>
    public string Skin => Style switch { Classic => "02", TwoTone => "03", _ => "01" };

    /// <summary>The uniform of the side at bat or of the one in the field.</summary>
    /// <param name="isFar">For the field view, where two tones are a little dimmer.</param>
    public static Uniform Of(BallPlayManager match, bool isBatting, bool isFar = false)
    {
        var isMine = isBatting == match.bMyTurn;
        var (style, logo) = isMine ? (match.myUniform, match.myLogoIndex) : (match.oppUniform, match.oppLogoIndex);
        var (first, second) = (isMine, isFar && style == TwoTone) switch
        {
            (true, false) => (match.myColor1, match.myColor2),
            (true, true) => (match.myColor1_dash, match.myColor2_dash),
            (false, false) => (match.oppColor1, match.oppColor2),
            (false, true) => (match.oppColor1_dash, match.oppColor2_dash),
        };
        return new Uniform(style, first, second, logo) { Spare = isMine ? null : SpareOf(match, first) };
    }

    /// <summary>Colours a figure, as is needed again after each of its resets.</summary>
    public void Paint(Figure figure)
    {
        foreach (var (slot, roles) in parts)
            figure.State.Slot(slot)?.Color = ColorOf(slot, roles[Style]);

        // White would be lost on white.
        figure.State.Slot("emblem")?.Color = Style != TwoTone && IsLight(First) ? third : Color.White;
        if (IsLight(First) && (Style == Classic || IsLight(Second)))
            figure.State.Slot("number")?.Color = third;
    }

    private static Color? SpareOf(BallPlayManager match, Color first)
    {
        var mine = match.myUniform == Classic ? Color.White : match.myColor2;
        var other = match.oppUniform == Classic ? Color.White : match.oppColor2;
        return !AreAlike(mine, other) ? null : AreAlike(mine, first) ? Color.White : first;
    }

    private static bool AreAlike(Color one, Color other) =>
        Vector3.Distance(new(one.R, one.G, one.B), new(other.R, other.G, other.B)) < LeastDifference;

    private Color ColorOf(string slot, int role) => (slot, role) switch
    {
        ("jersey" or "sleeves", _) when Spare is { } shirt => shirt,
        ("trousers", _) when Spare != null => Color.White,
        ("number", _) when Spare == First => Color.White,
        (_, 1) => First,
        (_, 2) => Second,
        (_, 3) => third,
        _ => Color.White,
    };

    private static bool IsLight(Color color) => color.R + color.G + color.B > 2.4f;
}
