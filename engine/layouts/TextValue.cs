using System.Globalization;
using System.Reflection;

namespace LateInnings.Engine;

/// <summary>Turns an attribute's text into the value of a setting.</summary>
internal static class TextValue
{
    private static readonly MethodInfo s_findAsset =
        typeof(TextValue).GetMethod(nameof(FindAsset), BindingFlags.Static | BindingFlags.NonPublic)!;

    /// <param name="text">Numbers with blanks between them, names of enumerations and assets, colours as #RRGGBB.</param>
    /// <param name="type">What is wanted.</param>
    /// <param name="home">The bundle in which assets are looked for first.</param>
    /// <param name="value">The value; null for "none".</param>
    /// <returns>Null, or why the text doesn't give such a value.</returns>
    public static string? Read(string text, Type type, Bundle home, out object? value)
    {
        value = null;
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
        {
            value = text is ['@', not '@', ..] ? new TextKey(text[1..])
                : text.StartsWith("@@") ? text[1..]
                : text.Replace("\\n", "\n");
            return null;
        }

        if (text == "none")
        {
            return type.IsValueType ? $"{type.Name} can't be none" : null;
        }

        if (IsAsset(type))
        {
            value = s_findAsset.MakeGenericMethod(type).Invoke(null, [text, home]);
            return value is null ? $"there is no {type.Name.ToLowerInvariant()} \"{text}\"" : null;
        }

        if (type.IsArray || Setting.IsList(type))
        {
            return ReadList(text, type, home, out value);
        }

        value = ReadPlain(text, type);
        return value is null ? $"\"{text}\" is no {type.Name}" : null;
    }

    /// <summary>Numbers with blanks between them; none for an empty text.</summary>
    public static bool TryNumbers(string text, out float[] numbers)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
        {
            if (!float.TryParse(words[i], CultureInfo.InvariantCulture, out numbers[i]))
            {
                return false;
            }
        }

        return true;
    }

    public static bool IsAsset(Type type) =>
        Array.Exists(type.GetInterfaces(), static one => one.IsGenericType && one.GetGenericTypeDefinition() == typeof(IAsset<>));

    private static T? FindAsset<T>(string name, Bundle home)
        where T : class, IAsset<T> => Bundle.Find<T>(name, home);

    /// <summary>Texts are parted by "|", everything else by commas.</summary>
    private static string? ReadList(string text, Type type, Bundle home, out object? value)
    {
        var itemType = type.IsArray ? type.GetElementType()! : type.GetGenericArguments()[0];
        var parts = text.Length == 0 ? [] : text.Split(itemType == typeof(string) ? '|' : ',', StringSplitOptions.TrimEntries);
        var items = Array.CreateInstance(itemType, parts.Length);
        value = type.IsArray ? items : null;
        for (var i = 0; i < parts.Length; i++)
        {
            if (Read(parts[i], itemType, home, out var item) is { } problem)
            {
                return problem;
            }

            if (item is TextKey)
            {
                return $"a list can't hold a text's key, as \"{parts[i]}\" is";
            }

            items.SetValue(item, i);
        }

        value ??= Activator.CreateInstance(type, items);
        return null;
    }

    private static object? ReadPlain(string text, Type type)
    {
        if (type.IsEnum)
        {
            return Enum.TryParse(type, text, ignoreCase: true, out var member) ? member : null;
        }

        // Vectors and edges: the constructor that takes as many numbers.
        if (type is { IsValueType: true, IsPrimitive: false } && TryNumbers(text, out var numbers)
            && type.GetConstructor(Array.ConvertAll(numbers, static _ => typeof(float))) is { } constructor && numbers.Length > 0)
        {
            return constructor.Invoke(Array.ConvertAll(numbers, static number => (object)number));
        }

        try
        {
            if (typeof(IConvertible).IsAssignableFrom(type))
            {
                return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
            }

            if (type.GetMethod("TryParse", [typeof(string), type.MakeByRefType()]) is { IsStatic: true } attempt)
            {
                var arguments = new object?[] { text, null };
                return (bool)attempt.Invoke(null, arguments)! ? arguments[1] : null;
            }

            return Array.Find(type.GetMethods(), IsParser) is { } parser
                ? parser.Invoke(null, [text, .. parser.GetParameters().Skip(1).Select(static _ => Type.Missing)])
                : null;
        }
        catch (Exception error) when (error is FormatException or OverflowException or TargetInvocationException)
        {
            return null;
        }
    }

    private static bool IsParser(MethodInfo method) =>
        method is { Name: "Parse", IsStatic: true } && method.GetParameters() is [var text, .. var rest]
        && text.ParameterType == typeof(string) && rest.All(static parameter => parameter.IsOptional);
}

/// <summary>Stands for a text in the player's language, which is looked up when the object is made.</summary>
internal sealed record TextKey(string Key)
{
    public bool IsMissing => Layout.FindText(Key) is null;

    /// <summary>A missing text is easy to spot.</summary>
    public string Text => Layout.FindText(Key) ?? $"?{Key}?";
}
