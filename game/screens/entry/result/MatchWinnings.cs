namespace LateInnings;

/// <summary>What a match brought, whether it was reported at once or later.</summary>
public static class MatchWinnings
{
    /// <summary>Takes over trophies, career, season pass and clan tokens. What is to fly in waits for the lobby, with that of earlier matches.</summary>
    public static void Take(BattleOutcome outcome)
    {
        var player = MainManager.MyInfo;
        var changes = outcome.PlayerChanges ?? new BattleResultChangesDto();
        var points = outcome.UserSeasonPass?.fieldBonusCount - player.GetFieldBonusCount() ?? 0;
        player.SetStatusAfterMatch(outcome.UserStatus);
        player.SetStadiumTrophy(outcome.UserTrophyCount);
        player.UpdateSeasonPassInfo(outcome.UserSeasonPass);
        if (changes.seasonClanToken > 0)
            player.ClanInfo?.AddToken(changes.seasonClanToken);
        if (Announce(GameDefine.eRewardDirection.Coin, changes.coin))
            GameConfig.CoinDirectionPlusValue += changes.coin;
        if (Announce(GameDefine.eRewardDirection.Trophy, changes.trophy))
            GameConfig.TrophyDirectionPlusValue += changes.trophy;
        if (Announce(GameDefine.eRewardDirection.Fieldbonus, points))
            GameConfig.FieldBonusPlusValue += points;
    }

    /// <summary>
    /// Lets all that waits fly in, unless a screen that has to be seen comes first, or the player was quick and has opened one
    /// without counters.
    /// </summary>
    public static void FlyIn()
    {
        if (GameConfig.RewardDirectionCount() == 0)
            return;
        var hasCounters = MainManager.UI.GetUIWindow<Ui_TopMyWealthInfo>() is { IsAway: false };
        if (!GameConfig.isNotForcedPopupProcess || !hasCounters || !Ui_RewardAcquisitionDirection.Play())
            Ui_RewardAcquisitionDirection.DropQueue();
    }

    private static bool Announce(GameDefine.eRewardDirection kind, long amount)
    {
        if (amount > 0)
            GameConfig.AddRewardDirectionOrder(kind);
        return amount > 0;
    }
}
