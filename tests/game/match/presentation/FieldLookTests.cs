using LateInnings.Tests.Match.Play;

namespace LateInnings.Tests.Match;

public sealed class FieldLookTests
{
    private const float ScoreBoard = 250; // pixels from the top

    [Theory]
    [InlineData(30, 70, 5)]
    [InlineData(34, 50, -25)]
    [InlineData(38, 30, 20)]
    [InlineData(44, 35, -10)]
    public void A_fly_and_its_shadow_stay_in_sight(float power, float angleZ, float angle)
    {
        var park = new Ballpark();
        Hit(park, power, angleZ, angle);
        park.Until(() =>
        {
            foreach (var part in (Node[])[park.Ball.ballObj, park.Ball.Node])
                Assert.InRange(CameraManager.fieldWorldToScreenPoint(part.Position).Y, 100, Phone.Height - ScoreBoard);
            return park.Ball.bBound;
        });
    }

    [Fact]
    public void Every_home_run_comes_down_beyond_the_painted_wall()
    {
        var homeRuns = 0;
        for (var power = 33f; power < 45 && homeRuns < 3; power += 0.5f)
        {
            var park = new Ballpark(7);
            Hit(park, power, 32, 40);
            if (!park.Ball.bHomeRunGuess)
                continue;
            homeRuns++;
            var rail = FieldParm.ScreenY(park.Ball.getFencePosition().Y) + park.Park.wallHeight;
            park.Until(() => park.Ball is { nBallDZ: < 0, nBallZ: < 15 });
            Assert.True(park.Ball.ballObj.Position.Y > rail, $"power {power}: {park.Ball.ballObj.Position.Y} below {rail}");
        }

        Assert.Equal(3, homeRuns);
    }

    [Fact]
    public void Batter_and_pitcher_wear_the_faces_of_their_cards()
    {
        var mound = new Mound(myTurn: true);
        var uniform = Uniform.Of(mound.Manager, isBatting: true);
        foreach (var (card, face) in new (int, string?)[] { (2, "02"), (57, "57"), (5000, null) })
        {
            Dresser.Batter(mound.Batter.anim, PlayerBody.Fat, card, 7, uniform);
            Dresser.Pitcher(mound.Pitcher.anim, PlayerBody.Thin, 2, card, 7, uniform);
            Assert.Equal(face, mound.Batter.anim.State.Slot("face")!.Piece);
            Assert.Equal(face, mound.Pitcher.anim.State.Slot("face")!.Piece);
        }
    }

    [Theory]
    [InlineData(Uniform.Classic, 0xB3262E, Uniform.Classic, 0xE8B93B)]
    [InlineData(Uniform.Standard, 0x6FB7E0, Uniform.TwoTone, 0x64A5CA)]
    [InlineData(Uniform.Standard, 0xF4F4F0, Uniform.Classic, 0x6FB7E0)]
    public void Two_teams_never_wear_the_same_shirts(int myStyle, int mySecond, int otherStyle, int otherSecond)
    {
        var mound = new Mound(myTurn: true);
        var match = mound.Manager;
        (match.myUniform, match.myColor2) = (myStyle, Util.convertColor(mySecond));
        (match.oppUniform, match.oppColor2) = (otherStyle, Util.convertColor(otherSecond));
        match.oppColor1 = Util.convertColor(0x16335B);
        Uniform.Of(match, isBatting: true).Paint(mound.Batter.anim);
        Uniform.Of(match, isBatting: false).Paint(mound.Pitcher.anim);
        var (mine, other) = (mound.Batter.anim.State.Slot("jersey")!.Color, mound.Pitcher.anim.State.Slot("jersey")!.Color);
        Assert.True(MathF.Abs(mine.R - other.R) > 0.2f, $"{mine} and {other}");
    }

    [Fact]
    public void A_batter_comes_from_out_of_sight_and_stands_in_the_box_soon()
    {
        _ = new Mound(myTurn: true);
        var eye = CameraManager.GetInstance!.batterCamera.Node;
        foreach (var isSeen in (bool[])[false, true])
        {
            CameraManager.SetBatterCamera(isSeen);
            World.Current.Step();
            Assert.InRange(MathF.Abs(eye.LocalPosition.X), 350, Phone.Width);
        }

        World.Current.Run(20);
        Assert.Equal(0, eye.LocalPosition.X);
    }

    private static void Hit(Ballpark park, float power, float angleZ, float angle)
    {
        park.Ball.setBorderValue();
        park.Hit(power, angleZ, angle);
        CameraManager.ChangeCamera(BallPlayManager._FIELDVIEW, 0, 0);
        CameraManager.SetActiveCameraInitAngle(CameraManager.InitAngleX, true);
        park.Ball.setActive(true);
        park.Ball.setDraw(true);
        park.Ball.setCameraPosInitAfterHit();
    }
}
