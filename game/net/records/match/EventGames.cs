/*
 * Carries the exchanges for event games, for items used in a match and for rematch offers. An
 * event game is started by its UserEventGameId, the reply brings the batter, the pitcher and the
 * pitch data, and the end request sends the same kind of id with the score to get the rewards.
 * Replies derive from PascalReply, some with a typed result, while the rematch state replies hold
 * a RematchStateDto as a member of their own.
 */
using Newtonsoft.Json.Linq;

namespace LateInnings;

public class StartEventGameRequest
{
    public long UserEventGameId;
    public int useTicketType;
}

public class StartEventGameResponse : PascalReply<EventGameStartGameResult>
{
    public StartEventGameResponse() { }

    public StartEventGameResponse(JObject data) => JsonHelper.Fill(this, data);
}

public class EventGameStartGameResult
{
    public UserEventGameDto? UserEventGame;
    public BattleCardItemDto? Batter;
    public BattleCardItemDto? Pitcher;
    public EventGamePitchBaseData[]? pitchDatas;
    /// <summary>
    /// Kept as a string rather than a parsed object, so whoever needs the rules has to parse it and
    /// allow for an empty one.
    /// </summary>
    public string gameRuleJson = "";
    public bool ballChance;

    public EventGameStartGameResult() { }

    public EventGameStartGameResult(JObject data) => JsonHelper.Fill(this, data);
}

public class EndEventGameRequest
{
    public long UserEventGameId;
    public int Score;
}

public class EndEventGameResponse : PascalReply<EventGameEndGameResult>;

public class EventGameEndGameResult
{
    public UserEventGameDto? EventGame;
    public int GoalPrizeNo;
    public GachaRewardResult? Reward;
    public UserDto? User;
    public CardItemDto[]? CardItems;
    public ConsumableItemDto[]? ConsumableItems;
    public BallItemDto[]? BallItems;
    public MissionItemDto[]? UpdatedMissionItems;
}

public class EventGameLogRequest
{
    /// <summary>
    /// An int index, unlike the long UserEventGameId of the start and end requests, so the two
    /// cannot stand in for each other.
    /// </summary>
    public int EvnetGameIdx;
    public int Score;
}

public class EventGameLogResponse : PascalReply;

public class RematchRegisterResponse : PascalReply;

public class BattleConsumeItemRequest
{
    public int BaseDataId;
}

public class BattleConsumeItemResponse : PascalReply<BattleConsumeItemResult>;

public class BattleConsumeItemResult
{
    /// <summary>
    /// Starts false, so a result that was never filled reads as a failure. Test it before using
    /// ConsumedItem, which may be null.
    /// </summary>
    public bool Success;
    public string Message = "";
    public ConsumableItemDto? ConsumedItem;
}

public class BattleBallItemResponse : PascalReply<BattleBallItemResult>;

public class BattleBallItemResult
{
    public bool Success;
    public string Message = "";
    public BallItemDto? BallItem;
}

public class RematchRegisterRequest
{
    public bool Accept;
}

public class RematchReplayRequest
{
    public long OwnerUserId;
    public bool Accept;
}

public class RematchReplyResponse : PascalReply
{
    public RematchStateDto? State;
}

public class RematchStateResponse : PascalReply
{
    public RematchStateDto? State;
}

public class RematchOpponentStateResponse : PascalReply
{
    public RematchStateDto? State;
}

public class RematchStateDto
{
    /// <summary>
    /// An int that starts at 0, so an opinion that was never filled looks the same as a 0 that was
    /// sent.
    /// </summary>
    public int OwnerOpinion;
    public int OpponentOpinion;
    public bool OwnerTurnIsAttack;
    public string RoomId = "";
}
