namespace LateInnings;

/// <summary>The crowd's murmur.</summary>
public class GroundSoundManager : RunSingleton<GroundSoundManager>
{
    public const float Master_Volule = 0.4f;
    public bool MusicOn = true, bIdleSound;

    public void IdleSound() { }
    public void PlayMusic(int id, bool bLoop) { }
    public void StopMusic() { }

    public enum MusicID { Idle1, crowd, None = 1000 }
}
