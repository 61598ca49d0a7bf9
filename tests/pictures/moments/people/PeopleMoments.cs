/*
 * Puts the account, social and ranking screens into fixed states, and lends its helpers to
 * ClanMoments. Enter makes the player and switches the network off; Open and Page call it before
 * they open anything. The inbox calls it once more beforehand, because it sets its mail before the
 * page is created. Person, Badge and Mail derive what they return from a few small arguments, so a
 * new entry needs little more than a number.
 */
namespace LateInnings.Pictures;

/// <summary>Profiles, rankings, the inbox and the options.</summary>
internal sealed class PeopleMoments : IMoments
{
    /// <summary>
    /// Person gives this number the name "Marlowe", as (7 - 1) % 8 is 6, and Enter sets the same
    /// nickname; change them together.
    /// </summary>
    public const long Me = 7;

    private static readonly string[] s_names =
        ["Kestrel", "WWWWWWWWWW", "Okabe9", "El Faro", "Sorrel", "한울", "Marlowe", "Old Dobbs"];

    public Dictionary<string, Action> Moments => new()
    {
        ["unlock_arena"] = static () => Bundle.Find<Layout>(nameof(ArenaUnlockDirection))!.Create(MainManager.UI.SafeArea),
        ["unlock_ranking"] = static () => Bundle.Find<Layout>(nameof(UnlockRankingDirection))!.Create(MainManager.UI.SafeArea),
        ["options_settings"] = static () => Open<Ui_GameOptionPopup>().Show(Ui_GameOptionPopup.MenuTypes.Setting),
        ["options_social"] = static () => OpenSocialOptions(),
        ["options_language"] = static () => OpenSocialOptions().SocialPopup.OnClickLanguage(),
        ["options_push"] = static () =>
        {
            GameConfig.isKorean = true;
            OpenSocialOptions().OnClickPushButton();
            // The flag would outlive this moment, so it goes back before another one runs.
            GameConfig.isKorean = false;
        },
        ["account_link"] = static () => Open<Ui_AccountConnectionPopup>(),
        ["account_delete"] = static () => Open<Ui_AccountSecessionPopup>().Show(Ui_AccountSecessionPopup.Types.Secession),
        ["account_deleted"] = static () =>
            Open<Ui_AccountSecessionPopup>().Show(Ui_AccountSecessionPopup.Types.SecessionComplete),
        ["account_restore"] = static () =>
        {
            MainManager.MyInfo.UnregistTime = Clock.Utc.AddDays(6.5);
            Open<Ui_AccountSecessionPopup>().Show(Ui_AccountSecessionPopup.Types.Restore);
        },
        ["profile_other"] = static () => Open<Ui_ProfilePopup>().SetOtherProfileContent(
            Person(2),
            [.. Enumerable.Range(1, 8).Select(static n =>
                new DeckProfileDto { cardDataIndex = 50 + n, cardLevel = 3, positionCode = 1100 + (11 * n) })],
            null, 2, Badge(3), 1, 1, 0),
        ["profile_stats"] = static () =>
        {
            var popup = Open<Ui_ProfilePopup>();
            // The figures have to be in MyInfo before SetMyProfileContent is called. The 312 wins
            // and 228 losses add up to the 540 battles in Ranking.
            MainManager.MyInfo.SetUserStatus(new UserStatusDto
            {
                MaxTrophy = 2140, TotalWin = 312, TotalLose = 228, WinStreak = 9, TotalBat = 3120, TotalHit = 1034,
                TotalHomeRun = 141, RBI = 688, TotalScore = 702, TotalHitPitcher = 861, TotalStrikeOutPitcher = 1207,
            });
            popup.SetMyProfileContent();
            popup.MenuToggles.Choose(1);
        },
        ["profile_edit"] = static () => Open<Ui_EditProfilePopup>().OnClickLogoSelect(5),
        ["ranking_summary"] = static () => OpenSummary(),
        ["ranking_rules"] = static () => OpenSummary().OnClickArenaButton(),
        ["ranking_list"] = static () => Open<Ui_GlobalRankingPopup>().UpdateRanking(Ranking),
        ["inbox"] = static () =>
        {
            Enter();
            MainManager.MyInfo.SetInboxList(
                [Mail(1, "Welcome", 2, 0), Mail(2, "Sponsor", 1, 0), Mail(1, "Chest", 6, 2), Mail(1, "Card", 3, 1),
                    Mail(3, "Rules", 0, 0)]);
            Page<Ui_Social>().TapToggle.Choose(0);
        },
        ["friends"] = static () => Page<Ui_Social>().TapToggle.Choose(1),
        ["news"] = static () => Page<Ui_Social>().TapToggle.Choose(2),
    };

    /// <summary>
    /// Person(n + 8) gives the user ids 9 to 18, clear of Me, with names that start over at
    /// "Kestrel". The fifth entry has no badge, to show a row without one.
    /// </summary>
    private static GlobalRankingResult Ranking => new()
    {
        myRank = 2140,
        RankBattleWinCount = 312,
        RankBattleCount = 540,
        maxrank = 187,
        globalRankingEntryList =
        [
            .. Enumerable.Range(1, 10).Select(static n => new GlobalRankingEntry
            {
                rank = n,
                totalWinCount = 5000 - (n * 137),
                userProfileBaseDto = Person(n + 8),
                clanBadge = n == 5 ? null : Badge(n),
            }),
        ],
    };

    /// <summary>
    /// Counts from 1, as 0 would give the index -1 and throw. Names repeat after eight, so 9 is
    /// "Kestrel" again. The tier is even and wraps at 14: 6 gives 12, 7 gives 0.
    /// </summary>
    public static UserProfileBaseDto Person(int n) => new()
    {
        UserId = n,
        Nickname = s_names[(n - 1) % s_names.Length],
        PortraitType = 1 + (n % 14),
        tier = n * 2 % 14,
        TierEndAt = DateTime.MaxValue,
    };

    public static void Enter()
    {
        GameConfig.InitOption();
        // A user who is already there is kept, so Enter can run twice in one moment, as it does
        // under OpenAsMember. The profile and nickname below are written again each time.
        MainManager.MyInfo.MyUserInfo ??= new UserInfo { UserID = Me, GameMoney = 12480, FreeCash = 340 };
        MainManager.MyInfo.SetUserProfile(new UserProfileBaseDto { Nickname = "Marlowe", PortraitType = 5, NationalFlag = "pn" });
        MainManager.MyInfo.SetUserNicknameAndUniform("Marlowe", 1, 2, 2, 6);
        MainManager.Network.Enabled = false;
    }

    public static T Open<T>()
        where T : UIPopup
    {
        Enter();
        return MainManager.Popup.OpenPopup<T>()!;
    }

    /// <summary>A page of the lobby alone, between its bars.</summary>
    public static T Page<T>()
        where T : UIWindow
    {
        Enter();
        MainManager.UI.OpenWindow<Ui_TopMyWealthInfo>();
        var tabs = MainManager.UI.OpenWindow<Ui_BottomMainMenu>()!;
        // A page other than Ui_Clan is marked as Social, so one that belongs to another menu needs
        // its own case here.
        tabs.currentActiveMenu =
            typeof(T) == typeof(Ui_Clan) ? Ui_BottomMainMenu.eBottomMenu.Clan : Ui_BottomMainMenu.eBottomMenu.Social;
        tabs.OnEndDrag();
        return MainManager.UI.CreateUI<T>()!;
    }

    private static ClanBadgeDto Badge(int n) =>
        new() { clanName = n % 2 == 0 ? "WWWWWWWWWWWWW" : "HarborOwls", emblemIconType = n, emblemColorType = n };

    private static Ui_GameOptionPopup OpenSocialOptions()
    {
        GameConfig.FacebookLoginEnable = true;
        var popup = Open<Ui_GameOptionPopup>();
        popup.Show(Ui_GameOptionPopup.MenuTypes.Social);
        return popup;
    }

    private static Ui_RankingPopup OpenSummary()
    {
        var popup = Open<Ui_RankingPopup>();
        // Set before Show, with 3 days, 9 hours and 36 minutes left.
        MainManager.MyInfo.Arena = new() { currentUltimateArenaSeason = new() { calculateTime = Clock.Utc.AddDays(3.4) } };
        popup.Show();
        popup.UpdateGlobalRanking(Ranking);
        return popup;
    }

    /// <summary>
    /// Row 0 gives an amount of 1200, another row 3: Mail(1, "Chest", 6, 2) carries
    /// {"ItemType":6,"BaseDataId":2,"QuantityOrAmount":3}. Item 3 expires in about 42 minutes, the
    /// others in nearly 7 days. A new name needs two texts, here Mail.Chest and Mail.Chest.Text.
    /// </summary>
    private static InBoxEntryDto Mail(int type, string name, int item, int row) => new()
    {
        MailType = type,
        IsRewardable = true,
        Subject = MainManager.Localization.GetUILocalizedValue($"Mail.{name}"),
        Message = MainManager.Localization.GetUILocalizedValue($"Mail.{name}.Text"),
        RewardJson = $$"""{"ItemType":{{item}},"BaseDataId":{{row}},"QuantityOrAmount":{{(row == 0 ? 1200 : 3)}}}""",
        ExpiredTtlSeconds = item == 3 ? 2530 : 600_000,
    };
}
