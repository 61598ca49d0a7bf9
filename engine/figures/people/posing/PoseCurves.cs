using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>Joins the poses of a motion into curves: one for the body and one for each foot.</summary>
internal static class PoseCurves
{
    /// <summary>A foot that moves farther than this on the ground takes a step.</summary>
    private const float Shuffle = 0.025f;

    private static readonly int[] s_middle = Channels("hips", "hips-lean", "armour");
    private static readonly int[] s_leftFoot = Channels("left-foot", "left-foot-turn");
    private static readonly int[] s_rightFoot = Channels("right-foot", "right-foot-turn");

    /// <summary>Chest, head and arms: all that is left to a motion whose legs another track moves.</summary>
    private static readonly int[] s_upper =
        [.. Channels([.. PersonChannels.All.Keys]).Except([.. s_leftFoot, .. s_rightFoot, .. s_middle])];

    private static readonly int[] s_body = [.. s_upper.Union(s_middle).Order()];

    /// <param name="keys">Poses whose hands count from the ground.</param>
    /// <param name="upperOnly">Leaves the legs to another track.</param>
    /// <param name="loops">The last pose leads on to the first.</param>
    public static List<FigureCurve> Join(IReadOnlyList<PoseKey> keys, bool upperOnly, bool loops)
    {
        var carried = keys.Select(static key => key with { Pose = PersonChannels.Carry(key.Pose) }).ToList();
        return upperOnly
            ? [Curve(s_upper, carried, loops)]
            : [Curve(s_body, carried, loops), Foot(s_leftFoot, carried, loops), Foot(s_rightFoot, carried, loops)];
    }

    private static int[] Channels(params string[] names) =>
    [
        .. names.Select(static name => PersonChannels.All[name])
            .SelectMany(static channel => Enumerable.Range(channel.Start, channel.Count)).Order(),
    ];

    private static PoseCurve Curve(int[] channels, List<PoseKey> keys, bool loops, bool firm = false)
    {
        var choices = channels.Count(static channel => channel >= PersonChannels.Choices);
        return new PoseCurve(channels, choices, [.. keys.Select(key => key.Of(channels))], loops, firm);
    }

    /// <summary>
    /// A foot stands where its keys put it, and is lifted when it must get to another place. In a round that is repeated the
    /// game moves the ground below it.
    /// </summary>
    private static PoseCurve Foot(int[] channels, List<PoseKey> keys, bool loops)
    {
        if (loops)
        {
            return Curve(channels, keys, loops);
        }

        var steps = new List<PoseKey>();
        foreach (var key in keys)
        {
            if (steps.Count > 0 && Step(channels, steps[^1], key) is { } step)
            {
                steps.Add(step);
            }

            steps.Add(key);
        }

        return Curve(channels, steps, loops, firm: true);
    }

    /// <summary>The middle of a step, if the foot takes one between two keys.</summary>
    private static PoseKey? Step(int[] channels, PoseKey from, PoseKey to)
    {
        var (x, height, z) = (channels[0], channels[1], channels[2]);
        var way = new Vector2(to.Pose[x] - from.Pose[x], to.Pose[z] - from.Pose[z]).Length();
        if (way < Shuffle || MathF.Max(from.Pose[height], to.Pose[height]) > Shuffle)
        {
            return null;
        }

        var middle = new float[to.Pose.Length];
        foreach (var channel in channels)
        {
            middle[channel] = (from.Pose[channel] + to.Pose[channel]) / 2;
        }

        middle[height] += MathF.Min(0.02f + (way * 0.2f), 0.07f);
        return new PoseKey((from.Time + to.Time) / 2, middle, Pass.Flow);
    }
}

/// <summary>A pose of a person at a time of a motion.</summary>
internal sealed record PoseKey(float Time, float[] Pose, Pass Pass)
{
    public PoseCurve.Key Of(int[] channels) => new(Time, [.. channels.Select(channel => Pose[channel])], Pass);
}
