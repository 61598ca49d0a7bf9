/*
 * Runs the steps of a ShaderSteps on rows of pixels, with each register being a block of
 * Rows.Length floats in one array per thread. Set puts uniforms into this shader's own numbers,
 * Begin works out the steady steps, and Run adds the places, does the varying steps and packs the
 * colours. The order matters: Begin must follow Set, and Run must come on the same thread as
 * Begin, before another Shading begins there, because they all share that thread's array.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace LateInnings.Engine;

/// <summary>A shader with one visual's values and pictures, run by the processor on any thread.</summary>
internal sealed unsafe class Shading(ShaderSteps steps)
{
    /// <summary>
    /// Raw pointers into it are used without a fixed statement, so it must be allocated as pinned.
    /// </summary>
    [ThreadStatic]
    private static float[]? s_registers;

    /// <summary>
    /// A copy, so that several shadings can share the same steps and still have different uniforms.
    /// </summary>
    private readonly float[] _numbers = [.. steps.Numbers];

    public ShaderSteps Steps { get; } = steps;

    /// <summary>In the order of <see cref="ShaderSteps.Pictures"/>. One that is missing is clear.</summary>
    public PlacedPicture[] Pictures { get; } = new PlacedPicture[steps.Pictures.Count];

    /// <summary>The place of the plane that the shader knows as 0.</summary>
    public Vector2 Origin { get; set; }

    private static float* Registers => (float*)Marshal.UnsafeAddrOfPinnedArrayElement(s_registers!, 0);

    /// <summary>
    /// The parts lie one after another: a uniform that begins at 5 and has three parts fills 5, 6
    /// and 7. Registers get the new values only at the next Begin, because numbers are loaded by
    /// steady steps.
    /// </summary>
    public void Set(string uniform, Vector4 value, int parts)
    {
        for (var part = 0; part < parts; part++)
        {
            _numbers[Steps.Uniforms[uniform] + part] = value[part];
        }
    }

    /// <summary>Works out what all pixels share. This thread can run it from then on, until it begins another.</summary>
    public void Begin()
    {
        var needed = Steps.RegisterCount * Rows.Length;
        if (s_registers is null || s_registers.Length < needed)
        {
            // Grows but doesn't shrink, and starts at 65536 floats so that small shaders seldom
            // need a new one. The old contents can go, as Begin fills the steady registers again.
            s_registers = GC.AllocateArray<float>(Math.Max(needed, 1 << 16), pinned: true);
        }

        // Whole rows are filled, so that Run can use them with any count up to Rows.Length.
        Take(Steps.Steady, Registers, Rows.Length);
    }

    /// <summary>The colours at places of the plane.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Run(float* xs, float* ys, uint* colors, int count, bool isRedFirst)
    {
        var registers = Registers;
        // Goes by whole vectors, so the last turn can reach past count: with 8 lanes and a count
        // of 10, turns start at 0 and 8. The buffers need room for that.
        for (var i = 0; i < count; i += Rows.Lanes)
        {
            (Vector.Load(xs + i) - new Vector<float>(Origin.X)).Store(registers + (ShaderSteps.X * Rows.Length) + i);
            (Vector.Load(ys + i) - new Vector<float>(Origin.Y)).Store(registers + (ShaderSteps.Y * Rows.Length) + i);
        }

        Take(Steps.Varying, registers, count);
        // The four parts are joined with "or" below, so old bits must go first. This clears
        // Rows.Length colours, not just count.
        new Span<uint>(colors, Rows.Length).Clear();
        for (var part = 0; part < 4; part++)
        {
            var shares = registers + (Steps.Color[part] * Rows.Length);
            for (var i = 0; i < count; i += Rows.Lanes)
            {
                var share = Vector.ClampNative(Vector.Load(shares + i), Vector<float>.Zero, Vector<float>.One);
                // Adding 0.5 before the cut rounds to the nearest: a share of 0.5 gives 127.5 +
                // 0.5 = 128, and 1 gives 255. The mask keeps a part from spilling into its
                // neighbours' bytes.
                var bytes = Vector.ConvertToInt32Native((share * 255) + new Vector<float>(0.5f)) & new Vector<int>(0xFF);
                (Vector.Load(colors + i) | (bytes.As<int, uint>() << ShiftOf(part, isRedFirst))).Store(colors + i);
            }
        }
    }

    /// <summary>
    /// Red first gives shifts of 0, 8, 16 and 24; otherwise red and blue change places, giving 16,
    /// 8, 0 and 24.
    /// </summary>
    private static int ShiftOf(int part, bool isRedFirst) => 8 * (isRedFirst || part % 2 == 1 ? part : 2 - part);

    [SkipLocalsInit, MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Eval(in PlacedPicture picture, float* xs, float* ys, float* parts, int count)
    {
        if (!picture.IsUsable)
        {
            new Span<float>(parts, 4 * Rows.Length).Clear();
            return;
        }

        var colors = stackalloc uint[Rows.Length];
        picture.Sample(xs, ys, colors, count);
        for (var part = 0; part < 4; part++)
        {
            var shift = ShiftOf(part, picture.Pixels.IsRedFirst);
            for (var i = 0; i < count; i += Rows.Lanes)
            {
                // Shifting an int copies its sign downwards, so the mask is needed for the top
                // byte: 0xFF000000 >> 24 is -1, and masked it is 255.
                var bytes = (Vector.Load((int*)colors + i) >> shift) & new Vector<int>(0xFF);
                (Vector.ConvertToSingle(bytes) * (1 / 255f)).Store(parts + (part * Rows.Length) + i);
            }
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Calculate(Operation operation, float* first, float* second, float* third, float* results, int count)
    {
        for (var i = 0; i < count; i += Rows.Lanes)
        {
            var (a, b) = (Vector.Load(first + i), Vector.Load(second + i));
            // A comparison gives all bits set or none, and "and" with One makes that 1 or 0. The
            // last arm is Pow, as Take handles the other operations itself; going through the
            // logarithm, it gives NaN for a negative base.
            var result = operation switch
            {
                Operation.Add => a + b,
                Operation.Subtract => a - b,
                Operation.Multiply => a * b,
                Operation.Divide => a / b,
                Operation.Min => Vector.MinNative(a, b),
                Operation.Max => Vector.MaxNative(a, b),
                Operation.Abs => Vector.Abs(a),
                Operation.Floor => Vector.Floor(a),
                Operation.Sqrt => Vector.SquareRoot(a),
                Operation.Step => Vector.LessThanOrEqual<float>(a, b) & Vector<float>.One,
                Operation.Choose => Vector.ConditionalSelect(Vector.Equals(a, Vector<float>.Zero), Vector.Load(third + i), b),
                Operation.Sin => Vector.Sin(a),
                _ => Vector.Exp(b * Vector.Log(a)),
            };
            result.Store(results + i);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Take(List<ShaderStep> list, float* registers, int count)
    {
        // Steps must run in the order of the list, since each reads registers that earlier ones
        // have filled. The list mustn't change meanwhile.
        foreach (var step in CollectionsMarshal.AsSpan(list))
        {
            var results = registers + (step.Result * Rows.Length);
            var a = registers + (step.A * Rows.Length);
            var b = registers + (step.B * Rows.Length);
            switch (step.Operation)
            {
                case Operation.Number:
                    new Span<float>(results, Rows.Length).Fill(_numbers[step.C]);
                    break;
                case Operation.Eval:
                    Eval(Pictures[step.C], a, b, results, count);
                    break;
                case Operation.Atan or Operation.Acos:
                    for (var i = 0; i < count; i++)
                    {
                        results[i] = step.Operation == Operation.Atan ? MathF.Atan2(a[i], b[i]) : MathF.Acos(a[i]);
                    }

                    break;
                default:
                    Calculate(step.Operation, a, b, registers + (step.C * Rows.Length), results, count);
                    break;
            }
        }
    }
}
