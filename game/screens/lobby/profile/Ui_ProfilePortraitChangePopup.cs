/*
 * Lets the player pick a portrait and a flag, and sends the choice to the server. Open copies his
 * saved portrait and flag into SelectPortraitIndex and mySelectedCountryCode. Clicks on items come
 * back through the two callbacks, which change only these fields and then call ShowChoice to
 * redraw the marks and the button. Nothing is saved until a save handler sends its request.
 * ShowTab fills a tab's list when it is first shown, so either list may still be empty while the
 * other is in use.
 */
namespace LateInnings;

/// <summary>Chooses portrait and flag. One button saves both.</summary>
public class Ui_ProfilePortraitChangePopup : UIPopup
{
    private const int PortraitTab = 0, FlagTab = 1, OwnPhoto = 0;
    private const string PlainFlag = "pn";

    public TabBar Tabs = null!;
    public ScrollView PortraitScroll = null!;
    public ScrollView FlagScroll = null!;
    public Button SelectButton = null!;

    private readonly List<Ui_AvatarItem> portraitList = [];
    private readonly List<UI_FlagItem> flagList = [];
    private int SelectPortraitIndex;
    private string mySelectedCountryCode = "";

    /// <summary>
    /// An empty saved code counts as the plain flag, so that it can be compared with the codes of
    /// the items.
    /// </summary>
    private static string PresentFlag => MainManager.MyInfo.GetUserNationalFlag() is not "" and var code ? code : PlainFlag;

    private bool IsPortraitNew => SelectPortraitIndex != MainManager.MyInfo.GetUserPortraitType();

    public override void Open()
    {
        // The choice starts again from the saved profile at each opening, so one that was left
        // unsaved is dropped. Items already made are kept and only marked anew.
        base.Open();
        (SelectPortraitIndex, mySelectedCountryCode) = (MainManager.MyInfo.GetUserPortraitType(), PresentFlag);
        ShowChoice();
    }

    public void OnClickPortraitToggle() => Tabs.Choose(PortraitTab);

    public void OnClickFlagToggle() => Tabs.Choose(FlagTab);

    /// <summary>The answer to a new portrait goes on with the flag.</summary>
    public void OnClickSelectAvatarButton()
    {
        // With the portrait unchanged no portrait request goes out, so there is no answer for the
        // flag to follow and it is sent directly.
        if (IsPortraitNew)
            MainManager.Network.REQ_UserPortraitUpdate(SelectPortraitIndex);
        else
            OnClickSelectNationalFlagSaveButton();
    }

    public void OnClickSelectNationalFlagSaveButton() => MainManager.Network.REQ_UserNationalFlagUpdate(mySelectedCountryCode);

    private static bool IsSame(string code, string other) => code.Equals(other, StringComparison.OrdinalIgnoreCase);

    private void ShowTab(int tab)
    {
        (PortraitScroll.Node.IsOn, FlagScroll.Node.IsOn) = (tab == PortraitTab, tab == FlagTab);
        // The count keeps a filled list from being filled twice. A list that stayed empty is tried
        // again the next time its tab is shown.
        if (tab == PortraitTab && portraitList.Count == 0)
            FillPortraits();
        if (tab == FlagTab && flagList.Count == 0)
            FillFlags();
        // Has to come before the search below, which finds the chosen flag by its mark, and new
        // items start unmarked.
        ShowChoice();
        if (tab != FlagTab || flagList.Find(static flag => flag.SelectImage.IsOn) is not { } chosen)
            return;
        // New flags must be laid out first, because scrolling to one depends on its place.
        FlagScroll.Content!.ArrangeNow();
        FlagScroll.ShowItem(chosen.Node, 0);
    }

    private void FillPortraits()
    {
        // The player's own photo comes first and has index 0, the portrait type that stands for a
        // photo.
        AddPortrait()?.SetMyPortrait(OwnPhoto, OnCallBackPortraitSelect);
        foreach (var row in MainManager.Database.LoadProfilePortraitData() ?? [])
            AddPortrait()?.SetPlayerPortrait(row.Idx, OnCallBackPortraitSelect);
    }

    private Ui_AvatarItem? AddPortrait()
    {
        var item = MainManager.UI.NewUIItem<Ui_AvatarItem>(PortraitScroll.Content!);
        if (item != null)
            portraitList.Add(item);
        return item;
    }

    /// <summary>The plain flag, that of the machine's country, then all others that are offered there.</summary>
    private void FillFlags()
    {
        // A missing or empty table leaves the tab empty. The first row is taken as the plain flag,
        // so the order of the table matters.
        if (MainManager.Database.LoadFlagBaseDatas() is not [var plain, ..] rows)
            return;
        var country = GameConfig.GetCountryCode();
        // Skipping the plain row keeps it from being added twice. No match gives null, and then
        // the list just goes on with the others.
        var own = Array.Find(rows, row => row != plain && IsSame(row.Code2, country));
        AddFlag(plain.Code2, "UI_FlagITem_");
        if (own != null)
            AddFlag(own.Code2, "UI_FlagITem_MyUSIM_");
        foreach (var row in rows.Where(row => row != plain && row != own))
        {
            // A flag is left out when the check returns true. The plain flag and that of the
            // machine's country don't go through it.
            if (!GameConfig.CheckCountryFlagCondition(row.Condition, row.Code2, row.ConditionValue))
                AddFlag(row.Code2, "UI_FlagITem_");
        }
    }

    private void AddFlag(string code, string name)
    {
        if (MainManager.UI.NewUIItem<UI_FlagItem>(FlagScroll.Content!) is not { } item)
            return;
        item.Node.Name = name + code;
        item.SetFlagItem(code, OnCallBackFlagItemSelect);
        flagList.Add(item);
    }

    private void OnCallBackPortraitSelect(int index)
    {
        SelectPortraitIndex = index;
        ShowChoice();
    }

    private void OnCallBackFlagItemSelect(string code)
    {
        mySelectedCountryCode = code;
        ShowChoice();
    }

    private void ShowChoice()
    {
        portraitList.ForEach(item => item.SetSelectFrame(SelectPortraitIndex));
        flagList.ForEach(item => item.ViewSelectedImage(IsSame(item.GetCountryCode(), mySelectedCountryCode)));
        // The button works only if something would change. With portrait 3 and an empty flag
        // saved, choosing 3 and "PN" leaves it off, since the empty flag reads as "pn" and case is
        // ignored.
        SelectButton.Interactable = IsPortraitNew || !IsSame(mySelectedCountryCode, PresentFlag);
    }
}
