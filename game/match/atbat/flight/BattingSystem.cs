using System.Numerics;
using static baseballplay.BallPlayManager;

namespace LateInnings;

/// <summary>
/// The short scene after a contact, and the change to the field. It shows the ball that the field has launched already:
/// x to the side, y up, z away from the batter.
/// </summary>
public partial class BattingSystem : Component
{
    public const float Gravity_Accel = -550, TEST_GROUND_Y = -20;

    // Heights and angles of the cameras
    public const float NormalHit_PosY = 226, HighAngle_PosY = 250, LowAngle_PosY = 100, Normal_Camera_Angle = 3,
        High_Camera_Angle = -3, Low_Camera_Angle = 0, Left_Camera_AngleX = -10, Right_Camera_AngleX = 10;

    // What the scene makes of the ball's speed
    public const float low_angle_height_coef = 1.1f, high_angle_height_coef = 0.75f, side_coef = 1.5f, front_coef = 1.8f;

    public const float timeset_limit_coef = 0.15f; // share of its flight in which the camera turns
    public const float up_angle_coef = 0.35f;

    private const float LowAngle = 15, ClimbAngle = 25, SideAngle = 22;
    private const float PlayerLimit = 10; // seconds that the other player's machine may take to tell of its play
    private const float SeedLimit = 2;
    private const float BallSize = 11, FirstDistance = 290;

    public Camera battingCamera = null!;
    public Node cameraOrigin = null!, origin = null!, ballObj = null!, ballNormalFx = null!, ballLegendFx = null!;
    public TrailView tail = null!, ballLine = null!;
    public BallPlayManager manager = null!;
    public Field field = null!;
    public float x, y, z, dx, dy, dz, hookSliceAngle, angleDX, angleDY, BOUND_RATE = 1, BOUND_RATE_Y = 0.5f;
    public bool bBallMove, bGrounder, bGoodHit, bLowAngle, bBound, bTailOn, changeFieldChecked, bHookSlice;

    private Batter Batter => manager.batter;

    public void initInstance(BallPlayManager manager)
    {
        (this.manager, field) = (manager, manager.field);
        initPosition();
        setSystemDraw(false);
    }

    public void initPosition()
    {
        origin.LocalPosition = new Vector3(0, 2, 450);
        cameraOrigin.LocalPosition = new Vector3(0, 0, 450);
        cameraOrigin.LocalAngles = new Vector3(3, 0, 0);
        battingCamera.Node.LocalPosition = new Vector3(0, 15, -290);
        battingCamera.Node.LocalAngles = new Vector3(-3, 0, 0);
        Node.LocalScale = Vector3.One;
        ballLine.Node.IsOn = bTailOn = false;
    }

    public void setSystemDraw(bool bActive)
    {
        battingCamera.Node.IsOn = bBallMove = bActive;
        if (bActive)
            Run(setBallDraw(0.04f));
        else
            ballObj.IsOn = ballNormalFx.IsOn = ballLegendFx.IsOn = false;
    }

    /// <summary>Takes over the ball that the field has launched.</summary>
    public void setHitVector()
    {
        bBound = changeFieldChecked = bHookSlice = false;
        (x, y, z) = (Batter.effectX * 0.2f, Batter.effectY * 0.2f, 0);
        ballObj.LocalPosition = new Vector3(x, y, z);

        var ball = field.ball;
        bLowAngle = ball.firstAngleZ < LowAngle;
        dx = ball.nBallDX * side_coef;
        dy = ball.nBallDZ * (bLowAngle ? low_angle_height_coef : high_angle_height_coef);
        dz = ball.nBallDY * front_coef;
        bGrounder = ball.firstAngleZ < 5;
        if (bGrounder)
        {
            dx *= 0.85f;
        }
        else
        {
            bGoodHit = Batter.bHitGood;
            if (bGoodHit)
            {
                dx *= 0.5f;
                After(ball.firstBoundTime * 0.6f * 0.4f, activeBallLine);
            }
            else
            {
                dy = ball.nBallDZ * low_angle_height_coef;
            }
        }

        setCameraAngle();
    }

    /// <summary>A bunted ball is seen to drop before the plate. Its play opens by itself.</summary>
    public void ShowBunt()
    {
        setHitVector();
        (y, changeFieldChecked) = (0, true);
        setSystemDraw(true);
    }

    public void setHitBallNextStep()
    {
        setSystemDraw(true);
        if (!Batter.bHitGood)
        {
            manager.centerviewNormalHit();
            return;
        }

        var ball = field.ball;
        var time = Math.Max(ball.firstBoundTime * timeset_limit_coef, Clock.StepLength);
        var climbs = ball.firstAngleZ > ClimbAngle;
        if (bLowAngle)
        {
            manager.centerviewGoodHit(true);
            setRotateView(time, false, LowAngle_PosY);
        }
        else if (MathF.Abs(ball.firstAngle) > SideAngle)
        {
            var isLeft = ball.firstAngle > 0;
            if (isLeft)
                manager.battingview.setLeftView();
            else
                manager.battingview.setRightView();
            setRotateSideView(isLeft, time, climbs, HighAngle_PosY);
        }
        else
        {
            manager.centerviewGoodHit(false);
            setRotateView(time, climbs, HighAngle_PosY);
        }
    }

    public void setHittingNormalFx() => ballNormalFx.IsOn = true;

    public void setHittingLegendFx() => ballLegendFx.IsOn = true;

    public void activateField()
    {
        field.setFieldHitState();
        field.bFieldViewActive = true;
    }

    public void activateField_EventGame1()
    {
        field.setFieldHitState_EventGame1();
        field.bFieldViewActive = true;
    }

    public IEnumerator<Wait> changeFieldView(float delay)
    {
        yield return Wait.Seconds(delay);
        yield return Run(OpenPlay());
    }

    /// <summary>Sets the play going and shows it. Between two players the side at bat has to tell of it first.</summary>
    public IEnumerator<Wait> OpenPlay()
    {
        yield return Run(AwaitPlayer());
        if (IsPlayLost)
            yield break;
        StartPlay();
        yield return Run(ShowField());
    }

    /// <summary>An ordinary hit is followed for a moment before the field is shown.</summary>
    public IEnumerator<Wait> changeFieldView_NormalHit(float delay)
    {
        yield return Wait.Seconds(delay);
        yield return Run(AwaitPlayer());
        if (IsPlayLost)
            yield break;
        StartPlay();
        yield return Wait.Seconds(0.1f);
        setRotateView_NormalHit(0.3f);
        yield return Wait.Seconds(0.3f);
        yield return Run(ShowField());
    }

    public IEnumerator<Wait> setBallDraw(float delay)
    {
        yield return Wait.Seconds(delay);
        ballObj.IsOn = true;
        yield return Wait.Seconds(0.05f);
        tail.Node.IsOn = bTailOn = true;
    }

    public void activeBallLine() => ballLine.Node.IsOn |= field.ball.firstAngleZ > 5;

    protected override void Step()
    {
        if (!bBallMove)
            return;
        x += dx * Clock.Step;
        y += dy * Clock.Step;
        z += dz * Clock.Step;
        dy += Gravity_Accel * Clock.Step;
        if (bHookSlice)
            dx += hookSliceAngle;
        ballObj.LocalPosition = new Vector3(x, y, z);
        KeepInSight();
        if (y < TEST_GROUND_Y)
            Bounce();
        if (!changeFieldChecked)
            CheckChange();
    }

    // Late, so that the lines are with the camera even in the step in which it jumps to a side.
    protected override void LateStep()
    {
        if (bBallMove)
            manager.battingview.justmeet.Node.Parent!.Position = CameraManager.GetCameraPos(false);
    }

    /// <summary>The other player's machine has to tell of its play first.</summary>
    private bool IsAwaited => Mode.bPvpModeOrvane && !manager.bMyTurn;

    /// <summary>The seed of a play comes after its start, and so stands in for a start that was lost.</summary>
    private bool IsPlayLost => IsAwaited && !manager.Pvp_FiendSync && !manager.IsSeedTold && !Mode.bPvpFieldDisconnect;

    /// <summary>The ball shrinks more slowly than it flies, or it would be lost in the sky at once.</summary>
    private void KeepInSight()
    {
        var distance = MathF.Max(battingCamera.ToScreen(ballObj.Position).Z, FirstDistance);
        var size = BallSize * MathF.Sqrt(distance / FirstDistance);
        ballObj.LocalScale = new Vector3(size);
        (tail.StartWidth, ballLine.StartWidth) = (size * 0.8f, size * 0.6f);
    }

    private void Bounce()
    {
        y = TEST_GROUND_Y;
        bBound = true;
        dx *= BOUND_RATE;
        dy *= -BOUND_RATE_Y;
        dz *= BOUND_RATE;
        tail.Node.IsOn = bTailOn = false;
    }

    /// <summary>Grounders are watched to their first bounce, good hits to their highest point.</summary>
    private void CheckChange()
    {
        if (bGrounder ? !bBound : bGoodHit && dy >= 0)
            return;
        changeFieldChecked = true;
        if (bGrounder)
        {
            Run(changeFieldView(0.25f));
            setRotateView_Grounder(0.25f);
        }
        else
        {
            Run(bGoodHit ? changeFieldView(0.001f) : changeFieldView_NormalHit(0.2f));
        }
    }

    private IEnumerator<Wait> AwaitPlayer()
    {
        if (IsAwaited)
            yield return Wait.Until(() => !IsPlayLost, PlayerLimit);
        if (IsPlayLost)
            manager.setReconnectFlow(ReconnectFlowType.TryReconnection);
    }

    private void StartPlay()
    {
        if (Mode.gameMode is Mode.GameMode.EventGame1 or Mode.GameMode.EventGame3 or Mode.GameMode.Practice)
            activateField_EventGame1();
        else
            activateField();
    }

    private IEnumerator<Wait> ShowField()
    {
        // Both machines draw the play from one seed, which the side at bat sends as its field opens.
        if (IsAwaited && !manager.IsSeedTold)
            yield return Wait.Until(() => manager.IsSeedTold || Mode.bPvpFieldDisconnect, SeedLimit);
        field.fieldState = FieldState.NORMAL_FIELD;
        manager.changeFieldView((float)field.fieldState);
        field.ball.setCameraPosInitAfterHit();
        setSystemDraw(false);
    }
}
