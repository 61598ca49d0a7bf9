using System.Globalization;
using LateInnings.Services;

namespace LateInnings.Season;

/// <summary>The kind of bot that a season is played against, as a server would describe it.</summary>
/// <param name="Bot">0 plays fair, 2 helps the player, 3 plays by records, 4 works against him.</param>
/// <param name="Battles">Matches that the player has behind him.</param>
/// <param name="Keywords">Scenes and settings of each match.</param>
internal sealed record Opposition(int Bot, int Battles, int[] Keywords)
{
    public static Opposition Fair { get; } = new(0, 50, []);

    /// <summary>Reads words like "bot2", "battles5" and "keyword12".</summary>
    public static Opposition Read(string[] words)
    {
        return new(Numbers("bot").FirstOrDefault(Fair.Bot), Numbers("battles").FirstOrDefault(Fair.Battles),
            [.. Numbers("keyword")]);

        IEnumerable<int> Numbers(string what) => words.Where(word => word.StartsWith(what, StringComparison.Ordinal))
            .Select(word => int.Parse(word.AsSpan(what.Length), CultureInfo.InvariantCulture));
    }

    public void Apply(GameTables tables, Person opponent, MatchPlan plan)
    {
        var type = Mode.pnr_botType = (Mode.PNR_BotType)Bot;
        var isRecorded = type == Mode.PNR_BotType.PNR_USER_BOT;
        Mode.totalBattlecount = Mode.stadiumBattleCount = Battles;
        Mode.userBotLevel = isRecorded ? Bots.LevelAt(plan.Stadium) : 0;
        pvpmanager.Instance.SetIngamedata(
            tables.BalanceAt(plan.Stadium),
            type == Mode.PNR_BotType.PNR_JUJACK_BOT ? Bots.Help(plan.Stadium) : null,
            type == Mode.PNR_BotType.PNR_YEOGJUJACK_BOT ? Bots.Hinder() : null,
            isRecorded ? Patterns.Invent(plan.Number % 3) : null,
            Bots.Script(Keywords),
            Bots.DescribeTemper(opponent, plan.Stadium, isRecorded));
    }
}
