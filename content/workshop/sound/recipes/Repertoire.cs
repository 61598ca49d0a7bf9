/*
 * Spreads the All list of each recipe class into one, in the order written; a class left out here
 * is missing from All.
 */
namespace LateInnings.SoundWorkshop.Recipes;

/// <summary>All sounds of the game.</summary>
public static class Repertoire
{
    public static readonly IReadOnlyList<Recipe> All =
    [
        .. Tunes.All, .. Endings.All, .. BatAndBall.All, .. Flight.All, .. Moves.All, .. Crowd.All, .. Show.All,
        .. ClockAndGauge.All, .. Screens.All, .. Rewards.All, .. Openings.All, .. Calls.All, .. Emoticons.All,
        .. Standings.All,
        .. EventGames.All,
    ];
}
