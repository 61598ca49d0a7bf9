using LateInnings.Services;

namespace LateInnings.Season;

/// <summary>
/// Trials for one side of a match: its messages are late, and twice it is cut off, at any moment and for some seconds.
/// </summary>
internal sealed class BadLine
{
    private const double Delay = 0.008;

    private readonly RandomSource fate;
    private readonly string file;
    private readonly int seat;
    private readonly bool isBad;
    private long nextCut;
    private int cuts;

    public BadLine(DuelOrder order, uint seed, bool isBad)
    {
        (fate, file, seat, this.isBad) =
            (new RandomSource(seed + 3), Path.Combine(order.Folder, "trials.json"), order.Seat, isBad);
        nextCut = Clock.StepNumber + (60 * fate.Range(10, 70));
        Write(new() { Seat = seat, Delay = Delay });
    }

    public void Step()
    {
        if (cuts == 2 || Clock.StepNumber < nextCut)
            return;
        (cuts, nextCut) = (cuts + 1, Clock.StepNumber + fate.Range(40 * 60, 120 * 60));
        Write(new() { Seat = seat, Delay = Delay, IsCut = true, Silence = fate.Range(1f, 10f) / Pace.Apart });
    }

    public void Mend() => Write(null);

    private void Write(RelayTrial? trial)
    {
        if (isBad)
            DataFolder.Write(file, JsonHelper.SerializeObject(new { Relay = trial }));
    }
}
