namespace LateInnings.Engine;

/// <summary>A shader taken apart into steps on single numbers, which the processor does for many pixels at once.</summary>
internal sealed class ShaderSteps
{
    /// <summary>The registers that hold the place which is asked for.</summary>
    public const int X = 0, Y = 1;

    private readonly List<bool> _varies = [true, true];
    private readonly Dictionary<float, int> _constants = [];

    /// <summary>Steps whose results are the same for all pixels.</summary>
    public List<ShaderStep> Steady { get; } = [];

    public List<ShaderStep> Varying { get; } = [];

    /// <summary>The constants, with room for the uniforms among them.</summary>
    public List<float> Numbers { get; } = [];

    /// <summary>Where each uniform begins among the numbers.</summary>
    public Dictionary<string, int> Uniforms { get; } = [];

    public List<string> Pictures { get; } = [];

    /// <summary>The registers of red, green, blue and alpha at the end.</summary>
    public int[] Color { get; set; } = [];

    public int RegisterCount => _varies.Count;

    public int Constant(float value)
    {
        if (!_constants.TryGetValue(value, out var register))
        {
            _constants.Add(value, register = Number(value));
        }

        return register;
    }

    public int[] Uniform(string name, int parts)
    {
        Uniforms.Add(name, Numbers.Count);
        return [.. Enumerable.Range(0, parts).Select(_ => Number(0))];
    }

    public int Do(Operation operation, int a, int? b = null, int? c = null)
    {
        var step = new ShaderStep(operation, RegisterCount, a, b ?? a, c ?? a);
        var varies = _varies[step.A] || _varies[step.B] || _varies[step.C];
        (varies ? Varying : Steady).Add(step);
        _varies.Add(varies);
        return step.Result;
    }

    public int[] Eval(string picture, int[] place)
    {
        var first = RegisterCount;
        Varying.Add(new ShaderStep(Operation.Eval, first, place[0], place[1], Pictures.IndexOf(picture)));
        _varies.AddRange([true, true, true, true]);
        return [.. Enumerable.Range(first, 4)];
    }

    private int Number(float value)
    {
        Steady.Add(new ShaderStep(Operation.Number, RegisterCount, 0, 0, Numbers.Count));
        Numbers.Add(value);
        _varies.Add(false);
        return RegisterCount - 1;
    }
}
