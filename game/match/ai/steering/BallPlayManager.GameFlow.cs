/*
 * Answers each question about requested scenes with a neutral value and does nothing when told to
 * set one up. The steering can therefore call these methods at any time without a change to
 * jjspecificState, the ball or the flags. No state is kept here, and the order of the calls
 * doesn't matter.
 */
namespace baseballplay;

// Scenes that a match is asked to contain.
public partial class BallPlayManager
{
    public void gameFlowPreSetting() { }
    public void checkGameFlow_Pre_JJState() { }
    public void checkGameFlowJJState() { }
    /// <summary>
    /// False means that no scene asks for the park's influence to be left out.
    /// </summary>
    public bool checkNoParkFactor_by_GameFlow() => false;
    public int offenseWinningGab(int AddScore) => 0;

    public void InitGameFlow() { }
    /// <summary>
    /// checkVariousJujack stops after clearing the old batter's values when this is true. With
    /// false it goes on to the strike-out flag, setJJState and setRJState, so a change here
    /// switches off the usual steering for that batter.
    /// </summary>
    public bool checkGameFlowManager() => false;
    /// <summary>
    /// The keyword methods return the default of GameFlowKeyword, whose underlying value is zero if
    /// it is an enum.
    /// </summary>
    public GameFlowKeyword settingKeywordIntoGame_basic() => default;
    public GameFlowKeyword settingKeywordIntoGame_type1() => default;
    public GameFlowKeyword settingKeywordIntoGame_type2() => default;
    public GameFlowKeyword settingKeywordIntoGame_type3() => default;
    public GameFlowKeyword clutchKeyword() => default;
    public GameFlowKeyword batterKeyword() => default;
    public GameFlowKeyword pitcherKeyword() => default;
    public GameFlowKeyword fielderKeyword() => default;
    public GameFlowKeyword runnerKeyword() => default;
    public GameFlowKeyword etcKeyword() => default;
    public bool checkKeywordAvaiable(GameFlowKeyword keyword) => false;
    public bool checkBatterSkillAvailable(int team, SkillIndex[] skills) => false;
    public bool checkPitcherSkillAvailable(int team, SkillIndex[] skills) => false;
    public bool checkKeywordCondition() => false;
    public bool checkBatterKeywordAndSkill(SkillIndex skill) => false;
    public bool checkPitcherKeywordAndSkill(SkillIndex skill) => false;
    public bool throwingSkillCondition(int position) => false;
    public bool doubleplayCondition(int position, int wanted) => false;
    public SkillIndex checkCurrentBatterSkillAvailable(SkillIndex[] skills, int value) => default;
    public SkillIndex checkCurrentPitcherSkillAvailable(SkillIndex[] skills) => default;
    /// <summary>
    /// -1 can't be an index, so a caller has to test for it before looking up a fielder.
    /// </summary>
    public int checkFielderSkillAvailable(SkillIndex skill) => -1;
    /// <summary>
    /// The exclamation mark just quiets the null check; the result is null at run time and must not
    /// be dereferenced.
    /// </summary>
    public FieldingKeywordCondition genCondition(SkillIndex skill, int position) => null!;

    public void gameFlowErrorPreSetting() { }
    public void gameFlowFieldSkillSetting() { }

    public void gameFlowHomerunSetting() { }
    public void gameFlowFenceHitSetting() { }
    public void gameFlowNoHomerunSetting() { }
    public void gameFlowNoHitSetting() { }
    public void gameFlowErrorExceptionSetting() { }
    public void gameFlowDefensiveSkillSetting() { }
    public void gameFlowRunningSkillSetting() { }
    public void gameFlowBatterSkillSetting() { }
    public void gameFlowPitcherSkillSetting() { }
    public void pitcherSkillJujack_grounder_fly() { }
    public void gameFlowGrounderSetting(int pos) { }
    public void GameFlow_MakeFlyOut(int pos) { }
    public void GameFlow_MakeDivingCatch(int pos) { }
    public void GameFlow_MakeJumpCatch(int pos) { }
    public void GameFlow_MakeShorFly(int pos) { }
    public void GameFlow_MakeThrowingSkill(int pos, int dash) { }
    public void GameFlow_MakeHomerunCatch(int pos) { }
    public void GameFlow_MakeCompatibility(int pos) { }
    public bool GameFlow_FoulException() => false;
    public bool flyPossible(int pos) => false;
    /// <summary>
    /// As above, -1 stands for no fielder and not for a position.
    /// </summary>
    public int getErrorJujackFielder() => -1;

    public bool checkMyOffenseType(GameFlowKeyword keyword) => false;
    public bool fastballType(PitchingArsenal type) => false;
    public int getRemainOutCount() => 0;
    public int nearInfieldAngle(float angle) => 0;
    public int nearOutfieldAngle(float angle) => 0;
    public void gameFlowStroingGrounderHit() { }
    public void gameFlowStroingLinerHit() { }
    public void gameFlowFlySetting() { }
    public void GameFlow_MakeGrounder() { }
}
