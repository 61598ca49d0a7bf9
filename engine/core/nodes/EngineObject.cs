namespace LateInnings.Engine;

/// <summary>
/// What nodes and components have in common: they can be destroyed, and from that moment they equal null through every
/// reference, though writing to them stays harmless. Compare with <c>== null</c>; the patterns <c>is null</c>, <c>?.</c>
/// and <c>??</c> look only at the reference and don't see a destruction.
/// </summary>
public abstract class EngineObject
{
    private protected EngineObject()
    {
    }

    public bool IsDestroyed { get; private protected set; }

    public static bool operator ==(EngineObject? left, EngineObject? right) =>
        ReferenceEquals(left, right) || (left is null ? right!.IsDestroyed : right is null && left.IsDestroyed);

    public static bool operator !=(EngineObject? left, EngineObject? right) => !(left == right);

    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);

    /// <summary>Makes the object none at once; it is taken apart at the end of the step.</summary>
    public abstract void Destroy();

    /// <summary>Destroys after so many seconds of game time; 0 or less is now.</summary>
    public void Destroy(float seconds)
    {
        if (seconds > 0)
        {
            World.Current.Calls.Add(null, Destroy, seconds);
        }
        else
        {
            Destroy();
        }
    }
}
