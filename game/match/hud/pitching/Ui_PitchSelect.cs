/*
 * Shows one pitch of the repertoire and animates the changes that skills make to its value.
 * Ui_Pitch places the node and calls SetButton, which stores the raw value, draws it and lets the
 * button rise. SkillEffectInit then notes the value and colour to start from, and ApplySkill
 * either counts a rise up or shows the value at once. Leave plays the entry backwards and switches
 * the node off.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>The button of one pitch: its name, its value as number and bar, and a colour for the value's tier.</summary>
public class Ui_PitchSelect : HudPart
{
    public const float EntryTime = 0.2f;

    /// <summary>
    /// FullValue is the value at which a bar is full; EntryWay is how far below its place a button
    /// starts.
    /// </summary>
    private const float FullValue = 150, RiseDelay = 0.5f, RiseTime = 0.55f, EntryWay = 40;

    /// <summary>
    /// gauge keeps the width of the raw value, while skill follows the value with bonuses.
    /// </summary>
    public Node gauge = null!, skill = null!;
    public Group body = null!;
    public Label ballValue = null!, ballName = null!;
    /// <summary>
    /// before carries the colour of the old value and after that of the new one.
    /// </summary>
    public Image icon = null!, before = null!, after = null!;
    public Mask mask = null!;
    public Figure effect = null!;
    public float maxGuage = 122;
    public Color plainColor = Color.White, raisedColor = Color.White;

    private StatsColors? tiers;
    /// <summary>
    /// rawPower is the value without bonuses, against which the number's colour is chosen.
    /// latestPower is the last value passed to SkillEffectInit or ApplySkill, and decides what
    /// counts as a rise.
    /// </summary>
    private int rawPower, latestPower;

    /// <summary>The pitch's place in the pitcher's repertoire.</summary>
    public int BallIndex { get; private set; }

    private StatsColors statsColors => tiers ??= new StatsColors(StatsColors.Types.Pitcher);

    public void SetButton(int ballIndex, PitchingArsenal pitch, int value, int throwHand)
    {
        StopRoutines();
        (BallIndex, rawPower) = (ballIndex, value);
        gauge.Box.Width = WidthOf(value);
        ballName.Text = Util.GetStringKey_Ingame(Util.GetBallTextIndex((int)pitch - 1), ballName, false);
        icon.Sprite = Hud.GetSprite("pitch_icon_" + ShapeOf(pitch));
        icon.Node.LocalScale = new Vector3(throwHand == CPlayer._LEFTHAND ? -1 : 1, 1, 1);
        // Needs rawPower to be set already, as the number is coloured by comparing with it.
        ShowAtOnce(value);
        Enter();
    }

    /// <summary>Sinks away. The aim may be taken at once, also where the button still is.</summary>
    public void Leave()
    {
        body.TakesTouches = false;
        body.Change("entry", util_alpha.LeaveTime, share => Rise(1 - share)).Then(() => Node.IsOn = false);
    }

    public void SkillEffectInit(int value)
    {
        latestPower = value;
        statsColors.SetColor(value);
        before.Sprite = statsColors.Sprite;
    }

    /// <param name="activeSkill">A rise is counted up.</param>
    /// <param name="value">With what skills add.</param>
    /// <param name="bEffect">They add something.</param>
    public void ApplySkill(bool activeSkill, int value, bool bEffect)
    {
        // From 90 to 96 is counted up when the skill is active; an equal or lower value is shown
        // at once.
        if (activeSkill && value > latestPower)
            Run(ChangeDirection(value, bEffect));
        else
            ShowAtOnce(value);
        latestPower = value;
    }

    protected override void SwitchedOff() => DisableEffect();

    private static string ShapeOf(PitchingArsenal pitch) => BaseballUtil.GetMoveType((int)pitch) switch
    {
        BallMoveType.Straight => "fastball",
        BallMoveType.Curve => "curve",
        BallMoveType.Slide => "slider",
        BallMoveType.FastBreaking => "sinker",
        _ => "changeup",
    };

    /// <summary>
    /// With a maxGuage of 122, a value of 75 gives 61, and 150 or more gives the full 122.
    /// </summary>
    private float WidthOf(float value) => MathF.Min(value, FullValue) * maxGuage / FullValue;

    /// <summary>The buttons rise into place, those in the middle first.</summary>
    private void Enter()
    {
        // Hides the button before the delay begins. The delay grows with the distance from the
        // middle: 0.03 s at 147 and 0.06 s at 294.
        Rise(0);
        body.TakesTouches = true;
        body.Change("entry", EntryTime, Rise).With(Ease.Out).Delay(MathF.Abs(Node.LocalPosition.X) / 147 * 0.03f);
    }

    /// <summary>
    /// At 0 the button is clear and 40 below its place, at 1 it is solid and in place.
    /// </summary>
    private void Rise(float share) => (body.Alpha, body.Node.LocalPosition) = (share, new Vector3(0, (share - 1) * EntryWay, 0));

    private void ShowAtOnce(int value)
    {
        statsColors.SetColor(value);
        after.Sprite = statsColors.Sprite;
        before.Node.IsOn = false;
        ShowValue(value);
    }

    private void ShowValue(float value)
    {
        skill.Box.Width = WidthOf(value);
        ballValue.Text = $"{(int)value}";
        // Compares the whole number that is shown: with a raw value of 80, 80.9 still reads 80 in
        // the plain colour, and 81 takes the raised one.
        ballValue.Color = (int)value > rawPower ? raisedColor : plainColor;
    }

    /// <summary>The number counts up while the old colour is wiped away from below.</summary>
    private IEnumerator<Wait> ChangeDirection(int value, bool bEffect)
    {
        // SetColor has to stand first: behind bEffect it would be skipped whenever a skill adds
        // something, and the sprite read next would keep the old colour.
        var isChanged = before.Node.IsOn = statsColors.SetColor(value) || bEffect;
        after.Sprite = statsColors.Sprite;
        yield return Wait.Seconds(RiseDelay);
        if (isChanged)
            Restart(effect, "tier_up");
        for (var time = 0f; time < RiseTime; time += Clock.Step)
        {
            mask.Padding = new Edges(0, 0, 0, time / RiseTime * after.Node.Box.Height);
            // By now ApplySkill has moved latestPower to the goal, so the count starts from the
            // raw value: from 80 to 90 it stands at 85 halfway.
            ShowValue(float.Lerp(rawPower, value, time / RiseTime));
            yield return Wait.Step;
        }

        // The loop ends before the share reaches 1, so the exact value is set here.
        ShowValue(value);
        before.Node.IsOn = false;
        yield return Wait.Seconds(RiseDelay);
        DisableEffect();
    }

    /// <summary>
    /// Also run when the button is switched off, so that a count cut short leaves no half-wiped
    /// colour or effect behind.
    /// </summary>
    private void DisableEffect()
    {
        before.Node.IsOn = effect.Node.IsOn = false;
        mask.Padding = default;
    }
}
