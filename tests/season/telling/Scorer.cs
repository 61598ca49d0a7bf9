/*
 * Builds the tallies of both sides by comparing the match with what it was a step ago. Watch must
 * be called after each step: it credits the rise of the match's own counters to the side at bat,
 * then follows a ball in play from its first step to its end. Close adds the outcome and is to be
 * called once, after the last step.
 */
namespace LateInnings.Season;

/// <summary>Watches a match from the stands and writes down what happens.</summary>
internal sealed class Scorer(BallPlayManager match)
{
    /// <summary>
    /// The counters at the last step. They begin at zero, so the first comparison takes in all that
    /// has been counted by then.
    /// </summary>
    private Counters before;
    /// <summary>
    /// Taken only while no play is on, so during a play it still tells how things stood before it.
    /// </summary>
    private Situation situation;
    private (int Inning, bool IsTop) half;
    private Play? play;

    /// <summary>What the batters of the player, 0, and of the bot, 1, did.</summary>
    public Tally[] Sides { get; } = [new(), new()];

    /// <summary>Plays so far, the present one counted.</summary>
    public int Plays { get; private set; }

    /// <summary>Told what is wrong after a play.</summary>
    public required Action<string> Fault { get; init; }

    private Tally Side => Sides[match.offenseIndex];

    public void Watch()
    {
        if (!match.bGameStarted)
            return;
        if (half != (match.nInningCount, match.bTopInning))
        {
            half = (match.nInningCount, match.bTopInning);
            Side[Count.Halves]++;
        }

        // Steps go to the side at bat alone, so the two sides together give the length of the
        // match.
        Side[Count.Steps]++;
        AddNews(Counters.Of(match));
        FollowPlay();
    }

    public void Close()
    {
        var (mine, theirs) = (match.nGameScore[0], match.nGameScore[1]);
        Sides[0][mine > theirs ? Count.Wins : mine < theirs ? Count.Losses : Count.Draws]++;
    }

    private void AddNews(Counters now)
    {
        Side[Count.Pitches] += now.Pitches - before.Pitches;
        Side[Count.Runs] += now.Runs - before.Runs;
        var (strikeOuts, walks) = (now.StrikeOuts - before.StrikeOuts, now.Walks - before.Walks);
        Side[Count.StrikeOuts] += strikeOuts;
        Side[Count.Walks] += walks;
        Side[Count.Appearances] += strikeOuts + walks;
        // The situation is refreshed after this, in FollowPlay, so it is still the one in which
        // the batter struck out or walked.
        Side[Count.DoublePlayChances] += situation.AllowsDoublePlay ? strikeOuts + walks : 0;
        Side[Count.Errors] += now.Errors - before.Errors;
        if (now.Hits > before.Hits)
            Side[HitKind(match.strBatterResult)]++;
        before = now;
    }

    /// <summary>
    /// Only the last word counts. Without a space LastIndexOf gives -1, so the text is taken from
    /// 0, as a whole. An unknown word counts as a single.
    /// </summary>
    private static Count HitKind(string result) => result[(result.LastIndexOf(' ') + 1)..] switch
    {
        "double" => Count.Doubles,
        "triple" => Count.Triples,
        "homerun" => Count.HomeRuns,
        _ => Count.Singles,
    };

    private void FollowPlay()
    {
        var isOn = match.playState == PlayState.PLAY_FIELDING_VIEW ||
            (match.field.bFieldViewActive && match.eventProcess == EventProcessType.Field);
        if (isOn)
        {
            if (play is null)
                (play, Plays) = (new Play(match, situation), Plays + 1);
            play.Follow(match);
            return;
        }

        // The first step after a play: its sums go to the side at bat, and it is checked for
        // faults before it is dropped.
        if (play is not null)
        {
            play.AddTo(Side);
            if (play.FindFault(match) is { } fault)
                Fault(fault);
            play = null;
        }

        situation = Situation.Of(match);
    }

    private readonly record struct Counters(int Pitches, int Runs, int StrikeOuts, int Walks, int Hits, int Errors)
    {
        public static Counters Of(BallPlayManager match) => new(
            match.nCurPitcherPitchNum.Sum(), match.nGameScore.Sum(), match.nStrikeOutCount.Sum(), match.nFourballCount.Sum(),
            match.nHitCount.Sum(), match.nErrorCount.Sum());
    }
}
