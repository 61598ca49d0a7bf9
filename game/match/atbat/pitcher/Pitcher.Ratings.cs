using static LateInnings.PitchingMechanism;

namespace baseballplay;

// What his ratings make of a pitch.
public partial class Pitcher
{
    /// <summary>How early the HUD lets the mark of a pitch slide with its break: 1 with the break itself.</summary>
    public float GetBreakLevel()
    {
        if (!manager.bMyTurn)
            return 1;
        if (!Mode.CheckNormalMode())
            return PRE_BREAK_TIMING_DEFAULT;
        return (BallChangeTiming * 0.65f) + (BallChangeState == BallVisionState.Break ? 0.65f : 0);
    }

    /// <summary>How much of the break the HUD gives away beforehand.</summary>
    public float GetPreBreakRate()
    {
        if (!Mode.bBreakBallSystem2 || !Mode.CheckNormalMode())
            return PRE_BREAK_RATE_DEFAULT;
        if (bOrvaneMan)
            return PRE_BREAK_RATE_Orvane;
        return pPitcher.rarity switch
        {
            Rarity.Common => ByEye(
                PRE_BREAK_RATE_COMMON, PRE_BREAK_RATE_COMMON_1DOWN, PRE_BREAK_RATE_COMMON_2DOWN, PRE_BREAK_RATE_COMMON_3DOWN),
            Rarity.Rare => ByEye(
                PRE_BREAK_RATE_RARE, PRE_BREAK_RATE_RARE_1DOWN, PRE_BREAK_RATE_RARE_2DOWN, PRE_BREAK_RATE_RARE_3DOWN),
            Rarity.Epic => ByEye(
                PRE_BREAK_RATE_EPIC, PRE_BREAK_RATE_EPIC_1DOWN, PRE_BREAK_RATE_EPIC_2DOWN, PRE_BREAK_RATE_EPIC_3DOWN),
            _ => ByEye(
                PRE_BREAK_RATE_LEGEND, PRE_BREAK_RATE_LEGEND_1DOWN, PRE_BREAK_RATE_LEGEND_2DOWN, PRE_BREAK_RATE_LEGEND_3DOWN),
        };
    }

    /// <summary>How far the aim gauge favours this pitcher over the batter, from 0 to 3.</summary>
    public int GetControlLevel()
    {
        if (batter.pBatter.pos == CPlayer._PITCHER)
            return 3;
        return getLevelGab() < 0 ? 0 : Math.Max(getRarityGab(), 0);
    }

    public int getLevelGab() => pPitcher.curLevel - (batter.pBatter.pos == CPlayer._PITCHER ? 1 : batter.pBatter.curLevel);

    public int getRarityGab() => (int)pPitcher.rarity - (batter.pBatter.pos == CPlayer._PITCHER ? 0 : (int)batter.pBatter.rarity);

    public void setBatterEyeAdv(CPlayer pBatter)
    {
        var isBetter = Mode.CheckNormalMode() && manager.bMyTurn && pBatter.pos != CPlayer._PITCHER &&
            pBatter.rarity >= pPitcher.rarity;
        batterEyeAdv = isBetter ? (BatterEyeAdv)Math.Clamp(pBatter.curLevel - pPitcher.curLevel, 0, 3) : BatterEyeAdv.None;
    }

    /// <summary>When the batter at the plate sees where a pitch goes, and how it breaks.</summary>
    public void setBatterVisionAppearValue(StatusValueVision[] value, int visionIndex)
    {
        if (!Mode.IngameValueTable || value.Length == 0)
        {
            (BallAppearState, BallAppearTiming) = (BallVisionState.StartPitch, 0);
            (BallChangeState, BallChangeTiming) = (BallVisionState.Break, 0);
            return;
        }

        var row = value[Math.Min(visionIndex, value.Length) - 1];
        (BallAppearState, BallAppearTiming) = ((BallVisionState)row.BallAppearState, row.BallAppearTiming * 0.1f);
        (BallChangeState, BallChangeTiming) = ((BallVisionState)row.BallChangeState, row.BallChangeTiming * 0.1f);
    }

    /// <summary>None of his other pitches is better than his fastball.</summary>
    public bool checkFastballPitcher() => pPitcher.ballValue.Max() <= pPitcher.getBallValue2(0);

    /// <summary>What the pitch in the air is worth, by how it was released.</summary>
    public void setControlValue(float x, float y)
    {
        controlPositionValue = getTargetValue(x, y);
        controlValue = (ControlValue)userControlValue;
        pFinalGuwee = controlValue == ControlValue.Miss ? pGuwee / 2 : GetFinalGuwee(pGuwee, controlValue);
        batter.setBattingValue(controlValue);
    }

    public int getBallSpeedValue(int selectBall) =>
        GetBallSpeed(this, selectBall, manager.AddPitchValue((PitchingArsenal)selectBall));

    /// <summary>A good catcher keeps a pitch in the dirt near him.</summary>
    public void setWildParm()
    {
        var isEasy = !Mode.bPvpModeOrvane && !Mode.bSurvival && Mode.CurrentStadium < 3;
        var fielding = BallPlayManager.Teams.GetFielder_Position(CPlayer._CATCHER)?.getFielding() ?? 0;
        wildPitchType = SkillParm.CatcherBlocking(fielding, isEasy ? 400 : 0) ? WildPitchType.Near : WildPitchType.Far;
    }

    public void setReleasePosPvp()
    {
        (courseX, courseY) = (courseX2, courseY2) = (coursePvpX, coursePvpY);
        pitchSetZone(courseX, courseY, Zone.STRIKE_ZONE_WIDTH, Zone.STRIKE_ZONE_HEIGHT);
    }

    private float ByEye(params ReadOnlySpan<float> rates) => rates[(int)batterEyeAdv];
}
