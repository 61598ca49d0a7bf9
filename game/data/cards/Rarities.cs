/*
 * Shifts rarities by one between table and enum, so table 3 becomes enum value 2 and ToTable gives
 * 3 again.
 */
namespace LateInnings;

/// <summary>Tables count rarities from 1, the game from 0.</summary>
internal static class Rarities
{
    public static GameDefine.eCardRarity FromTable(int rarity) => rarity is >= 2 and <= 4
        ? (GameDefine.eCardRarity)(rarity - 1)
        : GameDefine.eCardRarity.Common;

    /// <summary>
    /// MAX and anything beyond it give 0, which no valid rarity uses.
    /// </summary>
    public static int ToTable(GameDefine.eCardRarity rarity) => rarity is >= 0 and < GameDefine.eCardRarity.MAX
        ? (int)rarity + 1
        : 0;
}
