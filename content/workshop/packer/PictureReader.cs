/*
 * Gives each picture its size and its content for the engine. Pixel pictures keep their bytes; an
 * SVG is recorded as a Skia picture and stored under the hash of its bytes, so the same drawing is
 * read once, whatever its name or folder. Slices and pivots aren't known here: PictureFacts adds
 * them to the result, so a change to them leaves the stored drawings valid.
 */
using System.Collections.Concurrent;
using System.Numerics;
using System.Xml;
using LateInnings.Engine;
using SkiaSharp;
using Svg.Skia;

namespace LateInnings.Packer;

/// <summary>
/// Turns pictures into the form that the engine draws. Drawings that were read are kept for the next time; another packer reads
/// them anew. Those of the last two packers stay, as "-c Release" has one of its own.
/// </summary>
/// <param name="keep">Folder for them.</param>
internal sealed class PictureReader(string keep)
{
    private readonly string _keep = OwnFolder(keep);
    /// <summary>
    /// One lock for each content: equal drawings wait for each other, different ones are read side
    /// by side.
    /// </summary>
    private readonly ConcurrentDictionary<Hash128, Lock> _turns = [];

    public PictureFile Read(string file)
    {
        var bytes = File.ReadAllBytes(file);
        if (!file.EndsWith(".svg", StringComparison.OrdinalIgnoreCase))
        {
            // Opened only for its size, and to refuse what Skia can't decode.
            using var pixels = SKImage.FromEncodedData(bytes) ?? throw new ContentError(file, 1, 1, "this is no picture");
            return new PictureFile(new Vector2(pixels.Width, pixels.Height), default, default, IsDrawing: false, bytes);
        }

        // The same drawing may stand in a bundle several times. Whoever comes second finds it read.
        var hash = Hash128.Of(bytes);
        lock (_turns.GetOrAdd(hash, static _ => new Lock()))
        {
            return ReadOnce(file, bytes, Path.Combine(_keep, hash.ToString()));
        }
    }

    private static string OwnFolder(string keep)
    {
        var own = Directory.CreateDirectory(Path.Combine(keep, typeof(PictureReader).Module.ModuleVersionId.ToString()));
        // Stamped at each start, so the order below is that of last use and the folder in use is
        // among the two that stay.
        own.LastWriteTimeUtc = DateTime.UtcNow;
        foreach (var old in own.Parent!.GetDirectories().OrderByDescending(static one => one.LastWriteTimeUtc).Skip(2))
        {
            old.Delete(recursive: true);
        }

        return own.FullName;
    }

    private static PictureFile ReadOnce(string file, byte[] bytes, string kept)
    {
        if (File.Exists(kept))
        {
            using var known = File.OpenRead(kept);
            return PictureFile.Read(known);
        }

        var picture = ReadDrawing(file, bytes);
        // Written under a name of its own first: a file under the bare hash is taken as complete
        // by the next reader.
        var fresh = $"{kept}.{Environment.ProcessId}";
        using (var stream = File.Create(fresh))
        {
            picture.Write(stream);
        }

        File.Move(fresh, kept, overwrite: true);
        return picture;
    }

    private static PictureFile ReadDrawing(string file, byte[] bytes)
    {
        try
        {
            using var reader = new SKSvg();
            if (reader.Load(new MemoryStream(bytes)) is { CullRect: { IsEmpty: false } area } picture)
            {
                // Complete changes the commands of the model, not the picture already made from
                // them, so that has to be built again.
                if (LayerBounds.Complete(reader.Model!.Commands!))
                {
                    picture = reader.RebuildFromModel()!;
                }

                // Recorded anew so that the corner lies at zero. An area from (-10, -5) to (30,
                // 15) is shifted by (10, 5) and becomes 40 by 20.
                using var recorder = new SKPictureRecorder();
                var canvas = recorder.BeginRecording(SKRect.Create(area.Size));
                canvas.Translate(-area.Left, -area.Top);
                canvas.DrawPicture(picture);
                using var moved = recorder.EndRecording();
                using var data = moved.Serialize();
                return new PictureFile(new Vector2(area.Width, area.Height), default, default, IsDrawing: true, data.ToArray());
            }
        }
        catch (XmlException error)
        {
            throw new ContentError(file, error.LineNumber, error.LinePosition, error.Message);
        }

        // Reached when Load gives no picture or its area is empty.
        throw new ContentError(file, 1, 1, "this drawing has no size or nothing in it");
    }
}
