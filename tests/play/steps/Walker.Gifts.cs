/*
 * Posts to the game server with the player's own token, which the game must have by then, and
 * fails the road on any status outside 200 to 299.
 */
namespace LateInnings.Play;

/// <summary>Short cuts to what would take many matches.</summary>
internal sealed partial class Walker
{
    [Step("post PATH [JSON]", "asks the game server in the player's name, unknown to the game: post /dev/addPvpChest")]
    private void Post(RoadStep step)
    {
        using var client = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        // With a path alone the body is an empty JSON object.
        using var request = new HttpRequestMessage(HttpMethod.Post, GameConfig.GameServerURL + step[0])
        {
            Content = new StringContent(step.Words.Length > 1 ? step.Rest[step[0].Length..] : "{}", null, "application/json"),
        };
        request.Headers.Authorization = new("Bearer", MainManager.MyInfo.MyToken);
        using var answer = client.Send(request);
        if (!answer.IsSuccessStatusCode)
        {
            throw new RoadFailure($"{step[0]} answers {(int)answer.StatusCode}");
        }
    }
}
