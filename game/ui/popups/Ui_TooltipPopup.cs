/*
 * Pages through the rows of the tip table whose ViewOrder isn't 0, round and round in that order.
 * Initialize reads them into LoadTooltip, Open goes back to the first one, and the two buttons
 * move currentPage through Turn. ShowPage then draws whatever currentPage points at, so it has to
 * follow a change of either field.
 */
namespace LateInnings;

/// <summary>The game's tips, to page through.</summary>
public class Ui_TooltipPopup : UIPopup
{
    public Node PNRLogoImage = null!;
    public Node bg = null!;
    public Image TooltipImage = null!;
    public Label TooltipTitleText = null!;
    public Label TooltipDescText = null!;
    public Label PageNo = null!;

    private List<TooltipBaseData> LoadTooltip = [];
    private int currentPage;

    public void Show(bool view)
    {
        Node.IsOn = view;
        if (view)
            Open();
    }

    public void OnClickLeftButton() => Turn(-1);

    public void OnClickRightButton() => Turn(1);

    public void InitTooltip() => LoadTooltip =
    [
        .. (MainManager.Database.LoadToolTIpBaseData() ?? [])
            .Where(static row => row.ViewOrder != 0).OrderBy(static row => row.ViewOrder),
    ];

    public override void Initialize()
    {
        base.Initialize();
        Resolution.CoverScreen(bg);
        InitTooltip();
    }

    public override void Open()
    {
        base.Open();
        currentPage = 0;
        ShowPage();
    }

    private void Turn(int way)
    {
        // Adding Count keeps the remainder from going below zero: with 5 tips, left from page 0
        // gives (0 - 1 + 5) % 5 = 4, the last. An empty list would divide by zero.
        if (LoadTooltip.Count > 0)
            currentPage = (currentPage + way + LoadTooltip.Count) % LoadTooltip.Count;
        ShowPage();
    }

    private void ShowPage()
    {
        var page = LoadTooltip.ElementAtOrDefault(currentPage);
        var picture = page is null ? null : MainManager.Download.GetDownloadSprite(page.Imagetag);
        TooltipImage.Sprite = picture;
        PNRLogoImage.IsOn = picture is null;
        TooltipTitleText.Text = TextOf(page?.TitleTextKey, TooltipTitleText);
        TooltipDescText.Text = TextOf(page?.ContentsTextKey, TooltipDescText);
        PageNo.Text = page is null ? "0/0" : $"{currentPage + 1}/{LoadTooltip.Count}";
    }

    private static string TextOf(string? key, Label label) =>
        string.IsNullOrEmpty(key) ? "" : MainManager.Localization.GetUILocalizedValue(key, label);
}
