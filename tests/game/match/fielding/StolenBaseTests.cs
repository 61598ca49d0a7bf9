namespace LateInnings.Tests.Match.Fielding;

public class StolenBaseTests
{
    [Theory]
    [InlineData("100", 0, "1-5", "1 out, 0 in, 000")]
    [InlineData("100", 99, "1-5", "0 out, 0 in, 010")]
    [InlineData("010", 0, "1-4", "1 out, 0 in, 000")]
    [InlineData("110", 99, "1-4", "0 out, 0 in, 011")] // nobody runs for first
    [InlineData("001", 99, "1", "1 out, 0 in, 000")] // into the catcher's arms
    public void A_throw_comes_as_the_catchers_roll_wants_it(string onBase, int roll, string hands, string result)
    {
        var play = new Defense(onBase);
        play[1].vsFielderRange = roll;
        play.Steal(onBase.IndexOf('1')).Finish();
        Assert.Equal((hands, result), (play.Hands, play.Result));
    }

    [Theory]
    [InlineData("100", true, 300, "1 out, 0 in, 000")] // however slow the pitcher's arm
    [InlineData("010", true, 300, "1 out, 0 in, 000")]
    [InlineData("100", false, 1100, "0 out, 0 in, 100")]
    [InlineData("001", true, 1100, "0 out, 0 in, 001")]
    public void A_runner_who_leans_is_picked_off(string onBase, bool isStealing, int rating, string result) =>
        Assert.Equal(result, new Defense(onBase, rating).PickOff(onBase.IndexOf('1'), isStealing).Finish().Result);

    [Theory]
    [InlineData(WildPitchType.Far, false, "0-2-1-0", "0 out, 0 in, 010")]
    [InlineData(WildPitchType.Near, false, "0-2-1", "0 out, 0 in, 100")] // blocked
    [InlineData(WildPitchType.Far, true, "4-2-1-0", "1 out, 0 in, 001")]
    public void The_catcher_fetches_a_pitch_that_got_away(WildPitchType type, bool isAfterBunt, string hands, string result)
    {
        var play = new Defense("100");
        _ = isAfterBunt ? play.Bunt(SimulBuntType.SACRIFY, true, 38) : play.PickOff(0, false);
        play.Finish().NextPitch();
        play.Manager.pitcher.wildPitchType = type;
        play.Field.setWildPitchState(FieldParm.WildPitchCase.RunnerOnBase);
        play.Finish();
        Assert.Equal((hands, result), (play.Hands, play.Result));
    }
}
