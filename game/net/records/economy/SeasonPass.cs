/*
 * Describes a season pass and the messages that read it, take its rewards and finish its tiers.
 * PassBaseDataDto holds a season's settings, while NotPassRewardDataDto and PassRewardDataDto each
 * describe one tier of the free and the pass rewards. Their reward methods hand the raw type
 * number to PassRewardCode.Read, which turns it into a FieldBonusRewardType, so the numbering is
 * kept in one place.
 */
namespace LateInnings;

public class PassBaseDataDto
{
    public int Season;
    public int FieldbonusMaxCount;
    /// <summary>
    /// The dates arrive as text and are not parsed here, so the format and time zone are left to
    /// the reader.
    /// </summary>
    public string PassStartDate = "";
    public string PassEndDate = "";
    public int PBonusType;
    public int PBonusValue1;
    public int PBonusValue2;
    public int PMaxCount;
    public int NpBonusType;
    public int NpBonusValue1;
    public int NpBonusValue2;
    public int NpMaxCount;
    public string TitleImageTag = "";
    public string TopImageTag = "";
    public string ButtonImageTag = "";
    public string SeasonTitle = "";
    public string BonusRewardDesc = "";
    public string BgColorCode = "";
    public string BarColorCode = "";
    public int ViewSeasonNum;
    public string ClaimBtnImageTag = "";

    /// <summary>
    /// Converts on each call and stores nothing, so a changed PBonusType takes effect at once. Left
    /// at 0, it gives MAX.
    /// </summary>
    public GameDefine.FieldBonusRewardType GetPassBounusRewardType() => PassRewardCode.Read(PBonusType);

    /// <summary>
    /// Reads NpBonusType, so the two bonuses can differ: PBonusType 1 with NpBonusType 2 gives Coin
    /// for the pass and Gem here.
    /// </summary>
    public GameDefine.FieldBonusRewardType GetNormalBounusRewardType() => PassRewardCode.Read(NpBonusType);
}

public class NotPassRewardDataDto
{
    public int Season;
    public int Tier;
    public int FreeRewardType;
    public int FreeRewardValue1;
    public int FreeRewardValue2;
    public int FinishCostType;
    /// <summary>
    /// Spelled differently from FinishCostValue in PassRewardDataDto, so by default the two rows
    /// use different JSON keys.
    /// </summary>
    public int FisnishCostValue;
    public int OpenDate;

    public GameDefine.FieldBonusRewardType GetFieldBounusRewardType() => PassRewardCode.Read(FreeRewardType);
}

public class PassRewardDataDto
{
    public int Season;
    public int Tier;
    public int PassRewardType;
    public int PassRewardValue1;
    public int PassRewardValue2;
    public int FinishCostType;
    public int FinishCostValue;

    public GameDefine.FieldBonusRewardType GetFieldBounusRewardType() => PassRewardCode.Read(PassRewardType);
}

/// <summary>
/// Holds two sets of the same three tables, one prefixed Now and one User. The rows carry a Season,
/// by which a caller can tell whether both sets describe the same one.
/// </summary>
public class GetUserSeasonPassResult
{
    public UserSeasonPassDto? UserSeasonPassDto;
    public PassBaseDataDto? NowPassBaseDataDto;
    public NotPassRewardDataDto[]? NowNotPassRewardDataDtos;
    public PassRewardDataDto[]? NowPassRewardDataDtos;
    public PassBaseDataDto? UserSeasonPassBaseDataDto;
    public NotPassRewardDataDto[]? UserNotPassRewardDataDtos;
    public PassRewardDataDto[]? UserPassRewardDataDtos;
}

public class SeasonPassTakeRewardRequest
{
    public int Tier;
    /// <summary>
    /// Chooses between the pass reward and the free reward of the tier, which are separate rows
    /// with separate values.
    /// </summary>
    public bool IsPass;
}

public class SeasonPassFinishTierRequest
{
    public int Tier;
}

/// <summary>
/// Names no tier, unlike SeasonPassTakeRewardRequest, yet both are answered with a
/// TakeSeasonPassRewardResult.
/// </summary>
public class SeasonPassTakeComplateRewardRequest;

public class SeasonPassGetResponse : PascalReply<GetUserSeasonPassResult>;

public class SeasonPassTakeRewardResponse : PascalReply<TakeSeasonPassRewardResult>;

public class SeasonPassTakeComplateRewardResponse : PascalReply<TakeSeasonPassRewardResult>;

public class SeasonPassFinishTierResponse : PascalReply<SeasonPassFinishTierResult>;

public class SeasonPassFinishTierResult
{
    public UserSeasonPassDto? userSeasonPass;
    public UserDto? user;
}

public class TakeSeasonPassRewardResult
{
    public UserDto? User;
    public CardItemDto[]? Cards;
    public ConsumableItemDto[]? ConsumableItems;
    public BallItemDto[]? BallItems;
    public UserTicketDto[]? UpdatedUserTickets;
    public MissionItemDto[]? UpdatedMissionItems;
    public GachaRewardResult? BagReward;
    public ConsumableItemDto[]? BatRewards;
    public BallItemDto[]? BallRewards;
    public CardItemDto[]? CardRewards;
    public UserSeasonPassDto? UserSeasonPass;
}

/// <summary>Rewards of the pass as the server numbers them, with coins first.</summary>
internal static class PassRewardCode
{
    /// <summary>
    /// Maps 1 and 2 by name, so Coin and Gem do not depend on the enum's own numbers. Codes 3 to 8
    /// and 10 are cast directly and do depend on them, so renumbering the enum would change those
    /// rewards. Any other code, such as 0, 9 or a negative one, becomes MAX instead of throwing, so
    /// callers have to treat MAX as no known reward.
    /// </summary>
    public static GameDefine.FieldBonusRewardType Read(int code) => code switch
    {
        1 => GameDefine.FieldBonusRewardType.Coin,
        2 => GameDefine.FieldBonusRewardType.Gem,
        (>= 3 and <= 8) or 10 => (GameDefine.FieldBonusRewardType)code,
        _ => GameDefine.FieldBonusRewardType.MAX,
    };
}
