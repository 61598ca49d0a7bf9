using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>
/// What a motion leaves in the air for a moment: a white arc behind the bat after the cue "arc", dust where a person meets the
/// ground at the cue "ground", and a star where his glove meets a runner at the cue "tag".
/// </summary>
internal sealed class Traces
{
    /// <summary>Seconds for which an arc follows the bat, and how far back it reaches.</summary>
    private const float ArcTime = 0.3f;
    private const float ArcLength = 0.08f;
    private const int ArcSteps = 12;

    private const float DustTime = 0.38f;
    private const float SlideTime = 0.62f;

    /// <summary>Seconds for which a star stands where a glove has met a runner.</summary>
    private const float StarTime = 0.34f;
    private const int StarSpikes = 9;

    /// <summary>Whoever's hips are lower than this lies or slides.</summary>
    private const float Low = 0.2f;

    private static readonly SKColor s_arcColour = new(0xFF, 0xFF, 0xFF);
    private static readonly SKColor s_starEdge = new(0xFF, 0x9D, 0x1E);
    private static readonly SKColor s_star = new(0xFF, 0xE3, 0x6E);
    private static readonly SKColor s_dustEdge = new(0x8A, 0x5A, 0x33);
    private static readonly Tone s_dust = new(new SKColor(0xF0, 0xCF, 0xA2), new SKColor(0xD9, 0xA8, 0x73));

    private readonly float[] _pose = new float[PersonChannels.Count];

    /// <summary>Along the end of the bat back in time, then along its other edge to the present.</summary>
    private readonly Vector3[] _arc = new Vector3[2 * (ArcSteps + 1)];
    private readonly Vector2[] _edge = new Vector2[2 * (ArcSteps + 1)];

    private bool _hasArc;
    private float? _starAge;
    private Vector3 _starPlace;
    private Vector2? _contact;

    /// <summary>How much of the dust's time is over; none without dust.</summary>
    private float? _dustAge;
    private Vector3 _dustFrom;
    private Vector3 _dustTo;
    private float _dustSize;

    /// <summary>Whether dust changes although the person may stand still.</summary>
    public static bool Move(FigureState state) =>
        After(state, "ground", SlideTime) is not null || After(state, "tag", StarTime) is not null;

    /// <summary>Finds out what the motions have left by now.</summary>
    public void Follow(FigureState state, Look look)
    {
        _hasArc = false;
        if (look.HasBat && After(state, "arc", ArcTime) is var (swing, since))
        {
            _hasArc = true;
            var length = MathF.Min(ArcLength, since);
            var fade = MathF.Min(1, 4 * (1 - (since / ArcTime)));
            for (var i = ArcSteps; i >= 0; i--)
            {
                // Narrow where it ends, and as a whole when the bat has slowed down.
                var share = i / (float)ArcSteps;
                var bat = At(state, swing, swing.Time - (share * length), look.Build).Bat;
                _arc[i] = bat.At(0, 0.49f, 0);
                var width = fade * MathF.Min(0.2f, 0.3f * Vector3.Distance(_arc[i], _arc[ArcSteps]));
                _arc[^(i + 1)] = bat.At(0, 0.49f - width, 0);
            }
        }

        _starAge = null;
        if (After(state, "tag", StarTime) is var (tag, gone))
        {
            _starAge = gone / StarTime;
            _contact = state.Contact;
            _starPlace = At(state, tag, tag.Time - gone, look.Build).Glove.At(0, 0.03f, 0.1f);
        }

        _dustAge = null;
        if (After(state, "ground", SlideTime) is var (fall, age))
        {
            var bones = At(state, fall, fall.Time - age, look.Build);
            var slides = bones.Hips.Origin.Y < Low;
            _dustAge = age / (slides ? SlideTime : DustTime) is var share and < 1 ? share : null;
            _dustSize = slides ? 0.165f : 0.07f;
            _dustFrom = bones.LeftLeg.Foot.Origin with { Y = 0 };
            _dustTo = (slides ? bones.Chest.Origin : bones.RightLeg.Foot.Origin) with { Y = 0 };
        }
    }

    /// <summary>Widens the area that the person touches.</summary>
    public void Reach(in View view, ref Vector2 least, ref Vector2 most)
    {
        for (var i = 0; _hasArc && i < _arc.Length; i++)
        {
            var place = view.Place(_arc[i]);
            (least, most) = (Vector2.Min(least, place), Vector2.Max(most, place));
        }

        if (_starAge is not null)
        {
            var (place, reach) = (StarOn(view), new Vector2(0.46f * view.Size));
            (least, most) = (Vector2.Min(least, place - reach), Vector2.Max(most, place + reach));
        }

        if (_dustAge is not null)
        {
            var (from, to, around) = (view.Place(_dustFrom), view.Place(_dustTo), new Vector2(3 * _dustSize * view.Size));
            least = Vector2.Min(least, Vector2.Min(from, to) - around);
            most = Vector2.Max(most, Vector2.Max(from, to) + around);
        }
    }

    public void PaintArc(Pen pen)
    {
        if (!_hasArc || pen.Outlining)
        {
            return;
        }

        for (var i = 0; i < _arc.Length; i++)
        {
            _edge[i] = pen.View.Place(_arc[i]);
        }

        pen.Collect(_edge);
        pen.Flush(s_arcColour);
    }

    /// <summary>A white star in a golden one: it jumps out, stands for a moment and closes.</summary>
    public void PaintStar(Pen pen)
    {
        if (_starAge is not { } age)
        {
            return;
        }

        var open = age < 0.2f ? 0.45f + (age * 3.25f) : age < 0.65f ? 1.1f - ((age - 0.2f) * 0.2f) : 1 - ((age - 0.65f) * 2.4f);
        var size = 0.33f * open * pen.View.Size;
        Burst(pen, size + (1.6f * pen.Ink), Tone.Ink);
        Burst(pen, size, s_starEdge);
        Burst(pen, size * 0.83f, s_star);
        Burst(pen, size * 0.58f, SKColors.White);
    }

    private Vector2 StarOn(in View view) => _contact is { } contact
        ? view.Place(Vector3.Zero) + (new Vector2(contact.X, -contact.Y) * view.Size)
        : view.Place(_starPlace);

    private void Burst(Pen pen, float size, SKColor colour)
    {
        var middle = StarOn(pen.View);
        Span<Vector2> star = stackalloc Vector2[2 * StarSpikes];
        for (var i = 0; i < star.Length; i++)
        {
            var (sin, cos) = MathF.SinCos((i * MathF.PI / StarSpikes) + 0.2f);
            var reach = i % 2 == 1 ? 0.5f : i % 4 == 0 ? 1 : 0.78f;
            star[i] = middle + (new Vector2(sin, -cos) * (reach * size));
        }

        pen.Collect(star);
        pen.Flush(colour);
    }

    /// <summary>A row of puffs that swell, rise and part.</summary>
    public void PaintDust(Pen pen)
    {
        if (_dustAge is not { } age)
        {
            return;
        }

        const int Most = 9;
        var (from, to) = (pen.View.Place(_dustFrom), pen.View.Place(_dustTo));
        (from, to) = from.X < to.X ? (from, to) : (to, from);
        var size = _dustSize * pen.View.Size;
        var spread = new Vector2((0.4f + (1.4f * MathF.Sqrt(age))) * size, 0);
        (from, to) = (from - spread, to + spread);
        var swell = MathF.Min(1, 0.5f + (age * 4)) * MathF.Sqrt(1 - age);
        Span<Disc> puffs = stackalloc Disc[Math.Clamp((int)((to.X - from.X) / (0.8f * size)), 3, Most)];
        for (var i = 0; i < puffs.Length; i++)
        {
            var share = i / (puffs.Length - 1f);
            var middle = 1 - MathF.Abs((2 * share) - 1);
            var radius = (i % 2 == 0 ? 0.5f + (0.2f * (i % 4)) : 0.6f + (0.6f * middle)) * swell * size;
            var place = Vector2.Lerp(from, to, share);
            var y = place.Y + (size * (0.5f - (middle * age))) - (radius * 0.8f);
            puffs[i] = new Disc(place.X, y, radius * radius, 0, radius * radius);
        }

        foreach (var puff in puffs)
        {
            var edge = MathF.Sqrt(puff.Xx) + pen.Ink;
            pen.Add(puff with { Xx = edge * edge, Yy = edge * edge });
        }

        pen.Paint(Tone.Flat(s_dustEdge), 0, 0);
        foreach (var puff in puffs)
        {
            pen.Add(puff);
        }

        pen.Paint(s_dust, ink: 0);
    }

    /// <summary>The motion that came past a cue not longer ago than this, and how long ago.</summary>
    private static (FigureEntry Entry, float Age)? After(FigureState state, string cue, float within)
    {
        foreach (var track in state.Tracks)
        {
            for (var i = 0; i < track.Playing?.Motion.Cues.Count; i++)
            {
                var (time, name) = track.Playing.Motion.Cues[i];
                if (name == cue && track.Playing.Time - time is var age && age >= 0 && age < within)
                {
                    return (track.Playing, age);
                }
            }
        }

        return null;
    }

    private Skeleton At(FigureState state, FigureEntry entry, float time, Build build)
    {
        state.Pose.CopyTo(_pose);
        entry.Motion.Sample(time, _pose);
        return new Skeleton(new PersonPose(_pose), build);
    }
}
