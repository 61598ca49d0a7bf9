using System.Numerics;

namespace LateInnings;

/// <summary>The stadium in hand: its bases, fences, wind and air.</summary>
public partial class FieldInfoManager : Singleton<FieldInfoManager>
{
    // Markers and pieces of the stadium
    public Node[] fenceTrans = [], eventBoarder1 = [], eventBoarder2 = [];
    public Node[] base_position = [];
    public Node[] fielder_position = [];
    public Node? fieldBack, light1, light2;
    public SpriteView? field;
    public Visual? backStand;
    public List<Visual> sprInfield = [];
    public CenterBoard? board;
    public Figure? eventZoneAnim, eventZone_expansion;

    // Wind and air
    public int wind_speed_min, wind_speed_max;
    public float wind_speed;
    public ParkFactorWindDirection wind_direction1, wind_direction2, wind_direction;
    public ParkFactorDensity density_coef;
    public static float _NS_WIND_COEF = 0.05f, _EW_WIND_COEF = 0.3f, _VERY_LOW_DENSITY = 0.6f, _LOW_DENSITY = 0.8f,
        _NORMAL_DENSITY = 1, _HIGH_DENSITY = 1.2f, _MAX_EW_WIND = 5, _MIN_NS_WIND_RATE = 0.5f, _MAX_NS_WIND_RATE = 1.5f,
        _FENCE_HEIGHT = 130;

    // Places in screen units
    public Border fence = null!;
    public float wallHeight; // as it is painted, with its rail
    public Border? event1Border, event2Border;
    public int[] _positionX = new int[9], _positionY = new int[9];
    public int fence_left_poleX, fence_left_poleY, fence_right_poleX, fence_right_poleY;
    public int homeX, homeY, firstX, firstY, secondX, secondY, thirdX, thirdY, moundX, moundY, infieldX, infieldY, first_benchX,
        first_benchY, third_benchX, third_benchY, left, top, right, bottom;
    /// <summary>What a home run has to clear beyond the fence line, from the left pole and again from centre.</summary>
    public static int[] _fence_height = [143, 125, 98, 80, 68, 65, 64];

    /// <summary>A marker's place as the rules use it: in whole units.</summary>
    public static (int X, int Y) Place(Node marker) => ((int)marker.LocalPosition.X, (int)marker.LocalPosition.Y);

    /// <summary>Sets up the stadium of this match.</summary>
    public void Open()
    {
        new StadiumPlan(MainManager.Database.LoadStadiumBaseData(Mode.CurrentStadium)).Build(this);
        resetPositionInfo();
        setEventGameSize();
        LoadZones();
    }

    public void resetPositionInfo()
    {
        if (fenceTrans.Length == 0)
            return;
        setFenceSize();
        setBasePosition();
        setFielderPosition();
    }

    public void SetActive(bool bActive) => Node.IsOn = bActive;

    public void SetCrowdActive(bool bActive, int index) { } // the crowd stays in its seats

    public void SetfieldBackPosition(float angleX, float hookSlice)
    {
        if (fieldBack is { } back)
            back.LocalPosition = new Vector3(angleX > 15 ? -500 : angleX < -15 ? 500 : 0, back.LocalPosition.Y, 100);
    }

    /// <summary>A ball on the ground is drawn under the infield, one in the air above it.</summary>
    public void SetInfieldRenderOrderSetting(bool bInit)
    {
        foreach (var picture in sprInfield)
            picture.Order = bInit ? 0 : 3;
    }

    public void BoardInit(BallPlayManager manager, bool bStart) => board?.Init(manager, bStart);

    public void BoardUpdate() => board?.boardUpdate();

    public void BoardNextBatterUpdate() => board?.nextBatterUpdate();

    public void setFenceSize()
    {
        fence = new Border(fenceTrans);
        (fence_left_poleX, fence_left_poleY) = fence[0];
        (fence_right_poleX, fence_right_poleY) = fence[10];
    }

    public void setBasePosition()
    {
        (homeX, homeY) = Place(base_position[0]);
        (firstX, firstY) = Place(base_position[1]);
        (secondX, secondY) = Place(base_position[2]);
        (thirdX, thirdY) = Place(base_position[3]);
        (moundX, moundY) = Place(base_position[4]);
        (infieldX, infieldY) = Place(base_position[5]);
        (first_benchX, first_benchY) = Place(base_position[6]);
        (third_benchX, third_benchY) = Place(base_position[7]);
        (left, top) = Place(base_position[8]);
        (right, bottom) = Place(base_position[9]);
        top -= 400;
    }

    public void setFielderPosition()
    {
        for (var index = 0; index < fielder_position.Length; index++)
            (_positionX[index], _positionY[index]) = Place(fielder_position[index]);
    }
}
