/*
 * Flies one icon along a curve of four points and reports its arrival to the counter.
 * SetRewardItem and SetFieldBonusItem differ only in how they choose the two middle points; both
 * end in Launch, which sets the look and starts the curve. Update then fades and turns the icon by
 * its age, and Land sends the events and switches the node off. An item holds one look and one
 * curve, so it carries one flight at a time, and its node being off tells that it is free.
 */
using System.Numerics;
using Kind = LateInnings.GameDefine.eRewardDirection;
using UIEvent = LateInnings.GameDefine.eUIEvnet;

namespace LateInnings;

/// <summary>One icon on its way to a counter. It is switched on for as long as it flies.</summary>
public class Ui_RewardDirectionItem : UIItem
{
    private const float Spread = 0.3f;
    private const float Bow = 0.85f;

    /// <summary>
    /// Launch looks kinds up here directly, so a kind without an entry, such as ShopCoin, throws;
    /// callers reduce it to its icon first. Points have no text animation on landing.
    /// </summary>
    private static readonly Dictionary<Kind, Look> looks = new()
    {
        [Kind.Coin] = new("Ui_Goods_Gold", Glows: true, UIEvent.TopCoinTextAnimation, UIEvent.TopCoinFlash),
        [Kind.Gem] = new("Ui_Goods_Gem", Glows: false, UIEvent.TopGemTextAnimation, UIEvent.TopGemFlash),
        [Kind.Trophy] = new("Ui_Goods_Trophy", Glows: true, UIEvent.TopTrophyTextAnimation, UIEvent.TopTrophyFlash),
        [Kind.Fieldbonus] = new("FieldBonus", Glows: false, null, UIEvent.LobobyFieldBonusFlash),
    };

    public Image RewardIconBg = null!;
    public Image RewardIcon = null!;
    public Curve lerpCurve = Curve.Linear;
    public Curve alphaCurve = Curve.Linear;
    public Curve twinkleCurve = Curve.Linear;
    /// <summary>
    /// Divides the time an icon stays on after landing: 2 leaves it for half a second.
    /// </summary>
    public float HideDirectionSpeed = 1;

    private Look look = looks[Kind.Coin];
    /// <summary>
    /// The Clock time of the launch, from which Update takes the age.
    /// </summary>
    private double alphaTime;

    public UIBezierCurve BezierCurve => Get<UIBezierCurve>()!;

    public void SetRewardItem(Kind icon, Vector3 start, Vector3 target)
    {
        // With start at Y 0 and target at Y 8 this is 4: the first middle point lies up to 4 above
        // or below the start, the second up to 4 below the target.
        var height = Math.Abs(start.Y - target.Y) / 2;
        Launch(icon, start, GetPosition1(start, Spread, height), GetPosition2(target, Spread / 2, height), target);
    }

    /// <summary>Points bow out to both sides, three in turn.</summary>
    public void SetFieldBonusItem(Vector3 start, Vector3 target, int index, int total)
    {
        var height = Math.Abs(start.Y - target.Y);
        // Three or more points go to -0.85, 0 and 0.6375, then begin again with index 3. Two go to
        // -0.85 and 0.85, a single one to 0.425. The negative height makes each dip before it
        // rises or falls to the target.
        var side = (index % 3) switch
        {
            0 => total == 1 ? Bow / 2 : -Bow,
            1 => total == 2 ? Bow : 0,
            _ => Bow * 0.75f,
        };
        Launch(Kind.Fieldbonus, start, GetPosition1FieldBonus(start, side, -height), GetPosition2(target, Bow, height), target);
    }

    public override void Update()
    {
        var age = (float)(Clock.Now - alphaTime);
        RewardIcon.Alpha = alphaCurve.At(age);
        // Multiplied by the icon's alpha, so the glow never outlasts the icon.
        RewardIconBg.Alpha = RewardIcon.Alpha * twinkleCurve.At(age);
        // Icons without a glow turn instead: an age of 0.5 gives 180 degrees.
        RewardIcon.Node.LocalAngles = new Vector3(0, 0, look.Glows ? 0 : 360 * age);
    }

    private static float Around(float reach) => RandomSource.Looks.Range(-reach, reach);

    /// <summary>Anywhere around the start.</summary>
    private static Vector3 GetPosition1(Vector3 start, float width, float height) =>
        start + new Vector3(Around(width), Around(height), 0);

    private static Vector3 GetPosition1FieldBonus(Vector3 start, float right, float up) => start + new Vector3(right, up, 0);

    /// <summary>Anywhere below the target.</summary>
    private static Vector3 GetPosition2(Vector3 target, float width, float height) =>
        target + new Vector3(Around(width), -RandomSource.Looks.Range(0, height), 0);

    private void Launch(Kind icon, Vector3 start, Vector3 first, Vector3 second, Vector3 target)
    {
        (look, alphaTime) = (looks[icon], Clock.Now);
        Node.IsOn = true;
        Node.Position = start;
        RewardIcon.Sprite = MainManager.UI.GetAtlas("Lobby", look.Sprite);
        RewardIconBg.Node.IsOn = look.Glows;
        (BezierCurve.BezierPosition_0, BezierCurve.BezierPosition_1) = (start, first);
        (BezierCurve.BezierPosition_2, BezierCurve.BezierPosition_3) = (second, target);
        BezierCurve.EndCallback = () => Run(Land());
        BezierCurve.Play(lerpCurve);
        // Sets alpha and angle for age 0 at once, or the icon could appear with those of its last
        // flight.
        Update();
    }

    private IEnumerator<Wait> Land()
    {
        if (look.Landed is { } landed)
            MainManager.UI.SendUIEvent(landed);
        // The flash waits until the icon is about to go. Only then is the node switched off, which
        // lets a waiting flight use this item.
        yield return Wait.Seconds(1 / HideDirectionSpeed);
        MainManager.UI.SendUIEvent(look.Flash);
        Node.IsOn = false;
    }

    private sealed record Look(string Sprite, bool Glows, UIEvent? Landed, UIEvent Flash);
}
