/*
 * Shows one free gift as sold out, taken, ready or locked, just one of these at a time, from the
 * player's next slot and the time left.
 */
namespace LateInnings;

/// <summary>One of the day's free gifts. They become ready one after the other.</summary>
public class MissionGift : Component
{
    public Node Locked = null!;
    public Node Padlock = null!;
    public Countdown Wait = null!;
    public Node Ready = null!;
    public Node Taken = null!;
    public Node SoldOut = null!;

    /// <param name="slot">Counted from 1.</param>
    public void Show(int slot)
    {
        var player = MainManager.MyInfo;
        var next = player.GetMissionFreeGiftRewardSlot();
        SoldOut.IsOn = player.GetMissionTodaySoldout();
        // With slot 2 next, slot 1 is taken, slot 2 is ready or counts down, and slot 3 has the
        // padlock.
        Taken.IsOn = !SoldOut.IsOn && slot < next;
        Ready.IsOn = !SoldOut.IsOn && slot == next && player.GetMissionRewardAbleRemainTime() <= 0;
        Locked.IsOn = !SoldOut.IsOn && !Taken.IsOn && !Ready.IsOn;
        (Wait.Node.IsOn, Padlock.IsOn) = (slot == next, slot != next);
        Wait.Follow(player.GetMissionRewardAbleRemainTime);
    }
}
