/*
 * Checks what the player's orders do to runners: taking one more base, tagging up, dashing home
 * and turning back. The tests start from a Defense such as "011", men on second and third, and hit
 * a ball. They wait with Until for the moment at which an order is possible, since its effect
 * depends on when it is given, and then call the runner or push a button of the map.
 */
using LateInnings.Tests.Match.Fielding;

namespace LateInnings.Tests.Match.Running;

/// <summary>The player sends his runners, or calls them back.</summary>
public class OrderTests
{
    /// <summary>
    /// The first three rows share one hit, so only the orders make the difference between second
    /// and third base.
    /// </summary>
    [Theory]
    [InlineData(33, 20, 5, false, false, "0 out, 0 in, 110")]
    [InlineData(33, 20, 5, true, false, "0 out, 0 in, 101")]
    [InlineData(33, 20, 5, true, true, "0 out, 0 in, 110")]
    [InlineData(30, 12, -22, true, false, "1 out, 0 in, 100")] // that was too much
    public void A_runner_takes_a_risky_base_only_when_he_is_told_to(
        float power, float angleZ, float angle, bool goes, bool turnsBack, string result)
    {
        var play = new Defense("100").Hit(power, angleZ, angle);
        var runner = play.Run.getRunner(0)!;
        play.Until(() => runner.oneMoreBasePossibleUI);
        if (goes)
            runner.reserveOneMoreBase();
        if (turnsBack)
        {
            // He must be past second and 30% on towards third, so that turning back leaves him on
            // second and not on first.
            play.Until(() => runner is { currentPos: 1, bMoveForward: true } && runner.basePositionRate() > 0.3f);
            runner.reserveRunnerBack();
        }

        Assert.Equal(result, play.Finish().Result);
    }

    [Theory]
    [InlineData(null, "1 out, 0 in, 001")]
    [InlineData(false, "1 out, 1 in, 000")]
    [InlineData(true, "1 out, 1 in, 000")]
    public void After_a_short_fly_he_starts_for_home_only_when_he_is_told_to(bool? isCaught, string result)
    {
        var play = new Defense("001").Hit(27, 50, -22);
        if (isCaught is { } caught)
        {
            // The order is given once while the ball is in the air and once after the catch; both
            // bring him home. With null there is no order and he stays.
            play.Until(() => play.Run.getRunner(2)!.state == RunState.STANDBY && play.Ball.bBallCatched == caught);
            play.Run.getRunner(2)!.reserveBaseTag();
        }

        Assert.Equal(result, play.Finish().Result);
    }

    [Fact]
    public void Who_dashes_home_leaves_third_base_to_the_runner_behind_him_until_he_needs_it_again()
    {
        var play = new Defense("011").Hit(15, -10, 22);
        var (ahead, behind) = (play.Run.getRunner(2)!, play.Run.getRunner(1)!);
        play.Until(() => ahead.infieldRushCheck);
        ahead.reserveInfieldRush();
        var button = behind.runnerButtonObj!;
        Assert.True(button.IsOn);
        World.Current.Run(30);
        ahead.reserveRunnerBack();
        Assert.False(button.IsOn);
    }

    [Fact]
    public void Who_is_turned_back_with_the_runner_ahead_isnt_called_back_again()
    {
        var play = new Defense("011").Hit(15, -10, 22);
        var (ahead, behind, map) = (play.Run.getRunner(2)!, play.Run.getRunner(1)!, BallPlayManager.Hud.MiniMap);
        play.Until(() => ahead.infieldRushCheck);
        map.pushThirdButton();
        // The runner from second is sent 14 frames after the one ahead, so both are on their way
        // when the third base button is pushed again.
        World.Current.Run(14);
        map.pushSecondButton();
        Assert.True(behind.bMoveForward);
        World.Current.Run(5);
        map.pushThirdButton();
        Assert.False(ahead.bMoveForward || behind.bMoveForward);
        World.Current.Run(10);
        Assert.False(map.baseButton_back[1].IsOn);
    }
}
