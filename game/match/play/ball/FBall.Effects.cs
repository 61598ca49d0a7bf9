namespace LateInnings;

// How the ball, its shadow, its trail and the gleam of a skill are shown.
public partial class FBall
{
    private bool HasSkillEffect => skillBallEffect_Hit_OnOff || skillBallEffect_Throw_Normal_OnOff ||
        skillBallEffect_Throw_Legend_OnOff || skillBallEffect_Hitting_Normal_OnOff || skillBallEffect_Hitting_Legend_OnOff;

    public void setActive(bool bActive)
    {
        Node.IsOn = ballObj3.IsOn = bActive;
        if (!bActive)
            return;
        ShowSkillEffects(true);
        particle.IsOn = field.bBallTail = !HasSkillEffect;
    }

    public void setDraw(bool bActive)
    {
        spr.IsVisible = bActive;
        foreach (var part in ballObj3.GetAll<Visual>())
            part.IsVisible = bActive;
        if (bActive)
            return;
        ShowSkillEffects(false);
        skillBallEffect_Hitting_Normal_OnOff = skillBallEffect_Hitting_Legend_OnOff = false;
    }

    public void setParticleDraw(bool bActive, float delay)
    {
        ballTrail.IsVisible = bActive;
        if (bActive)
            ballTrail.Lifetime = delay;
    }

    public void setSkillBallParticleDraw(SkillIndex index)
    {
        ClearSkillEffects();
        switch (MainManager.Database.LoadSkillBaseData(InGameValue.changeSkillIndex(index))?.eInGameSkillType)
        {
            case GameDefine.InGameSkillType.BATTING or GameDefine.InGameSkillType.LEGEND_BATTING or
                GameDefine.InGameSkillType.BATTING_DEBUFF or GameDefine.InGameSkillType.BUFF_BATTING_DEBUFF:
                skillBallEffect_Hit_OnOff = true;
                break;
            case GameDefine.InGameSkillType.THROWING:
                skillBallEffect_Throw_Normal_OnOff = true;
                break;
            case GameDefine.InGameSkillType.LEGEND_THROWING:
                skillBallEffect_Throw_Legend_OnOff = true;
                break;
        }
    }

    public void setHittingNormalFx() => skillBallEffect_Hitting_Normal_OnOff = true;

    public void setHittingLegendFx() => skillBallEffect_Hitting_Legend_OnOff = true;

    private void ClearSkillEffects() => skillBallEffect_Hit_OnOff = skillBallEffect_Throw_Normal_OnOff =
        skillBallEffect_Throw_Legend_OnOff = skillBallEffect_Hitting_Normal_OnOff = skillBallEffect_Hitting_Legend_OnOff = false;

    private void ShowSkillEffects(bool isShown)
    {
        skillBallParticle_Throw_Normal.IsOn = isShown && skillBallEffect_Throw_Normal_OnOff;
        skillBallParticle_Throw_Legend.IsOn = isShown && skillBallEffect_Throw_Legend_OnOff;
        skillBallParticle_Hitting_Normal.IsOn = isShown && skillBallEffect_Hitting_Normal_OnOff;
        skillBallParticle_Hitting_Legend.IsOn = isShown && skillBallEffect_Hitting_Legend_OnOff;
    }
}
