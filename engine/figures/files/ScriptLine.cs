using System.Globalization;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>
/// A line of a figure's text file, read word by word. "# " begins a comment. Whatever is wrong is told with file and line.
/// </summary>
internal sealed class ScriptLine
{
    private readonly string _file;
    private readonly int _number;
    private readonly string _text;
    private int _at;

    private ScriptLine(string file, int number, string text)
    {
        _file = file;
        _number = number;
        _text = text;
        Skip();
    }

    /// <summary>Nothing more stands on the line.</summary>
    public bool IsOver => _at >= _text.Length;

    /// <summary>The line is not indented: it begins something new.</summary>
    public bool IsHead => !char.IsWhiteSpace(_text[0]);

    /// <summary>The lines of a file that say something.</summary>
    public static List<ScriptLine> Split(AssetFile file) => Split(file.Text, file.ToString());

    public static List<ScriptLine> Split(string text, string file)
    {
        var lines = new List<ScriptLine>();
        var number = 0;
        foreach (var line in text.AsSpan().EnumerateLines())
        {
            number++;
            var comment = line.IndexOf("# ");
            var said = (comment < 0 ? line : line[..comment]).TrimEnd();
            if (said.Length > 0)
            {
                lines.Add(new ScriptLine(file, number, said.ToString()));
            }
        }

        return lines;
    }

    /// <summary>The next word, which stays where it is.</summary>
    public string Peek()
    {
        var end = _at;
        while (end < _text.Length && !char.IsWhiteSpace(_text[end]))
        {
            end++;
        }

        return _text[_at..end];
    }

    public string Word(string meaning)
    {
        var word = Peek();
        if (word.Length == 0)
        {
            throw Error($"{meaning} is missing");
        }

        _at += word.Length;
        Skip();
        return word;
    }

    /// <summary>Takes the next word if it is this one.</summary>
    public bool Takes(string word)
    {
        if (Peek() != word)
        {
            return false;
        }

        Word(word);
        return true;
    }

    /// <summary>Whether a word follows that says how a key is passed.</summary>
    public bool HasPass => !IsOver && Enum.TryParse<Pass>(Peek(), ignoreCase: true, out _) && !HasNumber;

    /// <summary>"0.5 Sound/Late Step": a time and a name.</summary>
    public FigureCue Cue() => new(Number("the time of the cue"), Rest("the name of the cue"));

    public Pass? TakePass() => HasPass ? Enum.Parse<Pass>(Word("the way of passing"), ignoreCase: true) : null;

    /// <summary>Complains about words that nobody understood.</summary>
    public void End()
    {
        if (!IsOver)
        {
            throw Error($"nobody understands \"{Peek()}\" here");
        }
    }

    /// <summary>All that is left: names may hold blanks.</summary>
    public string Rest(string meaning)
    {
        if (IsOver)
        {
            throw Error($"{meaning} is missing");
        }

        var rest = _text[_at..];
        _at = _text.Length;
        return rest;
    }

    public bool HasNumber => float.TryParse(Peek(), NumberStyles.Float, CultureInfo.InvariantCulture, out _);

    public float Number(string meaning)
    {
        if (!HasNumber)
        {
            throw Error(IsOver ? $"{meaning} is missing" : $"{meaning} must be a number, not \"{Peek()}\"");
        }

        return float.Parse(Word(meaning), NumberStyles.Float, CultureInfo.InvariantCulture);
    }

    public bool HasColor => Peek().StartsWith('#');

    /// <summary>One of the names of an enumeration, in lower case.</summary>
    public T Choice<T>(string meaning)
        where T : struct, Enum
    {
        var word = Word(meaning);
        return !char.IsDigit(word[0]) && Enum.TryParse<T>(word, ignoreCase: true, out var choice)
            ? choice
            : throw Error($"{meaning} can be {string.Join(", ", Enum.GetNames<T>()).ToLowerInvariant()}, not \"{word}\"");
    }

    /// <summary>One of some things by its number, from 0.</summary>
    public T Pick<T>(IReadOnlyList<T> things, string meaning)
    {
        var number = Number(meaning);
        return number >= 0 && number < things.Count
            ? things[(int)number]
            : throw Error($"{meaning} must be below {things.Count}");
    }

    /// <summary>The thing that the rest of the line names.</summary>
    public T Find<T>(IReadOnlyDictionary<string, T> things, string kind)
    {
        var name = Rest($"the name of a {kind}");
        return things.TryGetValue(name, out var found) ? found : throw Error($"there is no {kind} \"{name}\"");
    }

    /// <summary>All words up to this one, which is left out.</summary>
    public List<string> WordsBefore(string end)
    {
        var words = new List<string>();
        while (!Takes(end))
        {
            words.Add(Word($"\"{end}\""));
        }

        return words;
    }

    /// <summary>"HM helmet = cap": other names for a thing.</summary>
    public void Rename<T>(Dictionary<string, T> things, string kind)
    {
        var names = WordsBefore("=");
        var thing = Find(things, kind);
        foreach (var name in names)
        {
            things[name] = thing;
        }
    }

    public SKColor Paint(string meaning) => (SKColor)Color(meaning);

    public Color Color(string meaning)
    {
        var word = Word(meaning);
        return Engine.Color.TryParse(word, out var color)
            ? color
            : throw Error($"{meaning} must be like #FFC72E, not \"{word}\"");
    }

    public FormatException Error(string what) => new($"{_file}:{_number}: {what}");

    private void Skip()
    {
        while (_at < _text.Length && char.IsWhiteSpace(_text[_at]))
        {
            _at++;
        }
    }
}
