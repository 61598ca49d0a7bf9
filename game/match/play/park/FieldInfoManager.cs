using System.Numerics;

namespace LateInnings;

/// <summary>The stadium in hand: its bases, fences, wind and air.</summary>
public partial class FieldInfoManager : Singleton<FieldInfoManager>
{
    public Node[] fenceTrans = new Node[11], eventBoarder1 = new Node[11], eventBoarder2 = new Node[11];
    public Node[] base_position = new Node[10];
    public Node[] fielder_position = new Node[9];
    public Node event1 = null!, event2 = null!, fieldBack = null!, light1 = null!, light2 = null!;
    public SpriteView field = null!;
    public Visual backStand = null!;
    public Figure eventZoneAnim = null!, eventZone_expansion = null!;
    public List<Visual> sprInfield = [];
    public CenterBoard board = null!;
    public int wind_speed_min, wind_speed_max;
    public float wind_speed;
    public ParkFactorWindDirection wind_direction1, wind_direction2, wind_direction;
    public ParkFactorDensity density_coef;
    public int[] _positionX = new int[9], _positionY = new int[9];
    public int fence_left_poleX, fence_left_poleY, fence_left_pointX1, fence_left_pointX2, fence_left_pointX3, fence_left_pointX4,
        fence_left_pointY1, fence_left_pointY2, fence_left_pointY3, fence_left_pointY4, fence_right_pointX1, fence_right_pointX2,
        fence_right_pointX3, fence_right_pointX4, fence_right_pointY1, fence_right_pointY2, fence_right_pointY3,
        fence_right_pointY4, fence_right_poleX, fence_right_poleY, fence_centerX, fence_centerY;
    public int event1_left_poleX, event1_left_poleY, event1_left_pointX1, event1_left_pointX2, event1_left_pointX3,
        event1_left_pointX4, event1_left_pointY1, event1_left_pointY2, event1_left_pointY3, event1_left_pointY4,
        event1_right_pointX1, event1_right_pointX2, event1_right_pointX3, event1_right_pointX4, event1_right_pointY1,
        event1_right_pointY2, event1_right_pointY3, event1_right_pointY4, event1_right_poleX, event1_right_poleY, event1_centerX,
        event1_centerY;
    public int event2_left_poleX, event2_left_poleY, event2_left_pointX1, event2_left_pointX2, event2_left_pointX3,
        event2_left_pointX4, event2_left_pointY1, event2_left_pointY2, event2_left_pointY3, event2_left_pointY4,
        event2_right_pointX1, event2_right_pointX2, event2_right_pointX3, event2_right_pointX4, event2_right_pointY1,
        event2_right_pointY2, event2_right_pointY3, event2_right_pointY4, event2_right_poleX, event2_right_poleY, event2_centerX,
        event2_centerY;
    public int homeX, homeY, firstX, firstY, secondX, secondY, thirdX, thirdY, moundX, moundY, infieldX, infieldY, first_benchX,
        first_benchY, third_benchX, third_benchY, left, top, right, bottom;
    public static int[] _fence_height = [143, 125, 98, 80, 68, 65, 64];
    public static float _NS_WIND_COEF = 0.05f, _EW_WIND_COEF = 0.3f, _VERY_LOW_DENSITY = 0.6f, _LOW_DENSITY = 0.8f,
        _NORMAL_DENSITY = 1, _HIGH_DENSITY = 1.2f, _MAX_EW_WIND = 5, _MIN_NS_WIND_RATE = 0.5f, _MAX_NS_WIND_RATE = 1.5f,
        _FENCE_HEIGHT = 130;

    public void resetPositionInfo() { }
    public void SetActive(bool bActive) { }
    public void SetCrowdActive(bool bActive, int index) { }
    public void SetfieldBackPosition(float angleX, float hookSlice) { }
    public void SetInfieldRenderOrderSetting(bool bInit) { }
    public void BoardInit(BallPlayManager manager, bool bStart) { }
    public void BoardUpdate() { }
    public void BoardNextBatterUpdate() { }
    public void InitParkFactor() { }
    public int GetWindSpeed() => 0;
    public void SetParkFactor(int windSpeed, ParkFactorWindDirection dir, ParkFactorDensity density) { }
    public float GetWindCoef_NS() => 1;
    public float GetWindCoef_EW() => 0;
    public float GetDensityCoef() => 1;
    public float getHomeOriginY() => 0;
    public float getSecondOriginY() => 0;
    public float getThirdOriginY() => 0;
    public float getMoundOriginY() => 0;
    public float getInfieldFlyDistance() => 0;
    public float getEarlyGrounderDistance() => 0;
    public float getBasePosX(int index) => 0;
    public float getBasePosY(int index) => 0;
    public float getBaseOriginY(int index) => 0;
    public float getFielderPosX(int index) => 0;
    public float getFielderPosY(int index) => 0;
    public float getFielderOriginY(int index) => 0;
    public float getRunnerInitPosX(int index) => 0;
    public float getRunnerInitOriginY(int index) => 0;
    public float getJudgePosX(int index) => 0;
    public float getJudgePosY(int index) => 0;
    public float getBuntPosX(int index, bool bInfieldHit) => 0;
    public float getBuntPosY(int index, bool bInfieldHit) => 0;
    public Vector4 GetBoarderValue() => default;

    public void setFenceSize() { }
    public void setBasePosition() { }
    public void setFielderPosition() { }
}
