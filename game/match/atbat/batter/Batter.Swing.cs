/*
 * Decides whether a swing meets the ball, and how well. hitCheck finds how far the ball is from
 * the bat, settles contact and timing, and turns them into powerCoef1 and powerCoef2. In the
 * player's turn both are measured from his cursor and the moment of his swing; for the other side
 * the contact comes from aiContactPoint, which setPreTimingAndContact fills and which therefore
 * has to be set before the swing. The ranges and coefficients used here are prepared with the
 * batter's ratings before the pitch.
 */
using static baseballplay.BallPlayManager;

namespace baseballplay;

// Timing and contact of a swing.
public partial class Batter
{
    /// <summary>Whether the other side's swing is judged by what its own machine or the draw at the release says.</summary>
    private bool IsDecidedBefore => !manager.bMyTurn;

    /// <summary>
    /// In PvP the other side is not a bot: its offset is measured from the cursor, though its
    /// contact still comes from aiContactPoint.
    /// </summary>
    private bool IsBotBatting => !manager.bMyTurn && !Mode.bPvpModeOrvane;

    /// <summary>Judges the swing; true when the bat meets the ball.</summary>
    public bool hitCheck()
    {
        userHitRate = pitcher.getHitRate();
        var (x, y) = (pitcher.preArriveX, pitcher.preArriveY);
        (cursorX, cursorY) = (Hud.Control.zone.batterCursorX, Hud.Control.zone.batterCursorY);
        // Has to come before calculateBattingOffset, which shifts its draw by the flags set here.
        LocatePitch(x, y);
        // A measured offset is turned by sign, so that above 0 means the ball was further from the
        // batter than the bat. With sign -1, a ball at 20 and the cursor at 5 give -15, on his
        // side.
        if (IsBotBatting)
            calculateBattingOffset();
        else
            (battingOffsetX, battingOffsetY) = ((x - cursorX) * sign, y - cursorY);

        if (IsDecidedBefore)
            contact = aiContactPoint;
        if (IsDecidedBefore ? contact == BattingContact.HUT_SWING : !contactCheck())
        {
            // The swing has missed already; this call only fills in timing, so that the miss has
            // one.
            timingCheck(userHitRate);
            contact = BattingContact.HUT_SWING;
            return false;
        }

        // setBattingMissOffset may still turn BAD into JAMMED, but both take contaceCoef_bad, so
        // the coefficient can be chosen before it.
        adjustContact();
        setBattingMissOffset(x, y);
        if (IsDecidedBefore ? timing is BattingTiming.VERY_EARLY or BattingTiming.VERY_LATE : !timingCheck(userHitRate))
            return false;
        adjustTiming();
        return true;
    }

    public void checkNormalHit()
    {
        // hitCheck stands last because it draws at random and overwrites contact and offsets. Once
        // a ball has been met, bHitChecked keeps it from being judged again.
        if (!pitcher.bRelease || bHitChecked || !hitCheck())
            return;
        if (manager.bMyTurn)
        {
            Hud.Control.zone.SetBallTraceActive(false, 0, 0, false);
        }
        else
        {
            Hud.Control.ZoneEffectActive(false);
            Hud.Control.zone.SetBallTraceActive_P(false, 0, 0, false);
        }

        Hud.Control.JoyStickActive(false);
        bPreHitCheck = bHitChecked = true;
        run.bStealBase = false;
    }

    /// <summary>Draws where a bot's bat meets the ball.</summary>
    public void calculateBattingOffset()
    {
        var (left, right, low, high) = aiContactPoint switch
        {
            BattingContact.SOLID => (-5f, 5f, -4f, 7f),
            BattingContact.GOOD => (-20f, 20f, -10f, 12f),
            BattingContact.NORMAL => (-45f, 45f, -30f, 30f),
            _ => (-80f, 80f, -80f, 80f),
        };
        var aside = bStrkeSwing
            ? Direction(bFarBatting, bNearBatting) * 5
            : Direction(bBadballSwingFar, bBadballSwingNear) * 20;
        // A high ball moves the range up by 15, so SOLID draws from 11 to 22 instead of -4 to 7.
        // NORMAL would still reach from -15 to 45, which is why the sign is forced afterwards.
        var up = bBadballSwingHigh ? 15 : bBadballSwingLow ? -10 : 0;
        battingOffsetX = MyMath.GetRand(left + (aside * sign), right + (aside * sign));
        battingOffsetY = MyMath.GetRand(low + up, high + up);
        if (bBadballSwingHigh)
            battingOffsetY = MathF.Abs(battingOffsetY);
        else if (bBadballSwingLow)
            battingOffsetY = -MathF.Abs(battingOffsetY);
    }

    /// <summary>Whether the ball lies under the bat, and how near its middle.</summary>
    public bool contactCheck()
    {
        var distance = MyMath.getEllipseEquation(battingOffsetX, battingOffsetY, batRealSizeX, batRealSizeY);
        // The miss is tested first, so a larger sweet spot widens the bands but not the bat. The
        // others go from the middle outwards: with bands of 0.05, 0.15 and 0.4, a distance of 0.1
        // is GOOD. Beyond the last band the side of the ball decides between BAD and JAMMED.
        contact = distance switch
        {
            >= 1 => BattingContact.HUT_SWING,
            var near when near < contact_perfect => BattingContact.SOLID,
            var near when near < contact_good => BattingContact.GOOD,
            var near when near < contact_normal => BattingContact.NORMAL,
            _ => battingOffsetX > 0 ? BattingContact.BAD : BattingContact.JAMMED,
        };
        return contact != BattingContact.HUT_SWING;
    }

    /// <summary>Whether the swing came in time, and how exactly.</summary>
    public bool timingCheck(float hitRate)
    {
        // The edges of PERFECT belong to it. With the early limits at 0.025, 0.03 and 0.1 before
        // the best moment, a swing 0.028 early is JUST_EARLY, one 0.05 early is EARLY and one 0.12
        // early is VERY_EARLY.
        timing = hitRate switch
        {
            _ when hitRate >= _PERFECT_FAST && hitRate <= _PERFECT_LATE => BattingTiming.PERFECT,
            _ when hitRate < _PERFECT_FAST => hitRate > _JUST_EARLY_TIMING ? BattingTiming.JUST_EARLY
                : hitRate > _EARLY_TIMING ? BattingTiming.EARLY
                : BattingTiming.VERY_EARLY,
            _ => hitRate < _JUST_LATE_TIMING ? BattingTiming.JUST_LATE
                : hitRate < _LATE_TIMING ? BattingTiming.LATE
                : BattingTiming.TOO_LATE,
        };
        if (timing is not (BattingTiming.VERY_EARLY or BattingTiming.TOO_LATE))
            return true;
        // Poor timing makes a miss even of a bat that was in the right place.
        contact = BattingContact.HUT_SWING;
        return false;
    }

    /// <summary>The timing that a miss is reported with. Its bands begin at the edges of a perfect swing.</summary>
    public BattingTiming timingCheckPVP()
    {
        // Uses the rate that hitCheck stored. With peGab 0.025 and jeGab 0.03, a swing 0.05 before
        // the best moment is 0.025 past the edge and so JUST_EARLY, where timingCheck calls it
        // EARLY.
        var (early, late) = (_PERFECT_FAST - userHitRate, userHitRate - _PERFECT_LATE);
        if (early > 0)
            return early < jeGab ? BattingTiming.JUST_EARLY : early < eGab ? BattingTiming.EARLY : BattingTiming.VERY_EARLY;
        if (late > 0)
            return late < jlGab ? BattingTiming.JUST_LATE : late < lGab ? BattingTiming.LATE : BattingTiming.TOO_LATE;
        return BattingTiming.PERFECT;
    }

    public void adjustContact()
    {
        powerCoef1 = contact switch
        {
            BattingContact.SOLID => contaceCoef_solid,
            BattingContact.GOOD => contaceCoef_good,
            BattingContact.NORMAL => contaceCoef_normal,
            _ => contaceCoef_bad,
        };
        // A misthrown ball is worth at least 0.965 however it was met. The bot's own value is
        // added after this floor, not swallowed by it.
        if (pitcher.missControlType == MissControlType.MissBall)
            powerCoef1 = Math.Max(powerCoef1, 0.965f);
        if (IsBotBatting)
            powerCoef1 += manager.botBatContactValue();
    }

    /// <summary>The worse the contact, the further from the middle the ball leaves the bat.</summary>
    public void setBattingMissOffset(float px, float py)
    {
        // The signs are set aside and only the distances grow, so the ball keeps its side. BAD
        // with a height of -12 ends between -27 and -42.
        var (signX, signY) = (battingOffsetX >= 0 ? 1 : -1, battingOffsetY > 0 ? 1 : -1);
        var (x, y) = (MathF.Abs(battingOffsetX), MathF.Abs(battingOffsetY));
        switch (contact)
        {
            case BattingContact.SOLID:
                y = MyMath.GetRand(y, y + 5);
                break;
            case BattingContact.GOOD:
                y = MyMath.GetRand(y, y + 10);
                break;
            case BattingContact.NORMAL:
                x = MyMath.GetRand(x, x + 5);
                y = MyMath.GetRand(y + 5, y + 15);
                break;
            case BattingContact.BAD:
                x = MyMath.GetRand(x + 5, x + 10);
                y = MyMath.GetRand(y + 15, y + 30);
                if (px * sign > 0)
                    contact = BattingContact.JAMMED;
                break;
            default:
                (x, y) = (0, 0);
                break;
        }

        (battingOffsetX, battingOffsetY) = (x * signX, y * signY);
    }

    public void adjustTiming()
    {
        // timing itself is replaced, not just the coefficient, so whatever reads it later sees a
        // perfect swing too.
        if (pitcher.missControlType == MissControlType.MissBall)
            timing = BattingTiming.PERFECT;
        powerCoef2 = timing switch
        {
            BattingTiming.PERFECT => timingCoef_perfect,
            BattingTiming.JUST_EARLY or BattingTiming.JUST_LATE => timingCoef_just,
            BattingTiming.EARLY or BattingTiming.LATE => timingCoef_early_late,
            _ => timingCoef_bad,
        };
    }

    /// <summary>How large the good parts of the bat are.</summary>
    public void setCotactCoefValue()
    {
        // A sweet spot below 1 does not shrink the bands; one of 1.2 widens a band of 0.15 to
        // 0.18. The base bands come from SetBands, which has to run before this.
        var size = Math.Max(1, manager.sweetSpotValue());
        contact_perfect = BattingMechanism.PERFECT_CONTACT_COEF * size;
        contact_good = BattingMechanism.GOOD_CONTACT_COEF * size;
        contact_normal = BattingMechanism.NORMAL_CONTACT_COEF * size;
    }

    public void batterSameBallCheck(PitchingArsenal select)
    {
        // The limit of 3 means that DrawTimingAndContact takes at most three quarters off the
        // pitch's value.
        if (select == lastSelectBall)
            conSameBall = Math.Min(conSameBall + 1, 3);
        lastSelectBall = select;
    }

    /// <summary>A bot hits harder what it has seen before.</summary>
    public void setDuplicatePitchCheck(PitchingArsenal select)
    {
        powerCoef3 = 1;
        if (Mode.bPvpModeOrvane)
            return;
        // Pitches are counted by kind of movement in both sides' turns, but only the other side
        // gains: 1 for the first of a kind, 1.02 and 1.035 for the next two, 1.088 from the fourth
        // on.
        var seen = ++typePitchNum[(int)BaseballUtil.GetMoveType((int)select)];
        if (!manager.bMyTurn)
            powerCoef3 = seen switch { 1 => 1, 2 => 1.02f, 3 => 1.035f, _ => 1.088f };
    }

    /// <summary>Draws at the release how a batter without a player would meet this pitch.</summary>
    public void setPreTimingAndContact()
    {
        if (manager.bMyTurn)
        {
            pitcher.aiMissOffsetX = pitcher.aiMissOffsetY = 0;
            return;
        }

        // A forced hit goes before the copied habits of a player, and those before the ordinary
        // draw.
        if (manager.bot_Must_Hit_byJUJAK())
        {
            (aiTimingPoint, aiContactPoint) = (BattingTiming.PERFECT, BattingContact.GOOD);
        }
        else if (manager.aiBattingValueByUserBot())
        {
            var slot = getAiControlValue();
            aiContactPoint = manager.getContact_byUserData(slot);
            aiTimingPoint = manager.getTiming_byUserData(slot);
        }
        else
        {
            DrawTimingAndContact();
        }

        // The contact's number sets how far the bat may be off: 1 gives 20 either way, and 3 or
        // more gives 40. A HutSwing flag then overrules whatever was chosen above, the forced hit
        // included.
        var miss = Math.Clamp(((int)aiContactPoint * 10) + 10, 10, 40);
        if (aiSwingFlag == AISwingFlag.HutSwing)
            (aiContactPoint, miss) = (BattingContact.HUT_SWING, 40);
        pitcher.aiMissOffsetX = MyMath.GetRand((float)-miss, miss);
        pitcher.aiMissOffsetY = MyMath.GetRand((float)-miss, miss);
    }

    /// <summary>The slot of a copied player's habits for a pitch at this place, thrown so well.</summary>
    public int getAiControlValue() =>
        PitchSlots.Of(pitcher.controlPositionValue, pitcher.controlValue) is not PitchSlots.Missed and var slot ? slot : 2;

    private static int Direction(bool forward, bool back) => forward ? 1 : back ? -1 : 0;

    /// <summary>Far is the side away from the batter.</summary>
    private void LocatePitch(float x, float y)
    {
        var isFar = x * sign > 0;
        // Rounding is taken off first, so a ball just past a line still counts as inside it. Each
        // axis is judged by itself, and a pitch can be both far and high. Nothing is cleared here
        // for a pitch in the middle; setBatter has done that.
        var (offX, offY) = (MathF.Abs(x) - Zone.Rounding, MathF.Abs(y) - Zone.Rounding);
        bStrkeSwing = Zone.Contains(x, y);
        if (offX > Zone.UI_ZONE_WIDTH)
            (bBadballSwingFar, bBadballSwingNear) = (isFar, !isFar);
        else if (offX > Zone.UI_ZONE_WIDTHC)
            (bFarBatting, bNearBatting) = (isFar, !isFar);
        if (offY > Zone.UI_ZONE_HEIGHT)
            (bBadballSwingHigh, bBadballSwingLow) = (y > 0, y <= 0);
        else if (offY > Zone.UI_ZONE_HEIGHTC)
            (bHighBatting, bLowBatting) = (y > 0, y <= 0);
    }

    /// <summary>Pitches that come again and a long count help him.</summary>
    private void DrawTimingAndContact()
    {
        var (eye, skill, value) = (bEye, bContact, pitcher.pFinalGuwee);
        if (!Mode.bPvpModeOrvane)
        {
            // At three balls and two strikes he gains 5/25 of his ratings, so an eye of 75 becomes
            // 90. A value of 80 after two repeats drops by 2 * 80 / 4 to 40. These are local
            // copies, and the ratings themselves stay.
            var count = manager.nStrikeCount + manager.nBallCount;
            value -= conSameBall * pitcher.pFinalGuwee / 4;
            eye += bEye * count / 25;
            skill += count * bContact / 25;
        }

        aiContactPoint = BattingMechanism.getConctactResult(false, bStrikeCheck, value, skill);
        aiTimingPoint = BattingMechanism.getTimingResult(false, pitcher.fastballCon >= 0, value, eye);
        if (Mode.bPvpModeOrvane || !(Mode.bJUJAK || Mode.bReverseJUJAK))
            return;
        // By chance, or surely at two strikes with bNoStrikeOutFlag, the worst timings move one
        // grade in and a miss becomes NORMAL contact.
        if (MyMath.Percent() < manager.JJ_SO_AvoidPer || (manager.nStrikeCount == 2 && manager.bNoStrikeOutFlag))
        {
            aiTimingPoint = aiTimingPoint switch
            {
                BattingTiming.VERY_LATE => BattingTiming.LATE,
                BattingTiming.VERY_EARLY => BattingTiming.EARLY,
                _ => aiTimingPoint,
            };
            if (aiContactPoint == BattingContact.HUT_SWING)
                aiContactPoint = BattingContact.NORMAL;
        }
    }
}
