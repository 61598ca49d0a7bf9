using System.Numerics;
using System.Runtime.InteropServices;

namespace LateInnings.Engine.Figures;

/// <summary>The values of a person's pose under the names that motion files use. See <see cref="PersonPose"/>.</summary>
internal static class PersonChannels
{
    /// <summary>Where the values begin that change at a key and are not blended.</summary>
    public const int Choices = 3 * 17;

    public const int Count = Choices + 3;

    /// <summary>The first of the targets that count from the chest, and how many there are: places, then directions.</summary>
    private const int FirstCarried = 8;
    private const int CarriedPlaces = 2;
    private const int CarriedDirections = 4;

    private static readonly string[] s_targets =
    [
        "hips", "hips-lean", "chest-lean", "gaze", "left-foot", "right-foot", "left-foot-turn", "right-foot-turn", "left-hand",
        "right-hand", "left-elbow", "right-elbow", "bat", "glove", "bat-flight", "grip", "eyes",
    ];

    public static IReadOnlyDictionary<string, FigureChannel> All { get; } = new FigureChannel[]
    {
        new("left-fingers", Choices, 1),
        new("right-fingers", Choices + 1, 1),
        new("armour", Choices + 2, 1),
    }
    .Concat(s_targets.Select(static (name, i) => new FigureChannel(name, 3 * i, 3)))
    .ToDictionary(static channel => channel.Name);

    /// <summary>Where the chest is: on a spine that shares the lean of the hips and its own.</summary>
    public static Frame ChestOf(in PersonPose pose)
    {
        var hips = Frame.Leaning(pose.Hips, pose.HipsLean);
        var chest = Frame.Leaning(Vector3.Zero, pose.ChestLean);
        return chest with { Origin = hips.Origin + (hips.Y * 0.098f) + (chest.Y * 0.118f) };
    }

    /// <summary>Turns a pose whose hands count from the ground into one whose hands count from the chest.</summary>
    public static float[] Carry(float[] pose)
    {
        var carried = pose.ToArray();
        var chest = ChestOf(new PersonPose(pose));
        var targets = MemoryMarshal.Cast<float, Vector3>(carried.AsSpan(0, Choices));
        for (var i = 0; i < CarriedPlaces + CarriedDirections; i++)
        {
            ref var target = ref targets[FirstCarried + i];
            target = i < CarriedPlaces ? chest.Find(target) : chest.Measure(target);
        }

        return carried;
    }
}
