namespace LateInnings;

/// <summary>Shows a picture that the program itself brings.</summary>
public class SpriteLoader : Component
{
    public string folder = "";
    public string filename = "";

    protected override void Created() => Get<Image>()?.Sprite = MainManager.AssetBundle.ResourcesLoad<Sprite>(folder, filename);
}
