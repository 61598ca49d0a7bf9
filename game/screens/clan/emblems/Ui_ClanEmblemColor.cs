/*
 * Shows one emblem colour with a focus mark, and turns colour data into a Color for other clan
 * screens through GetColor, where null gives white.
 */
namespace LateInnings;

/// <summary>A swatch of the emblem picker.</summary>
public class Ui_ClanEmblemColor : UIItem
{
    public Image color = null!;
    public Node focus = null!;

    public ClanEmblemColorData? Data { get; set; }

    public static Color GetColor(ClanEmblemColorData? data) => data == null ? Color.White : GameConfig.GetColor(data.ColorCode);

    public void Initialize(ClanEmblemColorData? data)
    {
        // Without data the swatch keeps its last tint, though Data still becomes null.
        if (data != null)
            color.Color = GetColor(data);
        Select(false);
        Data = data;
    }

    public void Select(bool active) => focus.IsOn = active;
}
