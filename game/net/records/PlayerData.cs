namespace LateInnings;

public class AdvancedMatchingRulesDto
{
    public int Idx;
    public int StadiumGroupIdx;
    public int SubStadiumIdx;
    public int DeckLvCondition;
    public int SecondAttemptOnFailure;
    public int SecondAttemptMinRefid;
    public int SecondAttemptMaxRefid;
    public int ThirdAttemptOnFailure;
    public int ThirdAttemptMinRefid;
    public int ThirdAttemptMaxRefid;
}

/// <summary>One granted reward. Its kind is a <see cref="GameDefine.GachaRewardEntryItemType"/>.</summary>
public class GachaRewardEntry
{
    public int ItemType;
    public int BaseDataId;
    public int QuantityOrAmount;
}
