/*
 * Plays the client's side of the game's HTTP protocol, so that a test can act as one named player
 * against the services of a stand. Requests go through Send; Read then demands a 200 and
 * deserializes the text, while Refused demands a 400 and returns the error code. LogIn fills
 * Token, which Send puts into the header and StartBattle needs for its key, so it has to run
 * before anything that asks for an account; Enter sees to that. A match runs from StartMatch to
 * EndMatch with the same room.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Text;

namespace LateInnings.Tests;

/// <summary>A player's game, as far as the game server sees it.</summary>
public sealed class Player(ServicesStand stand, string name = "somebody")
{
    public string Token { get; private set; } = "";

    public static async Task<Player> Enter(ServicesStand stand, string name)
    {
        var player = new Player(stand, name);
        await player.LogIn();
        return player;
    }

    /// <summary>
    /// Read looks only at the HTTP status, so a login that is turned down within a 200 still
    /// returns here and the caller has to check errorCode.
    /// </summary>
    public async Task<AuthLogInResult> LogIn()
    {
        var login = new AuthLogInRequest { authUserRecord = new DvrnAuthUserRecord { uid = name }, Country = "US" };
        var answer = await Post<AuthLogInResult>("/auth/login", login);
        Token = answer.accessToken;
        return answer;
    }

    /// <summary>
    /// The null body is what makes Send choose GET, and the empty id goes nowhere, as only a POST
    /// carries the header.
    /// </summary>
    public async Task<T> Get<T>(string path) => Read<T>(await Send(path, null, ""));

    /// <param name="id">The packet's number; a new one unless said.</param>
    public async Task<T> Post<T>(string path, object? body = null, string? id = null) =>
        Read<T>(await Send(path, body ?? new object(), id ?? Guid.NewGuid().ToString()));

    /// <summary>Asks for what must be refused, and tells why it was.</summary>
    public async Task<string> Refused(string path, object? body = null)
    {
        // A fresh number keeps the server from taking this for a packet that it has already
        // answered.
        var (status, text) = await Send(path, body ?? new object(), Guid.NewGuid().ToString());
        Assert.Equal(HttpStatusCode.BadRequest, status);
        var answer = JsonHelper.DeserializeObject<DvrnHttpResultFail>(text)!;
        Assert.NotEqual("", answer.ClientErrorMessage);
        return answer.errorCode;
    }

    /// <summary>Searches for a bot and starts the match against it.</summary>
    public async Task<(string Room, StartBattleResult Battle)> StartMatch(int stadium)
    {
        await Post<MatchmakingRequestResponse>("/matchmaking/request", new { StadiumDataId = stadium });
        // The server chooses the name, which must be registered before the start and must parse as
        // a long there.
        var room = (await Post<BattleGenerateRoomNameResult>("/battle/generateRoomName", new { isAlternative = true })).roomName;
        await Post<BattleRegisterRoomResponse>("/battle/registerRoom", new { RoomName = room, Stadium = stadium });
        return (room, await StartBattle(room, stadium));
    }

    public async Task<StartBattleResult> StartBattle(string room, int stadium)
    {
        var answer = await Post<EncryptedResponse>("/battle/start", new { stadiumDataId = stadium, roomName = long.Parse(room) });
        // The key is the token read backwards, so Token must still be the one that the request was
        // sent with.
        var text = CipherHelper.AESDecrypt128((string)answer.P!, new string([.. Token.Reverse()]));
        return JsonHelper.DeserializeObject<StartBattleResult>(text)!;
    }

    public async Task<T> EndMatch<T>(string path, string room, bool won)
    {
        var profile = new BattleProfileDto { Hit = 3 };
        var report = new BattleEndRequest { RoomName = room, BattleResultType = won ? 1 : 0, BattleProfile = profile };
        var id = (await Get<UserMyInfoResponse>("/user/myinfo")).userId;
        // The encrypted copy is made before Data is assigned, and its key is the user's id in
        // decimal, hence the question to myinfo first.
        report.Data = CipherHelper.AESEncrypt128(JsonHelper.SerializeObject(report), id.ToString());
        return await Post<T>(path, report);
    }

    /// <summary>
    /// Without a body this sends a GET, unlike Post and Refused, which put an empty object in its
    /// place.
    /// </summary>
    public async Task<int> StatusOf(string path, object? body = null) =>
        (int)(await Send(path, body, Guid.NewGuid().ToString())).Status;

    private static T Read<T>((HttpStatusCode Status, string Text) answer)
    {
        Assert.True(answer.Status == HttpStatusCode.OK, $"{answer.Status}: {answer.Text}");
        return JsonHelper.DeserializeObject<T>(answer.Text)!;
    }

    private async Task<(HttpStatusCode Status, string Text)> Send(string path, object? body, string id)
    {
        var method = body is null ? HttpMethod.Get : HttpMethod.Post;
        using var request = new HttpRequestMessage(method, stand.Services.Addresses.Game + path);
        request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", Token);
        if (body is not null)
        {
            request.Headers.Add("X-Request-Id", id);
            request.Content = new StringContent(JsonHelper.SerializeObject(body), Encoding.UTF8, "application/json");
        }

        using var answer = await ServicesStand.Client.SendAsync(request);
        return (answer.StatusCode, await answer.Content.ReadAsStringAsync());
    }
}
