namespace baseballplay;

/// <summary>Clears up what a match leaves behind when the way leads back.</summary>
public class UIOutGameLoading : Component
{
    protected override void FirstStep() => After(1, ClearUp);

    private void ClearUp()
    {
        World.Current.FindTagged("FIELDINGVIEW_TAG")?.Destroy();
        CameraManager.GetInstance?.Node.Destroy();
    }
}
