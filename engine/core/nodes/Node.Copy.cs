namespace LateInnings.Engine;

public sealed partial class Node
{
    /// <summary>
    /// Copies the object with all below it in its present state; the copy wakes when it is complete. References inside it
    /// lead into the copy, a layout's handlers go with it, those added by code don't.
    /// </summary>
    /// <param name="parent">Where it goes, as the last child; beside the original when null.</param>
    public Node Copy(Node? parent = null)
    {
        var copies = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyEmpty(copies);
        foreach (var (original, made) in copies)
        {
            if (original is Component)
            {
                Settings.Of(original.GetType()).Copy(original, made, value => copies.GetValueOrDefault(value, value));
            }
        }

        copy.Release(parent ?? Parent);
        return copy;
    }

    /// <summary>The objects and their components, which know nothing yet.</summary>
    private Node CopyEmpty(Dictionary<object, object> copies)
    {
        var copy = new Node(Name, _isOn) { Tag = Tag, Layer = Layer };
        copies.Add(this, copy);
        copy.TakePlaceOf(this);
        foreach (var component in _components)
        {
            if (!component.IsDestroyed)
            {
                copies.Add(component, copy.Add((Component)Activator.CreateInstance(component.GetType())!));
            }
        }

        foreach (var child in _children)
        {
            copy.Insert(child.CopyEmpty(copies), int.MaxValue);
        }

        return copy;
    }
}
