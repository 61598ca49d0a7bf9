using System.Diagnostics.CodeAnalysis;
using baseballplay;
using LateInnings.Season;

namespace LateInnings.Pictures;

internal enum TimeOfDay { Day, Sunset, Night }

/// <summary>
/// Seeded matches, played by the season's hands up to a moment. The picture is taken right then, or so much later as was asked
/// for.
/// </summary>
internal static class StagedMatch
{
    private const int MostMatches = 60;

    /// <summary>The match of the picture in hand; none for other pictures.</summary>
    public static LiveMatch? Live { get; set; }

    /// <summary>Plays one match after the other until something is so.</summary>
    public static BallPlayManager Until(Func<BallPlayManager, bool> moment, int stadium = 1, TimeOfDay time = TimeOfDay.Day)
    {
        for (var number = 0; number < MostMatches; number++)
        {
            Begin(new MatchPlan(0, stadium - 1 + (number * MatchPlan.Stadiums), false, new Lift(0, 0, 0)), time);
            while (!Live.IsOver && !moment(Live.Manager))
            {
                Live.Step();
            }

            if (moment(Live.Manager))
            {
                return Live.Manager;
            }
        }

        throw new InvalidOperationException("no match came to this moment");
    }

    /// <summary>Finds a moment, and plays its match once more up to so many seconds before it.</summary>
    public static void Before(Func<BallPlayManager, bool> moment, float seconds)
    {
        Until(moment);
        var (plan, last) = (Live!.Plan, Clock.StepNumber - (seconds / Clock.StepLength));
        Begin(plan, TimeOfDay.Day);
        while (Clock.StepNumber < last)
        {
            Live.Step();
        }
    }

    /// <summary>The player's batter waits for the first pitch.</summary>
    public static BallPlayManager Batting(int stadium = 1, TimeOfDay time = TimeOfDay.Day) =>
        Settled(Until(static match => match.bMyTurn && IsReady(match), stadium, time));

    /// <summary>The player is to choose a pitch.</summary>
    public static BallPlayManager Pitching(int stadium = 1, TimeOfDay time = TimeOfDay.Day) =>
        Settled(Until(static match => !match.bMyTurn && IsReady(match), stadium, time));

    /// <summary>A fair ball of the player's is on its way, seen from above.</summary>
    public static BallPlayManager InPlay(int stadium = 1, TimeOfDay time = TimeOfDay.Day) => Settled(
        Until(static match => match.bMyTurn && IsInField(match) && match.field.ball.bFairBallGuess, stadium, time));

    /// <summary>Lets the hands play on for a while.</summary>
    public static void Play(float seconds)
    {
        for (var step = 0; step < seconds / Clock.StepLength; step++)
        {
            Live!.Step();
        }
    }

    public static bool IsReady(BallPlayManager match) => match.eventProcess == EventProcessType.PitchTimer;

    public static bool IsInField(BallPlayManager match) => match.playState == PlayState.PLAY_FIELDING_VIEW;

    [MemberNotNull(nameof(Live))]
    private static void Begin(MatchPlan plan, TimeOfDay time)
    {
        Live = new LiveMatch(plan);
        (Mode.bSunsetGame, Mode.bNightGame) = (time == TimeOfDay.Sunset, time == TimeOfDay.Night);
        BallPlayManager.Hud.CameraOn();
    }

    private static BallPlayManager Settled(BallPlayManager match)
    {
        Play(0.7f);
        return match;
    }
}
