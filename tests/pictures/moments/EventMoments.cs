/*
 * Shows the event games from choice to result. Screens go through HoldEvents, which gives the
 * player tickets, ads and three running events, before Window or Result opens anything that shows
 * them. Moments within a game go through Play instead, which runs a live match up to a condition
 * and hands it to StagedMatch, so that its Play can carry on from there.
 */
using baseballplay;
using LateInnings.Season;

namespace LateInnings.Pictures;

/// <summary>The modes and the screens of the event games.</summary>
internal sealed class EventMoments : IMoments
{
    public Dictionary<string, Action> Moments => new()
    {
        ["event_modes"] = static () =>
        {
            HoldEvents(freePlays: 2);
            GameConfig.PlayWithFriendEnable = true;
            MainManager.Popup.OpenPopup<Ui_ModeSelectPopup>();
        },
        ["event_fence_hunt"] = static () => Window(1, freePlays: 2),
        ["event_bullseye"] = static () => Window(2, freePlays: 0),
        ["event_spray_hitter"] = static () =>
        {
            // The download state is set on the open window, which holds the progress at 40 %.
            var window = Window(3, freePlays: 1);
            window.SetChangeDownloadProcess(true);
            window.SetDownloadProgress(0.4f);
        },
        ["event_closed"] = static () => Window(1, freePlays: 1).TimeExpired(),
        ["event_rules_1"] = static () => Window(1, freePlays: 1).OnClickEventInfoButton(),
        ["event_rules_2"] = static () => Window(2, freePlays: 1).OnClickEventInfoButton(),
        ["event_rules_3"] = static () => Window(3, freePlays: 1).OnClickEventInfoButton(),
        ["event_result"] = static () => Result(50, goal: 3),
        ["event_result_no_goal"] = static () => Result(40, goal: 0),
        ["event_distance_zone"] = static () => Play(Mode.GameMode.EventGame1, static match => match.evengGame1_Score > 0, 0.1f),
        ["event_target"] = static () => Play(Mode.GameMode.EventGame2, StagedMatch.IsReady, 0.4f),
        ["event_map"] = static () => Play(Mode.GameMode.EventGame3, static match => match.eventGame1_pitchNum == 1, 1.5f),
        ["event_area"] = static () => Play(Mode.GameMode.EventGame3, static match => match.evengGame1_Score > 0, 0),
    };

    /// <summary>
    /// Plays a single match with a fixed plan, unlike StagedMatch.Until, which goes on to further
    /// ones. If the match is over before the moment comes, the loop ends there.
    /// </summary>
    private static void Play(Mode.GameMode game, Func<BallPlayManager, bool> moment, float secondsMore)
    {
        var plan = new MatchPlan(1, 0, false, new Lift(0, 0, 0)) { Game = game, IsByTouch = true };
        // Kept in StagedMatch.Live as well, because StagedMatch.Play steps that one.
        var live = StagedMatch.Live = new LiveMatch(plan);
        while (!live.IsOver && !moment(live.Manager))
        {
            live.Step();
        }

        // Part of a step counts as a whole one, and 0 seconds add none, so "event_area" stays at
        // the very moment of the score.
        StagedMatch.Play(secondsMore);
    }

    private static void HoldEvents(int freePlays)
    {
        LobbyMoments.BePlayer();
        GameConfig.Enable_Ads_EventGame_Free_Entrance = true;
        MainManager.MyInfo.SetAdsInfo([new UserAdsRewardDto { UserAdsId = 13, AdsBaseDataId = 13, RemainCount = 6 }]);
        MainManager.MyInfo.SetCurrentEventTicket([new UserTicketDto { TicketType = 2, TicketAmount = 2 }]);
        // All three events get the same free plays. They close 62.15 hours after the game clock's
        // time, that is 62 hours and 9 minutes, so the time left does not depend on the day the
        // picture is made.
        MainManager.MyInfo.SetCurrentEventGames([.. Enumerable.Range(1, 3).Select(game => new UserEventGameDto
        {
            UserEventGameId = game,
            EventGameBaseDataId = game,
            RemainFreeplayCount = freePlays,
            RewardBits = 0b11,
            ClosedAt = Clock.Utc.AddHours(62.15).ToString("s"),
        })]);
    }

    private static Ui_EventGame Window(int game, int freePlays)
    {
        HoldEvents(freePlays);
        var window = MainManager.UI.OpenWindow<Ui_EventGame>()!;
        // The event is chosen first; the prices are then written straight into the texts.
        window.SetEventGame(game);
        (window.normalPriceText.Text, window.premiumPriceText.Text) = ("$0.99", "$1.99");
        return window;
    }

    private static void Result(int score, int goal)
    {
        HoldEvents(freePlays: 1);
        var popup = MainManager.Popup.OpenPopup<UI_EventGameResultPopup>()!;
        // The chest is that of the third goal of event 1, whatever the goal reached.
        var chest = new GachaRewardResult { BaseDataId = MainManager.Database.LoadEventGameBaseData(1)!.Goal3PrizeBagIdx };
        popup.InitEventGame(1);
        // A goal above zero brings the chest and a third reward bit; with goal 0 there is no chest
        // and the bits stay 0b11, as HoldEvents set them.
        popup.SetScore(score, goal, goal > 0 ? chest : null, goal > 0 ? 0b111 : 0b11);
    }
}
