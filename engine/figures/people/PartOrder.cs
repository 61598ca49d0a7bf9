using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>What a person is painted of.</summary>
internal enum Part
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

/// <summary>The parts of one person from far to near.</summary>
internal sealed class PartOrder
{
    /// <summary>
    /// Two parts change places only when one is nearer by this many body heights: they would flicker where they are about
    /// equally near and the person breathes.
    /// </summary>
    private const float Margin = 0.006f;

    /// <summary>Enough to put one part before another for certain.</summary>
    private const float Over = Margin + 0.001f;

    private readonly Part[] _parts = Enum.GetValues<Part>();
    private readonly float[] _nearness = new float[Enum.GetValues<Part>().Length];
    private float _margin;

    public ReadOnlySpan<Part> Parts => _parts;

    /// <summary>The head is farther away than the chest, as of a person who leans back or is seen from behind.</summary>
    public bool IsHeadBehind => Array.IndexOf(_parts, Part.Head) < Array.IndexOf(_parts, Part.Jersey);

    /// <summary>
    /// Orders the parts by how near their middle is to the viewer. The small amounts added settle what lies over what where
    /// parts are about equally near: trousers, belt, jersey, arms, head.
    /// </summary>
    public void Sort(in Skeleton bones, in View view, bool bothHandsOnBat)
    {
        var hips = view.Nearness(bones.Hips.Origin);
        var belt = hips + 0.06f;
        _nearness[(int)Part.Seat] = hips - 0.06f;
        _nearness[(int)Part.Belt] = belt;
        _nearness[(int)Part.Jersey] = MathF.Max(belt + Over, view.Nearness(bones.Chest.At(0, -0.04f, 0)) + 0.03f);
        _nearness[(int)Part.Head] = view.Nearness(bones.Head.Origin) + 0.08f;
        _nearness[(int)Part.Bat] = view.Nearness(bones.Bat.Origin) + 0.03f;
        Measure(bones.LeftLeg, bones.Hips, belt, view, Part.LeftThigh, Part.LeftCalf);
        Measure(bones.RightLeg, bones.Hips, belt, view, Part.RightThigh, Part.RightCalf);
        Measure(bones.LeftArm, view, Part.LeftUpperArm, Part.LeftForearm, Part.LeftHand);
        Measure(bones.RightArm, view, Part.RightUpperArm, Part.RightForearm, Part.RightHand);

        if (bothHandsOnBat)
        {
            // Fists on a grip lie over the forearms, also over each other's, so that both can be seen.
            var fore = MathF.Max(Nearness(Part.LeftForearm), Nearness(Part.RightForearm)) + Over;
            Raise(Part.Bat, fore);
            Raise(Part.LeftHand, fore + Over);
            Raise(Part.RightHand, fore + (2 * Over));
        }

        for (var i = 1; i < _parts.Length; i++)
        {
            for (var k = i; k > 0 && Nearness(_parts[k - 1]) > Nearness(_parts[k]) + _margin; k--)
            {
                (_parts[k - 1], _parts[k]) = (_parts[k], _parts[k - 1]);
            }
        }

        _margin = Margin;
    }

    private void Raise(Part part, float to)
    {
        ref var nearness = ref _nearness[(int)part];
        nearness = MathF.Max(nearness, MathF.Min(to, nearness + 0.13f));
    }

    private float Nearness(Part part) => _nearness[(int)part];

    private void Measure(in Leg leg, in Frame hips, float belt, in View view, Part thigh, Part calf)
    {
        // Only a raised thigh covers the belt.
        var nearness = view.Nearness(leg.Thigh.At(0.6f));
        var raised = Vector3.Dot(leg.Thigh.Way, hips.Y) > -0.1f;
        _nearness[(int)thigh] = raised ? nearness : MathF.Min(nearness, belt - Over);
        _nearness[(int)calf] = view.Nearness(leg.Calf.At(0.4f));
    }

    private void Measure(in Arm arm, in View view, Part upper, Part fore, Part hand)
    {
        var forearm = view.Nearness(arm.Fore.At(0.5f)) + 0.065f;
        var palm = view.Nearness(arm.Hand.Origin) + 0.07f;
        _nearness[(int)upper] = view.Nearness(arm.Upper.At(0.5f)) + 0.06f;
        _nearness[(int)fore] = forearm;

        // A hand or glove lies over the wrist unless the arm points away.
        _nearness[(int)hand] = view.Shows(arm.Fore.Way, -0.4f) ? MathF.Max(palm, forearm + Over) : palm;
    }
}
