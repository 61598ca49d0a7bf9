/*
 * Resolves a name through two caches: names already found, then one table per loaded assembly,
 * which reflection fills when a search first reaches it.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace LateInnings.Engine;

/// <summary>Finds classes of components by their simple names, in the engine and in whatever is built on it.</summary>
internal static class ComponentTypes
{
    private static readonly ConcurrentDictionary<Assembly, Dictionary<string, Type>> s_known = new();
    private static readonly ConcurrentDictionary<string, Type> s_found = new();

    public static Type? Find(string name) => s_found.TryGetValue(name, out var type) ? type : Search(name);

    private static Type? Search(string name)
    {
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
        {
            if (s_known.GetOrAdd(assembly, List).TryGetValue(name, out var type))
            {
                return s_found[name] = type;
            }
        }

        // A miss isn't remembered, so a later call searches again and can find a class in an
        // assembly loaded since.
        return null;
    }

    private static Dictionary<string, Type> List(Assembly assembly)
    {
        var engine = typeof(Component).Assembly;
        var types = new Dictionary<string, Type>();
        // Other assemblies get an empty table without a walk through their types; only a direct
        // reference counts.
        if (assembly == engine || Array.Exists(assembly.GetReferencedAssemblies(), name => name.Name == engine.GetName().Name))
        {
            foreach (var type in assembly.GetTypes())
            {
                if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract)
                {
                    // Of two classes with the same simple name the first one listed stays, where
                    // Add would throw.
                    types.TryAdd(type.Name, type);
                }
            }
        }

        return types;
    }
}
