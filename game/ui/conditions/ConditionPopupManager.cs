namespace LateInnings;

/// <summary>Offers and news that the game server shows by its own rules, one after another.</summary>
public partial class ConditionPopupManager : Component, ManagerEventHandler
{
    /// <summary>What is to be shown, in the order in which it qualified.</summary>
    private readonly List<PopUpManagerBaseDataDto> OpenListUp = [];
    private PopUpManagerBaseDataDto[] ConditionPopupBaseData = [];
    private int ListIndex;
    /// <summary>Opens the present one, as soon as the player can see it.</summary>
    private Routine? opening;

    public enum PopupType { None, PurchaseableItem, EventGame }

    public enum ConditionPopupCheckTime
    {
        Home_Entrance, Deck_Entrance, Shop_Entrance, Social_InBox_Entrance, Social_News_Entrance, Clan_Entrance, LevelUpCard,
        LevelUpBatter, LevelUpPitcher, LevelUpEquip, MatchEnds, MAX
    }

    public enum ConditionPopupCheckType
    {
        EntranceCountForDay = 1, EntranceCountForDayMore, VictoryCountForDay, DefeatCountForDay, WhenVicoty, WhenDefeat,
        WinningStreakNumMore, LosingStreakNumMore, CoinHoldingMore, GemHoldingMore, CoinHoldingBelow, GemHoldingBelow,
        PurchasedItem, PvE_Win, PvE_Lose, PvE_End, TrophyRoad_Complete, TrophyRoad_Get, TrophyRoad_Win, TrophyRoad_Lose,
        TrophyRoad_End, MAX
    }

    public void OnReceiveEvent(GameDefine.eEvent manager_event, GameDefine.EventParam? parameter)
    {
        // Nothing comes up by itself before the first chest.
        if (!Switches.Has(Switches.ChestOpened))
            return;
        if (manager_event == GameDefine.eEvent.CheckConditionPopup && parameter is { strValue: [var time, ..] })
            Check(time);
        else if (manager_event == GameDefine.eEvent.OpenNextConditionPopup && opening is not { IsOver: false })
            OpenNext();
    }

    /// <summary>Takes other definitions. What is queued already stays.</summary>
    public void SetConditionPopupBaseData(PopUpManagerBaseDataDto[]? datas) => ConditionPopupBaseData = datas ?? [];

    public void ClearList()
    {
        opening?.Stop();
        OpenListUp.Clear();
        ListIndex = 0;
    }

    public void ClearAllPopup()
    {
        ClearList();
        ClosePackageInfoPopup();
        foreach (var family in packages)
            family.Close();
    }

    public void ClosePackageInfoPopup() => MainManager.Popup.ClosePopup<UI_SpecialPackageInfoPopup>();

    /// <summary>Brings the offers on screen up to date after the shop was.</summary>
    public void UpdatePackagePopups() => ForEachOffer(static offer => offer.UpdatePurchasable());

    /// <summary>The last one of a package was bought: its offer doesn't come up again behind the goods.</summary>
    public void CloseSoldOffer(string productId) => ForEachOffer(offer =>
    {
        if (offer.StoreProductID == productId && offer.IsLast)
            offer.CloseUI();
    });

    public bool CheckPackagePopups() => packages.Any(static family => family.Find() != null);

    private static void ForEachOffer(Action<Ui_SpecialPackage_Popup> act)
    {
        foreach (var family in packages)
        {
            if (family.Find() is { Node.IsActive: true } offer)
                act(offer);
        }
    }

    /// <summary>Queues what qualifies now, and shows the first of the queue.</summary>
    private void Check(string timeName)
    {
        var time = Enum.IsDefined(typeof(ConditionPopupCheckTime), timeName)
            ? Enum.Parse<ConditionPopupCheckTime>(timeName)
            : ConditionPopupCheckTime.MAX;
        foreach (var data in ConditionPopupBaseData)
        {
            if (IsDue(data, time))
                CheckCondition(data, CountEntrance(time));
        }
        if (ConditionPopupBaseData.Length > 0)
            ForgetLastMatch();
        if (OpenListUp.Count > 0 && opening is not { IsOver: false })
            Open(0);
    }

    private void Open(int index) => opening = Run(OpenConditiopnPopup(OpenListUp[index]));

    private void OpenNext()
    {
        if (OpenListUp.Count == 0)
            return;
        if (++ListIndex >= OpenListUp.Count)
            ClearList();
        else
            Open(ListIndex);
    }

    /// <summary>Adds a definition to the queue unless it was shown often enough today.</summary>
    private void Queue(PopUpManagerBaseDataDto data)
    {
        if (data.DailyLimitNum != 0)
        {
            var count = GameConfig.LoadConditionPopupDailyCount(data.Idx);
            if (count >= data.DailyLimitNum)
                return;
            GameConfig.SaveConditionPopupDailyCount(data.Idx, count + 1);
        }
        OpenListUp.Add(data);
    }
}
