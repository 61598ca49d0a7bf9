namespace LateInnings;

/// <summary>Sets the lobby up, one thing in a step. An answer that doesn't come costs at most 100 steps.</summary>
public class LobbySceneControll : Component
{
    private const float inchToCm = 2.54f;
    private const int MostStepsToWait = 100;

    public float dragThreshlodCM = 0.5f;

    private bool bProcess;
    private int nStep;
    private int count;

    /// <summary>The last step asks for the lobby's news. Nobody does so before: what happened while he was away is told once.</summary>
    protected override void Created() => (bProcess, nStep, MainManager.Network.HomeUpdateComp) = (true, 1, false);

    protected override void Step()
    {
        if (!bProcess || (!Proceed() && ++count <= MostStepsToWait))
            return;
        nStep++;
        count = 0;
    }

    /// <summary>Does what is next; false while that waits for an answer.</summary>
    private bool Proceed()
    {
        switch (nStep)
        {
            case 1:
                // Not before: the loading screen has a tip for who comes from an event game.
                Mode.gameMode = Mode.GameMode.NormalGame;
                Mode.bIngamePlaying = MainManager.Network.isInGamePlaying = false;
                MainManager.UI.SetUICanvasCamera();
                break;
            case 2:
                MainManager.UI.KeepMessages();
                break;
            case 3:
                MainManager.UI.OpenWindow<Ui_BackgroundTexture>();
                break;
            case 4:
                MainManager.UI.OpenWindow<Ui_TopMyWealthInfo>();
                break;
            case 5:
                MainManager.UI.OpenWindow<Ui_BottomMainMenu>();
                break;
            case 6:
                MainManager.UI.OpenWindow<UI_LobbyWindow>();
                MainManager.UI.SinkLobbyFrame();
                break;
            case 7:
                MainManager.Network.REQ_GetMission();
                break;
            case 8:
                return MainManager.Network.GetMissionComp;
            case 9:
                MainManager.Network.REQ_GetInboxList();
                break;
            case 10:
                return MainManager.Network.GetInboxComp;
            case 11:
                MainManager.Login.CheckServer();
                break;
            case 12:
                return MainManager.Login.CheckServerComp;
            case 13:
                SetUpMusicAndTouches();
                break;
            default:
                MainManager.Network.REQ_HomeUpdate();
                bProcess = false;
                break;
        }
        return true;
    }

    private void SetUpMusicAndTouches()
    {
        if (GameConfig.TitleBGMStart)
            MainManager.Sound.PlayBGMSound("TitleBGM");
        Pointers.Current.DragThreshold = (int)(dragThreshlodCM * Phone.Dpi / inchToCm);
        MainManager.UI.PreloadNationalFlagTexture();
    }
}
