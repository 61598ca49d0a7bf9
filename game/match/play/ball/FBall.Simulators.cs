using System.Numerics;

namespace LateInnings;

// What would become of a ball hit in a given way.
public partial class FBall
{
    public bool getFirstBoundSimulator(float power, float angleZ, float angle, bool bFenceHit) => false;
    public int getFlyCatchCountSimulator(float power, float angleZ, float angle) => -1;
    public bool getFlyCatchCountSimulator_OnePlayer(int index, float power, float angleZ, float angle, bool bSkill) => false;
    public Vector3 getFlyCatchCountSimulator_DivingCatch(int index, int sign, bool bJumping) => default;
    public Vector3 getFlyCatchCountSimulator_FlyballCatch(int index, int sign, bool bShort) => default;
    public int getGrounderCatchCountSimulator(float power, float angleZ, float angle) => -1;
    public Vector3 getGrounderCatch_NormalGrounder(int index, float power, float angleZ, float angle) => default;
    public float getGrounderCatchCountSimulator_GrounderDiving(
        int index, float power, float angleZ, float angle, bool bLeftSide) => 0;
}
