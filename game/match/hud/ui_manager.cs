namespace LateInnings;

/// <summary>The root of all that is drawn over a match. A panel that its layout lacks is there, but shows nothing.</summary>
public class ui_manager : Singleton<ui_manager>
{
    public const float ipad_rate = 0.7f;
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
    public int sWidth = 750, sHeight = 1625;

    public Ui_InGameControl Control => ingameControl;

    public Ui_IngameField Field => this.field;

    public Ui_Field_Minimap MiniMap => this.field.minimap;

    public Ui_Ingame_Event Event => _event;

    public Ui_InGame_Emoji Emoji => emoji;

    public Ui_Tutorial_new Tutorial => tutorial;

    public Ui_BatSelect_New BatUI => batUI;

    public Ui_BallSelect_New BallUI => ballUI;

    public Ui_NetworkPopup NetwokrPopup => networkPopup;

    public void CameraOn() { }
    public void SetActive(bool bActive) => Node.IsOn = bActive;
    public void TutorialActive(bool bActive) => tutorial.Node.IsOn = bActive;
    public void TutorialSetting() { }
    public void LoadResultUI(Mode.MatchResultTypes matchResultType, int myScore, int opponentScore, bool survival) { }
    public void UnloadResult() { }
    public float ShowProfile(BallPlayManager manager) => scoreUI.showProfile(manager);
    public void showScore(BallPlayManager manager) { }
    public void showScoreOff() { }

    public void InitBatUI() => batUI.InitBatUI();

    public void RemoveBatUI() => batUI.RemoveBatUI();

    public void InitBallUI() => ballUI.InitBallUI();

    public void RemoveBallUI() => ballUI.RemoveBallUI();

    public void FieldSkillEffect(Node transform, int index, bool bSuccess) => field.FieldSkillEffect(transform, index, bSuccess);

    public void FieldSkillEffect2(Node transform, int type) => field.FieldSkillEffect2(transform, type);

    public void BlockEffect(Node transform) => field.BlockEffect(transform);

    protected override void Created()
    {
        ingameControl ??= Panel<Ui_InGameControl>();
        ingameControl.zone ??= Panel<Ui_Zone>();
        ingameControl.battingControl ??= Panel<Ui_Batting_New>();
        ingameControl.pitchingControl ??= Panel<Ui_Pitch>();
        ingameControl.fieldInfo ??= Panel<Ui_FielderInfo>();
        ingameControl.timer ??= Panel<Ui_Timer>();
        scoreUI ??= Panel<Ui_ScoreResult>();
        field ??= Panel<Ui_IngameField>();
        field.minimap ??= Panel<Ui_Field_Minimap>();
        emoji ??= Panel<Ui_InGame_Emoji>();
        _event ??= Panel<Ui_Ingame_Event>();
        tutorial ??= Panel<Ui_Tutorial_new>();
        batUI ??= Panel<Ui_BatSelect_New>();
        ballUI ??= Panel<Ui_BallSelect_New>();
        networkPopup ??= Panel<Ui_NetworkPopup>();
    }

    private T Panel<T>() where T : Component, new() => new Node(typeof(T).Name, Node).Add<T>();
}
