/*
 * Defines the messages about decks and cards: loading a deck, equipping a card, swapping places,
 * changing presets and raising a card's level. A deck is a set of places, each pointing by id at a
 * card item. Equip and swap requests name places, and the answers bring the ids needed to update
 * the local deck.
 */
namespace LateInnings;

/// <summary>
/// deckItemId is the place and cardItemId the card in it. In a swap the places stay and the cards
/// change.
/// </summary>
public class DeckItemDto
{
    public long deckItemId;
    public int positionCode;
    public long cardItemId;
}

public class UserDeckResult : CamelReply
{
    public int batterDeckPreset;
    public int gearDeckPreset;
    public int pitcherRotation;
    public List<DeckItemDto>? deckItems;
    public List<CardItemDto>? cardItems;
    public List<CardItemDto>? gearItems;
    public List<PitcherGameOffItemDto>? pitcherGameOffItems;
    public List<BatItemDto>? batItems;
    public List<BallItemDto>? ballItems;
}

public class PitcherGameOffItemDto
{
    public long gameOffItemID;
    public long cardItemId;
    public int gameOffCount;
}

public class DeckEquipCardRequest : CamelReply
{
    /// <summary>
    /// A card, while the next field is a place. Both are long, so the compiler won't notice if they
    /// are exchanged.
    /// </summary>
    public long cardItemIdToEquip;
    public long targetDeckItemId;
}

/// <summary>
/// Has Success and errorCode of its own instead of taking them from CamelReply, so code written for
/// that base can't read it.
/// </summary>
public class DeckEquipCardResult
{
    public long ejectedCardItemId;
    public bool Success;
    public string errorCode = "";
}

/// <summary>Two places of a deck that change their cards.</summary>
public abstract class DeckSwapRequest
{
    public long sourceDeckItemId;
    public long targetDeckItemId;
}

public abstract class DeckSwapResult : CamelReply
{
    /// <summary>
    /// Both places come back and both must be taken over, or one card would show up twice.
    /// </summary>
    public DeckItemDto? sourceDeckItem;
    public DeckItemDto? targetDeckItem;
}

public class DeckSwapBattingOrderRequest : DeckSwapRequest;

public class DeckSwapDefensePositionRequest : DeckSwapRequest;

public class DeckSwapPitcherRotationRequest : DeckSwapRequest;

public class DeckSwapBattingOrderResult : DeckSwapResult;

public class DeckSwapDefensePositionResult : DeckSwapResult;

public class DeckSwapPitcherRotationResult : DeckSwapResult;

public class AutoDeckSettingRequest
{
    public sbyte PresetNo;
    public DeckItemDto[]? PresetDatas;
}

public class AutoDeckSettingResult : CamelReply;

public class DeckChangePresetResult : CamelReply;

public class DeckChangePresetRequest
{
    public int presetType;
    public int presetNo;
}

public class CardLevelUpRequest
{
    /// <summary>
    /// Names the kind of card, not the cardItemId of an owned one.
    /// </summary>
    public int cardDataIndex;
}

public class CardLevelUpResult : CamelReply
{
    public CardItemDto? cardItem;
    public UserDto? user;
}

public class GearRefundAllRespons : CamelReply
{
    public UserDto? userDto;
}

public class UserCardResult : CamelReply
{
    public List<CardItemDto>? cards;
}
