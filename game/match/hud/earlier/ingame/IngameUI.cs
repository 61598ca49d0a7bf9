/*
 * Gives the rest of the match static access to the parts of the second display, through one shared
 * Instance_. Created sets it and Destroyed clears it. Without an instance the getters return null,
 * which callers have to handle, and the static actions are skipped.
 */
using System.Numerics;

namespace baseballplay;

/// <summary>The root of the second display of a match, which is 1280 × 720. Without one, its static doors give nothing.</summary>
public class IngameUI : Component
{
    public Group mainPanel = null!;
    public UIScoreBoard scoreBoard = null!;
    public UIFieldCall fieldCall = null!;
    public UIBattingCall battingCall = null!;
    public PitchUI pitchZoneUI = null!;
    public UIScoreShow scoreShow = null!;
    public UIFieldUI fieldUI = null!;
    public ControlRunner runnerControl = null!;
    public ControlPitchingSelect pitchingSelect = null!;
    public skillUISetter offenseSkill = null!, defenseSkill = null!;
    public vsUISetter vsSetter = null!;
    public UIOpening opening = null!;
    public UIWalkOff walkOff = null!;
    public UIPause pauseObj = null!;
    public UIChatting emoticonChatting = null!;

    public static IngameUI? Instance_ { get; private set; }

    public static IngameUI? GetInstance() => Instance_;

    public static UIScoreBoard? GetScoreBoard() => Instance_?.scoreBoard;

    public static UIFieldCall? GetFieldCall() => Instance_?.fieldCall;

    public static UIBattingCall? GetBattingCall() => Instance_?.battingCall;

    public static PitchUI? GetPitchUI() => Instance_?.pitchZoneUI;

    public static UIScoreShow? GetScoreShow() => Instance_?.scoreShow;

    public static UIFieldUI? GetFieldUI() => Instance_?.fieldUI;

    public static ControlRunner? GetControlRunner() => Instance_?.runnerControl;

    public static ControlPitchingSelect? GetPitchingSelect() => Instance_?.pitchingSelect;

    public static UIWalkOff? GetWalkOffUI() => Instance_?.walkOff;

    /// <summary>
    /// The pairing is fixed: the CPU's skills use the offense setter and the player's the defense
    /// setter, whoever is at bat.
    /// </summary>
    public static skillUISetter? GetCpuSkillUI() => Instance_?.offenseSkill;

    public static skillUISetter? GetMySkillUI() => Instance_?.defenseSkill;

    public static vsUISetter? GetVsSkillUI() => Instance_?.vsSetter;

    public static UIPause? GetPauseUI() => Instance_?.pauseObj;

    public static UIChatting? GetEmoticonChatting() => Instance_?.emoticonChatting;

    public static void OpeningInit(BallPlayManager manager) => Instance_?.opening.init(manager);

    /// <summary>
    /// Without an instance the whole assignment is skipped, so callers need no check of their own.
    /// </summary>
    public static void SetWalkOffActive(bool bActive) => Instance_?.walkOff.Node.IsOn = bActive;

    public static void LoadDynamicUI(string uiName, float scale, float timeRemain, Vector3 pos)
    {
        // The instance's node is the parent of what gets loaded, so without one nothing can be
        // made.
        if (Instance_ == null)
            return;
        var made = Util.Load2("MainGame/prefabs/dynamicUI/" + uiName, Instance_.Node, pos);
        made.LocalScale = new Vector3(scale);
        // The made node removes itself after timeRemain. The caller gets no reference, so it can't
        // be changed or removed earlier through this method.
        made.Destroy(timeRemain);
    }

    public static void TempPlayerInfo() => Instance_?.After(1, deactiveCard);

    /// <summary>Does nothing: this display has no line-up.</summary>
    public static void StartingLineup(BallPlayManager manager) { }

    /// <summary>Does nothing: it has no notices.</summary>
    public static void SetConfirmPopupOnebutton(string title, string message, Action? callBack) { }

    /// <summary>Does nothing: it asks no questions.</summary>
    public static void SetConfirmPopupTwobutton(string title, string message, Action? callBack_Left, Action? callBack_Right) { }

    /// <summary>Does nothing: no popup can be open.</summary>
    public static void ClosePopup() { }

    /// <summary>Does nothing: no card was shown.</summary>
    public static void deactiveCard() { }

    /// <summary>
    /// The display created last takes over from an earlier one without asking.
    /// </summary>
    protected override void Created() => Instance_ = this;

    /// <summary>
    /// Clears the reference only if it is still this display's own. If B is created before A is
    /// destroyed, A's end leaves B in place.
    /// </summary>
    protected override void Destroyed() => Instance_ = ReferenceEquals(Instance_, this) ? null : Instance_;
}
