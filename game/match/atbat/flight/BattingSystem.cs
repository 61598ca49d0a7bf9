namespace LateInnings;

/// <summary>The short scene after a contact, and the change to the field.</summary>
public partial class BattingSystem : Component
{
    public Camera battingCamera = null!;
    public Node cameraOrigin = null!, origin = null!, ballObj = null!, tail = null!, ballNormalFx = null!, ballLegendFx = null!;
    public LineView ballLine = null!;
    public BallPlayManager manager = null!;
    public Field field = null!;
    public float x, y, z, dx, dy, dz, hookSliceAngle, angleDX, angleDY, BOUND_RATE = 1, BOUND_RATE_Y = 0.5f;
    public bool bBallMove, bGrounder, bGoodHit, bLowAngle, bBound, bTailOn, changeFieldChecked, bHookSlice;
    public const float Gravity_Accel = -550, TEST_GROUND_Y = -20, NormalHit_PosY = 226, HighAngle_PosY = 250, LowAngle_PosY = 100,
        Normal_Camera_Angle = 3, High_Camera_Angle = -3, Low_Camera_Angle = 0, Left_Camera_AngleX = -10, Right_Camera_AngleX = 10,
        low_angle_height_coef = 1.1f, high_angle_height_coef = 0.75f, side_coef = 1.5f, front_coef = 1.8f,
        timeset_limit_coef = 0.15f, up_angle_coef = 0.35f;

    public void initInstance(BallPlayManager manager) { }
    public void initPosition() { }
    public void setSystemDraw(bool bActive) { }
    public void setHitVector() { }
    public void setHitBallNextStep() { }
    public void setHittingNormalFx() { }
    public void setHittingLegendFx() { }
    public void activateField() { }
    public void activateField_EventGame1() { }

    public IEnumerator<Wait> changeFieldView(float delay) { yield break; }
    public IEnumerator<Wait> changeFieldView_NormalHit(float delay) { yield break; }
    public IEnumerator<Wait> setBallDraw(float delay) { yield break; }
    public void activeBallLine() { }
}
