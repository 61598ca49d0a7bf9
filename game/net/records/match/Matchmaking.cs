/*
 * Holds what is exchanged while a player looks for an opponent and a room.
 * MatchmakingRequestResponse can bring its answer in two shapes, MatchmakingInfoDto and the
 * smaller LegacyMatchmakingDto, both with bot data for a match without a human opponent. A room is
 * given a name and then registered, and the registration may return a bot to use. The ticket types
 * at the end form a separate exchange, in which a ticket is created and later deleted by its id.
 */
namespace LateInnings;

public class BattleMatchmakingRequest
{
    public int StadiumDataId;
}

/// <summary>
/// Extends the plain CamelReply, so its fields lie beside the reply's own rather than inside a
/// typed result.
/// </summary>
public class MatchmakingRequestResponse : CamelReply
{
    public int matchmakingResultType;
    public bool isTutorialGame;
    /// <summary>
    /// This and matchmakingInfoDto are both nullable and nothing here ties them together, so check
    /// which one came before reading bot settings.
    /// </summary>
    public LegacyMatchmakingDto? legacyMatchmaking;
    public MatchmakingInfoDto? matchmakingInfoDto;
    public List<InGameBalanceBaseData>? InGameBalanceBaseDatas;
    public int UserDeckLevel;
}

public class MatchmakingInfoDto
{
    public GameDefine.MatchSystemType matchSystemType;
    public bool isBotMatching;
    public int botType;
    public int botLevel;
    public int waitingSeconds;
    /// <summary>
    /// Its batting tables may be missing or short; UserBattingPatternDto.IsComplete tells whether
    /// they can be indexed by level.
    /// </summary>
    public UserPatternDto? userPatternDto;
    public AIGameData? aiGameData;
    public AIPlayerData? aiPlayerData;
    public int UltimateArenaFailPopup;
    public int PvEInningTopBottom;
    public PvEBotHabbit? pvEBotHabbit;
    public PlayAspectSettings[]? playAspectSettings;
}

public class LegacyMatchmakingDto
{
    public bool isBotMatching;
    public bool easyModeBotMatch;
    public bool pvpFailEasyModeBotMatch;
    public int waitingSeconds;
    public AIGameData? aiGameData;
    public AIPlayerData? aiPlayerData;
}

public class BattleGenerateRoomNameRequest
{
    public bool isAlternative;
}

public class BattleGenerateRoomNameResult : CamelReply
{
    public string roomName = "";
}

public class BattleRegisterRoomRequest
{
    public string RoomName = "";
    public int Stadium;
    public bool DemandBot;
    public int[]? StadiumResChk;
}

public class BattleRegisterRoomResponse : CamelReply<BattleRegisterRoomResult>;

public class BattleRegisterRoomResult
{
    /// <summary>
    /// Null when the registration brings no bot.
    /// </summary>
    public ReallocationUserBot? reallocationUserBot;
}

public class ReallocationUserBot
{
    public int botLevel;
    public UserPatternDto? userPatternDto;
}

public class BattleRoomDto
{
    public int Stadium;
    /// <summary>
    /// Three states: null means no winner was stated, which is not the same as false. IsInvalid
    /// works alike, while IsRetired has no unknown state.
    /// </summary>
    public bool? IsWinner;
    public bool? IsInvalid;
    public bool IsRetired;
    public bool IsHomeTeam;
    public int? StartingBattingOrder;
    public int PitcherRotation;
    public int BattleStatium;
}

public class MatchMakingCreateTicketRequest;

public class MatchMakingCreateTicketResponse
{
    /// <summary>
    /// Check for null before taking the id, since MatchMakingDeleteTicketRequest needs that id to
    /// name the ticket.
    /// </summary>
    public MatchMakingTicketDto? ticket;
}

public class MatchMakingTicketDto
{
    public string id = "";
}

public class MatchMakingDeleteTicketRequest
{
    public string ticketId = "";
}

public class MatchMakingSearchFieldsDto
{
    public string[]? tags;
}

public class MatchMakingAssignmentDto
{
    public string connection = "";
}
