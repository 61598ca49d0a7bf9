/*
 * Draws one tier of the pass with its two reward cells and turns clicks on them into claims,
 * explanations or a purchase that finishes the tier. The rules come from PassTier, which is built
 * anew at each use from the row's data and the player's state. SetFieldBonusTierItem fills the row
 * and lifts any lock, so SetLock has to follow it when the season is over. PassCell only shows the
 * state it is given, and the answers to requests reach the row through a new fill.
 */
using static LateInnings.Ui_MessagePopup;

namespace LateInnings;

/// <summary>
/// One tier of the pass: the free reward, the pass's reward and, above the next tier, the line that finishes it.
/// </summary>
public class Ui_FieldBonusTierItem : UIItem
{
    private const int CostsCoins = 2;

    public PassCell Normal = null!;
    public PassCell Pass = null!;
    public Image TierImage = null!;
    public Label TierText = null!;
    public Image BlackLineImage = null!;
    public Node FocusBG = null!;
    public Node CashLine = null!;
    public Button PaidButton = null!;
    public Image CashLineImage = null!;
    public Label CostText = null!;
    public Node NextOpenObj = null!;
    public Label NextOpenDesc = null!;
    public Countdown RemainTImeText = null!;
    public float plainHeight;
    public float heightWithLine;

    /// <summary>
    /// Null until the row is filled; GetTier, Tier and the click handlers need it.
    /// </summary>
    private NotPassRewardDataDto normalRewardData = null!;
    /// <summary>Gems that finish the tier.</summary>
    private int price;
    private Action<Node, Reward>? ClickCallBackFunc;
    private bool isLocked;

    /// <summary>
    /// Computed at each read, so a click is judged by the present points and time and not by those
    /// at the last fill.
    /// </summary>
    private PassTier Tier => PassTier.Of(normalRewardData);

    public int GetTier() => normalRewardData.Tier;

    public void SetFieldBonusTierItem(
        PassRewardDataDto passRewardData, NotPassRewardDataDto normalRewardData, Sprite? frame,
        Action<Node, Reward> Click_Callback)
    {
        (this.normalRewardData, ClickCallBackFunc, isLocked) = (normalRewardData, Click_Callback, false);
        var (tier, free, paid) = (Tier, normalRewardData, passRewardData);
        // Owners of the pass pay the price in the pass's row, the others that in the free row.
        price = tier.HasPass ? paid.FinishCostValue : free.FisnishCostValue;
        (TierText.Text, TierImage.Sprite) = ($"{paid.Tier}", frame);
        // Both views get their rewards before SetState, which looks into the shown reward for
        // legendary cards.
        Normal.View.Show(Reward.OfWire(free.FreeRewardType, free.FreeRewardValue1, free.FreeRewardValue2));
        Pass.View.Show(Reward.OfWire(paid.PassRewardType, paid.PassRewardValue1, paid.PassRewardValue2));
        Normal.SetState(tier.OffersFree, tier.IsFreeTaken, isLocked: false);
        Pass.SetState(tier.OffersPass, tier.IsPassTaken, isLocked: !tier.HasPass);
        // The line runs through tiers whose free reward is taken and into the next one, unless
        // that is full but the pass's reward of the tier before is still to be taken.
        BlackLineImage.Node.IsOn = tier.HasFocus;
        if (Color.TryParse("#" + MainManager.MyInfo.GetCurrentSeasonPassBaseDataDto()?.BarColorCode, out var color))
            BlackLineImage.Color = color;
        ShowCashLine(tier.IsNext);
        // The cash line shows on the next tier even when it can't be finished, for example when
        // its gauge is full; then only the button is dead.
        PaidButton.Interactable = tier.CanFinish;
        CostText.Text = GameConfig.ChangeNumbertoKNumber(price);
        CashLineImage.Sprite = MainManager.UI.GetAtlas(
            "SeasonPass", free.FinishCostType == CostsCoins ? "Ui_SeasonPass_Btn_Coin" : "Ui_SeasonPass_Btn_Gem");
        SetNextOpen(tier.WaitsForItsDay);
    }

    /// <summary>The season is over: only its bonus is left to collect.</summary>
    public void SetLock()
    {
        // With this set a click no longer claims, whatever PassTier allows, but it can still
        // explain the reward.
        isLocked = true;
        Normal.SetState(isOffered: false, isTaken: false, isLocked: false);
        Pass.SetState(isOffered: false, isTaken: false, isLocked: true);
        ShowCashLine(false);
        SetNextOpen(false);
    }

    // What is offered can be claimed, also when its day came after the server told of the pass.
    public void OnClickFreeReward() => ClaimOrExplain(Normal, Tier.CanClaimFree || Tier.OffersFree);

    public void OnClickPassreward() => ClaimOrExplain(Pass, Tier.CanClaimPass || Tier.OffersPass);

    public void OnClickFinishTier()
    {
        // Copied, so that the answer to the popup buys the tier and pays the price that were
        // shown, even if the row is filled anew meanwhile.
        var (texts, tier, cost) = (MainManager.Localization, normalRewardData.Tier, price);
        MainManager.Popup.OpenPopup<Ui_MessagePopup>()?.SetMessagePopup(
            texts.GetUILocalizedValue("PopupTitle.FinishTier"),
            GameConfig.StringFormat(texts.GetUILocalizedValue("PopupBody.FinishTier"), tier),
            [new(GameConfig.ChangeNumbertoKNumber(cost), ButtonSelection.PayGreen, Finish)]);

        void Finish()
        {
            CloseMessage();
            // The request goes out only if the gems suffice; the callback that closes the pass
            // window is handed over for the other case.
            if (Shortage.CanPayGems(cost, static () => MainManager.UI.GetUIWindow<Ui_FieldBonus>()?.CloseUI()))
                MainManager.Network.REQ_UseCashEndFinishTier(tier);
        }
    }

    /// <summary>
    /// A claim comes first. Otherwise the bubble explains the reward, except for money and tickets,
    /// which have no details; for those an owner of the pass who hasn't taken this tier's pass
    /// reward gets a toast.
    /// </summary>
    private void ClaimOrExplain(PassCell cell, bool canClaim)
    {
        var (tier, reward) = (Tier, cell.View.Reward);
        if (canClaim && !isLocked)
            MainManager.Network.REQ_TakeSeasonPassReward(tier.Number, cell == Pass);
        else if (!reward.IsMoney && !reward.IsTicket)
            ClickCallBackFunc?.Invoke(cell.Node, reward);
        else if (tier is { HasPass: true, IsPassTaken: false })
            MainManager.Popup.OpenPopup<Ui_ToastMessagePopup>()?.SetTextMessage("Ingame.CollectFieldBonus");
    }

    private void ShowCashLine(bool shown)
    {
        CashLine.IsOn = FocusBG.IsOn = shown;
        // The row grows to make room for the line, which shifts the rows after it.
        Node.Box.Height = shown ? heightWithLine : plainHeight;
    }

    /// <summary>When the day has come the server knows of more to claim.</summary>
    private void SetNextOpen(bool waits)
    {
        NextOpenObj.IsOn = waits;
        if (!waits)
            return;
        NextOpenDesc.Text =
            GameConfig.StringFormat(MainManager.Localization.GetUILocalizedValue("PassTimer.Tier"), normalRewardData.Tier);
        RemainTImeText.Until(PassTier.OpeningOf(normalRewardData), MainManager.Network.REQ_GetMySeasonPass);
    }
}

/// <summary>A tier's reward on one of the two tracks.</summary>
public class PassCell : Component
{
    public RewardView View = null!;
    public List<Node> Offered = [];
    public List<Node> Taken = [];
    public Node Shine = null!;
    public Node LockObject = null!;
    public Node LegendCardObj = null!;

    /// <summary>
    /// Needs View to have its reward already. Offered and taken are set apart from the lock, so a
    /// locked cell can still show what it holds.
    /// </summary>
    public void SetState(bool isOffered, bool isTaken, bool isLocked)
    {
        Offered.ForEach(part => part.IsOn = isOffered);
        Taken.ForEach(part => part.IsOn = isTaken);
        (Shine.IsOn, LockObject.IsOn) = (!isTaken, isLocked);
        // The mark shows only while the reward is untaken and the chest's contents count at least
        // one legendary card.
        LegendCardObj.IsOn = !isTaken && ChestContents.Of(View.Reward.ChestRow, withGear: false).Legendary > 0;
        View.Dim(isTaken);
    }
}
