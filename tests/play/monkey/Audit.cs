/*
 * Compares what the running game holds and draws with the server's account, and yields one
 * sentence per difference, so an empty result means that the two agree. OfHome joins the checks of
 * the top bar and the chests, OfDeck those of the team's data and of the open deck page, and they
 * end in Compare or CompareAll. The game's side is read from the player and the windows that
 * MainManager has at that moment, so the lobby must be up when a check is called.
 */
using LateInnings.Services;
using static LateInnings.Ui_RewardSlot;

namespace LateInnings.Play;

/// <summary>Where the lobby shows or holds something else than the server.</summary>
internal static class Audit
{
    private static MyInfoManager Player => MainManager.MyInfo;

    private static UI_LobbyWindow Lobby => MainManager.UI.GetUIWindow<UI_LobbyWindow>()!;

    public static IEnumerable<string> OfHome(Account account) => OfTopBar(account).Concat(OfChests(account.Chests));

    public static IEnumerable<string> OfDeck(Account account) => OfTeam(account.Team).Concat(OfPage(account.Team));

    private static IEnumerable<string> OfTopBar(Account account)
    {
        var (bar, purse, trophies) = (MainManager.UI.GetUIWindow<Ui_TopMyWealthInfo>()!, account.Purse,
            account.Progress.Trophies);
        // The first three lines test the player's stored numbers, the last three the drawn texts,
        // with the server's number put through the game's own shortening. Differences in the bar
        // alone therefore mean a bar that wasn't redrawn, not a wrong balance.
        return
        [
            .. Compare("coins", Player.GetUserGameMoney(), purse.AllCoins),
            .. Compare("gems", Player.GetUserCash(), purse.AllGems),
            .. Compare("trophies", Player.GetUserTrophy(), trophies),
            .. Compare("the bar's coins", bar.Gold_Text.Text, GameConfig.ChangeWealthToKWealth(purse.AllCoins)),
            .. Compare("the bar's gems", bar.Diamond_Text.Text, GameConfig.ChangeWealthToKWealth(purse.AllGems)),
            .. Compare("the bar's trophies", bar.Trophy_Text.Text, GameConfig.ChangeNumbertoKNumber(trophies)),
        ];
    }

    /// <summary>
    /// Zip pairs slots and chests by position and stops at the shorter list. A slot without a chest
    /// is expected to hold (0, 0, NoHave). The index starts at 0, so the message adds 1.
    /// </summary>
    private static IEnumerable<string> OfChests(ChestShelf shelf) => Lobby.GetLobbyUI()!.RewardSlots.Zip(shelf.Chests).SelectMany(
        static (pair, index) => Compare(
            $"chest slot {index + 1}",
            (pair.First.GetChestInfoItemId(), pair.First.GetChestInfoDataIndex(), pair.First.ChestState),
            (pair.Second?.Id ?? 0, pair.Second?.Kind ?? 0, StateOf(pair.Second))));

    /// <summary>
    /// The order of the cases matters: a chest without ReadyAt hasn't been started, and only after
    /// that is the time asked, which splits the rest into Complete and Opening.
    /// </summary>
    private static RewardBoxState StateOf(MatchChest? chest) => chest switch
    {
        null => RewardBoxState.NoHave,
        { ReadyAt: null } => RewardBoxState.OpenAble,
        _ => chest.IsReady(Clock.Utc) ? RewardBoxState.Complete : RewardBoxState.Opening,
    };

    private static IEnumerable<string> OfTeam(Team team)
    {
        // The game keeps cards and gear in two lists, the server both in one, so gear is appended
        // to the cards before the rows and the places are compared.
        var (cards, gear) = (Player.GetUserCardList(), Player.GetUserGearList());
        // Places with item 0 are empty and left out on both sides. A card that stands in presets 1
        // and 2 gives two pairs; only its preset is compared here, the position itself is left to
        // OfPage.
        return
        [
            .. Compare("the hitters' preset", Player.GetUserHitterPresetNo(), team.HitterPreset),
            .. Compare("the gear's preset", Player.GetUserGearPresetNo(), team.GearPreset),
            .. CompareAll(
                "cards (row, level, copies)",
                cards.Select(static card => (card.playerData?.Idx ?? 0, card.Level, card.Exp))
                    .Concat(gear.Select(static piece => (piece.GearData?.Idx ?? 0, piece.GearLevel, piece.GearEXP))),
                team.Items.Select(static item => (item.CardDataIndex, item.level, item.exp))),
            .. CompareAll(
                "places (card, preset)",
                cards.SelectMany(static card => card.deckInfo.Where(static place => place.DeckItemID != 0)
                    .Select(place => (card.CardItemID, place.DeckPreset)))
                    .Concat(gear.SelectMany(static piece => piece.GearDeckInfo.Where(static place => place.GearDeckItemID != 0)
                        .Select(place => (piece.GearItemID, place.GearDeckPreset)))),
                team.Deck.Where(static place => place.cardItemId != 0)
                    .Select(static place => (place.cardItemId, PositionCode.Read(place.positionCode).Preset))),
            .. CompareAll(
                "bats", Owned(Player.GetMyBatInfoList().Select(static bat => (bat.GetBatIndex(), bat.BatHaveCount))),
                Owned(team.Bats.Select(static bat => (bat.Key, bat.Value)))),
            .. CompareAll(
                "balls", Owned(Player.GetMyBallInfoList().Select(static ball => (ball.GetBallIndex(), ball.BallHaveCount))),
                Owned(team.Balls.Select(static ball => (ball.Key, ball.Value)))),
        ];
    }

    /// <summary>
    /// A kind listed with a count of 0 equals one that isn't listed at all, so it is dropped from
    /// both sides before they are compared.
    /// </summary>
    private static IEnumerable<(int Row, int Count)> Owned(IEnumerable<(int Row, int Count)> kinds) =>
        kinds.Where(static kind => kind.Count != 0);

    /// <summary>The line-up or the rotation, whichever is open: each place with its card and the level on it.</summary>
    private static IEnumerable<string> OfPage(Team team)
    {
        var page = Lobby.GetDeckUI()!;
        var showsHitters = page.SelectedTapType == GameDefine.eCardType.HItter;
        if (!showsHitters && page.SelectedTapType != GameDefine.eCardType.Pitcher)
        {
            // On any other tab neither hitters nor pitchers are laid out, so there is nothing to
            // compare.
            return [];
        }

        // Hitters are looked up in the preset that the team has chosen, pitchers in the one fixed
        // preset of the deck page.
        var wanted = showsHitters ? (team.HitterPreset, PositionCode.Hitter) : (Ui_Deck.PitcherPreset, PositionCode.Pitcher);
        // Slots count from 1, and the server's turn is the order for hitters but the place for
        // pitchers. The level is compared as text, because the game's side is the label that the
        // player reads.
        return CompareAll(
            $"the page's {page.SelectedTapType} (turn, card, level)",
            (showsHitters ? page.BatterObj : page.PitcherObj)
                .Select(static (slot, index) => (index + 1, slot.Card?.CardItemID ?? 0, slot.Item.LevelObject.LevelText.Text)),
            from place in team.Deck
            let code = PositionCode.Read(place.positionCode)
            where (code.Preset, code.Kind) == wanted
            select (showsHitters ? code.Order : code.Place, place.cardItemId, $"{team.Find(place.cardItemId)?.level}"));
    }

    /// <summary>
    /// Tuples and strings are compared by value, so a whole slot can be passed as one tuple and is
    /// told as one.
    /// </summary>
    private static IEnumerable<string> Compare<T>(string what, T game, T server) =>
        Equals(game, server) ? [] : [$"{what}: the game has {game}, the server {server}"];

    /// <summary>
    /// Only what one side lacks is told, without regard to order or repeats: 1 2 in the game
    /// against 2 3 on the server gives [1] and [3]. Equal sets give [] twice, which Compare takes
    /// for no difference.
    /// </summary>
    private static IEnumerable<string> CompareAll<T>(string what, IEnumerable<T> game, IEnumerable<T> server) =>
        Compare(what, $"[{string.Join(' ', game.Except(server))}]", $"[{string.Join(' ', server.Except(game))}]");
}
