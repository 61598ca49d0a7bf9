/*
 * Accepts a call to show its one menu, without any effect.
 */
namespace LateInnings;

/// <summary>Options.</summary>
public class Ui_GameOptionPopup : UIPopup
{
    public enum MenuType { Setting }

    public void Show(MenuType menu) { }
}
