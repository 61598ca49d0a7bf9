/*
 * Turns a kind of grounder, liner or fly into a random launch, with the power in X and the
 * vertical angle in Y. The public methods only choose four limits, and Launch draws both numbers
 * within them, each without regard to the other.
 */
using System.Numerics;

namespace LateInnings;

// How hard and how steeply balls of a kind leave the bat. Nobody asks for a kind at present.
public static partial class FieldParm
{
    /// <summary>Power and vertical angle.</summary>
    public static Vector2 getGrounderPower(SpecificGrounderType type) => type switch
    {
        SpecificGrounderType.Weak => Launch(15, 20, -30, 5),
        SpecificGrounderType.BigBound => Launch(25, 28, -40, -30),
        SpecificGrounderType.Normal => Launch(20, 26, -25, 5),
        SpecificGrounderType.Solid => Launch(26, 30, -25, 5),
        _ => Launch(30, 35, -25, 5),
    };

    /// <summary>
    /// Shares its power ranges with the grounders of the same name, but leaves at 5 to 20 degrees
    /// upwards. A type not named here gets the strongest range.
    /// </summary>
    public static Vector2 getLinerPower(SpecificLinerType type) => type switch
    {
        SpecificLinerType.Weak => Launch(15, 20, 5, 20),
        SpecificLinerType.Normal => Launch(20, 26, 5, 20),
        SpecificLinerType.Solid => Launch(26, 30, 5, 20),
        _ => Launch(30, 35, 5, 20),
    };

    /// <summary>
    /// Fair and foul infield popups launch alike, since the direction isn't drawn here.
    /// </summary>
    public static Vector2 getFlyPower(SpecificFlyType type) => type switch
    {
        SpecificFlyType.InfieldPopup_Fair or SpecificFlyType.InfieldPopup_Foul => Launch(25, 30, 60, 70),
        SpecificFlyType.CatcherPopup => Launch(25, 30, 80, 90),
        SpecificFlyType.OutfieldPopup => Launch(25, 30, 40, 60),
        SpecificFlyType.OutfieldShort => Launch(25, 28, 25, 40),
        SpecificFlyType.OutfieldHighFly => Launch(28, 32, 35, 50),
        SpecificFlyType.OutfieldOverHead => Launch(30, 32, 30, 45),
        _ => Launch(35, 40, 30, 45),
    };

    private static Vector2 Launch(float weakest, float strongest, float flattest, float steepest) =>
        new(MyMath.GetRand(weakest, strongest), MyMath.GetRand(flattest, steepest));
}
