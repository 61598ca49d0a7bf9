/*
 * Turns six team values into the corners of a radar chart. SetStats clamps and stores the values
 * and only then redraws, so the properties and the drawn shape agree. UpdateStatVisual takes each
 * value as a share of StatMAX and puts a corner that far out along its axis. Shape has to be
 * assigned before stats are set.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>A team's power on six axes.</summary>
public class Ui_RadarChartItem : UIItem
{
    public const float StatMAX = 200;

    public RadarShape Shape = null!;
    /// <summary>The length of an axis.</summary>
    public float RadarChartSize = 96;

    public float Hitting { get; private set; }

    public float Defense { get; private set; }

    public float Running { get; private set; }

    public float Control { get; private set; }

    public float FastBall { get; private set; }

    public float BreakingBall { get; private set; }

    public void SetStats(TeamValues team) =>
        SetStats(team.Hitting, team.Defense, team.Running, team.Control, team.FastBall, team.BreakingBall);

    public void SetStats(float hitting, float defense, float running, float control, float fastball, float breakingBall)
    {
        (Hitting, Defense, Running) = (Limit(hitting), Limit(defense), Limit(running));
        (Control, FastBall, BreakingBall) = (Limit(control), Limit(fastball), Limit(breakingBall));
        UpdateStatVisual();
    }

    public float GetHittingAmountNormalized() => Hitting / StatMAX;

    public float GetDefenseAmountNormalized() => Defense / StatMAX;

    public float GetRunningAmountNormalized() => Running / StatMAX;

    public float GetControlAmountNormalized() => Control / StatMAX;

    public float GetFastBallAmountNormalized() => FastBall / StatMAX;

    public float GetBreakingBallAmountNormalized() => BreakingBall / StatMAX;

    private static float Limit(float value) => Math.Clamp(value, 0, StatMAX);

    /// <summary>Clockwise from the upper right.</summary>
    private void UpdateStatVisual()
    {
        // The position in this array decides the axis: control comes first and points to 30
        // degrees, and hitting comes last at 330 degrees, the upper left.
        float[] shares =
        [
            GetControlAmountNormalized(), GetFastBallAmountNormalized(), GetBreakingBallAmountNormalized(),
            GetRunningAmountNormalized(), GetDefenseAmountNormalized(), GetHittingAmountNormalized(),
        ];
        // A control of 150 gives 150 / 200 = 0.75, so its corner lies 0.75 * 96 = 72 from the
        // centre.
        Shape.GrowTo([.. shares.Select((share, axis) => Direction(axis) * share * RadarChartSize)]);

        static Vector2 Direction(int axis)
        {
            // Sine goes to x and cosine to y, so the angle counts clockwise from the vertical.
            // Axis 2, at 150 degrees, gives about (0.5, -0.87).
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(30 + (60 * axis)));
            return new Vector2(sine, cosine);
        }
    }
}
