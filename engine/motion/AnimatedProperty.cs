using System.Reflection;

namespace LateInnings.Engine;

/// <summary>
/// What animations can change, by name: "x", "y" (of a box relative to its anchors), "z", "scale", "scale.x", "scale.y",
/// "angle", "width", "height", "on" (above half), "alpha", and any number of a component as "Component.Property".
/// </summary>
public static class AnimatedProperty
{
    /// <summary>What sets the property of this object; null when it has none of that name.</summary>
    public static Action<float>? Find(Node node, string property) => property switch
    {
        "x" when node.HasBox => value => node.Box.Place = node.Box.Place with { X = value },
        "y" when node.HasBox => value => node.Box.Place = node.Box.Place with { Y = value },
        "x" => value => node.LocalPosition = node.LocalPosition with { X = value },
        "y" => value => node.LocalPosition = node.LocalPosition with { Y = value },
        "z" => value => node.LocalPosition = node.LocalPosition with { Z = value },
        "scale" => value => node.LocalScale = new System.Numerics.Vector3(value),
        "scale.x" => value => node.LocalScale = node.LocalScale with { X = value },
        "scale.y" => value => node.LocalScale = node.LocalScale with { Y = value },
        "angle" => value => node.LocalAngles = node.LocalAngles with { Z = value },
        "width" => value => node.Box.Width = value,
        "height" => value => node.Box.Height = value,
        "on" => value => node.IsOn = value > 0.5f,
        "alpha" => node.Get<Visual>() is { } visual ? value => visual.Color = visual.Color.WithAlpha(value) : null,
        _ => OfComponent(node, property),
    };

    private static Action<float>? OfComponent(Node node, string property)
    {
        if (property.Split('.') is not [var type, var name])
        {
            return null;
        }

        var component = node.GetAll<Component>().FirstOrDefault(component => component.GetType().Name == type);
        return component?.GetType().GetProperty(name, BindingFlags.Instance | BindingFlags.Public)?.SetMethod
            ?.CreateDelegate<Action<float>>(component);
    }
}
