using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>A kind of person: what he wears, his slots, skins and motions.</summary>
public sealed partial class PersonData : FigureData
{
    private static readonly FigurePiece[] s_naked =
        [.. Enum.GetValues<PersonSlot>().Select(static _ => new FigurePiece(null, Color.White))];

    private readonly Wardrobe _wardrobe;
    private readonly Dictionary<string, int> _slots =
        Enum.GetValues<PersonSlot>().ToDictionary(static slot => slot.ToString().ToLowerInvariant(), static slot => (int)slot);

    private readonly Dictionary<string, Func<Skeleton, Vector3>> _bones = new()
    {
        ["hips"] = static bones => bones.Hips.Origin,
        ["chest"] = static bones => bones.Chest.Origin,
        ["head"] = static bones => bones.Head.Origin,
        ["left-hand"] = static bones => bones.LeftArm.Hand.At(0, 0.04f, 0),
        ["right-hand"] = static bones => bones.RightArm.Hand.At(0, 0.04f, 0),
        ["left-foot"] = static bones => bones.LeftLeg.Foot.Origin,
        ["right-foot"] = static bones => bones.RightLeg.Foot.Origin,
        ["glove"] = static bones => bones.Glove.At(0, 0.03f, 0.02f),
        ["bat"] = static bones => bones.Bat.At(0, 0.47f, 0),
    };

    private readonly Dictionary<string, FigureSkin> _skins = [];
    private readonly Dictionary<string, FigureMotion> _motions = [];
    private Build _build;
    private Gear _gear;

    public override bool HasBone(string name) => _bones.ContainsKey(name);

    internal override FigureArtist NewArtist() => new PersonArtist(this);

    internal override Vector2? PlaceOf(string bone, FigureState state, in FigureView view)
    {
        if (Find(_bones, bone, "bone") is not { } find)
        {
            return null;
        }

        var place = find(new Skeleton(new PersonPose(state.Pose), _build));
        return new View(
            Vector2.Zero, Height * _build.Height, state.Turn, view.Pitch, view.Mirrored).Place(place) * new Vector2(1, -1);
    }

    /// <summary>People blink and look around.</summary>
    internal override void Enliven(Span<float> pose, float age, int character)
    {
        const float Beat = 2.3f;
        var (beat, time) = ((int)(age / Beat), age % Beat);
        var eyes = pose.Slice(Channels["eyes"].Start, 3);
        eyes[0] = time > Beat - 0.12f && Chance(beat, character, 0) < 0.7f ? 0 : eyes[0];
        if (Chance(beat, character, 1) < 0.3f)
        {
            eyes[1] += (2 * Chance(beat, character, 2)) - 1;
            eyes[2] += Chance(beat, character, 3) - 0.3f;
        }
    }

    internal override bool Stirs(FigureState state) => Traces.Move(state);

    /// <summary>From 0 to 1, always the same for the same beat of the same person.</summary>
    private static float Chance(int beat, int character, int question)
    {
        var mixed = (uint)((beat * 73856093) ^ (character * 19349663) ^ (question * 83492791));
        mixed = (mixed ^ (mixed >> 15)) * 0x2C1B3C6D;
        return (mixed >> 8) / (float)0x1000000;
    }

    /// <summary>Puts together what a person looks like now.</summary>
    internal Look Dress(FigureState state)
    {
        var face = _wardrobe.Face(Piece(PersonSlot.Face) ?? "");
        var tint = state.Shows((int)PersonSlot.Face).Color;
        var cap = Paint(PersonSlot.Cap);
        var (number, piping) = (Trim(PersonSlot.Number), Trim(PersonSlot.Piping));
        return new Look
        {
            Build = _build,
            Gear = _gear,
            Face = face,
            Skin = new Tone(Tint(face.Skin.Tone.Lit), Tint(face.Skin.Tone.Shade)),
            Lips = Tint(face.Skin.Lips),
            Cap = Tone.Of(cap),
            Jersey = Cloth(PersonSlot.Jersey),
            Sleeves = Cloth(PersonSlot.Sleeves),
            Undershirt = Cloth(PersonSlot.Undershirt),
            Trousers = Cloth(PersonSlot.Trousers),
            Socks = Tone.Of(Trim(PersonSlot.Socks)),
            Shoes = Cloth(PersonSlot.Shoes),
            Glove = Cloth(PersonSlot.Glove),
            Bat = _wardrobe.Bat(Piece(PersonSlot.Bat)),
            Piping = piping,
            Number = [.. (Piece(PersonSlot.Number) ?? "").Select(digit => _wardrobe.Digits.GetValueOrDefault($"{digit}"))
                .OfType<Sign>()],

            // A number in the colour of the trim is white inside a border of that colour.
            NumberColor = number == piping ? SKColors.White : number,
            NumberBorder = piping,
            Emblem = _wardrobe.Emblems.GetValueOrDefault(Piece(PersonSlot.Emblem) ?? ""),
            EmblemColor = Paint(PersonSlot.Emblem),
            LongSleeves = Piece(PersonSlot.Undershirt) != "short",
            LongTrousers = Piece(PersonSlot.Trousers) == "long",
        };

        string? Piece(PersonSlot slot) => state.Shows((int)slot).Name;

        SKColor Paint(PersonSlot slot) => (SKColor)state.Shows((int)slot).Color;

        Tone Cloth(PersonSlot slot) => Tone.Of(Paint(slot));

        // What nobody gave a colour takes that of the cap.
        SKColor Trim(PersonSlot slot) => Paint(slot) is var color && color == SKColors.White ? cap : color;

        SKColor Tint(SKColor color) => new((byte)(color.Red * tint.R), (byte)(color.Green * tint.G), (byte)(color.Blue * tint.B));
    }
}
