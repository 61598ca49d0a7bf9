namespace baseballplay;

/// <summary>The calls of a play, and the banner of a home run.</summary>
public class UIFieldCall : EarlierPart
{
    public Node _active = null!;
    public NamedPicture callSpr = null!;
    public NamedPicture[] doublePlay = [];
    public Figure homeRunAnim = null!;

    private static float Speed => Mode.bSimulationQuickPlay ? 1.5f : 1;

    public void SetActive(bool bActive) => _active.IsOn = bActive;

    /// <param name="callStr">"out", "safe" or "foul".</param>
    /// <param name="doublePlayCount">Outs of this play; above 99 for a fine play.</param>
    public void Call(string callStr, int doublePlayCount)
    {
        var feat = doublePlayCount switch { > 99 => "fineplay", 2 => "doubleplay", _ => "tripleplay" };
        foreach (var badge in doublePlay)
        {
            if (badge.Node.IsOn = doublePlayCount > 1)
                badge.ShowAtOwnSize("callsign_" + feat);
        }

        callSpr.ShowAtOwnSize("callsign_" + callStr);
        SetActive(true);
        Replay("battingCallAnim", Speed);
        Run(HideAfter(_active, 2));
    }

    public void HomeRun(int num)
    {
        homeRunAnim.Perform(num > 3 ? "homerun_ui_02" : "homerun_ui_01");
        homeRunAnim.State.Speed = Speed;
        Run(HideAfter(homeRunAnim.Node, 3 / Speed));
    }

    private static IEnumerator<Wait> HideAfter(Node shown, float seconds)
    {
        yield return Wait.Seconds(seconds);
        shown.IsOn = false;
    }
}
