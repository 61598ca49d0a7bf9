using System.Numerics;

namespace LateInnings.Engine;

public sealed partial class Node
{
    private Vector3 _localPosition;
    private Vector3 _localAngles;
    private Vector3 _localScale = Vector3.One;
    private Quaternion _localRotation = Quaternion.Identity;
    private Matrix4x4 _toWorld = Matrix4x4.Identity;
    private Box? _box;
    private bool _moved = true;

    /// <summary>Its rectangle in the interface. Asking for it makes the object one of the interface.</summary>
    public Box Box => _box ??= new Box(this);

    public bool HasBox => _box is not null;

    /// <summary>Place relative to the parent: x right, y up, z away from the viewer.</summary>
    public Vector3 LocalPosition
    {
        get
        {
            SettlePlace();
            return _localPosition;
        }

        set
        {
            SettlePlace();
            var change = value - _localPosition;
            _localPosition = value;
            MarkMoved();
            _box?.LocalPositionSet(new Vector2(change.X, change.Y));
        }
    }

    /// <summary>Turn in degrees, applied around z, then x, then y; reads back from 0 to below 360.</summary>
    public Vector3 LocalAngles
    {
        get => _localAngles;
        set
        {
            _localAngles = new Vector3(Angle.Positive(value.X), Angle.Positive(value.Y), Angle.Positive(value.Z));
            _localRotation = Angle.ToRotation(value);
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            _localRotation = value;
            _localAngles = Angle.FromRotation(value);
            MarkMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            _localScale = value;
            MarkMoved();
        }
    }

    /// <summary>Place in the world.</summary>
    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent?.ToLocal(value) ?? value;
    }

    /// <summary>Turn in the world, in degrees.</summary>
    public Vector3 Angles
    {
        get => Angle.FromRotation(Rotation);
        set => Rotation = Angle.ToRotation(value);
    }

    public Quaternion Rotation
    {
        get => Parent is null ? _localRotation : _localRotation.Then(Parent.Rotation);
        set => LocalRotation = Parent is null ? value : value.Then(Quaternion.Conjugate(Parent.Rotation));
    }

    /// <summary>Scales of all parents multiplied; exact as long as none of them is turned.</summary>
    public Vector3 WorldScale
    {
        get => Parent is null ? _localScale : _localScale * Parent.WorldScale;
        set => LocalScale = Parent is null ? value : Angle.Divide(value, Parent.WorldScale);
    }

    /// <summary>From this object's own coordinates to the world's.</summary>
    public Matrix4x4 ToWorld
    {
        get
        {
            SettlePlace();
            return _toWorld;
        }
    }

    /// <summary>A point of this object's coordinates in the world.</summary>
    public Vector3 ToWorldPoint(Vector3 local) => Vector3.Transform(local, ToWorld);

    /// <summary>A point of the world in this object's coordinates. A flat object (scale 0) answers 0 on that axis.</summary>
    public Vector3 ToLocal(Vector3 world)
    {
        var point = (Parent?.ToLocal(world) ?? world) - LocalPosition;
        return Angle.Divide(Vector3.Transform(point, Quaternion.Conjugate(_localRotation)), _localScale);
    }

    /// <summary>
    /// The point of this object, in its own coordinates, that an interface shows at a pixel. It is seen straight from the
    /// front: depth doesn't count, not even a scale without any. Not a number when the object has no area.
    /// </summary>
    public Vector2 PixelToLocal(Vector2 pixel)
    {
        var (m, seen) = (ToWorld, Phone.ToWorld(pixel));
        var (x, y) = (seen.X - m.M41, seen.Y - m.M42);
        return new Vector2((x * m.M22) - (y * m.M21), (y * m.M11) - (x * m.M12)) / ((m.M11 * m.M22) - (m.M12 * m.M21));
    }

    private void TakePlaceOf(Node original)
    {
        SettlePlace();
        (_localPosition, _localScale) = (original.LocalPosition, original._localScale);
        (_localRotation, _localAngles) = (original._localRotation, original._localAngles);
        if (original._box is { } box)
        {
            Box.TakeOver(box);
        }

        MarkMoved();
    }

    /// <summary>This place or the parent's rectangle changed: all below stands elsewhere now.</summary>
    internal void MarkMoved()
    {
        if (_moved)
        {
            return;
        }

        _moved = true;
        foreach (var child in _children)
        {
            child.MarkMoved();
        }
    }

    private void SettlePlace()
    {
        if (!_moved)
        {
            return;
        }

        Parent?.SettlePlace();
        _moved = false;
        if (_box is not null)
        {
            var place = _box.Settle(Parent?._box);
            _localPosition = new Vector3(place, _localPosition.Z);
        }

        var own = Matrix4x4.CreateScale(_localScale);
        if (_localRotation != Quaternion.Identity)
        {
            own *= Matrix4x4.CreateFromQuaternion(_localRotation);
        }

        own.Translation = _localPosition;
        _toWorld = Parent is null ? own : own * Parent._toWorld;
    }
}
