namespace LateInnings;

/// <summary>A kind of ball in a list.</summary>
public class Ui_BallDeckItem : UIItem
{
    public BallInfo? ballInfo;
    public Action<Ui_BallDeckItem>? CallbackClickBallItem;

    public void SetBallDeckItemByDeck(BallInfo ball_info, Action<Ui_BallDeckItem>? CallBackClickFunc) { }

    public void SetBallDeckItemByInGameSelectPopup(BallInfo ball_info, Action<Ui_BallDeckItem>? CallBackClickFunc) { }

    public void SetBallDeckItemByBallInfoPopup(BallInfo ball_info) { }

    public void SetBallDeckItemByShopProductPopup(BallInfo ball_info) { }

    public void SetBallDeckItemByBallBaseData(BallBaseData ballData, int amount) { }

    public void SetBallHaveCount(int Quantity) { }

    public BallInfo? GetBallInfo() => null;

    public void OnClickBallItem() { }

    public void ShowBallName(bool view) { }

    public void ShowSlotObject(bool view) { }

    public void ShowRariyBG(bool view) { }

    public void ShowSelectImage(bool view) { }
}
