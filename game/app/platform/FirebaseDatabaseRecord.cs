namespace LateInnings;

/// <summary>An error as it would be reported to those who mend the game.</summary>
public sealed record FirebaseDatabaseRecord(
    string UserTag, string ErrorDesc, string TimeStamp, string BuildVersion, string OSType, string ServerType);
