/*
 * Shows the bat in the batter's hands and, for a pressed ability slot, a bubble with its
 * description. SetBatInfo fills the slots through the base class, OnPressSkill places and opens
 * the bubble, and OnUpSkill hides it. Both ways of opening hide it as well, so no earlier
 * description stands there at the start.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The bat that the batter holds.</summary>
public class Ui_InGameCurrentBatInfoPopup : BatAbilitiesPopup
{
    private static readonly Vector3 fromSlot = new(-50, 80, 0);

    public Node SkillDescTalkboxObject = null!, SwapButton = null!;
    public Label SkillDescTalkboxText = null!;

    public void SetBatInfo(BatInfo? bat_info, bool HitterIsMy)
    {
        if (bat_info is null)
            return;
        ShowBat(bat_info, withLevels: false);
        SwapButton.IsOn = HitterIsMy;
    }

    public override void Open()
    {
        base.Open();
        OnUpSkill();
    }

    public override void OpenUI()
    {
        base.OpenUI();
        OnUpSkill();
    }

    public void OnPressSkill(int slot)
    {
        if (Abilities[slot] is not { } ability)
            return;
        SkillDescTalkboxText.ShowText(ability.DescId);
        SkillDescTalkboxObject.Position = SkillObject[slot].Position;
        // Must follow the line above, which would otherwise overwrite the shift.
        SkillDescTalkboxObject.LocalPosition += fromSlot;
        SkillDescTalkboxObject.IsOn = true;
    }

    public void OnUpSkill() => SkillDescTalkboxObject.IsOn = false;

    public void OnClickSwapButton() => MainManager.Popup.OpenPopup<Ui_InGameBatSelectPopup>()?.SetBatSelectPopup(null);
}
