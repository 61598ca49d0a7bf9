/*
 * Splits the source into words, goes through them to note uniforms, pictures and where each
 * function begins, and then reads main as a call, which appends the steps to _steps. From Call,
 * ReadAssignment and ReadValue lead down through ReadOperators and ReadFactor to ReadSimple, which
 * returns to Call for functions, types and built-ins. They share _at, the next word to read, and
 * _locals, the names of the function being read. A NotSupportedException can leave from any depth,
 * and Read turns it into null.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace LateInnings.Engine;

/// <summary>
/// Reads the part of the shading language that materials need: numbers and vectors, assignments, functions, "?:", and no
/// other branches or loops. A value is a register for each of its parts; a function is read anew for each call.
/// </summary>
internal sealed partial class ShaderReader
{
    /// <summary>From the loosest to the tightest.</summary>
    private static readonly string[][] s_operators = [["&&"], ["==", "<", ">", "<=", ">="], ["+", "-"], ["*", "/"]];

    private readonly ShaderSteps _steps = new();
    private readonly ShaderMath _math;
    private readonly string[] _words;
    private readonly Dictionary<string, int[]> _uniforms = [];
    /// <summary>
    /// For each function the index of the bracket after its name, which is where Call starts to
    /// read.
    /// </summary>
    private readonly Dictionary<string, int> _functions = [];
    private Dictionary<string, int[]> _locals = [];
    private int _at;

    private ShaderReader(string source)
    {
        _math = new ShaderMath(_steps);
        // The empty word at the end can be looked at like any other and ends the loop in
        // ReadProgram.
        _words = [.. Words().Matches(source).Select(static word => word.Value).Where(static word => !word.StartsWith("//")), ""];
    }

    private string Word => _words[_at];

    /// <summary>The steps of a program that the drawing library has accepted; null if it says more than is known here.</summary>
    public static ShaderSteps? Read(string source)
    {
        try
        {
            return new ShaderReader(source).ReadProgram();
        }
        catch (NotSupportedException)
        {
            return null;
        }
    }

    /// <summary>
    /// The order counts: comments come first so that they stay whole and can be dropped, and signs
    /// of two characters come before single ones, so that "+=" is one word. A minus isn't part of a
    /// number; ReadFactor deals with it.
    /// </summary>
    [GeneratedRegex(@"//.*|\d+\.?\d*|\w+|[-+*/<>=]=|&&|\S")]
    private static partial Regex Words();

    private static int? PartsOf(string type) => type switch
    {
        "float" or "half" => 1,
        "float2" or "float3" or "float4" or "half2" or "half3" or "half4" => type[^1] - '0',
        _ => null,
    };

    private ShaderSteps ReadProgram()
    {
        while (Word != "")
        {
            if (Takes("uniform"))
            {
                ReadUniform();
                continue;
            }

            // _at stands at the return type, so the name is one word further and the bracket two.
            _functions[_words[_at + 1]] = _at + 2;
            // The body is skipped up to the first "}", so a function can't have blocks inside it.
            _at = Array.IndexOf(_words, "}", _at) is >= 0 and var end ? end + 1 : throw new NotSupportedException(Word);
        }

        _steps.Color = Call("main", [[ShaderSteps.X, ShaderSteps.Y]]);
        return _steps;
    }

    private void ReadUniform()
    {
        var (type, name) = (Next(), Next());
        Expect(";");
        if (type == "shader")
        {
            _steps.Pictures.Add(name);
        }
        else
        {
            _uniforms[name] = _steps.Uniform(name, PartsOf(type) ?? throw new NotSupportedException(type));
        }
    }

    private int[] Call(string function, List<int[]> arguments)
    {
        if (!_functions.TryGetValue(function, out var start))
        {
            return PartsOf(function) is { } parts ? ShaderMath.Join(arguments, parts) : _math.Call(function, arguments);
        }

        // The function starts with no locals, so it sees its parameters and the uniforms but
        // nothing of its caller. Both values are put back at the end.
        var (back, outer) = (_at, _locals);
        (_at, _locals) = (start, []);
        foreach (var argument in arguments)
        {
            // A bracket or comma, the type, the name.
            _at += 2;
            _locals[Next()] = argument;
        }

        Expect(")");
        Expect("{");
        while (!Takes("return"))
        {
            ReadAssignment();
        }

        // This has to be read before _at goes back to the caller; what follows the value is left
        // unread.
        var result = ReadValue();
        (_at, _locals) = (back, outer);
        return result;
    }

    private void ReadAssignment()
    {
        // A type in front of the name is skipped; how many parts the local has comes from its
        // value alone.
        _at += PartsOf(Word) is null ? 0 : 1;
        var (name, sign) = (Next(), Next());
        _locals[name] = sign switch
        {
            "=" => ReadValue(),
            "+=" or "-=" or "*=" or "/=" => _math.Call(sign[..1], [_locals[name], ReadValue()]),
            _ => throw new NotSupportedException(sign),
        };
        Expect(";");
    }

    private int[] ReadValue()
    {
        var value = ReadOperators(0);
        if (!Takes("?"))
        {
            return value;
        }

        // Both sides become steps whatever the test says, and Choose picks between their results
        // for each pixel.
        var yes = ReadValue();
        Expect(":");
        return _math.Call("?", [value, yes, ReadValue()]);
    }

    private int[] ReadOperators(int level)
    {
        if (level == s_operators.Length)
        {
            return ReadFactor();
        }

        var value = ReadOperators(level + 1);
        // The loop groups from the left: 8 - 3 - 2 becomes (8 - 3) - 2 = 3. The right side is read
        // one level tighter, so that "*" binds before "+".
        while (s_operators[level].Contains(Word))
        {
            value = _math.Call(Next(), [value, ReadOperators(level + 1)]);
        }

        return value;
    }

    private int[] ReadFactor()
    {
        if (Takes("-"))
        {
            return _math.Call("-", [[_steps.Constant(0)], ReadFactor()]);
        }

        var value = ReadSimple();
        while (Takes("."))
        {
            // The set that lacks the letter gives -1, so Max takes the index from the other: "bgr"
            // picks parts 2, 1 and 0. No step is needed, as only register numbers are rearranged.
            value = [.. Next().Select(part => value[Math.Max("xyzw".IndexOf(part), "rgba".IndexOf(part))])];
        }

        return value;
    }

    private int[] ReadSimple()
    {
        if (Word == "(")
        {
            return ReadArguments()[0];
        }

        var word = Next();
        if (char.IsDigit(word[0]))
        {
            return [_steps.Constant(float.Parse(word, CultureInfo.InvariantCulture))];
        }

        if (_steps.Pictures.Contains(word))
        {
            Expect(".");
            Expect("eval");
            return _steps.Eval(word, ReadArguments()[0]);
        }

        // Word is by now the one after the name, so a bracket means a call. A local hides a
        // uniform of the same name.
        return Word == "("
            ? Call(word, ReadArguments())
            : _locals.GetValueOrDefault(word) ?? _uniforms.GetValueOrDefault(word) ?? throw new NotSupportedException(word);
    }

    private List<int[]> ReadArguments()
    {
        Expect("(");
        List<int[]> arguments = [ReadValue()];
        while (Takes(","))
        {
            arguments.Add(ReadValue());
        }

        Expect(")");
        return arguments;
    }

    private string Next() => _words[_at++];

    /// <summary>
    /// Moves on only if the word matches; Next is called here for its side effect.
    /// </summary>
    private bool Takes(string word) => Word == word && Next() == word;

    private void Expect(string word)
    {
        if (!Takes(word))
        {
            throw new NotSupportedException(Word);
        }
    }
}
