/*
 * Holds the account in plain fields that the setters overwrite and the getters hand out, mostly
 * without checks or change events. A full load goes through the longer SetUserInfo, which calls
 * the shorter one and adds identity, league and trophies; smaller setters then refresh single
 * values. Ad offers and switches are merged by key instead of simply stored. Lists and objects are
 * handed out as they are, so a caller who changes one changes the account. The season pass methods
 * work on fields declared here.
 */
namespace LateInnings;

/// <summary>The player's account: who he is, what he owns, how far he has come. Every value is the game server's.</summary>
public partial class UserInfo
{
    public long UserID;
    public string NickName = "";
    /// <summary>The highest one he has opened.</summary>
    public int Stadium;
    public int PaidCash;
    public int FreeCash;
    public long GameMoney;
    public long PaidGameMoney;
    public int UseHitterDeckNo;
    public int UseGearDeckNo;
    public int PitcherRotation;
    public string UserPortraitURL = "";
    public int UserPortraitType;
    /// <summary>
    /// Null until the pass is loaded; the season pass getters then answer 0 or false.
    /// </summary>
    public UserSeasonPassDto? UserSeasonPassDto;
    /// <summary>
    /// The season that runs now. It is kept apart from UserSeasonPassBaseData because the player's
    /// progress may still belong to an earlier season, and comparing the two shows whether old
    /// rewards wait.
    /// </summary>
    public PassBaseDataDto? NowPassBaseData;
    public PassBaseDataDto? UserSeasonPassBaseData;
    public List<CardInfo> userHaveCards = [];
    public List<GearInfo> userHaveGears = [];
    public bool TutorialCompleted;
    public int WeeklyLeagueDivision;
    public string UserTag = "";
    public UserStatusDto? UserStatusDto;
    public string UserNationalFlag = "";
    public int UserTrophyCount;
    /// <summary>
    /// Keyed by the offer's own GetAdsRewardTag, so there is one offer for each place. Both
    /// SetMyAdsInfo overloads rely on that key.
    /// </summary>
    public Dictionary<GameDefine.eAdsTag, AdsInfo> AdsInfoDic = [];
    public List<SwitchEntryDto>? UserSwitchInfo = [];
    public List<NotPassRewardDataDto> NotPassRewardDataList = [];
    public List<PassRewardDataDto> PassRewardDataList = [];
    public List<StadiumUnlockRewardDto>? StadiumUnlockRewardList = [];
    public List<UserStadiumUnlockRewardDto>? UserUnlockDataList = [];
    public int UserSelectUniformIndex;
    public int UserSelectUniformColor1Index;
    public int UserSelectUnifromColor2Index;
    public int UserSelectUniformLogoIndex;
    public int UserProfileUpdateRemainCount;
    public List<DeckItemDto>? DeckItems = [];
    /// <summary>
    /// Starts at 1, not 0, and the constructor with arguments doesn't change it; SetUserDeckLevel
    /// brings the real level.
    /// </summary>
    public int DeckLevel = 1;

    public UserInfo() { }

    /// <summary>
    /// Covers only the values of the longer SetUserInfo. Decks, cards, ads and the profile keep
    /// their defaults until their own setters run.
    /// </summary>
    public UserInfo(
        long userId, string nickName, int stadium, int paidCash, int freeCash, long gameMoney, long paidGameMoney,
        bool tutorialComplete, int weeklyLeagueDivision, int trophy) =>
        SetUserInfo(
            userId, nickName, stadium, paidCash, freeCash, gameMoney, paidGameMoney, tutorialComplete,
            weeklyLeagueDivision, trophy);

    public void SetUserInfo(
        long userId, string nickName, int stadium, int paidCash, int freeCash, long gameMoney, long paidGameMoney,
        bool tutorialComplete, int weeklyLeagueDivision, int trophy)
    {
        // The shorter overload receives the id but doesn't store it, which is why the id is
        // assigned separately below.
        SetUserInfo(userId, nickName, stadium, paidCash, freeCash, gameMoney, paidGameMoney, tutorialComplete);
        UserID = userId;
        WeeklyLeagueDivision = weeklyLeagueDivision;
        UserTrophyCount = trophy;
    }

    /// <summary>The account as rewards and results bring it: who he is, his league and his trophies stay.</summary>
    public void SetUserInfo(
        long userId, string nickName, int stadium, int paidCash, int freeCash, long gameMoney, long paidGameMoney,
        bool tutorialComplete)
    {
        NickName = nickName;
        Stadium = stadium;
        PaidCash = paidCash;
        FreeCash = freeCash;
        GameMoney = gameMoney;
        PaidGameMoney = paidGameMoney;
        TutorialCompleted = tutorialComplete;
    }

    /// <summary>
    /// Null changes nothing. Otherwise all four values are replaced, the nickname included, which
    /// SetUserInfo writes too: the last call wins.
    /// </summary>
    public void SetUserProfileUpdate(UserProfileBaseDto? profile)
    {
        if (profile == null)
            return;
        NickName = profile.Nickname;
        UserPortraitURL = profile.PhotoUrl;
        UserPortraitType = profile.PortraitType;
        UserNationalFlag = profile.NationalFlag;
    }

    public void SetUserNicknameAndUniformIndex(string nickname, int uniform, int color1, int color2, int logo)
    {
        NickName = nickname;
        UserSelectUniformIndex = uniform;
        UserSelectUniformColor1Index = color1;
        UserSelectUnifromColor2Index = color2;
        UserSelectUniformLogoIndex = logo;
    }

    /// <summary>
    /// Takes the free cash first, while SetUserInfo takes the paid cash first. Both are int, so the
    /// compiler won't notice swapped arguments.
    /// </summary>
    public void SetUserCash(int freeCash, int paidCash) => (FreeCash, PaidCash) = (freeCash, paidCash);

    /// <summary>
    /// Sets the whole balance and doesn't add to it; PaidGameMoney stays as it is.
    /// </summary>
    public void SetUserGameMoney(long gameMoney) => GameMoney = gameMoney;

    public void SetUserProfileUpdateReaminCount(int count) => UserProfileUpdateRemainCount = count;

    public void SetUseHitterPreset(int preset) => UseHitterDeckNo = preset;

    public void SetUseGearPreset(int preset) => UseGearDeckNo = preset;

    public void SetPitcherRotation(int rotation) => PitcherRotation = rotation;

    public void SetMyTrophy(int trophy) => UserTrophyCount = trophy;

    public void SetWeeklyLeagueDivisionID(int division) => WeeklyLeagueDivision = division;

    public void SetUserDeckLevel(int level) => DeckLevel = level;

    public void SetUserTag(string tag) => UserTag = tag;

    public void SetUserNationalFlag(string flag) => UserNationalFlag = flag;

    public void SetUserStatus(UserStatusDto? status) => UserStatusDto = status;

    public void SetUserDeckItem(List<DeckItemDto>? items) => DeckItems = items;

    public void SetUserToturialComplete(bool complete) => TutorialCompleted = complete;

    /// <summary>Takes all offers anew. Of two for one place the first holds.</summary>
    public void SetMyAdsInfo(UserAdsRewardDto[]? ads)
    {
        // Null keeps the present offers, whereas an empty array removes them all.
        if (ads == null)
            return;
        // An ad that is being watched goes on.
        var watched = AdsInfoDic.ToDictionary(static ad => ad.Key, static ad => ad.Value.UserAdsRewardId);
        // The ids in watched must be collected before this, since clearing drops the offers that
        // hold them.
        AdsInfoDic.Clear();
        foreach (var ad in ads)
        {
            var offer = new AdsInfo(ad.UserAdsId, ad.AdsBaseDataId, ad.RewardDate, ad.RemainCount, ad.nextSeasonStartTtlSeconds);
            // Carries the reward id over to the new offer for the same place. A place that had no
            // offer before gets the default value.
            offer.UserAdsRewardId = watched.GetValueOrDefault(offer.GetAdsRewardTag());
            // TryAdd ignores a second offer with the same tag, where Add would throw and leave the
            // rest of the array unread.
            AdsInfoDic.TryAdd(offer.GetAdsRewardTag(), offer);
        }
    }

    /// <summary>Brings one offer up to date that the player has already.</summary>
    public void SetMyAdsInfo(UserAdsDto? ad)
    {
        if (ad == null)
            return;
        var offer = new AdsInfo(ad.UserAdsId, ad.AdsBaseDataId, ad.RewardDate, ad.RemainCount, ad.NextSeasonStartTtlSeconds);
        // An offer whose base data isn't found, or whose place the player doesn't hold, is
        // dropped. This overload therefore replaces but never adds, and the array overload has to
        // run first.
        if (offer.AdsBaseData != null && AdsInfoDic.ContainsKey(offer.GetAdsRewardTag()))
            AdsInfoDic[offer.GetAdsRewardTag()] = offer;
    }

    /// <summary>
    /// Null when there is no offer for that place.
    /// </summary>
    public AdsInfo? GetAdsInfo(GameDefine.eAdsTag tag) => AdsInfoDic.GetValueOrDefault(tag);

    /// <summary>
    /// Null keeps the old list. Any other list is taken by reference, so later single updates write
    /// into the caller's list as well.
    /// </summary>
    public void SetUserSwitchInfo(List<SwitchEntryDto>? switches) => UserSwitchInfo = switches ?? UserSwitchInfo;

    /// <summary>
    /// Updates the entry with the same SwitchId or appends a new one, so repeated updates of a
    /// switch don't make the list grow. An absent list is created first.
    /// </summary>
    public void SetUserSwitchInfo(SwitchEntryDto entry)
    {
        UserSwitchInfo ??= [];
        var index = UserSwitchInfo.FindIndex(known => known.SwitchId == entry.SwitchId);
        if (index < 0)
            UserSwitchInfo.Add(entry);
        else
            UserSwitchInfo[index] = entry;
    }

    /// <summary>The lobby asks in every step, so the search leaves no garbage.</summary>
    public SwitchEntryDto? GetUserSwitchInfo(int switchId)
    {
        // Runs from the end, so the last entry with the id wins. A null list counts as 0 entries:
        // i starts at -1, the body is skipped and the answer is null.
        for (var i = (UserSwitchInfo?.Count ?? 0) - 1; i >= 0; i--)
        {
            if (UserSwitchInfo![i].SwitchId == switchId)
                return UserSwitchInfo[i];
        }
        return null;
    }

    /// <summary>
    /// Null becomes an empty list, so a null argument clears the rewards. The elements are copied
    /// into a new list, and later changes to the array itself don't show here.
    /// </summary>
    public void SetStadiumUnlockRewardDataList(StadiumUnlockRewardDto[]? list) => StadiumUnlockRewardList = [.. list ?? []];

    public void SetUserUnlockDataList(UserStadiumUnlockRewardDto[]? list) => UserUnlockDataList = [.. list ?? []];

    public long GetUserID() => UserID;

    public long GetGameMoney() => GameMoney;

    public long GetPaidGameMoney() => PaidGameMoney;

    public string GetNickName() => NickName;

    public string GetUserTag() => UserTag;

    public string GetUserNationalFlag() => UserNationalFlag;

    /// <summary>The photo in the size that the screens show; empty when there is none.</summary>
    public string GetUserPortraitURL() => GameConfig.GetPhotoAddress(UserPortraitURL);

    public int GetPaidCash() => PaidCash;

    public int GetFreeCash() => FreeCash;

    /// <summary>
    /// Paid and free cash together; game money is a separate currency and isn't part of it.
    /// </summary>
    public int GetCash() => PaidCash + FreeCash;

    public int GetTrophy() => UserTrophyCount;

    public int GetUserDeckLevel() => DeckLevel;

    public int GetFinalOpenStadium() => Stadium;

    public int GetUserHitterPreset() => UseHitterDeckNo;

    public int GetUserGearPreset() => UseGearDeckNo;

    public int GetPitcherRotation() => PitcherRotation;

    public int GetMyWeeklyLeagueDivision() => WeeklyLeagueDivision;

    public int GetUserPortraitType() => UserPortraitType;

    public int GetUserSelectUniformIndex() => UserSelectUniformIndex;

    public int GetUserSelectUniformColor1Index() => UserSelectUniformColor1Index;

    public int GetUserSelectUniformColor2Index() => UserSelectUnifromColor2Index;

    public int GetUserSelectUniformLogoIndex() => UserSelectUniformLogoIndex;

    public int GetUserProfileUpdateRemainCount() => UserProfileUpdateRemainCount;

    /// <summary>
    /// Adds wins and losses only: 12 wins and 8 losses make 20. It is 0 until a status has been
    /// set.
    /// </summary>
    public int GetUserTotalBattleCount() => UserStatusDto is { } status ? status.TotalWin + status.TotalLose : 0;

    public bool GetUserTutorialComplete() => TutorialCompleted;

    public UserStatusDto? GetUserStatus() => UserStatusDto;

    /// <summary>
    /// Hands out the stored list itself, not a copy, and null if null was stored last.
    /// </summary>
    public List<DeckItemDto>? GetUserDeckItem() => DeckItems;
}
