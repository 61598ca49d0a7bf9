namespace LateInnings;

/// <summary>A clan's emblem: a body in the clan's colour below lines that are never tinted.</summary>
public class Ui_ClanEmblemIcon : UIItem
{
    public Image skin = null!;
    public Image frame = null!;
    /// <summary>Marks it in the picker.</summary>
    public Node? focus;

    public ClanEmblemBaseData? IconData { get; set; }

    public ClanEmblemColorData? ColorData { get; set; }

    /// <summary>Shows the emblem of two numbers, as the server names them.</summary>
    public void Show(int icon, int color) =>
        Show(MainManager.Database.LoadClanEmblemBaseData(icon), MainManager.Database.LoadClanEmblemColorData(color));

    public void Show(ClanEmblemBaseData? icon, ClanEmblemColorData? color)
    {
        Initialize(icon);
        SetSkinColor(color);
    }

    /// <summary>Takes a shape. Without one the pictures stay.</summary>
    public void Initialize(ClanEmblemBaseData? data) => Take(data, static name => MainManager.UI.GetAtlas("Emblem", name));

    public void Initialize_ingame(ClanEmblemBaseData? data) => Take(data, static name => Bundle.Find<Sprite>(name));

    public void SetSkinColor(ClanEmblemColorData? data)
    {
        skin.Color = Ui_ClanEmblemColor.GetColor(data);
        ColorData = data;
    }

    public void Select(bool active) => focus?.IsOn = active;

    private void Take(ClanEmblemBaseData? data, Func<string, Sprite?> find)
    {
        if (data != null)
            (skin.Sprite, frame.Sprite) = (find(data.IconTag), find($"{data.IconTag}_L"));
        Select(false);
        IconData = data;
    }
}
