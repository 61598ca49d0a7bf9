namespace LateInnings;

/// <summary>Tells the engine where the game's scenes and texts are.</summary>
public static class GameContent
{
    /// <summary>To be called for every new world, before its first scene.</summary>
    public static void Connect(World world)
    {
        Layout.FindText = static key => MainManager.Localization.FindText(key);
        world.Scenes.Source = static name => Bundle.BuiltIn.Load<Layout>("scenes/" + name) is { } scene ? scene.Fill : null;
    }
}
