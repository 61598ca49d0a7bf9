/*
 * Runs the mission board: it redraws everything from the player's data on opening and at each
 * MissionUpdate, and sends the requests for gifts and chests. The field shown holds the level and
 * tokens last drawn; the event handler compares them with the new ones to choose a sound and a
 * closing picture before Redraw overwrites them. The click handlers change no mission data
 * themselves, so the board changes with the next update.
 */
namespace LateInnings;

/// <summary>Missions, the chest that their tokens earn, and the day's free gifts.</summary>
public class Ui_MissionRewardPopup : UIPopup
{
    public MissionChests Chests = null!;
    public List<MissionGift> FreeGiftObjects = [];
    public Node FreeChestToken = null!;
    public Countdown RemainTime = null!;
    public Node MissionListGroup = null!;
    public Node ClaimPopup = null!;
    public Image ClaimChestImage = null!;

    /// <summary>
    /// Written by Redraw only. Anything that wants to know what changed must read it before that.
    /// </summary>
    private (int Level, int Tokens) shown;

    /// <summary>
    /// Also read by the rows and the chests, so that the whole board agrees on when the gauge is
    /// full.
    /// </summary>
    internal static bool IsGaugeFull => Player.GetCurrentMissionToken() >= GameConfig.MAXMISSIONTOKEN;

    internal static bool CanAbandon => Player.GetMissionLevel() >= 2;

    private static MyInfoManager Player => MainManager.MyInfo;

    /// <summary>
    /// Made at first use, because the list's node isn't set yet when the popup is constructed.
    /// </summary>
    private RowList<Ui_MissionListItem> Rows => field ??= new(MissionListGroup);

    public override void Open()
    {
        base.Open();
        Redraw();
        ClientCheckValues.Instance.ViewForcedMission = false;
        ClientCheckValues.Write();
    }

    public override void CloseUI()
    {
        // While the abandon question is open, closing means the question only; the board goes with
        // the next close.
        if (ClaimPopup.IsOn)
        {
            OnClickAbandonClaimPopupClose();
            return;
        }

        base.CloseUI();
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.CheckCardChangeTutorial);
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        if (uiEvent != GameDefine.eUIEvnet.MissionUpdate)
            return;
        // Going from level 2 with 6 tokens to level 3 with none is a rise without a new token, and
        // the level sound plays. Falling back to level 1 is neither, so it is silent but still
        // leaves a picture.
        var (hasRisen, hasToken) = (Player.GetMissionLevel() > shown.Level, Player.GetCurrentMissionToken() > shown.Tokens);
        if (Node.IsOn && (hasRisen || hasToken))
            MainManager.Sound.PlayOneShotSound(hasRisen ? "level_up" : "FieldBonus Absorb Sound");
        if (Node.IsOn && (Player.GetMissionLevel(), Player.GetCurrentMissionToken()) != shown)
        {
            // The other missions move up, and above them other chests may come. A new token is stamped on, if anybody can see it.
            var isStamped = hasToken && !hasRisen && !IsGaugeFull && !MainManager.UI.IsDirectionShown;
            // Called before Redraw, while the nodes still show the old state. For a stamped token
            // only the list is taken, otherwise its parent.
            ClosingPicture.Leave(isStamped ? MissionListGroup : MissionListGroup.Parent!);
        }

        Redraw();
    }

    public void OnClickFreeChest() => MainManager.Network.REQ_ClaimDailyFreeGift();

    public void OnClickClaimMissionRewardButton()
    {
        if (IsGaugeFull)
            MainManager.Network.REQ_MissionClaimRewardChest();
    }

    public void OnClickMissionAdvance()
    {
        if (IsGaugeFull)
            MainManager.Network.REQ_MissionAdvance();
    }

    public void OnClickAbandonPopupOpen()
    {
        ClaimChestImage.Sprite = MissionChests.PictureOf(Player.GetMissionAbandonChestDataIndex());
        // The question opens only from level 2 on.
        ClaimPopup.IsOn = CanAbandon;
    }

    public void OnClickAbandonClaimButton()
    {
        if (CanAbandon)
            MainManager.Network.REQ_MissionAbandon();
    }

    public void OnClickAbandonClaimPopupClose() => ClaimPopup.IsOn = false;

    private void Redraw()
    {
        shown = (Player.GetMissionLevel(), Player.GetCurrentMissionToken());
        // An update may change the chest that the question is about, so it is closed.
        ClaimPopup.IsOn = false;
        Chests.Show();
        RemainTime.Follow(Player.GetDailyGiftRemainTime);
        FreeChestToken.IsOn = !Player.GetMissionTodaySoldout() && Player.GetMissionLevel() < 2 && !IsGaugeFull;
        for (var i = 0; i < FreeGiftObjects.Count; i++)
            FreeGiftObjects[i].Show(i + 1);
        // Done missions come first in reverse order, then the others in their own: with A and C
        // done, B and D not, the rows are C, A, B, D.
        var missions = Player.GetMyMissionItemInfo().ToLookup(static mission => mission.isMissionComplete());
        MissionItemInfo[] doneFirst = [.. missions[true].Reverse(), .. missions[false]];
        Rows.Fill(doneFirst, static (row, mission, _) => row.SetMissionInfo(mission));
    }
}
