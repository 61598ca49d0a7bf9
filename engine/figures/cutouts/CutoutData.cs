using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>A figure put together of pictures: a chest, an emblem that flashes, a burst of light.</summary>
public sealed partial class CutoutData : FigureData
{
    /// <summary>How many values of a pose belong to a part.</summary>
    internal const int Values = (int)CutoutValue.Picture + 1;

    private readonly List<CutoutPart> _parts = [];
    private readonly List<string> _pictures = [];
    private readonly Bundle _bundle;

    /// <summary>From the farthest to the nearest.</summary>
    internal IReadOnlyList<CutoutPart> Parts => _parts;

    internal override FigureArtist NewArtist() => new CutoutArtist(this);

    internal override Vector2? PlaceOf(string bone, FigureState state, in FigureView view) =>
        Find(_slots, bone, "bone") is { } part ? PlaceOf(part, state.Pose).Translation : null;

    /// <summary>From a part's own coordinates to those of the figure.</summary>
    internal Matrix3x2 PlaceOf(int index, ReadOnlySpan<float> pose)
    {
        var part = _parts[index];
        var values = pose.Slice(index * Values, Values);
        var own = Matrix3x2.CreateScale(
                part.Scale * values[(int)CutoutValue.ScaleX], part.Scale * values[(int)CutoutValue.ScaleY]) *
            Matrix3x2.CreateRotation(float.DegreesToRadians(part.Turn + values[(int)CutoutValue.Turn])) *
            Matrix3x2.CreateTranslation(part.Place + new Vector2(values[(int)CutoutValue.X], values[(int)CutoutValue.Y]));
        return own * (part.Parent < 0 ? Matrix3x2.CreateScale(Height) : PlaceOf(part.Parent, pose));
    }

    /// <summary>The name of the picture that a part shows; none when it shows nothing.</summary>
    internal string? PictureOf(int index, FigureState state)
    {
        var choice = (int)state.Pose[(index * Values) + (int)CutoutValue.Picture];
        return choice > 0 ? _pictures[choice - 1] : state.Shows(index).Name;
    }

    internal Sprite? Find(string? picture) => string.IsNullOrEmpty(picture) ? null : Bundle.Find<Sprite>(picture, _bundle);
}
