/*
 * Holds a skill card's background and plays its burning out when it loses. bgSetting picks a
 * background by skill number and turns it to suit the card's side, so bLeftPosition must be set
 * before it. lose starts BurnOut, which darkens the figure, shows the captured picture with the
 * fire over it, then fades and hides the card.
 */
using System.Numerics;

namespace baseballplay;

/// <summary>One side's card in a duel of skills.</summary>
public class skillUISetter : EarlierPart
{
    public Node _active = null!, back = null!, backSpr = null!;
    public Camera captureCamera = null!;
    public Image catureTexture = null!;
    public Figure anim = null!;
    public BgType bgType;
    public bool bLeftPosition, bLegendSkill;

    public enum BgType { None, Earth, Line, Circle, Star, Tornado, Light }

    public Node? bg { get; private set; }

    /// <summary>Does nothing: the card shows what its layout gives it.</summary>
    public void init(int skillID, int rank, bool bVs) { }

    /// <summary>Does nothing: a card that has burnt out hides itself.</summary>
    public void destroyObject() { }

    /// <summary>The skill without its hundreds and thousands, which say that it is a legend's.</summary>
    public int getSkillID(int realSkillID)
    {
        // 20103 has 1 in these two digits, so it is a legend's, and comes back as 20003, one of
        // the numbers that bgSetting knows.
        bLegendSkill = realSkillID / 100 % 100 > 0;
        return (realSkillID % 100) + (realSkillID / 10000 * 10000);
    }

    public void bgSetting(int skillID)
    {
        // The old background goes first, so the card can be set again without stacking them.
        bg?.Destroy();
        bgType = skillID switch
        {
            20003 or 20014 or 10007 => BgType.Earth,
            20011 or 20012 or 10012 or 10013 => BgType.Line,
            20009 or 10002 => BgType.Circle,
            20008 or 10003 => BgType.Star,
            20005 or 10008 => BgType.Tornado,
            20004 or 10011 => BgType.Light,
            _ => BgType.None,
        };
        // None sets bg to null, so it doesn't go on pointing at the destroyed node.
        bg = bgType == BgType.None ? null : Util.Load2($"MainGame/prefabs/skillUI/bg/bg_{bgType}", back, Vector3.Zero);
        // The right-hand card gets the mirror image.
        bg?.LocalScale = new Vector3(bLeftPosition ? 1 : -1, 1, 1);
    }

    public void lose(Node burnEffect) => Run(BurnOut(burnEffect));

    public void setCature(Camera camera, Color color)
    {
        camera.Node.IsOn = true;
        camera.Node.IsOn = false;
        catureTexture.Node.IsOn = true;
    }

    private IEnumerator<Wait> BurnOut(Node fire)
    {
        yield return Wait.Seconds(0.8f);
        // Fifteen steps, from 1 down to about 0.53, take 0.3 seconds.
        for (var shade = 1f; shade > 0.5f; shade -= 0.0334f)
        {
            anim.Color = new Color(shade, shade, shade);
            yield return Wait.Seconds(0.02f);
        }

        setCature(captureCamera, new Color(0.5f, 0.5f, 0.5f));
        (catureTexture.Color, fire.IsOn) = (Color.White, true);
        yield return Wait.Seconds(1);
        foreach (var part in (Node[])[backSpr, catureTexture.Node, Node])
            Fade(part, 0, 0.2f);
        fire.IsOn = false;
        // As long as the fade; hiding the parts sooner would cut it short.
        yield return Wait.Seconds(0.2f);
        catureTexture.Sprite = null;
        catureTexture.Node.IsOn = backSpr.IsOn = _active.IsOn = false;
    }
}
