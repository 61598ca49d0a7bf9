namespace LateInnings.Engine;

public sealed partial class Node
{
    /// <summary>The child with this index, none when there is none.</summary>
    public Node? Child(int index) => index >= 0 && index < _children.Count ? _children[index] : null;

    /// <summary>The direct child of this name, or the one at the end of a path like "Scroll View/Viewport/Content".</summary>
    public Node? Child(string path)
    {
        var node = this;
        foreach (var name in path.Split('/'))
        {
            node = node._children.Find(child => child.Name == name);
            if (node is null)
            {
                return null;
            }
        }

        return node;
    }

    /// <summary>The first object of this name below this one, hidden ones included, depth first.</summary>
    public Node? Find(string name)
    {
        foreach (var child in _children)
        {
            if ((child.Name == name ? child : child.Find(name)) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>A component of this object by class or interface, none when there is none.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (var component in _components)
        {
            if (component is T wanted && !component.IsDestroyed)
            {
                return wanted;
            }
        }

        return null;
    }

    public Component? Get(Type type) => _components.Find(component => type.IsInstanceOfType(component) && !component.IsDestroyed);

    public IEnumerable<T> GetAll<T>()
        where T : class => _components.Where(component => !component.IsDestroyed).OfType<T>();

    public T GetOrAdd<T>()
        where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first component of a class here or below, depth first; only on active objects if asked so.</summary>
    public T? Find<T>(bool activeOnly = false)
        where T : class
    {
        if (activeOnly && !IsActive)
        {
            return null;
        }

        if (Get<T>() is { } own)
        {
            return own;
        }

        foreach (var child in _children)
        {
            if (child.Find<T>(activeOnly) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>All components of a class here and below, depth first; only those on active objects if asked so.</summary>
    public List<T> FindAll<T>(bool activeOnly = false)
        where T : class
    {
        var found = new List<T>();
        Collect(found, activeOnly);
        return found;
    }

    /// <summary>Whether it is this object or something below it.</summary>
    internal bool LiesIn(Node other)
    {
        var node = this;
        while (node is not null && !ReferenceEquals(node, other))
        {
            node = node.Parent;
        }

        return node is not null;
    }

    /// <summary>The nearest component of a class here or above.</summary>
    public T? FindAbove<T>()
        where T : class
    {
        for (var node = this; node is not null; node = node.Parent)
        {
            if (node.Get<T>() is { } found)
            {
                return found;
            }
        }

        return null;
    }

    internal Node? FindActive(Func<Node, bool> wanted)
    {
        foreach (var child in _children)
        {
            if (child.IsActive && (wanted(child) ? child : child.FindActive(wanted)) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    private void Collect<T>(List<T> found, bool activeOnly)
        where T : class
    {
        if (activeOnly && !IsActive)
        {
            return;
        }

        foreach (var component in _components)
        {
            if (component is T wanted && !component.IsDestroyed)
            {
                found.Add(wanted);
            }
        }

        foreach (var child in _children)
        {
            child.Collect(found, activeOnly);
        }
    }
}
