/*
 * Stores the match data for other code to fetch, with two rules for null. SetIngamedata,
 * SetUserPattern and SetInGameBalance overwrite what is there, even with null. The setters for the
 * users, the event game and the friend game keep the last value instead. Getters return the field
 * as it stands, which is null until something has been set.
 */
namespace LateInnings;

// What the server said about the match in hand.
public partial class pvpmanager
{
    public BattleUserDto? myUserInfo;
    public BattleUserDto? oppUserInfo;
    public EventGameStartGameResult? eventGameData;
    public StartFriendMatchingBattleResult? freindBattleResult;
    public InGameBalanceBaseData? igData;
    public AIGameData? jjData;
    public AIPlayerData? rjData;
    public UserPatternDto? userPattern;
    public PlayAspectSettings[]? playAspectSettings;
    public PvEBotHabbit? pvEBotHabbit;
    public StatusValueData? ingameValueData;

    /// <summary>
    /// Replaces all six at once, so a caller with only some of them wipes the rest. It shares
    /// userPattern with SetUserPattern, and the later call wins.
    /// </summary>
    public void SetIngamedata(
        InGameBalanceBaseData? balance, AIGameData? gameData, AIPlayerData? playerData, UserPatternDto? pattern,
        PlayAspectSettings[]? aspects, PvEBotHabbit? habbit)
    {
        igData = balance;
        jjData = gameData;
        rjData = playerData;
        userPattern = pattern;
        playAspectSettings = aspects;
        pvEBotHabbit = habbit;
    }

    public void SetUserPattern(UserPatternDto? pattern) => userPattern = pattern;

    /// <summary>
    /// Kept apart from igData: GetInGameBalanceData answers this one, GetIGData the other.
    /// </summary>
    public void SetInGameBalance(StatusValueData? data) => ingameValueData = data;

    public void SetMyBattleUserInfo(BattleUserDto? info) => myUserInfo = info ?? myUserInfo;

    public void SetOpponentBattleUserInfo(BattleUserDto? info) => oppUserInfo = info ?? oppUserInfo;

    public void SetEventGameData(EventGameStartGameResult? result) => eventGameData = result ?? eventGameData;

    public void SetFriendGameData(StartFriendMatchingBattleResult? result)
    {
        freindBattleResult = result ?? freindBattleResult;
        // A null result reaches both setters as null and changes nothing. A result without an
        // opponent replaces freindBattleResult but leaves the earlier oppUserInfo.
        SetMyBattleUserInfo(result?.battlePlayer);
        SetOpponentBattleUserInfo(result?.battleOpponent);
    }

    public BattleUserDto? GetMyProfile() => myUserInfo;
    public BattleUserDto? GetOppProfile() => oppUserInfo;
    public EventGameStartGameResult? GetEventGameData() => eventGameData;
    public StartFriendMatchingBattleResult? GetFriendGameData() => freindBattleResult;
    public InGameBalanceBaseData? GetIGData() => igData;
    public AIGameData? GetJJData() => jjData;
    public AIPlayerData? GetRJData() => rjData;
    public UserPatternDto? GetUserPattern() => userPattern;
    public PlayAspectSettings[]? GetPlayAspect() => playAspectSettings;
    public PvEBotHabbit? GetBotHabbit() => pvEBotHabbit;
    public StatusValueData? GetInGameBalanceData() => ingameValueData;
}
