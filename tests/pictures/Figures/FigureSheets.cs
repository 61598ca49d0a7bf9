/*
 * Lays out motions of the game's figures on bitmaps for people to look at. Draw picks the layout
 * by name: Facings shows one moment from eight sides, Strips ten moments from one side, and Study
 * sixteen moments from five sides for motions chosen by the beginning of their name. Motions reads
 * the list from the bundles, which must be open by then. Each layout then opens a Sheet, makes a
 * Player per strip and draws him moment by moment. The bitmap outlives the sheet and belongs to
 * the caller.
 */
using LateInnings.Engine.Figures;
using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>Pictures to judge figures by: every motion from all sides, in its course, close up and on the field.</summary>
internal static class FigureSheets
{
    /// <summary>Figures with the facing from which their own motions read best; a motion belongs to the first that has it.</summary>
    private static readonly (string Figure, float Facing)[] s_roles =
        [("fielder", 45), ("batter", 20), ("pitcher", 30), ("umpire", 10)];

    /// <summary>
    /// The order counts: place k is drawn with facing 180 - 45 * k, so N is 180, E 90, S 0 and W
    /// -90.
    /// </summary>
    private static readonly string[] s_compass = ["N", "NE", "E", "SE", "S", "SW", "W", "NW"];

    /// <summary>What <see cref="Draw"/> understands, beside the names of motions.</summary>
    public static IReadOnlyList<string> Names { get; } = ["closeup", "facings", "motions", "field"];

    /// <summary>Draws the sheet of this name, or the strip of every motion whose name begins so.</summary>
    public static SKBitmap Draw(string name) => name switch
    {
        "facings" => Facings(Motions("")),
        "motions" => Strips(Motions("")),
        _ => Study(Motions(name)),
    };

    private static List<(string Figure, string Motion, float Facing)> Motions(string beginning)
    {
        // A name is taken once, by the first role in s_roles that has it, so a motion shared by
        // fielder and batter shows the fielder. Names with capitals are left out, and an empty
        // beginning lets the others through.
        var seen = new HashSet<string>();
        return
        [
            .. s_roles.SelectMany(role => Bundle.Find<FigureData>(role.Figure)!.Motions.Values
                .Where(motion => seen.Add(motion.Name) && motion.Name == motion.Name.ToLowerInvariant() && motion.Name.StartsWith(beginning, StringComparison.OrdinalIgnoreCase))
                .Select(motion => (role.Figure, motion.Name, role.Facing))),
        ];
    }

    /// <summary>One moment of every motion from all eight facings, at the size of the field view.</summary>
    private static SKBitmap Facings(List<(string Figure, string Motion, float Facing)> motions)
    {
        const int Columns = 3;
        const float Size = 110;
        const float Step = 118;
        const float Row = 192;
        const float Margin = 32;
        var strip = (s_compass.Length * Step) + 16;
        // Rounded up: 7 motions in 3 columns need 3 rows. With no motions it is 0, but then the
        // loop below, which divides by it, doesn't run.
        var rows = (motions.Count + Columns - 1) / Columns;
        using var sheet = new Sheet((int)((Columns * (strip + Margin)) + Margin), (int)((rows * Row) + (2 * Margin)));
        for (var i = 0; i < motions.Count; i++)
        {
            // Fills downwards before going right: with 3 rows, motion 4 stands in column 1, row 1.
            var (x, y) = (Margin + (i / rows * (strip + Margin)), Margin + (i % rows * Row));
            sheet.Grass(new SKRect(x, y, x + strip, y + Row - 12), Step);
            // The remainders keep the team within the six of s_teams and the style within its
            // three, however many motions there are.
            var player = new Player(motions[i].Figure, i, i % 6, i % 3);
            var motion = player.Motion(motions[i].Motion);
            for (var k = 0; k < s_compass.Length; k++)
            {
                var ground = new SKPoint(x + 8 + ((k + 0.5f) * Step), y + Row - 44);
                player.Draw(sheet.Canvas, motion.Name, KeyMoment(motion), ground, Size, 180 - (45 * k), 22);
                sheet.Label(s_compass[k], ground.X, y + Row - 17, 15);
            }

            sheet.Label(motion.Name, x + 14, y + 24, 20, SKTextAlign.Left);
        }

        return sheet.Picture;
    }

    /// <summary>The moment that tells most: that of the first cue.</summary>
    private static float KeyMoment(FigureMotion motion) => motion.Cues.Count > 0 ? motion.Cues[0].Time : motion.Length * 0.4f;

    /// <summary>Motions as strips of eight moments.</summary>
    private static SKBitmap Strips(List<(string Figure, string Motion, float Facing)> motions)
    {
        const int Moments = 10;
        const float Size = 190;
        const float Step = 180;
        const float Row = 326;
        const float Margin = 32;
        var strip = (Moments * Step) + 24;
        // One motion gets a sheet 1888 wide; two or more get two columns and 3744. The lower bound
        // of 1 keeps the next division from zero.
        var columns = Math.Clamp(motions.Count, 1, 2);
        var rows = (motions.Count + columns - 1) / columns;
        using var sheet = new Sheet((int)((columns * (strip + Margin)) + Margin), (int)((rows * Row) + (2 * Margin)));
        for (var i = 0; i < motions.Count; i++)
        {
            var (x, y) = (Margin + (i / rows * (strip + Margin)), Margin + (i % rows * Row));
            sheet.Grass(new SKRect(x, y, x + strip, y + Row - 16), Step);
            var player = new Player(motions[i].Figure, i, i % 6, i % 3);
            var motion = player.Motion(motions[i].Motion);
            for (var k = 0; k < Moments; k++)
            {
                var ground = new SKPoint(x + 12 + ((k + 0.5f) * Step), y + Row - 58);
                // Dividing by 9.01 spreads the ten drawings over the whole motion, yet holds the
                // last just short of its end: 9 / 9.01 is 0.999 of the length.
                player.Draw(sheet.Canvas, motion.Name, motion.Length * k / (Moments - 0.99f), ground, Size, motions[i].Facing, 16);
            }

            sheet.Title(motion.Name, x + 20, y + 40, 28);
            var cues = string.Join("   ", motion.Cues.Select(static cue => $"{cue.Name} {cue.Time:0.00} s"));
            sheet.Label($"{motion.Length:0.0} s   {cues}", x + strip - 20, y + 38, 22, SKTextAlign.Right);
        }

        return sheet.Picture;
    }

    /// <summary>The whole course of a few motions from five sides.</summary>
    private static SKBitmap Study(List<(string Figure, string Motion, float Facing)> motions)
    {
        const int Moments = 16;
        const float Size = 190;
        const float Step = 170;
        const float Row = 300;
        float[] facings = [0, 45, 90, 135, 180];
        using var sheet = new Sheet((int)(Moments * Step) + 64, (int)(motions.Count * facings.Length * Row) + 64);
        // Each motion takes five rows, one for each facing: row 7 is motion 1 seen at 90.
        for (var i = 0; i < motions.Count * facings.Length; i++)
        {
            var (figure, name, _) = motions[i / facings.Length];
            var y = 32 + (i * Row);
            sheet.Grass(new SKRect(32, y, (Moments * Step) + 32, y + Row - 12), Step);
            // Index 0 keeps build, face and number the same from row to row, while team and style
            // change with the motion.
            var player = new Player(figure, 0, i / facings.Length % 6, i / facings.Length % 3);
            var motion = player.Motion(name);
            for (var k = 0; k < Moments; k++)
            {
                var time = motion.Length * k / (Moments - 0.99f);
                var ground = new SKPoint(32 + ((k + 0.5f) * Step), y + Row - 58);
                player.Draw(sheet.Canvas, name, time, ground, Size, facings[i % facings.Length], 16);
                sheet.Label($"{time:0.00}", ground.X, y + Row - 22, 18);
            }

            sheet.Title($"{name} {facings[i % facings.Length]}", 52, y + 40, 28);
        }

        return sheet.Picture;
    }
}
