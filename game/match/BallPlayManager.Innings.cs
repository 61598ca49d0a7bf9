/*
 * Answers for the flow of innings without moving the match on. The events and settings do nothing,
 * the coroutines end before their first wait, and the checks for the end of a game, a walk-off and
 * a failed start give false. Only botcase_HomeSetting lets its argument decide the result.
 */
namespace baseballplay;

// Innings, the change of sides and the end rules.
public partial class BallPlayManager
{
    public void Event_gameOpening() { }
    public void initRule() { }
    public void Event_startInning() { }
    public void Event_ChangeInning() { }
    public void initInningParameter(bool fieldInitSetting) { }
    public bool checkGoodByeGame() => false;
    /// <summary>
    /// 0 for either team, the same as in a tied game.
    /// </summary>
    public int getScoreGab(int team) => 0;
    public bool checkWalkOffSound(int offenseScore, int defenseScore, bool bHomerun, bool bError) => false;
    public void setFieldBack(FieldBackPosition pos) { }

    public IEnumerator<Wait> startInningProcess() { yield break; }
    public IEnumerator<Wait> changeProcess() { yield break; }
    public void changeInningParm() { }
    public bool checkEndGame() => false;
    public bool checkBattleRealStartFail() => false;
    public void setInningScoreClose(bool topInning) { }
    public void setRunnerFieldBack(bool[] bOnbase) { }
    public IEnumerator<Wait> runnerFieldBackPan(bool[] bOnbase) { yield break; }

    public void setChangeInning(bool changeInning) { }
    public void changeInningSetting() { }
    /// <summary>
    /// Finishes at once for both values of bStart, so code that waits for it goes on without a
    /// pause.
    /// </summary>
    public IEnumerator<Wait> startInningDelay(bool bStart) { yield break; }
    public void endStartInning() { }
    public void setInningChangeSkip() { }
    public IEnumerator<Wait> startNineTwoDelay() { yield break; }
    public void nineTwoNextRoundSetting(int count) { }
    public IEnumerator<Wait> setFastResult() { yield break; }
    public IEnumerator<Wait> setFastNextInning() { yield break; }
    public void setChangeBack() { }
    public void initInning(bool bStartGame) { }
    public void setChangeEvent() { }
    public void tieBreakerInit() { }
    public void twoOutBaseLoadModeInit() { }
    public void pitcherChangeSetting() { }
    public void batterChangeSetting() { }
    public void fielderChangeSetting() { }
    public void runnerChangeSetting() { }
    /// <summary>
    /// -1 is a value that no zero-based index can have, so it mustn't be used as one unchecked.
    /// </summary>
    public int botcase_SpecialBattingOrder() => -1;
    /// <summary>
    /// Hands the argument back, so the caller's choice of home or away stands.
    /// </summary>
    public bool botcase_HomeSetting(bool bHome) => bHome;
}
