/*
 * Turns what a script says about a kind of person, together with the state of one figure, into
 * what is needed to draw and animate him. Dress combines the worn pieces, the wardrobe and the
 * daylight into a Look, which PersonArtist keeps until the state's DressVersion changes. PlaceOf
 * poses a skeleton to find a named bone in the picture. Enliven and Glance instead change the
 * given pose in place, on top of what it already holds.
 */
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>A kind of person: what he wears, his slots, skins and motions.</summary>
public sealed partial class PersonData : FigureData
{
    /// <summary>
    /// One nameless white piece for each slot, read by the slot's number. AddSkin starts from a
    /// copy of it when there is no skin yet, so this shared array stays unchanged.
    /// </summary>
    private static readonly FigurePiece[] s_naked =
        [.. Enum.GetValues<PersonSlot>().Select(static _ => new FigurePiece(null, Color.White))];

    private static readonly SKColor s_gloveLeather = Tone.Rgb(0xF1EBDD);

    private readonly Wardrobe _wardrobe;
    private readonly Dictionary<string, int> _slots =
        Enum.GetValues<PersonSlot>().ToDictionary(static slot => slot.ToString().ToLowerInvariant(), static slot => (int)slot);

    /// <summary>
    /// Functions rather than points, because a place depends on the pose. The offsets run along the
    /// bone's own axes and are scaled with the body, like the skeleton.
    /// </summary>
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
    /// <summary>
    /// Body combines this with the head size on first use and keeps the result, so both must be
    /// settled before anyone is drawn or a bone is looked up.
    /// </summary>
    private Build _build;
    private Gear _gear;
    private float _headSize = 1;
    private float _detail = 1;

    /// <summary>The build, with the head as large as this kind of person has it.</summary>
    private Build Body => field ??= _build with { Head = _build.Head * _headSize };

    public override bool HasBone(string name) => _bones.ContainsKey(name);

    internal override int Choices => PersonChannels.Choices;

    internal override FigureArtist NewArtist() => new PersonArtist(this);

    internal override Vector2? PlaceOf(string bone, FigureState state, in FigureView view)
    {
        if (Find(_bones, bone, "bone") is not { } find)
        {
            return null;
        }

        var place = find(new Skeleton(new PersonPose(state.Pose), Body));
        // The size is the same product of Height and build that PersonArtist draws with, apart
        // from pixels per unit, so places agree with the picture. The zero origin makes the result
        // an offset from the person, with Y turned round.
        return new View(
            Vector2.Zero, Height * Body.Height, state.Turn, view.Pitch, view.Mirrored).Place(place) * new Vector2(1, -1);
    }

    /// <summary>People blink and look around.</summary>
    internal override void Enliven(Span<float> pose, float age, int character)
    {
        const float Beat = 2.3f;
        // An age of 5 gives beat 2 and a time of 0.4 within it. Chances hang on the beat alone, so
        // a decision holds until the next one.
        var (beat, time) = ((int)(age / Beat), age % Beat);
        var eyes = pose.Slice(Channels["eyes"].Start, 3);
        // Seven beats in ten, roughly, end with the eyes shut for the last 0.12; otherwise the
        // pose's own value stays.
        eyes[0] = time > Beat - 0.12f && Chance(beat, character, 0) < 0.7f ? 0 : eyes[0];
        if (Chance(beat, character, 1) < 0.3f)
        {
            // The look aside is added to the pose: up to 1 either way in the first value, from
            // -0.3 to 0.7 in the second.
            eyes[1] += (2 * Chance(beat, character, 2)) - 1;
            eyes[2] += Chance(beat, character, 3) - 0.3f;
        }
    }

    internal override void Glance(Span<float> pose, Vector2 way)
    {
        var gaze = pose.Slice(Channels["gaze"].Start, 3);
        gaze[0] -= way.Y;
        gaze[1] += way.X;
    }

    internal override bool Stirs(FigureState state) => Traces.Move(state);

    private static BatLook Lit(BatLook bat, Daylight light) =>
        new(light.On(bat.Wood), light.On(bat.Tape), light.On(bat.Ring));

    /// <summary>
    /// Sums the differences of the three channels and ignores alpha. Exactly 90, such as 30 in each
    /// channel, still counts as alike.
    /// </summary>
    private static bool Differ(SKColor a, SKColor b) =>
        Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue) > 90;

    /// <summary>From 0 to 1, always the same for the same beat of the same person.</summary>
    private static float Chance(int beat, int character, int question)
    {
        // The products may overflow and wrap, which is part of the mixing, so this needs an
        // unchecked context.
        var mixed = (uint)((beat * 73856093) ^ (character * 19349663) ^ (question * 83492791));
        mixed = (mixed ^ (mixed >> 15)) * 0x2C1B3C6D;
        // The shift leaves 24 bits, which a float holds exactly, so the quotient stays below 1.
        return (mixed >> 8) / (float)0x1000000;
    }

    /// <summary>Puts together what a person looks like now.</summary>
    internal Look Dress(FigureState state)
    {
        var light = Daylight.Now;
        var face = _wardrobe.Face(Piece(PersonSlot.Face) ?? "");
        // Multiplies skin and lips channel by channel, so a white face slot leaves them as they
        // are.
        var tint = state.Shows((int)PersonSlot.Face).Color;
        var cap = Paint(PersonSlot.Cap);
        var jersey = Paint(PersonSlot.Jersey);
        // Colours are compared before light falls on them, so the choices below do not change with
        // the daylight.
        var number = Trim(PersonSlot.Number);

        // Piping that would be lost on the jersey takes the colour of the cap.
        var piping = Trim(PersonSlot.Piping) is var own && Differ(own, jersey) ? own : cap;
        // Serves only to choose the batting gloves: with short sleeves the bare skin counts as the
        // sleeve. Above a brightness of 0.62 the gloves take the cap's colour, otherwise pale
        // leather, to stand out from the arm.
        var sleeves = Piece(PersonSlot.Undershirt) == "short" ? face.Skin.Tone.Lit : Paint(PersonSlot.Undershirt);
        // A digit that the wardrobe lacks is dropped from Number, while such a letter stays in
        // Name as null and keeps its gap.
        return new Look
        {
            Build = Body,
            Detail = _detail,
            Gear = _gear,
            Face = face with { Hair = light.On(face.Hair) },
            Skin = light.On(new Tone(Tint(face.Skin.Tone.Lit), Tint(face.Skin.Tone.Shade))),
            Lips = light.On(Tint(face.Skin.Lips)),
            Cap = light.On(Tone.Of(cap)),
            Jersey = Cloth(PersonSlot.Jersey),
            Sleeves = Cloth(PersonSlot.Sleeves),
            Undershirt = Cloth(PersonSlot.Undershirt),
            Trousers = Cloth(PersonSlot.Trousers),
            Socks = light.On(Tone.Of(Trim(PersonSlot.Socks))),
            Shoes = Cloth(PersonSlot.Shoes),
            Glove = Cloth(PersonSlot.Glove),
            BattingGloves = light.On(Tone.Of(Tone.Brightness(sleeves) > 0.62f ? cap : s_gloveLeather)),
            Bat = Lit(_wardrobe.Bat(Piece(PersonSlot.Bat)), light),
            Rim = light.Rim is { } rim ? (SKColor)rim : null,
            Piping = light.On(piping),
            Number = [.. (Piece(PersonSlot.Number) ?? "").Select(digit => _wardrobe.Digits.GetValueOrDefault($"{digit}"))
                .OfType<Sign>()],
            Name = [.. (Piece(PersonSlot.Name) ?? "").Select(letter => _wardrobe.Letters.GetValueOrDefault($"{letter}"))],

            // A number in the colour of the trim is white inside a border of that colour, where there is colour around it.
            NumberColor = light.On(number == piping && Differ(SKColors.White, jersey) ? SKColors.White : number),
            NumberBorder = number == piping && !Differ(SKColors.White, jersey) ? light.On(Tone.Of(jersey)).Lit : light.On(piping),
            Emblem = _wardrobe.Emblems.GetValueOrDefault(Piece(PersonSlot.Emblem) ?? ""),
            EmblemColor = light.On(Paint(PersonSlot.Emblem)),
            LongSleeves = Piece(PersonSlot.Undershirt) != "short",
            LongTrousers = Piece(PersonSlot.Trousers) == "long",
        };

        string? Piece(PersonSlot slot) => state.Shows((int)slot).Name;

        SKColor Paint(PersonSlot slot) => (SKColor)state.Shows((int)slot).Color;

        // White is a real colour for cloth, whereas Trim takes it to mean that none was given.
        Tone Cloth(PersonSlot slot) => light.On(Tone.Of(Paint(slot)));

        // What nobody gave a colour takes that of the cap.
        SKColor Trim(PersonSlot slot) => Paint(slot) is var color && color == SKColors.White ? cap : color;

        // The casts cut off fractions, and the result is opaque whatever the alpha of the colour
        // given.
        SKColor Tint(SKColor color) => new((byte)(color.Red * tint.R), (byte)(color.Green * tint.G), (byte)(color.Blue * tint.B));
    }
}
