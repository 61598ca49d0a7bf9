namespace LateInnings;

/// <summary>The crowd's murmur.</summary>
public class GroundSoundManager : MatchSound<GroundSoundManager>
{
    public const float Master_Volule = 0.4f;

    private const float FadeTime = 0.5f;

    public bool MusicOn = true;
    public bool bIdleSound; // it was started, or stopped on purpose
    public bool inGameBGPlaying, inPotionPlaying; // tunes that no match has

    public enum MusicID { Idle1, crowd, None = 1000 }

    public bool CheckIngamePlaying() => inGameBGPlaying;

    public bool CheckPotionPlaying() => inPotionPlaying;

    public void IdleSound()
    {
        if (!bIdleSound)
            PlayMusic((int)MusicID.Idle1, true);
        bIdleSound = true;
    }

    public void PlayMusic(int id, bool bLoop)
    {
        if (!IsHeard)
            return;
        (source!.Clip, source.Loop, source.Volume) = (ClipAt(id), bLoop, Master_Volule);
        if (MusicOn)
            source.FadeIn(1.5f);
    }

    public void StopMusic()
    {
        bIdleSound = true;
        source?.FadeOut(FadeTime);
    }

    /// <summary>The murmur dies away while the next scene is there already.</summary>
    public void OutliveScene()
    {
        StopMusic();
        Node.KeepOverScenes();
        Node.Destroy(FadeTime);
    }
}
