using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>
/// What figures of one kind have in common, all of it under names: slots, skins, bones and motions. Figures share it and
/// never change it.
/// </summary>
public abstract class FigureData : IAsset<FigureData>
{
    private readonly HashSet<string> _missed = [];

    private protected FigureData(string name) => Name = name;

    /// <summary>Nobody: it has no names and nothing to draw.</summary>
    public static FigureData None { get; } = new NoFigure();

    public static IReadOnlyList<string> Extensions { get; } = [".figure"];

    public string Name { get; }

    /// <summary>Parts that can be coloured and exchanged. Some have several names.</summary>
    public IReadOnlyDictionary<string, int> Slots { get; private protected set; } =
        new Dictionary<string, int>();

    public IReadOnlyDictionary<string, FigureSkin> Skins { get; private protected set; } =
        new Dictionary<string, FigureSkin> { [""] = new("", []) };

    public IReadOnlyDictionary<string, FigureMotion> Motions { get; private protected set; } =
        new Dictionary<string, FigureMotion>();

    /// <summary>The values of a pose that code may set by hand, with their places.</summary>
    public IReadOnlyDictionary<string, FigureChannel> Channels { get; private protected set; } =
        new Dictionary<string, FigureChannel>();

    /// <summary>Seconds in which a figure gets from one motion into the next.</summary>
    public float Blend { get; private protected set; }

    /// <summary>Units that a person is tall, or that a pixel of a cut-out takes.</summary>
    public float Height { get; private protected set; } = 1;

    /// <summary>How steeply it is looked down at, in degrees.</summary>
    public float Pitch { get; private protected set; }

    /// <summary>Where it looks at first.</summary>
    public float Facing { get; private protected set; }

    /// <summary>The part of its plane that it may touch, y down.</summary>
    internal SKRect Bounds { get; private protected set; }

    /// <summary>How a figure stands without any motion.</summary>
    internal float[] SetUpPose { get; private protected set; } = [];

    /// <summary>Where the values of a pose begin that are choices: those change at once, and others on a way.</summary>
    internal virtual int Choices => SetUpPose.Length;

    /// <summary>Reads a figure's file; its first word says which kind it is.</summary>
    public static FigureData Read(AssetFile file)
    {
        var first = ScriptLine.Split(file).FirstOrDefault() ?? throw new FormatException($"{file} is empty");
        return first.Peek() switch
        {
            "person" => new PersonData(file),
            "cutout" => new CutoutData(file),
            _ => throw first.Error("a figure's file begins with \"person\" or \"cutout\""),
        };
    }

    /// <summary>Draws one figure of this kind.</summary>
    internal abstract FigureArtist NewArtist();

    public virtual bool HasBone(string name) => Slots.ContainsKey(name);

    /// <summary>The place of a bone in the figure's own coordinates, y up; null when it has none of that name.</summary>
    internal abstract Vector2? PlaceOf(string bone, FigureState state, in FigureView view);

    /// <summary>Small movements that nobody asked for, such as a blink.</summary>
    /// <param name="pose">The pose about to be shown.</param>
    /// <param name="age">Seconds since the figure was made.</param>
    /// <param name="character">Tells one figure from another.</param>
    internal virtual void Enliven(Span<float> pose, float age, int character)
    {
    }

    /// <summary>Turns the head, if there is one.</summary>
    internal virtual void Glance(Span<float> pose, Vector2 way)
    {
    }

    /// <summary>Whether something about a figure changes although its pose may not.</summary>
    internal virtual bool Stirs(FigureState state) => false;

    private protected static void AddAll<T>(Dictionary<string, T> to, Dictionary<string, T> from)
    {
        foreach (var (name, thing) in from)
        {
            to[name] = thing;
        }
    }

    /// <summary>What a name means on a track: "4:wave" is a "wave" for track 4 alone.</summary>
    internal FigureMotion? MotionOn(int track, string name) =>
        Motions.GetValueOrDefault($"{track}:{name}") ?? Find(Motions, name, "motion");

    /// <summary>Looks up a name that the game asked for. A missing one is logged once, unless nobody is there yet.</summary>
    internal T? Find<T>(IReadOnlyDictionary<string, T> things, string name, string kind)
    {
        if (things.TryGetValue(name, out var found))
        {
            return found;
        }

        if (this != None && _missed.Add(kind + name))
        {
            Log.Warn($"the figure {Name} has no {kind} \"{name}\"");
        }

        return default;
    }

    /// <summary>For a figure that is missing: it has no bones and draws nothing.</summary>
    private sealed class NoFigure() : FigureData("none")
    {
        internal override FigureArtist NewArtist() => new NoArtist();

        internal override Vector2? PlaceOf(string bone, FigureState state, in FigureView view) => null;
    }

    private sealed class NoArtist : FigureArtist
    {
        public override void Draw(Painter painter, FigureState state, in FigureView view)
        {
        }
    }
}
