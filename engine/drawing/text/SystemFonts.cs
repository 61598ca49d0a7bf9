using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>Finds faces on the machine for characters that the game's own lack: Chinese, Japanese, Korean, Thai.</summary>
internal static class SystemFonts
{
    private static readonly Lock s_lock = new();
    private static readonly Dictionary<int, Face?> s_byCharacter = [];
    private static readonly List<Face> s_used = [];
    private static List<string>? s_files;

    /// <summary>A face that holds the character; null when the machine has none.</summary>
    public static Face? Find(int character)
    {
        lock (s_lock)
        {
            if (!s_byCharacter.TryGetValue(character, out var face))
            {
                // A text looks best when all its foreign characters come from one face, so those in use are asked first.
                face = s_used.Find(used => used.Has(character)) ?? Search(character);
                s_byCharacter.Add(character, face);
            }

            return face;
        }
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
