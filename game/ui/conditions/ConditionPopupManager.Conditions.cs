/*
 * Decides which definitions Check puts into the queue. IsDue looks at the moment, the matches
 * played, the cool time and the chance; only for a due definition does CountEntrance raise the
 * day's counter, and CheckCondition then weighs that count or the player's state against the
 * definition's value. Some tests use up what they read, such as the match result or the taken
 * rewards, so the order of the definitions matters. Check calls ForgetLastMatch after its loop,
 * once the comparisons are done.
 */
namespace LateInnings;

/// <summary>When a definition qualifies: its moment, its chance, and what the player did.</summary>
public partial class ConditionPopupManager
{
    private const float WholeRate = 10000;

    /// <summary>
    /// Other numbers become None, which OpenConditiopnPopup treats as news and looks up by tag.
    /// </summary>
    public static PopupType GetPopupType(int type) => type is 1 or 2 ? (PopupType)type : PopupType.None;

    /// <summary>
    /// The cast checks nothing: a number without an arm in Qualifies, such as 13 for PurchasedItem,
    /// ends there as false.
    /// </summary>
    public static ConditionPopupCheckType GetCheckType(int type) => (ConditionPopupCheckType)type;

    /// <summary>
    /// An unknown code becomes MAX, which IsDue refuses. The codes are separate from the enum's own
    /// values, but Check parses the enum's names from event text, so renaming a member breaks that
    /// event.
    /// </summary>
    public static ConditionPopupCheckTime GetCheckTime(int code) => code switch
    {
        101 => ConditionPopupCheckTime.Home_Entrance,
        201 => ConditionPopupCheckTime.Deck_Entrance,
        202 => ConditionPopupCheckTime.LevelUpCard,
        203 => ConditionPopupCheckTime.LevelUpBatter,
        204 => ConditionPopupCheckTime.LevelUpPitcher,
        205 => ConditionPopupCheckTime.LevelUpEquip,
        301 => ConditionPopupCheckTime.Shop_Entrance,
        401 => ConditionPopupCheckTime.Social_InBox_Entrance,
        402 => ConditionPopupCheckTime.Social_News_Entrance,
        501 => ConditionPopupCheckTime.Clan_Entrance,
        601 => ConditionPopupCheckTime.MatchEnds,
        _ => ConditionPopupCheckTime.MAX,
    };

    /// <summary>
    /// IsDue reads this key and OpenConditiopnPopup writes it; changing its form loses the cool
    /// times already stored.
    /// </summary>
    private static string CoolTimeKey(PopUpManagerBaseDataDto data) => $"ConditionPopup_{data.Idx}";

    /// <summary>
    /// MAX is refused first, since an unknown code and an unknown event name both turn into MAX and
    /// would otherwise match each other. The chance is drawn last, only when the rest holds: a
    /// PopupRate10000 of 2500 passes for draws up to 0.25.
    /// </summary>
    private static bool IsDue(PopUpManagerBaseDataDto data, ConditionPopupCheckTime time) =>
        time != ConditionPopupCheckTime.MAX
        && GetCheckTime(data.CheckTime) == time
        && MainManager.MyInfo.GetUserTotalBattleCount() >= data.MinPlayNum
        && GameConfig.ChangeCountryCalendar(App.Memory.ReadString(CoolTimeKey(data), "")) <= Clock.Local
        && RandomSource.Looks.Value() <= data.PopupRate10000 / WholeRate;

    /// <summary>How often the player had come to a page today, this time not counted. Level-ups aren't counted.</summary>
    private static int CountEntrance(ConditionPopupCheckTime time)
    {
        var marks = ClientCheckValues.Instance;
        switch (time)
        {
            case ConditionPopupCheckTime.Home_Entrance:
                return Count(ref marks.HomeEntranceValue, ref marks.HomeEntranceDate);
            case ConditionPopupCheckTime.Deck_Entrance:
                return Count(ref marks.DeckEntranceValue, ref marks.DeckEntranceDate);
            case ConditionPopupCheckTime.Shop_Entrance:
                return Count(ref marks.ShopEntranceValue, ref marks.ShopEntranceDate);
            case ConditionPopupCheckTime.Social_InBox_Entrance:
                return Count(ref marks.SocialInBoxEntranceValue, ref marks.SocialInboxEntranceDate);
            case ConditionPopupCheckTime.Social_News_Entrance:
                return Count(ref marks.SocialNewsEntranceValue, ref marks.SocialNewsEntranceDate);
            case ConditionPopupCheckTime.Clan_Entrance:
                return Count(ref marks.ClanEntranceValue, ref marks.ClanEntransceDate);
            case ConditionPopupCheckTime.MatchEnds:
                return Count(ref marks.MatchEndsValue, ref marks.MatchEndsDate);
            // With a count of 0, EntranceCountForDay passes for level-ups whatever its value, and
            // EntranceCountForDayMore only for a value of 0 or less.
            default:
                return 0;
        }

        static int Count(ref int value, ref string date)
        {
            // The first call on another day starts again from 0: a stored 3 from yesterday gives 0
            // back and leaves 1 behind. The refs let this change the stored marks themselves,
            // which are then written out.
            if (GameConfig.ChangeCountryCalendar(date).Date != Clock.Local.Date)
                (value, date) = (0, GameConfig.WriteDate(Clock.Local));
            var before = value++;
            ClientCheckValues.Write();
            return before;
        }
    }

    /// <summary>A lost or won match counts for one check only.</summary>
    private static bool TakeResult(int result)
    {
        var was = GameConfig.MyTeamWin;
        // Cleared whether or not it matched, so the next definition that asks for a win or a
        // defeat reads 0.
        GameConfig.MyTeamWin = 0;
        return was == result;
    }

    private static void ForgetLastMatch()
    {
        // A result of -1 means there is none; the PvE arms in Qualifies test for 0, 1 or at least
        // 0, so none of them passes until another result is set.
        GameConfig.PvE_MatchingNumber = GameConfig.PvE_MatchingResult = -1;
        // Without a result the check flag stays as it is, so a pending match isn't forgotten by a
        // Check that runs before it ends.
        if (GameConfig.TrophyRoadRewardNextMatchingResult >= 0)
        {
            GameConfig.TrophyRoadRewardNextCheck = false;
            GameConfig.TrophyRoadRewardNextMatchingResult = -1;
        }
    }

    /// <summary>
    /// Compares one definition's value with the player's state. For the daily and streak types,
    /// except EntranceCountForDayMore, a value below 1 means no limit. With a value of 3,
    /// EntranceCountForDay passes at counts 0 to 2 and EntranceCountForDayMore from 3 on.
    /// </summary>
    private static bool Qualifies(ConditionPopupCheckType type, int value, int count)
    {
        var player = MainManager.MyInfo;
        var status = player.GetUserStatus() ?? new UserStatusDto();
        var isLastScenario = value == GameConfig.PvE_MatchingNumber;
        var isLastReward = value == GameConfig.TrophyRoadRewardMaxIndex;
        // Only the chosen arm runs, so TakeResult spends the match result for its own two types
        // alone.
        return type switch
        {
            ConditionPopupCheckType.EntranceCountForDay => value < 1 || count < value,
            ConditionPopupCheckType.EntranceCountForDayMore => count >= value,
            ConditionPopupCheckType.VictoryCountForDay => value < 1 || status.TodayWin >= value,
            ConditionPopupCheckType.DefeatCountForDay => value < 1 || status.TodayLose >= value,
            ConditionPopupCheckType.WhenVicoty => TakeResult(1),
            ConditionPopupCheckType.WhenDefeat => TakeResult(2),
            ConditionPopupCheckType.WinningStreakNumMore => value < 1 || status.WinStreak >= value,
            ConditionPopupCheckType.LosingStreakNumMore => value < 1 || status.LoseStreak >= value,
            ConditionPopupCheckType.CoinHoldingMore => player.GetUserGameMoney() >= value,
            ConditionPopupCheckType.GemHoldingMore => player.GetUserCash() >= value,
            ConditionPopupCheckType.CoinHoldingBelow => player.GetUserGameMoney() <= value,
            ConditionPopupCheckType.GemHoldingBelow => player.GetUserCash() <= value,
            ConditionPopupCheckType.PvE_Win => isLastScenario && GameConfig.PvE_MatchingResult == 1,
            ConditionPopupCheckType.PvE_Lose => isLastScenario && GameConfig.PvE_MatchingResult == 0,
            ConditionPopupCheckType.PvE_End => isLastScenario && GameConfig.PvE_MatchingResult >= 0,
            ConditionPopupCheckType.TrophyRoad_Complete => isLastReward,
            ConditionPopupCheckType.TrophyRoad_Win => isLastReward && GameConfig.TrophyRoadRewardNextMatchingResult == 1,
            ConditionPopupCheckType.TrophyRoad_Lose => isLastReward && GameConfig.TrophyRoadRewardNextMatchingResult == 0,
            ConditionPopupCheckType.TrophyRoad_End => isLastReward && GameConfig.TrophyRoadRewardNextMatchingResult >= 0,
            _ => false,
        };
    }

    private void CheckCondition(PopUpManagerBaseDataDto data, int count)
    {
        // Shown definitions stay in the list until ClearList, so one can't qualify again while its
        // queue is being worked through. Leaving here also keeps the match result and the taken
        // rewards unspent.
        if (OpenListUp.Contains(data))
            return;
        var type = GetCheckType(data.CheckType);
        if (type == ConditionPopupCheckType.TrophyRoad_Get)
        {
            // Once for each reward of this kind that was taken.
            for (var taken = GameConfig.TrophyRoadRewardGetList.RemoveAll(index => index == data.CheckTypeValue);
                taken > 0; taken--)
                Queue(data);
        }
        else if (Qualifies(type, data.CheckTypeValue, count))
        {
            Queue(data);
        }
    }
}
