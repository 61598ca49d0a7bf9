namespace LateInnings;

/// <summary>Fades a group.</summary>
public class util_alpha : Component
{
    public static void SetAlpha(Node go, float duration, float alpha, float delay) { }

    public static void SetAlpha2(Node go, float duration, float alpha, float delay) { }

    public static void FadeIn(Node obj, float duration, float startA) { }

    public static void FadeOut(Node obj, float duration) { }
}
