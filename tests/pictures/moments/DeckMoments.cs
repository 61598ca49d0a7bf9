/*
 * Shows the looks of cards in one window, as a grid of four rarities by seven rows. ShowAllLooks
 * sets up a user and a background window, then goes column by column: Card finds a player of the
 * rarity in the database, and the local Put makes an item and places it in its row.
 */
using System.Numerics;

namespace LateInnings.Pictures;

/// <summary>Cards, their sheets and scenes, and the deck page.</summary>
internal sealed class DeckMoments : IMoments
{
    public Dictionary<string, Action> Moments => new()
    {
        ["cards"] = ShowAllLooks,
    };

    private static CardInfo Card(GameDefine.eCardRarity rarity, int level, int exp, int type = 1)
    {
        // Takes the last row that fits both rarity and type, and throws if there is none.
        var row = MainManager.Database.LoadPlayerData()!.Last(row => row.GetPlayerRarity() == rarity && row.CardType == type);
        return new CardInfo(row.Idx, row.Idx, level, exp);
    }

    /// <summary>A column for each rarity, a row for each state.</summary>
    private static void ShowAllLooks()
    {
        MainManager.MyInfo.MyUserInfo = new UserInfo();
        var window = MainManager.UI.OpenWindow<Ui_BackgroundTexture>()!.Node;
        for (var column = 0; column < 4; column++)
        {
            var rarity = (GameDefine.eCardRarity)column;
            Put<UI_DeckItem>(0).SetPlayerCard(Card(rarity, 10, 1));
            var rising = Put<UI_DeckItem>(1);
            rising.SetPlayerCard(Card(rarity, 10, 2000));
            rising.SetNewMark(true);
            // Type 2 here, unlike the other rows; the column also serves as experience, 0 to 3.
            var resting = Card(rarity, 13, column, type: 2);
            resting.GameOffCount = 2;
            Put<UI_DeckItem>(2).SetPlayerCard(resting);
            var unknown = Put<UI_DeckItem>(3);
            unknown.SetPlayerCard(Card(rarity, 9, 0));
            unknown.SetNotFoundPlayerCard(Card(rarity, 9, 0));
            var reward = Put<Ui_PlayerCard>(4);
            reward.SetPlayerCard_TrophyRoadReward(Card(rarity, 9, 0));
            reward.SetDarkCard(column % 2 == 1);
            Put<Ui_GearDeckItem>(5).SetGear(new GearInfo(1, 2001 + column, 10, 3));
            // The last row is split: bats with counts 0 and 1500, then charts whose last value is
            // 88 and 132.
            if (column < 2)
                Put<Ui_BatDeckItem>(6).SetBatDeckItemByBatInfoPopup(new BatInfo(column + 3) { BatHaveCount = 1500 * column });
            else
                Put<Ui_RadarChartItem>(6).SetStats(158, 126, 112, 144, 166, 44 * column);

            T Put<T>(int row)
                where T : UIItem
            {
                var item = MainManager.UI.NewUIItem<T>(window)!;
                item.Node.Box.Size = new Vector2(168, 224);
                // Columns lie around the middle, at x from -270 to 270, and rows go down from 680
                // to -676. Steps of 180 by 226 leave narrow gaps between items of 168 by 224.
                item.Node.LocalPosition = new Vector3(-270 + (180 * column), 680 - (226 * row), 0);
                return item;
            }
        }
    }
}
