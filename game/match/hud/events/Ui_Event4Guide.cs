namespace LateInnings;

/// <summary>Shows which part of the field earns points.</summary>
public class Ui_Event4Guide : Component
{
    public void Active(
        AreaType area, AreaEffectZone expansion, AreaEffectZone scoreup, int score1, int score2, int score3, int outscore,
        int multiple)
    {
    }

    public void DeActive() { }
}
