/*
 * Defines the messages of the strike-out game: start, pick a card, continue and end. Start, pick
 * and continue answers bring back the state of the round, and a pick sends just the SelectCardNum.
 * Ending returns cards and items with the user data. A game can also start after an ad or continue
 * by the season pass, with answers of their own.
 */
namespace LateInnings;

public class StrikeOutStartRequest;

public class StrikeOutContinueRequest;

public class StrikeOutGetRequest;

public class StrikeOutEndRequest;

public class StrikeoutContinueBySeasonPassRequest;

public class StrikeOutPickRequest
{
    public int SelectCardNum;
}

public class StrikeOutPickResult
{
    public int StrikeoutState;
    public int StrikeoutRound;
    public int StrikeCount;
    public bool IsStrike;
    public int SelectCardNum;
    /// <summary>
    /// Carried as a string, so the serializer leaves the list inside unparsed and a reader needs a
    /// second step.
    /// </summary>
    public string RewardCardListJson = "";
    public string CollectRewardListJson = "";
}

public class StrikeOutStartResult
{
    public int StrikeoutState;
    public int StrikeoutRound;
    public int StrikeCount;
    public bool IsStrike;
    public int SelectCardNum;
    public string RewardCardListJson = "";
    public string CollectRewardListJson = "";
}

public class StrikeoutStartAfterAdsResponse : PascalReply
{
    /// <summary>
    /// Deriving from PascalReply&lt;T&gt; instead would name this Result, which is a different key
    /// when written.
    /// </summary>
    public StartStrikeoutAfterAdsResult? result;
}

public class StartStrikeoutAfterAdsResult
{
    public UserStrikeoutDto? UserStrikeout;
    public UserSeasonPassDto? UserSeasonPass;
    public UserAdsDto[]? Ads;
}

public class StrikeOutStartResponse : PascalReply
{
    /// <summary>
    /// Typed as the pick result, so start, pick and continue share one shape and a client can read
    /// the state the same way.
    /// </summary>
    public StrikeOutPickResult? UserStrikeout;
    public UserDto? User;
    public UserSeasonPassDto? UserSeasonPass;
}

public class StrikeOutPickResponse : PascalReply
{
    public StrikeOutPickResult? UserStrikeout;
}

public class StrikeOutContinueResponse : PascalReply
{
    public StrikeOutPickResult? UserStrikeout;
    public UserDto? User;
}

public class StrikeOutEndResponse : PascalReply
{
    public UserDto? User;
    public CardItemDto[]? Cards;
    public ConsumableItemDto[]? ConsumableItems;
    public BallItemDto[]? BallItems;
    public MissionItemDto[]? UpdatedMissionItems;
}

public class StrikeoutContinueBySeasonPassResponse : CamelReply<StrikeoutContinueBySeasonPassResult>;

public class StrikeoutContinueBySeasonPassResult
{
    public UserStrikeoutDto? serStrikeout;
    public UserSeasonPassDto? userSeasonPass;
    public UserAdsDto[]? ads;
}
