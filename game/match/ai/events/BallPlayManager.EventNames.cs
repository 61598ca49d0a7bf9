/*
 * Maps the separately named entry points of three event games and the practice onto shared
 * methods, passing the EventGameKind that tells them apart. Methods returning IEnumerator<Wait>
 * hand over steps for the caller to run, while the void ones act at once or start the steps with
 * Run. A change in a shared method therefore reaches all the names that lead to it.
 */
namespace baseballplay;

// Each game's own names for the steps that all share. "Event game 4" is the server's third.
public partial class BallPlayManager
{
    /// <summary>
    /// The usual way in: it stores the loading object and starts the loading, which goes on to
    /// opening and first batter by itself.
    /// </summary>
    public void initGameEventGame1(Node loadObj) => EnterEventGame(EventGameKind.Distance, loadObj);
    public void initGameEventGame2(Node loadObj) => EnterEventGame(EventGameKind.Target, loadObj);
    public void initGameEventGame4(Node loadObj) => EnterEventGame(EventGameKind.Direction, loadObj);
    public void initGamePractice(Node loadObj) => EnterEventGame(EventGameKind.Practice, loadObj);

    /// <summary>
    /// Skips storing loadObj and turning bUpdate off; nothing happens until the returned steps are
    /// run.
    /// </summary>
    public IEnumerator<Wait> loadObjectEventGame1() => LoadEventGame(EventGameKind.Distance);
    public IEnumerator<Wait> loadObjectEventGame2() => LoadEventGame(EventGameKind.Target);
    public IEnumerator<Wait> loadObjectEventGame4() => LoadEventGame(EventGameKind.Direction);
    public IEnumerator<Wait> loadObjectPractice() => LoadEventGame(EventGameKind.Practice);

    /// <summary>
    /// Sets modes, teams and rules at once, without loading anything.
    /// </summary>
    public void initEventGame1_Setting() => SetEventGame(EventGameKind.Distance);
    public void initEventGame2_Setting() => SetEventGame(EventGameKind.Target);
    public void initEventGame4_Setting() => SetEventGame(EventGameKind.Direction);
    public void initPractice_Setting() => SetEventGame(EventGameKind.Practice);

    /// <summary>
    /// The opening starts the game itself when it is done, so StartGame need not be called after
    /// it.
    /// </summary>
    public void EventGame1_Opening() => Run(OpenEventGame(EventGameKind.Distance));
    public void EventGame2_Opening() => Run(OpenEventGame(EventGameKind.Target));
    public void EventGame4_Opening() => Run(OpenEventGame(EventGameKind.Direction));
    public void Practice_Opening() => Run(OpenEventGame(EventGameKind.Practice));

    public void EventGame1_StartGame() => Run(StartEventGame(EventGameKind.Distance));
    public void EventGame2_StartGame() => Run(StartEventGame(EventGameKind.Target));
    public void EventGame4_StartGame() => Run(StartEventGame(EventGameKind.Direction));
    public void Practice_StartGame() => Run(StartEventGame(EventGameKind.Practice));

    /// <summary>
    /// Comes back to the plate for the next pitch, or loads the batter first if that is still due.
    /// </summary>
    public void returnBattingView_EventGame1() => ReturnToEventPlate(EventGameKind.Distance);
    public void returnBattingView_EventGame2() => ReturnToEventPlate(EventGameKind.Target);
    public void returnBattingView_EventGame4() => ReturnToEventPlate(EventGameKind.Direction);
    public void returnBattingView_Practice() => ReturnToEventPlate(EventGameKind.Practice);

    /// <summary>
    /// bNewBatter matters just where the player bats; the target game does not read it.
    /// </summary>
    public IEnumerator<Wait> EventGame1_PitchReadyProcess(bool bNewBatter) =>
        ReadyEventPitch(EventGameKind.Distance, bNewBatter);
    public IEnumerator<Wait> EventGame2_PitchReadyProcess(bool bNewBatter) =>
        ReadyEventPitch(EventGameKind.Target, bNewBatter);
    public IEnumerator<Wait> EventGame4_PitchReadyProcess(bool bNewBatter) =>
        ReadyEventPitch(EventGameKind.Direction, bNewBatter);
    public IEnumerator<Wait> Practice_PitchReadyProcess(bool bNewBatter) =>
        ReadyEventPitch(EventGameKind.Practice, bNewBatter);

    /// <summary>
    /// The ending needs no kind, because the game's ids come from eventStartGame.
    /// </summary>
    public void End_EventGame1() => Run(EndEventGame());
    public void End_EventGame2() => Run(EndEventGame());
    public void End_EventGame4() => Run(EndEventGame());

    /// <summary>
    /// True means another pitch follows. On false the ending is already running, so End_EventGame
    /// must not be called as well.
    /// </summary>
    public bool checkBattingViewReturn_EvetGame1() => CheckEventReturn();
    public bool checkBattingViewReturn_EvetGame4() => CheckEventReturn();
    public void initPitcher_EventGame2() => initPitcher_EventGame1();
    public void initPitcher_EventGame4() => initPitcher_EventGame1();
    /// <summary>
    /// Uses the same drawn change-up pitch as the distance game.
    /// </summary>
    public void ai_RandomPitch_EventGame4(int pitchCount) => ai_RandomPitch_EventGame1(pitchCount);
    public IEnumerator<Wait> initEvent2GameLineup() => initEventGameLineup();
    /// <summary>
    /// Borrowed from the target game, so the batter and ball are prepared at the call and the
    /// loading follows in the returned steps.
    /// </summary>
    public IEnumerator<Wait> initInningBatter_EventGame4() => initInningBatter_EventGame2();
}
