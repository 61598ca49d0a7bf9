namespace mainui;

/// <summary>The pages of a change of bats. All its openings share one budget of time, and it closes when that is spent.</summary>
public class bat_popup : MainPart
{
    private const float Budget = 10.2f;

    public Label titleLabel = null!, timeLabel = null!;
    public Node basic = null!, normal = null!, select = null!;
    public Node[] myTurn = [];
    public float timeRemain;
    public bool bActive;

    private Action? backProcess;

    /// <summary>False when the player has no time left for it.</summary>
    public bool init(int batIndex, Action? callback)
    {
        if (manager.bMyTurn && timeRemain <= 0)
            return false;
        (backProcess, select.IsOn, basic.IsOn, normal.IsOn) = (callback, false, batIndex == 0, batIndex != 0);
        titleLabel.Text = batIndex == 0 ? "BASIC BAT" : $"BASIC NO.{batIndex}";
        Array.ForEach(myTurn, part => part.IsOn = manager.bMyTurn);
        if (!manager.bMyTurn)
            timeLabel.Text = "[353535]JUST WAIT...";
        return bActive = true;
    }

    public void quit()
    {
        (var back, backProcess) = (backProcess, null);
        back?.Invoke();
        if (Mode.bPvpModeOrvane && manager.bMyTurn)
            pvpmanager.Instance.SendBatUIClose();
        Node.IsOn = bActive = false;
    }

    public void setTimeReset() => timeRemain = Budget;

    public void swap() => (normal.IsOn, basic.IsOn, select.IsOn) = (false, false, true);

    /// <summary>Does nothing: a choice changes no bat here.</summary>
    public void selectBat() { }

    protected override void Step()
    {
        if (!bActive || !manager.bMyTurn)
            return;
        timeRemain -= Clock.Step;
        timeLabel.Text = $"[353535]TIME REMAINING : [ff0000]{(int)MathF.Max(0, timeRemain)}S";
        if (timeRemain <= 0)
            quit();
    }
}

/// <summary>One bat of that popup.</summary>
public class bat_card : Component
{
    public Node selected = null!;
    public int curIndex, curNum;

    private Action? selectCallBack;

    public void init(int index, Action? callback) => (selected.IsOn, selectCallBack) = (index == curIndex, callback);

    public void selectCard() => selectCallBack?.Invoke();
}
