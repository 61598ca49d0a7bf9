using static LateInnings.GameDefine.Tier;

namespace LateInnings;

/// <summary>A tier's badge in its wreath, with a light behind it if wanted. Who has no rank gets a bare grey one.</summary>
public class Ui_SurvivalTierMark : Ui_SurvivalObject
{
    public Ui_TierUnit unit = null!;
    /// <summary>Holds the light: an effect for the two best groups, a tinted <see cref="glow"/> for the others.</summary>
    public Group? glowCanvasGroup;
    public Image? glow;
    public float lowestGlowScale = 0.85f;

    private Node? glowFx;

    public GameDefine.Tier Tier { get; private set; }

    public void Initialize(GameDefine.Tier tier, bool glow)
    {
        Tier = tier;
        unit.Initialize(tier);
        glowCanvasGroup?.Node.IsOn = glow && tier != None;
        if (glow && glowCanvasGroup != null)
            SetGlow(glowCanvasGroup.Node);
    }

    public void SetMaterial(Material? material) => unit.SetMaterial(material);

    public void SetVisible(string property, float value) => unit.SetMaterialValue(property, value);

    public void SetAlpha(float alpha)
    {
        unit.SetAlpha(alpha);
        SetGlowCanvasGroup(alpha);
    }

    public void SetGlowCanvasGroup(float alpha) => glowCanvasGroup?.Alpha = alpha;

    private void SetGlow(Node holder)
    {
        glowFx?.Destroy();
        var group = GetGroup(Tier);
        glowFx = group <= 'B'
            ? MainManager.AssetBundle.ResourcesLoad<Layout>("Effect", $"ArenaTierAuraFx{group}")?.Create(holder)
            : null;
        glow?.Node.IsOn = glowFx == null;
        glow?.Color = GetFontColor(Tier).color;
        glow?.Node.LocalScale = new(group == 'D' ? lowestGlowScale : 1);
        SetGlowCanvasGroup(1);
    }
}
