using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace LateInnings;

/// <summary>The social network's list of friends.</summary>
public static class FriendListParsing
{
    /// <summary>Names under "name0", "name1" and so on, and pictures under "url0", "url1" where there is one.</summary>
    public static Dictionary<string, string> Parsing(string text)
    {
        var found = new Dictionary<string, string>();
        if (Read(text)?["data"] is not JArray friends)
            return found;
        for (var i = 0; i < friends.Count; i++)
        {
            if (friends[i] is not JObject friend)
                continue;
            if (friend["name"] is JValue { Value: string name })
                found[$"name{i}"] = name;
            if (friend.SelectToken("picture.data.url") is JValue { Value: string url })
                found[$"url{i}"] = url;
        }
        return found;
    }

    private static JObject? Read(string text)
    {
        try
        {
            return JObject.Parse(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
