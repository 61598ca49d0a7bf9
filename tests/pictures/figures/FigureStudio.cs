/*
 * Draws sheets of figures: fixed close-ups, overviews of all roles' motions, one sheet for each
 * cutout figure and one study for each motion. The constructor collects the motions as acts, Names
 * offers a name for each sheet, and Draw picks the method by that name. Each of these methods
 * makes a Sheet first, since Player.Place adds figures to a world without being handed one, then
 * lays out grass, titles and figures, and gets the bitmap from Finish. Figures are posed by
 * setting a time at speed 0, not by playing up to it.
 */
using System.Numerics;
using LateInnings.Engine.Figures;
using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>Figures to judge by: every motion from all sides, in its course and close up.</summary>
internal sealed class FigureStudio : IStudio
{
    /// <summary>
    /// Figures with the facing from which their own motions read best; a motion belongs to the first that has it.
    /// </summary>
    private static readonly (string Figure, float Facing)[] s_roles = [
        ("fielder", 45), ("batter", 20), ("pitcher", 30), ("umpire", 10)];

    /// <summary>
    /// The order is tied to the angles in Facings, which fall by 45 degrees for each entry, from
    /// 180 at N through 0 at S to -135 at NW.
    /// </summary>
    private static readonly string[] s_compass = ["N", "NE", "E", "SE", "S", "SW", "W", "NW"];

    private readonly List<Act> _acts;

    public FigureStudio()
    {
        // Shared by all roles and filled in their order, so a motion that fielder and batter both
        // have is kept for the fielder alone, with facing 45. Another order of s_roles would
        // change figures and facings.
        var seen = new HashSet<FigureMotion>();
        _acts =
        [
            .. s_roles.SelectMany(role => Bundle.Find<FigureData>(role.Figure)!.Motions.Values
                .Where(motion => motion.IsOriginal && seen.Add(motion))
                .Select(motion => new Act(role.Figure, motion, role.Facing))),
        ];
    }

    /// <summary>
    /// The bundles are asked anew each time this is enumerated.
    /// </summary>
    private static IEnumerable<CutoutData> AllCutouts =>
        Bundle.OpenOnes.SelectMany(static bundle => bundle.LoadAll<FigureData>()).OfType<CutoutData>();

    public string Title => "Figures and their motions";

    /// <summary>
    /// Cutouts with the same file name share one entry, and Draw shows the first of them.
    /// </summary>
    public IReadOnlyList<string> Names =>
    [
        "figures closeup", "figures facings", "figures motions", .. AllCutouts.Select(SheetOf).Distinct(),
        .. _acts.Select(static act => act.Motion.Name),
    ];

    public SKImage Draw(string name, Request request)
    {
        // The name has to be one from Names. Fixed sheets are tried first, then cutouts, and
        // whatever is left is taken for a motion. The bitmap is still usable after its sheet was
        // disposed, and is released here once the image is made.
        using var picture = name switch
        {
            "figures closeup" => Closeup(),
            "figures facings" => Facings(_acts),
            "figures motions" => Strips(_acts),
            _ when AllCutouts.FirstOrDefault(data => SheetOf(data) == name) is { } data => Cutouts(data),
            _ => Study(_acts.Find(act => act.Motion.Name == name)),
        };
        return SKImage.FromBitmap(picture);
    }

    /// <summary>The figures of the at-bat view at its sizes, all roles and bodies, and faces.</summary>
    private static SKBitmap Closeup()
    {
        using var sheet = new Sheet(2560, 2360);
        sheet.Grass(new SKRect(32, 32, 2528, 960), 208);
        (string Motion, float Time)[] batters = [
            ("stance", 0.9f), ("swing middle", 0.17f), ("swing middle", 0.27f), ("swing middle", 0.45f), ("bunt", 0.5f)];
        for (var i = 0; i < batters.Length; i++)
        {
            // Steps of four in the index give the five batters skins 0, 2, 4, 6 and 8; index 0
            // alone gets the bat "ash".
            var figure = Player.Place(
                "batter", i * 4, batters[i].Motion, batters[i].Time, new Vector2(300 + (i * 480), 880), 620, 132, 10);
            // Place knows no mirroring and sets the facing itself, so both are changed afterwards.
            // That is early enough, for figures are drawn only in Finish.
            figure.IsMirrored = i == 3;
            figure.State.Facing = i == 3 ? -132 : 132;
        }

        sheet.Grass(new SKRect(32, 992, 2528, 1392), 208);
        float[] pitch = [0.1f, 0.45f, 1, 1.24f, 1.38f, 1.455f, 1.51f, 1.64f];
        for (var i = 0; i < pitch.Length; i++)
        {
            Player.Place(
                "pitcher", i, i is 1 or 5 ? "pitch sidearm" : "pitch overhand", pitch[i], new Vector2(200 + (i * 308), 1340), 260,
                0, 8);
        }

        sheet.Grass(new SKRect(32, 1424, 2528, 1884), 208);
        (string Figure, string Motion, float Time, float Facing)[] roles =
        [
            ("fielder", "ready crouch", 0, 20), ("fielder_fat", "fly catch", 0.55f, 10), ("fielder", "catcher crouch", 0, 15),
            ("fielder_thin", "catcher crouch", 0, 160), ("runner", "run", 0.2f, 50), ("runner", "slide feet first", 0.5f, 50),
            ("umpire", "umpire out", 0.45f, 10), ("umpire", "umpire safe", 0.36f, 0),
        ];
        for (var i = 0; i < roles.Length; i++)
        {
            Player.Place(
                roles[i].Figure, i + 1, roles[i].Motion, roles[i].Time, new Vector2(200 + (i * 308), 1820), 290, roles[i].Facing,
                12);
        }

        // This row runs over the lower edge on purpose of its numbers: players 700 tall stand at
        // 2660 on a sheet that ends at 2360, so their lower 300 pixels are cut off and heads and
        // upper bodies remain.
        sheet.Grass(new SKRect(32, 1916, 2528, 2460), 208);
        for (var i = 0; i < 11; i++)
        {
            // Eleven facings in steps of 32 degrees, from -160 to 160.
            Player.Place("fielder", i, "hold", 0, new Vector2(150 + (i * 226), 2660), 700, (i * 32) - 160, 6);
        }

        return sheet.Finish();
    }

    /// <summary>
    /// Names and Draw both go through this, so the name offered is the one that is found again.
    /// </summary>
    private static string SheetOf(CutoutData data) => $"figures cutouts {Path.GetFileNameWithoutExtension(data.Name)}";

    /// <summary>Every motion of a figure that is put together of pictures.</summary>
    private static SKBitmap Cutouts(CutoutData data)
    {
        const int Moments = 12;
        const float Step = 220;
        const float Row = 300;
        var acts = data.Motions.Values.ToList();
        using var sheet = new Sheet((Moments * Step) + 64, (acts.Count * Row) + 64);
        for (var i = 0; i < acts.Count; i++)
        {
            var motion = acts[i];
            var y = 32 + (i * Row);
            sheet.Grass(new SKRect(32, y, (Moments * Step) + 32, y + Row - 12), Step);
            sheet.Write($"{Path.GetFileName(data.Name)}  {motion.Name}", 52, y + 32, 22);
            for (var k = 0; k < Moments; k++)
            {
                // Dividing by 11.01 instead of 11 keeps the last moment just short of the end: a
                // motion of 2 s ends its row at about 1.998.
                var time = motion.Length * k / (Moments - 0.99f);
                // This overload neither dresses the figure nor sets its facing or pitch.
                Player.Place(data, motion.Name, time, new Vector2(32 + ((k + 0.5f) * Step), y + Row - 60), 0.7f / data.Height);
                sheet.Write($"{time:0.00}", 32 + ((k + 0.5f) * Step), y + Row - 22, 18, SKTextAlign.Center);
            }
        }

        return sheet.Finish();
    }

    /// <summary>One moment of every motion from all eight facings, at the size of the field view.</summary>
    private static SKBitmap Facings(List<Act> acts)
    {
        const int Columns = 3;
        const float Step = 118;
        const float Row = 192;
        const float Margin = 32;
        var strip = (s_compass.Length * Step) + 16;
        // Rounded up, so that the columns suffice. Acts run down a column before the next begins:
        // 7 acts make 3 rows, and the one with index 4 stands in the second column, second row.
        var rows = (acts.Count + Columns - 1) / Columns;
        using var sheet = new Sheet((Columns * (strip + Margin)) + Margin, (rows * Row) + (2 * Margin));
        for (var i = 0; i < acts.Count; i++)
        {
            var (x, y) = (Margin + (i / rows * (strip + Margin)), Margin + (i % rows * Row));
            var motion = acts[i].Motion;
            // The first cue is the moment shown; a motion without cues is shown at 40 % of its
            // length.
            var time = motion.Cues.Count > 0 ? motion.Cues[0].Time : motion.Length * 0.4f;
            sheet.Grass(new SKRect(x, y, x + strip, y + Row - 12), Step);
            sheet.Write(motion.Name, x + 14, y + 24, 20);
            for (var k = 0; k < s_compass.Length; k++)
            {
                // The 8 is half of the 16 pixels that the strip is wider than its eight steps,
                // which centres the figures.
                var ground = new Vector2(x + 8 + ((k + 0.5f) * Step), y + Row - 44);
                Player.Place(acts[i].Figure, i, motion.Name, time, ground, 110, 180 - (45 * k), 22);
                sheet.Write(s_compass[k], ground.X, y + Row - 17, 15, SKTextAlign.Center);
            }
        }

        return sheet.Finish();
    }

    /// <summary>Every motion as a strip of some moments.</summary>
    private static SKBitmap Strips(List<Act> acts)
    {
        const int Moments = 10;
        const int Columns = 2;
        const float Step = 180;
        const float Row = 326;
        const float Margin = 32;
        var strip = (Moments * Step) + 24;
        // Rounded up and filled column by column, as in Facings.
        var rows = (acts.Count + Columns - 1) / Columns;
        using var sheet = new Sheet((Columns * (strip + Margin)) + Margin, (rows * Row) + (2 * Margin));
        for (var i = 0; i < acts.Count; i++)
        {
            var (x, y) = (Margin + (i / rows * (strip + Margin)), Margin + (i % rows * Row));
            var motion = acts[i].Motion;
            sheet.Grass(new SKRect(x, y, x + strip, y + Row - 16), Step);
            sheet.Write(motion.Name, x + 20, y + 40, 28);
            var cues = string.Join("   ", motion.Cues.Select(static cue => $"{cue.Name} {cue.Time:0.00}"));
            // Aligned to the right edge, so that a long list of cues grows towards the motion's
            // name on the left.
            sheet.Write($"{motion.Length:0.0} s   {cues}", x + strip - 20, y + 38, 22, SKTextAlign.Right);
            for (var k = 0; k < Moments; k++)
            {
                var ground = new Vector2(x + 12 + ((k + 0.5f) * Step), y + Row - 58);
                // Each act is seen from its role's own facing. The last of the ten moments is at 9
                // / 9.01 of the length, just before the end.
                Player.Place(
                    acts[i].Figure, i, motion.Name, motion.Length * k / (Moments - 0.99f), ground, 190, acts[i].Facing, 16);
            }
        }

        return sheet.Finish();
    }

    /// <summary>The whole course of a motion from five sides.</summary>
    private static SKBitmap Study(Act act)
    {
        const int Moments = 16;
        const float Step = 170;
        const float Row = 300;
        // Five sides from 0 to 180 degrees; the turns to the other side are seen in Facings alone.
        float[] facings = [0, 45, 90, 135, 180];
        using var sheet = new Sheet((Moments * Step) + 64, (facings.Length * Row) + 64);
        for (var i = 0; i < facings.Length; i++)
        {
            var (y, facing) = (32 + (i * Row), facings[i]);
            sheet.Grass(new SKRect(32, y, (Moments * Step) + 32, y + Row - 12), Step);
            sheet.Write($"{act.Motion.Name} {facing}", 52, y + 40, 28);
            for (var k = 0; k < Moments; k++)
            {
                var time = act.Motion.Length * k / (Moments - 0.99f);
                var ground = new Vector2(32 + ((k + 0.5f) * Step), y + Row - 58);
                // Index 0 throughout gives the same player in all rows, so that just facing and
                // time differ.
                Player.Place(act.Figure, 0, act.Motion.Name, time, ground, 190, facing, 16);
                sheet.Write($"{time:0.00}", ground.X, y + Row - 22, 18, SKTextAlign.Center);
            }
        }

        return sheet.Finish();
    }

    /// <summary>
    /// Facing is used by Strips; Facings and Study go through angles of their own.
    /// </summary>
    private readonly record struct Act(string Figure, FigureMotion Motion, float Facing);
}
