/*
 * Leads the player through a search in a stadium, and back to the lobby when it ends without a
 * match. SetMatching dresses the screen and starts the OpponentSearch; from then on its Found and
 * Ended handlers change the window, while Update polls its stage. SetDontBack has to come before
 * SetMatching, because the plan takes the flag over as it is made, and ReturnToLobby clears it
 * again.
 */
namespace LateInnings;

/// <summary>Shows the search for an opponent in a stadium, and then that one was found.</summary>
public class Ui_SearchMatching : UIWindow
{
    public StartSituation situation = null!;
    public Node Ui_Background = null!;

    private OpponentSearch search = null!;
    private SearchView view = null!;
    /// <summary>The start guide leads: the player may not leave.</summary>
    private bool dontBack;

    /// <summary>
    /// With no such window open nothing holds the player, so the answer is true.
    /// </summary>
    public static bool IsEscapable() =>
        MainManager.UI.GetOpenWindow<Ui_SearchMatching>() is not { } window || window.CanLeave;

    /// <summary>
    /// An idle search can be left even while the guide leads; a running one only if it can be
    /// cancelled and the guide doesn't lead.
    /// </summary>
    private bool CanLeave => search.Stage == OpponentSearch.Stages.Idle || (search.CanCancel && !dontBack);

    public bool IsDontBack() => dontBack;

    public bool IsBattleStarted() => search.IsMatchComing;

    public void SetDontBack(bool value) => dontBack = value;

    public override void Initialize()
    {
        base.Initialize();
        (search, view) = (Get<OpponentSearch>()!, Get<SearchView>()!);
        search.Found.Add(ShowMatchedMessage);
        search.Ended.Add(ReturnToLobby);
        padSetting(false);
    }

    public void padSetting(bool bPhoneCheck) => Resolution.FitBackground(Ui_Background, bPhoneCheck);

    public void SetMatching(StadiumBaseData? stadium, bool isBotPlayer, int selectedInning)
    {
        if (stadium == null)
            return;
        situation.ShowChoice(stadium);
        ShowLobbyBars(false);
        view.ShowLooking();
        search.Begin(new SearchPlan(stadium.Idx) { IsBot = isBotPlayer, IsGuided = dontBack, Inning = selectedInning });
    }

    public void ShowMatchedMessage() => view.ShowFound();

    /// <summary>Nothing to show: the search goes on, or has ended already.</summary>
    public void LeftRoom() { }

    /// <inheritdoc cref="LeftRoom"/>
    public void LeftLobby() { }

    public void OnClickCloseButton()
    {
        if (!CanLeave)
            return;
        SearchView.NoteGivingUp();
        CloseUI();
    }

    public override void CloseUI()
    {
        // An idle search has nothing to cancel, so the window goes back by itself. Otherwise the
        // way back is left to the handler of Ended.
        if (search.Stage == OpponentSearch.Stages.Idle)
            ReturnToLobby(SearchEnd.Cancelled);
        else
            search.Cancel();
    }

    public override void Update()
    {
        base.Update();
        view.BackButtonObj.Interactable = CanLeave;

        // A guided search begins anew after a failure, even one that had found somebody.
        if (view.foundFx.IsOn && search.Stage == OpponentSearch.Stages.Looking)
            view.ShowLooking();
    }

    /// <summary>Who leaves the game isn't there for a match.</summary>
    protected override void FocusChanged(bool focused)
    {
        if (!Node.IsActive)
            return;
        SearchView.RecordFocus(focused);
        // A search that may not be left, such as a guided one, goes on while the player is away.
        if (!focused && CanLeave)
            CloseUI();
    }

    public static void ShowLobbyBars(bool view)
    {
        MainManager.UI.ShowLobbyBars(view);
        MainManager.UI.SendUIEvent(view ? GameDefine.eUIEvnet.ShowCoinCharge : GameDefine.eUIEvnet.HideCoinCharge);
        MainManager.UI.SendUIEvent(view ? GameDefine.eUIEvnet.ShowGemCharge : GameDefine.eUIEvnet.HideGemCharge);
    }

    private void ReturnToLobby(SearchEnd reason)
    {
        // Cancelling isn't counted here: OnClickCloseButton has counted it already, and losing the
        // focus doesn't count as giving up.
        if (reason != SearchEnd.Cancelled)
            SearchView.NoteGivingUp();
        dontBack = false;
        CloseWindow();
        MainManager.UI.DeleteStackElement(this);
        MainManager.UI.OpenWindow<UI_LobbyWindow>()?.OpenLobbyUI();
        ShowLobbyBars(true);
        // The reason's name is part of the text key, as in "Search.Failed", so renaming one of
        // these two members changes the key. Other reasons bring no message.
        if (reason is SearchEnd.Failed or SearchEnd.OpponentLeft)
            MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>()?.SetTextMessage($"Search.{reason}");
    }
}
