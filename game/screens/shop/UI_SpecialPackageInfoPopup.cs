namespace LateInnings;

/// <summary>What is in a package, page by page.</summary>
public class UI_SpecialPackageInfoPopup : UIPopup
{
}
