/*
 * Holds the vocabulary for offers that pop up by rule, that is their kinds, the moments to check
 * and the conditions to test, while its methods accept events, rule data and requests to close or
 * refresh without acting on them.
 */
namespace LateInnings;

/// <summary>Offers that the game server shows by its own rules, one after another.</summary>
public partial class ConditionPopupManager : Component, ManagerEventHandler
{
    public enum PopupType { None, PurchaseableItem, EventGame }

    public enum ConditionPopupCheckTime
    {
        Home_Entrance, Deck_Entrance, Shop_Entrance, Social_InBox_Entrance, Social_News_Entrance, Clan_Entrance, LevelUpCard,
        LevelUpBatter, LevelUpPitcher, LevelUpEquip, MatchEnds, MAX
    }

    /// <summary>
    /// Numbering starts at 1, so a value of 0 matches no condition here; MAX comes out as 22, one
    /// past the last of them.
    /// </summary>
    public enum ConditionPopupCheckType
    {
        EntranceCountForDay = 1, EntranceCountForDayMore, VictoryCountForDay, DefeatCountForDay, WhenVicoty, WhenDefeat,
        WinningStreakNumMore, LosingStreakNumMore, CoinHoldingMore, GemHoldingMore, CoinHoldingBelow, GemHoldingBelow,
        PurchasedItem, PvE_Win, PvE_Lose, PvE_End, TrophyRoad_Complete, TrophyRoad_Get, TrophyRoad_Win, TrophyRoad_Lose,
        TrophyRoad_End, MAX
    }

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter) { }

    public void SetConditionPopupBaseData(PopUpManagerBaseDataDto[]? datas) { }

    public void ClearAllPopup() { }

    public void ClearList() { }

    public void ClosePackageInfoPopup() { }

    public void UpdatePackagePopups() { }
}
