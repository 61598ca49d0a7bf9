namespace LateInnings;

/// <summary>Looks for an opponent in the survival arena. However it ends without one, the arena's window comes back.</summary>
public class Ui_SurvivalMatching : UIPopup
{
    private OpponentSearch search = null!;
    private SearchView view = null!;

    public static bool IsEscapable() => MainManager.Popup.GetOpenPopup<Ui_SurvivalMatching>()?.IsBattleStarted() != true;

    public bool IsBattleStarted() => search.IsMatchComing;

    public override void Initialize()
    {
        base.Initialize();
        (search, view) = (Get<OpponentSearch>()!, Get<SearchView>()!);
        search.Found.Add(view.ShowFound);
        search.Ended.Add(ReturnToArena);
    }

    /// <param name="allowBotMatching">A bot stands in when nobody comes. People are looked for first in any case.</param>
    public void SetMatching(bool allowBotMatching, int selectedInning)
    {
        view.ShowLooking();
        search.Begin(
            new SearchPlan(GameConfig.SurvivalStadiumIndex) { NeedsPerson = !allowBotMatching, Inning = selectedInning });
    }

    public void OnClickCloseButton()
    {
        if (!search.CanCancel)
            return;
        SearchView.NoteGivingUp();
        search.Cancel();
    }

    public override void CloseUI() => search.Cancel();

    public override void Update()
    {
        base.Update();
        view.BackButtonObj.Interactable = search.CanCancel;
    }

    /// <summary>Who leaves the game isn't there for a match.</summary>
    protected override void FocusChanged(bool focused)
    {
        if (!Node.IsActive)
            return;
        SearchView.RecordFocus(focused);
        if (!focused)
            search.Cancel();
    }

    private void ReturnToArena(SearchEnd reason)
    {
        MainManager.UI.DeleteStackElement(this);
        Close();
        var arena = MainManager.UI.GetUIWindow<Ui_SurvivalWindow>();
        if (reason == SearchEnd.Cancelled)
        {
            arena?.MatchingCancel();
            return;
        }

        SearchView.NoteGivingUp();
        arena?.MatchingFail();
    }
}
