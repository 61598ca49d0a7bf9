/*
 * Folds what decides a frame's look into one 64-bit number that can be compared with another
 * frame's. Cameras go in first, then the items of the world and of the interface, each with its
 * material and its chain of masks. Each value ends in the generic method, which mixes it in word
 * by word, so order counts as well.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace LateInnings.Engine;

/// <summary>
/// A number for all that a picture shows. As long as it stays the same there is nothing new to draw.
/// </summary>
internal struct Fingerprint
{
    private const ulong Prime = 0x9E3779B97F4A7C15;

    public ulong Value { get; private set; }

    public static ulong Of(Scenery scenery)
    {
        var print = default(Fingerprint);
        foreach (var camera in scenery.Cameras)
        {
            print.Add(camera.ToClip());
            print.Add((camera.ViewCorner, camera.ViewSize, camera.Sees, camera.Background ?? default));
        }

        print.Add(scenery.InWorld);
        print.Add(scenery.InInterface);
        return print.Value;
    }

    private void Add(List<DrawItem> items)
    {
        foreach (ref readonly var item in CollectionsMarshal.AsSpan(items))
        {
            var visual = item.Visual;
            Add(visual.ToWorld);
            Add(visual.Bounds);
            Add(visual.ShownColor);
            Add((RuntimeHelpers.GetHashCode(visual), visual.LooksVersion, item.Alpha, visual.Order, visual.MaskRule));
            Add(item.Gradient?.Version ?? -1);
            // A moving shader adds the clock's step, so the number changes although the material
            // doesn't.
            Add(visual.Material is { } material ? (material.Version, material.Shader.IsMoving ? Clock.StepNumber : 0) : default);
            for (var mask = item.Mask; mask is not null; mask = mask.Above)
            {
                Add(mask.Node.ToWorld);
                Add((mask.Node.Box.Size, mask.Padding, mask.Softness, mask.ByShape ? 1 : 0));
            }
        }
    }

    private void Add<T>(in T value)
        where T : unmanaged
    {
        var bytes = MemoryMarshal.AsBytes(new ReadOnlySpan<T>(in value));
        // Bytes short of a whole word are dropped, so values must be multiples of four bytes,
        // which is why flags go in as 1 or 0.
        var words = MemoryMarshal.Cast<byte, uint>(bytes);
        foreach (var word in words)
        {
            Value = BitOperations.RotateLeft((Value ^ word) * Prime, 29);
        }
    }
}
