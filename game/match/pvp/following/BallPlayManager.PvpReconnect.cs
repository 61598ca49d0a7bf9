using static LateInnings.pvpmanager;

namespace baseballplay;

// Lost connections: who dropped asks to be let back, the other waits for him. Whatever is under way is played to its end first.
public partial class BallPlayManager
{
    private const int MostFlows = 2, MostSyncLosses = 6, SpareTime = 3, ReturnTime = 5;
    private const float RetryTime = 3, AskTime = 2;

    /// <summary>Longer than the pitch clock and all that may follow it.</summary>
    private const float LongestLull = 25;

    private float lullTime, nextTry;
    private bool hasDropped;

    private static bool IsSeated => MainManager.Photon.Relay.Room != null;

    /// <summary>He is gone, or he is back and has missed something.</summary>
    private bool IsOpponentAway =>
        !bPvpFinishGameCheck
            && (!bOppConectState || bWaitPopupCheck || bOppActiveAgain || bGameCrashFieldFlag || bGameCrashCheck);

    /// <summary>The relay has closed since, with one of the two games perhaps: nobody gets back into this match.</summary>
    private static bool IsMatchGone => MainManager.Photon.IsRoomGone;

    private bool IsAsking => bReconnectFlow && !bMyWait;

    public void pvpCheckUpdate()
    {
        if (IsEnding || (bReconnectFlow && reconnectUpdate()))
            return;
        if (!IsAtRest)
        {
            Mode.bPvpFieldDisconnect |= !bMeConectState || IsOpponentAway;
            KeepSeat();
            return;
        }

        if (NoticeDrop(Stop.Plate))
            return;
        ShowOpponentsPower();
        TakeEarlyOrders();
        WatchPitch();
    }

    /// <summary>An answer didn't come: both begin the pitch anew, until that has happened too often for one batter.</summary>
    public void disconectionCheck()
    {
        HaltPitch();
        if (disconnectCheckTime++ < MostSyncLosses)
        {
            pvpmanager.Instance.SendDisconnectionState();
            askAgain_PitchReady();
            return;
        }

        disconnectCheckTime = 0;
        pvpmanager.Instance.SendPvpInvalidInfo();
        setInvalidGame();
    }

    public void GetDisconnectStateInfo()
    {
        if (!IsAtRest || eventProcess == EventProcessType.BattingReady || bReconnectFlow)
            return;
        HaltPitch();
        askAgain_PitchReady();
    }

    /// <summary>The other side gave up waiting for a word of this one, and will ask how the match stands.</summary>
    public void gameCrashWait()
    {
        bGameCrashFieldFlag = !IsAtRest;
        bWaitPopupCheck = bOppActiveAgain = true;
    }

    public void setReconnectFlow(ReconnectFlowType type) => BeginFlow(type, Stop.Plate);

    /// <summary>Whether this is one drop too many; if so, the match has been ended or handed to a bot.</summary>
    public bool noMoreReconnect(ReconnectFlowType type)
    {
        bMyWait = type == ReconnectFlowType.WaitReconnection;

        // A line that was lost while the match loaded is nobody's fault.
        if (!hasDropped && eventProcess == EventProcessType.BattingReady && nCurPitcherPitchNum.Sum() == 0)
            return false;
        if ((bMyWait ? ++reconnectWaitTime : ++reconnectTryTime) <= MostFlows)
            return false;
        Mode.bPvpModeOrvane = false;
        GiveUpFlow();
        return true;
    }

    public void reconnectPopupSetting()
    {
        Hud.NetwokrPopup.PopupDeActive();
        Hud.NetwokrPopup.CloseOptions();
        HaltPitch();
        noStopCoroutine = false;
    }

    /// <summary>Counts down. Answers whether the flow goes on.</summary>
    public bool reconnectUpdate()
    {
        var left = bMyWait ? reconnectWaitTimer -= Clock.StepLength : reconnectConnectingTimer -= Clock.StepLength;

        // Who is cut off himself goes on trying: giving up would cost him the match.
        if (left <= 0 || (!bMyWait && IsMatchGone && Network.IsReachable))
        {
            GiveUpFlow();
            return !Mode.bPvpModeOrvane || IsEnding;
        }

        if (bMyWait)
            AwaitReturn((int)left);
        else
            AskToReturn((int)left);
        return true;
    }

    public void tryReconnect()
    {
        if (bReconnectFlow && !IsSeated)
            pvpmanager.Instance.TryReconnect();
    }

    /// <summary>Leaves the match's sounds and managers behind, one a step.</summary>
    public IEnumerator<Wait> disconnectProcess()
    {
        GroundSoundManager.Instance.StopMusic();
        foreach (var name in (string[])
            ["simulator", "Managers", "pvpmanager", "PhotonManager", "SoundManager", "GroundSoundManager", "voiceManager"])
        {
            yield return Wait.Step;
            (World.Current.Persistent.Child(name) ?? World.Current.Scene.Root.Child(name))?.Destroy();
        }

        Mode.bPauseGame = false;
    }

    /// <summary>
    /// Begins the flow that the state of both connections asks for, and answers whether the match stands still now.
    /// </summary>
    private bool NoticeDrop(Stop place)
    {
        if (!Mode.bPvpModeOrvane || IsEnding || (bMeConectState && !IsOpponentAway))
            return false;
        if (!bMeConectState)
            BeginFlow(ReconnectFlowType.TryReconnection, place);
        else if (place != Stop.Plate || !pitcher.SettlePitchOfAbsent())
            BeginFlow(ReconnectFlowType.WaitReconnection, place);
        return true;
    }

    /// <summary>A play and a change of sides can outlast the time for which the relay keeps a seat.</summary>
    private void KeepSeat()
    {
        if (bMeConectState || bMeLeftRoom || IsSeated || MainManager.Photon.isPhotonConnected)
        {
            nextTry = 1;
        }
        else if ((nextTry -= Clock.StepLength) <= 0)
        {
            nextTry = RetryTime;
            _ = Network.IsReachable;
            pvpmanager.Instance.TryReconnect();
        }
    }

    /// <summary>A lost line is told some steps late, so it is looked at for as long as the other player is waited for.</summary>
    private IEnumerator<Wait> AwaitGameReady()
    {
        const int LongestWait = 10, MostReturns = 2;
        for (var returns = 0; returns <= MostReturns; returns++)
        {
            pvpmanager.Instance.SendGameReadyInfo(Teams.GetLineupCount());
            yield return Wait.Until(() => bPvpGameReadyCheck || !IsSeated, LongestWait);
            if (IsSeated || bMeLeftRoom)
                break;
            yield return Run(RegainSeat());
            if (!IsSeated)
                break;
        }

        MainManager.Photon.TellRoomState();
    }

    /// <summary>
    /// On a slow machine the loading can stand still for so long that the line is given up. The seat is kept for a while, and who
    /// gets it again asks to be let back like anybody who has dropped.
    /// </summary>
    private IEnumerator<Wait> RegainSeat()
    {
        pvpmanager.Instance.TryReconnect();
        yield return Wait.Until(static () => IsSeated, ReturnTime);
        bMeConectState = !IsSeated;
    }

    private void BeginFlow(ReconnectFlowType type, Stop place)
    {
        stop = place == Stop.Plate ? StopAtPlate() : place;
        reconnectPopupSetting();
        if (noMoreReconnect(type))
            return;
        hasDropped = true;
        (bReconnectFlow, bReconnectSyncProcess, bReconnectionComplte, reconnectType) = (true, true, false, type);
        (Mode.bPvpFieldDisconnect, pvpSyncAskPitchReadySkipStep, reconnectTimer2) = (false, 1, 0);
        reconnectWaitTimer = Mode.reConnectTime + SpareTime;
        reconnectConnectingTimer = reconnectWaitTimer + ReturnTime;
        if (bMyWait)
        {
            SendGameLog(BaseballPlayLog.PvpPhotonOppDisconnect, "");
            ShowCountDown("Ingame.TitleWaitReconnect", "Ingame.TextWaitReconnect");
            return;
        }

        ShowCountDown("Ingame.TitleReconnect", "Ingame.TextReconnect");
        if (type != ReconnectFlowType.TryReconnection)
            return;
        SendGameLog(BaseballPlayLog.PvpPhotonMyDisconnect, "");
        (pvp_fieldCancel, reconnectTimer2) = (true, -ReturnTime);
        After(1, tryReconnect);
    }

    private void AwaitReturn(int left)
    {
        Hud.NetwokrPopup.UpdatePopupTimer(left);
        KeepSeat();
        if (!bOppActiveAgain)
            return;
        bOppActiveAgain = false;

        // Who was away himself asks again: the other may be waiting for him.
        bMyWait = reconnectType is ReconnectFlowType.WaitReconnection or ReconnectFlowType.AllowConnection;
        if (bMyWait)
            reconnectType = ReconnectFlowType.AllowConnection;
    }

    private void AskToReturn(int left)
    {
        if (MainManager.Photon.Relay.Room is { Others: not [{ IsInactive: false }] })
        {
            AwaitAbsent();
            return;
        }

        Hud.NetwokrPopup.UpdateReconnecting(left);

        // The answer is that of the last probe, and it decides in the end between a bot and a loss.
        _ = Network.IsReachable;
        reconnectTimer2 += Clock.StepLength;
        var pause = !IsSeated ? RetryTime : reconnectType switch
        {
            ReconnectFlowType.AskConnection => AskTime,
            ReconnectFlowType.CrashAskReconnection => RetryTime,
            _ => 1,
        };
        if (reconnectTimer2 <= pause)
            return;
        reconnectTimer2 = 0;
        if (!IsSeated)
        {
            tryReconnect();
            return;
        }

        reconnectType = reconnectType >= ReconnectFlowType.CrashReconnection
            ? ReconnectFlowType.CrashAskReconnection
            : ReconnectFlowType.AskConnection;
        pvpmanager.Instance.SendReconnectionInfo();
    }

    /// <summary>He sits in the room again, and now it is the other who has gone: that one is waited for until he is back.</summary>
    private void AwaitAbsent()
    {
        bMyWait = true;
        Hud.NetwokrPopup.PopupDeActive();
        ShowCountDown("Ingame.TitleWaitReconnect", "Ingame.TextWaitReconnect");
    }

    /// <summary>
    /// Nobody came back. A match that its last play has decided stays decided; among friends, one that is gone is nobody's loss.
    /// </summary>
    private void GiveUpFlow()
    {
        EndFlow();
        if (!bMyWait && !(Mode.bFriendMatch && IsMatchGone))
        {
            photonDisconnectLose(false);
        }
        else if (stop == Stop.WalkOff || (stop == Stop.HalfOver && checkEndGame()))
        {
            Mode.bPvpModeOrvane = false;
            GoOn();
        }
        else if (bMyWait)
        {
            photonDisconnectWin();
        }
        else
        {
            setInvalidGame();
        }
    }

    /// <summary>Failed attempts and late notices have set the flags again: none of them is news any more.</summary>
    private void EndFlow()
    {
        Hud.NetwokrPopup.PopupDeActive();
        CancelCalls(tryReconnect);
        (bReconnectFlow, reconnectType) = (false, ReconnectFlowType.None);
        bWaitPopupCheck = bOppActiveAgain = bGameCrashFieldFlag = bReconnectSyncProcess = Mode.bPvpFieldDisconnect = false;
        bMeConectState = bOppConectState = bGameFocusOn = true;
    }
}
