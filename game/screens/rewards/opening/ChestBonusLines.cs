/*
 * Writes up to three bonus lines for a chest from the league table, the clan's league data and a
 * flag from the caller. Show works out each text, and Write hides the line whose text is empty.
 */
namespace LateInnings;

/// <summary>Who added something to a chest: the league, the clan, an ad.</summary>
public class ChestBonusLines : Component
{
    public Label BonusText = null!;
    public Label ClanBonusText = null!;
    public Label AdBonusText = null!;

    public void Show(bool hasAdBonus)
    {
        var (player, texts) = (MainManager.MyInfo, MainManager.Localization);
        var league = MainManager.Database.LoadWeeklyLeagueBaseData(player.GetMyWeeklyLeagueDivision());
        // A player without a clan, or not a member of it, has null here and so no clan line.
        var clan = player.ClanInfo is { } own && own.IsClanMember() ? own.LeagueData : null;
        Write(BonusText, league is { LeagueBonus: > 0 }
            ? GameConfig.StringFormat(
                texts.GetUILocalizedValue("WeeklyLeagueTierBonus"), league.LeagueBonus, texts.GetUILocalizedValue(league.NameId))
            : "");
        Write(ClanBonusText,
            clan is { CoinBonus: > 0 } ? $"+{clan.CoinBonus}% {texts.GetUILocalizedValue("ClanPerks.Info1")}" : "");
        Write(AdBonusText, hasAdBonus ? $"10% {texts.GetUILocalizedValue("AdsInfo.AdsBonus")}" : "");
    }

    private static void Write(Label line, string text)
    {
        line.Text = text;
        // The parent is switched, so that what surrounds the label goes with it.
        line.Node.Parent!.IsOn = text != "";
    }
}
