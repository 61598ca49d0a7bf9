namespace LateInnings;

/// <summary>The glow of a tier around a portrait.</summary>
public class PortraitEffect : Component
{
    public void Show(GameDefine.Tier tier, Color color) { }
}
