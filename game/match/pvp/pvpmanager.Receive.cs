using Newtonsoft.Json;

namespace LateInnings;

// What the other player sends.
public partial class pvpmanager
{
    /// <summary>A null in place of a list leaves the list as it is made.</summary>
    private static readonly JsonSerializerSettings reading =
        new() { NullValueHandling = NullValueHandling.Ignore, MaxDepth = 4 };

    /// <summary>Hands a record on when it can be read and holds; the match goes on without it otherwise.</summary>
    public static Action<object> Record<T>(Action<T> take)
        where T : class, IPvpRecord => content =>
    {
        if (Read<T>(content) is { } record && record.Holds())
            take(record);
        else
            Log.Warn($"a {typeof(T).Name} of the other player doesn't hold");
    };

    public void OnEvent(byte code, object content, int senderId)
    {
        if (code == CONTACT_INFO)
            GetInitInfo(content);
        else if (code == EMOJI_INFO)
            GetEmojiInfo(content);
        else
            GetPlayInfo(code, content);
    }

    public void GetInitInfo(object content) => Record<PvpUserInfo>(TakeContact)(content);

    public void GetEmojiInfo(object content)
    {
        if (Mode.bEmojiOn && content is int index && BallPlayManager.GetInstance is { IsAgainstPerson: true })
            BallPlayManager.Hud.Emoji.emojiOn(false, index);
    }

    public void GetPlayInfo(byte code, object content) => OnPlay.Send((code, content));

    public void TryReconnect() => MainManager.Photon.PhotonReConnectAgain();

    private static T? Read<T>(object content)
        where T : class
    {
        try
        {
            return content is string text ? JsonConvert.DeserializeObject<T>(text, reading) : null;
        }
        catch (Exception error) when (error is JsonException or SystemException)
        {
            // Grids of uneven rows and numbers beyond all measure fail in other ways than a broken text does.
            return null;
        }
    }

    private void TakeContact(PvpUserInfo contact)
    {
        (UserID[1], stadiumIndex[1]) = (contact.UserName, contact.stadiumIndex);
        (pitcherIndex[1], batterOrder[1]) = (contact.pitcherIndex, contact.batterOrder);
        OnContact.Send(contact);
    }
}
