/*
 * Describes both sides of a match as it starts: StartBattleResult holds two BattleUserDto, and
 * each of those holds a deck of cards and gears plus bat and ball items. The nested types can be
 * made empty and filled member by member, or built from a JObject, in which case the constructor
 * hands the new object to JsonHelper.Fill. BattleUserDto alone does work after reading, when its
 * deserialization callback settles the tier. Newtonsoft.Json matches a member by its name unless
 * JsonProperty gives another key, so renaming a field changes what is read.
 */
using System.Runtime.Serialization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace LateInnings;

public class BattleStartRequest
{
    public int stadiumDataId;
    public int stadiumGroup;
    /// <summary>
    /// A long here, while BattleEndRequest.RoomName and BattleGenerateRoomNameResult.roomName are
    /// strings, so a value moved between them has to be converted.
    /// </summary>
    public long roomName;
}

public class BattleStartInGameRequest;

public class BattleStartInGameResponse : CamelReply;

public class StartBattleResult
{
    public UserDto? user;
    public MissionItemDto[]? missionItems;
    public int StadiumIdForSurvival;
    public bool IsHomeTeam;
    public BattleUserDto? battlePlayer;
    public BattleUserDto? battleOpponent;
    public int UserTrophyCount;
    public int HeroJujakCardIdx;
    public bool IsSettingBotDeck;
    public string MatchingSyatemType = "";
    public string ExpectedMatchType = "";
    public int MatchingDeckPower;
    public int MatchingBotLevel;
    public PvEMatchingRule? pvEMatchingRule;
    public StatusValueData? statusValueData;
    public int TotalBattlecount;

    /// <summary>
    /// Newtonsoft.Json prefers a public constructor without parameters. Were the JObject
    /// constructor the only one, it would be chosen instead and its argument looked up under the
    /// key "data".
    /// </summary>
    public StartBattleResult() { }

    /// <summary>
    /// Field initialisers run before this body, so the strings are already empty, not null, when
    /// Fill begins.
    /// </summary>
    public StartBattleResult(JObject data) => JsonHelper.Fill(this, data);
}

public class BattleUserDto
{
    public BattleClanDto? clanBadge;
    public long userId;
    public string nickname = "";
    public string photoUrl = "";
    public int PortraitType;
    public int UniformType;
    public int TeamColorAType;
    public int TeamColorBType;
    public int TeamLogoType;
    public string NationalFlag = "";
    public int trophy;
    public BattleDeckDto? battleDeck;
    public BattleDeckScore? BattleDeckScore;
    public BattleBatItemDto[]? batItems;
    public int startingBattingOrder;
    public byte PitcherRotation;
    public int finalOpenStadium;
    public int tier;
    /// <summary>
    /// Null means no end was given, and then tier keeps the number that was read.
    /// </summary>
    public DateTime? tierEndAt;
    public BattleBalItemDto[]? ballItems;

    public BattleUserDto() { }

    public BattleUserDto(JObject data) => JsonHelper.Fill(this, data);

    /// <summary>A tier whose time is over counts as none.</summary>
    [OnDeserialized]
    private void SettleTier(StreamingContext context)
    {
        // The callback runs once the object has been filled, so tier and tierEndAt are both in
        // place whatever order their keys had in the JSON. With tier 3 and no end, the test fails
        // and tier stays 3; with an end, GetTier's answer overwrites the 3 and the number read is
        // gone. The serializer makes this call, so an object whose fields are set by hand keeps
        // its tier as set.
        if (tierEndAt is { } end)
            tier = UserProfileBaseDto.GetTier(tier, end);
    }
}

public class BattleClanDto
{
    public string clanName = "";
    public int emblemIconType;
    public int emblemColorType;

    public BattleClanDto() { }

    public BattleClanDto(JObject data) => JsonHelper.Fill(this, data);
}

public class BattleDeckDto
{
    /// <summary>
    /// Null until filled, as is gears, so a deck that was not read differs from one with an empty
    /// array.
    /// </summary>
    public BattleCardItemDto[]? cards;
    public int DeckPower;
    public BattleGearItemDto[]? gears;

    public BattleDeckDto() { }

    public BattleDeckDto(JObject data) => JsonHelper.Fill(this, data);
}

public class BattleCardItemDto
{
    public int positionCode;
    public int cardDataIndex;
    public int level;
    public int cardType;
    public int BodyInType;
    public int abilContact;
    public int abilPower;
    public int abilVision;
    public int abilFielding;
    public int abilThrowing;
    public int abilSpeed;
    public int abilControl;
    public int abilFastball;
    public int abilCurve;
    public int abilSlider;
    public int abilSinker;
    public int abilChangeup;
    public int abilPickoff;
    /// <summary>
    /// Skills are three separate members rather than an array, so code that goes through them must
    /// name all three and test each for null.
    /// </summary>
    public BattleSkillData? battleSkill1;
    public BattleSkillData? battleSkill2;
    public BattleSkillData? battleSkill3;
    public int cardPoint;

    public BattleCardItemDto() { }

    public BattleCardItemDto(JObject data) => JsonHelper.Fill(this, data);
}

public class BattleGearItemDto
{
    public int positionCode;
    public int cardDataIndex;
    public int level;
    public int cardType;
    public int effect1Type;
    public int effect1Value;
    public int effect2Type;
    public int effect2Value;
    public BattleSkillData? battleSkill1;
    public BattleSkillData? battleSkill2;
    public BattleSkillData? battleSkill3;
    public int cardPoint;

    public BattleGearItemDto() { }

    public BattleGearItemDto(JObject data) => JsonHelper.Fill(this, data);
}

public class BattleBatItemDto
{
    /// <summary>
    /// The key is spelled differently from the field, so the attribute is what joins them; without
    /// it the id would stay 0.
    /// </summary>
    [JsonProperty("consumableItemId")]
    public long conumableItemId;
    public int batBaseDataId;
    public int quantity;
    public int abilityTypeA;
    public int abilityTypeALevel;
    public int abilityTypeB;
    public int abilityTypeBLevel;
    public int abilityTypeC;
    public int abilityTypeCLevel;

    public BattleBatItemDto() { }

    public BattleBatItemDto(JObject data) => JsonHelper.Fill(this, data);
}

public class BattleBalItemDto
{
    public long ballItemId;
    /// <summary>
    /// Read under "baseDataId", while the matching member of BattleBatItemDto, batBaseDataId, has
    /// no attribute and is read under its own name.
    /// </summary>
    [JsonProperty("baseDataId")]
    public int baseBaseDataId;
    public int quantity;
    public int abilityTypeA;
    /// <summary>
    /// The three levels are objects here but plain ints in BattleBatItemDto, so code for bats
    /// cannot be reused for balls without a null check and a different read.
    /// </summary>
    public BattleBallAbility? abilityTypeALevel;
    public int abilityTypeB;
    public BattleBallAbility? abilityTypeBLevel;
    public int abilityTypeC;
    public BattleBallAbility? abilityTypeCLevel;

    public BattleBalItemDto() { }

    public BattleBalItemDto(JObject data) => JsonHelper.Fill(this, data);
}
