namespace LateInnings.Engine;

/// <summary>What a step of a <see cref="ShaderSteps"/> does. Those that the shading language has go by their names.</summary>
internal enum Operation
{
    /// <summary>Gives one of the program's numbers: a constant or a part of a uniform.</summary>
    Number,

    /// <summary>Looks up a place in a picture, and fills four registers with its colour.</summary>
    Eval,
    Add,
    Subtract,
    Multiply,
    Divide,
    Min,
    Max,
    Abs,
    Floor,
    Sqrt,
    Sin,
    Pow,
    Atan,
    Acos,

    /// <summary>1 where the second is at least the first, otherwise 0.</summary>
    Step,

    /// <summary>The second where the first isn't 0, otherwise the third.</summary>
    Choose,
}

/// <summary>Works on whole registers, each of which holds one number for every pixel of a run.</summary>
internal readonly record struct ShaderStep(Operation Operation, int Result, int A, int B, int C);
