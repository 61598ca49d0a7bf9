namespace LateInnings;

/// <summary>Tips to page through.</summary>
public class Ui_TooltipPopup : UIPopup
{
    public Node? PNRLogoImage;
    public Node? bg;
    public Image? TooltipImage;
    public Label? TooltipTitleText;
    public Label? TooltipDescText;
    public Label? PageNo;

    public void Show(bool view) { }

    public void OnClickLeftButton() { }

    public void OnClickRightButton() { }

    public void InitTooltip() { }
}
