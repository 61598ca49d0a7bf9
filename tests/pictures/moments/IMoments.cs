namespace LateInnings.Pictures;

/// <summary>The moments of one area of the game. <see cref="MomentStudio"/> finds each such class by itself.</summary>
internal interface IMoments
{
    /// <summary>By the picture's name: what opens and fills its screens in a fresh world.</summary>
    Dictionary<string, Action> Moments { get; }
}
