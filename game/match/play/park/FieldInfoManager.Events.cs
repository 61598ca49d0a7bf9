/*
 * Prepares the borders of the batting games and plays the motions that light up their areas. Open
 * first has the stadium's markers built, then calls setEventGameSize to turn them into borders and
 * LoadZones to load the figures for the current mode. During play, eventBoarderEffect and
 * Set_Event4_Area drive those two shared figures, and both skip a figure that is missing.
 */
using System.Numerics;

namespace LateInnings;

// Borders and areas of the batting games.
public partial class FieldInfoManager
{
    private const string ZonePath = "MainGame/prefabs/gameUI/eventZone";

    public void setEventGameSize()
    {
        // The first set of markers answers for both, since StadiumPlan.Build makes them together.
        // Without them the borders are left as they are.
        if (eventBoarder1.Length > 0)
            (event1Border, event2Border) = (new Border(eventBoarder1), new Border(eventBoarder2));
    }

    /// <summary>Lights up the area that a ball has reached.</summary>
    public void eventBoarderEffect(int score)
    {
        if (eventZoneAnim is not { } zone)
            return;
        zone.State.Reset();
        // Scores 1 to 10 light blue, 11 to 20 red and higher ones yellow; at 0 or less the figure
        // is only reset.
        if (score > 0)
            zone.State.Play(0, score > 20 ? "02_Yellow_Zone" : score > 10 ? "02_Red_Zone" : "01_Blue_Zone");
    }

    /// <summary>Shows where the next ball should go, and which distance counts wherever it lands.</summary>
    public void Set_Event4_Area(AreaType areaType, AreaEffectZone expansion)
    {
        // No early return here: the expansion below has to be set even when this figure is
        // missing.
        if (eventZoneAnim is { } zone)
        {
            // The node may have been off, and the reset clears the last motion before another one
            // starts.
            zone.Node.IsOn = true;
            zone.State.Reset();
            var (place, motion) = areaType switch
            {
                AreaType.Normal_Center => (-61, "Event03_CenterZone_40d"),
                AreaType.Normal_Left => (-91, "Event03_LeftZone_40d"),
                AreaType.Normal_Right => (-32, "Event03_RightZone_40d"),
                AreaType.Hard_Center => (-61, "Event03_CenterZone_20d"),
                AreaType.Hard_Left => (-91, "Event03_LeftZone_20d"),
                AreaType.Hard_Right => (-32, "Event03_RightZone_20d"),
                _ => (0, ""),
            };
            if (motion != "")
            {
                zone.Node.LocalPosition = new Vector3(place, 62, -0.001f);
                zone.State.Play(0, motion);
            }
        }

        if (eventZone_expansion is not { } extra)
            return;
        // None hides the figure; the reset still runs, so no earlier motion is left for the next
        // time it is shown.
        extra.Node.IsOn = expansion != AreaEffectZone.None;
        extra.State.Reset();
        if (expansion is AreaEffectZone.Zone_1 or AreaEffectZone.Zone_2 or AreaEffectZone.Zone_3)
        {
            extra.State.Play(0, expansion switch
            {
                AreaEffectZone.Zone_1 => "Event03_01_BlueZone",
                AreaEffectZone.Zone_2 => "Event03_01_RedZone",
                _ => "Event03_01_YellowZone",
            });
        }
    }

    private void LoadZones()
    {
        // In other modes both figures stay unloaded. A figure already held is kept, while one that
        // came back null is tried again on the next call.
        if (Mode.gameMode == Mode.GameMode.EventGame1)
        {
            eventZone_expansion ??= LoadZone(new Vector3(-62, 60, 0), 2, "Event01_Borders");
            eventZoneAnim ??= LoadZone(new Vector3(-62, 60, -0.001f), 2, "02_Red_Zone");
        }
        else if (Mode.gameMode == Mode.GameMode.EventGame3)
        {
            eventZoneAnim ??= LoadZone(new Vector3(-91, 62, -0.001f), 1.92f, "Event03_LeftZone_20d");
            eventZone_expansion ??= LoadZone(new Vector3(-61, 60, -0.002f), 1.92f, "Event03_01_RedZone");
        }
    }

    private Figure? LoadZone(Vector3 place, float size, string motion)
    {
        // Hangs under the origin node that StadiumPlan.Build creates, so the build has to come
        // first.
        var node = Util.Load(ZonePath, Node.Child("origin"), place);
        node.LocalScale = new Vector3(size, size, 1);
        var zone = node.Find<Figure>();
        zone?.State.Play(0, motion);
        return zone;
    }
}
