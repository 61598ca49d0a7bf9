using System.Numerics;

namespace LateInnings;

/// <summary>The place at which a pitch reaches the plate.</summary>
public class PitchCollider : Component
{
    public const float INIT_ZONEX = 0, INIT_ZONEY = 3, INIT_ZONEZ = -255;

    protected override void Created() => Node.LocalPosition = new Vector3(INIT_ZONEX, INIT_ZONEY, INIT_ZONEZ);
}
