namespace LateInnings;

/// <summary>Settings that take effect at once, and the button to give up. The match goes on behind it.</summary>
public class Ui_InGameOptionPopup : UIPopup
{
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
        Show(PlayerOptions.Sounds, SoundFXOnOff);
        Show(PlayerOptions.Vibration, VibOnOff);
        Show(PlayerOptions.Emoticons, OpponentEmoticonOnOff);
        Show(PlayerOptions.CatcherMode, CatcherModeOnOff);
        UpdatePitchingType();
    }

    public void UpdatePitchingType()
    {
        var chosen = PlayerOptions.PitchingBar.IsOn ? 1 : 0;
        PitchType.ShowOnly(1 - chosen);
        PitchingTypeOn.ShowOnly(chosen);
        PitchingTypeOff.ShowOnly(1 - chosen);
    }

    public void OnClickExitButton() => CloseUI();

    public void OnClickSoundFXOnOffButton()
    {
        Mode.bSoundOn = Flip(PlayerOptions.Sounds, SoundFXOnOff);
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
    public void OnClickMusicOnOffButton() => Mode.bVibOn = Flip(PlayerOptions.Vibration, VibOnOff);

    public void OnClickOpponentEmoticonOnOffButton() => Mode.bEmojiOn = Flip(PlayerOptions.Emoticons, OpponentEmoticonOnOff);

    /// <summary>It begins with the next pitch, but ends at once, and auto pitching with it.</summary>
    public void OnClickCatcherModeOnOffButton()
    {
        Mode.bCatcherModeActiveReady = Flip(PlayerOptions.CatcherMode, CatcherModeOnOff);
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

    private static void Show(PlayerOptions.Option option, Node[] looks) => looks.ShowOnly(option.IsOn ? 1 : 0);

    /// <summary>Tells whether the option is on now.</summary>
    private static bool Flip(PlayerOptions.Option option, Node[] looks)
    {
        option.Flip();
        Show(option, looks);
        return option.IsOn;
    }

    private void ChooseGauge(Mode.PitchGauge gauge)
    {
        PlayerOptions.PitchingBar.IsOn = gauge == Mode.PitchGauge.Normal;
        Mode.pitchGaugeType = gauge;
        UpdatePitchingType();
        if (ui_manager.GetInstance is { IsDestroyed: false, BallUI.bActive: true } hud)
            hud.BallUI.OfferAnew();
    }
}
