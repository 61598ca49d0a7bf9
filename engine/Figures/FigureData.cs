namespace LateInnings.Engine.Figures;

/// <summary>
/// What figures of one kind have in common, all of it under names: slots, skins, bones and motions. Figures share it and
/// never change it.
/// </summary>
public abstract class FigureData : IAsset<FigureData>
{
    private readonly HashSet<string> _missed = [];

    protected FigureData(string name) => Name = name;

    public static IReadOnlyList<string> Extensions { get; } = [".figure"];

    public string Name { get; }

    /// <summary>Parts that can be coloured and exchanged. Some have several names.</summary>
    public IReadOnlyDictionary<string, int> Slots { get; protected init; } = new Dictionary<string, int>();

    public IReadOnlyDictionary<string, FigureSkin> Skins { get; protected init; } = new Dictionary<string, FigureSkin>();

    public IReadOnlyDictionary<string, FigureMotion> Motions { get; protected init; } = new Dictionary<string, FigureMotion>();

    /// <summary>The values of a pose that code may set by hand, with their places.</summary>
    public IReadOnlyDictionary<string, FigureChannel> Channels { get; protected init; } = new Dictionary<string, FigureChannel>();

    /// <summary>Seconds in which a figure gets from one motion into the next.</summary>
    public float Blend { get; protected init; }

    /// <summary>How a figure stands without any motion.</summary>
    protected internal float[] SetUpPose { get; protected init; } = [];

    /// <summary>Reads a figure's file; its first word says which kind it is.</summary>
    public static FigureData Read(AssetFile file)
    {
        var first = ScriptLine.Split(file).FirstOrDefault() ?? throw new FormatException($"{file} is empty");
        return first.Peek() switch
        {
            "person" => new PersonData(file),
            _ => throw first.Error("a figure's file begins with \"person\""),
        };
    }

    /// <summary>Draws one figure of this kind.</summary>
    public abstract FigureArtist NewArtist();

    /// <summary>Small movements that nobody asked for, such as a blink.</summary>
    /// <param name="pose">The pose about to be shown.</param>
    /// <param name="age">Seconds since the figure was made.</param>
    /// <param name="character">Tells one figure from another.</param>
    protected internal virtual void Enliven(Span<float> pose, float age, int character)
    {
    }

    /// <summary>Looks up a name that the game asked for. One that is missing is logged once.</summary>
    internal T? Find<T>(IReadOnlyDictionary<string, T> things, string name, string kind)
    {
        if (things.TryGetValue(name, out var found))
        {
            return found;
        }

        if (_missed.Add(kind + name))
        {
            Log.Warn($"the figure {Name} has no {kind} \"{name}\"");
        }

        return default;
    }
}
