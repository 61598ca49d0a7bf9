using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>
/// Finds faces for characters that the usual one lacks: first among the spare ones that the program brings, for Chinese,
/// Japanese and Korean, then on the machine.
/// </summary>
public static class SystemFonts
{
    private static readonly Lock s_lock = new();
    private static readonly Dictionary<int, Face?> s_byCharacter = [];
    private static readonly List<Face> s_used = [];
    private static List<string>? s_files;
    private static List<(string Name, Face? Face)>? s_spares;

    /// <summary>The spare face that is asked first: languages that share a character write it each in their own way.</summary>
    public static string Preferred
    {
        get;
        set
        {
            lock (s_lock)
            {
                field = value;
                s_byCharacter.Clear();
            }
        }
    } = "";

    public static bool CanDraw(char character) => Find(character) is not null;

    /// <summary>A face that holds the character; null when there is none.</summary>
    internal static Face? Find(int character)
    {
        lock (s_lock)
        {
            if (!s_byCharacter.TryGetValue(character, out var face))
            {
                // A text looks best when all its foreign characters come from one face, so those in use are asked first.
                face = FindSpare(character) ?? s_used.Find(used => used.Has(character)) ?? Search(character);
                s_byCharacter.Add(character, face);
            }

            return face;
        }
    }

    private static Face? FindSpare(int character)
    {
        var folder = Path.Combine(AppContext.BaseDirectory, "fonts", "spare");
        s_spares ??= Directory.Exists(folder)
            ? [.. ListFonts(folder).Order().Select(static file => (Path.GetFileNameWithoutExtension(file), Face.Open(file)))]
            : [];
        return s_spares.OrderBy(static spare => spare.Name != Preferred).Select(static spare => spare.Face)
            .FirstOrDefault(face => face?.Has(character) == true);
    }

    private static Face? Search(int character)
    {
        var match = SKFontManager.Default.MatchCharacter(character);
        var face = match is null ? null : new Face(match);
        face = face?.Has(character) == true ? face : SearchFiles(character);

        if (face is not null)
        {
            s_used.Add(face);
        }

        return face;
    }

    /// <summary>On Linux the drawing library knows no system fonts, so each file is asked.</summary>
    private static Face? SearchFiles(int character)
    {
        s_files ??= [.. Folders().Where(Directory.Exists).SelectMany(ListFonts).OrderBy(Rank).ThenBy(static file => file)];
        foreach (var file in s_files)
        {
            if (Face.Open(file) is { } face && face.Has(character))
            {
                return face;
            }
        }

        return null;
    }

    private static IEnumerable<string> Folders()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        return
        [
            "/usr/share/fonts", "/usr/local/share/fonts", Path.Combine(home, ".fonts"), Path.Combine(home, ".local/share/fonts"),
            "/System/Library/Fonts", "/Library/Fonts", Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
        ];
    }

    private static IEnumerable<string> ListFonts(string folder) =>
        Directory.EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true })
            .Where(static file => Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".otf" or ".ttc" or ".otc");

    /// <summary>Plain upright faces first.</summary>
    private static int Rank(string file)
    {
        var name = Path.GetFileNameWithoutExtension(file);
        string[] unwanted = ["Mono", "Serif", "Italic", "Oblique", "Bold", "Thin", "Light", "Condensed"];
        var rank = unwanted.Count(word => name.Contains(word, StringComparison.OrdinalIgnoreCase));
        return name.Contains("Sans", StringComparison.OrdinalIgnoreCase) ? rank : rank + 1;
    }
}
