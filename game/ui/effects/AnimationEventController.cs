/*
 * Keeps one callback for each of two animation calls. Registering again replaces the earlier
 * callback, and a call without one does nothing, so listeners may register late.
 */
namespace LateInnings;

/// <summary>Passes on what the animations of its object call.</summary>
public class AnimationEventController : Component
{
    public Action? initSpineAnimationFunc;
    public Action<string>? PlaySoundFunc;

    public void RegistInitSpineAnimation(Action func) => initSpineAnimationFunc = func;

    public void RegistPlaySound(Action<string> func) => PlaySoundFunc = func;

    public void CallInitSpineAnimation() => initSpineAnimationFunc?.Invoke();

    public void CallPlaySound(string clipName) => PlaySoundFunc?.Invoke(clipName);
}
