using ShimSkiaSharp;

namespace LateInnings.Packer;

/// <summary>
/// Whatever has an opacity is painted on a layer of its own. The library that reads drawings tells how large each has to be, but
/// not for dots and level lines, whose path has no height. Theirs would be as large as the whole picture: a hundred of them take
/// seconds.
/// </summary>
internal static class LayerBounds
{
    /// <returns>Whether any was missing.</returns>
    public static bool Complete(IList<CanvasCommand> drawing)
    {
        var isChanged = false;
        for (var i = 0; i < drawing.Count; i++)
        {
            if (drawing[i] is SaveLayerCanvasCommand { Bounds: null } layer && Measure(drawing.Skip(i + 1)) is { } bounds)
            {
                drawing[i] = layer with { Bounds = bounds };
                isChanged = true;
            }
        }

        return isChanged;
    }

    /// <summary>The room that a layer's shape needs; null if it holds anything else.</summary>
    private static SKRect? Measure(IEnumerable<CanvasCommand> following)
    {
        var content = following.TakeWhile(static command => command is not RestoreCanvasCommand).ToList();
        var shapes = content.OfType<DrawPathCanvasCommand>().ToList();
        return shapes.Count == content.Count ? shapes.Select(Room).DefaultIfEmpty().Aggregate(SKRect.Union) : null;
    }

    private static SKRect Room(DrawPathCanvasCommand shape)
    {
        var (path, reach) = (shape.Path!.Bounds, shape.Paint!.StrokeWidth / 2);
        return new SKRect(path.Left - reach, path.Top - reach, path.Right + reach, path.Bottom + reach);
    }
}
