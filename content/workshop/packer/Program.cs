using System.Text;
using LateInnings.Engine;
using LateInnings.Packer;

// packer TARGET WORK ROOT...: packs what lies under the roots, "built-in" into one bundle and each folder of "bundles"
// into one of its own, which the content host gives out; pictures below "host" become PNG files there. WORK keeps what the
// next call can use again. Only what changed is packed anew.
if (args.Length < 3)
{
    Console.Error.WriteLine("packer TARGET WORK ROOT...");
    return 2;
}

var (target, work, roots) = (args[0], args[1], args[2..]);
Directory.CreateDirectory(work);
using var turn = TakeTurn(Path.Combine(work, "lock"));
var pictures = new PictureReader(Path.Combine(work, "pictures"));
var wanted = new HashSet<string>();
var failed = false;

Pack("built-in", roots.Select(static root => Path.Combine(root, "built-in")));

var folders = new HostFolders(Path.Combine(roots[0], "bundles", "folders.txt"));
var names = roots.Select(static root => Path.Combine(root, "bundles")).Where(Directory.Exists)
    .SelectMany(Directory.GetDirectories).Where(HasFiles).Select(Path.GetFileName).Distinct().Order(StringComparer.Ordinal)
    .ToLookup(name => folders.Of(name!));
foreach (var folder in folders.All)
{
    foreach (var name in names[folder])
    {
        Pack($"{HostFolders.Root}/{folder}/{name}.dvrn", roots.Select(root => Path.Combine(root, "bundles", name!)));
    }

    // The game asks for each: one without bundles says so.
    WriteManifest(folder);
}

WriteWishes();

var host = Path.Combine(roots[0], HostFolders.Root);
try
{
    wanted.UnionWith(HostPictures.Write(host, Path.GetFullPath(Path.Combine(target, HostFolders.Root)), pictures));
}
catch (ContentError error)
{
    Console.WriteLine(error);
    failed = true;
}

foreach (var file in Directory.GetFiles(target, "*", SearchOption.AllDirectories))
{
    if (!wanted.Contains(Path.GetFullPath(file)))
    {
        File.Delete(file);
    }
}

return failed ? 1 : 0;

void Pack(string name, IEnumerable<string> sources)
{
    var source = new BundleSource([.. sources]);
    var file = Path.GetFullPath(Path.Combine(target, name));
    var state = Path.Combine(work, name.Replace('/', '.') + ".state");
    var now = $"{typeof(BundleSource).Module.ModuleVersionId}\n{source.State}";
    wanted.Add(file);
    if (File.Exists(file) && File.Exists(state) && File.ReadAllText(state) == now)
    {
        return;
    }

    var errors = source.Pack(file, pictures);
    foreach (var error in errors)
    {
        Console.WriteLine(error);
    }

    failed |= errors.Count > 0;
    if (errors.Count == 0)
    {
        File.WriteAllText(state, now);
    }
}

void WriteManifest(string folder) => SaveManifest(
    $"{HostFolders.Root}/{folder}/{folder}",
    BundlesIn(folder).Select(static file => (Path.GetFileName(file), Hash128.Of(File.ReadAllBytes(file)))));

// The program itself brings only the names of the bundles that it can't do without.
void WriteWishes() => SaveManifest(
    $"{HostFolders.OfProgram}/{HostFolders.OfProgram}",
    BundlesIn(HostFolders.OfProgram).Select(static file => (Path.GetFileName(file), default(Hash128))));

IEnumerable<string> BundlesIn(string folder) => wanted.Where(
    file => file.EndsWith(".dvrn") && Path.GetFileName(Path.GetDirectoryName(file)) == folder && File.Exists(file));

void SaveManifest(string name, IEnumerable<(string, Hash128)> bundles)
{
    var path = Path.GetFullPath(Path.Combine(target, name));
    var manifest = new BundleManifest([.. bundles]);
    wanted.Add(path);
    BundleSource.Write(path, [("AssetbundleManifest" + BundleManifest.Extension, Encoding.UTF8.GetBytes(manifest.ToString()))]);
}

// Version control forgets empty folders: packed here, they would be missing elsewhere.
static bool HasFiles(string folder) => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Any();

// Two builds at once take turns; the second finds everything done.
static FileStream TakeTurn(string file)
{
    for (var end = DateTime.UtcNow.AddMinutes(5); ;)
    {
        try
        {
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException) when (DateTime.UtcNow < end)
        {
            Thread.Sleep(50);
        }
    }
}
