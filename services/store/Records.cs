namespace LateInnings.Services;

/// <summary>Everything that is kept, by kind.</summary>
public sealed class Records(Store store)
{
    public Accounts Accounts { get; } = new(store);

    /// <summary>Texts that the game keeps here for itself, under account and name.</summary>
    public Shelf<KeptText> Texts { get; } = new(store, "text");

    /// <summary>Payments by the store's number.</summary>
    public Shelf<PaidOrder> Orders { get; } = new(store, "order");

    /// <summary>Matches by the name of their room.</summary>
    public Shelf<Room> Rooms { get; } = new(store, "room");

    /// <summary>How players play, by account.</summary>
    public Shelf<UserPatternDto> Habits { get; } = new(store, "habit");

    /// <summary>Codes for friends.</summary>
    public Shelf<Invitation> Invitations { get; } = new(store, "invitation");

    /// <summary>Chats by clan.</summary>
    public Shelf<ClanTalk> Talks { get; } = new(store, "talk");

    public Shelf<StoredReply> Replies { get; } = new(store, "reply");

    /// <summary>Erases an account with all that belongs to it.</summary>
    public void Erase(Account account)
    {
        Accounts.Erase(account);
        Habits.Remove(account.Id);
        Texts.RemoveAll(KeptText.KeyOf(account, ""));
    }
}
