/*
 * Compares the stadium that the player has reached with the one last noted on the device, and
 * shows a celebration in place of the arena or ranking icon when the step between them has opened
 * it. The tap on a celebration notes the stadium, brings the icon back and opens the window with
 * its rules. Until then the note stays old, so the celebration is still due. The two celebrations
 * exclude each other: each is held back while the other is active. Ordinary taps on the icons go
 * by the lock or state of the icon.
 */
namespace LateInnings;

// The ways to the arena and the ranking, and the moments in which they open.
public partial class Ui_Lobby
{
    private const float TooltipFadeTime = 0.5f;

    public bool GetUltimateArenaDirectionActive() => ArenaUnlockDirection.Node.IsActive;

    public bool GetRankingDirectionActive() => UnlockRankingDirection.Node.IsActive;

    public void StartArenaUpdateProcess() => UltimateArenaObj.StartUpdateProcess();

    public void UpdateArenaIcon()
    {
        RankingButton.UpdateState();
        UltimateArenaObj.UpdateState();
    }

    /// <summary>
    /// Maintenance locks the ranking and shows the working button. The tooltip begins invisible
    /// either way and appears only through OnClickWorking.
    /// </summary>
    public void UpdateRankingStatus(bool maintenance)
    {
        (WorkingButton.IsOn, WorkingTooltip.Alpha) = (maintenance, 0);
        if (maintenance)
            RankingButton.Lock();
        else
            RankingButton.UnLock();
    }

    /// <summary>Celebrates the arena if the last match has opened it.</summary>
    public bool UnlockArena() => !GetRankingDirectionActive()
        && Celebrate(App.Memory.Keys.ArenaStadium, GameConfig.UltimateArenaOpenStadium, UltimateArenaObj, ArenaUnlockDirection);

    /// <summary>
    /// While the arena's celebration is up, Celebrate isn't even called. The remembered stadium
    /// therefore stays untouched, and a later call can still find the ranking newly opened.
    /// </summary>
    public bool UnlockRanking() => !GetUltimateArenaDirectionActive()
        && Celebrate(App.Memory.Keys.RankingStadium, GameConfig.RankingOpenStadium, RankingButton, UnlockRankingDirection);

    public void OnClickRanking()
    {
        // A locked ranking only tells its stadium. During its own celebration the tap is ignored
        // until that has reached the Click state.
        if (RankingButton.locked)
            TellWhereItOpens(GameConfig.RankingOpenStadium);
        else if (!GetRankingDirectionActive()
            || UnlockRankingDirection.GetDirectionState() == UnlockRankingDirection.States.Click)
            MainManager.Popup.OpenPopup<Ui_RankingPopup>()?.Show();
    }

    public void OnClickUltimateArena()
    {
        switch (UltimateArenaObj.State)
        {
            case Ui_IconArena.States.Locked:
                TellWhereItOpens(GameConfig.UltimateArenaOpenStadium);
                break;
            case Ui_IconArena.States.Playing
                when !GetUltimateArenaDirectionActive()
                    || ArenaUnlockDirection.GetDirectionState() == ArenaUnlockDirection.States.Click:
                OpenArena();
                break;
            // In this state the tap leads to the ranking instead, if that is open, and the icon
            // then works out its state afresh.
            case Ui_IconArena.States.Processing:
                if (!RankingButton.locked)
                    OnClickRanking();
                UltimateArenaObj.UpdateState();
                break;
            // The lobby couldn't learn whether there is a season.
            case Ui_IconArena.States.Disabled when Player.Arena == null:
                UltimateArenaObj.RequestArenaInformation();
                break;
        }
    }

    public void OnClickUnlockArena()
    {
        // Noted first, so that the next Celebrate finds no new stadium and doesn't hide the icon
        // again.
        NoteStadium(App.Memory.Keys.ArenaStadium);
        (UltimateArenaObj.Node.IsOn, ArenaUnlockDirection.Node.IsOn) = (true, false);
        UltimateArenaObj.UpdateState();
        // The rules need the arena's window. If it didn't open, the lobby goes on with its forced
        // popups instead.
        if (OpenArena() is { } arena)
            arena.ShowRule();
        else
            StartForcedPopup();
    }

    public void OnClickUnlockRanking()
    {
        NoteStadium(App.Memory.Keys.RankingStadium);
        (RankingButton.Node.IsOn, UnlockRankingDirection.Node.IsOn) = (true, false);
        RankingButton.UnLock();
        var ranking = MainManager.Popup.OpenPopup<Ui_RankingPopup>();
        ranking?.Show();
        ranking?.ShowRule();
    }

    public void OnClickWorking()
    {
        // Two running routines would pull the same alpha in different directions. The new one
        // takes over from whatever alpha the old one had reached.
        tooltip?.Stop();
        tooltip = Run(ShowTooltip());
    }

    private static Ui_SurvivalWindow? OpenArena()
    {
        var arena = MainManager.UI.OpenWindow<Ui_SurvivalWindow>();
        arena?.MoveToLatestPoint();
        return arena;
    }

    private static void TellWhereItOpens(int stadium) => MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>()
        ?.SetTextMessageNoTable(string.Format(TextOf("UnlockInfo.Stadium"), stadium));

    /// <summary>It counts as seen when its icon has been tapped: who ends the game before sees it at the next start.</summary>
    private static bool Celebrate(App.Memory.Keys lastSeen, int opensAt, Component icon, Component celebration)
    {
        // With opensAt 5, a note of 4 and a player now at 5, this celebrates. With a note of 3 the
        // 5 isn't the next stadium, so the new one is only noted and nothing shows.
        var stadium = Player.GetMyFinalOpenStadium();
        var before = App.Memory.ReadInt(lastSeen, stadium);
        if (stadium == before || opensAt != before + 1)
        {
            NoteStadium(lastSeen);
            return false;
        }

        (icon.Node.IsOn, celebration.Node.IsOn) = (false, true);
        // Nothing is noted here, so a repeated call before the tap again returns true.
        return true;
    }

    private static void NoteStadium(App.Memory.Keys lastSeen)
    {
        App.Memory.WriteInt(lastSeen, Player.GetMyFinalOpenStadium());
        App.Memory.Flush();
    }

    private void SetModeInit()
    {
        ModeObj.IsOn = true;
        UpdateArenaIcon();
    }

    private IEnumerator<Wait> ShowTooltip()
    {
        // A full fade takes half a second. The clamp makes alpha land on exactly 1, which ends the
        // loop; the way back ends at 0 likewise.
        while ((WorkingTooltip.Alpha = Math.Min(1, WorkingTooltip.Alpha + (Clock.Step / TooltipFadeTime))) < 1)
            yield return Wait.Step;
        yield return Wait.Seconds(1);
        while ((WorkingTooltip.Alpha = Math.Max(0, WorkingTooltip.Alpha - (Clock.Step / TooltipFadeTime))) > 0)
            yield return Wait.Step;
    }
}
