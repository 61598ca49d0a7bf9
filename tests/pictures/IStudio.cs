using SkiaSharp;

namespace LateInnings.Pictures;

/// <summary>Draws one kind of picture.</summary>
internal interface IStudio
{
    /// <summary>What it draws, for the list.</summary>
    string Title { get; }

    IReadOnlyList<string> Names { get; }

    /// <summary>Draws the one of this name, which is among <see cref="Names"/>.</summary>
    SKImage Draw(string name, Request request);
}
