/*
 * Plays each of the three event games many times by touch and prints how many games reach each
 * prize goal, and how the scores spread from lowest to highest. A game that gets stuck throws and
 * so ends the whole report, since its score would distort the shares.
 */
namespace LateInnings.Season;

/// <summary>How far an average player gets in the event games.</summary>
internal static class EventScores
{
    public static void Print(MatchPlan plan, int games)
    {
        Log.Writer = static _ => { };
        foreach (var game in (Mode.GameMode[])[Mode.GameMode.EventGame1, Mode.GameMode.EventGame2, Mode.GameMode.EventGame3])
        {
            var first = plan with { Game = game, IsByTouch = true };
            // The scores are sorted upwards, which the tenths below rely on.
            int[] scores = [.. Enumerable.Range(0, games).Select(number => Play(first with { Number = number })).Order()];
            var row = MainManager.Database.LoadEventGameStandardData((int)game)!;
            int[] goals = [row.Prizegoal1, row.Prizegoal2, row.Prizegoal3, row.Prizegoal4, row.Prizegoal5];
            var reached = goals.Select(goal => $"{goal}: {scores.Count(score => score >= goal) * 100 / games} %");
            // Picks eleven scores at even distances: with 101 games those at 0, 10, 20 and so on
            // to 100, so the first is the worst, the sixth the median and the last the best.
            var tenths = Enumerable.Range(0, 11).Select(tenth => scores[tenth * (games - 1) / 10]);
            Console.WriteLine($"{game}\n  goals   {string.Join(", ", reached)}\n  tenths  {string.Join(" ", tenths)}");
        }
    }

    private static int Play(MatchPlan plan)
    {
        var live = new LiveMatch(plan);
        while (!live.IsOver)
            live.Step();
        return live.IsStuck
            ? throw new InvalidOperationException($"game {plan.Number} stands still at pitch {live.Manager.eventGame1_pitchNum}")
            : live.Manager.evengGame1_Score;
    }
}
