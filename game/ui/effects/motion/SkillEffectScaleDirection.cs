namespace LateInnings;

/// <summary>Lets a skill mark pop in.</summary>
public class SkillEffectScaleDirection : Component
{
    public void Play() { }
}
