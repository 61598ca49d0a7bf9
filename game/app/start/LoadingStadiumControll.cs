namespace LateInnings;

/// <summary>The stadium that covers the way from a match to the lobby.</summary>
public class LoadingStadiumControll : Component
{
    /// <summary>Set when the lobby is ready: the picture goes away.</summary>
    public static bool isLoadingSceneStartFadeOut;
}
