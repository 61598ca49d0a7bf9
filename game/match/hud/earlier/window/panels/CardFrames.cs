/*
 * Names the frame's motion by joining a family prefix with a rarity word, and fills a card from
 * its entry.
 */
namespace LateInnings;

/// <summary>A player's card in the first window, and the motion of the frame around it.</summary>
internal static class CardFrames
{
    public const string OfPitcher = "01_Pitcher_Info_Pitcher_", OfBatter = "02_Batter_Info_Batter_", InLineUp = "03_Batter_Card_";

    /// <summary>
    /// OfBatter with Epic gives "02_Batter_Info_Batter_Hero"; a rarity not listed ends in "Common".
    /// </summary>
    public static string Motion(string family, Rarity rarity) => family + rarity switch
    {
        Rarity.Rare => "Rare",
        Rarity.Epic => "Hero",
        Rarity.Legendary => "Legend",
        _ => "Common",
    };

    public static void Fill(Ui_PlayerCard card, BattleCardItemDto? entry, bool isPitcher)
    {
        card.SetPlayerCard(Ui_IngamePlayerCard.InfoOf(entry));
        // Without an entry there is no positionCode to read, so SP stands in.
        card.SetPlayerPosition(isPitcher || entry is null
            ? GameDefine.ePlayerPosition.SP
            : (GameDefine.ePlayerPosition)GameConfig.GetDefensePositionbyPositionCode(entry.positionCode));
    }
}
