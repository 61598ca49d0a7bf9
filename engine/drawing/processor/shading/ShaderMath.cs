/*
 * Appends steps to a ShaderSteps and hands back the registers that will hold their results;
 * nothing is worked out here, so an operand must already have its register. Call takes vectors
 * apart and has OnNumbers write the steps for each part, with an argument of one part serving for
 * all parts of the others. OnNumbers maps a name to a single operation or builds it from several,
 * partly by calling itself. An unknown name ends in a NotSupportedException.
 */
namespace LateInnings.Engine;

/// <summary>The shading language's operators and functions, made of the few operations that there are. True is 1.</summary>
internal sealed class ShaderMath(ShaderSteps steps)
{
    /// <summary>A vector of the parts given; a single one serves for all.</summary>
    public static int[] Join(List<int[]> arguments, int parts) =>
        arguments is [[var only]] ? [.. Enumerable.Repeat(only, parts)] : [.. arguments.SelectMany(static value => value)];

    /// <exception cref="NotSupportedException">There is no such function here.</exception>
    public int[] Call(string name, List<int[]> arguments) => name switch
    {
        "dot" => [Call("*", arguments).Aggregate(Add)],
        "length" => Call("sqrt", [Call("dot", [arguments[0], arguments[0]])]),
        _ => [.. Enumerable.Range(0, arguments.Max(static value => value.Length)).Select(part =>
            OnNumbers(name, [.. arguments.Select(value => value[value.Length == 1 ? 0 : part])]))],
    };

    /// <summary>
    /// Operation.Step gives 1 where its second operand is at least its first, so "a &lt;= b" goes
    /// in as (a, b) and "a &gt;= b" as (b, a). A strict comparison is 1 minus the opposite one: 2
    /// &lt; 2 becomes 1 - 1 = 0. "&amp;&amp;" can be a product because truths are 0 or 1.
    /// </summary>
    private int OnNumbers(string name, int[] numbers) => (name, numbers) switch
    {
        ("+", [var a, var b]) => Add(a, b),
        ("-", [var a, var b]) => Subtract(a, b),
        ("*" or "&&", [var a, var b]) => Multiply(a, b),
        ("/", [var a, var b]) => steps.Do(Operation.Divide, a, b),
        ("<=" or "step", [var a, var b]) => steps.Do(Operation.Step, a, b),
        (">=", [var a, var b]) => steps.Do(Operation.Step, b, a),
        ("<", _) => Subtract(steps.Constant(1), OnNumbers(">=", numbers)),
        (">", _) => Subtract(steps.Constant(1), OnNumbers("<=", numbers)),
        ("==", _) => Multiply(OnNumbers("<=", numbers), OnNumbers(">=", numbers)),
        ("?", [var test, var yes, var no]) => steps.Do(Operation.Choose, test, yes, no),
        ("fract", [var x]) => Subtract(x, steps.Do(Operation.Floor, x)),
        ("mix", [var from, var to, var share]) => Add(from, Multiply(Subtract(to, from), share)),
        ("clamp", [var x, var least, var most]) => Clamp(x, least, most),
        ("smoothstep", [var from, var to, var x]) => Ease(steps.Do(Operation.Divide, Subtract(x, from), Subtract(to, from))),
        ("abs" or "floor" or "sqrt" or "sin" or "acos", [var x]) => steps.Do(Named(name), x),
        ("min" or "max" or "pow" or "atan", [var a, var b]) => steps.Do(Named(name), a, b),
        _ => throw new NotSupportedException(name),
    };

    private static Operation Named(string name) => Enum.Parse<Operation>(name, ignoreCase: true);

    private int Ease(int share)
    {
        share = Clamp(share, steps.Constant(0), steps.Constant(1));
        // This is share² * (3 - 2 * share): a share of 0.25 gives 0.0625 * 2.5 = 0.15625.
        return Multiply(Multiply(share, share), Subtract(steps.Constant(3), Add(share, share)));
    }

    /// <summary>
    /// The upper limit is applied last, so it wins if the limits are the wrong way round.
    /// </summary>
    private int Clamp(int x, int least, int most) => steps.Do(Operation.Min, steps.Do(Operation.Max, x, least), most);

    private int Add(int a, int b) => steps.Do(Operation.Add, a, b);

    private int Subtract(int a, int b) => steps.Do(Operation.Subtract, a, b);

    private int Multiply(int a, int b) => steps.Do(Operation.Multiply, a, b);
}
