using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Works out the joints of a person, sorts the parts from far to near and paints them.</summary>
internal sealed class PersonPainter
{
    private static readonly SKColor s_shadowColour = new(0, 0, 0, 0x48);

    [ThreadStatic]
    private static PersonPainter? s_shared;

    private readonly Pen _pen = new();
    private readonly (float Nearness, Part Part)[] _order = new (float, Part)[Enum.GetValues<Part>().Length];
    private int _count;
    private bool _headBehind;

    private enum Part
    {
        Seat,
        Belt,
        Jersey,
        Head,
        LeftThigh,
        RightThigh,
        LeftCalf,
        RightCalf,
        LeftUpperArm,
        RightUpperArm,
        LeftForearm,
        RightForearm,
        LeftHand,
        RightHand,
        Bat,
    }

    /// <summary>One for each thread that draws.</summary>
    public static PersonPainter Shared => s_shared ??= new PersonPainter();

    /// <summary>Paints a person and returns where the film's corner lies in the view's pixels.</summary>
    public SKPointI Paint(Film film, Look look, in PersonPose pose, View view)
    {
        look = pose.IsArmoured ? look.InArmour : look;
        var bones = new Skeleton(pose, look.Build);
        var area = Measure(bones, look, view);
        film.Clear(area.Width, area.Height);
        _pen.Begin(film, view.Moved(new Vector2(-area.Left, -area.Top)));
        Sort(bones, look);
        PaintShadow(bones);
        if (_pen.Clear)
        {
            _pen.Outlining = true;
            PaintParts(bones, look, pose);
            _pen.Outlining = false;
        }

        PaintParts(bones, look, pose);
        return area.Location;
    }

    /// <summary>The pixels that the person may touch.</summary>
    private static SKRectI Measure(in Skeleton bones, Look look, in View view)
    {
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
            if (reach > 0)
            {
                var (place, around) = (view.Place(at), new Vector2((reach * view.Size) + Pen.InkFor(view.Size)));
                (least, most) = (Vector2.Min(least, place - around), Vector2.Max(most, place + around));
            }
        }

        return new SKRectI((int)MathF.Floor(least.X), (int)MathF.Floor(least.Y), (int)most.X + 1, (int)most.Y + 1);
    }

    /// <summary>
    /// Orders the parts by how near their middle is to the viewer. The small amounts added settle what lies over
    /// what where parts are about equally near: trousers, belt, jersey, arms, head.
    /// </summary>
    private void Sort(in Skeleton bones, Look look)
    {
        var view = _pen.View;
        var hips = view.Nearness(bones.Hips.Origin);
        var belt = hips + 0.06f;
        var jersey = MathF.Max(belt + 0.001f, view.Nearness(bones.Chest.At(0, -0.04f, 0)) + 0.03f);
        var head = view.Nearness(bones.Head.Origin) + 0.08f;
        _headBehind = head < jersey;
        _count = 0;
        Add(Part.Seat, hips - 0.06f);
        Add(Part.Belt, belt);
        Add(Part.Jersey, jersey);
        Add(Part.Head, head);
        AddLeg(bones.LeftLeg, bones.Hips, belt, Part.LeftThigh, Part.LeftCalf);
        AddLeg(bones.RightLeg, bones.Hips, belt, Part.RightThigh, Part.RightCalf);
        AddArm(bones.LeftArm, Part.LeftUpperArm, Part.LeftForearm, Part.LeftHand);
        AddArm(bones.RightArm, Part.RightUpperArm, Part.RightForearm, Part.RightHand);
        if (look.HasBat)
        {
            Add(Part.Bat, view.Nearness(bones.Bat.Origin) + 0.03f);
        }

        _order.AsSpan(0, _count).Sort(static (a, b) => a.Nearness.CompareTo(b.Nearness));
    }

    private void AddLeg(in Leg leg, in Frame hips, float belt, Part thigh, Part calf)
    {
        // Only a raised thigh covers the belt.
        var nearness = _pen.View.Nearness(leg.Thigh.At(0.6f));
        var raised = Vector3.Dot(leg.Thigh.Way, hips.Y) > -0.1f;
        Add(thigh, raised ? nearness : MathF.Min(nearness, belt - 0.001f));
        Add(calf, _pen.View.Nearness(leg.Calf.At(0.4f)));
    }

    private void AddArm(in Arm arm, Part upper, Part fore, Part hand)
    {
        var view = _pen.View;
        var forearm = view.Nearness(arm.Fore.At(0.5f)) + 0.065f;
        var palm = view.Nearness(arm.Hand.Origin) + 0.07f;
        Add(upper, view.Nearness(arm.Upper.At(0.5f)) + 0.06f);
        Add(fore, forearm);

        // A hand or glove lies over the wrist unless the arm points away.
        Add(hand, view.Shows(arm.Fore.Way, -0.4f) ? MathF.Max(palm, forearm + 0.001f) : palm);
    }

    private void Add(Part part, float nearness) => _order[_count++] = (nearness, part);

    private void PaintParts(in Skeleton bones, Look look, in PersonPose pose)
    {
        foreach (var (_, part) in _order.AsSpan(0, _count))
        {
            PaintPart(part, bones, look, pose);
        }
    }

    private void PaintPart(Part part, in Skeleton bones, Look look, in PersonPose pose)
    {
        switch (part)
        {
            case Part.Seat: Hips.Seat(_pen, bones, look); break;
            case Part.Belt: Hips.Belt(_pen, bones.Hips, look); break;
            case Part.Jersey: Jersey.Paint(_pen, bones, look, _headBehind); break;
            case Part.Head:
                if (_headBehind)
                {
                    Jersey.Neck(_pen, bones, look);
                }

                Heads.Paint(_pen, bones.Head, look, pose.Eyes);
                break;
            case Part.LeftThigh: Legs.Thigh(_pen, bones.LeftLeg, bones.Hips, 1, look); break;
            case Part.RightThigh: Legs.Thigh(_pen, bones.RightLeg, bones.Hips, -1, look); break;
            case Part.LeftCalf: Legs.Calf(_pen, bones.LeftLeg, 1, look); break;
            case Part.RightCalf: Legs.Calf(_pen, bones.RightLeg, -1, look); break;
            case Part.LeftUpperArm: Arms.Upper(_pen, bones.LeftArm, bones.Chest, look); break;
            case Part.RightUpperArm: Arms.Upper(_pen, bones.RightArm, bones.Chest, look); break;
            case Part.LeftForearm: Arms.Fore(_pen, bones.LeftArm, look); break;
            case Part.RightForearm: Arms.Fore(_pen, bones.RightArm, look); break;
            case Part.LeftHand when look.HasGlove: Glove.Paint(_pen, bones.Glove, look); break;
            case Part.LeftHand when look.HasBat && pose.HoldsBat: Hands.Grip(_pen, bones.LeftArm, bones.Bat, look); break;
            case Part.LeftHand: Hands.Open(_pen, bones.LeftArm.Hand, -1, look, pose.LeftFingers); break;
            case Part.RightHand when look.HasBat && pose.HoldsBatWithBothHands:
                Hands.Grip(
                _pen, bones.RightArm, bones.Bat, look); break;
            case Part.RightHand: Hands.Open(_pen, bones.RightArm.Hand, 1, look, pose.RightFingers); break;
            case Part.Bat: Bat.Paint(_pen, bones.Bat, look); break;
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
