/*
 * Shows a skill on the player, the ball or the whole scene. The effect on a player needs three
 * things in order: the skill succeeded, the HUD accepted its icon, and the caller wants an effect.
 * specialSkillEffectProcess instead holds the runners for a time.
 */
namespace LateInnings;

// Skills that show during a play.
public partial class Field
{
    public void skillEffect(Fielder fielder, SkillIndex skill, bool bEffect, bool bSuccess)
    {
        // The fielder belongs to the side not batting, hence the negated bMyTurn; the runner's
        // version passes it plain.
        if (bSuccess && Hud.Control.ActiveSkillIcon(!manager.bMyTurn, fielder.pFielder, skill, false) && bEffect)
            fielder.setSkillEffect(skill);
        ball.setSkillBallParticleDraw(skill);
    }

    public void skillRunnerEffect(Runner runner, SkillIndex skill, bool bEffect, bool bSuccess)
    {
        Hud.Emoji.SetSkillOut();
        if (bSuccess)
            manager.checkFieldBonusRunnerSkill();
        if (bSuccess && Hud.Control.ActiveSkillIcon(manager.bMyTurn, runner.pRunner, skill, false) && bEffect)
            runner.setSkillEffect(skill);
    }

    public void SpecialSkillEffect(float delay) => Run(specialSkillEffectProcess(delay));

    /// <summary>The runners stand still while everybody looks at the fielder.</summary>
    public IEnumerator<Wait> specialSkillEffectProcess(float delay)
    {
        run.RunnerCameraOff();
        Hud.Field.CoverMinimap(true);
        setOnlyRunnerMove_Stop(false);
        yield return Wait.Seconds(delay);
        // The runners go on half a second before the minimap is uncovered.
        setOnlyRunnerMove_Stop(true);
        yield return Wait.Seconds(0.5f);
        Hud.Field.CoverMinimap(false);
    }

    /// <summary>
    /// With comic effects off no random number is drawn.
    /// </summary>
    public bool checkComicCharFeeling() => Mode.bComicEffectOn && RandomSource.Looks.Range(0, 100) < 50;

    public void setFieldCollisionEffect(float cx2, float cy) => CameraManager.FieldCameraShake(0.2f, 10);

    public void setErrorCollisionEffect(float x1, float y1, float x2, float y2) { } // his own mark tells of it
}
