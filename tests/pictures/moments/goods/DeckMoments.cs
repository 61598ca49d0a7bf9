/*
 * Shows cards, gear and bats in their popups, in full-screen scenes, on the deck page and side by
 * side in a grid. Page and Open first give the player a made-up collection through MakeCollector,
 * while Scene sets only an empty user. Card and WithSkill pick rows from the player table by
 * rarity or skill, so the pictures follow the game's data. All of them write to the shared
 * MainManager state, so the player must be set up before a window that reads him is opened.
 */
using System.Numerics;

namespace LateInnings.Pictures;

/// <summary>Cards, their sheets and scenes, and the deck page.</summary>
internal sealed class DeckMoments : IMoments
{
    public Dictionary<string, Action> Moments => new()
    {
        ["cards"] = ShowAllLooks,
        ["deck_hitters"] = static () => Page(GameDefine.eCardType.HItter, static _ => { }),
        ["deck_selection"] = static () =>
            Page(GameDefine.eCardType.HItter, static deck => deck.BatterObj[1].Item.OnClickDeckItem()),
        ["deck_change"] = static () => Page(GameDefine.eCardType.HItter, static deck =>
        {
            // Three clicks make up a change: pick a card from the collection, ask for the change,
            // then choose the slot that receives it.
            deck.DeckListObject.ItemOf(deck.CollectionCardList[0])!.OnClickDeckItem();
            deck.OnClickChangeButton();
            // Takes the first slot whose cover is off. If every slot were covered, Find would give
            // null and the click would fail.
            Array.Find(deck.BatterObj, static slot => !slot.Cover.IsOn)!.Item.OnClickDeckItem();
        }),
        ["deck_pitchers"] = static () => Page(GameDefine.eCardType.Pitcher, static _ => { }),
        ["deck_gear"] = static () => Page(GameDefine.eCardType.Gear, static _ => { }),
        ["deck_bats"] = static () => Page(GameDefine.eCardType.MAX, static _ => { }),
        ["card_sheet"] = static () => Open<Ui_PlayerInfoPopup>().SetPlayerInfoPopup(Own(WithSkill(10503, 8))),
        ["card_sheet_pitcher"] = static () =>
            Open<Ui_PlayerInfoPopup>().OpenByProfilePopup(Card(GameDefine.eCardRarity.Legendary, 10, 1, type: 2)),
        ["card_counters"] = static () =>
        {
            var popup = Open<Ui_PlayerInfoPopup>();
            popup.SetPlayerInfoPopup(WithSkill(10405, 8));
            popup.Sheet.AbilityScrollSnap.JumpTo(1);
            popup.Sheet.OnClickSkillInfo();
        },
        ["card_record"] = static () => Open<Ui_PlayerStatsPopup>().SetPlayerStatsPopup(Card(GameDefine.eCardRarity.Rare, 8, 4)),
        ["team_power"] = static () => Open<Ui_TeamPowerPopup>().SetTeamPowerGraph(98, 78, 70, 90, 82, 104),
        ["batting_order"] = static () =>
        {
            var popup = Open<Ui_HitterLineupPopup>();
            popup.SetLineupPopup([.. TeamValues.OwnTeam().Where(static card => !CardAbility.IsPitcher(card))]);
            // Clicks the third batter, so the popup shows a selected place and not just the list.
            popup.LineUpItems[2].OnClickLineUpitem();
        },
        ["gear_sheet"] = static () => Open<Ui_GearInfoPopup>().SetGearInfoPopup(new GearInfo(1, 2004, 9, 30)),
        ["gear_skill"] = static () =>
        {
            var popup = Open<Ui_GearInfoPopup>();
            popup.SetGearInfoPopup(new GearInfo(1, 2004, 9, 30));
            // The press comes 0.3 seconds later, when the sheet has had time to open, but the
            // skill object is already picked now.
            popup.After(0.3f, popup.Sheet.SkillObject[0].OnPressSkill);
        },
        ["gear_refund"] = static () => Open<Ui_GearRefundPopup>().SetGearReFundPopup(Ui_GearRefundPopup.PopupView.Explain),
        ["gear_refund_list"] = static () => Open<Ui_GearRefundPopup>().SetGearReFundPopup(Ui_GearRefundPopup.PopupView.List),
        ["level_up"] = static () => Scene<Ui_CardUpgradeDirection>().SetUpgradeCard(Card(GameDefine.eCardRarity.Epic, 9, 1)),
        ["level_up_gear"] = static () => Scene<Ui_CardUpgradeDirection>().SetUpgradeGearCard(new GearInfo(1, 2004, 10, 0)),
        ["new_card"] = static () => Scene<Ui_CardAcquisitionDirect>().SetDirection(
            [new CardItemDto { CardDataIndex = Card(GameDefine.eCardRarity.Legendary, 9, 0).playerData!.Idx, exp = 3 }]),
    };

    /// <summary>Somebody who has two of every three cards, a full team and some gear.</summary>
    private static void MakeCollector()
    {
        var player = MainManager.MyInfo;
        player.MyUserInfo = new UserInfo { UserTrophyCount = 1860, GameMoney = 12480, FreeCash = 340 };
        player.SetUserSwitchInfo([.. Enumerable.Range(1, 4).Select(static id => new SwitchEntryDto { SwitchId = id })]);
        player.SetUseHitterDeckPresetNo(1);
        player.SetPitcherRotation(2);
        // Rows whose Idx divides by three are left out. Idx 10, for example, stays, two levels
        // above its start level and with 3 experience. ToList matters: the loops below change
        // these very objects, and a lazy query would build new cards each time it is read.
        var cards = MainManager.Database.LoadPlayerData()!.Where(static row => row.Idx % 3 != 0)
            .Select(static row => new CardInfo(row.Idx, row.Idx, row.StartLevel + (row.Idx % 4), row.Idx % 7)).ToList();
        // Gives each place from 2 to 9 one hitter who plays there; place 2 gets deck number 1100 +
        // 10 + 2 = 1112, place 9 gets 1189.
        for (var place = 2; place <= 9; place++)
        {
            var hitters = cards.FindAll(card => card.DefenseType == place);
            // The remainder keeps the index inside the list and varies the choice between places.
            // A place without any card would divide by zero.
            hitters[place % hitters.Count].SetPlayerDeckData(place, 1100 + ((place - 1) * 10) + place);
        }
        // The first four pitchers in table order take 20 to 23 and 1201 to 1204. Only the first
        // has games to sit out.
        foreach (var (turn, pitcher) in cards.Where(CardAbility.IsPitcher).Take(4).Index())
        {
            pitcher.SetPlayerDeckData(20 + turn, 1201 + turn);
            pitcher.GameOffCount = turn == 0 ? 3 : 0;
        }
        // Handed over only now, with the deck places already written on the cards.
        player.SetUserHaveCard(cards);
        player.SetUserHaveGear([.. Enumerable.Range(0, 9).Select(static i => new GearInfo(500 + i, 2001 + (2 * i), 9, 3 * i))]);
        // Gives 5, 10 and 30 of bats 1, 2 and 6, and 3, 6 and 18 of balls 2, 3 and 7.
        foreach (var row in (int[])[1, 2, 6])
        {
            player.SetMyHaveBatShopData(row, 5 * row);
            player.SetMyHaveBallShopData(row + 1, 3 * row);
        }
        // Counted from the program's clock, so the date lies ahead whenever the picture is taken.
        GameConfig.Equip_Return_Time = Clock.Utc.AddDays(12.3);
    }

    /// <summary>
    /// Opens the deck on the given tab by way of the menu, then hands the page to the moment for
    /// its own clicks.
    /// </summary>
    private static void Page(GameDefine.eCardType tab, Action<Ui_Deck> then)
    {
        MakeCollector();
        GameConfig.Open_Max_Stadium = 8;
        MainManager.UI.OpenWindow<Ui_BackgroundTexture>();
        MainManager.UI.OpenWindow<Ui_TopMyWealthInfo>();
        var menu = MainManager.UI.OpenWindow<Ui_BottomMainMenu>()!;
        var lobby = MainManager.UI.CreateUI<UI_LobbyWindow>()!;
        lobby.Node.IsOn = true;
        // The tab is chosen before the deck button is clicked, so the page opens on it.
        lobby.deckUI.SelectedTapType = tab;
        menu.Node.MoveToFront();
        menu.After(0.05f, () => menu.OnClickDeckButton(menu.GetMenuTransform(Ui_BottomMainMenu.eBottomMenu.Deck)));
        // Runs 0.45 seconds after the click on the deck button, which leaves the page time to
        // build the items that the moment clicks.
        menu.After(0.5f, () => then(lobby.deckUI));
    }

    private static T Open<T>()
        where T : UIPopup
    {
        MakeCollector();
        return MainManager.Popup.OpenPopup<T>()!;
    }

    private static T Scene<T>()
        where T : UIWindow
    {
        MainManager.MyInfo.MyUserInfo = new UserInfo();
        return MainManager.UI.OpenWindow<T>()!;
    }

    /// <summary>
    /// Evaluated as an argument after Open has run, so this one-card list is set later than the
    /// collector's cards.
    /// </summary>
    private static CardInfo Own(CardInfo card)
    {
        MainManager.MyInfo.SetUserHaveCard([card]);
        return card;
    }

    private static CardInfo Card(GameDefine.eCardRarity rarity, int level, int exp, int type = 1)
    {
        // Takes the last row that fits; without one, Last throws. Type 1 is the default, and the
        // moments pass 2 when they want a pitcher.
        var row = MainManager.Database.LoadPlayerData()!.Last(row => row.GetPlayerRarity() == rarity && row.CardType == type);
        return new CardInfo(row.Idx, row.Idx, level, exp);
    }

    private static CardInfo WithSkill(int skill, int level)
    {
        // Goes through the table until a card has this first skill at this level. A card without
        // balance data for the level gives null, which equals no skill, and is passed over.
        var row = MainManager.Database.LoadPlayerData()!
            .First(row => MainManager.Database.LoadCardLevelBalance(row.Idx, level)?.Skill1Id == skill);
        return new CardInfo(row.Idx, row.Idx, level, 4);
    }

    /// <summary>A column for each rarity, a row for each state.</summary>
    private static void ShowAllLooks()
    {
        MainManager.MyInfo.MyUserInfo = new UserInfo();
        var window = MainManager.UI.OpenWindow<Ui_BackgroundTexture>()!.Node;
        for (var column = 0; column < 4; column++)
        {
            // Columns 0 to 3 are used directly as rarity values.
            var rarity = (GameDefine.eCardRarity)column;
            Put<UI_DeckItem>(0).SetPlayerCard(Card(rarity, 10, 1));
            var rising = Put<UI_DeckItem>(1);
            // The same level as in the row above but with 2000 experience instead of 1, so the two
            // rows differ by progress and the new mark.
            rising.SetPlayerCard(Card(rarity, 10, 2000));
            rising.SetNewMark(true);
            var resting = Card(rarity, 13, column, type: 2);
            resting.GameOffCount = 2;
            Put<UI_DeckItem>(2).SetPlayerCard(resting);
            var unknown = Put<UI_DeckItem>(3);
            unknown.SetPlayerCard(Card(rarity, 9, 0));
            // The item is filled as an ordinary card first and turned into a not-found one
            // afterwards.
            unknown.SetNotFoundPlayerCard(Card(rarity, 9, 0));
            var reward = Put<Ui_PlayerCard>(4);
            reward.SetPlayerCard_TrophyRoadReward(Card(rarity, 9, 0));
            // Only columns 1 and 3 are darkened, so both looks stand next to each other.
            reward.SetDarkCard(column % 2 == 1);
            Put<Ui_GearDeckItem>(5).SetGear(new GearInfo(1, 2001 + column, 10, 3));
            // The last row is shared: two bats, with counts of 0 and 1500, then two charts whose
            // last value is 56 and 84.
            if (column < 2)
            {
                Put<Ui_BatDeckItem>(6).SetBatDeckItemByBatInfoPopup(new BatInfo(column + 3) { BatHaveCount = 1500 * column });
            }
            else
            {
                Put<Ui_RadarChartItem>(6).SetStats(98, 78, 70, 90, 104, 28 * column);
            }

            // Places an item in the current column, which it takes from the loop around it.
            T Put<T>(int row)
                where T : UIItem
            {
                var item = MainManager.UI.NewUIItem<T>(window)!;
                item.Node.Box.Size = new Vector2(168, 224);
                // Steps of 180 by 226 around items of 168 by 224 leave gaps of 12 and 2. Columns
                // run from -270 to 270, rows from 680 down to -676.
                item.Node.LocalPosition = new Vector3(-270 + (180 * column), 680 - (226 * row), 0);
                return item;
            }
        }
    }
}
