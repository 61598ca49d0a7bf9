/*
 * Stages pictures of the lobby, the stadium popups, the profile choices and the weekly best
 * players. The lobby, stadium and profile moments call BePlayer to fill the shared
 * MainManager.MyInfo before a window or popup opens, then drive the opened screen through its own
 * methods. The weekly best moment sets only the arena data it needs. BePlayer is also used by the
 * survival results, so a change to this player shows in pictures of another area too.
 */
namespace LateInnings.Pictures;

/// <summary>The lobby and its home page.</summary>
internal sealed class LobbyMoments : IMoments
{
    public Dictionary<string, Action> Moments => new()
    {
        ["lobby_home"] = static () => OpenHome(3),
        ["lobby_locked"] = static () => OpenHome(4),
        ["lobby_download"] = static () =>
        {
            var home = OpenHome(3);
            home.SetChangeDownloadProcess(true);
            home.SendStadiumDownloadProgressValue(0.6f);
        },
        ["lobby_new_tier"] = static () => OpenHome(1).ChangeTier(GameDefine.Tier.Tier_C1, GameDefine.Tier.Tier_B2),
        ["stadium_park"] = static () =>
        {
            var popup = Stadium(5);
            popup.OnClickParkFactorTap();
            popup.OnPressParkFactorDesc(1);
        },
        ["stadium_rewards"] = static () => Stadium(3).OnClickBagReward(3),
        ["stadium_rules"] = static () => Stadium(2).OnClickRuleTap(),
        ["stadium_choice_of_inning"] = static () =>
        {
            // Only the arena offers the choice; a stadium shows here how it would look.
            MainManager.Database.LoadStadiumBaseData(7)!.IsActiveSelectInning = 1;
            // The flag is set on the loaded row itself, so that has to happen before the popup is
            // given stadium 7.
            Stadium(7).OnClickRightButton();
        },
        ["portrait_choice"] = static () => Portraits().OnClickPortraitToggle(),
        ["flag_choice"] = static () => Portraits().OnClickFlagToggle(),
        ["weekly_best"] = ShowWeeklyBest,
    };

    /// <summary>Somebody who has come as far as the third stadium.</summary>
    public static void BePlayer()
    {
        var player = MainManager.MyInfo;
        player.MyUserInfo = new UserInfo { UserTrophyCount = 684 };
        // The lobby moments are measured against stadium 3: OpenHome(4) asks for one beyond it,
        // OpenHome(1) for one already passed.
        player.SetMyInfo(new UserDto { stadium = 3, gameMoney = 12480, freeCash = 340 });
        player.SetUserProfile(new UserProfileBaseDto { Nickname = "Marlowe", PortraitType = 5, NationalFlag = "pn" });
        player.SetUserStatus(new UserStatusDto { MaxTrophy = 790 });
        player.SetClanInfo(7, new ClanProfileDto { ClanName = "Lantern Crew", EmblemIconId = 2, EmblemColorId = 5 });
        player.Tier = GameDefine.Tier.Tier_B2;
    }

    /// <summary>
    /// The kind counts from 1 and doubles as the item's id: kind 3 reads row 2 of stadium 3's drop
    /// table, and kind 0 would fall outside it. The defaults leave the full 14400 seconds, four
    /// hours, still to run.
    /// </summary>
    public static ChestItemDto Chest(int kind, string status = "L", int seconds = 14400) => new()
    {
        chestItemId = kind,
        chestDataIndex = MainManager.Database.LoadGachaBagPvpDropRate(3)![kind - 1].BagIdx,
        Stadium = 3,
        status = status,
        rewardableTimeLeftSeconds = seconds,
        rewardTtlSecs = 14400,
        SkipCostGem = 24,
    };

    private static Ui_StadiumInfoPopup Stadium(int stadium)
    {
        BePlayer();
        var popup = MainManager.Popup.OpenPopup<Ui_StadiumInfoPopup>()!;
        popup.SetStadiumPopup(stadium);
        return popup;
    }

    private static Ui_ProfilePortraitChangePopup Portraits()
    {
        BePlayer();
        return MainManager.Popup.OpenPopup<Ui_ProfilePortraitChangePopup>()!;
    }

    private static void ShowWeeklyBest()
    {
        var clan = new ClanBadgeDto { clanName = "Iron Wolves", emblemIconType = 4, emblemColorType = 3 };
        var champion = new UltimateArenaRankingEntry
            { score = 2840, ClanBadge = clan, userProfileBaseDto = Person("Dex Ortega", 9) };
        // UpdateArenaRanking takes no argument, so the champion is put into MyInfo.Arena
        // beforehand; the global ranking is handed over directly.
        MainManager.MyInfo.Arena = new() { seasonReward = new() { lastUltimateArenaTopRanker = champion } };
        var popup = MainManager.Popup.OpenPopup<Ui_WeeklyLeaguePopup>()!;
        popup.UpdateArenaRanking();
        popup.UpdateGlobalRanking(new GlobalRankingResult
        {
            globalRankingEntryList = [new() { totalWinCount = 1712, userProfileBaseDto = Person("June Abara", 2) }],
        });

        static UserProfileBaseDto Person(string name, int portrait) => new() { Nickname = name, PortraitType = portrait };
    }

    public static Ui_Lobby OpenHome(int stadium)
    {
        BePlayer();
        ClientCheckValues.Instance.LastPlayStadium = stadium;
        MainManager.UI.OpenWindow<Ui_BackgroundTexture>();
        MainManager.UI.OpenWindow<Ui_TopMyWealthInfo>();
        MainManager.UI.OpenWindow<Ui_BottomMainMenu>();
        var home = MainManager.UI.OpenWindow<UI_LobbyWindow>()!.GetLobbyUI()!;
        // No server answers here, so the page doesn't wait for one.
        MainManager.Network.Enabled = false;
        home.SetMissionChest(2, 0);
        home.SetFieldBonus(7);
        // The slot ids must match the ids in the item list, which Chest takes from its kind. The
        // three differ in stage: kind 3 has no time left, kind 2 has 8040 of 14400 seconds (2
        // hours 14 minutes), and kind 1 keeps the defaults.
        home.SetRewardChest(new ChestSlotDto
        {
            slot1ChestItemId = 3,
            slot2ChestItemId = 2,
            slot3ChestItemId = 1,
            chestItems = [Chest(3, "U", 0), Chest(2, "U", 8040), Chest(1)],
        });
        return home;
    }
}
