/*
 * Fills and moves a box that lists skill names and one summed line of what they add. InitSkillInfo
 * starts a fresh box with the first skill, AddSkillInfo adds further ones while it is open, and
 * both feed sums, from which the value line is rebuilt each time. SlideIn starts the timer that
 * leads through EndSkillInfo to deActive, which hides the box.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>A box that slides in and names up to three skills of the batter or the pitcher, with all that they add.</summary>
public class Ui_battingSkill : Component
{
    private const float Width = 530, Outside = 900, PitcherHeight = 280;
    /// <summary>A value from here on is a percentage in hundredths.</summary>
    private const int Percent = 100;

    private static readonly string[] pitcherStats = ["PlayerCardStat.Control", "Ingame.Fastball", "StatName.Breake"];
    private static readonly string[] batterStats = ["PlayerCardStat.Contact", "PlayerCardStat.Power", "PlayerCardStat.Vision"];

    /// <summary>For one, two and three skills.</summary>
    private static readonly (float Height, float NameY, float ValueY, float PitcherMark, float BatterMark)[] sizes =
        [(87, 26, -11, 1, 1), (120, 38, -25, 1.5f, 1.5f), (145, 52, -38, 1.8f, 2)];

    public Node obj = null!;
    public Label[] name_text = [];
    public Label value_text = null!, type_text = null!;
    /// <summary>The pitcher's mark and the batter's.</summary>
    public Node[] skill_type = [];

    /// <summary>
    /// One entry per stat, in the order of pitcherStats and batterStats. Plain points and
    /// percentages are kept apart because one stat can receive both from different skills.
    /// </summary>
    private readonly (int Plain, int Hundredths)[] sums = new (int, int)[3];
    private bool bActive;
    private int addCount;

    /// <summary>
    /// Call this before AddSkillInfo for a new batter or pitcher: it clears the sums and the count,
    /// which would otherwise carry over. It needs three name labels.
    /// </summary>
    public void InitSkillInfo(bool bPitcher, int skill, int[] value, int level)
    {
        var manager = BallPlayManager.GetInstance!;
        Array.Clear(sums);
        addCount = 0;
        name_text[1].Node.IsOn = name_text[2].Node.IsOn = false;
        skill_type.ShowOnly(bPitcher ? 0 : 1);
        AddSkillInfo(bPitcher, skill, value, level);
        if (!bPitcher && manager.bMyTurn)
            BallPlayManager.Hud.Control.SecondBoardBatterSkiilFX();
        type_text.ShowText(bPitcher ? "Ingame.PitchingSkill" : "Ingame.BattingSkill");
        Util.SetGradColor(type_text, (bPitcher ? manager.pitcher.pPitcher : manager.batter.pBatter).rarity);
        SlideIn(bPitcher ? PitcherHeight : 0);
    }

    /// <summary>
    /// Value must hold at least three numbers, one per stat. A later skill doesn't restart the
    /// timer set by SlideIn.
    /// </summary>
    public void AddSkillInfo(bool bPitcher, int skill, int[] value, int level)
    {
        // With the lines used up, a further skill is dropped whole: its values don't reach the
        // sums either.
        if (addCount >= name_text.Length)
            return;
        // Must come before addCount goes up, because Resize reads it as an index: 0 picks the size
        // for one skill.
        Resize();
        var line = name_text[addCount++];
        var row = MainManager.Database.LoadSkillBaseData(InGameValue.changeSkillIndex((SkillIndex)skill));
        line.Text = $"{Util.GetStringKey_Ingame(row?.NameId ?? "", line, false)} - LV{level}";
        line.Node.IsOn = true;
        for (var i = 0; i < sums.Length; i++)
        {
            // A value of 99 adds 99 points, while 100 adds one percent. Zero and negative values
            // add nothing.
            if (value[i] >= Percent)
                sums[i].Hundredths += value[i];
            else if (value[i] > 0)
                sums[i].Plain += value[i];
        }

        // Stats to which nothing was added are left out, so the line names only what the skills
        // change.
        value_text.Text = string.Join(InInk(", "), (bPitcher ? pitcherStats : batterStats).Zip(sums)
            .Where(static stat => stat.Second != default).Select(stat => Describe(stat.First, stat.Second)));
    }

    public void EndSkillInfo()
    {
        // Keeps a second call from starting the fade again and scheduling another deActive.
        if (!bActive)
            return;
        bActive = false;
        util_alpha.SetAlpha2(obj, 0.5f, 0, 0);
        After(1, deActive);
    }

    public void deActive()
    {
        obj.LocalPosition = new Vector3(Outside, 180, 0);
        obj.IsOn = false;
    }

    /// <summary>The label itself has to be white: its colour would darken the red of the numbers.</summary>
    private static string InInk(string words) => $"<color=#1B2F6B>{words}</color>";

    /// <summary>
    /// The division comes after the summing, so fractions add up first: 150 and 150 make 300 and
    /// show +3%, but 250 alone shows +2%.
    /// </summary>
    private string Describe(string stat, (int Plain, int Hundredths) sum) =>
        InInk(Util.GetStringKey_Ingame(stat, value_text, false))
        + (sum.Plain > 0 ? $" <color=#FF0000>+{sum.Plain}</color>" : "")
        + (sum.Hundredths > 0 ? $" <color=#FF0000>+{sum.Hundredths / Percent}%</color>" : "");

    private void Resize()
    {
        var size = sizes[addCount];
        obj.Box.Size = new Vector2(Width, size.Height);
        name_text[0].Node.LocalPosition = new Vector3(-8, size.NameY, 0);
        value_text.Node.LocalPosition = new Vector3(-8, size.ValueY, 0);
        skill_type[0].LocalScale = new Vector3(size.PitcherMark);
        skill_type[1].LocalScale = new Vector3(size.BatterMark);
    }

    private void SlideIn(float y)
    {
        // A hide still pending from the previous box would otherwise switch the new one off.
        CancelCalls(deActive);
        obj.IsOn = bActive = true;
        obj.LocalPosition = new Vector3(Outside, y, 0);
        obj.MoveLocalTo(new Vector3(0, y, 0), 0.25f);
        util_alpha.SetAlpha(obj, 0, 1, 0);
        After(2.5f, EndSkillInfo);
    }
}
