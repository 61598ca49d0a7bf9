/*
 * Turns the card's ratings and the manager's additions into the size of the bat, the limits of
 * timing and contact, and the power each grade is worth. setBatterFinalSetting has to come first,
 * since the rest reads bEye and bContact from it. Before a pitch the contact coefficients are
 * drawn once; after the player's aim setBatRealSize trades contact for power and TakeRatings fits
 * the bat and the limits to the result. Values come from the status tables where these are in use,
 * and from constants otherwise.
 */
using static baseballplay.BallPlayManager;
using static LateInnings.BattingMechanism;

namespace baseballplay;

// His ratings for a pitch, and what they make of his bat, his timing and his power.
public partial class Batter
{
    public void setBatterFinalSetting(int contactBonus, int powerBonus)
    {
        (lastContactBonus, lastPowerBonus) = (contactBonus, powerBonus);
        bEye = pBatter.getEye() + manager.addEye + manager.addVisionUpValue_byBat();
        // The bonus is a percentage of the card's contact only, and what the manager adds is not
        // scaled: 80 percent of 75 gives 60 before the additions. The eye has no such bonus.
        bContact = manager.addContact + (contactBonus * pBatter.getContact() / 100) + manager.addContactUpValue_byBat();
        bPower = manager.addPower + (powerBonus * pBatter.getPower() / 100) + manager.addPowerUpValue_byBat();
        setMaxPowerLimit();
        setTimingCoefRange(bEye);
        setDirection();
    }

    public void setMaxPowerLimit() => maxPowerLimit = HasTable(statusValuePower)
        ? GetMaxPowerLimit(statusValuePower, RatingPlace.Index(bPower), RatingPlace.Tenths(bPower))
        : powerLimit[RatingPlace.Index(bPower)] / 10f;

    public void setTimingCoefRange(int eyeValue)
    {
        var index = RatingPlace.Index(eyeValue);
        if (HasTable(statusValueVision))
        {
            var row = GetTimingCoef(statusValueVision, index, RatingPlace.Tenths(eyeValue));
            (p_timing_min, p_timing_max) = Shares(row.CoefPerfectMin, row.CoefPerfectMax);
            (j_timing_min, j_timing_max) = Shares(row.CoefJustMin, row.CoefJustMax);
            (el_timing_min, el_timing_max) = Shares(row.CoefEarlyLateMin, row.CoefEarlyLateMax);
            (bad_timing_min, bad_timing_max) = Shares(row.CoefBadMin, row.CoefBadMax);
        }
        else
        {
            (p_timing_min, p_timing_max) = (0.98f, 1.04f);
            (j_timing_min, j_timing_max) = (0.88f, 0.96f);
            (el_timing_min, el_timing_max) = (0.74f, 0.84f);
            (bad_timing_min, bad_timing_max) = (0.6f, 0.7f);
        }

        pitcher.setBatterVisionAppearValue(statusValueVision, index);
        // One value is drawn for each grade here, and adjustTiming later only picks among them.
        // setBatRealSize comes through here as well, so finishing the aim draws them again.
        timingCoef_perfect = MyMath.GetRand(p_timing_min, p_timing_max);
        timingCoef_just = MyMath.GetRand(j_timing_min, j_timing_max);
        timingCoef_early_late = MyMath.GetRand(el_timing_min, el_timing_max);
        timingCoef_bad = MyMath.GetRand(bad_timing_min, bad_timing_max);
    }

    public void setContactBasicSetting()
    {
        var row = ContactRow(bContact);
        SizeBat();
        SetBands(row);
        if (row != null)
        {
            (solidMin, solidMax) = Shares(row.CoefSolidMin, row.CoefSolidMax);
            (goodMin, goodMax) = Shares(row.CoefGoodMin, row.CoefGoodMax);
            (normalMin, normalMax) = Shares(row.CoefNormalMin, row.CoefNormalMax);
            (badMin, badMax) = Shares(row.CoefBadMin, row.CoefBadMax);
        }
        else
        {
            var index = RatingPlace.Index(bContact);
            (solidMin, solidMax) = Shares(solid_min[index], solid_max[index]);
            (goodMin, goodMax) = Shares(good_min[index], good_max[index]);
            (normalMin, normalMax) = Shares(normal_min[index], normal_max[index]);
            (badMin, badMax) = Shares(bad_min[index], bad_max[index]);
        }

        // TakeRatings does not repeat this draw, so a change of bat alters the bands of contact
        // but not what each grade is worth.
        contaceCoef_solid = MyMath.GetRand(solidMin, solidMax);
        contaceCoef_good = MyMath.GetRand(goodMin, goodMax);
        contaceCoef_normal = MyMath.GetRand(normalMin, normalMax);
        contaceCoef_bad = MyMath.GetRand(badMin, badMax);
    }

    /// <summary>The parts of the bat for a contact rating in tens.</summary>
    public void setContactSkillSetting(int contactValue) => SetBands(ContactRow(contactValue * 10));

    /// <summary>When a swing is early, right or late.</summary>
    public void setVisionBasicValue(bool origin)
    {
        if (HasTable(statusValueVision))
        {
            // The table counts in thousandths, so 25 points are 0.025.
            var row = GetTimingValue(statusValueVision, RatingPlace.Index(bEye), RatingPlace.Tenths(bEye));
            (peGab, jeGab, eGab) = (row.PerfectFastPoint * 0.001f, row.JustEarlyPoint * 0.001f, row.EarlyPoint * 0.001f);
            (plGab, jlGab, lGab) = (row.PerfectLatePoint * 0.001f, row.JustLatePoint * 0.001f, row.LatePoint * 0.001f);
        }
        else
        {
            (peGab, jeGab, eGab) = (0.025f, 0.03f, 0.1f);
            (plGab, jlGab, lGab) = (0.025f, 0.025f, 0.08f);
        }

        var best = _PERFECT_TIMING = PERFECT_TIMING;
        (_PERFECT_FAST, _JUST_EARLY_TIMING, _EARLY_TIMING) = (best - peGab, best - jeGab, best - eGab);
        (_PERFECT_LATE, _JUST_LATE_TIMING, _LATE_TIMING) = (best + plGab, best + jlGab, best + lGab);
        // Only setBatter asks for this; a change of ratings during the aim moves the limits and
        // leaves the bar alone.
        if (origin)
            Hud.Control.TimingBarInit();
    }

    /// <summary>The bat as it was chosen, and what a larger or smaller one trades of contact and power.</summary>
    public void setBatRealSize()
    {
        var row = HasTable(statusValueLaunchAngle) ? LaunchAngles() : null;
        // A bat of 0.8 trades 0.2. One of 1.04 trades -0.04, which raises contact and lowers
        // power. Power batting trades the whole 1 whatever the drag was.
        var traded = bPowerBatting ? 1 : 1 - battingSizeRate;
        if (row == null)
        {
            setTandoAngle(10, 2, null);
        }
        else
        {
            // Nothing traded keeps the row's own offsets and a full trade reaches the minimum: 20
            // with a minimum of 10 becomes 15 at one half.
            setTandoAngle(
                row.FlyOffset - (traded * (row.FlyOffset - row.FlyOffsetMin)),
                row.GrounderOffset - (traded * (row.GrounderOffset - row.GrounderOffsetMin)), row);
        }

        // The casts cut off the fraction. If powerGab100 were 40, a trade of 0.185 would give 92
        // for contact and 107 for power.
        setBatterFinalSetting((int)(100 - (traded * powerGab100)), (int)(100 + (traded * powerGab100)));
        TakeRatings();
    }

    /// <summary>Gives him the bat and the timing that go with his ratings, and draws nothing anew.</summary>
    public void TakeRatings()
    {
        // The bands are looked up again only when contact has changed, and by whole tens, so 87 is
        // taken as 80.
        if (bContact != bLastContact)
        {
            setContactSkillSetting(bContact / 10);
            bLastContact = bContact;
        }

        SizeBat();
        // A size of 0.8 makes a bat of 75 by 30 into 60 by 24. SizeBat has to run first, as it
        // sets the full measures.
        var size = bPowerBatting ? PowerBattingSize : battingSizeRate;
        (batRealSizeX, batRealSizeY) = (size * BAT_SIZEX, size * BAT_SIZEY);
        setCotactCoefValue();
        setVisionBasicValue(false);
    }

    /// <summary>
    /// Skills and special bats make his bat larger. What he trades for power is no part of this: he has drawn the bat smaller.
    /// </summary>
    public void SizeBat()
    {
        var row = ContactRow(pBatter.getContact() + manager.addContact + manager.addContactUpValue_byBat());
        (Bat_Init_Rate, BAT_SIZEX, BAT_SIZEY) = row == null ? (1, 75, 30) : (row.SizeRatio * 0.01f, row.BatSizeX, row.BatSizeY);
    }

    /// <summary>
    /// Holds only until TakeRatings next works out the real size.
    /// </summary>
    public void setTutorialBatRealSize() => (batRealSizeX, batRealSizeY) = (TUTO_BAT_SIZEX, TUTO_BAT_SIZEY);

    /// <summary>
    /// An empty table counts as none, which is also why LaunchAngles may fall back on row 0.
    /// </summary>
    private static bool HasTable<T>(T[] table) => Mode.IngameValueTable && table.Length > 0;

    private static (float Min, float Max) Shares(int min, int max) => (min * 0.01f, max * 0.01f);

    /// <summary>
    /// These bands are static and not kept per batter, so they belong to whoever set them last.
    /// setCotactCoefValue copies them into his own fields.
    /// </summary>
    private static void SetBands(StatusValueContact? row) =>
        (PERFECT_CONTACT_COEF, GOOD_CONTACT_COEF, NORMAL_CONTACT_COEF) = row == null
            ? (0.05f, 0.15f, 0.4f)
            : (row.SolidHit * 0.01f, row.GoodHit * 0.01f, row.NormalHit * 0.01f);

    private StatusValueContact? ContactRow(int rating) => HasTable(statusValueContact)
        ? GetContactValue(statusValueContact, RatingPlace.Index(rating), RatingPlace.Tenths(rating))
        : null;

    private StatusValueLaunchAngle LaunchAngles()
    {
        foreach (var row in statusValueLaunchAngle)
        {
            if (row.CardRefid == pBatter.curCard?.cardDataIndex)
                return row;
        }

        // A batter without a card, or whose card has no row, gets the first row.
        return statusValueLaunchAngle[0];
    }
}
