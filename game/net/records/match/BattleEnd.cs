/*
 * Holds what is sent when a match finishes and what comes back about its outcome. BattleOutcome
 * carries the player's state after the match, and two results extend it: EndBattleResult adds the
 * opponent's changes and the rematch flags, while EndBattleRecoveryResult adds the opponent's
 * nickname and travels inside a CamelReply. The types hold data without logic, so checking for
 * absent parts is left to the code that reads them.
 */
namespace LateInnings;

public class BattleEndRequest
{
    public string RoomName = "";
    public int BattleResultType;
    public bool Invalid;
    public bool IsRetired;
    /// <summary>
    /// Stays null until set, whereas the strings start empty, so a reader must allow for an end of
    /// match without statistics.
    /// </summary>
    public BattleProfileDto? BattleProfile;
    public string Data = "";
}

public class BattleProfileDto
{
    public int Bat;
    public int Hit;
    public int Base2Hit;
    public int Base3Hit;
    public int HomeRun;
    public int RBI;
    public int Score;
    public int StrikeOut;
    public int BaseOnBall;
    public int HitByPitch;
    public int SacrificeFly;
    public int HomeRunPitcher;
    public int HitPitcher;
    public int EarnedRun;
    public int BaseOnBallPitcher;
    public int StrikeOutPitcher;
}

/// <summary>What a match brought, and what the player has now.</summary>
public abstract class BattleOutcome
{
    public UserDto? user;
    public UserStatusDto? UserStatus;
    public int UserTrophyCount;
    public UserSeasonPassDto? UserSeasonPass;
    public ChestSlotDto? ChestSlot;
    public ChestItemDto? ChestItem;
    public bool IsPlayerStadiumUnlocked;
    public bool IsTodayFirstVictory;
    public BattleRoomDto? BattleRoomPlayerEntry;
    /// <summary>
    /// Sits in the base so that both results have the player's own changes; the opponent's
    /// counterpart exists in EndBattleResult alone.
    /// </summary>
    public BattleResultChangesDto? PlayerChanges;
    public int PlayerTrophyCount;
    public string BattleStartTime = "";
}

public class EndBattleResult : BattleOutcome
{
    public bool IsUserFirstVictory;
    public BattleResultChangesDto? OpponentChanges;
    public int OpponentTrophyCount;
    public bool PlayerCanRequestRematch;
    public bool OpponentCanRequestRematch;
    public long OpponentUserId;
    public UltimateArenaBaseData? UltimateArenaBaseData;
}

public class BattleResultChangesDto
{
    public int trophy;
    /// <summary>
    /// Coins are long while trophies and clan tokens are int, so a sum of coins must not be
    /// narrowed to int.
    /// </summary>
    public long coin;
    public int seasonClanToken;
}

public class EndBattleRecoveryResponse : CamelReply<EndBattleRecoveryResult>;

public class EndBattleRecoveryResult : BattleOutcome
{
    public string OpponentNickname = "";
}

public class BattleResultIngameInfo
{
    public bool bInvalid;
    public bool bWin;
    public BattleUserDto? opponentDto;
    public int curStadium;
    public int myScore;
    public int oppScore;
}

public class BattleRecordRequest
{
    public long RoomId;
    public int GameType;
    public int StadiumId;
    public long UserId;
    public long OpponentId;
    public string Message = "";
}
