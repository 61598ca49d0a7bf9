/*
 * Draws four ratings of the hitters as lines over the batting order. SetAbility puts all values on
 * one common scale, ShowGraph builds each line from connections and dots, and PlaceIcons sets an
 * icon at each line's end. Put reuses the pieces under a line's holder, so graphContainer needs a
 * child for each rating.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Power, contact, vision and running along the batting order, a line each.</summary>
public class Ui_HitterAbilityGraph : UIItem
{
    private const float DotSize = 18, LineWidth = 10, IconGap = 30;

    private static readonly string[] names = ["Power", "Contact", "Vision", "Running"];

    /// <summary>Holds an object for each line.</summary>
    public Node graphContainer = null!;
    /// <summary>Tells at the end of each line what it shows.</summary>
    public Image[] LineIcons = [];
    public Sprite? CircleSprite, LineSprite;
    public Color[] LineColors = [];
    public float StartXPos;
    public float Spacing;

    /// <summary>What the lines show.</summary>
    public static IReadOnlyList<Func<CardInfo, int>> Ratings { get; } =
    [
        static card => card.GetPlayerPowerRating(), static card => card.GetPayerContactRating(),
        static card => card.GetPlayerVisionRating(), static card => card.GetPlayerRunningRating(),
    ];

    public void SetAbility(List<CardInfo> cards)
    {
        // Min and the last element below would fail on an empty list, so the graph stays as it
        // was.
        if (cards.Count == 0)
            return;
        var values = Ratings.Select(read => cards.Select(read).ToArray()).ToArray();
        var (lowest, highest) = (values.Min(static line => line.Min()), values.Max(static line => line.Max()));
        // With values from 60 to 110 and a height of 200 the scale is 4, so 85 lies at 100. The
        // minimum of 1 prevents a division by zero when all values are equal; they then lie at 0.
        var scale = graphContainer.Box.Height / Math.Max(highest - lowest, 1);
        for (var line = 0; line < values.Length; line++)
            ShowGraph(line, [.. values[line].Select(value => (value - lowest) * scale)]);
        // Half a spacing past the last dot.
        PlaceIcons([.. values.Select(line => (line[^1] - lowest) * scale)], StartXPos + (Spacing * (cards.Count - 0.5f)));
    }

    public void ViewGraph(int line, bool view) => graphContainer.Child(line)!.IsOn = LineIcons[line].Node.IsOn = view;

    /// <summary>Each beside its line's end, but never on each other.</summary>
    private void PlaceIcons(float[] ends, float x)
    {
        var lowest = float.MinValue;
        // The highest place for the lowest icon that still leaves a gap for each one above it. It
        // grows by one gap per icon.
        var room = graphContainer.Box.Height - (IconGap * (ends.Length - 1));
        foreach (var line in Enumerable.Range(0, ends.Length).OrderBy(line => ends[line]))
        {
            // For ends at 0, 10, 190 and 200 in a height of 200, room starts at 110 and the icons
            // land at 0, 30, 170 and 200: the second is pushed up, the third held down.
            lowest = Math.Max(Math.Min(ends[line], room), lowest);
            LineIcons[line].Node.Box.Place = new Vector2(x, lowest);
            (lowest, room) = (lowest + IconGap, room + IconGap);
        }
    }

    /// <summary>The dots lie on the connections.</summary>
    private void ShowGraph(int line, float[] heights)
    {
        var holder = graphContainer.Child(line)!;
        // Put switches on only what it needs, so pieces left from a longer order stay hidden.
        foreach (var piece in holder.Children)
            piece.IsOn = false;
        var points = heights.Select((height, i) => new Vector2(StartXPos + (Spacing * i), height)).ToArray();
        for (var i = 1; i < points.Length; i++)
        {
            var way = points[i] - points[i - 1];
            // A connection sits midway between its points, as long as their distance. A step of
            // (30, 40) gives a length of 50, turned by about 53 degrees.
            var connection = Put(line, i - 1, "Connection", points[i] - (way / 2), new Vector2(way.Length(), LineWidth));
            connection.Sprite = LineSprite;
            connection.Node.LocalAngles = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
        }
        // Dots take the child indexes after the connections: for eight hitters, connections use 0
        // to 6 and dots 7 to 14.
        for (var i = 0; i < points.Length; i++)
            Put(line, points.Length - 1 + i, "Dot", points[i], new Vector2(DotSize)).Sprite = CircleSprite;
    }

    private Image Put(int line, int index, string kind, Vector2 place, Vector2 size)
    {
        var holder = graphContainer.Child(line)!;
        // A missing piece is created under the holder, so indexes have to be asked for in rising
        // order without gaps.
        var node = holder.Child(index) ?? new Node($"{names[line]}_{kind}", holder);
        node.IsOn = true;
        node.Box.AnchorMin = node.Box.AnchorMax = Vector2.Zero;
        (node.Box.Size, node.Box.Place) = (size, place);
        var image = node.GetOrAdd<Image>();
        image.Color = LineColors[line];
        return image;
    }
}
