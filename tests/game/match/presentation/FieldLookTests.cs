/*
 * Checks what the player sees: ball and shadow on the screen, clothes and faces, and cameras that
 * move without jumps. Three set-ups are used: Ballpark for a ball in flight, Mound for pitcher and
 * batter, and Defense for a whole play with fielders and runners. Cameras and figures change only
 * as the world advances, so most checks either run inside the condition given to Until, on each
 * poll, or follow a fixed number of steps. World.Current and CameraManager are shared statics that
 * belong to the set-up built last.
 */
using System.Numerics;
using LateInnings.Tests.Match.Fielding;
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
        // The condition does the checking: it runs on each poll and ends the wait with the first
        // bounce.
        park.Until(() =>
        {
            // Screen Y grows upwards, so the score board's height is taken off the top of the
            // range and 100 is kept free at the bottom.
            foreach (var part in (Node[])[park.Ball.ballObj, park.Ball.Node])
                Assert.InRange(CameraManager.fieldWorldToScreenPoint(part.Position).Y, 100, Phone.Height - ScoreBoard);
            return park.Ball.bBound;
        });
    }

    [Fact]
    public void Every_home_run_comes_down_beyond_the_painted_wall()
    {
        var homeRuns = 0;
        // The power at which a ball clears the fence is not assumed: half steps from 33 are tried
        // until three home runs have been found.
        for (var power = 33f; power < 45 && homeRuns < 3; power += 0.5f)
        {
            var park = new Ballpark(7);
            Hit(park, power, 32, 40);
            if (!park.Ball.bHomeRunGuess)
                continue;
            homeRuns++;
            // The top of the wall on the screen is the foot of the fence where this ball crosses
            // it plus the painted height.
            var rail = FieldParm.ScreenY(park.Ball.getFencePosition().Y) + park.Park.wallHeight;
            // Falling and almost on the ground: only then does the height on the screen tell where
            // the ball lands.
            park.Until(() => park.Ball is { nBallDZ: < 0, nBallZ: < 15 });
            Assert.True(park.Ball.ballObj.Position.Y > rail, $"power {power}: {park.Ball.ballObj.Position.Y} below {rail}");
        }

        // Without this the test would pass even if no power gave a home run.
        Assert.Equal(3, homeRuns);
    }

    /// <summary>
    /// The face is named by the card number with at least two digits, so 2 gives "02". Card 5000
    /// has no picture and leaves the slot without a piece. Both figures must agree although their
    /// bodies differ.
    /// </summary>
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

    /// <summary>
    /// The red parts of the shirts have to differ by more than 0.2. In the second row the second
    /// colours have 0x6F and 0x64, that is 111 and 100 of 255 or about 0.04 apart, so using both as
    /// they are would fail.
    /// </summary>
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
        // Built only for its effect: it provides the CameraManager instance that is read next.
        _ = new Mound(myTurn: true);
        var eye = CameraManager.GetInstance!.batterCamera.Node;
        foreach (var isSeen in (bool[])[false, true])
        {
            CameraManager.SetBatterCamera(isSeen);
            World.Current.Step();
            // One step after the switch the camera is still well to the side, by at least 350 and
            // at most a screen's width, whichever way isSeen is set.
            Assert.InRange(MathF.Abs(eye.LocalPosition.X), 350, Phone.Width);
        }

        World.Current.Run(20);
        Assert.Equal(0, eye.LocalPosition.X);
    }

    /// <summary>
    /// Compares each poll with the one before, from the moment the field view is shown. Zoom may
    /// change by 3.5 percent, the camera's movement may differ from its previous movement by 35,
    /// and a throwing fielder may shift by 20.
    /// </summary>
    [Theory]
    [InlineData("001", 33, 45, 1)] // caught deep, and thrown home
    [InlineData("100", 20, -10, 15)]
    public void From_the_first_picture_of_a_play_to_its_end_nothing_jumps(string onBase, float power, float angleZ, float angle)
    {
        var play = new Defense(onBase);
        (play.Field.ballPower, play.Ball.angleZ, play.Ball.angle) = (power, angleZ, angle);
        play.Field.Launch();
        play.Ball.step = BallStep.BALL_HIT;
        var scene = play.Manager.pitch.battingSystem;
        scene.Run(scene.changeFieldView_NormalHit(0.2f));
        // The cut from batting to fielding is a jump by nature, so the starting values are taken
        // after it.
        play.Until(() => play.Manager.playState == PlayState.PLAY_FIELDING_VIEW);
        var camera = CameraManager.GetFieldCamera();
        var (zoom, eye, pace, thrower, place) = (camera.Zoom, camera.Node.Position, Vector3.Zero, (Fielder?)null, Vector3.Zero);
        play.Until(() =>
        {
            // When the play ends the view changes again, so this has to come before the
            // comparisons.
            if (!play.Field.bFieldViewActive)
                return true;
            Assert.InRange(camera.Zoom / zoom, 0.965f, 1.035f);
            // Taking off the last movement bounds the change of pace, not the speed: a fast but
            // steady pan passes and a sudden stop does not.
            Assert.InRange((camera.Node.Position - eye - pace).Length(), 0, 35);
            (zoom, pace, eye) = (camera.Zoom, camera.Node.Position - eye, camera.Node.Position);
            // The place is compared only for someone who was already throwing at the last poll; a
            // new thrower has no earlier place yet.
            if (thrower?.actState == FielderAction._THROWING)
                Assert.InRange((thrower.origin.Position - place).Length(), 0, 20);
            thrower = Array.Find(play.Field.fielder, player => player.actState == FielderAction._THROWING);
            place = thrower?.origin.Position ?? default;
            return false;
        });
    }

    /// <summary>
    /// Stride returns an offset that, added to the true place, gives the place that is drawn. After
    /// a jump of 30 the drawn figure moves at most 12 a step, so it needs three or more steps, and
    /// ten standing ones are enough. Moving by 10 a step leaves only 2 to catch up with, yet after
    /// twelve steps it has to be level again.
    /// </summary>
    [Fact]
    public void Who_is_put_elsewhere_is_seen_to_step_there_and_who_sets_off_soon_keeps_up()
    {
        var (world, stride, place, seen) = (new World(), new Stride(), 500f, 500f);
        world.Step();
        Follow(0);
        Follow(30);
        for (var step = 0; step < 10; step++)
            Follow(0);
        Assert.Equal(place, seen);
        for (var step = 0; step < 12; step++)
            Follow(10);
        Assert.Equal(place, seen);

        // Whoever comes from afar is there at once, and stays there.
        (place, seen) = (place + 200, place + 200);
        // Both values were moved by 200 beforehand, so an offset left over from smoothing would
        // make this step fall outside the allowed range.
        Follow(0);
        Follow(1);
        Assert.Equal(place, seen);

        void Follow(float move)
        {
            world.Step();
            place += move;
            var now = place + stride.Follow(new Vector2(place, 0)).X;
            // The lower bound of 0 also forbids any step backwards while the offset shrinks.
            Assert.InRange(now - seen, 0, 12);
            seen = now;
        }
    }

    [Fact]
    public void Between_halves_nothing_moves_behind_the_fading_view()
    {
        var match = new Defense().Hit(20, -10, 15).Manager;
        World.Current.Run(30);
        // The state is set before the fielders are sent back, so that setFieldBack finds the
        // inning already changing and leaves the gaze where the camera is.
        match.playState = PlayState.PLAY_INIT_INNING;
        match.setFieldBack(FieldBackPosition.HomeBench);
        World.Current.Run(1);
        Assert.Equal(CameraManager.GetCameraPos(false).X, CameraManager.GetInstance!.gaze.Node.Position.X, 30f);
    }

    [Fact]
    public void The_camera_follows_a_throw_from_the_wall()
    {
        var park = new Ballpark();
        park.Ball.setBorderValue();
        park.Hit(20, 20, 0);
        // The camera starts at 2200 while the throw leaves from 3700 for 1400, so it has to find
        // the ball and then follow it inwards. The ball must already be thrown when
        // setThrowingCamera is called without arguments.
        park.Ball.setCameraPosInit(0, 2200); // on the fielder who caught it there
        park.Ball.setThrowingCamera(0, 0);
        park.Field.setThrowingVector(0, 3700, 50, 0, 1400, 0, 0, 0, false);
        park.Ball.setBallThrow();
        park.Ball.setThrowingCamera();
        World.Current.Run(75);
        Assert.InRange(CameraManager.GetCameraPos(false).Y - park.Ball.screenY, -300, 300);
    }

    /// <summary>
    /// The camera ends 250 to the side of the mound; the start offset of the field view is taken
    /// off to get back to field coordinates.
    /// </summary>
    [Fact]
    public void A_walk_shows_the_way_to_first()
    {
        new Defense().Field.setFourBallCall();
        World.Current.Run(70);
        Assert.Equal(BallPlayManager.Park.moundX + 250, CameraManager.GetCameraPos(false).X - BallPlayManager.FIELDVIEW_CAMERA_INITX, 1f);
    }

    /// <summary>
    /// The second call has to switch off the first runner's window, though it is made on another
    /// runner.
    /// </summary>
    [Fact]
    public void The_window_of_a_runner_shows_one_at_a_time()
    {
        var run = new Defense("011").Run;
        run.getRunner(1)!.setCamera(true);
        run.getRunner(2)!.setCamera(true);
        Assert.Equal((false, true), (run.getRunner(1)!._camera.Node.IsOn, run.getRunner(2)!._camera.Node.IsOn));
    }

    [Fact]
    public void A_bunt_opens_the_field_once()
    {
        var mound = new Mound(myTurn: true);
        mound.Batter.buntAnim();
        mound.Throw(0, 0);
        MatchTable.RunUntil(() => mound.Manager.playState == PlayState.PLAY_FIELDING_VIEW);
        // Second base stands still, so any shift of its point on the screen is the camera's. If
        // the view were opened again, the camera would start over within the next few steps and
        // the point would move by more than 30.
        var second = new Vector3(BallPlayManager.FIELDVIEW_CAMERA_INITX + BallPlayManager.Park.secondX, BallPlayManager.Park.secondY, 0);
        var before = CameraManager.fieldWorldToScreenPoint(second).Y;
        World.Current.Run(6);
        Assert.Equal(before, CameraManager.fieldWorldToScreenPoint(second).Y, 30f);
    }

    /// <summary>
    /// Shows the ball as a match would. The field camera is chosen after the hit, and
    /// setCameraPosInitAfterHit comes last because it places that camera for a ball already on its
    /// way.
    /// </summary>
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
