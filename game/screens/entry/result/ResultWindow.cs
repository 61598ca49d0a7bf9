using System.Diagnostics.CodeAnalysis;

namespace LateInnings;

/// <summary>What every match ends with: score or white flag, both players, the winnings, and the way to the lobby.</summary>
public abstract partial class ResultWindow : UIWindow
{
    /// <summary>Seconds before the loser is shown the way out.</summary>
    protected const float MourningTime = 2.5f;

    public Node VictoryEffect = null!, DefeatEffect = null!, PlayerInfoObject = null!;
    public Ui_UserInformation MyInformation = null!, OpponentInformation = null!;
    public Node MyWinnerEffect = null!, OpponentWinnerEffect = null!, MyWhiteFlag = null!, OpponentWhiteFlag = null!;
    public Node OutcomeObject = null!, WinCrest = null!, PlainCrest = null!;
    public Label ScoreText = null!, ResultText = null!;
    public Image ResultTitleImage = null!, ResultBoxImage = null!;
    public Node ExitButtonObject = null!, DrawEffect = null!, ForfeitText = null!;
    /// <summary>The ball park in each weather.</summary>
    public List<Node> Ui_Background = [];
    /// <summary>The title's plate and the score's, by outcome.</summary>
    public Color winColor1 = Color.Parse("#2F7BF5"), winColor2 = Color.Parse("#FFC92E");
    public Color loseColor1 = Color.Parse("#6478AA"), loseColor2 = Color.Parse("#9DB0D8");
    public Color drawColor1 = Color.Parse("#2C9078"), drawColor2 = Color.White;

    protected bool isMyWin, isDraw;
    protected long OpponentUserID;

    private bool isInvalid, isLeaving;

    /// <summary>The ground on which the match was played.</summary>
    protected int StadiumIndex { get; private set; }

    /// <summary>
    /// Shows the window with both players in place of the match's last show. Where there is none, the player is told and taken to
    /// the lobby.
    /// </summary>
    public static bool Open([NotNullWhen(true)] ResultWindow? window, BattleUserDto? opponent, int stadium)
    {
        if (window == null)
        {
            LeaveWithoutResult();
            return false;
        }

        SceneFade.Begin();
        window.OpenWindow();
        ui_manager.GetInstance?.Control.OffGameWinLoseEvent();
        window.SetMatchingResult(stadium, opponent);
        window.Run(BringMusicBack());
        return true;
    }

    public static void LeaveWithoutResult()
    {
        if (!Ui_MessagePopup.NotifyNoCloseByKey("PopupTitle.Notice", "Result.Missing", LoadLobby))
            LoadLobby();
    }

    public override void Initialize()
    {
        base.Initialize();
        Ui_Background.ForEach(static park => Resolution.FitBackground(park));
    }

    /// <summary>Shows what the server made of the match.</summary>
    public abstract void ShowOutcome(EndBattleResult reply, BattleResultIngameInfo match);

    public void SetScore(Mode.MatchResultTypes matchResultType, int myScore, int opponentScore)
    {
        isInvalid = matchResultType == Mode.MatchResultTypes.Invalid;
        MyWhiteFlag.IsOn = matchResultType == Mode.MatchResultTypes.GiveUpLose;
        OpponentWhiteFlag.IsOn = matchResultType == Mode.MatchResultTypes.GiveUpWin;
        ForfeitText.IsOn = MyWhiteFlag.IsOn || OpponentWhiteFlag.IsOn;
        ScoreText.Text = matchResultType == Mode.MatchResultTypes.Normal ? $"{myScore} : {opponentScore}" : "";
        ResultBoxImage.Node.IsOn = !isInvalid;
    }

    public void SetMatchingResult(int stadium, BattleUserDto? opponent)
    {
        StadiumIndex = stadium;
        MyInformation.Initialize(OwnProfile.Describe(), OwnProfile.DescribeClan());
        PlayerInfoObject.IsOn = true;
        if (opponent == null)
            return;
        OpponentUserID = opponent.userId;
        var profile = new UserProfileBaseDto
        {
            Nickname = NameOf(opponent),
            PhotoUrl = opponent.photoUrl,
            PortraitType = opponent.PortraitType,
            NationalFlag = opponent.NationalFlag,
            tier = opponent.tier,
            TierEndAt = Clock.Utc.AddDays(1),
        };
        OpponentInformation.Initialize(profile, opponent.clanBadge is not { } clan ? null : new ClanBadgeDto
        {
            clanName = clan.clanName,
            emblemIconType = clan.emblemIconType,
            emblemColorType = clan.emblemColorType,
        });
    }

    public virtual void OnClickExitButton() => Leave();

    protected static string TextOf(string key, Label label) => MainManager.Localization.GetUILocalizedValue(key, label);

    /// <summary>Weather, crown and title.</summary>
    protected void SetInformationColor(bool win, bool draw)
    {
        (isMyWin, isDraw) = (win, draw);
        var isLost = !win && !draw;
        VictoryEffect.IsOn = MyWinnerEffect.IsOn = WinCrest.IsOn = win;
        DefeatEffect.IsOn = OpponentWinnerEffect.IsOn = isLost;
        (PlainCrest.IsOn, DrawEffect.IsOn) = (!win, draw);
        (ResultTitleImage.Color, ResultBoxImage.Color, var title) =
            win ? (winColor1, winColor2, "StadiumPU.Win")
            : isLost ? (loseColor1, loseColor2, "StadiumPU.Loss")
            : (drawColor1, drawColor2, isInvalid ? "Result.NoGame" : "Ingame.Draw");
        ResultText.Text = TextOf(title, ResultText);
        ResultText.Get<Gradient>()!.Enabled = win;
        OutcomeObject.IsOn = true;
    }

    /// <summary>Once only, however often it is asked for.</summary>
    protected void Leave()
    {
        if (isLeaving)
            return;
        isLeaving = true;
        StopRoutines();
        CancelCalls();
        Leaving();
        LoadLobby();
    }

    /// <summary>The last words to the server.</summary>
    protected virtual void Leaving() { }

    /// <summary>The evening goes on as soon as the jingle of the match is over.</summary>
    private static IEnumerator<Wait> BringMusicBack()
    {
        yield return Wait.Until(static () => !MainManager.Sound.isPlayingAudio());
        MainManager.Sound.PlayBGMSound("TitleBGM");
    }

    private static void LoadLobby()
    {
        pvpmanager.Instance.Node.Destroy();
        MainManager.UI.Run(LoadingSceneManager.ManualLoadScene(SceneNames.Lobby, null));
        GameConfig.TitleBGMStart = true;
        MainManager.UI.ClearUIWindow();
        MainManager.UI.ClearUIItem();
        MainManager.Popup.ClearPopup();
        MainManager.UI.ClearAtlas();
    }

    /// <summary>The two bots that teach something are called by what they are.</summary>
    private static string NameOf(BattleUserDto opponent) =>
        Mode.bFriendMatch || MainManager.Photon.IsRoomOfPeople ? opponent.nickname
        : Mode.totalBattlecount == GameConfig.Tutorial_PowerBetting_PlayNum ? "POWER BOT"
        : Mode.tutoMode == Mode.Tutorial.GuideMatch ? "GUIDE BOT"
        : opponent.nickname;
}
