namespace baseballplay;

// What the other player's machine decided at the bases. Each message comes twice, since one may get lost.
public partial class BallPlayManager
{
    private const double CopyTime = 1;

    private readonly Dictionary<(Array Told, int Base), (object Verdict, double When)> taken = [];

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
