/*
 * Carries a pitch from its choice to the point handed to the flight. Choosing a ball sets its
 * speed, then its worth and type of movement, and from these the expected break in preHenkaX and
 * preHenkaY. Aiming subtracts that break and writes both pairs of course fields, and AimFlight
 * rounds the second pair and passes the first on. A player's aim is also scattered by his control,
 * or replaced by a target outside or near the middle when he misses. The steps share fields, so
 * the ball must come before the aim and the aim before AimFlight.
 */
using System.Numerics;

namespace baseballplay;

// Which pitch, where to, and how well. Targets are kept without the break, which brings the ball to the point aimed at.
public partial class Pitcher
{
    public void pitchSelectFinish(PitchingArsenal ball) => setBallSelect(ball);

    /// <summary>The player's pitch. Batters without a player remember what kind he throws most.</summary>
    public void setBallSelect(PitchingArsenal ball)
    {
        // Pitches before CURVE in the enum count as fast, so this depends on its order.
        var kind = ball < PitchingArsenal.CURVE ? 1 : -1;
        // A signed streak: three fast pitches make 3, the first other pitch sets it to 0 and the
        // next makes it -1.
        fastballCon = fastballCon * kind < 0 ? 0 : fastballCon + kind;
        ChooseBall(ball);
        setMiss(false);
    }

    public void setBallAndGuwee(PitchingArsenal ball)
    {
        // The manager and the batter learn of the ball here. aiMyBallSelect calls SetFlight
        // directly to leave them out.
        manager.checkGuessBreakingballSkill(ball);
        batter.batterSameBallCheck(ball);
        SetFlight(ball);
    }

    public void setMoveTypeAndGuwee(PitchingArsenal ball)
    {
        // These groups follow the movement and differ from getBallType: FORK is OffSpeed here but
        // a sinker there.
        BallMoveType? type = ball switch
        {
            PitchingArsenal.FASTBALL or PitchingArsenal.UPSHOOT => BallMoveType.Straight,
            PitchingArsenal.TWOSEAM or PitchingArsenal.RISING or PitchingArsenal.CUT_FAST or PitchingArsenal.HARD_SINKER =>
                BallMoveType.FastBreaking,
            (>= PitchingArsenal.CURVE and <= PitchingArsenal.KNUCKLE_CURVE) or PitchingArsenal.GIRO_CURVE => BallMoveType.Curve,
            (>= PitchingArsenal.CHANGEUP and <= PitchingArsenal.KNUCKLE) or PitchingArsenal.FORK or PitchingArsenal.SFF or
                PitchingArsenal.H_FORK => BallMoveType.OffSpeed,
            (>= PitchingArsenal.SLIDER and <= PitchingArsenal.SLURVE) or PitchingArsenal.FRISBEE or PitchingArsenal.SINKER =>
                BallMoveType.Slide,
            _ => null,
        };
        // An unlisted pitch keeps the movement and the breaking flag of the one before.
        if (type is not { } known)
            return;
        Flight.setMoveTypeAndGuwee(known);
        bBreakingBallType = known is BallMoveType.Curve or BallMoveType.Slide;
    }

    /// <summary>The player's aim, and how well he released the pitch.</summary>
    public void pitchControlFinish(UserControlValue value, float x, float y)
    {
        (userSettingPosX, userSettingPosY) = ((int)x, (int)y);
        // x and y are where the player wants the ball to end. The break must be known by now, so a
        // ball has to be chosen first.
        SetCourse(new Vector2(x - preHenkaX, y - preHenkaY));
        setUserControlValue2(value);
    }

    /// <summary>Scatters the target by the control shown, or sends the pitch astray.</summary>
    public void setUserControlValue2(UserControlValue value)
    {
        userControlValue = value;
        if (value == UserControlValue.Miss)
        {
            setMiss(true);
            controlValue = ControlValue.Miss;
            if (Mode.gameMode == Mode.GameMode.EventGame2)
                setMissControl_EventGame2();
            else
                setMissControl();
        }
        else
        {
            // Scatter is added to the current course, so calling this twice for one pitch would
            // scatter it twice.
            SetCourse(new Vector2(courseX, courseY) + Scatter(value));
        }

        AimFlight();
    }

    /// <summary>Draws how a pitch goes astray.</summary>
    public void setMissControl()
    {
        // Clears what an earlier pitch may have left, since a hit batter is marked again only if
        // Near is drawn.
        hitByPitchStep = 0;
        Flight.bHitByPitched = false;
        var roll = MyMath.Percent();
        DrawWildPitch();
        var astray = PitchingMechanism.USER_MISS_PER;
        var atBatter = astray + PitchingMechanism.USER_HITBYPITCH_PER;
        // With 10 and 5 as the two percentages, atBatter is 15 and share 28. Rolls below 10 are
        // MissBall, below 15 Near, below 43 Down and below 71 Up, and Far takes the rest with the
        // remainder of the division.
        var share = (100 - atBatter) / 3;
        missControlType = roll < astray ? MissControlType.MissBall
            : roll < atBatter ? MissControlType.Near
            : roll < atBatter + share ? MissControlType.Down
            : roll < atBatter + (2 * share) ? MissControlType.Up
            : MissControlType.Far;

        // The tutor's misses stay near the middle, where they can be hit.
        if (manager.bMyTurn && manager.botPitchType == BotPitch.TutorPitcher)
        {
            (wildPitchType, missControlType) = (WildPitchType.None, MissControlType.MissBall);
        }
        else if (!manager.bMyTurn && Mode.tutoNoMissPitch)
        {
            // A player being taught gets neither the easy ball nor the hit batter. Both turn into
            // a plain ball far outside.
            wildPitchType = WildPitchType.None;
            if (missControlType is MissControlType.MissBall or MissControlType.Near)
                missControlType = MissControlType.Far;
        }

        // MissTarget also sets controlValue and may mark a hit batter, so it must run once per
        // miss and after the type is final.
        SetCourse(MissTarget() - new Vector2(preHenkaX, preHenkaY));
    }

    /// <summary>In the pitching game a bad release misses the zone on any side.</summary>
    public void setMissControl_EventGame2()
    {
        wildPitchType = WildPitchType.None;
        controlValue = ControlValue.Normal;
        // One roll gives each of the four sides a quarter. Near is merely a side here, because
        // AimAtBatter isn't called and no hit batter is marked.
        var roll = MyMath.Percent();
        if (roll < 50)
        {
            missControlType = roll < 25 ? MissControlType.Down : MissControlType.Up;
            var x = MyMath.GetRand(-100, 100);
            var y = Zone.UI_ZONE_HEIGHT + MyMath.GetRand(0, 30) + 120;
            SetCourse(new Vector2(x, roll < 25 ? y : -y));
        }
        else
        {
            missControlType = roll < 75 ? MissControlType.Near : MissControlType.Far;
            var y = MyMath.GetRand(-50, 50);
            var x = Zone.UI_ZONE_WIDTH + MyMath.GetRand(0, 30) + 170;
            SetCourse(new Vector2(roll < 75 ? x : -x, y));
        }
    }

    /// <summary>Young pitchers don't get all out of their breaking balls.</summary>
    public void setHenkaRatio(CPlayer player)
    {
        var (low, lowRate) = pPitcher.rarity switch
        {
            Rarity.Rare => (3, 0.5f),
            Rarity.Epic => (5, 0.4f),
            Rarity.Legendary => (7, 0.4f),
            _ => (1, 0.5f),
        };
        // For Epic the ratio is 0.4 up to level 5, 0.7 at level 6 and 1 from level 7.
        henkaRatio = pPitcher.curLevel <= low ? lowRate : pPitcher.curLevel == low + 1 ? lowRate + 0.3f : 1;
    }

    /// <summary>The player's time to throw is over: the pitch goes to this point.</summary>
    public void timeOutCourseSelect(float x, float y)
    {
        pControl = pGuwee;
        // The grade is Bad, yet nothing is scattered, so the given point is stored as it is.
        SetPlainCourse(UserControlValue.Bad, new Vector2(x, y));
    }

    public void pitchOutBallSelect() => ChooseAiBall(PitchingArsenal.FASTBALL);

    /// <summary>Far outside, where the catcher can throw.</summary>
    public void pitchOutCourseSelect()
    {
        bPitchOut = true;
        // Positive sign is the side away from the batter.
        SetCourse(new Vector2(250 * batter.sign, 200));
        AimFlight();
    }

    /// <summary>Throws at the batter on purpose.</summary>
    public void beanballSelect2()
    {
        setMiss(true);
        controlValue = ControlValue.Miss;
        AimAtBatter();
    }

    /// <summary>The catcher's idea of the player's next pitch. It counts for the batter once the pitcher takes it.</summary>
    public PitchingArsenal aiMyBallSelect()
    {
        var ball = PitchingMechanism.getSelecteBallByRandom(pPitcher);
        // The speed comes before SetFlight, because the break is worked out from it.
        curBallSpeed = getBallSpeedValue((int)ball);
        SetFlight(ball);
        RememberAiBall(ball);
        return ball;
    }

    /// <summary>The catcher's idea of where to throw it.</summary>
    public Vector2 aiMyCourseSelect(int ball, int strike)
    {
        var control = UserControlValue.Normal;
        // The first pitch is Good in about 60% of cases and Perfect in the rest. 3-2 asks for
        // Good, 2-0 and the other counts with three balls for Normal, and the remaining ones for
        // Good or Perfect evenly.
        if (ball == 0 && strike == 0)
            control = MyMath.Percent() > 39 ? UserControlValue.Good : UserControlValue.Perfect;
        else if (ball == 3)
            control = strike == 2 ? UserControlValue.Good : UserControlValue.Normal;
        else if (ball - strike <= 1)
            control = MyMath.Percent() > 49 ? UserControlValue.Good : UserControlValue.Perfect;

        var isStrike = PitchingMechanism.pitchStrike(
            ball, strike, true, batter.pBatter.offenseRating * 10, pPitcher.pitherRating * 10, false);
        // A second chance when he isn't ahead in the count. With equal ratings at 0-0 the chance
        // of a strike rises from 60% to 0.6 + 0.4 * 0.7 = 88%.
        if (ball >= strike && !isStrike)
            isStrike = MyMath.Percent() < 70;
        SetCourse(PitchingMechanism.getCourse(control, preHenkaX, preHenkaY, isStrike, MyMath.Half(), false));
        AimFlight();
        return new Vector2(courseX, courseY);
    }

    /// <summary>How far the chosen pitch will break at the speed that it has now.</summary>
    public void ForeseeBreak()
    {
        // Reads the ball type, movement and sign already set on Flight. A later change of speed
        // makes the stored break stale until this runs again.
        Flight.getCurArrivePos(Zone.STRIKE_ZONE_WIDTH, Zone.STRIKE_ZONE_HEIGHT, curBallSpeed);
        preHenkaX = Util.DecimalRound(Flight.curOffsetX, 2);
        preHenkaY = Util.DecimalRound(Flight.curOffsetY, 2);
    }

    public void pitchingValueRound()
    {
        // Rounds just the second pair. courseX and courseY keep their full precision.
        courseX2 = Util.DecimalRound(courseX2, 2);
        courseY2 = Util.DecimalRound(courseY2, 2);
    }

    private void ChooseBall(PitchingArsenal ball)
    {
        // Must come first, because SetFlight foresees the break from this speed.
        curBallSpeed = getBallSpeedValue((int)ball);
        setBallAndGuwee(ball);
    }

    /// <summary>What the pitch is worth and how it breaks. The batter doesn't know of it yet.</summary>
    private void SetFlight(PitchingArsenal ball)
    {
        selectedBallIndex = ball;
        Flight.ballType = ball;
        Flight.setSign(this);
        // The pitch's own value weighs twice as much as the pitcher's rating. A rating of 70 and a
        // ball value of 600 give (700 + 1200) / 3 = 633 in whole numbers, plus the manager's
        // addition.
        pGuwee = manager.AddPitchValue(ball) + (((pPitcher.pitherRating * 10) + (pPitcher.getBallValue(ball) * 2)) / 3);
        setMoveTypeAndGuwee(ball);
        // Last, because it needs the type, sign and movement set above.
        ForeseeBreak();
    }

    private void ChooseAiBall(PitchingArsenal ball)
    {
        ChooseBall(ball);
        RememberAiBall(ball);
    }

    private void RememberAiBall(PitchingArsenal ball)
    {
        fastballCon = 0;
        // Goes by family, so a TWOSEAM counts as a sinker and not as a fastball.
        bLastFastBall = PitchingMechanism.getBallType((int)ball) == PitchType.FASTBALL;
    }

    /// <summary>
    /// Both pairs start equal. Nothing reaches the flight until AimFlight.
    /// </summary>
    private void SetCourse(Vector2 course) => (courseX, courseY) = (courseX2, courseY2) = (course.X, course.Y);

    private void AimFlight()
    {
        pitchingValueRound();
        pitchSetZone(courseX, courseY, Zone.STRIKE_ZONE_WIDTH, Zone.STRIKE_ZONE_HEIGHT);
    }

    /// <summary>A pitch that goes where it is aimed, without any luck.</summary>
    private void SetPlainCourse(UserControlValue control, Vector2 course)
    {
        // A caller that wants a miss has to set it after this call.
        setMiss(false);
        userControlValue = control;
        // The cast relies on both enums giving the same grade the same number.
        controlValue = (ControlValue)control;
        SetCourse(course);
        AimFlight();
    }

    /// <summary>
    /// Sets the state of a pitch at the batter but not its course. None drops a wild pitch drawn
    /// before.
    /// </summary>
    private void AimAtBatter()
    {
        missControlType = MissControlType.Near;
        wildPitchType = WildPitchType.None;
        hitByPitchStep = 1;
        setPitchSystemHitByPitched();
    }

    private Vector2 Scatter(UserControlValue value)
    {
        var signs = new Vector2(MyMath.Half() ? -1 : 1, MyMath.Half() ? -1 : 1);
        if (bPitchNoOffset)
            return Vector2.Zero;
        if (Mode.gameMode == Mode.GameMode.EventGame2)
        {
            var (near, far) = value switch
            {
                UserControlValue.Good => (3, 10),
                UserControlValue.Normal => (12, 25),
                UserControlValue.Bad => (25, 40),
                _ => (0, 0),
            };
            // Each axis gets its own distance and sign, so the ball leaves the target on both.
            return far == 0 ? Vector2.Zero : signs * new Vector2(MyMath.GetRand(near, far), MyMath.GetRand(near, far));
        }

        if (manager.bMyTurn && manager.botPitchType == BotPitch.TutorPitcher)
            return Vector2.Zero;
        var angle = MyMath.GetRand(0, 360) * MathF.PI / 180;
        // Distance and angle spread the ball on a ring around the target: 20 at 90 degrees is 20
        // sideways and nothing in height. Normal and Bad share the widest ring.
        var distance = value switch
        {
            UserControlValue.Perfect => MyMath.GetRand(0f, 10f),
            UserControlValue.Good => MyMath.GetRand(10f, 37f),
            _ => MyMath.GetRand(30f, 65f),
        };
        return distance * new Vector2(MathF.Sin(angle), MathF.Cos(angle));
    }

    /// <summary>Some pitches get past the catcher. Between two players the pitching side decides.</summary>
    private void DrawWildPitch()
    {
        // The other player pitches here, so wildPitchType stays as it is.
        if (Mode.bPvpModeOrvane && manager.bMyTurn)
            return;
        var isForbidden = manager.bMyTurn ? manager.bNoBotWildPitch : manager.bNoPlayerWildPitch;
        // About half of these misses may become wild pitches, unless the side that pitches is
        // barred from them.
        if (MyMath.Percent() > 49 || isForbidden)
            wildPitchType = WildPitchType.None;
        else
            setWildParm();
    }

    private Vector2 MissTarget()
    {
        if (missControlType == MissControlType.MissBall)
        {
            controlValue = ControlValue.Miss;
            (batter.cursorX, batter.cursorY) = (0, 0);
            wildPitchType = WildPitchType.None;
            return new Vector2(MyMath.GetRand(-10, 10), MyMath.GetRand(-10, 10));
        }

        // Only MissBall keeps the grade Miss. The other misses count as Normal from here on.
        controlValue = ControlValue.Normal;
        if (missControlType is MissControlType.Up or MissControlType.Down)
        {
            var x = MyMath.GetRand(-100, 100);
            var y = Zone.UI_ZONE_HEIGHT + 120 + MyMath.GetRand(0, 30);
            return new Vector2(x, missControlType == MissControlType.Up ? y : -y);
        }

        var height = MyMath.GetRand(-50, 50);
        var side = Zone.UI_ZONE_WIDTH + 170 + MyMath.GetRand(0, 30);
        if (missControlType == MissControlType.Far)
            return new Vector2(side * batter.sign, height);
        AimAtBatter();
        // 250 to 280 past the border on the batter's side, which is 80 more than a Far pitch on
        // the other.
        return new Vector2(-(side + 80) * batter.sign, height);
    }
}
