namespace LateInnings;

/// <summary>How fast a fielder is, and how often he errs.</summary>
public class StatusValueFielding
{
    public int Idx;
    public int StatValue;
    public int FieldingDelay;
    public int CatchingDelayRate;
    public int FielderSpeed;
    public int DefensiveErrorRate;
}

/// <summary>How hard a fielder throws.</summary>
public class StatusValueThrowing
{
    public int Idx;
    public int StatValue;
    public int ThrowingVelocity;
}

/// <summary>How fast a runner is.</summary>
public class StatusValueRunning
{
    public int Idx;
    public int StatValue;
    public int RunningSpeed;
    public int RunningAcceleration;
    public int RunningDelay;
}

/// <summary>Sent, but not used by a match.</summary>
public class StatusValueNoErrorSystem
{
    public int Idx;
    public int StatValue;
    public int NoErrorOnoff;
}
