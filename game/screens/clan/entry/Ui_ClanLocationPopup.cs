/*
 * Shows a flag for each table row that passes a condition and hands the chosen row to a callback.
 * Setting marks a flag through the same method as a tap. Show stores the current Data as the
 * choice to return to, so a caller that presets a flag calls Setting first.
 */
namespace LateInnings;

/// <summary>Picks a place by its flag, for whichever screen asks. It keeps the choice that was confirmed last.</summary>
public class Ui_ClanLocationPopup : UIPopup
{
    public ScrollView FlagScroll = null!;

    private readonly List<UI_FlagItem> flagList = [];
    private Action<FlagBaseData?>? callback;
    private FlagBaseData? original;

    public FlagBaseData? Data { get; set; }

    private static FlagBaseData[] Flags => MainManager.Database.LoadFlagBaseDatas() ?? [];

    public override void Initialize()
    {
        base.Initialize();
        foreach (var row in Flags)
        {
            // A true result leaves the flag out, and is tested first so that no item is created
            // for it.
            if (GameConfig.CheckCountryFlagCondition(row.Condition, row.Code2, row.ConditionValue)
                || MainManager.UI.NewUIItem<UI_FlagItem>(FlagScroll.Content!) is not { } item)
                continue;
            item.Node.Name = $"UI_FlagITem_{row.Code2}";
            item.SetFlagItem(row.Code2, OnCallBackFlagItemSelect);
            flagList.Add(item);
        }
        FlagScroll.Content!.ArrangeNow();
    }

    public void Show(Action<FlagBaseData?>? callback) => (this.callback, original) = (callback, Data);

    public void Setting(FlagBaseData? flag) => OnCallBackFlagItemSelect(flag?.Code2 ?? "");

    /// <summary>
    /// A code that no row has leaves Data null and no choice made.
    /// </summary>
    public void OnCallBackFlagItemSelect(string countryCode)
    {
        flagList.ForEach(item => item.ViewSelectedImage(item.ItemCountryCode == countryCode));
        Data = Array.Find(Flags, row => row.Code2 == countryCode);
    }

    public void OnClickConfirmButton()
    {
        // Data can be null, so a callback must cope with no choice. The line below has to run
        // before CloseUI, which goes back to original.
        callback?.Invoke(Data);
        original = Data;
        CloseUI();
    }

    public override void CloseUI()
    {
        base.CloseUI();
        Setting(original);
    }
}
