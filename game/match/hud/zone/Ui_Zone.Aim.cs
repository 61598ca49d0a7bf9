/*
 * Places the aimed ball and the ring around it, and plays the ring's verdict once the throw is
 * judged. The rules write the pitcher's cursor, and FollowAim carries a changed cursor over to the
 * ball and the ring. zoneControlState prepares the chosen pitch and shows the ring at rest;
 * setPitchValue then runs the verdict as a routine held in judging, so that a new verdict or
 * gaugeTextDeactive can cut it short.
 */
using System.Numerics;

namespace LateInnings;

// The aim of a pitch, and the ring that tells how well it was thrown.
public partial class Ui_Zone
{
    private const float RingSize = 130, RingGrey = 0.54f, RingAlpha = 0.51f, RingTime = 0.3f, JudgementStay = 1.4f;

    public void updatePitcherCursor(float x, float y)
    {
        (pitcherCursorX, pitcherCursorY) = (x, y);
        if (!manager.bMyTurn)
            manager.pitch.pitchOrigin.indicatorUpdate(x, y);
    }

    /// <param name="pitch">The pitch that was chosen.</param>
    /// <param name="sign">1 for a right hand, -1 for a left one.</param>
    public void zoneControlState(PitchingArsenal pitch, int sign)
    {
        setZoneActive(true);
        pitchBall.init(pitch, sign);
        gaugeIndicatorOn();
    }

    public void gaugeIndicatorOn()
    {
        // The ring copies the ball's place at this moment, which is why zoneControlState sets up
        // pitchBall first.
        controlArea.Node.LocalPosition = pitchBall.Node.LocalPosition;
        controlArea.Node.IsOn = true;
        ShowRing(new Vector3(RingSize, RingGrey, RingAlpha));
    }

    public void setPitchValue(UserControlValue value, float x, float y)
    {
        // Two verdicts would both write the ring's size and colour, so the running one is stopped
        // first.
        judging?.Stop();
        judging = RunIfShown(setPitchValueProcess(value, new Vector3(x, y, 0)));
    }

    public void gaugeTextDeactive()
    {
        judging?.Stop();
        gaugeAnim.Node.IsOn = controlArea.Node.IsOn = false;
    }

    public void ChangeBall(string tag)
    {
        pitchBall.ChangeBall(tag);
        // This can switch the button off but not on: a ball that is wasted without the gauge takes
        // the choice away.
        catcher_mode_button.IsOn &= !HoldsBallForGauge;
    }

    public void tutoDragGuide(bool bActive, string key)
    {
        if (bActive)
            dragGuide.Text = Util.GetStringKey_Ingame(key, dragGuide, false);
        dragGuide.Node.IsOn = bActive;
    }

    public void tutoFingerGuide(bool bActive) => FingerGuide.IsOn = bActive;

    /// <summary>
    /// Degrees from the positive X axis, within -180 to 180: from (0, 0) to (1, 1) is 45.
    /// </summary>
    public static float GetAngle(Vector2 a, Vector2 b) => float.RadiansToDegrees(MathF.Atan2(b.Y - a.Y, b.X - a.X));

    private void FollowAim()
    {
        var cursor = new Vector2(pitcherCursorX, pitcherCursorY);
        // A catcher's pitch is placed by his routine, at a target that includes the break;
        // following the cursor would pull the aim back to the course without it.
        if (isCatcherPitch || cursor == lastCursor)
            return;
        lastCursor = cursor;
        PlaceAim(cursor);
    }

    private void PlaceAim(Vector2 place)
    {
        pitchBall.SetMove(place.X, place.Y);
        controlArea.Node.LocalPosition = pitchBall.Node.LocalPosition;
    }

    /// <summary>The ring closes and brightens around a good pitch, and bursts around a bad one.</summary>
    private IEnumerator<Wait> setPitchValueProcess(UserControlValue value, Vector3 place)
    {
        var from = new Vector3(RingSize, RingGrey, RingAlpha);
        // Halfway to Perfect the ring has size 85, grey 0.77 and opacity 0.665. Any value not
        // named here swells to 300 while it fades out.
        var to = value switch
        {
            UserControlValue.Perfect => new Vector3(40, 1, 0.82f),
            UserControlValue.Good => new Vector3(75, 0.76f, 0.7f),
            UserControlValue.Normal => from,
            _ => new Vector3(300, RingGrey, 0),
        };
        controlArea.Node.LocalPosition = gaugeAnim.Node.LocalPosition = place;
        controlArea.Node.IsOn = true;
        yield return Run(MoveRing(from, to));
        if (Mode.NoPitchGauge)
            PitchJudge.Show(gaugeAnim, value);
        yield return Wait.Seconds(JudgementStay);
        // Only the opacity changes here, so the ring keeps its final size as it fades. With both
        // moves and the stay, the whole verdict takes about two seconds.
        yield return Run(MoveRing(to, to with { Z = 0 }));
        gaugeTextDeactive();
    }

    private IEnumerator<Wait> MoveRing(Vector3 from, Vector3 to)
    {
        for (var time = 0f; time < RingTime; time += Clock.Step)
        {
            ShowRing(Vector3.Lerp(from, to, time / RingTime));
            yield return Wait.Step;
        }

        // The loop ends before the share reaches 1, so the exact end is set here.
        ShowRing(to);
    }

    /// <param name="look">Size, grey and opacity.</param>
    private void ShowRing(Vector3 look)
    {
        controlArea.Node.Box.Size = new Vector2(look.X);
        controlArea.Color = new Color(look.Y, look.Y, look.Y, look.Z);
    }
}
