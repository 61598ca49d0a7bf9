using System.Numerics;

namespace LateInnings;

// What would become of a ball hit in a given way, and how to hit one that ends as wanted.
public partial class FBall
{
    private const int OverFence = 100;

    private static float RunRatio => FieldingMechanism.SPECIAL_FLYCATCH_MIN_VALUE;

    public bool getFirstBoundSimulator(float power, float angleZ, float angle, bool bFenceHit) =>
        ReachesFence(Simulate(power, angleZ, angle).LandingPlace, !bFenceHit);

    /// <summary>Who would catch it: a fielder, 100 for a ball at the fence, or −1.</summary>
    public int getFlyCatchCountSimulator(float power, float angleZ, float angle)
    {
        var hit = Simulate(power, angleZ, angle);
        if (ReachesFence(hit.LandingPlace, false))
        {
            flyCatchClosestFielder = angle > 15 ? 6 : angle < -15 ? 8 : 7;
            return OverFence;
        }

        var nearest = float.MaxValue;
        for (var index = 0; index < field.fielder.Length; index++)
        {
            var isCatch = CanCatch(index, hit);
            if (isCatch || field.fielder[index].fielder_distance_to_ball < nearest)
            {
                nearest = field.fielder[index].fielder_distance_to_ball;
                flyCatchClosestFielder = index;
            }

            if (isCatch)
                return index;
        }

        return -1;
    }

    public bool getFlyCatchCountSimulator_OnePlayer(int index, float power, float angleZ, float angle, bool bSkill)
    {
        var hit = Simulate(power, angleZ, angle);
        return !ReachesFence(hit.LandingPlace, false) && CanCatch(index, hit);
    }

    /// <summary>A fly that he reaches only with a dive or a leap, as power, launch angle and direction.</summary>
    public Vector3 getFlyCatchCountSimulator_DivingCatch(int index, int sign, bool bJumping)
    {
        var isInfielder = index <= LastInfielder;
        float across = isInfielder ? MyMath.GetRand(250, 500) : MyMath.GetRand(350, 550);
        float deep = MyMath.GetRand(0, 350);
        var isBehind = MyMath.Half() || bJumping;
        if (isInfielder)
            (across, deep) = (across / 2, deep / 2);
        var (spot, run) = SpotBeside(index, across * sign, isBehind ? deep : -deep);
        return LaunchTo(spot, run - (isInfielder ? 0.2f : 0.3f));
    }

    /// <summary>A fly that he catches on the run.</summary>
    public Vector3 getFlyCatchCountSimulator_FlyballCatch(int index, int sign, bool bShort)
    {
        var isInfielder = index <= LastInfielder;
        var isBehind = MyMath.Half() && (isInfielder || !bShort);
        var (across, deep) = isInfielder ? (MyMath.GetRand(50, 200), MyMath.GetRand(0, 100)) :
            bShort ? (MyMath.GetRand(50, 250), MyMath.GetRand(200, 400)) : (MyMath.GetRand(200, 550), MyMath.GetRand(0, 350));
        var (spot, run) = SpotBeside(index, across * sign, isBehind ? deep : -deep);
        return LaunchTo(spot, run < 1 ? MyMath.GetRand(1f, 2.5f) : run + MyMath.GetRand(0.2f, 2f));
    }

    /// <summary>Who would field it on the ground, −1 for nobody. Pitcher and catcher don't count.</summary>
    public int getGrounderCatchCountSimulator(float power, float angleZ, float angle)
    {
        var hit = Simulate(power, angleZ, angle);
        for (var index = 2; index < field.fielder.Length; index++)
        {
            if (TestGrounder(index, hit, angle) is 1 or 2)
                return index;
        }

        return -1;
    }

    /// <summary>Turns a grounder so that he fields it like any other; one for an outfielder gets past the infield.</summary>
    public Vector3 getGrounderCatch_NormalGrounder(int index, float power, float angleZ, float angle)
    {
        var hit = Simulate(power, angleZ, angle);
        if (index > LastInfielder)
        {
            if (TestGrounder(angle >= 0 ? 5 : 3, hit, angle) is 1 or 2)
            {
                angleZ = angleZ < -10 ? MyMath.GetRand(-10f, 10f) : angleZ;
                power = power < 30 ? MyMath.GetRand(30f, 32f) : power;
            }

            return new Vector3(power, angleZ, angle);
        }

        var turn = field.manager.defenseDefaultAngle(index) < angle ? -0.5f : 0.5f;
        for (var test = 0; test < 6 && TestGrounder(index, hit, angle) is not (1 or 2); test++)
            angle += turn;
        return new Vector3(power, angleZ, angle);
    }

    /// <summary>The direction in which he reaches a grounder only by diving.</summary>
    public float getGrounderCatchCountSimulator_GrounderDiving(
        int index, float power, float angleZ, float angle, bool bLeftSide)
    {
        var hit = Simulate(power, angleZ, angle);
        var away = bLeftSide ? 1 : -1;
        var outOfReach = Turn(index, hit, angle, 3.1f * away, 5, 0);
        return Turn(index, hit, outOfReach, -0.5f * away, 101, 3);
    }

    private Hit Simulate(float power, float angleZ, float direction)
    {
        var (rise, run) = MathF.SinCos(angleZ * Radians);
        var pace = power * _BALLSPEED_COEF * run;
        var time = FallTime(rise * power / NORMAL_DELTATIME, getNormalGraivty(angleZ));
        var carry = (pace * time) + (airFriction / 2 * time * time);
        return new Hit(pace, time, carry, Landing(direction, carry));
    }

    private Vector2 Landing(float direction, float carry)
    {
        var (x, y) = FromHome(direction, carry);
        return new Vector2(x, y);
    }

    private bool ReachesFence(Vector2 place, bool clears) => fenceEquation(place.X, FieldParm.ScreenY(place.Y), clears);

    private bool CanCatch(int index, Hit hit) => field.fielder[index].checkFlyCatchSimulator(
        hit.Time, hit.LandingPlace.X, hit.LandingPlace.Y, RunRatio, RunRatio + FieldingMechanism.DIVING_CATCH_OFFSET) == 1;

    private int TestGrounder(int index, Hit hit, float direction)
    {
        var (dx, dy) = Way(direction, hit.Pace);
        var place = Landing(direction, hit.Carry);
        var range = FieldingMechanism.SPECIAL_GROUNDER_MIN_VALUE;
        return field.fielder[index].checkGrounderSimulator(
            hit.Pace, dx, dy, hit.Time, place.X, place.Y, range, range + FieldingMechanism.SLIDING_CATCH_OFFSET);
    }

    /// <summary>Turns a grounder step by step until the fielder would do as wanted with it.</summary>
    private float Turn(int index, Hit hit, float angle, float step, int steps, int wanted)
    {
        for (var turn = 0; turn < steps; turn++)
        {
            angle += step;
            if (TestGrounder(index, hit, angle) == wanted)
                break;
        }

        return angle;
    }

    /// <summary>A place beside a fielder, level with him where the fence is near, and the seconds he needs to it.</summary>
    private (Vector2 Place, float Seconds) SpotBeside(int index, float across, float deep)
    {
        var fielder = field.fielder[index];
        var place = new Vector2(fielder.posX + across, fielder.posY + deep);
        if (ReachesFence(place, false))
            (place.Y, deep) = (fielder.posY, 0);
        var way = new Vector2(across, deep).Length();
        return (place, fielder.FIELD_DELAY + (way / (fielder.FIELDER_SPEED * RunRatio)));
    }

    /// <summary>The launch that comes down there after so many seconds.</summary>
    private Vector3 LaunchTo(Vector2 place, float time)
    {
        var way = place - new Vector2(field.homeX, field.homeY);
        var pace = (way.Length() - (airFriction / 2 * time * time)) / time;
        var rise = -(FieldParm.BALL_INIT_HEIGHT + (NORMAL_GRAVITY_ACCELERATION / 2 * time * time)) / time;
        var steep = MathF.Atan(rise * NORMAL_DELTATIME * _BALLSPEED_COEF / pace);
        var power = pace / (MathF.Cos(steep) * _BALLSPEED_COEF);
        return new Vector3(power, steep / Radians, MyMath.GetAtan_Degree(way.Y, way.X) - 90);
    }

    /// <summary>Speed over the ground, seconds in the air, distance and landing place of a hit.</summary>
    private readonly record struct Hit(float Pace, float Time, float Carry, Vector2 LandingPlace);
}
