/*
 * Draws one row of the mission board and sends the requests of its buttons. SetMissionInfo comes
 * first: it stores the mission that the price, the countdown and each click handler read, then
 * shows either the mission or the wait. What costs gems goes through CanPay before a request is
 * sent.
 */
using static LateInnings.Ui_MessagePopup;

namespace LateInnings;

/// <summary>A place on the mission board: a mission, or the wait for the next one.</summary>
public class Ui_MissionListItem : UIItem
{
    public Node MissionObject = null!;
    public Node DonePaper = null!;
    public Label MissionName = null!;
    public Label MissionDesc = null!;
    /// <summary>One for a mission under way, one for a mission that is done.</summary>
    public List<ProgressBar> MissionValueSlider = [];
    public Label MissionValueText = null!;
    public Label TokenRewardText = null!;
    public Label GoldRewardText = null!;
    public Button CompleteButton = null!;
    public Node RefreshButton = null!;
    public Node NextMissionObject = null!;
    public Countdown NextMissionTime = null!;
    public Label OpenNowCostText = null!;

    private MissionItemInfo MissionInfo = null!;

    /// <summary>
    /// One price for two things: opening a waiting place now and replacing a mission. It is 0 if
    /// the mission has no level data.
    /// </summary>
    private int Cost => MissionInfo.MissionLevelData?.SkipRefreshCostCash ?? 0;

    public long GetNextMissionRemainTime() => MissionInfo.GetMissionRemainTime();

    public bool isMissionComplete() => MissionInfo.isMissionComplete();

    public void SetMissionInfo(MissionItemInfo mission)
    {
        // Stored before anything is drawn, since Cost and GetNextMissionRemainTime read it.
        MissionInfo = mission;
        NextMissionObject.IsOn = mission.AvailableTTLSeconds > 0;
        if (!NextMissionObject.IsOn)
        {
            ShowMission(mission);
            MissionObject.IsOn = true;
            return;
        }

        MissionObject.IsOn = false;
        OpenNowCostText.Text = GameConfig.ChangeNumbertoKNumber(Cost);
        // Hands over the method, not a number, so the countdown can ask again and gets the time of
        // the mission that the row holds then.
        NextMissionTime.Follow(GetNextMissionRemainTime);
    }

    public void OnClickComplete()
    {
        // The request goes out only for a mission that is complete at the moment of the tap.
        if (isMissionComplete())
            MainManager.Network.REQ_MissionComplete(MissionInfo.MissionItemID);
    }

    public void OnClickOpenNow()
    {
        if (CanPay(Cost))
            MainManager.Network.REQ_MissionUnlockNow(MissionInfo.MissionItemID);
    }

    /// <summary>Nothing: no ad shortens the wait for a mission.</summary>
    public void OnClickAdSkipTime() { }

    /// <summary>The row may show another mission by the time the player answers.</summary>
    public void OnClickRefreshButton()
    {
        // Copied into locals, so that Replace pays for and replaces the mission that the question
        // was about, even if SetMissionInfo has run since.
        var (id, cost) = (MissionInfo.MissionItemID, Cost);
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(
            Text("MissionPU.ReplaceAMission"),
            GameConfig.StringFormat(Text("MissionPU.ReplaceAMissionTxt"), Text(MissionInfo.missionBaseData?.NameId)),
            [new(GameConfig.ChangeNumbertoKNumber(cost), ButtonSelection.PayGreen, Replace)]);

        void Replace()
        {
            // The question is closed first, whether or not the player can pay.
            CloseMessage();
            if (CanPay(cost))
                MainManager.Network.REQ_MissionRefresh(id);
        }
    }

    /// <summary>
    /// A mission without base data gives a null key, which becomes an empty text and not a lookup.
    /// </summary>
    private static string Text(string? key) => key == null ? "" : MainManager.Localization.GetUILocalizedValue(key);

    /// <summary>
    /// The action given along closes the mission board, the popup that this row belongs to.
    /// </summary>
    private static bool CanPay(int gems) =>
        Shortage.CanPayGems(gems, static () => MainManager.Popup.ClosePopup<Ui_MissionRewardPopup>());

    private void ShowMission(MissionItemInfo mission)
    {
        // As long as they aren't seen: a new mission's bar doesn't run down from what the last one had.
        foreach (var bar in MissionValueSlider)
            (bar.Max, bar.Value) = (mission.Goal, mission.MissionCount);

        // The level data may be missing: the level and token texts then lack their number, and the
        // coins read as 0.
        var (isDone, level) = (mission.isMissionComplete(), mission.MissionLevelData);
        MissionName.Text = $"{Text(mission.missionBaseData?.NameId)}   LV.{level?.Level}";
        MissionDesc.Text = Text(mission.missionBaseData?.DescId);
        MissionValueText.Text = $"{mission.MissionCount}/{mission.Goal}";
        TokenRewardText.Text = $"{level?.RewardMissionToken}";
        GoldRewardText.Text = GameConfig.ChangeNumbertoKNumber(level?.RewardGamemoney ?? 0);
        // The paper, the button and the second bar belong to a done mission; the description, the
        // replace button and the first bar to one under way.
        DonePaper.IsOn = CompleteButton.Node.IsOn = MissionValueSlider[1].Node.IsOn = isDone;
        MissionDesc.Node.IsOn = RefreshButton.IsOn = MissionValueSlider[0].Node.IsOn = !isDone;
        // A done mission can't be claimed by this button while the gauge is full: the player has
        // to take or advance the chest first.
        CompleteButton.Interactable = !Ui_MissionRewardPopup.IsGaugeFull;
    }
}
