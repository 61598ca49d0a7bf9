namespace LateInnings;

/// <summary>The pictures of a tier's mark: the badge, and a branch on each side.</summary>
public class Ui_TierUnit : Component
{
    public Image mark = null!, left = null!, right = null!;
    /// <summary>Takes the rich pictures, which are too fine for a row of a list.</summary>
    public bool isLarge;

    private Image[] Pictures => [mark, left, right];

    public void Initialize(GameDefine.Tier tier)
    {
        var row = MainManager.Database.LoadUltimateArenaTierDataByIdx((int)tier);
        var (atlas, size) = isLarge ? ("TierLarge", "_Large") : ("Tier", "");
        mark.Sprite = row == null
            ? MainManager.UI.GetAtlas("Tier", "TierIcon_None")
            : MainManager.UI.GetAtlas(atlas, row.TierIconName + size);
        left.Sprite = right.Sprite = MainManager.UI.GetAtlas(atlas, $"Tier_{Ui_SurvivalObject.GetGroup(tier)}0{size}");
        left.Node.IsOn = right.Node.IsOn = row != null;
    }

    public void SetMaterial(Material? material) => Array.ForEach(Pictures, picture => picture.Material = material);

    public void SetMaterialValue(string property, float value) =>
        Array.ForEach(Pictures, picture => picture.GetOwnMaterial()?.SetNumber(property, value));

    public void SetAlpha(float alpha) => Array.ForEach(Pictures, picture => picture.Alpha = alpha);
}
