using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// A rectangle in the drawn plane that can meet others. It stands at its object, grows with the object's scale and turns
/// around the viewer's axis only. There is no other physics: what a contact means is up to who listens.
/// </summary>
public sealed class ContactBox : Component
{
    private List<ContactBox> _touching = [];
    private List<ContactBox> _touchedBefore = [];
    private Vector2? _placeBefore;

    /// <summary>Middle relative to the object, before its scale.</summary>
    public Vector2 Center { get; set; }

    /// <summary>Size before the object's scale. With a side of 0 it meets nobody, from that very line on.</summary>
    public Vector2 Size { get; set; }

    /// <summary>Tags of the objects that it wants to hear of.</summary>
    public List<string> LooksFor { get; set; } = [];

    /// <summary>Covers the whole way since the last step, for things fast enough to jump over others.</summary>
    public bool IsSwept { get; set; }

    /// <summary>Tells of another box in the step in which they meet.</summary>
    public Signal<ContactBox> Entered { get; } = new();

    /// <summary>Tells of another box in every later step in which they overlap.</summary>
    public Signal<ContactBox> Stayed { get; } = new();

    /// <summary>Tells of another box that no longer overlaps, unless it was destroyed.</summary>
    public Signal<ContactBox> Left { get; } = new();

    /// <summary>The rectangle as it was when the step's contacts were looked for.</summary>
    internal Area Now { get; private set; }

    private bool HasSize => Size.X != 0 && Size.Y != 0;

    public bool IsTouching(ContactBox other) => HasSize && other.HasSize && _touching.Contains(other);

    internal void Measure()
    {
        var area = Area.Of(this);
        Now = IsSwept && _placeBefore is { } before ? area.StretchedFrom(before) : area;
        _placeBefore = area.Middle;
    }

    internal void Meet(List<ContactBox> all)
    {
        (_touching, _touchedBefore) = (_touchedBefore, _touching);
        _touching.Clear();
        foreach (var other in all)
        {
            if (!ReferenceEquals(other, this) && LooksFor.Contains(other.Node.Tag) && Now.Overlaps(other.Now))
            {
                _touching.Add(other);
            }
        }

        for (var i = 0; i < _touchedBefore.Count; i++)
        {
            if (_touchedBefore[i] != null && !_touching.Contains(_touchedBefore[i]))
            {
                Left.Send(_touchedBefore[i]);
            }
        }

        for (var i = 0; i < _touching.Count; i++)
        {
            if (_touching[i] != null && HasSize && _touching[i].HasSize)
            {
                (_touchedBefore.Contains(_touching[i]) ? Stayed : Entered).Send(_touching[i]);
            }
        }
    }

    protected internal override void SwitchedOn()
    {
        _placeBefore = null;
        World.Current.Contacts.Add(this);
    }

    protected internal override void SwitchedOff()
    {
        _touching.Clear();
        World.Current.Contacts.Remove(this);
    }
}
