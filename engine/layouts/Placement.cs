using System.Numerics;

namespace LateInnings.Engine;

/// <summary>
/// Where an element lies in its parent, from attributes that measure as a ruler on the drawing would: "left" and "top" from
/// the upper left corner, "right" and "bottom" from the lower right one, "width" and "height", "center" and "middle" for the
/// element's own middle, "at" for left and top in one, "baseline" for a line of text. A number is units, "50%" a share of
/// the parent, "50%-20" both. What isn't said fills the parent, or is the picture's own size.
/// </summary>
internal readonly record struct Placement(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Place, Vector2 ExtraSize)
{
    /// <summary>The program's text face as shares of a letter's size: from the baseline up and down.</summary>
    private const float Ascent = 0.9277f;
    private const float Descent = 0.2441f;

    // Sizes come first: they are the last to make way.
    private static readonly string[] s_across = ["width", "left", "right", "center"];
    private static readonly string[] s_down = ["height", "top", "bottom", "middle", "baseline"];

    /// <summary>The attributes' names.</summary>
    public static IReadOnlySet<string> Words { get; } = new HashSet<string>([.. s_across, .. s_down, "at", "pivot"]);

    /// <summary>
    /// Makes way for what the user of a template says about the place: two measures in one direction are enough, so what
    /// the template says beyond them goes.
    /// </summary>
    public static void MakeWay(OrderedDictionary<string, string> attributes, OrderedDictionary<string, string> given)
    {
        foreach (var words in (string[][])[s_across, s_down])
        {
            var said = words.Count(given.ContainsKey) + (given.ContainsKey("at") ? 1 : 0);
            var own = words.Where(word => !given.ContainsKey(word) && attributes.ContainsKey(word)).ToList();
            foreach (var word in own.Skip(Math.Max(0, 2 - said)).Where(_ => said > 0))
            {
                attributes.Remove(word);
            }
        }
    }

    /// <param name="attributes">The element's; those of the placement are taken out.</param>
    /// <param name="ownSize">Of the picture that the element shows; zero for none.</param>
    /// <param name="report">Takes what makes no sense.</param>
    public static Placement Read(OrderedDictionary<string, string> attributes, Vector2 ownSize, Action<string> report)
    {
        if (attributes.Remove("at", out var at))
        {
            var corner = at.Trim().Split(' ');
            attributes.TryAdd("left", corner[0]);
            attributes.TryAdd("top", corner[^1]);
        }

        var (width, height) = (Take("width"), Take("height"));
        if (ownSize != Vector2.Zero)
        {
            // When one side is given the picture keeps its shape.
            var ratio = ownSize.X / ownSize.Y;
            (width, height) = (width ?? height?.Times(ratio), height ?? width?.Times(1 / ratio));
        }

        var x = Span(Take("left"), Take("right"), Take("center"), width, ownSize.X);
        var y = Span(Take("top"), Take("bottom"), Take("middle"), height, ownSize.Y);
        if (Take("baseline") is { } baseline)
        {
            var said = attributes.GetValueOrDefault("size", "");
            var letters = TextValue.TryNumbers(said, out var numbers) && numbers is [var size] ? size : 28;
            var top = baseline - new Length(0, Ascent * letters);
            y = (top, top + new Length(0, (Ascent + Descent) * letters));
        }

        var pivot = new Vector2(0.5f);
        if (attributes.Remove("pivot", out var shares))
        {
            if (TextValue.TryNumbers(shares, out var point) && point is [var across, var up])
            {
                pivot = new Vector2(across, up);
            }
            else
            {
                report($"pivot=\"{shares}\" should be two numbers");
            }
        }

        var lowerLeft = new Vector2(x.Start.Units, -y.End.Units);
        var extra = new Vector2(x.End.Units, -y.Start.Units) - lowerLeft;
        return new Placement(
            new Vector2(x.Start.Share, 1 - y.End.Share),
            new Vector2(x.End.Share, 1 - y.Start.Share),
            pivot,
            lowerLeft + (extra * pivot),
            extra);

        Length? Take(string name)
        {
            if (!attributes.Remove(name, out var text))
            {
                return null;
            }

            var length = Length.Parse(text);
            if (length is null)
            {
                report($"{name}=\"{text}\" is no length");
            }

            return length;
        }
    }

    /// <summary>The size in one direction, if it doesn't depend on the parent's.</summary>
    public float? FixedSize(Direction direction) =>
        AnchorMin.Along(direction) == AnchorMax.Along(direction) ? ExtraSize.Along(direction) : null;

    /// <summary>From the parent's left or upper edge to the element's two edges.</summary>
    private static (Length Start, Length End) Span(Length? near, Length? far, Length? center, Length? size, float ownSize)
    {
        var whole = new Length(1, 0);
        size ??= ownSize > 0 ? new Length(0, ownSize) : null;
        if (size is not { } length || (near is not null && far is not null))
        {
            return (near ?? default, whole - (far ?? default));
        }

        var start = near ?? (far is { } rest ? whole - rest - length : (center ?? new Length(0.5f, 0)) - length.Times(0.5f));
        return (start, start + length);
    }

    private readonly record struct Length(float Share, float Units)
    {
        public static Length operator +(Length a, Length b) => new(a.Share + b.Share, a.Units + b.Units);

        public static Length operator -(Length a, Length b) => new(a.Share - b.Share, a.Units - b.Units);

        public Length Times(float factor) => new(Share * factor, Units * factor);

        public static Length? Parse(string text)
        {
            var parts = text.Split('%');
            return TextValue.TryNumbers(parts[0], out var first) && first.Length == 1
                && TextValue.TryNumbers(parts[^1], out var second) && second.Length <= 1
                    ? parts.Length == 1 ? new Length(0, first[0]) : new Length(first[0] / 100, second.FirstOrDefault())
                    : null;
        }
    }
}
