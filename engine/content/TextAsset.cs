namespace LateInnings.Engine;

/// <summary>A text: a table, a list, words.</summary>
/// <param name="Text">All of it.</param>
public sealed record TextAsset(string Text) : IAsset<TextAsset>
{
    public static IReadOnlyList<string> Extensions { get; } = [".json", ".txt"];

    public static TextAsset Read(AssetFile file) => new(file.Text);
}
