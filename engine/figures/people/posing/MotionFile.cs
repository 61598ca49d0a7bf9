/*
 * Reads poses and motions line by line and lets other files borrow them as "file/name". A head
 * line chooses where the lines after it go, through the delegate read; finish builds a motion once
 * its last line is in. Names are looked up while reading, so within a file a pose must come before
 * its use.
 */
namespace LateInnings.Engine.Figures;

/// <summary>A text file with poses and motions of people.</summary>
internal sealed class MotionFile : IAsset<MotionFile>
{
    /// <summary>
    /// Names of the files being read on this thread; it starts as null on each thread, so Read
    /// creates it.
    /// </summary>
    [ThreadStatic]
    private static HashSet<string>? s_underWay;

    private readonly Dictionary<string, float[]> _poses = [];
    private readonly Dictionary<string, MotionScript> _scripts = [];
    private readonly Bundle _bundle;

    private MotionFile(AssetFile source)
    {
        _bundle = source.Bundle;
        var motions = new List<FigureMotion>();
        Action<ScriptLine>? read = null;
        Action? finish = null;
        foreach (var line in ScriptLine.Split(source))
        {
            if (!line.IsHead)
            {
                (read ?? throw line.Error("a pose or a motion must come first"))(line);
                continue;
            }

            // The next head shows that a motion is complete. Clearing finish afterwards keeps it
            // from being built twice.
            finish?.Invoke();
            finish = null;
            if (line.Takes("from"))
            {
                Base = TakePose(line) ?? throw line.Error("the name of a pose is missing");
                line.End();
            }
            else if (line.Takes("pose"))
            {
                // The array is stored first and filled by the lines that follow. As a copy of Base
                // it keeps its values when a later "from" changes Base.
                var pose = _poses[line.Word("the name of the pose")] = TakePose(line) ?? Base.ToArray();
                read = next => ReadPose(next, pose);
                read(line);
            }
            else if (line.Takes("motion"))
            {
                var script = new MotionScript(line.Rest("the name of the motion"));
                _scripts[script.Name] = script;
                read = next => script.Read(next, this);
                finish = () => motions.Add(script.Build(line));
            }
            else
            {
                throw line.Error($"\"{line.Peek()}\" is neither a pose nor a motion");
            }
        }

        // No head follows the last motion, so it is built here.
        finish?.Invoke();
        Motions = motions;
    }

    public static IReadOnlyList<string> Extensions { get; } = [".motion"];

    public IReadOnlyList<FigureMotion> Motions { get; }

    /// <summary>What poses go out from that name no other.</summary>
    public float[] Base { get; private set; } = new float[PersonChannels.Count];

    public static MotionFile Read(AssetFile file)
    {
        s_underWay ??= [];
        // Stands outside the try: otherwise the finally would remove the name while the outer call
        // still reads that file.
        if (!s_underWay.Add(file.Name))
        {
            throw new FormatException($"{file} needs poses from a file that needs poses from it");
        }

        try
        {
            return new MotionFile(file);
        }
        finally
        {
            s_underWay.Remove(file.Name);
        }
    }

    /// <summary>A copy of the pose that the line names next, or null when it goes on with something else.</summary>
    public float[]? TakePose(ScriptLine line)
    {
        // A word that is a channel's name counts as a channel, even if a pose has that name too.
        if (line.IsOver || line.HasPass || PersonChannels.All.ContainsKey(line.Peek()))
        {
            return null;
        }

        var name = line.Word("the name of a pose");
        var pose = Find(name, static file => file._poses) ?? throw line.Error($"there is no pose \"{name}\"");
        return line.Takes("mirrored") ? PoseText.Mirror(pose) : [.. pose];
    }

    /// <summary>The motion that the rest of the line names.</summary>
    public MotionScript TakeMotion(ScriptLine line)
    {
        var name = line.Rest("the name of a motion");
        return Find(name, static file => file._scripts) ?? throw line.Error($"there is no motion \"{name}\"");
    }

    private static void ReadPose(ScriptLine line, float[] pose)
    {
        PoseText.Read(line, pose);
        line.End();
    }

    private T? Find<T>(string name, Func<MotionFile, Dictionary<string, T>> things)
        where T : class
    {
        // "batting/stance" looks for "stance" in the file "batting". Without a slash dash is -1,
        // so the name is taken from index 0, whole, and sought in this file. A missing file gives
        // null, which the callers turn into an error.
        var dash = name.IndexOf('/');
        var file = dash < 0 ? this : Bundle.Find<MotionFile>(name[..dash], _bundle);
        return file is null ? null : things(file).GetValueOrDefault(name[(dash + 1)..]);
    }
}
