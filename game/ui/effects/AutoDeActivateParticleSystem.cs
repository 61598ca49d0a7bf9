namespace LateInnings;

/// <summary>Hides an effect when its last particle is gone.</summary>
public class AutoDeActivateParticleSystem : Component
{
    private Particles? ps;
    private Action<FigureEntry?>? DeactiveCallback;

    /// <summary>The first who asks is told; the call is made as for the end of a motion, of which there is none.</summary>
    public void SetCompleteCallBack(Action<FigureEntry?> callbackFunc) => DeactiveCallback ??= callbackFunc;

    public void SetActive(bool onoff) => Node.IsOn = onoff;

    protected override void FirstStep() => ps = Get<Particles>();

    protected override void Step()
    {
        if (ps is not { IsAlive: false })
            return;
        Node.IsOn = false;
        DeactiveCallback?.Invoke(null);
    }
}
