/*
 * Reads the "pictures.txt" of one folder into a list and answers from it what holds for a picture.
 * Read checks every line as it comes and throws a ContentError at the first bad one, so an
 * instance that exists is complete. Apply then looks up each fact by name and only reads, which
 * lets many threads share one instance.
 */
using System.Globalization;
using System.IO.Enumeration;
using System.Numerics;
using LateInnings.Engine;

namespace LateInnings.Packer;

/// <summary>
/// What pictures can't tell themselves, from the file "pictures.txt" beside them. A line holds a fact, its numbers and the
/// names it is true for ("slice 30 30 30 30 button_* badge_*"); of two lines for one picture the later one counts.
/// </summary>
internal sealed class PictureFacts
{
    public const string FileName = "pictures.txt";

    private readonly List<(string Fact, float[] Numbers, string Pattern)> _facts = [];

    private PictureFacts()
    {
    }

    /// <summary>Reads the facts of a folder; none are needed.</summary>
    public static PictureFacts Read(string folder)
    {
        var facts = new PictureFacts();
        var file = Path.Combine(folder, FileName);
        if (File.Exists(file))
        {
            // The names in the folder, without extensions, serve to refuse a pattern that fits
            // none of them, such as one with a typing error.
            var names = Directory.GetFiles(folder).Select(Path.GetFileNameWithoutExtension).ToList();
            var number = 0;
            foreach (var line in File.ReadLines(file))
            {
                number++;
                facts.Add(line, names!, message => new ContentError(file, number, 1, message));
            }
        }

        return facts;
    }

    /// <summary>
    /// Gives a copy of the picture. Without a matching line it gets no edges and a pivot in the
    /// middle.
    /// </summary>
    public PictureFile Apply(string name, PictureFile picture) => picture with
    {
        Slice = Find("slice", name) is [var left, var top, var right, var bottom] ? new Edges(left, top, right, bottom) : default,
        Pivot = Find("pivot", name) is [var x, var y] ? new Vector2(x, y) : new Vector2(0.5f),
    };

    private void Add(string line, List<string> names, Func<string, ContentError> error)
    {
        var words = line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0)
        {
            return;
        }

        var count = words[0] switch
        {
            "slice" => 4,
            "pivot" => 2,
            _ => throw error($"\"{words[0]}\" is no fact about pictures; known are slice and pivot"),
        };
        // A word that is no number becomes NaN, so the test below catches it along with lines that
        // are too short. The invariant culture wants "0.5", whatever the machine is set to.
        var numbers = words.Skip(1).Take(count)
            .Select(static word => float.TryParse(word, CultureInfo.InvariantCulture, out var value) ? value : float.NaN)
            .ToArray();
        // The fact, its numbers and at least one name: "pivot 0.5 0 bat_*" has 4 words, just
        // enough for 2 + 2.
        if (words.Length < count + 2 || numbers.Any(float.IsNaN))
        {
            throw error($"\"{words[0]}\" takes {count} numbers and the names of pictures");
        }

        foreach (var pattern in words.Skip(count + 1))
        {
            if (!names.Exists(name => FileSystemName.MatchesSimpleExpression(pattern, name)))
            {
                throw error($"there is no picture \"{pattern}\" here");
            }

            _facts.Add((words[0], numbers, pattern));
        }
    }

    /// <summary>
    /// Searching from the end makes the later line win. Upper and lower case count as equal. If
    /// nothing fits, FindLast gives an empty tuple, whose Numbers are null.
    /// </summary>
    private float[]? Find(string fact, string name) =>
        _facts.FindLast(line => line.Fact == fact && FileSystemName.MatchesSimpleExpression(line.Pattern, name)).Numbers;
}
