namespace LateInnings;

// What bats, balls and skills add. A bonus that the batter was shown already isn't shown again.
public partial class Ui_InGameControl
{
    public Ui_BatStatuses BatStatuses = null!;
    public Ui_BallStatuses BallStatuses = null!;
    public Node BatClonePoint = null!;

    private BatBonus applyedBat, lastSkill;

    /// <summary>The batter was shown what his skills add. What they add later is shown alone.</summary>
    public bool bSkillEffectOn { get; private set; }

    /// <summary>The special bat in the batter's hands.</summary>
    public BatInfo? CurrentEquipBatInfo => BallPlayManager.Hud.BatUI.GetBat();

    public void NewBatter()
    {
        applyedBat = lastSkill = default;
        bSkillEffectOn = false;
    }

    public void ChangeBatEffect()
    {
        zone.updateLastPower();
        ApplyBatEffectEx(bat_change: true, skill_change: false, bGenerate: false);
    }

    /// <summary>Once for each batter; with <paramref name="bGenerate"/> again, for what the skills have added since.</summary>
    public void ApplySkillEffect(bool bGenerate)
    {
        if (bSkillEffectOn && !bGenerate)
            return;
        ApplyBatEffectEx(bat_change: false, skill_change: true, bGenerate);
        bSkillEffectOn = true;
    }

    public void ApplyBatEffectEx(bool bat_change, bool skill_change, bool bGenerate)
    {
        if (!manager.bMyTurn)
            return;
        var skills = new BatBonus(manager.GetAddPower_bySkill(), manager.GetAddVision_bySkill(), manager.GetAddContact_bySkill());
        var bat = new BatBonus(manager.GetAddPower_byBat(), manager.GetAddVision_byBat(), manager.GetAddContact_byBat());
        // A bat leaves the skills alone: they are added already, or will be with their banner.
        var bySkill = bat_change ? default : bGenerate ? skills - lastSkill : skills;
        var byBat = skill_change ? bat.Unlike(applyedBat) : bat;
        (lastSkill, applyedBat) = (bat_change ? lastSkill : skills, bat);
        ApplyBatEffectExEx(skill_change, bat_change, bySkill, byBat);
    }

    public void ApplyBatEffectExEx(bool skill_change, bool bat_change, BatBonus bySkill, BatBonus byBat)
    {
        var immediate = !skill_change && !bat_change;
        if (!immediate)
            ShowBonus(bat_change ? byBat : bySkill);
        if (bySkill.Power + byBat.Power is > 0 and var power)
            zone.BatPowerEffect(immediate, power);
        if (bySkill.Contact + byBat.Contact is > 0 and var contact)
            zone.BatContanctEffect(immediate, contact);
        else if (bat_change)
            manager.batter.setBatRealSize(); // whatever else it is good for, it is from now on
    }

    public void ChangeTutorialBat() => zone.ChangeTutorialBat();

    public void ChangeBall(BallInfo ball)
    {
        manager.pitcher.BallChange(manager.pitcher.nSign < 0);
        zone.ChangeBall(ball.GetBallTextureTag());
        BallStatuses.Show(manager.pitcher_ball_fastball, manager.pitcher_ball_breaking, 0);
    }

    public void SkillEffectInit()
    {
        if (!manager.bMyTurn)
            pitchingControl.SkillEffectInit();
    }

    public void ApplyPitcherSkill(bool activeSkill)
    {
        if (!manager.bMyTurn)
            pitchingControl.ApplyPitcherSkill(activeSkill);
    }

    /// <summary>Does nothing: what a ball adds rises as lines, and leaves the pitches' buttons as they are.</summary>
    public void ApplyPitcherBall(bool activeSkill, int ballUP) { }

    public void OnClickChangeBatButton()
    {
        if (CurrentEquipBatInfo is { } bat)
            MainManager.Popup.OpenPopup<Ui_InGameCurrentBatInfoPopup>()?.SetBatInfo(bat, HitterIsMy: true);
    }

    private void ShowBonus(BatBonus bonus)
    {
        if (battingControl.Type == Ui_Batting_New.type.Bunt)
            RisingLines.Create(BatStatuses, BatClonePoint, bonus.Power, bonus.Vision, bonus.Contact);
        else
            BatStatuses.Show(bonus.Power, bonus.Vision, bonus.Contact);
    }
}

/// <summary>Points that a bat or skills add to a batter.</summary>
public readonly record struct BatBonus(int Power, int Vision, int Contact)
{
    public static BatBonus operator -(BatBonus a, BatBonus b) =>
        new(a.Power - b.Power, a.Vision - b.Vision, a.Contact - b.Contact);

    /// <summary>Only the values that differ from the other's.</summary>
    public BatBonus Unlike(BatBonus other) =>
        new(Power == other.Power ? 0 : Power, Vision == other.Vision ? 0 : Vision, Contact == other.Contact ? 0 : Contact);
}
