namespace baseballplay;

/// <summary>A skill that a play should show, and the fielder who has it.</summary>
public class FieldingKeywordCondition
{
    public SkillIndex skill;
    public int position;
}
