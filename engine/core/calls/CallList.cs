namespace LateInnings.Engine;

/// <summary>Components that wait for one kind of call, by their order and then by their activation.</summary>
/// <param name="call">Makes the call.</param>
/// <param name="name">Its name, for the log.</param>
/// <param name="isReady">Whether a component has lived long enough for it.</param>
internal sealed class CallList(Action<Component> call, string name, Func<Component, bool> isReady)
{
    private readonly List<Group> _groups = [];

    public void Add(Component component, int order = 0)
    {
        var at = _groups.FindIndex(group => group.Order >= order);
        if (at < 0 || _groups[at].Order != order)
        {
            at = at < 0 ? _groups.Count : at;
            _groups.Insert(at, new Group(order));
        }

        _groups[at].Entries.Add((component, component.Ticket));
    }

    /// <summary>Calls everybody who was there when the round began and still is.</summary>
    public void Run()
    {
        for (var i = 0; i < _groups.Count; i++)
        {
            var entries = _groups[i].Entries;
            var over = 0;
            for (int j = 0, count = entries.Count; j < count; j++)
            {
                var (component, ticket) = entries[j];
                if (!component.IsRunning || component.Ticket != ticket)
                {
                    over++;
                }
                else if (!component.IsDestroyed && isReady(component))
                {
                    Call(component);
                }
            }

            if (over > 0)
            {
                LetGo(entries);
            }
        }
    }

    /// <summary>Lets go of everybody who is over, where no call may come for hours.</summary>
    public void Tidy() => _groups.ForEach(static group => LetGo(group.Entries));

    private static void LetGo(List<(Component Component, int Ticket)> entries) =>
        entries.RemoveAll(static entry => !entry.Component.IsRunning || entry.Component.Ticket != entry.Ticket);

    private void Call(Component component)
    {
        try
        {
            call(component);
        }
        catch (Exception error)
        {
            Log.Error($"{name} of {component}", error);
        }
    }

    private sealed class Group(int order)
    {
        public int Order { get; } = order;

        public List<(Component Component, int Ticket)> Entries { get; } = [];
    }
}
