/*
 * Small, independent HUD components. Three of them advance in Step by Clock.Step, while
 * Ui_SkillBar changes only when it is told to. pitchTimer is driven from outside as well: init
 * starts it, and release stops it and returns the size reached.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>"NETWORK", with dots that come and go.</summary>
public class Ui_Network : Component
{
    public Label text = null!;

    private int phase;
    private float time;

    protected override void Step()
    {
        if ((time += Clock.Step) <= 0.2f)
            return;
        (phase, time) = ((phase + 1) % 4, 0);
        // phase runs 0, 1, 2, 3 and back to 0, giving none to three dots.
        text.Text = "NETWORK" + new string('.', phase);
    }
}

/// <summary>A skill's name and kind.</summary>
public class Ui_SkillBar : Component
{
    private static readonly string[] kinds =
        ["SkillType.Batting", "SkillType.Pitching", "SkillType.Fielding", "SkillType.Running"];

    public Label type_text = null!, name_text = null!;

    public void initSkillBar(SkillIndex index) => textSetting(InGameValue.changeSkillIndex(index));

    public void textSetting(int skillIndex)
    {
        if (MainManager.Database.LoadSkillBaseData(skillIndex) is not { } skill)
            return;
        name_text.ShowText(skill.NameId);
        // Skill types count from 1, so type 1 picks kinds[0]; a type outside 1 to 4 keeps the old
        // text.
        if (kinds.ElementAtOrDefault((int)skill.SkillType - 1) is { } kind)
            type_text.ShowText(kind);
    }
}

/// <summary>A ring that shrinks ever faster, again and again, until it is stopped.</summary>
public class pitchTimer : Component
{
    private const float StartSpeed = 0.4f, da = 1;

    public Node scale = null!;

    private float scaleValue = 1, dv = StartSpeed;
    private bool bUpdateStart;

    public void init()
    {
        Log.Info("timer init");
        resetScale();
        (scale.LocalScale, scale.IsOn, bUpdateStart) = (new Vector3(1, 1, 0), true, true);
    }

    public void resetScale() => (scaleValue, dv) = (1, StartSpeed);

    /// <summary>Stops the ring, and tells its size.</summary>
    public float release()
    {
        Log.Info("timer release");
        scale.IsOn = bUpdateStart = false;
        // Hiding the ring doesn't reset its size, so this is the value at the moment of stopping;
        // init resets it.
        return scaleValue;
    }

    protected override void Step()
    {
        if (!bUpdateStart)
            return;
        // From size 1 at speed 0.4, gaining 1 per second, the ring reaches 0 after about 1.07
        // seconds and starts over.
        scaleValue -= dv * Clock.Step;
        dv += da * Clock.Step;
        if (scaleValue <= 0)
            resetScale();
        scale.LocalScale = new Vector3(scaleValue, scaleValue, 0);
    }
}

/// <summary>Three arrows that light up one after the other.</summary>
public class runner_ui_arrow : Component
{
    public Node[] arrow = [];

    private int index;
    private float curTime;

    protected override void Step()
    {
        if ((curTime += Clock.Step) <= 0.07f)
            return;
        (index, curTime) = ((index + 1) % 4, 0);
        // An index of 0 turns the arrows off, 1 lights arrow[0], and 3 lights the first three.
        for (var i = 0; i < arrow.Length; i++)
            arrow[i].IsOn = i < index;
    }
}
