/*
 * Adds portrait, rarity frame and skill glow to the base marker, which moves it and calls Rest
 * whenever the runner stands on a base during a fielding view.
 */
namespace LateInnings;

/// <summary>A runner's face and speed on the minimap. It glows while a skill of his works.</summary>
public class Minimap_Runner_P : Minimap_Marker
{
    private static readonly Color legendGlow = new(1, 1, 0), skillGlow = new(0, 0.925f, 1);

    public Image portrait = null!, gradeBG = null!, effect = null!;

    /// <summary>From common to legendary.</summary>
    public Sprite[] frames = [];

    protected override RunState LastFollowed => RunState.SECOND_THIRD_SAFE;

    public override void set(BallPlayManager manager, Runner runner, int team)
    {
        base.set(manager, runner, team);
        // Outside a normal game, or in the control guide, the portrait and frame stay as they are;
        // speed and place are already set by the base.
        if (Mode.gameMode != Mode.GameMode.NormalGame || Mode.tutoMode == Mode.Tutorial.ControlGuide)
            return;
        PlayerPortraits.Show(portrait, runner.pRunner);
        gradeBG.Sprite = frames[PlayerPortraits.IndexOf(runner.pRunner.rarity)];
    }

    public void SetEffect(SkillIndex skill)
    {
        // A skill without a database row leaves the glow unchanged.
        if (MainManager.Database.LoadSkillBaseData(InGameValue.changeSkillIndex(skill)) is not { } row)
            return;
        effect.Color = row.IsLegendSkill ? legendGlow : skillGlow;
        effect.Node.IsOn = true;
    }

    protected override void Rest() => effect.Node.IsOn = false;
}
