/*
 * Answers for the player's name, look, purse and team, mostly by asking MyUserInfo. A few answers
 * are worked out here: the next pitcher, the end of a mail and the strength of the team.
 * SetUserTeamPower stores five abilities that GetTeamPowerAbilityPoints reads until the next run,
 * so it has to be called again after the team changes. GetTotalTeamPower adds up the cards afresh
 * on each call. Downloaded stadiums are kept as an array of marks, 1 for complete.
 */
namespace LateInnings;

/// <summary>Name, look, purse and team. Before the player's data is here, each answer is a neutral one.</summary>
public partial class MyInfoManager
{
    public long GetUserID() => MyUserInfo?.GetUserID() ?? 0;

    /// <summary>
    /// Without player data no id matches, not even 0, although GetUserID answers 0 then.
    /// </summary>
    public bool IsUserID(long id) => MyUserInfo?.GetUserID() == id;

    public string GetUserNickName() => MyUserInfo?.GetNickName() ?? "";

    public string GetUserTag() => MyUserInfo?.GetUserTag() ?? "";

    public string GetUserNationalFlag() => MyUserInfo?.GetUserNationalFlag() ?? "";

    public string GetUserPortraitURL() => MyUserInfo?.GetUserPortraitURL() ?? "";

    public UserStatusDto? GetUserStatus() => MyUserInfo?.GetUserStatus();

    public int GetUserPortraitType() => MyUserInfo?.GetUserPortraitType() ?? 0;

    public int GetUserUniformIndex() => MyUserInfo?.GetUserSelectUniformIndex() ?? 0;

    public int GetUserUniformColor1Index() => MyUserInfo?.GetUserSelectUniformColor1Index() ?? 0;

    public int GetUserUniformColor2Index() => MyUserInfo?.GetUserSelectUniformColor2Index() ?? 0;

    public int GetUserUniformLogoIndex() => MyUserInfo?.GetUserSelectUniformLogoIndex() ?? 0;

    public int GetUserProfileUpdateRemainCount() => MyUserInfo?.GetUserProfileUpdateRemainCount() ?? 0;

    public int GetUserPaidCash() => MyUserInfo?.GetPaidCash() ?? 0;

    public int GetUserFreeCash() => MyUserInfo?.GetFreeCash() ?? 0;

    /// <summary>All gems.</summary>
    public int GetUserCash() => MyUserInfo?.GetCash() ?? 0;

    /// <summary>All coins.</summary>
    public long GetUserGameMoney() => MyUserInfo is { } player ? player.GetGameMoney() + player.GetPaidGameMoney() : 0;

    public long GetUserPaidGameMoney() => MyUserInfo?.GetPaidGameMoney() ?? 0;

    public int GetMyFinalOpenStadium() => MyUserInfo?.GetFinalOpenStadium() ?? 0;

    public int GetUserTrophy() => MyUserInfo?.GetTrophy() ?? 0;

    public int GetMyWeeklyLeagueDivision() => MyUserInfo?.GetMyWeeklyLeagueDivision() ?? 0;

    public int GetUserTotalBattleCount() => MyUserInfo?.GetUserTotalBattleCount() ?? 0;

    public int GetUserHitterPresetNo() => MyUserInfo?.GetUserHitterPreset() ?? 0;

    public int GetUserGearPresetNo() => MyUserInfo?.GetUserGearPreset() ?? 0;

    public int GetPitcherRotation() => MyUserInfo?.GetPitcherRotation() ?? 0;

    /// <summary>
    /// Goes round from 1 to 4: 2 gives 3, and 4 gives 1 again. A rotation of 0 gives 1, so the
    /// answer 0 is left for missing player data.
    /// </summary>
    public int GetNextPitcherRotation() => MyUserInfo?.GetPitcherRotation() switch
    {
        null => 0,
        < 4 and var rotation => rotation + 1,
        _ => 1,
    };

    public int GetUserDeckLevel() => MyUserInfo?.GetUserDeckLevel() ?? 0;

    public bool GetMyTutorialComplete() => MyUserInfo?.GetUserTutorialComplete() ?? false;

    public SwitchEntryDto? GetUserSwitchInfo(int switchId) => MyUserInfo?.GetUserSwitchInfo(switchId);

    public List<DeckItemDto> GetUserDeckItem() => MyUserInfo?.GetUserDeckItem() ?? [];

    public AdsInfo? GetAdsInfo(GameDefine.eAdsTag tag) => MyUserInfo?.GetAdsInfo(tag);

    /// <summary>An offer by the server's number for it.</summary>
    public AdsInfo? GetAdsInfo(long userAdsId) => MyUserInfo?.AdsInfoDic
        .FirstOrDefault(ad => ad.Key != GameDefine.eAdsTag.MAX && ad.Value.UserAdsId == userAdsId).Value;

    /// <summary>
    /// An empty list made here is stored, so the caller holds the inbox itself and changes to it
    /// stay. SetInboxList puts another list in its place, after which an older reference is out of
    /// date.
    /// </summary>
    public List<InBoxEntryDto> GetInBoxList() => InboxList ??= [];

    /// <summary>When a mail expires; none for one that stays.</summary>
    public DateTime? GetMailEnd(InBoxEntryDto mail) =>
        mail.ExpiredTtlSeconds < InBoxEntryDto.UnLimitedTime ? inboxTime.AddSeconds(Math.Max(0, mail.ExpiredTtlSeconds)) : null;

    /// <summary>
    /// Null both when no packages have come yet and when none has this index.
    /// </summary>
    public PurchasableItemInfo? GetPackageItem(int baseDataIndex) =>
        PackageProductList?.Find(package => package.GetBaseDataIndex() == baseDataIndex);

    public StadiumBaseDataDto? GetSurvivalStadiumBaseDataDto() => SurvivalStadiumDataDto;

    /// <summary>
    /// Keeps the caller's array, not a copy: the overload below writes its marks into that same
    /// array.
    /// </summary>
    public void SetDownloadStadium(int[] marks) => arrDownloadStadium = marks;

    public void SetDownloadStadium(int stadium, bool complete)
    {
        // Stadiums count from 1, so stadium 3 is marks[2]. A number outside the array, or a call
        // before the marks were set, is ignored.
        if (arrDownloadStadium is { } marks && stadium >= 1 && stadium <= marks.Length)
            marks[stadium - 1] = complete ? 1 : 0;
    }

    /// <summary>
    /// Stadium 0, one past the end and missing marks all answer false, since none of them yields 1.
    /// </summary>
    public bool isAlreadyDownloadStadium(int stadium) => arrDownloadStadium?.ElementAtOrDefault(stadium - 1) == 1;

    /// <summary>Computes the power of the team that is set up now.</summary>
    public void SetUserTeamPower()
    {
        if (MyUserInfo is not { } player)
            return;
        // Hitters come from the preset in use and pitchers from PitcherPreset, so another hitter
        // preset changes only the first group.
        SetTeamPowerAbilityPoints(
            [.. player.userHaveCards.Where(card => IsIn(card, GameDefine.eCardType.HItter, player.UseHitterDeckNo))],
            [.. player.userHaveCards.Where(static card => IsIn(card, GameDefine.eCardType.Pitcher, PitcherPreset))]);
    }

    /// <summary>
    /// The ability's number is the position in the array, and one without an entry gives 0. Before
    /// SetUserTeamPower has run, every ability is 0.
    /// </summary>
    public float GetTeamPowerAbilityPoints(GameDefine.TeamAbility ability) =>
        TeamPowerAbilityPoints?.ElementAtOrDefault((int)ability) ?? 0;

    /// <summary>
    /// Runs over the whole collection, but a card outside its preset adds 0. Hitters need a deck id
    /// in the preset in use, the rest one in PitcherPreset.
    /// </summary>
    public float GetTotalTeamPower() => GetUserCardList().Sum(card => card.playerData?.GetPlayerType() switch
    {
        GameDefine.eCardType.HItter => card.GetDeckItemID(GetUserHitterPresetNo()) != 0 ? card.GetHitterOverall() : 0,
        _ => card.GetDeckItemID(PitcherPreset) != 0 ? card.GetPitcherOverall() : 0,
    });

    /// <summary>All presets share the pitchers of the first.</summary>
    private const int PitcherPreset = 1;

    /// <summary>
    /// A deck id of 0 means that the card isn't in that preset. A card without playerData matches
    /// neither type and so stays out of both groups.
    /// </summary>
    private static bool IsIn(CardInfo card, GameDefine.eCardType type, int preset) =>
        card.playerData?.GetPlayerType() == type && card.GetDeckItemID(preset) != 0;

    /// <summary>
    /// The order must match the numbers of TeamAbility, by which the values are read: running at 0,
    /// accuracy 1, power 2, pitching 3, defense 4. Swapping two entries raises no error but answers
    /// with the wrong ability.
    /// </summary>
    private void SetTeamPowerAbilityPoints(CardInfo[] hitters, CardInfo[] pitchers) => TeamPowerAbilityPoints =
    [
        GameConfig.CalcBaseRunning(hitters), GameConfig.CalcHittingAccuracy(hitters), GameConfig.CalcHittingPower(hitters),
        GameConfig.CalcPitching(pitchers), GameConfig.CalcDefense(hitters),
    ];
}
