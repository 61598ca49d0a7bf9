namespace LateInnings.SoundWorkshop.Blocks;

/// <summary>The things of a ball park, by the way they ring: pitch, seconds until silent, level.</summary>
public static class Materials
{
    /// <summary>The long slow bending of an ash bat, felt in the hands.</summary>
    public static readonly Body BatBody = new(new(171, 0.085, 0), new(512, 0.070, -1), new(846, 0.050, -5));

    /// <summary>The barrel's own short bright modes: the crack.</summary>
    public static readonly Body BatBarrel = new(
        new(1130, 0.050, 0), new(1460, 0.046, 1), new(1990, 0.042, 2), new(2570, 0.037, 2), new(3240, 0.031, 1),
        new(3980, 0.026, -1), new(4870, 0.021, -3), new(5900, 0.016, -6), new(7300, 0.012, -10));

    /// <summary>The deep pocket of a catcher's mitt.</summary>
    public static readonly Body Mitt = new(new(118, 0.110, 0), new(187, 0.085, -1), new(246, 0.065, -3), new(390, 0.040, -8));

    /// <summary>Stiff leather that claps together.</summary>
    public static readonly Body Leather = new(new(780, 0.026, -2), new(1240, 0.022, 0), new(1830, 0.017, -1),
        new(2650, 0.012, -4), new(3900, 0.008, -8));

    /// <summary>A padded wall on posts.</summary>
    public static readonly Body PaddedWall = new(new(74, 0.28, 0), new(121, 0.22, -2), new(203, 0.15, -5), new(317, 0.10, -9),
        new(560, 0.05, -14));

    /// <summary>A small wooden board or block.</summary>
    public static readonly Body Block = new(new(620, 0.060, 0), new(1460, 0.040, -3), new(2610, 0.028, -7),
        new(4050, 0.018, -12));

    /// <summary>A heavy wooden chest with iron bands.</summary>
    public static readonly Body Chest = new(new(92, 0.26, 0), new(148, 0.20, -1), new(231, 0.15, -4), new(344, 0.11, -6),
        new(517, 0.08, -9), new(790, 0.05, -13));

    /// <summary>A small gold coin: close pairs of modes make it shimmer.</summary>
    public static readonly Body Coin = new(
        new(3520, 0.42, -3), new(3548, 0.38, -5), new(5610, 0.34, 0), new(5655, 0.30, -4),
        new(8340, 0.24, -5), new(11200, 0.15, -9), new(14100, 0.09, -14));

    /// <summary>Thin iron: latches, rattles, fence.</summary>
    public static readonly Body Iron = new(
        new(880, 0.16, -6), new(1430, 0.19, -2), new(2270, 0.16, 0), new(3390, 0.13, -1), new(4710, 0.10, -4),
        new(6520, 0.07, -8));

    /// <summary>A struck bar tuned to 1 Hz: use it tuned to a note.</summary>
    public static readonly Body Bell = new(new(1, 1.5, 0), new(2.003, 0.9, -13), new(3.98, 0.5, -9), new(6.3, 0.22, -17),
        new(9.9, 0.1, -18));

    /// <summary>Cut glass tuned to 1 Hz.</summary>
    public static readonly Body Glass = new(new(1, 0.9, 0), new(1.004, 0.8, -4), new(2.32, 0.55, -5), new(4.25, 0.32, -9),
        new(6.63, 0.16, -15));
}
