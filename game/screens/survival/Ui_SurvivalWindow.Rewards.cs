/*
 * Plays the handing over of a reward that has already been granted. Chests go to the bag screen,
 * money can fly to its counters, and other rewards are unwrapped in the package screen. The
 * callback is either passed on to the screen that opens or invoked here at once.
 */
using ItemType = LateInnings.GameDefine.PurchasedItemType;

namespace LateInnings;

// How the rewards of milestones and seasons are handed over.
public partial class Ui_SurvivalWindow
{
    /// <summary>Shows what the player has been given already.</summary>
    /// <param name="wealthDirection">Coins and gems fly to their counters, in place of being unwrapped.</param>
    public static void PlayRewardAcquired(
        int rewardType, int rewardValue, int amount, ClaimRewardDto? reward, bool wealthDirection, Action? callback = null)
    {
        var prize = Reward.OfWire(rewardType, rewardValue, amount);
        if (prize.IsChest)
        {
            Ui_BagOpenDirection.OpenInTurn(reward?.GachaRewardResults, callback);
            return;
        }

        var flies = prize.IsMoney && wealthDirection;
        if (flies)
            Fly(prize);
        // Sent whether or not the money flies. If it does, Fly() has already set the amount to be
        // added.
        if (prize.Kind == ItemType.Coin)
            MainManager.SendEvent(GameDefine.eEvent.CoinWealthUpdate);
        else if (prize.Kind == ItemType.Gem)
            MainManager.SendEvent(GameDefine.eEvent.GemWealthUpdate);
        // With no package to wait for, because the money flies, the reward has no name or the
        // screen doesn't open, the callback runs at once. Otherwise the caller would wait without
        // end.
        if (flies || prize.NameKey == "" || MainManager.UI.OpenWIndowNotLastClose<Ui_PackageOpenDirection>() is not { } package)
        {
            callback?.Invoke();
            return;
        }

        package.SetPackageContents([new() { ItemType = prize.Kind, ProductIndex = rewardValue, ProductCount = amount }], false);
        package.SetCloseCallBackFunc(callback);
    }

    /// <summary>
    /// Meant for coins and gems alone, since whatever isn't a coin is treated as gems.
    /// </summary>
    private static void Fly(Reward money)
    {
        if (money.Kind == ItemType.Coin)
            GameConfig.CoinDirectionPlusValue = money.Amount;
        else
            GameConfig.GemDirectionPlusValue = (int)money.Amount;
        GameConfig.AddRewardDirectionOrder(
            money.Kind == ItemType.Coin ? GameDefine.eRewardDirection.ShopCoin : GameDefine.eRewardDirection.ShopGem);
        Ui_RewardAcquisitionDirection.Play();
    }
}
