namespace LateInnings;

/// <summary>Rewards for trophies, stadium after stadium.</summary>
public class Ui_TrophyRoad : UIWindow
{
    public void SetForce() { }

    public System.Numerics.Vector3 GetTrophyTextWorldPosition() => Node.Position;
}
