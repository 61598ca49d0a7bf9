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

    private readonly PersonPainter _painter = PersonPainter.Shared;
    private readonly Film _film = new();
    private readonly PartOrder _order = new();
    private Shot _shot;
    private SKPointI _corner;
    private Look _look = null!;
    private int _dress = -1;

    public override void Draw(Painter painter, FigureState state, in FigureView view)
    {
        // A person is put together in pixels, upright and lit from the left even where the canvas is mirrored.
        var canvas = painter.Canvas;
        var matrix = canvas.TotalMatrix;
        var flipped = matrix.ScaleX * matrix.ScaleY < matrix.SkewX * matrix.SkewY;
        var straight = IsStraight(matrix);
        var (x, y) = straight ? (MathF.Floor(matrix.TransX), MathF.Floor(matrix.TransY)) : (matrix.TransX, matrix.TransY);
        Paint(state, new Shot(
            data.Height * painter.PixelsPerUnit,
            flipped ? -state.Turn : state.Turn,
            view.Pitch,
            view.Mirrored != flipped,
            MathF.Floor((matrix.TransX - x) * Steps) / Steps,
            MathF.Floor((matrix.TransY - y) * Steps) / Steps,
            state.Version));

        canvas.Save();
        if (straight)
        {
            canvas.ResetMatrix();
            _film.Show(canvas, x + _corner.X, y + _corner.Y, SKSamplingOptions.Default, painter.PicturePaint());
        }
        else
        {
            canvas.Scale((flipped ? -1 : 1) / painter.PixelsPerUnit, 1 / painter.PixelsPerUnit);
            _film.Show(canvas, _corner.X, _corner.Y, s_smooth, painter.PicturePaint());
        }

        canvas.Restore();
    }

    public override void Dispose() => _film.Dispose();

    /// <summary>Whether a body's height on the canvas is as good as upright and of the same scale both ways.</summary>
    private bool IsStraight(in SKMatrix matrix)
    {
        var turned = MathF.Abs(matrix.SkewX) + MathF.Abs(matrix.SkewY);
        var squeezed = MathF.Abs(MathF.Abs(matrix.ScaleX) - matrix.ScaleY);
        var tilted = (MathF.Abs(matrix.Persp0) + MathF.Abs(matrix.Persp1)) * (MathF.Abs(matrix.TransX) + MathF.Abs(matrix.TransY));
        return (turned + squeezed + tilted) * data.Height < Straight;
    }

    private void Paint(FigureState state, Shot shot)
    {
        if (shot == _shot)
        {
            return;
        }

        _shot = shot;
        if (_dress != state.DressVersion)
        {
            (_look, _dress) = (data.Dress(state), state.DressVersion);
        }

        var view = new View(new Vector2(shot.X, shot.Y), shot.Size * _look.Build.Height, shot.Facing, shot.Pitch, shot.Mirrored);
        _corner = _painter.Paint(_film, _look, new PersonPose(state.Pose), view, _order);
    }

    /// <summary>All that the picture hangs on.</summary>
    private readonly record struct Shot(float Size, float Facing, float Pitch, bool Mirrored, float X, float Y, int Version);
}
