namespace LateInnings;

/// <summary>The settings tab of the options. Music and volume act at once, the others when a screen or a match opens.</summary>
public class Ui_OptionPopup : Component
{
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
        Flip(PlayerOptions.Music);
        if (PlayerOptions.Music.IsOn)
            MainManager.Sound.PlayBGMSound("TitleBGM");
        else
            MainManager.Sound.StopSound();
    }

    public void OnClickSoundFXOnOffButton() => Flip(PlayerOptions.Sounds);

    public void OnClickVibrationOnOffButton() => Flip(PlayerOptions.Vibration);

    public void OnClickOpponentEmoticonOnOffButton() => Flip(PlayerOptions.Emoticons);

    public void OnClickCatcherModeOnOffButton() => Flip(PlayerOptions.CatcherMode);

    public void OnPitchingTypeButton() => Flip(PlayerOptions.PitchingBar);

    public void OnMasterVolumeSliderValueChange(float value)
    {
        PlayerOptions.Volume = value;
        MainManager.Sound.SetSoundVolume(value);
        CancelCalls();
        After(KnobRest, Preferences.Save);
    }

    private void Flip(PlayerOptions.Option option)
    {
        option.Flip();
        Preferences.Save();
        Draw();
    }

    private void Draw()
    {
        MusicOnOff.SetSilently(PlayerOptions.Music.IsOn);
        SoundFXOnOff.SetSilently(PlayerOptions.Sounds.IsOn);
        VibrationOnOff.SetSilently(PlayerOptions.Vibration.IsOn);
        OpponentEmoticonOnOff.SetSilently(PlayerOptions.Emoticons.IsOn);
        CatcherModeonOff.SetSilently(PlayerOptions.CatcherMode.IsOn);
        MasterVolumeSlider.SetSilently(PlayerOptions.Volume);
        PitchingType1On.IsOn = PitchingType2Off.IsOn = !PlayerOptions.PitchingBar.IsOn;
        PitchingType1Off.IsOn = PitchingType2On.IsOn = PlayerOptions.PitchingBar.IsOn;
    }
}
