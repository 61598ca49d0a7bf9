/*
 * Replaces the power, launch angle and direction of a hit ball with values drawn for
 * jjspecificState. checkJJState is the way in: FitStateToSwing may change the state or refuse,
 * Rewrite draws the ball, and KeepInPark and AvoidDoublePlay then apply the two limits and clear
 * them. The work is done on field.ballPower and field.ball, with the swing's own numbers kept
 * aside. Power comes first, then launch angle, then direction, because the direction step corrects
 * the other two.
 */
using static baseballplay.BallPlayManager.JJ_SpecificState;

namespace baseballplay;

// How a ball is rewritten at contact so that it becomes what was decided for its batter.
public partial class BallPlayManager
{
    /// <summary>
    /// A result of FindFlyCatcher that stands for no fielder; IsAsMeant treats it apart from the
    /// other results of zero or more.
    /// </summary>
    private const int AtFence = 100;

    /// <summary>
    /// Each entry holds a range of power, then a range of launch angle. A state without an entry,
    /// such as None, leaves both as the swing made them.
    /// </summary>
    private static readonly Dictionary<JJ_SpecificState, SteeredRange> steeredRanges = new()
    {
        [JJ_Must_Grounder_Signle] = new(28.5f, 33, -10, 10, Redraw.Weaker),
        [JJ_Must_Grounder_Double] = new(30, 35, 10, 15, Redraw.Weaker),
        [JJ_Must_Fly_Single] = new(25, 27, 25, 35, Redraw.ShortFly),
        [JJ_Must_Fly_Double] = new(30, 32, 25, 40, Redraw.LongFly),
        [JJ_Must_Grounder_Out] = new(22, 27, -40, 0, Redraw.Stronger),
        [JJ_Must_DoublePlay_Out] = new(24, 26, -15, 0, Redraw.Weaker),
        [JJ_Must_Fly_Out] = new(25, 30, 35, 50, Redraw.LongFly),
        [JJ_Must_Short_Fly_Out] = new(23, 25, 50, 70, Redraw.ShortFly),
        [JJ_Must_Grounder_Infield_Diving] = new(31, 35, -15, 0, Redraw.Always),
        [JJ_Must_Grounder_Infield_Jumping] = new(32, 35, 9, 9, Redraw.Always),
        [JJ_Must_Fly_OutField_Diving] = new(26, 31.5f, 40, 50, Redraw.LongFly),
        [JJ_Must_Big_Fly_Out] = new(30, 31.7f, 48, 55, Redraw.LongFly),
        [JJ_Must_Foul] = new(26, 30, 0, 45, Redraw.Weaker),
    };

    /// <summary>Which balls get a new power: all, those below or above the range, or all with the stadium's extra.</summary>
    private enum Redraw { Always, Weaker, Stronger, ShortFly, LongFly }

    /// <summary>The ball that is leaving the bat.</summary>
    private HitVector BattedBall
    {
        // Builds a new value on each read, so one that was taken before a rewrite still describes
        // the swing.
        get => new(this.field.ballPower, this.field.ball.angleZ, this.field.ball.angle);
        set => (this.field.ballPower, this.field.ball.angleZ, this.field.ball.angle) = value;
    }

    private bool IsMissedPitch => pitcher.userControlValue == UserControlValue.Miss;

    public void checkJJState()
    {
        var own = BattedBall;
        if (!bOffense_JJ_Going)
        {
            // A missed pitch has its effect even when no outcome was decided for the batter.
            if (IsMissedPitch)
                checkMissControl();
        }
        else if (!foulballCheck(own.Angle) && FitStateToSwing(own))
        {
            Rewrite(own);
            // The limits come after the rewrite, since they have to hold for the new ball and not
            // for the swing.
            KeepInPark();
            AvoidDoublePlay(own);
        }
    }

    /// <summary>In the later stadiums a missed pitch is hit into the air.</summary>
    public void checkMissControl()
    {
        if (!bMyTurn && IsBeyondStadium(4) && field.ball.angleZ < 20)
            field.ball.angleZ = MyMath.GetRand(20, 45);
    }

    /// <summary>The player's perfect pitch is worth something, even against a hit that was decided.</summary>
    public void checkPerfectPithCase()
    {
        // On a success a double shrinks to a single and a single to an out, by way of
        // setNerfOneTier.
        if (!bMyTurn && pitcher is { userControlValue: UserControlValue.Perfect, controlValue: <= ControlValue.Normal } &&
            MyMath.Percent() < JJ_Perfect_Pitch_Nerf)
            setNerfOneTier();
    }

    /// <summary>The player's hit stays the grounder or the fly that his swing made.</summary>
    public void grounderFlyChage(float angleZ) => jjspecificState = !bMyTurn ? jjspecificState : (jjspecificState, angleZ) switch
    {
        (JJ_Must_Fly_Double, < -5) => MyMath.Percent() > 59 ? JJ_Must_Grounder_Double : JJ_Must_Grounder_Signle,
        (JJ_Must_Fly_Single, < -5) => JJ_Must_Grounder_Signle,
        (JJ_Must_Grounder_Double, > 10) => JJ_Must_Fly_Double,
        (JJ_Must_Grounder_Signle, > 10) => JJ_Must_Fly_Single,
        var (same, _) => same,
    };

    /// <summary>
    /// A single on the ground has the range 28.5 to 33 and the rule Weaker, so a swing of 31 keeps
    /// its power and one of 25 is drawn anew.
    /// </summary>
    public float makeJJBabicPower(float power)
    {
        if (jjspecificState is JJ_Must_Fly_Out or JJ_Must_Big_Fly_Out)
            batter.jujackBatterBody();
        // Lets KeepInPark hold the ball back later. The operator keeps a limit that was already
        // set.
        NotHomeRun |= jjspecificState == JJ_Must_Big_Fly_Out;
        if (steeredRanges.TryGetValue(jjspecificState, out var range) && range.Replaces(power))
        {
            // In stadium 3 a JJ_Must_Fly_Double is drawn from 30 to 32 and loses 2.2, which makes
            // 27.8 to 29.8.
            power = MyMath.GetRand(range.PowerFrom, range.PowerTo) +
                range.Rule switch { Redraw.ShortFly => shortFlyAddValue, Redraw.LongFly => longFlyAddValue, _ => 0 };
        }

        // The player's bonus is added whether or not the power was redrawn.
        return bMyTurn ? power + JJ_powerBuf : power;
    }

    /// <summary>
    /// The angle is redrawn for each state in the table except a foul, which keeps its own angle up
    /// to 45.
    /// </summary>
    public float makeJJBabibAngleZ(float angleZ) =>
        steeredRanges.TryGetValue(jjspecificState, out var range) && (jjspecificState != JJ_Must_Foul || angleZ > range.AngleTo)
            ? MyMath.GetRand(range.AngleFrom, range.AngleTo)
            : angleZ;

    /// <summary>The direction for the state. Some directions need another power or launch angle, which is set here.</summary>
    public float makeJJBabibAngleX(float angle) => jjspecificState switch
    {
        JJ_Must_Grounder_Signle => grounderBabibOn(angle),
        JJ_Must_Grounder_Double => OnSideOf(angle, 35, 43),
        JJ_Must_Fly_Single => shortFlyBabibOn(angle),
        JJ_Must_Fly_Double or JJ_Must_Grounder_Out or JJ_Must_DoublePlay_Out => flyBabibOn(angle),
        JJ_Must_Fly_Out => FitFlyOut(grounderBabibOn(angle)),
        JJ_Must_Grounder_Infield_Diving => grounderDivingAngle(angle),
        JJ_Must_Grounder_Infield_Jumping => JumpingCatchAngle(angle),
        JJ_Must_Fly_OutField_Diving => FitDivingFly(flyBabibOn(angle)),
        JJ_Must_Big_Fly_Out => FitBigFly(grounderBabibOn(angle)),
        JJ_Must_Foul => OnSideOf(angle, 46, 90),
        _ => angle,
    };

    /// <summary>Through the nearest hole of the infield, which is straight at an outfielder.</summary>
    public float grounderBabibOn(float angle) => Math.Abs(angle) > 15 ? OnSideOf(angle, 23, 30) : MyMath.GetRand(-5f, 5f);

    /// <summary>Into the nearest gap of the outfield, which is straight at an infielder.</summary>
    public float flyBabibOn(float angle) => angle is > 33 or <= -33 ? OnSideOf(angle, 38, 42) : OnSideOf(angle, 12, 19);

    /// <summary>
    /// Differs from grounderBabibOn in the middle, where a fly may stray up to 10 from the centre
    /// instead of 5.
    /// </summary>
    public float shortFlyBabibOn(float angle) => Math.Abs(angle) > 15 ? OnSideOf(angle, 23, 30) : MyMath.GetRand(-10f, 10f);

    public float grounderDivingAngle(float angle)
    {
        // Adds to the power that makeJJBabicPower has just set, so it can't run before it.
        if (angle is > -28 and <= 27)
            field.ballPower += 2;
        // The first band that fits decides. An angle of 10 becomes 5.5 to 7.7, while 0 falls to
        // the next band and goes to the negative side.
        var (from, to) = angle switch
        {
            > 35 => (43, 44.8f),
            > 27 => (28, 30),
            > 15 => (23.5f, 26),
            > 0 => (5.5f, 7.7f),
            > -15 => (-7.5f, -5.5f),
            > -28 => (-26, -24),
            > -35 => (-29.5f, -27.5f),
            _ => (-44.5f, -42.8f),
        };
        return MyMath.GetRand(from, to);
    }

    public float JumpingCatchAngle(float angle)
    {
        var isCorner = angle is > 28 or <= -28;
        // Replaces the 9 from the table, lower near the lines than in the middle.
        field.ball.angleZ = isCorner ? MyMath.GetRand(6.5f, 9.6f) : MyMath.GetRand(8.5f, 10.51f);
        return isCorner ? OnSideOf(angle, 34, 35) : OnSideOf(angle, 15, 17);
    }

    /// <summary>The direction in which a fielder stands.</summary>
    public int defenseDefaultAngle(int posIndex) => posIndex switch
    {
        CPlayer._FIRSTBASEMAN => -35,
        CPlayer._SECONDBASEMAN => -15,
        CPlayer._THIRDBASEMAN => 35,
        CPlayer._SHORTSTOP => 15,
        CPlayer._LEFTFIELDER => 26,
        CPlayer._RIGHTFIELDER => -26,
        _ => 1,
    };

    /// <summary>
    /// The limits themselves don't count: power 34 or a launch angle of 25 is no home run here.
    /// </summary>
    public bool myHomerunCheck(float power, float angleZ) => power > 34 && angleZ is > 25 and < 50;

    /// <summary>So far foul that nobody would believe it fair.</summary>
    public bool foulballCheck(float angle) => Math.Abs(angle) > 50;

    /// <summary>
    /// Positive angles are the side of third base and left field, as in defenseDefaultAngle. An
    /// angle of 0 goes to the negative side.
    /// </summary>
    private static float OnSideOf(float angle, float from, float to) => MyMath.GetRand(from, to) * (angle > 0 ? 1 : -1);

    private int FindFlyCatcher(HitVector hit) => field.ball.getFlyCatchCountSimulator(hit.Power, hit.AngleZ, hit.Angle);

    private bool ClearsFence(HitVector hit) => field.ball.getFirstBoundSimulator(hit.Power, hit.AngleZ, hit.Angle, false);

    /// <summary>False when the swing is to be left as it is.</summary>
    private bool FitStateToSwing(HitVector own)
    {
        // The other bots choose their state from the swing at contact, so it needs no fitting.
        if (Mode.pnr_botType is not (Mode.PNR_BotType.PNR_JUJACK_BOT or Mode.PNR_BotType.PNR_YEOGJUJACK_BOT))
            return true;
        // The player's own home run isn't taken away or altered.
        if (bMyTurn && myHomerunCheck(own.Power, own.AngleZ))
            return false;
        if (IsMissedPitch)
        {
            checkMissControl();
            // The decided state is dropped, and the missed pitch is punished by checkMissControl
            // alone.
            return false;
        }

        // One of these two acts in the bot's half and the other in the player's, so they never
        // both change a state.
        checkPerfectPithCase();
        grounderFlyChage(own.AngleZ);
        return true;
    }

    /// <summary>
    /// Whether a long fly falls or is caught depends on the park, so those are drawn until the simulation agrees.
    /// </summary>
    private void Rewrite(HitVector own)
    {
        var hit = Draw();
        // Each new draw starts again from the swing, so corrections such as the extra 2 of power
        // don't pile up.
        HitVector.TryUntil(ref hit, IsAsMeant, _ => Draw());
        // Writes back the ball that TryUntil settled on.
        BattedBall = hit;

        HitVector Draw()
        {
            field.ballPower = makeJJBabicPower(own.Power);
            field.ball.angleZ = makeJJBabibAngleZ(own.AngleZ);
            field.ball.angle = makeJJBabibAngleX(own.Angle);
            return BattedBall;
        }
    }

    /// <summary>
    /// A double must reach no fielder, or the fence without clearing it. A fly out needs a fielder
    /// under it.
    /// </summary>
    private bool IsAsMeant(HitVector hit) => jjspecificState switch
    {
        JJ_Must_Fly_Double => FindFlyCatcher(hit) is < 0 or AtFence && !ClearsFence(hit),
        JJ_Must_Fly_Out => FindFlyCatcher(hit) is >= 0 and not AtFence,
        _ => true,
    };

    private void KeepInPark()
    {
        // Just high and hard balls are held back; a hard grounder keeps its power.
        if (NotHomeRun && BattedBall is { AngleZ: > 25, Power: > 32 })
            field.ballPower = MyMath.GetRand(31f, 32f);
        // Cleared even if it wasn't needed, so that the limit ends with this ball.
        NotHomeRun = false;
    }

    private void AvoidDoublePlay(HitVector own)
    {
        if (NotDoublePlay && field.ball.angleZ < 10)
        {
            field.ball.angle = grounderBabibOn(field.ball.angle);
            // Goes by the swing's own power, not the rewritten one: a weaker swing becomes a slow
            // roller, a harder one goes through the hole at its speed.
            if (own.Power < 32)
                (field.ballPower, field.ball.angleZ) = (MyMath.GetRand(20, 25), MyMath.GetRand(-40, -20));
        }

        NotDoublePlay = false;
    }

    // The centre fielder stands deeper than the others.
    private float FitFlyOut(float angle)
    {
        // The table starts at 25, so a draw of 25.4 straight at the centre is lifted to 26.5.
        if (Math.Abs(angle) <= 5)
            field.ballPower = Math.Max(field.ballPower, 26.5f);
        return angle;
    }

    private float FitDivingFly(float angle)
    {
        // flyBabibOn gives 12 to 19 or 38 to 42 on either side, so the ball is held back near the
        // lines and lengthened towards the centre.
        if (Math.Abs(angle) > 35 && field.ballPower > 30)
            field.ballPower = MyMath.GetRand(27f, 30f);
        else if (Math.Abs(angle) < 25)
            field.ballPower += 2;
        return angle;
    }

    // The fence is nearer in the corners.
    private float FitBigFly(float angle)
    {
        // Turns the table's 48 to 55 into 53 to 60, which shortens the flight.
        if (angle is > 25 or <= -25)
            field.ball.angleZ += 5;
        return angle;
    }

    private readonly record struct SteeredRange(float PowerFrom, float PowerTo, float AngleFrom, float AngleTo, Redraw Rule)
    {
        /// <summary>
        /// A power exactly on the limit is kept. The two fly rules redraw like Always and differ
        /// just in the stadium's extra.
        /// </summary>
        public bool Replaces(float power) => Rule switch
        {
            Redraw.Weaker => power < PowerFrom,
            Redraw.Stronger => power > PowerTo,
            _ => true,
        };
    }
}
