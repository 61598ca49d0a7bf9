/*
 * Offers the members of a player card's face with setters that do nothing. PlayerCardInfo changes
 * only when a caller assigns it, and the queries don't read it: the rarity is the enum's default,
 * the numbers are 0.
 */
namespace LateInnings;

/// <summary>The face of a player card.</summary>
public class Ui_PlayerCard : UIItem
{
    public CardInfo? PlayerCardInfo;

    public void SetPlayerCard(CardInfo card) { }

    public void SetPlayerCard_Ingame(CardInfo card) { }

    public void SetPlayerCardAndSkill_Ingame(CardInfo card) { }

    public void SetPlayerCard_TrophyRoadReward(CardInfo card) { }

    public void SetPlayerPosition(GameDefine.ePlayerPosition position) { }

    public void HidePlayerPosition() { }

    public void SetGameOff(int count) { }

    public void SetDarkCard(bool dark) { }

    public void ShowBorderEmpty(bool view) { }

    public GameDefine.eCardRarity GetPlayerCardRarity() => default;

    public int GetCardLevel() => 0;

    public int GetCardEXP() => 0;

    public int GetLevelUpNeedCard() => 0;
}
