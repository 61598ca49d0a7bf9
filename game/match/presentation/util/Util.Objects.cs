using System.Numerics;

namespace LateInnings;

// Objects of the match's worlds.
public static partial class Util
{
    public static void ChangeLayersRecursively(Node node, string layer) => node.SetLayerBelow(layer);

    /// <summary>Colours the pictures and texts of an object and of all that is switched on below it.</summary>
    public static void ChangeChildObjColor(Node node, Color color) =>
        node.FindAll<Visual>(activeOnly: true).ForEach(visual => visual.Color = color);

    public static void SpineAnimation(Figure figure, string motion, bool bLoop, bool bInit)
    {
        if (bInit)
        {
            figure.State.Clear();
            figure.State.Reset();
        }

        figure.State.Play(0, motion, bLoop);
    }

    /// <summary>Has a figure drawn plainly again, whatever material it was given.</summary>
    public static void SetSpineShader(Figure figure) => figure.Material = null;

    public static void SetSpritePixelPerfect(Image image, string spriteName, bool bPixelPerfect)
    {
        image.Sprite = Bundle.Find<Sprite>(spriteName);
        if (bPixelPerfect)
            image.SetNativeSize();
    }

    public static void SetAnimation(AnimationPlayer player, string name)
    {
        player.Enabled = true;
        player.Rebind();
        player.Play(name);
    }

    public static void SetTweenerStart(Node node) => TweenOf(node)?.Restart();

    public static void SetTween(Node node)
    {
        node.IsOn = true;
        SetTweenerStart(node);
    }

    public static void SetTweenReverse(Node node) => TweenOf(node)?.PlayBackward();

    /// <summary>A mark jumps up over somebody's head.</summary>
    public static IEnumerator<Wait> PopMark(SpriteView mark, float time)
    {
        mark.Node.IsOn = true;
        mark.Node.LocalScale = Vector3.One;
        mark.Node.ScaleTo(new Vector3(2, 2, 1), 0.25f).Repeat(pingPong: true);
        yield return Wait.Seconds(time);
        mark.Node.IsOn = false;
    }

    /// <summary>Shows a comic mark beside somebody for a moment, one that repeats a little longer.</summary>
    public static IEnumerator<Wait> ShowComics(Figure mark, string motion, Vector3 place, bool loop)
    {
        mark.Node.LocalPosition = place;
        mark.Node.IsOn = true;
        if (mark.State.Data.Motions.ContainsKey(motion))
            mark.State.Play(0, motion, loop);
        yield return Wait.Seconds(loop ? 2 : 1);
        mark.Node.IsOn = false;
    }

    public static void RemoveChild(Node node) => node.DestroyChildren();

    public static void DestroyObject(Node? node, float delay) => node?.Destroy(delay);

    private static Tween? TweenOf(Node node) => node.FindTween("position") ?? node.FindTween("scale") ?? node.FindTween("turn");
}
