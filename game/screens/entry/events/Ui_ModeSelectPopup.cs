/*
 * Builds the list once, while the popup is initialized: the modes are sorted by view order, closed
 * ones are dropped, and each one left gets a prepared slot with a new Ui_ModeSelectItem in it.
 */
namespace LateInnings;

/// <summary>The ways to play beside the ordinary match. The list is made once, of what is open then.</summary>
public class Ui_ModeSelectPopup : UIPopup
{
    private const int FriendMode = 1, LastEventMode = 4;

    public List<Node> SelectModeScrollSlot = [];

    protected override bool ClosesBesideGuide => true;

    public override void Initialize()
    {
        base.Initialize();
        SetSelectModeScroll();
    }

    public void SetSelectModeScroll()
    {
        var modes = (MainManager.Database.LoadModeSettingData() ?? []).OrderBy(static mode => mode.ViewOrder).Where(IsOpen);
        // Zip ends with the shorter list, so open modes beyond the last slot are left out. Closed
        // modes are filtered before, and so leave no gap.
        foreach (var (mode, slot) in modes.Zip(SelectModeScrollSlot))
        {
            slot.IsOn = true;
            var item = MainManager.UI.NewUIItem<Ui_ModeSelectItem>(slot.Children[0]);
            if (mode.Idx == FriendMode)
                item?.SetModeSelectItemFriendMatching(mode.Idx);
            else
                item?.SetModeSelectItemEventGame(mode.Idx);
        }
    }

    /// <summary>
    /// Index 3 is open while event 2 is running; index 0 or 5 is refused.
    /// </summary>
    private static bool IsOpen(ModeSettingData mode) => mode.Idx switch
    {
        FriendMode => GameConfig.PlayWithFriendEnable,
        > FriendMode and <= LastEventMode => MainManager.MyInfo.GetCurrentEventGame(mode.Idx - 1) != null,
        _ => false,
    };
}
