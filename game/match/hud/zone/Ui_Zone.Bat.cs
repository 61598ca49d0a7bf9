/*
 * Keeps the bat's look in step with the batter: its place, its scale, its colour band and the
 * power written beside it. InitBatPower gives the starting number and, when skills count, sizes
 * the bat through batSizeUpdate, which also decides on power mode and the wind-up's bonus. Later
 * changes go through ChangeBatPower, which sets the number at once or runs two routines, one that
 * counts and one that flashes. While they run, batChanging holds back recolouring and targetPower
 * holds the number they will reach. ShowPower writes the result on the label at each late step
 * while the player bats.
 */
using System.Numerics;

namespace LateInnings;

// The bat: its place, its size and its power.
public partial class Ui_Zone
{
    private const float ResizeTime = 0.5f, CountDelay = 0.5f, CountTime = 0.75f;
    private const int LessonPower = 200;

    private StatsColors statsColor => bands ??= new StatsColors(StatsColors.Types.Batter);

    private static float powerSize => BattingMechanism.PowerBattingSize;

    /// <summary>What the batter has with his bat and his skills.</summary>
    private static int FullPower => (manager.batter.pBatter.getPower() + manager.addPower + manager.addPowerUpValue_byBat()) / 10;

    /// <summary>Each pitch begins with an ordinary bat, whatever the last batter swung.</summary>
    public void setBattingCursorInit(bool bNewBatter)
    {
        // The batter is told as well, so the mode of the last swing does not carry over to him.
        SetPowerMode(false);
        batPower.Node.IsOn = spotSpr.IsOn = true;
        crossSpr.IsOn = cursorAnim.IsOn = powerEffect.Node.IsOn = false;
        (powerRatio, curSpr.Alpha) = (0, 1);
        cursorColorSetting();
    }

    public void updateBatterCursor(float x, float y)
    {
        (batterCursorX, batterCursorY) = (x, y);
        batCursor.LocalPosition = new Vector3(x, y, 0);
    }

    public void battingcursorActive(bool bActive) => batCursor.IsOn = bActive;

    /// <summary>
    /// Puts the bat's cursor exactly on the pitcher's, so the two cursors that the rules read
    /// coincide.
    /// </summary>
    public void forcedPerfectContact() => updateBatterCursor(pitcherCursorX, pitcherCursorY);

    public bool CheckPowerMode() => bPowerMode;

    public void HIdeBatPower() => batPower.Node.IsOn = false;

    /// <summary>Does nothing: the batter sets the bat's size before every pitch.</summary>
    public void ResizeBattingCursorInit() { }

    /// <summary>Does nothing: size and colour follow the batter's power.</summary>
    public void setCursorActive(float scale, float r, float g, float b) { }

    public void SetSign(bool bLeft)
    {
        sign = bLeft ? -1 : 1;
        // Only the body is mirrored; the number moves to the other side through the sign in
        // UpdateBatPowerText, which must therefore run again.
        curBody.LocalScale = new Vector3(sign, 1, 1);
        UpdateBatPowerText();
    }

    /// <summary>A bat that is made small enough is one for power, and gets no smaller.</summary>
    public void batSizeUpdate(float rate1, bool immediate)
    {
        // At exactly powerSize neither test holds, so the mode stays as it is and does not flicker
        // at the border.
        if (bPowerMode ? rate1 > powerSize : rate1 < powerSize)
            SetPowerMode(!bPowerMode);
        scale2 = BattingMechanism.Bat_Init_Rate * (bPowerMode ? powerSize : rate1);
        // The share that the wind-up adds to the power. A rate of 0.75 with powerGab100 at 100
        // gives 0.25, and power mode gives the full 1.
        powerRatio = (bPowerMode ? 1 : 1 - rate1) * manager.batter.powerGab100 * 0.01f;
        ResizeBat(scale2, immediate);
        // In power mode the colours are left alone, so resizing does not undo what that mode
        // shows.
        if (!bPowerMode)
            cursorColorSetting();
    }

    public void tutoForcedPowerMode()
    {
        SetPowerMode(true);
        ResizeBat(0.5f, immediate: true);
        manager.batter.powerWaitAnim(1);
    }

    /// <summary>The bat is set: it turns to glass, so that the ball shows through it.</summary>
    public void CursorSettingComplete()
    {
        (crossSpr.IsOn, spotSpr.IsOn) = (true, false);
        normalSpr.Color = statsColor.Color.WithAlpha(0.5f);
        batImage.Color = Color.White.WithAlpha(0.75f);
        // Switched off first, so that an effect from an earlier power swing does not stay on an
        // ordinary bat.
        powerEffect.Node.IsOn = false;
        if (bPowerMode)
        {
            powerEffect.Color = statsColor.Color;
            Restart(powerEffect, "power", loops: true);
        }

        HIdeBatPower();
        CursorImage.Color = statsColor.Color;
        cursorAnim.IsOn = true;
    }

    /// <summary>While the ball comes a large bat is faint and a small one strong.</summary>
    public void CursorColorComplete()
    {
        // The first match wins and the bounds are exclusive: a scale of 1.1 gives 0.4, exactly 1
        // gives 0.45, and 0.5 gives 0.7.
        if (bAttackControl)
            curSpr.Alpha = scale2 switch { > 1.2f => 0.35f, > 1 => 0.4f, > 0.75f => 0.45f, > 0.51f => 0.5f, _ => 0.7f };
    }

    /// <param name="bAddValue">Skills count already; otherwise they arrive later, with their banner.</param>
    public void InitBatPower(bool bAddValue)
    {
        if (!bAttackControl)
            return;
        var isLesson = Mode.tutoMode == Mode.Tutorial.ControlGuide;
        // A count still running would write over the starting number a moment later.
        StopCounting();
        SetPower(isLesson && tutorialPower > 0 ? tutorialPower : TakeStartingPower(bAddValue));
        if (isLesson && tutorialPower == 0)
            statsColor.InitColor();
        normalSpr.Color = statsColor.Color;
        if (!bAddValue)
            return;
        // The batter works out his size before battingSizeRate is read. The bat moves there
        // smoothly if a skill effect is due, a flag that TakeStartingPower may just have set.
        manager.batter.SizeBat();
        batSizeUpdate(manager.batter.battingSizeRate, immediate: !manager.bApplySkillEffectOn);
    }

    public void updateLastPower() => lastPower = FullPower;

    public void BatPowerEffect(bool immediate, int power) => AddBatPower(power, immediate);

    public void AddBatPower(int power, bool immediate)
    {
        if (!bAttackControl)
            return;
        // Adds to the number being counted towards, not to the one shown, so that quick additions
        // are not lost: at 105 on the way to 120, 10 more leads to 130.
        lastPower = targetPower + power;
        ChangeBatPower(lastPower, immediate);
    }

    public void ChangeBatPower(int power, bool immediate)
    {
        StopCounting();
        // A count cannot run on a zone that is switched off, so the number is set directly.
        if (immediate || !Node.IsActive)
        {
            SetPower(power);
            return;
        }

        (batChanging, targetPower) = (true, power);
        // SetColor takes the new band at once, but the bat keeps its old colour until CountTo ends
        // in SetPower. Its answer decides whether the change effect plays.
        flashing = Run(Flash(statsColor.SetColor(power)));
        counting = Run(CountTo(power));
    }

    public void BatContanctEffect(bool immediate, int contact)
    {
        manager.batter.setBatRealSize();
        batSizeUpdate(manager.batter.battingSizeRate, immediate);
    }

    public void ChangeTutorialBat()
    {
        // The lesson's power is remembered, so that later calls of InitBatPower in the lesson
        // start from 200 and leave out InitColor.
        tutorialPower = LessonPower;
        ResizeBat(2.025f, immediate: true);
        ChangeBatPower(LessonPower, immediate: false);
    }

    /// <summary>Keeps the number at the grip as the bat grows and shrinks.</summary>
    public void UpdateBatPowerText()
    {
        // The number moves by half of what the bat grows: at scale 2 it stands 1.5 times as far
        // out, and on the negative side for a left-hander.
        var x = batPowerPosition * (1 + ((curSpr.Node.LocalScale.X - 1) * 0.5f)) * sign;
        batPower.Node.LocalPosition = batPower.Node.LocalPosition with { X = x };
    }

    private int TakeStartingPower(bool withSkills)
    {
        // Kept before updateLastPower overwrites it, since the two are compared below.
        var before = lastPower;
        updateLastPower();
        if (!withSkills)
            return (manager.batter.pBatter.getPower() + manager.addPowerUpValue_byBat()) / 10;
        manager.bApplySkillEffectOn |= before < lastPower;
        // Starts from the lower number, so that a gain can be counted up to: 90 before and 110 now
        // starts at 90 and sets the skill flag, while 120 before starts at 110. The initial 1000
        // makes the first batter start with his full power.
        return Math.Min(before, lastPower);
    }

    private void SetPowerMode(bool isOn)
    {
        bPowerMode = isOn;
        manager.batter.setPowerBatting(isOn);
    }

    private void ResizeBat(float scale, bool immediate)
    {
        curSpr.StopTweens();
        if (immediate)
        {
            ScaleBat(scale);
            return;
        }

        // Starts from the present scale, so a resize that was cut short goes on without a jump.
        var from = curSpr.Node.LocalScale.X;
        curSpr.Change("size", ResizeTime, share => ScaleBat(float.Lerp(from, scale, share))).With(batCurve);
    }

    private void ScaleBat(float scale)
    {
        curSpr.Node.LocalScale = new Vector3(scale, scale, 1);
        UpdateBatPowerText();
    }

    private void cursorColorSetting()
    {
        // During a change statsColor already holds the new band, and painting now would show it
        // before the count is done.
        if (!batChanging)
            (normalSpr.Color, batImage.Color, CursorImage.Color) = (statsColor.Color, Color.White, Color.White);
    }

    private void SetPower(int power)
    {
        batterPower = targetPower = power;
        statsColor.SetColor(power);
        normalSpr.Color = CursorImage.Color = statsColor.Color;
    }

    /// <summary>The number grows greener with what the wind-up adds.</summary>
    private void ShowPower()
    {
        var power = (int)((powerRatio + 1) * batterPower);
        // The text is made anew only when the number differs; shownPower starts at -1, so the
        // first power of 0 or more is written.
        if (power != shownPower)
            (shownPower, batPower.Text) = (power, power.ToString());
        // White without a bonus, pure green from a ratio of one third. At 0.25 a power of 100
        // reads 125 and pale is 0.25.
        var pale = Math.Clamp(1 - (3 * powerRatio), 0, 1);
        batPower.Color = batPowerText.Color = new Color(pale, 1, pale);
    }

    private void StopCounting()
    {
        counting?.Stop();
        flashing?.Stop();
        batChanging = batEffect.Node.IsOn = false;
    }

    private IEnumerator<Wait> CountTo(int power)
    {
        yield return Wait.Seconds(CountDelay);
        var from = batterPower;
        for (var time = 0f; time < CountTime; time += Clock.Step)
        {
            batterPower = (int)float.Lerp(from, power, time / CountTime);
            yield return Wait.Step;
        }

        // Lands on the exact number, which the rounded steps may miss, and brings the colours
        // along.
        SetPower(power);
    }

    private IEnumerator<Wait> Flash(bool isNewBand)
    {
        yield return Wait.Seconds(CountDelay);
        if (isNewBand)
            Restart(batEffect, "change");
        // Outlasts the count by 0.3 seconds when the band changed, leaving the effect time to
        // finish.
        yield return Wait.Seconds(CountTime + (isNewBand ? 0.3f : 0));
        batChanging = batEffect.Node.IsOn = false;
    }
}
