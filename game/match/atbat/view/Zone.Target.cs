using System.Numerics;

namespace LateInnings;

// The target of the pitching game. It is a square, the ball a disc.
public partial class Zone
{
    private const float HalfTarget = 54, HalfBall = 27;

    /// <summary>Middles of the zone's left, right, upper and lower edge.</summary>
    private static readonly (float X, float Y)[] legs =
        [(-STRIKE_ZONE_WIDTH, 0), (STRIKE_ZONE_WIDTH, 0), (0, STRIKE_ZONE_HEIGHT), (0, -STRIKE_ZONE_HEIGHT)];

    public Node? event2_target, arrivePosObj;
    public Figure? targetAnim;
    public float curSize = 0.7f, tX, tY, tDX, tDY;
    public bool bTargetMove;
    public int lastDir = -1;

    public void setEvent2TargetPos(float x, float y, float z)
    {
        event2_target!.LocalPosition = new Vector3(x, y, z);
        event2_target.LocalScale = Vector3.One;
        targetAnim?.State.Reset();
        targetAnim?.State.Play(0, "01_Nomal_Idle", loops: true);
    }

    public void setEvent2TargetScale(float delayTime) =>
        event2_target!.ScaleTo(new Vector3(0.5f, 0.5f, 0), delayTime).Repeat(pingPong: true);

    /// <summary>Sends the target to the middle of an edge, never the same one twice in a row.</summary>
    public void setEvent2TargetPosition(float delayTime)
    {
        var dir = lastDir;
        while (dir == lastDir)
            dir = MyMath.GetRand(0, legs.Length);
        lastDir = dir;
        (tX, tY) = (event2_target!.LocalPosition.X, event2_target.LocalPosition.Y);
        (tDX, tDY) = ((legs[dir].X - tX) / delayTime, (legs[dir].Y - tY) / delayTime);
        bTargetMove = true;
    }

    public void setEvent2TargetStop()
    {
        bTargetMove = false;
        event2_target!.FindTween("scale")?.Stop();
        lastDir = -1;
    }

    /// <summary>What a pitch did to the target: 0 missed it, 1 touched it, 2 lies inside.</summary>
    public int checkEvent2(float x, float y)
    {
        if (event2_target == null)
            return 0;
        curSize = event2_target.LocalScale.X;
        var place = event2_target.LocalPosition;
        var off = MathF.Max(MathF.Abs(x - place.X), MathF.Abs(y - place.Y));
        var half = curSize * HalfTarget;
        if (off >= half + HalfBall)
            return 0;
        var inside = off < half - HalfBall;
        targetAnim?.State.Play(0, inside ? "01_Nomal_In" : "03_Nomal_In");
        return inside ? 2 : 1;
    }

    public void setEventArrivePos(bool bActive, float x, float y)
    {
        if (arrivePosObj == null)
            return;
        if (bActive)
            arrivePosObj.LocalPosition = new Vector3(x, y, -0.1f);
        arrivePosObj.IsOn = bActive;
    }

    protected override void Step()
    {
        if (!bTargetMove)
            return;
        if (MathF.Abs(tX) > STRIKE_ZONE_WIDTH)
            tDX = -tDX;
        if (MathF.Abs(tY) > STRIKE_ZONE_HEIGHT)
            tDY = -tDY;
        tX += tDX * Clock.Step;
        tY += tDY * Clock.Step;
        event2_target!.LocalPosition = new Vector3(tX, tY, 0);
    }

    private void LoadTarget()
    {
        curSize = 1;
        event2_target = Util.Load("MainGame/prefabs/gameUI/event2_target", Node, new Vector3(0, 0, -0.01f));
        event2_target.LocalScale = new Vector3(1, 1, 0);
        targetAnim = event2_target.Child("anim")?.Get<Figure>();
        // Moving to the zone frees the mark from the target's ways and sizes.
        arrivePosObj = event2_target.Child("cursor");
        arrivePosObj?.SetParent(Node);
        setEventArrivePos(false, 0, 0);
    }
}
