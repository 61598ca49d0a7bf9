using ItemType = LateInnings.GameDefine.PurchasedItemType;

namespace LateInnings;

/// <summary>
/// Something to be had, wherever it comes from. Every source numbers the kinds in its own way; here they are one.
/// </summary>
/// <param name="Index">Its row in the table of its kind.</param>
public readonly record struct Reward(ItemType Kind, int Index, long Amount)
{
    private static DatabaseManager Tables => MainManager.Database;

    public bool IsMoney => Kind is ItemType.Coin or ItemType.Gem;

    public bool IsCard => Kind is ItemType.Card or ItemType.Gear;

    public bool IsChest => Kind is ItemType.GachaBagByBase or ItemType.GachaBagByReward;

    public bool IsTicket => Kind is ItemType.EventGameTicket or ItemType.EventGamePremiumTicket;

    public GachaBagBaseData? Chest => Kind switch
    {
        ItemType.GachaBagByBase => Tables.LoadGachaBagBaseData(Index),
        ItemType.GachaBagByReward => Tables.LoadGachaBagBaseData(ChestRow?.ChestDataIdx ?? 0),
        _ => null,
    };

    /// <summary>What the chest would hold for this player.</summary>
    public GachaBagRewardData? ChestRow => Kind switch
    {
        ItemType.GachaBagByBase => Tables.LoadGachaBagDataByChestIndex(Index, MainManager.MyInfo.GetMyFinalOpenStadium()),
        ItemType.GachaBagByReward => Tables.LoadGachaBagRewardDataByIndex(Index),
        _ => null,
    };

    public string NameKey => Kind switch
    {
        ItemType.Coin => "Shop.Coins",
        ItemType.Gem => "Shop.Gems",
        ItemType.Card => Tables.LoadPlayerData(Index)?.NameId,
        ItemType.Gear => Tables.LoadGearBaseData(Index)?.NameId,
        ItemType.Bat => Tables.LoadBatBaseData(Index)?.NameId,
        ItemType.Ball => Tables.LoadBallBaseData(Index)?.NameId,
        ItemType.EventGameTicket => "Ticket.Name01",
        ItemType.EventGamePremiumTicket => "Ticket.Name02",
        _ => Chest?.NameId,
    } ?? "";

    public string Name => NameKey is not "" and var key ? MainManager.Localization.GetUILocalizedValue(key) : "";

    public Color NameColor => Kind switch
    {
        ItemType.EventGameTicket => Color.Parse("#C3C7E2"),
        ItemType.EventGamePremiumTicket => Color.Parse("#FFDB4B"),
        _ => Color.White,
    };

    /// <summary>The single coin or gem that stands beside an amount.</summary>
    public Sprite? MoneyIcon =>
        IsMoney ? MainManager.UI.GetAtlas("Lobby", Kind == ItemType.Coin ? "Ui_Goods_Gold" : "Ui_Goods_Gem") : null;

    /// <summary>Goods count as common.</summary>
    public GameDefine.eCardRarity Rarity => Kind switch
    {
        ItemType.Card => Tables.LoadPlayerData(Index)?.GetPlayerRarity(),
        ItemType.Gear => Tables.LoadGearBaseData(Index)?.GetGearRarity(),
        _ => null,
    } ?? GameDefine.eCardRarity.Common;

    /// <summary>The player has it, and hasn't looked at it yet.</summary>
    public bool IsNew => Kind switch
    {
        ItemType.Card => MainManager.MyInfo.GetUserCardByCardIndex(Index) is { isNew: true },
        ItemType.Gear => MainManager.MyInfo.GetUserGearByGearIndex(Index) is { isNewGear: true },
        _ => false,
    };

    /// <summary>From what a chest or a reply lists. A ticket's row is its type there.</summary>
    public static Reward Of(GachaRewardEntry entry) => OfWire(entry.ItemType, entry.BaseDataId, entry.QuantityOrAmount);

    /// <summary>From the numbering of chests, the road and the pass's records, where 8 is any ticket.</summary>
    public static Reward OfWire(int type, int index, long amount) => type switch
    {
        8 => new(index is 2 or 4 ? ItemType.EventGamePremiumTicket : ItemType.EventGameTicket, index, amount),
        (>= 1 and <= 7) or 10 => new((ItemType)type, index, amount),
        _ => new(ItemType.MAX, index, amount),
    };

    /// <summary>The road names the kind of a chest in both of its ways.</summary>
    public static Reward Of(TrophyRoadRewardData step) => step.eRewardType switch
    {
        GameDefine.TrophyRoadItemType.BagByReward => new(ItemType.GachaBagByBase, step.RewardValue1, step.Amount),
        GameDefine.TrophyRoadItemType.MAX => new(ItemType.MAX, 0, 0),
        _ => OfWire(step.RewardType, step.RewardValue1, step.Amount),
    };

    public static Reward Of(AdsRewardData slot) =>
        OfWire(slot.Type == AdsRewardData.Types.Ticket ? 8 : (int)slot.Type, slot.Index, slot.Amount);

    /// <param name="name">Another picture of its atlas, such as a bigger heap of coins.</param>
    public Sprite? FindPicture(string? name = null)
    {
        var (atlas, own) = Kind switch
        {
            ItemType.Coin => ("Shop", "Ui_Shop_Coin001"),
            ItemType.Gem => ("Shop", "Ui_Shop_Gem001"),
            ItemType.Gear => ("Gear", Tables.LoadGearBaseData(Index)?.PortraitTag),
            ItemType.Bat => ("Bat", Tables.LoadBatBaseData(Index)?.IconTag),
            ItemType.Ball => ("Ball", Tables.LoadBallBaseData(Index)?.IconTag),
            ItemType.EventGameTicket => ("SeasonPass", "Ui_SeasonPass_Ticket"),
            ItemType.EventGamePremiumTicket => ("SeasonPass", "Ui_SeasonPass_PremiumTicket"),
            _ => ("RandomBag", Chest?.PortraitTag),
        };
        return Find(name) ?? Find(own);

        Sprite? Find(string? sprite) => string.IsNullOrEmpty(sprite) ? null : MainManager.UI.GetAtlas(atlas, sprite);
    }

    /// <summary>The card as one gets it; null when the table has none.</summary>
    public CardInfo? NewCard() =>
        Kind == ItemType.Card && Tables.LoadPlayerData(Index) is { } row ? new CardInfo(0, Index, row.StartLevel, 0) : null;

    public GearInfo? NewGear() =>
        Kind == ItemType.Gear && Tables.LoadGearBaseData(Index) is { } row ? new GearInfo(0, Index, row.StartLevel, 0) : null;

    /// <summary>The player's own card, or a new one when he lacks it.</summary>
    public CardInfo? FindCard() => Kind == ItemType.Card ? MainManager.MyInfo.GetUserCardByCardIndex(Index) ?? NewCard() : null;

    public GearInfo? FindGear() => Kind == ItemType.Gear ? MainManager.MyInfo.GetUserGearByGearIndex(Index) ?? NewGear() : null;
}
