/*
 * Covers a match arranged between friends by an invite code, from creating the room to the start
 * of play. The create, waiting room and waiting join results share FriendMatchingInvitation, while
 * the accept result keeps just the code's details. Decline, revoke and try join have empty
 * results, so their replies tell nothing beyond what CamelReply holds.
 * StartFriendMatchingBattleResult then brings both players.
 */
using Newtonsoft.Json.Linq;

namespace LateInnings;

public class FriendMatchingCreateRoomRequest
{
    public int StadiumDataId;
}

public class FriendMatchingCreateRoomResponse : CamelReply<FriendMatchingCreateRoomResult>;

public class FriendMatchingWaitingRoomResponse : CamelReply<FriendMatchingWaitingRoomResult>;

public class FriendMatchingWaitingJoinResponse : CamelReply<FriendMatchingWaitingJoinResult>;

public class FriendMatchingAcceptRoomResponse : CamelReply<FriendMatchingAcceptRoomResult>;

public class FriendMatchingDeclineRoomResponse : CamelReply<FriendMatchingDeclineRoomResult>;

public class FriendMatchingRevokeRoomResponse : CamelReply<FriendMatchingRevokeRoomResult>;

public class FriendMatchingTryJoinResponse : CamelReply<FriendMatchingTryJoinResult>;

/// <summary>
/// Abstract, so each reply keeps a result type of its own while the fields stay in one place; a
/// field added here reaches all three derived results.
/// </summary>
public abstract class FriendMatchingInvitation
{
    public string inviteCode = "";
    public int expireTtlSeconds;
    public FriendMatchingInviteCodeInfo? inviteCodeInfo;
}

public class FriendMatchingCreateRoomResult : FriendMatchingInvitation;

public class FriendMatchingWaitingRoomResult : FriendMatchingInvitation;

public class FriendMatchingWaitingJoinResult : FriendMatchingInvitation;

public class FriendMatchingAcceptRoomResult
{
    public FriendMatchingInviteCodeInfo? inviteCodeInfo;
}

public class FriendMatchingDeclineRoomResult;

public class FriendMatchingRevokeRoomResult;

public class FriendMatchingTryJoinResult;

public class StartFriendMatchingBattleResult
{
    public FriendMatchingInviteCodeInfo? inviteCodeInfo;
    public bool IsHomeTeam;
    public BattleUserDto? battlePlayer;
    public BattleUserDto? battleOpponent;
    public StatusValueData? statusValueData;
    /// <summary>
    /// Balance data comes with the start itself here, which StartBattleResult does not have; it may
    /// be null.
    /// </summary>
    public InGameBalanceBaseData? inGameBalance;

    public StartFriendMatchingBattleResult() { }

    public StartFriendMatchingBattleResult(JObject data) => JsonHelper.Fill(this, data);
}
