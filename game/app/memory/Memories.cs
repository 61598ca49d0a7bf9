/*
 * Puts a layer over Preferences that builds the stored name of each single value in Name.
 * SetPrefix has to run before the reads and writes that belong under a prefix, since values stored
 * earlier keep their old names. The Set and Get methods hand over typed values, while Encode and
 * Decode turn numbers into text and back. A value should be read by the family that wrote it.
 */
using System.Globalization;

namespace LateInnings.App;

/// <summary>
/// Preferences under keys that begin with a prefix, unless told otherwise. What goes through Encode and Decode is kept as
/// text.
/// </summary>
public static class Memories
{
    private static string prefix = "";

    public static void SetPrefix(string value) => prefix = value;

    public static bool HasKey(string key, bool prefixed = true) => Preferences.Has(Name(key, prefixed));

    /// <summary>
    /// Both families share the same names, so this is also true for a value that SetInt stored.
    /// </summary>
    public static bool HasEncodeKey(string key, bool prefixed = true) => HasKey(key, prefixed);

    /// <summary>Deletes a value; true when there was one.</summary>
    public static bool DeleteKey(string key, bool prefixed = true)
    {
        // Must be asked before the deletion, after which the answer would be lost.
        var existed = HasKey(key, prefixed);
        Preferences.Delete(Name(key, prefixed));
        return existed;
    }

    public static bool DeleteEncodeKey(string key, bool prefixed = true) => DeleteKey(key, prefixed);

    /// <summary>
    /// Goes past Name, so it is not limited to the current prefix. PlayerOptions keeps its choices
    /// in the same Preferences.
    /// </summary>
    public static void DeleteAll() => Preferences.DeleteAll();

    public static void Save() => Preferences.Save();

    public static void SetInt(string key, int value, bool prefixed = true) => Preferences.Set(Name(key, prefixed), value);

    public static void SetFloat(string key, float value, bool prefixed = true) => Preferences.Set(Name(key, prefixed), value);

    public static void SetString(string key, string value, bool prefixed = true) => Preferences.Set(Name(key, prefixed), value);

    public static void SetBool(string key, bool value, bool prefixed = true) => SetInt(key, value ? 1 : 0, prefixed);

    public static int GetInt(string key, int defaultValue = 0, bool prefixed = true) =>
        Preferences.GetInt(Name(key, prefixed), defaultValue);

    public static float GetFloat(string key, float defaultValue = 0, bool prefixed = true) =>
        Preferences.GetFloat(Name(key, prefixed), defaultValue);

    public static string GetString(string key, string defaultValue = "", bool prefixed = true) =>
        Preferences.GetText(Name(key, prefixed), defaultValue);

    /// <summary>
    /// The default travels as 1 or 0 too, and any stored number but 0 reads as true.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue = false, bool prefixed = true) =>
        GetInt(key, defaultValue ? 1 : 0, prefixed) != 0;

    public static void EncodeInt(string key, int value, bool prefixed = true) => Encode(key, value, prefixed);

    public static void EncodeFloat(string key, float value, bool prefixed = true) => Encode(key, value, prefixed);

    /// <summary>
    /// Text needs no conversion, so this skips Encode and stores the same as SetString.
    /// </summary>
    public static void EncodeString(string key, string value, bool prefixed = true) => SetString(key, value, prefixed);

    public static void EncodeBool(string key, bool value, bool prefixed = true) => EncodeInt(key, value ? 1 : 0, prefixed);

    public static int DecodeInt(string key, int defaultValue = 0, bool prefixed = true) => Decode(key, defaultValue, prefixed);

    public static float DecodeFloat(string key, float defaultValue = 0, bool prefixed = true) =>
        Decode(key, defaultValue, prefixed);

    /// <summary>
    /// An empty stored text counts as missing and gives the default, unlike in GetString.
    /// </summary>
    public static string DecodeString(string key, string defaultValue = "", bool prefixed = true) =>
        GetString(key, "", prefixed) is { Length: > 0 } text ? text : defaultValue;

    /// <summary>
    /// A stored "true" is no number, so DecodeInt gives 0 and this gives false, even with a default
    /// of true.
    /// </summary>
    public static bool DecodeBool(string key, bool defaultValue = false, bool prefixed = true) =>
        DecodeInt(key, defaultValue ? 1 : 0, prefixed) != 0;

    private static string Name(string key, bool prefixed) => prefixed ? prefix + key : key;

    /// <summary>
    /// The fixed culture writes 1.5 as "1.5" on every machine, which is the form that Decode reads.
    /// </summary>
    private static void Encode(string key, IFormattable value, bool prefixed) =>
        SetString(key, value.ToString(null, CultureInfo.InvariantCulture), prefixed);

    /// <summary>A text that is no number counts as 0.</summary>
    private static T Decode<T>(string key, T defaultValue, bool prefixed)
        where T : struct, IParsable<T>
    {
        // Asking with an empty default makes a missing key and an empty text look alike.
        var text = GetString(key, "", prefixed);
        if (text == "")
            return defaultValue;
        if (T.TryParse(text, CultureInfo.InvariantCulture, out var value))
            return value;
        Log.Warn($"the value of {Name(key, prefixed)} is no number: \"{text}\"");
        // The caller's default covers only missing values: DecodeInt with a default of 5 gives 5
        // without a stored text, but 0 for "abc" or "1.5".
        return default;
    }
}
