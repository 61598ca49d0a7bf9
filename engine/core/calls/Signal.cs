namespace LateInnings.Engine;

/// <summary>
/// An event: all who asked are called at once, in the order in which they asked. Handlers may send, add and remove
/// meanwhile. One added twice is called once; one whose object was destroyed is dropped. Handlers that a layout names
/// stay when the others are cleared.
/// </summary>
public sealed class Signal : ISignal
{
    private readonly HandlerList<Action> _handlers = new();

    /// <summary>Asks to be told; the handler goes with its owner, by default the object whose method it is.</summary>
    public void Add(Action handler, EngineObject? owner = null) => _handlers.Add(handler, owner);

    public void Remove(Action handler) => _handlers.Remove(handler);

    /// <summary>Removes all handlers but those of the layout.</summary>
    public void Clear() => _handlers.Clear();

    public void Send()
    {
        foreach (var handler in _handlers.Snapshot())
        {
            if (handler.IsAlive)
            {
                handler.Method();
            }
        }
    }

    void ISignal.Add(BoundCall call) => _handlers.Add(call.Run, call.Target, call);

    void ISignal.CopyLastingTo(ISignal copy, Func<object, object> counterpart) => _handlers.CopyLastingTo(copy, counterpart);
}

/// <summary>An event with something to tell.</summary>
/// <typeparam name="T">What it tells.</typeparam>
public sealed class Signal<T> : ISignal
{
    private readonly HandlerList<Action<T>> _handlers = new();

    /// <summary>Asks to be told; the handler goes with its owner, by default the object whose method it is.</summary>
    public void Add(Action<T> handler, EngineObject? owner = null) => _handlers.Add(handler, owner);

    public void Remove(Action<T> handler) => _handlers.Remove(handler);

    /// <summary>Removes all handlers but those of the layout.</summary>
    public void Clear() => _handlers.Clear();

    public void Send(T value)
    {
        foreach (var handler in _handlers.Snapshot())
        {
            if (handler.IsAlive)
            {
                handler.Method(value);
            }
        }
    }

    void ISignal.Add(BoundCall call) => _handlers.Add(call.Run, call.Target, call);

    void ISignal.CopyLastingTo(ISignal copy, Func<object, object> counterpart) => _handlers.CopyLastingTo(copy, counterpart);
}

/// <summary>Handlers in the order in which they were added.</summary>
/// <typeparam name="T">The handlers' delegate.</typeparam>
internal sealed class HandlerList<T>
    where T : Delegate
{
    private readonly List<Handler> _handlers = [];
    private Handler[]? _snapshot;

    /// <param name="method">The handler.</param>
    /// <param name="owner">Goes with it.</param>
    /// <param name="fromLayout">Set for a handler that stays when the others are cleared.</param>
    public void Add(T method, EngineObject? owner, BoundCall? fromLayout = null)
    {
        if (!_handlers.Exists(handler => handler.Method == method && handler.IsAlive))
        {
            _handlers.Add(new Handler(method, owner ?? method.Target as EngineObject, fromLayout));
            _snapshot = null;
        }
    }

    public void Remove(T method)
    {
        _handlers.RemoveAll(handler => handler.Method == method);
        _snapshot = null;
    }

    public void Clear()
    {
        _handlers.RemoveAll(static handler => handler.FromLayout is null);
        _snapshot = null;
    }

    public void CopyLastingTo(ISignal copy, Func<object, object> counterpart)
    {
        foreach (var call in _handlers.Select(static handler => handler.FromLayout).OfType<BoundCall>())
        {
            copy.Add(call with { Target = (Component)counterpart(call.Target) });
        }
    }

    public Handler[] Snapshot()
    {
        if (_handlers.RemoveAll(static handler => !handler.IsAlive) > 0)
        {
            _snapshot = null;
        }

        return _snapshot ??= [.. _handlers];
    }

    internal sealed record Handler(T Method, EngineObject? Owner, BoundCall? FromLayout)
    {
        public bool IsAlive => Owner is not { IsDestroyed: true };
    }
}
