/*
 * Fills a sheet's head with its name, description and rarity, where one clamped index picks both
 * the backdrop sprite and the plate colour.
 */
namespace LateInnings;

/// <summary>The top of a sheet, in the colours of a rarity.</summary>
public class SheetHead : Component
{
    private static readonly string[] rarities = ["common", "rare", "hero", "legend"];

    public Image Backdrop = null!;
    public Label Title = null!;
    public Image RarityPlate = null!;
    public Label RarityText = null!;
    public Label Description = null!;
    /// <summary>By rarity.</summary>
    public Color[] plateColors = [];

    public void Show(string nameKey, string descriptionKey, GameDefine.eCardRarity rarity)
    {
        // A rarity outside the list takes the nearest end: 7 becomes 3, "legend". plateColors
        // needs an entry for each index that can result.
        var index = Math.Clamp((int)rarity, 0, rarities.Length - 1);
        Backdrop.Sprite = MainManager.UI.GetAtlas("Card", "sheet_head_" + rarities[index]);
        RarityPlate.Color = plateColors[index];
        RarityText.Text = GameConfig.GetCardRarityString(rarity, RarityText);
        DeckTexts.Show(Title, nameKey);
        // An empty key clears the label without a text lookup.
        Description.Text = descriptionKey == "" ? "" : DeckTexts.Of(descriptionKey);
    }
}
