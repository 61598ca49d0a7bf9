/*
 * Turns the folders of one bundle into a single archive. Construction lists the files of the roots
 * once, sorted by name, and State and Pack both work from that list. Pack reads the facts of each
 * folder, converts the files in parallel and writes the archive only if nobody reported a
 * ContentError. Write needs no instance, so that manifests can be written the same way.
 */
using System.IO.Compression;
using System.Text;
using System.Text.Json;
using System.Xml;
using LateInnings.Engine;

namespace LateInnings.Packer;

/// <summary>A folder that becomes a bundle. The same folder below several roots is one.</summary>
/// <param name="roots">Where its files lie.</param>
internal sealed class BundleSource(params IReadOnlyList<string> roots)
{
    private const string SecondName = ".same";

    /// <summary>
    /// ZIP can't hold a time before 1980. One fixed time for each entry keeps the hour of the build
    /// out of the bytes.
    /// </summary>
    private static readonly DateTimeOffset s_noTime = new(1980, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Ordinal order makes the archive independent of the culture and of the order in which the
    /// disk lists its files. Roots that don't exist are passed over.
    /// </summary>
    private readonly List<(string Name, FileInfo File)> _files =
    [
        .. roots.Where(Directory.Exists)
            .SelectMany(static root => new DirectoryInfo(root).EnumerateFiles("*", SearchOption.AllDirectories)
                .Select(file => Follow(Path.GetRelativePath(root, file.FullName).Replace('\\', '/'), file)))
            .OrderBy(static file => file.Item1, StringComparer.Ordinal),
    ];

    /// <summary>Changes whenever a file is added, removed or written.</summary>
    public string State => string.Concat(
        _files.Select(static file => $"{file.Name} {file.File.Length} {file.File.LastWriteTimeUtc.Ticks}\n"));

    /// <summary>Packs the files. The same files give the same bytes, wherever and whenever that is done.</summary>
    /// <returns>What is wrong with them; then nothing was written.</returns>
    public IReadOnlyCollection<ContentError> Pack(string target, PictureReader pictures)
    {
        var errors = new System.Collections.Concurrent.ConcurrentQueue<ContentError>();
        // Each folder's facts are read once, before the parallel part. The folder is that of the
        // real file, so a second name takes the facts from beside its target.
        var facts = _files.Select(static file => file.File.DirectoryName!).Distinct()
            .ToDictionary(static folder => folder, folder => Try(() => PictureFacts.Read(folder), errors));
        // Each file writes to its own slot, so the sorted order survives the parallel loop. Slots
        // that stay null are dropped by OfType below.
        var entries = new (string Name, byte[] Content)?[_files.Count];
        Parallel.For(0, _files.Count, i =>
        {
            var (name, file) = _files[i];
            entries[i] = Try<(string, byte[])?>(() => Convert(name, file.FullName, facts[file.DirectoryName!], pictures), errors);
        });
        if (errors.IsEmpty)
        {
            Write(target, entries.OfType<(string, byte[])>());
        }

        return errors;
    }

    /// <summary>Writes a bundle beside its place and moves it there, so that nobody ever reads half of it.</summary>
    public static void Write(string target, IEnumerable<(string Name, byte[] Content)> files)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        // A build that was broken off has left its own.
        using (var archive = new ZipArchive(File.Create(Path.ChangeExtension(target, "new")), ZipArchiveMode.Create))
        {
            foreach (var (name, content) in files)
            {
                // QOA sound is compressed already; deflating it again would take time and gain
                // next to nothing.
                var isSound = name.EndsWith(".qoa");
                var entry = archive.CreateEntry(name, isSound ? CompressionLevel.NoCompression : CompressionLevel.Fastest);
                entry.LastWriteTime = s_noTime;
                using var stream = entry.Open();
                stream.Write(content);
            }
        }

        // Only here is the archive disposed, which writes its directory of entries; moved any
        // earlier, it would be unreadable.
        File.Move(Path.ChangeExtension(target, "new"), target, overwrite: true);
    }

    // "NAME.same" gives a file a second name: it holds the path to that file. One that leads nowhere stays, and is reported.
    private static (string Name, FileInfo File) Follow(string name, FileInfo file)
    {
        if (file.Extension != SecondName)
        {
            return (name, file);
        }

        // The path counts from the folder of the ".same" file. "icons/ok.same" holding
        // "../base/tick.svg" becomes "icons/ok.svg" with the content of tick.svg. State then sees
        // the length and time of tick.svg, so a change there packs the bundle anew.
        var meant = new FileInfo(Path.Combine(file.DirectoryName!, File.ReadAllText(file.FullName).Trim()));
        return meant.Exists ? (Path.ChangeExtension(name, meant.Extension), meant) : (name, file);
    }

    /// <summary>
    /// Collects a ContentError and goes on, so that one run reports the faults of many files. Other
    /// exceptions pass through. The null that comes back is harmless, as Pack writes nothing once
    /// there is an error.
    /// </summary>
    private static T? Try<T>(Func<T> read, System.Collections.Concurrent.ConcurrentQueue<ContentError> errors)
    {
        try
        {
            return read();
        }
        catch (ContentError error)
        {
            errors.Enqueue(error);
            return default;
        }
    }

    /// <summary>
    /// Gives the entry for one file, or null for a file that stays out of the bundle.
    /// </summary>
    private static (string Name, byte[] Content)? Convert(string name, string file, PictureFacts? facts, PictureReader pictures)
    {
        switch (Path.GetExtension(name).ToLowerInvariant())
        {
            case ".svg" or ".png" or ".jpg" or ".webp":
                using (var stream = new MemoryStream())
                {
                    // Facts are looked up by the name of the real file, while the entry keeps the
                    // name it has in the bundle. If the facts couldn't be read, the whole chain is
                    // skipped, the picture isn't read and the entry is empty; their error already
                    // keeps the bundle from being written.
                    facts?.Apply(Path.GetFileNameWithoutExtension(file), pictures.Read(file)).Write(stream);
                    return (Path.ChangeExtension(name, PictureFile.Extension), stream.ToArray());
                }

            case SecondName:
                throw new ContentError(file, 1, 1, $"there is no file \"{File.ReadAllText(file).Trim()}\" from here");
            case ".xml":
                CheckXml(file);
                break;
            case ".json":
                CheckJson(file);
                break;
            case ".txt" when Path.GetFileName(name) == PictureFacts.FileName:
                return null;
        }

        // XML and JSON were only checked: they are packed byte for byte, as is every kind without
        // a case above.
        return (name, File.ReadAllBytes(file));
    }

    /// <summary>
    /// The reader finds mistakes only as it gets to them, hence the empty loop to the end.
    /// </summary>
    private static void CheckXml(string file)
    {
        try
        {
            using var reader = XmlReader.Create(file);
            while (reader.Read())
            {
            }
        }
        catch (XmlException error)
        {
            throw new ContentError(file, error.LineNumber, error.LinePosition, error.Message);
        }
    }

    private static void CheckJson(string file)
    {
        // Utf8JsonReader takes a byte order mark for a mistake, so the check skips it.
        var reader = new Utf8JsonReader(WithoutMark(File.ReadAllBytes(file)));
        try
        {
            while (reader.Read())
            {
            }
        }
        catch (JsonException error)
        {
            var (line, column) = ((int)(error.LineNumber ?? 0) + 1, (int)(error.BytePositionInLine ?? 0) + 1);
            throw new ContentError(file, line, column, error.Message);
        }
    }

    private static ReadOnlySpan<byte> WithoutMark(byte[] text) =>
        text.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? text.AsSpan(Encoding.UTF8.Preamble.Length) : text;
}
