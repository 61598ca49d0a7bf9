/*
 * Builds two unlock displays by finding the layout in the bundle under its class name and creating
 * it in the safe area.
 */
namespace LateInnings.Pictures;

/// <summary>Profiles, rankings, the inbox and the options.</summary>
internal sealed class PeopleMoments : IMoments
{
    public Dictionary<string, Action> Moments => new()
    {
        ["unlock_arena"] = static () => Bundle.Find<Layout>(nameof(ArenaUnlockDirection))!.Create(MainManager.UI.SafeArea),
        ["unlock_ranking"] = static () => Bundle.Find<Layout>(nameof(UnlockRankingDirection))!.Create(MainManager.UI.SafeArea),
    };
}
