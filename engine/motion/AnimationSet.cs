using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace LateInnings.Engine;

/// <summary>One value of one object that changes over an animation.</summary>
/// <param name="Target">Path of the object below the player's; empty for the player's own.</param>
/// <param name="Property">See <see cref="AnimatedProperty"/>.</param>
/// <param name="Curve">Its values over the seconds of the animation.</param>
public sealed record AnimationTrack(string Target, string Property, Curve Curve);

/// <summary>A method that an animation calls on the way.</summary>
public sealed record AnimationCall(float Time, string Method, string Text);

/// <summary>A state of an <see cref="AnimationPlayer"/>: tracks, calls, and what comes after.</summary>
public sealed class AnimationClip
{
    public required string Name { get; init; }

    public required float Length { get; init; }

    public bool IsLoop { get; init; }

    /// <summary>The animation that follows by itself; empty to stay at the end of this one.</summary>
    public string Next { get; init; } = "";

    public IReadOnlyList<AnimationTrack> Tracks { get; init; } = [];

    public IReadOnlyList<AnimationCall> Calls { get; init; } = [];
}

/// <summary>
/// Animations by name and the triggers that start them, written as XML:
/// <code>
/// &lt;animations start="idle"&gt;
///   &lt;animation name="open" length="0.22" next="idle"&gt;
///     &lt;track target="Panel" property="scale" keys="0:0.86 0.22:1:back-out"/&gt;
///     &lt;call at="0.1" method="PlaySound" text="open"/&gt;
///   &lt;/animation&gt;
///   &lt;trigger name="Open" plays="open"/&gt;
/// &lt;/animations&gt;
/// </code>
/// </summary>
public sealed class AnimationSet : IAsset<AnimationSet>
{
    private readonly Dictionary<string, AnimationClip> _clips = [];
    private readonly Dictionary<string, string> _triggers = [];

    public static IReadOnlyList<string> Extensions { get; } = [".anim"];

    /// <summary>What plays from the start; empty for nothing.</summary>
    public string Start { get; private init; } = "";

    public static AnimationSet Read(AssetFile file) => Parse(XElement.Parse(file.Text, LoadOptions.SetLineInfo));

    public static AnimationSet Parse(XElement element)
    {
        var set = new AnimationSet { Start = (string?)element.Attribute("start") ?? "" };
        foreach (var child in element.Elements())
        {
            switch (child.Name.LocalName)
            {
                case "animation":
                    var clip = ParseClip(child);
                    if (!set._clips.TryAdd(clip.Name, clip))
                    {
                        throw Wrong(child, $"there is an animation \"{clip.Name}\" already");
                    }

                    break;
                case "trigger":
                    set._triggers[Text(child, "name")] = Text(child, "plays");
                    break;
                default:
                    throw Wrong(child, $"<{child.Name}> has no place among animations");
            }
        }

        foreach (var name in set._triggers.Values.Append(set.Start).Concat(set._clips.Values.Select(static clip => clip.Next)))
        {
            if (name.Length > 0 && !set._clips.ContainsKey(name))
            {
                throw Wrong(element, $"there is no animation \"{name}\"");
            }
        }

        return set;
    }

    public AnimationClip? Find(string name) => _clips.GetValueOrDefault(name);

    /// <summary>The animation that a trigger starts, null when nobody listens to it.</summary>
    public AnimationClip? ForTrigger(string trigger) => _triggers.TryGetValue(trigger, out var name) ? _clips[name] : null;

    private static AnimationClip ParseClip(XElement element)
    {
        var tracks = element.Elements("track").Select(ParseTrack).ToList();
        var calls = element.Elements("call")
            .Select(static call => new AnimationCall(
                Number(call, "at", 0), Text(call, "method"), (string?)call.Attribute("text") ?? ""))
            .OrderBy(static call => call.Time).ToList();
        var longest = tracks.Select(static track => track.Curve.Length).Concat(calls.Select(static call => call.Time))
            .DefaultIfEmpty().Max();
        return new AnimationClip
        {
            Name = Text(element, "name"),
            Length = Number(element, "length", longest),
            IsLoop = (string?)element.Attribute("loop") switch
            {
                null or "false" => false,
                "true" => true,
                var other => throw Wrong(element, $"loop=\"{other}\" should be true or false"),
            },
            Next = (string?)element.Attribute("next") ?? "",
            Tracks = tracks,
            Calls = calls,
        };
    }

    private static AnimationTrack ParseTrack(XElement element)
    {
        try
        {
            return new AnimationTrack(
                (string?)element.Attribute("target") ?? "", Text(element, "property"), Curve.Parse(Text(element, "keys")));
        }
        catch (FormatException error)
        {
            throw Wrong(element, error.Message);
        }
    }

    private static string Text(XElement element, string name) =>
        (string?)element.Attribute(name) ?? throw Wrong(element, $"<{element.Name}> needs {name}=\"…\"");

    private static float Number(XElement element, string name, float otherwise)
    {
        var text = (string?)element.Attribute(name);
        return text is null ? otherwise
            : float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number
            : throw Wrong(element, $"{name}=\"{text}\" is no number");
    }

    private static XmlException Wrong(IXmlLineInfo place, string message) =>
        new(message, null, place.LineNumber, place.LinePosition);
}
