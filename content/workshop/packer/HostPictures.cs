using LateInnings.Engine;
using SkiaSharp;

namespace LateInnings.Packer;

/// <summary>Pictures that the content host gives out one by one: drawings become PNG files of their own size.</summary>
internal static class HostPictures
{
    /// <summary>Writes what has changed below a folder and names all files that belong there.</summary>
    public static IEnumerable<string> Write(string source, string target, PictureReader pictures)
    {
        if (!Directory.Exists(source))
        {
            yield break;
        }

        foreach (var drawing in new DirectoryInfo(source).EnumerateFiles("*.svg", SearchOption.AllDirectories))
        {
            var name = Path.ChangeExtension(Path.GetRelativePath(source, drawing.FullName), ".png");
            var file = new FileInfo(Path.Combine(target, name));
            if (!file.Exists || file.LastWriteTimeUtc < drawing.LastWriteTimeUtc)
            {
                file.Directory!.Create();
                Write(pictures.Read(drawing.FullName), file.FullName);
            }

            yield return file.FullName;
        }
    }

    private static void Write(PictureFile picture, string file)
    {
        using var data = SKData.CreateCopy(picture.Content);
        using var drawing = SKPicture.Deserialize(data);
        using var image = SKImage.FromPicture(drawing, new SKSizeI((int)picture.Size.X, (int)picture.Size.Y));
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        // Beside its place at first: what a build that was broken off leaves would pass for the whole picture.
        var fresh = Path.ChangeExtension(file, "new");
        using (var stream = File.Create(fresh))
        {
            png.SaveTo(stream);
        }

        File.Move(fresh, file, overwrite: true);
    }
}
