namespace LateInnings;

/// <summary>The runners on a small diamond, with buttons that send them on or back.</summary>
public class Ui_Field_Minimap : HudPart
{
    private const float BatterDelay = 3;

    /// <summary>First, second, third, home.</summary>
    public Node[] basePos = [];

    /// <summary>For first, second and third.</summary>
    public Node[] baseButton = [], baseButton_back = [];
    public Node runners = null!;

    private readonly Action?[] callbacks = new Action?[3];
    private Node? hitterRunnerObj;

    public void init()
    {
        for (var onBase = 0; onBase < callbacks.Length; onBase++)
            Withdraw(onBase);
    }

    /// <summary>The batter's marker comes when he has had the time to hit.</summary>
    public void makeMinimapRunner(BallPlayManager manager, Runner runner, int team, bool bHitterRunner)
    {
        var marker = hitterRunnerObj = Make("minimap_runner_p", runners);
        marker.Get<Minimap_Runner_P>()!.set(manager, runner, team);
        if (!bHitterRunner)
            return;
        marker.IsOn = false;
        After(BatterDelay, () => runnerActive(marker));
    }

    public void DestroyHitterRunner() => hitterRunnerObj?.Destroy();

    public void DestroyAllMinimapRunner() => runners.DestroyChildren();

    public void minimapRunnerSkillEffect(Runner focusRunner, SkillIndex skill)
    {
        foreach (var marker in runners.FindAll<Minimap_Runner_P>())
        {
            if (marker.runner == focusRunner)
                marker.SetEffect(skill);
        }
    }

    public Node SetFirstOn(Action callback, bool bBack) => Offer(0, callback, bBack);

    public Node SetSecondOn(Action callback, bool bBack) => Offer(1, callback, bBack);

    public Node SetThirdOn(Action callback, bool bBack) => Offer(2, callback, bBack);

    /// <summary>Shows one of a base's two buttons, and gives it.</summary>
    public Node Offer(int onBase, Action callback, bool bBack)
    {
        (callbacks[onBase], baseButton[onBase].IsOn, baseButton_back[onBase].IsOn) = (callback, !bBack, bBack);
        return (bBack ? baseButton_back : baseButton)[onBase];
    }

    public void pushFirstButton() => Push(0);

    public void pushSecondButton() => Push(1);

    public void pushThirdButton() => Push(2);

    public bool ControlButtonOn() =>
        Array.Exists(baseButton, static button => button.IsOn) || Array.Exists(baseButton_back, static button => button.IsOn);

    private static void runnerActive(Node marker)
    {
        if (marker != null)
            marker.IsOn = true;
    }

    /// <summary>The order may make a new offer at this very base.</summary>
    private void Push(int onBase)
    {
        if (callbacks[onBase] is not { } order)
            return;
        Withdraw(onBase);
        Play(soundmanager.SoundID.ClickSound);
        order();
    }

    private void Withdraw(int onBase) =>
        (callbacks[onBase], baseButton[onBase].IsOn, baseButton_back[onBase].IsOn) = (null, false, false);
}
