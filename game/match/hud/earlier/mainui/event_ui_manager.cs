/*
 * Brings up the panels between pitches, each through Show, which turns the panel on and hands it
 * the call that is to follow. Only Opening and PlayReady pass such a call on; the others give
 * null, and PlayerInfo returns a time for its caller to wait by.
 */
namespace mainui;

/// <summary>Starts the panels that come between pitches, and ends the match with a word.</summary>
public class event_ui_manager : Singleton<event_ui_manager>
{
    public ui_opening opening = null!;
    public ui_playready playready = null!;
    public ui_playerinfo playerinfo = null!;
    public ui_lineup lineupShow = null!;
    public ui_nextBatter nextBatter = null!;
    public ui_etc etc = null!;
    public Label endgame = null!;

    public void Opening(Action? next) => Show(opening, next);

    public void PlayReady(Action? next) => Show(playready, next);

    /// <summary>Tells for how many seconds the names show.</summary>
    public float PlayerInfo()
    {
        Show(playerinfo, null);
        return playerinfo.delayTime;
    }

    public void LineupShow() => Show(lineupShow, null);

    public void NextBatterShow() => Show(nextBatter, null);

    public void SetChangeView(int cameraState) => etc.SetChangeView(cameraState);

    public void SetEndGame(int myScore, int otherScore)
    {
        endgame.Node.IsOn = true;
        // 5 to 3 wins and 3 to 5 loses; equal scores fall through to the draw, which has no colour
        // tag.
        endgame.Text = myScore > otherScore ? "[004CFF]YOU\nWIN!!" : myScore < otherScore ? "[C51726]YOU\nLOSE!!" : "DRAW";
    }

    private static void Show(ui_event panel, Action? next)
    {
        panel.Node.IsOn = true;
        // A panel that was faded out earlier would otherwise be on but unseen.
        EarlierPart.SetAlpha(panel.Node, 1);
        panel.init(next);
    }
}
