/*
 * Gives contact boxes their geometry: where they stand, whether two overlap and whether a point
 * lies inside. Of builds the rectangle from a box and its node, and StretchedFrom lengthens it for
 * swept boxes. Overlaps looks for a gap along the side directions of both rectangles, using
 * IsApart and Reach. Right and Up are perpendicular and as long as half a side, which the tests
 * rely on.
 */
using System.Numerics;

namespace LateInnings.Engine;

/// <summary>A rectangle turned in the plane: its middle and half its sides as directions.</summary>
internal readonly record struct Area(Vector2 Middle, Vector2 Right, Vector2 Up)
{
    /// <summary>
    /// A side of 0 gives a zero vector, along which no gap can ever show; the tests must therefore
    /// ask this first.
    /// </summary>
    private bool IsEmpty => Right == Vector2.Zero || Up == Vector2.Zero;

    public static Area Of(ContactBox box)
    {
        var node = box.Node;
        var scale = node.WorldScale;
        var size = new Vector2(scale.X, scale.Y);
        var (sin, cos) = MathF.SinCos(node.Angles.Z * MathF.PI / 180);
        var (right, up) = (new Vector2(cos, sin), new Vector2(-sin, cos));
        var center = box.Center * size;
        // Abs keeps the half sides positive under a negative scale, while the center above is
        // mirrored. Size (4, 2) at scale 1, turned by 90 degrees, gives about Right (0, 2) and Up
        // (-1, 0).
        var half = Vector2.Abs(box.Size * size) / 2;
        var place = new Vector2(node.Position.X, node.Position.Y);
        return new Area(place + (right * center.X) + (up * center.Y), right * half.X, up * half.Y);
    }

    /// <summary>A rectangle along the way from an earlier middle to this one.</summary>
    public Area StretchedFrom(Vector2 earlier)
    {
        var way = Middle - earlier;
        var length = way.Length();
        // Too short a way has no usable direction to divide out. An empty area must stay empty:
        // with one side left, it would gain a surface below.
        if (length < 1e-3f || IsEmpty)
        {
            return this;
        }

        var along = way / length;
        var half = MathF.Max(Right.Length(), Up.Length());
        // The longer half side pads both ends and sets the width: a way of 10 with half sides 1
        // and 2 gives half lengths 7 and 2.
        return new Area((Middle + earlier) / 2, along * ((length / 2) + half), new Vector2(-along.Y, along.X) * half);
    }

    /// <summary>
    /// Two rectangles are apart exactly when one of these four directions shows a gap. Touching
    /// edges count as overlapping.
    /// </summary>
    public bool Overlaps(Area other) =>
        !IsEmpty && !other.IsEmpty
        && !IsApart(Right, other) && !IsApart(Up, other) && !IsApart(other.Right, other) && !IsApart(other.Up, other);

    public bool Contains(Vector2 point)
    {
        var way = point - Middle;
        // Both sides carry the length of Right as a factor, so no root is needed; the border
        // counts as inside.
        return !IsEmpty && MathF.Abs(Vector2.Dot(way, Right)) <= Right.LengthSquared()
            && MathF.Abs(Vector2.Dot(way, Up)) <= Up.LengthSquared();
    }

    /// <summary>Seen along this direction there is a gap between both.</summary>
    private bool IsApart(Vector2 axis, Area other) =>
        MathF.Abs(Vector2.Dot(other.Middle - Middle, axis)) > Reach(axis) + other.Reach(axis);

    /// <summary>
    /// Half the rectangle's shadow on the axis, times the axis length. IsApart's distance has the
    /// same factor, so axes needn't have length 1.
    /// </summary>
    private float Reach(Vector2 axis) => MathF.Abs(Vector2.Dot(Right, axis)) + MathF.Abs(Vector2.Dot(Up, axis));
}
