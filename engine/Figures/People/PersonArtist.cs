using System.Numerics;
using SkiaSharp;

namespace LateInnings.Engine.Figures;

/// <summary>Draws a person as flat inked shapes. The picture is kept until the person looks different.</summary>
internal sealed class PersonArtist(PersonData data) : FigureArtist
{
    /// <summary>A person is drawn anew when he moves by this part of a pixel.</summary>
    private const float Steps = 4;

    private static readonly ThreadLocal<PersonPainter> s_painter = new(static () => new PersonPainter());

    private readonly Film _film = new();
    private readonly float[] _pose = new float[PersonChannels.Count];
    private Shot _shot;
    private SKPointI _corner;
    private Look _look = null!;
    private Look _armoured = null!;

    public override void Draw(SKCanvas canvas, FigureState state, in FigureSpot spot, SKPaint? paint)
    {
        // A person is put together in pixels, upright and lit from the left however the canvas is moved or mirrored.
        var matrix = canvas.TotalMatrix;
        var scale = MathF.Sqrt(MathF.Abs((matrix.ScaleX * matrix.ScaleY) - (matrix.SkewX * matrix.SkewY)));
        var ground = new Vector2(matrix.TransX, matrix.TransY);
        var (x, y) = (MathF.Floor(ground.X), MathF.Floor(ground.Y));
        var shot = new Shot(
            spot.Size * scale,
            state.Facing,
            spot.Pitch,
            spot.Mirrored != matrix.ScaleX < 0,
            MathF.Floor((ground.X - x) * Steps) / Steps,
            MathF.Floor((ground.Y - y) * Steps) / Steps,
            state.Version);
        if (shot.Size < 1)
        {
            return;
        }

        if (shot != _shot || !state.Pose.SequenceEqual(_pose))
        {
            if (shot.Look != _shot.Look || _look is null)
            {
                _look = data.Dress(state);
                _armoured = _look with { Gear = _look.Gear | Gear.Armour };
            }

            state.Pose.CopyTo(_pose);
            _shot = shot;
            Paint();
        }

        canvas.Save();
        canvas.ResetMatrix();
        _film.Show(canvas, x + _corner.X, y + _corner.Y, paint);
        canvas.Restore();
    }

    public override void Dispose() => _film.Dispose();

    private void Paint()
    {
        var pose = new PersonPose(_pose);
        var look = pose.IsArmoured ? _armoured : _look;
        var view = new View(new Vector2(_shot.X, _shot.Y), _shot.Size * look.Build.Height, _shot.Facing, _shot.Pitch, _shot.Mirrored);
        _corner = s_painter.Value!.Paint(_film, look, pose, view);
    }

    /// <summary>All that the picture hangs on beside the pose.</summary>
    private readonly record struct Shot(float Size, float Facing, float Pitch, bool Mirrored, float X, float Y, int Look);
}
