using System.Collections.Immutable;
using System.Runtime.InteropServices;

namespace LateInnings.Engine;

/// <summary>
/// An object of the game: a name, a place, children and components. Its own switch is <see cref="IsOn"/>; it is active
/// when all its parents are on as well.
/// </summary>
public sealed partial class Node : EngineObject
{
    private readonly List<Node> _children = [];
    private readonly List<Component> _components = [];
    private Node[]? _snapshot;
    private bool _isOn;

    /// <summary>Makes an object, without a parent in the active scene. It comes last among its siblings.</summary>
    public Node(string name, Node? parent = null, bool on = true)
        : this(name, on) => Release(parent);

    private Node(string name, bool on)
    {
        Name = name;
        _isOn = on;
    }

    /// <summary>Data like any other: screens look for children by name, and rename them.</summary>
    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>Decides which cameras see it.</summary>
    public Layer Layer { get; set; }

    public Node? Parent { get; private set; }

    /// <summary>Its own switch.</summary>
    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn != value)
            {
                _isOn = value;
                RefreshActive();
            }
        }
    }

    /// <summary>On, as are all its parents.</summary>
    public bool IsActive { get; private set; }

    /// <summary>The children as they are now: a walk over them is not disturbed by what it does to them.</summary>
    public ImmutableArray<Node> Children => ImmutableCollectionsMarshal.AsImmutableArray(_snapshot ??= [.. _children]);

    public int ChildCount => _children.Count;

    /// <summary>Place among the siblings, which is also the drawing order. Values beyond the end mean last.</summary>
    public int Index
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set => Parent?.Move(this, value);
    }

    /// <summary>Names from the scene down, for messages.</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    internal bool IsRoot { get; private init; }

    /// <summary>Part of the world, active or not; false while a layout or a copy is being put together.</summary>
    internal bool IsPlaced => IsRoot || (Parent?.IsPlaced ?? false);

    public IReadOnlyList<Component> Components => _components;

    public void MoveToFront() => Index = int.MaxValue;

    public void MoveToBack() => Index = 0;

    /// <summary>Adds a component; it has been created when this returns, if the object is active.</summary>
    public T Add<T>()
        where T : Component, new() => (T)Add(new T());

    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type)!);

    /// <summary>Moves the object, by default so that it stays where it is in the world.</summary>
    public void SetParent(Node? parent, KeepPlace keep = KeepPlace.World)
    {
        if (IsDestroyed)
        {
            return;
        }

        parent = OrScene(parent);
        if (parent.LiesIn(this))
        {
            throw new ArgumentException($"\"{Path}\" can't lie in its own child \"{parent.Path}\"");
        }

        var (position, rotation, size) = keep == KeepPlace.World ? (Position, Rotation, WorldScale) : default;
        if (!ReferenceEquals(parent, Parent))
        {
            Parent?.Take(this);
            parent.Insert(this, int.MaxValue);
        }

        if (keep == KeepPlace.World)
        {
            WorldScale = size;
            Rotation = rotation;
            Position = position;
        }
        else if (keep == KeepPlace.Reset)
        {
            LocalScale = System.Numerics.Vector3.One;
            LocalAngles = default;
            LocalPosition = default;
        }

        RefreshActive();
    }

    /// <summary>Lets the object live on when its scene ends.</summary>
    public void KeepOverScenes() => SetParent(World.Current.Persistent);

    public override void Destroy()
    {
        if (!IsDestroyed && !IsRoot)
        {
            Parent?.Take(this);
            Die();
            World.Current.Bury(this);
        }
    }

    public void DestroyChildren()
    {
        foreach (var child in Children)
        {
            child.Destroy();
        }
    }

    /// <summary>Puts the object and all below it on a layer.</summary>
    public void SetLayerBelow(Layer layer)
    {
        Layer = layer;
        foreach (var child in Children)
        {
            child.SetLayerBelow(layer);
        }
    }

    public override string ToString() => $"\"{Path}\"";

    internal static Node MakeRoot(string name) => new(name, true) { IsRoot = true, IsActive = true };

    /// <summary>An object outside the world, to be filled before anything in it wakes. Ends with <see cref="Release"/>.</summary>
    internal static Node MakeDetached(string name, bool on = true) => new(name, on);

    /// <summary>Brings a detached object into the world: what is on in it wakes now.</summary>
    internal void Release(Node? parent)
    {
        if (parent is { IsDestroyed: true })
        {
            // A late answer fills a screen that is gone.
            Die();
            return;
        }

        OrScene(parent).Insert(this, int.MaxValue);
        RefreshActive();
    }

    internal void AppendDetached(Node child) => Insert(child, int.MaxValue);

    internal Component Add(Component component)
    {
        component.Attach(this);
        _components.Add(component);
        if (IsDestroyed)
        {
            component.Die();
        }
        else if (IsActive)
        {
            component.CreateOnce();
            component.RefreshRunning();
        }

        return component;
    }

    internal void Forget(Component component) => _components.Remove(component);

    /// <summary>Switched off, destroyed: called when the step is over.</summary>
    internal void TakeApart()
    {
        foreach (var component in _components.ToArray())
        {
            component.TakeApart();
        }

        foreach (var child in Children)
        {
            child.TakeApart();
        }
    }

    /// <summary>Where an object goes: a destroyed parent is none.</summary>
    private static Node OrScene(Node? parent) => parent == null ? World.Current.Scene.Root : parent;

    private void Die()
    {
        (IsDestroyed, IsActive) = (true, false);
        for (var i = 0; i < _components.Count; i++)
        {
            _components[i].Die();
        }

        foreach (var child in Children)
        {
            child.Die();
        }
    }

    private void Insert(Node child, int index)
    {
        child.Parent = this;
        _children.Insert(Math.Clamp(index, 0, _children.Count), child);
        ChildrenChanged();
        child.MarkMoved();
    }

    private void Take(Node child)
    {
        _children.Remove(child);
        ChildrenChanged();
    }

    private void Move(Node child, int index)
    {
        if (_children.Remove(child))
        {
            _children.Insert(Math.Clamp(index, 0, _children.Count), child);
            ChildrenChanged();
        }
    }

    private void ChildrenChanged()
    {
        _snapshot = null;
        World.Current.Layouts.ChildrenChanged(this);
    }

    private void RefreshActive()
    {
        var active = _isOn && !IsDestroyed && (Parent?.IsActive ?? IsRoot);
        if (active == IsActive)
        {
            return;
        }

        var changed = new List<Component>();
        SetActive(active, changed);
        if (Parent is { } parent)
        {
            World.Current.Layouts.ChildrenChanged(parent);
        }

        if (active)
        {
            changed.ForEach(static component => component.CreateOnce());
        }

        foreach (var component in changed)
        {
            component.RefreshRunning();
            if (!component.Node.IsActive)
            {
                component.StopRoutines();
            }
        }
    }

    private void SetActive(bool active, List<Component> changed)
    {
        IsActive = active;
        changed.AddRange(_components);
        foreach (var child in _children)
        {
            if (child._isOn)
            {
                child.SetActive(active, changed);
            }
        }
    }
}

/// <summary>What stays the same when an object moves to another parent.</summary>
public enum KeepPlace
{
    /// <summary>It stays where it is in the world.</summary>
    World,

    /// <summary>Its numbers relative to the parent stay.</summary>
    Local,

    /// <summary>Nothing: it lies in the parent's middle, upright, at scale 1.</summary>
    Reset,
}
