/*
 * Takes down what the game's static fields hold before other code of its module runs, and puts it
 * back on demand. Remember goes from each static field into the objects behind it and leaves an
 * action in s_undo for each field or array that can change. Reset runs these in the same order,
 * and as they keep the first values, it can be called again and again.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace LateInnings.Testing;

/// <summary>
/// Everything that the game keeps in static fields, as it is when the program begins. The fields are found by reflection, so
/// a new one can't be missed.
/// </summary>
internal static class Statics
{
    /// <summary>
    /// DeclaredOnly, because a type doesn't hand out the private fields of its base types;
    /// RememberContents climbs to each base itself.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Assembly s_game = typeof(MainManager).Assembly;
    private static readonly List<Action> s_undo = [];

    /// <summary>Makes the game forget all that it has noted since the program began.</summary>
    public static void Reset()
    {
        foreach (var undo in s_undo)
        {
            undo();
        }

        Network.Servers = [];
    }

#pragma warning disable CA2255 // Only programs and tests compile this file, and it has to come before all that they do.
    [ModuleInitializer]
    internal static void Remember()
#pragma warning restore CA2255
    {
        // Compared by reference, so that cycles come to an end and two equal objects are both
        // walked.
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        foreach (var field in HoldersOfState().SelectMany(static type => type.GetFields(Own | BindingFlags.Static)))
        {
            if (!field.IsLiteral)
            {
                Remember(field, null, seen);
            }
        }
    }

    // What the compiler keeps for itself never changes.
    private static IEnumerable<Type> HoldersOfState() =>
        s_game.GetTypes().Where(static type => !type.ContainsGenericParameters && !type.FullName!.Contains('<'));

    private static void Remember(FieldInfo field, object? owner, HashSet<object> seen)
    {
        // Reading a static field runs its type's initializer first, so the starting value is there
        // even if nobody has used the type yet.
        var value = field.GetValue(owner);
        // A readonly field keeps its object, so only that object's contents are followed.
        if (!field.IsInitOnly)
        {
            s_undo.Add(() => field.SetValue(owner, value));
        }

        if (value is not null && HoldsState(value.GetType()) && seen.Add(value))
        {
            RememberContents(value, seen);
        }
    }

    private static void RememberContents(object value, HashSet<object> seen)
    {
        if (value is Array array)
        {
            var copy = (Array)array.Clone();
            s_undo.Add(() => Array.Copy(copy, array, copy.Length));
            foreach (var item in array.GetType().GetElementType()!.IsValueType ? [] : array.Cast<object?>())
            {
                if (item is not null && HoldsState(item.GetType()) && seen.Add(item))
                {
                    RememberContents(item, seen);
                }
            }
            return;
        }

        for (var type = value.GetType(); type is not null; type = type.BaseType)
        {
            foreach (var field in type.GetFields(Own | BindingFlags.Instance))
            {
                Remember(field, value, seen);
            }
        }
    }

    /// <summary>
    /// For a List this takes in its inner array and its count, so that items added later are gone
    /// after Reset. Strings, delegates and structs are put back as they were, without a look
    /// inside.
    /// </summary>
    private static bool HoldsState(Type type) => !type.IsValueType && !type.IsAssignableTo(typeof(Delegate)) &&
        (type.IsArray || type.Assembly == s_game || type.Namespace == "System.Collections.Generic" ||
            type == typeof(RandomSource) || type.Name.StartsWith(nameof(Signal), StringComparison.Ordinal));
}
