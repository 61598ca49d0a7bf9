using static LateInnings.GameDefine;

namespace LateInnings;

// How the guide of the first steps finds what it points at. An empty name means that there is no such thing.
public partial class Ui_Deck
{
    /// <summary>The card that every newcomer levels up first.</summary>
    private const int FirstLevelUpCard = 58;
    private const int ThirdBatter = 2;

    /// <summary>A hitter better than the first ones sits on the bench.</summary>
    public static bool HasHitterToBringIn => Player.GetUserCardList().Exists(static card =>
        IsGoodHitter(card) && card.GetDeckItemID(TeamValues.PresetOf(card)) == 0);

    public string GetBattingDeckFirstRareOverRarityPlayerPrefabName() =>
        CollectionCardList.Find(IsGoodHitter) is { } card
            ? DeckListObject.ItemOf(card)?.Name ?? ""
            : "";

    public string GetBattingDeckUgradeAblePlayerPrefabName() =>
        Array.Find(BatterObj, static slot => IndexOf(slot.Card) == FirstLevelUpCard && slot.Item.isUpgradeAble())
            ?.Item.Name ?? "";

    public UI_DeckItem? GetCFPositionDeckItem() => Array.Find(BatterObj, slot => PositionIn(slot) == ePlayerPosition.Cf)?.Item;

    public UI_DeckItem? GetNO3PositionDeckItem() => BatterObj[ThirdBatter] is { Card: not null } slot ? slot.Item : null;

    public string GetCFPositionPrefabChangeButtonName() => NameMarkerOf(GetCFPositionDeckItem());

    public string GetNo3PositionPrefabChagneButtonName() => NameMarkerOf(GetNO3PositionDeckItem());

    private static bool IsGoodHitter(CardInfo card) =>
        card.playerData?.GetPlayerRarity() > eCardRarity.Common && !CardAbility.IsPitcher(card);

    /// <summary>Only one marker bears the name at a time.</summary>
    private string NameMarkerOf(UI_DeckItem? item)
    {
        const string Marked = "CirclePosition";
        foreach (var slot in BatterObj)
            slot.Marker.Name = slot.Item == item ? Marked : nameof(slot.Marker);
        return item == null ? "" : Marked;
    }
}
