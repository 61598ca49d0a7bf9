using SkiaSharp;

namespace LateInnings.Engine;

/// <summary>The window's inside, to be drawn on.</summary>
internal interface IWindowPicture : IDisposable
{
    /// <summary>Says in the log how the game draws.</summary>
    string Description { get; }

    SKSurface Begin(SKSizeI size);

    void Show();
}
