/*
 * Answers questions about the player's account, money, cards, gears, stadiums and team power. One
 * method looks further: GetUserSwitchInfo asks MyUserInfo. The others return constants, null or
 * empty collections, and the setters have empty bodies, so they neither share state nor depend on
 * the order in which they are called.
 */
namespace LateInnings;

public partial class MyInfoManager
{
    public long GetUserID() => 0;

    public bool IsUserID(long id) => false;

    public string GetUserNickName() => "";

    public string GetUserTag() => "";

    public string GetUserNationalFlag() => "";

    public string GetUserPortraitURL() => "";

    public Texture? GetUserPortrait() => null;

    public UserStatusDto? GetUserStatus() => null;

    public int GetUserPortraitType() => 0;

    public int GetUserUniformIndex() => 0;

    public int GetUserUniformColor1Index() => 0;

    public int GetUserUniformColor2Index() => 0;

    public int GetUserUniformLogoIndex() => 0;

    public int GetUserProfileUpdateRemainCount() => 0;

    public int GetUserPaidCash() => 0;

    public int GetUserFreeCash() => 0;

    public int GetUserCash() => 0;

    public int GetMyFinalOpenStadium() => 0;

    public int GetUserTrophy() => 0;

    public int GetMyWeeklyLeagueDivision() => 0;

    public int GetUserTotalBattleCount() => 0;

    public int GetUserHitterPresetNo() => 0;

    public int GetUserGearPresetNo() => 0;

    public int GetPitcherRotation() => 0;

    public int GetNextPitcherRotation() => 0;

    public int GetUserDeckLevel() => 0;

    public long GetUserGameMoney() => 0;

    public long GetUserPaidGameMoney() => 0;

    public bool GetMyTutorialComplete() => false;

    /// <summary>
    /// Both a missing user and a switch that the user lacks can end in null here, since the ?.
    /// skips the lookup when MyUserInfo is null. Switches.Has tests this result against null, so
    /// without a user it reports each step as not done yet, and KnowsDeck and IsLearningDeck are
    /// then false too.
    /// </summary>
    public SwitchEntryDto? GetUserSwitchInfo(int switchId) => MyUserInfo?.GetUserSwitchInfo(switchId);

    public List<DeckItemDto> GetUserDeckItem() => [];

    public AdsInfo? GetAdsInfo(GameDefine.eAdsTag tag) => null;

    public AdsInfo? GetAdsInfo(long userAdsId) => null;

    /// <summary>
    /// Each call makes a new list, so sorting or filling it affects only the caller that received
    /// it.
    /// </summary>
    public List<CardInfo> GetUserCardList() => [];

    public List<GearInfo> GetUserGearList() => [];

    /// <summary>
    /// Gives null for any number, as do the other lookups of a single card, gear, bat or ball here;
    /// callers have to take that as "not held" before they read a member.
    /// </summary>
    public CardInfo? GetUserCardByCardItemID(long itemId) => null;

    public CardInfo? GetUserCardByCardIndex(int tableIndex) => null;

    public GearInfo? GetUserGearByGearItemID(long itemId) => null;

    public GearInfo? GetUserGearByGearIndex(int tableIndex) => null;

    public bool IsAlreadyHaveCardData() => false;

    public List<BatInfo> GetMyBatInfoList() => [];

    public List<BallInfo> GetMyBallInfoList() => [];

    public BatInfo? GetMyBatInfo(int batIndex) => null;

    public BallInfo? GetMyBallInfo(int ballIndex) => null;

    public List<InBoxEntryDto> GetInBoxList() => [];

    public PurchasableItemInfo? GetPackageItem(int baseDataIndex) => null;

    public void SetDownloadStadium(int[] marks) { }

    /// <summary>
    /// Leaves no mark behind: isAlreadyDownloadStadium answers false for the stadium before and
    /// after this call.
    /// </summary>
    public void SetDownloadStadium(int stadium, bool complete) { }

    public void SetUserTeamPower() { }

    private void SetTeamPowerAbilityPoints(List<CardInfo> hitters, List<CardInfo> pitchers) { }

    public CardInfo? GetUserCardByDeckItemID(long id) => null;

    public GearInfo? GetUserGearByDeckItemId(long id) => null;

    public StadiumBaseDataDto? GetSurvivalStadiumBaseDataDto() => null;

    public bool isAlreadyDownloadStadium(int stadium) => false;

    /// <summary>
    /// The answer doesn't depend on the ability or on an earlier SetUserTeamPower, so a sum over
    /// several abilities agrees with GetTotalTeamPower at 0.
    /// </summary>
    public float GetTeamPowerAbilityPoints(GameDefine.TeamAbility ability) => 0;

    public float GetTotalTeamPower() => 0;
}
