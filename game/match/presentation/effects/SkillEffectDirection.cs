namespace LateInnings;

/// <summary>The sign of a skill over a player's head.</summary>
public class SkillEffectDirection : Component
{
    public void SetActive(bool bActive) { }
}
