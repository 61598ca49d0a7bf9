/*
 * Lays out the sprites of one folder in a grid of eight columns, each above its name and size. The
 * folders are looked up once, when the studio is made; Draw loads the sprites of one, makes phone
 * and canvas as large as the grid, and fills the cells through Place.
 */
using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>
/// All pictures of a folder side by side, with their names and sizes. Its name ends with "/", for some layouts are called alike.
/// </summary>
internal sealed class SpriteStudio : IStudio
{
    private const int Cell = 180;
    private const int Columns = 8;
    private const int TextHeight = 44;

    /// <summary>
    /// Keys disregard case, so folders of the same path in several bundles come together in one
    /// picture.
    /// </summary>
    private readonly ILookup<string, (Bundle Bundle, string Path)> _folders = Bundle.OpenOnes
        .SelectMany(static bundle => bundle.Files.Select(path => (bundle, path)))
        .Where(static file => file.path.EndsWith(PictureFile.Extension))
        .ToLookup(static file => FolderOf(file.bundle, file.path), StringComparer.OrdinalIgnoreCase);

    public string Title => "Pictures by folder";

    public IReadOnlyList<string> Names => [.. _folders.Select(static folder => folder.Key).Order()];

    public SKImage Draw(string name, Request request)
    {
        var sprites = _folders[name].Select(static file => file.Bundle.Load<Sprite>(file.Path)!).ToList();
        // The number of rows is rounded up: 9 sprites give (9 + 7) / 8 = 2 rows, and a picture of
        // 1440 by 448.
        var size = new Vector2(Columns * Cell, (sprites.Count + Columns - 1) / Columns * (Cell + TextHeight));
        Phone.Set((int)size.X, (int)size.Y);
        var world = new World();
        var canvas = new Node("Canvas").Add<Canvas>();
        canvas.ReferenceSize = size;
        for (var i = 0; i < sprites.Count; i++)
        {
            var corner = new Vector2(i % Columns * Cell, i / Columns * (Cell + TextHeight));
            var picture = Place<Image>(canvas.Node, corner + new Vector2(8), new Vector2(Cell - 16));
            picture.Sprite = sprites[i];
            // Large sprites shrink to the 164 pixels within a cell and small ones keep their size:
            // 328 by 82 becomes 164 by 41.
            picture.Node.Box.Size = sprites[i].Size * Math.Min(1, (Cell - 16) / Math.Max(sprites[i].Size.X, sprites[i].Size.Y));
            var text = Place<Label>(canvas.Node, corner + new Vector2(0, Cell), new Vector2(Cell, TextHeight));
            var own = sprites[i].Size;
            text.Text = string.Create(CultureInfo.InvariantCulture, $"{sprites[i].Name}\n{own.X} × {own.Y}");
            (text.Size, text.SmallestSize) = (18, 10);
        }

        world.Step();
        return request.Take(world, new SKColor(0x5A, 0x6A, 0x90));
    }

    /// <summary>
    /// The slash stays at the end, and a file outside of folders goes under the name of its bundle.
    /// </summary>
    private static string FolderOf(Bundle bundle, string path) =>
        path.Contains('/') ? path[..(path.LastIndexOf('/') + 1)] : Path.GetFileNameWithoutExtension(bundle.Name) + "/";

    private static T Place<T>(Node parent, Vector2 corner, Vector2 size)
        where T : Component, new()
    {
        var node = new Node(typeof(T).Name, parent);
        var box = node.Box;
        box.AnchorMin = box.AnchorMax = new Vector2(0, 1);
        box.Size = size;
        // Corners count downwards from the upper left, but the box counts upwards, so y is
        // negated: corner (180, 180) and size (180, 44) give (270, -202).
        box.Place = new Vector2(corner.X + (size.X / 2), -corner.Y - (size.Y / 2));
        return node.Add<T>();
    }
}
