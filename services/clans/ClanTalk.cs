namespace LateInnings.Services;

/// <summary>What was said in a clan lately, the newest first.</summary>
public sealed class ClanTalk
{
    private const int Kept = 50, AnswersADay = 20;
    private static readonly TimeSpan s_kept = TimeSpan.FromDays(7);

    public List<ClanChattingMessage> Messages { get; set; } = [];

    /// <summary>How often invented members spoke today.</summary>
    public int Answers { get; set; }

    public DateTime Day { get; set; }

    public void Add(ClanChattingMessage message, DateTime now)
    {
        var oldest = WireTime.Milliseconds(now - s_kept);
        Messages = [message, .. Messages.Where(old => old.Timestamp >= oldest).Take(Kept - 1)];
    }

    /// <summary>Whether somebody else has said something since.</summary>
    public bool HasAnswer(ClanChattingMessage asked) => Messages.Exists(message =>
        message.Timestamp > asked.Timestamp && message.MemberUserId != asked.MemberUserId
        && (ClanInfo.MessageTypes)message.MessageType is ClanInfo.MessageTypes.Message or ClanInfo.MessageTypes.Emoji);

    public bool Holds(string text) => Messages.Exists(message => message.Parameters?.FirstOrDefault() == text);

    /// <summary>Whether an invented member may speak once more today.</summary>
    public bool TakeAnswer(DateTime now)
    {
        if (Day != now.Date)
        {
            (Day, Answers) = (now.Date, 0);
        }

        return Answers++ < AnswersADay;
    }
}
