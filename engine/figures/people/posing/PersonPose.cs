using System.Numerics;
using System.Runtime.InteropServices;

namespace LateInnings.Engine.Figures;

/// <summary>What the fingers of a bare hand do.</summary>
internal enum Fingers
{
    Relaxed,
    Fist,
    Ball,

    /// <summary>The ball is in the air above the hand.</summary>
    Toss,
    Flat,
    Point,
}

/// <summary>
/// Where the joints of a right-handed person of normal build are to be. Places and directions are in body heights around
/// the point on the ground below: x to the person's left, y up, z forward. Turns are in degrees.
/// </summary>
/// <remarks>
/// Hands, elbows, bat and glove count from the chest, so that they swing on arcs around the body between two poses.
/// </remarks>
internal readonly ref struct PersonPose
{
    private readonly ReadOnlySpan<Vector3> _targets;
    private readonly ReadOnlySpan<float> _choices;

    public PersonPose(ReadOnlySpan<float> values)
    {
        _targets = MemoryMarshal.Cast<float, Vector3>(values[..PersonChannels.Choices]);
        _choices = values[PersonChannels.Choices..];
    }

    /// <summary>The centre of the pelvis.</summary>
    public Vector3 Hips => _targets[0];

    /// <summary>Lean forward, twist to the left, lean to the left.</summary>
    public Vector3 HipsLean => _targets[1];

    /// <inheritdoc cref="HipsLean"/>
    public Vector3 ChestLean => _targets[2];

    /// <summary>Nod, turn to the left, tilt to the left; not carried along by the chest.</summary>
    public Vector3 Gaze => _targets[3];

    /// <summary>The ball of the foot; on the ground its height is 0.</summary>
    public Vector3 LeftFoot => _targets[4];

    /// <inheritdoc cref="LeftFoot"/>
    public Vector3 RightFoot => _targets[5];

    /// <summary>Heel lift, turn to the left, tilt to the left.</summary>
    public Vector3 LeftFootTurn => _targets[6];

    /// <inheritdoc cref="LeftFootTurn"/>
    public Vector3 RightFootTurn => _targets[7];

    /// <summary>The palm.</summary>
    public Vector3 LeftHand => _targets[8];

    /// <inheritdoc cref="LeftHand"/>
    public Vector3 RightHand => _targets[9];

    /// <summary>The direction in which the elbow points.</summary>
    public Vector3 LeftElbow => _targets[10];

    /// <inheritdoc cref="LeftElbow"/>
    public Vector3 RightElbow => _targets[11];

    /// <summary>The direction from the knob of the bat to its end.</summary>
    public Vector3 Bat => _targets[12];

    /// <summary>The direction in which the pocket of the glove opens.</summary>
    public Vector3 Glove => _targets[13];

    /// <summary>How far the bat has flown from the hand; not carried along by the chest.</summary>
    public Vector3 BatFlight => _targets[14];

    /// <summary>
    /// X: how firmly the right hand holds the bat above the left one (1) or goes its own way (0). Y: where on the bat.
    /// </summary>
    public Vector3 Grip => _targets[15];

    /// <summary>X: how far the eyes are open. Y and z: how far they look to the left and up.</summary>
    public Vector3 Eyes => _targets[16];

    public Fingers LeftFingers => (Fingers)_choices[0];

    public Fingers RightFingers => (Fingers)_choices[1];

    /// <summary>Wears a catcher's armour, whatever else he wears.</summary>
    public bool IsArmoured => _choices[2] > 0;

    public bool HoldsBat => BatFlight.LengthSquared() < 0.001f;

    public bool HoldsBatWithBothHands => HoldsBat && Grip.X > 0.5f;
}
