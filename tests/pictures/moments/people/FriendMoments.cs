/*
 * Builds its states on top of one another: Open makes the player and the window, Host adds a
 * created room, Guest the join menu, and a moment then adds its own last step. BePlayer runs
 * before OpenWindow, so the window opens with a player in place.
 */
namespace LateInnings.Pictures;

/// <summary>A match by invite code.</summary>
internal sealed class FriendMoments : IMoments
{
    public Dictionary<string, Action> Moments => new()
    {
        ["friend_menu"] = static () => Open(),
        ["friend_host"] = static () => Host(),
        ["friend_knock"] = static () => Host().ShowMatchingMenu("Dex Ortega"),
        ["friend_guest"] = static () => Guest().codeInputObject.Text = "IOS5W9",
        ["friend_refused"] = static () => Guest().TryJoinFailed(),
        ["friend_setting_up"] = static () => Host().ShowGamePlayMessage(true),
        ["friend_takes_long"] = static () =>
        {
            Host().ShowGamePlayMessage(true);
            // The popup is expected to be there by now; if GetPopup gave null, this call would
            // throw.
            MainManager.Popup.GetPopup<Ui_FriendMatchingGamePopup>()!.ShowPopup();
        },
    };

    private static Ui_FriendMatchingGame Open()
    {
        LobbyMoments.BePlayer();
        return MainManager.UI.OpenWindow<Ui_FriendMatchingGame>()!;
    }

    private static Ui_FriendMatchingGame Host()
    {
        var window = Open();
        window.CreateRoomSucceed(1, "K7S5QM", 279, "1");
        return window;
    }

    private static Ui_FriendMatchingGame Guest()
    {
        var window = Open();
        window.ShowJoinMenu();
        return window;
    }
}
