using System.Numerics;

namespace LateInnings;

/// <summary>The strike zone of the batting view, in zone units: the middle is 0, x to the right, y up.</summary>
public partial class Zone : Component
{
    public const float STRIKE_ZONE_WIDTH = 93, STRIKE_ZONE_HEIGHT = 117;
    public const float Rounding = 0.001f; // of points that were in world units

    public static float UI_ZONE_WIDTH = 93, UI_ZONE_HEIGHT = 117; // half its size
    public static float UI_ZONE_WIDTHC = 24, UI_ZONE_HEIGHTC = 35; // its middle part
    public static float UI_PINPOINTX = 30, UI_PINPONITY = 30; // how near an edge is on it
    public static float UI_BADZONEX = 130.2f, UI_BADZONEY = 163.8f; // beyond: no edge at all

    public int ZonePositionX = 0, ZonePositionY = -192, ZoneDepth = -6;
    public Node zoneObj = null!;
    public Figure munjiAnim = null!; // dust at the mitt

    /// <summary>Whether a point is in the strike zone; its edge belongs to it.</summary>
    public static bool Contains(float x, float y) =>
        MathF.Abs(x) <= UI_ZONE_WIDTH + Rounding && MathF.Abs(y) <= UI_ZONE_HEIGHT + Rounding;

    public void initInstance(BallPlayManager manager)
    {
        ZonePositionY = -192;
        initPosition();
        bTargetMove = false;
        event2_target = null;
        if (Mode.gameMode == Mode.GameMode.EventGame2)
            LoadTarget();
    }

    public void initPosition()
    {
        (ZonePositionX, ZoneDepth) = (0, -6);
        (UI_ZONE_WIDTH, UI_ZONE_HEIGHT) = (STRIKE_ZONE_WIDTH, STRIKE_ZONE_HEIGHT);
        (UI_ZONE_WIDTHC, UI_ZONE_HEIGHTC) = (UI_ZONE_WIDTH * 0.5f, UI_ZONE_HEIGHT * 0.5f);
        (UI_PINPOINTX, UI_PINPONITY) = (30, 30);
        (UI_BADZONEX, UI_BADZONEY) = (UI_ZONE_WIDTH * 1.4f, UI_ZONE_HEIGHT * 1.4f);
        Node.LocalPosition = new Vector3(ZonePositionX, ZonePositionY, ZoneDepth);
    }

    public void setZoneActive(bool bActive)
    {
        if (bActive)
            initPosition();
        zoneObj.IsOn = bActive;
    }

    /// <summary>Dust where a pitch met the mitt.</summary>
    public IEnumerator<Wait> setMunji(float x, float y)
    {
        CameraManager.CameraShake(0.1f, 10);
        munjiAnim.Node.LocalPosition = new Vector3(x, y - 20, -99);
        munjiAnim.IsVisible = true;
        munjiAnim.State.Reset();
        munjiAnim.State.Play(0, RandomSource.Looks.Range(1, 3) == 1 ? "BALLSMOG_01" : "BALLSMOG_02");
        yield return Wait.Seconds(2);
        munjiAnim.IsVisible = false;
    }

    /// <summary>The time until the best moment for a swing. Nothing marks it any more.</summary>
    public IEnumerator<Wait> setTimingIndicator(float arriveTime)
    {
        yield return Wait.Seconds(arriveTime);
    }
}
