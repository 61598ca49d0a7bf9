/*
 * Shows chests being opened, chest popups, package reveals and the victory gift. OpenChest plays
 * the chest scene forward by a number of taps and runs the world between them, so one routine
 * yields every stage from the closed chest to the summary. Reveal and ShowChestPopup fill their
 * windows with made-up contents. These three call MakePlayer first, because it sets the shared
 * player state before a window opens.
 */
namespace LateInnings.Pictures;

/// <summary>Chests, packages and what else brings rewards.</summary>
internal sealed class RewardMoments : IMoments
{
    public Dictionary<string, Action> Moments => new()
    {
        ["chest_waiting"] = static () => OpenChest(taps: 0),
        ["chest_opening"] = static () =>
        {
            OpenChest(taps: 0);
            // Taps here and not through OpenChest, which would let two seconds pass afterwards and
            // miss the start of the opening.
            MainManager.UI.GetUIWindow<Ui_BagOpenDirection>()!.OnClickNext();
        },
        ["chest_survival"] = static () =>
        {
            OpenChest(taps: 0);
            MainManager.UI.GetUIWindow<Ui_BagOpenDirection>()!.SetThema(isSurvival: true);
        },
        ["chest_coins"] = static () => OpenChest(taps: 1),
        ["chest_rare"] = static () => OpenChest(taps: 4),
        ["chest_epic"] = static () => OpenChest(taps: 5),
        ["chest_legend"] = static () => OpenChest(taps: 6),
        ["chest_summary"] = static () => OpenChest(taps: 10),
        ["chest_popup"] = static () => ShowChestPopup(Ui_RewardSlot.RewardBoxState.OpenAble),
        ["chest_popup_unlocking"] = static () => ShowChestPopup(Ui_RewardSlot.RewardBoxState.Opening),
        ["chest_popup_contents"] = static () => MainManager.Popup.OpenPopup<Ui_PvpRewardChestPopup>()!.SetOnlyBagInfo(2, 1),
        ["package_reveal"] = static () => Reveal(
            60, [new() { ItemType = GameDefine.PurchasedItemType.Coin, ProductCount = 2500, ProductImage = "Ui_Shop_Coin003" }]),
        // One a second: a strip shows them all.
        ["package_things"] = static () => Reveal(1,
        [
            new() { ItemType = GameDefine.PurchasedItemType.Card, ProductIndex = 52, ProductCount = 3 },
            new() { ItemType = GameDefine.PurchasedItemType.Gear, ProductIndex = 2001, ProductCount = 1 },
            new() { ItemType = GameDefine.PurchasedItemType.Bat, ProductIndex = 3, ProductCount = 2 },
            new() { ItemType = GameDefine.PurchasedItemType.Ball, ProductIndex = 2, ProductCount = 5 },
        ]),
        ["victory_gift"] = static () =>
        {
            MakePlayer();
            MainManager.Popup.OpenPopup<Ui_AdsVictoryGiftPopup>()!.Initialize(null);
        },
    };

    /// <summary>Somebody in the second stadium who has all of today's ads before him.</summary>
    internal static void MakePlayer()
    {
        MainManager.MyInfo.MyUserInfo = new UserInfo { UserTrophyCount = 146, GameMoney = 12480, FreeCash = 340, Stadium = 2 };
        MainManager.MyInfo.SetUserStatus(new UserStatusDto { MaxTrophy = 170 });
        // Eighteen ads, each with one view left except number 11, which has none. The next season
        // is 22320 seconds away, or 6 hours and 12 minutes.
        MainManager.MyInfo.SetAdsInfo(Enumerable.Range(1, 18).Select(static row => new UserAdsRewardDto
        {
            UserAdsId = row,
            AdsBaseDataId = row,
            RemainCount = row == 11 ? 0 : 1,
            nextSeasonStartTtlSeconds = 22320,
        }).ToArray());
    }

    private static void Reveal(float pause, List<Ui_PackageOpenDirection.DirectionInfo> things)
    {
        MakePlayer();
        var reveal = MainManager.UI.OpenWindow<Ui_PackageOpenDirection>()!;
        // Set before the contents are handed over, so that the first thing already keeps to it. A
        // pause of 60 holds a single thing in view.
        reveal.delayTime = pause;
        reveal.SetPackageContents(things, false);
    }

    internal static GachaRewardEntry Entry(int type, int row, int amount) =>
        new() { ItemType = type, BaseDataId = row, QuantityOrAmount = amount };

    /// <summary>
    /// Turns seconds into whole steps of the world's clock; a fraction of a step is dropped.
    /// </summary>
    internal static void Pass(float seconds) => World.Current.Run((int)(seconds / Clock.StepLength));

    private static void OpenChest(int taps)
    {
        MakePlayer();
        // Takes the first card of each of the four lowest rarities, in rising order. The taps in
        // the moments rely on that order.
        var cards = Enum.GetValues<GameDefine.eCardRarity>().Take(4)
            .Select(static rarity => MainManager.Database.LoadPlayerData()!.First(row => row.GetPlayerRarity() == rarity))
            .Select(static row => new CardInfo(row.Idx, row.Idx, row.StartLevel, 1) { isNew = row.Rarity > 2 }).ToList();
        MainManager.MyInfo.SetUserHaveCard(cards);
        // Nine entries in all: two amounts, the four cards as third to sixth, then three more. The
        // cards are spread in here by their table index, two of each.
        Ui_BagOpenDirection.Show(5,
        [
            Entry(1, 0, 2450), Entry(2, 0, 24), .. cards.Select(static card => Entry(3, card.playerData!.Idx, 2)),
            Entry(4, 2003, 3),
            Entry(5, 2, 2), Entry(10, 3, 3),
        ], is10BonusRedeem: true);
        Pass(1);
        // One second has passed before the first tap, and two follow each. One tap belongs to the
        // first entry and 4, 5 and 6 to the second, third and fourth card; ten taps go past all
        // nine entries to the summary.
        for (var i = 0; i < taps; i++)
        {
            MainManager.UI.GetUIWindow<Ui_BagOpenDirection>()!.OnClickNext();
            Pass(2);
        }
    }

    private static void ShowChestPopup(Ui_RewardSlot.RewardBoxState state)
    {
        MakePlayer();
        // The same chest serves both states, since the state is passed separately. It takes 12
        // hours in all, of which 2 hours and 14 minutes are left.
        var chest = new ChestItemDto
        {
            chestDataIndex = 5,
            Stadium = 3,
            rewardTtlSecs = 43200,
            rewardableTimeLeftSeconds = 8040,
            SkipCostGem = 72,
        };
        MainManager.Popup.OpenPopup<Ui_PvpRewardChestPopup>()!.SetRewardChestPopup(new BagInfo(chest), state);
    }
}
