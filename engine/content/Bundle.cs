using System.IO.Compression;

namespace LateInnings.Engine;

/// <summary>
/// Assets that travel together, in one file or in memory. They are asked for by kind and name: the name is the file's
/// path in the bundle, whose innermost folders, or all, may be left out where that leaves no doubt; letter case and
/// extension don't matter.
/// </summary>
public sealed partial class Bundle
{
    private static readonly Lazy<Bundle> s_builtIn =
        new(static () => Open(Path.Combine(Folder, "built-in")) ?? MakeEmpty("built-in"));

    private static readonly List<Bundle> s_open = [];

    /// <summary>One lock for all: reading an asset may load others from any bundle, on any thread.</summary>
    private static readonly Lock s_assets = new();

    private readonly ZipArchive _archive;
    private readonly Dictionary<string, ZipArchiveEntry?> _files = new(StringComparer.OrdinalIgnoreCase);
    private readonly HashSet<string> _folders = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<(Type Kind, string Path), object> _assets = [];

    private Bundle(string name, byte[] content)
    {
        Name = name;
        _archive = new ZipArchive(new MemoryStream(content, writable: false));
        foreach (var file in _archive.Entries)
        {
            _files[file.FullName] = file;
            _folders.Add(FolderOf(file.FullName));
        }

        foreach (var file in _archive.Entries)
        {
            for (var folder = FolderOf(file.FullName); folder != "";)
            {
                folder = FolderOf(folder);
                _folders.Add(folder);
                AddShortName(folder == "" ? file.Name : $"{folder}/{file.Name}", file);
            }
        }
    }

    /// <summary>What the program itself brings: there from the first moment, never closed.</summary>
    public static Bundle BuiltIn => s_builtIn.Value;

    /// <summary>All bundles that are open now, the program's own among them.</summary>
    public static IReadOnlyList<Bundle> OpenOnes
    {
        get
        {
            _ = BuiltIn;
            lock (s_open)
            {
                return [.. s_open];
            }
        }
    }

    /// <summary>Where the program's own bundles lie. Nothing is ever written there.</summary>
    public static string Folder => Path.Combine(AppContext.BaseDirectory, "AssetBundles");

    /// <summary>The file's name, or the one given to a bundle in memory.</summary>
    public string Name { get; }

    public bool IsClosed { get; private set; }

    /// <summary>Paths of all files in it.</summary>
    public IEnumerable<string> Files => _archive.Entries.Select(static file => file.FullName);

    /// <summary>Opens a bundle's file. Null, and a line in the log, when there is none or it is damaged.</summary>
    public static Bundle? Open(string path)
    {
        try
        {
            return Open(Path.GetFileName(path), File.ReadAllBytes(path));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warn($"the bundle {path} can't be opened: {error.Message}");
            return null;
        }
    }

    /// <summary>Opens a bundle in memory, such as one that was just fetched.</summary>
    /// <exception cref="InvalidDataException">The bytes are no bundle.</exception>
    public static Bundle Open(string name, byte[] content)
    {
        var bundle = new Bundle(name, content);
        lock (s_open)
        {
            s_open.Add(bundle);
        }

        return bundle;
    }

    /// <summary>Opens a bundle's file while the game goes on.</summary>
    public static BundleLoad OpenInBackground(string path) => new(World.Current.Meanwhile(() => Open(path)));

    /// <summary>Opens all bundles in a folder and below it, in the order of their names on every system.</summary>
    public static IReadOnlyList<Bundle> OpenAll(string folder) =>
    [
        .. Directory.GetFiles(folder, "*.dvrn", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .Select(Open).OfType<Bundle>(),
    ];

    /// <summary>
    /// Looks for an asset everywhere: first in the bundle that asks, then among the built-in ones, then in all other open
    /// bundles.
    /// </summary>
    public static T? Find<T>(string name, Bundle? asking = null)
        where T : class, IAsset<T>
    {
        if ((asking?.Load<T>(name) ?? BuiltIn.Load<T>(name)) is { } near)
        {
            return near;
        }

        foreach (var bundle in OpenOnes)
        {
            if (bundle.Load<T>(name) is { } found)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>The asset of this kind and name, always the same object; null when there is none.</summary>
    public T? Load<T>(string name)
        where T : class, IAsset<T>
    {
        lock (s_assets)
        {
            if (FindFile(name, T.Extensions) is not { } file)
            {
                return null;
            }

            if (_assets.TryGetValue((typeof(T), file.FullName), out var known))
            {
                return (T)known;
            }

            try
            {
                var asset = T.Read(new AssetFile(this, file.FullName, ReadAll(file)));
                _assets.Add((typeof(T), file.FullName), asset);
                return asset;
            }
            catch (Exception error)
            {
                Log.Error($"{Name}/{file.FullName} can't be read", error);
                return null;
            }
        }
    }

    /// <summary>All assets of a kind.</summary>
    public IEnumerable<T> LoadAll<T>()
        where T : class, IAsset<T> =>
        _archive.Entries.Where(static file => T.Extensions.Contains(Path.GetExtension(file.Name)))
            .Select(file => Load<T>(file.FullName)).OfType<T>();

    /// <summary>The pictures in a folder and below it as a sheet; null when there is no such folder.</summary>
    public SpriteSheet? LoadSheet(string folder)
    {
        folder = Path.ChangeExtension(folder, null);
        if (IsClosed || !_folders.Contains(folder))
        {
            return null;
        }

        lock (s_assets)
        {
            if (!_assets.TryGetValue((typeof(SpriteSheet), folder), out var sheet))
            {
                sheet = new SpriteSheet(Path.GetFileName(folder), name => Load<Sprite>($"{folder}/{name}"));
                _assets.Add((typeof(SpriteSheet), folder), sheet);
            }

            return (SpriteSheet)sheet;
        }
    }

    /// <summary>Ends the bundle: nothing can be loaded from it any more.</summary>
    /// <param name="withAssets">Ends what was loaded from it as well; otherwise that stays in use.</param>
    public void Close(bool withAssets)
    {
        lock (s_open)
        {
            s_open.Remove(this);
        }

        lock (s_assets)
        {
            IsClosed = true;
            if (withAssets)
            {
                foreach (var asset in _assets.Values.OfType<IDisposable>())
                {
                    asset.Dispose();
                }
            }

            _assets.Clear();
        }
    }

    public override string ToString() => Name;

    // A name that two files come to belongs to neither, unless it is the whole path of one.
    private void AddShortName(string name, ZipArchiveEntry file)
    {
        if (!_files.TryAdd(name, file) && !name.Equals(_files[name]?.FullName, StringComparison.OrdinalIgnoreCase))
        {
            _files[name] = null;
        }
    }

    private static Bundle MakeEmpty(string name)
    {
        using var nothing = new MemoryStream();
        new ZipArchive(nothing, ZipArchiveMode.Create).Dispose();
        return new Bundle(name, nothing.ToArray());
    }

    private static string FolderOf(string path) => path[..Math.Max(0, path.LastIndexOf('/'))];

    private static byte[] ReadAll(ZipArchiveEntry file)
    {
        var bytes = new byte[file.Length];
        using var stream = file.Open();
        stream.ReadExactly(bytes);
        return bytes;
    }
}
