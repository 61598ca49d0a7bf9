namespace LateInnings;

public class Ui_Tutorial_tap : Component
{
    public Curve curve = null!;
}
