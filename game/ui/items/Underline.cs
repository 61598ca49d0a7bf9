/*
 * Draws a line below a range of a label's characters. FirstStep creates the image as a child node,
 * and LateStep places it anew each time, so it follows changes of the text or range.
 */
using System.Numerics;

namespace LateInnings;

/// <summary>Draws a line under some characters of a text.</summary>
public class Underline : Component
{
    public int underlineStart;
    public int underlineEnd;
    /// <summary>How far below the characters' upper edge, in heights of a line.</summary>
    public float underlineRatio = 1;

    private Label? text;
    private Image? lineImage;

    protected override void FirstStep()
    {
        text = Get<Label>();
        if (text is null)
            return;
        lineImage = new Node(nameof(Underline), Node).Add<Image>();
        lineImage.TakesTouches = false;
        lineImage.Color = text.Color;
        lineImage.Node.Box.AnchorMin = lineImage.Node.Box.AnchorMax = Node.Box.Pivot;
    }

    protected override void LateStep()
    {
        if (text is null || lineImage?.Node.Box is not { } line)
            return;
        // The end must be the index of an existing character: in a text of five, 4 at most.
        // Otherwise the line shrinks to nothing.
        if (underlineStart >= underlineEnd || underlineEnd >= text.Text.Length)
        {
            line.Size = Vector2.Zero;
            return;
        }
        var (from, to) = (text.GetCharacterPlace(underlineStart), text.GetCharacterPlace(underlineEnd));
        line.Place = new Vector2((from.X + to.X) / 2, from.Y - (underlineRatio * text.LineHeight));
        // Characters at 10 and 50 give a middle of 30 and a width of 40.
        line.Size = new Vector2(MathF.Abs(from.X - to.X), text.LineHeight / 10);
    }
}
