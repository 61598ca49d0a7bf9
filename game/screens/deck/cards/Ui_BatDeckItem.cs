/*
 * Shows a bat's icon and count in lists and popups. The setters that take a bat go through Fill,
 * which brings the reused item into one plain state, and then change what their place needs, so
 * those changes must come after it. The BatInfo is kept for GetBatInfo, and a tap hands the item
 * itself to CallbackClickBatItem.
 */
namespace LateInnings;

/// <summary>A kind of bat in a list.</summary>
public class Ui_BatDeckItem : UIItem
{
    /// <summary>
    /// This node and the next two may be null in a layout; the methods that switch them then do
    /// nothing.
    /// </summary>
    public Node? SlotObject;
    public Node? BatRarityBG;
    public Node? SelectImageObject;
    public Label BatNameText = null!;
    public Label BatHaveCountText = null!;
    public Image BatIcon = null!;
    public Button BatButton = null!;

    public Action<Ui_BatDeckItem>? CallbackClickBatItem;

    /// <summary>None when the item shows a row of the tables.</summary>
    private BatInfo? batInfo;

    public void SetBatDeckItemByDeck(BatInfo bat, Action<Ui_BatDeckItem>? clicked)
    {
        Show(bat, clicked);
        // Has to follow Show, since Fill switches the button off.
        BatButton.Enabled = true;
    }

    public void SetBatDeckItemByBatInfoPopup(BatInfo bat) => Show(bat, null);

    public void SetBatDeckItemByInGameSelectPopup(BatInfo bat, Action<Ui_BatDeckItem>? clicked)
    {
        Show(bat, clicked);
        // Fill has just hidden the mark, so an equipped bat gets it back here.
        ShowSelectImage(bat.isEquip);
    }

    public void SetBatDeckItemByShopProductPopup(BatInfo bat)
    {
        Show(bat, null);
        ShowSlotObject(false);
        ShowRariyBG(false);
    }

    /// <summary>
    /// A table row has no BatInfo: GetBatInfo gives null afterwards, and the count comes from the
    /// caller.
    /// </summary>
    public void SetBatDeckItemByBatBaseData(BatBaseData bat, int amount)
    {
        (batInfo, CallbackClickBatItem) = (null, null);
        Fill(bat.NameId, MainManager.UI.GetAtlas("Bat", bat.IconTag), amount);
        ShowSlotObject(false);
    }

    public void SetBatHaveCount(int Quantity) => BatHaveCountText.Text = "X" + DeckTexts.Number(Quantity);

    public BatInfo? GetBatInfo() => batInfo;

    public void OnClickBatItem() => CallbackClickBatItem?.Invoke(this);

    public void ShowBatName(bool view) => BatNameText.Node.IsOn = view;

    public void ShowSlotObject(bool view) => SlotObject?.IsOn = view;

    public void ShowRariyBG(bool view) => BatRarityBG?.IsOn = view;

    public void ShowSelectImage(bool view) => SelectImageObject?.IsOn = view;

    private void Show(BatInfo bat, Action<Ui_BatDeckItem>? clicked)
    {
        (batInfo, CallbackClickBatItem) = (bat, clicked);
        Fill(bat.GetBatNameID(), bat.GetBatSprite(), bat.BatHaveCount);
    }

    /// <summary>In its slot, not chosen, and deaf to taps.</summary>
    private void Fill(string nameKey, Sprite? icon, int count)
    {
        DeckTexts.Show(BatNameText, nameKey);
        BatIcon.Sprite = icon;
        SetBatHaveCount(count);
        // The name is written but stays hidden until ShowBatName(true).
        ShowBatName(false);
        ShowSlotObject(true);
        ShowRariyBG(true);
        ShowSelectImage(false);
        BatButton.Enabled = false;
    }
}
