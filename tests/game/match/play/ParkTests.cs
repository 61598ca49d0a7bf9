/*
 * Checks the stadium's geometry and wind: where the fence and foul lines run, how high a ball must
 * be to clear the fence, how wind acts and which parts of the field the batting game accepts. Most
 * tests load a stadium through Ballpark and question its FieldInfoManager directly, without
 * hitting a ball.
 */
namespace LateInnings.Tests.Match.Play;

public class ParkTests
{
    /// <summary>
    /// Also feeds the tests of the flying ball, so a number added here runs there too.
    /// </summary>
    public static TheoryData<int> Stadiums => [1, 2, 3, 4, 5, 6, 7, 8];

    [Theory]
    [MemberData(nameof(Stadiums))]
    public void A_stadium_has_its_fence_in_front_of_the_foul_poles(int stadium)
    {
        var park = new Ballpark(stadium).Park;
        var fence = Enumerable.Range(0, 11).Select(index => park.fence[index]).ToArray();

        Assert.Equal(fence.OrderBy(place => place.X), fence);
        Assert.Equal((0, 732, 610), (park.homeY, park.secondY, park.firstX));
        for (var position = 0; position < 9; position++)
            Assert.False(park.fenceEquation(park.getFielderPosX(position), park.getFielderPosY(position), false, false));

        // Along a foul line inside the pole, and a step to each side of it.
        var (x, y) = (park.fence_right_poleX / 2f, park.fence_right_poleY / 2f);
        // The point is halfway from home to the right pole, so five units, about half a foot,
        // decide between fair on the left and foul on the right.
        Assert.Equal((false, true), (park.foulEquation(x - 5, y, false), park.foulEquation(x + 5, y, false)));
    }

    [Theory]
    [InlineData(-1700, 100, false)] // at the left pole 143 are needed
    [InlineData(-1700, 150, true)]
    [InlineData(-20, 70, true)] // left of centre 64, right of it 143 again
    [InlineData(20, 70, false)]
    [InlineData(20, 150, true)]
    [InlineData(1700, 70, true)]
    public void A_home_run_clears_the_height_of_the_fence(float x, float beyond, bool isHomerun)
    {
        var park = new Ballpark().Park;
        var line = 0f;
        // Walks outward one unit at a time until the fence is crossed, so line is the first whole
        // step outside it.
        while (!park.fenceEquation(x, line, false, false))
            line++;

        // With the last argument true the height of the fence counts as well. At x = -20 some 64
        // are needed beyond the line, so 70 clears it; at x = 20 it takes 143, so 70 fails and 150
        // passes.
        Assert.Equal(isHomerun, park.fenceEquation(x, line + beyond, false, true));
    }

    /// <summary>
    /// The rows fit 0.05 of drag and 0.3 of sideways push per unit of speed. North at 10 gives 1 +
    /// 0.5 = 1.5; NorthEast takes about 0.7071 of each, giving 1.3535 and 2.121. South at 30 would
    /// come to -0.5 that way, but 0.5 is expected.
    /// </summary>
    [Theory]
    [InlineData(10, ParkFactorWindDirection.North, 1.5, 0)]
    [InlineData(10, ParkFactorWindDirection.NorthEast, 1.3535, 2.121)]
    [InlineData(4, ParkFactorWindDirection.South, 0.8, 0)]
    [InlineData(30, ParkFactorWindDirection.South, 0.5, 0)] // a storm doesn't push the ball
    [InlineData(10, ParkFactorWindDirection.West, 1, -3)]
    [InlineData(0, ParkFactorWindDirection.SouthEast, 1, 0)]
    public void Wind_slows_the_ball_or_blows_it_aside(int speed, ParkFactorWindDirection direction, float drag, float aside)
    {
        var park = new Ballpark().Park;
        park.SetParkFactor(speed, direction, ParkFactorDensity.Normal);
        Assert.Equal((drag, aside), (MathF.Round(park.GetWindCoef_NS(), 4), MathF.Round(park.GetWindCoef_EW(), 4)));
    }

    [Theory]
    [InlineData(AreaType.Normal_Center, 16, true)]
    [InlineData(AreaType.Normal_Center, -19, false)]
    [InlineData(AreaType.Hard_Center, 9, false)]
    [InlineData(AreaType.Normal_Left, 22, true)]
    [InlineData(AreaType.Normal_Left, -22, false)]
    [InlineData(AreaType.Hard_Left, 28, false)]
    [InlineData(AreaType.Hard_Right, -32, true)]
    [InlineData(AreaType.Hard_Right, -47, false)]
    [InlineData(AreaType.Hard_Random, 0, false)]
    public void The_batting_game_wants_balls_in_a_part_of_the_field(AreaType area, float angle, bool isInside)
    {
        // Built only for its effect on the shared state; the test then works with the static Park.
        _ = new MatchTable();
        try
        {
            Mode.gameMode = Mode.GameMode.EventGame3;
            BallPlayManager.Park.Open();
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            // Positive angles lie to the left, hence the minus before the sine. For 16 degrees x
            // is about -551, and y is about 1923 scaled by InitRatio to the field's depth.
            Assert.Equal(isInside, BallPlayManager.Park.Get_Event4_Area(area, -sin * 2000, cos * 2000 * FieldParm.InitRatio));
        }
        finally
        {
            // The mode is static and would carry over into other tests, so it is put back even
            // when the assertion fails.
            Mode.gameMode = Mode.GameMode.NormalGame;
        }
    }
}
