/*
 * Shows one event game and keeps its state current. SetEventGame stores the indexes, paints the
 * picture, colours, park factors and goals, then calls ShowState, which applies the player's own
 * record: closing time, won goals and buttons. UI events later repeat ShowState or only the
 * buttons. The countdown writes the remaining time through TimeSetting and ends in TimeExpired,
 * which swaps the entries for a message.
 */
using System.Globalization;
using System.Numerics;

namespace LateInnings;

/// <summary>An event game's own window: its picture, its goals, and how long it lasts.</summary>
public partial class Ui_EventGame : UIWindow
{
    /// <summary>
    /// Found by event number minus one. The third game has a picture but no trigger.
    /// </summary>
    private static readonly string[] startTriggers = ["SmashTheSkyStart", "PerfectPitchingStart"];

    public Label EventGameName = null!, remainTimeText = null!;
    public Gradient HeadGradient = null!, BodyGradient = null!;
    /// <summary>Size, wind, air and foul ground.</summary>
    public List<Image> ParkFactorImage = [];
    public Node SmashTheSky = null!, PerfectPitching = null!, ControlBatting = null!, timeExpiredMessage = null!,
        Ui_Background = null!;
    public AnimationPlayer EventGamePlayAnimation = null!;
    public AnimationEventController eventController = null!;
    public List<Figure> spineAni = [];
    public GoalRow goals = null!;
    public Countdown remainTime = null!;

    // Entries
    public Node buttonObject = null!, entries = null!, freePlayButton = null!, adsPlayButton = null!, SeasonPassPlayButton = null!,
        normalPlayButton = null!, normalBuyButton = null!, premiumPlayButton = null!, premiumBuyButton = null!,
        premiumInfoButton = null!;
    public Label adsPremiumText = null!, normalPriceText = null!, premiumTicketText = null!, premiumPriceText = null!;
    public Node DownloadProcessObj = null!;
    public Label DownloadText = null!;
    public ProgressBar DownloadSlider = null!;

    /// <summary>
    /// Both are set by SetEventGame. The stadium index comes from the game's row, and the resource
    /// check uses it to name the folder to fetch.
    /// </summary>
    private int eventGameIndex, StadiumIndex;
    /// <summary>
    /// The latest resource check. It stays here after it ends, so ask IsOver rather than comparing
    /// with null.
    /// </summary>
    private Routine? resourceCheck;

    private static UI_LobbyWindow? Lobby => MainManager.UI.GetUIWindow<UI_LobbyWindow>();

    /// <summary>
    /// Looked up anew at each read, so callers see the current record; null when the player has
    /// none for this event.
    /// </summary>
    private UserEventGameDto? MyEvent => MainManager.MyInfo.GetCurrentEventGame(eventGameIndex);

    public override void Initialize()
    {
        base.Initialize();
        if (Resolution.iPad)
            Ui_Background.LocalScale = new Vector3(1.3f, 1.3f, 1);
        // The listeners are added here rather than on opening, so that opening the window again
        // doesn't add them twice.
        eventController.RegistInitSpineAnimation(InitSpineAnimation);
        eventController.RegistPlaySound(PlaySound);
        remainTime.Ticked.Add(TimeSetting);
    }

    public override void OpenWindow()
    {
        base.OpenWindow();
        Lobby?.CloseLobbyUI();
        MainManager.UI.ShowLobbyBars(false);
    }

    /// <summary>
    /// Puts the entry buttons back in place of a download bar and reopens the lobby. The lobby bars
    /// hidden by OpenWindow return in CloseUI, not here.
    /// </summary>
    public override void CloseWindow()
    {
        SetChangeDownloadProcess(false);
        base.CloseWindow();
        Lobby?.OpenLobbyUI();
    }

    public override void CloseUI()
    {
        base.CloseUI();
        MainManager.Popup.OpenPopup<Ui_ModeSelectPopup>();
        MainManager.UI.ShowLobbyBars(true);
    }

    /// <summary>
    /// Bonus and ad updates touch only the buttons; a config update also reads the closing time and
    /// the won goals again. A finished download brings the buttons back.
    /// </summary>
    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        if (uiEvent is GameDefine.eUIEvnet.FieldBonusUpdate or GameDefine.eUIEvnet.AdsInfoUpdate)
            UpdateButtons();
        else if (uiEvent == GameDefine.eUIEvnet.GameOptionConfigUpdate)
            ShowState();
        else if (uiEvent == GameDefine.eUIEvnet.AssetbundleDownloadComplete)
            SetChangeDownloadProcess(false);
    }

    public void SetEventGame(int eventGame)
    {
        eventGameIndex = eventGame;
        if (MainManager.Database.LoadEventGameStandardData(eventGame) is not { } game)
            return;
        StadiumIndex = game.Idx;
        ShowPicture();
        SetBackgroundGradient(eventGame);
        if (MainManager.Database.LoadStadiumBaseData(StadiumIndex) is { } stadium)
            SetParkFactorImage(stadium);
        EventGameName.Text = MainManager.Localization.GetUILocalizedValue(game.EventgameNameid);
        // Showing the goals also clears their marks, so ShowState has to come after it to put the
        // won ones back.
        goals.Show(game);
        ShowState();
    }

    public void SetBackgroundGradient(int eventGame)
    {
        // The colours of an event game sit one row further in the mode settings: game 1 uses mode
        // 2.
        ModeColors.Paint(HeadGradient, eventGame + 1);
        ModeColors.Paint(BodyGradient, eventGame + 1);
    }

    public void SetParkFactorImage(StadiumBaseData stadium)
    {
        string[] icons =
        [
            GameConfig.GetParkFactorFieldSizeIcon(stadium.FieldCentersize), "Icon_ParkFactor_Wind_01",
            GameConfig.GetParkFactorAirDensityIcon(stadium.AirDensity),
            GameConfig.GetParkFactorFoulTerritoryIcon(stadium.FoulTerritory),
        ];
        // Zip pairs by position and stops at the shorter list, so the images must be in the order
        // of the icons.
        foreach (var (image, icon) in ParkFactorImage.Zip(icons))
            image.Sprite = MainManager.UI.GetAtlas("Matching", icon);
        // The wind icon is the same for every stadium; its direction is shown by turning the
        // image, with the sign reversed. A direction of 90 gives an angle of -90.
        ParkFactorImage[1].Node.LocalAngles = new Vector3(0, 0, -stadium.WindIcondirection);
    }

    public void OnClickEventInfoButton() =>
        MainManager.Popup.OpenPopup<UI_EventGameInfoPopup>()?.SetRuleInfoPopup(eventGameIndex);

    public void InitSpineAnimation() => spineAni.ForEach(static figure => figure.State.Play(0, "04_Ui_Paticle_Small"));

    public void PlaySound(string clipName) => MainManager.Sound.PlayOneShotSound(clipName);

    public void TimeExpired()
    {
        // Stopped first, because the countdown's tick writes to the same label as the text below.
        remainTime.Stop();
        SetOver(true);
        remainTimeText.Text = MainManager.Localization.GetUILocalizedValue("EventGame.NextTime");
    }

    /// <summary>How far the player is in this week's game.</summary>
    private void ShowState()
    {
        // Without a record the time, marks and buttons stay as they are.
        if (MyEvent is not { } mine)
            return;
        TimeStart(mine.ClosedAt);
        goals.Mark(mine.RewardBits);
        UpdateButtons();
    }

    /// <summary>Nobody can play a game that is over.</summary>
    private void SetOver(bool isOver) => (timeExpiredMessage.IsOn, entries.IsOn) = (isOver, !isOver);

    private void ShowPicture()
    {
        Node[] pictures = [SmashTheSky, PerfectPitching, ControlBatting];
        // The pictures follow event numbers from 1. Number 3 shows the last one and triggers no
        // animation; number 4 leaves the pictures as they were.
        if (eventGameIndex > pictures.Length)
            return;
        for (var i = 0; i < pictures.Length; i++)
            pictures[i].IsOn = i + 1 == eventGameIndex;
        if (eventGameIndex <= startTriggers.Length)
            EventGamePlayAnimation.Trigger(startTriggers[eventGameIndex - 1]);
    }

    /// <summary>The server's times are UTC, whether they say so or not.</summary>
    private void TimeStart(string closedAt)
    {
        // A time without an offset is read as UTC, and one with an offset is converted:
        // 02:00+09:00 becomes 17:00 of the day before.
        const DateTimeStyles Utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        // Reopens the entries in case an earlier game had expired; TimeExpired below closes them
        // again if needed.
        SetOver(false);
        // A closing time equal to now still starts the countdown. Text that can't be read counts
        // as expired, so the entries don't stay open without an end.
        if (DateTime.TryParse(closedAt, CultureInfo.InvariantCulture, Utc, out var closeTime) && closeTime >= Clock.Utc)
            remainTime.Until(closeTime, TimeExpired);
        else
            TimeExpired();
    }

    private void TimeSetting(long seconds) => remainTimeText.Text = GameConfig.GetChangeAllTimeToString(seconds);
}
