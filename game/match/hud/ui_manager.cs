/*
 * Passes calls from the match on to the panels it holds, and keeps the screen measures that layout
 * reads. Created does the set-up: it fixes the drag distance, switches the canvas off, works out
 * the height from the phone's shape and, on a tablet, sets the two rates that widen the layout.
 * The canvas then stays off until CameraOn. The score panel's node is switched on before it is
 * asked to play a profile or a score, and showScoreOff asks it to leave.
 */
namespace LateInnings;

/// <summary>The root of all that is drawn over a match, and the one door to its panels.</summary>
public partial class ui_manager : Singleton<ui_manager>
{
    public const float ipad_rate = 0.7f, inchToCm = 2.54f;
    /// <summary>
    /// Stays 1 unless Created finds a tablet, and then holds the screen's width to height relative
    /// to 3:4. A screen of 1536 by 2048 gives 0.75 / 0.75 = 1, so PadSpread becomes 1 / 0.7, about
    /// 1.43.
    /// </summary>
    public static float ipad_rate2 = 1;
    public Ui_InGameControl ingameControl = null!;
    public Ui_ScoreResult scoreUI = null!;
    public Ui_IngameField field = null!;
    public Ui_InGame_Emoji emoji = null!;
    public Ui_Ingame_Event _event = null!;
    public Ui_Tutorial_new tutorial = null!;
    public Ui_BatSelect_New batUI = null!;
    public Ui_BallSelect_New ballUI = null!;
    public Ui_NetworkPopup networkPopup = null!;
    public ui_etc crossFade = null!;
    public Canvas uiCam = null!;
    public int sWidth = 750, sHeight = 1625;
    public float dragThresholdCM = 0.5f;

    public Ui_InGameControl Control => ingameControl;

    public Ui_IngameField Field => this.field;

    public Ui_Field_Minimap MiniMap => this.field.minimap;

    public Ui_Ingame_Event Event => _event;

    public Ui_InGame_Emoji Emoji => emoji;

    public Ui_Tutorial_new Tutorial => tutorial;

    public Ui_BatSelect_New BatUI => batUI;

    public Ui_BallSelect_New BallUI => ballUI;

    public Ui_NetworkPopup NetwokrPopup => networkPopup;

    public Canvas GetUICamera => uiCam;

    /// <summary>By how much a tablet's wider screen moves things away from the middle.</summary>
    public static float PadSpread => Resolution.iPad ? ipad_rate2 / ipad_rate : 1;

    public int GetWidth() => sWidth;
    public int GetHeight() => sHeight;
    public Sprite? GetSprite(string spriteName) => Bundle.Find<Sprite>(spriteName);
    /// <summary>
    /// Turns centimetres into pixels, so that a drag needs the same travel of the finger at any
    /// density: 0.5 cm at 254 dpi is 0.5 * 254 / 2.54 = 50 pixels.
    /// </summary>
    public void SetDragThreshold() => Pointers.Current.DragThreshold = (int)(dragThresholdCM * Phone.Dpi / inchToCm);
    public void CameraOn() => uiCam.Enabled = true;
    public void SetActive(bool bActive) => Node.IsOn = bActive;
    public void TutorialActive(bool bActive) => tutorial.Node.IsOn = bActive;
    public void showScoreOff() => scoreUI.Leave();

    public void TutorialSetting()
    {
        var isLesson = Mode.tutoMode == Mode.Tutorial.ControlGuide;
        // The emoji panel is switched off for the lesson and otherwise left as it was, while the
        // tutorial panel is set either way.
        if (isLesson)
            emoji.Node.IsOn = false;
        TutorialActive(isLesson);
    }

    /// <summary>Introduces both teams, and tells for how many seconds.</summary>
    public float ShowProfile(BallPlayManager manager)
    {
        scoreUI.Node.IsOn = true;
        return scoreUI.showProfile(manager);
    }

    public void showScore(BallPlayManager manager)
    {
        soundmanager.Instance.PlaySound(SoundType.ScoreSound, 0);
        this.field.RunnerMinimap(false);
        ingameControl.SetScoreboardActive(false, false);
        scoreUI.Node.IsOn = true;
        scoreUI.showScore(manager);
    }

    public void InitBatUI() => batUI.InitBatUI();

    public void RemoveBatUI() => batUI.RemoveBatUI();

    public void InitBallUI() => ballUI.InitBallUI();

    public void RemoveBallUI() => ballUI.RemoveBallUI();

    public void FieldSkillEffect(Node transform, int index, bool bSuccess) => field.FieldSkillEffect(transform, index, bSuccess);

    public void FieldSkillEffect2(Node transform, int type) => field.FieldSkillEffect2(transform, type);

    public void BlockEffect(Node transform) => field.BlockEffect(transform);

    protected override void Created()
    {
        SetDragThreshold();
        uiCam.Enabled = false;
        // These are whole numbers, so the product comes first: 2340 * 750 / 1080 is 1625, whereas
        // 750 / 1080 would already be 0.
        sHeight = Phone.Height * sWidth / Phone.Width;
        if (!Resolution.iPad)
            return;
        uiCam.HeightWeight = ipad_rate;
        ipad_rate2 = (float)Phone.Width / Phone.Height / 0.75f;
    }
}
