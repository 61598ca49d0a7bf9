namespace LateInnings.Engine;

/// <summary>
/// Looks for contacts once a step, before all per-step calls of a higher <see cref="Order"/>. A scene without one has no
/// contacts.
/// </summary>
public sealed class ContactRound : Component
{
    /// <summary>Where it stands among the per-step calls; read when it is switched on.</summary>
    public int Order { get; set; }

    protected internal override int StepOrder => Order;

    /// <summary>The nearest box with this tag that a ray meets, none when it meets none.</summary>
    public static ContactBox? Cast(Ray ray, string tag) => World.Current.Contacts.Cast(ray, tag);

    protected internal override void Step() => World.Current.Contacts.Run();
}

/// <summary>All boxes that can meet now.</summary>
internal sealed class ContactList
{
    private readonly List<ContactBox> _boxes = [];
    private readonly List<ContactBox> _round = [];

    public void Add(ContactBox box) => _boxes.Add(box);

    public void Remove(ContactBox box) => _boxes.Remove(box);

    public void Run()
    {
        _round.Clear();
        _round.AddRange(_boxes);
        foreach (var box in _round)
        {
            box.Measure();
        }

        foreach (var box in _round)
        {
            if (box.IsRunning && box.LooksFor.Count > 0)
            {
                box.Meet(_round);
            }
        }
    }

    public ContactBox? Cast(Ray ray, string tag)
    {
        ContactBox? nearest = null;
        var distance = float.MaxValue;
        foreach (var box in _boxes)
        {
            var way = (box.Node.Position.Z - ray.Origin.Z) / ray.Direction.Z;
            if (box.Node.Tag == tag && way >= 0 && way < distance)
            {
                var point = ray.At(way);
                if (Area.Of(box).Contains(new System.Numerics.Vector2(point.X, point.Y)))
                {
                    (nearest, distance) = (box, way);
                }
            }
        }

        return nearest;
    }
}
