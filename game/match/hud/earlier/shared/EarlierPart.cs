using System.Numerics;

namespace LateInnings;

/// <summary>A widget of one of the earlier displays of a match. The game opens none of them.</summary>
public abstract class EarlierPart : Component
{
    /// <summary>The match that it was given, or else the one of its scene.</summary>
    protected BallPlayManager manager { get => field ?? BallPlayManager.GetInstance!; set; }

    protected Batter batter => manager.batter;

    protected Pitcher pitcher => manager.pitcher;

    protected runnerManager Runners => manager.field.run;

    protected static Ui_InGameControl LiveControl => BallPlayManager.Hud.Control;

    protected static void Place(Node node, float x, float y, float z = 0) => node.LocalPosition = new Vector3(x, y, z);

    public static Tween Slide(Node node, float x, float y, float seconds) => node.MoveLocalTo(new Vector3(x, y, 0), seconds);

    /// <summary>Of the object and all below it. A fade that is under way ends.</summary>
    public static void SetAlpha(Node node, float alpha)
    {
        var group = node.GetOrAdd<Group>();
        group.StopTweens();
        group.Alpha = alpha;
    }

    public static Tween Fade(Node node, float alpha, float seconds)
    {
        var group = node.GetOrAdd<Group>();
        var from = group.Alpha;
        return group.Change("alpha", seconds, share => group.Alpha = float.Lerp(from, alpha, share));
    }

    /// <summary>Takes so much of the alpha at the end of every step, until nothing is left.</summary>
    protected static IEnumerator<Wait> Dim(Node node, float eachStep)
    {
        for (var alpha = 1f; alpha >= 0; alpha -= eachStep)
        {
            SetAlpha(node, alpha);
            yield return Wait.EndOfStep;
        }

        SetAlpha(node, 0);
    }

    /// <summary>Plays an animation of the widget's own object from its beginning.</summary>
    protected void Replay(string animation, float speed = 1)
    {
        var player = Get<AnimationPlayer>()!;
        (player.Enabled, player.Speed) = (true, speed);
        player.Rebind();
        player.Play(animation);
    }
}
