/*
 * Shows a ball's name, icon and count in different places of the game. Each entry method first
 * fills in the data, mostly through Show, and then lets Frame choose the parts that this place
 * displays. A click hands the item itself to the stored callback, which can ask GetBallInfo for
 * the ball.
 */
using System.Globalization;

namespace LateInnings;

/// <summary>A kind of ball in a list.</summary>
public class Ui_BallDeckItem : UIItem
{
    public Node? SlotObject;
    public Node BallItemObject = null!;
    public Node? BallRarityBG;
    public Node? SelectImageObject;
    public Label BallNameText = null!;
    public Label BallHaveCountText = null!;
    public Image BallIcon = null!;
    public Button BallButton = null!;

    public Action<Ui_BallDeckItem>? CallbackClickBallItem;

    /// <summary>None when the item shows a row of the tables.</summary>
    private BallInfo? ballInfo;

    public void SetBallDeckItemByDeck(BallInfo ball_info, Action<Ui_BallDeckItem>? CallBackClickFunc)
    {
        Show(ball_info, CallBackClickFunc);
        Frame(slot: true, rarity: true, selected: false, button: true);
    }

    /// <summary>
    /// The selection mark takes isEquip as it is now; a later change shows only after another call.
    /// </summary>
    public void SetBallDeckItemByInGameSelectPopup(BallInfo ball_info, Action<Ui_BallDeckItem>? CallBackClickFunc)
    {
        Show(ball_info, CallBackClickFunc);
        Frame(slot: true, rarity: true, selected: ball_info.isEquip, button: false);
    }

    public void SetBallDeckItemByBallInfoPopup(BallInfo ball_info)
    {
        Show(ball_info, null);
        Frame(slot: true, rarity: true, selected: false, button: false);
    }

    public void SetBallDeckItemByShopProductPopup(BallInfo ball_info)
    {
        Show(ball_info, null);
        Frame(slot: false, rarity: false, selected: false, button: false);
    }

    /// <summary>
    /// A table row has no BallInfo, so the ball and callback of an earlier use are cleared, and the
    /// count comes from the caller.
    /// </summary>
    public void SetBallDeckItemByBallBaseData(BallBaseData ballData, int amount)
    {
        (ballInfo, CallbackClickBallItem) = (null, null);
        Fill(ballData.NameId, MainManager.UI.GetAtlas("Ball", ballData.IconTag), amount);
        Frame(slot: false, rarity: true, selected: false, button: false);
    }

    /// <summary>
    /// The invariant culture keeps the separator the same in every language: 1234 becomes X1,234.
    /// </summary>
    public void SetBallHaveCount(int Quantity) =>
        BallHaveCountText.Text = string.Create(CultureInfo.InvariantCulture, $"X{Quantity:n0}");

    public BallInfo? GetBallInfo() => ballInfo;

    public void OnClickBallItem() => CallbackClickBallItem?.Invoke(this);

    public void ShowBallName(bool view) => BallNameText.Node.IsOn = view;

    public void ShowSlotObject(bool view) => SlotObject?.IsOn = view;

    public void ShowRariyBG(bool view) => BallRarityBG?.IsOn = view;

    public void ShowSelectImage(bool view) => SelectImageObject?.IsOn = view;

    private void Show(BallInfo ball, Action<Ui_BallDeckItem>? clicked)
    {
        (ballInfo, CallbackClickBallItem) = (ball, clicked);
        Fill(ball.GetBallNameID(), ball.GetBallSprite(), ball.BallHaveCount);
    }

    private void Fill(string nameKey, Sprite? icon, int count)
    {
        BallNameText.Text = MainManager.Localization.GetUILocalizedValue(nameKey, BallNameText);
        // Each fill hides the name, so ShowBallName(true) has to come after the method that sets
        // the ball.
        ShowBallName(false);
        BallIcon.Sprite = icon;
        SetBallHaveCount(count);
    }

    /// <summary>
    /// Sets all four parts each time, so that a reused item keeps nothing of its former look.
    /// </summary>
    private void Frame(bool slot, bool rarity, bool selected, bool button)
    {
        ShowSlotObject(slot);
        ShowRariyBG(rarity);
        ShowSelectImage(selected);
        BallButton.Enabled = button;
    }
}
