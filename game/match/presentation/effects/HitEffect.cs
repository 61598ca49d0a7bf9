namespace LateInnings;

/// <summary>The flash of a contact.</summary>
public class HitEffect : Singleton<HitEffect>
{
    public static void SetHitEffect(string effectName, float x, float y, float scale, float tScale) { }
    public static void SetHitEffectOff() { }
}
