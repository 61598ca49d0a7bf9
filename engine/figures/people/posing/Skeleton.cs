using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>A straight bone with a front, which is the side the joint at its end bends away from or toward.</summary>
internal readonly record struct Bone(Vector3 From, Vector3 To, Vector3 Front)
{
    public Vector3 Way => Vector3.Normalize(To - From);

    public Vector3 Side => Vector3.Cross(Way, Front);

    public Vector3 At(float along, float front = 0) => Vector3.Lerp(From, To, along) + (Front * front);

    /// <summary>A frame at a point of the bone, with Y toward its end and Z to its front.</summary>
    public Frame Cut(float along) => Frame.Along(At(along), To - From, Front);
}

internal readonly record struct Arm(Bone Upper, Bone Fore, Frame Hand);

internal readonly record struct Leg(Bone Thigh, Bone Calf, Frame Foot);

/// <summary>The joints of a figure, worked out from the targets of a pose.</summary>
internal readonly struct Skeleton
{
    // Lengths of the bones in body heights; the palm is measured from the wrist.
    private const float UpperArm = 0.152f;
    private const float Forearm = 0.138f;
    private const float Palm = 0.036f;
    private const float ThighLength = 0.228f;
    private const float CalfLength = 0.214f;
    private const float KneeHeight = 0.05f;

    public Skeleton(in PersonPose pose, Build build)
    {
        Hips = Frame.Leaning(pose.Hips, pose.HipsLean);
        Chest = PersonChannels.ChestOf(pose);
        var (leftHand, rightHand) = (Chest.At(pose.LeftHand), Chest.At(pose.RightHand));
        Head = Frame.Facing(Chest.At(0, 0.088f, 0.002f), pose.Gaze);
        var neck = Vector3.Normalize(Chest.Y + (Head.Y * 1.2f));
        Head = Head with { Origin = Head.Origin + (neck * 0.106f * (0.4f + (0.6f * build.Head))) + (Head.Z * 0.012f) };

        LeftLeg = MakeLeg(Hips.At(0.06f, -0.022f, 0), Frame.Facing(pose.LeftFoot, pose.LeftFootTurn), Hips, 1);
        RightLeg = MakeLeg(Hips.At(-0.06f, -0.022f, 0), Frame.Facing(pose.RightFoot, pose.RightFootTurn), Hips, -1);

        var shoulder = 0.13f * (0.5f + (0.5f * build.Chest));
        Bat = Frame.Along(leftHand + pose.BatFlight, Chest.Turn(pose.Bat), Vector3.UnitX);
        var second = Vector3.Lerp(rightHand, Bat.At(0, pose.Grip.Y + 0.068f, 0), Math.Clamp(pose.Grip.X, 0, 1));
        LeftArm = MakeArm(Chest.At(shoulder, 0.04f, -0.006f), leftHand, Chest.Turn(pose.LeftElbow));
        RightArm = MakeArm(Chest.At(-shoulder, 0.04f, -0.006f), second, Chest.Turn(pose.RightElbow));
        Glove = MakeGlove(LeftArm, Chest.Turn(pose.Glove));
    }

    public Frame Hips { get; }

    public Frame Chest { get; }

    public Frame Head { get; }

    public Arm LeftArm { get; }

    public Arm RightArm { get; }

    public Leg LeftLeg { get; }

    public Leg RightLeg { get; }

    /// <summary>The bat: its origin is the lower hand, Y points to its end.</summary>
    public Frame Bat { get; }

    /// <summary>The glove on the left hand: Y along its fingers, Z out of its pocket.</summary>
    public Frame Glove { get; }

    private static Leg MakeLeg(Vector3 hip, Frame foot, Frame hips, float side)
    {
        var ankle = foot.At(0, 0.042f, -0.072f);
        var forward = Vector3.Normalize((foot.Z * 0.55f) + (foot.Y * 0.25f) + (hips.Z * 0.6f) + (hips.X * (0.12f * side)));
        var (knee, end) = Bend(hip, ankle, ThighLength, CalfLength, forward);
        if (knee.Y < KneeHeight)
        {
            forward = GiveWay(hip, end, knee, hips.X * side);
            (knee, end) = Bend(hip, ankle, ThighLength, CalfLength, forward);
        }

        foot = foot with { Origin = foot.Origin + end - ankle };
        var front = Frame.Along(knee, end - hip, forward).Z;
        return new Leg(
            new Bone(hip, knee, Frame.Along(hip, knee - hip, front).Z),
            new Bone(knee, end, Frame.Along(knee, end - knee, front).Z),
            foot);
    }

    /// <summary>Where a knee that would go into the ground points instead: outward, as far as it must to lie on it.</summary>
    private static Vector3 GiveWay(Vector3 hip, Vector3 ankle, Vector3 knee, Vector3 outward)
    {
        var axis = Vector3.Normalize(ankle - hip);
        var middle = hip + (axis * Vector3.Dot(knee - hip, axis));
        var bend = knee - middle;
        var aside = Vector3.Cross(axis, bend);
        aside = Vector3.Dot(aside, outward) < 0 ? -aside : aside;

        // Around the axis the knee is highest at some angle and reaches the ground so far on either side of it.
        var highest = MathF.Atan2(aside.Y, bend.Y);
        var reach = MathF.Sqrt((aside.Y * aside.Y) + (bend.Y * bend.Y));
        var rest = MathF.Acos(Math.Clamp((KneeHeight - middle.Y) / reach, -1, 1));
        var (sin, cos) = MathF.SinCos((highest < 0 ? highest + MathF.Tau : highest) - rest);
        return (bend * cos) + (aside * sin);
    }

    private static Arm MakeArm(Vector3 shoulder, Vector3 palm, Vector3 elbowWay)
    {
        // The shoulder gives way toward a hand that reaches far.
        var reach = palm - shoulder;
        var stretch = reach.Length() - ((UpperArm + Forearm + Palm) * 0.86f);
        if (stretch > 0)
        {
            shoulder += Vector3.Normalize(reach) * MathF.Min(stretch, 0.035f);
        }

        var (elbow, end) = Bend(shoulder, palm, UpperArm, Forearm + Palm, elbowWay);
        var fore = Vector3.Normalize(end - elbow);
        var wrist = elbow + (fore * Forearm);
        var front = -Frame.Along(elbow, end - shoulder, elbowWay).Z;
        return new Arm(
            new Bone(shoulder, elbow, Frame.Along(shoulder, elbow - shoulder, front).Z),
            new Bone(elbow, wrist, Frame.Along(elbow, fore, front).Z),
            Frame.Along(end, fore, front));
    }

    /// <summary>
    /// The pocket faces exactly where the pose wants it; the fingers go on from the forearm as far as that allows.
    /// </summary>
    private static Frame MakeGlove(in Arm arm, Vector3 pocket)
    {
        var z = Vector3.Normalize(pocket);
        var fingers = arm.Fore.Way;
        var up = fingers - (z * Vector3.Dot(fingers, z)) + (Vector3.UnitY * 0.12f);
        var frame = Frame.Along(arm.Hand.Origin, z, up);
        return new Frame(frame.Origin, -frame.X, frame.Z, frame.Y);
    }

    /// <summary>Two bones that reach from one point to another, with the joint between them on the given side.</summary>
    private static (Vector3 Joint, Vector3 End) Bend(Vector3 from, Vector3 to, float first, float second, Vector3 side)
    {
        var span = to - from;
        var distance = Math.Clamp(span.Length(), MathF.Abs(first - second) + 0.01f, first + second - 0.0015f);
        var frame = Frame.Along(from, span, side);
        var along = ((first * first) - (second * second) + (distance * distance)) / (2 * distance);
        var off = MathF.Sqrt(MathF.Max(0, (first * first) - (along * along)));
        return (frame.At(0, along, off), frame.At(0, distance, 0));
    }
}
