/*
 * Init or Init2 writes the label and starts Float, which stores the player in fieldTrans, and from
 * then on LateStep puts the node at that player's place. Float also times the end: a failure shows
 * after 0.5 seconds, and the fade and the delayed Destroy come 1.2 seconds later.
 */
namespace LateInnings;

/// <summary>The name of a skill that floats over a fielder or a runner for a moment.</summary>
public class Ui_fieldSkill : Component
{
    private static readonly string[] raises = ["Controls.FieldingUp", "Controls.ThrowingUp", "Controls.RunningUp"];

    public Label skillName = null!;

    private Node? fieldTrans;

    private string Failure => $"<color=#ff0000>{Util.GetStringKey_Ingame("Controls.Fail", skillName, true)}</color>";

    public void Init(Node player, int index, bool success)
    {
        var row = MainManager.Database.LoadSkillBaseData(InGameValue.changeSkillIndex((SkillIndex)index));
        skillName.Text = row is null ? "" : MainManager.Localization.GetUILocalizedValue(row.NameId, skillName);
        Run(Float(player, success));
    }

    /// <param name="player">Whom it follows.</param>
    /// <param name="type">What is raised: 0 fielding, 1 throwing, 2 running.</param>
    public void Init2(Node player, int type)
    {
        // Any other type leaves the label's text as it was, but the node still floats.
        if (type is >= 0 and <= 2)
            skillName.Text = Util.GetStringKey_Ingame(raises[type], skillName, true);
        Run(Float(player, true));
    }

    /// <summary>
    /// Adds the failure below the name, whereas Float replaces the name with it.
    /// </summary>
    public void setFail() => skillName.Text += "\n" + Failure;

    protected override void LateStep()
    {
        if (fieldTrans != null)
            Node.LocalPosition = Ui_IngameField.PlaceOf(fieldTrans);
    }

    private IEnumerator<Wait> Float(Node player, bool success)
    {
        fieldTrans = player;
        yield return Wait.Seconds(0.5f);
        if (!success)
            skillName.Text = Failure;
        yield return Wait.Seconds(1.2f);
        util_alpha.SetAlpha2(Node, 0.5f, 0, 0);
        Node.Destroy(0.6f);
    }
}
