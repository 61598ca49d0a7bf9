/*
 * Runs the head of the screen: team names, score, inning, count and quit button, with the numbers
 * read from manager. SetScoreBoardInit puts all of it in the state before the first pitch.
 * SetScoreboardActive then fades the board in or out together with the choices before a pitch,
 * while BallCountActive brings the count and the quit button. bScoreBoardActive remembers whether
 * the board is up, and bTopInning which half was drawn last.
 */
namespace LateInnings;

// The head of the screen: score, inning and count.
public partial class Ui_InGameControl
{
    public const float BoardFadeTime = 0.2f;

    private const float SmallestOnOneLine = 18;

    public Node ScoreInfoObject = null!, InningInfoObject = null!, BallCountObject = null!;
    public Node TopInning = null!, BottonInning = null!, quitButton = null!, NetworkErrorPosition = null!;
    public Label MyNickNameText = null!, OpponentNickNameText = null!, MyScoreText = null!, OpponentScoreText = null!;
    public Label InningText = null!;
    public Node[] ballObj = [], strikeObj = [], outObj = [];
    public bool bTopInning = true;

    public Node ScoreInfo => ScoreInfoObject;

    public Node InningInfo => InningInfoObject;

    public Node BallCountInfo => BallCountObject;

    public void SetScoreBoardInit()
    {
        ShowTeamName(MyNickNameText, manager.strMyTeam);
        ShowTeamName(OpponentNickNameText, manager.strCPUTeam);
        InitSkillSlot();
        ShowScores(0, 0);
        bScoreBoardActive = false;
        util_alpha.SetAlpha(ScoreInfoObject, 0, 0, 0);
        bTopInning = true;
        // Drawn directly, because InningUpdate would do nothing while the half is the same.
        SetInningInfo(manager.nInningCount, true);
        BallCountDeActive();
        var warning = NetworkErrorPosition.LocalPosition;
        BallPlayManager.Hud.Event.SePositiontNetworkUI(warning.X, warning.Y, 0);
    }

    /// <summary>
    /// Works in a normal game only. Showing a board that is already up is ignored, and so is
    /// showing it in the control guide.
    /// </summary>
    public void SetScoreboardActive(bool bActive, bool bInit)
    {
        if (Mode.gameMode != Mode.GameMode.NormalGame)
            return;
        if (bActive)
        {
            if (bScoreBoardActive || Mode.tutoMode == Mode.Tutorial.ControlGuide)
                return;
            SetScoreUpdate();
            InningUpdate();
        }
        else
        {
            Mode.backeyAvailble = false;
            // BallCountActive cancels this call, or a count shown within these 0.2 seconds would
            // be switched off again.
            After(BoardFadeTime, BallCountDeActive); // balls and strikes fade with their board
        }

        // What can be chosen before a pitch comes and goes with the board.
        var hud = BallPlayManager.Hud;
        // Each part starts from the board's present alpha, so all four fade in step even when a
        // fade is turned round halfway.
        var alpha = ScoreInfoObject.GetOrAdd<Group>().Alpha;
        foreach (var part in new[] { ScoreInfoObject, zone.catcher_mode_button, hud.BatUI.Node, hud.BallUI.Node })
        {
            part.GetOrAdd<Group>().Alpha = alpha;
            util_alpha.SetAlpha2(part, BoardFadeTime, bActive ? 1 : 0, 0);
        }

        SkillToolTip.Hide();
        bScoreBoardActive = bActive;
    }

    public bool isScoreBoardActive() => bScoreBoardActive;

    public void SetScoreUpdate() => ShowScores(manager.nGameScore[0], manager.nGameScore[1]);

    public void InningUpdate()
    {
        // Comparing the half is enough, since a new inning also changes the half.
        if (bTopInning == manager.bTopInning)
            return;
        bTopInning = manager.bTopInning;
        SetInningInfo(manager.nInningCount, bTopInning);
    }

    public void SetInningInfo(int inning, bool bTopInning)
    {
        InningText.ShowNumber(inning);
        TopInning.IsOn = bTopInning;
        BottonInning.IsOn = !bTopInning;
    }

    public void BallCountActive()
    {
        Mode.backeyAvailble = true;
        CancelCalls(BallCountDeActive);
        BallCountObject.IsOn = true;
        // The quit button stays away while the player pitches in catcher mode, and in the guide
        // match.
        if (!(Mode.bCatcherMode && !manager.bMyTurn) && Mode.tutoMode != Mode.Tutorial.GuideMatch)
            QuitButtonActive();
        BallCountUpdate();
    }

    /// <summary>
    /// The lamps stop one short of the deciding count: a third strike still lights two, a fourth
    /// ball three.
    /// </summary>
    public void BallCountUpdate() => SetBallCount(
        Math.Clamp(manager.nStrikeCount, 0, 2), Math.Clamp(manager.nBallCount, 0, 3), Math.Clamp(manager.nOutCount, 0, 2));

    public void SetBallCount(int strikeCount, int ballCount, int outCount)
    {
        LightLamps(strikeObj, strikeCount);
        LightLamps(ballObj, ballCount);
        LightLamps(outObj, outCount);
    }

    public void BallCountDeActive() => BallCountObject.IsOn = false;

    public void QuitButtonActive() => util_alpha.Come(quitButton, BoardFadeTime);

    /// <summary>
    /// Blocks the back key together with the button.
    /// </summary>
    public void QuitButtonDeactive()
    {
        Mode.backeyAvailble = false;
        util_alpha.Leave(quitButton);
    }

    public void GameAbandonButtonSelect() => BallPlayManager.Hud.NetwokrPopup.GameAbandonPopupActive();

    /// <summary>A name that would get too small to read takes two lines, parted at its blank if it has one.</summary>
    private static void ShowTeamName(Label label, string name)
    {
        Util.SetLoadFont_Ingame2(label, name);
        (label.Text, label.Wraps) = (name.ToUpperInvariant(), false);
        // The size can be judged only once the name stands on one line, hence wrapping was turned
        // off above.
        if (label.ShownSize >= SmallestOnOneLine)
            return;
        // Parted at the first blank only: "old blue owls" becomes OLD over BLUE OWLS. A single
        // word is left whole and may wrap.
        var words = label.Text.Split(' ', 2);
        (label.Text, label.Wraps) = (string.Join('\n', words), words.Length == 1);
    }

    private static void LightLamps(Node[] lamps, int count)
    {
        // A count of 2 lights lamps 0 and 1; 0 puts all of them out.
        for (var i = 0; i < lamps.Length; i++)
            lamps[i].IsOn = i < count;
    }

    private void ShowScores(int mine, int his)
    {
        MyScoreText.ShowNumber(mine, "n0");
        OpponentScoreText.ShowNumber(his, "n0");
    }
}
