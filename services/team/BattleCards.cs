/*
 * Turns a deck slot's card and level into the record that a match works with, by joining the
 * card's row, its balance row for the level and a row for each of its skills. The public overload
 * gathers these and hands each skill row to the private one. Nothing is kept between calls, and
 * the player's profile is only read.
 */
namespace LateInnings.Services;

/// <summary>Cards as matches need them: with all that they can do at their level.</summary>
internal static class BattleCards
{
    public static BattleCardItemDto Describe(DatabaseManager rows, DeckProfileDto player)
    {
        var card = Visit.Expect(rows.LoadPlayerData(player.cardDataIndex), "NO_CARD");
        // Abilities come from the row of exactly this level; a level without one is refused, not
        // rounded to a near one.
        var level = Visit.Expect(rows.LoadCardLevelBalance(player.cardDataIndex, player.cardLevel), "NO_LEVEL");
        (int Id, short Level)[] known =
            [(level.Skill1Id, level.Skill1Lv), (level.Skill2Id, level.Skill2Lv), (level.Skill3Id, level.Skill3Lv)];
        // Ids of 0 or less are skipped, a repeated id counts once with its first level, and a
        // skill without a level row drops out. The rest moves up: ids 5, 0, 8 fill battleSkill1
        // and battleSkill2 and leave battleSkill3 null.
        var skills = known.Where(static skill => skill.Id > 0).DistinctBy(static skill => skill.Id)
            .Select(skill => Describe(rows.LoadSkillLevelData(skill.Id, skill.Level))).OfType<BattleSkillData>().ToList();
        return new BattleCardItemDto
        {
            positionCode = player.positionCode,
            cardDataIndex = player.cardDataIndex,
            level = player.cardLevel,
            cardType = card.CardType,
            BodyInType = card.BodyInType,
            abilContact = level.AbilContact,
            abilPower = level.AbilPower,
            abilVision = level.AbilVision,
            abilFielding = level.AbilFielding,
            abilThrowing = level.AbilThrowing,
            abilSpeed = level.AbilSpeed,
            abilControl = level.AbilControl,
            abilFastball = level.AbilFastball,
            abilCurve = level.AbilCurve,
            abilSlider = level.AbilSlider,
            abilSinker = level.AbilSinker,
            abilChangeup = level.AbilChangeup,
            abilPickoff = level.AbilPickoff,
            battleSkill1 = skills.ElementAtOrDefault(0),
            battleSkill2 = skills.ElementAtOrDefault(1),
            battleSkill3 = skills.ElementAtOrDefault(2),
        };
    }

    /// <summary>
    /// ToDictionary throws on a repeated key, so DistinctBy has to come first; of a repeated effect
    /// the first value wins.
    /// </summary>
    private static BattleSkillData? Describe(SkillLevelData? skill) => skill is null ? null : new BattleSkillData
    {
        skillLevel = skill.Level,
        skillBaseDataId = skill.Idx,
        activateChance = skill.ActivateChance,
        successChance = skill.SuccessChance,
        skillEffects = new[]
        {
            (skill.Effect1Id, skill.Effect1Value), (skill.Effect2Id, skill.Effect2Value), (skill.Effect3Id, skill.Effect3Value),
            (skill.Effect4Id, skill.Effect4Value), (skill.Effect5Id, skill.Effect5Value), (skill.Effect6Id, skill.Effect6Value),
        }.Where(static effect => effect.Item1 > 0).DistinctBy(static effect => effect.Item1)
            .ToDictionary(static effect => effect.Item1, static effect => effect.Item2),
    };
}
