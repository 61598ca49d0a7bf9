/*
 * Shows the player's trophies, coins and gems, less what GameConfig says is still flying to the
 * counters. The Update methods work out that lower amount and pass it to the Set methods, which
 * write the text. When a gain arrives, an event reaches OnRecieveEvent, which lets CountUp run the
 * number to the full amount or Flash light the counter. The trophy count is also handed on to the
 * home page. The two plus buttons leave for the shop by way of the bottom menu.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Trophies, coins and gems at the top. What still flies there is not counted yet.</summary>
public partial class Ui_TopMyWealthInfo : UIWindow
{
    public Node RectTrs = null!;
    public Node TrophyObject = null!;
    public Node CoinObject = null!;
    public Node DiamondObject = null!;
    public Label Trophy_Text = null!;
    public Label Gold_Text = null!;
    public Label Diamond_Text = null!;
    public Image BlackBarImage = null!;
    public Button CoinChargeButton = null!;
    public Button GemChargeButtn = null!;
    public Node CoinDirectionTrs = null!;
    public Node GemDirectionTrs = null!;
    public Node TrophyDirectionTrs = null!;
    public Image TrophyFlashEffect = null!;
    public Image CoinFlashEffect = null!;
    public Image GemFlashEffect = null!;

    /// <summary>As many as are shown.</summary>
    public int Trophies { get; private set; }

    private static MyInfoManager Player => MainManager.MyInfo;

    public override bool FramesLobby => true;

    public override void OpenWindow()
    {
        base.OpenWindow();
        UpdateWealth();
    }

    public override void OnRecieveEvent(GameDefine.eUIEvnet uiEvent)
    {
        switch (uiEvent)
        {
            case GameDefine.eUIEvnet.ShowCoinCharge or GameDefine.eUIEvnet.HideCoinCharge:
                // The two events share a case, and which of them came decides between on and off.
                CoinChargeButton.Node.IsOn = uiEvent == GameDefine.eUIEvnet.ShowCoinCharge;
                break;
            case GameDefine.eUIEvnet.ShowGemCharge or GameDefine.eUIEvnet.HideGemCharge:
                // A request to show the gem button is honoured only where purchases are enabled;
                // the coin button has no such condition.
                GemChargeButtn.Node.IsOn = uiEvent == GameDefine.eUIEvnet.ShowGemCharge && GameConfig.IapEnable;
                break;
            case GameDefine.eUIEvnet.TopCoinTextAnimation:
                // The gain is read once, now, but the amount is asked for at each step of the
                // count, so a change in the player's money meanwhile is shown.
                CountUp("coins", static () => Player.GetUserGameMoney(), GameConfig.CoinDirectionPlusValue, SetGold);
                break;
            case GameDefine.eUIEvnet.TopGemTextAnimation:
                // Writes the text directly: SetDiamond would also set the gem button at each step
                // and so undo a HideGemCharge.
                CountUp("gems", static () => Player.GetUserCash(), GameConfig.GemDirectionPlusValue,
                    gems => Diamond_Text.Text = GameConfig.ChangeWealthToKWealth(gems));
                break;
            case GameDefine.eUIEvnet.TopTrophyTextAnimation:
                // Goes through SetTrophy, so the home page's bar counts along with this one.
                CountUp("trophies", static () => Player.GetUserTrophy(), GameConfig.TrophyDirectionPlusValue,
                    trophies => SetTrophy((int)trophies));
                break;
            case GameDefine.eUIEvnet.TopCoinFlash:
                Flash(CoinFlashEffect);
                break;
            case GameDefine.eUIEvnet.TopGemFlash:
                Flash(GemFlashEffect);
                break;
            case GameDefine.eUIEvnet.TopTrophyFlash:
                Flash(TrophyFlashEffect);
                break;
            case GameDefine.eUIEvnet.GameOptionConfigUpdate or GameDefine.eUIEvnet.TrophyRoadUIUpdte:
                GemChargeButtn.Node.IsOn = GameConfig.IapEnable;
                UpdateTrophy();
                break;
        }
    }

    public void UpdateWealth()
    {
        UpdateTrophy();
        UpdateCoin();
        UpdateGem();
    }

    /// <summary>
    /// With 500 trophies of which 30 are still flying, 470 are shown. A negative value counts as
    /// none; without Max it would be added to the total.
    /// </summary>
    public void UpdateTrophy() => SetTrophy(Player.GetUserTrophy() - Math.Max(0, GameConfig.TrophyDirectionPlusValue));

    public void UpdateCoin() => SetGold(Player.GetUserGameMoney() - Math.Max(0, GameConfig.CoinDirectionPlusValue));

    public void UpdateGem() => SetDiamond(Player.GetUserCash() - Math.Max(0, GameConfig.GemDirectionPlusValue));

    /// <summary>The home page's bar always tells the same.</summary>
    public void SetTrophy(int value)
    {
        Trophies = value;
        Trophy_Text.Text = GameConfig.ChangeNumbertoKNumber(value);
        // Without a lobby or its home page this is skipped, and just the counter here changes.
        MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI()?.SetTrophyRoad(value);
    }

    public void SetGold(long value) => Gold_Text.Text = GameConfig.ChangeWealthToKWealth(value);

    public void SetDiamond(int value)
    {
        // Set again with each new amount, so this also shows a button that HideGemCharge had
        // hidden, if purchases are enabled.
        GemChargeButtn.Node.IsOn = GameConfig.IapEnable;
        Diamond_Text.Text = GameConfig.ChangeWealthToKWealth(value);
    }

    /// <summary>Shows only these of the three.</summary>
    public void ViewWealthObject(GameDefine.eGameWealth[] kinds)
    {
        // A kind that isn't in the list is switched off, so an empty list hides all three.
        TrophyObject.IsOn = kinds.Contains(GameDefine.eGameWealth.Trophy);
        CoinObject.IsOn = kinds.Contains(GameDefine.eGameWealth.Coin);
        DiamondObject.IsOn = kinds.Contains(GameDefine.eGameWealth.Gem);
    }

    public Vector3 GetCoinDirectionWorldPosition() => CoinDirectionTrs.Position;

    public Vector3 GetGemDirectionWorldPosition() => GemDirectionTrs.Position;

    public Vector3 GetTrophyDirectionWorldPosition() => TrophyDirectionTrs.Position;

    public void OnClickGoldPlusButton() => GoToShop(Ui_Shop.ShopProductPosition.CoinProduct);

    public void OnClickDiamondPlusButton() => GoToShop(Ui_Shop.ShopProductPosition.GemProduct);

    /// <summary>
    /// Leaves deck editing first, then asks for the bar, turns the page and names the section to
    /// scroll to. Without the bottom menu there is no way to the shop, and nothing is touched.
    /// </summary>
    private static void GoToShop(Ui_Shop.ShopProductPosition section)
    {
        if (MainManager.UI.GetUIWindow<Ui_BottomMainMenu>() is not { } menu)
            return;
        var lobby = MainManager.UI.GetUIWindow<UI_LobbyWindow>();
        if (lobby?.GetDeckUI() is { IsEditing: true } deck)
            deck.OnClickUseCancel();
        MainManager.SendEvent(GameDefine.eEvent.BottomMenuUpdownMove, new GameDefine.EventParam { boolValue = [true] });
        // The bar may still be moving here; Tap lets the shop through even then. If the shop is
        // open already this does nothing, and the next line still moves to the section.
        menu.EnterShop();
        lobby?.GetShopUI()?.SetAutoMoveForTargetProduct(section);
    }
}
