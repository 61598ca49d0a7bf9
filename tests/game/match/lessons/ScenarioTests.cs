/*
 * Checks how a scenario bot settles the result of a pitch and how a stage's script hands out
 * at-bats and pitches. Enter selects the bot type and the stage, then has the manager load the
 * scenario. The first test repeats the bot's decision many times and compares the set of results
 * with the expected group; the second walks through one script call by call.
 */
using static baseballplay.BallPlayManager.JJ_SpecificState;
using static LateInnings.Tests.Match.ScenarioTests.Expected;
using Stage = baseballplay.Mode.Scenario_StageName;

namespace LateInnings.Tests.Match;

public sealed class ScenarioTests : ControlStand
{
    /// <summary>
    /// Untouched and Take both stand for a set holding just None. They differ in the batter's swing
    /// flag, which is checked separately: Take demands NoSwing and the others forbid it.
    /// </summary>
    public enum Expected { Untouched, AnySingle, AnyDouble, AnyGrounder, AnyOut, DeepFly, Foul, Take }

    [Theory]
    [InlineData(Stage.ScenarioHittingLearn1, false, 2, ControlValue.Normal, Untouched)]
    [InlineData(Stage.ScenarioHittingLearn1, false, 2, ControlValue.Miss, DeepFly)]
    [InlineData(Stage.ScenarioSmallHurdle, true, -1, ControlValue.Bad, DeepFly)]
    [InlineData(Stage.ScenarioSmallHurdleLose, true, -1, ControlValue.Bad, AnyOut)]
    [InlineData(Stage.ScenarioSmallHurdle, false, 1, ControlValue.PinPoint, Take)]
    [InlineData(Stage.ScenarioSmallHurdle, false, 0, ControlValue.Bad, Foul)]
    [InlineData(Stage.ScenarioHurdleLoseCalmDown, false, 4, ControlValue.Bad, AnyDouble)]
    [InlineData(Stage.ScenarioHurdleLoseCalmDown, false, 3, ControlValue.PinPoint, AnyGrounder)]
    [InlineData(Stage.ScenarioFirstLoseHurdle, false, 4, ControlValue.PinPoint, AnySingle)]
    [InlineData(Stage.ScenarioFirstLoseHurdle, false, 1, ControlValue.PinPoint, AnyGrounder)]
    [InlineData(Stage.ScenarioHurdleWinNoUpgrade, true, -2, ControlValue.Miss, AnyDouble)]
    [InlineData(Stage.ScenarioHurdleWinNoUpgrade, false, 2, ControlValue.Normal, AnySingle)]
    public void A_stage_steers_the_bots_ball_by_the_lead_and_the_pitch(
        Stage stage, bool isTop, int lead, ControlValue control, Expected expected)
    {
        Begin(myTurn: false);
        // Comes before the score is written, so the lead under test is the one in force when the
        // bot decides.
        Enter(stage);
        (Manager.bTopInning, Manager.nGameScore[0], Manager.nGameScore[1]) = (isTop, 3 + lead, 3);
        Manager.pitcher.controlValue = control;
        HashSet<BallPlayManager.JJ_SpecificState> results = [];
        // The choice varies between calls, so 200 rounds give each member of a group such as
        // AnyOut the chance to turn up. State and flag are reset every round, or an old result
        // would be counted again.
        for (var pitch = 0; pitch < 200; pitch++)
        {
            (Manager.jjspecificState, Manager.bOffense_JJ_Going) = (None, false);
            Manager.scenariobotActiveCheck();
            // A state counts only while the flag says it is in force; otherwise the round is
            // recorded as None.
            results.Add(Manager.bOffense_JJ_Going ? Manager.jjspecificState : None);
        }

        BallPlayManager.JJ_SpecificState[] possible = expected switch
        {
            AnySingle => [JJ_Must_Grounder_Signle, JJ_Must_Fly_Single],
            AnyDouble => [JJ_Must_Grounder_Double, JJ_Must_Fly_Double],
            AnyGrounder => [JJ_Must_Grounder_Out, JJ_Must_DoublePlay_Out],
            AnyOut => [JJ_Must_Grounder_Out, JJ_Must_DoublePlay_Out, JJ_Must_Fly_Out, JJ_Must_Short_Fly_Out],
            DeepFly => [JJ_Must_Big_Fly_Out],
            Foul => [JJ_Must_Foul],
            _ => [None],
        };
        // The sets must match exactly: a missing result fails as much as a surplus one. Order
        // sorts by enum value, so the groups above have to be listed in that order.
        Assert.Equal(possible, results.Order());
        Assert.Equal(expected == Take, Manager.batter.aiSwingFlag == Batter.AISwingFlag.NoSwing);
    }

    [Fact]
    public void The_script_gives_each_at_bat_its_ball_and_its_pitches_while_the_lead_fits()
    {
        Begin(myTurn: true);
        (Mode.bVelmoMode, Manager.pitchCount) = (true, 1);
        Enter(Stage.ScenarioHittingLearn1);
        // checkScenario must run first, as it selects the entry whose pitch is then asked for.
        Assert.True(Manager.checkScenario() && Manager.checkScenarioPitch());
        Assert.Equal(BallPlayManager.s_jujack_batting.Hit_Long, Manager.curScenaroiValue!.jujack);

        Assert.True(Manager.checkScenario());
        Assert.False(Manager.checkScenarioPitch());
        // One more run for side 0 shifts the lead before the pitcher chooses; the pitch must then
        // be exactly the curve at 120, -120.
        Manager.nGameScore[0]++;
        Manager.pitcher.aiCourseSelect();
        Assert.Equal((PitchingArsenal.CURVE, 120f, -120f),
            (Manager.pitcher.selectedBallIndex, Manager.pitcher.courseX, Manager.pitcher.courseY));

        // Count makes all twenty calls, even after a refusal: nine are accepted and eleven
        // refused, after which no pitch is offered either.
        Assert.Equal(9, Enumerable.Range(0, 20).Count(_ => Manager.checkScenario()));
        Assert.False(Manager.checkScenarioPitch());
    }

    /// <summary>
    /// The type and stage are set first because scenarioSetting takes no arguments and has to find
    /// them in Mode.
    /// </summary>
    private void Enter(Stage stage)
    {
        (Mode.pnr_botType, Mode.scenario_StageName) = (Mode.PNR_BotType.PNR_SCENARIOBOT, stage);
        Manager.scenarioSetting();
    }
}
