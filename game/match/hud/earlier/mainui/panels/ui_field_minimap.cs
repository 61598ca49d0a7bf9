/*
 * Keeps a marker for each runner on a small diamond and makes markers blink for a base.
 * makeMinimapRunner loads a miniRunner below the runners node, and Active and DeActive both go
 * through Mark, which sets the flag of the base and passes it on to the matching markers. The base
 * coordinates are static and shared: miniRunner reads them, and FirstStep overwrites them with the
 * places of this map's own nodes.
 */
using System.Numerics;

namespace mainui;

/// <summary>The runners on a small diamond.</summary>
public class ui_field_minimap : EarlierPart
{
    private const float BatterDelay = 3;

    /// <summary>First, second, third and home, for the markers. The map before this one has its bases at these places.</summary>
    public static readonly int[] base_posX = [100, 0, -100, 0], base_posY = [0, 100, 0, -100];

    public Node[] basePos = [], onGoing = [];
    public Node runners = null!;
    public bool[] bActive = new bool[3];

    private Node? hitterRunnerObj;

    public void init()
    {
        onGoing.ShowOnly(-1);
        Array.Clear(bActive);
    }

    /// <summary>
    /// With bDest the base is compared with where a runner is heading, without it with where he is
    /// now.
    /// </summary>
    public void Active(int index, bool bDest) => Mark(index, bDest, true);

    public void DeActive(int index, bool bDest) => Mark(index, bDest, false);

    public void makeMinimapRunner(BallPlayManager match, Runner runner, int team, bool bHitterRunner)
    {
        var marker = hitterRunnerObj = Util.Load2("MainGame/prefabs/FieldViewPrefab/miniRunner2", runners, Vector3.Zero);
        marker.Get<miniRunner>()!.set(match, runner, team);
        if (!bHitterRunner)
            return;
        // The batter's marker stays hidden for three seconds, while those of other runners show at
        // once.
        marker.IsOn = false;
        After(BatterDelay, () => runnerActive(marker));
    }

    public void DestroyHitterRunner() => hitterRunnerObj?.Destroy();

    public void DestroyAllMinimapRunner() => runners.DestroyChildren();

    protected override void FirstStep()
    {
        // Fractions are cut off. The arrays have four places, so basePos may hold at most four
        // nodes, in the order first, second, third, home.
        foreach (var (onBase, spot) in basePos.Index())
            (base_posX[onBase], base_posY[onBase]) = ((int)spot.LocalPosition.X, (int)spot.LocalPosition.Y);
    }

    private static void runnerActive(Node marker)
    {
        // The marker can be destroyed during the delay, for instance by DestroyAllMinimapRunner.
        if (marker != null)
            marker.IsOn = true;
    }

    private void Mark(int onBase, bool byDestination, bool goesOn)
    {
        // There are flags for three bases only, so home (3) and negative numbers are ignored.
        if (onBase < 0 || onBase >= bActive.Length)
            return;
        bActive[onBase] = goesOn;
        foreach (var marker in runners.FindAll<miniRunner>())
        {
            if (marker.runner != null && (byDestination ? marker.runner.destPos : marker.runner.currentPos) == onBase)
                marker.setOnemore(goesOn);
        }
    }
}
