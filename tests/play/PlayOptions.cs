/*
 * Turns the command line into settings, and settings back into a command line for a child process.
 * Read hands the words to Take, which fetches the values that belong to a word through a callback;
 * what makes no sense ends in a FormatException. Convoy and OtherPlayer call Again to start this
 * program with the same language, scale, pictures, layouts and log. Roads, career and monkey don't
 * carry over, so the caller has to say in words what the child should do.
 */
using System.Diagnostics;
using System.Reflection;

namespace LateInnings.Play;

/// <summary>What was asked for on the command line.</summary>
internal sealed record PlayOptions
{
    public const string Help = """
        Plays Late Innings by a script, with its own services and an empty data folder

          FILE...            follow these roads; "-" reads one from the input
          career             play from the first lesson to the last stadium, and tell whether the game's balance holds
          --all              follow those in tests/play/roads, side by side; the ones in its folder "long" only when named
          monkey STEPS SEED  tap, drag and type at random on a bad line; every 5000 steps a new account, with the next seed
          --layouts FILE     add the layouts that were shown to this file; without roads, list those that it lacks
          --pictures FOLDER  keep the pictures there; without it only that of a failure is taken
          --scale NUMBER     size of the pictures; 0.5 unless told otherwise
          --language NAME    English, Korea, Spain, Japan, China_Traditional or China_Simplified
          --log              show the game's log and every step
          --help             show this
        """;

    public List<string> Roads { get; } = [];

    public bool IsCareer { get; private set; }

    public (int Steps, int Seed)? Monkey { get; private set; }

    public string? Layouts { get; private set; }

    public string? Pictures { get; private set; }

    public float Scale { get; private set; } = 0.5f;

    public string Language { get; private set; } = nameof(GameDefine.eLanguage.English);

    public bool ShowsLog { get; private set; }

    /// <summary>The services of the first player, when this program is the second.</summary>
    public string? Joins { get; private set; }

    /// <exception cref="FormatException">Something on the line makes no sense; the message says what.</exception>
    public static PlayOptions Read(string[] line)
    {
        var options = new PlayOptions();
        for (var i = 0; i < line.Length; i++)
        {
            var word = line[i];
            // The callback moves the loop's own i on, so a value isn't taken for a word
            // afterwards: "monkey 500 3" calls it twice and i passes both. A "--scale" at the end
            // of the line throws "--scale needs a value".
            options.Take(word, () => ++i < line.Length ? line[i] : throw new FormatException($"{word} needs a value"));
        }
        return options;
    }

    /// <summary>This program once more, with the same wishes.</summary>
    public ProcessStartInfo Again(params string[] words) => new(
        Environment.ProcessPath!,
        [
            .. IsHosted ? [typeof(PlayOptions).Assembly.Location] : Array.Empty<string>(),
            .. words, "--language", Language, "--scale", FormattableString.Invariant($"{Scale}"),
            .. Pictures is null ? Array.Empty<string>() : ["--pictures", Pictures],
            .. Layouts is null ? Array.Empty<string>() : ["--layouts", Layouts],
            .. ShowsLog ? ["--log"] : Array.Empty<string>(),
        ])
    {
        RedirectStandardOutput = true,
    };

    /// <summary>
    /// Under dotnet the process path is that of the host, so Again has to name the assembly first;
    /// a program with its own executable needs only the words.
    /// </summary>
    private static bool IsHosted => Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet";

    /// <summary>
    /// Single throws unless the assembly has exactly one metadata entry with the key "Roads".
    /// </summary>
    private static string KeptRoads =>
        typeof(PlayOptions).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().Single(data => data.Key == "Roads").Value!;

    private void Take(string word, Func<string> next)
    {
        switch (word)
        {
            // Sets nothing; Program looks for the word in args when there is nothing to play.
            case "--help":
                break;
            case "career":
                IsCareer = true;
                break;
            case "--all":
                // GetFiles doesn't go into subfolders, which keeps "long" out.
                Roads.AddRange(Directory.GetFiles(KeptRoads, "*.road").Order());
                break;
            case "monkey":
                // Filled from left to right, steps and then seed. The casts cut fractions off, so
                // 2.9 becomes 2.
                Monkey = ((int)Road.Number(next()), (int)Road.Number(next()));
                break;
            case "--layouts":
                Layouts = Path.GetFullPath(next());
                break;
            case "--pictures":
                Pictures = Path.GetFullPath(next());
                break;
            case "--scale":
                // Read with a decimal point in any culture, which is why Again writes it that way.
                Scale = (float)Road.Number(next());
                break;
            case "--language":
                // The names are case-sensitive, so "korea" is refused.
                Language = Enum.TryParse<GameDefine.eLanguage>(next(), out var language)
                    ? language.ToString()
                    : throw new FormatException("that is no language; --help lists them");
                break;
            case "--log":
                ShowsLog = true;
                break;
            case "--join":
                Joins = next();
                break;
            default:
                // A mistyped path is refused here, before any game is started.
                Roads.Add(word == "-" || File.Exists(word) ? word
                    : throw new FormatException($"{word} is no option and no road"));
                break;
        }
    }
}
