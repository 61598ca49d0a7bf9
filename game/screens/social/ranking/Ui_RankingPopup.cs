/*
 * Shows the player's arena record and his global record side by side. Show() decides on the
 * arena's half at once from the stored season, and asks the server for the global half, which
 * arrives through UpdateGlobalRanking(). Countdowns carry the arena from running to settling, and
 * at the end of settling close the popup. After ShowRule() the popup is part of the lobby's forced
 * chain, which CloseUI() continues.
 */
namespace LateInnings;

/// <summary>Where the player stands in the arena's season and among all players, with the rules of both.</summary>
public class Ui_RankingPopup : UIPopup
{
    /// <summary>Keeps the player from leaving before a forced explanation has come.</summary>
    public Node blocking = null!;
    public Node globalRulePopup = null!;
    public Node arenaRulePopup = null!;
    public Node arenaRanking = null!;
    public Node arenaProcessing = null!;
    public Label globalRank = null!;
    public Label globalScores = null!;
    public List<Label> globalInformations = [];
    public Label arenaRank = null!;
    public Label arenaScores = null!;
    public List<Label> arenaInformations = [];
    public Countdown remainTimeText = null!;
    public Countdown openTimeText = null!;

    /// <summary>The lobby has more to show once this is closed.</summary>
    private bool forcedProcess;

    private static UltimateArenaSeason? Season => MainManager.MyInfo.Arena?.currentUltimateArenaSeason;

    /// <summary>
    /// Also true when the popup isn't open.
    /// </summary>
    public static bool IsEscapable() => MainManager.Popup.GetOpenPopup<Ui_RankingPopup>() is not { blocking.IsOn: true };

    public void Show()
    {
        // The season runs while it isn't being calculated and its closing time hasn't passed; the
        // very moment of closing still counts.
        var isRunning = Season is { isCalculate: false } season && Clock.Utc <= season.CloseTime;
        // Both panels start switched off, and without a season they stay so.
        arenaRanking.IsOn = arenaProcessing.IsOn = false;
        if (isRunning)
            ShowArena(MainManager.MyInfo.Arena!);
        else if (Season != null)
            ShowSettling();
        MainManager.Network.REQ_GetGlobalRankingData(RankedList.FirstPage);
    }

    /// <summary>Explains the ranking to somebody who sees it for the first time.</summary>
    public void ShowRule()
    {
        forcedProcess = blocking.IsOn = true;
        // The rules appear after a second, and only if the popup is still on by then. The block is
        // lifted either way.
        After(1, () => (globalRulePopup.IsOn, blocking.IsOn) = (Node.IsOn, false));
    }

    public void UpdateGlobalRanking(GlobalRankingResult result)
    {
        // Both kinds of match are added up: 30 wins of 50 and 12 of 20 give 42 points and the text
        // 42/70.
        var wins = result.RankBattleWinCount + result.ultimateArenaWinCount;
        globalRank.Text = WriteRank(result.myRank);
        globalScores.Text = Write("Ranking_SlotPoint_1", wins);
        Fill(
            globalInformations,
            $"{result.RankBattleWinCount}/{result.RankBattleCount}",
            $"{result.ultimateArenaWinCount}/{result.ultimateArenaBattleCount}",
            $"{wins}/{result.RankBattleCount + result.ultimateArenaBattleCount}",
            WriteBest(result.maxrank));
    }

    /// <summary>A panel of rules goes first.</summary>
    public override void CloseUI()
    {
        // While rules are showing, a call hides them and the popup stays. It takes a second call
        // to close it.
        if (globalRulePopup.IsOn || arenaRulePopup.IsOn)
        {
            globalRulePopup.IsOn = arenaRulePopup.IsOn = false;
            return;
        }
        // The flag is copied and cleared before closing, so the lobby's chain goes on once for
        // each forced showing, and after this popup has closed.
        var goesOn = forcedProcess;
        forcedProcess = blocking.IsOn = false;
        base.CloseUI();
        if (goesOn)
            MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI()?.StartForcedPopup();
    }

    public void OnClickGlobalButton() => globalRulePopup.IsOn = true;

    public void OnClickArenaButton() => arenaRulePopup.IsOn = true;

    public void OnClickGlobalRanking() => MainManager.Popup.OpenPopup<Ui_GlobalRankingPopup>()?.Show();

    public void OnClickArenaRanking() => MainManager.Popup.OpenPopup<Ui_SurvivalInfoPopup>()?.Show();

    private static string Write(string key, long value) => Write(key, GameConfig.ChangeNumbertoKNumber(value));

    private static string Write(string key, string value) =>
        GameConfig.StringFormat(MainManager.Localization.GetUILocalizedValue(key), value);

    private static string WriteRank(int rank) =>
        rank > 0 ? Write("Ranking_SlotRank_2", rank) : Write("Ranking_SlotRank_2", "–");

    /// <summary>
    /// Without a rank this is the bare dash, whereas WriteRank() puts the dash into its sentence.
    /// </summary>
    private static string WriteBest(int rank) => rank > 0 ? Write("Ranking_SlotInfo_6_Value", rank) : "–";

    private static void Fill(List<Label> labels, params string[] texts)
    {
        // Texts go to labels by position, and Zip stops at the shorter of the two, so labels
        // beyond the texts keep what they had.
        foreach (var (label, text) in labels.Zip(texts))
            label.Text = text;
    }

    private void ShowArena(UltimateArenaInformationResult arena)
    {
        var record = arena.userUltimateArenaDto ?? new UserUltimateArenaDto();
        arenaRanking.IsOn = true;
        arenaRank.Text = WriteRank(arena.ultimateArenaRankInfo?.rank ?? 0);
        arenaScores.Text = Write("Ranking_SlotPoint_2", arena.ultimateArenaRankInfo?.score ?? 0);
        Fill(
            arenaInformations,
            $"{record.winCount}/{record.battleCount}",
            $"{record.totalWinCount}/{record.totalBattleCount}",
            WriteBest(record.maxRank));
        // When the time is up, the panel changes to settling without a new call of Show().
        remainTimeText.Until(Season!.CloseTime, ShowSettling);
    }

    private void ShowSettling()
    {
        (arenaRanking.IsOn, arenaProcessing.IsOn) = (false, true);
        openTimeText.Until(Season?.OpenTime ?? Clock.Utc, () =>
        {
            // The rules have to be hidden first. With one of them on, CloseUI() would just hide it
            // and return, and the popup would stay open.
            globalRulePopup.IsOn = arenaRulePopup.IsOn = false;
            CloseUI();
        });
    }
}
