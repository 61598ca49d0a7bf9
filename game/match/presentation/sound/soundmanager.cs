namespace LateInnings;

/// <summary>Contacts, gloves and crowds of a match, and what the hand feels of them.</summary>
public class soundmanager : RunSingleton<soundmanager>
{
    public const float Master_Volule = 1;
    public bool bWawaSoundOn;

    public void PlaySound(SoundID id) { }
    public void PlaySound(SoundType type, int arg) { }
    public void play(int index) { }
    public void HitBallSound(bool bHitGoodSoundField, float angleZ, float firstBoundTime) { }
    public void HitbypitchSound() { }
    public void VolumeFadeOut(float volule, float delay) { }
    public void volumeOut(SoundID id, float delay) { }
    public void SoundStop() { }

    public IEnumerator<Wait> hitBallSound(bool bHitGoodSoundField, float angleZ, float firstBoundTime) { yield break; }
    public IEnumerator<Wait> hitbypitchSound() { yield break; }
    public IEnumerator<Wait> volumeOutProcess(float delay) { yield break; }
    public void MaxVolue() { }
    public void CrowdSound_result() { }
    public void outCrowdSound() { }
    public void vibBig() { }
    public void vibMiddle() { }
    public void vibSmall() { }

    public enum SoundID
    {
        Mitt_New1, Mitt_New2, Mitt_New3, Fastball1, Fastball2, Fastball3, Slideball1, Slideball2, Slowball1, Slowball2,
        Throwing, BigHit1, BigHit2, GoodHit, SmallHit, HomerunLaser1, HomerunLaser2, WAWA, WAWA_LONG, EE, ScoreSound,
        CatchSound, UiSound, UiSound2, ClickSound, UiNewbatter, BatMount, FieldBonus, PowerSwing, WAWA_RESULT,
        HitByPitch1, HitByPitch2, SlidingSound, LineDrive, FlyBall, GroundBall, MissSound, ConfirmSound, SwingSound,
        None = 1000
    }
}
