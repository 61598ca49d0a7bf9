using System.Numerics;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>
/// Draws inked shapes. A solid is a union of convex hulls around discs: first its outline, which is the same
/// hulls grown by the width of the line, then the shade, then the lit part.
/// </summary>
internal sealed partial class Pen
{
    private const int MaxDiscs = 96;
    private const float ClearFrom = 150;
    private const float FineFrom = 230;
    private const float FacesFrom = 55;
    private const float BoldUpTo = 190;

    /// <summary>Lines inside the silhouette are finer than those around it.</summary>
    private const float InnerLine = 0.64f;

    private readonly Filler _filler = new();
    private readonly Disc[] _discs = new Disc[MaxDiscs];
    private readonly Disc[] _lit = new Disc[MaxDiscs];
    private readonly Hull[] _hulls = new Hull[MaxDiscs / 2];
    private readonly Vector2[] _wraps = new Vector2[MaxDiscs / 2 * Compass.Most];
    private readonly Vector2[] _grown = new Vector2[Compass.Most];
    private int _discCount;
    private int _hullCount;
    private float _shownSize;

    private readonly record struct Hull(int Start, int Count, bool Inked, int Points = 0);

    public View View { get; private set; }

    /// <summary>The width of the outline in pixels; nearly even over all sizes.</summary>
    public float Ink { get; private set; }

    /// <summary>Large enough for faces and trim. Smaller figures consist of plain solids.</summary>
    public bool Clear { get; private set; }

    /// <summary>Large enough for folds, seams and buttons, and time to draw them.</summary>
    public bool Fine => _shownSize >= FineFrom && !Outlining;

    /// <summary>Only so many pixels that a face needs few and bold strokes.</summary>
    public bool Bold => View.Size < BoldUpTo;

    /// <summary>Too small for what Clear draws, but not for a face.</summary>
    public bool Sketchy => !Clear && _shownSize >= FacesFrom && !Outlining;

    /// <summary>Time to draw what lies flat on the solids of a figure that is large enough for it.</summary>
    public bool Trims => Clear && !Outlining;

    /// <summary>Only outlines are drawn: what is laid over them later leaves them standing around the whole figure.</summary>
    public bool Outlining { get; set; }

    private float RimWidth => 0.6f + (View.Size * 0.0034f);

    public static float InkFor(float size) => 1.05f + (size * 0.0056f);

    /// <param name="film">What to paint on.</param>
    /// <param name="view">How it is looked at.</param>
    /// <param name="detail">How many times larger the figure counts when it is chosen what is drawn of it.</param>
    public void Begin(in FilmPiece film, in View view, float detail = 1)
    {
        _filler.Begin(film);
        View = view;
        Ink = InkFor(view.Size);
        _shownSize = view.Size * detail;
        Clear = _shownSize >= ClearFrom;
    }

    /// <summary>Adds the convex hull of some discs to the solid in hand.</summary>
    public void Add(params ReadOnlySpan<Disc> discs) => Add(discs, true);

    /// <summary>Adds a hull without outline: it runs into the neighbouring part and hides the line between them.</summary>
    public void Blend(params ReadOnlySpan<Disc> discs) => Add(discs, false);

    /// <summary>
    /// Adds a limb: a hull between each two balls that follow one another, with more balls between them at large sizes.
    /// </summary>
    public void AddChain(params ReadOnlySpan<Disc> balls)
    {
        if (!Clear)
        {
            Add(balls, true);
            return;
        }

        var steps = View.Size > 400 ? 3 : View.Size >= FineFrom ? 2 : 1;
        var last = balls.Length - 1;
        Span<Disc> pair = [balls[0], balls[0]];
        for (var i = 0; i < last; i++)
        {
            for (var step = 1; step <= steps; step++)
            {
                pair[1] = Disc.Between(
                    balls[Math.Max(0, i - 1)], balls[i], balls[i + 1], balls[Math.Min(last, i + 2)], step / (float)steps);
                Add(pair, true);
                pair[0] = pair[1];
            }
        }
    }

    /// <summary>Draws the solid in hand and starts a new one.</summary>
    /// <param name="tone">The material.</param>
    /// <param name="shade">How far the shade reaches in from the side away from the light; 0 for none.</param>
    /// <param name="ink">The width of the outline in normal outlines; 0 for none.</param>
    /// <param name="rim">Light along the edges that face it; none by day.</param>
    public void Paint(Tone tone, float shade = 0.62f, float ink = 1, SKColor? rim = null)
    {
        WrapHulls(_discs);
        if (ink > 0)
        {
            InkHulls(Ink * ink * (Outlining || !Clear ? 1 : InnerLine));
        }

        if (!Outlining)
        {
            Fill(tone, shade, rim);
        }

        _discCount = _hullCount = 0;
    }

    /// <summary>A flat ellipse without outline.</summary>
    public void Oval(Disc disc, SKColor colour)
    {
        Add(disc);
        Paint(Tone.Flat(colour), 0, 0);
    }

    private void Add(ReadOnlySpan<Disc> discs, bool inked)
    {
        discs.CopyTo(_discs.AsSpan(_discCount));
        _hulls[_hullCount++] = new Hull(_discCount, discs.Length, inked);
        _discCount += discs.Length;
    }

    /// <summary>Whether the solid in hand is too thin for a second tone.</summary>
    private bool IsSlim()
    {
        foreach (ref readonly var disc in _discs.AsSpan(0, _discCount))
        {
            if (disc.Xx + disc.Yy > 54)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Fills the hulls from the edge inward: rim, shade and what is lit. Small ones have one colour.</summary>
    private void Fill(Tone tone, float shade, SKColor? rim)
    {
        if (shade <= 0 || tone.IsFlat || (!Clear && IsSlim()))
        {
            FillHulls(tone.Lit);
            return;
        }

        var solid = _discs;
        if (rim is { } light && Clear)
        {
            FillHulls(light);
            for (var i = 0; i < _discCount; i++)
            {
                _lit[i] = _discs[i].Pulled(RimWidth);
            }

            solid = _lit;
            WrapHulls(solid);
        }

        FillHulls(tone.Shade);
        for (var i = 0; i < _discCount; i++)
        {
            _lit[i] = solid[i].Lit(shade);
        }

        WrapHulls(_lit);
        FillHulls(tone.Lit);
    }

    private void FillHulls(SKColor colour)
    {
        for (var i = 0; i < _hullCount; i++)
        {
            _filler.FillHull(WrapOf(i), colour);
        }
    }

    /// <summary>Fills the hulls grown by the width of a line, but for those that run into their neighbours.</summary>
    private void InkHulls(float width)
    {
        for (var i = 0; i < _hullCount; i++)
        {
            if (!_hulls[i].Inked)
            {
                continue;
            }

            var wrap = WrapOf(i);
            var compass = Compass.For(wrap.Length);
            for (var k = 0; k < wrap.Length; k++)
            {
                _grown[k] = wrap[k] + (compass.Ways[k] * width);
            }

            _filler.FillHull(_grown.AsSpan(0, wrap.Length), Tone.Ink);
        }
    }

    private ReadOnlySpan<Vector2> WrapOf(int hull) => _wraps.AsSpan(hull * Compass.Most, _hulls[hull].Points);

    private void WrapHulls(Disc[] discs)
    {
        for (var i = 0; i < _hullCount; i++)
        {
            ref var hull = ref _hulls[i];
            hull = hull with { Points = Wrap(discs.AsSpan(hull.Start, hull.Count), _wraps.AsSpan(i * Compass.Most)) };
        }
    }

    /// <summary>Takes the outermost point of the discs in each direction, eight directions at a time.</summary>
    private static int Wrap(ReadOnlySpan<Disc> discs, Span<Vector2> wrap)
    {
        var compass = Compass.For(discs);
        for (var i = 0; i < compass.X.Length; i += 8)
        {
            var wayX = Vector256.Create(compass.X, i);
            var wayY = Vector256.Create(compass.Y, i);
            var farthest = Vector256.Create(float.MinValue);
            var (edgeX, edgeY) = (Vector256<float>.Zero, Vector256<float>.Zero);
            foreach (ref readonly var disc in discs)
            {
                var pullX = (disc.Xx * wayX) + (disc.Xy * wayY);
                var pullY = (disc.Xy * wayX) + (disc.Yy * wayY);
                var reach = Vector256.Sqrt(Vector256.Max((pullX * wayX) + (pullY * wayY), Vector256.Create(1e-6f)));
                var far = (disc.X * wayX) + (disc.Y * wayY) + reach;
                var better = Vector256.GreaterThan(far, farthest);
                farthest = Vector256.Max(far, farthest);
                edgeX = Vector256.ConditionalSelect(better, (pullX / reach) + Vector256.Create(disc.X), edgeX);
                edgeY = Vector256.ConditionalSelect(better, (pullY / reach) + Vector256.Create(disc.Y), edgeY);
            }

            for (var k = 0; k < 8; k++)
            {
                wrap[i + k] = new Vector2(edgeX[k], edgeY[k]);
            }
        }

        return compass.X.Length;
    }
}
