/*
 * Plays the plate umpire's gestures on a figure and brings him back to idling. initPosition must
 * come before the other calls, because it sets the resting place that setIdle and setStrikeOut
 * work from. Each gesture goes through Pose, which drops a pending return to idle. Those started
 * with Call then book a new one, while setReady and setReadyBack hold until the next call.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The umpire behind the plate, as the pitcher sees him. No view of a match has him at present.</summary>
public class pvJudge : Component
{
    public Figure anim = null!;

    private Vector3 rest;
    private bool isLeftPitcher;
    private int strikeOutType;

    public void initPosition(bool bLeftPitcher, Node parent)
    {
        Node.SetParent(parent);
        isLeftPitcher = bLeftPitcher;
        rest = new Vector3(bLeftPitcher ? -185 : 180, 418, -1.5f);
        setIdle();
    }

    public void setIdle()
    {
        (Node.LocalScale, Node.LocalPosition) = (Vector3.One, rest);
        Pose($"IDLE_0{RandomSource.Looks.Range(1, 3)}", loops: true);
    }

    public void setReady() => Pose("POSE_01");

    public void setReadyBack() => Pose("POSE_03");

    public void setFoul() => Call("FOUL", 2);

    public void setStrike()
    {
        Call("POSE_04", 2.2f);
        // Queued after Call because Pose clears the animation state and would wipe an earlier
        // entry.
        anim.State.Queue(0, $"STRIKE_0{RandomSource.Looks.Range(1, 3)}", delay: 0.2f);
    }

    /// <summary>He steps out of the batter's way for it.</summary>
    public void setStrikeOut(bool bLeftBatter)
    {
        Node.LocalScale = new Vector3(bLeftBatter ? -1 : 1, 1, 1);
        Node.LocalPosition = rest + new Vector3(isLeftPitcher ? 0 : bLeftBatter ? 50 : -80, 0, 0);
        Call($"STRIKE_OUT_0{strikeOutType}", 2.6f);
    }

    protected override void Created() => strikeOutType = RandomSource.Looks.Range(1, 7);

    private void Call(string motion, float seconds)
    {
        // Pose goes first: it cancels the booked setIdle, and would cancel this new one too.
        Pose(motion);
        After(seconds, setIdle);
    }

    private void Pose(string motion, bool loops = false)
    {
        CancelCalls(setIdle);
        Util.SpineAnimation(anim, motion, loops, true);
    }
}
