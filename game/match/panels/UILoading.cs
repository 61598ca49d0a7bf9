/*
 * Sets up the shared Mode flags, loads the match scene in the background and hands its own node to
 * the match. Created takes over the title bar's progress and keeps the node over the scene change.
 * FirstStep then runs Begin, which resets the flags, reads the options and picks a StartLoad
 * method by game mode. They all go through Load, which IsLoadGame keeps from running twice.
 */
namespace baseballplay;

/// <summary>Loads the match, shows how far it is, and stays in front until the first half inning begins.</summary>
public class UILoading : Component
{
    public bool bTutorial, IsLoadGame;
    public ProgressBar? loadingSlider;
    public Node? simulator, LogoEffect, textureTrans;

    /// <summary>What the title's bar has shown of the way already.</summary>
    private float begun;

    public void SetSlider(float progress)
    {
        // Progress fills only what the title's bar left open: with begun at 0.4, a progress of 0.5
        // shows as 0.7.
        if (loadingSlider != null)
            loadingSlider.Value = float.Lerp(begun, 1, progress);
    }

    public IEnumerator<Wait> StartLoad(string scene)
    {
        // Waits for the inner routine, so the record is sent after Load has ended, even if it
        // ended early without a match.
        yield return Run(Load(scene, match => match.initGame));
        MainManager.Network.REQ_BattleRecord("loading end.");
    }

    public IEnumerator<Wait> StartLoadEventGame(string scene) => Load(scene, match => match.initGameEventGame1);

    public IEnumerator<Wait> StartLoadEventGame2(string scene) => Load(scene, match => match.initGameEventGame2);

    public IEnumerator<Wait> StartLoadEventGame4(string scene)
    {
        // Takes effect at the call itself and not at the routine's first step, because this method
        // only returns Load's iterator.
        Mode.CurrentStadium = 4;
        return Load(scene, match => match.initGameEventGame4);
    }

    public IEnumerator<Wait> StartLoadPractice(string scene)
    {
        Mode.CurrentStadium = 2;
        return Load(scene, match => match.initGamePractice);
    }

    protected override void Created()
    {
        if (textureTrans != null)
            Resolution.CoverScreen(textureTrans);
        Mode.firstStart = bTutorial;
        if (MainManager.UI.GetUIWindow<UITitle>() is { } title)
            begun = title.GetDonwloadProgressBar().Value;
        // Has to come after begun is read, or the bar would start again from zero.
        SetSlider(0);
        if (bTutorial)
            (Mode.gameMode, Mode.bFriendMatch) = (Mode.GameMode.NormalGame, false);
        Node.KeepOverScenes();
        simulator?.KeepOverScenes();
    }

    protected override void FirstStep() => Run(Begin());

    /// <summary>
    /// Mode is static, so flags left over from one match would otherwise reach the next.
    /// </summary>
    private static void ClearMode()
    {
        Mode.bRecordPossible = Mode.bJUJAK = Mode.bReverseJUJAK = Mode.bKarma = Mode.bUserHabbitPattern = false;
        Mode.bUserBattingPattern = Mode.bUserPitchingPattern = Mode.bUserPatternCollect = false;
        Mode.bPvpNullBotActivate = Mode.bPvpFieldDisconnect = Mode.bCatcherModeActiveReady = Mode.bSimulationQuickPlay = false;
        Mode.bCatcherMode = false;
        Mode.MatchResultType = Mode.MatchResultTypes.Normal;
        Mode.finalInning = 9;
        Mode.maxInning = 12;
    }

    private static void ReadOptions()
    {
        Mode.bAlphbetType = GameConfig.GetRegistLanguage() is not (GameDefine.eLanguage.China_Simplified or
            GameDefine.eLanguage.China_Traditional or GameDefine.eLanguage.Japan or GameDefine.eLanguage.Korea);
        Mode.bYardPound = GameConfig.GetCountryCode().ToLowerInvariant() is "us" or "mm" or "lr";
        Mode.bSoundOn = PlayerOptions.Sounds.IsOn;
        Mode.bVibOn = PlayerOptions.Vibration.IsOn;
        Mode.bEmojiOn = PlayerOptions.Emoticons.IsOn;
        Mode.pitchGaugeType = PlayerOptions.PitchingBar.IsOn ? Mode.PitchGauge.Normal : Mode.PitchGauge.Circle;
        Mode.NoPitchGauge = PlayerOptions.CatcherMode.IsOn;
    }

    private IEnumerator<Wait> Begin()
    {
        MainManager.Network.StopProcess();
        IsLoadGame = false;
        Display.FrameRate = 60;
        Device.Host.KeepAwake(true);
        ClearMode();
        ReadOptions();
        // From here on EventGame4 counts as EventGame3, which the switch below sends to
        // StartLoadEventGame4.
        if (Mode.gameMode == Mode.GameMode.EventGame4)
            Mode.gameMode = Mode.GameMode.EventGame3;
        if (Mode.gameMode == Mode.GameMode.EventGame2)
            Mode.CurrentStadium = 2;
        yield return Wait.Seconds(0.1f);
        yield return Wait.Until(static () => SceneFade.IsOver);
        // A mode without an arm of its own is loaded as a normal match.
        Run(Mode.gameMode switch
        {
            Mode.GameMode.EventGame1 => StartLoadEventGame(SceneNames.Match),
            Mode.GameMode.EventGame2 => StartLoadEventGame2(SceneNames.Match),
            Mode.GameMode.EventGame3 => StartLoadEventGame4(SceneNames.Match),
            Mode.GameMode.Practice => StartLoadPractice(SceneNames.Match),
            _ => StartLoad(SceneNames.Match),
        });
    }

    private IEnumerator<Wait> Load(string scene, Func<BallPlayManager, Action<Node>> entry)
    {
        // The flag stays set after a load, so a further call ends here until Begin clears it.
        if (IsLoadGame)
            yield break;
        IsLoadGame = true;
        yield return Wait.For(World.Current.Scenes.LoadInBackground(scene));
        if (BallPlayManager.GetInstance is not { } match)
            yield break;
        // The match is looked up only after the scene has loaded, which is why callers pass a
        // function that picks the entry method.
        match.Node.IsOn = true;
        entry(match)(Node);
    }
}
