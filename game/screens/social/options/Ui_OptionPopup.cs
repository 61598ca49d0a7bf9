namespace LateInnings;

/// <summary>The settings tab of the options. Music and volume act at once, the others when a screen or a match opens.</summary>
public class Ui_OptionPopup : Component
{
    private const string Music = "MusicOnOff";
    private const string Sounds = "SoundFXOnOff";
    private const string Vibration = "VibrationOnOff";
    private const string Emoticons = "OpponentEmoticonOnOff";
    private const string CatcherMode = "CatcherModeOnOff";
    private const string Pitching = "PitchingOperation";
    private const string Volume = "MasterVolumeValue";
    /// <summary>Seconds for which the volume's knob has to rest before its place is written down.</summary>
    private const float KnobRest = 0.2f;

    public Toggle MusicOnOff = null!;
    public Toggle SoundFXOnOff = null!;
    public Toggle VibrationOnOff = null!;
    public Toggle OpponentEmoticonOnOff = null!;
    public Toggle CatcherModeonOff = null!;
    public Slider MasterVolumeSlider = null!;
    /// <summary>The circle and the bar. A tap on the one that is off chooses it.</summary>
    public Node PitchingType1On = null!;
    public Node PitchingType1Off = null!;
    public Node PitchingType2On = null!;
    public Node PitchingType2Off = null!;

    public void Show()
    {
        Draw();
        Node.IsOn = true;
    }

    public bool Hide()
    {
        Node.IsOn = false;
        return true;
    }

    public void OnClickMusicOnOffButton()
    {
        Flip(Music);
        if (IsOn(Music))
            MainManager.Sound.PlayBGMSound("TitleBGM");
        else
            MainManager.Sound.StopSound();
    }

    public void OnClickSoundFXOnOffButton() => Flip(Sounds);

    public void OnClickVibrationOnOffButton() => Flip(Vibration);

    public void OnClickOpponentEmoticonOnOffButton() => Flip(Emoticons);

    public void OnClickCatcherModeOnOffButton() => Flip(CatcherMode);

    public void OnPitchingTypeButton() => Flip(Pitching);

    public void OnMasterVolumeSliderValueChange(float value)
    {
        Preferences.Set(Volume, value);
        MainManager.Sound.SetSoundVolume(value);
        CancelCalls();
        After(KnobRest, Preferences.Save);
    }

    private static bool IsOn(string option) => Preferences.GetInt(option) != 0;

    private void Flip(string option)
    {
        Preferences.Set(option, IsOn(option) ? 0 : 1);
        Preferences.Save();
        Draw();
    }

    private void Draw()
    {
        MusicOnOff.SetSilently(IsOn(Music));
        SoundFXOnOff.SetSilently(IsOn(Sounds));
        VibrationOnOff.SetSilently(IsOn(Vibration));
        OpponentEmoticonOnOff.SetSilently(IsOn(Emoticons));
        CatcherModeonOff.SetSilently(IsOn(CatcherMode));
        MasterVolumeSlider.SetSilently(Preferences.GetFloat(Volume));
        PitchingType1On.IsOn = PitchingType2Off.IsOn = !IsOn(Pitching);
        PitchingType1Off.IsOn = PitchingType2On.IsOn = IsOn(Pitching);
    }
}
