using System.Collections.Concurrent;
using Microsoft.AspNetCore.SignalR;

namespace LateInnings.Services;

/// <summary>The talk of the clans: kept for later, and told at once to all members who listen.</summary>
public sealed class ClanChat(Desk desk, IHubContext<ClanChatHub> hub) : IDisposable
{
    public const string Greeting = "Greeting", Answer = "Answer";

    private const int LongestText = 200;

    private readonly CancellationTokenSource _closing = new();
    private readonly ConcurrentDictionary<string, long> _listeners = [];

    /// <summary>Invented members think at most so long before they answer.</summary>
    public TimeSpan LongestPause { get; set; } = TimeSpan.FromSeconds(50);

    public void Dispose()
    {
        _closing.Cancel();
        _closing.Dispose();
    }

    internal void Map(Routes routes) => routes.Get("/clan/{id}/chatMessages", static visit =>
    {
        var clan = Visit.Expect(visit.Desk.Clans.FindOf(visit.Account), "NO_CLAN");
        Visit.Expect(clan.Id == visit.NumberFromPath("id"), "OTHER_CLAN");
        return new ClanChattingResponse
        {
            Result = new ClanChattingResult { ChatMessages = [.. TalkOf(visit.Desk, clan).Messages] },
        };
    });

    /// <summary>Tells about a member.</summary>
    public void Announce(Clan clan, ClanInfo.MessageTypes what, long player) =>
        Tell(clan, new ClanChattingMessage
        {
            MemberUserId = player,
            MessageType = (int)what,
            Parameters = [desk.Find(player)?.Profile.Nickname ?? ""],
        });

    /// <summary>Lets an invented member say something after a while.</summary>
    public void LetAnswer(Clan clan, string kind) => _ = SpeakLater(clan.Id, kind, _closing.Token);

    internal bool Listen(string connection, string token)
    {
        var account = desk.Records.Accounts.FindByToken(token, desk.Clock.Now);
        return account is not null && _listeners.TryAdd(connection, account.Id);
    }

    internal void StopListening(string connection) => _listeners.TryRemove(connection, out _);

    /// <summary>Says something in the name of whoever listens there. Names and times of others are not believed.</summary>
    internal ClanChattingMessage? Say(string connection, ClanChattingMessage message) => desk.Store.InTurn(() =>
    {
        var text = message.Parameters?.FirstOrDefault() ?? "";
        var account = _listeners.TryGetValue(connection, out var id) ? desk.Records.Accounts.Find(id) : null;
        if (account is null || desk.Clans.FindOf(account) is not { } clan || text.Length is 0 or > LongestText
            || (ClanInfo.MessageTypes)message.MessageType is not (ClanInfo.MessageTypes.Message or ClanInfo.MessageTypes.Emoji))
        {
            return null;
        }

        message.MemberUserId = id;
        message.Parameters = [text];
        Tell(clan, message);
        LetAnswer(clan, Answer);
        return message;
    });

    private static ClanTalk TalkOf(Desk desk, Clan clan) => desk.Records.Talks.Find(clan.Id) ?? new ClanTalk();

    private void Tell(Clan clan, ClanChattingMessage message)
    {
        message.Timestamp = WireTime.Milliseconds(desk.Clock.Now);
        var talk = TalkOf(desk, clan);
        talk.Add(message, desk.Clock.Now);
        desk.Records.Talks.Put(clan.Id, talk);
        var members = _listeners.Where(listener => clan.Find(listener.Value) is not null).Select(static listener => listener.Key);
        _ = hub.Clients.Clients([.. members]).SendAsync("OnClanChatMessage", message);
    }

    private async Task SpeakLater(int id, string kind, CancellationToken closing)
    {
        try
        {
            await Task.Delay(LongestPause * ((1 + Random.Shared.NextDouble()) / 2), closing);
            desk.Store.InTurn(() => Speak(id, kind));
        }
        catch (OperationCanceledException)
        {
            // The services close; nobody waits for this answer.
        }
    }

    private bool Speak(int id, string kind)
    {
        if (desk.Clans.Find(id) is not { } clan)
        {
            return false;
        }

        var speakers = clan.Members.Where(member => desk.People.Find(member.Player) is not null).ToArray();
        var lines = desk.Tables.Own<ClanLine>().Where(line => line.Kind == kind).ToArray();
        var talk = TalkOf(desk, clan);
        if (speakers.Length == 0 || !talk.TakeAnswer(desk.Clock.Now))
        {
            return false;
        }

        desk.Records.Talks.Put(id, talk);
        Tell(clan, new ClanChattingMessage
        {
            MemberUserId = speakers[Random.Shared.Next(speakers.Length)].Player,
            MessageType = (int)ClanInfo.MessageTypes.Message,
            Parameters = [lines[Random.Shared.Next(lines.Length)].Text],
        });
        return true;
    }
}
