using SkiaSharp;

namespace LateInnings.Desktop;

/// <summary>The window's inside, to be drawn on.</summary>
internal interface IPicture : IDisposable
{
    /// <summary>Says in the log how the game draws.</summary>
    string Description { get; }

    SKSurface Begin(SKSizeI size);

    void Show();
}
