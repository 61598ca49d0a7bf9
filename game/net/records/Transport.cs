/*
 * Defines the failure answer and a wrapper holding one untyped, nullable object.
 */
namespace LateInnings;

public class DvrnHttpResultFail : CamelReply
{
    public string message = "";
    public string ClientErrorMessage = "";
}

public class EncryptedResponse
{
    public object? P;
}
