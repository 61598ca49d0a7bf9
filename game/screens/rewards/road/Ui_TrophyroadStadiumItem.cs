/*
 * Shows one stadium of the road as open or locked and plays its opening. SetStadiumInfo comes
 * first, since it sets the number that the look depends on and loads the card rows, which wait
 * until ShowCards puts them into slots. ShowState and the opening sequence both go through
 * SetOpen, which keeps figure, lock and fireworks in step.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>A stadium on the road, with the cards that are found from there on.</summary>
public class Ui_TrophyroadStadiumItem : RoadStep
{
    private const float GatherTime = 1.8f;
    private const float LightTime = 0.5f;
    private const float SwellTime = 1;

    private static readonly Color locked = new(111 / 255f, 111 / 255f, 111 / 255f);

    public Figure StadiumObject = null!;
    public Node Park = null!;
    public Node Lock = null!;
    public Label StadiumNoText = null!;
    public Node OpenPlayerRect = null!;
    public List<RewardView> CardSlots = [];
    public Node unlockFx = null!;
    public Node fireworks = null!;
    /// <summary>
    /// Added to a scale of 1, so a value of 0.1 gives 1.1. The park keeps the scale of the last
    /// value.
    /// </summary>
    public Curve unlockScale = Curve.Linear;

    private List<TrophyRoadStadiumData> cards = [];

    public int StadiumIndex { get; private set; }

    public void SetStadiumInfo(int stadiumIndex, int groupIndex)
    {
        StadiumIndex = stadiumIndex;
        StadiumNoText.Text = MainManager.Localization.GetUILocalizedValue($"Stadium {stadiumIndex}", StadiumNoText);
        cards = MainManager.Database.LoadTrophyRoadStadiumData(groupIndex) ?? [];
        // Decided here, because ShowCards empties the list later.
        OpenPlayerRect.IsOn = cards.Count > 0;
    }

    /// <summary>Puts the featured cards into their slots, which is more work than all the rest of the step.</summary>
    public void ShowCards()
    {
        foreach (var row in cards)
        {
            // Slots count from 1 in the table. A number without a slot, 0 included, is passed
            // over.
            if (CardSlots.ElementAtOrDefault(row.CardSlot - 1) is not { } slot)
                continue;
            slot.Node.IsOn = true;
            // An amount of 0 keeps the view from writing a count on the card.
            slot.Show(new Reward(GameDefine.PurchasedItemType.Card, row.CardIdx, 0));
        }

        // A second call finds nothing to do, until SetStadiumInfo loads rows again.
        cards = [];
    }

    /// <summary>A stadium that has just been opened stays dark until that has been shown.</summary>
    public void ShowState()
    {
        var highest = MainManager.MyInfo.GetMyFinalOpenStadium();
        // With 5 as the highest, 4 is open and 6 is locked, while 5 is open unless isStadiumOpen
        // is set.
        SetOpen(StadiumIndex < highest || (StadiumIndex == highest && !ClientCheckValues.Instance.isStadiumOpen));
    }

    /// <summary>
    /// Runs for about 3.3 seconds: 1.8 dark, 0.5 lit, then 1 of swelling. The end event comes last,
    /// so whoever waits for it gets nothing if the sequence is broken off.
    /// </summary>
    public IEnumerator<Wait> PlayStadiumUnlockDirectionEx()
    {
        SetOpen(false);
        unlockFx.IsOn = true;
        MainManager.Sound.PlayOneShotSound("power_charge");
        yield return Wait.Seconds(GatherTime);
        SetOpen(true);
        // Has to follow SetOpen, which switches the fireworks off.
        fireworks.IsOn = true;
        MainManager.Sound.PlayOneShotSound("level_up");
        yield return Wait.Seconds(LightTime);
        yield return Wait.For(this.Change("swell", SwellTime, share => Park.LocalScale = new Vector3(1 + unlockScale.At(share))));
        unlockFx.IsOn = false;
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.TrophyroadDirectionEnd);
    }

    /// <param name="slot">Counted from 1.</param>
    public void OnOpenPlayerInfoPopup(int slot)
    {
        // The slot must exist. If its reward is no card, or the card's row is missing, no popup
        // opens.
        if (CardSlots[slot - 1].Reward.NewCard() is { } card)
            MainManager.Popup.OpenPopup<Ui_PlayerInfoPopup>()?.OpenByTrophyRoadStadiumInfo(card);
    }

    public void OnClickStadiumInfoButton() => MainManager.Popup.OpenPopup<Ui_StadiumInfoPopup>()?.SetStadiumPopup(StadiumIndex);

    private void SetOpen(bool isOpen)
    {
        StadiumObject.Color = isOpen ? Color.White : locked;
        Lock.IsOn = !isOpen;
        fireworks.IsOn = false;
        // Picks the motion by state: stadium 7 plays Ui_Matching_Stadium_007 when open and the
        // same name with _Off when locked.
        Ui_TrophyRoadRewardView.ShowStadium(StadiumObject, StadiumIndex, isOpen);
    }
}
