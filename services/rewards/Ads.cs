/*
 * Offers ads by placement, counts their views by day and pays for them. The game calls Start,
 * which notes an AdReward, and then Finish with that reward's number, which counts the view and
 * lets Pay do what the placement promises. Some rewards end there; a chest waits in the reward for
 * OpenChest, and others stay owed until Redeem or ResetCards clears the flag. The state is in the
 * account's AdBook, whose day is turned by ViewsLeft, so that must run before a view is counted.
 */
namespace LateInnings.Services;

/// <summary>Rewards for watching ads. Each placement pays in a way of its own.</summary>
internal static class Ads
{
    public static void Map(Routes routes)
    {
        routes.Get("/user/ads", static visit => new UserAdsResponse
        {
            UserId = visit.Account.Id,
            Ads = [.. Placements(visit.Rows).Select(row => DescribeOffer(visit, row))],
        });
        routes.Post<AdsStartWatchRequest>("/ads/startWatch", Start);
        routes.Post<AdsFinishWatchRequest>("/ads/finishWatch", Finish);
        routes.Post<AdsRewardBagRequest>("/ads/claimGachaBag", OpenChest);
        routes.Post<ResetDailyCardByAdsRequest>("/ads/claimResetDailyCard", ResetCards);
    }

    public static UserAdsDto Describe(Visit visit, GameDefine.eAdsTag tag) =>
        Describe(visit, FindPlacement(visit, tag));

    /// <summary>Counts a view without an ad, as the season's pass allows.</summary>
    public static void UseView(Visit visit, GameDefine.eAdsTag tag)
    {
        // ViewsLeft also clears yesterday's counts, so the check has to come before CountView even
        // where the result seems known.
        var row = FindPlacement(visit, tag);
        Visit.Expect(ViewsLeft(visit, row) > 0, "NO_VIEWS_LEFT");
        CountView(visit, row);
    }

    /// <summary>The player has paid for what this placement offers, and hasn't had it yet.</summary>
    public static bool IsOwed(Visit visit, GameDefine.eAdsTag tag) => FindOwed(visit, FindPlacement(visit, tag)) is not null;

    /// <summary>Notes that he has paid for it without an ad: until he has had it, he is offered it for nothing.</summary>
    public static void Owe(Visit visit, GameDefine.eAdsTag tag)
    {
        // No view is counted here. Start later finds this reward and uses it again, and Finish
        // sees that it is owed and leaves the day's count alone.
        var reward = Begin(visit, FindPlacement(visit, tag));
        reward.IsFinished = reward.IsOwed = true;
    }

    /// <summary>He has had it now, if it was owed.</summary>
    public static void Redeem(Visit visit, GameDefine.eAdsTag tag)
    {
        if (FindOwed(visit, FindPlacement(visit, tag)) is { } owed)
        {
            owed.IsOwed = false;
        }
    }

    /// <summary>
    /// With several owed for one placement, the one begun first is found, as Begin adds to the end
    /// of the list.
    /// </summary>
    private static AdReward? FindOwed(Visit visit, AdsRewardBaseData row) =>
        visit.Account.Ads.Rewards.Find(reward => reward.IsOwed && reward.Ad == row.Idx);

    /// <summary>
    /// The number made here is what the game sends back to finish the ad or to fetch its chest. Old
    /// rewards are removed by BeginDay, unless a chest or a debt still hangs on them.
    /// </summary>
    private static AdReward Begin(Visit visit, AdsRewardBaseData row)
    {
        var reward = new AdReward { Id = visit.Account.NextNumber(), Ad = row.Idx, StartedAt = visit.Now };
        visit.Account.Ads.Rewards.Add(reward);
        return reward;
    }

    private static IEnumerable<AdsRewardBaseData> Placements(DatabaseManager rows) =>
        rows.GameDataLoad<AdsRewardBaseDataRecord>("AdsRewardBaseData")?.AdsRewardBaseData ?? [];

    /// <summary>
    /// A tag without a row throws an ordinary exception and not a Refusal, so the caller gets a
    /// 500. The tags asked for must be in the table.
    /// </summary>
    private static AdsRewardBaseData FindPlacement(Visit visit, GameDefine.eAdsTag tag) =>
        Placements(visit.Rows).First(row => row.Tag == tag.ToString());

    /// <summary>
    /// The row's tag must be a name of the enum; another text throws.
    /// </summary>
    private static GameDefine.eAdsTag TagOf(AdsRewardBaseData row) => Enum.Parse<GameDefine.eAdsTag>(row.Tag);

    private static int ViewsLeft(Visit visit, AdsRewardBaseData row)
    {
        // Starts a new day in the book if the date has changed. Without it, yesterday's views
        // would still count against today.
        visit.Account.Ads.BeginDay(visit.Now);
        // Three views a day for the chest and mail placements, a number from the tables for the
        // event game, one for the others. With 3 allowed and 2 watched, 1 is left; the result
        // doesn't go below 0 if the tables later allow fewer.
        var aDay = TagOf(row) switch
        {
            GameDefine.eAdsTag.BagOpenNow or GameDefine.eAdsTag.BagCardBonus10 or GameDefine.eAdsTag.MailFreeGift => 3,
            GameDefine.eAdsTag.EventGameFreeEntrance => EventGames.FreePlaysADay(visit.Rows),
            _ => 1,
        };
        return Math.Max(0, aDay - visit.Account.Ads.Watched.GetValueOrDefault(row.Idx));
    }

    private static void CountView(Visit visit, AdsRewardBaseData row) =>
        visit.Account.Ads.Watched[row.Idx] = visit.Account.Ads.Watched.GetValueOrDefault(row.Idx) + 1;

    /// <summary>
    /// Puts year, month and day side by side as decimal digits: day 7 of month 3 ends in 0307.
    /// Later days give greater numbers.
    /// </summary>
    private static int DayNumber(DateTime now) => (now.Year * 10_000) + (now.Month * 100) + now.Day;

    /// <summary>What is owed counts like a view that is left, though it takes no ad any more.</summary>
    private static UserAdsRewardDto DescribeOffer(Visit visit, AdsRewardBaseData row) => new()
    {
        UserAdsId = row.Idx,
        AdsBaseDataId = row.Idx,
        RewardDate = DayNumber(visit.Now),
        RemainCount = ViewsLeft(visit, row) + (FindOwed(visit, row) is null ? 0 : 1),
        nextSeasonStartTtlSeconds = WireTime.SecondsUntil(WireTime.Midnight(visit.Now), visit.Now),
    };

    /// <summary>
    /// Unlike DescribeOffer, this leaves out what is owed and tells just the views that are left
    /// today.
    /// </summary>
    private static UserAdsDto Describe(Visit visit, AdsRewardBaseData row) => new()
    {
        UserAdsId = row.Idx,
        AdsBaseDataId = row.Idx,
        RewardDate = DayNumber(visit.Now),
        RemainCount = ViewsLeft(visit, row),
        NextSeasonStartTtlSeconds = WireTime.SecondsUntil(WireTime.Midnight(visit.Now), visit.Now),
    };

    /// <summary>
    /// Starting costs no view; that happens in Finish. An owed reward goes first and is used again
    /// under its old number, so it can be started even when no views are left.
    /// </summary>
    private static AdsStartWatchResponse Start(Visit visit, AdsStartWatchRequest request)
    {
        var row = Visit.Expect(visit.Rows.LoadAdsBaseData(request.AdsBaseDataId), "NO_AD");
        var owed = FindOwed(visit, row);
        Visit.Expect(owed is not null || ViewsLeft(visit, row) > 0, "NO_VIEWS_LEFT");
        var reward = owed ?? Begin(visit, row);
        // A target that is missing or no number becomes 0. That is no chest's place, so a chest
        // placement is then refused when it is paid.
        reward.Target = int.TryParse(Routes.Read<AdsRewardPayLoad>(request.Payload).Val1, out var target) ? target : 0;
        return new AdsStartWatchResponse
        {
            Result = new StartWatchAdsResult
            {
                UserId = visit.Account.Id,
                UserAdsId = row.Idx,
                UserAdsRewardId = reward.Id,
                PlacementName = row.Tag,

                // The game goes on as if he had watched one.
                IsTest = owed is not null,
            },
        };
    }

    private static AdReward Find(Visit visit, long id) =>
        Visit.Expect(visit.Account.Ads.Rewards.Find(reward => reward.Id == id), "NO_AD");

    private static AdsFinishWatchResponse Finish(Visit visit, AdsFinishWatchRequest request)
    {
        var reward = Find(visit, request.UserAdsRewardId);
        var row = Visit.Expect(visit.Rows.LoadAdsBaseData(reward.Ad), "NO_AD");
        // An owed reward was counted or paid for before, so finishing it again costs no view and
        // isn't held back by the day's limit.
        if (!reward.IsOwed)
        {
            // Views are checked again because several ads can be started while one view is left:
            // the first to finish takes it, and the second is refused.
            Visit.Expect(!reward.IsFinished && ViewsLeft(visit, row) > 0, "ALREADY_PAID");
            reward.IsFinished = true;
            CountView(visit, row);
        }

        var grant = new Grant(visit);
        // The members are set in this order: Pay runs first, so the user and the views left are
        // read after the reward has been given.
        return new AdsFinishWatchResponse
        {
            Result = new FinishWatchAdsResult
            {
                Rewards = [.. Pay(visit, grant, row, reward)],
                User = grant.User,
                UserAds = Describe(visit, row),
            },
        };
    }

    /// <summary>
    /// Does what the placement promises and tells the game about it. It can still refuse after
    /// Finish has counted the view, and relies on a refused request keeping nothing.
    /// </summary>
    private static IEnumerable<AdsRewardDto> Pay(Visit visit, Grant grant, AdsRewardBaseData row, AdReward reward)
    {
        switch (TagOf(row))
        {
            case GameDefine.eAdsTag.BagOpenNow when ChestAt(visit, reward.Target) is { } chest:
                chest.ReadyAt = visit.Now;
                return [new AdsRewardDto { UserAdsRewardId = reward.Id, SlotBagOpenSlotIdx = reward.Target }];
            case GameDefine.eAdsTag.BagCardBonus10 when ChestAt(visit, reward.Target) is { } chest:
                chest.HasBonus = true;
                return [new AdsRewardDto { UserAdsRewardId = reward.Id, SlotBagCardBonus10SlotIdx = reward.Target }];
            // Reached when ChestAt found nothing at the target, as the two cases above then don't
            // match.
            case GameDefine.eAdsTag.BagOpenNow or GameDefine.eAdsTag.BagCardBonus10:
                throw new Refusal("NO_CHEST");
            case GameDefine.eAdsTag.MailFreeGift:
                Visit.Expect(visit.Account.Mails.Find(mail => mail.Id == reward.Target), "NO_MAIL").IsFree = true;
                return [new AdsRewardDto { UserAdsRewardId = reward.Id, InboxEntryId = reward.Target }];
            case GameDefine.eAdsTag.EventGameFreeEntrance:
                // The ad pays for a game that is yet to be played, so the debt stays until Redeem
                // is called for this placement.
                reward.IsOwed = true;
                return [new AdsRewardDto { UserAdsRewardId = reward.Id, BallChanceEventGameConfigId = reward.Target }];
            case GameDefine.eAdsTag.FG_StrikeOut:
                reward.IsOwed = true;
                return [new AdsRewardDto { UserAdsRewardId = reward.Id }];
            case GameDefine.eAdsTag.FG_StrikeOut_Continue:
                // Takes effect at once, so nothing stays owed.
                visit.Account.StrikeOut.Continue();
                return [new AdsRewardDto { UserAdsRewardId = reward.Id }];
            case GameDefine.eAdsTag.DailyCardReset:
                // Stays owed until ResetCards is called with this reward's number.
                reward.IsOwed = true;
                return [new AdsRewardDto { UserAdsRewardId = reward.Id, ClaimDailyCardResetFlag = true }];
            default:
                // The list is built at once because Give changes the account; a lazy sequence
                // would put that off until somebody reads it.
                return (row.GetRewards() ?? []).Select(item => Give(grant, reward, item)).ToList();
        }
    }

    /// <summary>
    /// Places count from 1 and the list from 0, so place 1 is entry 0. A place out of range gives
    /// null instead of an exception.
    /// </summary>
    private static MatchChest? ChestAt(Visit visit, int place) =>
        place is >= 1 and <= ChestShelf.Places ? visit.Account.Chests.Chests[place - 1] : null;

    /// <summary>Gives an ordinary reward and tells about it. Chests wait until they are fetched.</summary>
    private static AdsRewardDto Give(Grant grant, AdReward reward, AdsRewardData item)
    {
        var told = new AdsRewardDto { UserAdsRewardId = reward.Id };
        switch (item.Type)
        {
            case AdsRewardData.Types.Bag:
                // Nothing is granted yet. The chest's row is kept in the reward, which also keeps
                // BeginDay from removing it, until OpenChest fetches it.
                reward.Chest = told.GachaBagByBaseDataId = item.Index;
                return told;
            case AdsRewardData.Types.Coin:
                told.GameMoney = item.Amount;
                break;
            case AdsRewardData.Types.Gem:
                told.Cash = item.Amount;
                break;
            case AdsRewardData.Types.Card:
                told.Card = new AdsRewardCardDto { BaseDataId = item.Index, QuantityOrAmount = item.Amount };
                break;
            case AdsRewardData.Types.Bat:
                told.Bat = new AdsRewardBatDto { BaseDataId = item.Index, QuantityOrAmount = item.Amount };
                break;
            case AdsRewardData.Types.Ball:
                told.Ball = new AdsRewardBallDto { BaseDataId = item.Index, QuantityOrAmount = item.Amount };
                break;
        }

        // Ads number tickets as chests by contents are numbered elsewhere.
        var kind = item.Type == AdsRewardData.Types.Ticket
            ? GameDefine.GachaRewardEntryItemType.UserTicket
            : (GameDefine.GachaRewardEntryItemType)item.Type;
        grant.Give(kind, item.Index, item.Amount);
        return told;
    }

    private static AdsRewardBagResponse OpenChest(Visit visit, AdsRewardBagRequest request)
    {
        var reward = Find(visit, request.AdsRewardId);
        // Opening sets the chest to 0 below, so a second call for the same reward is refused here.
        Visit.Expect(reward.Chest > 0, "NO_CHEST");
        var grant = new Grant(visit);
        grant.Open(reward.Chest);
        reward.Chest = 0;
        return new AdsRewardBagResponse
        {
            Result = new AdsRewardBagResult
            {
                User = grant.User,
                BagRewards = grant.Chests,
                CardItems = grant.Cards ?? [],
                ConsumableItems = grant.BatGains,
                BallItems = grant.BallGains,
                UpdatedTickets = grant.Tickets,
            },
        };
    }

    private static ResetDailyCardByAdsResponse ResetCards(Visit visit, ResetDailyCardByAdsRequest request)
    {
        var reward = Find(visit, request.AdsRewardId);
        Visit.Expect(reward.IsOwed, "NO_AD");
        // Cleared together with the renewal, so one ad renews the cards once.
        reward.IsOwed = false;
        return new ResetDailyCardByAdsResponse { Result = new ResetDailyCardResult { dailyCard = DailyCards.Renew(visit) } };
    }
}
