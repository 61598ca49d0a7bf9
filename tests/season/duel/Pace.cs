using System.Diagnostics;

namespace LateInnings.Season;

/// <summary>
/// Lets two matches run as fast as they can and still at one speed. Each tells the other its step over the relay, behind all
/// that it has sent so far, and never runs far ahead of what it has heard. So a message is late by no more steps than that,
/// however busy the machine is.
/// </summary>
internal sealed class Pace
{
    /// <summary>Times the clock, while the two can't hear each other.</summary>
    public const int Apart = 5;

    private const byte StepCode = 200;
    private const int StepsBetweenWords = 8, GoodLead = 10, BadLead = 18;

    private readonly Relay relay;
    private readonly int lead;
    private int step, heard;
    private bool wasApart;

    public Pace(Relay relay, bool isBadLine)
    {
        (this.relay, lead) = (relay, isBadLine ? BadLead : GoodLead);
        relay.Received.Add(Hear);
    }

    private bool IsTogether => relay.Room is { Others: [{ IsInactive: false }] };

    /// <summary>Hears the relay without taking a step, and says something again now and then.</summary>
    public static void Await(Func<bool> isSo, Action? again = null)
    {
        var watch = Stopwatch.StartNew();
        for (var tries = 0; !isSo(); tries++)
        {
            if (watch.Elapsed.TotalMinutes > 10)
                throw new TimeoutException("the other side doesn't answer");
            if (tries % 50 == 49)
                again?.Invoke();
            Thread.Sleep(1);
            MainManager.Photon.Relay.KeepAlive();
            World.Current.ReadMessages();
        }
    }

    /// <summary>Waits until the next step may be taken, and answers whether the other is there.</summary>
    public bool AwaitOther()
    {
        if (++step % StepsBetweenWords == 0)
            Tell();
        Await(() => step - heard <= lead || !IsTogether, Tell);
        if (IsTogether)
            return true;
        wasApart = true;
        Thread.Sleep(TimeSpan.FromSeconds(Clock.StepLength / Apart));
        return false;
    }

    private void Tell() => relay.Send(StepCode, step);

    /// <summary>Who has counted less while they were apart jumps ahead: nobody owes the other that time.</summary>
    private void Hear(RelayEvent message)
    {
        if (message is not { Code: StepCode, Value: int other })
            return;
        (heard, step, wasApart) = (other, wasApart ? Math.Max(step, other) : step, false);
    }
}
