/*
 * Draws the batter's timing windows as two zones and puts a point where his last swing came. Init
 * works out the widths and either sets them at once or lets Grow widen the zones over a second;
 * Show places the point. Both shown paths end in HideAfter and Hide. perfectValue and goodValue
 * hold the widths last reached, from which the next growth starts.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>How much time a batter has for a perfect and for a good swing, and where in it his last one came.</summary>
public class Ui_BatTimingBar : EarlierPart
{
    private const float _BASE_SIZE = 2240, _BASE_SIZE_H = 900, PointRange = 160, Aside = 50;

    public Node goodZone = null!, perfectZone = null!;
    public Node? timingPoint;
    public Curve scaleCurve = Curve.Linear;
    public float goodValue, perfectValue;

    public void Init(Batter hitter, bool immediate, int addVision)
    {
        Place(Node, hitter.bLeft ? -Aside : Aside, 400);
        timingPoint?.IsOn = false;
        // A window of 0.05 seconds gives 0.05 * 2240 * 1.3 = 145.6 units, and 160.16 with added
        // vision. The good zone below is measured from the same start.
        var perfect = (hitter._PERFECT_LATE - hitter._PERFECT_TIMING) * _BASE_SIZE * 1.3f * (addVision >= 1 ? 1.1f : 1);
        var good = (hitter._JUST_LATE_TIMING - hitter._PERFECT_TIMING) * _BASE_SIZE * 1.5f * (addVision >= 1 ? 1.15f : 1);
        if (immediate)
        {
            // Only the sizes change here: the bar is not switched on and no timer for hiding it
            // starts.
            SetWidths(perfectValue = perfect, goodValue = good);
            return;
        }

        Node.IsOn = true;
        Run(Grow(perfect, good));
    }

    public void Show(bool left, float timing, float duration)
    {
        Place(Node, left ? -Aside : Aside, 290);
        if (timingPoint != null)
        {
            // A timing of 0.1 puts the point 90 units from the middle; beyond about 0.18 either
            // way it stays at the edge, 160.
            timingPoint.LocalPosition =
                timingPoint.LocalPosition with { X = Math.Clamp(timing * _BASE_SIZE_H, -PointRange, PointRange) };
            timingPoint.IsOn = true;
        }

        Node.IsOn = true;
        Run(HideAfter(duration));
    }

    public void Hide()
    {
        // Also ends a growth or a countdown under way, so an old timer cannot hide the bar at its
        // next showing.
        StopRoutines();
        Node.IsOn = false;
    }

    private IEnumerator<Wait> Grow(float perfect, float good)
    {
        for (var time = 0f; time < 1; time += Clock.Step)
        {
            var share = scaleCurve.At(time);
            // The stored widths stay unchanged during the loop, so each step blends from the same
            // start.
            SetWidths(float.Lerp(perfectValue, perfect, share), float.Lerp(goodValue, good, share));
            yield return Wait.Step;
        }

        // The loop stops short of a full second, so the exact widths are set and stored here.
        SetWidths(perfectValue = perfect, goodValue = good);
        yield return Run(HideAfter(1));
    }

    private IEnumerator<Wait> HideAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Hide();
    }

    /// <summary>
    /// The good zone takes its height from the perfect zone.
    /// </summary>
    private void SetWidths(float perfect, float good) =>
        (perfectZone.Box.Width, goodZone.Box.Size) = (perfect, new Vector2(good, perfectZone.Box.Height));
}
