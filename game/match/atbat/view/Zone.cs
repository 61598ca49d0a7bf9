namespace LateInnings;

/// <summary>The strike zone of the batting view, in zone units: the middle is 0, x to the right, y up.</summary>
public class Zone : Component
{
    public int ZonePositionX = 0, ZonePositionY = -192, ZoneDepth = -6;
    public Node zoneObj = null!, event2_target = null!, arrivePosObj = null!;
    public Figure munjiAnim = null!, targetAnim = null!;
    public float curSize = 0.7f, tX, tY, tDX, tDY;
    public bool bTargetMove;
    public int lastDir = -1;
    public const float STRIKE_ZONE_WIDTH = 93, STRIKE_ZONE_HEIGHT = 117;
    public static float UI_ZONE_WIDTH = 93, UI_ZONE_HEIGHT = 117, UI_ZONE_WIDTHC = 24, UI_ZONE_HEIGHTC = 35, UI_PINPOINTX = 30,
        UI_PINPONITY = 30, UI_BADZONEX = 130.2f, UI_BADZONEY = 163.8f;

    public void initInstance(BallPlayManager manager) { }
    public void initPosition() { }
    public void setZoneActive(bool bActive) { }
    public IEnumerator<Wait> setMunji(float x, float y) { yield break; }
    public IEnumerator<Wait> setTimingIndicator(float arriveTime) { yield break; }
    public void setEvent2TargetPos(float x, float y, float z) { }
    public void setEvent2TargetScale(float delayTime) { }
    public void setEvent2TargetPosition(float delayTime) { }
    public void setEvent2TargetStop() { }
    public int checkEvent2(float x, float y) => 0;
    public void setEventArrivePos(bool bActive, float x, float y) { }
}
