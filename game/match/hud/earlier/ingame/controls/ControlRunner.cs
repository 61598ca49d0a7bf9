/*
 * Shows a button per base with its runner and turns a press into a steal while the player bats, or
 * a pickoff while he pitches. Init stores the manager, UpdateState redraws the occupied bases, and
 * SetActive shows the panel or fades it out. The three push methods meet in Push, which checks the
 * state of play, marks the bases and passes the order to Runners.
 */
namespace baseballplay;

/// <summary>The three bases: a runner's sends him stealing, or has the pitcher throw there.</summary>
public class ControlRunner : EarlierPart
{
    public Node _active = null!, intWalkButton = null!;
    public Node[] baseObj = [];
    public bool bPressAvail, bUpdateNeed, bActiveAvailble = true;

    private string Order => manager.bMyTurn ? "steal" : "pickoff";

    public Node OnBase(int onBase) => baseObj[onBase].Child("onbase")!;

    public void Init(BallPlayManager _manager)
    {
        (bUpdateNeed, manager, intWalkButton.IsOn) = (true, _manager, false);
        for (var onBase = 0; onBase < baseObj.Length; onBase++)
            Mark(OnBase(onBase), false);
    }

    public void UpdateState()
    {
        // While bUpdateNeed is false the icons stay as they are; otherwise setRunner takes the
        // mark of an order off each occupied base.
        for (var onBase = 0; bUpdateNeed && onBase < baseObj.Length; onBase++)
        {
            if ((OnBase(onBase).IsOn = Runners.bOnBase[onBase]) && Runners.getRunner(onBase) is { } runner)
                setRunner(OnBase(onBase), runner);
        }
    }

    public void setRunner(Node runnerObj, Runner runner)
    {
        Mark(runnerObj, false);
        runnerObj.Child("skillIcon")!.IsOn = false;
        var (overall, speed) = (runnerObj.Child("overall")!.Get<Label>()!, runner.pRunner.getSpeed());
        // A speed of 850 reads 85 and takes the second colour, for 800 to 999.
        overall.ShowNumber(speed / 10);
        overall.Color = speed switch
        {
            >= 1000 => new Color(0.74f, 0.15f, 0.89f),
            >= 800 => new Color(0.96f, 0.16f, 0.16f),
            >= 600 => new Color(0.16f, 0.58f, 1),
            _ => new Color(0.38f, 0.45f, 0.84f),
        };
    }

    public void SetActive(bool bActive, bool fade)
    {
        // A fade still running would switch off a panel that has just been shown.
        StopRoutines();
        // Goes off at once when the panel is barred, the bases are empty, or neither showing nor
        // fading is asked for.
        if (!bActiveAvailble || !Runners.bOnBase.Take(baseObj.Length).Contains(true) || !(bActive || fade))
        {
            _active.IsOn = false;
        }
        else if (bActive)
        {
            bPressAvail = _active.IsOn = true;
            SetAlpha(Node, 1);
        }
        else
        {
            Run(FadeAway());
        }
    }

    public void setState(Node runnerObj) => Mark(runnerObj, true);

    public void pushFirstBase() => Push(0);

    public void pushSecondBase() => Push(1);

    public void pushThirdBase() => Push(2);

    public void setBaseSteal(int target) => Runners.myControlSteal(target);

    public void setPickoff(int target) => Runners.setPickOffToTarget(target);

    private void Mark(Node runnerObj, bool isOrdered)
    {
        runnerObj.Get<NamedPicture>()!.spriteName = isOrdered ? "runnercon_steal" : "runnercon_onbase";
        runnerObj.Child("light")!.IsOn = isOrdered;
        runnerObj.Child("steal")!.Get<NamedPicture>()!.spriteName = $"{Order}_{(isOrdered ? 2 : 1)}";
    }

    /// <summary>A stealing runner pushes those right ahead of him.</summary>
    private void Push(int onBase)
    {
        if (!bPressAvail)
            return;
        bUpdateNeed = true;
        if (manager.bMyTurn && manager.playState == PlayState.PLAY_BATTING_VIEW)
        {
            // The pressed base is marked in any case, then the occupied bases up to the first gap:
            // with runners on first and second a press on first marks both, with first and third
            // only first.
            for (var ahead = onBase; ahead == onBase || (ahead < baseObj.Length && Runners.bOnBase[ahead]); ahead++)
                setState(OnBase(ahead));
            setBaseSteal(onBase);
        }
        else if (!manager.bMyTurn && manager.playState == PlayState.PLAY_BATTING_VIEW_READY && !Mode.bPvpModeOrvane)
        {
            setState(OnBase(onBase));
            setPickoff(onBase);
        }
    }

    private IEnumerator<Wait> FadeAway()
    {
        // The buttons can still be seen during the fade but no longer take a press.
        bPressAvail = false;
        yield return Run(Dim(Node, 0.015f));
        _active.IsOn = false;
    }
}
