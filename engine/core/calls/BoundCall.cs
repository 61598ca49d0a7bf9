using System.Reflection;

namespace LateInnings.Engine;

/// <summary>
/// A handler as layouts name them: a method of a component with the arguments written there. A copy of the object gets a
/// handler of its own.
/// </summary>
internal sealed record BoundCall(Component Target, MethodInfo Method, object?[] Arguments)
{
    private readonly bool _takesValue = Arguments.Length == 0 && Method.GetParameters().Length == 1;

    /// <summary>The method as a delegate, which takes a value without boxing it: lists tell their place in every step.</summary>
    private Delegate? _direct;

    public void Run() => Invoke(Arguments);

    /// <summary>Hands on what the signal tells, if the method wants it and the layout names nothing else.</summary>
    public void Run<T>(T value)
    {
        if (!_takesValue)
        {
            Invoke(Arguments);
            return;
        }

        if (!ReferenceEquals(_direct?.Target, Target))
        {
            _direct = Delegate.CreateDelegate(typeof(Action<T>), Target, Method, throwOnBindFailure: false);
        }

        if (_direct is Action<T> direct)
        {
            direct(value);
        }
        else
        {
            Invoke([value]);
        }
    }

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
