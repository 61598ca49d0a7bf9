namespace LateInnings;

/// <summary>Music and effects outside a match. Both come from one source: an effect sounds over the music.</summary>
public class SoundManager : Component, ManagerEventHandler
{
    private const float FadeTime = 0.7f;

    private readonly Dictionary<string, SoundClip?> dic_SoundFiles = [];
    private SoundSource MainAudioSource = null!;

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        if (manager_event != GameDefine.eEvent.DestroyManager)
            return;
        ClearSoundFiles();
        Node.Destroy();
    }

    /// <summary>Plays music without an end, if the player wants any. What plays already goes on.</summary>
    public void PlayBGMSound(string clipName)
    {
        if (!PlayerOptions.Music.IsOn || (MainAudioSource.IsClipPlaying && MainAudioSource.Clip == LoadAudio(clipName)))
            return;
        MainAudioSource.Loop = true;
        PlaySound(clipName);
    }

    /// <summary>Plays a sound in place of the one that plays, at the volume of the options.</summary>
    public void PlaySound(string clipName)
    {
        MainAudioSource.Volume = PlayerOptions.Volume;
        MainAudioSource.Clip = LoadAudio(clipName);
        MainAudioSource.Play();
    }

    public void PlayOneShotSound(string clipName)
    {
        if (LoadAudio(clipName) is { } clip)
            PlayOneShotSound(clip);
    }

    /// <summary>Plays an effect over whatever plays, if the player wants any.</summary>
    public void PlayOneShotSound(SoundClip clip, float speed = 1)
    {
        if (PlayerOptions.Sounds.IsOn)
            MainAudioSource.PlayOnce(clip, speed);
    }

    /// <summary>Plays a voice of a downloaded stadium and tells its length in seconds, 0 when there is none.</summary>
    public float PlayInGameVoiceSound(string bundleName, string fileName)
    {
        var clip = dic_SoundFiles.GetValueOrDefault(fileName) ?? LoadInGameVocieAudio(bundleName, fileName);
        MainAudioSource.PlayOnce(clip);
        return clip?.Length ?? 0;
    }

    public SoundClip? LoadInGameVocieAudio(string bundleName, string fileName) =>
        MainManager.AssetBundle.LoadInGameVoiceWavClip(bundleName, fileName);

    /// <summary>Lets music and effects die away.</summary>
    public void StopSound() => MainAudioSource.FadeOut(FadeTime);

    /// <summary>Music makes room for other music, and comes back from where it would be by then.</summary>
    public void HushMusic(bool isHushed) => MainAudioSource.FadeClip(isHushed ? 0 : 1, FadeTime);

    public void SoundPause() => MainAudioSource.Pause();

    public void SetSoundVolume(float volume) => MainAudioSource.Volume = volume;

    public float GetSoundVolume() => MainAudioSource.Volume;

    public SoundSource GetAudioSource() => MainAudioSource;

    public bool isPlayingAudio() => MainAudioSource.IsPlaying;

    public float GetSoundLength(string clipName) => LoadAudio(clipName)?.Length ?? 0;

    /// <summary>Plays a jingle and, shortly before its end, music.</summary>
    public void PlaySoundTitleScenePlay(string first, string second)
    {
        PlaySound(first);
        After(GetSoundLength(first) - 2, () => PlayBGMSound(second));
    }

    /// <summary>Forgets a clip, also one that was missing: it is looked for again.</summary>
    public void RemoveSound(string clipName) => dic_SoundFiles.Remove(clipName);

    public void ClearSoundFiles() => dic_SoundFiles.Clear();

    protected override void Created()
    {
        MainAudioSource = Node.Add<SoundSource>();
        MainAudioSource.Volume = PlayerOptions.Volume;
    }

    /// <summary>A clip by name. One that isn't there is not looked for again.</summary>
    private SoundClip? LoadAudio(string clipName)
    {
        if (!dic_SoundFiles.TryGetValue(clipName, out var clip))
        {
            clip = clipName is "Orvane_Jingle_3.9" or "TitleBGM"
                ? MainManager.AssetBundle.ResourcesLoad<SoundClip>("Sounds", clipName)
                : MainManager.AssetBundle.LoadAudioClip("sounds", clipName);
            dic_SoundFiles.Add(clipName, clip);
            if (clip == null)
                Log.Warn($"there is no sound \"{clipName}\"");
        }
        return clip;
    }
}
