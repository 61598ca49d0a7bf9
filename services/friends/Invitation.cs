namespace LateInnings.Services;

/// <summary>A code by which one player lets another into a match.</summary>
public sealed class Invitation
{
    public const string Created = "CREATED", Joined = "JOINED", Ready = "READY";

    public static readonly TimeSpan Kept = TimeSpan.FromSeconds(301);

    /// <summary>A guest who waits asks every three seconds; after such a silence he has gone.</summary>
    public static readonly TimeSpan LongestSilence = TimeSpan.FromSeconds(10);

    public string Code { get; set; } = "";

    public long Host { get; set; }

    /// <summary>0 until somebody uses the code.</summary>
    public long Guest { get; set; }

    /// <summary>When the guest last asked whether he may come in.</summary>
    public DateTime GuestSeenAt { get; set; }

    public int Stadium { get; set; }

    public long Room { get; set; }

    public string State { get; set; } = Created;

    public DateTime EndsAt { get; set; }

    public bool IsFor(long account) => account == Host || account == Guest;

    /// <summary>The guest doesn't ask any more. He may come back as long as nobody else has used the code.</summary>
    public bool IsGuestGone(DateTime now) => State == Joined && now - GuestSeenAt > LongestSilence;
}
