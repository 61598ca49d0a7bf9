/*
 * Answers the requests by which a player sees and rearranges his deck. Map ties the addresses to
 * handlers, which work directly on the Team of the visit's account. A slot joins a card's item id
 * with a positionCode, whose digits PositionCode takes apart and puts together again: Equip
 * changes the card, Swap trades digits between two slots, and SetHitters writes both for a whole
 * preset. ChangePreset leaves the slots alone and only picks the preset in use.
 */
namespace LateInnings.Services;

/// <summary>Who plays where.</summary>
internal static class Decks
{
    /// <summary>
    /// Eight hitters hold places 2 to 9, while their batting orders run from 1 to 8.
    /// </summary>
    private const int FirstPlace = 2;
    /// <summary>
    /// Values of presetType in a request, not numbers of presets.
    /// </summary>
    private const int HitterPreset = 1, GearPreset = 2;

    public static void Map(Routes routes)
    {
        routes.Get("/user/deck", GetDeck);
        // Items goes out undivided here, gear included; GetDeck is the one that splits it.
        routes.Get("/user/cards", static visit => new UserCardResult { cards = visit.Account.Team.Items });
        routes.Post<DeckEquipCardRequest>("/deck/equipCard", Equip);
        // The three swaps differ only in the kind they allow and the digit they trade. Here 1132
        // and 1154 become 1152 and 1134: orders 3 and 5 change hands, places 2 and 4 stay.
        routes.Post<DeckSwapBattingOrderRequest>("/deck/swapBattingOrder", static (visit, request) =>
            Swap(visit, request, new DeckSwapBattingOrderResult(), PositionCode.Hitter, TakeOrder));
        routes.Post<DeckSwapDefensePositionRequest>("/deck/swapDefensePosition", static (visit, request) =>
            Swap(visit, request, new DeckSwapDefensePositionResult(), PositionCode.Hitter, TakePosition));
        routes.Post<DeckSwapPitcherRotationRequest>("/deck/swapPitcherRotation", static (visit, request) =>
            Swap(visit, request, new DeckSwapPitcherRotationResult(), PositionCode.Pitcher, TakePlace));
        routes.Post<DeckChangePresetRequest>("/deck/changePreset", ChangePreset);
        routes.Post<AutoDeckSettingRequest>("/deck/autoDeckSettingRequest", SetHitters);
    }

    private static UserDeckResult GetDeck(Visit visit)
    {
        var team = visit.Account.Team;
        // An item with a player row is a card, any other counts as gear. A lookup gives an empty
        // sequence for a missing key, so a team without gear needs no case of its own.
        var items = team.Items.ToLookup(item => visit.Rows.LoadPlayerData(item.CardDataIndex) is not null);
        return new UserDeckResult
        {
            batterDeckPreset = team.HitterPreset,
            gearDeckPreset = team.GearPreset,
            pitcherRotation = team.Rotation,
            deckItems = team.Deck,
            cardItems = [.. items[true]],
            gearItems = [.. items[false]],
            pitcherGameOffItems =
            [
                .. team.Rests.Select(static rest =>
                    new PitcherGameOffItemDto { gameOffItemID = rest.Key, cardItemId = rest.Key, gameOffCount = rest.Value }),
            ],
            batItems =
            [
                .. team.Bats.Select(bat => new BatItemDto
                {
                    consumableItemId = bat.Key, userId = visit.Account.Id, batBaseDataId = bat.Key, quantity = bat.Value,
                }),
            ],
            ballItems = [.. team.Balls.Select(static ball => Items.Ball(ball.Key, ball.Value))],
        };
    }

    private static DeckEquipCardResult Equip(Visit visit, DeckEquipCardRequest request)
    {
        var team = visit.Account.Team;
        var slot = Visit.Expect(team.Deck.Find(slot => slot.deckItemId == request.targetDeckItemId), "NO_SLOT");
        var item = Visit.Expect(team.Find(request.cardItemIdToEquip), "NO_CARD");
        var place = PositionCode.Read(slot.positionCode);
        var card = Visit.Expect(visit.Rows.LoadPlayerData(item.CardDataIndex), "NO_CARD");
        Visit.Expect(card.CardType == place.Kind, "OTHER_KIND");
        Visit.Expect(place.Kind == PositionCode.Pitcher || CanPlay(card, place.Place), "OTHER_PLACE");
        // Compares the matches until this place's turn with the rest that is left. With Rotation
        // 2, place 1 is (1 - 2 + 4) % 4 = 3 matches away, so a pitcher with 3 to rest may go
        // there, but not to place 4, which is 2 away. Whoever has no entry in Rests needs 0 and
        // passes.
        Visit.Expect(IsRested(team, item.cardItemId, place.Place), "RESTING", "PopupBody.Refused.StillResting");
        var places = team.Deck.Where(other => other.cardItemId == item.cardItemId);
        // A card may stand in several presets, but once in each. The target slot counts too, so
        // putting a card where it already is gets refused. The query runs only here, so this has
        // to come before the slot changes.
        Visit.Expect(!places.Any(other => PresetOf(other) == place.Preset), "ALREADY_PLAYS");
        var ejected = slot.cardItemId;
        slot.cardItemId = item.cardItemId;
        return new DeckEquipCardResult { ejectedCardItemId = ejected, Success = true, errorCode = "SUCCESS" };
    }

    private static int PresetOf(DeckItemDto slot) => PositionCode.Read(slot.positionCode).Preset;

    private static bool CanPlay(CardBaseData card, int place) =>
        FieldGroups.CanPlay(card.GetPlayerDefenseTypeDefault(), (GameDefine.ePlayerPosition)place);

    /// <summary>Whether a pitcher's rest is over by the time that this turn of the rotation comes.</summary>
    private static bool IsRested(Team team, long pitcher, int turn) =>
        (turn - team.Rotation + Team.Pitchers) % Team.Pitchers >= team.Rests.GetValueOrDefault(pitcher);

    private static PositionCode TakeOrder(PositionCode one, PositionCode other) => one with { Order = other.Order };

    private static PositionCode TakePlace(PositionCode one, PositionCode other) => one with { Place = other.Place };

    private static PositionCode TakePosition(PositionCode one, PositionCode other)
    {
        // Judges the two places alone; the cards in them aren't looked at.
        Visit.Expect(
            FieldGroups.CanTrade((GameDefine.ePlayerPosition)one.Place, (GameDefine.ePlayerPosition)other.Place), "OTHER_PLACE");
        return TakePlace(one, other);
    }

    /// <summary>Two slots trade one property; each keeps its card.</summary>
    private static DeckSwapResult Swap(
        Visit visit, DeckSwapRequest request, DeckSwapResult answer, int kind,
        Func<PositionCode, PositionCode, PositionCode> take)
    {
        var deck = visit.Account.Team.Deck;
        answer.sourceDeckItem = Visit.Expect(deck.Find(slot => slot.deckItemId == request.sourceDeckItemId), "NO_SLOT");
        answer.targetDeckItem = Visit.Expect(deck.Find(slot => slot.deckItemId == request.targetDeckItemId), "NO_SLOT");
        // Both codes are read as values before either slot is written, so the second trade still
        // sees the first slot's old digits.
        var source = PositionCode.Read(answer.sourceDeckItem.positionCode);
        var target = PositionCode.Read(answer.targetDeckItem.positionCode);
        Visit.Expect(source.Preset == target.Preset && source.Kind == kind && target.Kind == kind, "OTHER_KIND");
        answer.sourceDeckItem.positionCode = take(source, target).Write();
        answer.targetDeckItem.positionCode = take(target, source).Write();
        return answer;
    }

    private static DeckChangePresetResult ChangePreset(Visit visit, DeckChangePresetRequest request)
    {
        Visit.Expect(request.presetNo is >= 1 and <= Team.Presets, "NO_PRESET");
        switch (request.presetType)
        {
            case HitterPreset:
                // LineUps.Of takes its hitters from this preset; pitchers play whatever its number
                // is.
                visit.Account.Team.HitterPreset = request.presetNo;
                break;
            case GearPreset:
                visit.Account.Team.GearPreset = request.presetNo;
                break;
        }

        return new DeckChangePresetResult();
    }

    /// <summary>Whether there is one of each number for eight hitters.</summary>
    private static bool AreAll(IEnumerable<int> numbers, int first) =>
        numbers.Order().SequenceEqual(Enumerable.Range(first, Team.Hitters));

    private static AutoDeckSettingResult SetHitters(Visit visit, AutoDeckSettingRequest request)
    {
        var team = visit.Account.Team;
        var wanted = (request.PresetDatas ?? [])
            .Select(static slot => (slot.cardItemId, Code: PositionCode.Read(slot.positionCode))).ToList();
        // AreAll sorts the numbers and compares them with the full run, so a gap, a double or a
        // count other than eight fails, and so does a missing list, which was read as empty. Given
        // eight entries, eight distinct ids mean that no card is used twice.
        Visit.Expect(
            AreAll(wanted.Select(static slot => slot.Code.Order), 1)
            && AreAll(wanted.Select(static slot => slot.Code.Place), FirstPlace)
            && wanted.DistinctBy(static slot => slot.cardItemId).Count() == Team.Hitters,
            "NO_LINE_UP");
        var slots = team.Deck.FindAll(slot =>
            PresetOf(slot) == request.PresetNo && PositionCode.Read(slot.positionCode).Kind == PositionCode.Hitter);
        Visit.Expect(slots.Count == wanted.Count, "NO_PRESET");
        // Slots and entries are paired as they come; the order doesn't matter, since each slot
        // gets both a new card and a new code.
        foreach (var (slot, (item, code)) in slots.Zip(wanted))
        {
            var card = visit.Rows.LoadPlayerData(team.Find(item)?.CardDataIndex ?? 0);
            Visit.Expect(card is { CardType: PositionCode.Hitter }, "NO_CARD");
            slot.cardItemId = item;
            // Only order and place are taken from the entry: 3125 sent for preset 2 is written as
            // 2125.
            slot.positionCode = (code with { Preset = request.PresetNo, Kind = PositionCode.Hitter }).Write();
        }

        return new AutoDeckSettingResult();
    }
}
