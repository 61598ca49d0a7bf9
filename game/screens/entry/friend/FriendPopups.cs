namespace LateInnings;

/// <summary>Tells what a menu of the friend match waits for, and leaves that menu usable.</summary>
public class Ui_FriendMatchingWaitPopup : UIPopup
{
    public Node hostText = null!, guestText = null!;

    private Action? callback;

    public void Show(Action cancel, bool isHost) => (callback, hostText.IsOn, guestText.IsOn) = (cancel, isHost, !isHost);

    public void OnClickButton() => CloseUI();

    public override void CloseUI() => Ui_FriendMatchingGame.AskToCancel(CloseLater);

    private void CloseLater()
    {
        if (Node.IsActive)
            Run(CloseEx());
    }

    private IEnumerator<Wait> CloseEx()
    {
        yield return Wait.EndOfStep;
        callback?.Invoke();
    }
}

/// <summary>Asks the host whether he lets this guest in.</summary>
public class Ui_FriendMatchingJoinPopup : UIPopup
{
    public Label text = null!, guestName = null!;

    private Action<bool>? callback;

    public void Play(string nickname, Action<bool> answered)
    {
        text.Text = string.Format(MainManager.Localization.GetUILocalizedValue("PopupBody.Request01"), nickname);
        (guestName.Text, callback) = (nickname, answered);
    }

    public void Answer(bool isWelcome)
    {
        base.CloseUI();
        callback?.Invoke(isWelcome);
    }

    /// <summary>The guest waits for a word, so going back is a no.</summary>
    public override void CloseUI() => Answer(false);
}

/// <summary>Covers the time in which a friend match is set up, and offers a way out now and then.</summary>
public class Ui_FriendMatchingGamePopup : UIPopup
{
    public const float DelayTime = 10;

    private const int MostDots = 3;

    public Label waitingText = null!;
    public Node popup = null!;

    private double callbackTime;
    private int waitingTime;
    private Action? callback;

    public void Play(Action giveUp)
    {
        callback = giveUp;
        OnClickNo();
    }

    public void ShowPopup() => (callbackTime, popup.IsOn) = (0, true);

    public void OnClickNo() => (callbackTime, popup.IsOn) = (Clock.Real + DelayTime, false);

    public void OnClickYes()
    {
        popup.IsOn = false;
        callback?.Invoke();
    }

    /// <summary>The back key brings the question, and takes it away again.</summary>
    public override void CloseUI()
    {
        if (popup.IsOn)
            OnClickNo();
        else
            ShowPopup();
    }

    public override void Update()
    {
        base.Update();
        if ((int)(Clock.Real % MostDots) + 1 is var dots && dots != waitingTime)
            ShowDots(waitingTime = dots);
        if (callbackTime > 0 && Clock.Real > callbackTime)
            ShowPopup();
    }

    /// <summary>The line is centred. With the other dots unseen behind these it stands still.</summary>
    private void ShowDots(int dots) => waitingText.Text =
        $"{MainManager.Localization.GetUILocalizedValue("NetworkPU.OpponentTxt")}{new string('.', dots)}"
        + $"<color=#00000000>{new string('.', MostDots - dots)}</color>";
}
