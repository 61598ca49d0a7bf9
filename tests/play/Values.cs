/*
 * Turns the words of a road into texts and compares them. Read resolves quoted texts, sums, notes
 * and paths, and calls itself for both halves of a sum. A path goes to Follow, which walks from a
 * class through its members by reflection with Member, and Show makes a text of what is found.
 * Holds compares two finished texts, parsing them as numbers for < and > alone.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;

namespace LateInnings.Play;

/// <summary>
/// What roads compare: numbers, texts, notes, and what the game holds, by the way to it from one of its classes.
/// </summary>
internal static class Values
{
    private const BindingFlags Any = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static |
        BindingFlags.Instance | BindingFlags.FlattenHierarchy;

    public static string Read(string word, Dictionary<string, string> notes)
    {
        if (word[0] == '"')
        {
            return word.Trim('"');
        }

        // Splitting at the last sign makes sums run from the left: 10-3-2 becomes 10-3, which is
        // 7, and then -2, which leaves 5. A sign in first place doesn't split, so -5 stays a
        // number.
        if (word.LastIndexOfAny(['+', '-']) is > 0 and var sign)
        {
            return Show(Road.Number(Read(word[..sign], notes)) + Road.Number(word[sign] + Read(word[(sign + 1)..], notes)));
        }

        if (notes.TryGetValue(word, out var noted))
        {
            return noted;
        }

        // Brackets become steps of the path, so A.list[2].x is followed as A, list, 2, x. A number
        // such as 3.5 begins with no letter and stays as it is.
        return char.IsLetter(word[0]) && word.Contains('.')
            ? Show(Follow(word.Replace('[', '.').Replace("]", "").Split('.'))) : word;
    }

    public static bool Holds(string left, string sign, string right) => sign switch
    {
        "=" => left.Equals(right, StringComparison.OrdinalIgnoreCase),
        "!=" => !Holds(left, "=", right),
        "<" => Road.Number(left) < Road.Number(right),
        ">" => Road.Number(left) > Road.Number(right),
        _ => throw new RoadFailure($"{sign} compares nothing"),
    };

    private static string Show(object? value) => Convert.ToString(value ?? "null", CultureInfo.InvariantCulture)!;

    // A class on screen stands for the one that is shown.
    private static object? Follow(string[] way)
    {
        var type = Array.Find([.. typeof(MainManager).Assembly.GetTypes(), typeof(Clipboard)], type => type.Name == way[0])
            ?? throw new RoadFailure($"there is no class {way[0]}");
        // With no such component in the world the owner is null, and static members can still be
        // read.
        var value = Member(type, World.Current.FindAll<Component>().Find(type.IsInstanceOfType), way[1]);
        foreach (var name in way[2..])
        {
            value = value is null ? null : Member(value.GetType(), value, name);
        }

        return value;
    }

    private static object? Member(Type type, object? owner, string name)
    {
        if (int.TryParse(name, out var index))
        {
            return owner is IDictionary map ? map[index] : (owner as IEnumerable)?.Cast<object>().ElementAtOrDefault(index);
        }

        // "Name(word)" calls the overload that takes one string. "Name()" leaves an empty word,
        // fails this pattern and is handled below as a method without parameters.
        if (name.TrimEnd(')').Split('(') is [var called, { Length: > 0 } word])
        {
            return type.GetMethod(called, Any, [typeof(string)])?.Invoke(owner, [word]);
        }

        // An instance member without an owner gives null, but an unknown name throws, so a
        // misspelt path doesn't pass for an empty value.
        return type.GetMember(name.TrimEnd('(', ')'), Any)
            .FirstOrDefault(static one => one is not MethodInfo method || method.GetParameters() is []) switch
        {
            FieldInfo field => field.IsStatic || owner is not null ? field.GetValue(owner) : null,
            PropertyInfo { GetMethod: { } get } => get.IsStatic || owner is not null ? get.Invoke(owner, null) : null,
            MethodInfo method => method.IsStatic || owner is not null ? method.Invoke(owner, null) : null,
            _ => throw new RoadFailure($"{type.Name} has no {name}"),
        };
    }
}
