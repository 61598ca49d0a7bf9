using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>
/// A person as he stands in one picture. It is worked out once; then several painters may paint from it, each a piece of
/// the film.
/// </summary>
internal sealed class PersonSketch : IDisposable
{
    private Skeleton _bones;

    public Film Film { get; } = new();

    /// <summary>Where the film's corner lies, in the pixels of the view that was asked for.</summary>
    public SKPointI Corner { get; private set; }

    public Look Look { get; private set; } = null!;

    public ref readonly Skeleton Bones => ref _bones;

    /// <summary>The view on the film.</summary>
    public View View { get; private set; }

    public PartOrder Order { get; } = new();

    public Traces Traces { get; } = new();

    public void Begin(Look look, FigureState state, in View view)
    {
        var pose = new PersonPose(state.Pose);
        Traces.Follow(state, look);
        Look = pose.IsArmoured ? look.InArmour : look;
        _bones = new Skeleton(pose, Look.Build);
        Order.Sort(_bones, view, Look.HasBat && pose.HoldsBatWithBothHands);
        var area = Measure(view);
        Film.Fit(area.Width, area.Height);
        Corner = area.Location;
        View = view.Moved(new Vector2(-area.Left, -area.Top));
    }

    public void Dispose() => Film.Dispose();

    /// <summary>The pixels that the person may touch.</summary>
    private SKRectI Measure(in View view)
    {
        ReadOnlySpan<(Vector3 At, float Reach)> parts =
        [
            (_bones.Head.Origin, 0.16f * Look.Build.Head),
            (_bones.Head.At(0, 0, 0.12f * Look.Build.Head), 0.07f * Look.Build.Head), // a cap's visor
            (_bones.Chest.Origin, 0.17f * Look.Build.Belly),
            (_bones.Hips.Origin, 0.14f * Look.Build.Belly),
            (_bones.Hips.Origin * new Vector3(1, 0, 1), 0.15f),
            (_bones.Head.Origin * new Vector3(1, 0, 1), 0.15f),
            (_bones.LeftArm.Fore.From, 0.08f),
            (_bones.RightArm.Fore.From, 0.08f),
            (_bones.LeftArm.Hand.Origin, 0.13f),
            (_bones.RightArm.Hand.Origin, 0.11f),
            (_bones.LeftLeg.Calf.From, 0.08f),
            (_bones.RightLeg.Calf.From, 0.08f),
            (_bones.LeftLeg.Foot.Origin, 0.13f),
            (_bones.RightLeg.Foot.Origin, 0.13f),
            (_bones.Bat.At(0, 0.49f, 0), Look.HasBat ? 0.04f : 0),
            (_bones.Bat.At(0, -0.03f, 0), Look.HasBat ? 0.03f : 0),
        ];
        var (least, most) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var (at, reach) in parts)
        {
            if (reach > 0)
            {
                var (place, around) = (view.Place(at), new Vector2((reach * view.Size) + Pen.InkFor(view.Size)));
                (least, most) = (Vector2.Min(least, place - around), Vector2.Max(most, place + around));
            }
        }

        Traces.Reach(view, ref least, ref most);
        return new SKRectI((int)MathF.Floor(least.X), (int)MathF.Floor(least.Y), (int)most.X + 1, (int)most.Y + 1);
    }
}
