namespace LateInnings;

/// <summary>What many answers carry alike: the player's purse, cards, bats and balls as they are now.</summary>
public partial class NetworkManager
{
    private static void TakeWallet(UserDto? user)
    {
        if (user == null)
            return;
        MainManager.MyInfo.SetMyInfo(user);
        MainManager.SendEvent(GameDefine.eEvent.CurrencyUpdate);
    }

    private static void TakeCards(CardItemDto[]? cards)
    {
        if (cards == null)
            return;
        foreach (var card in cards)
            MainManager.MyInfo.UpdateCardInfo(card);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.DeckUpdate);
    }

    private static void TakeItems(ConsumableItemDto[]? bats, BallItemDto[]? balls)
    {
        foreach (var bat in bats ?? [])
            MainManager.MyInfo.SetMyHaveBatShopData(bat.baseDataId, bat.quantity);
        foreach (var ball in balls ?? [])
            MainManager.MyInfo.SetMyHaveBallShopData(ball.baseDataId, ball.quantity);
    }

    /// <summary>Applies the purse and lets what it gained fly to the top bar.</summary>
    private static void TakeGain(UserDto? user)
    {
        if (user == null)
            return;
        var player = MainManager.MyInfo;
        var coins = user.gameMoney + user.paidGameMoney - player.GetUserGameMoney();
        var gems = user.paidCash + user.freeCash - player.GetUserCash();
        player.SetMyInfo(user);
        if (coins > 0)
            Ui_RewardAcquisitionDirection.FlyCoins(coins);
        if (gems > 0)
            Ui_RewardAcquisitionDirection.FlyGems(gems);
    }

    /// <summary>Shows what a package held; false when nothing shows it.</summary>
    private static bool Reveal(List<Ui_PackageOpenDirection.DirectionInfo> contents, Action? close = null)
    {
        if (contents.Count == 0 || MainManager.UI.OpenWIndowNotLastClose<Ui_PackageOpenDirection>() is not { } window)
            return false;
        window.SetPackageContents(contents, shopUpdate: false);
        window.SetCloseCallBackFunc(close);
        return true;
    }
}
