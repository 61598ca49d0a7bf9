/*
 * Prepares a match behind the loading screen. initGame clears the state of the match before and
 * starts loadObject, which sets up the plate, then the field, then the HUD, and starts the
 * opening; the control guide branches off to its own opening before that. Progress goes to the
 * loading screen found through loadObj, and FillBar keeps the bar moving until bLoadingComplete
 * turns true. The screen is removed by destroyLoadingObj with a fade or by destroyLoadingObj2 at
 * once.
 */
using System.Numerics;

namespace baseballplay;

// Everything before the first inning, while the loading screen covers it.
public partial class BallPlayManager
{
    /// <summary>The loading screen still hides the match.</summary>
    public bool IsCovered => LoadingScreen != null;

    /// <summary>
    /// Null once the screen is destroyed; progress calls that come later then do nothing.
    /// </summary>
    private UILoading? LoadingScreen => loadObj is { IsDestroyed: false } ? loadObj.Get<UILoading>() : null;

    public void initGame(Node loadObj)
    {
        Mode.bPvpNullBotActivate = bFoceceGameOver = bGameCrashFieldFlag = false;
        // The connection flags are static and outlive a match, so they need resetting here even if
        // the manager was renewed.
        pvpmanager.bOppConectState = true;

        // A line that is gone already is dialled again while the rest loads: the seat isn't kept for long.
        pvpmanager.bMeConectState = !Mode.bPvpModeOrvane || IsSeated;
        pvpmanager.bMeLeftRoom = pvpmanager.bOppAbandonState = pvpmanager.bOppActiveAgain = pvpmanager.bGameCrashCheck = false;
        bReconnectFlow = bReconnectSyncProcess = bFirstConnectCheck = false;
        pvpReconnectCompleteType = disconnectCheckTime = 0;
        bPvpGameStarted = bPvpDisconnectionAsked = bPvpDisconnectionBattingviewSync = bPvpGameReadyCheck = bUpdate = false;
        bGameFocusOn = true;
        totalOffTime = 0;
        offTime = Clock.Real;
        // Must be stored before loadObject runs, which reports its progress through it.
        this.loadObj = loadObj;
        Run(loadObject());
    }

    public IEnumerator<Wait> loadObject()
    {
        // SetIngameValue turns the first flag on again when there are curves; the second ends
        // FillBar.
        Mode.IngameValueTable = bLoadingComplete = false;
        if (Mode.bFriendMatch)
            initFriendGameSetting();
        else
            initGameSetting();
        // Each yield waits for the whole routine, so the plate is complete before LoadField scales
        // the batting view and hangs the pitch systems under it.
        yield return Run(LoadPlate());
        yield return Run(LoadField());
        Hud.Control.initUI();
        MainManager.Popup.ClosePopup<Ui_NetworkLoadingPopup>();
        // Cleared a second time, so time away during loading isn't counted against the match.
        totalOffTime = 0;
        // The guide fills the bar itself and leaves before the server's curves are taken, so its
        // players keep their own.
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
        {
            setLoadingGuage(LoadingScreen, 1);
            yield return Wait.Step;
            Tuto_gameOpening();
            yield break;
        }

        SetIngameValue(pvpmanager.Instance.GetInGameBalanceData());
        if (Mode.tutoMode == Mode.Tutorial.GuideMatch)
            yield return Wait.Seconds(2);
        // Started ahead of FillBar, which would otherwise hold it back while waiting for
        // bLoadingComplete.
        Event_gameOpening();
        yield return Run(FillBar());
    }

    public void setLoadingGuage(UILoading? loading, float progress) => loading?.SetSlider(progress);

    public void destroyLoadingObj()
    {
        if (LoadingScreen is { } screen)
            Run(FadeLoadingScreen(screen));
    }

    /// <summary>
    /// Says whether there was a screen to remove, so a second call returns false and starts no
    /// further scene fade.
    /// </summary>
    public bool destroyLoadingObj2()
    {
        if (LoadingScreen == null)
            return false;
        SceneFade.Begin();
        Hud.CameraOn();
        // Can't be null here, as LoadingScreen was found through it just above.
        loadObj!.Destroy();
        return true;
    }

    /// <summary>Takes the curves that the server sent; without any everybody keeps his own.</summary>
    public void SetIngameValue(StatusValueData? value)
    {
        if (value == null)
            return;
        Mode.IngameValueTable = true;
        pitcher.statusValueAutoPitching = value.statusValueAutoPitching;
        pitcher.statusValueControl = value.statusValueControl;
        batter.statusValueContact = value.statusValueContact;
        batter.statusValueMaxPower = value.statusValueMaxPower;
        batter.statusValuePower = value.statusValuePower;
        batter.statusValueVision = value.statusValueVision;
        // The one curve that comes from Util and not from the value passed in; if none is loaded
        // it is empty, not null.
        batter.statusValueLaunchAngle = Util.LoadLaunchAngle() ?? [];
        field.statusValueFielding = value.statusValueFielding;
        field.statusValueNoErrorSystem = value.statusValueNoErrorSystem;
        field.statusValueRunning = value.statusValueRunning;
        field.statusValueThrowing = value.statusValueThrowing;
    }

    /// <summary>Practice has no crowd: the boards stay dark and the stands silent.</summary>
    public void NoCrowdOption()
    {
        ClearBoards();
        GroundSoundManager.Instance.StopMusic();
    }

    public void backColorSetting()
    {
        if (Resolution.ScreenRate < 0.449f)
            CameraManager.SetCameraBackColor(0, 0, 0);
    }

    /// <summary>Who plays for himself has no innings to show, and the same name in every line of both line-ups.</summary>
    private void ClearBoards()
    {
        // Either board may be missing and is then skipped.
        foreach (var board in (CenterBoard?[])[battingview.centerView.centerBoard, Park.board])
            board?.Node.IsOn = false;
    }

    private void NameGameOnBoards()
    {
        var game = MainManager.Database.LoadEventGameStandardData((int)Mode.gameMode);
        // A mode without a row in the table gets an empty name.
        var name = game == null ? "" : MainManager.Localization.GetUILocalizedValue(game.EventgameNameid);
        foreach (var board in (CenterBoard?[])[battingview.centerView.centerBoard, Park.board])
            board?.ShowGame(name);
    }

    private IEnumerator<Wait> LoadPlate()
    {
        batter.initInstance(this);
        setLoadingGuage(LoadingScreen, 0.6f);
        yield return Wait.Step;
        pitcher.initInstance(this);
        setLoadingGuage(LoadingScreen, 0.65f);
        yield return battingview.Run(battingview.loadCenter());
        setLoadingGuage(LoadingScreen, 0.7f);
        yield return battingview.Run(battingview.loadLeft());
        yield return Wait.Step;
        yield return battingview.Run(battingview.loadRight());
        yield return Wait.Step;
        // Follows the centre, left and right views, so all three are loaded when the batting view
        // is set up.
        battingview.initInstance(this);
        setLoadingGuage(LoadingScreen, 0.75f);
        yield return Wait.Step;
        battingview.zoneUI.initInstance(this);
        setLoadingGuage(LoadingScreen, 0.8f);
        yield return Wait.Step;
    }

    private IEnumerator<Wait> LoadField()
    {
        field.initInstance(this);
        yield return Wait.Step;
        field.ball.initInstance(this);
        yield return Wait.Step;
        // Takes the field rather than this manager, and so comes after the field's own set-up.
        field.run.initInstance(field);
        if (Mode.gameMode == Mode.GameMode.NormalGame)
            Park.InitParkFactor();
        else
            Park.InitParkFactor_EventGame();
        yield return Wait.Step;
        battingview.Node.LocalScale = Vector3.One;
        foreach (var system in (PitchSystem[])[pitch, pitchPv])
        {
            // Keeps the local place, so the systems move along with the batting view instead of
            // staying where they were in the world; the scale is then set to one.
            system.Node.SetParent(battingview.Node, KeepPlace.Local);
            system.Node.LocalScale = Vector3.One;
        }
    }

    /// <summary>The bar creeps on while the first half inning gets ready, but never looks full before it is.</summary>
    private IEnumerator<Wait> FillBar()
    {
        // Every half second adds 0.05: the bar shows 0.85, 0.90, 0.95 and from then on 0.97,
        // however long the rest takes.
        for (var progress = 0.85f; !bLoadingComplete; progress += 0.05f)
        {
            yield return Wait.Seconds(0.5f);
            // Loading may have finished during the wait, and the bar is then left alone.
            if (!bLoadingComplete)
                setLoadingGuage(LoadingScreen, progress < 0.99f ? progress : 0.97f);
        }
    }

    private IEnumerator<Wait> FadeLoadingScreen(UILoading screen)
    {
        yield return Wait.Seconds(0.2f);
        TweenUtil.setTweenAlpha(screen.Node, 0.3f, 0, 0);
        if (screen.LogoEffect != null)
            screen.LogoEffect.IsOn = false;
        // Outlasts the fade of 0.3 seconds, so the screen is invisible before it is destroyed.
        // Until then IsCovered stays true, about 0.6 seconds from the start of this routine.
        yield return Wait.Seconds(0.4f);
        Hud.CameraOn();
        screen.Node.Destroy();
    }
}
