/*
 * Draws one person onto one piece of his film, from a sketch worked out beforehand. Paint moves
 * the view to the piece, lays the shadow, walks the sorted parts once or twice and ends with dust
 * and star. PaintParts asks Touches whether a part can reach the piece, then passes it to the
 * class that draws it. Pen and height are shared by these methods and belong to the Paint call
 * under way, so each thread needs its own painter.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Paints the parts of a person from far to near.</summary>
internal sealed class PersonPainter
{
    private static readonly SKColor s_shadowColour = new(0, 0, 0, 0x48);

    /// <summary>
    /// An initializer would run on one thread only, so Shared makes the painter when a thread first
    /// asks for it.
    /// </summary>
    [ThreadStatic]
    private static PersonPainter? s_shared;

    private readonly Pen _pen = new();
    private int _height;

    /// <summary>One for each thread that draws.</summary>
    public static PersonPainter Shared => s_shared ??= new PersonPainter();

    /// <summary>Paints what lies on one piece of the film.</summary>
    public void Paint(PersonSketch sketch, in PersonPose pose, int piece)
    {
        var film = sketch.Film.Begin(piece);
        _height = film.Height;
        // The sketch's view counts from the top of the whole film, the piece from its own: with
        // Top at 200, a point at 250 must land on 50.
        _pen.Begin(film, sketch.View.Moved(new Vector2(0, -film.Top)), sketch.Look.Detail);
        PaintShadow(sketch.Bones);
        if (_pen.Clear)
        {
            // This walk is over before the next begins, so fillings lie on top of it. The flag
            // must be off again by then, as PaintArc draws nothing while it is set.
            _pen.Outlining = true;
            PaintParts(sketch, pose);
            _pen.Outlining = false;
        }

        PaintParts(sketch, pose);
        sketch.Traces.PaintDust(_pen);
        sketch.Traces.PaintStar(_pen);
    }

    private void PaintParts(PersonSketch sketch, in PersonPose pose)
    {
        var (look, order) = (sketch.Look, sketch.Order);
        ref readonly var bones = ref sketch.Bones;
        foreach (var part in order.Parts)
        {
            if (part == Part.Bat)
            {
                // Stands before the Touches test because the arc may sweep over pieces that the
                // bat itself does not reach.
                sketch.Traces.PaintArc(_pen);
            }

            if (!Touches(part, bones))
            {
                continue;
            }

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
                case Part.Bat or Part.LeftHand or Part.RightHand:
                    PaintHand(part, bones, look, pose);
                    break;
                default:
                    PaintLimb(part, bones, look);
                    break;
            }
        }
    }

    /// <summary>Whether a part can reach the piece in hand: most of a large figure lies on others.</summary>
    private bool Touches(Part part, in Skeleton bones)
    {
        // Two points that span the part, and a margin round them in the skeleton's units. Too
        // small a margin would cut the part off at the seam of two pieces; too large a one only
        // costs time. The last case serves the bat.
        var (from, to, reach) = part switch
        {
            Part.Head => (bones.Head.Origin, bones.Chest.Origin, 0.24f),
            Part.Jersey => (bones.Chest.Origin, bones.Hips.Origin, 0.24f),
            Part.Seat or Part.Belt => (bones.Hips.Origin, bones.Hips.Origin, 0.2f),
            Part.LeftThigh => (bones.LeftLeg.Thigh.From, bones.LeftLeg.Calf.At(0.5f), 0.12f),
            Part.RightThigh => (bones.RightLeg.Thigh.From, bones.RightLeg.Calf.At(0.5f), 0.12f),
            Part.LeftCalf => (bones.LeftLeg.Calf.From, bones.LeftLeg.Foot.Origin, 0.16f),
            Part.RightCalf => (bones.RightLeg.Calf.From, bones.RightLeg.Foot.Origin, 0.16f),
            Part.LeftUpperArm => (bones.LeftArm.Upper.From, bones.LeftArm.Upper.To, 0.12f),
            Part.RightUpperArm => (bones.RightArm.Upper.From, bones.RightArm.Upper.To, 0.12f),
            Part.LeftForearm => (bones.LeftArm.Fore.From, bones.LeftArm.Fore.To, 0.09f),
            Part.RightForearm => (bones.RightArm.Fore.From, bones.RightArm.Fore.To, 0.09f),
            Part.LeftHand => (bones.LeftArm.Hand.Origin, bones.LeftArm.Fore.To, 0.14f),
            Part.RightHand => (bones.RightArm.Hand.Origin, bones.RightArm.Fore.To, 0.12f),
            _ => (bones.Bat.At(0, -0.05f, 0), bones.Bat.At(0, 0.5f, 0), 0.05f),
        };
        var (one, other) = (_pen.View.Place(from).Y, _pen.View.Place(to).Y);
        // With Size 100, Ink 2 and reach 0.12 this is 12 + 4 = 16 pixels. A part whose lowest
        // point is at -20 then ends at -4, above the piece, and is skipped.
        var around = (reach * _pen.View.Size) + (2 * _pen.Ink);
        return MathF.Max(one, other) + around >= 0 && MathF.Min(one, other) - around <= _height;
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
        // A glove goes before a grip. Without one, the left hand grips as soon as the bat is held,
        // the right only when both hands hold it.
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
            // The sign runs the other way than for the legs: here -1 is left.
            Hands.Open(_pen, arm.Hand, isLeft ? -1 : 1, look, isLeft ? pose.LeftFingers : pose.RightFingers);
        }
    }

    /// <summary>A flat shadow on the ground, under the feet and under the body.</summary>
    private void PaintShadow(in Skeleton bones)
    {
        var (left, right) = (bones.LeftLeg.Foot.Origin, bones.RightLeg.Foot.Origin);
        _pen.Add(Below(left, right, 0.085f));
        _pen.Add(Below((left + right) / 2, bones.Head.Origin, 0.11f));
        _pen.Paint(Tone.Flat(s_shadowColour), 0, 0);
    }

    private Disc Below(Vector3 start, Vector3 end, float margin)
    {
        start.Y = end.Y = 0;
        var length = Vector3.Distance(start, end);
        // Points that fall together, such as a head straight above the feet, give no direction and
        // would divide by zero; any direction on the ground serves, as the oval is then a circle.
        var way = length > 0.001f ? (end - start) / length : Vector3.UnitX;
        var ground = new Frame((start + end) / 2, way, Vector3.UnitY, Vector3.Cross(way, Vector3.UnitY));
        // Feet 0.2 apart give 0.1 + 0.085 = 0.185 along their line and 0.085 across it; the zero
        // keeps the oval flat.
        return _pen.View.Egg(ground, (length / 2) + margin, 0, margin);
    }
}
