namespace LateInnings;

/// <summary>How far the player has come: arena, trophy road and first steps.</summary>
public partial class MyInfoManager
{
    /// <summary>His best before the match whose trophies still have to fly in.</summary>
    private int maxTrophyBefore;

    /// <summary>His best counts on the trophy road, not what he has after a loss.</summary>
    private int MaxTrophy => GetUserStatus()?.MaxTrophy ?? GetUserTrophy();

    /// <summary>His best, as far as somebody knows it who has seen only so many of his trophies arrive.</summary>
    public int BestOnceSeen(int trophies) => trophies < GetUserTrophy() ? Math.Max(trophies, maxTrophyBefore) : MaxTrophy;

    /// <summary>Takes over his record after a match, whose trophies haven't been shown yet.</summary>
    internal void SetStatusAfterMatch(UserStatusDto? status)
    {
        if (GameConfig.TrophyDirectionPlusValue <= 0)
            maxTrophyBefore = MaxTrophy;
        SetUserStatus(status);
    }

    public void SetArenaTier(int tier) => Tier = GameConfig.GetTier(tier);

    /// <summary>
    /// The server tells once how a season ended. That is kept until the player has been shown it, also over a start of the game;
    /// in the first stadium he isn't.
    /// </summary>
    public void SetArenaInfo(UltimateArenaInformationResult result)
    {
        if (result.seasonReward is { } season)
            SetArenaTier(season.lastUltimateArenaRankInfo?.rewardIdx ?? 0);
        var untold = Arena == null ? ClientCheckValues.Instance.SeasonToTell : Arena.seasonReward;
        result.seasonReward = GetMyFinalOpenStadium() > 1 ? result.seasonReward ?? untold : null;
        if (result.seasonReward != untold)
            ClientCheckValues.KeepSeason(result.seasonReward);
        Arena = result;
        arenaPlayRewards.Clear();
        foreach (var row in MainManager.Database.LoadUltimateArenaPlayRewardData() ?? [])
            arenaPlayRewards[row] = result.userUltimateArenaDto?.playRewardList?.Contains(row.PlayCount) ?? false;
        if (result.ultimateArenaRankInfo is { } ranking)
            RemindOfArena(ranking, result.currentUltimateArenaSeason);
    }

    public void SetArenaInfo(UserUltimateArenaDto arena)
    {
        if (Arena != null)
            Arena.userUltimateArenaDto = arena;
    }

    public bool IsArenaPlayRewardAcquired(UltimateArenaPlayRewardData row) => arenaPlayRewards.GetValueOrDefault(row);

    public void ArenaPlayRewardAcquire(UltimateArenaPlayRewardData row)
    {
        if (arenaPlayRewards.ContainsKey(row))
            arenaPlayRewards[row] = true;
    }

    public void SetTrophyRoadRewardData(TrophyRoadRewardDataDto[] rows) => TrophyRoadDatas = rows;

    public TrophyRoadRewardDataDto[] GetTrophyRoadRewardData() => TrophyRoadDatas ?? [];

    /// <summary>
    /// Trophies of the step that comes next, 0 behind the last one. Notes besides whether a step was reached that is new in
    /// this run: offers depend on it.
    /// </summary>
    public int GetNextTrophyRoadRewardTrophy()
    {
        foreach (var step in GetTrophyRoadRewardData())
        {
            if (MaxTrophy < step.TrophyValue)
                return step.TrophyValue;
            GameConfig.TrophyRoadRewardNextCheck = GameConfig.TrophyRoadRewardMaxIndex < step.Idx;
            if (GameConfig.TrophyRoadRewardNextCheck)
                (GameConfig.TrophyRoadRewardMaxIndex, GameConfig.TrophyRoadRewardNextMatchingResult) = (step.Idx, -1);
        }
        return 0;
    }

    /// <summary>Rewards that wait to be taken.</summary>
    public int GetTrophyRoadRewardReceiveAbleCount() => CountRoadRewards(MaxTrophy);

    /// <summary>Those that wait for a player whose best is this.</summary>
    internal int CountRoadRewards(int best) =>
        GetTrophyRoadRewardData().TakeWhile(step => step.TrophyValue <= best).Count(IsWaiting);

    /// <summary>Trophies of the last stadium that was reached.</summary>
    public int GetPreviousTrophyRoadStadiumTrophy()
    {
        var reached = GetTrophyRoadRewardData().Where(step => step.TrophyValue <= GetUserTrophy());
        return reached.LastOrDefault(static step => step.RewardType == 0)?.TrophyValue ?? 0;
    }

    public bool CheckAlreadyRecieveTrophyRoadReward(int trophyValue) =>
        GetTrophyRoadRewardData().FirstOrDefault(step => step.TrophyValue == trophyValue) is { isReward: true };

    public bool GetAbleTrophyRoadReward() =>
        GetTrophyRoadRewardData().Any(step => IsWaiting(step) && step.TrophyValue <= GetUserTrophy());

    /// <summary>Who has brought a card into his team knows the rest.</summary>
    public bool isFinishStartGuide() =>
        Switches.Has(Switches.CardUsed)
        || (Switches.Has(Switches.Won) && Switches.Has(Switches.ChestOpened) && Switches.Has(Switches.LevelledUp));

    private static bool IsWaiting(TrophyRoadRewardDataDto step) => step is { RewardType: not 0, isReward: false };

    private void RemindOfArena(UltimateArenaRankInfo ranking, UltimateArenaSeason? season)
    {
        if (GetMyFinalOpenStadium() >= GameConfig.UltimateArenaOpenStadium)
        {
            Remind(
                PushNotificationManager.LocalPushNotification.UltimateArenaResetEntryCount, "UltimateArena",
                GameConfig.GetMidnightTime());
        }
        if (ranking.rank >= 1 && season != null)
        {
            Remind(
                PushNotificationManager.LocalPushNotification.UltimateArenaResetLeague, "UltimateArenaEnd", season.endTime);
        }

        static void Remind(PushNotificationManager.LocalPushNotification kind, string name, DateTime time)
        {
            var texts = MainManager.Localization;
            MainManager.PushNotification.SetPushNotification(
                kind, texts.GetUILocalizedValue($"PushTitle.{name}"), texts.GetUILocalizedValue($"PushBody.{name}"),
                Clock.Local + (time - Clock.Utc));
        }
    }
}
