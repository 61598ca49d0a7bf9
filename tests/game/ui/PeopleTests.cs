/*
 * Drives the clan, ranking and profile screens through their public methods and checks what a
 * player would see. The constructor fills the static state in MainManager that the screens read:
 * game content, a network that is switched off, and a known player and clan. Tests therefore hand
 * in the server's answers themselves, built by helpers such as League and Page, and step
 * World.Current where a screen moves with time. Callbacks given to popups raise followUps, which
 * shows whether the game goes on exactly once after a popup has closed.
 */
using System.Numerics;

namespace LateInnings.Tests.Ui;

/// <summary>What the clan's screens, the rankings and the profile do with answers that are odd, late or missing.</summary>
public sealed class PeopleTests : IDisposable
{
    private const int Me = 7, OwnClan = 3;

    private readonly ScreenStand stand = new();
    private int followUps;

    /// <summary>
    /// Field initializers run before this body, so the stand's world exists when the content opens.
    /// xUnit builds a new instance for each test case, so followUps starts at zero again.
    /// </summary>
    public PeopleTests()
    {
        GameContent.OpenAll();
        MainManager.Network.Enabled = false;
        MainManager.MyInfo.MyUserInfo = new UserInfo { UserID = Me };
        MainManager.MyInfo.SetClanInfo(OwnClan,
            new ClanProfileDto { SeasonClanDivision = 5, EmblemIconId = 1, EmblemColorId = 1 });
    }

    /// <summary>
    /// Scores fall by 100 per clan, from 1,900 for clan 1 to 1,000 for clan 10, so ids and final
    /// ranks are the same numbers. OwnClan is third with 1,700.
    /// </summary>
    private static ClanLeagueDto League =>
        new() { Entries = [.. Enumerable.Range(1, 10).Select(static n =>
            new ClanEntryDto { ClanId = n, Score = 2000 - (n * 100) })] };

    public void Dispose() => stand.Dispose();

    [Fact]
    public void The_chat_keeps_fifty_lines_and_counts_those_that_came_unseen()
    {
        var chat = MainManager.UI.CreateUI<Ui_Clan>()!.lobby.chattingTab;
        Assert.Equal(0, chat.ChattingList([.. Enumerable.Range(1, 80).Select(static n => Line(101, minutesAgo: n))]));
        Assert.Equal(50, chat.Lines.Count);

        Assert.Equal(1, chat.ChattingRecv(Line(53, minutesAgo: 0)));
        Assert.Equal(ClanInfo.MessageTypes.Left, chat.Lines[^1].MessageType);
        // The list is full here, so one more kept line would push the oldest out. Kind 102 is
        // counted as unseen, yet the first line stays, so it takes no place among the lines.
        var oldest = chat.Lines[0];
        Assert.Equal(1, chat.ChattingRecv(Line(102, minutesAgo: 0)));
        Assert.Same(oldest, chat.Lines[0]);

        // This timestamp lies far beyond what a DateTime can hold. The line must still be kept,
        // with an empty time instead of an exception.
        chat.ChattingRecv(new ClanChattingMessage { MessageType = 101, Timestamp = long.MaxValue });
        Assert.Equal((50, ""), (chat.Lines.Count, chat.Lines[^1].timeText!.Text));
        // A new list replaces the old lines, and the message that is eight days old is left out,
        // so one remains.
        chat.ChattingList([Line(101, minutesAgo: 1), Line(101, minutesAgo: 8 * 24 * 60)]);
        Assert.Single(chat.Lines);

        static ClanChattingMessage Line(int kind, int minutesAgo) => new()
        {
            MessageType = kind,
            Parameters = ["hello"],
            Timestamp = (long)(Clock.Utc.AddMinutes(-minutesAgo) - DateTime.UnixEpoch).TotalMilliseconds,
        };
    }

    [Fact]
    public void Tokens_move_the_row_to_its_new_rank_whatever_the_back_key_says()
    {
        var popup = MainManager.Popup.OpenPopup<Ui_ClanRankingPopup>()!;
        // The starting row follows the old rank that is passed in, not the score: without the 250
        // new tokens the clan has 1,450, more than clan 6 with 1,400, yet it begins in sixth place
        // below it.
        popup.Show(250, League, 6, OwnClan, () => followUps++);
        Assert.Equal([1, 2, 4, 5, 6, 3, 7, 8, 9, 10], Table().Select(static row => row.Data!.ClanId));
        Assert.Equal("1,450", Table()[5].token.Text);

        World.Current.Run(330);
        // Back comes while the popup still plays. The table must nevertheless end in its final
        // order, and the callback must run once, not once for the key and once for the end.
        ScreenStand.PressBack();
        World.Current.Run(60);
        Assert.Equal(Enumerable.Range(1, 10).Select(static n => (n, n)),
            Table().Select(static row => (row.Data!.ClanId, row.Number)));
        Assert.Equal("1,700", Table()[2].token.Text);
        World.Current.Run(120);
        Assert.Equal((false, 1), (popup.Node.IsOn, followUps));

        // Rank 11 has no row in a table of ten, so there is nothing to play. The popup closes
        // within Show, without a step of the world, and still follows up.
        MainManager.Popup.OpenPopup<Ui_ClanRankingPopup>()!.Show(250, League, 11, OwnClan, () => followUps++);
        Assert.Equal((false, 2), (popup.Node.IsOn, followUps));

        List<Ui_ClanLeagueBar> Table() => popup.list.scrollRect.Content!.FindAll<Ui_ClanLeagueBar>(activeOnly: true);
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(99, false)]
    public void The_end_of_a_season_lets_the_player_go_and_follows_up_once(int lastLeague, bool isShown)
    {
        var popup = MainManager.Popup.OpenPopup<Ui_ClanLeaguePopup>()!;
        var season = new ClanLeagueSeasonResult { IsPromoted = true, LastSeasonRanking = new() { DivisionId = lastLeague } };
        popup.Show(season, MainManager.MyInfo.ClanInfo!.LeagueData, () => followUps++);
        // While the season's end plays, the back button is hidden. League 99 can't be played from,
        // so the button is there at once.
        Assert.Equal(!isShown, popup.BackButton.IsOn);
        if (isShown)
        {
            World.Current.Run(120);
            ScreenStand.PressBack();
            World.Current.Run(240);
        }
        // Whichever way it went, the one emblem ends in the box of league 5, the division that the
        // constructor gave the clan.
        Assert.Equal(5,
            Assert.Single(popup.Node.FindAll<Ui_ClanEmblemIcon>(activeOnly: true)).Node.FindAbove<Ui_ClanLeagueBox>()!.Data!.Idx);
        ScreenStand.PressBack();
        // Opening and closing the popup again must not run the callback of the first showing a
        // second time.
        MainManager.Popup.OpenPopup<Ui_ClanLeaguePopup>()!.CloseUI();
        Assert.Equal(1, followUps);
    }

    [Fact]
    public void A_page_of_the_ranking_that_fails_is_asked_for_again_but_not_by_itself()
    {
        var popup = MainManager.Popup.OpenPopup<Ui_GlobalRankingPopup>()!;
        List<int> asked = [];
        // The listener has to be added before Show, which asks for page 1 straight away.
        popup.ranking.list.PageWanted.Add(asked.Add);
        popup.Show();
        popup.UpdateRanking(Page(1));
        // The player's rank of 500 is not on page 1, so the item at the bottom shows it. Its
        // points are both win counts together, 40 + 2.
        Assert.Equal((true, "42"), (popup.ranking.bottomItem.Node.IsOn, popup.ranking.bottomItem.point.Text));
        ScrollTo(0);
        // The list still stands at its end after the failure. Sixty steps without another request
        // show that it doesn't retry in a loop; only scrolling away and back asks for page 2
        // again.
        popup.Error();
        World.Current.Run(60);
        Assert.Equal([1, 2], asked);

        ScrollTo(1);
        ScrollTo(0);
        popup.UpdateRanking(Page(2));
        Assert.Equal([1, 2, 2], asked);
        Assert.Equal(Enumerable.Range(1, 20), popup.ranking.Rows.Select(static row => row.Number));

        void ScrollTo(float position)
        {
            // The wait lets the list settle before it is moved, and the two steps after it let the
            // list notice the new place. Position 0 is the end of the list and 1 its top.
            World.Current.Run(40);
            popup.ranking.list.scrollRect.Place = new Vector2(0, position);
            World.Current.Run(2);
        }
    }

    [Fact]
    public void Another_screens_first_page_stays_out_of_a_ranking_that_begins_further_down()
    {
        var popup = MainManager.Popup.OpenPopup<Ui_GlobalRankingPopup>()!;
        popup.Show();
        popup.UpdateRanking(Page(1));
        // Rank 500 is on page 50, so the list now waits for ranks 491 to 500. The second answer
        // for page 1 has to be dropped, or the list would begin with the wrong ranks.
        popup.ranking.OnClickMoveToMyRank();
        popup.UpdateRanking(Page(1));
        Assert.Empty(popup.ranking.Rows);
        popup.UpdateRanking(Page(50));
        Assert.Equal(491, popup.ranking.Rows[0].Number);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(500)]
    public void Only_who_has_a_rank_is_led_to_it(int rank)
    {
        var popup = MainManager.Popup.OpenPopup<Ui_GlobalRankingPopup>()!;
        popup.Show();
        var first = Page(1);
        first.myRank = rank;
        popup.UpdateRanking(first);
        Assert.Equal(rank > 0, popup.ranking.mine.Interactable);
    }

    [Fact]
    public void Another_players_profile_skips_cards_without_a_place_and_stays_his()
    {
        var popup = MainManager.Popup.OpenPopup<Ui_ProfilePopup>()!;
        // Five cards go in and only one slot lights up. The others, among them one with level 99
        // and one with index 9999, must be skipped without an exception.
        DeckProfileDto[] deck = [Card(51, 1, 1121), Card(52, 1, 1191), Card(53, 1, 1101), Card(54, 99, 1131),
            Card(9999, 1, 1141)];
        popup.SetOtherProfileContent(new UserProfileBaseDto { Nickname = "Sorrel" }, deck, null, 8, null, 0, 1, 0);
        Assert.Same(popup.ArrPlayerCard[1], Assert.Single(popup.ArrPlayerCard, static slot => slot.Node.IsOn));

        // Both events announce news about the player's own profile. A popup that shows somebody
        // else must not fill itself with the player's data because of them.
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.FacebookDataUpdate);
        MainManager.UI.SendUIEvent(GameDefine.eUIEvnet.ProfileUpdate);
        Assert.Equal("SORREL", popup.MyNickNameText.Text);

        static DeckProfileDto Card(int index, int level, int place) =>
            new() { cardDataIndex = index, cardLevel = level, positionCode = place };
    }

    [Fact]
    public void Nicknames_are_three_to_ten_letters_of_the_known_scripts()
    {
        // "Ten Chars1" has exactly ten characters, the space included, and 힣 is the last syllable
        // of the Hangul block, so both sit on a limit.
        Assert.All(["Abc", "Ten Chars1", "힘힣히", "やきゅう"], static name => Assert.True(Ui_EditProfilePopup.NickNameChecker(name)));
        // "a bastard" has a valid length and valid letters and fails for the word alone. "abc\n"
        // matters because $ in a .NET pattern also matches before a final line break.
        Assert.All(["", "Ab", "Eleven Char", "a_b", "abc\n", "a bastard"], static name =>
            Assert.False(Ui_EditProfilePopup.NickNameChecker(name)));
    }

    [Fact]
    public void A_profile_can_be_saved_only_while_something_differs()
    {
        MainManager.MyInfo.SetUserNicknameAndUniform("Sorrel", 1, 3, 4, 2);
        var popup = MainManager.Popup.OpenPopup<Ui_EditProfilePopup>()!;
        // The saved look answers to logo 1, colours 2 and 3 and uniform 1 in the clicks below.
        // Edits add up, so each one that differs is taken back before the next part is tried.
        Assert.False(Saves(static () => { }));
        Assert.True(Saves(() => popup.NickNameInput.Text = "Sorre"));
        // Spaces around the name don't count as a change.
        Assert.False(Saves(() => popup.NickNameInput.Text = " Sorrel "));
        Assert.True(Saves(() => popup.OnClickLogoSelect(4)));
        Assert.False(Saves(() => popup.OnClickLogoSelect(1)));
        Assert.True(Saves(() => popup.OnClickColor1Select(3)));
        Assert.True(Saves(() => popup.OnClickColor2Select(2))); // the same two, swapped
        popup.OnClickColor1Select(2);
        Assert.False(Saves(() => popup.OnClickColor2Select(3)));
        Assert.True(Saves(() => popup.OnClickUniform(0)));
        Assert.False(Saves(() => popup.OnClickUniform(1)));

        bool Saves(Action edit)
        {
            edit();
            Assert.Equal(popup.SaveButton.Interactable, popup.PayButton.Interactable);
            return popup.PayButton.Interactable;
        }
    }

    /// <summary>
    /// Page 1 holds ranks 1 to 10 and page 50 ranks 491 to 500, the last being the player's own.
    /// </summary>
    private static GlobalRankingResult Page(int page) => new()
    {
        myRank = 500,
        RankBattleWinCount = 40,
        ultimateArenaWinCount = 2,
        globalRankingEntryList =
            [.. Enumerable.Range((page * 10) - 9, 10).Select(static rank => new GlobalRankingEntry { rank = rank })],
    };
}
