using System.IO.Compression;

namespace LateInnings.Engine;

public sealed partial class Bundle
{
    /// <summary>For tools that have more memory than time: <see cref="ReleaseUnused"/> does nothing.</summary>
    public static bool KeepsUnused { get; set; }

    /// <summary>
    /// Lets go of all assets that nothing uses any more; what is shown or kept somewhere stays. Takes a moment, so it
    /// belongs between two scenes.
    /// </summary>
    public static void ReleaseUnused()
    {
        if (KeepsUnused)
        {
            return;
        }

        PictureStore.ForgetSome();
        lock (s_assets)
        {
            var held = new List<(Bundle Bundle, (Type, string) Key, WeakReference Asset)>();
            foreach (var bundle in OpenOnes)
            {
                bundle.LetGo(held);
            }

            GC.Collect();
            foreach (var (bundle, key, asset) in held)
            {
                if (asset.Target is { } used)
                {
                    bundle._assets.Add(key, used);
                }
            }
        }

        _ = NativeHeap.GiveBack();
    }

    private void LetGo(List<(Bundle Bundle, (Type Kind, string Path) Key, WeakReference Asset)> held)
    {
        held.AddRange(_assets.Select(pair => (this, pair.Key, new WeakReference(pair.Value))));
        _assets.Clear();
    }

    private ZipArchiveEntry? FindFile(string name, IReadOnlyList<string> extensions)
    {
        if (IsClosed)
        {
            return null;
        }

        foreach (var extension in extensions)
        {
            var path = name.EndsWith(extension, StringComparison.OrdinalIgnoreCase) ? name : name + extension;
            if (_files.TryGetValue(path, out var file))
            {
                return file;
            }
        }

        // Callers may name the extension of another format than the one that the file has.
        return Path.HasExtension(name) ? FindFile(Path.ChangeExtension(name, null), extensions) : null;
    }
}
