namespace LateInnings;

// Skills as they take effect: a banner, and an icon that tells what the skill does.
public partial class Ui_InGameControl
{
    public SkillTextDirection playerSkillTextDirection = null!, opponentSkillTextDirection = null!;
    public UI_IngameSkillIconItem[] MySkillIcons = [], OpponentSkillIcons = [];
    public Ui_InGameSkillTooltip SkillToolTip = null!;

    public void ShowSkillText(bool isMyTeamSkill, int skillIndex, int playerIndex, int casterIndex) => ShowSkillTextEx(
        isMyTeamSkill ? playerSkillTextDirection : opponentSkillTextDirection, skillIndex, playerIndex, casterIndex);

    public void ShowSkillTextEx(SkillTextDirection direction, int skillIndex, int playerIndex, int casterIndex) =>
        direction.Play(skillIndex, playerIndex, casterIndex);

    /// <summary>False when the table doesn't know the skill. A row that is full stays as it is.</summary>
    public bool ActiveSkillIcon(bool isMyTeam, CPlayer playerCharacter, SkillIndex ingameSkillIndex, bool tooltip)
    {
        if (!AddSkillIcon(isMyTeam, playerCharacter, ingameSkillIndex, isPassive: false))
            return false;
        if (tooltip && !SkillToolTip.Node.IsOn)
            OnClickSkillButton(SkillIconsOf(isMyTeam)[0]);
        return true;
    }

    public void PassiveSkillIcon(bool isMyTeam, CPlayer player, SkillIndex index) =>
        AddSkillIcon(isMyTeam, player, index, isPassive: true);

    public void InitSkillSlot()
    {
        InitSkillTeamSlot(true);
        InitSkillTeamSlot(false);
        SkillToolTip.Hide();
    }

    public void InitSkillTeamSlot(bool isMyTeam)
    {
        foreach (var icon in SkillIconsOf(isMyTeam))
            icon.VisibleSkillIcon(false);
    }

    public void OnClickSkillButton(UI_IngameSkillIconItem skillItem)
    {
        if (skillItem.Data is { } skill)
            SkillToolTip.Show(skillItem.Node, MySkillIcons.Contains(skillItem), skill, skillItem.Level);
    }

    /// <summary>Explains a side's first skill for a moment.</summary>
    public void CheckToolTip(bool isMyTeam)
    {
        if (SkillToolTip.Node.IsOn)
            return;
        OnClickSkillButton(SkillIconsOf(isMyTeam)[0]);
        After(2, TooltipOff);
    }

    public void TooltipOff() => SkillToolTip.Hide();

    private UI_IngameSkillIconItem[] SkillIconsOf(bool isMyTeam) => isMyTeam ? MySkillIcons : OpponentSkillIcons;

    private bool AddSkillIcon(bool isMyTeam, CPlayer player, SkillIndex index, bool isPassive)
    {
        if (MainManager.Database.LoadSkillBaseData(InGameValue.changeSkillIndex(index)) is not { } skill)
            return false;
        // A skill that takes effect again in the same play has its icon already.
        if (Array.Find(SkillIconsOf(isMyTeam), icon => !icon.Node.IsActive || icon.Data == skill) is { } free)
        {
            free.SetSkillIcon(skill, isPassive);
            free.Level = Math.Max(player.skillLevel(index), 1);
            free.VisibleSkillIcon(true);
        }

        return true;
    }
}
