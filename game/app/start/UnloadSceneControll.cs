namespace LateInnings;

/// <summary>Nothing but a moment in which the old start can end, before a new one begins.</summary>
public class UnloadSceneControll : Component
{
    protected override void Created() => MainManager.AssetBundle.ResourcesUnloadUnusedAssets(true);

    protected override void FirstStep() => World.Current.Scenes.Load(SceneNames.Logo);
}
