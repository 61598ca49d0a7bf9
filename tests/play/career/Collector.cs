/*
 * Takes waiting rewards by tapping through the lobby's screens. Collect starts on the home page
 * with the chests, then enters the trophy road, the missions and the pass where their marks are
 * lit; ReadMails is a round of its own on the social page. The loops search the screen again after
 * a claim, because a claim changes what is on offer, and they end when the search finds nothing.
 * Rewards are taken through Claim, which waits for a number to change, clears the screen and then
 * notes the deed.
 */
using static LateInnings.Play.Sight;
using Page = LateInnings.Ui_BottomMainMenu.eBottomMenu;
using Slot = LateInnings.Ui_RewardSlot.RewardBoxState;

namespace LateInnings.Play;

/// <summary>The player as he takes what is his: chests, the trophy road, missions, the pass and mails.</summary>
internal sealed class Collector(Finger finger, Diary diary)
{
    /// <summary>He goes only where the lobby shows that something waits.</summary>
    public void Collect()
    {
        finger.GoTo(Page.Home);
        OpenChests();
        if (Home.TrophyRoadNoti.IsOn)
        {
            WalkRoad();
        }

        if (Home.MissionComplete.IsOn)
        {
            ClaimMissions();
        }

        if (Home.FieldBonusClaimObject.IsOn)
        {
            ClaimPass();
        }
    }

    public void ReadMails()
    {
        finger.GoTo(Page.Social);
        // The first button on offer is taken, and the shrinking inbox proves it. Without one the
        // pattern fails and the loop ends.
        while (Pages.socialUI.Mails.Select(static mail => mail.GetButton).FirstOrDefault(IsOffered) is { } gift)
        {
            Claim(gift.Node, null, Deed.Mail, static () => Own.GetInBoxList().Count);
        }
    }

    /// <summary>
    /// A null button fails the pattern, so it counts as not offered.
    /// </summary>
    private static bool IsOffered(Button button) => button is { Node.IsActive: true, Interactable: true };

    /// <summary>Then the quickest of the others is set to unlock.</summary>
    private void OpenChests()
    {
        // The proof is read from the slot itself, whose item ID must change once the chest is
        // taken.
        while (Home.RewardSlots.Find(static slot => slot.ChestState == Slot.Complete) is { } ready)
        {
            Claim(ready.Background.Node, null, Deed.Chest, ready.GetChestSlotItemID);
        }

        var locked = Home.RewardSlots.Where(static slot => slot.ChestState == Slot.OpenAble);
        // Nothing is started while another chest is opening. Of chests with 180 and 480 left, the
        // one with 180 is chosen; with none locked, MinBy gives null and he leaves.
        if (Home.GetOpeningChestCount() > 0 || locked.MinBy(static slot => slot.GetChestRemainTime()) is not { } next)
        {
            return;
        }

        finger.Tap(finger.Open(next.Background.Node, Popup<Ui_PvpRewardChestPopup>).StartUnLockButton);
        finger.ReturnTo(null);
    }

    private void WalkRoad()
    {
        var road = finger.Open(Named(Home, "trophyRoadButton"), Window<Ui_TrophyRoad>);
        // Claim returns to the road and not to the lobby, so the next search still finds its
        // steps.
        while (All<Ui_TrophyRoadRewardItem>(road).Find(static step => step.ReceiveAble) is { } step)
        {
            Claim(step.Node.Find<Button>()!.Node, road, Deed.RoadReward, () => Own.GetTrophyRoadRewardReceiveAbleCount());
        }

        finger.ReturnTo(null);
    }

    private void ClaimMissions()
    {
        var board = finger.Open(Named(Home, "missionButton"), Popup<Ui_MissionRewardPopup>);
        while (true)
        {
            // The choice is looked at before gifts and missions on each pass, so one that a claim
            // brings up is dealt with next.
            if (board.Chests.ChoiceGroup.IsOn)
            {
                ClaimTokens(board);
            }
            else if (board.FreeGiftObjects.Find(static gift => gift.Ready.IsOn) is { } gift)
            {
                Claim(gift.Ready, board, Deed.Gift, () => Own.GetMissionFreeGiftRewardSlot());
            }
            else if (All<Ui_MissionListItem>(board).Find(static row => row.CompleteButton.Node.IsActive) is { } done)
            {
                // His coins are the proof here, so the wait relies on the mission's reward
                // changing them.
                Claim(done.CompleteButton.Node, board, Deed.Mission, static () => Coins);
            }
            else
            {
                break;
            }
        }

        finger.ReturnTo(null);
    }

    /// <summary>Of the chest at hand and harder missions for a better one, he takes each in turn.</summary>
    private void ClaimTokens(Ui_MissionRewardPopup board)
    {
        if (Own.GetMissionLevel() == 1)
        {
            finger.Tap(Named(board, "nextButton"));
            // Without this wait the loop could meet the same choice again and tap twice. No deed
            // is noted, as nothing has been taken yet.
            finger.Wait(() => !board.Chests.ChoiceGroup.IsOn, "the next missions");
        }
        else
        {
            Claim(Named(board, "currentClaimButton"), board, Deed.Chest, () => Own.GetCurrentMissionToken());
        }
    }

    private void ClaimPass()
    {
        var pass = finger.Open(Named(Home, "seasonPassButton"), Window<Ui_FieldBonus>);
        // This button comes before the tiers, and the stored old season is what has to change.
        if (pass.BonusRewardTrs.BonusRewardCollectButton.IsActive)
        {
            Claim(pass.BonusRewardTrs.BonusRewardCollectButton, pass, Deed.PassTier, () => Own.GetUserOldPassSeason());
        }

        // Only the first mark on the normal side decides whether a tier is taken.
        while (All<Ui_FieldBonusTierItem>(pass).Find(static tier => tier.Normal.Offered[0].IsOn) is { } tier)
        {
            Claim(tier.Normal.Node.Find<Button>()!.Node, pass, Deed.PassTier, () => Own.GetFieldBonusRewarededTier());
        }

        finger.ReturnTo(null);
    }

    /// <param name="proof">Changes when it has been taken.</param>
    private void Claim(Node button, UIBase? screen, Deed deed, Func<long> proof)
    {
        // The deed is noted last, so a claim that fails on the way isn't counted. A null screen
        // means going back to the lobby's pages.
        finger.Change(button, proof);
        finger.ReturnTo(screen);
        diary.Note(deed);
    }
}
