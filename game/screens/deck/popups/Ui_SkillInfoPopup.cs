namespace LateInnings;

/// <summary>What a skill does, beside the slot that was tapped.</summary>
public class Ui_SkillInfoPopup : UIPopup
{
    public void SetSkillInfo(
        Node target, SkillBaseData? skill, SkillLevelData? level, int nextLevel, bool isCurrentLevel, bool isLocked)
    { }
}
