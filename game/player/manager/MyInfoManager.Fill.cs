/*
 * Fills the player's state from the server's answers. SetMyInfo with the full answer comes first:
 * it creates MyUserInfo, and most other setters only forward to that record and do nothing while
 * it is null. SetMyMission does the same for MyMissionInfo and the mission setters after it.
 * Inbox, packages and the survival stadium are held directly and need neither. If the full answer
 * carries another user id, ClearAccount empties the old state before anything new is written.
 */
namespace LateInnings;

/// <summary>Takes over what the server sends. A part that an answer leaves out changes nothing.</summary>
public partial class MyInfoManager
{
    public void SetMyInfo(UserMyInfoResponse? info)
    {
        if (info == null)
            return;
        // Has to run before the record is filled: afterwards both ids would be equal and the
        // change of player would go unnoticed.
        if (MyUserInfo is { } before && before.UserID != info.userId)
            ClearAccount();
        var profile = info.userProfileBaseDto ?? new UserProfileBaseDto();
        // The same player's record is filled again, not replaced. A new one is made only the first
        // time or after ClearAccount.
        MyUserInfo ??= new UserInfo();
        MyUserInfo.SetUserInfo(
            info.userId, profile.Nickname, info.stadium, info.paidCash, info.freeCash, info.gameMoney, info.paidGameMoney,
            info.tutorialCompleted, info.weeklyLeagueDivision, info.UserTrophyCount);
        // This and SetUserProfile return at once while MyUserInfo is null, so they have to follow
        // its creation.
        SetSeasonPassInfo(info.SeasonPass);
        SetUserProfile(profile);

        // After a second login of the same player nobody asks for his bats and balls again.
        if (MyBatInfoList is not { Count: > 0 })
            InitMyBatInfoList();
        // An empty list counts as missing, so a table that gave no rows before is read again,
        // while a filled list keeps its counts.
        if (MyBallInfoList is not { Count: > 0 })
            InitMyBallInfoList();
    }

    /// <summary>The purse as rewards, purchases and results bring it.</summary>
    public void SetMyInfo(UserDto? user)
    {
        if (user == null || MyUserInfo == null)
            return;
        // The id is handed back from the record itself, and so is the nickname if the answer has
        // no profile. League division and trophies aren't passed on from here.
        MyUserInfo.SetUserInfo(
            MyUserInfo.UserID, user.profileBase?.Nickname ?? MyUserInfo.NickName, user.stadium, user.paidCash, user.freeCash,
            user.gameMoney, user.paidGameMoney, user.tutorialCompleted);
        SetUserProfile(user.profileBase);
    }

    public void SetMyToken(string token) => MyToken = token;

    public string GetMyToken() => MyToken;

    public void SetUnregisterTime(string text) => UnregistTime = GameConfig.ChangeCountryCalendar(text);

    public void SetUserProfile(UserProfileBaseDto? profile)
    {
        if (profile == null || MyUserInfo == null)
            return;
        MyUserInfo.SetUserProfileUpdate(profile);
        // Must follow the update, because LoadUserPortrait reads the picture's type and address
        // from the record. A load still under way for the old address is stopped.
        ReloadPortrait();
    }

    public void SetUserNicknameAndUniform(string nickname, int uniform, int color1, int color2, int logo) =>
        MyUserInfo?.SetUserNicknameAndUniformIndex(nickname, uniform, color1, color2, logo);

    public void SetUserProfileUpdateRemainCount(int value) => MyUserInfo?.SetUserProfileUpdateReaminCount(value);

    public void SetUserWeeklyLeagueDivision(int value) => MyUserInfo?.SetWeeklyLeagueDivisionID(value);

    public void SetStadiumTrophy(int value) => MyUserInfo?.SetMyTrophy(value);

    /// <summary>
    /// Writes the same number as SetStadiumTrophy, so the later of the two calls wins.
    /// </summary>
    public void SetUserTrophyStatus(int value) => MyUserInfo?.SetMyTrophy(value);

    public void SetUserDeckLevel(int value) => MyUserInfo?.SetUserDeckLevel(value);

    public void SetUseHitterDeckPresetNo(int value) => MyUserInfo?.SetUseHitterPreset(value);

    public void SetUseGearDeckPresetNo(int value) => MyUserInfo?.SetUseGearPreset(value);

    public void SetPitcherRotation(int value) => MyUserInfo?.SetPitcherRotation(value);

    public void SetUserTag(string value) => MyUserInfo?.SetUserTag(value);

    public void SetUserNationalFlag(string value) => MyUserInfo?.SetUserNationalFlag(value);

    public void SetUserStatus(UserStatusDto? status) => MyUserInfo?.SetUserStatus(status);

    public void SetUserTutorialComplete(bool complete) => MyUserInfo?.SetUserToturialComplete(complete);

    public void SetSeasonPassInfo(GetUserSeasonPassResult? result)
    {
        if (result == null || MyUserInfo == null)
            return;
        MyUserInfo.SetSeasonPassInfo(result);
        // Nobody waits for the pictures: the rewards below are set whether or not these have
        // arrived.
        if (result.UserSeasonPassBaseDataDto is { } season)
            Run(LoadSeasonPassImage(season));
        MyUserInfo.SetSeasonPassReward(result.UserNotPassRewardDataDtos, result.UserPassRewardDataDtos);
    }

    public void UpdateSeasonPassInfo(UserSeasonPassDto? pass) => MyUserInfo?.UpdateSeasonPassInfo(pass);

    public void SetMyMission(UserMissionResult? mission)
    {
        if (mission == null)
            return;
        MissionUpdateTime = 0;
        var (gift, status) = (mission.dailyFreeGift ?? new DailyGiftDto(), mission.missionStatus ?? new StatusMissionDto());
        // SetDailyGift, SetMissionStatus, ChangeMyMission and SetMyMissionLevelData change this
        // object and are dropped until it is made here, and again after ClearAccount.
        MyMissionInfo ??= new MissionInfo();
        MyMissionInfo.SetMissionInfo(
            gift.todayGiftSoldOut, gift.rewardSlot, gift.rewardableAtTtlSeconds, status.token, status.level,
            mission.missionItems, mission.UtcNow);
    }

    public void SetDailyGift(DailyGiftDto? gift)
    {
        if (gift != null)
            MyMissionInfo?.SetDailyGift(gift);
    }

    public void SetMissionStatus(StatusMissionDto? status)
    {
        if (status != null)
            MyMissionInfo?.SetMissionStatus(status);
    }

    public void ChangeMyMission(long deletedMissionItemId, MissionItemDto? mission)
    {
        if (mission != null)
            MyMissionInfo?.ChangeMission(deletedMissionItemId, mission);
    }

    public void SetMyMissionLevelData(MissionRewardLevelData? level)
    {
        if (level != null)
            MyMissionInfo?.SetMissionReward(level);
    }

    public void SetAdsInfo(UserAdsRewardDto[]? ads) => MyUserInfo?.SetMyAdsInfo(ads);

    public void SetAdsInfo(UserAdsDto? ads) => MyUserInfo?.SetMyAdsInfo(ads);

    public void SetUserSwitchInfo(List<SwitchEntryDto>? switches) => MyUserInfo?.SetUserSwitchInfo(switches);

    public void SetUserSwitchInfo(SwitchEntryDto? entry)
    {
        if (entry != null)
            MyUserInfo?.SetUserSwitchInfo(entry);
    }

    /// <summary>
    /// Mails carry the seconds they have left, so the time of arrival is kept with them for
    /// GetMailEnd: 3600 seconds in a list that came at 12:00 UTC end at 13:00. Null empties the
    /// inbox, whereas SetPackageList keeps its old list on null.
    /// </summary>
    public void SetInboxList(InBoxEntryDto[]? entries) => (InboxList, inboxTime) = ([.. entries ?? []], Clock.Utc);

    public void SetPackageList(PurchasablePackageDto[]? packages)
    {
        // The whole list is replaced, so an empty array removes every offer.
        if (packages != null)
            PackageProductList = [.. packages.Select(static package => new PurchasableItemInfo(package))];
    }

    public void SetSurvivalStadiumDto(StadiumBaseDataDto? stadium) => SurvivalStadiumDataDto = stadium;

    public void SetStadiumUnlockRewardDataList(StadiumUnlockRewardDto[]? list) =>
        MyUserInfo?.SetStadiumUnlockRewardDataList(list);

    public void SetUserUnlockDataList(UserStadiumUnlockRewardDto[]? list) => MyUserInfo?.SetUserUnlockDataList(list);

    /// <summary>Another player logs in: nothing of the one before may show, nor be saved under the new name.</summary>
    private void ClearAccount()
    {
        MyUserInfo = null;
        (MyBatInfoList, MyBallInfoList) = (null, null);
        MyMissionInfo = null;
        ClanInfo = null;
        Arena = null;
        Tier = GameDefine.Tier.None;
        // A photo of the player before may still be loading. SetMyInfo goes on to SetUserProfile,
        // whose reload stops it before it can land here.
        UserPortrait = null;
        InboxList = null;
        CurrentEventGames = null;
        PackageProductList = null;
        SurvivalStadiumDataDto = null;
        GameEventModeList = null;
        TrophyRoadDatas = null;
        TeamPowerAbilityPoints = null;
        // Emptied and not set to null, as are the arena rewards, because other methods use both
        // without a null check.
        CurrentEventTickets.Clear();
        arenaPlayRewards.Clear();
        // Lives outside this object, like the record below, so it has to be reset by hand.
        // GetNextTrophyRoadRewardTrophy takes a step as new only if its index is higher: with 12
        // left from the player before, reaching step 3 would go unnoticed, while -1 lets it count.
        GameConfig.TrophyRoadRewardMaxIndex = -1;
        RecordUtil.userRecord = new UserRecord();
    }
}
