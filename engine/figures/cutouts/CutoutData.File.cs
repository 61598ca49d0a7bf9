/*
 * Builds a cut-out figure from the lines of its file while the constructor runs. A head line
 * closes the block before it and, through ReadHead, either does its work at once or names the
 * reader for the lines that follow, as skins and motions do. The index of a part ties everything
 * together: it is the part's place among the parts and the pieces, and its values begin in the
 * pose at that index times Values. Names are looked up as they are read, so a line can only refer
 * to what stands above it.
 */
using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <content>Reads parts, skins and motions.</content>
public sealed partial class CutoutData
{
    private static readonly float[] s_still = MakeStill();

    /// <summary>The values that a name in a motion stands for.</summary>
    private static readonly Dictionary<string, CutoutValue[]> s_values = new()
    {
        ["x"] = [CutoutValue.X],
        ["y"] = [CutoutValue.Y],
        ["turn"] = [CutoutValue.Turn],
        ["scale"] = [CutoutValue.ScaleX, CutoutValue.ScaleY],
        ["scale-x"] = [CutoutValue.ScaleX],
        ["scale-y"] = [CutoutValue.ScaleY],
        ["alpha"] = [CutoutValue.Alpha],
        ["color"] = [CutoutValue.Red, CutoutValue.Green, CutoutValue.Blue],
        ["picture"] = [CutoutValue.Picture],
    };

    private readonly Dictionary<string, int> _slots = [];
    private readonly Dictionary<string, FigureSkin> _skins = [];
    private readonly Dictionary<string, FigureMotion> _motions = [];
    private readonly Dictionary<string, FigureChannel> _channels = [];
    private readonly List<FigurePiece> _pieces = [];

    internal CutoutData(AssetFile file)
        : base(file.Name)
    {
        _bundle = file.Bundle;
        (Slots, Skins, Motions, Channels) = (_slots, _skins, _motions, _channels);
        Action<ScriptLine>? read = null;
        Action? finish = null;
        foreach (var line in ScriptLine.Split(file).Skip(1))
        {
            if (line.IsHead)
            {
                // The block before is finished first, so that the new head already finds its
                // motion. Heads without a block leave no reader, and a plain line after them is an
                // error.
                finish?.Invoke();
                (read, finish) = ReadHead(line, line.Word("a word"));
            }
            else
            {
                (read ?? throw line.Error("a skin or a motion must come first"))(line);
            }

            line.End();
        }

        // No head follows the last block, so it is finished here.
        finish?.Invoke();
        if (_skins.Count == 0)
        {
            // There must be at least one skin, since a FigureState starts with the first. This one
            // shows the parts' own pictures.
            _skins[""] = new FigureSkin("", _pieces);
        }

        SetUpPose = [.. Enumerable.Repeat(s_still, _parts.Count).SelectMany(static values => values)];
    }

    private static float[] MakeStill()
    {
        var still = new float[Values];
        // Scales and colours multiply and must rest at 1; this relies on the order of CutoutValue.
        // The rest stays 0, which for the picture is a number that PictureOf gives to none.
        still.AsSpan((int)CutoutValue.ScaleX, (int)CutoutValue.Picture - (int)CutoutValue.ScaleX).Fill(1);
        return still;
    }

    /// <summary>Reads a line that begins something, and returns who reads on and what there is to do afterwards.</summary>
    private (Action<ScriptLine>? Read, Action? Finish) ReadHead(ScriptLine line, string word)
    {
        switch (word)
        {
            case "like":
                var name = line.Word("the name of a figure");
                // A figure of another kind is reported as missing too.
                Copy(Bundle.Find<FigureData>(name, _bundle) as CutoutData ?? throw line.Error($"there is no cut-out \"{name}\""));
                return default;
            case "blend":
                Blend = line.Number("the time of the blend");
                return default;
            case "size":
                Height = line.Number("the units of a pixel");
                return default;
            case "part":
                ReadPart(line);
                return default;
            case "skin":
                // A copy of the pieces known so far, so parts belong before the skins. The skin
                // keeps this very array, and ReadPiece fills in its changes after the skin is
                // already listed.
                FigurePiece[] pieces = [.. _pieces];
                var skin = new FigureSkin(line.Rest("the name of the skin"), pieces);
                _skins[skin.Name] = skin;
                return (next => ReadPiece(next, pieces), null);
            case "motion":
                return ReadMotion(line.Rest("the name of the motion"));
            default:
                throw line.Error($"\"{word}\" says nothing about a cut-out figure");
        }
    }

    private void Copy(CutoutData other)
    {
        // The other figure's slots, channels and curves hold indices counted from 0, so they fit
        // only if no part was read before. Its pictures keep their order for the same reason: the
        // keys of its motions hold their numbers.
        _parts.AddRange(other._parts);
        _pieces.AddRange(other._pieces);
        _pictures.AddRange(other._pictures);
        (Blend, Height) = (other.Blend, other.Height);
        AddAll(_slots, other._slots);
        AddAll(_skins, other._skins);
        // The nameless skin covers the other figure's parts alone. Without it the constructor
        // makes a new one that has the parts added here as well.
        _skins.Remove("");
        AddAll(_motions, other._motions);
        AddAll(_channels, other._channels);
    }

    /// <summary>"lid on body at 0 120 shows chest_lid": a part and its picture, if it has one.</summary>
    private void ReadPart(ScriptLine line)
    {
        var part = new CutoutPart(line.Word("the name of the part"));
        while (!line.IsOver)
        {
            part = line.Word("a word") switch
            {
                "on" => part with { Parent = TakePart(line) },
                "at" => part with { Place = new Vector2(line.Number("x"), line.Number("y")) },
                "turned" => part with { Turn = line.Number("the degrees") },
                "scaled" => part with { Scale = line.Number("the scale") },
                "shows" => part with { Picture = line.Word("the name of the picture") },
                "held" => part with { Held = new Vector2(line.Number("a share of the width"), line.Number("of the height")) },
                "glows" => part with { Blend = SKBlendMode.Plus },
                "inside" => part with { Blend = SKBlendMode.SrcATop },
                _ => throw line.Error("a part can be: on, at, turned, scaled, shows, held, glows, inside"),
            };
        }

        // Entered only after its words are read, so "on" finds just parts from earlier lines and a
        // parent has a lower index than its child.
        _slots[part.Name] = _parts.Count;
        for (var value = 0; value < Values; value++)
        {
            // Gives names such as "lid.turn". For the third part, index 2, its channel is 2 *
            // Values plus the number of Turn.
            var name = $"{part.Name}.{(CutoutValue)value}".ToLowerInvariant();
            _channels[name] = new FigureChannel(name, (_parts.Count * Values) + value, 1);
        }

        _parts.Add(part);
        _pieces.Add(new FigurePiece(part.Picture, Color.White));
    }

    /// <summary>"lid chest_gold_lid #FFFFFF": what a skin shows in a part, and in which colour.</summary>
    private void ReadPiece(ScriptLine line, FigurePiece[] pieces)
    {
        ref var piece = ref pieces[TakePart(line)];
        // The picture may be left out: "lid #FF0000" colours the one that the part has already.
        if (!line.HasColor)
        {
            piece = piece with { Name = line.Word("the name of the picture") };
        }

        if (!line.IsOver)
        {
            piece = piece with { Color = line.Color("the colour") };
        }
    }

    private int TakePart(ScriptLine line)
    {
        var name = line.Word("the name of a part");
        return _slots.TryGetValue(name, out var index) ? index : throw line.Error($"there is no part \"{name}\"");
    }

    private (Action<ScriptLine> Read, Action Finish) ReadMotion(string name)
    {
        var curves = new List<FigureCurve>();
        var cues = new List<FigureCue>();
        // The motion is made when its block ends, because it copies the curves and works out its
        // length at once. Until then its name means an earlier motion, so "like open" inside
        // "motion open" can build on a copied one.
        return (Read, () => _motions[name] = new FigureMotion(name, curves, cues));

        void Read(ScriptLine line)
        {
            if (line.Takes("cue"))
            {
                cues.Add(line.Cue());
                return;
            }

            // "like open": all that another motion does. What follows is laid over it.
            if (line.Takes("like"))
            {
                var other = line.Rest("the name of a motion");
                // Only the curves are taken, not the cues. Curves are sampled in the order of the
                // list, so those added later write last.
                curves.AddRange(_motions.GetValueOrDefault(other)?.Curves ?? throw line.Error($"there is no motion \"{other}\""));
                return;
            }

            // "lid.turn 0:0 0.2:-40:back-out": a value of a part and its way.
            var target = line.Word("a part and its value").Split('.');
            if (target is not [var partName, var value] || !_slots.TryGetValue(partName, out var part)
                || !s_values.TryGetValue(value, out var values))
            {
                throw line.Error($"\"{string.Join('.', target)}\" is no value of a part, like \"lid.turn\"");
            }

            var keys = line.Rest("the keys");
            for (var i = 0; i < values.Length; i++)
            {
                // Each value gets its own curve: "scale" makes two from the same keys, "color"
                // three.
                curves.Add(new ValueCurve((part * Values) + (int)values[i], ReadCurve(line, value, keys, i)));
            }
        }
    }

    /// <summary>Colours have a curve for each of their three parts; pictures change at a key.</summary>
    private Curve ReadCurve(ScriptLine line, string value, string keys, int part)
    {
        var written = keys.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(key => key.Split(':'));
        try
        {
            // Curves know only numbers, so names are rewritten first. With no pictures known yet,
            // "0:a 0.5:b 1:a" becomes "0:1:hold 0.5:2:hold 1:1:hold"; colours keep the easing of
            // their keys.
            return Curve.Parse(value switch
            {
                "color" => string.Join(' ', written.Select(key => Join(key, PartOf(key[1])))),
                "picture" => string.Join(' ', written.Select(key => Join([key[0], "", "hold"], PictureOf(key[1])))),
                _ => keys,
            });
        }
        catch (Exception error) when (error is FormatException or IndexOutOfRangeException)
        {
            // A colour or picture key without a colon ends here as well, by its missing second
            // piece, and is reported with its line.
            throw line.Error(error.Message);
        }

        // The invariant culture keeps the decimal point, whatever the language of the machine.
        static string Join(string[] key, float number) =>
            string.Create(CultureInfo.InvariantCulture, $"{key[0]}:{number}{(key.Length > 2 ? ":" + key[2] : "")}");

        float PartOf(string text)
        {
            var color = Color.TryParse(text, out var read) ? read : throw new FormatException($"\"{text}\" is no colour");
            return part switch { 0 => color.R, 1 => color.G, _ => color.B };
        }
    }

    private float PictureOf(string name)
    {
        if (!_pictures.Contains(name))
        {
            _pictures.Add(name);
        }

        // Counted from 1. The list only grows at its end, so a number that a curve holds stays
        // valid.
        return _pictures.IndexOf(name) + 1;
    }
}
