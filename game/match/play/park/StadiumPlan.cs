using System.Numerics;

namespace LateInnings;

/// <summary>
/// Where everything stands in a stadium, worked out from its row. Screen units: home plate at 0 0, x towards first base,
/// y towards centre field and shortened to 0.6. The workshop draws the grounds by the same places.
/// </summary>
public sealed partial class StadiumPlan
{
    /// <summary>Tag of the boxes that the camera must not look past.</summary>
    public const string ViewBorderTag = "BOARDER_TAG";

    private const float Foot = 9.6f, OuterBorder = 0.85f, InnerBorder = 0.65f;

    /// <summary>Directions of the markers across the outfield: left pole to right pole, then centre.</summary>
    private static readonly float[] bearings = [-45, -35, -26, -17, -8, 8, 17, 26, 35, 45, 0];

    /// <summary>The same for the border whose markers part the areas of the third batting game.</summary>
    private static readonly float[] areaBearings = [-45, -30, -20, -17, -8, 8, 17, 20, 30, 45, 0];

    /// <summary>Home, first, second, third base, mound, edge of the infield, both benches, and two corners of the view.</summary>
    private static readonly Vector2[] places =
    [
        new(0, 0), new(610, 366), new(0, 732), new(-610, 366), new(0, 348), new(0, 893), new(900, 150), new(-900, 150),
        new(-2600, 2900), new(2600, -600),
    ];

    private static readonly Vector2[] infielders =
        [new(0, 345), new(0, -18), new(647, 515), new(307, 797), new(-664, 529), new(-313, 814)];

    /// <summary>The first stadium's measures: where others are missing the match is played there.</summary>
    private static readonly StadiumBaseData village = new()
    {
        FieldLeftsize = 305,
        FieldCentersize = 380,
        FieldRightsize = 305,
        FieldFenceheight = 8,
    };

    private readonly StadiumBaseData row;

    public StadiumPlan(StadiumBaseData? row) => this.row = row ?? village;

    /// <summary>Puts the markers of this stadium under its object, and hands over its weather.</summary>
    public void Build(FieldInfoManager park)
    {
        park.Node.DestroyChildren();
        var origin = new Node("origin", park.Node);
        park.fenceTrans = Mark(origin, "fence", Across(bearings, 1));
        park.base_position = Mark(origin, "places", places);
        park.fielder_position = Mark(origin, "fielders", [.. infielders, .. Outfielders()]);
        if (Mode.gameMode is Mode.GameMode.EventGame1 or Mode.GameMode.EventGame3)
        {
            park.eventBoarder1 = Mark(origin, "event1", Across(bearings, OuterBorder));
            var inner = Mode.gameMode == Mode.GameMode.EventGame3 ? areaBearings : bearings;
            park.eventBoarder2 = Mark(origin, "event2", Across(inner, InnerBorder));
        }

        BuildWalls(origin);
        park.wallHeight = 71 + (7 * row.FieldFenceheight);
        (park.wind_speed_min, park.wind_speed_max) = (row.WindConditionmin, row.WindConditionmax);
        park.wind_direction1 = Direction(row.WindMaindirection);
        park.wind_direction2 = Direction(row.WindSidedirection);
        park.density_coef = row.AirDensity switch
        {
            < 25 => ParkFactorDensity.Very_Low,
            < 50 => ParkFactorDensity.Low,
            < 100 => ParkFactorDensity.Normal,
            _ => ParkFactorDensity.High,
        };
    }

    private static ParkFactorWindDirection Direction(string word) =>
        Enum.TryParse<ParkFactorWindDirection>(word, true, out var direction) ? direction : ParkFactorWindDirection.North;

    private static Node[] Mark(Node origin, string name, IEnumerable<Vector2> spots)
    {
        var group = new Node(name, origin);
        return [.. spots.Select((spot, index) => new Node($"{name}{index}", group) { LocalPosition = new Vector3(spot, 0) })];
    }

    private static Vector2 At(float bearing, float feet)
    {
        var (sin, cos) = MathF.SinCos(bearing * MathF.PI / 180);
        return new Vector2(sin, cos * FieldParm.InitRatio) * feet * Foot;
    }

    private IEnumerable<Vector2> Across(float[] directions, float share) =>
        directions.Select(bearing => At(bearing, share * FenceDistance(bearing)));

    private IEnumerable<Vector2> Outfielders() =>
        [At(-26, 0.87f * row.FieldLeftsize), At(0, 0.79f * row.FieldCentersize), At(26, 0.87f * row.FieldRightsize)];

    private float FenceDistance(float bearing)
    {
        var pole = bearing < 0 ? row.FieldLeftsize : row.FieldRightsize;
        return row.FieldCentersize - ((row.FieldCentersize - pole) * MathF.Pow(MathF.Abs(bearing) / 45, 1.6f));
    }
}
