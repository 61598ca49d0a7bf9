namespace LateInnings;

/// <summary>Music and effects outside a match.</summary>
public class SoundManager : Component, ManagerEventHandler
{
    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    public void PlayBGMSound(string clipName) { }

    public void PlayOneShotSound(string clipName) { }

    public void PlaySound(string clipName) { }

    public float PlayInGameVoiceSound(string bundleName, string fileName) => 0;

    public void StopSound() { }

    public void SetSoundVolume(float volume) { }

    public float GetSoundVolume() => 0;

    public bool isPlayingAudio() => false;

    public float GetSoundLength(string clipName) => 0;

    public void PlaySoundTitleScenePlay(string first, string second) { }

    public void SoundPause() { }

    public bool isWavFile(string fileName) => false;
}
