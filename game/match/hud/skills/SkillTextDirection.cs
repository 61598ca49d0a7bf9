namespace LateInnings;

/// <summary>
/// The banner of a skill, which slides in from its team's side. Its pivot lies on the edge that comes in first, so it is
/// out of sight at place 0.
/// </summary>
public class SkillTextDirection : Component
{
    /// <summary>The plates for an ordinary and for a legend's skill.</summary>
    public Sprite? normal, legend;
    public float slideIn = 0.3f, waiting = 1.4f, slideOut = 0.3f;
    public Curve movement = Curve.Linear;
    public Node casterObject = null!;
    public Image casterPortrait = null!, playerPortrait = null!, background = null!;
    public Label skillText = null!;
    public Group canvasGroup = null!;

    private float? inner;
    private float time;

    /// <param name="skillIndex">The skill's row in the table.</param>
    /// <param name="playerIndex">The card of him who uses it.</param>
    /// <param name="casterIndex">The card of him who granted it; negative for nobody.</param>
    public void Play(int skillIndex, int playerIndex, int casterIndex)
    {
        inner ??= Node.Box.Place.X;
        casterObject.IsOn = casterIndex >= 0;
        PlayerPortraits.Show(casterPortrait, casterIndex);
        PlayerPortraits.Show(playerPortrait, playerIndex);
        SetSkillText(skillIndex);
        time = 0;
        Place(0, 1);
        Node.ShowAnew();
    }

    public void Stop()
    {
        Node.IsOn = false;
        Place(0, 1);
    }

    public void SetSkillText(int skillIndex)
    {
        if (MainManager.Database.LoadSkillBaseData(skillIndex) is not { } skill)
            return;
        background.Sprite = skill.IsLegendSkill ? legend : normal;
        skillText.ShowText(skill.NameId);
    }

    protected override void Step()
    {
        time += Clock.Step;
        var leaving = time - slideIn - waiting;
        if (leaving >= slideOut)
            Stop();
        else if (leaving > 0)
            Place(1 - Eased(leaving / slideOut), 1 - Eased(leaving / slideOut));
        else
            Place(Eased(time / slideIn), 1);
    }

    private float Eased(float share) => Math.Clamp(movement.At(Math.Min(share, 1)), 0, 1);

    private void Place(float share, float alpha)
    {
        if (inner is { } x)
            Node.Box.Place = Node.Box.Place with { X = x * share };
        canvasGroup.Alpha = alpha;
    }
}
