/*
 * Offers the calls for skill texts, slots and the looks of bat and ball. The bodies keep no state
 * and draw nothing.
 */
namespace LateInnings;

// Skills, bats and balls as they take effect.
public partial class Ui_InGameControl
{
    public void ShowSkillText(bool isMyTeamSkill, int skillIndex, int playerIndex, int casterIndex) { }
    /// <summary>
    /// The constant answer tells the caller that no icon was put up, whichever player or skill is
    /// passed.
    /// </summary>
    public bool ActiveSkillIcon(bool isMyTeam, CPlayer playerCharacter, SkillIndex ingameSkillIndex, bool tooltip) => false;
    public void PassiveSkillIcon(bool isMyTeam, CPlayer player, SkillIndex index) { }
    public void InitSkillSlot() { }
    public void InitSkillTeamSlot(bool isMyTeam) { }
    public void TooltipOff() { }

    public void NewBatter() { }
    public void ChangeBatEffect() { }
    public void ApplySkillEffect(bool bGenerate) { }
    public void ChangeTutorialBat() { }
    public void ChangeBall(BallInfo ball) { }
    public void SkillEffectInit() { }
    public void ApplyPitcherSkill(bool activeSkill) { }
}
