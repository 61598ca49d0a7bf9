namespace LateInnings;

/// <summary>The season pass.</summary>
public class Ui_FieldBonus : UIWindow
{
    public void SetFieldBonus(int season) { }

    public System.Numerics.Vector3 GetFieldBonusSliderWorldPosition() => Node.Position;
}
