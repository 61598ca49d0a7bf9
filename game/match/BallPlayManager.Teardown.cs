namespace baseballplay;

// Leaving the match.
public partial class BallPlayManager
{
    public void unloadGameResources(bool bFieldDelete, string nextScene) { }
    public IEnumerator<Wait> unloadGameResourcesProcess(bool bFieldDelete, string nextScene) { yield break; }

    public void EventMyDisconnect(string message) { }
    public void EventOtherDisconnect(string message) { }

    public void SetOutGameComponent(bool active) { }
    public void BatterOnOff() { }
    public void PitcherOnOff() { }
    public void ManagerOnOff() { }
}
