/*
 * Decides who goes for a batted ball and starts the chase. setFielding clears the last play,
 * readies the fielders, lets checkDistance sort the ball by its landing point and then branches:
 * AssignFly for a ball that can be caught, LetGoFoul for other fouls, AssignGround for the rest.
 * The choice ends up in flyCatchFielder, groundCatchFielder and of_groundCatchFielder, which the
 * camera and the hit's wording read later. After it come tilt, cover and FollowHit.
 * setFielding_EventGame1 takes the short way, with only the ball.
 */
namespace LateInnings;

// Which of the fielders go for a batted ball.
public partial class Field
{
    /// <summary>
    /// Indexes into fielder. The loops and comparisons rely on the infield ending at 5 and the
    /// outfield following it.
    /// </summary>
    private const int Catcher = 1, FirstBaseman = 2, LastInfielder = 5, LeftFielder = 6, CentreFielder = 7, RightFielder = 8;
    /// <summary>
    /// NobodyInTime is a starting value for a minimum, so that a real time replaces it.
    /// </summary>
    private const float FieldTilt = -35, FoulTilt = -15, SteepFoulTilt = -5, NobodyInTime = 10000;

    /// <summary>
    /// The foul lines lie at 45 degrees to either side, and a ball exactly on that angle counts as
    /// foul here.
    /// </summary>
    private bool IsFoulHit => ball.firstAngle is >= 45 or <= -45;

    public void setFielding()
    {
        BeginFielding();
        // Readying the players comes before checkDistance, which needs to know through
        // flyCatchAvaiableCount whether anybody can catch the ball.
        foreach (var player in fielder)
            player.setFieldingReady();
        checkDistance();
        var tilt = FieldTilt;
        // Asked before the foul test, so a foul that somebody can catch is still played as a fly.
        if (flyCatchAvaiableCount > 0)
        {
            tilt = AssignFly();
        }
        else if (IsFoulHit)
        {
            LetGoFoul();
            // Leaves before cover and FollowHit: a foul out of reach is not followed further here.
            return;
        }
        else
        {
            AssignGround();
        }

        CameraManager.SetActiveCameraInitAngle(tilt, true);
        // Asked once the assignment is made, so that backing up can go by who has the ball.
        checkCover();
        FollowHit();
        if (Mode.tutoMode == Mode.Tutorial.ControlGuide)
            tutorialFieldScenechange();
    }

    /// <summary>In the batting games nobody fields: only the ball moves.</summary>
    public void setFielding_EventGame1()
    {
        BeginFielding(onlyBall: true);
        checkDistance();
        CameraManager.SetActiveCameraInitAngle(FieldTilt, true);
        curTime = 0;
        SpinBall();
        if (batter.bHitGoodSoundField)
            soundmanager.Instance.PlaySound(SoundType.HomerunLaserField, 0);
        PlayWawa();
    }

    /// <summary>
    /// Keeps the shortest: reports of 3, 2 and 5 leave 2.
    /// </summary>
    public void setFastFieldTime(float curFieldTime) => fastRemainTime = MathF.Min(fastRemainTime, curFieldTime);

    /// <summary>Outfielders run back for a ball over their heads.</summary>
    public void setFlyCatchReform()
    {
        for (var index = LeftFielder; index <= RightFielder; index++)
        {
            var player = fielder[index];
            // Whoever already runs back, or has another kind of catch than the normal one, keeps
            // his task.
            if (player.bDeepFlyChase || player.flyballCatchType != FlyCatch.FLYCATCH_NORMAL)
                continue;
            // An outfielder who cannot reach the ball in front of him sets bMoreDouble, and |=
            // keeps it set for the others. He is asked for his spot even when the flag is already
            // true.
            if (!player.bOverHead)
                bMoreDouble |= !player.getGrounderDstPos();
            else if (IsOnSideOf(index))
                player.bDeepFlyChase = bMoreDouble = true;
        }
    }

    /// <summary>The lesson is over with the hit.</summary>
    public void tutorialFieldScenechange() => Run(updateFieldScene(0.5f, true));

    /// <summary>What kind of ball it is, by how far it flies.</summary>
    public void checkDistance()
    {
        earlygrounder = grounder = infieldFlyOut = deepFlyOut = false;
        // A ball that comes down level with home or behind it is none of the four kinds, so the
        // flags stay cleared.
        if (ball.nFirstBoundY <= homeY)
            return;
        var (far, isCatch) = (MyMath.getDistance(homeX, ball.nFirstBoundX, 0, ball.nFirstBoundY), flyCatchAvaiableCount > 0);
        // Past the infield distance a ball is never a grounder, even if nobody can catch it;
        // AssignGround then treats it as out of the infield.
        if (far >= Park.getInfieldFlyDistance())
        {
            deepFlyOut = checkDeepFly() && isCatch;
            return;
        }

        infieldFlyOut = isCatch;
        grounder = !isCatch;
        // Short grounders are a part of the grounders: both flags are true for them.
        earlygrounder = grounder && far < Park.getEarlyGrounderDistance();
    }

    /// <summary>
    /// Works on the runners, not on the bases: each active one is told to skip his move.
    /// </summary>
    public void setBaseCoverInit()
    {
        foreach (var runner in run.Active)
            runner.setRunnerSkipMove();
    }

    /// <summary>Of several infielders who could get it the first one does.</summary>
    public void setGrounderReform()
    {
        // The lowest index wins, so the pitcher goes before the catcher and he before the rest.
        // This overrules AssignGrounder, which leaves the highest.
        for (var index = 0; index <= LastInfielder; index++)
        {
            if (!fielder[index].bGrounderAvail)
                continue;
            groundCatchFielder = index;
            return;
        }
    }

    /// <summary>A ball at the pitcher: of the two infielders behind him the one who is nearer goes on.</summary>
    public void setPitcherException()
    {
        groundCatchFielder = 0;
        // Left of the middle the pair is 4 and 5, otherwise 2 and 3. At 10 degrees place 4 is
        // dropped and 5 goes on; at 25 degrees it is the other way round.
        var (corner, middle) = ball.firstAngle > 0 ? (4, 5) : (FirstBaseman, 3);
        fielder[MathF.Abs(ball.firstAngle) > 20 ? middle : corner].bGrounderAvail = false;
    }

    public void checkCover()
    {
        foreach (var player in fielder)
            player.getBackupPos();
    }

    private void BeginFielding(bool onlyBall = false)
    {
        Clock.Scale = curZoom = 1;
        // The flags are cleared first, because the lines below set some of the state again for
        // this play.
        setFieldFlagInit();
        if (onlyBall)
            ball.bBallActive = true;
        else
            setCharActive();
        bFieldStealFlag = bFieldPickOffFlag = manager.bStealStrikeOut = false;
        setBaseCoverInit();
        fastRemainTime = NobodyInTime;
    }

    private void LetGoFoul()
    {
        var curve = MyMath.GetRand(1f, 5f);
        // The curve takes the sign of the angle, so fouls to the two sides bend in opposite
        // directions.
        ball.setHookorSlice(true, ball.firstAngle < 0 ? -curve : curve);
        var isFar = ball.nFirstBoundY > Park.fence_left_poleY - 200;
        var zoom = Resolution.iPad ? (isFar ? 0.9f : 0.7f) : isFar ? 0.7f : 0.6f;
        var isSteep = MathF.Abs(ball.firstAngle) >= 60;
        CameraManager.SetActiveCameraInitAngle(isSteep ? SteepFoulTilt : FoulTilt, false);
        // Only steep or high fouls change the zoom; a flat one beside the line keeps the present
        // size.
        if (isSteep || ball.firstAngleZ > 29)
            setZoomTo(zoom, 1.5f);
    }

    private void AssignGround()
    {
        // Stops at the first infielder who can both reach the liner and has the jump for it; the
        // skill is asked only of one who reaches it.
        for (var index = FirstBaseman; index <= LastInfielder && !linerOutPossible; index++)
            linerOutPossible = fielder[index].getLinerDstPos() && fielder[index].skillResult(SkillIndex.JumpCatch) >= 1;
        if (!grounder)
        {
            bOutofInfield = true;
            setFlyCatchReform();
        }
        else if (firstBallSpeed < 250)
        {
            // A ball this slow is the catcher's without asking the others. He starts after 0.2
            // seconds, and that is also reported as the fastest time.
            fielder[Catcher].FIELD_DELAY = 0.2f;
            fielder[Catcher].grounderCatchType = GrounderCatch.GROUNDERCATCH_DASH_FIRST;
            setFastFieldTime(0.2f);
            groundCatchFielder = Catcher;
            bGrounderAvailble = bMoreDouble = true;
            ball.setHookorSlice(false, 0);
        }
        else
        {
            AssignGrounder();
        }
    }

    private void AssignGrounder()
    {
        var infielders = 0;
        for (var index = 0; index < fielder.Length; index++)
        {
            // Asks all nine, since an outfielder is needed behind the infield too. With several in
            // reach the last index stands, until the choice at the end.
            if (!fielder[index].getGrounderDstPos())
                continue;
            if (index > LastInfielder)
            {
                of_groundCatchFielder = index;
                continue;
            }

            groundCatchFielder = index;
            infielders++;
        }

        bGrounderAvailble = infielders > 0;
        bOutofInfield = !bGrounderAvailble;
        bMoreDouble = of_groundCatchFielder < 0;
        // Once somebody has a spot to meet the ball the curve is switched off, or it could bend
        // away from him.
        if (bGrounderAvailble || !bMoreDouble)
            ball.setHookorSlice(false, 0);
        // With one infielder there is nothing to choose. With more, the pitcher's case goes first,
        // then the lowest index.
        if (infielders > 1 && bPitcherException)
            setPitcherException();
        else if (infielders > 1)
            setGrounderReform();
    }

    /// <summary>One catches it, others back him up. Answers how the camera is tilted.</summary>
    private float AssignFly()
    {
        bCollisionFlag = ball.firstAngleZ > 25;
        bFoulFlyOut = ball.firstAngle is > 45 or < -45;
        // Must come before the loop, which takes bFlyCatchAvail to mean the one catcher.
        ChooseCatcher();
        for (var index = LeftFielder; index <= RightFielder; index++)
        {
            // An outfielder who catches, has a ground spot of his own or stands on the other side
            // is left out; the rest run along as cover.
            if (fielder[index].bFlyCatchAvail || fielder[index].getGrounderDstPos() || !IsOnSideOf(index))
                continue;
            fielder[index].setBallChase(false);
            fielder[index].bFlyCoverChase2 = true;
        }

        // Fouls and the catcher's balls get a wider view and a different tilt; hitBallCamera
        // leaves that zoom alone.
        if (!IsFoulHit && flyCatchFielder != Catcher)
            return FieldTilt;
        setZoomTo(0.8f, 1.2f);
        return FoulTilt;
    }

    private void ChooseCatcher()
    {
        for (var index = 0; index < fielder.Length; index++)
        {
            var player = fielder[index];
            if (!player.bFlyCatchAvail)
                continue;
            // Needs flyCatchFielder at -1 to begin with. Distances of 30, 20 and 25 pick the
            // second man: he takes the place of the first, and the third is turned down. At equal
            // distances the lower index stays.
            if (flyCatchFielder >= 0 && player.distanceToBall >= fielder[flyCatchFielder].distanceToBall)
            {
                player.bFlyCatchAvail = false;
                continue;
            }

            // The former choice loses his flag, so in the end just one fielder keeps it.
            if (flyCatchFielder >= 0)
                fielder[flyCatchFielder].bFlyCatchAvail = false;
            flyCatchFielder = index;
        }
    }

    /// <summary>Left and right fielder mind their own side.</summary>
    private bool IsOnSideOf(int outfielder) =>
        outfielder == CentreFielder || (outfielder == LeftFielder ? ball.angle < 180 : ball.angle > 180);

    private void FollowHit()
    {
        curTime = 0;
        SpinBall();
        // Either routine picks the zoom for this ball, so only one of them may run.
        if (ball.bHomeRunGuess)
            Run(homerunDelay());
        else
            hitBallCamera();
        soundmanager.Instance.HitBallSound(batter.bHitGoodSoundField, ball.angleZ, ball.firstBoundTime);
        PlayWawa();
    }

    private void SpinBall() => ball.setBallRotation(ball.nBallDX, ball.nBallDY, false, ball.firstAngle > 25);

    private void PlayWawa()
    {
        if (batter.bWawaSound)
            soundmanager.Instance.PlaySound(SoundType.BigWawa, 0);
    }
}
