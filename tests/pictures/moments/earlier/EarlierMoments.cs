using LateInnings.Earlier;

namespace LateInnings.Pictures;

/// <summary>Moments of one earlier display, each in a match of its driver.</summary>
internal abstract class EarlierMoments<T>(string prefix) : IMoments where T : Driver, new()
{
    public Dictionary<string, Action> Moments =>
        Scenes.ToDictionary(scene => $"{prefix}_{scene.Key}", static scene => (Action)(() =>
    {
        var driver = new T();
        scene.Value(driver);
        StagedMatch.Live = driver.Live;
    }));

    protected abstract Dictionary<string, Action<T>> Scenes { get; }
}
