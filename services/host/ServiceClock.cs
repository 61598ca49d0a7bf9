namespace LateInnings.Services;

/// <summary>The one clock of all services. Trials can set it ahead.</summary>
public sealed class ServiceClock(TrialFile trials)
{
    public DateTime Now => DateTime.UtcNow + trials.Now.ClockShift;
}
