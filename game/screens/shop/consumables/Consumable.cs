namespace LateInnings;

/// <summary>A kind of bats or of balls, as far as the shop treats them alike.</summary>
/// <param name="Abilities">Always three; one that it lacks has no row.</param>
public sealed record Consumable(string NameId, Sprite? Picture, int Owned, (DeckItemAbilityData? Row, int Level)[] Abilities)
{
    public static Consumable Of(BatInfo bat) => new(bat.GetBatNameID(), bat.GetBatSprite(), bat.BatHaveCount, AbilitiesOf(bat));

    public static Consumable Of(BallInfo ball) =>
        new(ball.GetBallNameID(), ball.GetBallSprite(), ball.BallHaveCount, AbilitiesOf(ball));

    public static Consumable Of(ShopConsumableItemData row) => Of(row.IsBall(), row.DataIdx);

    public static Consumable Of(bool isBall, int index) => isBall
        ? Of(MainManager.MyInfo.GetMyBallInfo(index) ?? new BallInfo(index))
        : Of(MainManager.MyInfo.GetMyBatInfo(index) ?? new BatInfo(index));

    public static string WriteCount(int count) => "X" + DeckTexts.Number(count);

    private static (DeckItemAbilityData?, int)[] AbilitiesOf<T>(DeckItemInfo<T> item)
        where T : DeckItemAbilityData =>
    [
        (item.AType_Ability, item.GetATypeAbilityLevel()), (item.BType_Ability, item.GetBTypeAbilityLevel()),
        (item.CType_Ability, item.GetCTypeAbilityLevel()),
    ];
}
