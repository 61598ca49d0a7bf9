using System.Numerics;

namespace LateInnings;

/// <summary>The line of the aim mark.</summary>
public class PitchIndicator : Component
{
    public const int MAX_LINE = 25;
    public Vector3[] curPosition = new Vector3[MAX_LINE];
    public int lineNum;
    public bool bEnable;

    public void SetPower(int power) { }
    public void UpdatePower(float ratio) { }
    public void makeLine(Vector3[] positions, int n) { }
    public void updateLine(float aX, float aY) { }
    public void active(bool bActive) { }
}
