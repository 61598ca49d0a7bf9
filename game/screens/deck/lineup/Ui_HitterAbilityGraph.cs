using System.Numerics;

namespace LateInnings;

/// <summary>Power, contact, vision and running along the batting order, a line each.</summary>
public class Ui_HitterAbilityGraph : UIItem
{
    private const float TopRating = 160;
    private const float DotSize = 11, LineWidth = 3;

    private static readonly string[] names = ["Power", "Contact", "Vision", "Running"];

    /// <summary>Holds an object for each line.</summary>
    public Node graphContainer = null!;
    public Sprite? CircleSprite;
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
        for (var line = 0; line < Ratings.Count; line++)
            ShowGraph(line, [.. cards.Select(Ratings[line])]);
    }

    public void ViewGraph(int line, bool view) => graphContainer.Child(line)!.IsOn = view;

    /// <summary>Dots and connections take turns among a line's children.</summary>
    private void ShowGraph(int line, int[] values)
    {
        var holder = graphContainer.Child(line)!;
        foreach (var piece in holder.Children)
            piece.IsOn = false;
        var points = values
            .Select((value, i) => new Vector2(StartXPos + (Spacing * i), graphContainer.Box.Height * value / TopRating))
            .ToArray();
        for (var i = 0; i < points.Length; i++)
        {
            if (i > 0)
            {
                var way = points[i] - points[i - 1];
                var connection =
                    Put(line, (2 * i) - 1, "Connection", points[i] - (way / 2), new Vector2(way.Length(), LineWidth));
                connection.Node.LocalAngles = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
            }
            Put(line, 2 * i, "Dot", points[i], new Vector2(DotSize)).Sprite = CircleSprite;
        }
    }

    private Image Put(int line, int index, string kind, Vector2 place, Vector2 size)
    {
        var holder = graphContainer.Child(line)!;
        var node = holder.Child(index) ?? new Node($"{names[line]}_{kind}", holder);
        node.IsOn = true;
        node.Box.AnchorMin = node.Box.AnchorMax = Vector2.Zero;
        (node.Box.Size, node.Box.Place) = (size, place);
        var image = node.GetOrAdd<Image>();
        image.Color = LineColors[line];
        return image;
    }
}
