/*
 * Shows the arena as locked, playing, processing or disabled, and follows the season's times while
 * isWatching is set. When a season is over, Step stops watching and asks the server; PresentSeason
 * takes the answer. Without a reward it draws the state anew and watches again. With one it shows
 * the popups in turn, and the last of them, or PresentReward itself, starts the watching. So no
 * second question is asked while an answer or a popup is pending.
 */
namespace LateInnings;

/// <summary>The lobby's way into the arena. It watches the season's times, and presents the end of a season.</summary>
public class Ui_IconArena : Component
{
    /// <summary>Seconds between two questions for a new season that doesn't come.</summary>
    private const double AskingPause = 60;

    public Image fire = null!;
    public Image glow = null!;
    public Image flame = null!;
    public Node locked = null!;
    public Node lockText = null!;
    public Node nameText = null!;

    private bool isWatching;
    /// <summary>
    /// A moment on Clock.Real, before which Step asks nothing.
    /// </summary>
    private double nextQuestion;

    public enum States { Locked, Playing, Processing, Disabled }

    public States State { get; private set; } = States.Playing;

    private static UltimateArenaSeason? Season => MainManager.MyInfo.Arena?.currentUltimateArenaSeason;

    private static Ui_Lobby? Home => MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI();

    /// <summary>
    /// Changes only the image's visibility, while Show switches its node. The fire is seen when
    /// both are on, so the unlocking can hold it back.
    /// </summary>
    public void Fire(bool on) => fire.IsVisible = on;

    public void StartUpdateProcess() => isWatching = true;

    /// <summary>
    /// The stadium is checked first, so a player who is not far enough sees the lock even when
    /// there is no season. The closing time itself still counts as playing, as it does in Step.
    /// </summary>
    public void UpdateState()
    {
        var stadium = App.Memory.ReadInt(App.Memory.Keys.ArenaStadium, MainManager.MyInfo.GetMyFinalOpenStadium());
        if (stadium < GameConfig.UltimateArenaOpenStadium)
            Locked();
        else if (Season is not { } season)
            Disabled();
        else if (!season.isCalculate && Clock.Utc <= season.CloseTime)
            Playing();
        else
            Processing();
    }

    public void Locked() => Show(States.Locked);

    public void Playing() => Show(States.Playing);

    public void Processing() => Show(States.Processing);

    public void Disabled() => Show(States.Disabled);

    /// <summary>
    /// Takes away the lock but leaves State alone; Playing must follow to complete the change.
    /// </summary>
    public void Unlock() => locked.IsOn = false;

    public void RequestArenaInformation()
    {
        // Set before the question is sent, so an answer that brings no new season still leads to a
        // pause of 60 seconds.
        nextQuestion = Clock.Real + AskingPause;
        MainManager.Network.REQ_GetUltimateArenaInformation(() =>
        {
            // The icon may be gone by the time the answer comes.
            if (!IsDestroyed)
                PresentSeason();
        });
    }

    protected override void Step()
    {
        if (!isWatching || Season is not { } season)
            return;
        if (State == States.Playing && Clock.Utc > season.CloseTime)
        {
            Processing();
        }
        else if (State == States.Processing && Clock.Utc > season.OpenTime && Clock.Real >= nextQuestion
            && MainManager.Network.IsReadyForNews)
        {
            isWatching = false;
            RequestArenaInformation();
        }
    }

    private void PresentSeason()
    {
        if (MainManager.MyInfo.Arena is not { seasonReward: { } reward } arena)
        {
            UpdateState();
            StartUpdateProcess();
            return;
        }
        MainManager.Popup.ClearPopup();
        MainManager.UI.RemoveUIWindow<Ui_SurvivalWindow>();
        if (MainManager.Popup.OpenPopup<Ui_WeeklyLeaguePopup>() is { } best)
            best.Show(() => PresentReward(reward));
        else
            PresentReward(reward);
        // Cleared so that the next answer doesn't present it twice. The popup's callback keeps its
        // own reference to the reward.
        arena.seasonReward = null;
        Home?.UpdateArenaIcon();
    }

    private void PresentReward(UltimateArenaSeasonRewardResult reward)
    {
        // The popup takes over only if there is something to show and it really opens; otherwise
        // the change of tier is shown directly.
        if (reward.isRewarded && MainManager.Popup.OpenPopup<Ui_SurvivalSeasonPopup>() is { } result)
        {
            result.Show(reward, StartUpdateProcess);
            return;
        }

        ClientCheckValues.KeepSeason(null);
        var (before, now) = (GameConfig.GetTier(reward.lastTier), MainManager.MyInfo.Tier);
        if (before != now)
            Home?.ChangeTier(before, now);
        StartUpdateProcess();
    }

    /// <summary>
    /// Locked and Disabled look the same: a lock with the name. Processing shows the lock's text
    /// instead of the name.
    /// </summary>
    private void Show(States state)
    {
        State = state;
        fire.Node.IsOn = glow.Node.IsOn = flame.Node.IsOn = state == States.Playing;
        locked.IsOn = state != States.Playing;
        lockText.IsOn = state == States.Processing;
        nameText.IsOn = state != States.Processing;
    }
}
