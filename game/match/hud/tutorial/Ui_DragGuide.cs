/*
 * Holds two nodes; its methods are empty and change nothing.
 */
namespace LateInnings;

public class Ui_DragGuide : Component
{
    public Node acc = null!, power = null!;

    public void init() { }
    public void initTuto() { }
    public void updateScale(float fprogress, float up) { }
}
