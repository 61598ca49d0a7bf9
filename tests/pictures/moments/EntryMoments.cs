/*
 * Puts up the screens before and after a match with invented results, without playing one. Each
 * action opens its window or popup and feeds it by hand what a picture needs. The result screens
 * share a path: Result makes the player, opens the window and sets score and opponent, and then
 * the caller declares a win, loss or draw; Lose does this for the defeats.
 */
using baseballplay;

namespace LateInnings.Pictures;

/// <summary>Into a match and out of it.</summary>
internal sealed class EntryMoments : IMoments
{
    /// <summary>
    /// Used from both sides: the winner's changes are the gain and the loser's the loss, so a win
    /// and a defeat pass the two in opposite order.
    /// </summary>
    private static readonly BattleResultChangesDto s_gain = new() { trophy = 30, coin = 120, seasonClanToken = 3 };
    private static readonly BattleResultChangesDto s_loss = new() { trophy = -12 };

    /// <summary>
    /// Each read builds a new table, and no screen opens until one of its actions is run.
    /// </summary>
    public Dictionary<string, Action> Moments => new()
    {
        ["search"] = static () => Search(),
        ["search_found"] = static () => Search().ShowMatchedMessage(),
        ["match_loading"] = static () =>
        {
            LoadingSceneManager.nextScene = SceneNames.MatchLoading;
            MainManager.Network.BattleStadiumIndex = GameConfig.TooltipConditionValue = 1;
            // The loading component is switched off as soon as it is made, which leaves the layout
            // standing as a still screen.
            MainManager.AssetBundle.ResourcesLoad<Layout>("UI", "MatchLoading")!.Create<UILoading>(null)!.Enabled = false;
        },
        ["recovery"] = static () =>
        {
            LobbyMoments.BePlayer();
            MainManager.Popup.OpenPopup<Ui_BattleRecoveryPopup>()!.Show(1, new EndBattleRecoveryResult
            {
                OpponentNickname = "Dex Ortega",
                BattleStartTime = "2026-05-17T19:42:00Z",
                PlayerChanges = s_gain,
                ChestItem = LobbyMoments.Chest(2),
            });
        },
        ["result_win"] = static () =>
        {
            var window = Result(Mode.MatchResultTypes.Normal, 5, 3);
            window.SetRematchAble(true);
            window.SetMatchingResultWinner(true, new BagInfo(LobbyMoments.Chest(4)), s_gain, s_loss, false, false);
            window.CallBackGetOpponentStateRematch(new RematchStateDto { OwnerOpinion = 1 });
        },
        ["result_slots_full"] = static () =>
            Result(Mode.MatchResultTypes.GiveUpWin, 5, 0).SetMatchingResultWinner(true, null, new(), s_loss, false, true),
        ["result_loss"] = static () => Lose(Mode.MatchResultTypes.Normal),
        ["result_given_up"] = static () => Lose(Mode.MatchResultTypes.GiveUpLose).OnClickRequestReMatch(),
        ["result_draw"] = static () => Result(Mode.MatchResultTypes.Normal, 3, 3).SetMatchingResultDraw(),
        ["result_invalid"] = static () => Result(Mode.MatchResultTypes.Invalid, 2, 1).SetMatchingResultDraw(),
        ["result_rematch"] = static () =>
        {
            // Starts from a finished defeat, then swaps the result for the rematch by switching
            // the two objects directly, and writes the trophy counts itself.
            var window = Lose(Mode.MatchResultTypes.Normal);
            (window.resultObject.IsOn, window.rematchObject.IsOn) = (false, true);
            (window.rematchMyTrophyCount.Text, window.rematchOpponentTrophyCount.Text) = ("672", "-");
        },
    };

    /// <summary>
    /// Returns the window so that "search_found" can go on from the same state.
    /// </summary>
    private static Ui_SearchMatching Search()
    {
        var window = MainManager.UI.OpenWindow<Ui_SearchMatching>()!;
        window.situation.Show(MainManager.Database.LoadStadiumBaseData(2)!);
        return window;
    }

    private static Ui_MatchingResult Lose(Mode.MatchResultTypes type)
    {
        // Set before the window is opened, so that it is already on when the result is put in.
        GameConfig.Rematch_ContentEnable = true;
        var window = Result(type, 2, 4);
        // The player's own changes come before the opponent's, and there is no bag for a defeat.
        window.SetMatchingResultWinner(false, null, s_loss, s_gain, false, false);
        window.ShowVictoryExitButton();
        return window;
    }

    /// <summary>
    /// Leaves the outcome open: callers still have to call SetMatchingResultWinner or
    /// SetMatchingResultDraw.
    /// </summary>
    private static Ui_MatchingResult Result(Mode.MatchResultTypes type, int mine, int opponents)
    {
        LobbyMoments.BePlayer();
        var window = MainManager.UI.OpenWindow<Ui_MatchingResult>()!;
        window.SetScore(type, mine, opponents);
        window.SetMatchingResult(3, new BattleUserDto
        {
            nickname = "Dex Ortega",
            PortraitType = 9,
            tier = (int)GameDefine.Tier.Tier_C1,
            clanBadge = new BattleClanDto { clanName = "Iron Wolves", emblemIconType = 4, emblemColorType = 3 },
        });
        return window;
    }
}
