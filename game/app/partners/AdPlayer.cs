namespace LateInnings;

/// <summary>
/// Stands in for the company whose ads pay for rewards. It has an ad ready as long as its servers answer; whoever watches it
/// to its end has earned the reward. Answers on the game's own thread.
/// </summary>
public sealed class AdPlayer
{
    /// <summary>There is an ad to watch.</summary>
    public bool IsReady { get; private set; }

    /// <summary>What the company's servers are told with an ad that was watched, so that they know whose reward it is.</summary>
    public Dictionary<string, string> ServerParameters { get; } = [];

    public Signal Closed { get; } = new();

    public Signal<bool> AvailabilityChanged { get; } = new();

    /// <summary>The reward of a placement was earned. Comes before <see cref="Closed"/>.</summary>
    public Signal<string> Rewarded { get; } = new();

    public Signal<string> ShowFailed { get; } = new();

    /// <summary>Looks for an ad.</summary>
    public void Load() => Ask(query: "");

    /// <summary>Plays the ad for a placement, and looks for the next one.</summary>
    public void Show(string placement)
    {
        var screen = IsReady ? MainManager.Popup.OpenPopup<AdScreen>() : null;
        if (screen == null)
        {
            ShowFailed.Send("there is no ad");
            Load();
            return;
        }
        screen.Play(isWatched =>
        {
            if (isWatched)
                Rewarded.Send(placement);
            Closed.Send();
            Ask(isWatched ? "?" + string.Join('&', ServerParameters.Select(Write)) : "");
        });

        static string Write(KeyValuePair<string, string> pair) => $"{pair.Key}={Uri.EscapeDataString(pair.Value)}";
    }

    private void Ask(string query) => Partner.Ask(Partner.Ads + query, null, trouble =>
    {
        if (IsReady == (trouble == null))
            return;
        IsReady = trouble == null;
        AvailabilityChanged.Send(IsReady);
    });
}
