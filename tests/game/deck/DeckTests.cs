using static LateInnings.GameDefine;
using static LateInnings.Ui_Deck;

namespace LateInnings.Tests.Deck;

public sealed class DeckTests : IDisposable
{
    private const int Catcher = 1, Infielder = 2, Anywhere = 5, Outfielder = 8, SparePitcher = 32;

    private readonly PlayerStand stand = new();
    private readonly Ui_Deck deck;

    /// <summary>The team of a newcomer, and a few cards on the bench.</summary>
    public DeckTests()
    {
        GameContent.Connect(World.Current);
        GameContent.OpenAll();
        Player.MyUserInfo = new UserInfo();
        Player.SetUseHitterDeckPresetNo(1);
        Player.SetPitcherRotation(4);
        int[] rows = [.. Enumerable.Range(51, 12), Catcher, Infielder, Anywhere, Outfielder, SparePitcher];
        Player.SetUserHaveCard([.. rows.Select(static row => new CardInfo(row, row, 1, 0))]);
        Player.SetUserDeckItem(
        [
            .. Enumerable.Range(51, 12).Select(static row => new DeckItemDto
            {
                deckItemId = 100 + row,
                cardItemId = row,
                positionCode = row > 58 ? 1200 + row - 58 : 1100 + (10 * (row - 50)) + Card(row).DefenseType,
            }),
        ]);
        foreach (var slot in Player.GetUserDeckItem())
            Card((int)slot.cardItemId).SetPlayerDeckData(slot.deckItemId, slot.positionCode);
        deck = MainManager.UI.CreateUI<UI_LobbyWindow>()!.deckUI;
        deck.UpdateDeckUI(eCardType.HItter);
    }

    private static MyInfoManager Player => MainManager.MyInfo;

    public void Dispose() => stand.Dispose();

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

    [Theory]
    [InlineData(1, new[] { Anywhere, Catcher, Infielder, Outfielder })]
    [InlineData(2, new[] { Anywhere, Outfielder })]
    [InlineData(4, new[] { Anywhere, Catcher })]
    public void A_filter_leaves_only_its_cards_on_the_page(int choice, int[] expected)
    {
        deck.OnSelectSortDropDownBox(choice);

        var shown = deck.DeckListObject.CollectionList.Children.Where(static node => node.IsOn);
        Assert.Equal(expected, shown.Select(static node => node.Get<UI_DeckItem>()!.GetPlayerCardInfo()!.playerData!.Idx));
    }

    [Theory]
    [InlineData(0, new[] { false, false, false, false })]
    [InlineData(2, new[] { true, false, false, true })]
    public void A_resting_pitcher_is_kept_from_the_turns_within_his_rest(int rest, bool[] covered)
    {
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
        var gained = (Card(Anywhere).GetPlayerRunningRating() - Card(58).GetPlayerRunningRating()) / 8f;
        Assert.Equal(TeamValues.Of(TeamValues.OwnTeam()).Running + gained, deck.TeamPowerObject.Values.Running);

        deck.OnRecieveEvent(eUIEvnet.DeckUpdate);
        Assert.Equal((DeckMode.Defense, false, true), (deck.eDeckMode, deck.IsEditing, deck.DeckScroll.Enabled));
        Assert.Equal(before, deck.TeamPowerObject.Values);
    }

    [Fact]
    public void The_best_line_up_fills_every_position_and_lets_its_best_hitter_bat_fourth()
    {
        var lineUp = AutoPosition.GetAutoLineUp(1)!;

        Assert.Equal(Enumerable.Range(2, 8), lineUp.Select(static slot => slot.positionCode % 10).Order());
        Assert.Equal(Catcher, lineUp.Single(static slot => slot.positionCode % 10 == 2).cardItemId);
        Assert.Equal(4, lineUp.MaxBy(static slot => Card((int)slot.cardItemId).GetPlayerOffenseRating())!.positionCode / 10 % 10);

        Player.GetUserCardList().RemoveAll(static card => card.DefenseType == (int)ePlayerPosition.C);
        Assert.Null(AutoPosition.GetAutoLineUp(1));
    }

    [Fact]
    public void Equipped_gear_takes_over_the_slot_of_the_other()
    {
        var (coming, leaving) = (new GearInfo(201, 2001, 1, 0), new GearInfo(202, 2002, 1, 0));
        leaving.SetGearDeckID(77, 2);
        Player.SetUserHaveGear([coming, leaving]);

        MainManager.Network.RES_EquipDeck(["""{"Success":true,"ejectedCardItemId":202}""", 201L, 77L, 2, true]);

        Assert.Equal((77, 0), (coming.GetDeckItemId(2), leaving.GetDeckItemId(2)));
    }

    private static CardInfo Card(int row) => Player.GetUserCardByCardIndex(row)!;

    private void Use(int row)
    {
        deck.DeckListObject.ItemOf(Card(row))!.OnClickDeckItem();
        deck.OnClickChangeButton();
    }
}
