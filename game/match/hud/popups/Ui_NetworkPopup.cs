/*
 * Tells the player about connection trouble and leads to the question whether to give up the
 * match. Notices and that question share one message popup, held in message. OpenMessage hangs
 * MessageGone on it as close event, and that same delegate later proves that the popup still
 * belongs to this panel. MessageGone puts all state of the message back, whoever closed it. While
 * bPopupActive is set, neither the options nor the question can be opened.
 */
namespace LateInnings;

/// <summary>News of both connections, and the way to giving up. A notice has priority over everything else.</summary>
public class Ui_NetworkPopup : Component
{
    private const float DotTime = 0.2f;
    private const int MostDots = 3;

    /// <summary>Shown while the match waits for the other side.</summary>
    public Label text = null!;
    /// <summary>The picture and the line that a notice gets while it counts down.</summary>
    public Layout countdown = null!;

    private Ui_InGameOptionPopup? options;
    private Node? waiting;
    private Label? timerObj;
    private int phase;
    private float time1;
    /// <summary>The game's one message, while it shows a notice or the question of this panel.</summary>
    private Ui_MessagePopup? message;

    public bool bNetworkActive => text.Node.IsOn;

    /// <summary>A notice is open.</summary>
    public bool bPopupActive { get; private set; }

    /// <summary>
    /// The dots go on from the phase where they stopped; the text is written at once rather than at
    /// the next step.
    /// </summary>
    public void SetNetwork(bool bActive)
    {
        text.Node.IsOn = bActive;
        if (bActive)
            ShowDots();
    }

    public void PopupActive(string title, string message) => OpenNotice(title, message);

    /// <summary>
    /// If no notice could be opened, timerObj is left alone and no countdown is built.
    /// </summary>
    public void PopupTimerActive(string title, string message)
    {
        if (OpenNotice(title, message) is not { } popup)
            return;
        waiting = countdown.Create(popup.PopupDesc.Node.Parent);
        timerObj = waiting.Find<Label>();
    }

    /// <summary>
    /// Shows at most Mode.reConnectTime, even for a higher count, and does nothing while no timed
    /// notice is open.
    /// </summary>
    public void UpdatePopupTimer(int timerCount) =>
        timerObj?.Text = $"{TextOf("Ingame.TimeLeft")} : {Math.Min(timerCount, Mode.reConnectTime)}";

    /// <summary>
    /// The dots follow the remainder: 5 gives one, 4 gives two, 3 gives three.
    /// </summary>
    public void UpdateReconnecting(int timerCount) =>
        timerObj?.Text = TextOf("NetworkPU.Reconnecting") + (timerCount % 3) switch { 0 => "...", 1 => "..", _ => "." };

    /// <summary>
    /// Without a notice this returns early, so an open question to give up stays.
    /// </summary>
    public void PopupDeActive()
    {
        if (!bPopupActive)
            return;
        CloseMessage();
        CloseOptions();
    }

    /// <summary>
    /// Unlike PopupDeActive, this closes the question to give up too, and takes the waiting text
    /// away.
    /// </summary>
    public void NetworkForceDeActive()
    {
        CloseMessage();
        SetNetwork(false);
    }

    /// <summary>Shows "reconnecting" for four seconds, in place of any other notice.</summary>
    public void Field_NetworkPopup(int timerLeft)
    {
        MessageGone();
        PopupTimerActive(TextOf("Ingame.TitleReconnect"), TextOf("Ingame.TextReconnect"));
        Run(CountDown(Math.Max(timerLeft, 3)));
    }

    public void GameAbandonPopupActive()
    {
        if (bPopupActive)
            return;
        options = MainManager.Popup.OpenPopup<Ui_InGameOptionPopup>();
        options?.Initialize(AskToGiveUp);
    }

    /// <summary>Takes the options away, and with them the question whether to give up.</summary>
    public void CloseOptions()
    {
        // A notice outlives the options; only the question goes with them.
        if (!bPopupActive)
            CloseMessage();
        if (options != null && options.Node.IsOn)
            options.CloseUI();
    }

    protected override void Step()
    {
        // Somebody else has taken the message over, or cleared it away.
        if (message is not null && (message.IsDestroyed || !message.Node.IsOn || message.closeCallback != MessageGone))
            MessageGone();
        if (options != null && options.Node.IsOn && BallPlayManager.GetInstance is { IsDecided: true })
            CloseOptions();
        // Phase runs 0, 1, 2, 3 and back to 0, one step each time more than 0.2 seconds have
        // gathered.
        if (!bNetworkActive || (time1 += Clock.Step) <= DotTime)
            return;
        (time1, phase) = (0, (phase + 1) % (MostDots + 1));
        ShowDots();
    }

    protected override void Destroyed()
    {
        CloseMessage();
        CloseOptions();
    }

    private static string TextOf(string key) => Util.GetStringKey_Ingame(key, null, false);

    private void ShowDots() => text.Text = Util.GetStringKey_Ingame("Ingame.Network", text, false) + new string('.', phase);

    /// <summary>
    /// State of the former message is cleared first, so callers must set their own flags after this
    /// call.
    /// </summary>
    private Ui_MessagePopup? OpenMessage()
    {
        MessageGone();
        message = MainManager.Popup.OpenPopup<Ui_MessagePopup>();
        message?.SetCloseEvent(MessageGone);
        return message;
    }

    private void CloseMessage()
    {
        // A popup that has since got another close event belongs to somebody else and is left
        // open; only the state here is dropped.
        if (message != null && message.closeCallback == MessageGone)
            message.CloseUI();
        MessageGone();
    }

    /// <summary>
    /// May run twice for one message, from the close event and from CloseMessage; the null check
    /// makes the second run harmless.
    /// </summary>
    private void MessageGone()
    {
        if (message is null)
            return;
        waiting?.Destroy();
        (message, waiting, timerObj, bPopupActive) = (null, null, null, false);
        Mode.backeyState &= ~BallPlayManager.QUIT_POPUP;
    }

    private Ui_MessagePopup? OpenNotice(string title, string body)
    {
        if (bPopupActive || OpenMessage() is not { } popup)
            return null;
        popup.SetMeesagePopupNoExitButton(title, body, null);
        // Set only now, because OpenMessage may replace a question and reset the flag on the way.
        bPopupActive = true;
        return popup;
    }

    private IEnumerator<Wait> CountDown(int from)
    {
        // Four rounds of one second: from 3 it counts 3, 2, 1, 0. The caller passes at least 3, so
        // the count stays out of the negative.
        for (var count = from; count >= from - 3; count--)
        {
            UpdateReconnecting(count);
            yield return Wait.Seconds(1);
        }

        PopupDeActive();
    }

    private void AskToGiveUp()
    {
        if (bPopupActive)
            return;
        if (OpenMessage() is not { } popup)
        {
            CloseOptions();
            return;
        }

        // While this flag is set, the back key closes the question instead of the options. It
        // follows OpenMessage, which may clear it.
        Mode.backeyState |= BallPlayManager.QUIT_POPUP;
        var body = Mode.bFriendMatch ? "PopupBody.FriendlyGiveUp"
            : Mode.bSurvival ? "PopupBody.UltimateGiveUp"
            : "PopupBody.GiveUp";
        popup.SetMessagePopup(TextOf("PopupTitle.GiveUp"), TextOf(body),
        [
            new("ButtonTxt.No", Ui_MessagePopup.ButtonSelection.Red, CloseMessage),
            new("ButtonTxt.Yes", Ui_MessagePopup.ButtonSelection.Blue, GiveUp),
        ]);
    }

    private void GiveUp()
    {
        // Closes the question along with the options before the match is abandoned.
        CloseOptions();
        BallPlayManager.GetInstance!.AbandonGame();
    }
}
