/*
 * Stages the reward screens as named pictures: each entry of Moments makes the state a screen
 * needs, opens the screen and, where it moves, lets some seconds pass. The Show helpers call
 * MakePlayer before they write to MyInfo or open anything, because the sample data is laid on top
 * of that player. PlayStrikeOut brings the card game to a given round and returns its popup, and
 * Pick feeds it one result, so the later strike-out pictures go on from the same popup.
 */
using static LateInnings.Pictures.RewardMoments;

namespace LateInnings.Pictures;

/// <summary>The trophy road, the missions, the pass, the ad stalls and the strike-out game.</summary>
internal sealed class TrackMoments : IMoments
{
    /// <summary>
    /// Builds a new dictionary at each read and stages nothing itself; a screen appears when the
    /// action under its key is invoked. The indexer form lets a repeated key silently replace the
    /// earlier entry.
    /// </summary>
    public Dictionary<string, Action> Moments => new()
    {
        ["trophy_road"] = ShowRoad,
        ["trophy_road_stadium"] = static () =>
            MainManager.UI.NewUIItem<Ui_TrophyRoadRewardView>(MainManager.UI.SafeArea!)!.SetRewardView(4),
        ["missions"] = static () => ShowMissions(tokens: 4),
        ["missions_choice"] = static () => ShowMissions(tokens: 6),
        ["season_pass"] = static () => ShowPass(points: 74, taken: 6, isBought: false),
        ["season_pass_end"] = static () => ShowPass(points: 276, taken: 26, isBought: true),
        ["season_pass_over"] = static () => ShowPass(points: 312, taken: 28, isBought: true, isOver: true),
        ["season_pass_info"] = static () => ShowPass(points: 0, taken: 0, isBought: false).OnClickPassInfo(),
        ["season_open"] = static () =>
        {
            MainManager.Popup.OpenPopup<Ui_SeasonOpenPopup>();
            SampleShop.WaitForViews();
        },
        ["ad_rewards"] = ShowStalls,
        ["strike_out"] = static () =>
        {
            // Three rounds take cards 0, 1 and 2. The pointer then moves without being pressed, so
            // no fourth card is picked.
            PlayStrikeOut(rounds: 3);
            TouchInput.Current.Move(0, new(375, 600));
        },
        ["strike_out_reveal"] = static () => Pick(PlayStrikeOut(rounds: 3), 1, strike: false, seconds: 0.4f),
        ["strike_out_continue"] = static () => Pick(PlayStrikeOut(rounds: 4), 1, strike: true, seconds: 3),
    };

    /// <summary>
    /// Keeps the database's own steps and changes just which are marked as rewarded. The bounds are
    /// exclusive: a step at 20 or at 100 is not marked, one at 50 is.
    /// </summary>
    private static void ShowRoad()
    {
        MakePlayer();
        MainManager.MyInfo.SetTrophyRoadRewardData(Array.ConvertAll(
            MainManager.Database.LoadTrophyRoadRewardData()!,
            static row => new TrophyRoadRewardDataDto
            {
                TrophyValue = row.TrophyValue,
                RewardType = row.RewardType,
                isReward = row.TrophyValue is > 20 and < 100,
            }));
        MainManager.UI.OpenWindow<Ui_TrophyRoad>();
        Pass(1);
    }

    /// <summary>
    /// The token count is the one thing that differs between the two mission pictures; the three
    /// missions and the gift stay the same.
    /// </summary>
    private static void ShowMissions(int tokens)
    {
        MakePlayer();
        // Time is taken from Clock.Utc, not from the machine, so it agrees with the clock the rest
        // of the staging uses. The second mission has a waiting time of 1122 seconds, 18 minutes
        // and 42 seconds, in place of a count.
        MainManager.MyInfo.SetMyMission(new UserMissionResult
        {
            UtcNow = Clock.Utc,
            dailyFreeGift = new DailyGiftDto { rewardSlot = 2 },
            missionStatus = new StatusMissionDto { level = 2, token = tokens },
            missionItems =
            [
                new() { MissionItemId = 1, MissionDataIndex = 1, Level = 3, Count = 2 },
                new() { MissionItemId = 2, MissionDataIndex = 2, Level = 2, AvailableTtlSeconds = 1122 },
                new() { MissionItemId = 3, MissionDataIndex = 3, Level = 1, Count = 5 },
            ],
        });
        MainManager.Popup.OpenPopup<Ui_MissionRewardPopup>();
    }

    /// <summary>
    /// Returns the open window so that a caller can go on with it, as season_pass_info does when it
    /// presses the info button.
    /// </summary>
    private static Ui_FieldBonus ShowPass(int points, int taken, bool isBought, bool isOver = false)
    {
        MakePlayer();
        // The dates are counted back from the tiers taken, so the season's age fits the progress.
        // With 6 taken it began six and a half days ago and ends in 22 days; with 28 taken it ends
        // at this very moment. The "s" format gives a sortable date without a time zone, the same
        // in every culture.
        var season = new PassBaseDataDto
        {
            Season = 3,
            ViewSeasonNum = 3,
            FieldbonusMaxCount = 10,
            PassStartDate = $"{Clock.Utc.AddDays(-taken - 0.5):s}",
            PassEndDate = $"{Clock.Utc.AddDays(28 - taken):s}",
            SeasonTitle = "SeasonPass.Title.RoadTrip",
            BonusRewardDesc = "SeasonPass.Bonus",
            BgColorCode = "3A2A55",
            BarColorCode = "FF8A3C",
            PBonusType = 1,
            PBonusValue2 = 500,
            PMaxCount = 10000,
            NpMaxCount = 2000,
        };
        // MakePlayer has to have run by now, since the user info is used without a null check.
        var player = MainManager.MyInfo.MyUserInfo!;
        (int Type, int Row, int Amount)[] goods =
            [(2, 0, 10), (3, 12, 2), (6, 3, 1), (1, 0, 200), (5, 4, 2), (8, 2, 1), (6, 5, 1)];
        // The free row turns through the first five goods and the paid row through all seven, so
        // the pairs vary from tier to tier. Tier 1 gets goods[1] free and goods[5] paid; tier 5
        // gets goods[0] and goods[2].
        var tiers =
            Enumerable.Range(1, 28).Select(tier => (Tier: tier, Free: goods[tier % 5], Paid: goods[(tier + 4) % 7])).ToArray();
        // When the season is over, the current season becomes number 4 while the user's own data
        // stays with number 3; otherwise both refer to the same object. Free and paid tiers are
        // marked as taken up to the same number, even when the pass is not bought.
        player.SetSeasonPassInfo(new GetUserSeasonPassResult
        {
            NowPassBaseDataDto = isOver
                ? new() { Season = 4, FieldbonusMaxCount = 10, BonusRewardDesc = season.BonusRewardDesc }
                : season,
            UserSeasonPassBaseDataDto = season,
            UserSeasonPassDto = new() { fieldBonusCount = points, notPassRewardedTier = taken, passRewardedTier = taken,
                buyPass = isBought },
        });
        // Both arrays come from the same 28 tiers in the same order, so free and paid rows match
        // by tier.
        player.SetSeasonPassReward(
            Array.ConvertAll(tiers, static row => new NotPassRewardDataDto
            {
                Season = 3,
                Tier = row.Tier,
                OpenDate = row.Tier - 1,
                FisnishCostValue = 5,
                FreeRewardType = row.Free.Type,
                FreeRewardValue1 = row.Free.Row,
                FreeRewardValue2 = row.Free.Amount,
            }),
            Array.ConvertAll(tiers, static row => new PassRewardDataDto
            {
                Season = 3,
                Tier = row.Tier,
                FinishCostValue = 30,
                PassRewardType = row.Paid.Type,
                PassRewardValue1 = row.Paid.Row,
                PassRewardValue2 = row.Paid.Amount,
            }));
        // Opened after both the pass and its rewards are set, so the window finds them in place.
        var window = MainManager.UI.OpenWindow<Ui_FieldBonus>()!;
        window.SetFieldBonus(3);
        return window;
    }

    private static void ShowStalls()
    {
        MakePlayer();
        // The four switches are set before the popup opens, so whatever it reads on opening
        // already finds them on.
        GameConfig.StrikeOutEnable = GameConfig.AdsFreeReward1Enable = GameConfig.AdsFreeReward2Enable =
            GameConfig.AdsFreeReward3Enable = true;
        MainManager.Popup.OpenPopup<Ui_AdRewardPopup>()!.Show();
    }

    /// <summary>
    /// Plays the given number of rounds without a strike and leaves the popup open for the next
    /// pick. Three rounds use 2 + 3 × 5 = 17 seconds of play.
    /// </summary>
    private static Ui_AdStrikeOutPopup PlayStrikeOut(int rounds)
    {
        MakePlayer();
        var game = MainManager.Popup.OpenPopup<Ui_AdStrikeOutPopup>()!;
        game.PlayByAds();
        Pass(2);
        for (var i = 0; i < rounds; i++)
        {
            Pick(game, i, strike: false, seconds: 5);
        }

        return game;
    }

    /// <summary>
    /// Gives the popup a finished pick result directly, with the same six entries in every round.
    /// The seconds decide how far the reveal has come: 0.4 stops early in it, while the 5 used
    /// between rounds leaves time before the next pick.
    /// </summary>
    private static void Pick(Ui_AdStrikeOutPopup game, int card, bool strike, float seconds)
    {
        game.RES_StrikeOutPlayPick(
            card, strike,
            [Entry(1, 0, 940), Entry(2, 0, 12), Entry(3, 12, 5), Entry(5, 2, 2), Entry(10, 3, 1), Entry(4, 2003, 3)]);
        Pass(seconds);
    }
}
