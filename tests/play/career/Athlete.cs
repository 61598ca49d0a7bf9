/*
 * Plays matches from the tap that starts them to the return to the lobby, and notes each outcome
 * in the diary. The public methods find their way to a match, then share PlayOut, which waits for
 * it to load and plays it step by step with TouchHands. Stadium and arena matches leave through
 * LeaveResult, event games through their own popup, and both end in Leave. The game's
 * BallPlayManager holds the running match, so its data has to be read before the result is left.
 */
using LateInnings.Season;
using static LateInnings.Play.Sight;
using Page = LateInnings.Ui_BottomMainMenu.eBottomMenu;

namespace LateInnings.Play;

/// <summary>The player on the field: matches in his highest stadium, in the arena, and event games.</summary>
internal sealed class Athlete(Walker walker, Finger finger, Diary diary, MemoryGauge memory)
{
    /// <summary>
    /// Counted in rounds of PlayOut's loop: 216,000 steps, an hour of the game at 60 steps a
    /// second.
    /// </summary>
    private const int LongestMatch = 60 * 60 * 60;

    private static BallPlayManager? Match => BallPlayManager.GetInstance;

    public static bool IsArenaOpen => Stadium >= GameConfig.UltimateArenaOpenStadium
        && Home.UltimateArenaObj.State == Ui_IconArena.States.Playing;

    /// <summary>
    /// Nothing is tapped to start this match: the caller's lessons must already have led into it.
    /// </summary>
    public void PlayFirstMatch()
    {
        walker.Do(Lessons.Pitching);
        PlayInStadium(1);
    }

    public void PlayMatch()
    {
        // Read before the match, because a victory may raise Stadium and the match belongs to the
        // one where it was played.
        var stadium = Stadium;
        finger.GoTo(Page.Home);
        while (Home.SelectStadium != stadium)
        {
            finger.Change(Home.SelectStadium < stadium ? Home.RightButton : Home.LeftButton, static () => Home.SelectStadium);
        }

        Start(Home.PlayButton.Node);
        PlayInStadium(stadium);
    }

    public void PlayInArena()
    {
        finger.GoTo(Page.Home);
        var play = finger.Open(Home.UltimateArenaObj.Node, Window<Ui_SurvivalWindow>).playButton;

        // This search waits for the relay, which takes real time.
        walker.Do("pace 2");
        finger.Tap(play);
        finger.Wait(static () => !IsInLobby, "an opponent in the arena");
        walker.Do("pace 0");
        diary.Note(Deed.ArenaMatch);
        // The match is noted before it is played and the win after it, so a draw or a defeat still
        // counts as an arena match.
        if (PlayOut() == Outcome.Won)
        {
            diary.Note(Deed.ArenaWin);
        }

        LeaveResult();
        finger.GoTo(Page.Home);
        var arena = finger.Open(Home.UltimateArenaObj.Node, Window<Ui_SurvivalWindow>);
        // The cells are searched anew after each claim, so the loop ends when no milestone is left
        // to claim.
        while (arena.road.Cells.FirstOrDefault(static cell => cell.IsClaimable) is { } milestone)
        {
            finger.Tap(milestone.Node.Find<Button>()!);
            finger.ReturnTo(arena);
            diary.Note(Deed.ArenaReward);
        }
    }

    /// <summary>The three games take turns.</summary>
    public void PlayEventGame()
    {
        finger.GoTo(Page.Home);
        var modes = All<Ui_ModeSelectItem>(finger.Open(Named(Home, "modeObj"), Popup<Ui_ModeSelectPopup>));
        var games = modes.FindAll(static mode => mode.EventGameRewardObject.IsOn);
        // The diary's count picks the game: with three on offer and four already played, 4 % 3
        // takes the one at index 1. Noting the deed below is what moves the turn on.
        var mode = games[diary.CountOf(Deed.EventGame) % games.Count];
        Start(finger.Open(mode.ItemButton.Node, Window<Ui_EventGame>).freePlayButton);
        PlayOut();
        finger.Wait(static () => Popup<UI_EventGameResultPopup>() is { ButtonsObj.IsOn: true }, "the event game's result");
        var result = Popup<UI_EventGameResultPopup>()!;
        diary.Note(Deed.EventGame);
        if (result.OpenButton.IsOn)
        {
            finger.Tap(result.OpenButton);
            diary.Note(Deed.Chest);
        }

        Leave(result.ExitButton);
    }

    /// <summary>A stadium that isn't on his machine is fetched first, and then he has to tap again.</summary>
    private void Start(Node button)
    {
        finger.Tap(button);
        // Half a second, 30 steps, is the time that the popup has to appear. If it isn't there by
        // then, the first tap is taken to have been enough.
        walker.Pass(0.5);
        if (Popup<Ui_MessagePopup>() is { BlueButton.Node.IsActive: true })
        {
            walker.Do("tap Ui_MessagePopup/@ButtonTxt.Ok");
            finger.Tap(button);
        }
    }

    private void PlayInStadium(int stadium)
    {
        // The tuple is evaluated from left to right, so his power is the one he had before the
        // match, not after its rewards.
        var (power, outcome) = (Own.GetTotalTeamPower(), PlayOut());
        var opponents = pvpmanager.Instance.GetOppProfile()!.battleDeck!.cards!;
        var against = opponents.Sum(static card => Coach.WorthOf(new CardInfo(0, card.cardDataIndex, card.level, 0)));
        diary.NoteMatch(stadium, outcome, power, against);
        LeaveResult();
    }

    /// <summary>
    /// Used for stadium, arena and event games alike; it neither records the match nor leaves its
    /// result, which is up to the caller.
    /// </summary>
    private Outcome PlayOut()
    {
        // A match that is over doesn't count, so one that has just ended can't be mistaken for the
        // next.
        walker.Await(static () => Match is { bGameOver: false, bLoadingComplete: true }, static () => "no match begins", 90);
        var (match, hands) = (Match!, new TouchHands((uint)Random.Shared.Next()));
        for (var steps = 0; !match.bGameOver; steps++)
        {
            if (steps == LongestMatch)
            {
                throw new RoadFailure($"the match doesn't end: {match.playState}, {match.eventProcess}");
            }

            // While a tutorial is on, a round goes either to the lesson or to the hands, so the
            // two never touch the screen in the same round.
            if (Mode.instantTutoMode == Mode.InstanceTutorial.None || !TakeLesson(hands))
            {
                hands.Play(match);
            }

            memory.Watch(match);
            walker.Step();
        }

        hands.LetGo();
        // The sign is cast straight to Outcome, whose values must therefore stay 1, 0 and -1: a
        // score of 3 to 5 gives -1.
        return (Outcome)Math.Sign(match.nGameScore[0] - match.nGameScore[1]);
    }

    /// <summary>
    /// True when a lesson's popup was open and has been dealt with; false leaves the round to the
    /// hands.
    /// </summary>
    private bool TakeLesson(TouchHands hands)
    {
        if (BallPlayManager.Hud.Tutorial is not { } lesson)
        {
            return false;
        }

        if (!lesson.powerbattingPopup.IsActive && !lesson.hitballPopup.IsActive)
        {
            return false;
        }

        // The hands let go first, because the lesson's own taps follow.
        hands.LetGo();
        walker.Do(lesson.powerbattingPopup.IsActive ? Lessons.Power : "wait 1\ntap 375,1200");
        return true;
    }

    /// <summary>The day's first victory brings a chest for an ad. It is the only one that he watches without need.</summary>
    private void LeaveResult()
    {
        ResultWindow? result = null;
        walker.Await(() => (result = World.Current.Find<ResultWindow>()) != null, static () => "no result comes", 90);
        // Either the exit or the gift may come first. The gift has to be dealt with before the
        // exit is tapped.
        finger.Wait(() => result!.ExitButtonObject.IsOn || Popup<Ui_AdsVictoryGiftPopup>() != null, "the way out");
        memory.Look();
        if (Popup<Ui_AdsVictoryGiftPopup>() is { } gift)
        {
            finger.WatchAd(gift.AdButton.Node);
            diary.Note(Deed.Chest);
        }

        Leave(result!.ExitButtonObject);
    }

    /// <summary>
    /// ReturnTo runs after the lobby is there, so it deals with what has opened over the lobby and
    /// not with the result.
    /// </summary>
    private void Leave(Node exit)
    {
        finger.Tap(exit);
        finger.Wait(static () => IsInLobby, "the lobby");
        finger.ReturnTo(null);
    }
}
