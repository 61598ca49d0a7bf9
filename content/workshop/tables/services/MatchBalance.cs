namespace LateInnings.Workshop;

/// <summary>
/// How much pitching, hitting and stealing weigh in the matches of each stadium. Balls fly harder from one stadium to the
/// next, so that home runs, rare at first, become common. Everything else stays what it is in a real season.
/// </summary>
internal static class MatchBalance
{
    public static IEnumerable<InGameBalanceBaseData> All() => Enumerable.Range(1, Rows.Stadiums)
        .Select(stadium => new InGameBalanceBaseData
        {
            Idx = stadium,
            stadiumLv = stadium,
            exitVelocityAdjust = Share(0.99 + 0.0115 * stadium),

            // What a pitch is worth against a bot. At its full weight a bot would miss every perfect one, and later pitchers
            // throw more of these.
            perfectPitchWeight = Share(0.57 - 0.02 * stadium),
            goodPitchWeight = Share(0.84 - 0.015 * stadium),
            normalPitchWeight = Share(0.68 - 0.03 * stadium),

            // Two steals of three succeed, between equals.
            stealRunnerWeight = Share(1.4),
        });

    private static string Share(double share) => $"{(int)Math.Round(10000 * share)}";
}
