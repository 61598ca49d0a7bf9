namespace LateInnings;

/// <summary>Counts how often the machine runs short of memory while a scene is shown.</summary>
public class MemoryWatch : Component
{
    /// <summary>What the analytics call it.</summary>
    public string eventName = "";

    protected override void FirstStep() => Run(Watch());

    private IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.Until(static () => Device.IsShortOfMemory);
            MainManager.Platform.FirebaseLogEvent(eventName);
            yield return Wait.Until(static () => !Device.IsShortOfMemory);
        }
    }
}
