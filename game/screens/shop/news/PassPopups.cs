namespace LateInnings;

/// <summary>Celebrates the pass that was just bought. It can't be closed before it has played.</summary>
public class UI_StarPassPurchaseDirectionPopup : UIPopup
{
    public Node DirectionObject = null!;
    public AnimationPlayer DirectionAnimator = null!;
    public Label ThanksText = null!;

    /// <param name="isOfLastSeason">Its rewards came by letter.</param>
    public void PlaySeasonPassPurchaseCompleteDirection(bool isOfLastSeason = false)
    {
        DeckTexts.Show(ThanksText, isOfLastSeason ? "Shop.Pass.Late" : "Shop.Pass.Thanks");
        DirectionObject.IsOn = true;
        MainManager.Sound.PlayOneShotSound("promotion");
        DirectionAnimator.Trigger("PurchaseComplete");
    }

    public override void CloseUI()
    {
        if (GameConfig.AnimatorIsPlaying(DirectionAnimator))
            return;
        base.CloseUI();
        DirectionObject.IsOn = false;
    }
}

/// <summary>A poster for the season pass. No screen opens it at present; the pass is sold by its information popup.</summary>
public class Ui_PassBuyPopup : UIPopup
{
    public TexturePicture PassTexture = null!;
    public Label CurrentSeasonTitleText = null!;
    public Label PassPrice = null!;
    public Countdown PassEndTimeText = null!;

    /// <param name="PassEndTime">Seconds until the season ends.</param>
    public void SetPassBuyPopup(Texture? picture, long PassEndTime)
    {
        PassTexture.Texture = picture;
        PassTexture.Node.IsOn = picture != null;
        if (MainManager.MyInfo.GetSeasonOnSale() is { } season)
            DeckTexts.Show(CurrentSeasonTitleText, season.SeasonTitle, season.ViewSeasonNum);
        PassPrice.Text = MainManager.MyInfo.PackageProductList?
            .Find(static package => PurchasableItemInfo.isSeasonPass(package.GetStoreProductID()))?.GetProductPrice() ?? "";
        PassEndTimeText.Start(PassEndTime);
    }

    public void OnClickBuyButton()
    {
        CloseUI();
        MainManager.Popup.OpenPopup<Ui_SeasonPassInfoPopup>();
    }
}
