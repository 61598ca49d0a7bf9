namespace LateInnings.Packer;

/// <summary>Something wrong in a file of the content, told as compilers do, so that editors show the place.</summary>
internal sealed class ContentError(string file, int line, int column, string message) : Exception(message)
{
    public override string ToString() => $"{file}({Math.Max(1, line)},{Math.Max(1, column)}): error content: {Message}";
}
