namespace baseballplay;

// What the other player's machine decided at the bases. Each message comes twice, since one may get lost.
public partial class BallPlayManager
{
    private const double CopyTime = 1;

    private readonly Dictionary<(Array Told, int Base), (object Verdict, double When)> taken = [];

    /// <summary>For each base, when a runner was last told to have reached it.</summary>
    private readonly double[] reachedAt = [double.MinValue, double.MinValue, double.MinValue, double.MinValue];

    /// <summary>Over there a runner has been put out who still runs here.</summary>
    public bool IsOutToCome => Pvp_BaseTagOut1.Contains(BaseState.Out) || Pvp_BaseTagOut2.Contains(BaseState.Out) ||
        Pvp_BaseForceOut.Contains(BaseState.Out);

    /// <summary>Safe when a runner has just reached this base over there: without a throw to it, nothing else is told.</summary>
    public BaseState ToldArrival(int index) => Clock.Real - reachedAt[index] < 2 * CopyTime ? BaseState.Safe : BaseState.None;

    /// <summary>Takes note of a decision, unless it is the copy of one that has just been followed.</summary>
    public void HearTold<T>(T[] told, int index, T verdict) where T : struct
    {
        if (index < 0 || index >= told.Length ||
            (taken.TryGetValue((told, index), out var last) && last.Verdict.Equals(verdict) && Clock.Real - last.When < CopyTime))
            return;
        told[index] = verdict;
    }

    /// <summary>Whether a runner has just followed a decision at this base, so that none is left for the throw.</summary>
    public bool WasDecided(int index) => taken.Any(entry =>
        entry.Key.Base == index && entry.Value.Verdict is BaseState && Clock.Real - entry.Value.When < 2 * CopyTime);

    /// <summary>Answers the decision for a base, once; the type's first value when there is none.</summary>
    public T TakeTold<T>(T[] told, int index) where T : struct
    {
        var verdict = told[index];
        if (verdict.Equals(default(T)))
            return verdict;
        taken[(told, index)] = (verdict, Clock.Real);
        told[index] = default;
        return verdict;
    }
}
