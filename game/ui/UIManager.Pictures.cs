namespace LateInnings;

public partial class UIManager
{
    public void LoadAtlas(string atlasName) { }

    public void ClearAtlas() { }

    public Sprite? GetAtlas(string atlasName, string spriteName) => null;

    public Sprite? GetIncludeSprite(string spriteName) => null;

    public void SetNationalFlagTexture(Image? image, string? code) { }

    public void PreloadNationalFlagTexture() { }
}
