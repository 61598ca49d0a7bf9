namespace LateInnings;

/// <summary>Lets a figure rest while nobody sees it.</summary>
public class testVisible : Component
{
    protected override void Created() => Get<Figure>()?.PausesOffScreen = true;
}
