namespace baseballplay;

// His skills.
public partial class CPlayer
{
    // First numbers of the skills that are rolled for a play, and how many there is room for.
    private const int FielderSkills = 1000, CatcherSkills = 2000, PitcherSkills = 2100, RunnerSkills = 3000;

    public void setSkillInit(BattleCardItemDto? card)
    {
        playerSkills = [];
        passiveFieldingSkill = passiveRunningSkill = SkillIndex.None;
        if (card == null || IsControlGuide)
            return;
        foreach (var data in new[] { card.battleSkill1, card.battleSkill2, card.battleSkill3 })
        {
            if (data != null && InGameValue.changeSkillIndex(data.skillBaseDataId) is var skill and not SkillIndex.None)
                skillAdd(skill, data);
        }
    }

    /// <summary>Adds a skill of his own. Of one that he has twice the higher level counts.</summary>
    public void skillAdd(SkillIndex s, BattleSkillData data)
    {
        if (!skillAvailable(s) || skillLevel(s) < data.skillLevel)
            playerSkills[s] = new CSkill(data, bPitcher);
        setPassiveSkiil(s);
    }

    /// <summary>Adds a skill that a legend of the team lends him.</summary>
    public void skillAdd2(SkillIndex s, int invoke, int[] effect, int legendIndex, int level = 1)
    {
        playerSkills.TryAdd(s, new CSkill(invoke, effect, legendIndex, level));
        setPassiveSkiil(s);
    }

    public void setPassiveSkiil(SkillIndex s)
    {
        if (InGameValue.isPassiveFieldSkill(s))
            passiveFieldingSkill = s;
        else if (InGameValue.isPassiveRunnerSkill(s))
            passiveRunningSkill = s;
    }

    public bool skillAvailable(SkillIndex s) => playerSkills.ContainsKey(s);

    public CSkill getSkillValue(SkillIndex s) => playerSkills[s];

    public int skillLevel(SkillIndex s) => playerSkills.TryGetValue(s, out var skill) ? skill.level : 0;

    /// <summary>The card of the legend who lends this skill, −1 when it is his own or missing.</summary>
    public int GetSkillCasterPlayerIndex(SkillIndex s) =>
        playerSkills.TryGetValue(s, out var skill) ? skill.legendSkillPlayer : -1;

    /// <summary>Whether the skill shows this time.</summary>
    public bool skillResultValue(SkillIndex s, float invokeWeight, float successWeight) =>
        playerSkills.TryGetValue(s, out var skill) && skill.invokeRate * invokeWeight > MyMath.Percent();

    /// <summary>Which fielding skills show in this play: 1 for each that does, from the first of his position on.</summary>
    public byte[] getFielderSkillResult(int posIndex) => RollSkills(
        posIndex switch { _PITCHER => PitcherSkills, _CATCHER => CatcherSkills, _ => FielderSkills },
        BallPlayManager.MAX_FIELDER, FieldingMechanism.Fielder_SKill_Active_Weight);

    public byte[] getRunnerSkillResult() =>
        RollSkills(RunnerSkills, BallPlayManager.MAX_RUNNER, RunningMechnism.Runner_SKill_Active_Weight);

    /// <summary>What a skill adds to fielding (4), throwing (5) or speed (6). Up to 100 it is points, above a share.</summary>
    public int addSkillFieldingValue(SkillIndex s, int slot)
    {
        var value = Effect(s, slot);
        if (value <= 100)
            return value * 10;
        return slot switch
        {
            4 => value * fieldValue / 10000,
            5 => value * getThrowing() / 10000,
            6 => value * getSpeed() / 10000,
            _ => 0,
        };
    }

    public float getSkillUpRate(SkillIndex s, int slot) => Effect(s, slot) switch
    {
        > 100 and var share => (share + 10000) / 10000f,
        var points => (points + 100) / 100f,
    };

    /// <summary>What a pitch skill adds to a family of pitches. It shows in the displayed rating too.</summary>
    public int addGujongSkillValue(SkillIndex s, int slot)
    {
        var share = Effect(s, slot + 1);
        if (share <= 99)
            return 0;
        ballRawValue2[slot] = ballRawValue[slot] + (share * ballRawValue[slot] / 10000);
        return share * ballValue[slot] / 10000;
    }

    private int Effect(SkillIndex s, int slot) =>
        playerSkills.TryGetValue(s, out var skill) ? Math.Max(skill.skillEffects[slot], 0) : 0;

    private byte[] RollSkills(int first, int count, float weight)
    {
        var shown = new byte[count];
        for (var k = 0; k < count; k++)
            shown[k] = skillResultValue((SkillIndex)(first + k), weight, 1) ? (byte)1 : (byte)0;
        return shown;
    }
}
