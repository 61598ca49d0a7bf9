/*
 * Turns the words of the command line into one immutable record. Read starts from the defaults and
 * walks the words once; each option copies the record with one value changed, and those that need
 * a value draw the following word through Next. The small Read methods check that word and throw a
 * FormatException with a message for the player, so bad input never yields a half-read record.
 */
using System.Globalization;
using SkiaSharp;

namespace LateInnings.Desktop;

/// <summary>What the player asked for on the command line.</summary>
internal sealed record Options
{
    public const string Help = """
        Late Innings

          --data FOLDER       keep the player there, with settings and downloads; another folder is another player
          --services ADDRESS  play on the servers at this address instead of this machine's own
          --country CODE      play as somebody there: KR and JP have shops and rules of their own
          --size WIDTHxHEIGHT size of the window
          --cpu               draw without the graphics card
          --gl                draw with OpenGL, also where no real graphics card stands behind it
          --scene NAME        begin with this scene
          --start-page        after the login, go to the page with batting practice instead of the lobby
          --screenshot FILE   save a picture of the window as PNG and leave
          --after SECONDS     when to take it; 3 unless told otherwise
          --help              show this
        """;

    public string? Data { get; private init; }

    public Uri? Services { get; private init; }

    public string? Country { get; private init; }

    public SKSizeI? Size { get; private init; }

    /// <summary>
    /// False after --cpu, true after --gl, null when neither was given. Both options set it, so the
    /// later one wins.
    /// </summary>
    public bool? UsesOpenGl { get; private init; }

    public string Scene { get; private init; } = SceneNames.Logo;

    public bool WantsStartPage { get; private init; }

    public string? Screenshot { get; private init; }

    /// <summary>
    /// The help text names this default too; the two have to change together.
    /// </summary>
    public double ScreenshotAfter { get; private init; } = 3;

    public bool WantsHelp { get; private init; }

    /// <exception cref="FormatException">Something on the line makes no sense; the message says what.</exception>
    public static Options Read(IEnumerable<string> line)
    {
        var options = new Options();
        using var words = line.GetEnumerator();
        // A repeated option overwrites its earlier value. Reading goes on after --help, so an
        // unknown option behind it still throws.
        while (words.MoveNext())
        {
            var name = words.Current;
            options = name switch
            {
                "--help" or "-h" => options with { WantsHelp = true },
                "--cpu" => options with { UsesOpenGl = false },
                "--gl" => options with { UsesOpenGl = true },
                "--start-page" => options with { WantsStartPage = true },
                "--data" => options with { Data = Next() },
                "--services" => options with { Services = ReadAddress(Next()) },
                "--country" => options with { Country = ReadCountry(Next()) },
                "--size" => options with { Size = ReadSize(Next()) },
                "--scene" => options with { Scene = Next() },
                "--screenshot" => options with { Screenshot = Path.GetFullPath(Next()) },
                "--after" => options with { ScreenshotAfter = ReadNumber(Next()) },
                _ => throw new FormatException($"{name} is no option; --help lists them"),
            };

            // Moves the same enumerator as the loop, so a value isn't read again as an option. The
            // word is taken as it is: --data --cpu names a folder called --cpu.
            string Next() => words.MoveNext() ? words.Current : throw new FormatException($"{name} needs a value");
        }

        return options;
    }

    /// <summary>
    /// A file path can parse as an absolute address as well, hence the check of the scheme.
    /// </summary>
    private static Uri ReadAddress(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https"
            ? address
            : throw new FormatException($"{text} is no address like http://localhost:5000");

    /// <summary>
    /// Exactly two capital letters: KR passes, kr and KOR don't. Whether such a country exists
    /// isn't checked.
    /// </summary>
    private static string ReadCountry(string text) => text is [>= 'A' and <= 'Z', >= 'A' and <= 'Z']
        ? text
        : throw new FormatException($"{text} is no country like US");

    /// <summary>
    /// 450x975 splits into two parts, each of which must be at least 100; 450X975 stays one part
    /// and fails.
    /// </summary>
    private static SKSizeI ReadSize(string text) =>
        text.Split('x') is [var width, var height] && int.TryParse(width, CultureInfo.InvariantCulture, out var w) &&
        int.TryParse(height, CultureInfo.InvariantCulture, out var h) && w >= 100 && h >= 100
            ? new SKSizeI(w, h)
            : throw new FormatException($"{text} is no size like 450x975");

    /// <summary>
    /// The invariant culture reads 2.5 the same way whatever decimal sign the machine is set to.
    /// </summary>
    private static double ReadNumber(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"{text} is no number");
}
