/*
 * Gives its node a contact box that looks for side fences and passes contacts on to the ball:
 * entering hands over the fence's angle, staying hides the ball behind it, and leaving ends that.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Tells the ball what it touches.</summary>
public class ColliderCheck : Component
{
    public const string BallTag = "BALL_COLLIDER_TAG", SideFenceTag = "INFIELD_FENCE_TAG";

    /// <summary>
    /// Read only when a contact happens, so it may be assigned after Created.
    /// </summary>
    public FBall ball = null!;

    protected override void Created()
    {
        var box = Node.Add<ContactBox>();
        box.Size = new Vector2(20, 12);
        box.IsSwept = true;
        box.LooksFor = [SideFenceTag];
        box.Entered.Add(MeetSideFence);
        box.Stayed.Add(_ => ball.HideBehindSideFence(true));
        box.Left.Add(_ => ball.HideBehindSideFence(false));
    }

    private void MeetSideFence(ContactBox fence)
    {
        ball.bSideFenceOverCheck = true;
        ball.setSideFenceCol(fence.Node.LocalAngles.Z);
    }
}
