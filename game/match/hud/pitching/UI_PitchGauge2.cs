using System.Numerics;

namespace LateInnings;

/// <summary>The bar: while the aim is held a marker runs along it, again and again, and letting go stops it.</summary>
public class UI_PitchGauge2 : HudPart
{
    public const float missPos = 0.82f;

    private const float StartSpeed = 0.4f, Stay = 0.6f;

    /// <summary>Held still in their motions, a second of which is the full size of a band or the whole bar.</summary>
    public Figure normal = null!, perfect = null!, timing = null!;
    public Node origin = null!, tuto = null!;
    public Ui_Shout gaugeTextAnim = null!;

    private FigureEntry? marker;
    private float curScaleDV, curScaleAV;

    public bool bUpdate { get; private set; }

    /// <summary>The marker's place, like the beginnings of the bands a share of the bar.</summary>
    public float timerposition { get; private set; }

    public float goodPos { get; private set; }

    public float perfectPos { get; private set; }

    /// <summary>The first throw ends the lesson in pitching.</summary>
    public static void EndLesson()
    {
        if (Mode.instantTutoMode == Mode.InstanceTutorial.Pitching)
            Mode.instantTutoMode = Mode.bTutoAlt ? Mode.InstanceTutorial.Pitching2 : Mode.InstanceTutorial.None;
    }

    public void init(PitchingArsenal selectedPitch)
    {
        util_alpha.FadeIn(Node, 0, 1);
        gaugeTextAnim.Node.IsOn = false;
        origin.LocalPosition = new Vector3(manager.batter.bLeft ? 0 : 96, -131, 0);
        SetBands();
        var level = SpeedLevel(selectedPitch);
        (timerposition, curScaleDV, curScaleAV) = (0, StartSpeed, 0.5f + (0.045f * level * level));
        marker = Pose(timing, "03_Perfect_Timing", 0);
        tuto.IsOn = Mode.instantTutoMode == Mode.InstanceTutorial.Pitching ||
            (Mode.tutoMode == Mode.Tutorial.GuideMatch && manager.nBallCount + manager.nStrikeCount < 2 && manager.nOutCount < 2);
        bUpdate = true;
        FollowAim();
    }

    /// <summary>Stops the marker and gives the verdict.</summary>
    public UserControlValue GetValue()
    {
        bUpdate = tuto.IsOn = false;
        FollowAim();
        var value = PitchJudge.Judge(timerposition < goodPos ? UserControlValue.Normal
            : timerposition < perfectPos ? UserControlValue.Good
            : timerposition < missPos ? UserControlValue.Perfect
            : UserControlValue.Miss);
        PitchJudge.Show(gaugeTextAnim, value);
        return value;
    }

    public void finish()
    {
        EndLesson();
        if (Node.IsOn)
            util_alpha.ShowFor(Node, Stay);
    }

    /// <summary>After the aim has been read: a release is judged by the place that the player saw.</summary>
    protected override void LateStep()
    {
        if (!bUpdate)
            return;
        FollowAim();
        timerposition += curScaleDV * Clock.Step;
        curScaleDV += curScaleAV * Clock.Step;
        if (timerposition > 1)
            (timerposition, curScaleDV) = (0, StartSpeed);
        marker?.Time = timerposition;
    }

    private static int SpeedLevel(PitchingArsenal pitch)
    {
        if (Mode.tutoMode == Mode.Tutorial.GuideMatch)
            return 1;
        var lead = manager.batter.pBatter.offenseRating - (manager.pitcher.pPitcher.getBallValue(pitch) / 8);
        var level = Math.Clamp((lead / 4) + 8, 1, 20);
        return manager.pitcher_ball_gauge != 0 ? Math.Min(level, manager.pitcher_ball_gauge) : level;
    }

    private static FigureEntry? Pose(Figure figure, string motion, float share)
    {
        figure.State.Clear();
        var entry = figure.State.Play(0, motion);
        entry?.Speed = 0;
        entry?.Time = share;
        return entry;
    }

    private void SetBands()
    {
        var (perfect_max, good_max) = PitchJudge.Bands(PitchJudge.ControlIndex, ControlValue.Normal);
        if (Mode.IngameValueTable)
        {
            var row = PitchingMechanism.GetPitchingControlValue(
                manager.pitcher.statusValueControl, PitchJudge.ControlIndex, PitchJudge.ControlTenths);
            (perfect_max, good_max) = (row.PerfectAreaMax / 100, Math.Max(row.GoodAreaMax / 100, 20));
        }

        var curGoodSize = good_max * 0.01f * PitchJudge.BallBonus(2);
        var curPerfectSize = perfect_max * 0.01f * PitchJudge.BallBonus(1);
        (goodPos, perfectPos) = (0.863335f - (0.96667f * curGoodSize), missPos - (0.32f * curPerfectSize));
        Pose(normal, "06_Zone_Nomal_Good", curGoodSize);

        // Nothing before the good band counts as perfect, so nothing there is drawn so.
        Pose(perfect, "04_Zone_Perfect", MathF.Min(curPerfectSize, (missPos - goodPos) / 0.32f));
    }

    private void FollowAim() => Node.LocalPosition = new Vector3(Control.zone.pitcherCursorX, Control.zone.pitcherCursorY, 0);
}
