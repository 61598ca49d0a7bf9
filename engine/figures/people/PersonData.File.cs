using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <content>Reads what a kind of person is made of: body, gear, motions, skins and other names for whatever he has.</content>
public sealed partial class PersonData
{
    /// <summary>The directions that a motion's name can end with, each an eighth of a turn from the one before.</summary>
    private static readonly string[] s_compass = ["S", "SE", "E", "NE", "N", "NW", "W", "SW"];

    private readonly Bundle _bundle;
    private bool _hasOwnSkins;

    internal PersonData(AssetFile file)
        : base(file.Name)
    {
        _bundle = file.Bundle;
        _wardrobe = Bundle.Find<Wardrobe>("people", _bundle) ?? throw new FormatException($"{file} finds no wardrobe for people");
        _build = _wardrobe.Bodies.Values.First();
        Channels = PersonChannels.All;
        SetUpPose = new float[PersonChannels.Count];
        (Slots, Skins, Motions) = (_slots, _skins, _motions);

        FigurePiece[]? skin = null;
        foreach (var line in ScriptLine.Split(file).Skip(1))
        {
            if (!line.IsHead)
            {
                ReadPiece(line, skin ?? throw line.Error("a skin must come first"));
            }
            else if (line.Takes("skin"))
            {
                skin = AddSkin(line.Rest("the name of the skin"));
            }
            else
            {
                ReadHead(line, line.Word("a word"));
            }

            line.End();
        }

        if (_skins.Count == 0)
        {
            throw new FormatException($"{file} has no skin");
        }

        Bounds = new SKRect(-1.2f * Height, -1.9f * Height, 1.2f * Height, 0.6f * Height);
    }

    /// <summary>"cap #1F3F8F" or "face plain": a slot with its colour, its piece or both.</summary>
    private static void ReadPiece(ScriptLine line, FigurePiece[] pieces)
    {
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

    /// <summary>
    /// Adds a skin. What the first one says holds for all others that say nothing else; it replaces the skins of the person
    /// that this one is like.
    /// </summary>
    private FigurePiece[] AddSkin(string name)
    {
        FigurePiece[] pieces = [.. _skins.Values.FirstOrDefault()?.Pieces ?? s_naked];
        if (!_hasOwnSkins)
        {
            _skins.Clear();
            _hasOwnSkins = true;
        }

        _skins[name] = new FigureSkin(name, pieces);
        return pieces;
    }

    private void ReadHead(ScriptLine line, string word)
    {
        switch (word)
        {
            case "like":
                var name = line.Word("the name of a person");
                Copy(Bundle.Find<FigureData>(name, _bundle) as PersonData ?? throw line.Error($"there is no person \"{name}\""));
                break;
            case "body":
                _build = line.Find(_wardrobe.Bodies, "body");
                break;
            case "wears":
                _gear = default;
                while (!line.IsOver)
                {
                    _gear |= line.Choice<Gear>("what he wears");
                }

                break;
            case "head":
                _headSize = line.Number("the size of the head");
                break;
            case "detail":
                _detail = line.Number("how much larger he counts when details are chosen");
                break;
            case "size":
                Height = line.Number("the height of a body");
                break;
            case "pitch":
                Pitch = line.Number("how steeply he is looked down at");
                break;
            case "facing":
                Facing = line.Number("where he looks");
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
            case "motion":
                NameMotion(line.WordsBefore("="), line.Find(_motions, "motion"));
                break;
            case "faces":
                // Every face that has a name is a skin as well.
                foreach (var face in _wardrobe.FaceNames)
                {
                    AddSkin(face)[(int)PersonSlot.Face] = new FigurePiece(face, Color.White);
                }

                break;
            case "slot":
                line.Rename(_slots, "slot");
                break;
            case "bone":
                line.Rename(_bones, "bone");
                break;
            default:
                throw line.Error($"\"{word}\" says nothing about a person");
        }
    }

    /// <summary>Everything that another person is made of, to begin with.</summary>
    private void Copy(PersonData other)
    {
        (_build, _gear, Height) = (other._build, other._gear, other.Height);
        (_headSize, _detail) = (other._headSize, other._detail);
        (Pitch, Facing, Blend, SetUpPose) = (other.Pitch, other.Facing, other.Blend, other.SetUpPose);
        AddAll(_slots, other._slots);
        AddAll(_bones, other._bones);
        AddAll(_skins, other._skins);
        AddAll(_motions, other._motions);
    }

    private void ReadMotions(ScriptLine line)
    {
        var name = line.Word("the name of a motion file");
        var file = Bundle.Find<MotionFile>(name, _bundle) ?? throw line.Error($"there is no motion file \"{name}\"");
        SetUpPose = PersonChannels.Carry(file.Base);
        foreach (var motion in file.Motions)
        {
            _motions[motion.Name] = motion;
        }
    }

    /// <summary>
    /// "0100_RUN_* = run": other names for a motion. A star stands for the eight directions, to which the person then turns;
    /// a number and a colon before the name keep it to one track.
    /// </summary>
    private void NameMotion(List<string> names, FigureMotion motion)
    {
        foreach (var name in names)
        {
            for (var i = 0; i < s_compass.Length; i++)
            {
                var full = name.Replace("*", s_compass[i]);
                _motions[full] = motion.As(full[(full.IndexOf(':') + 1)..], full == name ? null : i * 360f / s_compass.Length);
            }
        }
    }
}
