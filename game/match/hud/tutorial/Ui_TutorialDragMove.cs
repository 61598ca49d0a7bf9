namespace LateInnings;

public class Ui_TutorialDragMove : Component
{
    public Node dragMovePos = null!;
}
