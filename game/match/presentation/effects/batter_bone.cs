/*
 * Plays the gleam on the batter's bat bone and hides itself after 2 seconds.
 */
namespace LateInnings;

/// <summary>The gleam of a special bat.</summary>
public class batter_bone : Component
{
    public void initBat(Figure batter)
    {
        var follower = Get<FigureFollower>()!;
        (follower.Figure, follower.Bone) = (batter, "bat");
        Node.IsOn = true;
        Util.SpineAnimation(Get<Figure>()!, "Bat_Ef", false, true);
        // Otherwise an earlier call's timer would cut this one short.
        CancelCalls(closeBat);
        After(2, closeBat);
    }

    public void closeBat() => Node.IsOn = false;
}
