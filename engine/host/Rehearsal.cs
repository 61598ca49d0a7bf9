using System.Reflection;
using System.Runtime.CompilerServices;

namespace LateInnings.Engine;

/// <summary>
/// Does on a spare core what would otherwise hold up each screen when it opens for the first time: code is compiled, layouts
/// are read and planned.
/// </summary>
public static class Rehearsal
{
    private const BindingFlags Everything =
        BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Held here, they and their pictures outlive <see cref="Bundle.ReleaseUnused"/>.</summary>
    private static readonly HashSet<Layout> s_planned = [];

    /// <summary>Compiles the engine and a program built on it.</summary>
    public static void Compile(Assembly game) => Begin(() =>
    {
        foreach (var type in typeof(Rehearsal).Assembly.GetTypes().Concat(game.GetTypes()))
        {
            foreach (var method in type.GetMethods(Everything).Concat<MethodBase>(type.GetConstructors(Everything)))
            {
                if (!method.ContainsGenericParameters && method.GetMethodBody() is not null)
                {
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
                }
            }
        }
    });

    /// <summary>Plans the layouts of these bundles. One that misses something now is left for its own time.</summary>
    public static void Plan(IReadOnlyList<Bundle> bundles) => Begin(() =>
    {
        lock (s_planned)
        {
            s_planned.RemoveWhere(static layout => layout.IsClosed);
            s_planned.UnionWith(bundles.SelectMany(static bundle => bundle.LoadAll<Layout>())
                .Where(static layout => layout.TryPlan()));
        }
    });

    /// <summary>Does something else ahead that a screen would wait for.</summary>
    public static void Begin(Action work) => new Thread(() =>
    {
        try
        {
            work();
        }
        catch (Exception error)
        {
            Log.Info($"the rehearsal was broken off: {error}");
        }
    })
    { IsBackground = true, Name = "rehearsal", Priority = ThreadPriority.BelowNormal }.Start();
}
