/*
 * Drives the deck page, the gear and level-up windows and the network handlers behind them, with a
 * scripted server giving the answers. The constructor gives the player a team of twelve and five
 * bench cards, creates the lobby window over that data and steps the world once. The tests then
 * tap, call a handler or run steps, and read back nodes, player data or the requests the server
 * received. Player and World.Current lead to static state, which the constructor fills anew before
 * each case.
 */
using static LateInnings.GameDefine;
using static LateInnings.Ui_Deck;

namespace LateInnings.Tests.Deck;

public sealed class DeckTests : IDisposable
{
    /// <summary>
    /// Rows of the bench cards. Cards are created with their row as item id too, so these numbers
    /// also work where a cardItemId is compared.
    /// </summary>
    private const int Catcher = 1, Infielder = 2, Anywhere = 5, Outfielder = 8, SparePitcher = 32;

    /// <summary>
    /// Field initializers run before the constructor's body, so the stand and the server exist
    /// before the content is connected.
    /// </summary>
    private readonly PlayerStand stand = new();
    private readonly ScriptedServer server = new();
    private readonly Ui_Deck deck;

    /// <summary>The team of a newcomer, and a few cards on the bench.</summary>
    public DeckTests()
    {
        GameContent.Connect(World.Current);
        GameContent.OpenAll();
        Player.MyUserInfo = new UserInfo();
        Player.SetMyToken("t");
        Player.SetUseHitterDeckPresetNo(1);
        Player.SetPitcherRotation(4);
        // Rows 51 to 62 make the team and the five constants the bench. The last two arguments are
        // level and copies, so everyone starts at level 1 with none.
        int[] rows = [.. Enumerable.Range(51, 12), Catcher, Infielder, Anywhere, Outfielder, SparePitcher];
        Player.SetUserHaveCard([.. rows.Select(static row => new CardInfo(row, row, 1, 0))]);
        // The cards must be set before this, as Card(row) supplies the DefenseType. Hitters get
        // 11, then the batting turn, then the position: row 51 becomes 1110 plus its type, row 58
        // becomes 1180 plus its type. Pitchers 59 to 62 become 1201 to 1204. Slot ids are the row
        // plus 100, so 151 to 162.
        Player.SetUserDeckItem(
        [
            .. Enumerable.Range(51, 12).Select(static row => new DeckItemDto
            {
                deckItemId = 100 + row,
                cardItemId = row,
                positionCode = row > 58 ? 1200 + row - 58 : 1100 + (10 * (row - 50)) + Card(row).DefenseType,
            }),
        ]);
        // Cards hold their slot id and position apart from the deck items, so both sides have to
        // be filled to agree.
        foreach (var slot in Player.GetUserDeckItem())
            Card((int)slot.cardItemId).SetPlayerDeckData(slot.deckItemId, slot.positionCode);
        // The window comes last, so that it is built over a player who already has his cards and
        // his deck.
        deck = MainManager.UI.CreateUI<UI_LobbyWindow>()!.deckUI;
        World.Current.Step();
    }

    private static MyInfoManager Player => MainManager.MyInfo;

    public void Dispose()
    {
        server.Dispose();
        stand.Dispose();
    }

    /// <summary>
    /// Level 1 needs two copies: with one the text is 1/2 and the arrow is off, with two it is 2/2
    /// and on. At level 13 spare copies are shown as a surplus, and even five of them don't bring
    /// the arrow.
    /// </summary>
    [Theory]
    [InlineData(1, 1, "1/2", false)]
    [InlineData(1, 2, "2/2", true)]
    [InlineData(13, 0, "MAX", false)]
    [InlineData(13, 5, "Max +5", false)]
    public void The_arrow_shows_when_the_copies_suffice_and_never_at_the_top(int level, int exp, string text, bool arrow)
    {
        var item = deck.BatterObj[0].Item;

        item.SetPlayerCard(new CardInfo(58, 58, level, exp));
        item.ShowLevelObject();

        Assert.Equal(text, item.LevelObject.ExpText.Text, ignoreCase: true);
        Assert.Equal(arrow, item.LevelObject.LevelUpAble.IsOn);
    }

    [Fact]
    public void A_deck_that_was_asked_for_before_a_preset_was_chosen_doesnt_change_it_back()
    {
        // The constructor chose preset 1. The world isn't run between the two calls, so the 2 must
        // come from the request itself, and the deck answer that still names preset 1 must not
        // overwrite it.
        MainManager.Network.REQ_ChangePreset(eCardType.HItter, 2);
        MainManager.Network.RES_GetMyDeck(["{\"success\":true,\"batterDeckPreset\":1}"]);
        Assert.Equal(2, Player.GetUserHitterPresetNo());
    }

    /// <summary>
    /// Choice 1 gives the four bench hitters; the spare pitcher and the cards already in the team
    /// aren't expected. Anywhere stays under the narrower choices too, and comes first, as the
    /// order is compared as well.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { Anywhere, Catcher, Infielder, Outfielder })]
    [InlineData(2, new[] { Anywhere, Outfielder })]
    [InlineData(4, new[] { Anywhere, Catcher })]
    public void A_filter_leaves_only_its_cards_on_the_page(int choice, int[] expected)
    {
        deck.OnSelectSortDropDownBox(choice);
        World.Current.Run(2);

        Assert.Equal(expected, ShownOn(deck.DeckListObject.CollectionList));
    }

    [Theory]
    [InlineData(eCardType.HItter, 10)]
    [InlineData(eCardType.Pitcher, 3)]
    public void The_sort_button_goes_through_every_order_and_wraps_to_the_level(eCardType tab, int orders)
    {
        deck.UpdateDeckUI(tab);
        var seen = new List<(int Kind, bool HasCaption)>();

        for (var tap = 0; tap < orders; tap++)
        {
            deck.OnClickCollectionSort();
            var kind = tab == eCardType.HItter ? (int)deck.eHitterSortType : (int)deck.ePitcherSortType;
            seen.Add((kind, deck.DeckListObject.SortDropDown.Caption!.Text != ""));
        }

        const int Overall = (int)HitterCollectionSort.OVERALL;
        // Tap n must land on kind n modulo the number of orders: with ten, taps 1 to 9 give 1 to 9
        // and the tenth gives 0. The caption must be empty at the tap whose number equals OVERALL
        // and filled at the others.
        Assert.Equal(Enumerable.Range(1, orders).Select(tap => (tap % orders, tap != Overall)), seen);
    }

    [Fact]
    public void A_long_collection_is_made_as_it_is_scrolled_to_and_then_costs_no_garbage()
    {
        // Picks the rows the player doesn't own yet, so no card comes in twice. The query is lazy
        // and asks for owned cards; the spread in the next statement finishes it before AddRange
        // lets the list grow.
        var rows = MainManager.Database.LoadPlayerData()!.Where(static row => Player.GetUserCardByCardIndex(row.Idx) == null);
        Player.GetUserCardList().AddRange([.. rows.Select(static row => new CardInfo(row.Idx, row.Idx, row.StartLevel, 9))]);
        deck.UpdateDeckUI(eCardType.HItter);
        World.Current.Run(10);
        // The height is noted while part of the cards is still unmade. Its equality at the end
        // shows that the content has its full height from the start, so the scroll range doesn't
        // jump as cards appear.
        var (shelf, height) = (deck.DeckListObject.CollectionList, deck.DeckScroll.Content!.Box.Height);
        // Ten steps after the update the shelf may hold 15 to 25 nodes, far from one for each
        // card; a shelf that made them all at once would fail here.
        Assert.InRange(shelf.Node.ChildCount, 15, 25);

        HideOtherPages();
        deck.DeckScroll.Place = default;
        World.Current.Run(90);

        // Compares sequences, so the finished shelf must have every card of the collection, in its
        // order and without repeats.
        Assert.Equal(deck.CollectionCardList.Select(static card => card.playerData!.Idx), ShownOn(shelf));
        Assert.Equal(height, deck.DeckScroll.Content!.Box.Height);
        Assert.Equal(0, GarbageOfSteps());
    }

    [Theory]
    [InlineData(eCardType.Pitcher)]
    [InlineData(eCardType.Gear)]
    [InlineData(eCardType.MAX)]
    public void A_tab_at_rest_costs_no_garbage_though_its_countdown_runs(eCardType tab)
    {
        Player.SetUserHaveGear([new GearInfo(201, 2001, 1, 0)]);
        // Twelve days and thirty seconds ahead, the return time can't be reached during the few
        // seconds of steps, so the countdown keeps running while garbage is measured.
        GameConfig.Equip_Return_Time = Clock.Utc.AddDays(12).AddSeconds(30);
        deck.UpdateDeckUI(tab);
        HideOtherPages();
        World.Current.Run(90);

        Assert.Equal(0, GarbageOfSteps());
    }

    [Theory]
    [InlineData(eCardType.HItter, DeckMode.BattingOrderChange, "/deck/swapBattingOrder", 51)]
    [InlineData(eCardType.Pitcher, DeckMode.PitcherOrderChange, "/deck/swapPitcherRotation", 59)]
    public void Two_of_the_team_trade_their_turns(eCardType tab, DeckMode mode, string path, int first)
    {
        var (source, target) = (SlotOf(first), SlotOf(first + 2));
        // The turn sits in the tens for hitters and in the units for pitchers, and the two slots
        // are two turns apart. Slot 151 thus goes from 111x to 113x and its partner back by 20;
        // pitchers trade 1201 and 1203.
        var turns = tab == eCardType.HItter ? 20 : 2;
        (source.positionCode, target.positionCode) = (source.positionCode + turns, target.positionCode - turns);
        server.Answers[path] =
            (200, JsonHelper.SerializeObject(new { sourceDeckItem = source, targetDeckItem = target, success = true }));
        deck.UpdateDeckUI(tab);
        deck.SetDeckMode(DeckMode.Normal);
        var slots = tab == eCardType.HItter ? deck.BatterObj : deck.PitcherObj;
        var values = deck.TeamPowerObject.Values;

        // The first tap picks the source, the change button enters the mode for trading turns, and
        // the second tap picks the partner. A turn has no part in the team's power, so the values
        // must still equal those read before the taps.
        slots[0].Item.OnClickDeckItem();
        deck.OnClickChangeButton();
        slots[2].Item.OnClickDeckItem();
        Assert.Equal((mode, values), (deck.eDeckMode, deck.TeamPowerObject.Values));
        // This confirms the trade. The run then waits for the answer to end the edit, since the
        // slots are checked for their new cards afterwards.
        deck.OnClickPlayerChagneButton();
        ScriptedServer.RunUntil(() => !deck.IsEditing);

        // Single also proves that the taps before the confirmation sent nothing. The ids are slot
        // ids, such as 151 and 153, not card ids.
        Assert.Equal($$"""{"sourceDeckItemId":{{100 + first}},"targetDeckItemId":{{102 + first}}}""", server.Asked.Single().Body);
        Assert.Equal((first + 2, first), (slots[0].Card!.CardItemID, slots[2].Card!.CardItemID));
        Assert.True(deck.DeckScroll.Enabled);

        static DeckItemDto SlotOf(int row) => Player.GetUserDeckItem().Single(slot => slot.cardItemId == row);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void Gear_is_levelled_up_only_with_copies_enough(int copies, bool canRise)
    {
        // Gear at level 1 needs two copies, so the button is dead with one and live with two.
        var sheet = MainManager.Popup.OpenPopup<Ui_GearInfoPopup>()!;
        sheet.SetGearInfoPopup(new GearInfo(201, 2001, 1, copies));
        Assert.Equal(canRise, sheet.UpgradeButton.Interactable);
    }

    [Fact]
    public void Gems_for_gear_are_shown_at_once_when_the_trade_was_closed_meanwhile()
    {
        server.Answers["/card/gearRefundAll"] = (200, """{"success":true,"userDto":{"paidCash":0,"freeCash":5000}}""");
        MainManager.Network.REQ_GearRefundAll();
        // No trade window is opened here, so nothing could play out the gems' motion. Once the
        // cash has arrived, no amount may be left waiting in GemDirectionPlusValue, or the shown
        // gems would lag behind the real ones.
        ScriptedServer.RunUntil(static () => MainManager.MyInfo.GetUserCash() == 5000);
        Assert.Equal(0, GameConfig.GemDirectionPlusValue);
    }

    [Fact]
    public void The_list_of_owned_cards_is_fetched_and_replaces_nothing()
    {
        var before = Player.GetUserCardList().ToList();
        // The answer deliberately disagrees with the player's data: it has one card, at level 9,
        // where he owns seventeen at level 1. If it were taken over, both assertions below would
        // notice.
        server.Answers["/user/cards"] = (200, """{"success":true,"cards":[{"cardItemId":51,"CardDataIndex":51,"level":9}]}""");

        var network = MainManager.Network;
        network.REQ_GetUserHaveCard();
        // Waiting for the request alone would be too early. IsAsking has to turn false as well, so
        // that the list is compared after the answer has been dealt with.
        ScriptedServer.RunUntil(() => server.Asked.Count == 1 && !network.IsAsking(network.RES_GetUserHaveCard));

        Assert.Equal(before, Player.GetUserCardList());
        Assert.Equal(1, Card(51).Level);
    }

    /// <summary>
    /// The card arrives as level 2 with two copies, and the bar must end at "2" and "2/4" either
    /// way: after 150 undisturbed steps, or 20 steps after a tap on exit has cut the motion short.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_level_up_ends_with_the_copies_that_were_left_over(bool hurries)
    {
        var scene = MainManager.UI.OpenWIndowNotLastClose<Ui_CardUpgradeDirection>()!;

        scene.SetUpgradeCard(new CardInfo(58, 58, 2, 2));
        World.Current.Run(5);
        if (hurries)
            scene.OnClickExit();
        World.Current.Run(hurries ? 20 : 150);

        var bar = scene.UpgradePlayerCard.LevelObject;
        Assert.Equal(("2", "2/4"), (bar.LevelText.Text, bar.ExpText.Text));
    }

    [Fact]
    public void A_level_up_that_was_hidden_halfway_can_still_be_left()
    {
        var scene = MainManager.UI.OpenWIndowNotLastClose<Ui_CardUpgradeDirection>()!;
        scene.SetUpgradeCard(new CardInfo(58, 58, 2, 2));
        World.Current.Run(60);
        // At this point, 60 steps in, a tap on exit doesn't close the scene yet.
        scene.OnClickExit();
        Assert.True(scene.Node.IsOn);

        // Switching the node off and on breaks into the running motion. Exit must still work
        // afterwards, or the player would be stuck in the scene.
        scene.Node.IsOn = false;
        scene.Node.IsOn = true;
        World.Current.Run(5);
        scene.OnClickExit();

        Assert.False(scene.Node.IsOn);
    }

    /// <summary>
    /// With the rotation at 4, as the constructor sets it, a rest of two covers the last slot and
    /// the first: the turns wrap round. Without rest no slot is covered.
    /// </summary>
    [Theory]
    [InlineData(0, new[] { false, false, false, false })]
    [InlineData(2, new[] { true, false, false, true })]
    public void A_resting_pitcher_is_kept_from_the_turns_within_his_rest(int rest, bool[] covered)
    {
        // The rest is set before the page is updated and the card chosen, as the covers are read
        // right after that.
        Card(SparePitcher).GameOffCount = rest;
        deck.UpdateDeckUI(eCardType.Pitcher);

        Use(SparePitcher);

        Assert.Equal(covered, deck.PitcherObj.Select(static slot => slot.Cover.IsOn));
    }

    [Fact]
    public void The_preview_counts_the_new_card_and_a_refresh_ends_edit_and_preview()
    {
        var before = deck.TeamPowerObject.Values;
        Use(Anywhere);

        deck.BatterObj[7].Item.OnClickDeckItem();
        // The eighth batter is row 58, whose place the bench card takes. Team running is the mean
        // of eight hitters, so a card that runs 16 better raises it by 2.
        var gained = (Card(Anywhere).GetPlayerRunningRating() - Card(58).GetPlayerRunningRating()) / 8f;
        Assert.Equal(TeamValues.Of(TeamValues.OwnTeam()).Running + gained, deck.TeamPowerObject.Values.Running);

        // The event stands for a refresh from outside. It must drop the unfinished swap
        // completely: mode, edit flag and scrolling return, and the power goes back to the values
        // without the new card.
        deck.OnRecieveEvent(eUIEvnet.DeckUpdate);
        Assert.Equal((DeckMode.Defense, false, true), (deck.eDeckMode, deck.IsEditing, deck.DeckScroll.Enabled));
        Assert.Equal(before, deck.TeamPowerObject.Values);
    }

    [Fact]
    public void The_best_line_up_fills_every_position_and_lets_its_best_hitter_bat_fourth()
    {
        var lineUp = AutoPosition.GetAutoLineUp(1)!;

        // The units of a position code are the field position. Sorted, they must be exactly 2 to
        // 9, which rules out both gaps and doubles.
        Assert.Equal(Enumerable.Range(2, 8), lineUp.Select(static slot => slot.positionCode % 10).Order());
        Assert.Equal(Catcher, lineUp.Single(static slot => slot.positionCode % 10 == 2).cardItemId);
        // The tens are the batting turn: 1147 / 10 is 114, and 114 % 10 is 4.
        Assert.Equal(4, lineUp.MaxBy(static slot => Card((int)slot.cardItemId).GetPlayerOffenseRating())!.positionCode / 10 % 10);

        // Without anyone whose own position is catcher no line-up can be made, and the result is
        // null rather than a partial list.
        Player.GetUserCardList().RemoveAll(static card => card.DefenseType == (int)ePlayerPosition.C);
        Assert.Null(AutoPosition.GetAutoLineUp(1));
    }

    [Fact]
    public void Equipped_gear_takes_over_the_slot_of_the_other()
    {
        var (coming, leaving) = (new GearInfo(201, 2001, 1, 0), new GearInfo(202, 2002, 1, 0));
        // Gear 202 starts in slot 2 of deck item 77, the very place that gear 201 is about to
        // take.
        leaving.SetGearDeckID(77, 2);
        Player.SetUserHaveGear([coming, leaving]);
        server.Answers["/deck/equipCard"] = (200, """{"Success":true,"ejectedCardItemId":202}""");

        MainManager.Network.REQ_EquipDeck(201, 77, 2, is_gear: true);
        // Equipping leads to two requests, the equip itself and a push whose path contains
        // "switch", so the run waits for both before reading them.
        ScriptedServer.RunUntil(() => server.Asked.Count == 2);

        var (equip, push) = (server.Asked.First(), server.Asked.Last());
        var request = JsonHelper.DeserializeObject<DeckEquipCardRequest>(equip.Body)!;
        Assert.Equal((201, 77), (request.cardItemIdToEquip, request.targetDeckItemId));
        // The ejected gear must lose its deck id, or two pieces would claim the same slot.
        Assert.Equal((77, 0), (coming.GetDeckItemId(2), leaving.GetDeckItemId(2)));
        Assert.Contains("switch", push.Path, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>The least of some rounds: what comes by the clock, such as a server's late answer, isn't the steps' own.</summary>
    private static long GarbageOfSteps() => Enumerable.Range(0, 5).Min(static _ =>
    {
        // The counter covers the current thread alone, so allocations on other threads don't
        // enter. Callers let the page settle first, since a round should hold nothing but steps at
        // rest.
        var before = GC.GetAllocatedBytesForCurrentThread();
        World.Current.Run(30);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });

    /// <summary>
    /// The null is waved through, so this is for rows the player owns.
    /// </summary>
    private static CardInfo Card(int row) => Player.GetUserCardByCardIndex(row)!;

    /// <summary>
    /// Nodes that are switched off are skipped, and the rows come in child order, which the callers
    /// compare.
    /// </summary>
    private static IEnumerable<int> ShownOn(CardShelf shelf) => shelf.Node.Children.Where(static node => node.IsOn)
        .Select(static node => node.Get<UI_DeckItem>()!.GetPlayerCardInfo()!.playerData!.Idx);

    /// <summary>
    /// Switches off the deck's siblings under the same parent, so that their steps don't add to the
    /// measured garbage.
    /// </summary>
    private void HideOtherPages()
    {
        foreach (var page in deck.Node.Parent!.Children)
            page.IsOn = page == deck.Node;
    }

    /// <summary>
    /// Taps a bench card and then the change button, which leaves the page waiting for a place in
    /// the team. The card has to be on the current tab's list, or ItemOf has nothing to tap.
    /// </summary>
    private void Use(int row)
    {
        deck.DeckListObject.ItemOf(Card(row))!.OnClickDeckItem();
        deck.OnClickChangeButton();
    }
}
