using static LateInnings.Ui_BottomMainMenu;

namespace LateInnings.Play;

/// <summary>
/// Leads from wherever the monkey is to the lobby's home page, on a good line and without a kill: ends matches and lessons,
/// presses back, and where that doesn't help tries what can be tapped. There the game is compared with the server.
/// </summary>
internal sealed class WayHome(Cage cage, Paw paw)
{
    /// <summary>Enough for the lessons, the first match and the guide, whose targets it meets only by chance.</summary>
    private const int MostMoves = 5000;

    /// <summary>Seconds in which what is in flight lands and counters run out.</summary>
    private const double Settling = 8;

    private readonly Curiosity _curiosity = new();

    public static bool IsInLesson => Mode.tutoMode == Mode.Tutorial.ControlGuide || Mode.instantTutoMode != default;

    private static Ui_BottomMainMenu? Menu => MainManager.UI.GetUIWindow<Ui_BottomMainMenu>();

    private static bool IsAsking => MainManager.Network is { SendPacket: not null } or { packetQueue.Count: > 0 };

    /// <summary>Two of three matches are won, since more comes of that.</summary>
    public static int WinnerOf(BallPlayManager match) => match.GetHashCode() % 3 == 0 ? 1 : 0;

    public void Go()
    {
        cage.Note("GO HOME");
        for (var moves = 0; !(IsHome() && Compare()); moves++)
        {
            if (moves == MostMoves)
            {
                throw new RoadFailure($"the lobby can't be reached from {World.Current.Scene.Name}, {Top()}");
            }

            Move();
        }
        cage.Tally.Audits++;
    }

    private static string Top() => MainManager.UI.GetCurrentActiveUI()?.GetType().Name ?? "no screen";

    private static bool IsHome() => IsOn(eBottomMenu.Home) && GameConfig.isNotForcedPopupProcess
        && MainManager.UI.GetUIWindow<UI_LobbyWindow>()?.GetLobbyUI() is { } home && FindSpot(home.PlayButton.Node) is not null;

    private static bool IsOn(eBottomMenu page) => World.Current.Scene.Name == SceneNames.Lobby && !IsAsking
        && !GameConfig.isLoading && Menu?.currentActiveMenu == page && FindTab(page) is not null;

    private static Target? FindTab(eBottomMenu page) => FindSpot(Menu?.GetMenuTransform(page));

    private static Target? FindSpot(Node? node) =>
        node is { IsActive: true } && Screen.FindSpot(node) is { } spot ? new Target(node, spot) : null;

    private void Move()
    {
        var match = cage.Match;
        if (match is not null && IsInLesson && cage.Luck.OneIn(2))
        {
            paw.TryLesson();
        }
        else if (match is not null && Mode.tutoMode != Mode.Tutorial.ControlGuide && !cage.Luck.OneIn(3))
        {
            paw.Play(match, 10, WinnerOf(match));
        }
        else if (match is null && !cage.Luck.OneIn(3))
        {
            paw.Press(Key.Back);
        }
        else if (!cage.Luck.OneIn(4) && _curiosity.Choose<IClickable>(cage.Luck) is { } target)
        {
            paw.Tap(target);
        }
        else
        {
            paw.Tap(cage.Luck.Pixel());
        }

        cage.Pass(0.5);
    }

    /// <summary>False when something came between: a popup that was due, or the guide.</summary>
    private bool Compare()
    {
        if (!Settle(IsHome, Audit.OfHome) || !Turn(eBottomMenu.Deck)
            || !Settle(static () => IsOn(eBottomMenu.Deck), Audit.OfDeck))
        {
            return false;
        }

        return Turn(eBottomMenu.Home);
    }

    private bool Turn(eBottomMenu page)
    {
        if (FindTab(page) is not { } tab)
        {
            return false;
        }

        paw.Tap(tab);
        cage.Pass(0.5);
        return IsOn(page);
    }

    private bool Settle(Func<bool> isThere, Func<Services.Account, IEnumerable<string>> findDifferences)
    {
        for (var waited = 0.0; isThere(); waited += 0.5)
        {
            var account = cage.Account ?? throw new RoadFailure("the server doesn't know the player who is in the lobby");
            List<string> differences = [.. findDifferences(account)];
            if (differences.Count == 0)
            {
                return true;
            }

            if (waited >= Settling)
            {
                throw new RoadFailure(string.Join("; ", differences));
            }

            cage.Pass(0.5);
        }
        return false;
    }
}
