/*
 * Draws the field map for an area with its three zone scores, and may show one zone widened across
 * the whole field. Active switches the guide on, starts the widened overlay if asked, picks the
 * map and then shares the scores out between the two. An index found here serves a pair of lists:
 * side for part and sides, zone less one for expansionSkel and colors. DeActive hides it all and
 * also runs on creation, so nothing shows before Active.
 */
namespace LateInnings;

/// <summary>Shows which part of the field earns points.</summary>
public class Ui_Event4Guide : Component
{
    private const int Zones = 3;

    private static readonly string[] sides = ["Center", "Left", "Right"], colors = ["Blue", "Red", "Yellow"];

    public Node _active = null!;
    /// <summary>The maps of centre, left and right. Their texts 1 to 3 are the zones' points, 4 and 5 lie outside.</summary>
    public List<Figure> part = [];
    /// <summary>Each zone across the whole field, with a text of its own.</summary>
    public List<Figure> expansionSkel = [];

    public void Active(
        AreaType area, AreaEffectZone expansion, AreaEffectZone scoreup, int score1, int score2, int score3, int outscore,
        int multiple)
    {
        _active.IsOn = true;
        expansionSkel.ForEach(static overlay => overlay.Node.IsOn = false);
        var wide = expansion is >= AreaEffectZone.Zone_1 and <= AreaEffectZone.Zone_3 ? (int)expansion : 0;
        if (wide > 0)
            Show(expansionSkel[wide - 1], $"Event03_Ui__Map02_{colors[wide - 1]}");
        if (FindMap(area) is not var (side, width))
            return;

        var map = part[side];
        Show(map, $"Event03_Ui__Map_{sides[side]}_{width}d");
        int[] scores = [score1, score2, score3];
        for (var zone = 1; zone <= Zones; zone++)
        {
            // With score2 20, multiple 3 and a scoreup of value 2, zone 2 reads "+20 X3" while the
            // others end in two blanks; Zone_All marks all three.
            var factor = scoreup == AreaEffectZone.Zone_All || (int)scoreup == zone ? $" X{multiple}" : "  ";
            TextOf(zone == wide ? expansionSkel[zone - 1] : map, zone).Text = $"+{scores[zone - 1]}{factor}";
            TextOf(map, zone).Node.IsOn = zone != wide;
        }

        // Without a widened zone both outer texts show; widening zone 1 or 2 leaves only text 4,
        // and zone 3 only text 5.
        TextOf(map, 4).Node.IsOn = wide != 3;
        TextOf(map, 5).Node.IsOn = wide is 0 or 3;
    }

    public void DeActive()
    {
        foreach (var figure in part.Concat(expansionSkel))
            figure.Node.IsOn = false;
        _active.IsOn = false;
    }

    protected override void Created() => DeActive();

    private static (int Side, int Width)? FindMap(AreaType area) => area switch
    {
        >= AreaType.Normal_Center and <= AreaType.Normal_Right => (area - AreaType.Normal_Center, 40),
        >= AreaType.Hard_Center and <= AreaType.Hard_Right => (area - AreaType.Hard_Center, 25),
        _ => null,
    };

    private static Label TextOf(Figure map, int number) => map.Node.Child($"{number}")!.Get<Label>()!;

    private static void Show(Figure figure, string motion)
    {
        figure.Node.IsOn = true;
        figure.State.Reset();
        figure.State.Play(0, motion);
    }
}
