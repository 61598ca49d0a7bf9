namespace baseballplay;

/// <summary>Switches the controls of the second display on, step by step.</summary>
public class ControlManager : EarlierPart
{
    public Node _camera = null!;
    public ControlStep uiStep;

    public enum ControlStep { Info, Ready, Batting }

    public static ControlManager? Instance_ { get; private set; }

    public static ControlManager? GetInstance() => Instance_;

    public static void InitInstance(BallPlayManager manager) => Instance_?.manager = manager;

    public static void CameraEnable(bool bEnable) => Instance_?._camera.IsOn = bEnable;

    public static void SetInfoUI()
    {
        Instance_?.uiStep = ControlStep.Info;
        CameraEnable(true);
    }

    public static void SetReadyUI(float startZoom, bool bReady2)
    {
        Instance_?.uiStep = ControlStep.Ready;
        CameraEnable(true);
        if (bReady2)
            SetReadyUI2();
    }

    public static void SetReadyUI2()
    {
        if (Instance_?.manager is not { } match)
            return;
        if (!match.bMyTurn)
        {
            match.field.bUpdateStealOrPickOff = false;
            return;
        }

        match.pitch.pitchOrigin.setFirstPos();
        ControlBattingUI.SetActive(true, match);
    }

    public static void InfoGone()
    {
        SetReadyUI(0.75f, false);
        Instance_?.manager.playState = PlayState.PLAY_BATTING_VIEW_READY;
    }

    /// <summary>Does nothing: each control starts afresh when it is shown.</summary>
    public static void ResetUI() { }

    /// <summary>Does nothing: the bat is there since the ready step.</summary>
    public static void SetBattingUI() { }

    /// <summary>Does nothing: the bat puts itself away with its swing.</summary>
    public static void EraseBattingUI() { }

    /// <summary>Does nothing: no control lies over the field.</summary>
    public static void EraseFieldUI(bool bNewBatter, bool bNewPitcher) { }

    protected override void Created() => Instance_ = this;

    protected override void Destroyed() => Instance_ = ReferenceEquals(Instance_, this) ? null : Instance_;
}
