/*
 * Fills a player from his card, or from bare numbers when he has none. Identity comes first,
 * because the later steps read the position and the card it stores; batter or pitcher abilities
 * follow. For a pitcher, setPitcherValueSetting then applies his skills to his pitches and derives
 * the averages and ratings. Tutorial and event modes replace some of the given numbers with fixed
 * ones along the way.
 */
using static LateInnings.PitchingArsenal;

namespace baseballplay;

// From his card to his abilities.
public partial class CPlayer
{
    /// <summary>What each family throws unless a skill says otherwise.</summary>
    private static readonly PitchingArsenal[] plainPitches = [FASTBALL, SLIDER, CURVE, CHANGEUP, SINKER];

    /// <summary>Skills that change what a family throws, by family. The first that the pitcher has counts.</summary>
    private static readonly (SkillIndex Skill, PitchingArsenal Pitch)[][] pitchSkills =
    [
        [(SkillIndex.RisingFast, RISING)],
        [
            (SkillIndex.HSlider, H_SLIDER), (SkillIndex.Sluve, SLURVE), (SkillIndex.Cutter, CUT_FAST),
            (SkillIndex.Frisbee, FRISBEE),
        ],
        [
            (SkillIndex.PowerCurve, POWER_CURVE), (SkillIndex.SlowCurve, SLOW_CURVE), (SkillIndex._12_6Curve, _12_6_CURVE),
            (SkillIndex.KnuckleCurve, KNUCKLE_CURVE),
        ],
        [
            (SkillIndex.Circle, CIRCLE), (SkillIndex.Vulcan, VULCAN), (SkillIndex.Palm, PALM),
            (SkillIndex.KnucleBall, KNUCKLE),
        ],
        [
            (SkillIndex.Fork, FORK), (SkillIndex.Slpiter, SFF), (SkillIndex.HardSinker, HARD_SINKER),
            (SkillIndex.TwoSeam, TWOSEAM),
        ],
    ];

    private static bool IsBattingEvent => Mode.gameMode is Mode.GameMode.EventGame1 or Mode.GameMode.EventGame3;

    private static bool IsControlGuide => Mode.tutoMode == Mode.Tutorial.ControlGuide;

    public void setIdentity(BattleCardItemDto card, bool bPitcherType, int orderCount)
    {
        curCard = card;
        curLevel = card.level;
        bPitcher = bPitcherType;
        // The last digit of the code, less one, is the position: a code ending in 3 gives 2, first
        // base. Pitchers get 0 whatever the code says.
        pos = bPitcherType ? _PITCHER : (card.positionCode % 10) - 1;
        order = orderCount;
        // If the card has no row, the player keeps the card, level, position and order set above,
        // while his name, hands and looks stay as they were.
        if (MainManager.Database.LoadPlayerData(card.cardDataIndex) is not { } row)
        {
            Log.Warn($"there is no card {card.cardDataIndex}");
            return;
        }

        rarity = (Rarity)row.Rarity;
        body = (PlayerBody)row.BodyType;
        bodyType = (PlayerBody)row.BodyInType;
        race = row.GetRaceType();
        m_strName_En = Util.GetStringKey_Ingame_EN(row.NameId, true);
        m_strName = Util.GetStringKey_Ingame(row.NameId, null, false);
        // The row holds a single hand value, which serves for both throwing and batting.
        tHand = bHand = (int)row.GetPlayerHand();
        backnumber = row.Backnumber;
    }

    /// <summary>A player without a card.</summary>
    public void setIdentity(string name, int pos, int throwHand, int hitHand, PlayerBody type, int orderCount)
    {
        rarity = Rarity.Common;
        curLevel = 1;
        m_strName = m_strName_En = name;
        this.pos = pos;
        bPitcher = pos == _PITCHER;
        tHand = throwHand;
        bHand = hitHand;
        // Some modes overrule the given hands: the control guide and event 2 make everybody
        // right-handed, while events 1 and 3 set a left-handed pitcher against right-handed
        // batters.
        if (IsControlGuide || Mode.gameMode == Mode.GameMode.EventGame2)
            tHand = bHand = _RIGHTHAND;
        else if (IsBattingEvent)
            tHand = bHand = bPitcher ? _LEFTHAND : _RIGHTHAND;
        body = bodyType = type;
        race = GameDefine.PlayerRaceType.White;
        backnumber = 0;
        order = orderCount;
        // A starting value only: the numeric setPitcherAbility replaces it for a pitcher.
        controlValue = 800;
    }

    public void setBatterAbility(BattleCardItemDto card, int teamIndex)
    {
        contactValue = InGameValue.GetContactValue(card.abilContact);
        powerValue = InGameValue.GetPowerValue(card.abilPower);
        eyeValue = InGameValue.GetVisionValue(card.abilVision);
        fieldValue = InGameValue.GetFieldingValue(card.abilFielding);
        throwValue = InGameValue.GetThrowingValue(card.abilThrowing);
        runningValue = InGameValue.GetSpeedValue(card.abilSpeed);
        // Works from the fields just filled, so it must follow them.
        setAverages();
        // Weighs raw card points by 3, 3 and 4: vision 80, contact 70 and power 90 give (240 + 210
        // + 360) / 10 = 81.
        offenseRating = ((3 * card.abilVision) + (3 * card.abilContact) + (4 * card.abilPower)) / 10;
        defenseRating = ((5 * card.abilFielding) + (4 * card.abilThrowing) + card.abilSpeed) / 10;
        runningRating = card.abilSpeed;
    }

    public void setBatterAbility(int contact, int power, int vision, int fielding, int speed, int throwing, Rarity rarity)
    {
        contactValue = contact;
        powerValue = power;
        eyeValue = vision;
        if (Mode.gameMode == Mode.GameMode.EventGame2)
            contactValue = powerValue = eyeValue = 800;
        // Reads pos, so setIdentity must have run. A pitcher fields at 300 whatever was passed in.
        fieldValue = pos == _PITCHER ? 300 : fielding;
        throwValue = throwing;
        runningValue = speed;
        this.rarity = rarity;
        setAverages();
        // The arguments are already on the match scale, ten times card points, hence 100 where the
        // card version divides by 10. Vision 800, contact 700 and power 900 again give 81.
        offenseRating = ((3 * (eyeValue + contactValue)) + (4 * powerValue)) / 100;
        defenseRating = ((5 * fieldValue) + (4 * throwValue) + runningValue) / 100;
        runningRating = runningValue / 10;
    }

    public void setPitcherAbility(BattleCardItemDto card, int teamIndex)
    {
        controlValue = InGameValue.GetControlValue(card.abilControl);
        pickoffNum = card.abilPickoff;
        // The order must match the families in plainPitches, since one slot number indexes both.
        int[] abilities = [card.abilFastball, card.abilSlider, card.abilCurve, card.abilChangeup, card.abilSinker];
        for (var slot = 0; slot < abilities.Length; slot++)
        {
            // An ability below 1 means that he doesn't throw this family: the slot is NONE and its
            // values are 0.
            ballType[slot] = abilities[slot] < 1 ? NONE : plainPitches[slot];
            ballRawValue[slot] = ballRawValue2[slot] = Math.Max(abilities[slot], 0);
            ballValue[slot] = InGameValue.GetGuweeValue(ballRawValue[slot]);
        }

        // Only the match value of the sinker is weighted. The raw value stays, so the rating,
        // which is built from raw values, doesn't feel the weight.
        ballValue[4] = (int)(ballValue[4] * PitchingMechanism.SINKER_WEIGHT);
    }

    public void setPitcherAbility(
        int conValue, int fastball, int slider, int curve, int changeup, int sinker, int pickoff, int team, int index)
    {
        pickoffNum = pickoff;
        controlValue = conValue;
        if (Mode.bPvpModeOrvane)
        {
            PitchingArsenal[] types = [FASTBALL, SLURVE, _12_6_CURVE, KNUCKLE, KNUCKLE_CURVE];
            int[] values = [fastball, slider, curve, changeup, sinker];
            for (var slot = 0; slot < types.Length; slot++)
            {
                ballType[slot] = values[slot] < 1 ? NONE : types[slot];
                if (values[slot] >= 1)
                    ballValue[slot] = values[slot];
            }

            return;
        }

        // Outside the guide and the events, a pitcher without a card throws three pitches, all
        // valued like his fastball.
        if (IsControlGuide)
            setPitches([FASTBALL, SLIDER, CURVE, NONE, NONE], [700, 700, 700, 0, 0]);
        else if (Mode.gameMode is Mode.GameMode.EventGame1 or Mode.GameMode.EventGame2 or Mode.GameMode.EventGame3)
            setEventPitches();
        else
            setPitches([FASTBALL, SLIDER, CURVE, NONE, NONE], [fastball, fastball, fastball, fastball, fastball]);
        // The displayed ratings start out equal to the raw ones; addGujongSkillValue may later
        // raise them alone.
        ballRawValue.CopyTo(ballRawValue2, 0);
    }

    /// <summary>The last word on his pitches: comes after his skills, some of which change what he throws.</summary>
    public void setPitcherValueSetting()
    {
        // Must come before the count of thrown pitches, because a skill can put a pitch into a
        // slot that was NONE.
        setGujongSkill();
        // Control makes up 30 percent of the real value: control 710 and a pitch of 655 give 213 +
        // 458.5, cut to 671.
        for (var slot = 0; slot < ballValue.Length; slot++)
            ballRealValue[slot] = (int)((0.3f * controlValue) + (0.7f * ballValue[slot]));

        var thrown = Enumerable.Range(0, ballType.Length).Where(slot => ballType[slot] != NONE).ToArray();
        // Control counts as one more pitch: control 700 with pitches of 700 and 600 averages 2000
        // / 3 = 666.
        pitcherAvg = (controlValue + thrown.Sum(slot => ballValue[slot])) / (1 + thrown.Length);

        // The rating is on the scale of card points, so a control value without a card is divided
        // by ten.
        var control = IsControlGuide || curCard == null ? controlValue / 10 : curCard.abilControl;
        // The divisor is at least 2, so a lone pitch of 70 counts as 35, while raw values of 70,
        // 60 and 50 with three pitches thrown give 60. With control 80 the latter pitcher rates
        // (2000 + 4500) / 100 = 65.
        var best = ballRawValue.OrderDescending().Take(3).Sum() / Math.Clamp(thrown.Length, 2, 3);
        pitherRating = ((25 * control) + (75 * best)) / 100;
    }

    public void setGujongSkill()
    {
        for (var slot = 0; slot < pitchSkills.Length; slot++)
        {
            // With no match, Find returns a default entry, so the check below relies on None being
            // the zero value of the enum. Within a family the order of the table decides between
            // two skills.
            var change = Array.Find(pitchSkills[slot], entry => skillAvailable(entry.Skill));
            if (change.Skill != SkillIndex.None)
                ballType[slot] = change.Pitch;
        }
    }

    /// <summary>Event games make everybody alike.</summary>
    public void eventGameSetting(bool bPitcher)
    {
        if (bPitcher)
            setEventPitches();
        else
            eyeValue = contactValue = powerValue = 800;
    }

    /// <summary>How strong he is at each task, for choices between players.</summary>
    public void makePowerValue()
    {
        // Reads the abilities as they stand, so it has to run again after they change.
        var skilled = getContact() + getEye();
        var isLeft = bHand == _LEFTHAND;
        // Facing a pitcher of the other hand pays: contact and eye weigh 110 instead of 90. A
        // right-handed batter with power 800 and a skilled sum of 1600 gets 296000 against
        // left-handers and 264000 against right-handers. Switch hitters are weighed like
        // right-handers.
        vsLeftPowerValue = (150 * getPower()) + (skilled * (isLeft ? 90 : 110));
        vsRightPowerValue = (150 * getPower()) + (skilled * (isLeft ? 110 : 90));
        runnerPowerValue = 100 * getSpeed();
        fielderPowerValue = (100 * getThrowing()) + (120 * fieldValue) + (40 * getSpeed());
    }

    public void setTempTutorialBatter(BattleCardItemDto card)
    {
        if (!IsControlGuide)
            return;
        setIdentity(card, false, 1);
        // Comes after setIdentity, so that the fixed numbers and Legendary win over what the card
        // says.
        setBatterAbility(1500, 1500, 1500, 1000, 1000, 1000, Rarity.Legendary);
    }

    private void setAverages()
    {
        tandoValue = 600;
        // Dividing by 30 takes the mean of three values and removes the tenfold match scale: 800,
        // 700 and 900 give 80. Two values are divided by 20 for the same reason.
        offenseAvg = (eyeValue + contactValue + powerValue) / 30;
        defensAvg = (fieldValue + throwValue) / 20;
        buntPower = (eyeValue + contactValue + runningValue) / 30;
    }

    private void setEventPitches()
    {
        if (IsBattingEvent)
        {
            setPitches([FASTBALL, SLIDER, NONE, NONE, NONE], [700, 500, 0, 900, 0]);
            return;
        }

        // Only event 2 style pitching fixes the control; the batting events above leave it alone.
        controlValue = 700;
        setPitches(plainPitches, [700, 600, 550, 530, 500]);
    }

    private void setPitches(PitchingArsenal[] types, int[] values)
    {
        // Copies into the arrays he already has, so both lists must fit five slots in family
        // order. Raw values are a tenth, 700 becoming 70, and ballRawValue2 is left to the caller.
        types.CopyTo(ballType, 0);
        values.CopyTo(ballValue, 0);
        for (var slot = 0; slot < values.Length; slot++)
            ballRawValue[slot] = values[slot] / 10;
    }
}
