namespace LateInnings;

/// <summary>Softens a picture.</summary>
public class SpriteBlur : Component
{
    /// <summary>Units over which it is softened.</summary>
    public float strength_value = 8;
    /// <summary>How colourful it stays; 1 leaves its colours.</summary>
    public float vibrancy_value = 1;

    protected override void Created()
    {
        if (Get<Image>() is not { } image)
            return;
        image.Material = MainManager.AssetBundle.ResourcesLoad<Material>("UI/Blur", "UIBlurHQ");
        if (image.GetOwnMaterial() is { } material)
        {
            material.SetNumber("_Blur", strength_value);
            material.SetNumber("_Vibrancy", vibrancy_value);
        }
    }
}
