/*
 * Lets the player choose an emblem's shape and colour from two lists and hands the pair to a
 * callback. Initialize builds a row for each table entry and selects the first of both. A caller
 * then marks its current pair with Setting and calls Show after it, because Show takes the
 * selection of that moment as the one to return to. Taps go through Select, which keeps the other
 * half.
 */
namespace LateInnings;

/// <summary>Picks a shape and a colour. It keeps the pair that was confirmed last.</summary>
public class Ui_ClanEmblemPopup : UIPopup
{
    public Ui_ClanEmblemIcon emblemIcon = null!;
    public Ui_ClanEmblemColor emblemColor = null!;

    private RowList<Ui_ClanEmblemIcon> emblemIconList = null!;
    private RowList<Ui_ClanEmblemColor> emblemColorList = null!;
    private (Ui_ClanEmblemIcon? Icon, Ui_ClanEmblemColor? Color) selected;
    private (Ui_ClanEmblemIcon? Icon, Ui_ClanEmblemColor? Color) original;
    private Action<ClanEmblemBaseData, ClanEmblemColorData>? callback;

    public ClanEmblemBaseData? EmblemIcon => selected.Icon?.IconData;

    /// <summary>
    /// Read from the chosen shape, not from selected.Color: Select tints that shape with the chosen
    /// colour's data, so the two agree.
    /// </summary>
    public ClanEmblemColorData? EmblemColor => selected.Icon?.ColorData;

    public override void Initialize()
    {
        base.Initialize();
        (emblemIconList, emblemColorList) = (new(emblemIcon), new(emblemColor));
        emblemIconList.Fill(MainManager.Database.LoadClanEmblemBaseDatas() ?? [], (item, row, _) =>
        {
            item.Initialize(row);
            item.Get<Button>()!.Clicked.Add(() => OnClickEmblemIconButton(item), this);
        });
        emblemColorList.Fill(MainManager.Database.LoadClanEmblemColorDatas() ?? [], (item, row, _) =>
        {
            item.Initialize(row);
            item.Get<Button>()!.Clicked.Add(() => OnClickEmblemColorButton(item), this);
        });
        Select(emblemIconList.FirstOrDefault(), emblemColorList.FirstOrDefault());
    }

    public void Show(Action<ClanEmblemBaseData, ClanEmblemColorData>? callback) =>
        (this.callback, original) = (callback, selected);

    /// <summary>Selects a pair. What the tables don't know leaves its half as it is.</summary>
    public void Setting(ClanEmblemBaseData? icon, ClanEmblemColorData? color) => Select(
        emblemIconList.FirstOrDefault(item => item.IconData?.Idx == icon?.Idx),
        emblemColorList.FirstOrDefault(item => item.Data?.Idx == color?.Idx));

    public void OnClickEmblemIconButton(Ui_ClanEmblemIcon? emblemIcon) => Select(emblemIcon, null);

    public void OnClickEmblemColorButton(Ui_ClanEmblemColor? emblemColor) => Select(null, emblemColor);

    public void OnClickConfirmButton()
    {
        // The callback needs both halves; with one missing the popup just closes.
        if (EmblemIcon is { } icon && EmblemColor is { } color)
            callback?.Invoke(icon, color);
        // Must come before CloseUI, which selects original again and would otherwise undo the
        // confirmed choice.
        original = selected;
        CloseUI();
    }

    public override void CloseUI()
    {
        base.CloseUI();
        Select(original.Icon, original.Color);
    }

    /// <summary>Only the selected shape wears the colour.</summary>
    private void Select(Ui_ClanEmblemIcon? icon, Ui_ClanEmblemColor? color)
    {
        // Null means unchanged: a tap on a colour calls Select(null, colour), so the shape stays
        // and only gets a new tint below.
        selected = (icon ?? selected.Icon, color ?? selected.Color);
        foreach (var item in emblemIconList)
        {
            item.Select(item == selected.Icon);
            // The other shapes get null, which GetColor turns into white.
            item.SetSkinColor(item == selected.Icon ? selected.Color?.Data : null);
        }
        foreach (var item in emblemColorList)
            item.Select(item == selected.Color);
    }
}
