/*
 * Packs pairs of path and text into a ZIP archive in memory, so that tests can open a bundle
 * without touching the disk.
 */
using System.IO.Compression;

namespace LateInnings.Tests.Content;

/// <summary>Bundles from texts.</summary>
internal static class MemoryBundle
{
    public static Bundle Open(params (string Path, string Text)[] files) => Bundle.Open("test.dvrn", Pack(files));

    public static byte[] Pack(params (string Path, string Text)[] files)
    {
        using var stream = new MemoryStream();
        using (var archive = new ZipArchive(stream, ZipArchiveMode.Create))
        {
            foreach (var (path, text) in files)
            {
                using var writer = new StreamWriter(archive.CreateEntry(path).Open());
                writer.Write(text);
            }
        }

        // The archive writes its directory when disposed, so the bytes are taken after that block;
        // ToArray also works on a closed stream.
        return stream.ToArray();
    }
}
