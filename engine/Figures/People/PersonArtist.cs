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

    private readonly Film _film = new();
    private readonly PartOrder _order = new();
    private readonly Traces _traces = new();
    private Shot _shot;
    private SKPointI _corner;
    private Look _look = null!;
    private int _dress = -1;

    /// <summary>New clothes are left to <see cref="Draw"/>: the wardrobe serves one at a time.</summary>
    public override void PaintAhead(in SKMatrix place, float pixelsPerUnit, FigureState state, in FigureView view)
    {
        if (_dress == state.DressVersion)
        {
            Paint(state, Aim(place, pixelsPerUnit, state, view));
        }
    }

    public override void Draw(Painter painter, FigureState state, in FigureView view)
    {
        var canvas = painter.Canvas;
        var matrix = canvas.TotalMatrix;
        Paint(state, Aim(matrix, painter.PixelsPerUnit, state, view));
        canvas.Save();
        if (IsStraight(matrix))
        {
            canvas.ResetMatrix();
            _film.Show(
                canvas, MathF.Floor(matrix.TransX) + _corner.X, MathF.Floor(matrix.TransY) + _corner.Y, SKSamplingOptions.Default,
                painter.PicturePaint());
        }
        else
        {
            canvas.Scale((IsFlipped(matrix) ? -1 : 1) / painter.PixelsPerUnit, 1 / painter.PixelsPerUnit);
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
        _traces.Follow(state, _look);
        _corner = PersonPainter.Shared.Paint(_film, _look, new PersonPose(state.Pose), view, _order, _traces);
    }

    /// <summary>All that the picture hangs on.</summary>
    private readonly record struct Shot(float Size, float Facing, float Pitch, bool Mirrored, float X, float Y, int Version);
}
