/*
 * Paints one person onto a film that is just large enough for him. Paint builds the skeleton from
 * pose and build, measures the pixels it may touch, clears the film to that size and moves the
 * view so that the measured corner becomes the film's origin. Then the shadow goes down first, the
 * parts follow in the sorted order, and the dust comes last. All steps share one pen, which Begin
 * must tie to the film before anything is painted, so an instance can serve only one painting at a
 * time.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Works out the joints of a person, sorts the parts from far to near and paints them.</summary>
internal sealed class PersonPainter
{
    /// <summary>
    /// Black with an alpha of 72 out of 255, so about 28 percent opaque.
    /// </summary>
    private static readonly SKColor s_shadowColour = new(0, 0, 0, 0x48);

    /// <summary>
    /// Each thread has its own field, and an initializer would fill it for one thread only. That is
    /// why Shared creates the painter on first use.
    /// </summary>
    [ThreadStatic]
    private static PersonPainter? s_shared;

    private readonly Pen _pen = new();

    /// <summary>One for each thread that draws.</summary>
    public static PersonPainter Shared => s_shared ??= new PersonPainter();

    /// <summary>Paints a person and returns where the film's corner lies in the view's pixels.</summary>
    public SKPointI Paint(Film film, Look look, in PersonPose pose, in View view, PartOrder order, Traces traces)
    {
        // Must come before the skeleton and the measuring, as both take the build from the look.
        look = pose.IsArmoured ? look.InArmour : look;
        var bones = new Skeleton(pose, look.Build);
        var area = Measure(bones, look, view, traces);
        film.Clear(area.Width, area.Height);
        // If the area starts at pixel 120, 80, everything moves by -120, -80 and so lands at the
        // film's 0, 0. The caller gets that corner back to put the film in its place.
        _pen.Begin(film, view.Moved(new Vector2(-area.Left, -area.Top)));
        order.Sort(bones, view);
        PaintShadow(bones);
        // The parts are then painted twice in the same order. The outlining pass is finished for
        // the whole person before the second begins, so no part's outline covers a neighbour's
        // paint.
        if (_pen.Clear)
        {
            _pen.Outlining = true;
            PaintParts(bones, look, pose, order, traces);
            _pen.Outlining = false;
        }

        PaintParts(bones, look, pose, order, traces);
        traces.PaintDust(_pen);
        return area.Location;
    }

    /// <summary>The pixels that the person may touch.</summary>
    private static SKRectI Measure(in Skeleton bones, Look look, in View view, Traces traces)
    {
        // Points of the body, each with a reach around it in the skeleton's units. Multiplying by
        // (1, 0, 1) drops hips and head to the ground to make room for the shadow; their 0.15
        // exceeds the margin of 0.11 that PaintShadow uses. A part that grows in its painter needs
        // a larger reach here, or the film cuts it off.
        ReadOnlySpan<(Vector3 At, float Reach)> parts =
        [
            (bones.Head.Origin, 0.16f * look.Build.Head),
            (bones.Chest.Origin, 0.17f * look.Build.Belly),
            (bones.Hips.Origin, 0.14f * look.Build.Belly),
            (bones.Hips.Origin * new Vector3(1, 0, 1), 0.15f),
            (bones.Head.Origin * new Vector3(1, 0, 1), 0.15f),
            (bones.LeftArm.Fore.From, 0.07f),
            (bones.RightArm.Fore.From, 0.07f),
            (bones.LeftArm.Hand.Origin, 0.13f),
            (bones.RightArm.Hand.Origin, 0.11f),
            (bones.LeftLeg.Calf.From, 0.08f),
            (bones.RightLeg.Calf.From, 0.08f),
            (bones.LeftLeg.Foot.Origin, 0.13f),
            (bones.RightLeg.Foot.Origin, 0.13f),
            (bones.Bat.At(0, 0.49f, 0), look.HasBat ? 0.04f : 0),
            (bones.Bat.At(0, -0.03f, 0), look.HasBat ? 0.03f : 0),
        ];
        var (least, most) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var (at, reach) in parts)
        {
            // A bat that he doesn't have has reach 0 and must not widen the area.
            if (reach > 0)
            {
                var (place, around) = (view.Place(at), new Vector2((reach * view.Size) + Pen.InkFor(view.Size)));
                (least, most) = (Vector2.Min(least, place - around), Vector2.Max(most, place + around));
            }
        }

        traces.Reach(view, ref least, ref most);
        // Floor also rounds negative places outward: -3.2 becomes -4, where a cast would give -3.
        // The far edges are exclusive, so 57.3 becomes 58.
        return new SKRectI((int)MathF.Floor(least.X), (int)MathF.Floor(least.Y), (int)most.X + 1, (int)most.Y + 1);
    }

    private void PaintParts(in Skeleton bones, Look look, in PersonPose pose, PartOrder order, Traces traces)
    {
        foreach (var part in order.Parts)
        {
            switch (part)
            {
                case Part.Seat:
                    Hips.Seat(_pen, bones, look);
                    break;
                case Part.Belt:
                    Hips.Belt(_pen, bones.Hips, look);
                    break;
                case Part.Jersey:
                    Jersey.Paint(_pen, bones, look, order.IsHeadBehind);
                    break;
                case Part.Head:
                    Heads.Paint(_pen, bones, look, pose.Eyes, order.IsHeadBehind);
                    break;
                case Part.Bat:
                    // The arc is painted right before the bat and so lies at the bat's depth among
                    // the parts. It is asked for even when the look has no bat.
                    traces.PaintArc(_pen);
                    PaintHand(part, bones, look, pose);
                    break;
                case Part.LeftHand or Part.RightHand:
                    PaintHand(part, bones, look, pose);
                    break;
                default:
                    PaintLimb(part, bones, look);
                    break;
            }
        }
    }

    private void PaintLimb(Part part, in Skeleton bones, Look look)
    {
        switch (part)
        {
            case Part.LeftThigh:
                Legs.Thigh(_pen, bones.LeftLeg, bones.Hips, 1, look);
                break;
            case Part.RightThigh:
                Legs.Thigh(_pen, bones.RightLeg, bones.Hips, -1, look);
                break;
            case Part.LeftCalf:
                Legs.Calf(_pen, bones.LeftLeg, 1, look);
                break;
            case Part.RightCalf:
                Legs.Calf(_pen, bones.RightLeg, -1, look);
                break;
            case Part.LeftUpperArm:
                Arms.Upper(_pen, bones.LeftArm, bones.Chest, look);
                break;
            case Part.RightUpperArm:
                Arms.Upper(_pen, bones.RightArm, bones.Chest, look);
                break;
            case Part.LeftForearm:
                Arms.Fore(_pen, bones.LeftArm, look);
                break;
            case Part.RightForearm:
                Arms.Fore(_pen, bones.RightArm, look);
                break;
        }
    }

    private void PaintHand(Part part, in Skeleton bones, Look look, in PersonPose pose)
    {
        // The first case that fits wins: a glove on the left hand goes before any grip. The left
        // hand grips as soon as the pose holds the bat, the right one only when both hands do.
        var isLeft = part == Part.LeftHand;
        var arm = isLeft ? bones.LeftArm : bones.RightArm;
        if (part == Part.Bat)
        {
            if (look.HasBat)
            {
                Bat.Paint(_pen, bones.Bat, look);
            }
        }
        else if (isLeft && look.HasGlove)
        {
            Glove.Paint(_pen, bones.Glove, look);
        }
        else if (look.HasBat && (isLeft ? pose.HoldsBat : pose.HoldsBatWithBothHands))
        {
            Hands.Grip(_pen, arm, bones.Bat, look);
        }
        else
        {
            // The left side is -1 here, while the thighs and calves take 1 for it.
            Hands.Open(_pen, arm.Hand, isLeft ? -1 : 1, look, isLeft ? pose.LeftFingers : pose.RightFingers);
        }
    }

    /// <summary>A flat shadow on the ground, under the feet and under the body.</summary>
    private void PaintShadow(in Skeleton bones)
    {
        var (left, right) = (bones.LeftLeg.Foot.Origin, bones.RightLeg.Foot.Origin);
        // Both discs are added before the single Paint. Painted one by one, the translucent colour
        // would darken where they overlap.
        _pen.Add(Below(left, right, 0.085f));
        _pen.Add(Below((left + right) / 2, bones.Head.Origin, 0.11f));
        _pen.Paint(Tone.Flat(s_shadowColour), 0, 0);
    }

    /// <summary>
    /// A flat disc around the line between two points, after both are dropped to the ground. Feet
    /// 0.4 apart with a margin of 0.085 give 0.2 + 0.085 = 0.285 along the line and 0.085 across
    /// it.
    /// </summary>
    private Disc Below(Vector3 start, Vector3 end, float margin)
    {
        start.Y = end.Y = 0;
        var length = Vector3.Distance(start, end);
        // Points that almost coincide give no direction, and dividing by a length of 0 would yield
        // NaN. Any level direction will do then, as the disc is practically round.
        var way = length > 0.001f ? (end - start) / length : Vector3.UnitX;
        var ground = new Frame((start + end) / 2, way, Vector3.UnitY, Vector3.Cross(way, Vector3.UnitY));
        return _pen.View.Egg(ground, (length / 2) + margin, 0, margin);
    }
}
