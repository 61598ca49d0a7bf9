using System.Numerics;

namespace LateInnings.Engine.Figures;

/// <summary>A flat shape to sew on: the emblem of a team, a digit.</summary>
internal sealed class Sign
{
    private const int MostCorners = 64;

    private readonly List<Vector2[]> _outlines = [];
    private readonly List<Vector2> _corners = [];
    private bool _isHole;

    /// <summary>How far it reaches to the right.</summary>
    public float Width { get; private set; }

    /// <summary>
    /// An outline: "shape 0 16  11 3  -11 3". A "hole" is cut out of the others. Numbers alone go on with the outline of the
    /// line before.
    /// </summary>
    public void Read(ScriptLine line)
    {
        if (_outlines.Count == 0 || !line.HasNumber)
        {
            _isHole = line.Takes("hole");
            if (!_isHole && !line.Takes("shape"))
            {
                throw line.Error("a sign is made of shapes and holes");
            }

            _corners.Clear();
            _outlines.Add([]);
        }

        while (!line.IsOver)
        {
            var corner = new Vector2(line.Number("a place to the right"), line.Number("a place upward"));
            _corners.Add(corner);
            Width = MathF.Max(Width, corner.X);
        }

        if (_corners.Count > MostCorners)
        {
            throw line.Error($"an outline has no more than {MostCorners} corners");
        }

        // Shapes run clockwise as seen with y upward, holes the other way round.
        Vector2[] outline = [.. _corners];
        if (Pen.IsClockwise(outline) != _isHole)
        {
            Array.Reverse(outline);
        }

        _outlines[^1] = outline;
    }

    /// <summary>Adds the sign to the shape in the pen's hand.</summary>
    /// <param name="pen">The pen.</param>
    /// <param name="cloth">What it is sewn on.</param>
    /// <param name="middle">The bearing and height of its origin.</param>
    /// <param name="scale">Degrees that its units take.</param>
    /// <param name="border">Pixels that it grows.</param>
    /// <param name="bow">How many degrees its line sinks where it is 10 away from its top.</param>
    /// <param name="top">The bearing where the bow is highest.</param>
    public void Collect(Pen pen, in Orb cloth, Vector2 middle, Vector2 scale, float border = 0, float bow = 0, float top = 0)
    {
        Span<Vector2> placed = stackalloc Vector2[MostCorners];
        scale.X = pen.View.Mirrored ? -scale.X : scale.X;
        foreach (var outline in _outlines)
        {
            for (var i = 0; i < outline.Length; i++)
            {
                var place = middle + (outline[i] * scale);
                var aside = (place.X - top) / 10;
                placed[i] = cloth.At(place.X, place.Y - (bow * aside * aside));
            }

            pen.Collect(placed[..outline.Length], border);
        }
    }
}
