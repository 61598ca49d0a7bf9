using System.Globalization;
using System.Numerics;

namespace LateInnings;

/// <summary>
/// A picture that code chooses by name. What a name looks like stands in the table "named_pictures": a piece that the game has
/// anyway, some words, or the words on the piece.
/// </summary>
public class NamedPicture : Image
{
    private const float WordsOnPiece = 0.42f, WordsAlone = 0.8f;

    public Label words = null!;

    private string[]? look;

    public string spriteName
    {
        get;
        set
        {
            field = value;
            if (words != null)
                Dress();
        }
    } = "";

    /// <summary>Shows a picture in the size that the table gives it.</summary>
    public void ShowAtOwnSize(string name)
    {
        spriteName = name;
        if (look?[2].Split(' ') is not [var width, var height])
            return;
        Node.Box.Size =
            new Vector2(int.Parse(width, CultureInfo.InvariantCulture), int.Parse(height, CultureInfo.InvariantCulture));
        FitWords();
    }

    protected override void Created()
    {
        base.Created();
        Dress();
    }

    /// <summary>
    /// The columns of the first row that fits. A star at the end of its name stands for the rest, wherever it is.
    /// </summary>
    private static string[]? FindLook(string name)
    {
        foreach (var row in Bundle.Find<TextAsset>("named_pictures")!.Text.Split('\n'))
        {
            var pattern = row.Split('|')[0].Trim();
            if (pattern == name || (pattern.EndsWith('*') && name.StartsWith(pattern[..^1], StringComparison.Ordinal)))
                return row.Replace("*", name[(pattern.Length - 1)..]).Split('|', StringSplitOptions.TrimEntries);
        }

        Log.Warn($"there is no picture \"{name}\"");
        return null;
    }

    private void Dress()
    {
        look = spriteName == "" ? null : FindLook(spriteName);
        var piece = look?[1] ?? "";
        Sprite = piece == "" ? null : Bundle.Find<Sprite>(piece);
        if (piece != "" && Sprite == null)
            Log.Warn($"there is no piece \"{piece}\"");
        (IsVisible, words.Text) = (Sprite != null, look?[3] ?? "");
        FitWords();
    }

    private void FitWords() => words.Size = Node.Box.Height * (IsVisible ? WordsOnPiece : WordsAlone);
}
