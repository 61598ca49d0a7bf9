using System.Numerics;

namespace LateInnings.Play;

/// <summary>Something that answers to a finger, and where that reaches it.</summary>
internal readonly record struct Target(Node Node, Vector2 Spot)
{
    public override string ToString() => Screen.NameOf(Node);
}

/// <summary>
/// Chooses what to touch: the more seldom a kind of thing was tried, the likelier. Things of a screen whose names differ only in
/// their numbers are one kind, so that a long list weighs no more than a button.
/// </summary>
internal sealed class Curiosity
{
    private readonly Dictionary<int, int> _tries = [], _crowds = [];
    private readonly List<(Node Node, int Kind)> _things = [];
    private readonly PriorityQueue<int, double> _lots = new();

    /// <summary>None when no finger reaches anything that answers so.</summary>
    public Target? Choose<T>(Random luck)
        where T : class
    {
        _things.Clear();
        _crowds.Clear();
        _lots.Clear();
        foreach (var root in (ReadOnlySpan<Node>)[World.Current.Persistent, World.Current.Scene.Root])
        {
            Collect(root, null, static component => component is T);
        }

        // A race in which each runs as fast as it weighs: the first that can be reached is drawn fairly among those.
        foreach (var (index, (_, kind)) in _things.Index())
        {
            _lots.Enqueue(index, -Math.Log(1 - luck.NextDouble()) * _crowds[kind] * (1 + _tries.GetValueOrDefault(kind)));
        }

        while (_lots.TryDequeue(out var index, out _))
        {
            var (node, kind) = _things[index];
            if (Screen.FindSpot(node) is not { } spot)
            {
                continue;
            }

            _tries[kind] = _tries.GetValueOrDefault(kind) + 1;
            return new Target(node, spot);
        }
        return null;
    }

    private static int KindOf(Node node, UIBase? screen)
    {
        var kind = new HashCode();
        kind.Add(screen?.GetType());
        foreach (var name in (ReadOnlySpan<string?>)[node.Parent?.Name, node.Name])
        {
            kind.Add(string.GetHashCode(name.AsSpan().TrimEnd("0123456789")));
        }

        return kind.ToHashCode();
    }

    private void Collect(Node node, UIBase? screen, Func<Component, bool> answers)
    {
        var isThing = false;
        for (var i = 0; i < node.Components.Count; i++)
        {
            var component = node.Components[i];
            screen = component as UIBase ?? screen;
            isThing |= component is not (Visual or Control { Interactable: false }) && component.IsRunning && answers(component);
        }

        // The lobby's pages all stay switched on, side by side.
        if (screen is Ui_Social or Ui_Deck or Ui_Lobby or Ui_Shop or Ui_Clan && ReferenceEquals(screen.Node, node)
            && !Screen.IsOnScreen(Screen.MiddleOf(node)))
        {
            return;
        }

        if (isThing)
        {
            var kind = KindOf(node, screen);
            _things.Add((node, kind));
            _crowds[kind] = _crowds.GetValueOrDefault(kind) + 1;
        }
        foreach (var child in node.Children)
        {
            if (child.IsActive)
            {
                Collect(child, screen, answers);
            }
        }
    }
}
