/*
 * Runs the survival arena's window from opening to the search for a match. OpenWindow() draws
 * everything with the tier last seen and remembers the season; then Update() leaves once that
 * season is over, or looks at the rank when isFresh is set. Events merely set that flag, so the
 * work waits until nothing blocks the window. The search hides the window without taking it off
 * the stack, and MatchingCancel() brings it back. Closing ends in Leave(), which also resumes the
 * lobby's forced chain.
 */
namespace LateInnings;

/// <summary>The survival arena: the player's tier, the season's milestones, his plays and the way into a match.</summary>
public partial class Ui_SurvivalWindow : WindowOverLobby
{
    private const int Stadium = GameConfig.SurvivalStadiumIndex, maxSelectableInning = 9, PriceInGems = 1;

    public Node blocking = null!;
    public SurvivalRoad road = null!;
    public StartSituation situation = null!;
    public Countdown remainTimeText = null!;
    public Node rulePopup = null!, retryPopup = null!;
    public Label winPoints = null!, drawPoints = null!, losePoints = null!;
    public Button playButton = null!, buyButton = null!;
    public Label playButtonCount = null!, buyButtonText = null!, buyButtonPrice = null!;
    public Image buyButtonImage = null!;

    /// <summary>The lobby's chain of forced screens opened it, and goes on when it closes.</summary>
    private bool forcedProcess;
    /// <summary>It has been opened, or got news, and hasn't looked at the rank yet.</summary>
    private bool isFresh;
    /// <summary>The one for which it was opened. The next may begin in the middle of a promotion.</summary>
    private int? season;
    /// <summary>
    /// The price of the next purchase, set by UpdatePlayCount(). While it is null, the button for
    /// buying does nothing.
    /// </summary>
    private UltimateArenaChargeData? charge;

    private static UltimateArenaInformationResult? Arena => MainManager.MyInfo.Arena;

    private static NetworkManager Server => MainManager.Network;

    /// <summary>
    /// A new season that is already running doesn't count: the player's season id has to equal the
    /// one remembered at opening, so the window closes when the season changes.
    /// </summary>
    private bool IsInSeason => Arena is { userUltimateArenaDto: { } own, currentUltimateArenaSeason: { } running }
        && own.seasonId == season && Clock.Utc <= running.CloseTime;

    public static bool IsEscapable() => MainManager.UI.GetUIWindow<Ui_SurvivalWindow>() is not { blocking.IsActive: true };

    /// <summary>Everything is read anew: a day or a season may have ended since it was last open.</summary>
    public override void OpenWindow()
    {
        base.OpenWindow();
        if (MainManager.Database.LoadStadiumBaseData(Stadium) is { } stadium)
            situation.ShowChoice(stadium);
        if (MainManager.Database.LoadUltimateArenaBaseData() is { } rules)
        {
            (winPoints.Text, drawPoints.Text) = ($"+{rules.WinPoints}", $"+{rules.DrawPoints}");
            losePoints.Text = $"-{rules.LosePoints}";
        }
        Refresh();
        // Draws the tier last seen and not the present one, so that Update() can play the change
        // from it.
        UpdateTierMark(GameConfig.GetLatestTier());
        (isFresh, season) = (true, Arena?.userUltimateArenaDto?.seasonId);
    }

    /// <summary>A new day brings plays, and its answer tells another rank.</summary>
    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent) =>
        isFresh |= uiEvent == GameDefine.eUIEvnet.GameOptionConfigUpdate;

    public override void Update()
    {
        base.Update();
        // While a promotion or the forced rules are under way, the window neither leaves nor looks
        // at the rank. isFresh keeps its value until then.
        if (blocking.IsOn)
            return;
        if (!IsInSeason)
        {
            Leave();
        }
        else if (isFresh)
        {
            // Cleared before the work, so that news arriving afterwards sets it again.
            isFresh = false;
            Refresh();
            UpdateTierMark();
        }
    }

    public override void CloseUI()
    {
        // One call closes one thing: the rules first, then the offer to retry, then the window.
        if (rulePopup.IsOn)
            ClosingPicture.Hide(rulePopup);
        else if (retryPopup.IsOn)
            ClosingPicture.Hide(retryPopup);
        else
            Leave();
    }

    public void MoveToLatestPoint() => After(0.1f, road.MoveToLatestPoint);

    /// <summary>For who comes for the first time.</summary>
    public void ShowRule()
    {
        // Set at once, so that leaving resumes the lobby's chain even if the rules haven't
        // appeared yet.
        forcedProcess = true;
        Run(PresentRules());
    }

    public void UpdatePlayCount()
    {
        if (MainManager.Database.LoadUltimateArenaBaseData() is not { } rules || Arena?.userUltimateArenaDto is not { } own)
            return;
        (playButton.Node.IsOn, buyButton.Node.IsOn) = (own.freePlayCount > 0, own.freePlayCount < 1);
        // Free plays left and the number a charge brings, such as 2 / 5. Below 1 the button for
        // buying takes this one's place.
        playButtonCount.Text = $"{own.freePlayCount} / {rules.ChargeCount}";
        // Rows are numbered by purchase: after 0 purchases row 1 is the next. Without a further
        // row, charge becomes null and the button's texts stay as they were.
        if ((charge = MainManager.Database.LoadUltimateArenaChargeData(own.buyPlayCount + 1)) == null)
            return;
        buyButtonImage.Sprite =
            MainManager.UI.GetAtlas("Lobby", charge.CashType == PriceInGems ? "Ui_Goods_Gem" : "Ui_Goods_Gold");
        buyButtonPrice.Text = $"{charge.Price}";
        DeckTexts.Show(buyButtonText, "ButtonTxt.ChanceN", charge.ChargeCount);
    }

    /// <summary>Makes way for the search, and keeps its place on the stack.</summary>
    public bool MatchingStart(bool botPlayer)
    {
        // False tells the caller that no search screen has been opened.
        if (!Node.IsActive || MainManager.Popup.OpenPopup<Ui_SurvivalMatching>() is not { } matching)
            return false;
        ClosingPicture.Hide(Node, matching.Node);
        matching.SetMatching(botPlayer, situation.SelectedInning);
        return true;
    }

    public void MatchingFail()
    {
        MatchingCancel();
        // Read after MatchingCancel(), so the offer to retry comes up just when the window itself
        // has come back.
        retryPopup.IsOn = Node.IsOn;
    }

    public void MatchingCancel()
    {
        // The window may have left the stack during the search, and then it stays hidden.
        Node.IsOn = MainManager.UI.CheckContainStack(this);
        Get<WindowEntrance>()?.Skip();
    }

    public void OnClickCloseButton() => CloseUI();

    public void OnClickRuleButton() => rulePopup.IsOn = true;

    public void OnClickInfoButton()
    {
        if (MainManager.Popup.OpenPopup<Ui_SurvivalInfoPopup>() is not { } information)
            return;
        ClosingPicture.Leave(Node, information.Node);
        information.Show();
    }

    public void OnClickInningLeft() => ChooseInning(situation.SelectedInning - 1);

    public void OnClickInningRight() => ChooseInning(situation.SelectedInning + 1);

    public void OnClickRetryButton()
    {
        retryPopup.IsOn = false;
        OnClickPlayButton();
    }

    public void OnClickPlayButton()
    {
        // A tap is ignored while the former request is still unanswered.
        if (Server.IsAsking(Server.RES_MatchMaking))
            return;
        Server.PushFirstUnsetSwitch(Switches.SurvivalMatches);
        Server.REQ_MatchMaking(Stadium);
    }

    public void OnClickChargeButton()
    {
        if (charge == null || Server.IsAsking(Server.RES_ChargeUltimateArenaPlayCount))
            return;
        // A CashType of 1 is paid in gems, and other values in coins. The request goes out only if
        // the player can pay.
        var canPay = charge.CashType == PriceInGems
            ? Shortage.CanPayGems(charge.Price, before: Leave)
            : Shortage.CanPayCoins(charge.Price, before: Leave);
        if (canPay)
            Server.REQ_ChargeUltimateArenaPlayCount();
    }

    private void Refresh()
    {
        // This season is the pattern's own variable and hides the field of that name, which holds
        // just an id.
        if (Arena?.currentUltimateArenaSeason is { } season)
            remainTimeText.Until(season.CloseTime);
        road.Refresh();
        UpdatePlayCount();
    }

    /// <summary>Beyond either end of the table lies its last row.</summary>
    private void ChooseInning(int inning)
    {
        // A missing row leads to the last one, so going left from the first inning lands on the
        // last if there is no row before it. If the row found lies beyond inning 9, the choice
        // stays as it is.
        var tables = MainManager.Database;
        if ((tables.LoadInningSelectData(Stadium, inning) ?? tables.LoadInningSelectData(Stadium)?.LastOrDefault())
            is { InningIdx: <= maxSelectableInning } row)
            situation.Choose(Stadium, row.InningIdx);
    }

    private IEnumerator<Wait> PresentRules()
    {
        // Blocks for two seconds, with the rules appearing halfway, so the player can't close them
        // the moment they come. Update() rests meanwhile, and the look at the rank comes after.
        blocking.IsOn = true;
        yield return Wait.Seconds(1);
        rulePopup.IsOn = true;
        yield return Wait.Seconds(1);
        blocking.IsOn = false;
    }

    private void Leave()
    {
        // The panels and the reward popup go with the window, whichever way it is left.
        rulePopup.IsOn = retryPopup.IsOn = false;
        MainManager.Popup.GetOpenPopup<Ui_SurvivalRewardInfoPopup>()?.CloseUI();
        base.CloseUI();
        (var resumes, forcedProcess) = (forcedProcess, false);
        // The flag was copied and cleared above, so the chain is resumed once, and after the
        // window has closed.
        if (resumes)
            Lobby?.GetLobbyUI()?.StartForcedPopup();
    }
}
