using System.Reflection;

namespace LateInnings.Engine;

/// <summary>
/// A handler as layouts name them: a method of a component with the arguments written there. A copy of the object gets a
/// handler of its own.
/// </summary>
internal sealed record BoundCall(Component Target, MethodInfo Method, object?[] Arguments)
{
    public void Run() => Invoke(Arguments);

    /// <summary>Hands on what the signal tells, if the method wants it and the layout names nothing else.</summary>
    public void Run<T>(T value) => Invoke(Arguments.Length == 0 && Method.GetParameters().Length == 1 ? [value] : Arguments);

    private void Invoke(object?[] arguments) => Method.Invoke(Target, BindingFlags.DoNotWrapExceptions, null, arguments, null);
}

/// <summary>What all signals can do, whatever they tell.</summary>
internal interface ISignal
{
    /// <summary>Adds a handler that a layout names: it stays when others are cleared.</summary>
    void Add(BoundCall call);

    /// <summary>Gives a layout's handlers to the same signal of a copy.</summary>
    void CopyLastingTo(ISignal copy, Func<object, object> counterpart);
}
