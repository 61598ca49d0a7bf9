/*
 * Keeps a stored talk for each clan and passes new messages to the members who are connected.
 * Players' messages come in through Say and events through Announce; both end in Tell, which
 * stamps, stores and sends. A connection counts from Listen until StopListening, and the map of
 * listeners ties it to an account id, from which the clan is looked up anew when needed. Beside
 * this run background tasks until Dispose cancels them: a watch for each listener that lets
 * recruits come in, and delayed answers by invented members.
 */
using System.Collections.Concurrent;
using Microsoft.AspNetCore.SignalR;

namespace LateInnings.Services;

/// <summary>The talk of the clans: kept for later, and told at once to all members who listen.</summary>
public sealed class ClanChat(Desk desk, IHubContext<ClanChatHub> hub) : IDisposable
{
    /// <summary>
    /// Compared exactly, case included, with the Kind of the ClanLine rows. A kind without rows
    /// leaves the invented members silent.
    /// </summary>
    public const string Greeting = "Greeting", Answer = "Answer";

    private const int LongestText = 200;
    private static readonly TimeSpan s_watchPause = TimeSpan.FromSeconds(3);

    private readonly CancellationTokenSource _closing = new();
    /// <summary>
    /// From connection id to account id. A player with two connections stands here twice, and each
    /// has its own watch.
    /// </summary>
    private readonly ConcurrentDictionary<string, long> _listeners = [];

    /// <summary>Invented members think at most so long before they answer.</summary>
    public TimeSpan LongestPause { get; set; } = TimeSpan.FromSeconds(50);

    /// <summary>
    /// Cancelling comes first, as it ends the waits of the background tasks. They got the token as
    /// an argument: a disposed source throws when asked for it, while a token handed out before
    /// still works.
    /// </summary>
    public void Dispose()
    {
        _closing.Cancel();
        _closing.Dispose();
    }

    internal void Map(Routes routes) => routes.Get("/clan/{id}/chatMessages", static visit =>
    {
        var clan = Visit.Expect(visit.Desk.Clans.FindOf(visit.Account), "NO_CLAN");
        // The clan comes from the account and the path has to agree with it, so a member of clan 5
        // who asks for clan 6 is turned down.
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

    /// <summary>
    /// Lets an invented member answer the last message after a while, in the language of its player, unless somebody else does.
    /// </summary>
    public void LetAnswer(Clan clan, string kind, GameDefine.eLanguage language) =>
        _ = SpeakLater(clan.Id, TalkOf(desk, clan).Messages[0], kind, language, _closing.Token);

    /// <summary>
    /// False for an unknown token and for a connection that is already registered. The entry has to
    /// exist before the watch starts, since the watch ends as soon as it finds none.
    /// </summary>
    internal bool Listen(string connection, string token)
    {
        var account = desk.Records.Accounts.FindByToken(token, desk.Clock.Now);
        if (account is null || !_listeners.TryAdd(connection, account.Id))
        {
            return false;
        }

        _ = WatchForRecruits(connection, _closing.Token);
        return true;
    }

    internal void StopListening(string connection) => _listeners.TryRemove(connection, out _);

    /// <summary>Says something in the name of whoever listens there. Names and times of others are not believed.</summary>
    internal ClanChattingMessage? Say(string connection, ClanChattingMessage message) => desk.Store.InTurn(() =>
    {
        var text = message.Parameters?.FirstOrDefault() ?? "";
        var account = _listeners.TryGetValue(connection, out var id) ? desk.Records.Accounts.Find(id) : null;
        // Missing parameters count as an empty text and are refused like one; 200 characters pass,
        // 201 don't. The clan is looked up for each message, so whoever left it while connected
        // can't speak there any more.
        if (account is null || desk.Clans.FindOf(account) is not { } clan || text.Length is 0 or > LongestText
            || !Clan.IsOneLine(text)
            || (ClanInfo.MessageTypes)message.MessageType is not (ClanInfo.MessageTypes.Message or ClanInfo.MessageTypes.Emoji))
        {
            return null;
        }

        // The client's object is used further, so its sender is overwritten and parameters after
        // the first are dropped. LetAnswer has to follow Tell, because it takes the message at the
        // head of the talk.
        message.MemberUserId = id;
        message.Parameters = [text];
        Tell(clan, message);
        LetAnswer(clan, Answer, account.Reads());
        return message;
    });

    /// <summary>
    /// A talk made here isn't stored yet; whoever changes it has to put it into the records.
    /// </summary>
    private static ClanTalk TalkOf(Desk desk, Clan clan) => desk.Records.Talks.Find(clan.Id) ?? new ClanTalk();

    private void Tell(Clan clan, ClanChattingMessage message)
    {
        message.Timestamp = WireTime.Milliseconds(desk.Clock.Now);
        var talk = TalkOf(desk, clan);
        talk.Add(message, desk.Clock.Now);
        desk.Records.Talks.Put(clan.Id, talk);
        // Membership is checked at the moment of sending. Departures are therefore announced
        // before the member is removed, so that he still hears of them.
        var members = _listeners.Where(listener => clan.Find(listener.Value) is not null).Select(static listener => listener.Key);
        _ = hub.Clients.Clients([.. members]).SendAsync("OnClanChatMessage", message);
    }

    /// <summary>Who listens sees a recruit come in; all others find him there at their next visit.</summary>
    private async Task WatchForRecruits(string connection, CancellationToken closing)
    {
        while (!closing.IsCancellationRequested && _listeners.TryGetValue(connection, out var player))
        {
            try
            {
                desk.Store.InTurn(() => desk.Records.Accounts.Find(player) is { } account && desk.Clans.FindOf(account) is { } clan
                    ? desk.Recruits.CatchUp(desk.Leagues.Enter(clan, desk.Clock.Now), desk.Clock.Now)
                    : null);
            }
            catch (Exception error) when (!closing.IsCancellationRequested)
            {
                // A failed look is logged and tried again after the pause; the watch goes on.
                Log.Error("services: no recruit can be looked for", error);
            }

            // Cancelling ends this wait without an exception, and the loop's condition then stops
            // the watch.
            await Task.Delay(s_watchPause, closing).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        }
    }

    private async Task SpeakLater(
        int id, ClanChattingMessage asked, string kind, GameDefine.eLanguage language, CancellationToken closing)
    {
        try
        {
            // Waits between half and all of LongestPause: with 50 seconds, a random 0.5 gives 50 *
            // 0.75 = 37.5 seconds.
            await Task.Delay(LongestPause * ((1 + Random.Shared.NextDouble()) / 2), closing);
            desk.Store.InTurn(() => Speak(id, asked, kind, language));
        }
        catch (OperationCanceledException)
        {
            // The services close; nobody waits for this answer.
        }
    }

    private bool Speak(int id, ClanChattingMessage asked, string kind, GameDefine.eLanguage language)
    {
        // The clan may have been dissolved during the wait, so it is looked up by its id and all
        // conditions are checked now, not when the answer was ordered.
        if (desk.Clans.Find(id) is not { } clan)
        {
            return false;
        }

        var talk = TalkOf(desk, clan);
        var speakers = clan.Members.Where(desk.Clans.IsInvented).ToArray();
        var lines = desk.Tables.Own<ClanLine>().Where(line => line.Kind == kind)
            .Select(line => desk.Tables.Text(line.Text, language)).Where(text => !talk.Holds(text)).ToArray();
        // TakeAnswer is asked last, once there are a speaker and a line that the talk doesn't hold
        // yet, and the message is still unanswered.
        if (speakers.Length == 0 || lines.Length == 0 || talk.HasAnswer(asked) || !talk.TakeAnswer(desk.Clock.Now))
        {
            return false;
        }

        // Tell reads the talk from the records again, so whatever TakeAnswer changed in it has to
        // be stored before.
        desk.Records.Talks.Put(id, talk);
        Tell(clan, new ClanChattingMessage
        {
            MemberUserId = speakers[Random.Shared.Next(speakers.Length)].Player,
            MessageType = (int)ClanInfo.MessageTypes.Message,
            Parameters = [lines[Random.Shared.Next(lines.Length)]],
        });
        return true;
    }
}
