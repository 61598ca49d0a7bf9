/*
 * Fills one entry of the mode list, either as the friend match or as an event game, and opens the
 * matching window on a click. Initialize hides both variants; after it one of the two
 * SetModeSelectItem methods should run, and once, because each call adds a further click handler
 * to the button. The event variant stores its event number before anything else, since
 * SetEventGameReward reads it from the field.
 */
namespace LateInnings;

/// <summary>One way to play: its picture, its name, and for an event game what the top prize holds.</summary>
public class Ui_ModeSelectItem : UIItem
{
    /// <summary>The prize names what drops in more than one chest of ten.</summary>
    private const int LeastDropRate = 1001;

    /// <summary>The friend match, then the event games.</summary>
    public List<Node> ModeIcon = [], EventPicture = [];
    public List<Label> Title = [];
    public Node EventGameRewardObject = null!;
    /// <summary>Cards, rare, epic, legendary, bats.</summary>
    public List<Node> RewardList = [];
    public List<Label> RewardValueText = [];
    public Button ItemButton = null!;
    public Gradient gradient = null!;

    private int eventGameIdx;

    public override void Initialize()
    {
        base.Initialize();
        ModeIcon.ForEach(static icon => icon.IsOn = false);
        Title.ForEach(static title => title.Node.IsOn = false);
        EventGameRewardObject.IsOn = false;
    }

    public void SetModeSelectItemFriendMatching(int index)
    {
        SetBackgroundGradient(index);
        ModeIcon[0].IsOn = Title[0].Node.IsOn = true;
        ItemButton.Clicked.Add(OnClickFriendMatching);
    }

    public void SetModeSelectItemEventGame(int index)
    {
        SetBackgroundGradient(index);
        // The mode list offers events at index 2 to 4, and these are events 1 to 3 in the tables.
        eventGameIdx = index - 1;
        // With no data for the event, the entry has its gradient but no title, picture or reward,
        // and a click does nothing.
        if (MainManager.Database.LoadEventGameStandardData(eventGameIdx) is not { } game)
            return;
        ModeIcon[1].IsOn = Title[1].Node.IsOn = EventGameRewardObject.IsOn = true;
        // Picture 0 belongs to event 1. For index 3 the event number is 2, so EventPicture[1] is
        // the one left on.
        for (var i = 0; i < EventPicture.Count; i++)
            EventPicture[i].IsOn = i + 1 == eventGameIdx;
        Title[1].Text = MainManager.Localization.GetUILocalizedValue(game.EventgameNameid);
        SetEventGameReward();
        ItemButton.Clicked.Add(() => OnClickEventGame(game.EventgameIdIdx));
    }

    public void SetBackgroundGradient(int index) => ModeColors.Paint(gradient, index);

    public void SetEventGameReward()
    {
        var (tables, stadium) = (MainManager.Database, MainManager.MyInfo.GetMyFinalOpenStadium());
        if (tables.LoadEventGameBaseData(eventGameIdx) is not { } prizes
            || tables.LoadGachaBagDataByChestIndex(prizes.Goal5PrizeBagIdx, stadium) is not { } row)
            return;
        var chest = ChestContents.Of(row, leastRate: LeastDropRate);
        // The order has to match RewardList and RewardValueText, which are read by the same
        // position and need five elements each.
        int[] counts = [chest.Cards, chest.Rare, chest.Epic, chest.Legendary, chest.Bats];
        for (var line = 0; line < counts.Length; line++)
        {
            RewardList[line].IsOn = line == 0 || counts[line] > 0;
            RewardValueText[line].Text = $"x{counts[line]}";
        }
    }

    public void OnClickFriendMatching()
    {
        MainManager.Platform.FirebaseLogEvent("FriendsMatch_01");
        ClosePopup();
        MainManager.UI.OpenWindow<Ui_FriendMatchingGame>();
    }

    public void OnClickEventGame(int eventGame)
    {
        ClosePopup();
        MainManager.UI.OpenWindow<Ui_EventGame>()?.SetEventGame(eventGame);
    }

    /// <summary>Before the window opens: only what is on top leaves the stack.</summary>
    private static void ClosePopup() => MainManager.Popup.ClosePopup<Ui_ModeSelectPopup>();
}
