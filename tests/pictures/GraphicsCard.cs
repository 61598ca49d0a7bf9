using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>Draws by OpenGL, and makes sure that it looks as it does without.</summary>
internal sealed class GraphicsCard : IDisposable
{
    /// <summary>Each painter smooths edges in its own way, so small cells are compared and not pixels.</summary>
    private const int Cell = 16;

    /// <summary>By how much the colour of a cell may differ, of 255.</summary>
    private const int MostOff = 30;

    private readonly GameWindow _window = new(new WindowOptions("Pictures") { IsOffscreen = true, UsesOpenGl = true });

    /// <summary>Takes the same moment by both painters, and answers the card's picture.</summary>
    public SKImage Take(World world, float scale, SKColor background)
    {
        var card = _window.BeginPicture().Context ?? throw new InvalidOperationException("there is no OpenGL here");
        var image = Photo.Take(world, scale, background, card);
        using var other = Photo.Take(world, scale, background);
        var (off, place) = Compare(image, other);
        if (off > MostOff)
        {
            Log.Writer($"error: with OpenGL it looks different at {place.X},{place.Y}, by {off} of 255");
        }

        return image;
    }

    public void Dispose() => _window.Dispose();

    /// <summary>The largest difference between two cells, and where that is.</summary>
    private static (int Off, SKPointI Place) Compare(SKImage image, SKImage other)
    {
        using var pixels = image.PeekPixels();
        using var others = other.PeekPixels();
        var places =
            from top in Enumerable.Range(0, image.Height / Cell)
            from left in Enumerable.Range(0, image.Width / Cell)
            select new SKPointI(left * Cell, top * Cell);
        return places.Select(place => (Difference(place), place)).MaxBy(static cell => cell.Item1);

        int Difference(SKPointI place)
        {
            Span<int> sums = stackalloc int[4];
            for (var y = place.Y; y < place.Y + Cell; y++)
            {
                var row = pixels.GetPixelSpan<byte>(place.X, y);
                var otherRow = others.GetPixelSpan<byte>(place.X, y);
                for (var i = 0; i < Cell * 4; i++)
                {
                    sums[i % 4] += row[i] - otherRow[i];
                }
            }

            return Math.Max(Math.Abs(sums[0]), Math.Max(Math.Abs(sums[1]), Math.Abs(sums[2]))) / (Cell * Cell);
        }
    }
}
