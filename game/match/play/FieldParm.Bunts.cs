/*
 * Draws the launch of a bunted ball at random: power, vertical angle and direction. Each method
 * narrows the range by bunt type, success, fly and the fielder meant to get the ball. The draws
 * don't know of each other, so a caller has to pass the same arguments to all three for values
 * that belong together.
 */
namespace LateInnings;

// How a bunted ball leaves the bat, by the fielder who is meant to get it.
public static partial class FieldParm
{
    /// <summary>
    /// An index without a name here, such as 3, falls to the arms that leave the fielder open.
    /// </summary>
    private const int Pitcher = 0, Catcher = 1, First = 2, Third = 4;

    public static float GetBuntPower(SimulBuntType buntType, bool bBuntSuccess, int buntFielder, bool bBuntFly)
    {
        // The first arm that fits wins, so their order is part of the rule. A fly is settled
        // before type or success count, and a failed DRAG draws 10 to 13.5 whoever the fielder is.
        // A successful DRAG to the catcher draws only 6.15 to 6.5.
        var (weakest, strongest) = (bBuntFly, buntType, bBuntSuccess, buntFielder) switch
        {
            (true, _, _, Pitcher or Catcher) => (10, 12),
            (true, _, _, _) => (15, 17),
            (_, SimulBuntType.DRAG, false, _) => (10, 13.5f),
            (_, SimulBuntType.DRAG, true, Catcher) => (6.15f, 6.5f),
            (_, SimulBuntType.DRAG, true, First or Third) => (8, 8.5f),
            (_, SimulBuntType.DRAG, true, _) => (6.8f, 8),
            (_, SimulBuntType.SACRIFY, true, Pitcher) => (5.8f, 7),
            (_, _, true, Pitcher) => (6.8f, 7.4f),
            (_, SimulBuntType.SACRIFY, true, Catcher) => (4.5f, 5.5f),
            (_, _, true, Catcher) => (6, 6.5f),
            (_, _, true, _) => (7.5f, 9),
            (_, _, false, Pitcher) => (8.5f, 9),
            (_, _, false, Catcher) => (3.5f, 4.5f),
            _ => (12.5f, 14f),
        };
        return MyMath.GetRand(weakest, strongest);
    }

    /// <summary>
    /// Positive angles send the ball up: flies get 50 to 80 degrees, and the other arms don't go
    /// above 0.
    /// </summary>
    public static float GetBuntAngleZ(SimulBuntType buntType, bool bBuntSuccess, int buntFielder, bool bBuntFly) =>
        (bBuntFly, buntType, bBuntSuccess, buntFielder) switch
        {
            (true, _, _, Pitcher or Catcher) => MyMath.GetRand(70f, 80f),
            (true, _, _, _) => MyMath.GetRand(50f, 60f),
            (_, SimulBuntType.DRAG, false, _) => MyMath.GetRand(-30f, -10f),
            (_, SimulBuntType.DRAG, true, Pitcher) => MyMath.GetRand(-25f, -20f),
            (_, SimulBuntType.DRAG, true, First) => MyMath.GetRand(-28f, -20f),
            (_, SimulBuntType.DRAG, true, Third) => MyMath.GetRand(-27, -24),
            (_, SimulBuntType.DRAG, true, _) => -25,
            (_, _, true, _) => MyMath.GetRand(-40f, -10f),
            (_, SimulBuntType.SACRIFY, _, _) => MyMath.GetRand(-15f, 0f),
            _ => MyMath.GetRand(-5f, 0f),
        };

    /// <summary>The direction, positive towards third base. A bunt that fails may go foul.</summary>
    public static float GetBuntAngleX(
        SimulBuntType buntType, bool bBuntSuccess, int buntFielder, bool bBuntFly, bool bSqueezeFieldOut)
    {
        var luck = MyMath.Percent();
        if (bBuntFly)
            return MyMath.GetRand(0f, buntFielder is Pitcher or Catcher ? 180f : 20f);
        // Success skips the foul test. A failed SACRIFY or DRAG with luck under its limit misses
        // its guarded arm and drops to FoulAngle. Other types don't use luck: when they fail,
        // bSqueezeFieldOut decides between fair and foul.
        return buntType switch
        {
            SimulBuntType.SACRIFY when bBuntSuccess || luck >= BattingMechanism.SAC_BUNT_FOUL => SacrificeAngle(buntFielder),
            SimulBuntType.DRAG when bBuntSuccess || luck >= BattingMechanism.DRAG_BUNT_FOUL =>
                DragAngle(bBuntSuccess, buntFielder),
            SimulBuntType.SACRIFY or SimulBuntType.DRAG => FoulAngle(buntFielder, 100),
            _ when bBuntSuccess || bSqueezeFieldOut => SqueezeAngle(bBuntSuccess, buntFielder),
            _ => FoulAngle(buntFielder, 80),
        };
    }

    private static float SacrificeAngle(int fielder) => fielder switch
    {
        Third => MyMath.GetRand(26, 44),
        First => MyMath.GetRand(-44f, -26f),
        _ => MyMath.GetRand(-12f, 12f),
    };

    private static float DragAngle(bool success, int fielder) => fielder switch
    {
        Third => MyMath.GetRand(32, 44),
        First => -MyMath.GetRand(26, 30),
        Catcher => success ? MyMath.GetRand(33f, 40f) : MyMath.GetRand(0f, 30f),
        _ => MyMath.GetRand(27f, 28f),
    };

    /// <summary>
    /// A success towards neither corner is drawn as 5 to 10 and then given a side, which keeps it
    /// off the middle line; a failure stays within 3 degrees of that line.
    /// </summary>
    private static float SqueezeAngle(bool success, int fielder) => fielder switch
    {
        Third => MyMath.GetRand(35, 44),
        First => MyMath.GetRand(-44f, -35f),
        _ when success => MyMath.GetRand(5f, 10f) * (MyMath.Half() ? 1 : -1),
        _ => MyMath.GetRand(-3f, 3f),
    };

    /// <summary>
    /// Starts at 55 on either side, clear of the 44 where the fair ranges above end. The widest
    /// angle has to be more than 55, or the limits would change places.
    /// </summary>
    private static float FoulAngle(int fielder, float widest) =>
        fielder is Catcher or First ? MyMath.GetRand(-widest, -55f) : MyMath.GetRand(55f, widest);
}
