using System.Numerics;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace LateInnings;

/// <summary>Small questions about objects, lists and pictures on the screen.</summary>
public static partial class GameConfig
{
    private static readonly Color chosenTab = new(188 / 255f, 244 / 255f, 100 / 255f);
    private static readonly Color otherTab = Color.White.WithAlpha(76 / 255f);

    public static Node? FindTransform(Node transform, string name) => transform.Find(name);

    public static Node? FindGameObject(Node obj, string name) => obj.Find(name);

    public static T? FindComponent<T>(Node obj, string name)
        where T : Component => obj.Find(name)?.Get<T>();

    /// <summary>How many of a rectangle's corners lie on the screen.</summary>
    public static int CountCornersVisibleOnScreen(Node rect) => CountCorners(rect, Phone.ToPixel);

    public static int CountCornersVisibleFrom(Node rect, Camera camera) => CountCorners(rect, corner =>
    {
        var pixel = camera.ToScreen(corner);
        return new Vector2(pixel.X, pixel.Y);
    });

    public static bool IsVisibleOnScreen(Node rect) => CountCornersVisibleOnScreen(rect) > 0;

    public static bool IsVisibleOnScreen(Node rect, Camera camera) => CountCornersVisibleFrom(rect, camera) > 0;

    public static bool IsFullyVisibleOnScreen(Node rect) => CountCornersVisibleOnScreen(rect) == 4;

    public static bool IsFullyVisibleOnScreen(Node rect, Camera camera) => CountCornersVisibleFrom(rect, camera) == 4;

    /// <summary>Where a list must stand to bring an item into the middle: 0 left, 1 right.</summary>
    public static float GetScrollRectHorizontalNormalizedPosition(
        ScrollView scroll, Node item, int total, int index, float tabOffset)
    {
        var (first, rest) = FindFirstShown(scroll.Node.Box.Width, item.Box.ExtraSize.X, total, index);
        return rest <= 0 ? 0 : Math.Max(0, (first + tabOffset) / rest);
    }

    /// <summary>The same for a list that goes down: 1 top, 0 bottom.</summary>
    public static float GetScrollRectVerticalNormalizedPosition(ScrollView scroll, Node item, int total, int index)
    {
        var (first, rest) = FindFirstShown(scroll.Node.Box.Height, item.Box.ExtraSize.Y, total, index);
        return rest <= 0 ? 1 : 1 - ((float)first / rest);
    }

    public static bool AnimatorIsPlaying(AnimationPlayer? animator) =>
        animator != null && animator.NormalizedTime < animator.Length;

    public static bool AnimatorIsPlaying(AnimationPlayer? animator, string stateName) =>
        AnimatorIsPlaying(animator) && animator!.Current == stateName;

    /// <summary>Colours the text of a tab as chosen or not.</summary>
    public static void GameTapTextColorSetting(Label? label, bool on)
    {
        if (label == null)
            return;
        label.Color = on ? chosenTab : otherTab;
        label.Node.ArrangeNow();
    }

    /// <summary>Whether a flag is kept from this player: some are only for their own country, some for all but one.</summary>
    public static bool CheckCountryFlagCondition(int condition, string countryCode, string conditionValue) => condition switch
    {
        1 => !countryCode.Equals(UserCountryCode, StringComparison.OrdinalIgnoreCase),
        2 => conditionValue.Equals(UserCountryCode, StringComparison.OrdinalIgnoreCase),
        _ => false,
    };

    /// <summary>Shows a player's own photo, or the dummy when he has none.</summary>
    public static IEnumerator<Wait> LoadPortraitNormalSize(string url, TexturePicture image)
    {
        if (url == "")
        {
            image.Texture = LoadPortraitDummy();
            yield break;
        }
        var photo = WebCall.Picture(GetPhotoAddress(url)).Send(image);
        yield return Wait.For(photo);
        ShowPhoto(photo, image);
    }

    public static IEnumerator<Wait> LoadportraitSmallSize(string url, TexturePicture image)
    {
        image.Texture = LoadPortraitDummy();
        if (url == "")
            yield break;
        var photo = WebCall.Picture(url).Send(image);
        yield return Wait.For(photo);
        ShowPhoto(photo, image);
    }

    /// <summary>Where a player's own photo lies in the size that the screens show; empty when he has none.</summary>
    public static string GetPhotoAddress(string url) =>
        url == "" ? "" : $"{url}{(url.Contains('?') ? '&' : '?')}height=198&width=212";

    /// <summary>The picture that came; none when nothing did, or something else.</summary>
    public static Texture? ReadPicture(WebCall call)
    {
        if (call.Outcome != WebOutcome.Success)
            return null;
        try
        {
            return Texture.FromPixels(call.Address, call.Bytes);
        }
        catch (InvalidDataException error)
        {
            Log.Warn($"{call.Address} is no picture: {error.Message}");
            return null;
        }
    }

    /// <summary>Tells for each stadium but the last whether its bundle is here, 1 or 0; nothing without a table.</summary>
    public static IEnumerator<Wait> GetUserHaveStadium(Action<int[]> callback)
    {
        if (MainManager.Database.LoadStadiumBaseData() is not { Length: > 0 } stadiums)
            yield break;
        var have = new int[stadiums.Length - 1];
        for (var i = 0; i < have.Length; i++)
        {
            var missing = false;
            if (i > 1)
            {
                yield return MainManager.Download.Run(MainManager.Download.IsCheckAdditionalDownloads(
                    StadiumAssetBundleURL, $"Stadium{stadiums[i].Idx:D2}", needed => missing = needed));
            }
            have[i] = missing ? 0 : 1;
        }
        callback(have);
    }

    /// <summary>Asks a translation service for a text in the player's language. Without an answer nobody is told.</summary>
    public static IEnumerator<Wait> TransLateProcess(string text, Action<string> callback)
    {
        var address = string.Format(TranslationURL, GetLanguageCode(GetRegistLanguage()), Uri.EscapeDataString(text));
        var call = WebCall.Get(address).Send(MainManager.Instance);
        yield return Wait.For(call);
        if (call.Outcome == WebOutcome.Success)
            callback(JToken.Parse(call.Text)[0]![0]![0]!.ToString(Formatting.None));
    }

    private static Texture? LoadPortraitDummy() => Bundle.BuiltIn.Load<Texture>("Texture/UserPortraitDummy");

    private static void ShowPhoto(WebCall photo, TexturePicture image)
    {
        if (ReadPicture(photo) is { } picture && image != null)
            image.Texture = picture;
    }

    private static int CountCorners(Node rect, Func<Vector3, Vector2> toPixel)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.Box.GetCorners(corners);
        var inside = 0;
        foreach (var corner in corners)
        {
            var pixel = toPixel(corner);
            if (pixel is { X: >= 0, Y: >= 0 } && pixel.X <= Phone.Width && pixel.Y <= Phone.Height)
                inside++;
        }
        return inside;
    }

    /// <summary>The first item to show so that another lies in the middle, and how many there are beyond a full view.</summary>
    private static (int First, int Beyond) FindFirstShown(float viewLength, float itemLength, int total, int index)
    {
        var visible = itemLength > 0 ? (int)(viewLength / itemLength) : total;
        var rest = total - visible;
        return (Math.Max(0, Math.Min(index - (visible / 2), rest)), rest);
    }
}
