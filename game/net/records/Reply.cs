namespace LateInnings;

/// <summary>End of the answers that write their names small.</summary>
public abstract class CamelReply
{
    public bool success;
    public string errorCode = "";
}

/// <summary>Envelope of the answers that write their names small.</summary>
/// <typeparam name="T">What is inside.</typeparam>
public abstract class CamelReply<T> : CamelReply
{
    public T? result;
}

/// <summary>End of the answers that write their names with capitals.</summary>
public abstract class PascalReply
{
    public bool Success;
    public string ErrorCode = "";
}

/// <summary>Envelope of the answers that write their names with capitals.</summary>
/// <typeparam name="T">What is inside.</typeparam>
public abstract class PascalReply<T> : PascalReply
{
    public T? Result;
}
