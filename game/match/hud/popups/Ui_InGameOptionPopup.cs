namespace LateInnings;

/// <summary>Settings that take effect at once, and the button to give up. The match goes on behind it.</summary>
public class Ui_InGameOptionPopup : UIPopup
{
    private const string SoundKey = "SoundFXOnOff", VibrationKey = "VibrationOnOff", EmoticonKey = "OpponentEmoticonOnOff";
    private const string CatcherKey = "CatcherModeOnOff", PitchingKey = "PitchingOperation";

    /// <summary>The looks of a switch: off, and on.</summary>
    public Node[] SoundFXOnOff = [], VibOnOff = [], OpponentEmoticonOnOff = [], CatcherModeOnOff = [];
    /// <summary>The hint for the bar, and for the circle.</summary>
    public Node[] PitchType = [];
    /// <summary>The chosen and the grey look of two buttons: circle, and bar.</summary>
    public Node[] PitchingTypeOn = [], PitchingTypeOff = [];
    public Button IgnoreButton = null!;

    /// <summary>Tells what the button to give up does, until the popup is closed.</summary>
    public void Initialize(Action callback)
    {
        IgnoreButton.Clicked.Clear();
        IgnoreButton.Clicked.Add(callback, owner: this);
    }

    public override void Open()
    {
        base.Open();
        SetOptionValue();
        Mode.backeyState |= BallPlayManager.GAME_POPUP;
    }

    public override void Close()
    {
        base.Close();
        AllowBatting(true);
        IgnoreButton.Clicked.Clear();
        Mode.backeyState &= ~BallPlayManager.GAME_POPUP;
        Preferences.Save();
    }

    public override void Update()
    {
        if (TouchInput.Current.IsBackWaiting)
            backbuttonProcess();
    }

    public void backbuttonProcess()
    {
        TouchInput.Current.TakeBack();
        if ((Mode.backeyState & BallPlayManager.QUIT_POPUP) != 0)
            Ui_MessagePopup.CloseMessage();
        else
            CloseUI();
    }

    public void SetOptionValue()
    {
        AllowBatting(false);
        SoundFXOnOff.ShowOnly(Preferences.GetInt(SoundKey));
        VibOnOff.ShowOnly(Preferences.GetInt(VibrationKey));
        OpponentEmoticonOnOff.ShowOnly(Preferences.GetInt(EmoticonKey));
        CatcherModeOnOff.ShowOnly(Preferences.GetInt(CatcherKey));
        UpdatePitchingType();
    }

    public void UpdatePitchingType()
    {
        var chosen = Preferences.GetInt(PitchingKey) == 0 ? 0 : 1;
        PitchType.ShowOnly(1 - chosen);
        PitchingTypeOn.ShowOnly(chosen);
        PitchingTypeOff.ShowOnly(1 - chosen);
    }

    public void OnClickExitButton() => CloseUI();

    public void OnClickSoundFXOnOffButton()
    {
        Mode.bSoundOn = Toggle(SoundKey, SoundFXOnOff);
        if (Mode.bSoundOn)
        {
            GroundSoundManager.Instance.PlayMusic(0, true);
            return;
        }

        GroundSoundManager.Instance.StopMusic();
        soundmanager.Instance.SoundStop();
        voiceManager.Instance.SoundStop();
    }

    /// <summary>Switches the vibration.</summary>
    public void OnClickMusicOnOffButton() => Mode.bVibOn = Toggle(VibrationKey, VibOnOff);

    public void OnClickOpponentEmoticonOnOffButton() => Mode.bEmojiOn = Toggle(EmoticonKey, OpponentEmoticonOnOff);

    /// <summary>It begins with the next pitch, but ends at once, and auto pitching with it.</summary>
    public void OnClickCatcherModeOnOffButton()
    {
        Mode.bCatcherModeActiveReady = Toggle(CatcherKey, CatcherModeOnOff);
        Mode.bCatcherMode &= Mode.bCatcherModeActiveReady;
        Mode.NoPitchGauge &= Mode.bCatcherModeActiveReady;
        if (ui_manager.GetInstance is { IsDestroyed: false } hud)
            hud.Control.zone.SetCatcherModeButton();
    }

    public void OnClickPitcherCircle() => ChooseGauge(Mode.PitchGauge.Circle);

    public void OnClickPitcherNormal() => ChooseGauge(Mode.PitchGauge.Normal);

    private static void AllowBatting(bool allowed)
    {
        if (ui_manager.GetInstance is { IsDestroyed: false } hud)
            hud.Control.battingControl.setControlActive(allowed);
    }

    private static bool Toggle(string key, Node[] looks)
    {
        var value = Preferences.GetInt(key) == 0 ? 1 : 0;
        Preferences.Set(key, value);
        looks.ShowOnly(value);
        return value == 1;
    }

    private void ChooseGauge(Mode.PitchGauge gauge)
    {
        Preferences.Set(PitchingKey, (int)gauge);
        Mode.pitchGaugeType = gauge;
        UpdatePitchingType();
        if (ui_manager.GetInstance is { IsDestroyed: false, BallUI.bActive: true } hud)
            hud.BallUI.OfferAnew();
    }
}
