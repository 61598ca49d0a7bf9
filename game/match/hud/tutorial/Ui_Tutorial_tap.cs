namespace LateInnings;

public class Ui_Tutorial_tap : Component
{
    public Label text = null!;
    public Curve curve = null!;
}
