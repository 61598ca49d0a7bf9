namespace LateInnings;

/// <summary>Lets an animated marker move the real bat.</summary>
public class Ui_TutorialDragMove : HudPart
{
    private const float Reach = 70, Rise = 90;

    public Node? dragMovePos;

    protected override void Step()
    {
        if (dragMovePos != null)
            Control.zone.updateBatterCursor(dragMovePos.LocalPosition.X * Reach, Rise + (dragMovePos.LocalPosition.Y * Reach));
    }
}
