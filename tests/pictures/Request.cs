/*
 * Holds the options of the command line and carries them to whatever draws. TryRead fills it from
 * the arguments, starting from the defaults given here; Card is set afterwards by the program when
 * OpenGL was asked for. Take then goes to Card where there is one and to Photo otherwise, and
 * FileFor turns a picture's name into the path of its PNG.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>What was asked for on the command line.</summary>
internal sealed class Request
{
    public const string Help = """
        dotnet run --project tests/pictures -- NAME... [options]
          --time SECONDS   how long it has been running (0: as it opens)
          --frames COUNT   a strip of so many pictures of a moment
          --every SECONDS  from one of them to the next (0.1)
          --size 750x4000  another screen than the usual one
          --scale FACTOR   2 draws it twice as large
          --language NAME  the player's: English, Korea, Spain, Japan, China_Simplified...
          --out FILE       where it goes; otherwise pictures/NAME.png
          --gl             draws by OpenGL, and fails where that looks different from the usual picture
          --all            draws everything
        """;

    public List<string> Names { get; } = [];

    public bool All { get; private set; }

    /// <summary>Game time before the picture is taken.</summary>
    public float Time { get; private set; } = 1;

    /// <summary>Without a time, a moment of a match is drawn at once.</summary>
    public bool HasTime { get; private set; }

    /// <summary>
    /// Stays at 1 or more, because Photo.Strip divides by a column count made from it.
    /// </summary>
    public int Frames { get; private set; } = 1;

    public float Every { get; private set; } = 0.1f;

    public float Scale { get; private set; } = 1;

    /// <summary>Width and height of the phone's screen.</summary>
    public (int Width, int Height) Size { get; private set; } = (750, 1625);

    /// <summary>The player's, as the game calls it.</summary>
    public string Language { get; private set; } = nameof(GameDefine.eLanguage.English);

    public bool UsesOpenGl { get; private set; }

    /// <summary>What draws by OpenGL, if that was asked for.</summary>
    public GraphicsCard? Card { get; set; }

    /// <summary>
    /// Null means the folder pictures. With "--out a", a single picture goes to a itself, and
    /// several go to a/NAME.png.
    /// </summary>
    private string? Out { get; set; }

    /// <summary>
    /// Reads from left to right; of an option given twice the last counts, while names add up. On
    /// failure request is null and problem holds the message with the help; on success problem is
    /// empty.
    /// </summary>
    public static bool TryRead(string[] arguments, [NotNullWhen(true)] out Request? request, out string problem)
    {
        request = new Request();
        for (var i = 0; i < arguments.Length; i++)
        {
            // Empty after the last argument, so an option lacking its value fails its own test
            // below and ends at the case for a dash.
            var value = i + 1 < arguments.Length ? arguments[i + 1] : "";
            switch (arguments[i])
            {
                case "--all":
                    request.All = true;
                    break;
                case "--gl":
                    request.UsesOpenGl = true;
                    break;
                // Setting i to the value's place lets the loop's i++ pass over it. The invariant
                // culture reads 0.5 alike on each machine.
                case "--time" when float.TryParse(value, CultureInfo.InvariantCulture, out var time):
                    (request.Time, request.HasTime, i) = (time, true, i + 1);
                    break;
                case "--frames" when int.TryParse(value, out var frames) && frames > 0:
                    (request.Frames, i) = (frames, i + 1);
                    break;
                case "--every" when float.TryParse(value, CultureInfo.InvariantCulture, out var every):
                    (request.Every, i) = (every, i + 1);
                    break;
                case "--scale" when float.TryParse(value, CultureInfo.InvariantCulture, out var scale) && scale > 0:
                    (request.Scale, i) = (scale, i + 1);
                    break;
                // 750x4000 splits into just two parts; 750 or 750x40x2 don't match and are
                // refused.
                case "--size" when value.Split('x') is [var width, var height]
                    && int.TryParse(width, out var across) && int.TryParse(height, out var down) && across > 0 && down > 0:
                    (request.Size, i) = ((across, down), i + 1);
                    break;
                // Capitals count: English is taken, english is refused.
                case "--language" when Enum.TryParse<GameDefine.eLanguage>(value, out var language):
                    (request.Language, i) = (language.ToString(), i + 1);
                    break;
                case "--out" when value.Length > 0:
                    (request.Out, i) = (value, i + 1);
                    break;
                // Must come after the options, as it catches unknown ones and those whose value
                // was rejected.
                case ['-', ..]:
                    problem = $"\"{arguments[i]} {value}\" makes no sense\n{Help}";
                    request = null;
                    return false;
                default:
                    request.Names.Add(arguments[i]);
                    break;
            }
        }

        problem = "";
        return true;
    }

    /// <summary>Takes a picture of the phone's screen as it was asked for.</summary>
    public SKImage Take(World world, SKColor background) =>
        Card?.Take(world, Scale, background) ?? Photo.Take(world, Scale, background);

    /// <summary>With several pictures the given file is a folder.</summary>
    public string FileFor(string name, bool isOneOfMany) => Out is not null && !isOneOfMany
        ? Out
        : Path.Combine(Out ?? "pictures", name.Replace('/', '_') + ".png");
}
