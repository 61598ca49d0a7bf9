/*
 * Shows the rewards along the trophy road and takes the clicks on them. Initialize places an item
 * and gives it its row; ShowState then sets claimed, claimable or still ahead, and is called again
 * when the state changes. A click on a claimable reward sends the request, and the next ShowState
 * that reports it as received plays the effect; other clicks open details. The alarm item is a
 * small view of its own for a reward that is out of sight.
 */
using ItemType = LateInnings.GameDefine.PurchasedItemType;

namespace LateInnings;

/// <summary>What every step of the road has: a dot on the track and a sign with its trophies.</summary>
public abstract class RoadStep : UIItem
{
    public Node DotRect = null!;
    public Label TrophyValue = null!;
}

/// <summary>A reward on its islet: still ahead, to be claimed, or claimed.</summary>
public class Ui_TrophyRoadRewardItem : RoadStep
{
    private static readonly Color plainLight = new(1, 1, 1, 120 / 255f);
    private static readonly Color claimLight = new(1, 208 / 255f, 0, 160 / 255f);
    private static readonly Color claimText = new(1, 0.92f, 0.016f);

    public RewardView RewardObj = null!;
    public Node Islet = null!;
    public Node Jetty = null!;
    public Node Boat = null!;
    public Node AmountPlate = null!;
    public Image BG = null!;
    public Node CheckMark = null!;
    public List<Node> ReceiveableFX = [];
    public Node AcquireFx = null!;
    public AnimationPlayer Hop = null!;
    /// <summary>Every other islet lies so much further out.</summary>
    public float farOut;

    private TrophyRoadRewardData rewardData = null!;
    /// <summary>
    /// The state at the last ShowState, kept to notice the moment when it turns to received.
    /// </summary>
    private bool Received;
    /// <summary>
    /// Set by a claim, so rewards that were received before the player clicked here show no effect.
    /// </summary>
    private bool isClicked;

    /// <summary>In the table, and in the server's list.</summary>
    public int Position { get; private set; }

    public bool ReceiveAble { get; private set; }

    public Reward Reward => RewardObj.Reward;

    public int GetTrophyValue() => rewardData.TrophyValue;

    /// <summary>
    /// Meant for one call per item: the shift is added to the present place and width, so a second
    /// call would push an odd item out further.
    /// </summary>
    public void Initialize(TrophyRoadRewardData row, int position)
    {
        (rewardData, Position) = (row, position);
        RewardObj.Show(Reward.Of(row));
        AmountPlate.IsOn = RewardObj.amount?.Text != "";
        // A boat lies at positions 2, 6, 10 and so on, which are even and so never on an islet
        // that is moved out.
        Boat.IsOn = position % 4 == 2;
        if (position % 2 == 0)
            return;
        Islet.Box.Place += new System.Numerics.Vector2(farOut, 0);
        // The jetty grows by as much as the islet moves, so it spans the added distance.
        Jetty.Box.Width += farOut;
    }

    public void ShowState(bool isReceived)
    {
        // Compares with the old Received, so it has to stand before the new value is stored. A
        // later refresh finds the reward already received and switches the effect off.
        AcquireFx.IsOn = isReceived && !Received && isClicked;
        if (AcquireFx.IsOn)
        {
            GameConfig.TrophyRoadRewardGetList.Add(rewardData.Idx);
            MainManager.Sound.PlayOneShotSound("Effect Scatter Sound");
        }

        Received = CheckMark.IsOn = isReceived;
        // Counts the player's best number of trophies, not the present one, so a reward once
        // reached stays claimable after losses. Without a user status the comparison is false.
        ReceiveAble = !isReceived && MainManager.MyInfo.GetUserStatus()?.MaxTrophy >= rewardData.TrophyValue;
        ReceiveableFX.ForEach(effect => effect.IsOn = ReceiveAble);
        BG.Color = ReceiveAble ? claimLight : plainLight;
        TrophyValue.Color = ReceiveAble ? claimText : Color.White;
        RewardObj.Dim(isReceived);
        Hop.Play(ReceiveAble ? "hop" : "rest");
    }

    public void OnClickRewardItem()
    {
        if (!ReceiveAble)
        {
            ShowDetails();
            return;
        }

        isClicked = true;
        // The server gets the step's trophies as the key; the index goes along only for a chest,
        // otherwise 0.
        MainManager.Network.REQ_TakeUserTrophyRoadReward(rewardData.TrophyValue, Reward.IsChest ? Reward.Index : 0);
    }

    /// <summary>
    /// Chests, cards and bats have a popup; a click on another kind that can't be claimed does
    /// nothing.
    /// </summary>
    private void ShowDetails()
    {
        var popups = MainManager.Popup;
        if (Reward.IsChest)
        {
            popups.OpenPopup<Ui_PvpRewardChestPopup>()?.SetOnlyBagInfo(Reward.Index, Ui_TrophyRoad.GetCurrentStadium());
        }
        else if (Reward.FindCard() is { } card)
        {
            popups.OpenPopup<Ui_PlayerInfoPopup>()?.OpenByTrophyRoadReawardInfo(card);
        }
        else if (Reward.Kind == ItemType.Bat)
        {
            // A bat that the player doesn't own is shown from a new BatInfo with the same index.
            popups.OpenPopup<Ui_ShopConsumableProductPopup>()?.SetConsumAbleProductPopupByDeck(
                MainManager.MyInfo.GetMyBatInfo(Reward.Index) ?? new BatInfo(Reward.Index));
        }
    }
}

/// <summary>Points to a reward that waits out of sight.</summary>
public class Ui_TrophyRoadRewardAlarmItem : UIItem
{
    public RewardView View = null!;

    /// <param name="reward">None hides the alarm.</param>
    public void SetReward(Reward? reward)
    {
        Node.IsOn = reward != null;
        // Draws only when the reward differs from the one already shown.
        if (reward is { } shown && shown != View.Reward)
            View.Show(shown);
    }
}
