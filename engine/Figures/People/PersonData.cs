/*
 * Keeps what all persons of one figure file share, and dresses single ones from it. The
 * constructor reads the file once and hands its parts to the base class. An artist calls Dress
 * when the state's DressVersion has changed; it joins the name and colour shown in each slot with
 * faces and bats from the wardrobe into one Look.
 */
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>A kind of person: what he wears, his slots, skins and motions.</summary>
public sealed class PersonData : FigureData
{
    /// <summary>
    /// Kept after reading because Dress looks up faces and bats in it by name.
    /// </summary>
    private readonly Wardrobe _wardrobe;

    internal PersonData(AssetFile source)
        : base(source.Name)
    {
        var file = new PersonFile(source);
        _wardrobe = file.Wardrobe;
        (Build, Gear, Pieces) = (file.Build, file.Gear, file.Pieces);
        Slots = file.Slots;
        Skins = file.Skins;
        Motions = file.Motions;
        Blend = file.Blend;
        // The channels are the same for every person and do not come from the file.
        Channels = PersonChannels.All;
        SetUpPose = file.SetUpPose;
    }

    internal Build Build { get; }

    internal Gear Gear { get; }

    /// <summary>What the slots show where a skin says nothing.</summary>
    internal FigurePiece[] Pieces { get; }

    /// <summary>
    /// Each artist has a film and a last look of its own; only this data is shared between them.
    /// </summary>
    public override FigureArtist NewArtist() => new PersonArtist(this);

    /// <summary>Puts together what a person looks like now.</summary>
    internal Look Dress(FigureState state)
    {
        var face = _wardrobe.Face(Piece(PersonSlot.Face) ?? "");
        // The colour of the face slot tints skin and lips, while the hair keeps its own.
        var tint = state.Shows((int)PersonSlot.Face).Color;
        var jersey = Cloth(PersonSlot.Jersey);
        var (number, piping) = (Paint(PersonSlot.Number), Paint(PersonSlot.Piping));
        // A number slot whose name is not a whole number gives null, and then no number is laid on
        // the jersey. Sleeves are long unless the undershirt is "short", but trousers are long
        // only if named "long".
        return new Look
        {
            Build = Build,
            Gear = Gear,
            Face = face,
            Skin = new Tone(Tint(face.Skin.Tone.Lit), Tint(face.Skin.Tone.Shade)),
            Lips = Tint(face.Skin.Lips),
            Cap = Cloth(PersonSlot.Cap),
            Jersey = jersey,
            Sleeves = Cloth(PersonSlot.Sleeves),
            Undershirt = Cloth(PersonSlot.Undershirt),
            Trousers = Cloth(PersonSlot.Trousers),
            Socks = Cloth(PersonSlot.Socks),
            Shoes = Cloth(PersonSlot.Shoes),
            Glove = Cloth(PersonSlot.Glove),
            Bat = _wardrobe.Bat(Piece(PersonSlot.Bat)),
            Piping = piping,
            Number = int.TryParse(Piece(PersonSlot.Number), out var digits) ? digits : null,

            // A number in the colour of the trim is white inside a border of that colour.
            NumberColor = number == piping ? SKColors.White : number,
            NumberBorder = piping,
            EmblemColor = Paint(PersonSlot.Emblem),
            LongSleeves = Piece(PersonSlot.Undershirt) != "short",
            LongTrousers = Piece(PersonSlot.Trousers) == "long",
        };

        string? Piece(PersonSlot slot) => state.Shows((int)slot).Name;

        SKColor Paint(PersonSlot slot) => (SKColor)state.Shows((int)slot).Color;

        Tone Cloth(PersonSlot slot) => Tone.Of(Paint(slot));

        // Multiplies channel by channel and drops the fraction: 201 at 0.5 gives 100. The result
        // is opaque, whatever the alpha of either colour.
        SKColor Tint(SKColor color) => new((byte)(color.Red * tint.R), (byte)(color.Green * tint.G), (byte)(color.Blue * tint.B));
    }
}
