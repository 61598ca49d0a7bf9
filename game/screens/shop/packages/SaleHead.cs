namespace LateInnings;

/// <summary>A banner or popup that sells a package.</summary>
public interface ISaleScreen
{
    void OnClickBuyButton();

    void OnClickInfoButton();

    void CloseUI();
}

/// <summary>
/// What all banners and offers tell of a package: name, colours, value, price, what is left and for how long. Its buttons go
/// to the screen around it, which a downloaded view can't name.
/// </summary>
public class SaleHead : Component
{
    public Node? ProductObject;
    public UIGradient BodyGradient = null!;
    public Label TitleText = null!;
    public UITextGradient TitleGradient = null!;
    public Label ValueText = null!;

    /// <summary>None where the price is in gems or coins.</summary>
    public Label? PriceText;
    public Label RemainText = null!;
    public Countdown SalePeriodText = null!;
    public Node ProbObject = null!;
    public Node InfoButton = null!;
    public Node? WiderrufsrechtObject;
    public Node? DontShowTodayToggleObject;
    public Toggle? DontShowTodayToggle;

    /// <summary>They take the package's first colour, and its second.</summary>
    public Image[] Rays = [];
    public Image[] Tray = [];

    private ISaleScreen? Screen => Node.FindAbove<ISaleScreen>();

    public void Show(PurchasableItemInfo package)
    {
        (BodyGradient.m_color1, BodyGradient.m_color2) = (package.GetBackgroundColor1(), package.GetBackgroundColor2());
        (TitleGradient.m_color1, TitleGradient.m_color2) = (package.GetTitleColor1(), package.GetTitleColor2());
        Array.ForEach(Rays, picture => picture.Color = BodyGradient.m_color1);
        Array.ForEach(Tray, picture => picture.Color = BodyGradient.m_color2);
        SetTitle(package.GetItemNameiD());
        ValueText.Text = package.GetValueText();
        ValueText.Node.Parent!.IsOn = !package.IsValueEmpty();
        PriceText?.Text = package.GetProductPrice();
        ProbObject.IsOn = ShopMainProduct.ContainsBag(package);
        WiderrufsrechtObject?.IsOn = GameConfig.isKorean;
        ShowWhatIsLeft(package);
        if (ProductObject != null)
            ShopMainProduct.Download(ProductObject, package.GetIconTag());
    }

    public void SetTitle(string key) => DeckTexts.Show(TitleText, key);

    public void ShowWhatIsLeft(PurchasableItemInfo package)
    {
        var left = package.TotalSoldCount - package.UserTotalSoldCount;
        RemainText.Node.Parent!.IsOn = left > 0 && !package.IsDailySoldOut();
        DeckTexts.Show(RemainText, "Shop_Package_101_PurchaseInfo", left);
        MainManager.Localization.SetFont(SalePeriodText.Get<Label>()!);
        SalePeriodText.Node.Parent!.IsOn = !package.IsSalePeriodSeason();
        SalePeriodText.Follow(() => (long)package.GetEndTimebyLongType());
    }

    /// <summary>What lies on the stage pops up, one thing after another.</summary>
    public void PopContents()
    {
        foreach (var (i, piece) in Node.FindAll<StagePiece>().Index())
            piece.Pop(turn: i);
    }

    private void OnClickBuy() => Screen?.OnClickBuyButton();

    private void OnClickInfo() => Screen?.OnClickInfoButton();

    private void OnClickExit() => Screen?.CloseUI();

    private void OnClickProbButton() => Ui_WebViewPopup.OpenProbabilityNotice();

    private void OnClickWiderrufsrechtObject() => Ui_WebViewPopup.OpenWithdrawalofSubscription();

    private void OnTick(bool isTicked) => Node.FindAbove<Ui_SpecialPackage_Popup>()?.OnToggleStateChage(isTicked);
}
