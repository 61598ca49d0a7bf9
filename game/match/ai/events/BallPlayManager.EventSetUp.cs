/*
 * Builds up an event game or the practice. EnterEventGame runs LoadEventGame, which sets modes and
 * rules, fills the lineup, loads plate and field, adds the panels and then starts OpenEventGame.
 * That leads to StartEventGame, which places the pitcher and hands over to ReturnToEventPlate,
 * where the pitches begin. The order matters, because the lineup reads eventStartGame and the
 * panels read event_addPitch, both set by TakeEventRules.
 */
namespace baseballplay;

// An event game or the practice, from the loading screen to the first batter.
public partial class BallPlayManager
{
    /// <summary>
    /// Pitches in a game without the additional one.
    /// </summary>
    private const int EventPitches = 10;

    /// <summary>Clears what the last match left of its kind.</summary>
    public void eventGameStateInit()
    {
        Mode.bPvpModeOrvane = Mode.bNightGame = Mode.bSunsetGame = false;
        Mode.bSurvival = Mode.bReverseJUJAK = Mode.bFriendMatch = false;
        tutorialStateInit();
        // With None, getGaraNetworkDelay answers 0, so no faltering connection is played in these
        // games.
        botFakeNetworkType = BotFakeNetwork.None;
        botGiveupType = BotGiveUp.None;
    }

    public void tutorialStateInit()
    {
        (Mode.tutoMode, Mode.instantTutoMode) = (Mode.Tutorial.None, Mode.InstanceTutorial.None);
        Mode.guideBatting = Mode.textGuide = Mode.powerGuide = Mode.tutoNoMissPitch = Mode.tutoMatch = false;
    }

    /// <summary>Both sides bear the player's name and wear his uniform.</summary>
    public void setTeamInfo_EventGame1()
    {
        var player = MainManager.MyInfo;
        // Indexes count from 1, so an unset 0 becomes the first colour.
        var first = Math.Clamp(player.GetUserUniformColor1Index(), 1, TeamColorData.Colors);
        var second = Math.Clamp(player.GetUserUniformColor2Index(), 1, TeamColorData.Colors);
        // Both names point to one object, so a change made through either shows on both sides.
        myUserInfo = oppUserInfo = new BattleUserDto { nickname = player.GetUserNickName() };
        myUniform = oppUniform = player.GetUserUniformIndex();
        (myColor1, myColor1_dash, myColor2, myColor2_dash) = Dress(myUniform, first, second);
        (oppColor1, oppColor1_dash, oppColor2, oppColor2_dash) = (myColor1, myColor1_dash, myColor2, myColor2_dash);
        myLogoIndex = oppLogoIndex = Math.Clamp(player.GetUserUniformLogoIndex(), 1, UserProfileBaseDto.TeamLogos);
    }

    public IEnumerator<Wait> initEventGameLineup()
    {
        Mode.cameraView = CameraView.BatterLow;
        bPitcherChangeException = true;
        yield return Wait.Step;
        pvpStartInning = 1;
        // Both players must be present; if either is missing, the practice teams are used.
        if (eventStartGame is { Batter: { } hitter, Pitcher: { } thrower })
            Teams.Initialized_EventGame(hitter, thrower);
        else
            Teams.Initialized_Practice();
        syncLineupCount(0);
        yield return Wait.Step;
        // Pickoffs are counted from zero for the new game.
        myPickoffNum = currentPickoffNum = 0;
    }

    public void initPitcher_EventGame1()
    {
        // Takes the pitcher from Teams, so the lineup must be filled first.
        pitcher.initPitcher(Teams.GetPitcher(), defenseIndex, true);
        battingview.lastView = CameraView.None;
        battingview.settingView(CameraView.BatterLow, false);
    }

    private void EnterEventGame(EventGameKind kind, Node loadObj)
    {
        // Updates stay off while loading and are turned on by the first throw.
        Mode.IngameValueTable = bUpdate = false;
        this.loadObj = loadObj;
        Run(LoadEventGame(kind));
    }

    private IEnumerator<Wait> LoadEventGame(EventGameKind kind)
    {
        // Has to come first: it decides which side bats and fetches the players that the lineup
        // needs.
        SetEventGame(kind);
        yield return Run(initEventGameLineup());
        yield return Run(LoadPlate());
        yield return Run(LoadField());
        setLoadingGuage(LoadingScreen, 1);
        Hud.Control.initUI();
        yield return Wait.Step;
        // The panels are added after initUI has set up the controls they belong to.
        AddEventPanels(kind);
        // Not waited for, so the loading popup closes while the opening is already running.
        Run(OpenEventGame(kind));
        MainManager.Popup.ClosePopup<Ui_NetworkLoadingPopup>();
    }

    /// <summary>
    /// Turns a kind into modes, bot settings, teams and sides. bMyTurn and bMyHome are opposites
    /// here: a batting player is the visitor and a pitching one is at home.
    /// </summary>
    private void SetEventGame(EventGameKind kind)
    {
        (Mode.bIngamePlaying, Mode.CurrentStadium) = (true, kind.Stadium);
        Mode.bRecordPossible = Mode.bUserBotOn = Mode.bCatcherMode = false;
        eventGameStateInit();
        SetPlainBalance();
        Hud.TutorialSetting();
        (botLevel, botPitchType, botPitchSpeedType) = (0, BotPitch.Normal, BotPitchSpeed.Random);
        (botBallThrowType, botRunnerType) = (BallThrow.Ball_10, BotRunner.Never);
        (botBattingType, botBattingApproch) = (BotBattingType.ContactType, BotBattingAproch.FirstBallHitter);
        setTeamInfo_EventGame1();
        batInit();
        pitcherBallInit();
        (bMyTurn, bMyHome, bCurrentChanceModeState) = (kind.Bats, !kind.Bats, false);
        practicePitchType = Mode.practicePitchType;
        // Practice has no score, so it leaves the pitch count, score and rules untouched.
        if (kind.HasScore)
            TakeEventRules(kind);
    }

    private void TakeEventRules(EventGameKind kind)
    {
        eventGame1_pitchNum = evengGame1_Score = event_combo_num = 0;
        eventStartGame = pvpmanager.Instance.GetEventGameData();
        var text = eventStartGame?.gameRuleJson;
        // Missing or blank rule text gives null rules, and the games then fall back on their
        // built-in points.
        var rules = string.IsNullOrWhiteSpace(text) ? null : JsonHelper.ReadObject<GameRuleJson>(text, nameof(GameRuleJson));
        (event1_rule, event2_rule, event4_rule) = (rules?.EventGame1Rules, rules?.EventGame2Rules, rules?.EventGame4Rules);
        event_addPitch = Mode.ballChance;
        // With the additional pitch a game has 11 pitches, otherwise 10.
        max_eventGame1_num = EventPitches + (event_addPitch ? 1 : 0);
        event_pitch_phase1 = kind.FirstMixedPitch;
        event2_lastType = Event2_MoveType.Move;
        // Drawn once per game, so the change-up comes at the same count until the next set-up. In
        // the target game the player chooses the pitches and nothing is drawn.
        if (kind.Bats)
            event_addPitchCount = MyMath.GetRand(5, 10);
    }

    private void AddEventPanels(EventGameKind kind)
    {
        if (kind.HasScore)
            NameGameOnBoards();
        // Tested for every kind, after TakeEventRules has set it for those with a score.
        if (event_addPitch)
            Hud.Control.EventGamePremiumActive();
        if (kind == EventGameKind.Target)
        {
            Mode.NoPitchGauge = false;
            Hud.Control.EventGameAddTimer();
        }
        else if (kind == EventGameKind.Direction)
        {
            Hud.Event.LoadEvent4UI();
        }
        else if (kind == EventGameKind.Practice)
        {
            NoCrowdOption();
            Bundle.Find<Layout>(nameof(Hud_Practice))?.Create(Hud.Control.Node);
        }
    }

    private IEnumerator<Wait> OpenEventGame(EventGameKind kind)
    {
        // When the player pitches, the camera is turned before the field is shown.
        if (!kind.Bats)
            CameraManager.SetBatterCamera(false);
        bGameStarted = false;
        eventProcess = EventProcessType.GameOpening;
        initRule();
        yield return Wait.Step;
        field.deactiveFieldCharacter();
        setFieldBack(FieldBackPosition.Center);
        yield return Wait.Seconds(0.3f);
        // Started on its own, so the opening is finished once the game begins.
        Run(StartEventGame(kind));
    }

    /// <summary>
    /// Resets bEventFirstBatting for the first throw and sets bBatterForceLoad, which makes
    /// ReturnToEventPlate load the batter where the player bats.
    /// </summary>
    private IEnumerator<Wait> StartEventGame(EventGameKind kind)
    {
        (bEventFirstBatting, bBatterForceLoad) = (false, true);
        yield return Wait.Step;
        initInningParameter(false);
        playState = PlayState.PLAY_INIT_INNING;
        // The ball is parked and hidden before the pitcher is placed, so nothing of an earlier
        // play remains in view.
        ParkBall();
        field.ball.setActive(false);
        field.ball.setFirstBound(false);
        field.deactiveFieldCharacter();
        yield return Wait.Step;
        initPitcher_EventGame1();
        field.ball.setBorderValue();
        yield return Wait.Seconds(0.5f);
        // ReturnToEventPlate forces a load just for batting players, so in the target game the
        // batter is loaded here and waited for.
        if (!kind.Bats)
        {
            yield return Run(initInningBatter_EventGame2());
            yield return Wait.Seconds(0.5f);
        }

        Hud.Emoji.emojiUIActive(false);
        Hud.RemoveBatUI();
        // Comes last, since it starts the first pitch and needs pitcher, ball and batter in place.
        ReturnToEventPlate(kind);
    }
}
