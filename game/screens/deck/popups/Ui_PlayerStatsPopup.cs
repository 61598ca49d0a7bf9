/*
 * Fills a popup with one card's statistics, each row pairing the weekly figure with the career
 * figure. SetPlayerStatsPopup loads the record rows for the card's type and two lists of finished
 * strings from RecordUtil, and joins all three by position. A tap on a row comes back through
 * showTooltip, which opens the talk box at that row's name.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>A card's record: this week beside all time.</summary>
public class Ui_PlayerStatsPopup : UIPopup
{
    private const int FullRecord = 2;
    private const float StripeAlpha = 0.4f;

    public UI_DeckItem PlayerDeckItem = null!;
    public Label CardNameText = null!;
    public ScrollView StatsListScroll = null!;
    public Ui_TalkBox Talkbox = null!;

    private RowList<Ui_PlayerStatsPopupListItem>? rows;

    public void SetPlayerStatsPopup(CardInfo? card)
    {
        Talkbox.OnClickCloseTouch();
        PlayerDeckItem.Node.IsOn = card != null;
        PlayerDeckItem.SetPlayerCard(card);
        PlayerDeckItem.DisableCardButton();
        CardNameText.Text = card?.playerData is { } row ? DeckTexts.Of(row.NameId) : "";

        var records = card?.playerData is { } data ? MainManager.Database.LoadCardStatsDatas(data.CardType, FullRecord) : null;
        // The strings carry no key, so both lists must run in the order of the records; where one
        // is too short, the cell stays blank.
        var (weekly, career) = (Read(card, weekly: true), Read(card, weekly: false));
        rows ??= new(StatsListScroll.Content!);
        rows.Fill(records ?? [], (item, record, i) =>
        {
            // Even rows get an alpha of 0 and odd rows 0.4, which makes the stripes.
            item.SetStatsListItem(this, MainManager.Database.LoadCardStatsBaseData(record.StatsIdx), i % 2 * StripeAlpha);
            item.SetStatsValue(weekly.ElementAtOrDefault(i) ?? "", career.ElementAtOrDefault(i) ?? "");
        });
        StatsListScroll.Content!.ArrangeNow();
        StatsListScroll.Place = Vector2.UnitY;
    }

    public void showTooltip(Ui_PlayerStatsPopupListItem row)
    {
        if (row.GetStatsDescId() is { Length: > 0 } key)
            Talkbox.OpenTalkbox(row.GetStatsNameRect(), key, Ui_TalkBox.TalkBoxPivot.Left);
    }

    private static List<string> Read(CardInfo? card, bool weekly) => card?.playerData?.GetPlayerType() switch
    {
        GameDefine.eCardType.HItter => RecordUtil.GetTotalBatterRecord(card.playerData.Idx, weekly),
        GameDefine.eCardType.Pitcher => RecordUtil.GetTotalPitcherRecord(card.playerData.Idx, weekly),
        _ => [],
    };
}
