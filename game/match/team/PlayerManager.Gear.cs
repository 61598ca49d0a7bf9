namespace baseballplay;

// What gear would give a team. No match asks for it at present.
public partial class PlayerManager
{
    /// <summary>What gear adds to power, contact, vision, fielding, throwing and running.</summary>
    public int[] batterGearSetting(BattleGearItemDto[] gears, int team) => sumGear(gears, effect => effect switch
    {
        11 => 0,
        9 => 1,
        7 => 2,
        1 => 3,
        3 => 4,
        5 => 5,
        _ => -1,
    });

    /// <summary>What gear adds to a pitcher: only control counts.</summary>
    public int[] pitcherGearSetting(BattleGearItemDto[] gears, int team) => sumGear(gears, effect => effect == 13 ? 4 : -1);

    /// <summary>The skills of gear that can act.</summary>
    public List<BattleSkillData> getGearSkillSetting(BattleGearItemDto[] gears) =>
    [
        .. gears.SelectMany(gear => new[] { gear.battleSkill1, gear.battleSkill2, gear.battleSkill3 })
            .OfType<BattleSkillData>().Where(skill => skill.activateChance > 0),
    ];

    private static int[] sumGear(BattleGearItemDto[] gears, Func<int, int> slotOf)
    {
        var sums = new int[6];
        foreach (var gear in gears)
        {
            foreach (var (type, value) in new[] { (gear.effect1Type, gear.effect1Value), (gear.effect2Type, gear.effect2Value) })
            {
                if (slotOf(type) is >= 0 and var slot)
                    sums[slot] += value;
            }
        }

        return sums;
    }
}
