/*
 * Turns lines of text into the skins, hair colours, faces, bodies, bats and signs that a person is
 * dressed from. The constructor sends each line to Read, which goes by the first word; a "from"
 * line puts the lines of another list in its place. Order counts: a face needs a skin and a hair
 * colour read before it, and outlines belong to the sign begun last. Face can also read a
 * description later, with the same ReadFace that serves the file.
 */
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Bodies, faces, bats and whatever else a person can be given by its name. Read from a text file.</summary>
internal sealed class Wardrobe : IAsset<Wardrobe>
{
    /// <summary>
    /// Holds named faces and also descriptions that Face has worked out, so each is read once.
    /// </summary>
    private readonly Dictionary<string, Face> _faces = [];
    /// <summary>
    /// Needs at least one entry before Bat is called: the fallback there is worked out even when
    /// the name is found.
    /// </summary>
    private readonly Dictionary<string, BatLook> _bats = [];
    private readonly List<Complexion> _skins = [];
    private readonly List<SKColor> _hair = [];

    /// <summary>
    /// The emblem, letter or digit begun last, which lines without a head go on to fill.
    /// </summary>
    private Sign? _sign;

    private Wardrobe(AssetFile file)
    {
        foreach (var line in ScriptLine.Split(file))
        {
            if (line.Takes("from"))
            {
                var name = line.Rest("the name of a list");
                var list = Bundle.Find<TextAsset>(name, file.Bundle) ?? throw line.Error($"there is no list \"{name}\"");
                // These lines go straight to Read, which does not know "from", so a list cannot
                // draw in a further list.
                ScriptLine.Split(list.Text, name).ForEach(Read);
            }
            else
            {
                Read(line);
            }
        }
    }

    public static IReadOnlyList<string> Extensions { get; } = [".wardrobe"];

    public Dictionary<string, Build> Bodies { get; } = [];

    /// <summary>Faces that have a name.</summary>
    public IReadOnlyCollection<string> FaceNames => _faces.Keys;

    /// <summary>The signs of teams on their caps, from −16 to 16 to the right and up.</summary>
    public Dictionary<string, Sign> Emblems { get; } = [];

    public Dictionary<string, Sign> Digits { get; } = [];

    public Dictionary<string, Sign> Letters { get; } = [];

    public static Wardrobe Read(AssetFile file) => new(file);

    /// <summary>The bat of this name, or the first one.</summary>
    public BatLook Bat(string? piece) => _bats.GetValueOrDefault(piece ?? "", _bats.Values.First());

    /// <summary>A face by its name, or by its description: "skin 3 hair 1 beard full".</summary>
    public Face Face(string piece)
    {
        if (_faces.TryGetValue(piece, out var face))
        {
            return face;
        }

        try
        {
            face = ReadFace(ScriptLine.Split(piece, "a face").First());
        }
        catch (Exception error) when (error is FormatException or InvalidOperationException)
        {
            // Reached when the text cannot be read, or when First finds no line in it. The
            // substitute is stored under the same piece below, so the warning comes once for each
            // piece.
            Log.Warn($"there is no face \"{piece}\"");
            face = _faces.Values.First();
        }

        return _faces[piece] = face;
    }

    private void Read(ScriptLine line)
    {
        if (!line.IsHead)
        {
            (_sign ?? throw line.Error("an emblem or a digit must come first")).Read(line);
            line.End();
            return;
        }

        switch (line.Word("a kind of thing"))
        {
            case "skin":
                var tone = new Tone(line.Paint("the lit skin"), line.Paint("its shade"));
                _skins.Add(new Complexion(tone, line.Paint("the lips")));
                break;
            case "hair":
                _hair.Add(line.Paint("the hair"));
                break;
            case "face":
                // The index is evaluated before the right side, so the name is taken from the line
                // before the features. A name that comes again replaces the earlier face.
                _faces[line.Word("the name of the face")] = ReadFace(line);
                break;
            case "body":
                // Arguments are evaluated from left to right, so their order here is the order of
                // the numbers in the file.
                Bodies[line.Word("the name of the body")] = new Build(
                    line.Number("the height"), line.Number("the limbs"), line.Number("the chest"), line.Number("the belly"),
                    line.Number("the head"));
                break;
            case "bat":
                _bats[line.Word("the name of the bat")] = new BatLook(
                    Tone.Of(line.Paint("the wood")), Tone.Of(line.Paint("the tape")), line.Paint("the ring"));
                break;
            case "emblem":
                // The same object goes into the dictionary and into _sign; it is still empty here
                // and gets its outlines from the lines that follow.
                Emblems[line.Word("the name of the emblem")] = _sign = new Sign();
                break;
            case "letter":
                Letters[line.Word("the letter")] = _sign = new Sign();
                break;
            case "digit":
                Digits[line.Word("the digit")] = _sign = new Sign();
                break;
            default:
                throw line.Error("a line begins with skin, hair, face, body, bat, emblem, digit or from");
        }

        line.End();
    }

    private Face ReadFace(ScriptLine line)
    {
        // Whatever the line leaves out stays at the first skin, the first hair colour and the zero
        // value of each enum. "beard full" thus gives Beard.Full with short hair and no glasses.
        // When a feature is named twice, the later one wins.
        var face = new Face(_skins[0], _hair[0]);
        while (!line.IsOver)
        {
            face = line.Word("a feature") switch
            {
                "skin" => face with { Skin = line.Pick(_skins, "the skin") },
                "hair" => face with { Hair = line.Pick(_hair, "the hair") },
                "cut" => face with { Cut = line.Choice<Haircut>("the cut") },
                "beard" => face with { Beard = line.Choice<Beard>("the beard") },
                "glasses" => face with { Glasses = line.Choice<Glasses>("the glasses") },
                "eyeblack" => face with { HasEyeBlack = true },
                _ => throw line.Error("a face has skin, hair, cut, beard, glasses and eyeblack"),
            };
        }

        return face;
    }
}

/// <summary>The skin in its two tones, and the lips that suit it.</summary>
internal readonly record struct Complexion(Tone Tone, SKColor Lips);

internal sealed record Face(Complexion Skin, SKColor Hair)
{
    public Haircut Cut { get; init; }

    public Beard Beard { get; init; }

    public Glasses Glasses { get; init; }

    public bool HasEyeBlack { get; init; }
}

/// <summary>As far as it shows below a cap.</summary>
internal enum Haircut
{
    /// <summary>
    /// Must stay the zero value, since a face that names no cut gets it; None does the same for
    /// beards and glasses.
    /// </summary>
    Short,
    Shaved,
    Long,
    Curls,
    Tail,
}

internal enum Beard
{
    None,
    Stubble,
    Moustache,
    Goatee,
    Full,
    Long,
}

internal enum Glasses
{
    None,
    Shades,
    Round,
}

internal sealed record BatLook(Tone Wood, Tone Tape, SKColor Ring);
