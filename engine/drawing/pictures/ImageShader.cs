using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>A picture as the filling of shapes, repeated. Made anew only for another picture or size.</summary>
internal sealed class ImageShader
{
    private SKShader? _shader;
    private SKImage? _image;
    private float _across;
    private float _down;

    /// <param name="image">The picture.</param>
    /// <param name="across">Width of one of its pixels in the units of what is filled.</param>
    /// <param name="down">Height of one of its pixels.</param>
    public SKShader For(SKImage image, float across, float down)
    {
        if (_shader is null || !ReferenceEquals(_image, image) || across != _across || down != _down)
        {
            (_image, _across, _down) = (image, across, down);
            _shader?.Dispose();
            _shader = SKShader.CreateImage(
                image,
                SKShaderTileMode.Repeat,
                SKShaderTileMode.Repeat,
                new SKSamplingOptions(SKFilterMode.Linear),
                SKMatrix.CreateScale(across, down));
        }

        return _shader;
    }
}
