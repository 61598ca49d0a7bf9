namespace LateInnings;

/// <summary>Root of all screens outside a match. An override calls its base first.</summary>
public abstract class UIBase : Component, UIEventHandler
{
    /// <summary>Whoever fades in leaves in the same way.</summary>
    protected virtual bool FadesAway => Get<WindowEntrance>() != null;

    /// <summary>Once, when the screen is made.</summary>
    public virtual void Initialize() { }

    /// <summary>Once, when the screen ends.</summary>
    public virtual void Uninitialize() => Destroy();

    /// <summary>The screen is on top again because the one above it was closed.</summary>
    public virtual void OpenUI() { }

    /// <summary>Closes the screen as the back key does, also when another has been opened since.</summary>
    public virtual void CloseUI() => MainManager.UI.DeleteStackElement(this);

    /// <summary>For screens with something to do before their first step.</summary>
    public virtual void Start() { }

    /// <summary>For screens with something to do in every step.</summary>
    public virtual void Update() { }

    /// <summary>A screen answers the events that concern it; by itself, none.</summary>
    public virtual void OnRecieveEvent(GameDefine.eUIEvnet uiEvent) { }

    protected void Hide()
    {
        if (FadesAway)
            ClosingPicture.Leave(Node);
        Node.IsOn = false;
    }

    protected override void Created() => Initialize();

    protected override void Destroyed() => Uninitialize();

    protected override void FirstStep() => Start();

    protected override void Step() => Update();
}
