using System.Numerics;
using static baseballplay.BallPlayManager;

namespace baseballplay;

// Bringing the drawn bat to the ball. A motion takes it to one of nine places; a step of his makes up the rest.
public partial class Batter
{
    private const float LongestStep = 60;
    private const float MissDelay = 0.12f; // from the beginning of a swing that meets nothing to the plate
    private const float StepBackTime = 0.3f; // as long as he takes from a swing into his stance

    private static readonly Vector3 figurePlace = new(-45, 0, 0);

    /// <summary>Lets the motion that has just begun on a track meet the pitch in so many seconds.</summary>
    private void ReachForBall(int track, float seconds) => Reach(track, seconds, pitcher.preArriveX, pitcher.preArriveY);

    /// <summary>The player's bat goes where he aimed it, the other side's to the pitch's height.</summary>
    private void SwingAndMiss()
    {
        var zone = Hud.Control.zone;
        var (x, y) = manager.bMyTurn ? (zone.batterCursorX, zone.batterCursorY) : (0, pitcher.preArriveY);
        batterAnim(0, _swingAnim + Height(y), false, 1);
        Reach(0, MissDelay, x, y);
    }

    private void Reach(int track, float seconds, float x, float y)
    {
        if (anim.State.Playing(track) is not { } swing ||
            swing.Motion.Cues.FirstOrDefault(static cue => cue.Name == "contact") is not { Time: > 0 } contact)
            return;
        StandBack();
        Show(swing, contact.Time);
        var way = Node.ToLocal(battingview.zoneUI.Node.Position
            + new Vector3(x, y, 0)) - Node.ToLocal(anim.PlaceOf("bat")!.Value);
        Show(swing, contact.Time - seconds);
        var limit = new Vector3(LongestStep, LongestStep, 0);
        anim.Node.MoveLocalTo(figurePlace + Vector3.Clamp(way, -limit, limit), seconds);
    }

    private void Show(FigureEntry motion, float time)
    {
        motion.Time = time;
        anim.State.Jump();
        anim.State.Advance(0);
    }

    private void StandBack()
    {
        anim.Node.StopTweens();
        anim.Node.LocalPosition = figurePlace;
    }
}
