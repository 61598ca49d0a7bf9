/*
 * Turns the lines of a person script into build, gear, motions, slots and skins, all within the
 * constructor. Read passes over the first line and takes the others from top to bottom: a head
 * line goes to ReadHead, which chooses by its first word, and any other line changes one piece of
 * the skin that was begun last. Order matters, since later lines overwrite earlier ones, a skin
 * starts from the pieces as they stand at that moment, and a name can only point to a motion that
 * is already known.
 */
namespace LateInnings.Engine.Figures;

/// <summary>Reads what a kind of person is made of: body, gear, motions, slots, skins and other names for its motions.</summary>
internal sealed class PersonFile
{
    /// <summary>
    /// The index times 45 is the turn in degrees: S is 0, E 90, N 180 and W 270. ReadName relies on
    /// this order.
    /// </summary>
    private static readonly string[] s_compass = ["S", "SE", "E", "NE", "N", "NW", "W", "SW"];

    private readonly Bundle _bundle;
    private FigurePiece[]? _skin;

    public PersonFile(AssetFile file)
    {
        _bundle = file.Bundle;
        Wardrobe = Bundle.Find<Wardrobe>("people", _bundle) ?? throw new FormatException($"{file} finds no wardrobe for people");
        // The first body serves until a "like" or "body" line brings another; First throws if the
        // wardrobe has none. Wardrobe and bundle must be set before Read, which looks names up in
        // them.
        Build = Wardrobe.Bodies.Values.First();
        Read(ScriptLine.Split(file));
    }

    public Wardrobe Wardrobe { get; }

    /// <summary>How he stands without any motion: the pose that his motions start from.</summary>
    public float[] SetUpPose { get; private set; } = new float[PersonChannels.Count];

    public Build Build { get; private set; }

    public Gear Gear { get; private set; }

    public float Blend { get; private set; }

    public Dictionary<string, FigureMotion> Motions { get; } = [];

    /// <summary>
    /// Each number is an index into Pieces and into the pieces of a skin. Those arrays hold one
    /// entry for each PersonSlot, so the enum's values must run from 0 without gaps.
    /// </summary>
    public Dictionary<string, int> Slots { get; } = 
        Enum.GetValues<PersonSlot>().ToDictionary(static slot => slot.ToString().ToLowerInvariant(), static slot => (int)slot);

    public Dictionary<string, FigureSkin> Skins { get; } = [];

    /// <summary>What each slot shows when a skin says nothing.</summary>
    public FigurePiece[] Pieces { get; } = [.. Enum.GetValues<PersonSlot>().Select(static _ => new FigurePiece(null, Color.White))];

    /// <summary>
    /// Build, gear and blend are replaced outright, so "like" undoes a "body", "wears" or "blend"
    /// line above it. Motions, slots and skins are merged, and the other person's entry wins where
    /// both have the name.
    /// </summary>
    private void Copy(PersonData other)
    {
        (Build, Gear, Blend) = (other.Build, other.Gear, other.Blend);
        other.Pieces.CopyTo(Pieces, 0);
        // Both persons now hold the same array. ReadMotions puts another array in its place and
        // doesn't write into this one.
        SetUpPose = other.SetUpPose;
        foreach (var (name, motion) in other.Motions)
        {
            Motions[name] = motion;
        }

        foreach (var (name, slot) in other.Slots)
        {
            Slots[name] = slot;
        }

        foreach (var (name, skin) in other.Skins)
        {
            Skins[name] = skin;
        }
    }

    private void Read(List<ScriptLine> lines)
    {
        foreach (var line in lines.Skip(1))
        {
            if (!line.IsHead)
            {
                ReadPiece(line, _skin ?? throw line.Error("a skin must come first"));
            }
            else
            {
                ReadHead(line);
            }

            line.End();
        }
    }

    private void ReadHead(ScriptLine line)
    {
        var word = line.Word("a word");
        switch (word)
        {
            case "like":
                // Peek leaves the name on the line, so Word must still take it afterwards.
                Copy(Bundle.Find<FigureData>(line.Peek(), _bundle) as PersonData ?? throw line.Error($"there is no person \"{line.Peek()}\""));
                line.Word("the name of a person");
                break;
            case "body":
                Build = Wardrobe.Bodies.GetValueOrDefault(line.Peek()) ?? throw line.Error($"there is no body \"{line.Peek()}\"");
                line.Word("the name of the body");
                break;
            case "wears":
                // Starts from nothing: the line replaces gear that "like" brought along, and
                // "wears" alone takes it all off.
                Gear = default;
                while (!line.IsOver)
                {
                    Gear |= line.Choice<Gear>("what he wears");
                }

                break;
            case "blend":
                Blend = line.Number("the time of the blend");
                break;
            case "motions":
                while (!line.IsOver)
                {
                    ReadMotions(line);
                }

                break;
            case "slot":
                ReadPiece(line, Pieces);
                break;
            case "names":
                var slot = (int)line.Choice<PersonSlot>("the slot");
                while (!line.IsOver)
                {
                    Slots[line.Word("a name")] = slot;
                }

                break;
            case "skin":
                // A copy, so that the lines below change this skin and not Pieces. A "slot" line
                // further down no longer reaches it.
                _skin = [.. Pieces];
                var skin = new FigureSkin(line.Rest("the name of the skin"), _skin);
                Skins[skin.Name] = skin;
                break;
            case "name":
                ReadName(line);
                break;
            default:
                throw line.Error($"\"{word}\" says nothing about a person");
        }
    }

    /// <summary>"cap #1F3F8F" or "face plain": a slot with its colour, its piece or both.</summary>
    private static void ReadPiece(ScriptLine line, FigurePiece[] pieces)
    {
        // The changed piece goes back into the array through the reference, and what the line
        // leaves out stays: "cap #1F3F8F" keeps the cap's piece. The colour must come first,
        // because the piece takes the rest of the line.
        ref var piece = ref pieces[(int)line.Choice<PersonSlot>("the slot")];
        if (line.HasColor)
        {
            piece = piece with { Color = line.Color("the colour") };
        }

        if (!line.IsOver)
        {
            piece = piece with { Name = line.Rest("the piece") };
        }
    }

    private void ReadMotions(ScriptLine line)
    {
        var name = line.Word("the name of a motion file");
        var file = Bundle.Find<MotionFile>(name, _bundle) ?? throw line.Error($"there is no motion file \"{name}\"");
        // With several motion files the last one decides the pose, while their motions add up and
        // replace those of the same name.
        SetUpPose = PersonChannels.Carry(file.Base);
        foreach (var motion in file.Motions)
        {
            Motions[motion.Name] = motion;
        }
    }

    /// <summary>
    /// "0100_RUN_* run": another name for a motion. A star stands for the eight directions, to which the person then turns;
    /// "to E" names one.
    /// </summary>
    private void ReadName(ScriptLine line)
    {
        var name = line.Word("the other name");
        var way = line.Takes("to") ? Array.IndexOf(s_compass, line.Word("the direction")) : -1;
        var motion = line.Rest("the name of a motion");
        // Names given by earlier "name" lines are found too, since they are stored among the
        // motions.
        var found = Motions.GetValueOrDefault(motion) ?? throw line.Error($"there is no motion \"{motion}\"");
        if (!name.Contains('*'))
        {
            Motions[name] = found.As(name, way < 0 ? null : way * 45);
            return;
        }

        for (var i = 0; i < s_compass.Length; i++)
        {
            // "0100_RUN_* run" stores eight motions, from 0100_RUN_S at 0 degrees over 0100_RUN_E
            // at 90 to 0100_RUN_SW at 315.
            var full = name.Replace("*", s_compass[i]);
            Motions[full] = found.As(full, i * 45);
        }
    }
}
