using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Draws a person as flat inked shapes. The picture is kept until the person looks different.</summary>
internal sealed class PersonArtist(PersonData data) : FigureArtist
{
    /// <summary>A person is drawn anew when he moves by this part of a pixel.</summary>
    private const float Steps = 4;

    /// <summary>How many pixels a person's plane may be bent and he still be shown pixel by pixel.</summary>
    private const float Straight = 0.5f;

    private static readonly SKSamplingOptions s_smooth = new(SKFilterMode.Linear);

    private readonly PersonSketch _sketch = new();
    private Shot _shot;
    private Look _look = null!;
    private int _dress = -1;

    public override int BeginPicture(in SKMatrix place, float pixelsPerUnit, FigureState state, in FigureView view)
    {
        var shot = Aim(place, pixelsPerUnit, state, view);
        if (shot == _shot)
        {
            return 0;
        }

        _shot = shot;
        if (_dress != state.DressVersion)
        {
            (_look, _dress) = (data.Dress(state), state.DressVersion);
        }

        _sketch.Begin(_look, state, new View(
            new Vector2(shot.X, shot.Y), shot.Size * _look.Build.Height, shot.Facing, shot.Pitch, shot.Mirrored));
        return _sketch.Film.PieceCount;
    }

    public override void PaintPiece(int piece, FigureState state) =>
        PersonPainter.Shared.Paint(_sketch, new PersonPose(state.Pose), piece);

    public override void Draw(Painter painter, FigureState state, in FigureView view)
    {
        var canvas = painter.Placing;
        var matrix = canvas.TotalMatrix;
        for (var piece = BeginPicture(matrix, painter.PixelsPerUnit, state, view) - 1; piece >= 0; piece--)
        {
            PaintPiece(piece, state);
        }

        var (film, corner) = (_sketch.Film, _sketch.Corner);
        canvas.Save();
        if (IsStraight(matrix))
        {
            canvas.ResetMatrix();
            film.Show(
                painter, MathF.Floor(matrix.TransX) + corner.X, MathF.Floor(matrix.TransY) + corner.Y, SKSamplingOptions.Default);
        }
        else
        {
            canvas.Scale((IsFlipped(matrix) ? -1 : 1) / painter.PixelsPerUnit, 1 / painter.PixelsPerUnit);
            film.Show(painter, corner.X, corner.Y, s_smooth);
        }

        canvas.Restore();
    }

    public override void Dispose() => _sketch.Dispose();

    /// <summary>Whether a body's height on the canvas is as good as upright and of the same scale both ways.</summary>
    private bool IsStraight(in SKMatrix matrix)
    {
        var turned = MathF.Abs(matrix.SkewX) + MathF.Abs(matrix.SkewY);
        var squeezed = MathF.Abs(MathF.Abs(matrix.ScaleX) - matrix.ScaleY);
        var way = MathF.Abs(matrix.TransX) + MathF.Abs(matrix.TransY);
        var tilted = (MathF.Abs(matrix.Persp0) + MathF.Abs(matrix.Persp1)) * way;
        return (turned + squeezed + tilted) * data.Height < Straight;
    }

    private static bool IsFlipped(in SKMatrix matrix) => matrix.ScaleX * matrix.ScaleY < matrix.SkewX * matrix.SkewY;

    /// <summary>A person is put together in pixels, upright and lit from the left even where the canvas is mirrored.</summary>
    private Shot Aim(in SKMatrix matrix, float pixelsPerUnit, FigureState state, in FigureView view)
    {
        var flipped = IsFlipped(matrix);
        var straight = IsStraight(matrix);
        return new Shot(
            data.Height * pixelsPerUnit,
            flipped ? -state.Turn : state.Turn,
            view.Pitch,
            view.Mirrored != flipped,
            straight ? Share(matrix.TransX) : 0,
            straight ? Share(matrix.TransY) : 0,
            state.Version);

        static float Share(float place) => MathF.Floor((place - MathF.Floor(place)) * Steps) / Steps;
    }

    /// <summary>All that the picture hangs on.</summary>
    private readonly record struct Shot(float Size, float Facing, float Pitch, bool Mirrored, float X, float Y, int Version);
}
