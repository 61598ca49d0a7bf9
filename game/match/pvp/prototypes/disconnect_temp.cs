namespace LateInnings;

/// <summary>Goes back to the start page at a touch.</summary>
public class disconnect_temp : Component
{
    protected override void Step()
    {
        if (TouchInput.Current.IsMouseReleased)
            World.Current.Scenes.Load(SceneNames.StartPage);
    }
}
