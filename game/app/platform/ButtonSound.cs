/*
 * Plays the button's clip at a click, and stays silent while none is set.
 */
namespace LateInnings;

/// <summary>Lets a button be heard.</summary>
public class ButtonSound : Component, IClickable
{
    public SoundClip? ClickSound;

    public void SetAudioClip(SoundClip clip) => ClickSound = clip;

    public void OnClick(Pointer pointer) => OnClickSound();

    public void OnClickSound()
    {
        // The second argument strays from 1 by at most 0.015.
        if (ClickSound != null)
            MainManager.Sound.PlayOneShotSound(ClickSound, RandomSource.Looks.Range(0.985f, 1.015f));
    }
}
