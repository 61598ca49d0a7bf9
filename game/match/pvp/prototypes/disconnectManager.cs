namespace LateInnings;

/// <summary>Leaves a broken match at the first touch.</summary>
public class disconnectManager : Component
{
    public bool bInit;
}
