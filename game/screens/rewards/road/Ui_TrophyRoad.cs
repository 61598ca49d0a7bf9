/*
 * Opens the road of trophy rewards and, after a match, plays what has changed on it. OpenWindow
 * draws the road with the trophies from before the gain, and Present then counts them up and
 * unlocks a new stadium if there is one. While that runs, isTextDirection keeps the window from
 * being closed or set up again, and Block is on. The flags in ClientCheckValues decide what is
 * played; they are cleared at the end of the show and again, with a write to storage, when the
 * window closes.
 */
namespace LateInnings;

/// <summary>Rewards for trophies, stadium after stadium. After the match that opens a stadium it shows the way there.</summary>
public class Ui_TrophyRoad : WindowOverLobby
{
    private const float CountTime = 1;
    /// <summary>The count begins after so long even if no trophy has arrived.</summary>
    private const float FlightLimit = 5;

    public Ui_TrophyRoadRewardScroll rewardScroll = null!;
    public Node Block = null!;

    /// <summary>
    /// True while Present runs.
    /// </summary>
    private bool isTextDirection;
    private bool hasTrophyArrived;
    private bool forcedProcess;

    private static ClientCheckValues Flags => ClientCheckValues.Instance;

    /// <summary>The lobby has opened it among its own popups, and goes on with them when it is closed.</summary>
    public void SetForce() => forcedProcess = true;

    /// <summary>Where the player's present trophies have brought him, which may be below his best.</summary>
    public static int GetCurrentStadium() => MainManager.Database.LoadTrophyRoadRewardData()
        ?.Where(static row => row.eRewardType == GameDefine.TrophyRoadItemType.Stadium)
        .LastOrDefault(static row => row.TrophyValue <= MainManager.MyInfo.GetUserTrophy())?.Amount ?? 0;

    public System.Numerics.Vector3 GetTrophyTextWorldPosition() => rewardScroll.MyTrophyValue.Node.Position;

    public override void OpenWindow()
    {
        base.OpenWindow();
        if (isTextDirection)
            return;
        var trophies = MainManager.MyInfo.GetUserTrophy();
        // The gain is taken off first: 520 trophies after winning 30 start the road at 490, and
        // the count goes up from there.
        var before = Flags.ViewForcedTrophyRoad ? trophies - GameConfig.TrophyDirectionPlusValue : trophies;
        rewardScroll.SetRewardScroll(before);
        Block.IsOn = false;
        if (Flags.ViewForcedTrophyRoad || Flags.isStadiumOpen)
            Run(Present(before, trophies));
        else
            rewardScroll.ViewCurrentMyPosition();
        rewardScroll.Run(rewardScroll.ShowCards());
    }

    public override void CloseUI()
    {
        // Closing waits for the show to end, since Present still needs the window and its flags.
        if (isTextDirection)
            return;
        base.CloseUI();
        Flags.ViewForcedTrophyRoad = Flags.isStadiumOpen = false;
        ClientCheckValues.Write();
        App.Memory.Flush();
        var home = Lobby?.GetLobbyUI();
        home?.SetTrophyRoadNoti();
        if (!forcedProcess)
            return;
        // Cleared before the lobby goes on, so a road opened by hand later doesn't start its
        // popups again.
        forcedProcess = false;
        home?.StartForcedPopup();
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        if (uiEvent == GameDefine.eUIEvnet.TopTrophyFlash)
            hasTrophyArrived = true;
        else if (uiEvent == GameDefine.eUIEvnet.TrophyRoadUIUpdte)
            rewardScroll.UpdateRewardScrollData();
    }

    /// <summary>
    /// A window switched off in the middle of the show would otherwise keep the flag and could be
    /// neither set up nor closed afterwards.
    /// </summary>
    protected override void SwitchedOff() => isTextDirection = false;

    private IEnumerator<Wait> Present(int before, int after)
    {
        isTextDirection = Block.IsOn = true;
        // With a new stadium the view starts at the previous one, otherwise at the trophies that
        // the count will reach.
        rewardScroll.Centre(Flags.isStadiumOpen ? MainManager.MyInfo.GetPreviousTrophyRoadStadiumTrophy() : after);
        if (Flags.ViewForcedTrophyRoad)
            yield return Run(CountUp(before, after));
        if (Flags.isStadiumOpen && rewardScroll.FindStadium(MainManager.MyInfo.GetMyFinalOpenStadium()) is { } stadium)
            yield return Run(stadium.PlayStadiumUnlockDirectionEx());
        isTextDirection = Block.IsOn = Flags.ViewForcedTrophyRoad = Flags.isStadiumOpen = false;
        // Only now, because OpenWindow takes the starting number from this gain.
        GameConfig.TrophyDirectionPlusValue = 0;
        MainManager.SendEvent(GameDefine.eEvent.TrophyWealthUpdate);
    }

    private IEnumerator<Wait> CountUp(int before, int after)
    {
        // Reset before the flight starts, so that a trophy from an earlier one doesn't end the
        // wait.
        hasTrophyArrived = false;
        GameConfig.AddRewardDirectionOrder(GameDefine.eRewardDirection.TrophyRoadTrophy);
        Ui_RewardAcquisitionDirection.Play();
        var limit = Clock.Now + FlightLimit;
        yield return Wait.Until(() => hasTrophyArrived || Clock.Now >= limit);
        MainManager.Sound.PlayOneShotSound("count_up");
        // Rounded up to whole trophies: from 490 to 520 half the time gives 505, and a share of 1
        // gives exactly the final number.
        yield return Wait.For(this.Change("count", CountTime, share =>
            rewardScroll.UpdateSliderDirection((int)MathF.Ceiling(float.Lerp(before, after, share)))));
    }
}
