using System.Globalization;

namespace LateInnings.Season;

/// <summary>Something that went wrong, and where: the match and its play.</summary>
internal sealed record Note(string Place, string Text);

/// <summary>What remains of a match that was played.</summary>
internal sealed record MatchResult(MatchPlan Plan, Tally[] Sides, List<Note> Notes)
{
    /// <summary>Steps in which a match shows its result and leaves.</summary>
    private const int WayOut = 30 * 60;

    public static MatchResult Of(MatchPlan plan)
    {
        var notes = new List<Note>();
        Scorer? scorer = null;
        Log.Writer = line =>
        {
            // A machine that sleeps lets every wait end early.
            if (plan.IsRough && line.Contains("in vain", StringComparison.Ordinal))
                return;
            if (line.StartsWith("warning", StringComparison.Ordinal) || line.StartsWith("error", StringComparison.Ordinal))
                Write(line);
        };
        var match = new LiveMatch(plan);
        scorer = new Scorer(match.Manager) { Fault = Write };
        while (!match.IsOver)
        {
            match.Step();
            scorer.Watch();
        }

        // The clock pitches for a player whose controls are dead, and the match would end all the same.
        if (plan is { IsByTouch: true, IsRough: false } && match.Manager.fTotalPitchTimeOver > 0)
            Write("the controls took no pitch in time");
        for (var step = 0; step < WayOut && plan.IsRough; step++)
        {
            match.Manager.bResultReceive = true; // no server answers here
            match.Step();
        }

        if (match.IsStuck || (plan.IsRough && !match.Field.IsDestroyed))
            Write("the match stands still");
        if (Mode.MatchResultType == Mode.MatchResultTypes.Invalid && !plan.IsRough)
            Write("the match was void");
        scorer.Close();
        return new(plan, scorer.Sides, notes);

        void Write(string text) =>
            notes.Add(new(string.Create(CultureInfo.InvariantCulture, $"{plan.Number}.{scorer?.Plays ?? 0}"), text));
    }
}
