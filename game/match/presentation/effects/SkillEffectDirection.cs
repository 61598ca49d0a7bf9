using System.Numerics;
using static LateInnings.GameDefine;

namespace LateInnings;

/// <summary>The sign of a skill over a player's head.</summary>
public class SkillEffectDirection : Component
{
    /// <summary>What the figures call their heads, and how far above them the sign rides.</summary>
    private static readonly (string Bone, float Offset)[] heads = [("ct_head", 190), ("ct_head1", 100), ("HD", 190)];

    public float delay = 2, duration = 1;
    public Vector3 movement = Vector3.One;
    public Node icon = null!;
    public Figure fx = null!;
    public SpriteView icon1 = null!;
    public Node? effectObject; // goes out with the sign

    private Figure? wearer;
    private (string Bone, float Offset) head;
    private float age;

    /// <summary>Shows a skill of a player over his figure, in the frame that fits its kind.</summary>
    public static void Show(
        SkillEffectDirection normal, SkillEffectDirection legend, Figure figure, CPlayer player, SkillIndex skill)
    {
        if (MainManager.Database.LoadSkillBaseData(InGameValue.changeSkillIndex(skill)) is not { } row)
            return;
        var type = row.eInGameSkillType;
        var isLegend = type is >= InGameSkillType.LEGEND_STAT_INCREASE and <= InGameSkillType.BUFF_RUNNING;
        var icon = type switch
        {
            InGameSkillType.None or >= InGameSkillType.MAX => "",
            InGameSkillType.BATTING_DEBUFF or InGameSkillType.BUFF_BATTING_DEBUFF => "DEBUFF",
            >= InGameSkillType.BUFF_STAT_INCREASE => player.skillAvailable(skill)
                ? (type - (InGameSkillType.BUFF_STAT_INCREASE - InGameSkillType.LEGEND_STAT_INCREASE)).ToString()
                : "LEGEND_GLOBAL",
            _ => type.ToString(),
        };

        var (shown, hidden) = isLegend ? (legend, normal) : (normal, legend);
        hidden.SetActive(false);
        shown.SetActive(icon.Length > 0);
        if (icon.Length > 0)
            shown.SetIcon(figure, icon);
    }

    public void SetIcon(Figure figure, string iconName)
    {
        head = Array.Find(heads, known => figure.State.Data.HasBone(known.Bone));
        wearer = head.Bone == null ? null : figure;
        SetIcon(Bundle.Find<Sprite>($"MainGame/skillicon/{iconName}"));
        fx.IsVisible = true;
        Ride();
    }

    public void SetIcon(Sprite? picture) => icon1.Sprite = picture;

    /// <summary>A skill that is always at work comes without a flash.</summary>
    public void SetPassive() => fx.IsVisible = false;

    /// <summary>Shows it from its beginning, or hides it.</summary>
    public void SetActive(bool bActive)
    {
        (Node.IsOn, age) = (bActive, 0);
        if (bActive)
            Util.SpineAnimation(fx, "flash", false, true);
    }

    protected override void Step()
    {
        age += Clock.Step;
        if (age >= delay + duration)
            Node.IsOn = false;
        Ride();
    }

    protected override void SwitchedOff()
    {
        if (effectObject != null)
            effectObject.IsOn = false;
    }

    private void Ride()
    {
        if (wearer?.PlaceOf(head.Bone) is { } place)
            icon.LocalPosition = Node.ToLocal(place) with { Z = 0 } + new Vector3(0, head.Offset, 0);

        // Over a left-hander, who is mirrored, it still reads the right way.
        var risen = Math.Clamp((age - delay) / duration, 0, 1);
        icon1.Node.LocalScale = new Vector3(MathF.Sign(Node.WorldScale.X), 1, 1) * MathF.Min(0.3f + (age * 5), 1);
        (icon1.Node.LocalPosition, icon1.Alpha) = (movement * risen, 1 - risen);
    }
}
