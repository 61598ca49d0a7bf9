using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Paints the parts of a person from far to near.</summary>
internal sealed class PersonPainter
{
    private static readonly SKColor s_shadowColour = new(0, 0, 0, 0x48);

    [ThreadStatic]
    private static PersonPainter? s_shared;

    private readonly Pen _pen = new();

    /// <summary>One for each thread that draws.</summary>
    public static PersonPainter Shared => s_shared ??= new PersonPainter();

    /// <summary>Paints what lies on one piece of the film.</summary>
    public void Paint(PersonSketch sketch, in PersonPose pose, int piece)
    {
        var film = sketch.Film.Begin(piece);
        _pen.Begin(film, sketch.View.Moved(new Vector2(0, -film.Top)));
        PaintShadow(sketch.Bones);
        if (_pen.Clear)
        {
            _pen.Outlining = true;
            PaintParts(sketch, pose);
            _pen.Outlining = false;
        }

        PaintParts(sketch, pose);
        sketch.Traces.PaintDust(_pen);
    }

    private void PaintParts(PersonSketch sketch, in PersonPose pose)
    {
        var (look, order) = (sketch.Look, sketch.Order);
        ref readonly var bones = ref sketch.Bones;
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
                    sketch.Traces.PaintArc(_pen);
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
        var way = length > 0.001f ? (end - start) / length : Vector3.UnitX;
        var ground = new Frame((start + end) / 2, way, Vector3.UnitY, Vector3.Cross(way, Vector3.UnitY));
        return _pen.View.Egg(ground, (length / 2) + margin, 0, margin);
    }
}
