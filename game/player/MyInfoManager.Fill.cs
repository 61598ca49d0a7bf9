/*
 * Takes in what the server's answers and the screens say about the player: profile, cards, gear,
 * clan, missions, events and shop goods. The methods accept their arguments and store nothing, so
 * a call leaves the manager as it was, and null is as harmless as a full answer. The two
 * coroutines end at their first step. Callers can therefore use these methods in any order, but
 * can't read back through them what they passed in.
 */
namespace LateInnings;

public partial class MyInfoManager
{
    /// <summary>
    /// A bare null fits both SetMyInfo overloads, so a caller must give it a type, as in
    /// (UserDto?)null.
    /// </summary>
    public void SetMyInfo(UserMyInfoResponse? info) { }

    public void SetMyInfo(UserDto? user) { }

    public void SetMyToken(string token) { }

    /// <summary>
    /// An empty text, whatever SetMyToken was given; it is never null.
    /// </summary>
    public string GetMyToken() => "";

    public void SetUnregisterTime(string text) { }

    public void SetUserProfile(UserProfileBaseDto? profile) { }

    public void SetUserNicknameAndUniform(string nickname, int uniform, int color1, int color2, int logo) { }

    public void SetUserProfileUpdateRemainCount(int value) { }

    public void SetUserWeeklyLeagueDivision(int value) { }

    public void SetStadiumTrophy(int value) { }

    public void SetUserTrophyStatus(int value) { }

    public void SetUserDeckLevel(int value) { }

    public void SetUseHitterDeckPresetNo(int value) { }

    public void SetUseGearDeckPresetNo(int value) { }

    public void SetPitcherRotation(int value) { }

    public void SetUserTag(string value) { }

    public void SetUserNationalFlag(string value) { }

    public void SetUserStatus(UserStatusDto? status) { }

    public void SetUserTutorialComplete(bool complete) { }

    public void SetSeasonPassInfo(GetUserSeasonPassResult? result) { }

    public void UpdateSeasonPassInfo(UserSeasonPassDto? pass) { }

    public void SetUserHaveCard(List<CardInfo> cards) { }

    public void SetUserHaveGear(List<GearInfo> gears) { }

    public void SetUserDeckItem(List<DeckItemDto> items) { }

    public void UpdateCardInfo(CardItemDto? card) { }

    public void AddCardInfo(int tableIndex, int amount) { }

    /// <summary>
    /// Set and Add take the same arguments, here and for balls, so the compiler won't notice if one
    /// is called for the other: a total belongs to Set, a difference to Add.
    /// </summary>
    public void SetMyHaveBatShopData(int index, int quantity) { }

    public void AddMyHaveBatShopData(int index, int quantity) { }

    public void SetMyHaveBallShopData(int index, int quantity) { }

    public void AddMyHaveBallShopData(int index, int quantity) { }

    /// <summary>
    /// The three overloads take the same answers from which a ClanInfo can be built: membership,
    /// badge, and profile with its id. The profile comes with a separate clanId, as ClanInfo's
    /// constructor also expects.
    /// </summary>
    public void SetClanInfo(UserClanDto? clan) { }

    public void SetClanInfo(ClanBadgeDto? badge) { }

    public void SetClanInfo(int clanId, ClanProfileDto? profile) { }

    public void SetClanLeague(ClanLeagueDto? league) { }

    public void SetMyMission(UserMissionResult? mission) { }

    public void SetDailyGift(DailyGiftDto? gift) { }

    public void SetMissionStatus(StatusMissionDto? status) { }

    public void ChangeMyMission(long deletedMissionItemId, MissionItemDto? mission) { }

    public void SetMyMissionLevelData(MissionRewardLevelData? level) { }

    public void SetAdsInfo(UserAdsRewardDto[]? ads) { }

    public void SetAdsInfo(UserAdsDto? ads) { }

    public void SetUserSwitchInfo(List<SwitchEntryDto> switches) { }

    public void SetUserSwitchInfo(SwitchEntryDto? entry) { }

    public void SetCurrentEventGames(UserEventGameDto[]? games) { }

    public void SetCurrentEventGame(UserEventGameDto? game) { }

    public void ClearCurrentEventTicket() { }

    public void SetCurrentEventTicket(UserTicketDto[]? tickets) { }

    /// <summary>
    /// Takes one ticket type and its count, where the overload above takes the whole array.
    /// </summary>
    public void SetCurrentEventTicket(EventTicketTypes ticketType, int count) { }

    public void SetGameEventMode(EventBaseData[]? modes) { }

    public void SetInboxList(InBoxEntryDto[]? entries) { }

    public void SetPackageList(PurchasablePackageDto[]? packages) { }

    public void SetUserUnlockDataList(UserStadiumUnlockRewardDto[]? list) { }

    /// <summary>
    /// The yield makes this an iterator: calling it runs nothing until the result is stepped, and
    /// the first MoveNext returns false, so whoever runs it waits for nothing.
    /// </summary>
    public IEnumerator<Wait> LoadUserPortrait()
    {
        yield break;
    }

    private void InitMyBatInfoList() { }

    private void InitMyBallInfoList() { }

    /// <summary>
    /// Ends at its first step like LoadUserPortrait and doesn't look at result, which may be null.
    /// </summary>
    private IEnumerator<Wait> LoadSeasonPassImage(GetUserSeasonPassResult? result)
    {
        yield break;
    }

    private void ClearAccount() { }

    /// <summary>
    /// This and the three methods below share one signature, an id and then a value, both int, so
    /// swapped arguments would compile unnoticed.
    /// </summary>
    public void SetUserCardLevel(int itemId, int value) { }

    public void SetUserGearLevel(int itemId, int value) { }

    public void SetUserCardExp(int itemId, int value) { }

    public void SetUserGearEXp(int itemId, int value) { }

    public void SetSurvivalStadiumDto(StadiumBaseDataDto? stadium) { }

    public void SetStadiumUnlockRewardDataList(StadiumUnlockRewardDto[]? list) { }
}
