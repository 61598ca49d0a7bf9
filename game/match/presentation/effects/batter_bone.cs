namespace LateInnings;

/// <summary>The gleam of a special bat.</summary>
public class batter_bone : Component
{
    public void initBat() { }
    public void closeBat() { }
}
