/*
 * Plays one contact flash at a time on its own figure and hides it after 3 seconds. A colour set
 * with SetColor lasts until the flash is hidden, which turns it white again.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The flash of a contact. Its places count from the middle of the zone.</summary>
public class HitEffect : Singleton<HitEffect>
{
    private const int Track = 25;

    private Figure hitEffectAnim = null!;

    public static void SetHitEffect(string effectName, float x, float y, float scale, float tScale)
    {
        // While the node is inactive the request is dropped, not kept for later.
        if (GetInstance is { Node.IsActive: true } effect)
            effect.Flash(effectName, new Vector3(x, y, -90), scale, tScale);
    }

    public static void SetHitEffectOff() => GetInstance?.hitEffectOff();

    public static void SetColor(float r, float g, float b, float a) => GetInstance?.hitEffectAnim.Color = new Color(r, g, b, a);

    public void hitEffectOff() => (hitEffectAnim.IsVisible, hitEffectAnim.Color) = (false, Color.White);

    protected override void Created() => hitEffectAnim = Get<Figure>()!;

    private void Flash(string motion, Vector3 place, float scale, float speed)
    {
        (Node.LocalPosition, Node.LocalScale) = (place, new Vector3(scale, scale, 100));
        hitEffectAnim.IsVisible = true;
        hitEffectAnim.State.Clear();
        hitEffectAnim.State.Reset();
        hitEffectAnim.State.Play(Track, motion);
        hitEffectAnim.State.Speed = speed;
        // The hiding still due from an earlier flash must go: a second flash 2 seconds later would
        // otherwise vanish after 1.
        CancelCalls(hitEffectOff);
        After(3, hitEffectOff);
    }
}
