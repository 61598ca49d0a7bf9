namespace LateInnings;

/// <summary>The scoring rules of the event games. Each rule holds until its number of pitches is thrown.</summary>
/// <remarks>A game without an array plays by its own rules; one with an empty array doesn't.</remarks>
public class GameRuleJson
{
    public Event_Game1_Rules[]? EventGame1Rules;
    public Event_Game2_Rules[]? EventGame2Rules;
    public Event_Game4_Rules[]? EventGame4Rules;
}

public interface IEventRule
{
    /// <summary>The last pitch for which the rule holds.</summary>
    int LastPitch { get; }
}

/// <summary>Batting for distance.</summary>
public class Event_Game1_Rules : IEventRule
{
    public int Idx;
    public int OrderNo;
    public int InsideAreaScore1;
    public int InsideAreaScore2;
    public int InsideAreaScore3;

    int IEventRule.LastPitch => OrderNo;
}

/// <summary>Pitching at a target.</summary>
public class Event_Game2_Rules : IEventRule
{
    public int Idx;
    public int OrderNo;
    public int InsideAreaScore1;
    public int InsideAreaScore2;
    public int InsideAreaComboScore1;
    public int InsideAreaComboScore2;
    public int OutSideAreaScore;
    public string AreaEffectType1 = "";
    public int AreaEffectMoveVelocity1;
    public bool AreaEffectIsOnOff1;
    public string AreaEffectType2 = "";
    public int AreaEffectMoveVelocity2;
    public bool AreaEffectIsOnOff2;

    int IEventRule.LastPitch => OrderNo;
}

/// <summary>Batting into a part of the field.</summary>
public class Event_Game4_Rules : IEventRule
{
    public int Idx;
    public int OrderNo;
    public string AreaType = "";
    public int KeepAreaNum;
    public bool IsAreaOverlap;
    public int InsideAreaScore1;
    public int InsideAreaScore2;
    public int InsideAreaScore3;
    public int OutSideAreaScore;
    public string AreaEffectType1 = "";
    public string AreaEffectZone1 = "";
    public int AreaEffectValue1;
    public int AreaEffectProbability1;
    public string AreaEffectType2 = "";
    public string AreaEffectZone2 = "";
    public int AreaEffectProbability2;
    public bool AreaEffectIsDuplicate;
    public bool AreaEffectIsDuplicateZone;

    int IEventRule.LastPitch => OrderNo;
}
