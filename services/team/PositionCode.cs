namespace LateInnings.Services;

/// <summary>A place in a deck, as the game writes it: preset, kind, batting order and place, a digit each.</summary>
public readonly record struct PositionCode(int Preset, int Kind, int Order, int Place)
{
    public const int Hitter = 1, Pitcher = 2;

    public static PositionCode Read(int code) => new(code / 1000, code / 100 % 10, code / 10 % 10, code % 10);

    public int Write() => (1000 * Preset) + (100 * Kind) + (10 * Order) + Place;
}
