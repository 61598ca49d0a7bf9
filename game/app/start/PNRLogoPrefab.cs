namespace LateInnings;

/// <summary>Logo and tip of a loading screen.</summary>
public class PNRLogoPrefab : Component
{
    public static int ToolTipSelectedIndex;

    public Node? PNRNormalBackground;
    public Node? PNRNormalLogo;
    public Node? PNREventBackground;
    public Node? PNREventLogo;
    public Node? ToolTipObject;
    public Node? PNRToolTipBackground;
    public Image? PNRToolTipImage;
    public Label? PNRToolTipTitleText;
    public Label? PNRToolTipDescText;
    public Label? WifiCheckText;
}
