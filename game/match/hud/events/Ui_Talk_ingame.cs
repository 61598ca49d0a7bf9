using System.Numerics;

namespace LateInnings;

/// <summary>A speech box that explains a control. Whoever shows it also hides it.</summary>
public class Ui_Talk_ingame : Component
{
    private const float Shade = 0.525f;

    /// <summary>Boxes with the pointer on top and at the bottom. Their place is the pointer's tip.</summary>
    public Node top = null!, bottom = null!;
    public Node topPlate = null!, bottomPlate = null!;
    public Label topText = null!, bottomText = null!;
    public Image backImage = null!;
    public bool bTop;

    /// <summary>Shows a box of its own for some seconds, before a darkened park.</summary>
    public static void Show(Node parent, bool bTop, string textKey, int xPos, int yPos, int gab, float seconds)
    {
        var box = Bundle.Find<Layout>("Ui_TalkBox_ingame")!.Create<Ui_Talk_ingame>(parent)!;
        box.Node.LocalPosition = default;
        box.Set(bTop, textKey, xPos, yPos, gab, Shade);
        box.Node.Destroy(seconds);
    }

    /// <summary>Points at a place; <paramref name="gab"/> moves the plate sideways from where it is now.</summary>
    public void Set(bool bTop, string textKey, int xPos, int yPos, int gab, float alpha)
    {
        backImage.Color = Color.White.WithAlpha(alpha);
        this.bTop = bTop;
        (top.IsOn, bottom.IsOn) = (bTop, !bTop);
        var (box, plate, text) = bTop ? (top, topPlate, topText) : (bottom, bottomPlate, bottomText);
        text.ShowText(textKey);
        box.LocalPosition = new Vector3(xPos, yPos, 0);
        plate.LocalPosition += new Vector3(gab, 0, 0);
    }
}
