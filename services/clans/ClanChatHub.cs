/*
 * Ties SignalR connections to ClanChat, which keeps the listeners because a hub object lives for a
 * single call.
 */
using Microsoft.AspNetCore.SignalR;

namespace LateInnings.Services;

/// <summary>The lasting connection of everybody who has his clan's chat open.</summary>
public sealed class ClanChatHub(Desk desk) : Hub
{
    public override Task OnConnectedAsync()
    {
        // A missing request gives an empty token, which goes through the same check; a refused
        // connection is cut at once.
        if (!desk.Chat.Listen(Context.ConnectionId, Context.GetHttpContext()?.Request.Query["access_token"].ToString() ?? ""))
        {
            Context.Abort();
        }

        return Task.CompletedTask;
    }

    public override Task OnDisconnectedAsync(Exception? exception)
    {
        desk.Chat.StopListening(Context.ConnectionId);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Clients call this by its name and get the completed message back, or null if it was refused.
    /// </summary>
    public ClanChattingMessage? SendClanChatMessage(ClanChattingMessage message) => desk.Chat.Say(Context.ConnectionId, message);
}
