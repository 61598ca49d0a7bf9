/*
 * Keeps one skill as percentages and an array of eight strengths, built in one of two ways. From
 * match data, chances are scaled down and setSkillEffect sorts the effects into slots; the other
 * constructor takes finished values and a success rate of 100. A slot's meaning depends on the
 * role: index 0 is control for a pitcher and contact for a batter.
 */
namespace LateInnings;

/// <summary>A skill of a player in a match. Chances are per cent.</summary>
public class CSkill
{
    public int level, invokeRate, successRate;
    /// <summary>Card of the legend who lends this skill, −1 for the player's own.</summary>
    public int legendSkillPlayer = -1;
    /// <summary>Eight strengths, by other numbers for pitchers than for everybody else. Below 1 is no effect.</summary>
    public int[] skillEffects = new int[8];
    public bool bOriginPlayer;

    public CSkill(BattleSkillData data, bool bPitcher)
    {
        level = data.skillLevel;
        // Data comes in hundredths of a per cent, and integer division drops the rest: 1250
        // becomes 12, 99 becomes 0.
        invokeRate = data.activateChance / 100;
        successRate = data.successChance / 100;
        setSkillEffect(data.skillEffects.ToDictionary(effect => (SkillStatType)effect.Key, effect => effect.Value), bPitcher);
        bOriginPlayer = true;
    }

    public CSkill(int invoke, int[]? effect, int legendIndex, int level = 1)
    {
        this.level = level;
        invokeRate = invoke;
        successRate = 100;
        // The caller's array is kept, not copied, so later writes to it show here; null gives
        // eight zeros, no effect.
        skillEffects = effect ?? new int[8];
        legendSkillPlayer = legendIndex;
    }

    public void setSkillEffect(Dictionary<SkillStatType, int> effects, bool bPitcher)
    {
        skillEffects = [-1, -1, -1, -1, -1, -1, 0, 0];
        foreach (var (stat, value) in effects)
        {
            // VAL and PER of a stat share a slot, so the later entry replaces the earlier: 5 and
            // then 300 leaves 300.
            var slot = bPitcher ? PitcherSlot(stat) : BatterSlot(stat);
            if (slot >= 0)
                skillEffects[slot] = value;
        }
    }

    private static int PitcherSlot(SkillStatType stat) => stat switch
    {
        SkillStatType.CONTROL_VAL or SkillStatType.CONTROL_PER => 0,
        SkillStatType.FASTBALL_VAL or SkillStatType.FASTBALL_PER => 1,
        SkillStatType.SLIDER_VAL or SkillStatType.SLIDER_PER => 2,
        SkillStatType.CURVE_VAL or SkillStatType.CURVE_PER => 3,
        SkillStatType.CHANGEUP_VAL or SkillStatType.CHANGEUP_PER => 4,
        SkillStatType.SINKER_VAL or SkillStatType.SINKER_PER => 5,
        SkillStatType.BREAK_VAL or SkillStatType.BREAK_PER => 6,
        SkillStatType.FIELDING_PER => 7,
        _ => -1,
    };

    /// <summary>
    /// Uses slots 0 to 6, so setSkillEffect leaves slot 7 at 0 for batters.
    /// </summary>
    private static int BatterSlot(SkillStatType stat) => stat switch
    {
        SkillStatType.CONTACT_VAL or SkillStatType.CONTACT_PER => 0,
        SkillStatType.POWER_VAL or SkillStatType.POWER_PER => 1,
        SkillStatType.VISION_VAL or SkillStatType.VISION_PER => 2,
        SkillStatType.OPPONENTERROR_PER or SkillStatType.EXITVELOCITY_PER => 3,
        SkillStatType.FIELDING_VAL or SkillStatType.FIELDING_PER => 4,
        SkillStatType.THROWING_VAL or SkillStatType.THROWING_PER or SkillStatType.THROWINGSPEED_PER => 5,
        SkillStatType.RUNNING_VAL or SkillStatType.RUNNING_PER => 6,
        _ => -1,
    };
}
